#pragma once

#include "game/core/game_types.h"
#include "platform/ordered_map.h"

#include <unordered_map>
#include <vector>

namespace Config {
struct npcactionCell;
struct parkingCell;
struct studyCell;
}

// Indexes over the tables of the zoo.
namespace Game::GlobalData {

// The entry gates of each scene, by ID.
class LogicTableEntryGate {
public:
    LogicTableEntryGate() { Init(); }
    void Init();
    void AddScene(int sceneID);
    const std::vector<int>* GetSortGateIDs(int sceneID) const;  // or none

private:
    std::unordered_map<int, std::vector<int>> sortSceneGateID;
};

// The groups of little zoos of each scene. They open one after the other.
class LogicTableGroup {
public:
    const std::vector<int>& GetSortedGroupIDs(int sceneID);
    // The little zoos of a group as they open.
    const std::vector<int>& GetSortedLittleZooIDs(int sceneID, int groupID);
    bool GetNextGroupID(int sceneID, int groupID, int& nextGroupID);
    int FindGroupID(int littleZooID) const;  // or -1
    bool IsLastLittleZooID(int littleZooID, int& groupID) const;
    // The last little zoo of a group brings the next group.
    bool IsTrigerLoadNextGroupID(int sceneID, int littleZooID, int& nextGroupID);
    int GetSingleBuildingID(int sceneID, BuildingType buildingType) const;  // or -1

private:
    std::unordered_map<int, std::vector<int>> sceneSortedGroupIDs;
    std::unordered_map<int, std::unordered_map<int, std::vector<int>>> sceneSortedLittleZooIDs;

    // Dormant: not used by the zoo as it is.

public:
    // Of a scene that was asked for before, or -1.
    int GetFirstGroupID(int sceneID) const;
    int GetFirstLittleZooID(int sceneID) const;
};

class LogicTableParkingData {
public:
    const Config::parkingCell* GetParkingCell(int sceneID) const;  // or none
    const Config::parkingCell& Row(int sceneID) const;             // which must be there
};

struct SceneData {
    int sceneID;
    int openStar;
};

// The scenes in the order in which stars open them.
class LogicTableSceneData {
public:
    LogicTableSceneData() { Init(); }
    void Init();

    std::vector<SceneData> sceneDataList;
};

class LogicTableVisitorAction {
public:
    LogicTableVisitorAction() { Init(); }
    void Init();

    std::vector<const Config::npcactionCell*> actionList;
};

// What can be studied, by stage and skill.
class LogicTablePlayerGenius {
public:
    using StageDic = OrderedMap<int, const Config::studyCell*>;

    LogicTablePlayerGenius() { Init(); }
    void Init();
    const Config::studyCell* GetPlayerGeniusStageList(int geniusStage, int geniusType) const;
    const StageDic* GetPlayerGeniusStageDic(int geniusStage) const;  // or none

private:
    std::unordered_map<int, StageDic> rebuildData;
};

}
