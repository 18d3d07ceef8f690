/*
 * Drives the guide missions by the messages of the game and compares what comes out. The module
 * turns level-ups, visits, adverts and openings into progress, which it keeps in a model shared by
 * everyone, so the tests read the model and not the module. Messages wait in a queue: a test
 * sends, drains, and only then looks. The fixture's listener writes the two message kinds it knows
 * into a string.
 */
#include "game/core/game_manager.h"
#include "game/core/global_data_manager.h"
#include "game/zoo/guide_mission_model.h"
#include "game/zoo/guide_mission_module.h"
#include "tests/game/listener.h"

#include <gtest/gtest.h>

using namespace Game;
using Game::MessageCenter::GameMessageDefine;

namespace {

GuideMissionModel& Model() { return *GuideMissionModel::GetInstance(); }

struct ZooMissions : testing::Test {
    // Replaces the whole mission save. The drain must come before the clearing, or the message of
    // the start would reach the record later and pass for an effect of the test.
    void Begin(int taskId) {
        Zoo().guideMissionPlayerDataMSS = {0, 0, {{0, taskId}}, {}};
        missions.Init();
        Drain();
        seen.seen.clear();
    }
    // Empties the record as it returns it, so two calls in a row never report the same message
    // twice.
    std::string Heard() {
        Drain();
        return std::exchange(seen.seen, "");
    }
    int Progress() {
        int progress = 0, goal = 0;
        Model().GetTaskProgress(Model().currTaskId(), progress, goal);
        return progress;
    }

    GuideMissionModule missions{0};
    Listener seen{GameMessageDefine::GuideMissionStateChanged, GameMessageDefine::GetItem};
};

TEST_F(ZooMissions, BeginWithTheFirstOfTheScene) {
    // Init without Begin, as Begin would throw away the start message that is checked here.
    missions.Init();
    EXPECT_EQ(Heard(), "10099 GuideMissionStateChanged taskId=1 detail=1\n");
    EXPECT_EQ(Model().currTaskId(), 1);
    EXPECT_FALSE(Model().isFirstGuide());
    EXPECT_FALSE(missions.isAllTaskCleared);
    EXPECT_EQ(Model().GetTaskGoal(1), 100);
    EXPECT_EQ(Model().GetTaskGoal(99), 2147483647) << "nobody gets there";
    ItemType type{};
    // A value that no reward has, to show that an unknown task leaves the output alone.
    BigInt amount = -1;
    Model().GetTaskReward(99, type, amount);
    EXPECT_EQ(amount, -1);
    Model().GetTaskReward(1, type, amount);
    EXPECT_EQ(type, ItemType::Coin);
    EXPECT_GT(amount, 0);
}

TEST_F(ZooMissions, CountWhatTheyAskFor) {
    auto levelUp = [](int type, int building, int property, int level) {
        MessageCenter::BuildingLevelup::Send(type, building, property, level, nullptr);
        Drain();
    };
    Begin(1);  // profit of the parking
    // Task 1 wants kind 1, building 1001 and property 1. Each of these three differs from it in
    // one place.
    levelUp(1, 1001, 2, 7);
    levelUp(1, 1002, 1, 7);
    levelUp(3, 1001, 1, 7);
    EXPECT_EQ(Heard(), "") << "another property, building or kind";
    levelUp(1, 1001, 1, 7);
    EXPECT_EQ(Heard(), "10099 GuideMissionStateChanged taskId=1 detail=2\n");
    EXPECT_EQ(Progress(), 7);
    // Progress is the level reached, not the number of level-ups, and is held at the goal: 120
    // counts as 100.
    levelUp(1, 1001, 1, 120);
    EXPECT_EQ(Progress(), 100);
    EXPECT_TRUE(missions.isCurrTaskComplete);

    Begin(4);  // visits of little zoo 0
    for (int littleZoo : {0, 1001, 0}) MessageCenter::VisitorReceiveComplete::Send(littleZoo);
    Drain();
    EXPECT_EQ(Progress(), 2);
    // Visits are not in the save, so a new start has nothing to read them from.
    missions.Init();
    EXPECT_EQ(Progress(), 0) << "counting begins anew";

    Begin(5);  // adverts
    MessageCenter::AdWatchComplete::Send(2, "Add_Double_Advert");
    MessageCenter::AdWatchComplete::Send(2, "0");
    Drain();
    EXPECT_EQ(Progress(), 1);

    Begin(6);  // new little zoos
    for (int i = 0; i < 11; ++i)
        MessageCenter::BroadcastOpenNewLittleZoo::Send(1002, false, 0, std::vector<int>());
    Drain();
    EXPECT_EQ(Progress(), 10) << "not beyond the goal";
}

TEST_F(ZooMissions, KnowHowFarTheZooIs) {
    Model().Init();
    // Different numbers in each field show which one is read: 11 is the first of the three levels.
    Zoo().parkingCenterDataList = {{0, 11, 12, 13}};
    EXPECT_EQ(Model().ResolveTaskProgress(1), 11);
    Zoo().entryGateList_MS = {{0, 21, {{1, 22}}}};
    EXPECT_EQ(Model().ResolveTaskProgress(2), 0) << "gate 0 is not open";
    Zoo().entryGateList_MS[0].entryGateList[0].entryID = 0;
    EXPECT_EQ(Model().ResolveTaskProgress(2), 22);
    Zoo().littleZooModuleDatasMSS = {{0, 1001, 31, 32, 33}};
    EXPECT_EQ(Model().ResolveTaskProgress(3), 0) << "another little zoo";
    Zoo().littleZooModuleDatasMSS[0].littleZooID = 0;
    EXPECT_EQ(Model().ResolveTaskProgress(3), 33);
    EXPECT_EQ(Model().ResolveTaskProgress(4), 0);
    EXPECT_EQ(Model().ResolveTaskProgress(99), 0);
}

TEST_F(ZooMissions, RewardOnceAndGoOn) {
    SceneObject::Create("game")->AddComponent<GameManager>()->SetEnabled(false);
    Begin(1);
    auto press = [] {
        Tessel::MessageManager::GetInstance()->Send(GameMessageDefine::GuideTaskActionButtonClick);
        Drain();
    };
    press();
    EXPECT_EQ(Heard(), "") << "not done yet";
    Model().SetTaskProgress(1, 100);
    press();
    // The second press falls into the wait before the next task and must not pay again.
    press();
    EXPECT_EQ(Heard(), "10072 MessageInt val=3004\n") << "once";
    Scenes::Frame(0.1f);
    EXPECT_EQ(Model().currTaskId(), 1);
    // The step comes between 0.1 and 0.25 seconds after the press.
    Scenes::Frame(0.15f);
    EXPECT_EQ(Model().currTaskId(), 2);

    Model().SetTaskProgress(2, 100);
    press();
    // Release ends the wait, so the frame changes nothing. The next Init goes on to task 3 because
    // the reward was already taken.
    missions.Release();
    Scenes::Frame(0.3f);
    EXPECT_EQ(Model().currTaskId(), 2);
    missions.Init();
    EXPECT_EQ(Model().currTaskId(), 3) << "a zoo that is left at once loses no task";
}

}
