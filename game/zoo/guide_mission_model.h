#pragma once

#include "framework/singleton.h"
#include "game/core/game_types.h"
#include "game/zoo/player_data.h"
#include "tables/zoo/item.h"
#include "tables/zoo/mission.h"

namespace Game {

// Which level of a building counts.
enum class ParkingProperty : int { None = 0, Revenue = 1, Capacity = 2, VisitorFlowSpeed = 3 };
enum class EntryGateProperty : int { None = 0, TicketPrice = 1, Entrance = 2 };
enum class LittleZooProperty : int { None = 0, TicketPrice = 1, Capacity = 2, VisitSpeed = 3 };

// Reads the row of a task. Without a row, and for a task of another kind, the answer is none, -1 or
// "".
struct GuideMissionUtil {
    using Row = const Config::missionCell*;

    static TaskType ParseTaskType(Row row);
    static int ParseBuildingProperty(Row row);  // of any of the three buildings
    static int GetLittleZooId(Row row);
    static int GetEntryGateId(Row row);
    static int GetBuildingId(Row row);
    static std::string GetAdTag(Row row);

    // Dormant: not used by the zoo as it is.
    static ParkingProperty ParseParkingProperty(Row row);
    static EntryGateProperty ParseEntryGateProperty(Row row);
    static LittleZooProperty ParseLittleZooProperty(Row row);
};

// The rules of the guide missions: each scene has a chain of tasks, of which one is current. How
// far the player is with them stands in the save.
class GuideMissionModel : public Tessel::Common::Singleton<GuideMissionModel> {
public:
    void Init() override;  // for the current scene

    int currTaskId() const;  // of the current scene, or -1
    void currTaskId(int taskId);
    int firstTaskId() const;
    int currSceneId() const;
    bool isFirstGuide() const;
    void isFirstGuide(bool value);

    const Config::missionCell* GetTaskCell(int taskId) const;  // in this scene, or none
    TaskStateMSS* GetTaskState(int taskId) const;              // or none
    MissionProgressMSS* GetMissionProgress(int sceneId) const;
    int GetTaskGoal(int taskId) const;  // out of reach without a row
    // Answers whether the task is done.
    bool GetTaskProgress(int taskId, int& progress, int& goal) const;
    void SetTaskProgress(int taskId, int progress);  // up to its goal
    bool IsTaskCleared(int taskId) const;
    bool IsAllTasksCleared() const;  // of this scene
    // How far the zoo is already. What is counted, not built, begins at 0.
    int ResolveTaskProgress(int taskId) const;

private:
    OrderedMap<std::string, const Config::missionCell*> currSceneTaskCells;

    // Dormant: not used by the zoo as it is.

public:
    bool selfGuideComplete() const;
    void selfGuideComplete(bool value);
    void SetTaskCleared(int taskId);                              // its reward was given
    const Config::itemCell* GetTaskRewardItem(int taskId) const;  // or none
    void GetTaskReward(int taskId, ItemType& itemType, BigInt& itemQuantity) const;
};

}
