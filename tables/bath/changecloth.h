#pragma once

#include "tables/config_table.h"

namespace Config {

// The outfits of a bather, keyed by the model that the bather wears now. All numbers are keys of
// the resource table.
struct changeclothCell {
    int normal;
    int swimsuit;
    int naked;
    FIELDS(normal, swimsuit, naked)
};
CONFIG_TABLE(changecloth, "bath/changecloth")

}
