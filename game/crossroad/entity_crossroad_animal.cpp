/*
 * Places the animals of the line before and behind the roads and turns the two messages of the
 * finger into targets for them. Init prepares an animal and its state machine, Active registers it
 * for the messages, and Tick passes the time on to the current state. All animals share the team
 * model of the stage, whose currentRoad decides where they go next. Once a road is behind
 * everybody, Advance clears the marks for that road and makes the next one current.
 */
#include "game/crossroad/entity_crossroad_animal.h"

#include "framework/message_manager.h"
#include "game/core/game_message_define.h"
#include "game/crossroad/crossroad_model_manager.h"
#include "game/crossroad/states_crossroad_animal.h"
#include "platform/clock.h"
#include "tables/crossroad/crossroadstage.h"

#include <cmath>

using Game::MessageCenter::GameMessageDefine;
using Tessel::MessageManager;

namespace CrossRoadGame {

// With a box 2 deep and the near edge of the road at z = 20, place 0 is at 18.4 and place 1 at
// 16.4. The road must exist: at() throws for one past the last, and also for -1, which becomes a
// huge index.
Vector3 EntityCrossRoadAnimal::PlaceBefore(int road, int place) {
    const float spacing = Stage().standardAnimalBoxSize.z;
    return Stage().roadModel.animalRoadSegment.at(std::size_t(road)) -
           Vector3{0, 0, spacing * (0.8f + float(place))};
}

Tessel::ObjectPool<EntityCrossRoadAnimal>& EntityCrossRoadAnimal::pool() {
    // Allocated and never deleted, so the pool still exists while other static objects are
    // destroyed at exit.
    static auto& pool = *new Tessel::ObjectPool<EntityCrossRoadAnimal>;
    return pool;
}

Vector3 EntityCrossRoadAnimal::firstPos() {
    return PlaceBefore(Stage().animalTeamModel.currentRoad, 0);
}
Vector3 EntityCrossRoadAnimal::nextFirstPos() {
    return PlaceBefore(Stage().animalTeamModel.currentRoad + 1, 0);
}
Vector3 EntityCrossRoadAnimal::preFirstPos() {
    return PlaceBefore(Stage().animalTeamModel.currentRoad - 1, 0);
}
Vector3 EntityCrossRoadAnimal::nextRoadPos() const {
    return PlaceBefore(Stage().animalTeamModel.currentRoad + 1, idxInTeam);
}

// A near edge at z = 40, a road 10 deep and a box 2 deep give z = 52. The stage needs at least one
// road, since back() is used on both lists.
Vector3 EntityCrossRoadAnimal::lastRoadPos() {
    const RoadModel& roads = Stage().roadModel;
    const float beyond = roads.crossRoadRectArea.back().height + Stage().standardAnimalBoxSize.z;
    return roads.animalRoadSegment.back() + Vector3{0, 0, beyond};
}

// Stays between 0 and 0.17, with about four hops a second. The index shifts the phase, so
// neighbours don't hop in step.
float EntityCrossRoadAnimal::StepHeight(int idxInTeam) {
    return 0.17f * float(std::fabs(std::sin(Clock::GameSeconds() * 13 + idxInTeam)));
}

int EntityCrossRoadAnimal::maxIdxInTeam() {
    // Gives -1 for an empty line; the cast comes before the subtraction, so the unsigned size
    // can't wrap.
    return int(Stage().animalTeamModel.entityCrossRoadAnimalList.size()) - 1;
}

const Config::crossroadstageCell& EntityCrossRoadAnimal::cellStage() { return Stage().cellStage(); }

// Animals are used again from the pool, so the marks of the last stage are cleared here, while the
// state machine is made only once. Speeds are turned from seconds into milliseconds: 5 units a
// second become 0.005.
void EntityCrossRoadAnimal::Init(float animalAnimationSpeed, float animalMoveSpeed, int idxInTeam,
                                 float animalAcceleration, float rotateSpeed) {
    this->animalAnimationSpeed = animalAnimationSpeed;
    this->idxInTeam = idxInTeam;
    moveSpeed = moveSpeedBak = animalMoveSpeed * 0.001f;
    animalAccelerationMS = animalAcceleration * 0.001f;
    rotateSpeedMS = rotateSpeed * 0.001f;
    isMoving = isPassedRoad = isArrivedNextRoadPos = arrivedLastPos = false;
    isRotateback = isRotateForward = false;
    rotateAngle = 0;
    waitFrameCount = 0;
    if (!fsm) fsm = std::make_unique<FSMCrossRoadAnimal>(*this);
    GotoState(FSMCrossRoadAnimal::Idle);
    fsm->Run();
}

void EntityCrossRoadAnimal::Active() {
    EntityMovable::Active();
    simpleAnimation.SetAnimSpeed("walk", animalAnimationSpeed);
    for (const char* clip : {"walk", "pose", "idle"}) simpleAnimation.SetAnimLoop(clip);
    PlayIdle();
    auto* bus = MessageManager::GetInstance();
    bus->Regist<&EntityCrossRoadAnimal::OnCrossRoadAnimalTeamMove>(
        GameMessageDefine::CrossRoadAnimalTeamMove, this);
    bus->Regist<&EntityCrossRoadAnimal::OnCrossRoadAnimalTeamStopMove>(
        GameMessageDefine::CrossRoadAnimalTeamStopMove, this);
}

// The scene may have ended before.
void EntityCrossRoadAnimal::Deactive() {
    if (mainGameObject) position(Tessel::Const::Invisible_Postion);
    UnRegistAll();
    if (fsm) fsm->Stop();
    EntityMovable::Deactive();
}

void EntityCrossRoadAnimal::Tick(int deltaTimeMS) {
    // The machine is made in Init, which therefore has to come before the first tick of an active
    // animal.
    if (CouldActive()) fsm->Tick(deltaTimeMS);
}

void EntityCrossRoadAnimal::OnDeathToPool() {
    // Takes it off the message bus, so an animal in the pool no longer follows the finger.
    Deactive();
    EntityMovable::OnDeathToPool();
}

void EntityCrossRoadAnimal::OnRecovery() {
    Deactive();
    EntityMovable::OnRecovery();
}

void EntityCrossRoadAnimal::PlayIdle() {
    // Lets callers ask for the clip repeatedly without starting it over.
    if (simpleAnimation.lastAnimName == "idle" && simpleAnimation.IsRunning()) return;
    simpleAnimation.Play("idle");
    runEffSp.Stop();
}

void EntityCrossRoadAnimal::PlayWalk() {
    if (simpleAnimation.lastAnimName == "walk" && simpleAnimation.IsRunning()) return;
    simpleAnimation.Play("walk");
    runEffSp.Play();
}

// Also those who are closing up go on at once, or a finger that comes back soon would do nothing.
void EntityCrossRoadAnimal::OnCrossRoadAnimalTeamMove(Message&) {
    // With three roads this is 2 at the first one, 0 at the last one, where the target lies behind
    // the road, and -1 once all are crossed, when the finger has no effect.
    const int roadsAhead = cellStage().roadnum - 1 - Stage().animalTeamModel.currentRoad;
    if (roadsAhead < 0 || arrivedLastPos) return;
    targetPos = roadsAhead ? nextRoadPos() : lastRoadPos();
    isMoving = true;
    GotoState(FSMCrossRoadAnimal::CrossRoad);
}

// Those who still wait close up.
void EntityCrossRoadAnimal::OnCrossRoadAnimalTeamStopMove(Message&) {
    const CrossRoadAnimalTeamModel& team = Stage().animalTeamModel;
    if (idxInTeam == 0 || isPassedRoad || team.currentRoad >= cellStage().roadnum) return;
    // If two have passed, the animal with index 3 moves up to place 1. Only the target changes
    // here, not the state.
    targetPos = PlaceBefore(team.currentRoad, idxInTeam - int(team.passedCurrRoadSet.size()));
}

void CrossRoadAnimalTeamModel::Release() {
    // The list holds plain pointers, so clearing it destroys no animal.
    entityCrossRoadAnimalList.clear();
    passedCurrRoadSet.clear();
    currentRoad = 0;
}

// The set has to be emptied for each road, because its size is subtracted from the index when the
// line closes up.
void CrossRoadAnimalTeamModel::Advance() {
    maxWaitRotateForward = 0;
    passedCurrRoadSet.clear();
    ++currentRoad;
    for (EntityCrossRoadAnimal* animal : entityCrossRoadAnimalList)
        animal->isPassedRoad = animal->isArrivedNextRoadPos = false;
}

FSMCrossRoadAnimal::FSMCrossRoadAnimal(EntityCrossRoadAnimal& owner) : owner(owner) {
    AddState(std::make_unique<StateCrossRoadAnimalIdle>(Idle, this));
    AddState(std::make_unique<StateCrossRoadAnimalCrossRoad>(CrossRoad, this));
    AddState(std::make_unique<StateCrossRoadRunToEndPoint>(RunToEndPoint, this));
}

}
