#pragma once

#include "tables/config_table.h"

namespace Config {

// How the study page shows the skills, by skill; row 0 is the next stage.
struct studyexplainCell {
    std::string title;    // text key
    std::string explain;  // text key; "{0}" is the effect of a level, "{1}" the whole effect
    std::string icon;
    int isbigdate;  // 1: the effect is a big integer
    FIELDS(title, explain, icon, isbigdate)
};
CONFIG_TABLE(studyexplain, "zoo/studyexplain")

}
