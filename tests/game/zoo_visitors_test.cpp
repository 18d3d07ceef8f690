/*
 * Sends visitors through the zoo's scene with its entry gates and little zoos, and checks their
 * states, payments and way home. ZooWithoutCars takes the place of the car park: it answers a
 * visitor that asks where its car is, and records the messages that pay or send a car away. A test
 * spawns visitors and then calls Frame until they are gone or a limit is reached. Visitors,
 * modules and tests talk over one MessageManager, whose Tick comes first in each frame. Two tests
 * enter by hand states that the usual round does not reach, and the last two work on the queue and
 * the sign of an entry gate.
 */
#include "framework/messages.h"
#include "game/core/entity_manager.h"
#include "game/core/game_modules.h"
#include "game/core/global_data_manager.h"
#include "game/zoo/dormant/exit_gate_module.h"
#include "game/zoo/entry_gate_module.h"
#include "game/zoo/fsm_machine_visitor.h"
#include "game/zoo/little_zoo.h"
#include "game/zoo/little_zoo_module.h"
#include "game/zoo/little_zoo_places.h"
#include "game/zoo/move_zoo_entities_module.h"
#include "game/zoo/path_manager.h"
#include "game/zoo/player_data.h"
#include "game/zoo/states_visitor_visit.h"
#include "game/zoo/states_visitor_way_in.h"
#include "game/zoo/states_visitor_way_out.h"
#include "game/zoo/zoo_game_scene_data.h"
#include "game/zoo/zoo_paths.h"
#include "platform/assets.h"
#include "tables/zoo/global.h"
#include "ui/framework/widget_words.h"

#include <gtest/gtest.h>

using namespace Game;
using namespace Game::MessageCenter;

namespace {

constexpr int someFigure = 101;  // resource
// Fills places in queues so that they count as taken; -1 marks a free place.
constexpr int someoneElse = 1'000'000;

// The zoo's scene with its gates and little zoos, but without cars. It tells visitors where theirs
// are, and writes down what they send.
class ZooWithoutCars : public Tessel::MessageReceiver {
public:
    explicit ZooWithoutCars(const std::vector<int>& opened = {1001}) {
        AddWidgetWords();
        auto load = SceneFiles::Load(Config::globalConfig::getInstace().ZooSceneName);
        while (!load->Done()) Scenes::Frame(0);
        GlobalData::ZooGameSceneData& scene = *Hub().zooGameSceneData;
        scene.littleZooParentNode = SceneObject::Find("LittleZoo");
        for (int gate = 1; gate <= 8; ++gate) {
            Ref<SceneObject> sign = SceneObject::Find("damen/damen_02/" + std::to_string(gate));
            scene.entryGateSenceData.EntrySubscriptGB.push_back(sign);
            scene.entryGateSenceData.entryGatesVector.push_back(sign->Position());
        }
        for (ZooPath& path : ReadZooPaths())
            Path::StraightLine::PathManager::GetInstance()->AddPath(path.name,
                                                                    std::move(path.points));
        Zoo().SetDefaultPenguinLittleZooData(0);
        for (auto& data : Zoo().penguinLittleZooModuleDatas) {
            // The count is 1 for an ID in opened and 0 for the others, which is just the level
            // wanted. An ID given twice would get level 2.
            data.level = std::count(opened.begin(), opened.end(), data.littleZooID);
            if (!data.level)
                LittleZooModule::LoadUnOpenLittleZoo(0, data.littleZooID, nullptr, false);
        }

        auto* bus = Tessel::MessageManager::GetInstance();
        bus->Regist<&ZooWithoutCars::OnVisitorWhereLeaveFromApply>(
            GameMessageDefine::VisitorWhereLeaveFromApply, this);
        bus->Regist<&ZooWithoutCars::OnPaid>(GameMessageDefine::AddCoinOfPlayerDataMSSC, this);
        bus->Regist<&ZooWithoutCars::OnCarLeaves>(GameMessageDefine::SpawnVisitorCarLeaveZoo, this);
        bus->Regist<&ZooWithoutCars::OnGroundCarLeaves>(
            GameMessageDefine::BroadcastLetGroundParingCarLeave, this);

        // The modules come last, when the scene, the paths, the levels and the receivers are ready
        // for whatever they do on starting. Add starts its module by itself, so a test can add
        // more later.
        modules.Run();
        littleZoos = Add<LittleZooModule>(1);
        gates = Add<EntryGateModule>(2);
        Add<MoveZooEntitiesModule>(3);
    }

