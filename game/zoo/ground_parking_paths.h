#pragma once

#include "game/zoo/path_manager.h"

#include <map>

// The ways in, out and to the spaces of the ground car park. The spaces stand in groups along
// lanes; a few base paths, which have one point a group, and some distances give the ways of each
// space.
namespace Game::Path::StraightLine {

enum class GroundParingSpacePathType : int {
    InPath = 0,
    InPathRac,         // its corners
    EntryObservePath,  // on foot from the car to where one sees the entry gates
    InPathReverse,     // the car backs out
    InPathBackRac,
    OutPath,
    OutPathRac,
    VisitorBackPath,  // on foot back to the car
};

// The ways of one space. Each is built when it is first needed and then stays for all cars and
// visitors of the space.
struct GroundParingSpacePathUnit {
    PathPosList inPath;
    CtrList inPathRac;
    PathPosList entryObservePath;
    PathPosList inPathReverse;
    CtrList inPathBackRac;
    PathPosList outPath;
    CtrList outPathRac;
    PathPosList visitorBackPath;
};

class GroundParingSpacePathManager
    : public Tessel::Common::Singleton<GroundParingSpacePathManager> {
public:
    void Init() override;  // from now on cars find the corners of their way into a space here

    GroundParingSpacePathUnit& GetPathUnit(int groupID, int idx);
    static bool IsExist(const PathPosList& path) { return path && !path->empty(); }
    static bool IsExist(const CtrList& rac) { return rac && !rac->empty(); }

    // The ways on foot of a space.
    const PathPosList& EntryObservePath(int groupID, int idx);
    const PathPosList& VisitorBackPath(int groupID, int idx);

    // Builders. A space lies roadOffset and idx times psHeight along its lane, and psOffset aside
    // of it, on the side psDir.
    static PathPosList GenInPath(int groupID, int idx, float roadOffset, float psHeight,
                                 float psOffset, int psDir);
    static PathPosList GenInPath(const std::vector<Vector3>& basePath,
                                 const std::vector<Vector3>& baseLine, int groupID, int idx,
                                 float roadOffset, float psHeight, float psOffset, int psDir);
    static PathPosList GenReversePath(const std::vector<Vector3>& path);
    static CtrList GenBackRac(const CtrList& inRac);
    static PathPosList GenObservePath(int groupID, int idx);
    static PathPosList GenOutPath(int groupID, int idx);
    static PathPosList GenVisitorBackPath(int groupID, int idx);
    static CtrList GenRAC(const std::vector<Vector3>& pathPosList, float turnOrgOffset);

private:
    std::map<int, std::map<int, GroundParingSpacePathUnit>> pathUnitTowLevelDic;

    // Dormant: not used by the zoo as it is.

public:
    // Keeps a path, or the corners of one.
    static void AddPath(GroundParingSpacePathType pathType, GroundParingSpacePathUnit& unit,
                        PathPosList path, CtrList rac);
};

}
