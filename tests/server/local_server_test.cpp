/*
 * Puts requests straight to a game server in the same process, with neither network nor frames
 * between, and checks what it pays, refuses and stores. A Player asks on behalf of one user ID and
 * remembers the last refusal, and the tests read the effect from typed replies or from the coins
 * in the save. A login has to come first, since it creates the account and other operations on an
 * unknown one are refused. Tests about storage give the server a file, which they fill beforehand,
 * open again later or make unwritable in between.
 */
#include "net/pallwick_messages.h"
#include "platform/clock.h"
#include "platform/log.h"
#include "tests/server/player.h"

using Server::LocalServer;
using Server::Refused;

namespace {

C2S_CheckOut Batch(int batchID, std::vector<int> services) {
    C2S_CheckOut request;
    request.batchID = batchID;
    request.serviceBuilding = std::move(services);
    return request;
}

}

TEST(LocalServer, GivesANewPlayerTheFirstBathCentre) {
    LocalServer server;
    Player player(server, "100000");
    S2C_Login login = player.Login();
    ASSERT_TRUE(IsUsable(login.playerData));
    EXPECT_EQ(login.uid, "100000");
    EXPECT_TRUE(login.wc.result);
    EXPECT_TRUE(login.playerData->firstRunGame);
    EXPECT_EQ(login.playerData->guideStage, 1);
    EXPECT_EQ(login.playerData->GetCoin().GetStr(), "20000");
    EXPECT_EQ(login.playerData->GetBathStageData().serviceList.at(0)->buildingID, 1003);
    EXPECT_EQ(login.playerData->bathLevel.accumulateCoin, "0");
    EXPECT_FALSE(player.Login().playerData->firstRunGame);

    // The second argument is the guide stage at which new players begin, 1 unless it is given.
    LocalServer withoutTutorial("", 10);
    EXPECT_EQ(Player(withoutTutorial, "1").Login().playerData->guideStage, 10);
}

TEST(LocalServer, PaysEachBatchOfCheckOutsOnce) {
    LocalServer server;
    Player player(server, "1");
    player.Login();
    // Three bathers at 200 coins bring 600. The unknown service pays nothing but does not spoil
    // the rest of the batch.
    S2C_CheckOut reply = player.Ask<S2C_CheckOut>(Batch(1, {1003, 1003, 1003, 1014}));
    EXPECT_EQ(reply.batchID, 1);
    EXPECT_EQ(reply.coin.coinStr, "20600") << "200 a bather; the centre has no service 1014";
    EXPECT_EQ(reply.bathLevel.accumulateCoin, "600");
    // A repeated ID counts as the same report sent again and pays nothing, even with other
    // contents. The negative ID below pays nothing either.
    EXPECT_EQ(player.Ask<S2C_CheckOut>(Batch(1, {1003})).coin.coinStr, "20600");
    EXPECT_EQ(player.Ask<S2C_CheckOut>(Batch(-1, {1003})).coin.coinStr, "20600");
    // A login forgets the paid IDs, so number 1 is new again and brings another 200.
    player.Login();
    EXPECT_EQ(player.Ask<S2C_CheckOut>(Batch(1, {1003})).coin.coinStr, "20800")
        << "the game counts anew after a start";

    C2S_CreateService tooDear;
    tooDear.serviceID = 1004;
    tooDear.batchID = 2;
    // Other requests can carry a batch too. It is booked before the price is looked at, so the
    // coins go from 20800 to 21000 although the service is refused.
    tooDear.serviceBuilding = {1003};
    player.Ask<S2C_CreateService>(tooDear);
    EXPECT_EQ(player.refusal, int(Refused::TooPoor));
    EXPECT_EQ(player.Coins(), "21000") << "the bathers of a refused request have paid all the same";

    Server::Account account;
    account.Create(10);
    for (int batchID = 0; batchID < 3000; ++batchID) account.PayCheckOuts(batchID, {});
    // Of the 3,000 IDs only 1,000 are kept, so the list does not grow with the length of a
    // session.
    EXPECT_EQ(account.paidBatches.size(), 1000u) << "it is written at each request";
}

