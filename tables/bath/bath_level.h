#pragma once

#include "tables/config_table.h"

namespace Config {

// The levels of the bath centre as a whole, keyed from 1.
struct bath_levelCell {
    Amount accumulateCoin;  // coins earned in all that complete the level
    int reward;             // diamonds; 10,000 are one unit of money
    FIELDS(accumulateCoin, reward)
};
CONFIG_TABLE(bath_level, "bath/bath_level")

}
