/*
 * Keeps the player's view of the stage in step with the save. A sync replaces the shown values,
 * while WarpAddCoin moves the coins ahead of the save until the next coin sync counts them anew.
 * TellCoins compares the coins with the amount last told and reports the difference.
 */
#include "game/bath/model_display.h"

#include "game/bath/model_check_out.h"
#include "game/core/bath_player_data.h"
#include "game/core/game_messages.h"
#include "game/core/global_data_manager.h"

namespace Game::GlobalData {

static BathStageData& Stage() { return Hub().bathPlayerData->GetBathStageData(); }

void ModelDisplay::SyncFromPlayerData(bool isCoin) {
    bathStageData.serviceList.clear();
    for (const auto& service : Stage().GetServiceList()) bathStageData.AddService(service);
    bathStageData.checkOutList = Stage().GetCheckOutList();
    SyncBathHouseFromPlayerData();
    if (isCoin) SyncCoinFromPlayerData();
}

void ModelDisplay::SyncCoinFromPlayerData() {
    // A saved balance of 1000 with 165 unconfirmed shows 1165; what an earlier WarpAddCoin added
    // is overwritten.
    bathStageData.coin.SetCoin(Stage().coin.GetBigInt() + Hub().modelCheckOutS->UnconfirmedCoins());
}

void ModelDisplay::TellCoins() {
    using namespace MessageCenter;
    const BigInt& coins = GetCoin().GetBigInt();
    // Changes are netted: +50 and -20 since the last call send one message of 30, +50 and -50 send
    // none.
    if (coins == told) return;
    BroadcastValueOfPlayerData::Send(GameMessageDefine::BroadcastFinishModifyCoin, 0, 0, 0,
                                     BigInt(coins - told));
    told = coins;
}

void ModelDisplay::SyncBathHouseFromPlayerData() {
    bathStageData.bathHouse->cdLv = Stage().bathHouse->cdLv;
    bathStageData.bathHouse->numServiceLv = Stage().bathHouse->numServiceLv;
}

void ModelDisplay::WarpAddCoin(const BigInt& coin, bool isSendMsg) {
    bathStageData.coin.SetCoin(GetCoin().GetBigInt() + coin);
    if (!isSendMsg) return;
    using namespace MessageCenter;
    BroadcastValueOfPlayerData::Send(GameMessageDefine::BroadcastViewFinishModifyCoin, 0, 0,
                                     BigInt(0), coin);
}

}
