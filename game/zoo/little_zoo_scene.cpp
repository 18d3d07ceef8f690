/*
 * Puts the visible parts of a zoo scene in place and changes them: the looks of the little zoos,
 * further ground, the exit gate, and the effects and texts of an opening or a new level. The
 * broadcast handlers choose a look, load it through Replace and start the show, part of which runs
 * later in coroutines. Loaded parts are entered in Hub().zooGameSceneData. A little zoo is found
 * again as the child of littleZooParentNode named after its ID, so its look must be loaded before
 * its board, lock or text is touched.
 */
#include "framework/miner_big_int.h"
#include "framework/resource_manager.h"
#include "framework/run_coroutine.h"
#include "game/core/global_data_manager.h"
#include "game/core/i18n.h"
#include "game/zoo/entity_animal_wander.h"
#include "game/zoo/game_point_new.h"
#include "game/zoo/little_zoo_module.h"
#include "game/zoo/little_zoo_places.h"
#include "game/zoo/path_manager.h"
#include "game/zoo/player_data.h"
#include "game/zoo/zoo_game_animal_data.h"
#include "game/zoo/zoo_game_scene_data.h"
#include "game/zoo/zoo_logic_tables.h"
#include "game/zoo/zoo_messages.h"
#include "game/zoo/zoo_scene_click.h"
#include "platform/ui/graphics.h"
#include "tables/common/resource.h"
#include "tables/zoo/buildup.h"
#include "tables/zoo/exitgate.h"
#include "tables/zoo/global.h"
#include "tables/zoo/group.h"
#include "ui/framework/page_mgr.h"

using Tessel::MessageManager;
using Tessel::MessageString;
using Tessel::Common::RunCoroutine;
using Tessel::MiniGame::ResourceManager;

