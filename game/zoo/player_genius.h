/*
 * Holds the player's study points, stage and skills, which prices and rewards look up by type
 * through GetSkill.
 */
#pragma once

#include "game/zoo/zoo_money.h"

namespace Game {

// The values pick the studyexplain row and the place in the skills list, so reordering them would
// mix up skills.
enum class PlayerGeniusType : int {
    UpgradeGeniusStage = 0,  // no skill
    GeniusSkillIncreaseBalloon,
    GeniusSkillReduceUpgradeLittileZoo,
    GeniusSkillIncreaseGiftBoxReward,
    GeniusSkillReduceBuyAnimal,
    GeniusSkillIncreaseAllLittleZooCoin,
    GeniusSkillIncreaseHeart,
    GeniusSkillIncreaseDoubleHeartP,
    GeniusSkillIncreaseOfflineReward,
    GeniusSkillIncreaseClickShop,
};

// A study skill. Its effect is a big amount or a plain factor.
struct PlayerGeniusSkill {
    PlayerGeniusType playerGeniusType = PlayerGeniusType::UpgradeGeniusStage;
    int level = 0;
    bool isRateBigData = false;
    MultiCoin rateBigData;
    double rateNormalData = 1;
    FIELDS(playerGeniusType, level, isRateBigData, rateBigData, rateNormalData)
};

struct PlayerGenius {
    int geniusPoint = 0;
    int geniusStage = 1;
    std::vector<PlayerGeniusSkill> skills;  // of the types from 1 on
    FIELDS(geniusPoint, geniusStage, skills)

    void SetDefault();
    // Type 1 is at index 0. UpgradeGeniusStage wraps around to a huge index, so at() throws.
    PlayerGeniusSkill& GetSkill(PlayerGeniusType type) { return skills.at(std::size_t(type) - 1); }
    void StrToBigint();
    void BigIntToStr();
};

}
