/*
 * Pairs up a flat list of numbers into points at height 0.
 */
#include "game/core/ground_points.h"

namespace Game {

std::vector<Vector3> GroundPoints(const std::vector<float>& coordinates) {
    std::vector<Vector3> points;
    points.reserve(coordinates.size() / 2);
    // An unpaired last number is dropped: five numbers give two points.
    for (std::size_t i = 1; i < coordinates.size(); i += 2)
        points.push_back({coordinates[i - 1], 0, coordinates[i]});
    return points;
}

}
