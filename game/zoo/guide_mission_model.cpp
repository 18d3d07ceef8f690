/*
 * Reads the rows of the guide tasks and keeps the player's standing with them in the save. Init
 * gathers the rows of the current scene, and task lookups go through that table, so it has to run
 * for a scene before its tasks are asked about. Progress, cleared flags and the current task stand
 * in two vectors of the player data, searched by number; the setters for progress and the current
 * task add a missing record. The row readers take a null row, so the result of a lookup can go
 * straight into them. ResolveTaskProgress compares nothing, it only reads the level that a
 * building has now.
 */
#include "game/zoo/guide_mission_model.h"

#include "game/core/global_data_manager.h"
#include "game/core/row_id.h"
#include "tables/zoo/scene.h"

#include <algorithm>
#include <limits>

namespace Game {

// Text that is no number counts as 0.
static int Number(const std::string& text) { return int(std::strtol(text.c_str(), nullptr, 10)); }

TaskType GuideMissionUtil::ParseTaskType(Row row) {
    return row ? TaskType(row->tasktype) : TaskType::Unknown;
}

// The property or building of a task, when it is one of these kinds.
static int PropertyOf(GuideMissionUtil::Row row, std::initializer_list<TaskType> types) {
    // A null row has the type Unknown, which no caller lists, so taskparam2 is read only from a
    // row that exists.
    for (TaskType type : types)
        if (GuideMissionUtil::ParseTaskType(row) == type) return row->taskparam2;
    return 0;
}

static int BuildingOf(GuideMissionUtil::Row row, std::initializer_list<TaskType> types) {
    // As above, but the number comes from text: a listed kind with unreadable text gives 0, while
    // any other kind gives -1.
    for (TaskType type : types)
        if (GuideMissionUtil::ParseTaskType(row) == type) return Number(row->taskparam1);
    return -1;
}

int GuideMissionUtil::ParseBuildingProperty(Row row) {
    return PropertyOf(
        row, {TaskType::ParkingLevelup, TaskType::EntryGateLevelup, TaskType::LittleZooLevelup});
}

int GuideMissionUtil::GetLittleZooId(Row row) {
    return BuildingOf(row, {TaskType::LittleZooLevelup, TaskType::LittleZooVisit});
}

int GuideMissionUtil::GetEntryGateId(Row row) {
    return BuildingOf(row, {TaskType::EntryGateLevelup});
}

// The test of the row has to come first: a null row has the type Unknown, which differs from
// AdWatch, and would be read. An AdWatch row keeps a tag in the same field, hence -1.
int GuideMissionUtil::GetBuildingId(Row row) {
    return row && ParseTaskType(row) != TaskType::AdWatch ? Number(row->taskparam1) : -1;
}

std::string GuideMissionUtil::GetAdTag(Row row) {
    return ParseTaskType(row) == TaskType::AdWatch ? row->taskparam1 : "";
}

// A reference into the save, so what the setters write through it is in the player data at once.
static GuideMissionPlayerDataMSS& Missions() {
    return Hub().playerData->playerZoo.guideMissionPlayerDataMSS;
}

void GuideMissionModel::Init() {
    // Cleared first, so that a second Init for another scene keeps no tasks of the last one. The
    // table holds pointers to the config rows, not copies.
    currSceneTaskCells.Clear();
    for (const auto& [key, row] : Config::missionConfig::getInstace().AllData)
        if (row.scene == currSceneId()) currSceneTaskCells.Add(key, &row);
}

int GuideMissionModel::currSceneId() const { return Hub().playerData->playerZoo.currSceneID; }

int GuideMissionModel::currTaskId() const {
    const MissionProgressMSS* progress = GetMissionProgress(currSceneId());
    return progress ? progress->currTaskId : -1;
}

// Adding a record can move the vector, so pointers from an earlier GetMissionProgress must not be
// used after this.
void GuideMissionModel::currTaskId(int taskId) {
    if (MissionProgressMSS* progress = GetMissionProgress(currSceneId()))
        progress->currTaskId = taskId;
    else
        Missions().missionProgress.push_back({currSceneId(), taskId});
}

int GuideMissionModel::firstTaskId() const {
    return Config::sceneConfig::getInstace().Row(currSceneId()).missionstart;
}

bool GuideMissionModel::isFirstGuide() const { return Missions().isFirst > 0; }

void GuideMissionModel::isFirstGuide(bool value) { Missions().isFirst = value; }

// The keys are text, so the number is written out for the search. Find answers a pointer to the
// stored pointer, which is why the result is dereferenced once more.
const Config::missionCell* GuideMissionModel::GetTaskCell(int taskId) const {
    auto* row = currSceneTaskCells.Find(std::to_string(taskId));
    return row ? *row : nullptr;
}

// The first record with a number, or none.
template <class Record>
static Record* FindRecord(std::vector<Record>& records, int Record::*number, int wanted) {
    // The answer points into the vector itself: changes through it reach the save, and it holds
    // only until the vector grows.
    for (Record& record : records)
        if (record.*number == wanted) return &record;
    return nullptr;
}

TaskStateMSS* GuideMissionModel::GetTaskState(int taskId) const {
    return FindRecord(Missions().taskStates, &TaskStateMSS::taskId, taskId);
}

MissionProgressMSS* GuideMissionModel::GetMissionProgress(int sceneId) const {
    return FindRecord(Missions().missionProgress, &MissionProgressMSS::sceneId, sceneId);
}

// The largest int for a missing row keeps such a task from counting as done and leaves its
// progress uncut in SetTaskProgress.
int GuideMissionModel::GetTaskGoal(int taskId) const {
    const auto* row = GetTaskCell(taskId);
    return row ? row->need : std::numeric_limits<int>::max();
}

// Both outputs are set in every case. A task without a record has progress 0, so with a goal of 3
// it is not done, and a stored 3 is.
bool GuideMissionModel::GetTaskProgress(int taskId, int& progress, int& goal) const {
    const TaskStateMSS* state = GetTaskState(taskId);
    progress = state ? state->progress : 0;
    goal = GetTaskGoal(taskId);
    return progress >= goal;
}

void GuideMissionModel::SetTaskProgress(int taskId, int progress) {
    // The record is looked up again after this line, because adding one may have moved the others.
    // With a goal of 5, a progress of 7 is stored as 5; a value below the stored one replaces it
    // too.
    if (!GetTaskState(taskId)) Missions().taskStates.push_back({taskId, 0, 0});
    GetTaskState(taskId)->progress = std::min(progress, GetTaskGoal(taskId));
}

bool GuideMissionModel::IsTaskCleared(int taskId) const {
    const TaskStateMSS* state = GetTaskState(taskId);
    return state && state->isCleared > 0;
}

// A scene without tasks answers true, and a task never received answers false, as it has no
// record.
bool GuideMissionModel::IsAllTasksCleared() const {
    return std::all_of(currSceneTaskCells.begin(), currSceneTaskCells.end(),
                       [this](const auto& task) { return IsTaskCleared(RowID(task.first)); });
}

// Levels by their property, from 1.
static int LevelOf(int property, std::initializer_list<int> levels) {
    // Levels {4, 6, 2} with property 2 give 6; property 0 or 4 lies outside the list and gives 0.
    bool isKnown = property >= 1 && property <= int(levels.size());
    return isKnown ? levels.begin()[property - 1] : 0;
}

// A gate without a record counts as level 0.
static int GateLevel(int entryID) {
    auto& gates = Hub().playerData->GetEntryDateDataIDIndexOfDataIdx(-1).entryGateList;
    const GateData* gate = FindRecord(gates, &GateData::entryID, entryID);
    return gate ? gate->level : 0;
}

static int LittleZooLevel(int littleZooID, int property) {
    int idx = 0;
    // The call fills idx, which is used only when it answers true; a little zoo that is not open
    // has level 0.
    if (!Hub().playerData->GetOpenedLittleZooIDIndexOfData(littleZooID, idx)) return 0;
    const auto& littleZoo = Hub().playerData->playerZoo.littleZooModuleDatasMSS[std::size_t(idx)];
    return LevelOf(property, {littleZoo.littleZooTicketsLevel, littleZoo.littleZooVisitorSeatLevel,
                              littleZoo.littleZooEnterVisitorSpawnLevel});
}

// A task without a row ends in the default case with 0, since its type is Unknown.
int GuideMissionModel::ResolveTaskProgress(int taskId) const {
    const auto* row = GetTaskCell(taskId);
    int property = GuideMissionUtil::ParseBuildingProperty(row);
    switch (GuideMissionUtil::ParseTaskType(row)) {
        case TaskType::ParkingLevelup: {
            const auto& parking = Hub().playerData->GetParkingCenterDataIDIndexOfDataIdx(-1);
            // The order of the list has to follow the numbers of ParkingProperty, as LevelOf picks
            // by position; the same holds for the other two buildings and their enums.
            return LevelOf(property, {parking.parkingProfitLevel, parking.parkingSpaceLevel,
                                      parking.parkingEnterCarSpawnLevel});
        }
        case TaskType::EntryGateLevelup:
            // Both levels are fetched before LevelOf chooses one, so the gate is looked up even
            // when the ticket level is wanted.
            return LevelOf(
                property, {Hub().playerData->GetEntryDateDataIDIndexOfDataIdx(-1).entryTicketsLevel,
                           GateLevel(GuideMissionUtil::GetEntryGateId(row))});
        case TaskType::LittleZooLevelup:
            return LittleZooLevel(GuideMissionUtil::GetLittleZooId(row), property);
        default: return 0;
    }
}

// Dormant: not used by the zoo as it is.

ParkingProperty GuideMissionUtil::ParseParkingProperty(Row row) {
    // For a task of another kind PropertyOf gives 0, which is None in this enum and in the two
    // below.
    return ParkingProperty(PropertyOf(row, {TaskType::ParkingLevelup}));
}

EntryGateProperty GuideMissionUtil::ParseEntryGateProperty(Row row) {
    return EntryGateProperty(PropertyOf(row, {TaskType::EntryGateLevelup}));
}

LittleZooProperty GuideMissionUtil::ParseLittleZooProperty(Row row) {
    return LittleZooProperty(PropertyOf(row, {TaskType::LittleZooLevelup}));
}

bool GuideMissionModel::selfGuideComplete() const { return Missions().selfGuideComplete > 0; }

void GuideMissionModel::selfGuideComplete(bool value) { Missions().selfGuideComplete = value; }

void GuideMissionModel::SetTaskCleared(int taskId) {
    // Only a task that was received has a record; for others this does nothing.
    if (TaskStateMSS* state = GetTaskState(taskId)) state->isCleared = 1;
}

const Config::itemCell* GuideMissionModel::GetTaskRewardItem(int taskId) const {
    const auto* row = GetTaskCell(taskId);
    return row ? Config::itemConfig::getInstace().getCell(row->reward) : nullptr;
}

// Without a reward item itemQuantity stays as the caller passed it, so it should hold a sensible
// value beforehand.
void GuideMissionModel::GetTaskReward(int taskId, ItemType& itemType, BigInt& itemQuantity) const {
    itemType = ItemType::Coin;
    if (const auto* item = GetTaskRewardItem(taskId)) itemQuantity = BigInt(item->itemval, 10);
}

}
