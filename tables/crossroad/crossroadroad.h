#pragma once

#include "tables/config_table.h"

namespace Config {

// The road templates by number of lanes.
struct crossroadroadCell {
    int resid;  // resource
    FIELDS(resid)
};
CONFIG_TABLE(crossroadroad, "crossroad/crossroadroad")

}
