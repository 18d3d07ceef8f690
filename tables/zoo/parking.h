#pragma once

#include "tables/config_table.h"

namespace Config {

// The parking lots, one a scene. The three upgrades (car arrivals, spaces, profit) have a base cost
// each, which grows by basenumber with every level.
struct parkingCell {
    std::string buildname;  // unused
    int scene;
    int price;                            // unused
    int priceformula;                     // unused
    int touristbase;                      // unused: arrivals at level 0
    int touristformula;                   // unused
    int touristmaxlv;                     // unused: highest level of arrivals and of spaces
    Amount touristcastbase;               // unused: coins for more arrivals
    int touristcastformula;               // unused
    int spacebase;                        // spaces at level 0
    int spaceformula;                     // unused
    int spacemaxlv;                       // unused
    Amount spaceupcastbase;               // unused: coins for more spaces
    int spaceupcastformula;               // unused
    Amount depletebase;                   // unused: coins for more profit
    int depleteformula;                   // unused
    int lvmax;                            // unused: highest profit level
    std::vector<int> openlv;              // unused: last space level of each layout
    std::string prefabsname;              // unused: scene object, below "damen"
    std::vector<std::string> openggroup;  // unused: resources of the layouts
    std::vector<int> openseatdir;         // side of each group of spaces, -1 or 1
    std::vector<int> lvshage;             // unused: profit levels that bring a reward
    std::vector<int> lvrewardtype;        // unused: 1 item
    std::vector<int> lvreward;            // unused: item ID
    std::vector<int> star;                // unused
    int starsum;                          // unused
    float basenumber;                     // unused
    FIELDS(buildname, scene, price, priceformula, touristbase, touristformula, touristmaxlv,
           touristcastbase, touristcastformula, spacebase, spaceformula, spacemaxlv,
           spaceupcastbase, spaceupcastformula, depletebase, depleteformula, lvmax, openlv,
           prefabsname, openggroup, openseatdir, lvshage, lvrewardtype, lvreward, star, starsum,
           basenumber)
};
CONFIG_TABLE(parking, "zoo/parking")

}
