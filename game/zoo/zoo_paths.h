#pragma once

#include "platform/vector.h"

#include <string>
#include <vector>

namespace Game {

// A named way of the zoo: for visitors, animals, cars, ships or shuttles.
struct ZooPath {
    std::string name;
    std::vector<Vector3> points;
};

// All of them, as tools/zoo_layout.py wrote them. Whoever starts the zoo adds them once to the table
// of ways.
std::vector<ZooPath> ReadZooPaths();

}
