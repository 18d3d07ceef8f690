/*
 * Keeps named ways as pairs of point lists, one for each direction, and hands them out as shared
 * pointers. AddAllPath reads them and AddPath builds each pair, so lookups in either direction
 * need no further work. CalcPathManager keeps the corner lists that belong to path names; its Init
 * installs the hook through which vehicles get them, and a list is worked out when its name is
 * first asked for.
 */
#include "game/zoo/path_manager.h"

#include "game/zoo/ground_parking_paths.h"
#include "game/zoo/zoo_paths.h"
#include "platform/text.h"

namespace Game::Path::StraightLine {

void PathManager::Init() {
    AddAllPath();
    CalcPathManager::GetInstance();
}

void PathManager::AddAllPath() {
    for (ZooPath& path : ReadZooPaths("zoo/straight_line_path"))
        AddPath(path.name, std::move(path.points));
}

void PathManager::AddPath(const std::string& pathName, std::vector<Vector3> path) {
    // The reversed copy has to be made before the points are moved into the other list; afterwards
    // path no longer holds them.
    auto back = std::make_shared<std::vector<Vector3>>(path.rbegin(), path.rend());
    auto there = std::make_shared<std::vector<Vector3>>(std::move(path));
    paths.Add(pathName, {std::move(there), std::move(back)});
}

PathPosList PathManager::GetPath(std::string_view pathName, bool reverse) const {
    const Way* way = paths.Find(pathName);
    if (!way) return nullptr;
    // Forward, the caller gets the shared list, and a change to it reaches everybody who holds it.
    // Reversed, it gets a fresh copy that it may change freely.
    return reverse ? std::make_shared<std::vector<Vector3>>(*way->back) : way->there;
}

PathPosList PathManager::GetPathBack(std::string_view pathName) const {
    const Way* way = paths.Find(pathName);
    return way ? way->back : nullptr;
}

PathPosList PathManager::NeedPath(std::string_view pathName, bool back) const {
    PathPosList path = back ? GetPathBack(pathName) : GetPath(pathName, false);
    // An empty list counts as missing, so callers may use the first and last point without a
    // check.
    if (!path || path->empty()) Fail("路 {0} 数据异常", pathName);
    return path;
}

// Treats an empty list like an unknown name, which lets the callers use front() and back(). The
// pointer leads into the stored list and doesn't keep it alive.
const std::vector<Vector3>* PathManager::FindPoints(std::string_view pathName) const {
    const Way* way = paths.Find(pathName);
    return way && !way->there->empty() ? way->there.get() : nullptr;
}

bool PathManager::GetPathFirstPos(std::string_view pathName, Vector3& pos) const {
    const auto* points = FindPoints(pathName);
    if (points) pos = points->front();
    return points;
}

bool PathManager::GetPathLastPos(std::string_view pathName, Vector3& pos) const {
    const auto* points = FindPoints(pathName);
    if (points) pos = points->back();
    return points;
}

void CalcPathManager::Init() {
    Tessel::BehaviourFloat::FollowPathRightAngles::ctrListOfPath = [](const std::string& pathName,
                                                                      const auto& make) {
        CalcPathManager& known = *GetInstance();
        // make() runs only when the name has no list yet. The check is also needed because adding
        // a name twice is an error.
        if (!known.GetRac(pathName)) known.AddRac(pathName, make());
        return known.GetRac(pathName);
    };
}

// Dormant: not used by the zoo as it is.

bool PathManager::ModifyPath(std::string_view pathName, Vector3 offset) {
    // Unknown names end here, so At() below finds its entry.
    if (!FindPoints(pathName)) return false;
    const Way& way = paths.At(pathName);
    // The way back has points of its own, so both lists must move or the two directions would
    // drift apart. Only the pointers are copied here; the points changed are those that all
    // holders share.
    for (const auto& points : {way.there, way.back})
        for (Vector3& point : *points) point = point + offset;
    return true;
}

PathPosList CalcPathManager::GenInGroundParkingSpacePath(int groupID, int idx, float roadOffset,
                                                         float psHeight, float psOffset,
                                                         int psDir) {
    return GroundParingSpacePathManager::GenInPath(groupID, idx, roadOffset, psHeight, psOffset,
                                                   psDir);
}

PathPosList CalcPathManager::GenInGroundParkingSpacePath(const std::vector<Vector3>& basePath,
                                                         const std::vector<Vector3>& baseLine,
                                                         int groupID, int idx, float roadOffset,
                                                         float psHeight, float psOffset,
                                                         int psDir) {
    return GroundParingSpacePathManager::GenInPath(basePath, baseLine, groupID, idx, roadOffset,
                                                   psHeight, psOffset, psDir);
}

}
