#pragma once

#include "tables/config_table.h"

namespace Config {

// Goods for a shop that takes money, which the game does not have; keyed from 0.
struct bath_rechargeCell {
    std::string val;
    int itemType;
    std::string price;
    FIELDS(val, itemType, price)
};
CONFIG_TABLE(bath_recharge, "bath/bath_recharge")

}
