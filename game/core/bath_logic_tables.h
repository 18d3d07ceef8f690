#pragma once

#include "platform/ordered_map.h"

#include <string>
#include <unordered_map>
#include <vector>

namespace Config {
struct bath_buildinfoCell;
struct bath_buildupCell;
}

// Indexes over the tables of the bath centre.
namespace Game::GlobalData {

// The services that a scene can have: those of the scene itself and of all before it.
class LogicTableBathBuildUp {
public:
    LogicTableBathBuildUp() { Init(); }
    void Init() { InitScene(0); }
    void InitScene(int sceneID);

    using BuildUpDict = OrderedMap<std::string, const Config::bath_buildupCell*>;
    const BuildUpDict& GetSceneBuildUpDict(int sceneID);
    const std::vector<int>& GetSortBuildIDList(int sceneID);
    // The service before or after another, by ID; -1 when there is none.
    int GetNextBuilding(int sceneID, int building);
    int GetPreBuilding(int sceneID, int building);

private:
    int sceneID = -1;
    BuildUpDict sceneBuildUpDict;
    std::vector<int> sortBuildList;
};

// The income bands of a service: each reaches up to a level.
class LogicTableBathBuildUpInfo {
public:
    using InfoList = std::vector<const Config::bath_buildinfoCell*>;

    const InfoList& GetLevelInfoList(int building);
    // The band of a level, with all bands of the service, its place among them and its neighbours.
    // None when the level lies above all bands. The last band is its own next one.
    const Config::bath_buildinfoCell* GetLevelInfo(int building, int lv, const InfoList*& list,
                                                   int& currIdx,
                                                   const Config::bath_buildinfoCell*& preCell,
                                                   const Config::bath_buildinfoCell*& nextCell);
    // The band of a level that must have one, and its place.
    const Config::bath_buildinfoCell& GetBand(int building, int lv, int& place);
    int GetRank(int buildID, int maxLv) const;  // key of the band that ends there, or -1

private:
    std::unordered_map<int, InfoList> bathInfoDict;
};

// The check-out counters that a scene can have: a counter comes with the service it waits for.
class LogicTableBathCasher {
public:
    LogicTableBathCasher() { Init(); }
    void Init() { InitScene(0); }
    void InitScene(int sceneID);
    int GetNumCheckOut(int sceneID);

private:
    int sceneID = -1;
    int numCheckOut = 0;
};

}
