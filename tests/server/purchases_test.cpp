#include "tests/server/player.h"

using Server::Account;
using Server::Refused;

namespace {

constexpr const char* Rich = "1000000000000";

template <class Reply, class Request>
std::string Cost(Player& player, Request request) {
    std::string cost = player.Ask<Reply>(std::move(request)).consumeCoin;
    return player.refusal ? "refused " + std::to_string(player.refusal) : cost;
}

template <class Request>
Request For(int serviceID) {
    Request request;
    request.serviceID = serviceID;
    return request;
}

template <class Request>
Request Levels(int serviceID, int tryLv) {
    Request request = For<Request>(serviceID);
    request.tryLv = tryLv;
    return request;
}

C2S_UpgradeCheckOutCDLv Counter(int buildID) {
    C2S_UpgradeCheckOutCDLv request;
    request.buildID = buildID;
    return request;
}

}

// Each purchase takes the price that the game's pages show and adds one level.
TEST(Purchases, TakeThePriceOfTheNextLevel) {
    ServerWithPlayer at([](Account& account) { account.player->SetCoin(BigInt(Rich)); });
    Player& player = at.player;
    EXPECT_EQ(Cost<S2C_UpgradeBathHouseCDLv>(player, C2S_UpgradeBathHouseCDLv()), "400");
    EXPECT_EQ(Cost<S2C_UpgradeBathHouseCDLv>(player, C2S_UpgradeBathHouseCDLv()), "800");
    EXPECT_EQ(Cost<S2C_UpgradeCheckOutCDLv>(player, Counter(0)), "500");
    EXPECT_EQ(Cost<S2C_UpgradeCheckOutCDLv>(player, Counter(0)), "800");
    EXPECT_EQ(Cost<S2C_UpgradeServiceIncomeFeeLv>(player, For<C2S_UpgradeServiceIncomeFeeLv>(1003)),
              "200");
    EXPECT_EQ(Cost<S2C_UpgradeServiceIncomeFeeLv>(player, For<C2S_UpgradeServiceIncomeFeeLv>(1003)),
              "211");
    EXPECT_EQ(Cost<S2C_UpgradeServiceCDLv>(player, For<C2S_UpgradeServiceCDLv>(1003)), "17990");

    const auto save = player.Save();
    const auto& stage = save->GetBathStageData();
    EXPECT_EQ(stage.bathHouse->cdLv, 3);
    EXPECT_EQ(stage.checkOutList.at(0)->cdLv, 3);
    EXPECT_EQ(stage.serviceList.at(0)->inComeLv, 3);
    EXPECT_EQ(stage.serviceList.at(0)->cdLv, 2);
    EXPECT_EQ(save->GetCoin().GetBigInt(),
              BigInt(Rich) - 400 - 800 - 500 - 800 - 200 - 211 - 17990);
}

TEST(Purchases, TakeThePriceOfSeatsLockersAndBuildings) {
    ServerWithPlayer at([](Account& account) { account.player->SetCoin(BigInt(Rich)); });
    Player& player = at.player;
    EXPECT_EQ(
        Cost<S2C_UpgradeServiceMaxServiceLv>(player, For<C2S_UpgradeServiceMaxServiceLv>(1003)),
        "100000");
    EXPECT_EQ(Cost<S2C_UpgradeBathHouseMaxServiceLv>(player, C2S_UpgradeBathHouseMaxServiceLv()),
              "5000");
    EXPECT_EQ(Cost<S2C_CreateCheckOut>(player, C2S_CreateCheckOut()), "10000");
    EXPECT_EQ(Cost<S2C_CreateCheckOut>(player, C2S_CreateCheckOut()), "refused 1006")
        << "the third counter waits for service 1004";
    EXPECT_EQ(Cost<S2C_CreateService>(player, For<C2S_CreateService>(1004)), "3000000");
    EXPECT_EQ(Cost<S2C_CreateCheckOut>(player, C2S_CreateCheckOut()), "100000");
    EXPECT_EQ(Cost<S2C_CreateService>(player, For<C2S_CreateService>(1004)), "refused 1005");
    EXPECT_EQ(Cost<S2C_CreateService>(player, For<C2S_CreateService>(1008)), "refused 1006")
        << "that one is for the next scene";

    const auto save = player.Save();
    const auto& stage = save->GetBathStageData();
    EXPECT_EQ(stage.serviceList.at(0)->numServiceLv, 2);
    EXPECT_EQ(stage.serviceList.at(1)->buildingID, 1004);
    EXPECT_EQ(stage.bathHouse->numServiceLv, 2);
    EXPECT_EQ(stage.checkOutList.size(), 3u);
}

