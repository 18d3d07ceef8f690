/*
 * Checks what bath chests cost, how many may be opened and what they pay out, with the game's
 * model talking to a test server. ServedCentre prepares the account, centre.Play lets requests and
 * replies run, and Listener writes down the messages that the game sends. Prices and rewards are
 * therefore read only after Play.
 */
#include "game/bath/model_bath_chest.h"
#include "game/core/game_message_define.h"
#include "game/core/global_data_manager.h"
#include "tests/game/listener.h"
#include "tests/server/served_centre.h"

#include <gtest/gtest.h>

using namespace Game;
using namespace Game::GlobalData;
using ID = Game::MessageCenter::GameMessageDefine;

namespace {

ModelBathChest& Chest() { return *Hub().modelBathChest; }

void MoveToSecondCentre(Server::Account& account) {
    // Chests need the second centre: without this setup the last test sees prices of 0 and opens
    // nothing.
    account.player->AddBathStageData(1);
    account.player->sceneID = 1;
    account.player->SetDefaultStage();
    account.player->SetCoin(BigInt("10000000000000000"));
}

std::string Prices() {
    // The order is one and ten chests for coins, then one and ten for diamonds.
    return Format("{0} {1} {2} {3}", Chest().CostCoin.GetStr(), Chest().CostTenCoin.GetStr(),
                  Chest().CostDiamond.GetInt(), Chest().CostTenDiamond.GetInt());
}

}

TEST(BathChests, CostMoreWithEachThatWasOpenedToday) {
    ServedCentre centre(MoveToSecondCentre);
    EXPECT_EQ(Prices(), "5000000000000 1925000000000000 10 325");

    Listener listener({ID::OpenChest, ID::OpenChestWithOutLimitChestNum, ID::OpenChestReply});
    Chest().CatchDecorate(10, true);
    centre.Play(0.3f);
    EXPECT_EQ(listener.seen, "10236 MessageInt val=10\n10238 Message\n");
    EXPECT_EQ(Chest().decorates.size(), 10u);
    EXPECT_EQ(Hub().bathPlayerData->chestNum, 10);
    EXPECT_EQ(Chest().CostCoin.GetStr(), "605000000000000");
    // Each chest raises the price by 5 diamonds: 10, 15 and so on up to 55 make the 325 for ten,
    // and the eleventh costs 60.
    EXPECT_EQ(Chest().CostDiamond.GetInt(), 60);
    // 10,000,000,000,000,000 coins less the 1,925,000,000,000,000 for ten chests.
    EXPECT_EQ(centre.Coins(), "8075000000000000");
    EXPECT_EQ(centre.ShownCoins(), centre.Coins());

    Hub().bathPlayerData->chestNum = 16;
    listener.seen.clear();
    Chest().CatchDecorate(1, true);
    Chest().CatchDecorate_old(1, true);
    centre.Play(0.3f);
    EXPECT_EQ(listener.seen, "") << "no more today";
    // With false as its second argument the call works past the daily limit and leaves chestNum at
    // 16.
    Chest().CatchDecorate_old(3, false);
    centre.Play(0.1f);
    EXPECT_EQ(listener.seen, "10237 MessageInt val=3\n10238 Message\n");
    for (int key : Chest().decorates) EXPECT_EQ(key / 100, ShowerRoom) << "nothing else is built";
    EXPECT_EQ(Hub().bathPlayerData->chestNum, 16);
}

TEST(BathChests, TakeTheDiamondsOfWhoPaysWithThem) {
    ServedCentre centre([](Server::Account& account) {
        MoveToSecondCentre(account);
        account.player->SetDiamond(12);
    });
    const std::string coins = centre.ServerCoins();
    Chest().CatchDecorate(1, true, true);
    centre.Play(0.3f);
    EXPECT_EQ(Chest().decorates.size(), 1u);
    centre.Refresh();
    // One chest costs 10 of the 12 diamonds, and the coins stay untouched.
    EXPECT_EQ(Hub().bathPlayerData->diamond.GetInt(), 2);
    EXPECT_EQ(centre.Coins(), coins);
}

TEST(BathChests, ComeWithTheSecondCentre) {
    ServedCentre centre;
    Listener listener({ID::OpenChest});
    Chest().CatchDecorate(1, true);
    centre.Play(0.3f);
    EXPECT_EQ(Prices(), "0 0 0 0");
    EXPECT_EQ(listener.seen, "");
}
