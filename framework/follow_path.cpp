/*
 * Moves an entity towards one target point at a time. Init stores the walk and picks the first
 * target; once running, each Tick either makes one step or, when the target is reached, spends
 * itself on Arrive, which picks the next target or ends the walk. nextPos is a copy of a point in
 * the list, so GoTo sets index, copy and heading together, and ModifyPath has to shift both the
 * list and the copy.
 */
#include "framework/follow_path.h"

#include "framework/debug_file.h"
#include "framework/math_f.h"
#include "framework/messages.h"

namespace Tessel::BehaviourFloat {

void FollowPath::Init(EntityFloat::EntityMovable* ownerEntity, PathPosList pathPosList,
                      Vector3 orgPos, int nextPosIdx, float speed, bool isLoop) {
    Ref<SceneObject> body = ownerEntity->mainGameObject;
    if (IsRunning())
        Fail("{0}, {1}, {2} FollowPath非法初始化", ownerEntity->entityID, body->Name(), body.ID());
    this->ownerEntity = ownerEntity;
    this->pathPosList = std::move(pathPosList);
    this->orgPos = orgPos;
    this->speed = speed;
    this->isLoop = isLoop;
    isArrivedEnd = false;
    GoTo(nextPosIdx);
    orgRotation = body->Rotation();
}

void FollowPath::Tick(int deltaTimeMS) {
    if (!CouldRun()) return;
    Vector3 position = ownerEntity->position();
    if (Math_F::Approximate3D(position, nextPos, 0.01f) || IsPassed(nextPos)) {
        Arrive();
        return;
    }
    tickDir = Math_F::TwoPositionDir(position, nextPos);
    tickSpeed = speed * float(deltaTimeMS) * 0.001f;
    // The step is cut to the distance left, so that it cannot overshoot: speed 2 and 50 ms give
    // 0.1, but only 0.04 if no more is left.
    tickSpeed = std::min(tickSpeed, (nextPos - position).Length());
    tickMove = tickDir * tickSpeed;
    ownerEntity->position(position + tickMove);
}

void FollowPath::Arrive() {
    DebugFile::GetInstance()->WriteKeyFile(ownerEntity->entityID, "FollowPath.Arrive {0}",
                                           nextPosIdx);
    int last = int(pathPosList->size()) - 1;
    if (nextPosIdx != last) {
        GoTo(nextPosIdx + 1);
        return;
    }
    isArrivedEnd = true;
    if (isLoop) {
        // In a path of a single point last is 0, and the loop stays on that point.
        GoTo(std::min(1, last));
        return;
    }
    // Stopping comes before the message because Init refuses a running follower, and a receiver
    // may want to start the next walk at once.
    Stop();
    MessageArrived::Send(std::static_pointer_cast<FollowPath>(shared_from_this()));
}

void FollowPath::GoTo(int posIdx) {
    nextPosIdx = posIdx;
    nextPos = pathPosList->at(std::size_t(posIdx));
    ownerEntity->LookAt(nextPos);
}

void FollowPath::ModifyPath(Vector3 offset) {
    pathPosList = ShiftPath(pathPosList, offset);
    nextPos = nextPos + offset;
}

void FollowPath::ModifyPath(const OnModifyPath& onModifyPath, Vector3 offset) {
    if (onModifyPath) onModifyPath(*this, offset);
}

}
