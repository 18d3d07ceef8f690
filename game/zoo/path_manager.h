#pragma once

#include "framework/follow_path_right_angles.h"
#include "framework/singleton.h"
#include "platform/ordered_map.h"

#include <string>
#include <string_view>

namespace Game::Path::StraightLine {

using Tessel::BehaviourFloat::PathPosList;
using CtrList = Tessel::BehaviourFloat::FollowPathRightAngles::CtrList;

// The named ways of the zoo. Everybody who asks for one gets the same list.
class PathManager : public Tessel::Common::Singleton<PathManager> {
public:
    void Init() override;

    void AddAllPath();  // those between the buildings of an early plan
    // A second path of the same name is an error.
    void AddPath(const std::string& pathName, std::vector<Vector3> path);

    // None for an unknown name. A reversed path is a list of its own.
    PathPosList GetPath(std::string_view pathName, bool reverse) const;
    // The way back along a path, without a copy.
    PathPosList GetPathBack(std::string_view pathName) const;
    // A path that must be there, or the way back along it.
    PathPosList NeedPath(std::string_view pathName, bool back = false) const;
    // The ends of a path; false, and no change, when there is none.
    bool GetPathFirstPos(std::string_view pathName, Vector3& pos) const;
    bool GetPathLastPos(std::string_view pathName, Vector3& pos) const;

private:
    struct Way {
        std::shared_ptr<std::vector<Vector3>> there;
        std::shared_ptr<std::vector<Vector3>> back;  // the same points in reverse order
    };
    const std::vector<Vector3>* FindPoints(std::string_view pathName) const;  // or none

    OrderedMap<std::string, Way> paths;

    // Dormant: not used by the zoo as it is.

public:
    // Moves a path for all who have it. Who goes along it and moves its own steps, too, takes a
    // copy.
    bool ModifyPath(std::string_view pathName, Vector3 offset);
};

// What was worked out for a path, by its name: the corners that all vehicles on it share. A second
// entry of the same name is an error.
class CalcPathManager : public Tessel::Common::Singleton<CalcPathManager> {
public:
    void Init() override;  // from now on vehicles find the corners of named paths here

    CtrList GetRac(const std::string& name) const { return Get(racDic, name); }
    void AddRac(const std::string& name, CtrList list) { racDic.Add(name, std::move(list)); }

private:
    template <class List>
    static List Get(const OrderedMap<std::string, List>& dic, const std::string& name) {
        const List* found = dic.Find(name);
        return found ? *found : nullptr;
    }

    OrderedMap<std::string, CtrList> racDic;

    // Dormant: not used by the zoo as it is.

public:
    PathPosList GetReversePath(const std::string& name) const { return Get(reversePathDic, name); }
    CtrList GetOutParingRac(const std::string& name) const { return Get(outParkingRacDic, name); }
    PathPosList GetNormalPath(const std::string& name) const { return Get(normalPathDic, name); }

    void AddReversePath(const std::string& name, PathPosList list) {
        reversePathDic.Add(name, std::move(list));
    }
    void AddOutParingRac(const std::string& name, CtrList list) {
        outParkingRacDic.Add(name, std::move(list));
    }
    void AddNormalPath(const std::string& name, PathPosList list) {
        normalPathDic.Add(name, std::move(list));
    }

    // As GroundParingSpacePathManager::GenInPath.
    static PathPosList GenInGroundParkingSpacePath(int groupID, int idx, float roadOffset,
                                                   float psHeight, float psOffset, int psDir);
    static PathPosList GenInGroundParkingSpacePath(const std::vector<Vector3>& basePath,
                                                   const std::vector<Vector3>& baseLine,
                                                   int groupID, int idx, float roadOffset,
                                                   float psHeight, float psOffset, int psDir);

private:
    OrderedMap<std::string, PathPosList> reversePathDic;
    OrderedMap<std::string, CtrList> outParkingRacDic;
    OrderedMap<std::string, PathPosList> normalPathDic;
};

}
