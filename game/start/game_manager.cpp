/*
 * Drives the frame and ties the life of the modules to the scene. On creation the manager
 * registers for three messages and starts to run; each update then turns seconds into milliseconds
 * and ticks messages, taps, modules and pages. When a scene is announced, the running GameMode
 * decides which modules to load, and LoadSceneModule is the set for the bath centre. Release
 * undoes the registrations, the modules and the ticked pages.
 */
#include "game/core/game_manager.h"

#include "framework/math_f.h"
#include "game/bath/bath_buff_module_s.h"
#include "game/bath/bath_chest_module.h"
#include "game/bath/bath_command_center_module.h"
#include "game/bath/bath_express_module.h"
#include "game/bath/bath_gate_module.h"
#include "game/bath/bath_guide_module.h"
#include "game/bath/bath_scene_click_module.h"
#include "game/bath/bath_scene_tags.h"
#include "game/bath/bath_server_module.h"
#include "game/bath/bath_task_module.h"
#include "game/bath/model_commond.h"
#include "game/bath/move_movable_entity_moudle.h"
#include "game/bath/permanent_buff_module.h"
#include "game/core/bath_player_data.h"
#include "game/core/game_messages.h"
#include "game/core/game_modules.h"
#include "game/core/global_data_manager.h"
#include "game/core/loading_mgr.h"
#include "game/start/game_mode.h"
#include "net/sdk_glue.h"
#include "tables/bath/bath_publish_global.h"
#include "tables/bath/bath_scenebuild.h"
#include "ui/framework/easy_camera_move.h"
#include "ui/framework/page_mgr.h"
#include "ui/framework/widget_words.h"

using namespace Game;
using Game::GlobalData::BathPlayerData;
using Game::GlobalData::GlobalDataManager;
using Game::MessageCenter::GameMessageDefine;
using Tessel::MessageManager;

// The reader of taps is taken from the mode once, so a mode other than the default must be chosen
// before this object is made.
GameManagerTick::GameManagerTick() : sceneClicked(GameMode::Running().SceneTaps()) {}

// Messages and taps are handled even while CouldRun() is false; modules and pages stand still
// then. So a paused game can still receive a message.
void GameManagerTick::Tick(int deltaTimeMS) {
    MessageManager::GetInstance()->Tick();
    sceneClicked->Tick(deltaTimeMS);
    if (!CouldRun()) return;
    GameModuleManager::GetInstance()->Tick(deltaTimeMS);
    // Going by index and asking for the size each time keeps the loop valid when a page adds
    // another one during its Tick.
    for (std::size_t i = 0; i < tickedPages.size(); ++i)
        tickedPages.Entry(i).second->Tick(deltaTimeMS);
}

void GameManager::OnCreate() {
    SingletonMono::OnCreate();
    Init();
    Run();
}

// Each registration here needs its counterpart in Release, with the same method and message, or
// the bus would keep calling an object that is gone.
void GameManager::Init() {
    auto* bus = MessageManager::GetInstance();
    bus->Regist<&GameManager::OnLoadZooSceneFinished>(GameMessageDefine::LoadZooSceneFinished,
                                                      this);
    bus->Regist<&GameManager::OnUIMessage_AddToTick>(GameMessageDefine::UIMessage_AddToTick, this);
    bus->Regist<&GameManager::OnUIMessage_RemoveFromTick>(
        GameMessageDefine::UIMessage_RemoveFromTick, this);
    PageMgr::SetButtonSound(GameConst::soundButton);
    AddSceneTagWords();
    AddWidgetWords();  // scenes have widgets, too
}

void GameManager::OnStart() {
    CheckPublish();
    auto* attribution = ReyunProxyManager::GetInstance();
    attribution->Init();
    if (Hub().bathPlayerData->firstRunGame)
        attribution->Register();
    else
        attribution->Login();
    // Set last: until then LoadingMgr ignores pauses and loss of focus, so the mode is not told to
    // leave before the start is complete.
    LoadingMgr::Inst()->isRunning = true;
}

