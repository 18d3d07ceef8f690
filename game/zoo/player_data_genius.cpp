/*
 * Spends genius points on study skills or on opening the next study stage, and works out what a
 * skill is worth. OnSetPlayerGenius hands a purchase to BuyGenius, which checks the points, lets
 * the skill's function from the skills table write the new rate into the save, and then takes the
 * price. Those functions share SkillLevel, which joins the stage's study row with the saved skill
 * level. The rate has to be worked out before the level is raised, because SkillLevel adds its
 * offset to the saved level.
 */
#include "framework/math_f.h"
#include "game/core/global_data_manager.h"
#include "game/zoo/player_data.h"
#include "game/zoo/player_data_module.h"
#include "game/zoo/zoo_logic_tables.h"
#include "tables/zoo/global.h"
#include "tables/zoo/study.h"
#include "tables/zoo/studyexplain.h"

#include <cstdlib>

// The study skills.
namespace Game {

using namespace MessageCenter;
using Type = PlayerGeniusType;

namespace {

PlayerGenius& Genius() { return Hub().playerData->playerZoo.playerGenius; }

// What there is to learn of a skill in a stage, or none.
const Config::studyCell* Study(int stage, Type type) {
    return Hub().logicTablePlayerGenius->GetPlayerGeniusStageList(stage, int(type));
}

// The table below is indexed by the number of a Type, so its order must follow the enum. The first
// entry has no rate function; BuyGenius branches off before it would call one.
struct Skill {
    const char* name;  // in errors
    bool (*rate)(int levelOffset, BigInt& bigRate, double& rate, Type type);
};

// By type. The first is no skill: it opens the next stage.
const Skill skills[] = {
    {"UpgradeGeniusStage", nullptr},
    {"GeniusSkillIncreaseBalloon", PlayerDataModule::CalcPlayerGeniusIncrease},
    {"GeniusSkillReduceUpgradeLittileZoo", PlayerDataModule::CalcPlayerGeniusReduce},
    {"GeniusSkillIncreaseGiftBoxReward", PlayerDataModule::CalcPlayerGeniusIncrease},
    {"GeniusSkillReduceBuyAnimal", PlayerDataModule::CalcPlayerGeniusReduce},
    {"GeniusSkillIncreaseAllLittleZooCoin",
     PlayerDataModule::CalcPlayerGeniusIncreaseLittleZooCoin},
    {"GeniusSkillIncreaseHeart", PlayerDataModule::CalcPlayerGeniusIncrease},
    {"GeniusSkillIncreaseDoubleHeartP", PlayerDataModule::CalcPlayerGeniusDirectAdd},
    {"GeniusSkillIncreaseOfflineReward", PlayerDataModule::CalcPlayerGeniusDirectAdd},
    {"GeniusSkillIncreaseClickShop", PlayerDataModule::CalcPlayerGeniusIncrease},
};

// A level of a skill: how far into the stage it is, and what the stages before gave.
struct SkillLevel {
    SkillLevel(int levelOffset, Type type) {
        const int stage = Genius().geniusStage, current = Genius().GetSkill(type).level;
        const Config::studyCell* row = Study(stage, type);
        if (!row) Fail("the study stage {0} has no skill {1}", stage, int(type));
        const int level = current + levelOffset;
        if (level > row->upperlimit)
            Fail("天赋阶段{0}, 天赋技能{1}, 升级大于上限", stage, skills[int(type)].name);
        // Skill levels run on from stage to stage, so the steps count from lowerlimit: with a
        // lowerlimit of 10, a saved level of 11 and an offset of 1, steps is 2.
        steps = level - row->lowerlimit;
        advance = row->advance;
        // Tests the saved level, not the one asked for: the first purchase of a skill starts from
        // "0", whatever previousvalue the row holds.
        if (current > 0) before = row->previousvalue;
        isBig = Config::studyexplainConfig::getInstace().Row(int(type)).isbigdate == 1;
    }
    float Gain() const { return advance * float(steps); }
    // Multiplies before it divides, so that thousandths add up over the steps: 3 steps of 500 give
    // 1500 / 1000, cut to 1.
    int BigGain() const { return steps * Tessel::Math_F::FloatToInt1000(advance) / 1000; }
    double Before() const { return std::strtod(before.c_str(), nullptr); }
    BigInt BigBefore() const { return BigInt(before); }

