#pragma once

#include "game/core/game_types.h"
#include "platform/ordered_map.h"

namespace Game::GlobalData {

// The values of the upgrades that the player bought for good, by what they improve (the types of
// the table of permanent upgrades) and the service they belong to, or -1.
class ModelPermanentBuff {
public:
    bool isInit = false;
    OrderedMap<int, float> buffDict;  // by table row

    // Works out all values from the save.
    void Init();
    void Release() { isInit = false; }

    // Works out one value anew after a purchase; cost is what its level cost. False without entry.
    bool Refresh(int buffType, int buildID, int& cost);
    // The value, neutral while nothing is bought; -1 when there is no such upgrade.
    float GetBuffVal(TypePermanentBuff type, int buildID = -1) const;
    static float GetBuffValFromTab(int ID, int LV, int& cost);

    // Whether the player can afford an upgrade.
    bool CouldShowRedPoint() const { return CouldShowRedPoint(false) || CouldShowRedPoint(true); }
    bool CouldShowRedPoint(bool isByBuilding) const;

private:
    void SetBuff(int buffID, int buffLv, int buffType, int& cost);
};

}
