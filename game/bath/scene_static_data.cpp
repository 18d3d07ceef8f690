/*
 * Keeps one ring, one floating text and one coin burst for each building and seat that has asked
 * for it, and a single arrow. A getter or Show call finds the entry in its map, loads the object
 * if the entry is empty, and then moves and restarts it. Rings and texts need the building's root,
 * so AddCycleProcessRoot must come before them. After Release the roots have to be registered
 * again, and overlays are loaded anew on demand.
 */
#include "game/bath/scene_static_data.h"

#include "framework/const.h"
#include "framework/resource_manager.h"
#include "game/bath/bath_scene_tags.h"
#include "game/bath/positions/scene_buildin_pos_manager.h"
#include "game/core/game_const.h"
#include "platform/effects.h"
#include "platform/ui/graphics.h"

namespace Game::GlobalData {

static Ref<SceneObject> Load(const char* path) {
    return Tessel::MiniGame::ResourceManager::GetInstance()->LoadGameObject(path);
}

// Where the overlays of a seat hang.
static Vector3 Anchor(int building, int seat) {
    const auto& places = SceneBuildinPosManager::GetInstance()->Places(building);
    // A seat without an entry in animalPosList throws here instead of yielding a wrong place.
    return places.animalPosList.at(std::size_t(seat)) + GameConst::cycleProcess_offset;
}

void SceneStaticData::Release() {
    cycleProcessRoot.clear();
    cycleProcessDict.clear();
    floatTextDict.clear();
    effCoinDict.clear();
    sceneArrowObj = nullptr;
}

Ref<Image> SceneStaticData::GetCycleProcess(int key, int idx) {
    // Indexing creates an empty entry on first use, and the reference lets the next line fill it
    // in place. A second request for the same seat gets the same ring.
    Ref<Image>& ring = cycleProcessDict[key][idx];
    if (!ring) ring = Load(GameConst::cycleProRes)->Child("Img_Cycle")->GetComponent<Image>();
    // The image is a child of the loaded object, so its parent is what has to be attached and
    // moved.
    Ref<Transform> root = ring->Owner().Parent();
    root->SetParent(GetCycleProcessRoot(key), false);
    root->SetPosition(Anchor(key, idx));
    ring->fillAmount = 0;
    return ring;
}

void SceneStaticData::HideCycleProcess(Ref<Image> img) {
    // The ring is moved out of view and kept, not destroyed; GetCycleProcess brings it back over
    // its seat.
    img->Owner().Parent()->SetPosition(Tessel::Const::Invisible_Postion);
    img->fillAmount = 0;
}

void SceneStaticData::ShowFloatText(int key, int idx, const std::string& val) {
    FloatText& shown = floatTextDict[key][idx];
    if (!shown.object) {
        shown.object = Load(GameConst::flutterTxtRes);
        shown.text = shown.object->GetComponentInChildren<Text>();
        shown.animator = shown.object->GetComponentInChildren<Animator>();
    }
    shown.text->SetContent(val);
    shown.object->SetParent(GetCycleProcessRoot(key), false);
    // Counters stand closer together than amounts are high.
    const float step = key == CheckOutCounter ? 0.7f : 0;
    // At the counters the text of index 2 hangs 1.4 higher than that of index 0, so neighbouring
    // amounts do not overlap.
    shown.object->SetPosition(Anchor(key, idx) + Vector3{0, step * float(idx), 0});
    shown.animator->SetEnabled(true);
    // Started on each call, as the object and its animator are reused.
    shown.animator->Play("UINumber");
}

void SceneStaticData::ShowEffCoin(int key, int idx) {
    EffCoin& coins = effCoinDict[key][idx];
    if (!coins.object) {
        coins.object = Load(GameConst::fxGoldRes);
        coins.particles = coins.object->GetComponentsInChildren<ParticleSystem>();
    }
    coins.object->SetPosition(Anchor(key, idx));
    for (Ref<ParticleSystem> particles : coins.particles) particles->Play();
}

void SceneStaticData::RefreshArrowObj(bool active, Vector3 v, BathBuilding building) {
    // Even a call that hides the arrow loads it if it is not there yet.
    if (!sceneArrowObj) sceneArrowObj = Load(GameConst::sceneArrowRes);
    sceneArrowObj->SetActive(active);
    if (!active) return;
    sceneArrowObj->SetPosition(v + Vector3{0, 1, 0});
    sceneArrowObj->GetComponentInChildren<BathSceneClickTag>()->Mean(building);
}

}
