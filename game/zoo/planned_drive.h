#pragma once

#include "framework/follow_path_right_angles.h"
#include "platform/scene.h"

#include <cstdint>

namespace Game {

// Drives a car. On a straight it works out when the car will be at its end instead of moving it
// frame by frame; only round corners the car is ticked.
class PlannedDrive : public Tessel::BehaviourFloat::FollowPathRightAngles, public MovingPlace {
public:
    void Stop() override;  // the car stays where it is
    void UnArrived(int deltaTimeMS, Vector3 target) override;
    void TickTurn(int deltaTimeMS) override;
    Vector3 Place() const override;

    virtual int RestMS();  // until there is something to do

private:
    bool isOnStraight = false;
    Vector3 straightEnd;
    Vector3 perMS;
    std::int64_t endMS = 0;
};

}
