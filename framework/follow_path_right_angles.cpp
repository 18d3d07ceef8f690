/*
 * Alternates between two modes: Follow drives straight to a target, and TickTurn carries the
 * vehicle round an arc. The countdown turnCD decides between them: Follow starts it at the
 * beginning of an arc and then holds still until TickTurn has stopped it and moved idxCtr to the
 * next corner. Both Init overloads call Begin, which resets this state, and then TakeCorners,
 * which fetches the corner list and sets the first heading. The corner list, not the path, steers
 * the drive until the last corner is behind it.
 */
#include "framework/follow_path_right_angles.h"

#include "framework/math_f.h"
#include "framework/messages.h"

namespace Tessel::BehaviourFloat {

// Turns a vector about the vertical axis.
static Vector3 TurnLevel(Vector3 v, float degrees) {
    // A positive angle turns +z towards +x, as turnSign counts it: (0, 0, 1) turned by 90 degrees
    // becomes (1, 0, 0).
    float angle = Math_F::AngleToRadian(degrees);
    float c = std::cos(angle), s = std::sin(angle);
    return {v.x * c + v.z * s, v.y, -v.x * s + v.z * c};
}

void FollowPathRightAngles::Init(EntityFloat::EntityMovable* ownerEntity,
                                 const std::string& pathName, PathPosList pathPosList,
                                 Vector3 orgPos, int nextPosIdx, float speed) {
    // Begin has to come first, because the lambda below builds the corners from the path that
    // Begin stores.
    Begin(ownerEntity, std::move(pathPosList), orgPos, nextPosIdx, speed);
    this->pathName = pathName;
    TakeCorners(ctrListOfPath(
        pathName, [this] { return GenControllNodeList(*this->pathPosList, turnOffset); }));
}

void FollowPathRightAngles::Init(EntityFloat::EntityMovable* ownerEntity, int groupID, int idx,
                                 PathPosList pathPosList, Vector3 orgPos, int nextPosIdx,
                                 float speed) {
    Begin(ownerEntity, std::move(pathPosList), orgPos, nextPosIdx, speed);
    this->groupID = groupID;
    this->idx = idx;
    TakeCorners(ctrListOfSpace(
        groupID, idx, [this] { return GenControllNodeList(*this->pathPosList, turnOffset); }));
}

void FollowPathRightAngles::Begin(EntityFloat::EntityMovable* ownerEntity, PathPosList pathPosList,
                                  Vector3 orgPos, int nextPosIdx, float speed) {
    Ref<SceneObject> body = ownerEntity->mainGameObject;
    if (IsRunning())
        Fail("{0} {1} FollowPathRightAngles非法初始化", ownerEntity->entityID, body.ID());
    this->ownerEntity = ownerEntity;
    this->pathPosList = std::move(pathPosList);
    this->orgPos = orgPos;
    this->nextPosIdx = nextPosIdx;
    // From here on the speed is in units per ms: 10 units per second become 0.01.
    this->speed = speed * 0.001f;
    nextPos = this->pathPosList->at(std::size_t(nextPosIdx));
    orgRotation = body->Rotation();
    isArrivedEnd = false;
    idxCtr = 0;
    // Follow does nothing while this countdown runs or has time left, so both must be cleared for
    // the new drive to move.
    turnCD.Stop();
    turnCD.ResetOrg(0);  // the last drive may have been stopped on an arc
    turnCDVal = Math_F::FloatToInt(cornerAngle / CalcTurnSpeed(this->speed));
}

void FollowPathRightAngles::TakeCorners(CtrList corners) {
    ctrList = std::move(corners);
    isForward = true;
    ownerEntity->LookAt(StraightTarget());
}

Vector3 FollowPathRightAngles::StraightTarget() const {
    return HasCorner() ? (*ctrList)[std::size_t(idxCtr)].backPos : pathPosList->back();
}

void FollowPathRightAngles::Tick(int deltaTimeMS) {
    if (!CouldRun()) return;
    // Follow goes first, so an arc begins in the same tick in which its corner is reached.
    Follow(deltaTimeMS);
    TickTurn(deltaTimeMS);
}

void FollowPathRightAngles::Release() {
    pathPosList = nullptr;
    ctrList = nullptr;
}

// Looks at the point in the vehicle's own space, where z is the way it faces. Driving forward, a
// target is passed once it is level or behind; driving backwards the target starts out behind, so
// it is passed once it lies in front.
bool FollowPathRightAngles::IsPassed(Vector3 pos) {
    float depth = ownerEntity->InverseTransformPoint(pos).z;
    return isForward ? depth <= 0 : depth > 0;
}

bool FollowPathRightAngles::IsArrivedTarget(Vector3 target) {
    return Math_F::Approximate3D(ownerEntity->position(), target, 0.01f) || IsPassed(target);
}

void FollowPathRightAngles::Follow(int deltaTimeMS) {
    if (turnCD.IsRunning() || turnCD.cd > 0) return;
    Vector3 target = StraightTarget();
    if (!IsArrivedTarget(target)) {
        UnArrived(deltaTimeMS, target);
    } else if (HasCorner()) {
        turnCD.ResetOrg(turnCDVal);
        turnCD.Run();
    } else {
        WhenArrivedEndPos();
        isArrivedEnd = true;
    }
}

void FollowPathRightAngles::UnArrived(int deltaTimeMS, Vector3 target) {
    Vector3 position = ownerEntity->position();
    tickDir = Math_F::TwoPositionDir(position, target);
    tickSpeed = speed * float(deltaTimeMS);
    // The step is not cut to the distance left. A target that is overshot counts as passed in the
    // next tick, and the arc then places the vehicle from the corner's own points.
    tickMove = tickDir * tickSpeed;
    ownerEntity->position(position + tickMove);
}

void FollowPathRightAngles::TickTurn(int deltaTimeMS) {
    if (!turnCD.IsRunning() || turnCD.cd < 1) return;
    turnCD.Tick(deltaTimeMS);
    const RightAnglesControllNode& node = (*ctrList)[std::size_t(idxCtr)];
    // With 10 ms left and a tick of 16 ms, cd ends at -6 and used is 10, so the heading does not
    // turn beyond the arc.
    int used = deltaTimeMS + std::min(0, turnCD.cd);  // the part of this tick on the arc
    float perMS = turnSpeed * float(node.turnSign);
    ownerEntity->Rotate({0, perMS * float(used), 0}, true);
    if (turnCD.cd > 0) {
        // The position is worked out anew from the whole time spent on the arc, so rounding does
        // not add up over the ticks. At 0.2 degrees per ms, 16 ms after the start, it is backPos
        // turned by 3.2 degrees about the centre.
        float turned = perMS * float(turnCD.org - turnCD.cd);
        ownerEntity->position(node.turnOrg + TurnLevel(node.backPos - node.turnOrg, turned));
        return;
    }
    turnCD.Stop();
    // turnCDVal is cut to whole ms, so the arc may end slightly short; setting the end point and
    // facing the next target take that error out.
    ownerEntity->position(node.forwardPos);
    ++idxCtr;
    if (!HasCorner()) return;  // it keeps the heading that the arc gave it
    ownerEntity->LookAt(StraightTarget());
    // LookAt turned the front to the target, but a vehicle that drives backwards must show it its
    // rear.
    if (!isForward) ownerEntity->Rotate({0, 180, 0}, true);
}

void FollowPathRightAngles::WhenArrivedEndPos() {
    MessageArrivedEx::Send(TesselBuildinMessage::ArrivedRightAngle, shared_from_this());
    Stop();
}

// Works out one arc for each inner point. For (0, 0, 0), (0, 0, 10), (10, 0, 10) and a radius of 3
// the arc begins at (0, 0, 7), ends at (3, 0, 10) and has its centre at (3, 0, 7), with turnSign
// 1. Two corners must lie at least two radii apart, or their arcs overlap.
FollowPathRightAngles::CtrList FollowPathRightAngles::GenControllNodeList(
    const std::vector<Vector3>& pathPosList, float turnOrgOffset) {
    auto nodes = std::make_shared<std::vector<RightAnglesControllNode>>();
    // Written as c + 1 < size because size - 1 would wrap round for an empty path; fewer than
    // three points give no corners.
    for (std::size_t c = 1; c + 1 < pathPosList.size(); ++c) {
        Vector3 dirIn = Math_F::TwoPositionDir(pathPosList[c - 1], pathPosList[c]);
        Vector3 dirOut = Math_F::TwoPositionDir(pathPosList[c], pathPosList[c + 1]);
        RightAnglesControllNode& node = nodes->emplace_back();
        node.forwardPos = pathPosList[c] + dirOut * turnOrgOffset;
        node.backPos = pathPosList[c] - dirIn * turnOrgOffset;
        node.turnSign = Cross(dirOut, dirIn).y > 0 ? -1 : 1;
        node.turnOrg = node.backPos +
                       TurnLevel(dirIn, Const::RightAngles * float(node.turnSign)) * turnOrgOffset;
    }
    return nodes;
}

// Solves the triangle of two radii and a chord for the angle at the centre, and also stores it in
// turnSpeed. With a radius of 3 and 0.01 units per ms that is about 0.19 degrees per ms, so a
// corner takes about 470 ms. The speed must not exceed twice the radius per ms, the longest chord
// there is.
float FollowPathRightAngles::CalcTurnSpeed(float speed) {
    // On an arc it covers a chord as long as its way on a straight.
    float twice = (turnOffset + turnOffset) * turnOffset;
    return turnSpeed = Math_F::RadianToAngle(std::acos((twice - speed * speed) / twice));
}

void FollowPathRightAngles::TurnTo(Vector3 target) {
    Vector3 forward = ownerEntity->forward();
    Vector3 direction = Math_F::TwoPositionDir(ownerEntity->position(), target);
    // atan2 gives the angle with its sign, from -180 to 180 degrees, so the vehicle turns the
    // shorter way.
    float angle = std::atan2(Cross(forward, direction).y, Dot(forward, direction));
    ownerEntity->Rotate({0, Math_F::RadianToAngle(angle), 0}, true);
}

// The straight drive aims at corners until the last one is done, so by itself this moves only the
// final target. The corner list may be shared and is const; an owner that wants it moved has to
// put another list in its place.
void FollowPathRightAngles::ModifyPath(Vector3 offset) {
    pathPosList = ShiftPath(pathPosList, offset);
    nextPos = nextPos + offset;
}

void FollowPathRightAngles::ModifyPath(const OnModifyPath& onModifyPath, Vector3 offset) {
    if (onModifyPath) onModifyPath(*this, offset);
}

}
