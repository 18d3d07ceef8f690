#pragma once

#include "tables/config_table.h"

namespace Config {

// Reminders for a player who stays away, which the game does not use.
struct bath_noticeCell {
    std::string tips;  // text key
    int timer;         // seconds away
    FIELDS(tips, timer)
};
CONFIG_TABLE(bath_notice, "bath/bath_notice")

}