TEST(LocalServer, TellsTheDeviceThatWasThereBefore) {
    LocalServer server;
    // Both play the same account, and the later login takes it over. The earlier device is turned
    // away before its bather is booked, so the coins stay at 20000.
    Player old(server, "1"), current(server, "1");
    old.Login();
    current.Login();
    EXPECT_EQ(old.Ask<S2C_CheckOut>(Batch(1, {1003})).retCode, RetCodeOtherDevice);
    EXPECT_EQ(old.Ask<S2C_GetPlayerData>(C2S_GetPlayerData()).retCode, RetCodeOtherDevice);
    EXPECT_EQ(current.Coins(), "20000");
}

TEST(LocalServer, KeepsAccountsApartAndOnDisk) {
    const std::string file = AccountFile();
    {
        // The block ends the first server before the second one opens the file.
        LocalServer server(file);
        // The quote would end a string in an SQL statement. As an ID it has to remain plain text.
        Player rich(server, "rich"), poor(server, "poor'; DROP TABLE texts; --");
        rich.Login();
        poor.Login();
        rich.Ask<S2C_CheckOut>(Batch(1, {1003, 1003}));
        EXPECT_EQ(rich.Coins(), "20400");
        EXPECT_EQ(poor.Coins(), "20000");
    }
    LocalServer again(file);
    Player rich(again, "rich");
    EXPECT_EQ(rich.Login().playerData->GetCoin().GetStr(), "20400");
    EXPECT_FALSE(rich.Login().playerData->firstRunGame);
}

// The disk was full when the host first came.
TEST(LocalServer, GivesOutNoInvitationThatItCannotKeep) {
    LocalServer server(AccountFile());
    Player host(server, "host"), guest(server, "guest");
    // Full before the very first login, so neither the account nor its invitation can be stored
    // and the login has to be refused.
    FillDisk(true);
    host.Login();
    EXPECT_NE(host.refusal, 0);
    FillDisk(false);
    const std::string link = host.Login().shareUrl;
    // The code is whatever follows the equals sign: a link ending in =42 gives 42. The host knows
    // it again only if the stored invitation is the one in the link.
    guest.Login(link.substr(link.find('=') + 1));
    EXPECT_EQ(host.Ask<S2C_RMBFriendShow>(C2S_RMBFriendShow()).friendInactive.size(), 1u);
}

// What was not written has not happened.
TEST(LocalServer, SellsNothingWhileTheDiskIsFull) {
    LocalServer server(AccountFile());
    Player player(server, "1");
    player.Login();
    C2S_UpgradeServiceIncomeFeeLv upgrade;
    upgrade.serviceID = 1003;
    FillDisk(true);
    player.Ask<S2C_UpgradeServiceIncomeFeeLv>(upgrade);
    EXPECT_NE(player.refusal, 0);
    FillDisk(false);
    EXPECT_EQ(player.Coins(), "20000");
    // Had the refused upgrade stayed in memory, this one would lead to level 3 and the coins would
    // have fallen twice.
    EXPECT_EQ(player.Ask<S2C_UpgradeServiceIncomeFeeLv>(upgrade).lv, 2) << "the first one sold";
    EXPECT_EQ(player.Coins(), "19800");
}

