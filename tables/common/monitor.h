#pragma once

#include "tables/config_table.h"

namespace Config {

// What the zoo's analytics watch; the game does not use it.
struct monitorCell {
    std::string keytype;    // name in the analytics
    std::string valuetype;  // what it is called here
    FIELDS(keytype, valuetype)
};
CONFIG_TABLE(monitor, "common/monitor")

}
