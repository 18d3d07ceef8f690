#pragma once

#include "tables/config_table.h"

namespace Config {

// The stages of the crossroad mini-game. Speeds are in lengths a second, intervals in seconds.
struct crossroadstageCell {
    int level;          // the stage, as the key
    int animalnum;      // animals in the team
    int roadnum;        // roads to cross
    float animalspeed;  // unused
    int roadweightmin;  // lanes a road
    int roadweightmax;
    float speedmin;  // of the cars
    float speedmax;
    float Intervalmin;  // between two cars of a lane
    float Intervalmax;
    int rewardtype;       // unused
    int firstgoldreward;  // unused
    int warddouble;       // unused
    FIELDS(level, animalnum, roadnum, animalspeed, roadweightmin, roadweightmax, speedmin, speedmax,
           Intervalmin, Intervalmax, rewardtype, firstgoldreward, warddouble)
};
CONFIG_TABLE(crossroadstage, "crossroad/crossroadstage")

}
