#pragma once

#include "tables/config_table.h"

namespace Config {

// The amounts that a player can cash out, keyed from 1. Whether one is open is the server's word.
struct bath_hongbao_cash_outCell {
    std::string nameremarks;  // label for designers
    int taskpre;              // unused
    int tasktype;             // unused
    int need;
    std::string tips;  // text key; {0} takes the diamonds needed, {1} the same as money
    std::string info;  // unused
    int reward;        // diamonds; 10,000 are one unit of money
    int order;         // unused
    int times;
    int times_day;
    int timestype;
    FIELDS(nameremarks, taskpre, tasktype, need, tips, info, reward, order, times, times_day,
           timestype)
};
CONFIG_TABLE(bath_hongbao_cash_out, "bath/bath_hongbao_cash_out")

}
