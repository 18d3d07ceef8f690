/*
 * Turns the rows of the place sheet into a lookup from scene to building to its places. Init runs
 * AddAllScene, which hands row after row to AddLittleZooBuildinPos; before that the lookups find
 * nothing. The getters give pointers into the map, which keeps ownership, and the forms without a
 * scene take it from the current player data at the moment of the call.
 */
#include "game/bath/positions/scene_buildin_pos_manager.h"

#include "game/core/bath_player_data.h"
#include "game/core/global_data_manager.h"
#include "game/core/ground_points.h"
#include "game/core/row_id.h"
#include "platform/log.h"
#include "platform/text.h"
#include "tables/sheet.h"

namespace Game {

namespace {

struct PlaceRow {
    int scene = 0;
    std::vector<float> visitPosList;
    std::vector<float> waitPosList;
    std::vector<float> animalPosList;
    FIELDS(scene, visitPosList, waitPosList, animalPosList)
};

}

// The sheet is written by tools/layout.py.
void SceneBuildinPosManager::AddAllScene() {
    Config::Sheet sheet("bath/scene_place");
    for (int i = 0; i < sheet.RowCount(); ++i) {
        PlaceRow row;
        sheet.ReadRow(i, row);
        AddLittleZooBuildinPos(row.scene,
                               {RowID(sheet.Key(i)), GroundPoints(row.visitPosList),
                                GroundPoints(row.waitPosList), GroundPoints(row.animalPosList)});
    }
}

void SceneBuildinPosManager::AddLittleZooBuildinPos(int sceneID,
                                                    LittleZooBuildinPos littleZooBuildinPos) {
    // The first building of a scene creates the inner map here.
    auto& scenePlaces = littleZooBuildinPosMap[sceneID];
    // The key is copied out before the record is moved into the map below.
    int building = littleZooBuildinPos.LittleZooID;
    if (scenePlaces.Contains(building)) {
        Log::Error(Format("动物栏内置点重复 {0}", building));
        return;
    }
    scenePlaces.Add(building, std::move(littleZooBuildinPos));
}

const LittleZooBuildinPos* SceneBuildinPosManager::GetLittleZooBuildinPos(int littleZooID) const {
    return GetLittleZooBuildinPos(playerData().sceneID, littleZooID);
}

const LittleZooBuildinPos* SceneBuildinPosManager::GetLittleZooBuildinPos(int sceneID,
                                                                          int littleZooID) const {
    // Find adds nothing, so asking for an unknown scene leaves the map as it was and yields null.
    const auto* scenePlaces = littleZooBuildinPosMap.Find(sceneID);
    return scenePlaces ? scenePlaces->Find(littleZooID) : nullptr;
}

// For callers that cannot go on without the places: a missing row ends in Fail instead of a null
// pointer.
const LittleZooBuildinPos& SceneBuildinPosManager::Places(int building) const {
    if (const LittleZooBuildinPos* places = GetLittleZooBuildinPos(building)) return *places;
    Fail("tables/bath/scene_place.csv has no row {0} for scene {1}", building,
         playerData().sceneID);
}

const GlobalData::BathPlayerData& SceneBuildinPosManager::playerData() const {
    return *Hub().bathPlayerData;
}

}
