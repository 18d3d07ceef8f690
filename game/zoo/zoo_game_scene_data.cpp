/*
 * Tracks the objects of the loaded zoo scene by ID and takes them down when it ends. Grounds and
 * little zoos are destroyed through their maps, particles are released, and other references are
 * merely dropped. The focus points are worked out from the current scene's table rows and the
 * objects at the entrance.
 */
#include "game/zoo/zoo_game_scene_data.h"

#include "game/core/global_data_manager.h"
#include "game/zoo/little_zoo_places.h"
#include "game/zoo/player_data.h"
#include "game/zoo/zoo_logic_tables.h"
#include "platform/text.h"
#include "tables/zoo/parking.h"
#include "tables/zoo/ticket.h"

namespace Game {

void EntryGateSenceData::Release() {
    entryGatesVector.clear();
    // Clearing the list alone would not call Release on the particles.
    for (Tessel::SimpleParticle& coins : entryCoinSpList) coins.Release();
    entryCoinSpList.clear();
    EntrySubscriptGB.clear();
}

namespace GlobalData {

static void DestroyAll(OrderedMap<int, Ref<SceneObject>>& objects) {
    for (const auto& [id, object] : objects) SceneObject::Destroy(object);
    objects.Clear();
}

void ZooGameSceneData::RemoveLoadLittleZoo(int littleZooID) {
    const Ref<SceneObject>* littleZoo = loadLittleZoo.Find(littleZooID);
    if (!littleZoo) return;
    // Destroyed before Remove, because littleZoo points into the entry that Remove deletes. An ID
    // that is not loaded is ignored.
    SceneObject::Destroy(*littleZoo);
    loadLittleZoo.Remove(littleZooID);
}

void ZooGameSceneData::Release() {
    // These are only let go, not destroyed here.
    camera = littleZooParentNode = ParckingSencePos = endNode = nullptr;
    DestroyAll(extendLoadGroup);
    DestroyAll(loadLittleZoo);
    entryGateSenceData.Release();
    loadGroup.clear();
    // The particles are released seat by seat while the map still holds them; afterwards nothing
    // would lead to them.
    for (auto& [littleZooID, seats] : visitSeatSpDict)
        for (auto& [seat, particles] : seats) particles.Release();
    visitSeatSpDict.Clear();
}

// Dormant: not used by the zoo as it is.

static int CurrentScene() { return Hub().playerData->playerZoo.currSceneID; }

// The middle of a building at the entrance, else the entrance itself.
static Vector3 EntranceFocusPoint(const std::string& prefabsname) {
    Ref<SceneObject> entrance = SceneObject::Find("damen");
    // Without an entrance the result is the origin, so callers get a point in either case.
    if (!entrance) return {};
    Ref<SceneObject> centre = entrance->Child(prefabsname + "/Center");
    return (centre ? centre : entrance)->Position();
}

Vector3 ZooGameSceneData::GetLittleZooFocusPoint(int littleZooID) const {
    return LittleZooPosManager::GetInstance()->GetPos(littleZooID);
}

Vector3 ZooGameSceneData::GetParkingFocusPoint() const {
    // A scene's car park is found through the scene that the player is in, not through what is
    // loaded here.
    const Config::parkingCell* parking =
        Hub().logicTableParkingData->GetParkingCell(CurrentScene());
    if (!parking) Fail("zoo scene {0} has no car park", CurrentScene());
    return EntranceFocusPoint(parking->prefabsname);
}

Vector3 ZooGameSceneData::GetEntryGateGroupFocusPoint() const {
    const std::vector<int>* gates = Hub().logicTableEntryGate->GetSortGateIDs(CurrentScene());
    if (!gates || gates->empty()) Fail("zoo scene {0} has no entry gates", CurrentScene());
    // The first gate in sorted order stands for the whole group. The check above keeps front()
    // from being called on an empty list.
    return EntranceFocusPoint(Config::ticketConfig::getInstace().Row(gates->front()).prefabsname);
}

}

}
