#pragma once

#include "tables/config_table.h"

namespace Config {

// The rewards of quick money, keyed by kind: 0 coins, 1 diamonds. Each kind has three sizes with
// their weights, in minutes of the current income or in diamonds.
struct bath_quickmoneyCell {
    int quickmoney_cdtime;  // unused
    float chance;           // weight of the kind
    float quickmoney1_probability;
    int quickmoney1_time;
    float quickmoney2_probability;
    int quickmoney2_time;
    float quickmoney3_probability;
    int quickmoney3_time;
    int quickmoney_cdLimit;  // unused
    FIELDS(quickmoney_cdtime, chance, quickmoney1_probability, quickmoney1_time,
           quickmoney2_probability, quickmoney2_time, quickmoney3_probability, quickmoney3_time,
           quickmoney_cdLimit)
};
CONFIG_TABLE(bath_quickmoney, "bath/bath_quickmoney")

}
