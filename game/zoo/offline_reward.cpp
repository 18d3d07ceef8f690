/*
 * Works out what an absence earned and puts it into the save without leaving it in the running
 * game. Unpaid multiplies the income by the minutes away, and SaveZoo books that result only for
 * the moment of writing.
 */
#include "game/zoo/offline_reward.h"

#include "game/core/global_data_manager.h"
#include "game/zoo/player_data.h"
#include "game/zoo/zoo_income.h"
#include "tables/zoo/global.h"

#include <algorithm>

namespace Game {

static constexpr int shortest = 120;  // seconds

OfflineReward OfflineReward::Unpaid() {
    GlobalData::PlayerZoo& zoo = Hub().playerData->playerZoo;
    OfflineReward reward;
    const PlayerGeniusSkill& skill =
        zoo.playerGenius.GetSkill(PlayerGeniusType::GeniusSkillIncreaseOfflineReward);
    reward.limit = int(skill.rateNormalData) - (skill.level == 0 ? 1 : 0) +
                   Config::globalConfig::getInstace().WaitingADTimeMax / 60;
    // The limit is already filled in here, so a caller gets it even when no minutes count.
    if (zoo.isNewGuide || Hub().offlineSeconds < shortest) return reward;
    // Cuts to whole minutes: 150 seconds give 2.5, so 2 are paid.
    reward.minutes = int(std::min(Hub().offlineSeconds / 60, double(reward.limit)));
    RefreshPerMinsLittleZooIncome& income = Hub().zooIncomeData->perMinsLittleZooIncome;
    reward.coins = income.GetRefreshCoin().coinBigInt * reward.minutes;
    reward.hearts = income.GetRefreshHeart().coinBigInt * reward.minutes;
    return reward;
}

void SaveZoo() {
    GlobalData::PlayerData& save = *Hub().playerData;
    GlobalData::PlayerZoo& zoo = save.playerZoo;
    const OfflineReward reward = OfflineReward::Unpaid();
    auto add = [&](const BigInt& coins, const BigInt& hearts) {
        if (reward.minutes == 0) return;
        zoo.playerCoin.AddCoinByScene(zoo.currSceneID, coins);
        zoo.playerHeart.AddCoinByScene(zoo.currSceneID, hearts);
    };
    save.Logout();
    // Added before Save and taken off after it, so the balances in memory end as they began.
    add(reward.coins, reward.hearts);
    GlobalData::PlayerData::Save(save);
    add(-reward.coins, -reward.hearts);
}

}
