/*
 * Checks the running zoo against itself, counting in one place what the modules and entities keep
 * in several. Init subscribes to messages and takes the opening balances; the message handlers
 * only adjust running tallies. Each Tick then compares those tallies with the gates, seats, car
 * park, walks and purses, one check after the other. Expect writes the first mismatch to broken,
 * and from then on Tick does nothing, so the tallies stay close to the moment of the fault.
 */
#include "game/zoo/zoo_invariants.h"

#include "game/core/entity_manager.h"
#include "game/core/game_modules.h"
#include "game/core/global_data_manager.h"
#include "game/zoo/entry_gate_module.h"
#include "game/zoo/little_zoo.h"
#include "game/zoo/little_zoo_module.h"
#include "game/zoo/parking_center.h"
#include "game/zoo/player_data.h"
#include "game/zoo/states_visitor_way_in.h"
#include "game/zoo/zoo_logic_tables.h"

#include <algorithm>

namespace Game {

using namespace MessageCenter;
using ID = GameMessageDefine;

namespace {

// That is 900,000 ms. CheckVisitors measures unbroken time in one state against it, so a visitor
// who keeps changing states never reaches it.
constexpr int longestStateMS = 15 * 60'000;

// Takes the first module whose dynamic type is Module or derives from it. Callers get a reference
// and need no null test, since a missing module ends in Fail.
template <class Module>
Module& Find() {
    for (const auto& module : GameModuleManager::GetInstance()->gameModules)
        if (auto* found = dynamic_cast<Module*>(module.get())) return *found;
    Fail("a module of the zoo is missing");
}

template <class Call>
void ForEachVisitor(const Call& call) {
    for (const auto& [entityID, entity] : EntityManager::GetInstance()->GetEntityMovables())
        if (auto* visitor = dynamic_cast<EntityVisitor*>(entity)) call(*visitor);
}

// 0 stands for a visitor without a state machine or without a current state. CheckVisitors times
// it like a real state.
int StateOf(const EntityVisitor& visitor) {
    const StateVisitor* state = visitor.fsmMachine ? visitor.fsmMachine->CurrentState() : nullptr;
    return state ? state->stateName : 0;
}

// The gate that keeps a place for a visitor on its way there, or -1.
int ExpectedAt(const EntityVisitor& visitor) {
    if (StateOf(visitor) != VisitorState::GotoZooEntry || visitor.zooEntryID < 0) return -1;
    // A visitor already bound for LeaveZooEntryQueueFull is still in GotoZooEntry but found no
    // place. Counting it would make CheckGates expect one place holder too many.
    const int next = visitor.fsmMachine->CurrentState()->ChangeState();
    return next == VisitorState::LeaveZooEntryQueueFull ? -1 : visitor.zooEntryID;
}

// The gate at whose head a visitor checks in, or -1.
int ChecksInAt(const EntityVisitor& visitor) {
    if (StateOf(visitor) != VisitorState::StayFirstPosInEntryQueue) return -1;
    // The cast is unchecked and relies on the state name tested just above, so the two must be
    // changed together.
    const auto& state =
        static_cast<StateVisitorStayFirstPosInEntryQueue&>(*visitor.fsmMachine->CurrentState());
    return state.isSendCDFinshed ? -1 : visitor.zooEntryID;
}

}

void ZooInvariants::Init() {
    auto* bus = Tessel::MessageManager::GetInstance();
    bus->Regist<&ZooInvariants::OnSpawnVisitorFromCar>(ID::SpawnVisitorFromCar, this);
    bus->Regist<&ZooInvariants::OnSpawnVisitorFromGroundParking>(ID::SpawnVisitorFromGroundParking,
                                                                 this);
    bus->Regist<&ZooInvariants::OnVisitorWhereLeaveFromReply>(ID::VisitorWhereLeaveFromReply, this);
    bus->Regist<&ZooInvariants::OnDirectMinusOneUnderParkingNum>(ID::DirectMinusOneUnderParkingNum,
                                                                 this);
    bus->Regist<&ZooInvariants::OnSpawnVisitorCarLeaveZoo>(ID::SpawnVisitorCarLeaveZoo, this);
    bus->Regist<&ZooInvariants::OnParkingCarInGroundParking>(ID::ParkingCarInGroundParking, this);
    bus->Regist<&ZooInvariants::OnLetGroundParingCarLeave>(ID::LetGroundParingCarLeave, this);
    bus->Regist<&ZooInvariants::OnAddCoin>(ID::AddCoinOfPlayerDataMSSC, this);
    bus->Regist<&ZooInvariants::OnAddHeart>(ID::AddHeartOfPlayerData, this);
    // One handler serves all four, because CheckMoney needs to know only that something was
    // bought, not what it cost.
    for (int purchase : {ID::BroadcastOpenNewLittleZoo, ID::BroadcastPenguinLittleZooLevel,
                         ID::BroadcastPenguinLittleZooStage, ID::BroadcastBuyPenguinNormalAnimal})
        bus->Regist<&ZooInvariants::OnPurchase>(purchase, this);
    // The first CheckMoney compares with these balances. Without them it would take a purse that
    // was already filled for money from nowhere.
    coins = Zoo().playerCoin.Balance().coinBigInt;
    hearts = Zoo().playerHeart.Balance().coinBigInt;
}

template <class... Values>
void ZooInvariants::Expect(bool holds, const char* invariant, const Values&... values) {
    // Later failures are dropped, as they may follow from the first. The frame is formatted apart
    // so that each invariant can number its own values from {0}, as in "frame 12: gate 3 counts 5
    // visitors and has 4". The arguments are evaluated even when the invariant holds, and callers
    // depend on that for inserts made inside the call.
    if (!holds && broken.empty())
        broken = Format("frame {0}: ", frame) + Format(invariant, values...);
}

void ZooInvariants::Tick(int deltaTimeMS) {
    if (!broken.empty()) return;
    ++frame;
    CheckGates();
    CheckSeats();
    CheckParking();
    CheckVisitors(deltaTimeMS);
    CheckCars();
    CheckMoney();
}

void ZooInvariants::CheckGates() {
    // Key -1 gathers the visitors who concern no gate. A gate nobody heads for gets its 0 from
    // operator[] below.
    std::map<int, int> coming, checkingIn;
    ForEachVisitor([&](EntityVisitor& visitor) {
        ++coming[ExpectedAt(visitor)];
        ++checkingIn[ChecksInAt(visitor)];
    });
    for (const auto& [entryID, gate] : Find<EntryGateModule>().entryGates) {
        const auto& queue = gate->visitorQueue;
        // A queue slot holds a visitor's ID, a place holder or the invalid ID. With 6 slots, 2 of
        // them reserved and 1 free, there is 3: numOfQueue must be 3, and exactly 2 visitors must
        // be on their way.
        const auto reserved = std::count(queue.begin(), queue.end(), GameConst::Place_Holder_ID);
        const auto free = std::count(queue.begin(), queue.end(), Tessel::Const::Invalid_Int);
        const auto there = std::ptrdiff_t(queue.size()) - reserved - free;
        Expect(there == gate->numOfQueue, "gate {0} counts {1} visitors and has {2}", entryID,
               gate->numOfQueue, int(there));
        Expect(reserved == coming[entryID], "gate {0} expects {1} visitors, but {2} are coming",
               entryID, int(reserved), coming[entryID]);
        Expect(checkingIn[entryID] <= 1, "{0} visitors check in at gate {1}", checkingIn[entryID],
               entryID);
    }
}

void ZooInvariants::CheckSeats() {
    // Shared by all little zoos, so it finds a visitor seated in two of them as well as one seated
    // twice in the same.
    std::set<int> seated;
    for (const auto& [littleZooID, littleZoo] : Find<LittleZooModule>().littleZooMap)
        for (int entityID : littleZoo->visitQueue) {
            if (entityID == Tessel::Const::Invalid_Int) continue;
            Expect(seated.insert(entityID).second, "visitor {0} has two seats", entityID);
            const auto* visitor = dynamic_cast<EntityVisitor*>(
                EntityManager::GetInstance()->GetEntityMovable(entityID));
            // A seat whose ID no longer belongs to a visitor gets 0 here and so is put to the same
            // state test.
            const int state = visitor ? StateOf(*visitor) : 0;
            Expect(
                state == VisitorState::EnterLittleZooApply || state == VisitorState::StayVisitSeat,
                "visitor {0} in state {1} has a seat at {2}", entityID, state, littleZooID);
        }
}

void ZooInvariants::OnSpawnVisitorFromCar(SpawnVisitorFromCar&) {
    // This one message stands for both the visitor and the place taken on the sign. For the ground
    // parking the two arrive separately, through SpawnVisitorFromGroundParking and
    // ParkingCarInGroundParking.
    ++comeByCar;
    --freeOnSign;
}

void ZooInvariants::OnVisitorWhereLeaveFromReply(VisitorWhereLeaveFromReply& message) {
    --comeByCar;
    // Remembers the space so that CheckParking does not mistake its lock for a car that is still
    // arriving.
    if (message.isFromGround) claimed.emplace(message.groupID, message.idx);
}

void ZooInvariants::OnLetGroundParingCarLeave(MessageGroundParkingSpace& message) {
    ++freeOnSign;
    // Once the car is off, a new lock on this space means an arriving car again, so the claim must
    // go with it.
    claimed.erase({message.groupID, message.idx});
}

void ZooInvariants::CheckParking() {
    ParkingCenter& parking = Find<ParkingCenter>();
    int arriving = 0;
    // Cars still driving in are in the car park's count although no visitor has got out yet. Each
    // adds 1 until its path has ended.
    for (const auto& [entityID, entity] : EntityManager::GetInstance()->GetEntityMovables())
        if (entity->entityFuncType == int(EntityFuncType::VisitorCar_EnterZoo))
            arriving += !static_cast<EntityVisitorCar&>(*entity).followPath->isArrivedEnd;
    for (const GroupParkingSpace& group : parking.groundParking.groupParkingSpaceDic)
        for (const ParkingSpace& space : group.parkingspaces)
            arriving += space.spaceState == ParkingSpaceState::BeLocked &&
                        !claimed.contains({space.groupID, space.idx});
    const int cars = parking.numGroundParkingCar + parking.numUnderParkingCar;
    // With 2 cars arriving and 5 visitors who have not claimed theirs, ground and under parking
    // together must count 7.
    Expect(cars == arriving + comeByCar,
           "the car park counts {0} cars, but {1} arrive and {2} visitors have one", cars, arriving,
           comeByCar);
    Expect(cars >= 0 && cars <= parking.numMaxParking, "{0} cars in a car park for {1}", cars,
           parking.numMaxParking);
    // freeOnSign falls by 1 for a place taken and rises by 1 for a car that leaves. With 10 places
    // and 3 taken it is -3, and the sign must show 7. Keeping the difference alone lets
    // numMaxParking grow without touching the tally.
    Expect(parking.numShowParking == parking.numMaxParking + freeOnSign,
           "the sign shows {0} free places of {1}, but {2} are taken", parking.numShowParking,
           parking.numMaxParking, -freeOnSign);
}

void ZooInvariants::CheckVisitors(int deltaTimeMS) {
    ForEachVisitor([&](EntityVisitor& visitor) {
        // A first sight creates an empty Stay. The checks that compare with an earlier frame are
        // waived by isNew.
        const auto [found, isNew] = stays.try_emplace(visitor.entityID);
        // Visitor IDs must rise. An ID that vanished and turns up again is new to stays but not
        // above newest. Several newcomers in one frame must also be met in rising order, as newest
        // moves with each.
        Expect(!isNew || visitor.entityID > newest, "visitor {0} came twice", visitor.entityID);
        newest = std::max(newest, visitor.entityID);
        Stay& stay = found->second;
        // The stamp set below already equals frame if the same visitor is met a second time in
        // this pass.
        Expect(isNew || stay.frame < frame, "visitor {0} is ticked twice", visitor.entityID);
        stay.frame = frame;
        const int state = StateOf(visitor);
        // The frame in which the state changes counts as 0, so ticks of 16 ms give 0, 16, 32.
        stay.ms = state == stay.state ? stay.ms + deltaTimeMS : 0;
        stay.state = state;
        Expect(stay.ms < longestStateMS, "visitor {0} stays in state {1}", visitor.entityID, state);
        Expect(visitor.stayGroupID >= stay.group || isNew, "visitor {0} went back to group {1}",
               visitor.entityID, visitor.stayGroupID);
        stay.group = visitor.stayGroupID;
        PlannedWalk& walk = *visitor.followPath;
        const bool isWalking = walk.IsRunning();
        // Passed as a bare address, which tells one path from another; standing visitors have
        // none.
        const void* path = isWalking ? walk.pathPosList.get() : nullptr;
        Expect(!stay.steps.HasLeapt(visitor.position(), path, walk.speed),
               "visitor {0} leaps in state {1}", visitor.entityID, state);
        Expect(!isWalking || walk.IsLookingAhead(), "visitor {0} walks backwards in state {1}",
               visitor.entityID, state);
    });
    // Whoever was not stamped in this frame has gone. Dropping the entry keeps the map small and
    // makes a return show up as new.
    std::erase_if(stays, [&](const auto& entry) { return entry.second.frame < frame; });

    // The visited lists are gone through only in frames 64, 128 and so on, since this means every
    // group for every visitor.
    if (frame % 64) return;
    ForEachVisitor([&](EntityVisitor& visitor) {
        // Spans all groups of the scene, so a little zoo listed twice fails even if the groups
        // differ. Each listed one must also be open in the player's data.
        std::set<int> seen;
        int idx = 0;
        for (int groupID : Hub().logicTableGroup->GetSortedGroupIDs(Zoo().currSceneID))
            if (const auto* visited = EntityVisitor::GetVisitedLittleZooIDs(visitor, groupID))
                for (int littleZooID : *visited)
                    Expect(seen.insert(littleZooID).second &&
                               Zoo().GetPenguinOpenedLittleZooIDIndexOfData(littleZooID, idx),
                           "visitor {0} was sent to little zoo {1}", visitor.entityID, littleZooID);
    });
}

void ZooInvariants::CheckCars() {
    // Cars found again take their watch over from here into the emptied map. Those that have gone
    // are left behind and vanish with this local.
    std::map<int, LeapWatch> before;
    before.swap(cars);
    for (const auto& [entityID, entity] : EntityManager::GetInstance()->GetEntityMovables()) {
        auto* car = dynamic_cast<ZooCar*>(entity);
        if (!car) continue;
        // A reference into cars, so that what HasLeapt records is there in the next frame. A car
        // not seen before starts with a fresh watch.
        LeapWatch& drive = cars[entityID] = before[entityID];
        Expect(!drive.HasLeapt(car->position(), car, car->followPath->speed * 1000),
               "car {0} leaps", entityID);
    }
}

// Without a purchase a purse changes by what was given, and with one it holds less than that.
void ZooInvariants::CheckMoney() {
    auto check = [&](const char* name, const BigInt& now, BigInt& before, BigInt& given) {
        // From 100 coins with 20 given, the purse must hold 120. After a purchase anything from 0
        // to 120 passes, as the price is not known here.
        const BigInt expected = before + given;
        Expect(now >= 0 && (now == expected || (hasBought && now < expected)),
               "there are {0} {1} instead of {2}", now.get_str(), name, expected.get_str());
        before = now;
        given = 0;
    };
    check("coins", Zoo().playerCoin.Balance().coinBigInt, coins, coinsGiven);
    check("hearts", Zoo().playerHeart.Balance().coinBigInt, hearts, heartsGiven);
    // Cleared only after both purses were checked, because a purchase may have been paid from
    // either.
    hasBought = false;
}

}
