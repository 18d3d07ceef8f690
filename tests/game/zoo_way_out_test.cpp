/*
 * Plays the zoo's ways out against the real entity registry and message centre: shuttles that
 * fetch visitors, ships that bring them, and exit gates with their queues. Time passes only
 * through ticks, and messages are drained around them, so each check sees a settled state. A
 * Listener collects the messages of interest as text; Heard hands that text over and empties it,
 * so an expectation covers just what came since the last look. ZooWayOut needs the zoo's paths
 * alone, while ZooExitGates also builds the end part of the scene, sets a level and starts the two
 * modules.
 */
#include "game/core/entity_manager.h"
#include "game/core/global_data_manager.h"
#include "game/zoo/dormant/entity_ship.h"
#include "game/zoo/dormant/entity_shuttle.h"
#include "game/zoo/dormant/exit_gate_module.h"
#include "game/zoo/entity_visitor.h"
#include "game/zoo/path_manager.h"
#include "game/zoo/player_data.h"
#include "game/zoo/spawn_module.h"
#include "game/zoo/zoo_paths.h"
#include "platform/assets.h"
#include "tables/common/resource.h"
#include "tables/zoo/global.h"
#include "tests/game/listener.h"

#include <gtest/gtest.h>

using namespace Game;
using Game::MessageCenter::GameMessageDefine;

