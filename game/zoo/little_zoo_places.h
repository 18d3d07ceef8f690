#pragma once

#include "framework/singleton.h"
#include "game/core/little_zoo_buildin_pos.h"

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

    // Where they stand on the island. Most little zoos have places there that the records lack, or
    // have for other buildings. Seats and animals beyond the last place share it; without any, they
    // are at the little zoo.
    Vector3 GetVisitPos(int littleZooID, int idx) const;
    Vector3 GetAnimalPos(int littleZooID, int idx) const;
    int GetAnimalPosCount(int littleZooID) const;

private:
    const LittleZooBuildinPos* OnIsland(int littleZooID) const;

    std::unordered_map<int, LittleZooBuildinPos> littleZooBuildinPosMap;  // of the first scene
    std::unordered_map<int, LittleZooBuildinPos> islandPosMap;
};

}