// Many levels at once cost what the page's plan adds up, and end where the coins do.
TEST(Purchases, BuyManyLevelsAtOnce) {
    const std::tuple<int, int, int, const char*> cases[] = {
        {1'000'000, 3, 3, "673"}, {674, 3, 3, "673"}, {673, 3, 2, "435"}, {1'000'000, -1, 0, ""}};
    for (const auto& [coins, wanted, bought, cost] : cases) {
        ServerWithPlayer at([&coins = coins](Account& account) { account.player->SetCoin(coins); });
        const auto reply = at.player.Ask<S2C_UpgradeServiceIncomeFeeLvMax>(
            Levels<C2S_UpgradeServiceIncomeFeeLvMax>(1003, wanted));
        EXPECT_EQ(reply.diffLv, bought) << coins;
        EXPECT_EQ(reply.consumeCoin, cost) << coins;
        EXPECT_EQ(at.player.Save()->GetBathStageData().serviceList[0]->inComeLv, 1 + bought);
    }
    ServerWithPlayer at([](Account& account) { account.player->SetCoin(BigInt(Rich)); });
    const auto reply =
        at.player.Ask<S2C_UpgradeServiceCDLvMax>(Levels<C2S_UpgradeServiceCDLvMax>(1003, 2));
    EXPECT_EQ(reply.diffLv, 2);
    EXPECT_EQ(reply.consumeCoin, std::to_string(17990 + 32390));
}

TEST(Purchases, EndAtTheLastLevelAndTheLastCoin) {
    ServerWithPlayer poor([](Account& account) { account.player->SetCoin(199); });
    EXPECT_EQ(
        Cost<S2C_UpgradeServiceIncomeFeeLv>(poor.player, For<C2S_UpgradeServiceIncomeFeeLv>(1003)),
        "refused 1004");
    ServerWithPlayer exact([](Account& account) { account.player->SetCoin(200); });
    EXPECT_EQ(
        Cost<S2C_UpgradeServiceIncomeFeeLv>(exact.player, For<C2S_UpgradeServiceIncomeFeeLv>(1003)),
        "200");

    ServerWithPlayer done([](Account& account) {
        auto& stage = account.player->GetBathStageData();
        stage.coin.SetCoin(BigInt("1" + std::string(300, '0')));
        stage.bathHouse->cdLv = stage.bathHouse->numServiceLv = 1'000'000;
        stage.checkOutList[0]->cdLv = 50;
        *stage.serviceList[0] = {};
        stage.serviceList[0]->buildingID = 1003;
        stage.serviceList[0]->inComeLv = 5000;
        stage.serviceList[0]->cdLv = 100;
        stage.serviceList[0]->numServiceLv = 5;
    });
    Player& player = done.player;
    const std::string refused = "refused 1005";
    EXPECT_EQ(Cost<S2C_UpgradeBathHouseCDLv>(player, C2S_UpgradeBathHouseCDLv()), refused);
    EXPECT_EQ(Cost<S2C_UpgradeBathHouseMaxServiceLv>(player, C2S_UpgradeBathHouseMaxServiceLv()),
              refused);
    EXPECT_EQ(Cost<S2C_UpgradeCheckOutCDLv>(player, Counter(0)), refused);
    EXPECT_EQ(Cost<S2C_UpgradeServiceIncomeFeeLv>(player, For<C2S_UpgradeServiceIncomeFeeLv>(1003)),
              refused);
    EXPECT_EQ(Cost<S2C_UpgradeServiceCDLv>(player, For<C2S_UpgradeServiceCDLv>(1003)), refused);
    EXPECT_EQ(
        Cost<S2C_UpgradeServiceMaxServiceLv>(player, For<C2S_UpgradeServiceMaxServiceLv>(1003)),
        refused);
}

