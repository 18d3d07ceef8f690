/*
 * Sends a shuttle on its trip with a state machine of four legs. Enter gives Drive the points of a
 * leg, and the Arrived message at their end comes back over the bus and starts the next leg. Two
 * legs differ: at the stop Tick first lets the passengers off, and the last one removes the
 * shuttle. When the scene is extended, legs on a moving road shift their points in mid-drive.
 * SetOut must come before the first Tick, as it makes the machine, drive and animation that Tick
 * uses.
 */
#include "game/zoo/dormant/entity_shuttle.h"

#include "framework/math_f.h"
#include "game/core/entity_manager.h"
#include "game/zoo/path_manager.h"
#include "tables/zoo/global.h"

namespace Game {

using MessageCenter::GameMessageDefine;
using Points = std::vector<Vector3>;

namespace {

Points PointsOf(const std::string& pathName) {
    return *Path::StraightLine::PathManager::GetInstance()->NeedPath(pathName);
}

// A leg of the trip. It ends with the drive.
class StateShuttle : public Tessel::FSMState {
public:
    StateShuttle(int stateName, int nextState, FSMMachineShuttle* fsm)
        : FSMState(stateName, fsm), nextState(nextState), fsm(fsm) {}

    // Listening starts with the leg and ends in Leave. Were a leg to stay registered, the arrival
    // that ends a later one would reach it too and it would call GoOnTo again.
    void Enter(int preStateName) override {
        FSMState::Enter(preStateName);
        auto* bus = Tessel::MessageManager::GetInstance();
        bus->Regist<&StateShuttle::OnMessageArrived>(Tessel::TesselBuildinMessage::Arrived, this);
        bus->Regist<&StateShuttle::OnBroadcastAfterExtendSceneAndModifiedPath>(
            GameMessageDefine::BroadcastAfterExtendSceneAndModifiedPath, this);
    }
    void Leave() override {
        auto* bus = Tessel::MessageManager::GetInstance();
        bus->UnRegist<&StateShuttle::OnMessageArrived>(Tessel::TesselBuildinMessage::Arrived, this);
        bus->UnRegist<&StateShuttle::OnBroadcastAfterExtendSceneAndModifiedPath>(
            GameMessageDefine::BroadcastAfterExtendSceneAndModifiedPath, this);
        FSMState::Leave();
    }
    void Tick(int) override {}

protected:
    virtual void OnArrived() { GoOnTo(nextState); }
    virtual void OnSceneExtended(Vector3) {}

    // The road that it is on moves, and the shuttle with it.
    void MoveWithRoad(Vector3 offset) {
        shuttle().position(shuttle().position() + offset);
        shuttle().followPath->ModifyPath(offset);
    }
    EntityShuttle& shuttle() const { return *fsm->ownerEntity; }