TEST(LocalServer, RefusesWhatItCannotAnswerAndGoesOn) {
    LocalServer server;
    Player player(server, "1");
    player.Login();
    // A parser that calls itself for each bracket would run out of stack on these.
    const std::string deep(100'000, '[');
    // The code tells how far a request got. 99999999999 does not fit into a 32-bit number and is a
    // bad request, while 7 can be read but names no service. An ID without an account is refused
    // as unknown, whatever is asked.
    const std::pair<std::string, Refused> cases[] = {
        {"", Refused::BadRequest},
        {"no JSON", Refused::BadRequest},
        {std::string("\0\xff{", 3), Refused::BadRequest},
        {deep, Refused::BadRequest},
        {"[]", Refused::BadRequest},
        {"{}", Refused::BadRequest},
        {R"({"opType":"Login"})", Refused::BadRequest},
        {R"({"opType":"Fly","uid":"1"})", Refused::BadRequest},
        {R"({"opType":"CheckOut","uid":"2"})", Refused::UnknownAccount},
        {R"({"opType":"CreateService","uid":"1","serviceID":"many"})", Refused::BadRequest},
        {R"({"opType":"CreateService","uid":"1","serviceID":99999999999})", Refused::BadRequest},
        {R"({"opType":"CreateService","uid":"1","serviceID":7})", Refused::NotThere},
        {R"({"opType":"ComposeServiceDecoration","uid":"1","serviceID":1003,"decoration":-5})",
         Refused::NotThere},
        {R"({"opType":"ComposeServiceDecoration","uid":"1","serviceID":1003,"decoration":2147483647})",
         Refused::NotThere},
        {R"({"opType":"PickRedPackage","uid":"1","id":3,"pick":true})", Refused::NotThere},
        {R"({"opType":"GuideCompletion","uid":"1","stage":2000000000})", Refused::BadRequest},
        {R"({"opType":"ADStart","uid":"1","adID":77})", Refused::BadRequest},
        {R"({"opType":"TransTodayDiamond","uid":"1","transType":3})", Refused::BadRequest},
        {R"({"opType":"Login","uid":"1\n2"})", Refused::BadRequest},
        {R"({"opType":"OfflineRewardEx","uid":"1","adID":-1,"signature":"ABC"})",
         Refused::BadSignature},
    };
    for (const auto& [body, code] : cases) {
        Skelmir::Common::Service::ResponseError answer;
        FromJson(server.Answer("/Tallowmere/option.do", body), answer);
        // The deep request would print 100,000 brackets, so messages show only the first 80
        // characters.
        EXPECT_EQ(answer.result.STATE, "FAIL") << body.substr(0, 80);
        EXPECT_EQ(answer.result.code, std::to_string(int(code))) << body.substr(0, 80);
    }
    EXPECT_EQ(player.Coins(), "20000");
}

// What cannot be played any more is kept, and its player begins anew.
TEST(LocalServer, SetsDamagedAccountsAside) {
    const std::string file = AccountFile();
    Server::Account sound;
    sound.Create(10);
    const std::string text = ToJson(sound);
    // Gives the sound account with one place changed. The text to replace has to occur in it:
    // otherwise find() returns npos and replace() throws.
    auto with = [&](std::string from, const std::string& to) {
        std::string changed = text;
        return changed.replace(changed.find(from), from.size(), to);
    };
    // Torn and bit are no longer JSON. The last three can be parsed, but their values name a
    // scene, a service or an amount that the server cannot use.
    const std::pair<std::string, std::string> cases[] = {
        {"sound", text},
        {"torn", text.substr(0, text.size() / 2)},
        {"bit", with("\"sceneID\":0", "\"sceneID\":\"0")},
        {"no scene", with("\"sceneID\":0", "\"sceneID\":5")},
        {"no service", with("\"buildingID\":1003", "\"buildingID\":1303")},
        {"no coins", with("\"coinStr\":\"20000\"", "\"coinStr\":\"2E+04\"")},
    };
    for (const auto& [uid, account] : cases) TextStore(file).Set(uid, account);
    {
        LocalServer server(file);
        for (const auto& [uid, account] : cases) {
            Player player(server, uid);
            player.Login();
            // The accounts were created at stage 10 and this server starts new players at 1, so
            // the stage tells whether an account was kept or begun anew.
            EXPECT_EQ(player.Save()->guideStage, uid == "sound" ? 10 : 1) << uid;
        }
    }
    for (const auto& [uid, account] : cases)
        EXPECT_EQ(TextStore(file).Get(uid + ".damaged1"), uid == "sound" ? "" : account);
}

class AnyNumberInAnAccount : public testing::TestWithParam<const char*> {};

// Replaces one number after another in a stored account by the parameter, stores each variant as a
// player of its own and lets all of them play. The replies are not judged: what counts is that the
// server goes on, that each login yields a save and that one is still there at the end.
TEST_P(AnyNumberInAnAccount, HurtsNobodyButItsPlayer) {
    const std::string file = AccountFile();
    Server::Account account;
    account.Create(10);
    account.player->AddBathStageData(1);
    account.player->SetStageFromSceneID(1, 0);
    account.player->sceneID = 1;
    account.player->SetCoin(BigInt("1000000000000000000"));
    // An empty list has no numbers to replace, so buffs, decorations, batches, payouts, red packs
    // and the offer are filled first.
    for (int buff : {2, 3, 4}) account.AddBuff(buff);
    account.drawnDecorations = {100300};
    account.paidBatches = {1};
    account.cashOuts = {{2, Clock::LocalTicks(), 5000}};
    account.player->redPackList = {{1, false, 50}};
    account.quickOffer = {0, 3, "0|3000"};
    const std::string text = ToJson(account);
    int accounts = 0;
    {
        TextStore store(file);
        // A number in JSON follows a colon, a bracket or a comma. With the parameter 0,
        // {"a":12,"b":"x"} yields a single variant, {"a":0,"b":"x"}, because no number follows the
        // other marks.
        for (std::size_t i = text.find_first_of(":[,"); i != std::string::npos;
             i = text.find_first_of(":[,", i + 1)) {
            const std::size_t end = text.find_first_not_of("-0123456789.", i + 1);
            // No digit, sign or point follows, so there is nothing to replace here.
            if (end == i + 1) continue;
            store.Set(std::to_string(accounts++),
                      text.substr(0, i + 1) + GetParam() + text.substr(end));
        }
    }
    // Makes sure that the search found numbers at all; without variants the loop below would check
    // nothing.
    EXPECT_GT(accounts, 100);
    Log::SetHook(nullptr);
    Log::PrintFrom(Log::Kind::Exception);
    LocalServer server(file);
    for (int i = 0; i < accounts; ++i) {
        // A failure names its account, and the accounts are numbered in the order of the replaced
        // places in the text.
        SCOPED_TRACE(i);
        Player player(server, std::to_string(i));
        ASSERT_TRUE(player.Login().playerData);
        player.Ask<S2C_CheckOut>(Batch(2, {1003, 1003}));
        C2S_UpgradeServiceIncomeFeeLv upgrade;
        upgrade.serviceID = 1003;
        player.Ask<S2C_UpgradeServiceIncomeFeeLv>(upgrade);
        player.Ask<S2C_QuickMoneyShow>(C2S_QuickMoneyShow());
        player.Ask<S2C_LuckWheelShow>(C2S_LuckWheelShow());
        player.Ask<S2C_VendingReward>(C2S_VendingReward());
        player.Ask<S2C_TaskReward>(C2S_TaskReward());
        player.Ask<S2C_CashOutRecord>(C2S_CashOutRecord());
        player.Ask<S2C_CreateScene>(C2S_CreateScene());
        ASSERT_TRUE(player.Save());
    }
}

// Zero, the largest 32-bit and the smallest 64-bit number: divisors and counts vanish, and one
// step further overflows.
INSTANTIATE_TEST_SUITE_P(Is, AnyNumberInAnAccount,
                         testing::Values("0", "2147483647", "-9223372036854775808"));

TEST(LocalServer, LogsNoControlCharactersOfARequest) {
    std::string log;
    Log::SetHook([&](const std::string& text, const std::string&, Log::Kind) { log = text; });
    LocalServer().Answer("/Tallowmere/option.do", R"({"opType":"a\u001b[2J\nb","uid":"1"})");
    EXPECT_EQ(log, "the server refuses a request: there is no operation a?[2J?b");
    // The hook refers to a local of this test and must not outlive it.
    Log::SetHook(nullptr);
}

TEST(LocalServer, ChecksReportsToThePublisher) {
    SceneObject::Create("Publisher")->AddComponent<Pallwick::PallwickManager>();
    Pallwick::PW_ADClick click;
    click.AddBaseParam();
    // The space and the character outside ASCII have to be treated alike when the game signs and
    // when the server checks.
    click.AddParam("network_id", click.network_id = "9 浴");
    click.AddParam("ad_source", click.ad_source);
    click.AddParam("type", std::to_string(click.type = 6));
    // A third has no finite decimal form, so the check succeeds only if the server, after reading
    // the number from JSON, writes it just as it was signed here.
    click.AddParam("revenue", Format("{0}", click.revenue = 1.0 / 3));
    click.Signature();
    // Copied after signing, so it carries the signature for the old revenue and has to be turned
    // down.
    Pallwick::PW_ADClick changed = click;
    changed.revenue = 3;

    LocalServer server;
    const std::tuple<std::string, std::string, std::string> cases[] = {
        {"/api/ad_click", ToJson(click), "1"},
        {"/api/ad_click", ToJson(changed), "-1"},
        {"/api/login", "{}", "-1"},
        {"/api/nowhere", "{}", "-1"},
        {"/api/ad_worth", "no JSON", "-1"}};
    for (const auto& [path, body, status] : cases) {
        Skelmir::Common::Service::ResponseErrorPallwick answer;
        FromJson(server.Answer(path, body), answer);
        EXPECT_EQ(answer.status, status) << body;
    }
}
