#pragma once

#include "framework/entity.h"
#include "framework/singleton.h"
#include "framework/tick_base.h"
#include "game/core/game_types.h"

#include <unordered_map>
#include <vector>

// Makes, ticks and recycles everything that moves: bathers, and in the other modes visitors,
// animals and cars. Entities may come and go while the others are ticked: a newcomer ticks from the
// next tick on, a leaver until the end of this one.
//
// An entity that waits in the pool of its class keeps its figure for its next life.
//
// One to whom nothing happens for a while rests: it is not ticked until its time has come or
// somebody wakes it. It goes by the time of all entities instead of the length of ticks.
class EntityManager : public Tessel::Common::Singleton<EntityManager>, public Tessel::TickBase {
public:
    using EntityMovable = Tessel::EntityFloat::EntityMovable;
    using EntityMovables = std::vector<std::pair<int, EntityMovable*>>;  // by ID, as they came

    void Init() override;

    // Says which class plays a role. Its pool is T::pool().
    template <class T>
    void SetEntityClass(Game::EntityFuncType funcType) {
        classes[int(funcType)] = {
            []() -> EntityMovable* { return T::pool().New(); },
            [](EntityMovable* entity) { T::pool().Delete(static_cast<T*>(entity)); }};
    }

    static std::string Name(Game::EntityFuncType funcType);
    static int GetNewEntityID();
    // An entity with its figure: of one resource, or of a random one of a type.
    EntityMovable* GenEntityGameObject(int entityResType, Game::EntityFuncType entityFuncType);
    EntityMovable* GetRandomEntity(Game::ResType resType, Game::EntityFuncType entityFuncType);

    void AddToEntityMovables(EntityMovable* entity) { entityMovableAdds.push_back(entity); }
    void RemoveFromEntityMovables(EntityMovable* entity) {  // once in its life
        entityMovableRemoves.push_back(entity);
    }
    EntityMovable* GetEntityMovable(int entityID) const;  // among the ticked ones, or none
    const EntityMovables& GetEntityMovables() const { return entityMovables; }
    void Tick(int deltaTimeMS) override;

    // Lets an entity tick the next time, and answers it. Newcomers are found, too.
    EntityMovable* Wake(int entityID);
    static std::int64_t NowMS() { return nowMS; }  // time that the entities have lived through

    // The scene ends: destroys all figures and gives every entity back to its pool.
    void Release();
    void Release(EntityMovable* entity);

private:
    struct EntityClass {
        EntityMovable* (*New)() = nullptr;
        void (*Delete)(EntityMovable* entity) = nullptr;
    };
    void GiveBack(EntityMovable* entity);
    std::ptrdiff_t PlaceOf(int entityID) const;  // among the ticked ones, or -1

    static inline int s_entityID = 0;
    static inline std::int64_t nowMS = 0;

    std::unordered_map<int, EntityClass> classes;
    EntityMovables entityMovables;
    std::vector<std::int64_t> wakeMS;  // when each of them ticks next
    std::vector<EntityMovable*> entityMovableAdds;
    std::vector<EntityMovable*> entityMovableRemoves;
};
