/*
 * Works out, from two upgrade levels and the player's buffs, how many bathers fit inside, how fast
 * they enter and what the next upgrades cost. The results are cached in fields, so after a level
 * or a buff changes the matching refresh must run again. ModelBathHouseS feeds the saved levels in
 * and puts the number of free lockers on the screen.
 */
#include "game/bath/model_bath_house.h"

#include "game/bath/rates.h"
#include "game/core/bath_player_data.h"
#include "game/core/game_const.h"
#include "game/core/global_data_manager.h"
#include "game/core/model_permanent_buff.h"
#include "tables/bath/bath_global.h"

namespace Game::GlobalData {

void ModelBathHouse::Init(int serviceLv, int waitCount, int speedLv) {
    cdLv = speedLv;
    numServiceLv = serviceLv;
    // Open sets the locker count to 0, so RefreshMaxService has to come after it.
    Open(0, waitCount);
    RefreshMaxService();
    GetUpgradeNumServiceLvFee();
    GetUpgradeCDLvFee();
    RefreshCD();
}

void ModelBathHouse::RefreshMaxService() {
    const ModelPermanentBuff& buffs = *Hub().modelPermanentBuff;
    maxServiceQueue =
        Rates::Lockers(numServiceLv, buffs.GetBuffVal(TypePermanentBuff::AddBathHouseMaxService));
    // More lockers may let the head of the queue in without anyone leaving.
    WakeHead();
}

void ModelBathHouse::RefreshCD() {
    const auto& buffs = Hub().bathPlayerData->buffData;
    serviceCDPerMinu = Rates::Passengers(cdLv, buffs.buffRatioPassengerMul);
    serviceCD = Rates::ServiceMS(serviceCDPerMinu);
}

BathCoin& ModelBathHouse::GetUpgradeNumServiceLvFee() {
    upgradeNumServiceLvFee.SetCoin(Rates::LockerFee(numServiceLv));
    return upgradeNumServiceLvFee;
}

BathCoin& ModelBathHouse::GetUpgradeCDLvFee() {
    upgradeCDLvFee.SetCoin(Rates::GateFee(cdLv + 1));
    return upgradeCDLvFee;
}

// The level goes in unshifted: with cdLv 4, passing 5 gives the price that the overload above
// gives.
BathCoin ModelBathHouse::GetUpgradeCDLvFee(int lv) const {
    BathCoin fee;
    fee.SetCoin(Rates::GateFee(lv));
    return fee;
}

void ModelBathHouseS::Init() {
    const BathHouseData& house = *Hub().bathPlayerData->GetBathStageData().bathHouse;
    model.Init(house.numServiceLv, GameConst::maxServiceWait, house.cdLv);
    digitalScreen.Init(Config::bath_globalConfig::getInstace().BathHouse_Digit);
    DigitalScreenDisplay();
}

void ModelBathHouseS::DigitalScreenDisplay() {
    digitalScreen.Show(model.maxServiceQueue - model.currServiceQueue);
}

}
