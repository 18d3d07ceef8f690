/*
 * Moves its owner along a curve through given points, hopping as animals do, and reports each
 * point it reaches.
 */
#include "game/crossroad/run_through_points.h"

#include "game/crossroad/entity_crossroad_animal.h"

#include <algorithm>

namespace CrossRoadGame {

void RunThroughPoints::Start(std::vector<Vector3> points, float speed, Reached reached) {
    this->points = std::move(points);
    this->speed = speed;
    this->reached = std::move(reached);
    // The first point is only where the run begins, so the first one reported is number 1. With
    // fewer than two points nothing moves.
    next = 1;
    share = 0;
}

// A curve through all points, whose direction at each is that from the one before to the one
// behind.
Vector3 RunThroughPoints::PlaceAt(float t) const {
    // Past the end the last point stands in for the missing one behind it.
    auto at = [this](std::size_t i) { return points[std::min(i, points.size() - 1)]; };
    const Vector3 from = at(next - 1), to = at(next);
    const Vector3 before = next > 1 ? at(next - 2) : from, behind = at(next + 1);
    const Vector3 away = (to - before) * 0.5f, in = (behind - from) * 0.5f;
    const float t2 = t * t, t3 = t2 * t;
    return from * (2 * t3 - 3 * t2 + 1) + away * (t3 - 2 * t2 + t) + to * (3 * t2 - 2 * t3) +
           in * (t3 - t2);
}

void RunThroughPoints::OnUpdate(float seconds) {
    if (next >= points.size()) return;
    // The lower bound keeps two equal points from causing a division by zero.
    const float length = std::max((points[next] - points[next - 1]).Length(), 0.01f);
    share = std::min(share + speed * seconds / length, 1.0f);
    Vector3 place = PlaceAt(share);
    // Looks at its own height, so it doesn't tilt, and before the move, while the new place still
    // lies ahead.
    Owner().LookAt({place.x, Owner().Position().y, place.z});
    if (share < 1) place.y += EntityCrossRoadAnimal::StepHeight(0);
    Owner().SetPosition(place);
    if (share < 1) return;
    share = 0;
    reached(next++);
}

}
