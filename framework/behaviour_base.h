#pragma once

#include "framework/entity.h"
#include "framework/tick_base.h"

#include <memory>
#include <vector>

namespace Tessel::BehaviourFloat {

// The points of a path. Path tables and followers share them, so they never change: whoever wants
// them elsewhere makes a list of its own.
using PathPosList = std::shared_ptr<const std::vector<Vector3>>;
PathPosList ShiftPath(const PathPosList& pathPosList, Vector3 offset);

// A movement of an entity. Arrival messages point to it, so it is held by std::shared_ptr.
class BehaviourBase : public TickBase, public std::enable_shared_from_this<BehaviourBase> {
public:
    virtual void Release() {}
    // Whether a point lies at or behind the entity's back.
    virtual bool IsPassed(Vector3 pos) { return ownerEntity->InverseTransformPoint(pos).z <= 0; }

    EntityFloat::EntityMovable* ownerEntity = nullptr;
    Vector3 orgPos;
    float speed = 0;      // units per second; of vehicles on right-angled paths per ms
    float tickSpeed = 0;  // length of the last step
    Vector3 tarPos;
    Vector3 tickDir;  // direction of the last step
    Vector3 tickMove;
};

enum class SpeedMode { Uniform, Up, Down };

}
