/*
 * Moves entities to and fro along a path, or straight to random points of a circle. The path mover
 * works out its place from the game clock, the start of the pass and its share of the path per
 * second, so Tick, Place and RestMS agree however seldom it is ticked. Init has to come before
 * Run, because it measures the path. At the end of a pass the direction flips and WanderArrived is
 * sent; Run then restarts the clock for the way back.
 */
#include "framework/path_wander.h"

#include "framework/math_f.h"
#include "framework/messages.h"
#include "platform/clock.h"

#include <algorithm>

namespace Tessel::BehaviourFloat {

static constexpr float arrived = 0.001f;  // share of a path around its ends

void PathWander::Init(EntityFloat::EntityMovable* ownerEntity, PathPosList pathPosList, float speed,
                      float) {
    Ref<SceneObject> body = ownerEntity->mainGameObject;
    if (IsRunning())
        Fail("{0}, {1}, {2} PathWander非法初始化", ownerEntity->entityID, body->Name(), body.ID());
    pathData = {std::move(pathPosList), 0, {}};
    InitPath(pathData);
    this->ownerEntity = ownerEntity;
    this->speed = speed;
    // A path of length 20 at speed 5 gives 0.25 per second, so a pass takes 4 seconds. A path
    // without length gets 0.1, which avoids a division by zero.
    normalizedSpeed = pathData.lenTotal > 0 ? speed / pathData.lenTotal : 0.1f;
}

void PathWander::Run() {
    BehaviourBase::Run();
    beginTime = Clock::GameSeconds();
    AnimTo(reverse ? 1 : 0);
    ownerEntity->GetTrans()->SetMovingPlace(this);
}

void PathWander::Stop() {
    // Writes the current place back as the entity's position. This depends on IsRunning, so it
    // precedes the base's Stop.
    if (IsRunning()) ownerEntity->position(ownerEntity->position());
    BehaviourBase::Stop();
}

float PathWander::Share() const {
    const float gone = float(Clock::GameSeconds() - beginTime) * normalizedSpeed;
    return reverse ? 1 - gone : gone;
}

void PathWander::Tick(int) {
    if (!CouldRun()) return;
    const float t = Share();
    if (reverse ? t <= arrived : t - 1 >= arrived) {
        // Place is read before the flip, because Share depends on the direction: 1.2 forwards
        // would turn into -0.2, which clamps to the wrong end of the path.
        ownerEntity->position(Place());
        reverse = !reverse;
        WanderArrived::Send(ownerEntity->entityID);
        return;
    }
    AnimTo(t);
    ownerEntity->GetTrans()->SetMovingPlace(this);
}

Vector3 PathWander::Place() const {
    Vector3 tgtPos, currPos;
    return PathEvaluate(pathData, std::clamp(Share(), 0.0f, 1.0f), tgtPos, currPos);
}

// Aims at the nearest inner corner ahead, or else at the limit where Tick ends the pass. Forwards
// the first share beyond t counts; backwards the loop runs on, so that the last one below t wins.
// Segments of 4, 6 and 10 have corners at 0.2 and 0.5: from 0.3 at 0.25 per second it is about 800
// ms forwards and 400 ms backwards.
int PathWander::RestMS() const {
    const float t = Share();
    float corner = reverse ? arrived : 1 + arrived, distance = 0;
    for (std::size_t i = 1; i + 1 < pathData.segmentLens.size(); ++i) {
        distance += pathData.segmentLens[i];
        const float share = distance / pathData.lenTotal;
        if (reverse ? share < t : share > t) {
            corner = share;
            if (!reverse) break;
        }
    }
    return std::max(0, int(std::abs(corner - t) / normalizedSpeed * 1000));
}

void PathWander::InitPath(PathData& pathData) {
    if (!pathData.vertices || pathData.vertices->empty()) return;
    const std::vector<Vector3>& points = *pathData.vertices;
    pathData.lenTotal = 0;
    // The leading 0 keeps the indices aligned: segmentLens[i] is the way from point i - 1 to point
    // i.
    pathData.segmentLens = {0};
    for (std::size_t i = 1; i < points.size(); ++i) {
        pathData.segmentLens.push_back((points[i] - points[i - 1]).Length());
        pathData.lenTotal += pathData.segmentLens.back();
    }
}

Vector3 PathWander::PathEvaluate(const PathData& pathData, float time, Vector3& tgtPos,
                                 Vector3& currPos) {
    tgtPos = currPos = {};
    if (!pathData.vertices || pathData.vertices->empty()) return {};
    const std::vector<Vector3>& points = *pathData.vertices;
    std::size_t last = points.size() - 1;
    if (last == 0) return tgtPos = currPos = points[0];

    // The segment that holds the distance, or else the end of the last one.
    const std::vector<float>& lens = pathData.segmentLens;
    // With segments of 4, 6 and 10, a time of 0.35 is a distance of 7: the search stops at i = 1
    // with start = 4, and the share is 3 / 6, half way between points 1 and 2. A segment without
    // length is never chosen, so it never divides.
    float distance = pathData.lenTotal * time;
    float start = 0;
    std::size_t i = 0;
    while (i < last && !(distance >= start && distance < start + lens[i + 1])) start += lens[++i];
    float share = i < last ? std::clamp((distance - start) / lens[i + 1], 0.0f, 1.0f) : 1;
    // A distance that no segment holds leaves i at last, and this steps back to the final segment.
    // A negative time ends up there too, which is why Place clamps.
    i = std::min(i, last - 1);
    currPos = points[i];
    tgtPos = points[i + 1];
    return currPos + (tgtPos - currPos) * share;
}

void PathWander::AnimTo(float normalizedTime) {
    Vector3 tgtPos, currPos;
    ownerEntity->position(PathEvaluate(pathData, normalizedTime, tgtPos, currPos));
    ownerEntity->LookAt(reverse ? currPos : tgtPos);
}

void Wander::Init(EntityFloat::EntityMovable* ownerEntity, Vector3 orgPos, float radius,
                  float speed) {
    this->ownerEntity = ownerEntity;
    this->orgPos = orgPos;
    this->radius = radius;
    this->speed = speed;
    tarPos = Math_F::RandomInsideCircle(orgPos, radius);
}

void Wander::Run() {
    BehaviourBase::Run();
    tarPos = Math_F::RandomInsideCircle(orgPos, radius);
    ownerEntity->LookAt(tarPos);
}

void Wander::Tick(int deltaTimeMS) {
    if (!CouldRun()) return;
    Vector3 position = ownerEntity->position();
    // A step can be longer than the 0.01 given here: at speed 2, 16 ms move 0.032. Closeness alone
    // could therefore miss the target.
    if (Math_F::Approximate3D(position, tarPos, 0.01f) || IsPassed(tarPos)) {
        WanderArrived::Send(ownerEntity->entityID);
        return;
    }
    tickDir = Math_F::TwoPositionDir(position, tarPos);
    tickSpeed = speed * float(deltaTimeMS) * 0.001f;
    tickMove = tickDir * tickSpeed;
    ownerEntity->position(position + tickMove);
}

}
