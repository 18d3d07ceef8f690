/*
 * Drives the chain of penguin tasks from messages on the bus. Some messages only cause a new look
 * at whether the current task is done, others first raise a counter, and the completion message
 * moves the chain on. The current task and the counters live in the save, not in the module, so
 * the save must be loaded before a message arrives.
 */
#include "game/zoo/penguin_task_module.h"

#include "game/core/global_data_manager.h"
#include "game/zoo/player_data.h"
#include "game/zoo/zoo_messages.h"
#include "tables/zoo/task.h"

using Tessel::MessageManager;

namespace Game {

using namespace MessageCenter;
using ID = GameMessageDefine;

static PenguinTaskModuleData& Tasks() { return Hub().playerData->playerZoo.penguinTaskModuleData; }

void PenguinTaskModule::Init() {
    using Module = PenguinTaskModule;
    auto* bus = MessageManager::GetInstance();
    // What these four report is not counted here; they only prompt the check for the red point.
    for (int messageID : {ID::BroadcastPenguinLittleZooLevel, ID::BroadcastBuyPenguinNormalAnimal,
                          ID::BroadcastPenguinLittleZooStage, ID::BroadcastOpenNewLittleZoo})
        bus->Regist<&Module::OnProgress>(messageID, this);
    bus->Regist<&Module::OnAdWatchComplete>(ID::AdWatchComplete, this);
    for (int messageID : {ID::BroadcastCompleteOneGiftBox, ID::BroadcastCompleteOneHeart,
                          ID::BroadcastCompleteOneClickShop})
        bus->Regist<&Module::OnCounted>(messageID, this);
    bus->Regist<&Module::OnCompletePenguinTask>(ID::CompletePenguinTask, this);
}

void PenguinTaskModule::SendRedPoint() {
    if (Tasks().IsCurrTaskComplete())
        MessageManager::GetInstance()->Send(ID::ShowPenguinTaskRedPoint);
}

void PenguinTaskModule::OnProgress(Tessel::MessageCenter::Message&) { SendRedPoint(); }

void PenguinTaskModule::Count(PenguinTaskType type) {
    // Without a counter of this type nothing is counted, but the check still follows. Counting
    // comes first, so the step that fulfils the task already shows the red point.
    if (PenguinTask* counter = Tasks().GetTaskByType(type)) ++counter->taskProcess1;
    SendRedPoint();
}

void PenguinTaskModule::OnAdWatchComplete(AdWatchComplete& message) {
    // Advertisements with other tags don't count for the task.
    if (message.adTag == "Add_Viptiming_Advert") Count(PenguinTaskType::BalloonRewardTimes);
}

void PenguinTaskModule::OnCounted(Tessel::MessageCenter::Message& message) {
    switch (message.messageID) {
        case ID::BroadcastCompleteOneGiftBox: return Count(PenguinTaskType::GiftBoxTimes);
        case ID::BroadcastCompleteOneHeart: return Count(PenguinTaskType::AnimalHeartTimes);
        case ID::BroadcastCompleteOneClickShop: return Count(PenguinTaskType::ClickShopTimes);
    }
}

// The chain stays on its last task.
void PenguinTaskModule::OnCompletePenguinTask(Tessel::MessageCenter::Message&) {
    PenguinTaskModuleData& tasks = Tasks();
    const auto& table = Config::taskConfig::getInstace();
    const int nextID = table.Row(tasks.currTaskID).nextid;
    // A nextid of -1 marks the end of the chain: currTaskID stays and only the flag is set.
    if (nextID == -1)
        tasks.isCompleteLastTask = true;
    else
        tasks.currTaskID = nextID;
    // Read again because currTaskID may just have changed: this is the row of the task that now
    // begins, not of the one just completed.
    const auto& task = table.Row(tasks.currTaskID);
    PenguinTask* counter = tasks.GetTaskByType(PenguinTaskType(task.tasktype));
    // Counters are found by task type, so a new task can meet a count from before. With
    // isrerecordtime 1 a count of 5 goes back to 0; otherwise the 5 stays and counts towards the
    // new task.
    if (task.isrerecordtime == 1 && counter) counter->taskProcess1 = 0;
    // Sent last, so that listeners find the new task and its counter in place.
    MessageManager::GetInstance()->Send(ID::BroadcastCompletePenguinTask);
}

// Dormant: not used by the zoo as it is.

int PenguinTaskModule::currTaskID() { return Tasks().currTaskID; }

void PenguinTaskModule::currTaskID(int taskID) { Tasks().currTaskID = taskID; }

}