TEST(Purchases, OpenTheNextScene) {
    ServerWithPlayer at([](Account& account) {
        account.player->SetCoin(BigInt("28000000005"));
        account.player->GetBathStageData().serviceList[0]->inComeLv = 42;
    });
    const auto reply = at.player.Ask<S2C_CreateScene>(C2S_CreateScene());
    ASSERT_TRUE(IsUsable(reply.playerData));
    EXPECT_EQ(reply.consumeCoin, "28000000000");
    EXPECT_EQ(reply.playerData->sceneID, 1);
    EXPECT_EQ(reply.playerData->GetCoin().GetStr(), "5");
    EXPECT_EQ(reply.playerData->GetBathStageData().serviceList.at(0)->inComeLv, 42);
    EXPECT_EQ(reply.playerData->GetBathStageData().checkOutList.size(), 1u);

    at.player.Ask<S2C_CreateScene>(C2S_CreateScene());
    EXPECT_EQ(at.player.refusal, int(Refused::TooPoor));
}

TEST(Purchases, OpenChestsAndPutDecorationsTogether) {
    const std::string chest = "5000000000000";  // the first of the day in scene 1
    ServerWithPlayer at([&](Account& account) {
        account.player->AddBathStageData(1);
        account.player->SetStageFromSceneID(1, 0);
        account.player->sceneID = 1;
        account.player->SetCoin(BigInt(chest));
        account.player->SetDiamond(326);
    });
    Player& player = at.player;
    player.Ask<S2C_Decorate>(C2S_Decorate());
    EXPECT_EQ(player.refusal, int(Refused::NotThere)) << "nothing was drawn";

    const auto drawn = player.Ask<S2C_DecorateShow>(C2S_DecorateShow());
    EXPECT_EQ(drawn.consumeCoin, chest);
    EXPECT_EQ(drawn.leftCoin, "0");
    EXPECT_EQ(drawn.decorate.substr(0, 5), "10030") << "the shower is the only service";
    EXPECT_EQ(player.Ask<S2C_Decorate>(C2S_Decorate()).decorate, drawn.decorate);
    const int slot = drawn.decorate[5] - '0';
    C2S_ComposeServiceDecoration compose = For<C2S_ComposeServiceDecoration>(1003);
    compose.decoration = slot;
    const auto composed = player.Ask<S2C_ComposeServiceDecoration>(compose);
    EXPECT_EQ(composed.lv, 1);
    EXPECT_EQ(composed.consume, 1);
    EXPECT_EQ(player.Save()->GetBathStageData().GetDecoration(1003, slot).fragment, 0);
    player.Ask<S2C_ComposeServiceDecoration>(compose);
    EXPECT_EQ(player.refusal, int(Refused::TooPoor)) << "the second level takes two fragments";

    player.Ask<S2C_DecorateShow>(C2S_DecorateShow());
    EXPECT_EQ(player.refusal, int(Refused::TooPoor)) << "the coins are spent";
    C2S_DecorateShowEx forDiamonds;
    forDiamonds.payDiamond = forDiamonds.is10x = true;
    player.Ask<S2C_DecorateShow>(forDiamonds);
    EXPECT_EQ(player.refusal, int(Refused::TooPoor)) << "ten more take 375 diamonds";
    forDiamonds.is10x = false;
    EXPECT_EQ(player.Ask<S2C_DecorateShow>(forDiamonds).consumeCoin, "0");
    EXPECT_EQ(player.Diamonds(), 326 - 15);
    EXPECT_EQ(player.Save()->chestNum, 2);
}
