#pragma once

#include "game/core/bath_stage_data.h"

namespace Game::GlobalData {

// The running stage as the player sees it. Its coins move at once when a bather pays or something
// is bought, while the save's own balance waits for the game server. Service and counter records
// are shared with the save.
class ModelDisplay {
public:
    BathStageData bathStageData;

    void Init() {}
    void Release() {}

    void SyncFromPlayerData(bool isCoin);
    void SyncCoinFromPlayerData();
    void SyncBathHouseFromPlayerData();

    BathCoin& GetCoin() { return bathStageData.coin; }
    void WarpAddCoin(const BigInt& coin, bool isSendMsg);  // less than 0: spent

    // What the player does not see of the balances: the price of chests until they are drawn, and a
    // prize until the wheel has stopped there.
    BigInt heldCoins;
    int heldDiamonds = 0;
};

}
