/*
 * Loads from sheets where little zoos, visitors and animals stand, and answers lookups by ID.
 * Lookups first turn the ID into that of the first scene, so the sheets need rows only for those.
 * A visit or animal place comes from the island's entry if there is one, else from the general
 * record, and without any place from LittleZooPosManager. Both managers must therefore be
 * initialised before places are asked for.
 */
#include "game/zoo/little_zoo_places.h"

#include "game/core/ground_points.h"
#include "game/core/row_id.h"
#include "tables/sheet.h"

#include <algorithm>

namespace Game {

namespace {

struct PlaceRow {
    std::vector<float> visitPosList;
    std::vector<float> waitPosList;
    std::vector<float> animalPosList;
    FIELDS(visitPosList, waitPosList, animalPosList)
};

// Has no wait places; Init leaves that list empty in the island's entries.
struct IslandRow {
    std::vector<float> visitPosList;
    std::vector<float> animalPosList;
    FIELDS(visitPosList, animalPosList)
};

Vector3 PlaceOf(int littleZooID, const std::vector<Vector3>* places, int idx) {
    if (!places || places->empty()) return LittleZooPosManager::GetInstance()->GetPos(littleZooID);
    // With 3 places, idx 1 gets place 1 and idx 5 gets place 2, the last.
    return (*places)[std::min(std::size_t(idx), places->size() - 1)];
}

}

void LittleZooPosManager::Init() {
    Config::Sheet sheet("zoo/little_zoo_pos");
    for (int i = 0; i < sheet.RowCount(); ++i) sheet.ReadRow(i, posMap[RowID(sheet.Key(i))]);
}

Vector3 LittleZooPosManager::GetPos(int littleZooID) const {
    auto found = posMap.find(MapToFirstSceneLittleZooID(littleZooID));
    return found == posMap.end() ? Vector3() : found->second;
}

void LittleZooBuildinPosManager::Init() {
    Config::Sheet sheet("zoo/little_zoo_place");
    for (int i = 0; i < sheet.RowCount(); ++i) {
        PlaceRow row;
        sheet.ReadRow(i, row);
        // Of two rows with the same key the first stays here, while in the island's map below the
        // last one wins.
        AddLittleZooBuildinPos({RowID(sheet.Key(i)), GroundPoints(row.visitPosList),
                                GroundPoints(row.waitPosList), GroundPoints(row.animalPosList)});
    }
    Config::Sheet island("zoo/island_place");
    for (int i = 0; i < island.RowCount(); ++i) {
        IslandRow row;
        island.ReadRow(i, row);
        const int littleZooID = RowID(island.Key(i));
        islandPosMap[littleZooID] = {
            littleZooID, GroundPoints(row.visitPosList), {}, GroundPoints(row.animalPosList)};
    }
}

void LittleZooBuildinPosManager::AddLittleZooBuildinPos(LittleZooBuildinPos pos) {
    // Read out before pos is moved from, so the key doesn't depend on the moved record.
    const int littleZooID = pos.LittleZooID;
    littleZooBuildinPosMap.try_emplace(littleZooID, std::move(pos));
}

const LittleZooBuildinPos* LittleZooBuildinPosManager::GetLittleZooBuildinPos(
    int littleZooID) const {
    auto found = littleZooBuildinPosMap.find(MapToFirstSceneLittleZooID(littleZooID));
    // The pointer leads into the map. Adding further records doesn't invalidate it; erasing its
    // own would.
    return found == littleZooBuildinPosMap.end() ? nullptr : &found->second;
}

const LittleZooBuildinPos* LittleZooBuildinPosManager::OnIsland(int littleZooID) const {
    auto found = islandPosMap.find(MapToFirstSceneLittleZooID(littleZooID));
    // The choice is for the whole entry: if the island's entry has an empty list, the general
    // record isn't asked, and PlaceOf falls back to the little zoo's position.
    return found == islandPosMap.end() ? GetLittleZooBuildinPos(littleZooID) : &found->second;
}

Vector3 LittleZooBuildinPosManager::GetVisitPos(int littleZooID, int idx) const {
    const LittleZooBuildinPos* places = OnIsland(littleZooID);
    return PlaceOf(littleZooID, places ? &places->visitPosList : nullptr, idx);
}

Vector3 LittleZooBuildinPosManager::GetAnimalPos(int littleZooID, int idx) const {
    const LittleZooBuildinPos* places = OnIsland(littleZooID);
    return PlaceOf(littleZooID, places ? &places->animalPosList : nullptr, idx);
}

int LittleZooBuildinPosManager::GetAnimalPosCount(int littleZooID) const {
    // Counts in the same entry that GetAnimalPos reads, so an index below the count has a place of
    // its own.
    const LittleZooBuildinPos* places = OnIsland(littleZooID);
    return places ? int(places->animalPosList.size()) : 0;
}

}
