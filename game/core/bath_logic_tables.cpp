/*
 * Builds lookups over the static config tables, so that callers need not scan the rows themselves.
 * The service and counter indexes hold one scene at a time: a getter asked for another scene
 * rebuilds its index first, so a reference handed out earlier then shows the new scene's content.
 * The income bands are gathered per service on first request and kept from then on. Services and
 * bands are held as pointers to the config rows, which therefore have to stay in place as long as
 * the indexes are used.
 */
#include "game/core/bath_logic_tables.h"

#include "game/core/row_id.h"
#include "platform/text.h"
#include "tables/bath/bath_buildinfo.h"
#include "tables/bath/bath_buildup.h"
#include "tables/bath/bath_casher.h"

#include <algorithm>

namespace Game::GlobalData {

void LogicTableBathBuildUp::InitScene(int sceneID) {
    sceneBuildUpDict.Clear();
    sortBuildList.clear();
    for (const auto& [key, row] : Config::bath_buildupConfig::getInstace().AllData) {
        if (row.scene > sceneID) continue;
        sceneBuildUpDict.Add(key, &row);
        sortBuildList.push_back(RowID(key));
    }
    // Sorted as numbers, because GetNextBuilding and GetPreBuilding take the neighbour in this
    // list for the next or previous ID.
    std::sort(sortBuildList.begin(), sortBuildList.end());
    this->sceneID = sceneID;
}

const LogicTableBathBuildUp::BuildUpDict& LogicTableBathBuildUp::GetSceneBuildUpDict(int sceneID) {
    if (sceneID != this->sceneID) InitScene(sceneID);
    return sceneBuildUpDict;
}

const std::vector<int>& LogicTableBathBuildUp::GetSortBuildIDList(int sceneID) {
    if (sceneID != this->sceneID) InitScene(sceneID);
    return sortBuildList;
}

int LogicTableBathBuildUp::GetNextBuilding(int sceneID, int building) {
    const std::vector<int>& list = GetSortBuildIDList(sceneID);
    auto place = std::find(list.begin(), list.end(), building);
    // The step forward happens only when the service was found. In a list of 1, 2 and 5, service 2
    // gives 5, while 5 as the last one and 3 as an unknown one both give -1.
    return place == list.end() || ++place == list.end() ? -1 : *place;
}

int LogicTableBathBuildUp::GetPreBuilding(int sceneID, int building) {
    const std::vector<int>& list = GetSortBuildIDList(sceneID);
    auto place = std::find(list.begin(), list.end(), building);
    return place == list.end() || place == list.begin() ? -1 : *--place;
}

const LogicTableBathBuildUpInfo::InfoList& LogicTableBathBuildUpInfo::GetLevelInfoList(
    int building) {
    // A service without rows gets an empty list that is kept as well. References to map values
    // survive later insertions, so lists handed out stay valid while other services are added.
    auto [entry, isNew] = bathInfoDict.try_emplace(building);
    InfoList& list = entry->second;
    if (!isNew) return list;
    for (const auto& [key, row] : Config::bath_buildinfoConfig::getInstace().AllData)
        if (row.ID == building) list.push_back(&row);
    // Ascending upper ends are what lets GetLevelInfo take the first band that reaches the level.
    std::sort(list.begin(), list.end(), [](auto* a, auto* b) { return a->lvmax < b->lvmax; });
    return list;
}

const Config::bath_buildinfoCell* LogicTableBathBuildUpInfo::GetLevelInfo(
    int building, int lv, const InfoList*& list, int& currIdx,
    const Config::bath_buildinfoCell*& preCell, const Config::bath_buildinfoCell*& nextCell) {
    list = &GetLevelInfoList(building);
    currIdx = -1;
    preCell = nextCell = nullptr;
    // With bands ending at 10, 25 and 50, level 10 falls into the first, 11 into the second, and
    // 51 into none.
    auto band = std::find_if(list->begin(), list->end(),
                             [lv](const auto* row) { return row->lvmax >= lv; });
    if (band == list->end()) return nullptr;
    currIdx = int(band - list->begin());
    const bool isLast = band + 1 == list->end();
    if (currIdx > 0) preCell = band[-1];
    // A service with one band only has no next one.
    if (!isLast)
        nextCell = band[1];
    else if (currIdx > 0)
        nextCell = *band;
    return *band;
}

const Config::bath_buildinfoCell& LogicTableBathBuildUpInfo::GetBand(int building, int lv,
                                                                     int& place) {
    const InfoList* list;
    const Config::bath_buildinfoCell *before, *after;
    if (const auto* band = GetLevelInfo(building, lv, list, place, before, after)) return *band;
    Fail("tables/bath/bath_buildinfo.csv has no row for level {0} of service {1}", lv, building);
}

// Wants the exact upper end of a band, not a level inside it: with bands ending at 10 and 25, 25
// finds its row and 20 gives -1.
int LogicTableBathBuildUpInfo::GetRank(int buildID, int maxLv) const {
    for (const auto& [key, row] : Config::bath_buildinfoConfig::getInstace().AllData)
        if (row.ID == buildID && row.lvmax == maxLv) return RowID(key);
    return -1;
}

void LogicTableBathCasher::InitScene(int sceneID) {
    numCheckOut = 0;
    // A counter whose open is 0 waits for no service and counts in every scene.
    for (const auto& [key, row] : Config::bath_casherConfig::getInstace().AllData)
        if (row.open == 0 ||
            Config::bath_buildupConfig::getInstace().Row(row.open).scene <= sceneID)
            ++numCheckOut;
    this->sceneID = sceneID;
}

int LogicTableBathCasher::GetNumCheckOut(int sceneID) {
    if (sceneID != this->sceneID) InitScene(sceneID);
    return numCheckOut;
}

}
