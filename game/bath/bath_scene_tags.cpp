#include "game/bath/bath_scene_tags.h"

#include "game/bath/model_service.h"
#include "game/core/global_data_manager.h"
#include "game/core/i18n.h"
#include "game/core/row_id.h"
#include "platform/assets.h"
#include "platform/ui/graphics.h"

namespace Game {

static BathClickedType ClickedTypeOf(BathBuilding building) {
    switch (building) {
        case ChangeClothRight: return BathClickedType::BathHouse;
        case BathPool: return BathClickedType::BathPool;
        case Vending: return BathClickedType::CleckReward;
        case CheckOutCounter: return BathClickedType::CheckOut;
        default: return BathClickedType::Service;
    }
}

BathSceneClickTag::BathSceneClickTag(BathBuilding building)
    : clickedType(ClickedTypeOf(building)), building(building) {}

void BathSceneClickTag::OnStart() {
    BathSceneClickTagManager::GetInstance()->AddTagTrans(building, &Owner());
}

Ref<Transform> BathSceneClickTagManager::GetTagTrans(int buildingID) const {
    const Ref<Transform>* trans = buildingDict.Find(buildingID);
    return trans ? *trans : nullptr;
}

Vector3 BathSceneClickTagManager::GetTagCenter(int buildingID) const {
    return buildingDict.At(buildingID)->Child("centerPoint")->Position();
}

void BathSceneEffectTag::OnStart() {
    BathSceneEffectTagManager::GetInstance()->AddTag(building, &Owner());
}

static std::vector<Ref<SceneObject>>& Signs() {
    static auto& signs = *new std::vector<Ref<SceneObject>>;
    return signs;
}

void BathSceneSign::OnStart() {
    const auto& texts = *Hub().i18n;
    Owner().GetComponent<Text>()->SetContent(texts.GetL10N(key));
    Signs().push_back(Owner().Parent());
}

void BathSceneSign::ShowAll(bool isShown) {
    std::erase_if(Signs(), [](const Ref<SceneObject>& sign) { return !sign; });
    for (const Ref<SceneObject>& sign : Signs()) sign->SetActive(isShown);
}

void BathSceneEffectTagManager::AddTag(int buildingID, Ref<SceneObject> object) {
    if (buildingDict.Contains(buildingID)) return;
    Tessel::SimpleParticle& effect = buildingDict[buildingID];
    effect.Init(object);
    effect.Stop();
}

void BathSceneEffectTagManager::PlayEffect() {
    GlobalData::ModelServiceS& services = *Hub().modelServiceS;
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
    Templates::AddWord("click", [](SceneObject& node, const std::string& value) {
        node.AddComponent<BathSceneClickTag>(BathBuilding(RowID(value)));
    });
    Templates::AddWord("effect", [](SceneObject& node, const std::string& value) {
        node.AddComponent<BathSceneEffectTag>(BathBuilding(RowID(value)));
    });
    Templates::AddWord("says", [](SceneObject& node, const std::string& key) {
        node.AddComponent<BathSceneSign>(key);
    });
}

}
