/*
 * Gives entities an ID and a figure, ticks those that are due and returns them to the pool of
 * their class. GenEntityGameObject only makes an entity; it joins the ticked ones when it is
 * queued through AddToEntityMovables and the next Tick takes it over. Both joining and leaving go
 * through queues, so the list does not change while Tick walks it. entityMovables and wakeMS run
 * in parallel, one place for each entity, and must grow and shrink together.
 */
#include "game/core/entity_manager.h"

#include "game/core/logic_table_resource.h"
#include "game/core/pool_manager.h"

#include <algorithm>
#include <limits>
#include <unordered_set>

using Game::EntityFuncType;
using Game::MiniGame::PoolManager;

std::string EntityManager::Name(EntityFuncType funcType) {
    switch (funcType) {
// One word gives both the case and its text, so the two cannot drift apart. A role without a line
// here is named by its number.
#define NAME(type) \
    case EntityFuncType::type: return #type;
        NAME(VisitorCar_EnterZoo)
        NAME(VisitorCar_LeaveZoo)
        NAME(Car_LittleGame)
        NAME(Shuttle)
        NAME(Ship)
        NAME(GroundParkingCar)
        NAME(Train)
        NAME(CrossRoadCar)
        NAME(Visitor_From_Car)
        NAME(Visitor_From_Ship)
        NAME(Visitor_From_GroundParking)
        NAME(Bather_Normal)
        NAME(Animal_Wander)
        NAME(Animal_LittleGame)
        NAME(Building_Zoo)
        NAME(Building_LittleGame)
#undef NAME
    }
    return std::to_string(int(funcType));
}

int EntityManager::GetNewEntityID() {
    // Starting again at 0 avoids a signed overflow. From then on new IDs can be lower than those
    // of living entities, which PlaceOf has to cope with.
    if (s_entityID == std::numeric_limits<int>::max()) s_entityID = 0;
    return s_entityID++;
}

EntityManager::EntityMovable* EntityManager::GenEntityGameObject(int entityResType,
                                                                 EntityFuncType entityFuncType) {
    // For an unknown role operator[] inserts an empty EntityClass, whose null New is caught in the
    // next line.
    const EntityClass& entityClass = classes[int(entityFuncType)];
    if (!entityClass.New) Fail("没有这种 EntityFuncType {0}", Name(entityFuncType));
    EntityMovable* entity = entityClass.New();
    entity->entityFuncType = int(entityFuncType);
    entity->entityID = GetNewEntityID();
    // The cheap case: the entity comes from its pool with the right figure still on it.
    if (entity->mainGameObject && entity->entityResType == entityResType) return entity;

    auto* pools = PoolManager::GetInstance();
    if (entity->mainGameObject) {
        // The old figure goes back to the pool of the old resource, so this must happen before
        // entityResType is overwritten.
        Tessel::GameObjectPool* pool = pools->IsBelongGameObjectPool(entity->entityResType);
        if (!pool) Fail("异常,找不到回收的GameObjectPool {0}", entity->entityResType);
        pool->Delete(entity->mainGameObject);
    }
    entity->entityResType = entityResType;
    entity->mainGameObject = pools->GetGameObjectPool(entityResType).New();
    entity->ClearCatchTrans();
    return entity;
}

EntityManager::EntityMovable* EntityManager::GetRandomEntity(Game::ResType resType,
                                                             EntityFuncType entityFuncType) {
    return GenEntityGameObject(PoolManager::GetRandomResource(resType).key, entityFuncType);
}

EntityManager::EntityMovable* EntityManager::GetEntityMovable(int entityID) const {
    std::ptrdiff_t place = PlaceOf(entityID);
    return place < 0 ? nullptr : entityMovables[std::size_t(place)].second;
}

