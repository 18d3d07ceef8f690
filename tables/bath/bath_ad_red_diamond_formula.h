#pragma once

#include "tables/config_table.h"

namespace Config {

// How much the rewarded videos of a player are worth, by how many were watched so far.
struct bath_ad_red_diamond_formulaCell {
    std::string nameremarks;  // label for designers
    int times_min;            // unused: first video of the range
    int times_max;            // last video of the range
    int hongbao_cash_out_formul;
    int kx_share_cash_out_times;
    int kx_bank_cash_out_times;
    FIELDS(nameremarks, times_min, times_max, hongbao_cash_out_formul, kx_share_cash_out_times,
           kx_bank_cash_out_times)
};
CONFIG_TABLE(bath_ad_red_diamond_formula, "bath/bath_ad_red_diamond_formula")

}
