#pragma once

#include "game/core/game_module.h"
#include "game/zoo/zoo_messages.h"
#include "platform/routine.h"

namespace Game {

// Leads the player through the guide missions: follows what happens in the zoo, gives the reward
// when the player takes it, and goes on to the next task.
class GuideMissionModule : public GameModule {
public:
    explicit GuideMissionModule(int orderID) : GameModule(orderID, ModuleType::Scene) {}
    void Init() override;
    void Release() override;
    void Tick(int) override {}

    void ReceiveTask(int taskId);
    void NextTask(int taskId);

    bool isAllTaskCleared = false;
    bool isCurrTaskComplete = false;

private:
    void OnBroadcastOpenNewLittleZoo(Tessel::MessageCenter::Message& message);
    void OnVisitorReceiveComplete(MessageCenter::VisitorReceiveComplete& message);
    void OnAdWatchComplete(MessageCenter::AdWatchComplete& message);
    void OnBuildingUnlock(MessageCenter::BuildingUnlock& message);

    void SetTaskStateVars();
    void SetProgress(int progress);  // of the current task
    void CountOne();

    RoutineID nextTask = 0;

    // Dormant: not used by the zoo as it is.

public:
    void ReceiveRewardForTask(int taskId);
    void PositionToTask(int) {}
    static void PostionSceneTo(Vector3 worldPos);  // shows a place
    static bool IsOnlyMainPageShowing();
    static void CloseOthersPageAndTaskPanel();

private:
    void OnBuildingLevelup(MessageCenter::BuildingLevelup& message);
    void OnTaskActionButtonClick(Tessel::MessageCenter::Message& message);
};

}
