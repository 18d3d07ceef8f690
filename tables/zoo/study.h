#pragma once

#include "tables/config_table.h"

namespace Config {

// The study skills: each of the 21 stages offers five of the nine skills, from one level to
// another.
struct studyCell {
    int studystage;
    int studytype;              // skill, the key of its row in studyexplain
    int lowerlimit;             // level at the start of the stage
    int upperlimit;             // highest level in this stage
    int upgradelevel;           // levels that count for the next stage
    int studycast;              // study points a level
    float advance;              // effect of one level
    std::string value;          // unused: whole effect at upperlimit
    std::string previousvalue;  // whole effect at lowerlimit
    FIELDS(studystage, studytype, lowerlimit, upperlimit, upgradelevel, studycast, advance, value,
           previousvalue)
};
CONFIG_TABLE(study, "zoo/study")

}