    int steps;
    float advance;
    std::string before = "0";
    bool isBig;
};

}

// Compounds the earlier stages with this one: before 0.5 and gain 0.2 give 1.5 * 1.2 = 1.8. The
// answer tells which output was written; the other keeps its old value.
bool PlayerDataModule::CalcPlayerGeniusIncrease(int levelOffset, BigInt& bigRate, double& rate,
                                                Type type) {
    const SkillLevel level(levelOffset, type);
    if (level.isBig)
        bigRate = (level.BigBefore() + 1) * (level.BigGain() + 1);
    else
        rate = (level.Before() + 1) * (level.Gain() + 1);
    return level.isBig;
}

// What remains after both cuts: before 0.2 and gain 0.1 give 0.8 * 0.9 = 0.72.
bool PlayerDataModule::CalcPlayerGeniusReduce(int levelOffset, BigInt& bigRate, double& rate,
                                              Type type) {
    const SkillLevel level(levelOffset, type);
    if (level.isBig)
        bigRate = (1 - level.BigBefore()) * (1 - level.BigGain());
    else
        rate = (1 - level.Before()) * (1 - level.Gain());
    return level.isBig;
}

bool PlayerDataModule::CalcPlayerGeniusDirectAdd(int levelOffset, BigInt& bigRate, double& rate,
                                                 Type type) {
    const SkillLevel level(levelOffset, type);
    if (level.isBig)
        bigRate = level.BigBefore() + level.BigGain();
    else
        rate = level.Before() + level.Gain();
    return level.isBig;
}

// Counts in tenths.
bool PlayerDataModule::CalcPlayerGeniusIncreaseLittleZooCoin(int levelOffset, BigInt& bigRate,
                                                             double&, Type type) {
    const SkillLevel level(levelOffset, type);
    // Before and gain are thousandths here: 500 and 200 give 1500 * 1200 / 100'000 = 18, and
    // nothing learnt gives 10, a factor of one. The answer is true whatever isBig says, as the
    // plain rate is not written.
    bigRate = (level.BigBefore() + 1000) * (int(level.Gain()) + 1000) / 100'000;
    return true;
}

void PlayerDataModule::OnSetPlayerGenius(SetDetailValueOfPlayerData& message) {
    // A positive deltaVal gives points, broadcast with -1 for the skill. Otherwise detailVal names
    // what to buy, and BuyGenius replaces by with the price. A refused purchase is not broadcast.
    int changed = -1, by = message.deltaVal;
    if (message.deltaVal >= 1)
        Genius().geniusPoint += message.deltaVal;
    else if (BuyGenius(Type(message.detailVal), by))
        changed = message.detailVal;
    else
        return;
    SetDetailValueOfPlayerData::Send(GameMessageDefine::BroadcastSetPlayerGenius, changed, by, 0);
    IsUpdataJudge_Coin();
}

// A stage that has nothing to learn cannot be reached.
bool PlayerDataModule::BuyGenius(Type type, int& price) {
    PlayerGenius& genius = Genius();
    if (type == Type::UpgradeGeniusStage) {
        price = Config::globalConfig::getInstace().taskupgradecast;
        if (genius.geniusPoint < price ||
            !Hub().logicTablePlayerGenius->GetPlayerGeniusStageDic(genius.geniusStage + 1))
            return false;
        ++genius.geniusStage;
    } else {
        const Config::studyCell* row = Study(genius.geniusStage, type);
        if (!row) Fail("the study stage {0} has no skill {1}", genius.geniusStage, int(type));
        price = row->studycast;
        if (genius.geniusPoint < price) return false;
        PlayerGeniusSkill& skill = genius.GetSkill(type);
        // The offset of 1 asks for the level being bought: a saved 3 gives the rate of level 4.
        // The upperlimit is checked inside this call too, before level and points change.
        if (skills[int(type)].rate(1, skill.rateBigData.coinBigInt, skill.rateNormalData, type))
            skill.rateBigData.BigIntToStr();
        ++skill.level;
    }
    genius.geniusPoint -= price;
    return true;
}

bool PlayerDataModule::JUdage_Genius(GlobalData::PlayerData& playerData) {
    PlayerGenius& genius = playerData.playerZoo.playerGenius;
    const auto* stage = Hub().logicTablePlayerGenius->GetPlayerGeniusStageDic(genius.geniusStage);
    if (!stage) return false;
    // Looks at the skills of the current stage, not at the price of the next one. Points equal to
    // the price are enough.
    for (const auto& [type, row] : *stage)
        if (genius.geniusPoint >= row->studycast &&
            genius.GetSkill(Type(type)).level < row->upperlimit)
            return true;
    return false;
}

}
