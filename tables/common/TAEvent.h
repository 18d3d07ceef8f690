#pragma once

#include "tables/config_table.h"

namespace Config {

// The zoo's analytics events, keyed by their number: up to five properties, each a name and a text
// that takes its value at {0}. Whoever sends an event fills a copy of its row.
struct TAEventCell {
    std::string isName;  // label for designers
    std::string attribute1_key;
    std::string attribute1_value;
    std::string attribute2_key;
    std::string attribute2_value;
    std::string attribute3_key;
    std::string attribute3_value;
    std::string attribute4_key;
    std::string attribute4_value;
    std::string attribute5_key;
    std::string attribute5_value;
    FIELDS(isName, attribute1_key, attribute1_value, attribute2_key, attribute2_value,
           attribute3_key, attribute3_value, attribute4_key, attribute4_value, attribute5_key,
           attribute5_value)
};
CONFIG_TABLE(TAEvent, "common/TAEvent")

// The numbers of these events.
enum class TaEventNameEnumConfig {
    register_ = 1,
    gamestart = 2,
    newguide_end = 3,
    newanimal_buy = 4,
    newbuild_levelup = 5,
    gold_draw = 6,
    study_levelup = 7,
    skill_levelup = 8,
    task_reward = 9,
    video_finish = 10,
    CheatingUser = 11,
};

// The analytics events of the bath centre.
enum class Bath_TaEventNameEnumConfig {
    game_start_first = 1,
    game_start = 2,
    upgrade_price = 3,
    upgrade_seat = 4,
    upgrade_efficiency = 5,
    upgrade_casher = 9,
    reward_quickmoney = 10,
    upgrade_poor = 11,
    upgrade_locker = 12,
    build_success = 13,
    newcity = 14,
    TaskEvent = 15,
    PermanentBuffEvent = 16,
    ZRTRewardAD = 17,
    User_level = 18,
    hongbao_cashout = 19,
    CheatingUser = 20,
};

// The names under which the analytics service knows the events.
std::string EventName(TaEventNameEnumConfig event);
std::string EventName(Bath_TaEventNameEnumConfig event);

}
