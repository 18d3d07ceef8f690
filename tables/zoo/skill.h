#pragma once

#include "tables/config_table.h"

namespace Config {

// Skills of keepers and animals, which the game does not use.
struct skillCell {
    std::string skillname;
    int type;
    int quality;
    int buffid;
    std::string icon;
    std::string desc;
    std::string parameter;
    int cdtime;
    int target;
    FIELDS(skillname, type, quality, buffid, icon, desc, parameter, cdtime, target)
};
CONFIG_TABLE(skill, "zoo/skill")

}
