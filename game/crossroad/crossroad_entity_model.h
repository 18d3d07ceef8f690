#pragma once

#include "framework/entity.h"
#include "game/core/game_module.h"
#include "platform/ordered_map.h"

#include <vector>

namespace Config {
struct crossroadstageCell;
}

namespace CrossRoadGame {

// Ticks the cars and animals of a stage. Who comes or goes during a tick does so at its edges.
class CrossRoadEntityModel {
public:
    using EntityMovable = Tessel::EntityFloat::EntityMovable;

    void AddToEntityMovables(EntityMovable* entity) { entityMovableAdds.push_back(entity); }
    void RemoveFromEntityMovables(EntityMovable* entity) { entityMovableRemoves.push_back(entity); }
    void Tick(int ms);

    // The stage ends: destroys all figures and gives everybody back to the pool of their class.
    void Release();
    // The same for animals that are about to come or go; the others stay.
    void Release_Load_Restart();

    OrderedMap<int, EntityMovable*> entityMovables;  // by entity ID
    std::vector<EntityMovable*> entityMovableAdds;
    std::vector<EntityMovable*> entityMovableRemoves;

private:
    void BeforeTickMoveables();
    void AfterTickMoveables();
    static void ReleaseEntity(EntityMovable* entity);
    static void ReleaseEntity_Animal(EntityMovable* entity);
};

// The last of the modules: lets everybody move and sees who is hit.
class CrossRoadMoveMovableEntityModule : public Game::GameModule {
public:
    explicit CrossRoadMoveMovableEntityModule(int orderID)
        : GameModule(orderID, Game::ModuleType::Scene) {}

    void Init() override {}
    void Tick(int deltaTimeMS) override;
    void Release() override { Stop(); }

    static const std::vector<Vector3>& crossRoadList();
    static const Config::crossroadstageCell& cellStage();
};

}
