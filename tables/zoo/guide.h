#pragma once

#include "tables/config_table.h"

namespace Config {

// What the newbie guide says, by its step; steps without a row say nothing.
struct guideCell {
    std::string guidetext;  // text key
    float time;             // unused
    FIELDS(guidetext, time)
};
CONFIG_TABLE(guide, "zoo/guide")

}
