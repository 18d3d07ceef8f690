#pragma once

#include "tables/config_table.h"

namespace Config {

// Sizes, numbers and chances in percent of the little and the big red diamonds; one row, keyed 1.
struct bath_red_diamondCell {
    int littleRedDiamondMin;
    int littleRedDiamondMax;
    int littleRedDiamondNum;
    int littleRedDiamondProbability;
    int bigRedDiamondMin;
    int bigRedDiamondMax;
    int bigRedDiamondNum;
    int bigRedDiamondAd;  // unused
    int bigRedDiamondProbability;
    int dayRedDiamondMax;
    FIELDS(littleRedDiamondMin, littleRedDiamondMax, littleRedDiamondNum,
           littleRedDiamondProbability, bigRedDiamondMin, bigRedDiamondMax, bigRedDiamondNum,
           bigRedDiamondAd, bigRedDiamondProbability, dayRedDiamondMax)
};
CONFIG_TABLE(bath_red_diamond, "bath/bath_red_diamond")

}
