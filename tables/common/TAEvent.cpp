/*
 * Turns the number of an analytics event into the text name that the service knows, through one
 * overload for each of the two event enums; the argument's type picks the list, and no state is
 * kept.
 */
#include "tables/common/TAEvent.h"

namespace Config {

std::string EventName(TaEventNameEnumConfig event) {
    using enum TaEventNameEnumConfig;
    // There is no default case, so a compiler that checks switches can report an enumerator added
    // without a name.
    switch (event) {
        case register_: return "register";  // C++ keeps the word to itself
        case gamestart: return "gamestart";
        case newguide_end: return "newguide_end";
        case newanimal_buy: return "newanimal_buy";
        case newbuild_levelup: return "newbuild_levelup";
        case gold_draw: return "gold_draw";
        case study_levelup: return "study_levelup";
        case skill_levelup: return "skill_levelup";
        case task_reward: return "task_reward";
        case video_finish: return "video_finish";
        case CheatingUser: return "CheatingUser";
    }
    return "";
}

// The enumerators are brought in inside each function because both enums have a CheatingUser, 11
// in the first and 20 here.
std::string EventName(Bath_TaEventNameEnumConfig event) {
    using enum Bath_TaEventNameEnumConfig;
    switch (event) {
        case game_start_first: return "game_start_first";
        case game_start: return "game_start";
        case upgrade_price: return "upgrade_price";
        case upgrade_seat: return "upgrade_seat";
        case upgrade_efficiency: return "upgrade_efficiency";
        case upgrade_casher: return "upgrade_casher";
        case reward_quickmoney: return "reward_quickmoney";
        case upgrade_poor: return "upgrade_poor";
        case upgrade_locker: return "upgrade_locker";
        case build_success: return "build_success";
        case newcity: return "newcity";
        case TaskEvent: return "TaskEvent";
        case PermanentBuffEvent: return "PermanentBuffEvent";
        case ZRTRewardAD: return "ZRTRewardAD";
        case User_level: return "User_level";
        case hongbao_cashout: return "hongbao_cashout";
        case CheatingUser: return "CheatingUser";
    }
    // Reached by a value without an enumerator, such as 6, 7 or 8 cast to this type.
    return "";
}

}
