#pragma once

#include "tables/config_table.h"

namespace Config {

// The exit gates by gate ID, which the zoo does not use; one more opens with every 100 exit-gate
// levels. Price and time are read from row 1 for all of them.
struct exitgateCell {
    std::string name;  // unused
    int open;          // unused
    int number;        // unused
    int baseprice;
    std::string priceupformula;    // unused
    int speed;                     // seconds of a check-out at level 50
    std::string speedupformula;    // unused
    std::string positiveexitgate;  // paths to the gate from either side
    std::string negativeexitgate;
    int maxnumofperqueue;        // places in the queue
    int space;                   // unused
    int spaceformula;            // unused
    int lvmax;                   // unused
    std::string gameobjectpath;  // scene object
    int depbase;                 // unused
    int depformula;              // unused
    FIELDS(name, open, number, baseprice, priceupformula, speed, speedupformula, positiveexitgate,
           negativeexitgate, maxnumofperqueue, space, spaceformula, lvmax, gameobjectpath, depbase,
           depformula)
};
CONFIG_TABLE(exitgate, "zoo/exitgate")

}
