#pragma once

#include "framework/behaviour_base.h"

#include <functional>

namespace Tessel::BehaviourFloat {

// Walks an entity along a list of points, straight and at an even speed, and faces it to each next
// one. At the last point it stops and sends MessageArrived; a loop goes on with point 1 instead.
// One follower serves all walks of its entity.
class FollowPath : public BehaviourBase {
public:
    using OnModifyPath = std::function<void(FollowPath& followPath, Vector3 offset)>;

    // Prepares a walk; the caller runs it. A follower that walks cannot be given another path.
    void Init(EntityFloat::EntityMovable* ownerEntity, PathPosList pathPosList, Vector3 orgPos,
              int nextPosIdx, float speed, bool isLoop);
    void Tick(int deltaTimeMS) override;
    void Release() override { pathPosList = nullptr; }

    void SetSpeed(float speed) { this->speed = speed; }
    void ResetRoation() { ownerEntity->rotation(orgRotation); }

    // Shifts this walk; others on the same path stay on theirs.
    void ModifyPath(Vector3 offset);
    // Lets the owner shift what it must.
    void ModifyPath(const OnModifyPath& onModifyPath, Vector3 offset);

    PathPosList pathPosList;
    int nextPosIdx = 0;
    Vector3 nextPos;
    bool isArrivedEnd = false;
    bool isLoop = false;
    Quaternion orgRotation;  // when the walk was prepared

protected:
    void TurnTo(Vector3 target) { ownerEntity->LookAt(target); }
    void Arrive();  // at the next point: goes on to the one behind it, or ends the walk
    void GoTo(int posIdx);
};

}
