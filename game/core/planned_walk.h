#pragma once

#include "framework/follow_path.h"
#include "platform/scene.h"

#include <cstdint>

namespace Game {

// Walks an entity. It works out when that will be at the next point instead of moving it frame
// by frame: one on its way costs nothing until it gets there, and walks at the same pace whatever
// the frames. Where it is in between is known whenever somebody looks.
class PlannedWalk final : public Tessel::BehaviourFloat::FollowPath, public MovingPlace {
public:
    void Run() override;
    void Stop() override;
    void Tick(int deltaTimeMS) override;
    void SetSpeed(float speed);
    void Shift(Vector3 offset);  // with all of its path; others on the same path stay on theirs
    Vector3 Place() const override;

    int RestMS();  // until it is at the next point
    bool IsLookingAhead() const;

private:
    // Sets out for the next point, at a time that may have passed already.
    void BeginLeg(Vector3 place, std::int64_t ms);

    Vector3 legBegin;
    Vector3 legPerMS;
    std::int64_t legBeginMS = 0;
    std::int64_t legEndMS = 0;
};

}
