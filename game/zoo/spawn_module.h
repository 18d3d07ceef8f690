#pragma once

#include "game/core/game_module.h"
#include "game/zoo/zoo_messages.h"

namespace Game {

class EntityVisitor;

// Lets visitors get out of cars, ships and shuttles, and sends shuttles on their way.
class SpawnModule : public GameModule {
public:
    explicit SpawnModule(int orderID) : GameModule(orderID, ModuleType::Scene) {}
    void Init() override;
    void Release() override;
    void Tick(int) override {}

    // The zoo's old tutorial marks its first visitor and its first car.
    static bool IsTraceBool(bool isBool);
    void TracedCamera(bool isBool);

    bool isRandomSpawn = true;  // else everybody wears the same figure
    bool isTracedVisitor = false;
    bool isTracedCar = false;

private:
    void OnSpawnVisitorFromCar(MessageCenter::SpawnVisitorFromCar& message);
    void OnSpawnVisitorFromGroundParking(MessageCenter::SpawnVisitorFromGroundParking& message);

    template <class Entity>
    Entity& Take(ResType resType, EntityFuncType funcType, int fixedResource) const;
    EntityVisitor& TakeVisitor(EntityFuncType funcType) const;

    // Dormant: not used by the zoo as it is.
    void OnSpawnVisitorFromShip(Tessel::MessageCenter::Message&) {}
    void OnSpawnShuttle(MessageCenter::SpawnShuttle& message);
};

}
