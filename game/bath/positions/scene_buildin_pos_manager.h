#pragma once

#include "framework/singleton.h"
#include "game/core/little_zoo_buildin_pos.h"
#include "platform/ordered_map.h"

namespace Game {

namespace GlobalData {
struct BathPlayerData;
}

// The fixed places of every building of all bath centres.
class SceneBuildinPosManager : public Tessel::Common::Singleton<SceneBuildinPosManager> {
public:
    OrderedMap<int, OrderedMap<int, LittleZooBuildinPos>> littleZooBuildinPosMap;  // by scene

    void Init() override { AddAllScene(); }

    // The first record of a building stays.
    void AddLittleZooBuildinPos(int sceneID, LittleZooBuildinPos littleZooBuildinPos);

    // The places of a building in the centre that is played or in a given one, or none.
    const LittleZooBuildinPos* GetLittleZooBuildinPos(int littleZooID) const;
    const LittleZooBuildinPos* GetLittleZooBuildinPos(int sceneID, int littleZooID) const;
    // Those of a building that must be there, in the centre that is played.
    const LittleZooBuildinPos& Places(int building) const;

private:
    const GlobalData::BathPlayerData& playerData() const;
    void AddAllScene();
};

}
