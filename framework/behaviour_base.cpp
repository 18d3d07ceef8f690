/*
 * Moves a path by copying its points first, so whoever shares the original is undisturbed.
 */
#include "framework/behaviour_base.h"

namespace Tessel::BehaviourFloat {

PathPosList ShiftPath(const PathPosList& pathPosList, Vector3 offset) {
    auto shifted = std::make_shared<std::vector<Vector3>>(*pathPosList);
    for (Vector3& point : *shifted) point = point + offset;
    return shifted;
}

}
