/*
 * Checks how single modules of the zoo answer messages: items, income, tasks, scenes of the world
 * map and adverts watched. A test loads one module, writes to the global save or sends a request,
 * drains the queue and compares the save or the listener's text. Writing to the save tells nobody,
 * so where a module has to notice a change the matching broadcast follows the write.
 */
#include "game/core/game_messages.h"
#include "game/core/game_modules.h"
#include "game/core/global_data_manager.h"
#include "game/zoo/income_module.h"
#include "game/zoo/item_module.h"
#include "game/zoo/penguin_task_module.h"
#include "game/zoo/player_data.h"
#include "game/zoo/world_map.h"
#include "game/zoo/zoo_income.h"
#include "game/zoo/zoo_messages.h"
#include "tests/game/listener.h"

#include <gtest/gtest.h>

using namespace Game;
using namespace Game::GlobalData;
using namespace Game::MessageCenter;
using ID = GameMessageDefine;
using Tessel::MessageInt;

namespace {

// A module list that holds one module from the moment it is made, so a test sees the answers of
// that module without those of its neighbours.
template <class Module>
struct With : GameModules {
    With() { AddMoudle(std::make_shared<Module>(1)); }
};

}

TEST(ZooItems, AreGivenAtOnceOrKept) {
    With<ItemModule> items;
    // The kinds that a gift or a used item can set off. A message of another kind would not show
    // up in the text.
    Listener listener({ID::SetDiamondOfPlayerData, ID::AddCoinOfPlayerDataMSSC, ID::AddBuff,
                       ID::SetStarOfPlayerData, ID::AddHeartOfPlayerData, ID::SetPlayerGenius});
    // The rows run in order on one save, so each bag also holds what the rows before left. Items 2
    // to 6 and 3006 turn into a request at once and are not kept, 77 is unknown and does nothing,
    // and 500 is kept, twice if given twice. Using takes one copy away; using what is not in the
    // bag, such as 501 or 4, does nothing.
    const struct {
        int message, itemID;
        const char* seen;
        std::vector<int> bag;
    } cases[] = {
        {ID::GetItem,
         2,
         "10024 SetValueOfPlayerData deltaVal=10 bigIntDeltaVal=0 channelID=0\n",
         {}},
        {ID::GetItem,
         3006,
         "10022 SetValueOfPlayerData deltaVal=0 bigIntDeltaVal=100000 channelID=0\n",
         {}},
        {ID::GetItem,
         4,
         "10026 SetValueOfPlayerData deltaVal=1 bigIntDeltaVal=0 channelID=0\n",
         {}},
        {ID::GetItem,
         5,
         "10127 SetValueOfPlayerData deltaVal=0 bigIntDeltaVal=1 channelID=0\n",
         {}},
        {ID::GetItem,
         6,
         "10135 SetDetailValueOfPlayerData detailVal=0 deltaVal=1 channelID=0\n",
         {}},
        {ID::GetItem, 77, "", {}},
        {ID::GetItem, 500, "", {500}},
        {ID::GetItem, 500, "", {500, 500}},
        {ID::UseItem, 500, "10045 BroadcastNum currNum=1 fCurrNum=0 bigCurrNum=0\n", {500}},
        {ID::UseItem, 501, "", {500}},
        {ID::UseItem, 4, "", {500}},
    };
    for (const auto& c : cases) {
        listener.seen.clear();
        MessageInt::Send(c.message, c.itemID);
        Drain();
        EXPECT_EQ(listener.seen, c.seen) << c.itemID;
        EXPECT_EQ(Zoo().itemList, c.bag) << c.itemID;
    }
}

TEST(ZooIncomeModule, MarksTheIncomeAfterEveryChange) {
    Zoo().SetDefaultPenguinLittleZooData(0);
    With<InComeModule> income;
    // Reads through GetRefreshCoin, which works the income out again only if it is marked as out
    // of date.
    auto perMinute = [] {
        return Hub().zooIncomeData->perMinsLittleZooIncome.GetRefreshCoin().coinBigInt;
    };
    EXPECT_EQ(perMinute(), 1320) << "66 coins in 3 seconds without an animal";
    Zoo().penguinLittleZooModuleDatas[0].numNormalAnimal = 1;
    // The old value stands after a direct write, because no message has marked the income yet.
    EXPECT_EQ(perMinute(), 1320) << "nobody said so";
    MessageInt::Send(ID::BroadcastBuyPenguinNormalAnimal, 1001);
    Drain();
    // One animal adds half of 1320.
    EXPECT_EQ(perMinute(), 1980);

    Zoo().penguinLittleZooModuleDatas[1].level = 1;
    BroadcastOpenNewLittleZoo::Send(1002, false, -1, std::vector<int>());
    Drain();
    EXPECT_EQ(perMinute(), 1980 + 10800);

    // Type -1 is what a mere gain of points broadcasts. It and type 0 leave the income as it is,
    // while 5 changes it. The mark itself is read here, not the income.
    for (auto [type, isDirty] : {std::pair(-1, false), {0, false}, {5, true}}) {
        SetDetailValueOfPlayerData::Send(ID::BroadcastSetPlayerGenius, type, 1, 0);
        Drain();
        EXPECT_EQ(Hub().zooIncomeData->perMinsLittleZooIncome.isDirty, isDirty) << type;
    }
}

