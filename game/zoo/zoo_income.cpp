#include "game/zoo/zoo_income.h"

#include "framework/math_f.h"
#include "game/core/global_data_manager.h"
#include "game/zoo/player_data.h"
#include "tables/zoo/buildup.h"
#include "tables/zoo/global.h"
#include "tables/zoo/stagecoefficient.h"

#include <cmath>

using Tessel::Math_F;

namespace Game {

// Money is whole: each of these cuts off.
namespace {

GlobalData::PlayerZoo& Zoo() { return Hub().playerData->playerZoo; }

const Config::buildupCell& Row(int littleZooID) {
    return Config::buildupConfig::getInstace().AllData.At(std::to_string(littleZooID));
}

BigInt Power(int base, int exponent) {
    BigInt power;
    mpz_ui_pow_ui(power.get_mpz_t(), unsigned(base), unsigned(exponent));
    return power;
}

// An amount times base ^ exponent.
BigInt Grow(const BigInt& amount, float base, int exponent) {
    if (exponent < 1)
        return amount * Math_F::FloatToInt1000(std::pow(base, float(exponent))) / 1000;
    return amount * Power(int(std::ceil(base * 1000.0f)), exponent) / Power(1000, exponent);
}

// An amount with the effect of a study skill, which counts in parts.
BigInt Study(const BigInt& amount, PlayerGeniusType type, int parts = 1) {
    const PlayerGeniusSkill& skill = Zoo().playerGenius.GetSkill(type);
    if (skill.isRateBigData) return amount * skill.rateBigData.coinBigInt / parts;
    return amount * BigInt(skill.rateNormalData * 1000) / (1000 * parts);
}

// More animals attract more visitors to all little zoos.
BigInt GrowWithAnimals(const BigInt& amount) {
    return Grow(amount, 1.5f, Zoo().GetTotalNormalAnimalNum() - 1);
}

void Set(MultiCoin& coin, const BigInt& amount) {
    coin.coinBigInt = amount;
    coin.BigIntToStr();
}

}

BigInt CalcPerTimeLittleZooIncomeCoin(const PenguinLittleZooModuleData& littleZoo,
                                      int levelOffset) {
    const auto& stages = Config::stagecoefficientConfig::getInstace().AllData;
    const std::string& stage = stages.At(std::to_string(littleZoo.stage)).coefficientproduct;
    BigInt coins =
        Grow(BigInt(Row(littleZoo.littleZooID).pricebase), 1.1f, littleZoo.level - 1 + levelOffset);
    return Study(GrowWithAnimals(coins) * BigInt(stage),
                 PlayerGeniusType::GeniusSkillIncreaseAllLittleZooCoin, 10);
}

BigInt CalcPerTimeLittleZooIncomeHeart(const PenguinLittleZooModuleData& littleZoo) {
    return Study(GrowWithAnimals(BigInt(Row(littleZoo.littleZooID).lovebase)),
                 PlayerGeniusType::GeniusSkillIncreaseHeart);
}

void RefreshPerTimeLittleZooIncome::Calc() {
    for (auto& [littleZooID, entry] : income) {
        const PenguinLittleZooModuleData& littleZoo =
            Zoo().GetPenguinLittleZooModuleData(littleZooID);
        Set(entry.coin, CalcPerTimeLittleZooIncomeCoin(littleZoo, 0));
        Set(entry.heart, CalcPerTimeLittleZooIncomeHeart(littleZoo));
    }
}

void RefreshPerMinsLittleZooIncome::Calc() {
    BigInt coins, hearts;
    for (const auto& [littleZooID, entry] : perTime.GetIncome()) {
        coins += entry.coin.coinBigInt / Row(littleZooID).goldgettime * 60;
        hearts += entry.heart.coinBigInt / Row(littleZooID).lovegettime * 60;
    }
    Set(coin, coins);
    Set(heart, hearts);
}

void RefreshPerMinsReward::Calc() {
    Set(coin, Study(perMins.GetRefreshCoin().coinBigInt * minutes, skill));
}

static const Config::globalConfig& Constants() { return Config::globalConfig::getInstace(); }

ZooIncomeData::ZooIncomeData()
    : perMinsballoonReward(perMinsLittleZooIncome, Constants().MoneyAcceleratekReward,
                           PlayerGeniusType::GeniusSkillIncreaseBalloon),
      perMinsGiftBoxReward(perMinsLittleZooIncome, Constants().goldboxcoefficient,
                           PlayerGeniusType::GeniusSkillIncreaseGiftBoxReward),
      perMinsClickShop(perMinsLittleZooIncome, Constants().Retailstorecoefficient,
                       PlayerGeniusType::GeniusSkillIncreaseClickShop) {}

}
