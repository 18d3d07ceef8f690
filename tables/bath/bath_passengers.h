#pragma once

#include "tables/config_table.h"

namespace Config {

// How many passengers come through the gate; one row, keyed 0.
struct bath_passengersCell {
    int pnb;    // passengers a minute at gate level 1
    float pn;   // passengers a minute that each level adds
    int costn;  // an upgrade costs 100 coins times a power of this
    int lvmax;
    FIELDS(pnb, pn, costn, lvmax)
};
CONFIG_TABLE(bath_passengers, "bath/bath_passengers")

}
