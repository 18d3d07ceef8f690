/*
 * Leads the player through a row of tasks, one at a time. Each task type has a message in
 * messageOfType; when it arrives, OnUpgrade updates the stored progress and tells the others with
 * RefreshTask. Progress is read from the save where the save can tell it, so upgrades made before
 * a task came up count at once. ReceiveTask moves on to the next task, and certain tasks also make
 * the ranking page due, which Tick_Rank opens.
 */
#include "game/bath/bath_task_module.h"

#include "game/core/bath_player_data.h"
#include "game/core/game_messages.h"
#include "game/core/global_data_manager.h"
#include "tables/bath/bath_global.h"
#include "tables/bath/bath_task.h"
#include "ui/framework/page_mgr.h"

using Tessel::MessageManager;

namespace Game {

using namespace MessageCenter;
using Config::bath_taskCell;
using Config::BathTaskType;
using ID = GameMessageDefine;

// The messages that move tasks on, by their types.
static constexpr int messageOfType[] = {ID::CollectVendingMachineReward,
                                        ID::UpgradeServiceIncomeFeeLvReply,
                                        ID::UpgradeServiceMaxServiceLvReply,
                                        ID::UpgradeServiceCDLvReply,
                                        ID::CreateServiceReply,
                                        ID::UpgradeBathHouseMaxServiceLvReply,
                                        ID::UpgradeBathHouseCDLvReply,
                                        ID::CreateCheckOutReply,
                                        ID::CreateScene,
                                        ID::FinishTask};
// The table is read at tasktype - 1, so types start at 1 and the order here must match theirs. A
// new type without a message stops the build.
static_assert(std::size(messageOfType) == BathTaskType::Last);

// The task in hand; none when all are done.
static const bath_taskCell* Task() {
    return Config::bath_taskConfig::getInstace().getCell(Hub().bathPlayerData->taskData.taskId);
}

void BathTaskModule::Init() {
    auto* bus = MessageManager::GetInstance();
    for (int messageID : messageOfType) bus->Regist<&BathTaskModule::OnUpgrade>(messageID, this);
    bus->Regist<&BathTaskModule::OnReceiveTask>(ID::ReceiveTask, this);
    // Comes before RefreshTask, so that its listeners find the progress already worked out.
    InitTaskData();
    bus->Send(ID::RefreshTask);
}

// Changes nothing and only reads the save. For types that the save cannot tell, such as vending
// rewards, it returns counted as it came.
int TaskProgress(const GlobalData::BathPlayerData& save, const bath_taskCell& task, int counted) {
    const GlobalData::BathStageData& stage = save.GetBathStageData();
    // taskparam1 is a service only for some types. For the others this result is not used.
    const auto service = stage.GetService(task.taskparam1);
    switch (task.tasktype) {
        case BathTaskType::ServiceIncome: return service ? service->inComeLv : 0;
        case BathTaskType::ServiceSeats: return service ? service->numServiceLv : 0;
        case BathTaskType::ServiceSpeed: return service ? service->cdLv : 0;
        // A task that is either done or not returns need itself, so the test against need holds
        // whatever its value is.
        case BathTaskType::NewService: return service ? task.need : 0;
        case BathTaskType::Lockers: return stage.bathHouse->numServiceLv;
        case BathTaskType::GateSpeed: return stage.bathHouse->cdLv;
        case BathTaskType::CheckOuts: return int(stage.checkOutList.size());
        // A parameter of 2 is reached once there are 3 scenes, since 2 < 2 does not hold.
        case BathTaskType::NewScene: return task.taskparam1 < save.GetNumScene() ? task.need : 0;
        default: return counted;
    }
}

// The overview must be visited while it is the task.
void BathTaskModule::InitTaskData() {
    const bath_taskCell* task = Task();
    if (!task) return;
    GlobalData::BathPlayerData& save = *Hub().bathPlayerData;
    int& done = save.taskData.currTaskFinishNum;
    // A vending task gets its own count back here, so rewards collected before a restart are kept.
    done = task->tasktype == BathTaskType::VisitOverview ? 0 : TaskProgress(save, *task, done);
}

void BathTaskModule::OnUpgrade(Tessel::MessageCenter::Message& message) {
    constexpr int overview = 10;
    if (!Task()) return;
    const bath_taskCell& task = *Task();
    int& done = Hub().bathPlayerData->taskData.currTaskFinishNum;
    // Type 1 reads entry 0. A message that belongs to another type leaves the progress alone but
    // still reaches RefreshTask below.
    if (message.messageID == messageOfType[task.tasktype - 1]) {
        switch (task.tasktype) {
            case BathTaskType::VendingRewards: ++done; break;
            case BathTaskType::NewScene: done = 1; break;
            case BathTaskType::VisitOverview:
                // The casts in this switch are unchecked, so whoever sends these IDs must use the
                // message classes named here.
                if (static_cast<Tessel::MessageInt&>(message).val == overview) done = 1;
                break;
            case BathTaskType::ServiceIncome:
            case BathTaskType::ServiceSeats:
            case BathTaskType::ServiceSpeed:
                // Another service is no news.
                if (static_cast<SetDetailValueOfPlayerData&>(message).detailVal != task.taskparam1)
                    return;
                // The level is read from the save and not counted up, so a repeated message does
                // no harm.
                [[fallthrough]];
            default: done = TaskProgress(*Hub().bathPlayerData, task, done);
        }
    }
    auto* bus = MessageManager::GetInstance();
    // Sent again for each later message while the finished task is still in hand.
    if (done >= task.need) bus->Send(ID::RefreshRedDotTips);
    bus->Send(ID::RefreshTask);
}

void BathTaskModule::OnReceiveTask(Tessel::MessageCenter::Message&) {
    GlobalData::BathTaskData& data = Hub().bathPlayerData->taskData;
    // The last task stays in hand: with 40 rows, 39 moves on to 40, and 40 stays.
    if (data.taskId + 1 > Config::bath_taskConfig::getInstace().RowNum) return;
    ++data.taskId;
    // InitTaskData would carry the old number over into a vending task. The other types are worked
    // out anew or set to 0 there.
    if (Task()->tasktype == BathTaskType::VendingRewards) data.currTaskFinishNum = 0;
    InitTaskData();
    MessageManager::GetInstance()->Send(ID::RefreshTask);
}

void BathTaskModule::RefreshRank() {
    GlobalData::RankData& rank = Hub().bathPlayerData->rankData;
    // Nothing to do once isRank is set, or while a page is already due.
    if (rank.isRank || rank.isTrigger) return;
    for (int task : Config::bath_globalConfig::getInstace().TaskTrigerRank)
        if (task == Hub().bathPlayerData->taskData.taskId) {
            rank.isTrigger = true;
            // Kept for the page, because the player may have moved on to another task before it
            // opens.
            rank.numTask = task;
        }
}

void BathTaskModule::Tick_Rank() {
    GlobalData::RankData& rank = Hub().bathPlayerData->rankData;
    // The page waits until the main page is the only active one, so it does not cover another.
    if (rank.isRank || !rank.isTrigger || !PageMgr::OnlyHaveOneActivePage("UIMain_Bath")) return;
    // Cleared before the page is shown, so that the next tick does not open it a second time.
    rank.isTrigger = false;
    PageMgr::ShowPage("UIRank_Bath", rank.numTask);
}

}