// What the zoo has and does not use: exit gates, shuttles and ships.
namespace {

// Drains before every tick, so that messages sent so far arrive before time moves on, and once
// more after the last, so that the caller also sees what that tick sent. Step(100, 20) is twenty
// ticks of 100 ms, not one of 2000, which matters where something happens once a tick.
void Step(int ms, int times = 1) {
    while (times--) {
        Drain();
        EntityManager::GetInstance()->Tick(ms);
    }
    Drain();
}

// The search goes on one character after each find, so overlapping finds count too: "aa" is in
// "aaa" twice.
int Count(const std::string& text, const std::string& part) {
    int count = 0;
    for (std::size_t at = text.find(part); at != std::string::npos; at = text.find(part, at + 1))
        ++count;
    return count;
}

struct ZooWayOut : testing::Test {
    ZooWayOut() { AddZooPaths(); }
    // Exchanging with an empty text makes reading and clearing one step; a second call straight
    // after returns "".
    std::string Heard() { return std::exchange(passengers.seen, ""); }
    static std::size_t InScene() {
        return EntityManager::GetInstance()->GetEntityMovables().size();
    }
    Listener passengers{GameMessageDefine::SpawnVisitorFromCar};
};

// Takes a shuttle from the registry and sends it off. The cast holds because the entity is asked
// for by the shuttle's own types. It has to be among the movables to be ticked, and its passengers
// are listed before SetOut starts it.
EntityShuttle& SendShuttle(int passengers) {
    EntityManager& registry = *EntityManager::GetInstance();
    auto& shuttle = static_cast<EntityShuttle&>(
        *registry.GetRandomEntity(ResType::Shuttle, EntityFuncType::Shuttle));
    registry.AddToEntityMovables(&shuttle);
    shuttle.SetVisistorList(std::vector<ShuttleVisitor>(std::size_t(passengers),
                                                        {1, EntityFuncType::Visitor_From_Ship}));
    shuttle.SetOut();
    return shuttle;
}

TEST_F(ZooWayOut, AShuttleLetsItsPassengersOffOneByOne) {
    // The second round, with a single passenger, begins only after the first shuttle has left the
    // scene, which the last check of the round makes sure of.
    for (int passengers : {4, 1}) {
        SendShuttle(passengers);
        std::string heard;
        // Steps until the first message comes, for at most 200 seconds of game time; a shuttle
        // that never arrives leaves the text empty and fails the next line instead of hanging.
        for (int i = 0; i < 2000 && (heard = Heard()).empty(); ++i) Step(100);
        EXPECT_EQ(heard, "10001 SpawnVisitorFromCar stage=1 funcType=102\n");
        // Counts from 1 because the first passenger is already out. Each further one takes two
        // steps of 100 ms: a silent one, then one with a single message.
        for (int i = 1; i < passengers; ++i) {
            Step(100);
            EXPECT_EQ(Heard(), "") << "200 ms apart";
            Step(100);
            EXPECT_EQ(Count(Heard(), "stage=1"), 1);
        }
        Step(100, 2000);
        EXPECT_EQ(Heard(), "");
        EXPECT_EQ(InScene(), 0u) << "however few it had";
    }
}

TEST_F(ZooWayOut, ShuttlesMoveWithTheRoadsOfTheGates) {
    const auto& paths = *Path::StraightLine::PathManager::GetInstance();
    const auto& constants = Config::globalConfig::getInstace();
    // How far a shuttle moves towards lower x when the zoo is extended once.
    const Vector3 growth{53, 0, 0};
    const Vector3 begin = paths.GetPath(constants.Path_ShuttleGotoDynamic, false)->front();
    const Vector3 end = paths.GetPath(constants.Path_ShuttleGobackDynamic, false)->back();
    EntityShuttle& first = SendShuttle(1);
    EntityShuttle& second = SendShuttle(1);
    Step(1);
    // Sends just the news of an extension and leaves the roads alone. With two shuttles on the
    // way, a road they moved themselves would move twice.
    auto extend = [] {
        Tessel::MessageManager::GetInstance()->Send(
            GameMessageDefine::BroadcastAfterExtendSceneAndModifiedPath);
        Drain();
    };
    const Vector3 place = first.position();
    extend();
    EXPECT_EQ(first.position(), place - growth);
    EXPECT_EQ(second.position(), first.position());
    EXPECT_EQ(paths.GetPath(constants.Path_ShuttleGotoDynamic, false)->front(), begin)
        << "the road itself is moved once, by whoever extends the zoo";

    // Only goes forward and has no limit, so the legs must be asked for in the order in which the
    // shuttle passes them, and each must last until the end of a step to be noticed.
    auto goOnTo = [&](ShuttleState leg) {
        while (first.fsmMachine->GetCurrentStateName() != leg) Step(100);
    };
    goOnTo(ShuttleState::GotoCalcPath);
    const auto toTheStop = first.followPath->pathPosList;
    extend();
    EXPECT_EQ(first.followPath->pathPosList, toTheStop);
    goOnTo(ShuttleState::GobackCalcPath);
    // Copies the points themselves, as the extension changes the list that the shuttle follows.
    const auto back = *first.followPath->pathPosList;
    extend();
    EXPECT_EQ(first.followPath->pathPosList->front(), back.front());
    // On the way back from the stop the first point stays where the shuttle set off, and only the
    // last one moves, to meet the moved road.
    EXPECT_EQ(first.followPath->pathPosList->back(), back.back() - growth);
    goOnTo(ShuttleState::GobackDynamicPath);
    extend();
    // One growth, although this is the fourth extension: the road in the manager never moved, so
    // this leg began with the old end.
    EXPECT_EQ(first.followPath->pathPosList->back(), end - growth);
}

TEST_F(ZooWayOut, AShipBringsVisitorsAndGoesBackEmpty) {
    for (int voyage = 0; voyage < 2; ++voyage) {
        EntityShip::GetoffVisitor(3);
        std::string heard;
        for (int i = 0; i < 5000 && (heard = Heard()).empty(); ++i) Step(100);
        EXPECT_EQ(heard, "10001 SpawnVisitorFromCar stage=0 funcType=102\n");
        // One long tick lets out one visitor, however much time it holds. The rest is kept, which
        // is why a tick of 1 ms is enough for the third.
        Step(1000);
        EXPECT_EQ(Count(Heard(), "stage=0"), 1) << "one a tick";
        Step(1);
        EXPECT_EQ(Count(Heard(), "stage=0"), 1) << "in time that was left";
        auto& ship = static_cast<EntityShip&>(
            *EntityManager::GetInstance()->GetEntityMovables().front().second);
        // 49 steps make 4.9 seconds and two more 5.1, so the wait ends between the two checks.
        Step(100, 49);
        EXPECT_FALSE(ship.followPath->IsRunning()) << "it waits for five seconds";
        Step(100, 2);
        EXPECT_TRUE(ship.followPath->IsRunning());
        Step(100, 5000);
        EXPECT_EQ(InScene(), 0u);
        EXPECT_EQ(Heard(), "");
    }
}

TEST(ZooExitGateLevels, GivePlacesTimeAndPrice) {
    EXPECT_EQ(ExitGateModule::GetEntryNum(99), 1);
    EXPECT_EQ(ExitGateModule::GetEntryNum(100), 2);
    EXPECT_EQ(ExitGateModule::GetEntryNum(700), 8);
    EXPECT_EQ(ExitGateModule::GetEntryNum(2000), 8);
    // With a second argument the functions return the change that so many more levels bring. From
    // 150 to 250 the gates go from two to three, which gives 1.
    EXPECT_EQ(ExitGateModule::GetEntryNum(150, 100), 1);
    EXPECT_EQ(ExitGateModule::GetChinkinCDValMs(50), 5000);
    EXPECT_EQ(ExitGateModule::GetChinkinCDValMs(1), 5103);
    EXPECT_EQ(ExitGateModule::GetChinkinCDValMs(1000), 3000);
    // Level 1000 takes 3000 ms and level 50 takes 5000, so 950 levels more give -2000.
    EXPECT_EQ(ExitGateModule::GetChinkinCDValMs(50, 950), -2000);
    EXPECT_EQ(ExitGateModule::GetExitPrice(-1), 5) << "a fresh save";
    EXPECT_EQ(ExitGateModule::GetExitPrice(1), 5);
    EXPECT_EQ(ExitGateModule::GetExitPrice(10), 11);
    // The price at level 10 less that at level 1: 11 - 5 = 6.
    EXPECT_EQ(ExitGateModule::GetExitPrice(1, 9), 6);
    EXPECT_EQ(ExitGateModule::GetUpGradeConsumption(5), 0);
    EXPECT_EQ(ExitGateModule::GetUpGradeConsumption(5, 100), 0);
    EXPECT_EQ(ExitGateModule::GetUpGradeConsumption(5, 101), 10100);
}

struct ZooExitGates : testing::Test {
    ZooExitGates() {
        AddZooPaths();
        const auto* end = Config::resourceConfig::getInstace().getCell(
            Config::globalConfig::getInstace().EndPartResID);
        // Sign and the checks look objects up by paths that begin with "end", so the copy needs
        // exactly this name.
        SceneObject::Instantiate(Assets::LoadTemplate(end->prefabpath))->SetName("end");
        // Set before gates.Init, which opens as many gates as the level gives: two at 150.
        Hub().playerData->playerZoo.exitGateLevel = 150;
        gates.Init();
        spawner.Init();
    }

