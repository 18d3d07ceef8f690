#pragma once

#include "tables/config_table.h"

namespace Config {

// The income levels of every service in 24 bands. Entering a band multiplies the income; the page
// of the service shows the bands as milestones. The bands of a service stand in rising order.
struct bath_buildinfoCell {
    int ID;            // building ID of the service
    int lvmax;         // last income level of the band
    std::string name;  // text keys of the equipment that the band stands for
    std::string info;
    std::string icon;
    Amount profit;           // multiplies the income; an amount as decimal text
    std::string profitnext;  // what this band adds: its profit over that of the band before
    FIELDS(ID, lvmax, name, info, icon, profit, profitnext)
};
CONFIG_TABLE(bath_buildinfo, "bath/bath_buildinfo")

}
