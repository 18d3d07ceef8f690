#pragma once

#include "tables/config_table.h"

namespace Config {

// The slots of the lucky wheel, keyed from 1.
struct bath_spinCell {
    int id;                  // 0 coins, 1 diamonds
    float spin_probability;  // weight of the slot
    int spin_time;           // minutes of the current income, or diamonds
    FIELDS(id, spin_probability, spin_time)
};
CONFIG_TABLE(bath_spin, "bath/bath_spin")

}
