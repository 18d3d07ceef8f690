/*
 * Compares what the models of the bath centre record with what the bathers' own states say, and
 * fails at the first mismatch with the seed, scene and frame of the run. CheckProgress goes first,
 * because it keeps the stays that the checks of pool, lockers and walks read in the same frame.
 * Expected bathers and reserved slots are checked by counting them anew over all bathers. Times in
 * a state or beside a free seat add up from call to call, so Check has to follow every frame.
 */
#include "game/bath/invariants.h"

#include "framework/const.h"
#include "game/bath/model_bath_house.h"
#include "game/bath/model_bath_pool.h"
#include "game/bath/model_check_out.h"
#include "game/bath/model_service.h"
#include "game/bath/states_arrival.h"
#include "game/bath/states_check_out.h"
#include "game/bath/states_service.h"
#include "game/core/entity_manager.h"
#include "game/core/game_const.h"
#include "game/core/global_data_manager.h"

#include <algorithm>
#include <map>
#include <set>

using Game::GlobalData::ModelQueue;

namespace Game {

namespace {

template <class Call>
void ForEachBather(const Call& call) {
    // The cast is unchecked: it relies on the manager holding no movable entity but bathers.
    for (const auto& [entityID, entity] : EntityManager::GetInstance()->GetEntityMovables())
        call(static_cast<EntityBather&>(*entity));
}

StateBather& StateOf(const EntityBather& bather) { return *bather.fsmMachine->CurrentState(); }

// The queue that a bather stands in, or none.
const ModelQueue* QueueOf(const EntityBather& bather) {
    switch (StateOf(bather).stateName) {
        case BatherState::BathHouseWaitQueue: return Hub().modelBathHouseS->GetModel();
        case BatherState::ServiceWaitQueue:
            return Hub().modelServiceS->GetModel(bather.stayBuildingID);
        case BatherState::CheckOutWaitQueue:
            // At a counter only the answer Wait means a place in the queue. A bather told Hide
            // stands in no queue and is counted by ComingToCounter.
            if (bather.typeQueue == TypeQueue::Wait)
                return Hub().modelCheckOutS->GetModel(bather.checkOutIdx);
    }
    return nullptr;
}

// A pool state that is over no longer counts, although stateName still says InBathPool until the
// machine changes state.
bool IsBathing(const EntityBather& bather) {
    const StateBather& state = StateOf(bather);
    return state.stateName == BatherState::InBathPool && !state.IsOver();
}

// The service that expects a bather, or 0: it has promised a place, and the bather is on its way.
int ComingToService(const EntityBather& bather) {
    if (StateOf(bather).stateName != BatherState::ServiceHold || bather.holdBuildingList.empty())
        return 0;
    // The last promise is the one it walks to. With the list 3, 5 and stayBuildingID 3 the result
    // is 5; once stayBuildingID is 5 it has arrived and nobody expects it.
    int building = bather.holdBuildingList.back();
    return bather.stayBuildingID == building ? 0 : building;
}

// The counter that expects a bather, or -1: it is on its way or waits out of sight.
int ComingToCounter(const EntityBather& bather) {
    int state = StateOf(bather).stateName;
    bool isHidden = state == BatherState::CheckOutWaitQueue && bather.typeQueue == TypeQueue::Hide;
    return state == BatherState::CheckOutHold || isHidden ? bather.checkOutIdx : -1;
}

}

template <class... Values>
void Invariants::Expect(bool holds, const char* invariant, const Values&... values) const {
    // The text of the invariant is formatted by itself and then put in as {3}, so its own
    // placeholders start again from {0}.
    if (!holds)
        Fail("seed {0}, scene {1}, frame {2}: {3}", seed, sceneID, frame,
             Format(invariant, values...));
}

void Invariants::Check(int frameMS) {
    ++frame;
    CheckProgress(frameMS);
    CheckQueues();
    CheckServices();
    CheckCounters();
    CheckPool();
    CheckLockers();
    CheckHeads(frameMS);
    CheckWalks();
}

// A bather's own count of the places before it is its place in the queue of the model.
void Invariants::CheckQueues() {
    ForEachBather([&](EntityBather& bather) {
        const ModelQueue* model = QueueOf(bather);
        if (!model) return;
        // The cast rests on QueueOf, which gives a model only for the three waiting states.
        const auto& state = static_cast<StateBatherWaiting&>(StateOf(bather));
        auto found = std::find(model->waitQueue.begin(), model->waitQueue.end(), bather.entityID);
        // A bather that counted 5 before it and saw 2 of them go must be at index 3. One that is
        // not in the queue gets -1, which agrees only if forwardOne is one more than
        // stepToFirstPos.
        int place = found == model->waitQueue.end() ? -1 : int(found - model->waitQueue.begin());
        Expect(
            place == state.stepToFirstPos - state.forwardOne,
            "bather {0} in state {1} counts {2} before it and {3} of them gone, but has place {4}",
            bather.entityID, state.stateName, state.stepToFirstPos, state.forwardOne, place);
    });
}

void Invariants::CheckServices() {
    std::map<int, int> coming;
    // Bathers that no service expects are gathered under key 0, which ComingToService uses for
    // none.
    ForEachBather([&](EntityBather& bather) { ++coming[ComingToService(bather)]; });
    for (const auto& [building, model] : Hub().modelServiceS->GetAllModel()) {
        // The lookup in the map adds a 0 for a service to which nobody is coming, so its hideQueue
        // must be 0 as well.
        Expect(model->hideQueue == coming[building],
               "service {0} expects {1} bathers, but {2} are coming", building, model->hideQueue,
               coming[building]);
        Expect(model->Load() <= model->maxWaitQueue, "service {0} has {1} bathers for {2} places",
               building, model->Load(), model->maxWaitQueue);

        int taken = 0;
        for (int entityID : model->serviceQueue) {
            if (entityID == Tessel::Const::Invalid_Int) continue;
            ++taken;
            auto* bather = static_cast<EntityBather*>(
                EntityManager::GetInstance()->GetEntityMovable(entityID));
            // The null test comes first, because a seat may still name an entity that the manager
            // no longer has.
            Expect(bather && StateOf(*bather).stateName == BatherState::InService &&
                       bather->stayBuildingID == building,
                   "a seat of service {0} is taken by bather {1}, who is elsewhere", building,
                   entityID);
        }
        Expect(taken == model->currServiceQueue, "service {0} counts {1} taken seats of {2}",
               building, model->currServiceQueue, taken);
    }
}

void Invariants::CheckCounters() {
    std::map<int, int> coming;
    // Here none is -1, since 0 is the number of a counter.
    ForEachBather([&](EntityBather& bather) { ++coming[ComingToCounter(bather)]; });
    for (const auto& [counter, model] : Hub().modelCheckOutS->GetModelDict())
        Expect(model->hideQueue == coming[counter],
               "counter {0} expects {1} bathers, but {2} are coming", counter, model->hideQueue,
               coming[counter]);
}

void Invariants::CheckPool() {
    const std::vector<int>& slots = Hub().modelBathPoolS->GetModel()->serviceQueue;
    std::set<int> owners;
    // The set refuses an ID that it already holds, and that shows a second slot. It also serves
    // below to find bathers without one.
    for (int entityID : slots)
        if (entityID >= 0)
            Expect(owners.insert(entityID).second, "bather {0} has two pool slots", entityID);

    // A placeholder keeps a slot for a bather that is still in the bath house. Such a bather knows
    // its idxBathPool already, but its ID does not stand in the slot yet.
    int reserved = int(std::count(slots.begin(), slots.end(), GameConst::Place_Holder_ID));
    int coming = 0;
    ForEachBather([&](EntityBather& bather) {
        coming += StateOf(bather).stateName == BatherState::InBathHouse && bather.idxBathPool >= 0;
    });
    Expect(reserved == coming, "{0} pool slots are reserved for {1} bathers", reserved, coming);

    ForEachBather([&](EntityBather& bather) {
        // A bather may lose its slot to a newcomer before it has bathed for ShortestMS. It may
        // stay without a slot until that time is up, but no longer.
        Expect(!IsBathing(bather) || owners.count(bather.entityID) ||
                   stays[bather.entityID].ms <= StateBatherInBathPool::ShortestMS,
               "bather {0} bathes without a slot", bather.entityID);
    });
}

// Everybody inside has a locker, but for the bathers that filled the pool at the start. These have
// none and still give one back when they leave, unless all are free.
void Invariants::CheckLockers() {
    const auto& house = *Hub().modelBathHouseS->GetModel();
    Expect(house.currServiceQueue >= 0 && house.currServiceQueue <= house.maxServiceQueue,
           "{0} of {1} lockers are taken", house.currServiceQueue, house.maxServiceQueue);

    int inside = 0, filledPool = 0;
    for (const auto& [entityID, stay] : stays) {
        // This rests on the order of the BatherState numbers: a state added between InBathPool and
        // CheckOut counts as inside. InBathHouse is asked for separately, as it lies outside that
        // range.
        bool isInside =
            stay.state >= BatherState::InBathPool && stay.state <= BatherState::CheckOut;
        isInside = isInside || stay.state == BatherState::InBathHouse;
        // One that leaves from the changing room gives its locker back in the next frame.
        bool isGivingBack = stay.state == BatherState::LeaveBathCenter && stay.ms == 0 &&
                            stay.before == BatherState::ChangeCloth;
        if (isInside || isGivingBack) ++(stay.filledPool ? filledPool : inside);
    }
    int lost = inside - house.currServiceQueue;
    // Only bathers that filled the pool and have left can have given back a locker too many, and
    // such a loss is not made good. Say 20 filled the pool, 12 of them are still inside, and 30
    // others have 25 lockers: 5 are lost, and up to 20 - 12 = 8 may be. Fewer than in the frame
    // before would mean that somebody took a locker without being inside.
    Expect(lost >= lockersLost && lost <= poolFillers - filledPool,
           "{0} bathers have {1} lockers; before, {2} were given back too many", inside,
           house.currServiceQueue, lockersLost);
    lockersLost = lost;
}

// Nobody stays longer in a state than it takes to walk and to be served. Only queues and the pool
// may last.
void Invariants::CheckProgress(int frameMS) {
    constexpr int longestWalkMS = 120'000;
    ForEachBather([&](EntityBather& bather) {
        int state = StateOf(bather).stateName;
        auto [known, isNew] = stays.try_emplace(bather.entityID);
        Stay& stay = known->second;
        stay.frame = frame;
        if (isNew) {
            stay.state = state;
            // Whoever walks in is seen in an earlier state first, so one whose first known state
            // is the pool was put there.
            stay.filledPool = state == BatherState::InBathPool;
            poolFillers += stay.filledPool;
        } else if (stay.state == state) {
            stay.ms += frameMS;
        } else {
            // The time lacks the frame of the change, so that is added before comparing. With
            // frames of 16 ms, a state seen in 4 frames has 48 ms here and counts as 64.
            Expect(stay.state != BatherState::InBathPool || stay.filledPool ||
                       stay.ms + frameMS >= StateBatherInBathPool::ShortestMS,
                   "bather {0} bathed for only {1} ms", bather.entityID, stay.ms);
            stay.before = std::exchange(stay.state, state);
            stay.ms = 0;
        }

        // The walk to a seat belongs to the same state as the service, so the serving time is
        // added to the longest walk.
        int limit = longestWalkMS;
        if (state == BatherState::InService)
            limit += Hub().modelServiceS->GetModel(bather.stayBuildingID)->serviceCD;
        if (state == BatherState::CheckOut)
            limit += Hub().modelCheckOutS->GetModel(bather.checkOutIdx)->serviceCD;
        bool mayLast = IsBathing(bather) || QueueOf(bather) || bather.typeQueue == TypeQueue::Hide;
        Expect(mayLast || stay.ms <= limit, "bather {0} has been in state {1} for {2} ms",
               bather.entityID, state, stay.ms);
    });
    // An entry without the number of this frame belongs to a bather that is gone. If its ID comes
    // back, it starts as new.
    std::erase_if(stays, [this](const auto& entry) { return entry.second.frame != frame; });
}

void Invariants::CheckWalks() {
    ForEachBather([&](EntityBather& bather) {
        PlannedWalk& walk = *bather.followPath;
        const bool isWalking = walk.IsRunning();
        // A walk that has stopped may still hold its last list of points, so the path is passed on
        // only while it runs.
        const void* path = isWalking ? walk.pathPosList.get() : nullptr;
        Expect(!stays[bather.entityID].steps.HasLeapt(bather.position(), path, walk.speed),
               "bather {0} leaps in state {1}", bather.entityID, StateOf(bather).stateName);
        Expect(!isWalking || walk.IsLookingAhead(), "bather {0} walks backwards in state {1}",
               bather.entityID, StateOf(bather).stateName);
    });
}

// Who waits for a free seat takes it once he has walked to the head of the queue.
void Invariants::CheckHeads(int frameMS) {
    auto check = [&](const ModelQueue& model, const char* kind, int number) {
        // The address of the model is the key, so a time belongs to its queue only while the model
        // stays in the same place in memory.
        Idle& seat = idle[&model];
        const int head = model.IsHaveWait() ? model.waitQueue.front() : Tessel::Const::Invalid_Int;
        const bool isLeftFree = model.IsHaveWait() && !model.IsServiceFull() && head == seat.head;
        // The time runs only while the same bather heads the queue and a seat is free; otherwise
        // it falls back to 0. The first frame with a new head counts 0, so with frames of 20 ms
        // the check fails at the 3001st frame in a row.
        seat = {head, isLeftFree ? seat.ms + frameMS : 0};
        Expect(seat.ms < 60'000, "nobody takes the free seat of {0} {1}", kind, number);
    };
    check(*Hub().modelBathHouseS->GetModel(), "bath house", 0);
    for (const auto& [building, model] : Hub().modelServiceS->GetAllModel())
        check(*model, "service", building);
    for (const auto& [counter, model] : Hub().modelCheckOutS->GetModelDict())
        check(*model, "counter", counter);
}

}
