#pragma once

#include "tables/config_table.h"

namespace Config {

// The animals of the team, in their order.
struct gameranksCell {
    std::vector<int> ranksanimalid;
    FIELDS(ranksanimalid)
};
CONFIG_TABLE(gameranks, "crossroad/gameranks")

}