// IDs rise, and hardly ever does an entity come later than one with a higher ID.
std::ptrdiff_t EntityManager::PlaceOf(int entityID) const {
    auto begin = entityMovables.begin(), end = entityMovables.end();
    auto isBefore = [](const auto& entry, int id) { return entry.first < id; };
    auto found = std::lower_bound(begin, end, entityID, isBefore);
    auto isIt = [entityID](const auto& entry) { return entry.first == entityID; };
    // Out of order, the binary search can miss: among 5, 9, 7 it stops at 9 when asked for 7, and
    // the full walk then finds place 2. An ID that is not there costs that walk as well.
    if (found == end || !isIt(*found)) found = std::find_if(begin, end, isIt);
    return found == end ? -1 : found - begin;
}

EntityManager::EntityMovable* EntityManager::Wake(int entityID) {
    if (std::ptrdiff_t place = PlaceOf(entityID); place >= 0) {
        // Zero is never later than nowMS, so the entity is due when the loop in Tick next reaches
        // it. Waking itself within its own Tick has no effect, as RestMS sets the time right
        // afterwards.
        wakeMS[std::size_t(place)] = 0;
        return entityMovables[std::size_t(place)].second;
    }
    for (EntityMovable* newcomer : entityMovableAdds)
        if (newcomer->entityID == entityID) return newcomer;
    return nullptr;
}

void EntityManager::Tick(int deltaTimeMS) {
    // While it may not run, nowMS stands still too, so resting entities do not come due.
    if (!CouldRun()) return;
    nowMS += deltaTimeMS;
    for (EntityMovable* entity : entityMovableAdds)
        entityMovables.emplace_back(entity->entityID, entity);
    entityMovableAdds.clear();
    // New places are filled with 0, which makes newcomers due at once.
    wakeMS.resize(entityMovables.size());
    for (std::size_t i = 0; i < wakeMS.size(); ++i) {
        if (wakeMS[i] > nowMS) continue;
        EntityMovable* entity = entityMovables[i].second;
        entity->Tick(deltaTimeMS);
        // At nowMS 1000 a rest of 500 skips all passes before 1500. The entity's next Tick still
        // gets the length of that one pass only.
        wakeMS[i] = nowMS + entity->RestMS();
    }
    for (EntityMovable* entity : entityMovableRemoves) {
        // Look up the place before GiveBack, for in the pool the entity may be reused under
        // another ID.
        if (std::ptrdiff_t place = PlaceOf(entity->entityID); place >= 0) {
            wakeMS.erase(wakeMS.begin() + place);
            entityMovables.erase(entityMovables.begin() + place);
        }
        GiveBack(entity);
    }
    entityMovableRemoves.clear();
}

void EntityManager::Release() {
    // One that waits for its removal is still ticked, too: each is released once.
    std::unordered_set<EntityMovable*> released;
    // A second release would destroy the same figure again and put the entity into its pool twice.
    // Do not call this from an entity's Tick, as it empties the vectors being walked there.
    auto releaseOnce = [&](EntityMovable* entity) {
        if (released.insert(entity).second) Release(entity);
    };
    for (const auto& [entityID, entity] : entityMovables) releaseOnce(entity);
    for (EntityMovable* entity : entityMovableAdds) releaseOnce(entity);
    for (EntityMovable* entity : entityMovableRemoves) releaseOnce(entity);
    entityMovables.clear();
    wakeMS.clear();
    entityMovableAdds.clear();
    entityMovableRemoves.clear();
}

void EntityManager::Release(EntityMovable* entity) {
    // Unlike a leaver in Tick, which goes to the pool with its figure, this one loses it. The
    // lists are not touched here.
    SceneObject::Destroy(entity->mainGameObject);
    GiveBack(entity);
}

void EntityManager::GiveBack(EntityMovable* entity) {
    // Delete casts to the class registered for this role, so entityFuncType must stay as
    // GenEntityGameObject set it.
    const EntityClass& entityClass = classes[entity->entityFuncType];
    if (!entityClass.Delete)
        Fail("没有这种 EntityFuncType {0}", Name(EntityFuncType(entity->entityFuncType)));
    entityClass.Delete(entity);
}
