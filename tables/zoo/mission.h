#pragma once

#include "tables/config_table.h"

namespace Config {

// The guide missions, one chain in the order of their IDs.
struct missionCell {
    int nextid;
    std::string nametranslate;  // unused
    std::string nameremarks;    // label for designers
    std::string description;    // unused
    // What counts: 1 the level of the parking, 2 of an entry gate, 3 of a little zoo, 4 its visits,
    // 5 adverts, 6 new little zoos.
    int tasktype;
    std::string taskparam1;  // the building, or the kind of advert
    int need;                // how much of it
    std::string reward;      // item ID
    int skip;                // unused
    int scene;
    int taskparam2;      // which level of the building
    int isrerecordtime;  // unused
    FIELDS(nextid, nametranslate, nameremarks, description, tasktype, taskparam1, need, reward,
           skip, scene, taskparam2, isrerecordtime)
};
CONFIG_TABLE(mission, "zoo/mission")

}
