/*
 * Takes a ship or train through one trip with two states. GetoffVisitor fetches the vehicle, sets
 * it up and sends it along the way in. Goto waits for the arrival, lets the visitors off and hands
 * over to Goback, which waits, sends the vehicle out and takes it off the moving entities when it
 * arrives. Path and state machine are made on first use and serve further trips until OnRecovery
 * drops them.
 */
#include "game/zoo/dormant/entity_ship.h"

#include "framework/math_f.h"
#include "game/core/entity_manager.h"
#include "game/core/global_data_manager.h"
#include "game/zoo/path_manager.h"
#include "game/zoo/player_data.h"
#include "game/zoo/zoo_messages.h"
#include "tables/zoo/global.h"
#include "tables/zoo/scene.h"
#include "tables/zoo/sceneaddvisitor.h"

namespace Game {

using Tessel::BehaviourFloat::PathPosList;

namespace {

// The one value of visitorpath that calls for a train. With any other, GetoffVisitor takes a ship.
constexpr int byTrain = 1;

int Vehicle() {
    int sceneID = Hub().playerData->playerZoo.currSceneID;
    return Config::sceneConfig::getInstace().Row(sceneID).visitorpath;
}

const Config::sceneaddvisitorCell& VehicleRow() {
    return Config::sceneaddvisitorConfig::getInstace().Row(Vehicle());
}

PathPosList Way(const std::string& pathName, bool reverse) {
    return Path::StraightLine::PathManager::GetInstance()->NeedPath(pathName, reverse);
}

class StateShip : public Tessel::FSMState {
public:
    StateShip(int stateName, FSMMachineShip* fsm) : FSMState(stateName, fsm), fsm(fsm) {}

    void Enter(int preStateName) override {
        FSMState::Enter(preStateName);
        // A state listens only between Enter and Leave, so an arrival on the way in can't be taken
        // for one on the way out.
        Tessel::MessageManager::GetInstance()->Regist<&StateShip::OnMessageArrived>(
            Tessel::TesselBuildinMessage::Arrived, this);
    }
    void Leave() override {
        Tessel::MessageManager::GetInstance()->UnRegist<&StateShip::OnMessageArrived>(
            Tessel::TesselBuildinMessage::Arrived, this);
        FSMState::Leave();
    }

protected:
    virtual void OnArrived() = 0;
    EntityShip& ship() const { return *fsm->ownerEntity; }

