#pragma once

#include "tables/config_table.h"

namespace Config {

// The groups of little zoos by group ID: they open one after another, each on a further piece of
// ground.
struct groupCell {
    std::string test;          // label for designers
    std::vector<int> startid;  // little zoos as they open; the last one brings the next group
    int scene;
    std::vector<int> groupweight;  // chance of each little zoo to be visited
    int againweight;               // percent, unused
    int gotoweight;                // percent, unused
    int zoopartresID;              // resource of the ground piece; below 1 for none
    float groundsize;              // its length
    FIELDS(test, startid, scene, groupweight, againweight, gotoweight, zoopartresID, groundsize)
};
CONFIG_TABLE(group, "zoo/group")

}
