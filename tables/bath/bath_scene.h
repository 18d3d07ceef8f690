#pragma once

#include "tables/config_table.h"

namespace Config {

// The scenes, each a larger bath centre than the one before, keyed from 0.
struct bath_sceneCell {
    int active;             // 1: can be opened
    std::string scenename;  // text keys
    std::string sceneinfo;
    std::string resname;  // engine scene to load
    Amount openprice;     // coins to open it
    Amount profit;        // multiplies the income of every service
    int freecash;         // coins of a fresh start
    std::string coinres;  // unused
    FIELDS(active, scenename, sceneinfo, resname, openprice, profit, freecash, coinres)
};
CONFIG_TABLE(bath_scene, "bath/bath_scene")

}
