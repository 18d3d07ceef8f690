#pragma once

#include "framework/singleton.h"
#include "framework/tick_base.h"
#include "game/core/game_types.h"
#include "platform/ordered_map.h"

#include <vector>

namespace Tessel::EntityFloat {
class EntityMovable;
}

// Makes, ticks and recycles everything that moves: bathers, and in the other modes visitors,
// animals and cars. Entities may come and go while the others are ticked: a newcomer ticks from the
// next tick on, a leaver until the end of this one.
//
// An entity that waits in the pool of its class keeps its figure for its next life.
class EntityManager : public Tessel::Common::Singleton<EntityManager>, public Tessel::TickBase {
public:
    void Init() override { Run(); }

    static int GetNewEntityID();
    // An entity with its figure: of one resource, or of a random one of a type.
    Tessel::EntityFloat::EntityMovable* GenEntityGameObject(int entityResType,
                                                            Game::EntityFuncType entityFuncType);
    Tessel::EntityFloat::EntityMovable* GetRandomEntity(Game::ResType resType,
                                                        Game::EntityFuncType entityFuncType);

    void AddToEntityMovables(Tessel::EntityFloat::EntityMovable* entity);
    void RemoveFromEntityMovables(Tessel::EntityFloat::EntityMovable* entity);  // once in its life
    Tessel::EntityFloat::EntityMovable* GetEntityMovable(int entityID) const;   // ticked, or none
    void Tick(int deltaTimeMS) override;

    // The scene ends: destroys all figures and gives every entity back to its pool.
    void Release();
    void Release(Tessel::EntityFloat::EntityMovable* entity);

private:
    static inline int s_entityID = 0;

    OrderedMap<int, Tessel::EntityFloat::EntityMovable*> entityMovables;
    std::vector<Tessel::EntityFloat::EntityMovable*> entityMovableAdds;
    std::vector<Tessel::EntityFloat::EntityMovable*> entityMovableRemoves;
};