    // Messages go out before the modules tick, and the scene moves last. Modules count in
    // milliseconds and the scene in seconds, so 16 becomes 0.016.
    void Frame(int ms = 16) {
        Tessel::MessageManager::GetInstance()->Tick();
        modules.Tick(ms);
        Scenes::Frame(float(ms) / 1000);
    }

    EntityVisitor& Spawn(EntityFuncType kind, VisitorState::ID state = VisitorState::GotoZooEntry) {
        auto& visitor = static_cast<EntityVisitor&>(
            *EntityManager::GetInstance()->GenEntityGameObject(someFigure, kind));
        EntityManager::GetInstance()->AddToEntityMovables(&visitor);
        // The ground place 2/3 differs from the 4/5 that the reply gives, so groundCarsLeft tells
        // which of the two was used.
        visitor.groundParkingGroupID = 2;
        visitor.groundParkingIdx = 3;
        visitor.SetOut(state);
        return visitor;
    }

    template <class Module>
    std::shared_ptr<Module> Add(int orderID) {
        auto module = std::make_shared<Module>(orderID);
        modules.AddMoudle(module);
        module->Run();
        return module;
    }

    // The states that a visitor goes through until it is gone.
    std::vector<int> Follow(EntityVisitor& visitor) {
        std::vector<int> states;
        // At 16 ms a frame this allows 1600 seconds. Only changes of state are noted, as seen at
        // the end of a frame, so a state entered and left within one frame does not appear.
        for (int frame = 0; frame < 100'000; ++frame) {
            Frame();
            // Has to come before the state is read: an inactive visitor has finished its round.
            if (!visitor.isActive) return states;
            const int state = visitor.fsmMachine->CurrentState()->stateName;
            if (states.empty() || states.back() != state) states.push_back(state);
            const bool isStanding = visitor.anim.lastAnimName == Constants().VisitorIdle;
            EXPECT_FALSE(isStanding && state == VisitorState::StayFirstPosInEntryQueue)
                << "a new gate checks in too quickly to turn to the player";
        }
        ADD_FAILURE() << "it never gets home";
        return states;
    }

    bool isCarOnGround = false;
    BigInt paid = 0;
    int carsLeft = 0;
    std::string groundCarsLeft;
    std::shared_ptr<LittleZooModule> littleZoos;
    std::shared_ptr<EntryGateModule> gates;

private:
    void OnVisitorWhereLeaveFromApply(VisitorWhereLeaveFromApply& apply) {
        VisitorWhereLeaveFromReply::Send(apply.entityID, isCarOnGround, 4, 5);
    }
    // Sums what the messages ask to be paid in; the player's balance is not looked at.
    void OnPaid(SetValueOfPlayerData& message) { paid += message.bigIntDeltaVal; }
    void OnCarLeaves(Tessel::MessageCenter::Message&) { ++carsLeft; }
    void OnGroundCarLeaves(MessageGroundParkingSpace& space) {
        groundCarsLeft += std::to_string(space.groupID) + "/" + std::to_string(space.idx) + " ";
    }

