#pragma once

#include "framework/singleton.h"
#include "game/bath/positions/little_zoo_buildin_pos.h"

#include <unordered_map>

namespace Game {

// The little zoos of later scenes stand as those of the first scene do: 2003 and 3003 as 1003.
constexpr int MapToFirstSceneLittleZooID(int littleZooID) { return littleZooID % 1000 + 1000; }

// Where the little zoos stand.
class LittleZooPosManager : public Tessel::Common::Singleton<LittleZooPosManager> {
public:
    void Init() override;
    Vector3 GetPos(int littleZooID) const;  // the origin for an unknown one

private:
    std::unordered_map<int, Vector3> posMap;  // of the first scene
};

// Where visitors and animals stand in the little zoos.
class LittleZooBuildinPosManager : public Tessel::Common::Singleton<LittleZooBuildinPosManager> {
public:
    void Init() override;

    // The first record of a little zoo stays.
    void AddLittleZooBuildinPos(LittleZooBuildinPos pos);
    const LittleZooBuildinPos* GetLittleZooBuildinPos(int littleZooID) const;  // or none
    // A visit seat. Those beyond the last place share it; without any, they are at the little zoo.
    Vector3 GetVisitPos(int littleZooID, int idx) const;

private:
    std::unordered_map<int, LittleZooBuildinPos> littleZooBuildinPosMap;  // of the first scene
};

}
