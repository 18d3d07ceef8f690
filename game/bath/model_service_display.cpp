/*
 * Finds scene objects by name, files them by building, and switches or furnishes them as services
 * and decorations change. The Add methods have to run first, because the getters and Display
 * methods work on the lists they fill. Decoration levels are read from the save, LookOfLevel turns
 * a level into a path, and Furnish loads that path below an anchor. A building with rooms has an
 * anchor per room under each slot's root; any other uses the root itself.
 */
#include "framework/const.h"
#include "framework/resource_manager.h"
#include "game/bath/model_service.h"
#include "game/bath/rates.h"
#include "game/bath/scene_objects.h"
#include "game/core/bath_player_data.h"
#include "game/core/game_const.h"
#include "game/core/global_data_manager.h"
#include "platform/effects.h"
#include "tables/bath/bath_buildup.h"
#include "tables/bath/bath_decorate.h"
#include "tables/bath/bath_scenebuild.h"

#include <algorithm>

// The part of the service models that the player sees: rooms, staff, furniture and decorations.
namespace Game::GlobalData {

// The table row of a decoration.
static const Config::bath_decorateCell& DecorateCell(int building, int decoration) {
    // Building 1003 with slot 2 gives key 100302, so slots must stay below 100 or they would run
    // into the next building's keys.
    int key = ModelService::GetDecorationPK(building, decoration);
    return Config::bath_decorateConfig::getInstace().Row(key);
}

// The look of a level. The levels of the looks go one further than the looks: the highest level
// keeps the last one.
static const std::string& Look(const std::vector<std::string>& looks, std::size_t place) {
    // With three looks, place 3 answers the look at 2. An empty list makes at() throw.
    return looks.at(std::min(place, looks.size() - 1));
}

// Searches from the highest threshold down, which needs levelrange in ascending order. With
// thresholds 1, 10 and 25, level 12 gives place 1. A level below the first threshold, such as 0
// for a decoration not yet bought, falls back to the first look.
static const std::string& LookOfLevel(const Config::bath_decorateCell& cell,
                                      const std::vector<std::string>& looks, int lv) {
    for (std::size_t i = cell.levelrange.size(); i-- > 0;)
        if (lv >= cell.levelrange[i]) return Look(looks, i);
    return looks.at(0);
}

// Hands out a reference that can be written through although the method is const: the data belongs
// to the save, not to the model.
BathServiceDecoration& ModelService::Decoration(int decoration) const {
    return BathSave().GetBathStageData().GetDecoration(buildingID, decoration);
}

void ModelService::RefreshDecorate(bool isInit) {
    // The first call must pass true, since the loop writes by index and the list starts empty.
    if (isInit) decorationProfitList.resize(GameConst::maxDecorationPerService);
    for (int slot = 0; slot < GameConst::maxDecorationPerService; ++slot) {
        decorationProfitList[std::size_t(slot)] =
            Rates::Decoration(DecorateCell(buildingID, slot), Decoration(slot).lv);
    }
}

float ModelService::GetDecorationProfit(int decoration) const {
    return decorationProfitList.at(std::size_t(decoration));
}

int ModelService::GetComposeDecorationConsume(int decoration) const {
    // The price grows with the level: with a dn of 5, the first level takes 5 fragments and the
    // step from 2 to 3 takes 15.
    return DecorateCell(buildingID, decoration).dn * (Decoration(decoration).lv + 1);
}

const std::string& ModelService::GetDecorationIconPath(int decoration) const {
    const Config::bath_decorateCell& cell = DecorateCell(buildingID, decoration);
    return LookOfLevel(cell, cell.icon, Decoration(decoration).lv);
}

const std::string& ModelService::GetDecorationScenePath(int decoration) const {
    const Config::bath_decorateCell& cell = DecorateCell(buildingID, decoration);
    return LookOfLevel(cell, cell.resources, Decoration(decoration).lv);
}

std::string ModelService::GetChangeDecorationScene(int decoration) const {
    const Config::bath_decorateCell& cell = DecorateCell(buildingID, decoration);
    int lv = Decoration(decoration).lv;
    // Level 1 brings the first look whether or not levelrange lists it, because this is when the
    // decoration becomes visible.
    if (lv == 1) return cell.resources.at(0);
    auto found = std::find(cell.levelrange.begin(), cell.levelrange.end(), lv);
    // Only a level that is itself a threshold changes the look: with 1, 10 and 25, level 10 gives
    // the second look and level 11 gives "".
    if (found == cell.levelrange.end()) return "";
    return Look(cell.resources, std::size_t(found - cell.levelrange.begin()));
}

bool ModelService::CouldShowDecorationRedPoint() const {
    for (int slot = 0; slot < GameConst::maxDecorationPerService; ++slot) {
        const BathServiceDecoration& decoration = Decoration(slot);
        // Enough fragments alone don't count, or a slot at pricelvmax would go on showing the
        // point.
        if (decoration.fragment >= GetComposeDecorationConsume(slot) &&
            decoration.lv < DecorateCell(buildingID, slot).pricelvmax)
            return true;
    }
    return false;
}

// Finds the objects that share the beginning of their name and are numbered from 0.
static std::vector<Ref<SceneObject>> FindNumbered(const std::string& mark, int count) {
    std::vector<Ref<SceneObject>> found;
    // Each result keeps its place even if nothing was found. Leaving one out would shift the rest,
    // and an index would no longer match the number in the name.
    for (int i = 0; i < count; ++i) found.push_back(SceneObject::Find(mark + std::to_string(i)));
    return found;
}

// An unknown building and an index out of range both give null, as may a place whose object was
// not found, so callers need just one check.
static Ref<SceneObject> Numbered(const ModelServiceS::ObjectLists& lists, int building, int idx) {
    const auto* list = lists.Find(building);
    return list && idx >= 0 && idx < int(list->size()) ? (*list)[std::size_t(idx)] : nullptr;
}

static void AddHidden(ModelServiceS::ObjectLists& lists, int building, const std::string& mark) {
    if (mark.empty()) return;
    // Looks for as many objects as a service can ever have seats, not for those already bought, so
    // that a later seat finds its object in the list.
    auto& list = lists.Add(building, FindNumbered(mark, GameConst::maxServiceQueue));
    for (Ref<SceneObject> object : list) SwitchObject(object, false);
}

void ModelServiceS::AddServiceNPC(int buildingID, const std::string& mark) {
    AddHidden(serviceNPCDict, buildingID, mark);
}

void ModelServiceS::AddCreateNPC(int buildingID, const std::string& mark) {
    AddHidden(createNPCDict, buildingID, mark);
}

// Indexed by slot, not by seat, and left switched as they are, because decorations get attached
// below them.
void ModelServiceS::AddDecorationRoot(int buildingID, const std::string& mark) {
    if (mark.empty()) return;
    decorationRootDict.Add(buildingID, FindNumbered(mark, GameConst::maxDecorationPerService));
}

void ModelServiceS::AddServiceDisplay(int buildingID) {
    // The entry is made even if no row matches, since GetServiceDisplay looks it up with At.
    ServiceDisplay& display = serviceDisplayDict.Add(buildingID, {});
    auto add = [](std::vector<Ref<SceneObject>>& list, const std::vector<std::string>& names) {
        // A name equal to nullStr stands for no object.
        for (const std::string& name : names)
            if (name != GameConst::nullStr) list.push_back(SceneObject::Find(name));
    };
    for (const auto& [key, cell] : Config::bath_scenebuildConfig::getInstace().AllData) {
        // Unlike the loop in ModelServiceS::Init, this takes the current scene only, so a building
        // of an earlier one gets empty lists. Several rows may add to the same building.
        if (cell.scene != BathSave().sceneID || cell.build != buildingID) continue;
        add(display.showObjList, cell.show);
        add(display.hideObjList, cell.hide);
    }
}

void ModelServiceS::DisplayServiceBuilding(int buildingID) {
    const ServiceDisplay& display = GetServiceDisplay(buildingID);
    // Showing comes before hiding, so an object named in both lists ends up hidden.
    for (Ref<SceneObject> object : display.showObjList) SwitchObject(object, true);
    for (Ref<SceneObject> object : display.hideObjList) SwitchObject(object, false);
}

// Here idx is a count: 3 shows seats 0, 1 and 2. Particles that loop keep running; the others are
// stopped after the object is activated.
void ModelServiceS::DisplayNPC(int building, int idx) {
    for (int seat = 0; seat < idx; ++seat) {
        Ref<SceneObject> object = GetCreateNPC(building, seat);
        if (!object) continue;
        object->SetActive(true);
        // Only a new seat is celebrated.
        for (Ref<ParticleSystem> particles : object->GetComponentsInChildren<ParticleSystem>())
            if (!particles->loops) particles->Stop();
    }
}

Ref<SceneObject> ModelServiceS::GetServiceNPC(int building, int idx) const {
    return Numbered(serviceNPCDict, building, idx);
}

Ref<SceneObject> ModelServiceS::GetCreateNPC(int building, int idx) const {
    return Numbered(createNPCDict, building, idx);
}

Ref<SceneObject> ModelServiceS::GetDecorationRoot(int building, int decoration) const {
    return Numbered(decorationRootDict, building, decoration);
}

// Sets a new decoration below its anchor, which the scene may lack.
static Ref<SceneObject> Furnish(const std::string& path, Ref<SceneObject> anchor) {
    // Checked before loading, so that no object is created without a place to stand.
    if (!anchor) return nullptr;
    Ref<SceneObject> object =
        Tessel::MiniGame::ResourceManager::GetInstance()->LoadGameObject(path);
    object->SetParent(anchor, false);
    return object;
}

// A decoration that is not bought stands out of sight.
static void ShowLevel(Ref<SceneObject> object, int lv) {
    if (!object) return;
    // Level 0 moves the object away but leaves it active; any other level puts it right on its
    // anchor.
    object->SetLocalPosition(lv ? Vector3() : Tessel::Const::Invisible_Postion);
    Ref<Renderer> look = object->GetComponent<Renderer>();
    if (!look || look->shader != "FX/Fresnel") return;
    const char* mode = lv ? "USE_Normal_ON" : "USE_Trans_ON";
    // Exactly one of the four keywords ends up on, so no earlier mode remains. The string_view
    // makes the comparison go by text instead of by pointer.
    for (const char* keyword : {"USE_Normal_ON", "USE_Trans_ON", "USE_Emissive_ON", "USE_Pure_ON"})
        look->SetKeyword(keyword, keyword == std::string_view(mode));
}

// Rooms are children named by their number from "0" on, one for each seat.
static Ref<SceneObject> RoomAnchor(Ref<SceneObject> anchor, int room) {
    return anchor ? anchor->Child(std::to_string(room)) : nullptr;
}

static bool HasRooms(int building) {
    return Config::bath_buildupConfig::getInstace().Row(building).room != 0;
}

// The model must be in modelDict already. Unbought decorations are loaded too and then moved out
// of sight by ShowLevel. With rooms the number multiplies: 4 slots and 3 seats make 12 objects.
void ModelServiceS::DisplayDecoration(const BathServiceData& serviceData) {
    int building = serviceData.buildingID;
    ModelService& model = *modelDict.At(building);
    for (int slot = 0; slot < int(serviceData.decorationList.size()); ++slot) {
        int lv = serviceData.decorationList[std::size_t(slot)].lv;
        const std::string& path = model.GetDecorationScenePath(slot);
        Ref<SceneObject> anchor = GetDecorationRoot(building, slot);
        if (!HasRooms(building)) {
            ShowLevel(Furnish(path, anchor), lv);
            continue;
        }
        for (int room = 0; room < model.maxServiceQueue; ++room)
            ShowLevel(Furnish(path, RoomAnchor(anchor, room)), lv);
    }
}

// To be called after UpgradeMaxServiceLv, because the new room is taken to be maxServiceQueue - 1:
// with 3 seats, child "2". Without rooms a slot has a single object for the whole service, so a
// further seat needs nothing.
void ModelServiceS::DisplayDecorationWhenAddMaxServiceQueue(const BathServiceData& serviceData) {
    int building = serviceData.buildingID;
    if (!HasRooms(building)) return;
    ModelService& model = *modelDict.At(building);
    for (int slot = 0; slot < int(serviceData.decorationList.size()); ++slot)
        if (serviceData.decorationList[std::size_t(slot)].lv > 0)
            Furnish(model.GetDecorationScenePath(slot),
                    RoomAnchor(GetDecorationRoot(building, slot), model.maxServiceQueue - 1));
}

static void Refurnish(const std::string& path, Ref<SceneObject> anchor) {
    if (!anchor) return;
    // The old looks are switched off, not removed. This has to come before Furnish, or the new
    // look would be switched off with them.
    for (SceneObject* old : anchor->Children()) old->SetActive(false);
    Furnish(path, anchor);
}

void ModelServiceS::ChangeDecoration(int building, int decoration) {
    const ModelService& model = *modelDict.At(building);
    const std::string path = model.GetChangeDecorationScene(decoration);
    // Returning here keeps the present object; going on would switch it off and try to load an
    // empty path.
    if (path.empty()) return;
    Ref<SceneObject> anchor = GetDecorationRoot(building, decoration);
    if (!HasRooms(building)) return Refurnish(path, anchor);
    for (int room = 0; room < model.maxServiceQueue; ++room)
        Refurnish(path, RoomAnchor(anchor, room));
}

bool ModelServiceS::CouldShowDecorationRedPoint() const {
    return std::any_of(modelDict.begin(), modelDict.end(), [](const auto& entry) {
        return entry.second->CouldShowDecorationRedPoint();
    });
}

}
