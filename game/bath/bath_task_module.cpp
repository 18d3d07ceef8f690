#include "game/bath/bath_task_module.h"

#include "game/bath/model_bath_house.h"
#include "game/bath/model_check_out.h"
#include "game/bath/model_service.h"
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
using ID = GameMessageDefine;

// The kinds of tasks, by their numbers in the table, and the messages that move them on.
enum BathTaskType : int {
    VendingRewards = 1,
    ServiceIncome,
    ServiceSeats,
    ServiceSpeed,
    NewService,
    Lockers,
    GateSpeed,
    CheckOuts,
    NewScene,
    VisitOverview,
};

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

// The task in hand; none when all are done.
static const bath_taskCell* Task() {
    return Config::bath_taskConfig::getInstace().getCell(Hub().bathPlayerData->taskData.taskId);
}

void BathTaskModule::Init() {
    auto* bus = MessageManager::GetInstance();
    for (int messageID : messageOfType) bus->Regist<&BathTaskModule::OnUpgrade>(messageID, this);
    bus->Regist<&BathTaskModule::OnReceiveTask>(ID::ReceiveTask, this);
    InitTaskData();
    bus->Send(ID::RefreshTask);
}

// How far a task is, as the state of the centre tells it. Some kinds it cannot tell: they keep what
// was saved.
static int Progress(const bath_taskCell& task, int saved) {
    const GlobalData::BathPlayerData& save = *Hub().bathPlayerData;
    const auto service = save.GetBathStageData().GetService(task.taskparam1);
    switch (task.tasktype) {
        case ServiceIncome: return service ? service->inComeLv : 0;
        case ServiceSeats: return service ? service->numServiceLv : 0;
        case ServiceSpeed: return service ? service->cdLv : 0;
        case NewService: return Hub().modelServiceS->GetModel(task.taskparam1) ? task.need : 0;
        case Lockers: return Hub().modelBathHouseS->GetModel()->numServiceLv;
        case GateSpeed: return Hub().modelBathHouseS->GetModel()->cdLv;
        case CheckOuts: return int(Hub().modelCheckOutS->GetModelDict().size());
        case NewScene: return task.taskparam1 < save.GetNumScene() ? task.need : 0;
        case VisitOverview: return 0;
        default: return saved;
    }
}

void BathTaskModule::InitTaskData() {
    int& done = Hub().bathPlayerData->taskData.currTaskFinishNum;
    if (const bath_taskCell* task = Task()) done = Progress(*task, done);
}

void BathTaskModule::OnUpgrade(Tessel::MessageCenter::Message& message) {
    constexpr int overview = 10;
    if (!Task()) return;
    const bath_taskCell& task = *Task();
    int& done = Hub().bathPlayerData->taskData.currTaskFinishNum;
    if (message.messageID == messageOfType[task.tasktype - 1]) {
        switch (task.tasktype) {
            case VendingRewards: ++done; break;
            case NewScene: done = 1; break;
            case VisitOverview:
                if (static_cast<Tessel::MessageInt&>(message).val == overview) done = 1;
                break;
            case ServiceIncome:
            case ServiceSeats:
            case ServiceSpeed:
                // Another service is no news.
                if (static_cast<SetDetailValueOfPlayerData&>(message).detailVal != task.taskparam1)
                    return;
                [[fallthrough]];
            default: done = Progress(task, done);
        }
    }
    auto* bus = MessageManager::GetInstance();
    if (done >= task.need) bus->Send(ID::RefreshRedDotTips);
    bus->Send(ID::RefreshTask);
}

void BathTaskModule::OnReceiveTask(Tessel::MessageCenter::Message&) {
    GlobalData::BathTaskData& data = Hub().bathPlayerData->taskData;
    if (data.taskId + 1 > Config::bath_taskConfig::getInstace().RowNum) return;
    ++data.taskId;
    if (Task()->tasktype == VendingRewards) data.currTaskFinishNum = 0;
    InitTaskData();
    MessageManager::GetInstance()->Send(ID::RefreshTask);
}

void BathTaskModule::RefreshRank() {
    GlobalData::RankData& rank = Hub().bathPlayerData->rankData;
    if (rank.isRank || rank.isTrigger) return;
    for (int task : Config::bath_globalConfig::getInstace().TaskTrigerRank)
        if (task == Hub().bathPlayerData->taskData.taskId) {
            rank.isTrigger = true;
            rank.numTask = task;
        }
}

void BathTaskModule::Tick_Rank() {
    GlobalData::RankData& rank = Hub().bathPlayerData->rankData;
    if (rank.isRank || !rank.isTrigger || !PageMgr::OnlyHaveOneActivePage("UIMain_Bath")) return;
    rank.isTrigger = false;
    PageMgr::ShowPage("UIRank_Bath", rank.numTask);
}

}
