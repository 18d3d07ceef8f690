#pragma once

#include "tables/config_table.h"

namespace Config {

// Buffs that run for a time, keyed by their type.
struct bath_buffCell {
    std::string nametranslate;  // unused
    std::string nameremark;     // label for designers
    std::string icon;           // unused
    std::string desctranslate;  // unused
    int bufftype;          // 1 income times, 2 faster service, 3 income plus, 4 passengers times
    float multiple;        // strength
    int time;              // seconds of one grant
    int merge;             // 1: a new grant lengthens a running one
    std::string relation;  // unused
    FIELDS(nametranslate, nameremark, icon, desctranslate, bufftype, multiple, time, merge,
           relation)
};
CONFIG_TABLE(bath_buff, "bath/bath_buff")

}
