#pragma once

#include "tables/config_table.h"

namespace Config {

// The species of the animal collection. Only the number of rows counts: it is the number of species
// that the collection has room for.
struct animalatlasCell {
    int buildid;
    std::string text;                // name of the enclosure
    int bigtype;                     // species, as in animalup
    std::vector<int> smalltypesort;  // order of the variants
    FIELDS(buildid, text, bigtype, smalltypesort)
};
CONFIG_TABLE(animalatlas, "zoo/animalatlas")

}
