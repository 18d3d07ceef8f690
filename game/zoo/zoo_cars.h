#pragma once

#include "framework/simple_animation.h"
#include "game/zoo/planned_drive.h"

namespace Game {

// A car on its way. Cars are recycled with all that they have.
class ZooCar : public Tessel::EntityFloat::EntityMovable {
public:
    void OnDeathToPool() override;
    void OnRecovery() override;
    void Active() override;
    void Deactive() override;
    void Tick(int deltaTimeMS) override;
    int RestMS() override { return followPath->RestMS(); }
    void TickAnim();  // its wheels turn while it drives

    std::shared_ptr<PlannedDrive> followPath;
    std::unique_ptr<Tessel::SimpleAnimation> anim;
};

// A car on a named road: to the car park out of sight, or from there home. The parking centre hears
// of its arrival and takes it away.
class EntityVisitorCar : public ZooCar {
public:
    static Tessel::ObjectPool<EntityVisitorCar>& pool();
};

// A car that parks on the ground, in a space of its own. Its driver walks to the zoo; whoever comes
// back to the space drives it home.
class EntityGroundParkingCar : public ZooCar {
public:
    static Tessel::ObjectPool<EntityGroundParkingCar>& pool();

    int groundParkingGroupID = 0;
    int groundParkingIdx = 0;
};

}
