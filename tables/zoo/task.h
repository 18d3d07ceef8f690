#pragma once

#include "tables/config_table.h"

namespace Config {

// The penguin tasks, one chain in the order of their IDs.
struct taskCell {
    int nextid;               // -1 after the last one
    std::string description;  // text key; takes the little zoo's name and need
    std::string icon;         // of the reward
    // What counts: 1 the level of a little zoo, 2 normal animals, 3 gift boxes, 4 balloon rewards,
    // 5 hearts, 6 shop visits, 9 an open little zoo, 10 its stage.
    int tasktype;
    int taskparam1;             // the little zoo, or -1
    std::string nameremarks;    // label for designers
    int need;                   // how much of it
    int reward;                 // item ID
    int isrerecordtime;         // 1: only what happens from now on counts
    int skip;                   // unused
    int scene;                  // unused
    int taskparam2;             // unused
    std::string nametranslate;  // unused
    FIELDS(nextid, description, icon, tasktype, taskparam1, nameremarks, need, reward,
           isrerecordtime, skip, scene, taskparam2, nametranslate)
};
CONFIG_TABLE(task, "zoo/task")

}
