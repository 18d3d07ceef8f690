#pragma once

#include "framework/follow_path_right_angles.h"
#include "framework/simple_animation.h"

namespace Game {

class FollowPathSuperMarketSimply;

// A car on a named road: to the car park out of sight, or from there home. The parking centre hears
// of its arrival and takes it away.
class EntityVisitorCar : public Tessel::EntityFloat::EntityMovable {
public:
    static Tessel::ObjectPool<EntityVisitorCar>& pool();

    void OnDeathToPool() override;
    void OnRecovery() override;
    void Active() override;
    void Deactive() override;
    void Tick(int deltaTimeMS) override;
    void TickAnim();  // its wheels turn while it drives

    std::shared_ptr<Tessel::BehaviourFloat::FollowPathRightAngles> followPath;
    std::unique_ptr<Tessel::SimpleAnimation> anim;
};

// A car that parks on the ground, in a space of its own. Its driver walks to the zoo; whoever comes
// back to the space drives it home.
class EntityGroundParkingCar : public Tessel::EntityFloat::EntityMovable {
public:
    static Tessel::ObjectPool<EntityGroundParkingCar>& pool();

    void OnDeathToPool() override;
    void OnRecovery() override;
    void Active() override;
    void Deactive() override;
    void Tick(int deltaTimeMS) override;
    int RestMS() override;  // a parked car waits until it is called
    void TickAnim();

    std::shared_ptr<FollowPathSuperMarketSimply> followPath;
    std::unique_ptr<Tessel::SimpleAnimation> anim;
    int groundParkingGroupID = 0;
    int groundParkingIdx = 0;
};

}