    FSMMachineShip* fsm;

private:
    void OnMessageArrived(Tessel::MessageArrived& message) {
        auto& voyage = *message.followPath;
        // Other entities' arrivals come in here as well. Only this ship's own path counts, and
        // only at its end.
        if (voyage.ownerEntity == &ship() && voyage.isArrivedEnd) OnArrived();
    }
};

// Once it has landed one visitor gets off at each interval.
class StateShipGoto : public StateShip {
public:
    explicit StateShipGoto(FSMMachineShip* fsm) : StateShip(ShipState::Goto, fsm) {}
    void Enter(int preStateName) override {
        StateShip::Enter(preStateName);
        isArrivedZoo = false;
        // The state object serves again on the next trip, so the counts of the last one must go.
        spawnVisitorNum = getOffAccumulativeTime = 0;
    }
    void OnArrived() override { isArrivedZoo = true; }
    void Tick(int deltaTimeMS) override {
        if (!isArrivedZoo) return;
        getOffAccumulativeTime += deltaTimeMS;
        if (getOffAccumulativeTime < ship().visitorGetOffInterval ||
            spawnVisitorNum >= ship().maxSpawnVisitorNum)
            return;
        // The rest is carried over: with an interval of 1000 ms and ticks of 600, the second tick
        // reaches 1200, lets one visitor off and leaves 200. A tick lets off one visitor at most,
        // however long it is.
        getOffAccumulativeTime -= ship().visitorGetOffInterval;
        MessageCenter::SpawnVisitorFromCar::Send(VisitorStage::GotoZoo,
                                                 EntityFuncType::Visitor_From_Ship);
        // The way back starts with the last visitor. A load of 0 would always end at the check
        // above and the ship would never leave, hence the minimum of one.
        if (++spawnVisitorNum == ship().maxSpawnVisitorNum) GoOnTo(ShipState::Goback);
    }

private:
    bool isArrivedZoo = false;
    int spawnVisitorNum = 0;
    int getOffAccumulativeTime = 0;
};

class StateShipGoback : public StateShip {
public:
    explicit StateShipGoback(FSMMachineShip* fsm) : StateShip(ShipState::Goback, fsm) {}
    void Enter(int preStateName) override {
        StateShip::Enter(preStateName);
        couldWait = true;
        waitAccumulativeTime = 0;
    }
    void OnArrived() override { EntityManager::GetInstance()->RemoveFromEntityMovables(&ship()); }
    void Tick(int deltaTimeMS) override {
        constexpr int waitInterval = 5000;
        // couldWait is tested first. Without it each tick after the five seconds would start the
        // way out again.
        if (!couldWait || (waitAccumulativeTime += deltaTimeMS) < waitInterval) return;
        couldWait = false;
        ship().Travel(Way(VehicleRow().outpath, true));
    }

private:
    bool couldWait = true;
    int waitAccumulativeTime = 0;
};

}

void FSMMachineShip::Release() {
    FSMMachine::Release();
    ownerEntity = nullptr;
}

Tessel::ObjectPool<EntityShip>& EntityShip::pool() {
    // Created on first use and never deleted, so it is still there while other static objects are
    // destroyed at exit.
    static auto& pool = *new Tessel::ObjectPool<EntityShip>;
    return pool;
}

// Constructor and destructor are defined here, where FSMMachineShip is a complete type: unique_ptr
// needs that to delete the machine.
EntityShip::EntityShip() = default;

EntityShip::~EntityShip() = default;

void EntityShip::GetoffVisitor(int maxSpawnVisitorNum) {
    const auto& vehicle = VehicleRow();
    PathPosList way = Way(vehicle.intopath, false);
    EntityManager& registry = *EntityManager::GetInstance();
    auto* entity = Vehicle() == byTrain
                       ? registry.GetRandomEntity(ResType::Train, EntityFuncType::Train)
                       : registry.GetRandomEntity(ResType::Ship, EntityFuncType::Ship);
    registry.AddToEntityMovables(entity);

    // The cast isn't checked at run time, so the entities for trains must be of type EntityShip,
    // too.
    auto& ship = static_cast<EntityShip&>(*entity);
    if (!ship.followPath) ship.followPath = std::make_shared<Tessel::BehaviourFloat::FollowPath>();
    ship.moveSpeed = vehicle.movespeed;
    // The path needs at least one point, here and in Travel.
    ship.position(way->front());
    ship.maxSpawnVisitorNum = maxSpawnVisitorNum;
    ship.visitorGetOffInterval = Tessel::Math_F::FloatToInt1000(
        Config::globalConfig::getInstace().ShipVisitorGetOffInterval);
    // A vehicle that kept its machine is sent back to Goto. A new one gets the machine with both
    // states, of which Goto is the default.
    if (ship.fsmMachine) {
        ship.fsmMachine->GotoState(ShipState::Goto);
    } else {
        ship.fsmMachine = std::make_unique<FSMMachineShip>(&ship);
        ship.fsmMachine->AddState(std::make_unique<StateShipGoto>(ship.fsmMachine.get()));
        ship.fsmMachine->AddState(std::make_unique<StateShipGoback>(ship.fsmMachine.get()));
        ship.fsmMachine->SetDefaultState(ShipState::Goto);
    }
    // Active needs the machine made above and runs it. Travel follows, so that Goto is there
    // before the path can report an arrival.
    ship.Active();
    ship.Travel(way);
}

void EntityShip::Travel(PathPosList way) {
    // Copied before the call, because way is moved in it and the order in which arguments are
    // evaluated isn't fixed.
    Vector3 begin = way->front();
    followPath->Init(this, std::move(way), begin, 0, moveSpeed, false);
    followPath->Run();
}

void EntityShip::Active() {
    EntityMovable::Active();
    fsmMachine->Run();
}

void EntityShip::Deactive() {
    // Each member is tested, since OnRecovery also comes through here and a vehicle that never
    // travelled has neither path nor machine.
    if (mainGameObject) position(Tessel::Const::Invisible_Postion);
    if (followPath) followPath->Stop();
    if (fsmMachine) fsmMachine->Stop();
    entityID = Tessel::Const::Invalid_Int;
    EntityMovable::Deactive();
}

void EntityShip::Tick(int deltaTimeMS) {
    if (!CouldActive()) return;
    followPath->Tick(deltaTimeMS);
    fsmMachine->Tick(deltaTimeMS);
}

void EntityShip::OnDeathToPool() {
    Deactive();
    EntityMovable::OnDeathToPool();
}

void EntityShip::OnRecovery() {
    EntityMovable::OnRecovery();
    // Stops path and machine while the pointers still hold them. Once they are null, the next
    // GetoffVisitor builds both anew.
    Deactive();
    if (followPath) followPath->Release();
    if (fsmMachine) fsmMachine->Release();
    followPath = nullptr;
    fsmMachine = nullptr;
}

}
