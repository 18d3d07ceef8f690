/*
 * Makes pairs of scene widgets, a countdown and a floating amount, and keeps them in maps under
 * their place. A first request builds both widgets of a place; later requests get the same
 * objects, which FloatAmount and SetCountdown then change. The coins are apart from this: their
 * state lives in the particle that the caller passes in.
 */
#include "game/zoo/little_scene_ui.h"

#include "framework/miner_big_int.h"
#include "framework/resource_manager.h"
#include "game/core/global_data_manager.h"
#include "game/zoo/little_zoo_places.h"
#include "game/zoo/player_data.h"
#include "game/zoo/zoo_game_scene_data.h"
#include "platform/ui/graphics.h"
#include "tables/zoo/global.h"
#include "tables/zoo/money.h"
#include "tables/zoo/scene.h"

namespace Game {

// The mount point comes in by reference, so what the search by path finds stays in the caller's
// member and later pairs skip the search.
static SceneUIArray MakePair(Vector3 place, int idx, const std::string& mountPath,
                             Ref<SceneObject>& mountPoint) {
    if (!mountPoint) mountPoint = SceneObject::Find(mountPath);
    const float zoom = Constants().CdTimeZoom;
    SceneUIArray pair;
    pair.VisitSeatGB =
        LittleSceneUI::SetLoadGameObject(place, idx, Constants().VisitSeatCDGameObject, mountPoint);
    // Only the countdown is zoomed here.
    pair.VisitSeatGB->SetLocalScale({zoom, zoom, zoom});
    pair.SceneFlutterGB = LittleSceneUI::SetLoadGameObject(
        place, idx, Constants().SceneFlutterTextGameObject, mountPoint);
    return pair;
}

static Ref<SceneObject> Widget(const SceneUIArray& pair, int ID) {
    if (ID == 0) return pair.VisitSeatGB;
    return ID == 1 ? pair.SceneFlutterGB : nullptr;
}

Ref<SceneObject> LittleSceneUI::GetLittleZooVisitSeatGameObject(int littleZooID, int idx, int ID) {
    // Indexing adds an empty pair for a new seat, so an unset VisitSeatGB means "not made yet".
    // Both widgets are then made, whichever ID was asked for.
    SceneUIArray& pair = zooSceneUIDic[littleZooID][idx];
    if (!pair.VisitSeatGB)
        pair = MakePair(LittleZooBuildinPosManager::GetInstance()->GetVisitPos(littleZooID, idx),
                        idx, Constants().BuildVisitEffect, littleZooMountPoint);
    return Widget(pair, ID);
}

Ref<SceneObject> LittleSceneUI::SetLoadGameObject(Vector3 vector, int idx, const std::string& path,
                                                  Ref<Transform> transform) {
    Ref<SceneObject> object =
        Tessel::MiniGame::ResourceManager::GetInstance()->LoadGameObject(path);
    // The number is only that of the place: seat 2 of two little zoos gets the same name, so a
    // name doesn't identify a widget.
    object->SetName(object->Name() + "_" + std::to_string(idx));
    object->SetPosition(vector);
    object->SetParent(transform);
    return object;
}

void LittleSceneUI::FloatAmount(Ref<SceneObject> widget, const BigInt& amount) {
    Ref<SceneObject> text = widget->Child("SceneFlutterText01");
    text->GetComponent<Text>()->SetContent("+" + Tessel::MinerBigInt::ToDisplay(amount));
    Ref<Animator> animator = text->GetComponent<Animator>();
    // Enabled on each call, so the widget may arrive with its animator switched off.
    animator->SetEnabled(true);
    animator->Play("UINumber");
}

void LittleSceneUI::PlayCoins(Tessel::SimpleParticle& coins, Vector3 place) {
    // Scene and place count only on the first call. Later calls replay the same effect where it
    // was first put, even if another place is passed.
    if (!coins.isInit()) {
        const int sceneID = Hub().playerData->playerZoo.currSceneID;
        const auto& scene = Config::sceneConfig::getInstace().Row(sceneID);
        Ref<SceneObject> effect = Tessel::MiniGame::ResourceManager::GetInstance()->LoadGameObject(
            Config::moneyConfig::getInstace().Row(scene.moneyid).moneyeffect);
        effect->SetPosition(place);
        coins.Init(effect);
    }
    coins.Play();
}

// Assigning a fresh object drops both maps and both mount points together, so the next request
// searches and builds anew.
void LittleSceneUI::Release() { *this = {}; }

// Dormant: not used by the zoo as it is.

Ref<SceneObject> LittleSceneUI::GetEntryUISceneGameObject(int idx, int ID) {
    SceneUIArray& pair = entrySceneUIDic[idx];
    if (!pair.VisitSeatGB) {
        const auto& gates = GlobalData::GlobalDataManager::GetInstance()
                                ->zooGameSceneData->entryGateSenceData.entryGatesVector;
        // Windows wrap round after eight: idx 9 stands at gate 1. The list needs an entry for each
        // remainder used, or at() throws.
        const Vector3 place = gates.at(std::size_t(idx % 8));
        pair = MakePair(place, idx, Constants().TicketsQueueEffect, ticketMountPoint);
        pair.SceneFlutterGB->SetPosition(place + Vector3{10, 15, 10});
    }
    return Widget(pair, ID);
}

void LittleSceneUI::SetCountdown(Ref<SceneObject> widget, float share) {
    const float scale = Constants().VisitSeatCDScale;
    Ref<SceneObject> ring = widget->Child("Text_UI");
    // This scale is on the child and multiplies with the zoom that MakePair gave the widget
    // itself.
    ring->SetLocalScale({scale, scale, scale});
    ring->Child("Image_Skill")->GetComponent<Image>()->fillAmount = share;
}

}
