/*
 * Reads named rows of coordinates from a sheet, turns them into ground points and hands them to
 * the path manager, with the row's key as the path's name.
 */
#include "game/zoo/zoo_paths.h"

#include "game/core/ground_points.h"
#include "game/zoo/path_manager.h"
#include "tables/sheet.h"

namespace Game {

namespace {

struct PathRow {
    std::vector<float> points;
    FIELDS(points)
};

}

std::vector<ZooPath> ReadZooPaths(const std::string& sheetPath) {
    Config::Sheet sheet(sheetPath);
    std::vector<ZooPath> paths;
    for (int i = 0; i < sheet.RowCount(); ++i) {
        PathRow row;
        sheet.ReadRow(i, row);
        paths.push_back({sheet.Key(i), GroundPoints(row.points)});
    }
    return paths;
}

void AddZooPaths() {
    static bool isAdded = false;
    // The flag is set before the sheet is read, so a later call returns at once even if the first
    // did not finish.
    if (std::exchange(isAdded, true)) return;
    for (ZooPath& path : ReadZooPaths())
        Path::StraightLine::PathManager::GetInstance()->AddPath(path.name, std::move(path.points));
}

}
