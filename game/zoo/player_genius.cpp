/*
 * Gives the study skills their starting effects and converts their big amounts between number and
 * text. SetDefault lays the skills out in type order from 1, which GetSkill relies on.
 */
#include "game/zoo/player_genius.h"

#include "tables/zoo/global.h"
#include "tables/zoo/studyexplain.h"

namespace Game {

void PlayerGenius::SetDefault() {
    geniusPoint = Config::globalConfig::getInstace().InitialStudyNumber;
    geniusStage = 1;
    for (int type = 1; type <= int(PlayerGeniusType::GeniusSkillIncreaseClickShop); ++type) {
        PlayerGeniusSkill& skill = skills.emplace_back();
        skill.playerGeniusType = PlayerGeniusType(type);
        skill.isRateBigData = Config::studyexplainConfig::getInstace().Row(type).isbigdate == 1;
        // A factor of 1 changes nothing, while the chance of a double heart has to start at 0.
        // Both forms of the effect get the same rate.
        int rate = 1;
        if (skill.playerGeniusType == PlayerGeniusType::GeniusSkillIncreaseAllLittleZooCoin)
            rate = 10;
        if (skill.playerGeniusType == PlayerGeniusType::GeniusSkillIncreaseDoubleHeartP) rate = 0;
        skill.rateBigData.coinBigInt = rate;
        skill.rateNormalData = rate;
    }
}

void PlayerGenius::StrToBigint() {
    for (PlayerGeniusSkill& skill : skills) skill.rateBigData.StrToBigint();
}

void PlayerGenius::BigIntToStr() {
    for (PlayerGeniusSkill& skill : skills) skill.rateBigData.BigIntToStr();
}

}
