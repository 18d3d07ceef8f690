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

// All of them, as tools/zoo_layout.py wrote them, or those of another sheet.
std::vector<ZooPath> ReadZooPaths(const std::string& sheetPath = "zoo/zoo_path");
// Adds them to the table of paths, once in a run; for whoever starts the zoo.
void AddZooPaths();

}
