/*
 * Works out income in a chain: per period, per minute, then rewards worth some minutes. Reading a
 * marked figure pulls fresh values from the one before it. Each figure has its own mark, so a
 * change must also mark those further down, or they keep their old values.
 */
#include "game/zoo/zoo_income.h"

#include "game/core/global_data_manager.h"
#include "game/zoo/income_module.h"
#include "game/zoo/player_data.h"
#include "game/zoo/zoo_prices.h"
#include "tables/zoo/buildup.h"
#include "tables/zoo/global.h"

namespace Game {

namespace {

// Sets the number and its text together, so they cannot differ.
void Set(MultiCoin& coin, const BigInt& amount) {
    coin.coinBigInt = amount;
    coin.BigIntToStr();
}

}

void RefreshPerTimeLittleZooIncome::Calc() {
    // Only refills entries made by Add; it never creates one.
    for (auto& [littleZooID, entry] : income) {
        const PenguinLittleZooModuleData& littleZoo =
            Zoo().GetPenguinLittleZooModuleData(littleZooID);
        Set(entry.coin, InComeModule::CalcPerTimeLittleZooIncomeCoin(littleZoo, 0));
        Set(entry.heart, InComeModule::CalcPerTimeLittleZooIncomeHeart(littleZoo));
    }
}

void RefreshPerMinsLittleZooIncome::Calc() {
    BigInt coins, hearts;
    for (const auto& [littleZooID, entry] : perTime.GetIncome()) {
        const auto& row = Config::buildupConfig::getInstace().Row(littleZooID);
        // Brings different periods to one minute: 100 coins every 20 seconds count as 300.
        coins += entry.coin.coinBigInt / row.goldgettime * 60;
        hearts += entry.heart.coinBigInt / row.lovegettime * 60;
    }
    Set(coin, coins);
    Set(heart, hearts);
}

void RefreshPerMinsReward::Calc() {
    // The study skill is applied last, to the whole sum: 300 a minute for 10 minutes enters Study
    // as 3000.
    Set(coin, ZooPrices::Study(perMins.GetRefreshCoin().coinBigInt * minutes,
                               Zoo().playerGenius.GetSkill(skill)));
}

// The constants are read once, here, so they must be loaded before this is built.
ZooIncomeData::ZooIncomeData()
    : perMinsballoonReward(perMinsLittleZooIncome, Constants().MoneyAcceleratekReward,
                           PlayerGeniusType::GeniusSkillIncreaseBalloon),
      perMinsGiftBoxReward(perMinsLittleZooIncome, Constants().goldboxcoefficient,
                           PlayerGeniusType::GeniusSkillIncreaseGiftBoxReward),
      perMinsClickShop(perMinsLittleZooIncome, Constants().Retailstorecoefficient,
                       PlayerGeniusType::GeniusSkillIncreaseClickShop) {}

}
