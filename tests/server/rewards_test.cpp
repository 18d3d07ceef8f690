#include "net/advert_type.h"
#include "platform/clock.h"
#include "tests/server/player.h"

#include <algorithm>
#include <set>

using Game::ADType_Enum;
using Server::Account;
using Server::Refused;

namespace {

void Pass(int seconds) { Clock::BeginFrame(float(seconds)); }

C2S_OfflineRewardEx Offline(int adID) {
    C2S_OfflineRewardEx request;
    request.adID = adID;
    request.ecpm = adID < 0 ? -1000 : 82;
    return request;
}

// Watches a video that earned so many thousandths.
S2C_ADRewardFinish Watch(Player& player, ADType_Enum type, const std::string& extra = "",
                         int revenue = 82) {
    C2S_ADRewardStart start;
    start.adID = int(type);
    player.Ask<S2C_ADRewardStart>(start);
    C2S_ADRewardFinishEx finish;
    finish.adID = int(type);
    finish.extra = extra;
    finish.ecpm = revenue;
    return player.Ask<S2C_ADRewardFinish>(finish);
}

}

// One shower at level 1 lets 5 bathers a minute pay 200 each: the counter is the slowest.
TEST(Rewards, PayTheTimeAwayOnceAndAgainForAVideo) {
    const std::tuple<int, int, const char*> cases[] = {
        {100, 0, "0"},  // hardly away
        {600, 600, "1670"},
        {100'000, 14'400, "40080"},
    };
    for (const auto& [seconds, counted, coins] : cases) {
        ServerWithPlayer at([&seconds = seconds](Account& account) {
            account.seen = Noon - seconds * Clock::TicksPerSecond;
        });
        Player& player = at.player;
        player.Login();  // the first game ended before it asked
        Pass(200);       // played
        const auto plain = player.Ask<S2C_OfflineReward>(Offline(-1));
        EXPECT_EQ(plain.offlineSecond, seconds);
        EXPECT_EQ(plain.logicOfflineSecond, counted);
        EXPECT_EQ(plain.maxOfflineSecond, 14'400);
        EXPECT_EQ(plain.rewardCoin, coins);
        EXPECT_EQ(plain.leftCoin, BigInt(20'000 + BigInt(coins)).get_str());
        EXPECT_EQ(player.Ask<S2C_OfflineReward>(Offline(-1)).rewardCoin, "0") << "paid";
        if (!counted) continue;

        const auto video = player.Ask<S2C_OfflineReward>(Offline(3));
        EXPECT_EQ(video.rewardCoin, coins);
        EXPECT_EQ(video.leftCoin, plain.leftCoin) << "without the reward";
        EXPECT_EQ(player.Coins(), BigInt(20'000 + 2 * BigInt(coins)).get_str());
        player.Ask<S2C_OfflineReward>(Offline(3));
        EXPECT_EQ(player.refusal, int(Refused::NotThere));
    }
}

TEST(Rewards, FillTheVendingMachineInItsOwnTime) {
    ServerWithPlayer at([](Account&) {});
    auto tap = [&] { return at.player.Ask<S2C_VendingReward>(C2S_VendingReward()).rewardCoin; };
    EXPECT_EQ(tap(), "240") << "15 seconds";
    Pass(44);
    EXPECT_EQ(tap(), "0");
    Pass(1);
    EXPECT_EQ(tap(), "240");
}

TEST(Rewards, StartAndStackBuffs) {
    ServerWithPlayer at([](Account&) {});
    Player& player = at.player;
    EXPECT_EQ(Watch(player, ADType_Enum::DoubleInCome).buffID, 3);
    const auto twice = Watch(player, ADType_Enum::DoubleInCome).buffData_S;
    EXPECT_FLOAT_EQ(twice.buffRatioCoinInComeAdd, 0.4f);
    EXPECT_FLOAT_EQ(twice.buffList.at(0).buffVal, 2);
    EXPECT_EQ(Watch(player, ADType_Enum::CDSpeedAdd).buffID, 2);
    const auto all = Watch(player, ADType_Enum::PassengersAD).buffData_S;
    EXPECT_FLOAT_EQ(all.buffRatioCDSpeedAdd, 0.001f);
    EXPECT_FLOAT_EQ(all.buffRatioPassengerMul, 2);

    C2S_CheckOut paid;
    paid.batchID = 1;
    paid.serviceBuilding = {1003};
    EXPECT_EQ(player.Ask<S2C_CheckOut>(paid).coin.coinStr, "20279")
        << "40 percent more, in whole thousandths of the factor";
    Pass(181);
    const auto later = player.Save()->buffData_S;
    ASSERT_EQ(later.buffList.size(), 1u);
    EXPECT_DOUBLE_EQ(later.buffList[0].cd.cd, 3600 - 181);
    EXPECT_FLOAT_EQ(later.buffRatioPassengerMul, 1);
    for (int i = 0; i < 6; ++i) Watch(player, ADType_Enum::DoubleInCome);
    EXPECT_FLOAT_EQ(player.Save()->buffData_S.buffRatioCoinInComeAdd, 1.2f) << "six at most";
}

TEST(Rewards, CountEachVideoOnce) {
    ServerWithPlayer at([](Account&) {});
    Player& player = at.player;
    C2S_ADRewardFinishEx finish;
    finish.adID = 2;
    player.Ask<S2C_ADRewardFinish>(finish);
    EXPECT_EQ(player.refusal, int(Refused::NotThere)) << "it was not announced";
    EXPECT_EQ(Watch(player, ADType_Enum::DoubleInCome).numADTotal, 1);
    player.Ask<S2C_ADRewardFinish>(finish);
    EXPECT_EQ(player.refusal, int(Refused::NotThere)) << "it came twice";

    const auto second = Watch(player, ADType_Enum::DoubleInCome);
    EXPECT_EQ(second.rewardDiamond, 205);
    EXPECT_EQ(second.leftDiamond, 410);
    EXPECT_EQ(second.leftDiamondTomorrow, 164);
}

TEST(Rewards, PayAPromotersBonusOnceADay) {
    ServerWithPlayer at([](Account&) {});
    Player& player = at.player;
    auto show = [&] { return player.Ask<S2C_CouldDoubleIncomeCoin>(C2S_CouldDoubleIncomeCoin()); };
    auto take = [&] { return player.Ask<S2C_DoubleIncomeCoin>(C2S_DoubleIncomeCoin()).dimond; };
    for (int i = 0; i < 5; ++i) Watch(player, ADType_Enum::DoubleInCome);
    EXPECT_EQ(take(), 0);
    Watch(player, ADType_Enum::DoubleInCome);
    EXPECT_EQ(show().count, 6);
    EXPECT_EQ(show().leftSecond, 0);
    EXPECT_EQ(take(), 1000);
    for (int i = 0; i < 7; ++i) Watch(player, ADType_Enum::DoubleInCome);
    EXPECT_EQ(show().count, 6);
    EXPECT_EQ(show().leftSecond, 86'400);
    EXPECT_EQ(take(), 0);
}

TEST(Rewards, PayATaskAndHandOutTheNext) {
    ServerWithPlayer at([](Account& account) {
        account.player->GetBathStageData().serviceList[0]->inComeLv = 15;
        account.player->GetBathStageData().bathHouse->cdLv = 4;
    });
    Player& player = at.player;
    EXPECT_EQ(player.Save()->taskData.currTaskFinishNum, 15);
    const auto first = player.Ask<S2C_TaskReward>(C2S_TaskReward());
    EXPECT_EQ(first.reward, "0|3000");
    EXPECT_EQ(first.leftCoin, "23000");
    EXPECT_EQ(first.taskData.taskId, 2);
    EXPECT_EQ(first.taskData.currTaskFinishNum, 4);
    player.Ask<S2C_TaskReward>(C2S_TaskReward());
    EXPECT_EQ(player.refusal, int(Refused::NotThere)) << "one level is missing";
    player.Ask<S2C_UpgradeBathHouseCDLv>(C2S_UpgradeBathHouseCDLv());
    EXPECT_EQ(Watch(player, ADType_Enum::DoubleTaskReward).strVal, "0|10000|3|15|29800")
        << "5000, doubled; the level cost 3200";
}

TEST(Rewards, EndWithTheLastTask) {
    ServerWithPlayer at([](Account& account) {
        account.player->AddBathStageData(6);
        account.player->sceneID = 6;
        account.player->SetDefaultStage();
        auto& stage = account.player->GetBathStageData();
        stage.AddService(1014);
        stage.serviceList.back()->inComeLv = 5000;
        account.player->taskData.taskId = 65;
    });
    const auto last = at.player.Ask<S2C_TaskReward>(C2S_TaskReward());
    EXPECT_EQ(last.reward, "1|10000");
    EXPECT_EQ(last.leftDiamond, 10'000);
    EXPECT_EQ(last.taskData.taskId, 66) << "there is none";
    at.player.Ask<S2C_TaskReward>(C2S_TaskReward());
    EXPECT_EQ(at.player.refusal, int(Refused::AtLimit));
}

// Six turns win each slot once, for what the wheel showed.
TEST(Rewards, TurnTheWheelSixTimesADay) {
    ServerWithPlayer at([](Account& account) {
        account.Refresh();
        account.player->adData.LuckyWheelRemainNum = 1;
    });
    Player& player = at.player;
    const auto shown = player.Ask<S2C_LuckWheelShow>(C2S_LuckWheelShow());
    EXPECT_EQ(shown.rewardShow,
              (std::vector<std::string>{"5000", "200", "15000", "300", "30000", "500"}));
    std::set<std::string> slots;
    slots.insert(std::to_string(player.Ask<S2C_LuckWheel>(C2S_LuckWheel()).rewardIdx));
    player.Ask<S2C_LuckWheel>(C2S_LuckWheel());
    EXPECT_EQ(player.refusal, int(Refused::NotThere)) << "one turn was free";
    for (int i = 0; i < 5; ++i)
        slots.insert(Watch(player, ADType_Enum::LuckyWheelAD).strVal.substr(0, 1));
    EXPECT_EQ(slots.size(), 6u);
    EXPECT_EQ(player.Coins(), "70000");
    EXPECT_EQ(player.Diamonds(), 1000 + 5 * 205 + 3000) << "and a level";
    Watch(player, ADType_Enum::LuckyWheelAD);
    EXPECT_EQ(player.refusal, int(Refused::AtLimit));
    Pass(43'200);
    EXPECT_EQ(player.Ask<S2C_LuckWheelShow>(C2S_LuckWheelShow()).alreadyGot.size(), 0u);
}

// The offer stays the same so many minutes of income until its video is watched.
TEST(Rewards, PayTheQuickMoneyThatWasShownLast) {
    ServerWithPlayer at([](Account&) {});
    Player& player = at.player;
    auto show = [&] { return player.Ask<S2C_QuickMoneyShow>(C2S_QuickMoneyShow()).reward; };
    auto improve = [&] {
        C2S_UpgradeServiceIncomeFeeLv income;
        income.serviceID = 1003;
        EXPECT_GT(player.Ask<S2C_UpgradeServiceIncomeFeeLv>(income).lv, 1);
    };
    const std::string first = show();
    EXPECT_TRUE(std::set<std::string>({"0|3000", "0|4000", "0|6000"}).contains(first)) << first;
    improve();
    const std::string offer = show();
    EXPECT_EQ(std::stoi(offer.substr(2)), std::stoi(first.substr(2)) * 11 / 10);
    improve();
    const int before = std::stoi(player.Coins());
    const auto paid = Watch(player, ADType_Enum::QuickMoney);
    EXPECT_EQ(paid.strVal, offer + "|" + std::to_string(before + std::stoi(offer.substr(2))));
    EXPECT_EQ(paid.numADQuickMoney, 1);
}

// Only what a video draws anew is lost; the rest is the player's, claimed or not.
TEST(Rewards, DrawAChestAnewForAVideo) {
    ServerWithPlayer at([](Account& account) {
        account.player->AddBathStageData(1);
        account.player->SetStageFromSceneID(1, 0);
        account.player->sceneID = 1;
        account.player->SetCoin(BigInt("25000000000000"));  // a chest, and the one after it
    });
    Player& player = at.player;
    auto draw = [&](bool ten) {
        C2S_DecorateShow request;
        request.is10x = ten;
        player.Ask<S2C_DecorateShow>(request);
        const int refusal = player.refusal;
        const auto save = player.Save();
        int fragments = 0;
        for (const auto& slot : save->GetBathStageData().GetService(1003)->decorationList)
            fragments += slot.fragment;
        return Format("{0}, {1} coins, {2} fragments", refusal ? "refused" : "drawn",
                      player.Coins(), fragments);
    };
    EXPECT_EQ(draw(false), "drawn, 20000000000000 coins, 0 fragments");
    EXPECT_EQ(draw(false), "drawn, 0 coins, 1 fragments") << "the next one claims the last";
    Watch(player, ADType_Enum::Decorate, "1");
    EXPECT_EQ(draw(true), "refused, 0 coins, 1 fragments") << "the video paid for one";
    EXPECT_EQ(draw(false), "drawn, 0 coins, 1 fragments") << "it takes the place of the second";
    EXPECT_EQ(draw(false), "refused, 0 coins, 1 fragments") << "the video paid once";
    Watch(player, ADType_Enum::Decorate, "10");
    EXPECT_EQ(draw(true), "drawn, 0 coins, 1 fragments");
    EXPECT_EQ(player.Save()->chestNum, 2);
    player.Login();
    EXPECT_EQ(draw(false), "refused, 0 coins, 11 fragments");
}

TEST(Rewards, LayRedPacketsAfterTheTutorial) {
    ServerWithPlayer at([](Account& account) { account.player->guideStage = 7; });
    Player& player = at.player;
    auto report = [&] { return player.Ask<S2C_CheckOut>(C2S_CheckOut()).redPackages; };
    EXPECT_TRUE(report().empty());
    C2S_GuideCompletion stage;
    stage.stage = 8;
    player.Ask<S2C_GuideCompletion>(stage);

    std::vector<RedPackage> packages;
    for (int i = 0; i < 40; ++i)
        for (const RedPackage& package : report()) packages.push_back(package);
    ASSERT_EQ(packages.size(), 4u) << "three small ones and a big one";
    const RedPackage& big = *std::ranges::find(packages, true, &RedPackage::big);
    const RedPackage& small = *std::ranges::find(packages, false, &RedPackage::big);
    EXPECT_EQ(player.Save()->redPackList.size(), 4u);

    C2S_PickRedPackage pick;
    pick.pick = true;
    pick.id = small.id;
    EXPECT_EQ(player.Ask<S2C_PickRedPackage>(pick).addDiamond, small.diamond);
    player.Ask<S2C_PickRedPackage>(pick);
    EXPECT_EQ(player.refusal, int(Refused::NotThere)) << "it is gone";
    pick.id = big.id;
    player.Ask<S2C_PickRedPackage>(pick);
    EXPECT_EQ(player.refusal, int(Refused::BadRequest)) << "it takes a video";
    const int diamonds = small.diamond + big.diamond + 205;
    EXPECT_EQ(Watch(player, ADType_Enum::PickRedPackage, std::to_string(big.id)).strVal,
              Format("{0}|{1}", big.id, diamonds));
}

TEST(Rewards, PayVideosAgainTheNextDay) {
    ServerWithPlayer at([](Account&) {});
    Player& player = at.player;
    Watch(player, ADType_Enum::DoubleInCome);
    C2S_TransTodayDiamond transfer;
    transfer.transType = 2;
    player.Ask<S2C_TransTodayDiamond>(transfer);
    EXPECT_EQ(player.refusal, int(Refused::NotThere)) << "tomorrow";
    Pass(43'200);
    const auto moved = player.Ask<S2C_TransTodayDiamond>(transfer);
    EXPECT_EQ(moved.diamond.diamondInt, 205 + 82);
    EXPECT_TRUE(moved.adSplitDiamond.transTodayDiamond);
    player.Ask<S2C_TransTodayDiamond>(transfer);
    EXPECT_EQ(player.refusal, int(Refused::NotThere));
}

TEST(Rewards, CashOutWithinTheOffers) {
    ServerWithPlayer at([](Account& account) { account.player->SetDiamond(8'000); });
    Player& player = at.player;
    auto offers = [&] { return player.Ask<S2C_CashOutShow>(C2S_CashOutShow()).cellList; };
    EXPECT_EQ(offers().size(), 6u);
    const std::tuple<int, bool, const char*, int> cases[] = {
        {1, true, "", 5'000},
        {1, false, "", 0},                          // there was one: it is refused
        {2, true, "", 0},                           // just enough
        {2, false, "kx_cash_out_task_error_6", 0},  // once a day
        {3, false, "kx_cash_out_task_error_4", 0},
    };
    for (const auto& [id, isPaid, error, left] : cases) {
        C2S_CashOut request;
        request.id = id;
        const auto reply = player.Ask<S2C_CashOut>(request);
        EXPECT_EQ(reply.success, isPaid) << id;
        EXPECT_EQ(reply.error, error) << id;
        EXPECT_EQ(reply.leftDiamond, left) << id;
    }
    const auto record = player.Ask<S2C_CashOutRecord>(C2S_CashOutRecord()).record;
    ASSERT_EQ(record.size(), 2u);
    EXPECT_FLOAT_EQ(record[0].rmb, 0.3f);
    Pass(43'200);
    EXPECT_EQ(offers().size(), 5u);
    EXPECT_EQ(offers()[0].id, 2);
    EXPECT_EQ(offers()[0].leftTime, 1);
}

TEST(Rewards, PayFriendsForVideos) {
    Clock::Step(Noon);
    Server::LocalServer server("", 10);
    Player host(server, "host"), guest(server, "guest"), stranger(server, "stranger");
    const std::string link = host.Login().shareUrl;
    EXPECT_EQ(link.find("host"), std::string::npos) << "the user ID alone logs in";
    const std::string code = link.substr(link.find('=') + 1);
    for (const char* wrong : {"", "host", "none"}) stranger.Login(wrong);
    Player(server, "\ninvite " + code).Ask<S2C_CashOutShow>(C2S_CashOutShow());
    host.Login(code);
    guest.Login(code);
    guest.Login(code);
    auto friends = [](Player& player) {
        const auto shown = player.Ask<S2C_RMBFriendShow>(C2S_RMBFriendShow());
        std::string text = Format("{0} tomorrow", shown.friendSplitDiamond.diamondTomorrow);
        for (const auto& active : shown.friendActive) text += Format(", {0}", active.diamondToday);
        return text + Format(", {0} others", int(shown.friendInactive.size()));
    };
    EXPECT_EQ(friends(stranger), "0 tomorrow, 0 others");
    EXPECT_EQ(friends(host), "0 tomorrow, 1 others");
    EXPECT_EQ(friends(guest), "0 tomorrow, 1 others");

    Watch(guest, ADType_Enum::DoubleInCome);
    EXPECT_EQ(friends(host), "82 tomorrow, 1 others");
    for (int i = 0; i < 20; ++i) Watch(guest, ADType_Enum::DoubleInCome, "", 3000);
    C2S_CashOut cashOut;
    cashOut.id = 1;
    EXPECT_TRUE(guest.Ask<S2C_CashOut>(cashOut).success);
    EXPECT_EQ(friends(host), "2000 tomorrow, 2000, 0 others") << "from one friend a day";
    EXPECT_EQ(friends(guest), "0 tomorrow, 1 others");
    Pass(43'200);
    EXPECT_EQ(friends(host), "0 tomorrow, 0, 0 others");
    EXPECT_EQ(host.Save()->friendSplitDiamond.diamondToday, 2000);
}

// Strangers who come with an invitation must not make an account too long to be read.
TEST(Rewards, AreForFiveHundredFriends) {
    Server::LocalServer server("", 10,
                               [](Server::Account& account) { account.friends.resize(499); });
    Player host(server, "host");
    const std::string link = host.Login().shareUrl;
    for (const char* guest : {"a", "b", "c"})
        Player(server, guest).Login(link.substr(link.find('=') + 1));
    EXPECT_EQ(host.Ask<S2C_RMBFriendShow>(C2S_RMBFriendShow()).friendInactive.size(), 500u);
}

TEST(Rewards, RaiseTheLevelOfTheCentre) {
    ServerWithPlayer at([](Account&) {});
    Player& player = at.player;
    C2S_CheckOut paid;
    paid.batchID = 1;
    paid.serviceBuilding.assign(500, 1003);
    const auto reply = player.Ask<S2C_CheckOut>(paid);
    EXPECT_EQ(reply.bathLevel.lv, 3) << "at 25,000 and 100,000 coins";
    EXPECT_TRUE(reply.bathLevel.triggerUpgrade);
    EXPECT_TRUE(player.Save()->bathLevel.triggerUpgrade);
    const auto save = player.Save();
    EXPECT_FALSE(save->bathLevel.triggerUpgrade) << "the news was told";
    EXPECT_EQ(save->bathLevel.alreadyGot, (std::vector<int>{1, 2}));
    EXPECT_EQ(save->bathLevel.doing, std::vector<int>{3});
    EXPECT_EQ(save->diamond.GetInt(), 6000);
}