namespace Game {

using namespace MessageCenter;

namespace {

Ref<Transform> LittleZoos() { return Hub().zooGameSceneData->littleZooParentNode; }

Ref<SceneObject> Load(int resourceID) {
    return ResourceManager::GetInstance()->LoadGameObject(
        Config::resourceConfig::getInstace().Row(resourceID).prefabpath);
}

// Puts a look of a little zoo in the place of the one before.
Ref<SceneObject> Replace(int littleZooID, int resourceID, Ref<Transform> parent) {
    GlobalData::ZooGameSceneData& scene = *Hub().zooGameSceneData;
    // The look before has to leave the scene data first, since the new one is entered under the
    // same ID below.
    scene.RemoveLoadLittleZoo(littleZooID);
    Ref<SceneObject> littleZoo = Load(resourceID);
    // The name is the key for later lookups under the parent node: ShowLevel, for one, asks for
    // "7/level" to find the board of little zoo 7.
    littleZoo->SetName(std::to_string(littleZooID));
    Ref<ZooSceneClickTag> tag = littleZoo->AddComponent<ZooSceneClickTag>();
    tag->clickedType = ClickedType::LittleZoo;
    tag->littleZooID = littleZooID;
    littleZoo->SetParent(parent ? parent : scene.littleZooParentNode, false);
    // Set after the parenting, so that the manager's place is the one that stays.
    littleZoo->SetPosition(LittleZooPosManager::GetInstance()->GetPos(littleZooID));
    scene.AddLoadLittleZoo(littleZooID, littleZoo);
    return littleZoo;
}

// The player sees what he has brought about.
void Present(int littleZooID, int idx, Ref<SceneObject> littleZoo) {
    Zoo().BuildShowTransform = littleZoo;
    PageMgr::ClosePage("UINewIdleBuildPage");
    MessageString::Send(GameMessageDefine::UIMessage_ActiveButShowPart, "UIMainPage");
    // Look 0 is the opening and gets the build page with a turning camera. A higher look belongs
    // to a little zoo already open, so the camera only moves over to it.
    if (idx > 0) {
        UIPage::SetMoveCamera(LittleZoos()->Child(std::to_string(littleZooID)), 0.5f);
        LittleZooModule::PlayerSimpleParticle(littleZoo);
        return;
    }
    PageMgr::ShowPage("UIBuildShowPage", littleZooID);
    MessageManager::GetInstance()->Send(GameMessageDefine::RotateCameraState_Yes);
    LittleZooModule::PlayerSimpleParticle_Open(littleZoo);
}

// Plays an effect of a little zoo, which is made on first use.
void PlayEffect(Ref<SceneObject> node, const std::string& path) {
    // Takes what follows the last slash: "a/b/Glow" gives "Glow". Without a slash, rfind returns
    // npos, adding 1 wraps it to 0, and the whole path is the name.
    const std::string name = path.substr(path.rfind('/') + 1);
    Ref<SceneObject> effect = node->Child(name);
    if (!effect) {
        effect = ResourceManager::GetInstance()->LoadGameObject(path);
        // A loaded object can carry "(Clone)" in its name. Without the plain name the lookup above
        // would miss it, and a further effect would be made at every call.
        effect->SetName(name);
        effect->SetParent(node, false);
    }
    for (Ref<ParticleSystem> particles : effect->GetComponentsInChildren<ParticleSystem>())
        particles->Play();
}

void PlayBuildClip(Ref<SceneObject> littleZoo) {
    if (Ref<Animation> animation = littleZoo->GetComponentInChildren<Animation>())
        animation->Play(Constants().BuildClickAnim);
}

// On the board at the fence.
void ShowLevel(int littleZooID) {
    // A look without a board is passed over.
    if (Ref<SceneObject> board = LittleZoos()->Child(Format("{0}/level", littleZooID)))
        board->GetComponent<Text>()->SetContent(
            Format("Lv {0}", Zoo().GetPenguinLittleZooModuleData(littleZooID).level));
}

void ReportLevel(int littleZooID) {
    const PenguinLittleZooModuleData& data = Zoo().GetPenguinLittleZooModuleData(littleZooID);
    GamePoint_New::GetInstance()->GamePoint_newbuild_levelup(littleZooID, data.stage, data.level);
}

}

// idx picks the look from loadresource, and at() rejects one that has no entry there. The level is
// written anew each time because the board belongs to the look that was just replaced. The first
// little zoo appears without a show at look 0, but its later looks are presented like those of the
// others.
void LittleZooModule::LoadLittleZoo(int, int littleZooID, int idx, Ref<Transform> partnet,
                                    bool isUpLevelShow) {
    Ref<SceneObject> littleZoo =
        Replace(littleZooID, LittleZooRow(littleZooID).loadresource.at(std::size_t(idx)), partnet);
    ShowLevel(littleZooID);
    const bool isFirst = littleZooID == GameConst::First_LittleZooID && idx == 0;
    if (isUpLevelShow && !isFirst) Present(littleZooID, idx, littleZoo);
}

// A closed little zoo goes through Replace too, so that opening it later removes this look by its
// ID.
void LittleZooModule::LoadUnOpenLittleZoo(int, int littleZooID, Ref<Transform> partnet, bool) {
    Replace(littleZooID, LittleZooRow(littleZooID).lowresource, partnet);
}

// Returns how far the ground reaches with this group included, and loads the group's part if the
// scene lacks it. With ground sizes 10, 20 and 30, the third group's part is shifted by 10 + 20 =
// 30 and the result is 60. A repeated call loads nothing but returns the same length.
float LittleZooModule::LoadExtendGroup(int groupID) {
    const auto& groups = Config::groupConfig::getInstace();
    const Config::groupCell& group = groups.Row(groupID);
    float offset = 0;
    for (int before : Hub().logicTableGroup->GetSortedGroupIDs(group.scene)) {
        if (before == groupID) break;
        const Config::groupCell& row = groups.Row(before);
        // Groups without ground or without a part take up no room, so they must not push the later
        // ones on.
        if (row.groundsize > 0 && row.zoopartresID > 0) offset += row.groundsize;
    }
    if (group.zoopartresID <= 0) return offset;
    GlobalData::ZooGameSceneData& scene = *Hub().zooGameSceneData;
    if (!scene.IsExtendGroupContains(groupID)) {
        Ref<SceneObject> part = Load(group.zoopartresID);
        // The shift is added to the part's own position, so the prefab's starting place still
        // counts.
        part->SetPosition(part->Position() + Hub().SceneForward() * offset);
        part->SetName(Format("ExtendPart_{0}", groupID));
        scene.AddExtendLoadGroup(groupID, part);
    }
    return offset + group.groundsize;
}

// Takes the whole length from the scene's origin, not a step, so a second call with the same
// length changes nothing. endNode must be set before, as LoadExitGate does.
void LittleZooModule::MoveExitGate(float extendLen) {
    Hub().zooGameSceneData->endNode->SetPosition(Hub().SceneForward() * extendLen);
}

void LittleZooModule::LoadExitGate(int sceneID, int, float offset) {
    const int building =
        Hub().logicTableGroup->GetSingleBuildingID(sceneID, BuildingType::LastBuilding);
    Ref<SceneObject> gate = Load(LittleZooRow(building).loadresource.front());
    std::string name = gate->Name();
    // Cuts the name from the loader's mark on: "Gate(Clone)" becomes "Gate".
    if (const auto end = name.find("(Clone)"); end != std::string::npos) name.erase(end);
    gate->SetName(name);
    gate->SetPosition(gate->Position() + Hub().SceneForward() * offset);
    Hub().zooGameSceneData->endNode = gate;
}

// Effect and clip start together here, and the clip plays even if the look has no effect node.
// PlayerSimpleParticle does nothing without that node and plays the clip after a pause.
void LittleZooModule::PlayerSimpleParticle_Open(Ref<SceneObject> littleZoo) {
    if (Ref<SceneObject> node = littleZoo->Child("effect_node"))
        PlayEffect(node, Constants().BuildUpEffect2);
    PlayBuildClip(littleZoo);
}

void LittleZooModule::PlayerSimpleParticle(Ref<SceneObject> littleZoo) {
    Ref<SceneObject> node = littleZoo->Child("effect_node");
    if (!node) return;
    PlayEffect(node, Constants().BuildGradeUpEffectWay_1);
    RunCoroutine::Run([littleZoo]() -> Routine {
        co_await Seconds(Constants().BuildUpShowQQTime);
        // Another look may have taken this one's place during the wait, so it is tested again.
        if (littleZoo) PlayBuildClip(littleZoo);
    });
}

void LittleZooModule::ShowBuildFutterText(int littleZooID) {
    Ref<Transform> littleZoos = LittleZoos();
    if (!littleZoos) return;  // the scene ended meanwhile
    // One text serves all little zoos of the scene. It is made on first use, found afterwards by
    // the name the loader gave it, and moved to the little zoo concerned.
    Ref<SceneObject> text = littleZoos->Child("SceneUI_Build(Clone)");
    if (!text) {
        text = ResourceManager::GetInstance()->LoadGameObject("prefabs/ScenePrefabs/SceneUI_Build");
        text->SetParent(littleZoos, false);
        text->Child("SceneButton/FlutterText")
            ->GetComponent<Text>()
            ->SetContent(Hub().i18n->GetL10N("zoo_finer_home"));
    }
    text->SetPosition(littleZoos->Child(std::to_string(littleZooID))->Position());
    Ref<Animator> animator = text->Child("SceneButton/FlutterText")->GetComponent<Animator>();
    animator->SetEnabled(true);
    animator->Play("UINumber");
}

void LittleZooModule::OnBroadcastOpenNewLittleZoo(BroadcastOpenNewLittleZoo& message) {
    const int littleZooID = message.littleZooID;
    const Config::buildupCell& row = LittleZooRow(littleZooID);
    if (newLittleZooFlagTrans) newLittleZooFlagTrans->SetActive(false);  // it stood here
    // Entered in the map before anything is loaded, so that OnLittleZooData finds the little zoo
    // from here on instead of failing.
    ModifyLittleZooMap(littleZooID, littleZooMap);
    LoadLittleZoo(sceneID, littleZooID, 0, nullptr, true);
    LoadPenguinAnimal(AnimalType::Reserve, littleZooID, row.ReserveAnimal, 0,
                      row.animalwanderoffset, sceneID);
    // One reserve animal stands there in any case, and defaultnum normal ones join it, none if
    // that is 0.
    for (int i = 0; i < row.defaultnum; ++i)
        LoadPenguinAnimal(AnimalType::Normal, littleZooID, row.NormalAnimal, 0,
                          row.animalwanderoffset, sceneID);
    if (!message.isTriggerExtend) return;

    float length = 0;
    if (message.triggerLoadGroupID != -1) length = LoadExtendGroup(message.triggerLoadGroupID);
    for (int closed : message.triggerLoadLittleZooIDs)
        LoadUnOpenLittleZoo(sceneID, closed, LittleZoos(), false);
    MoveExitGate(length);
    // Sent once the ground, the closed little zoos and the gate are in place, so listeners meet
    // the extended scene.
    MessageManager::GetInstance()->Send(
        GameMessageDefine::BroadcastAfterExtendSceneAndModifiedPath);
    BuildingUnlock::Send(int(BuildingType::LittleZoo), littleZooID, nullptr);
}

void LittleZooModule::OnBroadcastPenguinLittleZooStage(BroadcastDetailValueOfPlayerData& message) {
    const int littleZooID = message.detailVal;
    const std::vector<int>& lastStages = LittleZooRow(littleZooID).lvmodel;
    const int look = FindLevelRangIndex(lastStages, message.currVal);
    // currVal - deltaVal is the stage before the change. With currVal 5 and deltaVal 1, stages 5
    // and 4 are compared, and the look is loaded anew only if they fall into different ranges of
    // lvmodel.
    if (look == FindLevelRangIndex(lastStages, message.currVal - message.deltaVal)) {
        // The build page has hidden parts of the main page.
        MessageString::Send(GameMessageDefine::UIMessage_ActiveButShowPart, "UIMainPage");
        ShowBuildFutterText(littleZooID);
    } else {
        LoadLittleZoo(sceneID, littleZooID, look, nullptr, true);
        // The coroutine holds just the ID and not the module, so it may outlast the scene.
        // ShowBuildFutterText checks for that itself.
        RunCoroutine::Run([littleZooID]() -> Routine {
            co_await Seconds(Constants().BuildUpTextTime);
            ShowBuildFutterText(littleZooID);
        });
    }
    ReportLevel(littleZooID);
}

void LittleZooModule::OnBroadcastPenguinLittleZooLevel(BroadcastDetailValueOfPlayerData& message) {
    const int littleZooID = message.detailVal;
    // Null when no reserve animal is known for the little zoo. Then only the effect is left out.
    if (auto* animal = Hub().zooGameAnimalData->GetReserveAnimals(littleZooID))
        Tessel::MessageInt::Send(GameMessageDefine::AnimalPlayLevelUpEffect, animal->entityID);
    ShowLevel(littleZooID);
    ReportLevel(littleZooID);
}

// Over the little zoo that can be opened next stands a mark once the player can afford it, and a
// lock before.
void LittleZooModule::TickOpenNewPenguinLittleZooFlag(int deltaTimeMS) {
    newLittleZooFlagAccumulate += deltaTimeMS;
    if (newLittleZooFlagAccumulate < newLittleZooFlagInterval) return;
    // The surplus is kept, so the checks don't drift: with an interval of 500 and 520 gathered, 20
    // count towards the next one.
    newLittleZooFlagAccumulate -= newLittleZooFlagInterval;

    const int littleZooID = Zoo().GetFirstUnopenPenguinLittleZooID();
    Hub().FirstUnOpenPenguinLittleZooID = littleZooID;
    // -1 means that no little zoo is left to open.
    if (littleZooID == -1) {
        if (newLittleZooFlagTrans) newLittleZooFlagTrans->SetActive(false);
        return;
    }
    if (!newLittleZooFlagTrans) {
        newLittleZooFlagTrans =
            ResourceManager::GetInstance()->LoadGameObject(Constants().ExclamatoryEffectRes);
        newLittleZooFlagSp.Init(newLittleZooFlagTrans);
    }
    // The lock belongs to a look and goes when that is replaced, so it is looked up again when it
    // is gone as well as when the next little zoo is another one.
    if (flaggedLittleZooID != littleZooID || !flaggedClose) {
        flaggedLittleZooID = littleZooID;
        flaggedClose = LittleZoos()->Child(Format("{0}/animation/close", littleZooID));
        if (!flaggedClose) Fail("报错：动物栏{0}下没有子对象close", littleZooID);
    }
    const BigInt& coins = Zoo().playerCoin.Balance().coinBigInt;
    const BigInt price = AddNewPenguinLittleZooCoin(littleZooID);
    const bool isAffordable = coins >= price;
    // affirmopen can hold the mark back although the coins suffice. The lock then stays, as
    // exactly one of the two is shown.
    const bool isMarked = isAffordable && LittleZooRow(littleZooID).affirmopen != 0;
    flaggedClose->SetActive(!isMarked);
    newLittleZooFlagTrans->SetActive(isMarked);
    if (!isAffordable) return;
    // The text is made only for a new price, since this runs at every interval.
    if (flaggedPrice != price) {
        flaggedPrice = price;
        newLittleZooFlagTrans->Child("price")->GetComponent<Text>()->SetContent(
            Tessel::MinerBigInt::ToDisplay(price));
    }
    Vector3 place = LittleZooPosManager::GetInstance()->GetPos(littleZooID);
    place.y = Constants().LittleZooExclamatoryEffectOffsetY;
    newLittleZooFlagTrans->SetPosition(place);
}

// Dormant: not used by the zoo as it is.

static bool ShiftWay(const std::string& name, Vector3 offset) {
    return Path::StraightLine::PathManager::GetInstance()->ModifyPath(name, offset);
}

// Stops at the first way that can't be shifted. Ways shifted before it stay shifted.
bool LittleZooModule::ModifyExitGateEntryPath(Vector3 offset) {
    for (const auto& [key, gate] : Config::exitgateConfig::getInstace().AllData)
        if (!ShiftWay(gate.positiveexitgate, offset) || !ShiftWay(gate.negativeexitgate, offset))
            return false;
    return true;
}

bool LittleZooModule::ModifyExitGateShuttlePath(Vector3 offset) {
    return ShiftWay(Constants().Path_ShuttleGotoDynamic, offset) &&
           ShiftWay(Constants().Path_ShuttleGobackDynamic, offset);
}

}
