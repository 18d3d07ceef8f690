#pragma once

#include "tables/config_table.h"

namespace Config {

// The lockers of the changing room, one row a locker level from 1. They limit how many bathers are
// inside.
struct bath_houseCell {
    int addnumber;  // unused: lockers that this level adds
    int number;     // lockers at this level
    Amount cost;    // coins to reach this level
    FIELDS(addnumber, number, cost)
};
CONFIG_TABLE(bath_house, "bath/bath_house")

}
