#pragma once

#include "framework/follow_path.h"
#include "framework/fsm_machine.h"
#include "framework/messages.h"

namespace Game {

class FSMMachineShip;

enum ShipState : int { Goto = 0, Goback = 1 };

// Not in use: nothing sends for a ship.
//
// Brings a load of visitors to the zoo, lets them off one by one and goes back empty. Scenes
// without a shore have a train, which does the same.
class EntityShip : public Tessel::EntityFloat::EntityMovable {
public:
    static Tessel::ObjectPool<EntityShip>& pool();

    EntityShip();
    ~EntityShip() override;

    // Sends for a ship with so many visitors, at least one.
    static void GetoffVisitor(int maxSpawnVisitorNum);

    void OnDeathToPool() override;
    void OnRecovery() override;
    void Active() override;
    void Deactive() override;
    void Tick(int deltaTimeMS) override;
    void Travel(Tessel::BehaviourFloat::PathPosList way);  // from where it is

    std::shared_ptr<Tessel::BehaviourFloat::FollowPath> followPath;
    std::unique_ptr<FSMMachineShip> fsmMachine;
    int maxSpawnVisitorNum = 0;
    int visitorGetOffInterval = 0;  // ms
};

class FSMMachineShip : public Tessel::FSMMachine {
public:
    explicit FSMMachineShip(EntityShip* ownerEntity) : ownerEntity(ownerEntity) {}
    void Release() override;

    EntityShip* ownerEntity;
};

}
