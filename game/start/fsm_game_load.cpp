/*
 * Leads from login to a playable scene through four states that hand on to one another with
 * GoOnTo. After login the scene loads asynchronously, then the places over its buildings are
 * entered in the static data, and finally a message announces the scene and a short wait ends the
 * loading page. The states share the scene ID through the machine and the save, camera and static
 * data through the hub. The order matters, because the later states look up objects that exist
 * only once the scene is loaded.
 */
#include "game/start/fsm_game_load.h"

#include "framework/message_manager.h"
#include "framework/resource_manager.h"
#include "game/bath/positions/bath_editor_helper.h"
#include "game/bath/scene_static_data.h"
#include "game/core/bath_player_data.h"
#include "game/core/game_message_define.h"
#include "game/core/global_data_manager.h"
#include "game/core/row_id.h"
#include "game/core/scene_mgr.h"
#include "game/start/state_server_for_game.h"
#include "game/start/ui_loading.h"
#include "game/zoo/zoo_game_scene_data.h"
#include "tables/bath/bath_buildup.h"
#include "tables/bath/bath_scene.h"
#include "ui/framework/easy_camera_move.h"
#include "ui/framework/page_mgr.h"

using Game::BathBuilding;
using Game::MessageCenter::GameMessageDefine;

namespace {

// Loading the scene fills the first sixth of the bar: a process of 0.5 shows as about 0.083. The
// last state then sets the bar to full in one step.
constexpr float stepOfBar = 1.0f / 6;

// Without the loading page the call does nothing. The cast is unchecked, so the page of that name
// has to be a UILoading.
void MoveBar(float share) {
    if (auto* page = static_cast<UILoading*>(PageMgr::GetPage("UILoading")))
        page->SliderValueLoading(share);
}

int SceneOf(Tessel::FSMMachine* machine) { return static_cast<FSMGameLoad*>(machine)->sceneID; }

}

// This first scene ID comes from the save at hand when the machine is made.
// StateLoadOrgSceneForGame reads it again, since login puts the server's save in its place.
FSMGameLoad::FSMGameLoad() : sceneID(Hub().bathPlayerData->sceneID) {
    AddState(std::make_unique<StateServerForGame>(Server, this));
    AddState(std::make_unique<StateLoadOrgSceneForGame>(LoadOrgScene, this));
    AddState(std::make_unique<StateLoadPartSceneForGame>(LoadPartScene, this));
    AddState(std::make_unique<StateLoadAnimalInLittleZooForGame>(LoadAnimalInLittleZoo, this));
    SetDefaultState(Server);
}

void StateLoadOrgSceneForGame::Enter(int preStateName) {
    FSMState::Enter(preStateName);
    const int sceneID = Hub().bathPlayerData->sceneID;
    static_cast<FSMGameLoad*>(fsmCtr)->sceneID = sceneID;
    // Both callbacks hold this state, so it must live until the load has ended.
    SceneMgr::Inst().LoadSceneAsync(
        Config::bath_sceneConfig::getInstace().Row(sceneID).resname, [this] { FinishedCallback(); },
        [this](float process) { ProcessCallback(process); });
}

void StateLoadOrgSceneForGame::ProcessCallback(float process) { MoveBar(process / 6); }

void StateLoadOrgSceneForGame::FinishedCallback() {
    MoveBar(stepOfBar);
    Game::BathEditorHelper::LoadCamera(SceneOf(fsmCtr));
    // Nobody sees the rooms before the modules have shown which of them are built.
    EasyCameraMove::GetInstance()->Owner().GetComponent<Camera>()->SetEnabled(false);
    GoOnTo(FSMGameLoad::LoadPartScene);
}

void StateLoadPartSceneForGame::Enter(int preStateName) {
    FSMState::Enter(preStateName);
    // The camera belongs to the loaded scene, so it can be looked up only now.
    Hub().zooGameSceneData->camera = SceneObject::Find("Camera");
    LoadBath();
    MoveBar(stepOfBar);
    GoOnTo(FSMGameLoad::LoadAnimalInLittleZoo);
}

void StateLoadPartSceneForGame::LoadBath() {
    Ref<SceneObject> worldUI = Tessel::MiniGame::ResourceManager::GetInstance()->LoadGameObject(
        Game::GameConst::worldUIRes);
    worldUI->SetAsFirstSibling();
    auto& places = *Hub().sceneStaticData;
    // A row of buildtype 1 needs a child of worldUI that is named like its key; rows of other
    // types get no place here.
    for (const auto& [key, row] : Config::bath_buildupConfig::getInstace().AllData)
        if (row.buildtype == 1) places.AddCycleProcessRoot(Game::RowID(key), worldUI->Child(key));
    // The vending machine stands at the counters.
    Ref<SceneObject> counters = worldUI->Child(std::to_string(BathBuilding::CheckOutCounter));
    places.AddCycleProcessRoot(BathBuilding::CheckOutCounter, counters);
    // Two building IDs share one object here, so whatever is hung over either of them appears at
    // the same spot.
    places.AddCycleProcessRoot(BathBuilding::Vending, counters);
}

void StateLoadAnimalInLittleZooForGame::Enter(int preStateName) {
    FSMState::Enter(preStateName);
    // The state can be entered again after a scene change, so the mark of the last run has to go,
    // or Tick would return at once and the loading page would stay.
    isClosed = false;
    MoveBar(1);
    waitCD.ResetOrg(100);
    waitCD.Run();
    // Cleared before the message goes out, so that its receivers find the scene loaded.
    Hub().isLoadingScene = false;
    Tessel::MessageManager::GetInstance()->Send(GameMessageDefine::LoadZooSceneFinished);
}

// Counts the wait down and swaps the pages once. With ticks of 16 ms, the wait of 100 is over at
// the seventh tick, after 112 ms; isClosed then keeps later ticks from showing the main screen
// again.
void StateLoadAnimalInLittleZooForGame::Tick(int ms) {
    if (isClosed) return;
    waitCD.Tick(ms);
    if (!waitCD.IsFinish()) return;
    isClosed = true;
    PageMgr::ClosePage("UILoading");
    PageMgr::ShowPage("UIMain_Bath");
}
