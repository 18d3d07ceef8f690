#pragma once

#include "tables/config_table.h"

namespace Config {

// The tasks in the order in which the player meets them, keyed from 1.
struct bath_taskCell {
    std::string title;  // text keys
    std::string tips;

    // What counts: 1 rewards of the vending machine; 2 income level, 3 seats and 4 speed level of a
    // service; 5 a service is built; 6 locker level; 7 gate level; 8 check-out counters; 9 a scene
    // is open; 10 the overview was visited.
    int tasktype;
    int taskparam1;           // the service or the scene, else -1
    std::string nameremarks;  // the designer's note
    int need;                 // how much of it
    int rewardtype;           // 0 coins, 1 diamonds
    int skip;
    int scene;
    int taskparam2;
    std::string nametranslate;
    int reward;
    FIELDS(title, tips, tasktype, taskparam1, nameremarks, need, rewardtype, skip, scene,
           taskparam2, nametranslate, reward)
};
CONFIG_TABLE(bath_task, "bath/bath_task")

}
