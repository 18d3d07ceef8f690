#pragma once

#include "tables/config_table.h"

namespace Config {

// Permanent upgrades, bought with diamonds and kept in every scene; keyed from 0.
struct bath_superupgradeCell {
    std::string name;  // text key
    std::string tips;  // text key; {0} takes the value
    std::string icon;

    // What the upgrade improves: 0 walking speed, 1 vending machine, 2 quick money, 3 speed buff
    // (seconds), 4 promotion, 5 time away that earns (seconds), 6 check-out speed, 7 speed and
    // 8 upgrade fee of one service, 9 lockers.
    int buildtype;
    int buildid;  // the service of types 7 and 8, else -1
    int active;   // 1: on offer
    int levelmax;

    // Value and price in diamonds by level; what stands above levelmax is filler.
    float lv1effect;
    int lv1cost;
    float lv2effect;
    int lv2cost;
    float lv3effect;
    int lv3cost;
    float lv4effect;
    int lv4cost;
    float lv5effect;
    int lv5cost;
    float lv6effect;
    int lv6cost;
    float lv7effect;
    int lv7cost;
    float lv8effect;
    int lv8cost;
    float lv9effect;
    int lv9cost;
    float lv10effect;
    int lv10cost;

    FIELDS(name, tips, icon, buildtype, buildid, active, levelmax, lv1effect, lv1cost, lv2effect,
           lv2cost, lv3effect, lv3cost, lv4effect, lv4cost, lv5effect, lv5cost, lv6effect, lv6cost,
           lv7effect, lv7cost, lv8effect, lv8cost, lv9effect, lv9cost, lv10effect, lv10cost)
};
CONFIG_TABLE(bath_superupgrade, "bath/bath_superupgrade")

}
