#pragma once

#include "tables/config_table.h"

namespace Config {

// The decoration chests, keyed by the scene that sells them; scene 0 sells none. With n chests
// bought today the next one costs cmn * (n + 1) ^ ccmb coins or cdn + ccdb * n diamonds.
struct bath_chestCell {
    int sceneID;            // unused: the key once more
    std::string chestname;  // text key
    int pricelvmax;         // chests a day
    Amount cmn;
    float ccmb;
    int cdn;
    float ccdb;
    std::vector<int> dropgroup;  // decorations that may be inside
    FIELDS(sceneID, chestname, pricelvmax, cmn, ccmb, cdn, ccdb, dropgroup)
};
CONFIG_TABLE(bath_chest, "bath/bath_chest")

}
