#pragma once

#include "tables/config_table.h"

namespace Config {

// What counts for a task.
struct BathTaskType {
    enum : int {
        VendingRewards = 1,  // collected from the vending machine
        ServiceIncome = 2,   // income level of a service
        ServiceSeats = 3,
        ServiceSpeed = 4,  // speed level
        NewService = 5,    // it is built
        Lockers = 6,       // locker level
        GateSpeed = 7,     // gate level
        CheckOuts = 8,     // counters
        NewScene = 9,      // it is open
        VisitOverview = 10,
        Last = VisitOverview,
    };
};

// The tasks in the order in which the player meets them, keyed from 1.
struct bath_taskCell {
    std::string title;  // text keys
    std::string tips;
    int tasktype;               // a BathTaskType
    int taskparam1;             // the service or the scene, else -1
    std::string nameremarks;    // the designer's note
    int need;                   // how much of it
    int rewardtype;             // 0 coins, 1 diamonds
    int skip;                   // unused
    int scene;                  // unused
    int taskparam2;             // unused
    std::string nametranslate;  // unused
    int reward;
    FIELDS(title, tips, tasktype, taskparam1, nameremarks, need, rewardtype, skip, scene,
           taskparam2, nametranslate, reward)
};
CONFIG_TABLE(bath_task, "bath/bath_task")

}
