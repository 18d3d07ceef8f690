#pragma once

#include "tables/config_table.h"

namespace Config {

// The buffs of the zoo mode.
struct buffCell {
    std::string nametranslate;  // unused
    std::string nameremark;     // label for designers
    std::string icon;           // unused
    std::string desctranslate;  // unused
    int bufftype;
    float multiple;
    int time;              // unused
    int merge;             // 1: joins a running buff of its type
    std::string relation;  // unused
    FIELDS(nametranslate, nameremark, icon, desctranslate, bufftype, multiple, time, merge,
           relation)
};
CONFIG_TABLE(buff, "zoo/buff")

}