TEST(ZooTasks, CountAndFollowOneAnother) {
    With<PenguinTaskModule> tasks;
    PenguinTaskModuleData& saved = Zoo().penguinTaskModuleData;
    Zoo().SetDefaultPenguinLittleZooData(0);
    auto counted = [&](PenguinTaskType type) { return saved.GetTaskByType(type)->taskProcess1; };
    auto send = [](int messageID) {
        Tessel::MessageManager::GetInstance()->Send(messageID);
        Drain();
    };
    // The counters run for all task types at once, not just for the current task, so a later task
    // may find part of its work done.
    for (int i = 0; i < 2; ++i) send(ID::BroadcastCompleteOneGiftBox);
    send(ID::BroadcastCompleteOneHeart);
    send(ID::BroadcastCompleteOneClickShop);
    // Of the two tags one counts for the balloon.
    for (const char* tag : {"Add_Heart_Advert", "Add_Viptiming_Advert"}) {
        AdWatchComplete::Send(AdWatchComplete::AdType_RewardedVideo, tag);
        Drain();
    }
    EXPECT_EQ(counted(PenguinTaskType::GiftBoxTimes), 2) << "whatever the task is";
    EXPECT_EQ(counted(PenguinTaskType::AnimalHeartTimes), 1);
    EXPECT_EQ(counted(PenguinTaskType::ClickShopTimes), 1);
    EXPECT_EQ(counted(PenguinTaskType::BalloonRewardTimes), 1);

    // Made after the counting, so the record begins with the completed task.
    Listener listener({ID::ShowPenguinTaskRedPoint, ID::BroadcastCompletePenguinTask});
    send(ID::CompletePenguinTask);
    EXPECT_EQ(PenguinTaskModule::currTaskID(), 2);
    EXPECT_EQ(listener.seen, "10146 Message\n");
    while (!saved.isCompleteLastTask) send(ID::CompletePenguinTask);
    // The loop above ends when the save says that the last task is done. One more completion must
    // not lead past the end of the chain.
    const int last = PenguinTaskModule::currTaskID();
    send(ID::CompletePenguinTask);
    EXPECT_EQ(PenguinTaskModule::currTaskID(), last) << "the chain stays on its last task";
}

// Stars open scene 1 at 38, scene 2 at 102. The scenes from 15 on never open.
TEST(ZooWorldMap, OpensScenesWithTheStars) {
    With<WordlMapModule> module;
    WorldMapModel& map = *WorldMapModel::GetInstance();
    EXPECT_EQ(map.GetSceneState(0)->unlocked, 1);
    EXPECT_EQ(map.GetSceneState(0)->browsed, 1);
    EXPECT_EQ(map.GetUnbrowsedSceneCount(), 0);
    // 37 is one star short of scene 1. With 100,000 stars scenes 0 to 14 are open, and since scene
    // 0 counts as browsed from the start, 14 remain.
    const struct {
        int stars;
        std::size_t states;
        int unbrowsed;
    } cases[] = {{37, 1, 0}, {38, 2, 1}, {102, 3, 2}, {100'000, 15, 14}};
    for (const auto& c : cases) {
        Zoo().star = c.stars;
        // The module opens scenes on this broadcast, so the save has to hold the new stars before
        // it is sent.
        BroadcastValueOfPlayerData::Send(ID::BroadcastStarOfPlayerData, c.stars, 1, 0, 0);
        Drain();
        EXPECT_EQ(Zoo().scenePlayerDataMSS.sceneStates.size(), c.states) << c.stars;
        EXPECT_EQ(map.GetUnbrowsedSceneCount(), c.unbrowsed) << c.stars;
    }
    map.BrowseScene(1);
    EXPECT_EQ(map.GetUnbrowsedSceneCount(), 13);
    // The types of closed scenes are listed too: 4 is among them although none of its scenes is
    // open.
    EXPECT_EQ(map.GetAllSceneType(), (std::vector<int>{1, 2, 3, 4, 5}));
    EXPECT_TRUE(map.HasUnlockedSceneByType(3));
    EXPECT_FALSE(map.HasUnlockedSceneByType(4));
    Hub().leaveSceneCoinData->AddCoin(3, 5);
    EXPECT_EQ(map.GetLeaveSceneCoins(3), 5);
    // A scene without an entry gives 0.
    EXPECT_EQ(map.GetLeaveSceneCoins(4), 0);
}

TEST(ZooVideos, EverySixthBringsCoins) {
    Zoo().SetDefaultPenguinLittleZooData(0);
    With<InComeModule> income;
    PlayerNumberOfVideosWatched& watched = Zoo().playerNumberOfVideosWatched;
    Listener listener({ID::AddCoinOfPlayerDataMSSC});
    // Seven adverts, one of each tag. The sixth has tag 5, so the record is empty up to tag 4. It
    // is not cleared in between, and the single line compared below proves that the seventh brings
    // nothing more.
    for (int tag = 0; tag <= 6; ++tag) {
        watched.SetNumberOfVideoViews(AdTagFM(tag));
        Drain();
        EXPECT_EQ(listener.seen.empty(), tag < 5) << tag;
    }
    // 132000 is 100 times the 1320 a minute that this zoo earns in the income test.
    EXPECT_EQ(listener.seen,
              "10022 SetValueOfPlayerData deltaVal=0 bigIntDeltaVal=132000 channelID=0\n");
    EXPECT_EQ(watched.playerWatchAdsVideoCount, 1);
    EXPECT_EQ(watched.playerHeartAdsVideoCount, 1);
    EXPECT_EQ(watched.playerLockGainDoubleAdsVideoCount, 0) << "the double advert has no counter";
    // The reset is partial: the count of free items goes back to 0, the count of heart adverts
    // stays.
    watched.SetResetVideosWatchedData();
    EXPECT_EQ(watched.playerFreeItemAdsVideoCount, 0);
    EXPECT_EQ(watched.playerHeartAdsVideoCount, 1);
}