    GameModules modules;
};

TEST(ZooVisitor, GoesFromItsCarToALittleZooAndHome) {
    using S = VisitorState;
    using K = EntityFuncType;
    // ChoseLittleZoo comes twice: after the one open little zoo has been seen the visitor chooses
    // again, finds nothing new and goes home.
    const std::vector<int> visit{
        S::GotoZooEntry,   S::EntryQueue,          S::StayFirstPosInEntryQueue,
        S::ChoseLittleZoo, S::EnterLittleZooApply, S::StayVisitSeat,
        S::ChoseLittleZoo, S::LeaveNonLittleZoo,   S::LeaveFromZooEntry};
    std::vector<int> visitFromGround = visit;
    visitFromGround.push_back(S::GotoGroundParking);
    const std::vector<int> refused{S::GotoZooEntry, S::LeaveZooEntryQueueFull};

    ZooWithoutCars zoo;
    // The way home follows the reply, not the way of coming: a visitor by car with isCarOnGround
    // ends in the ground car park, and one from the ground without it sends for a car. A visitor
    // by ship makes no car leave.
    const struct {
        const char* what;
        K kind;
        bool isCarOnGround;
        bool areGatesFull;
        const std::vector<int>& states;
        int carsLeft;
        const char* groundCarsLeft;
    } cases[] = {
        {"by car", K::Visitor_From_Car, false, false, visit, 1, ""},
        {"from the ground", K::Visitor_From_GroundParking, true, false, visitFromGround, 0, "4/5 "},
        {"by ship", K::Visitor_From_Ship, false, false, visit, 0, ""},
        {"home with a car of the ground", K::Visitor_From_Car, true, false, visitFromGround, 0,
         "4/5 "},
        {"home with a car from below", K::Visitor_From_GroundParking, false, false, visit, 1, ""},
        {"refused, by car", K::Visitor_From_Car, false, true, refused, 1, ""},
        {"refused, home from the ground", K::Visitor_From_GroundParking, true, true, refused, 0,
         "4/5 "},
        {"refused, home from below", K::Visitor_From_GroundParking, false, true, refused, 1, ""},
        {"refused, by ship", K::Visitor_From_Ship, false, true, refused, 0, ""},
    };
    const BigInt price = LittleZooModule::GetVisitPrice(1001);
    // With a price of 0, a visitor that pays nothing would pass the comparison below.
    EXPECT_GT(price, 0);
    for (const auto& c : cases) {
        SCOPED_TRACE(c.what);
        zoo.isCarOnGround = c.isCarOnGround;
        zoo.paid = zoo.carsLeft = 0;
        zoo.groundCarsLeft.clear();
        // Each case sets all places of all gates again, so nothing is left over from the case
        // before. Filled with someoneElse, no gate has room and the visitor turns back.
        for (auto& [id, gate] : zoo.gates->entryGates)
            gate->visitorQueue.assign(gate->visitorQueue.size(), c.areGatesFull ? someoneElse : -1);

        EntityVisitor& visitor = zoo.Spawn(c.kind);
        EXPECT_EQ(zoo.Follow(visitor), c.states);
        EXPECT_EQ(zoo.paid, c.areGatesFull ? BigInt(0) : price);
        EXPECT_EQ(zoo.carsLeft, c.carsLeft);
        EXPECT_EQ(zoo.groundCarsLeft, c.groundCarsLeft);
        EXPECT_EQ(visitor.position(), Tessel::Const::Invisible_Postion);
    }
}

TEST(ZooVisitor, SeesEveryOpenLittleZooOnceGroupByGroup) {
    ZooWithoutCars zoo({1001, 1002, 1003, 1005});
    EntityVisitor& visitor = zoo.Spawn(EntityFuncType::Visitor_From_Car);
    std::vector<int> seen;
    for (int frame = 0; frame < 100'000 && visitor.isActive; ++frame) {
        zoo.Frame();
        // Smaller values are no little zoo. A visitor stays for many frames, so only a change is
        // noted.
        if (visitor.stayBuildingID > 1000 &&
            (seen.empty() || seen.back() != visitor.stayBuildingID))
            seen.push_back(visitor.stayBuildingID);
    }
    ASSERT_EQ(seen.size(), 4u);
    // The first three may come in any order, since they form one group; 1005 is left out of the
    // sorting and must be last.
    std::sort(seen.begin(), seen.begin() + 3);
    EXPECT_EQ(seen, (std::vector<int>{1001, 1002, 1003, 1005}));
}

TEST(ZooVisitor, ChoosesAgainWhenAllSeatsAreTaken) {
    ZooWithoutCars zoo({1001, 1002});
    zoo.littleZoos->littleZooMap.At(1001)->visitQueue.assign(10, someoneElse);
    EntityVisitor& visitor = zoo.Spawn(EntityFuncType::Visitor_From_Car);
    zoo.Follow(visitor);
    EXPECT_EQ(zoo.paid, LittleZooModule::GetVisitPrice(1002));
    EXPECT_TRUE(zoo.littleZoos->littleZooMap.At(1002)->IsAtFreeVisitQueue(0));
}

// However they come, those in a queue stand a place apart, check in one after the other, and all of
// them get into the zoo.
TEST(ZooVisitor, MovesUpInItsQueue) {
    ZooWithoutCars zoo;
    zoo.gates->isOnlyOneEntry = true;
    zoo.gates->entryGates.Clear();
    auto gate = std::make_shared<EntryGate>(1, 1, 8000, "path_touristwalk_into2", 8, 0);
    zoo.gates->entryGates.Add(1, gate);
    std::vector<EntityVisitor*> visitors;
    int mostQueued = 0;
    for (int frame = 0; frame < 20'000; ++frame) {
        if (frame % 100 == 0 && visitors.size() < 12)
            visitors.push_back(&zoo.Spawn(EntityFuncType::Visitor_From_Car));
        // Every seventh frame lasts 250 ms, in which a visitor can cover far more ground than in
        // 16; the order in the queue must hold then too.
        zoo.Frame(frame % 7 ? 16 : 250);
        mostQueued = std::max(mostQueued, gate->numOfQueue);
        int checkingIn = 0;
        for (EntityVisitor* visitor : visitors) {
            StateVisitor* state = visitor->fsmMachine->CurrentState();
            auto* checkIn = dynamic_cast<StateVisitorStayFirstPosInEntryQueue*>(state);
            // The cast gives null for a visitor in another state, so this counts those at the
            // front whose check-in has not yet finished.
            checkingIn += checkIn && !checkIn->isSendCDFinshed;
        }
        ASSERT_LE(checkingIn, 1) << "frame " << frame;
    }
    EXPECT_GE(mostQueued, 4);
    EXPECT_EQ(gate->numOfQueue, 0);
    EXPECT_EQ(zoo.paid, LittleZooModule::GetVisitPrice(1001) * int(visitors.size()));
    EXPECT_EQ(zoo.carsLeft, int(visitors.size()));
}

// States that no visitor has of its own.
template <class... States>
void AddStates(EntityVisitor& visitor) {
    FSMMachineVisitor& machine = *visitor.fsmMachine;
    (machine.AddState(std::make_unique<States>(States::ID, &machine)), ...);
    // Ends the walk already under way, so that it does not go on under the state entered next.
    visitor.followPath->Stop();
}

TEST(ZooVisitor, CouldLeaveThroughAnExitGate) {
    ZooWithoutCars zoo;
    LittleZooModule::LoadExitGate(0, 0, 0);
    auto exits = zoo.Add<ExitGateModule>(0);
    exits->isRandomEntry = false;
    const int exitGate = exits->exitGates.begin()->first;
    std::vector<EntityVisitor*> visitors;
    for (int index : {0, 1}) {
        EntityVisitor& visitor = zoo.Spawn(EntityFuncType::Visitor_From_Car);
        visitors.push_back(&visitor);
        zoo.Frame();
        AddVisitorToExitGateQueueApply::Send(visitor.entityID);
        AddStates<StateVisitorGotoStartOfExitGateEntryPath, StateVisitorGotoExitGateEntryQueue>(
            visitor);
        visitor.stayBuildingID = 1001;
        visitor.ExitGateEntryID = exitGate;
        visitor.indexInExitGateEntryQueue = index;
        // Entered last, so that building, gate and index are already set when the state starts.
        visitor.fsmMachine->GotoState(VisitorState::GotoStartOfExitGateEntryPath);
    }
    // The island grows while they walk.
    zoo.Frame();
    Tessel::MessageManager::GetInstance()->Send(
        GameMessageDefine::BroadcastAfterExtendSceneAndModifiedPath);
    // 0 means still there, which is why the frames are counted from 1.
    std::vector<int> leftAt(2, 0);
    for (int frame = 1; frame < 50'000 && !leftAt[1]; ++frame) {
        zoo.Frame();
        for (std::size_t i = 0; i < 2; ++i)
            if (!leftAt[i] && visitors[i]->position() == Tessel::Const::Invisible_Postion)
                leftAt[i] = frame;
    }
    EXPECT_GT(leftAt[0], 0);
    EXPECT_GT(leftAt[1], leftAt[0]) << "one after the other";
}

TEST(ZooVisitor, CouldWaitForASeat) {
    ZooWithoutCars zoo;
    EntityVisitor& visitor = zoo.Spawn(EntityFuncType::Visitor_From_Car);
    zoo.Frame();
    AddStates<StateVisitorStayWaitSeat>(visitor);
    visitor.stayBuildingID = 1001;
    visitor.stayGroupID = 1;
    // Noted as seen, so the visitor goes home after this seat instead of choosing 1001 again and
    // paying twice.
    EntityVisitor::RecordVisitedLittleZoo(visitor, 1, 1001);
    visitor.fsmMachine->GotoState(VisitorState::StayWaitSeat);
    // 16 seconds in which the visitor has to stay as it is: the message below is what gives it a
    // seat.
    for (int frame = 0; frame < 1000; ++frame) zoo.Frame();
    EXPECT_EQ(visitor.fsmMachine->CurrentState()->stateName, VisitorState::StayWaitSeat);
    // The seat is taken in the queue first, and the message then names the same seat, 4.
    zoo.littleZoos->littleZooMap.At(1001)->AddVisitorToVisitQueue(visitor.entityID, 4);
    WaitSeatToVisitSeat::Send(visitor.entityID, 4, 1001);
    zoo.Follow(visitor);
    EXPECT_EQ(zoo.paid, LittleZooModule::GetVisitPrice(1001));
}

TEST(ZooVisitor, VanishesWithItsScene) {
    ZooWithoutCars zoo;
    // 192 seconds with a new visitor every 3.2, which makes 60 in all; more than 10 must still be
    // about at the end.
    for (int frame = 0; frame < 12'000; ++frame) {
        if (frame % 200 == 0) zoo.Spawn(EntityFuncType::Visitor_From_Car);
        zoo.Frame();
    }
    EXPECT_GT(EntityManager::GetInstance()->GetEntityMovables().size(), 10u);
    EntityManager::GetInstance()->Release();
    EXPECT_TRUE(EntityManager::GetInstance()->GetEntityMovables().empty());
    zoo.Frame();
    zoo.Follow(zoo.Spawn(EntityFuncType::Visitor_From_Car));
}

TEST(EntryGate, KeepsPlacesForThoseOnTheirWay) {
    // Room for four. A place is reserved first with AddVisitorPlaceHolder and turned into a
    // position on arrival.
    EntryGate gate(1, 1, 100, "", 4, 0);
    EXPECT_EQ(gate.AddVisitorToQueue(7), -1) << "nothing was reserved";
    for (int visitor = 0; visitor < 4; ++visitor) gate.AddVisitorPlaceHolder(visitor);
    EXPECT_TRUE(gate.IsQueueFull());
    for (int visitor = 0; visitor < 3; ++visitor)
        EXPECT_EQ(gate.AddVisitorToQueue(visitor), visitor);
    EXPECT_EQ(gate.numOfQueue, 3);
    EXPECT_TRUE(gate.RemoveVisitorFromQueue(0));
    EXPECT_FALSE(gate.RemoveVisitorFromQueue(0));
    EXPECT_FALSE(gate.IsQueueFull());
    // 1 and 2 stand in the queue and 3 is still on its way, so one of the four places is free. 3
    // reserved earlier but has not arrived, so it does not push 4 further back.
    gate.AddVisitorPlaceHolder(4);
    EXPECT_EQ(gate.AddVisitorToQueue(4), 2) << "behind two, whatever place of the list it has";
}

TEST(EntryGate, ShowsItsFreePlacesAndKeepsPaceWithItsLevel) {
    auto& saved = Hub().playerData->GetEntryDateDataIDIndexOfDataIdx(-1).entryGateList;
    // A copy, as the entry is removed before the modules start and put back near the end, to add
    // the gate while the zoo runs.
    const GateData last = saved.back();
    saved.pop_back();
    ZooWithoutCars zoo;
    EntryGateModule& gates = *zoo.gates;
    // Joins the names of all digits switched on, so two left on at once would show up, for example
    // as "78".
    auto digit = [](int gate) {
        Ref<SceneObject> digits =
            Hub()
                .zooGameSceneData->entryGateSenceData.EntrySubscriptGB.at(std::size_t(gate))
                ->Child("damen_shoufei/gewei");
        std::string shown;
        for (SceneObject* child : digits->Children())
            if (child->Active()) shown += child->Name();
        return shown;
    };
    const int first = gates.entryGates.Entry(0).first;
    EntryGate& gate = *gates.entryGates.At(first);
    for (const auto& [queued, shown] : {std::pair(0, "8"), {1, "7"}, {8, "0"}}) {
        gate.numOfQueue = queued;
        gates.AlterValue(first);
        EXPECT_EQ(digit(0), shown);
    }

    EXPECT_EQ(gate.checkInCDVal, 100) << "until its first new level";
    auto setLevel = [&](int entryID, int levels) {
        // The message carries levels to add, not the new level: 49 on top of 1 makes 50.
        SetDetailValueOfPlayerData::Send(GameMessageDefine::BroadcastEntryGatePureLevelOfPlayerData,
                                         entryID, levels, 0);
        zoo.Frame();
    };
    setLevel(first, 49);
    EXPECT_EQ(gate.level, 50);
    EXPECT_EQ(gate.checkInCDVal, 6060);
    // An ID without a gate raises an exception, here through Send or Frame, instead of being
    // passed over.
    EXPECT_THROW(setLevel(99, 1), std::exception);

    // The save holds the gate again before the message about it goes out, as that names the gate
    // only by its ID.
    saved.push_back(last);
    SetValueOfPlayerData::Send(GameMessageDefine::BroadcastEntryGateNumOfPlayerData, last.entryID,
                               BigInt(), 0);
    zoo.Frame();
    EXPECT_EQ(gates.entryGates.At(last.entryID)->checkInCDVal, 4285);
}

}
