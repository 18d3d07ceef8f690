/*
 * Holds the moving entities of a stage, ticks them and returns them to their pools. A tick first
 * takes in those queued to come, then ticks everybody, then drops those queued to go, so the map
 * doesn't change while it is looped over. The module looks for collisions after that, on the
 * places where everybody has ended up. Release empties the map, both queues and both pools.
 */
#include "game/crossroad/crossroad_entity_model.h"

#include "game/core/entity_manager.h"
#include "game/crossroad/animal_collision_enter_help.h"
#include "game/crossroad/crossroad_cars.h"
#include "game/crossroad/crossroad_model_manager.h"
#include "game/crossroad/entity_crossroad_animal.h"

#include <unordered_set>

using Game::EntityFuncType;

namespace CrossRoadGame {

// The casts rely on entityFuncType matching the real class. A new kind of movable needs its own
// case and pool here, or its removal ends in Fail.
static void GiveBack(Tessel::EntityFloat::EntityMovable* entity) {
    switch (EntityFuncType(entity->entityFuncType)) {
        case EntityFuncType::CrossRoadCar:
            return EntityCrossRoadCar::pool().Delete(static_cast<EntityCrossRoadCar*>(entity));
        case EntityFuncType::Animal_LittleGame:
            return EntityCrossRoadAnimal::pool().Delete(
                static_cast<EntityCrossRoadAnimal*>(entity));
        default:
            Fail("没有这种 EntityFuncType {0}",
                 EntityManager::Name(EntityFuncType(entity->entityFuncType)));
    }
}

void CrossRoadEntityModel::Tick(int ms) {
    BeforeTickMoveables();
    for (const auto& [entityID, entity] : entityMovables) entity->Tick(ms);
    AfterTickMoveables();
}

void CrossRoadEntityModel::BeforeTickMoveables() {
    // Whoever is queued while the others tick waits here until the next tick.
    for (EntityMovable* entity : entityMovableAdds) entityMovables.Add(entity->entityID, entity);
    entityMovableAdds.clear();
}

void CrossRoadEntityModel::AfterTickMoveables() {
    for (EntityMovable* entity : entityMovableRemoves) {
        // It leaves the map before its pool gets it, so that no pooled entity is still listed for
        // ticking.
        entityMovables.Remove(entity->entityID);
        GiveBack(entity);
    }
    entityMovableRemoves.clear();
}

void CrossRoadEntityModel::Release() {
    // One that waits for its removal is still ticked, too: each is released once.
    std::unordered_set<EntityMovable*> released;
    auto releaseOnce = [&](EntityMovable* entity) {
        // insert yields true only for a newcomer. An entity found in both the map and the removals
        // would otherwise be deleted into its pool twice.
        if (released.insert(entity).second) ReleaseEntity(entity);
    };
    for (const auto& [entityID, entity] : entityMovables) releaseOnce(entity);
    for (EntityMovable* entity : entityMovableAdds) releaseOnce(entity);
    for (EntityMovable* entity : entityMovableRemoves) releaseOnce(entity);
    entityMovables.Clear();
    entityMovableAdds.clear();
    entityMovableRemoves.clear();
    // The pools are emptied last, when neither the map nor a queue points to their entities.
    EntityCrossRoadCar::pool().RecoveryAll();
    EntityCrossRoadAnimal::pool().RecoveryAll();
}

void CrossRoadEntityModel::ReleaseEntity(EntityMovable* entity) {
    // Here the figure is destroyed as well, whereas a removal during play only hands the entity
    // back.
    SceneObject::Destroy(entity->mainGameObject);
    GiveBack(entity);
}

void CrossRoadEntityModel::Release_Load_Restart() {
    for (EntityMovable* entity : entityMovableRemoves) ReleaseEntity_Animal(entity);
    for (EntityMovable* entity : entityMovableAdds) ReleaseEntity_Animal(entity);
    entityMovableAdds.clear();
    entityMovableRemoves.clear();
    EntityCrossRoadAnimal::pool().RecoveryAll();
}

void CrossRoadEntityModel::ReleaseEntity_Animal(EntityMovable* entity) {
    const auto funcType = EntityFuncType(entity->entityFuncType);
    // Both queues may hold nothing but animals when a restart is loaded; a car that waits in one
    // ends in Fail.
    if (funcType != EntityFuncType::Animal_LittleGame)
        Fail("没有这种 EntityFuncType {0}", EntityManager::Name(funcType));
    ReleaseEntity(entity);
}

void CrossRoadMoveMovableEntityModule::Tick(int deltaTimeMS) {
    if (!CouldRun()) return;
    CrossRoadModelManager& stage = *CrossRoadModelManager::GetInstance();
    stage.entityModel.Tick(deltaTimeMS);
    FindCollisions(stage);
}

const std::vector<Vector3>& CrossRoadMoveMovableEntityModule::crossRoadList() {
    return CrossRoadModelManager::GetInstance()->roadModel.animalRoadSegment;
}

const Config::crossroadstageCell& CrossRoadMoveMovableEntityModule::cellStage() {
    return CrossRoadModelManager::GetInstance()->cellStage();
}

}