    void Ask(int entityID) {
        MessageCenter::AddVisitorToExitGateQueueApply::Send(entityID);
        Drain();
    }
    std::string Heard() { return std::exchange(replies.seen, ""); }
    // Reads the two digits of a gate's sign as the numbers of the faces switched on. A digit with
    // two faces on, or none, makes the text longer or shorter than two and fails the comparison.
    std::string Sign(int gate) {
        std::string sign;
        for (const char* digits : {"/shiwei", "/gewei"}) {
            Ref<SceneObject> faces = SceneObject::Find(
                (gate ? "end/ggchezhan/ggchezhan_01 (1)" : "end/ggchezhan/ggchezhan_01") +
                std::string(digits));
            for (int i = 0; i < faces->ChildCount(); ++i)
                if (faces->Child(i)->Active()) sign += std::to_string(i);
        }
        return sign;
    }

    ExitGateModule gates{0};
    SpawnModule spawner{1};
    Listener replies{GameMessageDefine::AddVisitorToExitGateQueueApplyReply,
                     GameMessageDefine::BroadcastForwardOneStepInExitGateQueue,
                     GameMessageDefine::SpawnShuttle};
};

TEST_F(ZooExitGates, QueueVisitorsWhereThereIsRoom) {
    ASSERT_EQ(gates.exitGates.size(), 2u);
    // Without chance the first gate fills up before the second, so the answers can be foretold:
    // visitor 10 gets place 9 at gate 0, visitor 11 place 0 at gate 1.
    gates.isRandomEntry = false;
    for (int entityID = 1; entityID <= 20; ++entityID) {
        Ask(entityID);
        const int gate = entityID > 10;
        EXPECT_EQ(Heard(),
                  Format("10037 AddVisitorToExitGateQueueApplyReply result=True entityID={0} "
                         "pathName=path_positive_{1} indexInQueue={2} entryID={3}\n",
                         entityID, gate + 1, (entityID - 1) % 10, gate));
    }
    // The sign counts free places: none with ten in the queue, one as soon as the first visitor is
    // through.
    EXPECT_EQ(Sign(0), "00");
    Ask(21);
    EXPECT_EQ(Heard(),
              "10037 AddVisitorToExitGateQueueApplyReply result=False entityID=21 pathName= "
              "indexInQueue=-1 entryID=1\n");
    MessageCenter::SendExitGateCheckinCDFinish::Send(1, 0);
    Drain();
    EXPECT_EQ(Sign(0), "01");
    EXPECT_EQ(gates.exitGates.At(0).visitorQueue.front(), 2);
    // Visitors 2 to 10 are left at this gate, which makes nine.
    EXPECT_EQ(Count(Heard(), "entityIDs=9"), 1);

    // The level is written first, because the message only tells that it changed.
    Hub().playerData->playerZoo.exitGateLevel = 250;
    Tessel::MessageManager::GetInstance()->Send(
        GameMessageDefine::BroadcastExitGateLevelOfPlayerData);
    Drain();
    EXPECT_EQ(gates.exitGates.size(), 3u);
    EXPECT_EQ(gates.exitGates.At(0).checkInCDVal, ExitGateModule::GetChinkinCDValMs(250));
    EXPECT_FALSE(SceneObject::Find("end/ggchezhan/ggchezhan_01 (2)/ggchezhan_03")) << "open";
}

TEST_F(ZooExitGates, SendFullShuttles) {
    EntityManager& registry = *EntityManager::GetInstance();
    // Spawns a visitor and reports him as checked out. The tick of 0 ms brings him into the
    // movables without letting time pass, and the newest stands at the back.
    auto checkOut = [&](int count) {
        while (count--) {
            MessageCenter::SpawnVisitorFromCar::Send(VisitorStage::GotoParking,
                                                     EntityFuncType::Visitor_From_Car);
            Drain();
            registry.Tick(0);
            auto* visitor = registry.GetEntityMovables().back().second;
            MessageCenter::SendExitGateCheckinCDFinishReply::Send(visitor->entityID);
        }
        Drain();
    };
    checkOut(3);
    gates.Tick(2000);
    Drain();
    EXPECT_EQ(Heard(), "") << "three are too few";
    checkOut(6);
    // Nine are waiting now. Two loads of four leave in two ticks, one shuttle a tick, and the
    // ninth visitor stays behind until the tutorial sends him alone.
    for (int shuttles : {1, 1, 0}) {
        gates.Tick(16);
        Drain();
        EXPECT_EQ(Count(Heard(), "SpawnShuttle"), shuttles);
    }
    Hub().playerData->playerZoo.isGuide = true;
    gates.Tick(500);
    Drain();
    EXPECT_EQ(Count(Heard(), "SpawnShuttle"), 1) << "in the tutorial everybody has his own";
    registry.Tick(16);
    EXPECT_EQ(registry.GetEntityMovables().size(), 3u) << "shuttles";
}

}
