/*
 * Reads the walking paths from a sheet and keeps each in both directions under its scene and name.
 * Look-ups go through Find, which takes the scene from the save, so one name can lead to another
 * path after a change of scene. Lists are handed out shared unless GetPath reverses one, so
 * changing a shared list changes the stored path.
 */
#include "game/bath/paths/scene_path_manager.h"

#include "game/core/bath_player_data.h"
#include "game/core/global_data_manager.h"
#include "game/core/ground_points.h"
#include "platform/log.h"
#include "platform/text.h"
#include "tables/sheet.h"

namespace Game::Path::StraightLine {

namespace {

// One row of the sheet; the path's name is not a field but the row's key.
struct PathRow {
    int scene = 0;
    std::vector<float> points;
    FIELDS(scene, points)
};

}

void ScenePathManager::Init() {
    // AddPath refuses names it already has, so a second Init would otherwise log each path as a
    // duplicate.
    paths.Clear();
    AddAllScene();
}

// The sheet is written by tools/layout.py.
void ScenePathManager::AddAllScene() {
    Config::Sheet sheet("bath/scene_path");
    for (int i = 0; i < sheet.RowCount(); ++i) {
        PathRow row;
        sheet.ReadRow(i, row);
        AddPath(row.scene, sheet.Key(i), GroundPoints(row.points));
    }
}

void ScenePathManager::AddPath(int sceneID, const std::string& pathName,
                               std::vector<Vector3> path) {
    auto& scenePaths = paths[sceneID];
    if (scenePaths.Contains(pathName)) {
        Log::Error(Format("路径重复 {0}", pathName));
        return;
    }
    // The reversed copy has to be made first, because the next line moves the points out of path.
    auto back = std::make_shared<std::vector<Vector3>>(path.rbegin(), path.rend());
    auto there = std::make_shared<std::vector<Vector3>>(std::move(path));
    scenePaths.Add(pathName, {std::move(there), std::move(back)});
}

PathPosList ScenePathManager::GetPath(std::string_view pathName, bool reverse) const {
    const Way* way = Find(pathName);
    if (!way) return nullptr;
    return reverse ? std::make_shared<std::vector<Vector3>>(*way->back) : way->there;
}

PathPosList ScenePathManager::GetPathBack(std::string_view pathName) const {
    const Way* way = Find(pathName);
    return way ? way->back : nullptr;
}

bool ScenePathManager::GetPathFirstPos(std::string_view pathName, Vector3& pos) const {
    const Way* way = Find(pathName);
    // A path without points counts as none, since front() must not be called on an empty vector.
    if (!way || way->there->empty()) return false;
    pos = way->there->front();
    return true;
}

bool ScenePathManager::GetPathLastPos(std::string_view pathName, Vector3& pos) const {
    const Way* way = Find(pathName);
    if (!way || way->there->empty()) return false;
    pos = way->there->back();
    return true;
}

const GlobalData::BathPlayerData& ScenePathManager::playerData() const {
    return *Hub().bathPlayerData;
}

const ScenePathManager::Way* ScenePathManager::Find(std::string_view pathName) const {
    const auto* scenePaths = paths.Find(playerData().sceneID);
    return scenePaths ? scenePaths->Find(pathName) : nullptr;
}

}
