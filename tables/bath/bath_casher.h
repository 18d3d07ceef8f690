#pragma once

#include "tables/config_table.h"

namespace Config {

// The check-out counters in the order in which they are bought, keyed from 0.
struct bath_casherCell {
    std::string name;          // unused: text key of the upgrade's caption
    int open;                  // service that must stand first; 0: none
    Amount opencost;           // coins to buy the counter
    int casherefficiencybase;  // check-outs a minute at level 1
    float casherefficiencyn;   // check-outs a minute that each level adds
    int cashercostbase;        // coins from level 1 to 2
    float cashercostn;         // growth factor of that fee a level
    int lvmax;
    FIELDS(name, open, opencost, casherefficiencybase, casherefficiencyn, cashercostbase,
           cashercostn, lvmax)
};
CONFIG_TABLE(bath_casher, "bath/bath_casher")

}
