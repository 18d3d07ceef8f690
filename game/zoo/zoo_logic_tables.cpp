/*
 * Answers questions about the zoo's config tables by scene, group, stage or building. The indexes
 * for gates, scenes, visitor actions and studies are filled by Init in their constructors, while
 * the group lists are read at the first request for a scene and then kept. Car parks and single
 * buildings are looked up in the table each time. Many results are pointers or references into
 * these indexes or the tables themselves, so they must not outlive them.
 */
#include "game/zoo/zoo_logic_tables.h"

#include "game/core/row_id.h"
#include "platform/text.h"
#include "tables/zoo/buildup.h"
#include "tables/zoo/group.h"
#include "tables/zoo/npcaction.h"
#include "tables/zoo/parking.h"
#include "tables/zoo/scene.h"
#include "tables/zoo/study.h"
#include "tables/zoo/ticket.h"

#include <algorithm>

namespace Game::GlobalData {

namespace {

// The sorted IDs of the rows of a scene.
template <class Table>
std::vector<int> RowsOfScene(int sceneID, std::string_view error) {
    // The keys become numbers before the sort, so 9 comes before 10, which the order of text would
    // reverse.
    std::vector<int> ids;
    for (const auto& [key, row] : Table::getInstace().AllData)
        if (row.scene == sceneID) ids.push_back(RowID(key, error));
    std::sort(ids.begin(), ids.end());
    return ids;
}

constexpr std::string_view groupKeyError = "group 表错误，groupid 不是数字型 {0}";

}

void LogicTableEntryGate::Init() {
    // Every scene gets an entry, even one without gates, so GetSortGateIDs gives an empty list for
    // that scene and null only for a scene that was never added.
    for (const auto& [key, row] : Config::sceneConfig::getInstace().AllData)
        AddScene(RowID(key, "scene 表 主键不是数字 {0}"));
}

void LogicTableEntryGate::AddScene(int sceneID) {
    // A scene that is already known keeps its list, so adding it again neither reads the table nor
    // disturbs pointers handed out before.
    if (!sortSceneGateID.contains(sceneID))
        sortSceneGateID[sceneID] =
            RowsOfScene<Config::ticketConfig>(sceneID, "ticket.Key 表 主键不是数字 {0}");
}

const std::vector<int>* LogicTableEntryGate::GetSortGateIDs(int sceneID) const {
    auto found = sortSceneGateID.find(sceneID);
    return found == sortSceneGateID.end() ? nullptr : &found->second;
}

const std::vector<int>& LogicTableGroup::GetSortedGroupIDs(int sceneID) {
    if (auto known = sceneSortedGroupIDs.find(sceneID); known != sceneSortedGroupIDs.end())
        return known->second;
    std::vector<int> groups = RowsOfScene<Config::groupConfig>(sceneID, groupKeyError);
    // Fails before anything is stored, so a kept list is never empty. GetFirstGroupID relies on
    // that when it takes the front.
    if (groups.empty()) Fail("group 没有对应的scene {0}", sceneID);
    return sceneSortedGroupIDs[sceneID] = std::move(groups);
}

const std::vector<int>& LogicTableGroup::GetSortedLittleZooIDs(int sceneID, int groupID) {
    auto known = sceneSortedLittleZooIDs.find(sceneID);
    if (known == sceneSortedLittleZooIDs.end()) {
        std::unordered_map<int, std::vector<int>> groups;
        // The first request reads all groups of the scene at once. Their little zoos keep the
        // order of startid and are not sorted, since that order decides which one is last.
        for (const auto& [key, row] : Config::groupConfig::getInstace().AllData)
            if (row.scene == sceneID) groups[RowID(key, groupKeyError)] = row.startid;
        // Kept only if the requested group is among them. Otherwise nothing is stored and the
        // request ends in Fail, as it does for an unknown group of a scene already kept.
        if (groups.contains(groupID))
            known = sceneSortedLittleZooIDs.emplace(sceneID, std::move(groups)).first;
    }
    if (known != sceneSortedLittleZooIDs.end())
        if (auto group = known->second.find(groupID); group != known->second.end())
            return group->second;
    Fail("group 没有对应的scene={0} 或 group={1}", sceneID, groupID);
}

bool LogicTableGroup::GetNextGroupID(int sceneID, int groupID, int& nextGroupID) {
    const std::vector<int>& groups = GetSortedGroupIDs(sceneID);
    auto place = std::find(groups.begin(), groups.end(), groupID);
    // With groups 1, 2 and 3, asking for 2 gives 3, while asking for 3 or for an unknown group
    // gives false and leaves nextGroupID alone. The end test must come first, as the end cannot be
    // advanced.
    if (place == groups.end() || ++place == groups.end()) return false;
    nextGroupID = *place;
    return true;
}

int LogicTableGroup::FindGroupID(int littleZooID) const {
    int groupID = -1;
    // Only the group written on the way matters here, not whether the little zoo is the last one.
    // Without a match the -1 remains.
    IsLastLittleZooID(littleZooID, groupID);
    return groupID;
}

bool LogicTableGroup::IsLastLittleZooID(int littleZooID, int& groupID) const {
    for (const auto& [key, row] : Config::groupConfig::getInstace().AllData) {
        if (std::find(row.startid.begin(), row.startid.end(), littleZooID) == row.startid.end())
            continue;
        // Set as soon as the group is known, even if the answer is false. With startid 11, 12, 13,
        // asking for 12 gives the group and false, and 13 gives the group and true. Without a
        // match groupID stays as the caller had it.
        groupID = RowID(key, groupKeyError);
        return row.startid.back() == littleZooID;
    }
    return false;
}

bool LogicTableGroup::IsTrigerLoadNextGroupID(int sceneID, int littleZooID, int& nextGroupID) {
    // The group is searched for in all scenes, but its successor only in sceneID, so a little zoo
    // from another scene brings no next group.
    int groupID = -1;
    return IsLastLittleZooID(littleZooID, groupID) && GetNextGroupID(sceneID, groupID, nextGroupID);
}

int LogicTableGroup::GetSingleBuildingID(int sceneID, BuildingType buildingType) const {
    for (const auto& [key, row] : Config::buildupConfig::getInstace().AllData)
        if (row.buildtype == int(buildingType) && row.scene == sceneID) return RowID(key);
    return -1;
}

const Config::parkingCell* LogicTableParkingData::GetParkingCell(int sceneID) const {
    for (const auto& [key, row] : Config::parkingConfig::getInstace().AllData)
        if (row.scene == sceneID) return &row;
    return nullptr;
}

const Config::parkingCell& LogicTableParkingData::Row(int sceneID) const {
    // For callers that cannot go on without a car park; GetParkingCell is for those that can.
    if (const Config::parkingCell* row = GetParkingCell(sceneID)) return *row;
    Fail("there is no car park in the zoo scene {0}", sceneID);
}

void LogicTableSceneData::Init() {
    for (const auto& [key, row] : Config::sceneConfig::getInstace().AllData)
        sceneDataList.push_back({RowID(key), row.openstar});
    // Stable, so scenes that need equally many stars stay in the order of the table.
    std::stable_sort(
        sceneDataList.begin(), sceneDataList.end(),
        [](const SceneData& a, const SceneData& b) { return a.openStar < b.openStar; });
}

void LogicTableVisitorAction::Init() {
    for (const auto& [key, row] : Config::npcactionConfig::getInstace().AllData)
        actionList.push_back(&row);
}

void LogicTablePlayerGenius::Init() {
    for (const auto& [key, row] : Config::studyConfig::getInstace().AllData)
        rebuildData[row.studystage].Add(row.studytype, &row);
}

const Config::studyCell* LogicTablePlayerGenius::GetPlayerGeniusStageList(int geniusStage,
                                                                          int geniusType) const {
    const StageDic* stage = GetPlayerGeniusStageDic(geniusStage);
    // Find gives a pointer to the stored pointer, hence the two steps: an unknown stage and an
    // unknown type both end in null.
    const Config::studyCell* const* row = stage ? stage->Find(geniusType) : nullptr;
    return row ? *row : nullptr;
}

const LogicTablePlayerGenius::StageDic* LogicTablePlayerGenius::GetPlayerGeniusStageDic(
    int geniusStage) const {
    auto found = rebuildData.find(geniusStage);
    return found == rebuildData.end() ? nullptr : &found->second;
}

// Dormant: not used by the zoo as it is.

int LogicTableGroup::GetFirstGroupID(int sceneID) const {
    // Looks only at what GetSortedGroupIDs has stored and, being const, does not load the scene
    // itself.
    auto groups = sceneSortedGroupIDs.find(sceneID);
    return groups == sceneSortedGroupIDs.end() ? -1 : groups->second.front();
}

int LogicTableGroup::GetFirstLittleZooID(int sceneID) const {
    auto scene = sceneSortedLittleZooIDs.find(sceneID);
    if (scene == sceneSortedLittleZooIDs.end()) return -1;
    // Needs both caches: the groups for the key and the little zoos for the search. If either was
    // not filled for this scene, the answer is -1.
    auto group = scene->second.find(GetFirstGroupID(sceneID));
    return group == scene->second.end() ? -1 : group->second.front();
}

}
