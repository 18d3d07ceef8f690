#pragma once

#include "platform/vector.h"

#include <vector>

namespace Game {

// Points on the ground, which a sheet gives as x and z in turn.
std::vector<Vector3> GroundPoints(const std::vector<float>& coordinates);

}
