#pragma once

#include "game/core/bath_money.h"
#include "platform/ordered_map.h"
#include "platform/scene.h"

#include <cstdint>
#include <vector>

namespace Game {

// A red packet that lies in the scene, or waits out of sight to be the next one.
class BathRedPackageClickTag : public Component {
public:
    std::int64_t id = 0;
    bool isBig = false;  // taken on its page, for a video
    GlobalData::BathDiamond diamond;
    bool isFree = false;
    int idxBuildIn = 0;  // its spot: a wait place of the counters
};

namespace GlobalData {

// The red packets beside the check-out counters. There are only a few spots; a packet that finds
// none is not shown.
class ModelRedPackage {
public:
    struct Pos {
        int idx;  // wait place of the counters
        bool isFree;
    };

    OrderedMap<std::int64_t, Ref<BathRedPackageClickTag>> packageDict;  // by packet ID
    std::vector<Pos> posList;
    std::vector<int> randomList;

    // Opens the spots of the scene.
    void Init();
    // Exactly the packets that a save from the server lists lie there.
    void FollowSave();
    void Release();

    // Shows a new packet. One that is known only changes what it holds.
    void SpawnPackage(std::int64_t id, bool isBig, int intDiamond);
    void FreePackage(std::int64_t id);
    Ref<BathRedPackageClickTag> GetPackage(std::int64_t id) const;  // or none

    // Takes a random free spot; -1 when all are taken.
    int GetRandomFreePos();

private:
    void PutDown(Ref<BathRedPackageClickTag> package, std::int64_t id, int idx);
};

}
}
