/*
 * Counts watched videos and tells how far the player is with the current task. Task progress has
 * two sources: some types are read from the save at the moment of asking, the others from counters
 * in taskList. GetTaskByID hides the difference, and IsCurrTaskComplete compares its answer with a
 * need that is capped to what can be reached. The video counters lead to a coin reward after a set
 * number of views.
 */
#include "game/zoo/zoo_records.h"

#include "game/core/game_messages.h"
#include "game/core/game_types.h"
#include "game/core/global_data_manager.h"
#include "game/zoo/game_point_new.h"
#include "game/zoo/player_data.h"
#include "game/zoo/player_data_module.h"
#include "platform/clock.h"
#include "tables/zoo/buildup.h"
#include "tables/zoo/global.h"
#include "tables/zoo/task.h"

#include <algorithm>

namespace Game {

namespace {

const Config::taskCell& TaskRow(int taskID) { return Config::taskConfig::getInstace().Row(taskID); }

// How far a task is whose progress can be told from the save.
std::optional<int> ProgressInSave(const Config::taskCell& task) {
    auto& zoo = Hub().playerData->playerZoo;
    auto littleZoo = [&] {  // closed as long as the save does not know it
        const int place = zoo.GetPenguinLittleZooIDIndexOfDataIdx(task.taskparam1);
        return place < 0 ? PenguinLittleZooModuleData()
                         : zoo.penguinLittleZooModuleDatas[std::size_t(place)];
    };
    switch (PenguinTaskType(task.tasktype)) {
        case PenguinTaskType::UpgradeLittleZooLevel: return littleZoo().level;
        case PenguinTaskType::OwnerNormalAnimal: return zoo.GetTotalNormalAnimalNum();
        // Becomes 1 when open and 0 when closed.
        case PenguinTaskType::OpenLittleZoo: return littleZoo().level > 0;
        case PenguinTaskType::UpgradeLittleZooStage: return littleZoo().stage;
        default: return {};
    }
}

// How far a player can get with a task, whatever its row asks for.
int Limit(const Config::taskCell& task) {
    const auto& buildings = Config::buildupConfig::getInstace();
    switch (PenguinTaskType(task.tasktype)) {
        case PenguinTaskType::UpgradeLittleZooLevel: return buildings.Row(task.taskparam1).lvmax;
        case PenguinTaskType::UpgradeLittleZooStage:
            return buildings.Row(task.taskparam1).stagelvmax;
        case PenguinTaskType::OwnerNormalAnimal: {
            int animals = 0;
            // Other building types are left out of the sum.
            for (const auto& [key, row] : buildings.AllData)
                if (row.buildtype == int(BuildingType::LittleZoo)) animals += row.maxanimal;
            return animals;
        }
        default: return task.need;
    }
}

}

// Counts the view under its own kind and then among all. With an AdvertRewardNumber of 5 the fifth
// view sends the coins and the common count starts again at 0; the counts by kind go on. The
// report at the end is made for every view, rewarded or not.
void PlayerNumberOfVideosWatched::SetNumberOfVideoViews(AdTagFM adTagFM) {
    switch (adTagFM) {
        case AdTagFM::Add_Double_Advert: break;  // counts among all only
        case AdTagFM::Add_Tourist_Advert: ++playerLockVisitorNumberAdsVideoCount; break;
        case AdTagFM::Add_Ticket_Advert: ++playerLockEntryExpediteAdsVideoCount; break;
        case AdTagFM::Add_Visit_Advert: ++playerLockVisitorExpediteAdsVideoCount; break;
        case AdTagFM::Add_Offline_Advert: ++playerLockOfflineAdsVideoCount; break;
        case AdTagFM::Add_Viptiming_Advert: ++playerFreeItemAdsVideoCount; break;
        case AdTagFM::Add_Heart_Advert: ++playerHeartAdsVideoCount; break;
    }
    if (++playerWatchAdsVideoCount >= Config::globalConfig::getInstace().AdvertRewardNumber) {
        MessageCenter::SetValueOfPlayerData::Send(
            MessageCenter::GameMessageDefine::AddCoinOfPlayerDataMSSC, 0,
            PlayerDataModule::OnGetAdvertGoldCoin(), 0);
        playerWatchAdsVideoCount = 0;
    }
    GamePoint_New::GetInstance()->GamePoint_AD_Finish(adTagFM);
}

// Makes one counter for each type in the range, so the enum's values there have to be consecutive.
// It appends without clearing: on a filled list the types would be doubled, and GetTaskByType
// would find just the first.
void PenguinTaskModuleData::SetDefault() {
    for (auto type = PenguinTaskType::GiftBoxTimes; type <= PenguinTaskType::TimeTicketTimes;
         type = PenguinTaskType(int(type) + 1))
        taskList.push_back({int(type), -1, 0, 0});
}

PenguinTask* PenguinTaskModuleData::GetTaskByType(PenguinTaskType taskType) {
    for (PenguinTask& task : taskList)
        if (task.taskType == int(taskType)) return &task;
    return nullptr;
}

// Returns a copy, so changing it does not change the counter; GetTaskByType gives access to the
// stored one. Progress from the save fills both progress fields. A counter is found by type alone,
// without regard to taskparam1.
std::optional<PenguinTask> PenguinTaskModuleData::GetTaskByID(int taskID) {
    const Config::taskCell& row = TaskRow(taskID);
    if (auto progress = ProgressInSave(row))
        return PenguinTask{row.tasktype, row.taskparam1, *progress, *progress};
    const PenguinTask* counter = GetTaskByType(PenguinTaskType(row.tasktype));
    return counter ? std::optional(*counter) : std::nullopt;
}

int PenguinTaskModuleData::GetCurrTaskNeed() const {
    const Config::taskCell& row = TaskRow(currTaskID);
    // If a row asks for level 200 but lvmax is 150, the need is 150; otherwise the task could
    // never be completed.
    return std::min(row.need, Limit(row));
}

bool PenguinTaskModuleData::IsCurrTaskComplete() {
    const auto task = GetTaskByID(currTaskID);
    // A task without any known progress counts as incomplete, and so does every task once
    // isCompleteLastTask is set.
    return task && !isCompleteLastTask && task->taskProcess1 >= GetCurrTaskNeed();
}

// Dormant: not used by the zoo as it is.

void PlayerNumberOfVideosWatched::SetResetVideosWatchedData() {
    playerLockOfflineAdsVideoCount = playerLockGainDoubleAdsVideoCount = 0;
    playerLockFreeMoneyAdsVideoCount = playerFreeItemAdsVideoCount = 0;
    playerLockVisitorExpediteAdsVideoCount = playerLockEntryExpediteAdsVideoCount = 0;
    Hub().playerData->playerZoo.LastLogingDate_Day = Clock::Date(Clock::LocalTicks()).day;
}

}
