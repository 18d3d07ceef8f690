/*
 * Computes the ways of cars and visitors around the ground parking spaces and keeps them for each
 * space. A space is found by its group, which picks a point on each base line, and by its index,
 * which sets the distance along the lane. Ways are made when first asked for and then shared, so
 * callers must not change the points of a list they receive. Init has to run for the corners of
 * the way in to be shared as well.
 */
#include "game/zoo/ground_parking_paths.h"

#include "game/core/global_data_manager.h"
#include "platform/text.h"
#include "tables/zoo/global.h"

namespace Game::Path::StraightLine {

using Tessel::BehaviourFloat::FollowPathRightAngles;
using Points = std::vector<Vector3>;

namespace {

Vector3 Forward() { return Hub().SceneForward(); }

const Points& BasePath(const std::string& pathName) {
    return *PathManager::GetInstance()->NeedPath(pathName);  // the table keeps it
}

// Base lines have one point a group.
Vector3 PointOfGroup(const std::string& lineName, int groupID) {
    // A group beyond the end of the line throws here, and so does a negative one, which becomes a
    // huge index.
    return BasePath(lineName).at(std::size_t(groupID));
}

// Where a car turns off its lane into the space.
Vector3 LanePoint(int groupID, int idx) {
    // With a first offset of 10 and a spacing of 4, index 0 lies 10 behind the group's point,
    // against the scene's forward direction, and index 2 lies 18 behind it.
    float distance =
        Constants().GroundParkingFristSpaceOffset + Constants().GroundParkingSpace * float(idx);
    return PointOfGroup(Constants().GroundParkingBaseInLine, groupID) - Forward() * distance;
}

// From where it turned off, a car that leaves backs up so far to turn.
Vector3 RoomToTurn() { return Forward() * (Constants().CarRightAnglesRadius + 1); }

PathPosList Path(Points points) { return std::make_shared<Points>(std::move(points)); }

}

void GroundParingSpacePathManager::Init() {
    FollowPathRightAngles::ctrListOfSpace = [](int groupID, int idx, const auto& make) {
        // The reference leads into the stored unit, so the corners made for the first car stay
        // there, and make is not called again for this space.
        CtrList& rac = GetInstance()->GetPathUnit(groupID, idx).inPathRac;
        if (!IsExist(rac)) rac = make();
        return rac;
    };
}

GroundParingSpacePathUnit& GroundParingSpacePathManager::GetPathUnit(int groupID, int idx) {
    // Hands out the stored unit itself, not a copy, so whatever a caller assigns to its ways is
    // there for the next car.
    return pathUnitTowLevelDic[groupID][idx];
}

const PathPosList& GroundParingSpacePathManager::EntryObservePath(int groupID, int idx) {
    // Bound by reference so that the new path lands in the unit. A copy would be made anew at
    // every call.
    PathPosList& path = GetPathUnit(groupID, idx).entryObservePath;
    if (!IsExist(path)) path = GenObservePath(groupID, idx);
    return path;
}

const PathPosList& GroundParingSpacePathManager::VisitorBackPath(int groupID, int idx) {
    PathPosList& path = GetPathUnit(groupID, idx).visitorBackPath;
    if (!IsExist(path)) path = GenVisitorBackPath(groupID, idx);
    return path;
}

PathPosList GroundParingSpacePathManager::GenInPath(int groupID, int idx, float roadOffset,
                                                    float psHeight, float psOffset, int psDir) {
    return GenInPath(BasePath(Constants().GroundParkingBaseInPath),
                     BasePath(Constants().GroundParkingBaseInLine), groupID, idx, roadOffset,
                     psHeight, psOffset, psDir);
}

PathPosList GroundParingSpacePathManager::GenInPath(const Points& basePath, const Points& baseLine,
                                                    int groupID, int idx, float roadOffset,
                                                    float psHeight, float psOffset, int psDir) {
    Vector3 lane = baseLine.at(std::size_t(groupID));
    // The same sum as in LanePoint, but with the caller's measures. The way out fits the way in
    // only if roadOffset and psHeight agree with the constants used there.
    Vector3 turnOff = lane - Forward() * (float(idx) * psHeight + roadOffset);
    // Copied, because the base path belongs to the path table and serves all spaces.
    Points path = basePath;
    // The last leg runs along z, and psDir picks the side: with -1 and an offset of 6 the space
    // lies at z - 6 from the turn. GenReversePath relies on the turn and the space being the last
    // two points.
    path.insert(path.end(), {lane, turnOff, turnOff + Vector3{0, 0, float(psDir) * psOffset}});
    return Path(std::move(path));
}

PathPosList GroundParingSpacePathManager::GenReversePath(const Points& path) {
    // The path needs at least two points, or at() throws. A way in that ends with turn T and space
    // S becomes S, T, T plus the room to turn.
    Vector3 space = path.at(path.size() - 1);
    Vector3 turnOff = path.at(path.size() - 2);
    return Path({space, turnOff, turnOff + RoomToTurn()});
}

CtrList GroundParingSpacePathManager::GenBackRac(const CtrList& inRac) {
    // A copy, since the corners of the way in are shared by other cars. The list must not be
    // empty.
    auto node = inRac->back();
    // Driven backwards, the last corner is entered where it used to be left, so its ends change
    // places and its turn changes sign. The reversed path has three points and thus one corner,
    // hence a list of one.
    std::swap(node.forwardPos, node.backPos);
    node.turnSign = short(-node.turnSign);
    return std::make_shared<std::vector<Tessel::BehaviourFloat::RightAnglesControllNode>>(1, node);
}

PathPosList GroundParingSpacePathManager::GenObservePath(int groupID, int idx) {
    return Path({LanePoint(groupID, idx),
                 PointOfGroup(Constants().GroundParkingVisitorObserveBaseLine, groupID)});
}

PathPosList GroundParingSpacePathManager::GenOutPath(int groupID, int idx) {
    // Starts where GenReversePath ends, so that the car can go on forwards without a jump.
    Points path{LanePoint(groupID, idx) + RoomToTurn(),
                PointOfGroup(Constants().GroundParkingBaseOutLine, groupID)};
    const Points& road = BasePath(Constants().GroundParkingBaseOutPath);
    path.insert(path.end(), road.begin(), road.end());
    return Path(std::move(path));
}

PathPosList GroundParingSpacePathManager::GenVisitorBackPath(int groupID, int idx) {
    Vector3 begin;
    // Fills begin with the last point of the visitors' base path. The two points after it are
    // those of GenObservePath in reverse order.
    PathManager::GetInstance()->GetPathLastPos(Constants().GroundParkingVistorBasePath, begin);
    return Path({begin, PointOfGroup(Constants().GroundParkingVisitorObserveBaseLine, groupID),
                 LanePoint(groupID, idx)});
}

CtrList GroundParingSpacePathManager::GenRAC(const Points& pathPosList, float turnOrgOffset) {
    return FollowPathRightAngles::GenControllNodeList(pathPosList, turnOrgOffset);
}

// Dormant: not used by the zoo as it is.

void GroundParingSpacePathManager::AddPath(GroundParingSpacePathType pathType,
                                           GroundParingSpacePathUnit& unit, PathPosList path,
                                           CtrList rac) {
    switch (pathType) {
        case GroundParingSpacePathType::InPath: unit.inPath = std::move(path); return;
        case GroundParingSpacePathType::InPathRac: unit.inPathRac = std::move(rac); return;
        case GroundParingSpacePathType::EntryObservePath:
            unit.entryObservePath = std::move(path);
            return;
        case GroundParingSpacePathType::InPathReverse: unit.inPathReverse = std::move(path); return;
        case GroundParingSpacePathType::InPathBackRac: unit.inPathBackRac = std::move(rac); return;
        case GroundParingSpacePathType::OutPath: unit.outPath = std::move(path); return;
        case GroundParingSpacePathType::OutPathRac: unit.outPathRac = std::move(rac); return;
        case GroundParingSpacePathType::VisitorBackPath:
            unit.visitorBackPath = std::move(path);
            return;
    }
    Fail("地面停车场路径单元不支持这种路{0}", int(pathType));
}

}
