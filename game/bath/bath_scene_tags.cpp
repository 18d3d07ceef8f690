/*
 * Gives scene objects their roles from words in the scene files. AddSceneTagWords binds each word
 * to a component, and on start the tags and signs enter themselves in shared registries. These
 * then answer which sign lies under a finger or where a building is, and switch signs and effects
 * together. Price signs compare the balance with the cost on a timer, and a replacement switches
 * another object opposite to itself.
 */
#include "game/bath/bath_scene_tags.h"

#include "game/bath/model_display.h"
#include "game/bath/model_service.h"
#include "game/bath/scene_invitation.h"
#include "game/bath/scene_objects.h"
#include "game/core/global_data_manager.h"
#include "game/core/i18n.h"
#include "game/core/row_id.h"
#include "platform/assets.h"
#include "platform/ui/canvas.h"
#include "platform/ui/graphics.h"
#include "tables/bath/bath_buildup.h"

namespace Game {

// ChangeClothRight stands for the whole bath house here, and a building without a case of its own
// counts as a service.
static BathClickedType ClickedTypeOf(BathBuilding building) {
    switch (building) {
        case ChangeClothRight: return BathClickedType::BathHouse;
        case BathPool: return BathClickedType::BathPool;
        case Vending: return BathClickedType::CleckReward;
        case CheckOutCounter: return BathClickedType::CheckOut;
        default: return BathClickedType::Service;
    }
}

BathSceneClickTag::BathSceneClickTag(BathBuilding building) { Mean(building); }

// Keeps type and building in step when a tag gets another building. Signs are kept in a plain
// list, so for them this is enough; a ground tag stays filed in buildingDict under the building it
// had in OnStart.
void BathSceneClickTag::Mean(BathBuilding newBuilding) {
    clickedType = ClickedTypeOf(newBuilding);
    building = newBuilding;
}

void BathSceneClickTag::OnStart() {
    auto* tags = BathSceneClickTagManager::GetInstance();
    // An object with a canvas is a sign and is found by its area on the screen. Others are found
    // by the ray, and are listed only if they have the centerPoint that GetTagCenter reads.
    if (Owner().GetComponent<Canvas>()) return tags->AddSign(this);
    if (Owner().Child("centerPoint")) tags->AddTagTrans(building, &Owner());
}

void BathSceneClickTagManager::Release() {
    buildingDict.Clear();
    signs.clear();
}

Ref<BathSceneClickTag> BathSceneClickTagManager::SignAt(Vector2 place) const {
    // The tutorial's hand came last, and nothing hides it.
    for (auto last = signs.rbegin(); last != signs.rend(); ++last) {
        const Ref<BathSceneClickTag>& sign = *last;
        // Signs are not taken out of the list one by one, so each entry is checked: one without an
        // object is passed over, and a hidden one gets no taps.
        if (!sign || !sign->Owner().ActiveInScene()) continue;
        // The edges belong to the sign: an area from 10 to 50 takes taps at both 10 and 50.
        const Ui::Area area = Ui::AreaOf(sign->Owner());
        if (place.x >= area.low.x && place.x <= area.high.x && place.y >= area.low.y &&
            place.y <= area.high.y)
            return sign;
    }
    return nullptr;
}

Ref<Transform> BathSceneClickTagManager::GetTagTrans(int buildingID) const {
    const Ref<Transform>* trans = buildingDict.Find(buildingID);
    return trans ? *trans : nullptr;
}

// The building must be listed: unlike GetTagTrans, this has no answer for an unknown one.
Vector3 BathSceneClickTagManager::GetTagCenter(int buildingID) const {
    return buildingDict.At(buildingID)->Child("centerPoint")->Position();
}

void BathSceneEffectTag::OnStart() {
    BathSceneEffectTagManager::GetInstance()->AddTag(building, &Owner());
}

static std::vector<Ref<SceneObject>>& Signs() {
    // Made on first use and never deleted, so the list can still be reached while other static
    // objects are destroyed at the end of the program.
    static auto& signs = *new std::vector<Ref<SceneObject>>;
    return signs;
}

void BathSceneSign::OnStart() {
    const auto& texts = *Hub().i18n;
    Owner().GetComponent<Text>()->SetContent(texts.GetL10N(key));
    // The parent is listed instead of the text, so ShowAll switches what the text hangs on along
    // with it.
    Add(Owner().Parent());
}

void BathSceneSign::Add(Ref<SceneObject> sign) { Signs().push_back(sign); }

void BathSceneSign::ShowAll(bool isShown) {
    // The list outlives the scenes, so signs whose objects are gone are dropped before the rest
    // are switched.
    std::erase_if(Signs(), [](const Ref<SceneObject>& sign) { return !sign; });
    for (const Ref<SceneObject>& sign : Signs()) sign->SetActive(isShown);
}

void BathScenePrice::OnStart() {
    GlobalData::BathCoin fee;
    fee.SetCoin(BigInt(Config::bath_buildupConfig::getInstace().Row(building).opencost));
    // A sign may have one text for both states or one for each; paths that it lacks are skipped.
    for (const char* path : {"price", "yes/price", "no/price"})
        if (const Ref<SceneObject> text = Owner().Child(path))
            text->GetComponent<Text>()->SetContent(fee.GetDisPlay());
    BathSceneSign::Add(&Owner());
    Refresh();
}

void BathScenePrice::OnUpdate(float seconds) {
    // Refresh sets rest to 0.5. With frames of 0.2 seconds it goes to 0.3, 0.1 and -0.1, so the
    // third frame looks at the balance again.
    rest -= seconds;
    if (rest < 0) Refresh();
}

void BathScenePrice::Refresh() {
    rest = 0.5f;
    const Ref<SceneObject> yes = Owner().Child("yes"), no = Owner().Child("no");
    // A sign without both children only tells its price.
    if (!yes || !no) return;
    const BigInt cost(Config::bath_buildupConfig::getInstace().Row(building).opencost);
    const bool isEnough = Hub().modelDisplay->CanPay(cost);
    SwitchObject(yes, isEnough);
    SwitchObject(no, !isEnough);
}

void BathSceneReplacement::OnStart() {
    // Searched by name once and kept, so that OnEnable and OnDisable can switch the object without
    // another search.
    other = SceneObject::Find(name);
    SwitchObject(other, false);
}

void BathSceneReplacement::OnEnable() { SwitchObject(other, false); }

void BathSceneReplacement::OnDisable() { SwitchObject(other, true); }

void BathSceneEffectTagManager::AddTag(int buildingID, Ref<SceneObject> object) {
    if (buildingDict.Contains(buildingID)) return;
    Tessel::SimpleParticle& effect = buildingDict[buildingID];
    effect.Init(object);
    // Stopped right away, so that the particles rest until PlayEffect.
    effect.Stop();
}

void BathSceneEffectTagManager::PlayEffect() {
    GlobalData::ModelServiceS& services = *Hub().modelServiceS;
    // The counters are let through by their ID, while a service needs a model, so places that are
    // not built yet stay still.
    for (auto& [building, effect] : buildingDict)
        if (building == CheckOutCounter || services.GetModel(building)) effect.Play();
}

void BathSceneEffectTagManager::StopEffect() {
    for (auto& [building, effect] : buildingDict)
        if (effect.IsPlaying()) effect.Stop();
}

void BathSceneEffectTagManager::Release() {
    for (auto& [building, effect] : buildingDict) effect.Release();
    buildingDict.Clear();
}

Vector3 BathSceneEffectTagManager::GetEffectTagPos(int buildingId) const {
    const Tessel::SimpleParticle* effect = buildingDict.Find(buildingId);
    return effect ? effect->owner()->Position() : Vector3();
}

void AddSceneTagWords() {
    // The number becomes a BathBuilding without a check. One that ClickedTypeOf has no case for
    // will act as a service.
    Templates::AddWord("click", [](SceneObject& node, const std::string& value) {
        node.AddComponent<BathSceneClickTag>(BathBuilding(RowID(value)));
    });
    Templates::AddWord("effect", [](SceneObject& node, const std::string& value) {
        node.AddComponent<BathSceneEffectTag>(BathBuilding(RowID(value)));
    });
    Templates::AddWord("invites", [](SceneObject& node, const std::string&) {
        node.AddComponent<SceneInvitation>();
    });
    Templates::AddWord("price", [](SceneObject& node, const std::string& value) {
        node.AddComponent<BathScenePrice>(BathBuilding(RowID(value)));
    });
    Templates::AddWord("replaces", [](SceneObject& node, const std::string& name) {
        node.AddComponent<BathSceneReplacement>(name);
    });
    Templates::AddWord("says", [](SceneObject& node, const std::string& key) {
        node.AddComponent<BathSceneSign>(key);
    });
}

}
