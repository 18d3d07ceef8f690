#pragma once

#include "tables/config_table.h"

namespace Config {

// What a visitor may do on a visit seat.
struct npcactionCell {
    std::string actionname;  // animation
    int weight;              // chance
    int effectresid;         // resource of an effect, -1 for none
    float effectY;           // its height
    FIELDS(actionname, weight, effectresid, effectY)
};
CONFIG_TABLE(npcaction, "zoo/npcaction")

}
