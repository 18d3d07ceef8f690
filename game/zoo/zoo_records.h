#pragma once

#include "game/core/game_const.h"
#include "platform/fields.h"

#include <optional>
#include <vector>

// Smaller records of the zoo's save. Earlier formats of the save had the same records under other
// names, which are aliases here.
namespace Game {

// Where a rewarded video was offered.
enum class AdTagFM : int {
    Add_Double_Advert = 0,
    Add_Tourist_Advert,
    Add_Ticket_Advert,
    Add_Visit_Advert,
    Add_Offline_Advert,
    Add_Viptiming_Advert,
    Add_Heart_Advert,
};

struct PlayerNumberOfVideosWatched {
    int playerLockOfflineAdsVideoCount = 0;
    int playerLockGainDoubleAdsVideoCount = 0;
    int playerLockVisitorNumberAdsVideoCount = 0;
    int playerLockVisitorExpediteAdsVideoCount = 0;
    int playerLockEntryExpediteAdsVideoCount = 0;
    int playerLockFreeMoneyAdsVideoCount = 0;
    int playerFreeItemAdsVideoCount = 0;
    int playerHeartAdsVideoCount = 0;
    int playerWatchAdsVideoCount = 0;  // all, until their reward
    FIELDS(playerLockOfflineAdsVideoCount, playerLockGainDoubleAdsVideoCount,
           playerLockVisitorNumberAdsVideoCount, playerLockVisitorExpediteAdsVideoCount,
           playerLockEntryExpediteAdsVideoCount, playerLockFreeMoneyAdsVideoCount,
           playerFreeItemAdsVideoCount, playerHeartAdsVideoCount, playerWatchAdsVideoCount)

    void SetNumberOfVideoViews(AdTagFM adTagFM);  // counts one; some bring coins

    // Dormant: not used by the zoo as it is.
    void SetResetVideosWatchedData();  // for a new day
};

struct ParkingCenterData_MS {
    int sceneID = GameConst::First_SceneID;
    int parkingProfitLevel = 1;
    int parkingSpaceLevel = 1;
    int parkingEnterCarSpawnLevel = 1;
    FIELDS(sceneID, parkingProfitLevel, parkingSpaceLevel, parkingEnterCarSpawnLevel)

    void ClearData() { *this = {GameConst::First_SceneID, -1, -1, -1}; }
};
using ParkingCenterData = ParkingCenterData_MS;

struct GateData {
    int entryID = 0;
    int level = 0;
    FIELDS(entryID, level)
};
using EntryGateData = GateData;

struct EntryGateData_MS {
    int sceneID = GameConst::First_SceneID;
    int entryTicketsLevel = 1;
    std::vector<GateData> entryGateList;
    FIELDS(sceneID, entryTicketsLevel, entryGateList)
};

using EntryGateData_New = EntryGateData_MS;

struct LittleZooModuleDataMSS {
    int sceneID = GameConst::First_SceneID;
    int littleZooID = 0;
    int littleZooTicketsLevel = 1;  // 0: not open
    int littleZooVisitorSeatLevel = 1;
    int littleZooEnterVisitorSpawnLevel = 1;
    FIELDS(sceneID, littleZooID, littleZooTicketsLevel, littleZooVisitorSeatLevel,
           littleZooEnterVisitorSpawnLevel)
};
using LittleZooModuleData = LittleZooModuleDataMSS;

struct PenguinLittleZooModuleData {
    int sceneID = 0;
    int littleZooID = 0;
    int level = 0;  // 0: not open
    int stage = 0;
    int numNormalAnimal = 0;
    FIELDS(sceneID, littleZooID, level, stage, numNormalAnimal)
};

enum class PenguinTaskType : int {
    UpgradeLittleZooLevel = 1,
    OwnerNormalAnimal,
    GiftBoxTimes,
    BalloonRewardTimes,
    AnimalHeartTimes,
    ClickShopTimes,
    LifeBodyTimes,
    TimeTicketTimes,
    OpenLittleZoo,
    UpgradeLittleZooStage,
};

struct PenguinTask {
    int taskType = 0;
    int taskParam1 = 0;
    int taskProcess1 = 0;
    int taskProcess2 = 0;
    FIELDS(taskType, taskParam1, taskProcess1, taskProcess2)
};

// The chain of tasks. It keeps a counter for every kind that cannot be told from the save.
struct PenguinTaskModuleData {
    int currTaskID = GameConst::First_TaskID;
    std::vector<PenguinTask> taskList;
    bool isCompleteLastTask = false;
    FIELDS(currTaskID, taskList, isCompleteLastTask)

    void SetDefault();
    PenguinTask* GetTaskByType(PenguinTaskType taskType);  // the counter of a kind, or none
    std::optional<PenguinTask> GetTaskByID(int taskID);    // how far a task is
    int GetCurrTaskNeed() const;                           // no more than can be had
    bool IsCurrTaskComplete();                             // and its reward waits
};

struct MissionProgressMSS {
    int sceneId = -1;
    int currTaskId = -1;
    FIELDS(sceneId, currTaskId)
};
using MissionProgress = MissionProgressMSS;

struct TaskStateMSS {
    int taskId = 0;
    int progress = 0;
    int isCleared = 0;
    FIELDS(taskId, progress, isCleared)
};
using TaskState = TaskStateMSS;

struct GuideMissionPlayerDataMSS {
    int isFirst = 1;
    int selfGuideComplete = 0;
    std::vector<MissionProgressMSS> missionProgress;
    std::vector<TaskStateMSS> taskStates;
    FIELDS(isFirst, selfGuideComplete, missionProgress, taskStates)
};
using GuideMissionPlayerData = GuideMissionPlayerDataMSS;

struct SceneStateMSS {
    int sceneId = 0;
    int unlocked = 0;
    int browsed = 0;
    int enterCount = 0;
    FIELDS(sceneId, unlocked, browsed, enterCount)
};
using SceneState = SceneStateMSS;

struct ScenePlayerDataMSS {
    int isFirst = 1;
    std::vector<SceneStateMSS> sceneStates;
    FIELDS(isFirst, sceneStates)
};
using ScenePlayerData = ScenePlayerDataMSS;

}