// With flags of 0 or 1 two settings pass: AD_TDUNION_ON alone, or AD_TDUNION_ON off and both
// others on.
void GameManager::CheckPublish() const {
    const auto& publish = Config::bath_publish_globalConfig::getInstace();
    // Counts the two flags that must go together. One on and one off gives 1, which fails the last
    // check when AD_TDUNION_ON is 0.
    const int networks = publish.REYUN_ON + publish.AD_CSC_ON;
    if (publish.AD_TDUNION_ON == 1 && publish.AD_CSC_ON == 1) Fail("不能同时开启优量汇和穿山甲");
    if (publish.AD_TDUNION_ON == 1 && publish.REYUN_ON == 1) Fail("不能同时开启优量汇和热云");
    if (publish.AD_TDUNION_ON == 0 && networks != 2) Fail("穿山甲和热云需要同时开启");
}

// The ticks count whole milliseconds, so a frame of 0.016 seconds arrives as 16.
void GameManager::OnUpdate(float seconds) { Tick(Tessel::Math_F::FloatToInt1000(seconds)); }

// The name is the key, because the message that takes a page off the list carries just its name.
void GameManager::AddPageToTick(UIPage* page) { tickObj.tickedPages.Add(page->name, page); }

void GameManager::LoadSceneModule() {
    GameModuleManager& modules = *GameModuleManager::GetInstance();
    // The order ID goes in and the next one comes back, so modules loaded for a later scene go on
    // counting where these ended.
    moduleOrderID =
        modules.AddAll<BathServerModule, PermanentBuffModule, BathCommandCenterModule,
                       BathGateModule, BathSceneClickModule, BathBuffModule_S, BathGuideModule,
                       BathTaskModule, BathExpressModule, BathChestModule, MoveMovableEntityMoudle>(
            moduleOrderID);
    modules.Stop();

    auto* hub = GlobalDataManager::GetInstance();
    hub->modelCommond->RefreshIncomes();
    // Stages below the current scene are dropped from the save: in scene 2 those of 0 and 1 go, in
    // scene 0 none.
    for (int lower = 0; lower < hub->bathPlayerData->sceneID; ++lower)
        hub->bathPlayerData->RemoveBathStageData(lower);
    MessageManager::GetInstance()->Send(GameMessageDefine::LoadMoudleFinish);
    // Set after the message was sent, so a receiver that is called at once still sees the old
    // value.
    hub->isLoadedModule = true;
}

void GameManager::UnLoadModule() { GameModuleManager::GetInstance()->Release(); }

// Works out how far the camera may move. It starts from the two corner markers of the scene and
// adds the extensions of the buildings that the stage has services for. Since it starts from the
// markers each time, a second call does not widen the range twice.
void GameManager::InitCameraData() {
    const BathPlayerData& save = *Hub().bathPlayerData;
    GlobalData::BathStageData& stage = save.GetBathStageData();
    const EasyCameraMove* camera = EasyCameraMove::GetInstance();
    Vector3 lower = camera->transCameraMinXMinZ->Position();
    Vector3 upper = camera->transCameraMaxXMaxZ->Position();
    for (const auto& service : stage.serviceList)
        for (const auto& [key, row] : Config::bath_scenebuildConfig::getInstace().AllData) {
            // Each matching row adds to the sum. If lower.z starts at -10 and two rows have a
            // camExZ of -3 and -2, it ends at -15. The lower corner moves only in z, the upper one
            // only in x.
            if (row.scene != save.sceneID || row.build != service->buildingID) continue;
            lower.z += row.camExZ;
            upper.x += row.camExX;
        }
    // stage is a reference into the save, so the range is kept there.
    stage.cameraData = {lower, upper};
}

// The handlers go first, so that no message can load modules or add pages while these are taken
// down.
void GameManager::Release() {
    auto* bus = MessageManager::GetInstance();
    bus->UnRegist<&GameManager::OnLoadZooSceneFinished>(GameMessageDefine::LoadZooSceneFinished,
                                                        this);
    bus->UnRegist<&GameManager::OnUIMessage_AddToTick>(GameMessageDefine::UIMessage_AddToTick,
                                                       this);
    bus->UnRegist<&GameManager::OnUIMessage_RemoveFromTick>(
        GameMessageDefine::UIMessage_RemoveFromTick, this);
    UnLoadModule();
    RemoveAllTickPage();
    Stop();
}

void GameManager::OnLoadZooSceneFinished(Message&) { GameMode::Running().LoadModules(); }

void GameManager::OnUIMessage_AddToTick(MessageCenter::UIMessage_AddToTick& message) {
    AddPageToTick(message.page);
}

void GameManager::OnUIMessage_RemoveFromTick(Tessel::MessageString& message) {
    RemovePageFromTick(message.str);
}
