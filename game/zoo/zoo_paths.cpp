#include "game/zoo/zoo_paths.h"

#include "game/core/ground_points.h"
#include "tables/sheet.h"

namespace Game {

namespace {

struct PathRow {
    std::vector<float> points;
    FIELDS(points)
};

}

std::vector<ZooPath> ReadZooPaths() {
    Config::Sheet sheet("zoo/zoo_path");
    std::vector<ZooPath> paths;
    for (int i = 0; i < sheet.RowCount(); ++i) {
        PathRow row;
        sheet.ReadRow(i, row);
        paths.push_back({sheet.Key(i), GroundPoints(row.points)});
    }
    return paths;
}

}
