/*
 * Answers spawn messages by taking an entity from the registry, adding it to the movables and
 * sending it on its way. Init connects the messages to their handlers, which share Take for
 * choosing a random or a fixed figure. What an entity needs on its way is written to it before
 * SetOut. While the guide runs, TracedCamera also marks the first spawns.
 */
#include "game/zoo/spawn_module.h"

#include "game/core/entity_manager.h"
#include "game/core/global_data_manager.h"
#include "game/zoo/dormant/entity_shuttle.h"
#include "game/zoo/entity_visitor.h"
#include "game/zoo/player_data.h"

namespace Game {

using MessageCenter::GameMessageDefine;

void SpawnModule::Init() {
    auto* bus = Tessel::MessageManager::GetInstance();
    using ID = GameMessageDefine;
    bus->Regist<&SpawnModule::OnSpawnVisitorFromCar>(ID::SpawnVisitorFromCar, this);
    bus->Regist<&SpawnModule::OnSpawnVisitorFromGroundParking>(ID::SpawnVisitorFromGroundParking,
                                                               this);

    // Dormant: not used by the zoo as it is.
    bus->Regist<&SpawnModule::OnSpawnVisitorFromShip>(ID::SpawnVisitorFromShip, this);
    bus->Regist<&SpawnModule::OnSpawnShuttle>(ID::SpawnShuttle, this);
}

void SpawnModule::Release() {
    isRandomSpawn = true;
    Stop();
}

// Somebody new in the scene, with a figure.
template <class Entity>
Entity& SpawnModule::Take(ResType resType, EntityFuncType funcType, int fixedResource) const {
    EntityManager& registry = *EntityManager::GetInstance();
    // resType counts only for random figures, fixedResource only for the fixed one.
    auto* entity = isRandomSpawn ? registry.GetRandomEntity(resType, funcType)
                                 : registry.GenEntityGameObject(fixedResource, funcType);
    registry.AddToEntityMovables(entity);
    // The cast is unchecked, so funcType has to be one for which the registry makes an Entity.
    return static_cast<Entity&>(*entity);
}

EntityVisitor& SpawnModule::TakeVisitor(EntityFuncType funcType) const {
    return Take<EntityVisitor>(ResType::Visitor, funcType, 101);
}

static VisitorState::ID FirstState(VisitorStage stage) {
    switch (stage) {
        case VisitorStage::GotoZoo: return VisitorState::GotoZooEntry;
        case VisitorStage::GotoParking: return VisitorState::GotoParking;
    }
    Fail("VisitorStage 异常{0}", int(stage));
}

void SpawnModule::OnSpawnVisitorFromCar(MessageCenter::SpawnVisitorFromCar& message) {
    // Found before a visitor is taken, so that an unknown stage fails with no entity created.
    VisitorState::ID firstState = FirstState(message.stage);
    TakeVisitor(message.funcType).SetOut(firstState);
    TracedCamera(isTracedVisitor);
}

// Who came to a space on the ground always goes to the zoo.
void SpawnModule::OnSpawnVisitorFromGroundParking(
    MessageCenter::SpawnVisitorFromGroundParking& message) {
    EntityVisitor& visitor = TakeVisitor(message.funcType);
    visitor.groundParkingGroupID = message.groupID;
    visitor.groundParkingIdx = message.idx;
    visitor.SetOut(VisitorState::GotoZooEntry);
}

bool SpawnModule::IsTraceBool(bool isBool) {
    // True means that there is nothing to mark: the guide is off, or the given mark is already
    // set.
    return !Hub().playerData->playerZoo.isGuide || isBool;
}

void SpawnModule::TracedCamera(bool isBool) {
    // The visitor's mark is set first. With both false, the first call sets isTracedVisitor; a
    // later one that passes a false isTracedCar sets that.
    if (IsTraceBool(isBool)) return;
    (isTracedVisitor ? isTracedCar : isTracedVisitor) = true;
}

// Dormant: not used by the zoo as it is.

void SpawnModule::OnSpawnShuttle(MessageCenter::SpawnShuttle& message) {
    auto& shuttle = Take<EntityShuttle>(ResType::Shuttle, EntityFuncType::Shuttle, 6001);
    shuttle.SetVisistorList(message.shuttleVisitorList);
    shuttle.SetOut();
    TracedCamera(isTracedCar);
}

}
