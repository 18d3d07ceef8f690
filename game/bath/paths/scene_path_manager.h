#pragma once

#include "framework/behaviour_base.h"
#include "framework/singleton.h"
#include "platform/ordered_map.h"

#include <string>
#include <string_view>

namespace Game {

namespace GlobalData {
struct BathPlayerData;
}

namespace Path::StraightLine {

using Tessel::BehaviourFloat::PathPosList;

// The walking paths of all bath centres. A name tells where a path leads: "1003_1007" from one
// building to another of a higher ID, "1003_in_0" from the entrance of a building to a seat or
// counter, "1003_out_0" from there to its exit. Look-ups answer for the centre that is played.
class ScenePathManager : public Tessel::Common::Singleton<ScenePathManager> {
public:
    struct Way {
        PathPosList there;
        PathPosList back;  // the same points in reverse order
    };
    OrderedMap<int, OrderedMap<std::string, Way>> paths;  // by scene and name

    void Init() override;

    // The first path of a name stays.
    void AddPath(int sceneID, const std::string& pathName, std::vector<Vector3> path);

    // None when the centre has no such path. A reversed one is a list of its own.
    PathPosList GetPath(std::string_view pathName, bool reverse) const;
    // The way back along a path, without a copy.
    PathPosList GetPathBack(std::string_view pathName) const;
    // The ends of a path; false, and no change, when there is none.
    bool GetPathFirstPos(std::string_view pathName, Vector3& pos) const;
    bool GetPathLastPos(std::string_view pathName, Vector3& pos) const;

private:
    const GlobalData::BathPlayerData& playerData() const;
    const Way* Find(std::string_view pathName) const;
    void AddAllScene();
};

}
}
