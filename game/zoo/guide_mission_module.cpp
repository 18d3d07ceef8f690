/*
 * Turns events of the zoo into progress of the current guide task. Init picks up the saved chain
 * and then listens; the event handlers first check that the current task is of the right kind, and
 * mostly that it means the same building or ad, before they change anything. Progress then goes
 * through SetProgress, which stores it, sends a message and works out the two flags anew. A click
 * on the task button gives the reward and, after a short wait, moves on to the next task of the
 * row. The task data stands in the model, so this class holds only the flags and the running
 * routine.
 */
#include "game/zoo/guide_mission_module.h"

#include "framework/orthographic_camera.h"
#include "game/core/game_manager.h"
#include "game/zoo/guide_mission_model.h"
#include "game/zoo/zoo_pages.h"
#include "platform/routine.h"
#include "ui/framework/page_mgr.h"

namespace Game {

using MessageCenter::GameMessageDefine;
using MessageCenter::GuideMissionStateChanged;

static constexpr const char* mainPage = "UINewIdleUIMainPage";

static GuideMissionModel& Model() { return *GuideMissionModel::GetInstance(); }

void GuideMissionModule::Init() {
    // This comes first because every task lookup below needs the model's table of the current
    // scene.
    Model().Init();
    if (Model().isFirstGuide()) Model().isFirstGuide(false);
    // A scene without a saved record answers -1, and then the chain starts at its first task; a
    // saved 12 goes on with 12.
    int taskId = Model().currTaskId() > 0 ? Model().currTaskId() : Model().firstTaskId();
    // The zoo may have been left between a reward and the next task.
    Model().IsTaskCleared(taskId) ? NextTask(taskId) : ReceiveTask(taskId);

    auto* bus = Tessel::MessageManager::GetInstance();
    using ID = GameMessageDefine;
    bus->Regist<&GuideMissionModule::OnBroadcastOpenNewLittleZoo>(ID::BroadcastOpenNewLittleZoo,
                                                                  this);
    bus->Regist<&GuideMissionModule::OnVisitorReceiveComplete>(ID::VisitorReceiveComplete, this);
    bus->Regist<&GuideMissionModule::OnAdWatchComplete>(ID::AdWatchComplete, this);
    bus->Regist<&GuideMissionModule::OnBuildingUnlock>(ID::BuildingUnlock, this);

    // Dormant: not used by the zoo as it is.
    bus->Regist<&GuideMissionModule::OnBuildingLevelup>(ID::BuildingLevelup, this);
    bus->Regist<&GuideMissionModule::OnTaskActionButtonClick>(ID::GuideTaskActionButtonClick, this);
}

// The waiting routine uses this module, so it must not outlive it. If it is stopped here, the
// cleared task is still the current one in the save, and the next Init goes on from it.
void GuideMissionModule::Release() { StopRoutine(nextTask); }

// What is counted, not built, begins anew.
void GuideMissionModule::ReceiveTask(int taskId) {
    // The current task has to be set before SetTaskStateVars, which asks about the current task
    // and not about taskId.
    Model().currTaskId(taskId);
    Model().SetTaskProgress(taskId, Model().ResolveTaskProgress(taskId));
    // The flags are ready before the message goes out, so a listener finds those of the new task.
    SetTaskStateVars();
    GuideMissionStateChanged::Send(taskId, GuideMissionStateChanged::ChangeDetail_NewTask);
}

void GuideMissionModule::SetTaskStateVars() {
    int progress = 0, goal = 0;
    isCurrTaskComplete = Model().GetTaskProgress(Model().currTaskId(), progress, goal);
    isAllTaskCleared = Model().IsAllTasksCleared();
}

void GuideMissionModule::NextTask(int taskId) {
    // A task without a row in this scene has no known successor, and the current task then stays.
    if (const auto* row = Model().GetTaskCell(taskId)) ReceiveTask(row->nextid);
}

// Takes the new total, not a step; the model cuts it to the goal.
void GuideMissionModule::SetProgress(int progress) {
    int taskId = Model().currTaskId();
    Model().SetTaskProgress(taskId, progress);
    GuideMissionStateChanged::Send(taskId, GuideMissionStateChanged::ChangeDetail_TaskProgress);
    SetTaskStateVars();
}

// At 5 of 5 the new total 6 is cut back to 5, but the message is sent all the same.
void GuideMissionModule::CountOne() {
    int progress = 0, goal = 0;
    Model().GetTaskProgress(Model().currTaskId(), progress, goal);
    SetProgress(progress + 1);
}

// The row of the current task, if it is of this kind.
static GuideMissionUtil::Row CurrTask(TaskType taskType) {
    // A missing row has the type Unknown, so the handlers get null and do nothing when no task is
    // current.
    const auto* row = Model().GetTaskCell(Model().currTaskId());
    return GuideMissionUtil::ParseTaskType(row) == taskType ? row : nullptr;
}

static bool IsCurrTaskCleared() { return Model().IsTaskCleared(Model().currTaskId()); }

void GuideMissionModule::OnBroadcastOpenNewLittleZoo(Tessel::MessageCenter::Message&) {
    // Any new little zoo counts; this kind of task is not tied to one building.
    if (CurrTask(TaskType::OpenNewLittleZoo) && !IsCurrTaskCleared()) CountOne();
}

void GuideMissionModule::OnVisitorReceiveComplete(MessageCenter::VisitorReceiveComplete& message) {
    const auto* row = CurrTask(TaskType::LittleZooVisit);
    // Visits past the goal leave the stored count at the goal.
    if (row && GuideMissionUtil::GetLittleZooId(row) == message.littleZooId) CountOne();
}

void GuideMissionModule::OnAdWatchComplete(MessageCenter::AdWatchComplete& message) {
    const auto* row = CurrTask(TaskType::AdWatch);
    if (row && GuideMissionUtil::GetAdTag(row) == message.adTag && !IsCurrTaskCleared()) CountOne();
}

void GuideMissionModule::OnBuildingUnlock(MessageCenter::BuildingUnlock& message) {
    const auto* row = CurrTask(TaskType::LittleZooLevelup);
    // The level is read from the player data instead of being counted, so the progress matches
    // what the building has after the unlock.
    if (row && GuideMissionUtil::GetBuildingId(row) == message.buildingId)
        SetProgress(Model().ResolveTaskProgress(Model().currTaskId()));
}

// Dormant: not used by the zoo as it is.

void GuideMissionModule::ReceiveRewardForTask(int taskId) {
    // The task must have a row in this scene, as its reward is read below without a test. The
    // button handler ensures this: a missing row has a goal out of reach and does not get past its
    // check.
    Model().SetTaskCleared(taskId);
    SetTaskStateVars();
    int itemID = std::atoi(Model().GetTaskCell(taskId)->reward.c_str());
    Tessel::MessageInt::Send(GameMessageDefine::GetItem, itemID);
}

void GuideMissionModule::OnBuildingLevelup(MessageCenter::BuildingLevelup& message) {
    // The building type of the message is compared as a TaskType, so the numbers of both have to
    // agree.
    const auto* row = CurrTask(TaskType(message.buildingType));
    if (!row || GuideMissionUtil::ParseBuildingProperty(row) != message.buildingProperty ||
        GuideMissionUtil::GetBuildingId(row) != message.buildingId)
        return;
    // The message carries the level reached, which replaces the progress and is not added to it.
    if (!IsCurrTaskCleared()) SetProgress(message.currLevel);
}

void GuideMissionModule::OnTaskActionButtonClick(Tessel::MessageCenter::Message&) {
    int taskId = Model().currTaskId(), progress = 0, goal = 0;
    // The cleared test keeps a second click during the wait below from giving the reward twice,
    // since the finished task is still the current one then.
    if (!Model().GetTaskProgress(taskId, progress, goal) || IsCurrTaskCleared()) {
        PositionToTask(taskId);
        return;
    }
    ReceiveRewardForTask(taskId);
    // The id is kept so that Release can stop the routine.
    nextTask = StartRoutine(GameManager::GetInstance(), [this]() -> Routine {
        if (auto* page = PageMgr::GetPage<ZooMainPage>()) page->OnMoneyEffect();
        co_await Seconds(0.2f);
        NextTask(Model().currTaskId());
    });
}

void GuideMissionModule::PostionSceneTo(Vector3 worldPos) {
    Tessel::OrthographicCamera::FingerCamera::GetInstance()->PointAtScreenUpCenter(worldPos);
}

bool GuideMissionModule::IsOnlyMainPageShowing() {
    const auto& pages = PageMgr::GetActivePages();
    // The size is tested first, so the first page is read only when there is one.
    return pages.size() == 1 && pages[0] == PageMgr::GetPage(mainPage);
}

void GuideMissionModule::CloseOthersPageAndTaskPanel() { PageMgr::CloseAllPage(false, mainPage); }

}
