#pragma once

#include "game/core/bath_stage_data.h"

namespace Game::GlobalData {

// The running stage as the player sees it. Its coins are what the player can spend: the balance of
// the game server and, on top of it, what bathers paid that the server has not confirmed. Service
// and counter records are shared with the save.
class ModelDisplay {
public:
    void Init() {}
    void Release() {}

    void SyncFromPlayerData(bool isCoin);
    void SyncCoinFromPlayerData();  // counts the coins anew
    void SyncBathHouseFromPlayerData();

    const BathCoin& GetCoin() const { return bathStageData.coin; }
    bool CanPay(const BigInt& price) const { return bathStageData.coin.GetBigInt() >= price; }
    void WarpAddCoin(const BigInt& coin, bool isSendMsg);  // less than 0: spent
    // Lets everybody know that the coins changed, if they did; once a frame.
    void TellCoins();

    // What the player does not see of the balances: the price of chests until they are drawn, a
    // prize until the wheel has stopped there, and the income of the time away until it is taken.
    BigInt heldCoins;
    int heldDiamonds = 0;

private:
    BathStageData bathStageData;
    BigInt told;
};

}
