#pragma once

#include "tables/config_table.h"

namespace Config {

// The looks of the coins; a scene names its own in moneyid.
struct moneyCell {
    std::string moneyname;  // unused
    std::string moneyicon;
    std::string bigmoneyicon;    // heap of coins
    std::string moneyeffect;     // where a visitor pays
    std::string mapmoneyeffect;  // object of the world map that shows earned coins
    FIELDS(moneyname, moneyicon, bigmoneyicon, moneyeffect, mapmoneyeffect)
};
CONFIG_TABLE(money, "zoo/money")

}
