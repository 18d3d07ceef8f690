/*
 * Appends one fresh task for each type from GiftBoxTimes to TimeTicketTimes, both included, so the
 * enum values between them must follow each other without gaps.
 */
#include "game/core/zoo_records.h"

namespace Game {

void PenguinTaskModuleData::SetDefault() {
    for (auto type = PenguinTaskType::GiftBoxTimes; type <= PenguinTaskType::TimeTicketTimes;
         type = PenguinTaskType(int(type) + 1))
        taskList.push_back({int(type), -1, 0, 0});
}

}