    const int nextState;
    FSMMachineShuttle* fsm;

private:
    // The bus brings the arrivals of other entities' drives as well, hence the check of the owner.
    // An arrival without isArrivedEnd does not end the leg.
    void OnMessageArrived(Tessel::MessageArrived& message) {
        auto& drive = *message.followPath;
        if (drive.ownerEntity == &shuttle() && drive.isArrivedEnd) OnArrived();
    }
    void OnBroadcastAfterExtendSceneAndModifiedPath(Tessel::MessageCenter::Message&) {
        // An extension moves things towards negative x: with a ZooPartResLen of 30, a point at x =
        // 100 goes to x = 70.
        OnSceneExtended({-Constants().ZooPartResLen, 0, 0});
    }
};

class StateShuttleGotoDynamicPath : public StateShuttle {
public:
    explicit StateShuttleGotoDynamicPath(FSMMachineShuttle* fsm)
        : StateShuttle(ShuttleState::GotoDynamicPath, ShuttleState::GotoCalcPath, fsm) {}
    void Enter(int preStateName) override {
        StateShuttle::Enter(preStateName);
        Points road = PointsOf(Constants().Path_ShuttleGotoDynamic);
        // This must precede Drive, since road is empty once it has been moved from.
        shuttle().position(road.front());
        shuttle().Drive(std::move(road));
    }
    void OnSceneExtended(Vector3 offset) override { MoveWithRoad(offset); }
};

// At the stop one passenger gets off at each interval. Once the last one is out it drives on.
class StateShuttleGotoCalcPath : public StateShuttle {
public:
    explicit StateShuttleGotoCalcPath(FSMMachineShuttle* fsm)
        : StateShuttle(ShuttleState::GotoCalcPath, ShuttleState::GobackCalcPath, fsm) {}
    // The state object serves again on later trips while the machine is kept, so its fields start
    // anew here. getOffAccumulativeTime can wait for OnArrived, as Tick does not use it earlier.
    void Enter(int preStateName) override {
        StateShuttle::Enter(preStateName);
        isGetOff = false;
        lastVisitorIdx = 0;
        shuttleVisitorGetOffInterval =
            Tessel::Math_F::FloatToInt1000(Constants().ShuttleVisitorGetOffInterval);
        // The target is also the first point of the next leg, so the two join without a gap.
        shuttle().Drive({shuttle().position(), PointsOf(Constants().Path_ShuttleGobackStatic)[0]});
    }
    void OnArrived() override {
        getOffAccumulativeTime = 0;
        isGetOff = true;
    }
    void Tick(int deltaTimeMS) override {
        if (!isGetOff) return;
        getOffAccumulativeTime += deltaTimeMS;
        const auto& passengers = shuttle().shuttleVisitorList;
        // At most one passenger gets off in a tick, and the time left over is kept. With an
        // interval of 500 and ticks of 200, the sums run 200, 400, 600: one gets off and 100
        // stays, so the next follows two ticks later.
        if (getOffAccumulativeTime >= shuttleVisitorGetOffInterval &&
            lastVisitorIdx < int(passengers.size())) {
            MessageCenter::SpawnVisitorFromCar::Send(
                VisitorStage::GotoParking,
                passengers[std::size_t(lastVisitorIdx++)].entityFuncType);
            getOffAccumulativeTime -= shuttleVisitorGetOffInterval;
        }
        // True at once for an empty list, so a shuttle without passengers leaves in its first tick
        // at the stop.
        if (lastVisitorIdx == int(passengers.size())) GoOnTo(nextState);
    }

private:
    bool isGetOff = false;  // it is at the stop
    int getOffAccumulativeTime = 0;
    int lastVisitorIdx = 0;  // the next one to get off
    int shuttleVisitorGetOffInterval = 0;
};

// Only the end of this leg lies on a road that moves.
class StateShuttleGobackCalcPath : public StateShuttle {
public:
    explicit StateShuttleGobackCalcPath(FSMMachineShuttle* fsm)
        : StateShuttle(ShuttleState::GobackCalcPath, ShuttleState::GobackDynamicPath, fsm) {}
    void Enter(int preStateName) override {
        StateShuttle::Enter(preStateName);
        Points way = PointsOf(Constants().Path_ShuttleGobackStatic);
        way.push_back(PointsOf(Constants().Path_ShuttleGobackDynamic)[0]);
        shuttle().Drive(std::move(way));
    }
    void OnSceneExtended(Vector3 offset) override {
        shuttle().followPath->ModifyPath(
            [](Tessel::BehaviourFloat::FollowPath& drive, Vector3 offset) {
                // The points are changed in a copy that then replaces the list, so a holder of the
                // old list keeps its points.
                auto way = std::make_shared<Points>(*drive.pathPosList);
                way->back() = way->back() + offset;
                // nextPos is a copy of the target and has to move as well if the drive already
                // heads for the end. With four points that is nextPosIdx 3; at 2 the target is a
                // fixed point and stays.
                if (drive.nextPosIdx == int(way->size()) - 1) drive.nextPos = way->back();
                drive.pathPosList = way;
            },
            offset);
    }
};

class StateShuttleGobackDynamicPath : public StateShuttle {
public:
    explicit StateShuttleGobackDynamicPath(FSMMachineShuttle* fsm)
        : StateShuttle(ShuttleState::GobackDynamicPath, Tessel::Const::Invalid_Int, fsm) {}
    void Enter(int preStateName) override {
        StateShuttle::Enter(preStateName);
        shuttle().Drive(PointsOf(Constants().Path_ShuttleGobackDynamic));
    }
    void OnArrived() override {
        EntityManager::GetInstance()->RemoveFromEntityMovables(&shuttle());
    }
    void OnSceneExtended(Vector3 offset) override { MoveWithRoad(offset); }
};

}

void FSMMachineShuttle::Release() {
    FSMMachine::Release();
    ownerEntity = nullptr;
}

Tessel::ObjectPool<EntityShuttle>& EntityShuttle::pool() {
    static auto& pool = *new Tessel::ObjectPool<EntityShuttle>;
    return pool;
}

// Defined here because the header has just a forward declaration of FSMMachineShuttle at that
// point, and unique_ptr needs the whole type to destroy it.
EntityShuttle::EntityShuttle() = default;

EntityShuttle::~EntityShuttle() = default;

void EntityShuttle::SetOut() {
    if (!anim) anim = std::make_unique<Tessel::SimpleAnimation>();
    anim->Init(mainGameObject);
    // Set before Active, since the first leg passes the speed on to its drive.
    moveSpeed = Constants().ShuttleBaseSpeed;
    if (!followPath) followPath = std::make_shared<Tessel::BehaviourFloat::FollowPath>();
    // Made once and kept for later trips until OnRecovery drops it. The states hold a plain
    // pointer to the machine.
    if (!fsmMachine) {
        fsmMachine = std::make_unique<FSMMachineShuttle>(this);
        fsmMachine->AddState(std::make_unique<StateShuttleGotoDynamicPath>(fsmMachine.get()));
        fsmMachine->AddState(std::make_unique<StateShuttleGotoCalcPath>(fsmMachine.get()));
        fsmMachine->AddState(std::make_unique<StateShuttleGobackCalcPath>(fsmMachine.get()));
        fsmMachine->AddState(std::make_unique<StateShuttleGobackDynamicPath>(fsmMachine.get()));
        fsmMachine->SetDefaultState(ShuttleState::GotoDynamicPath);
    }
    Active();
}

// Needs at least one point, as front() is taken from the list, and a followPath, which SetOut
// makes before the machine runs.
void EntityShuttle::Drive(std::vector<Vector3> points) {
    pathList = std::make_shared<Points>(std::move(points));
    followPath->Init(this, pathList, pathList->front(), 0, moveSpeed, false);
    followPath->Run();
}

void EntityShuttle::Active() {
    EntityMovable::Active();
    fsmMachine->Run();
    Reset();
}

// The null checks let it run on an entity that never set out. The passengers stay listed until
// OnRecovery.
void EntityShuttle::Deactive() {
    if (mainGameObject) position(Tessel::Const::Invisible_Postion);
    if (followPath) followPath->Stop();
    if (fsmMachine) fsmMachine->Stop();
    entityID = Tessel::Const::Invalid_Int;
    Reset();
    EntityMovable::Deactive();
}

void EntityShuttle::Tick(int deltaTimeMS) {
    if (!CouldActive()) return;
    fsmMachine->Tick(deltaTimeMS);
    followPath->Tick(deltaTimeMS);
    TickAnim();
}

void EntityShuttle::TickAnim() {
    bool isDriving = followPath->IsRunning();
    if (anim->GetAutoPlay() != isDriving) anim->SetAutoPlay(isDriving);
}

void EntityShuttle::OnDeathToPool() {
    Deactive();
    EntityMovable::OnDeathToPool();
}

// Stops the drive and the machine before releasing them. The null pointers make SetOut build new
// ones for the next trip.
void EntityShuttle::OnRecovery() {
    EntityMovable::OnRecovery();
    Deactive();
    if (followPath) followPath->Release();
    if (fsmMachine) fsmMachine->Release();
    followPath = nullptr;
    fsmMachine = nullptr;
    shuttleVisitorList.clear();
}

}
