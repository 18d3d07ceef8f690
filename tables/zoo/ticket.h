#pragma once

#include "tables/config_table.h"

namespace Config {

// The entry gates, eight a scene; gate g of scene s has the key 8 * s + g - 1. What the gates of a
// scene share (price, levels and rewards) is read from its first gate.
struct ticketCell {
    std::string name;  // unused
    int scene;
    int open;                       // unused
    Amount number;                  // unused: coins to open the gate
    Amount pricebase;               // unused: base of the entry price
    std::string priceupformula;     // unused
    Amount depbase;                 // unused: base of the cost of a ticket level
    int depformula;                 // unused
    std::string speedupformula;     // unused
    int speedbase;                  // unused: visitors a minute at speed level 1
    float speedratio;               // unused: more of them with each further level
    int speedmaxlv;                 // unused
    Amount lvupcastbase;            // unused: base of the cost of a speed level
    int lvupcastformula;            // unused
    float lvupcastratio;            // unused: its growth a level
    std::string touristwalkinto;    // path to the queue
    int maxnumofperqueue;           // places in the queue
    int space;                      // unused
    int spaceformula;               // unused
    int spacemaxlv;                 // unused
    int lvmax;                      // unused: highest ticket level
    std::string gameobjectpath;     // unused
    std::string prohibitroute;      // scene object of the gate, below "damen"
    std::string prefabsname;        // unused: scene object of the gates, below "damen"
    std::vector<int> lvshage;       // unused: ticket levels that raise the price and bring a reward
    std::vector<int> lvrewardtype;  // unused: 1 item
    std::vector<int> lvreward;      // unused: item ID
    float lvratio;                  // unused: slope of the expected level of the speed cost
    int lvratio1;                   // unused: that level at speed level 0
    std::vector<int> star;          // unused
    int starsum;                    // unused
    float basenumber;               // unused: growth a level of the cost of a ticket level
    std::vector<int> lvshagecoefficient;  // unused: price factor of each range of lvshage
    FIELDS(name, scene, open, number, pricebase, priceupformula, depbase, depformula,
           speedupformula, speedbase, speedratio, speedmaxlv, lvupcastbase, lvupcastformula,
           lvupcastratio, touristwalkinto, maxnumofperqueue, space, spaceformula, spacemaxlv, lvmax,
           gameobjectpath, prohibitroute, prefabsname, lvshage, lvrewardtype, lvreward, lvratio,
           lvratio1, star, starsum, basenumber, lvshagecoefficient)
};
CONFIG_TABLE(ticket, "zoo/ticket")

}
