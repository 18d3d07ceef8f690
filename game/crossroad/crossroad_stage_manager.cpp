/*
 * Loads, runs and unloads the stages. Load settles the stage number, shows the loading page, sends
 * the loading state machine to its first scene state and adds the game modules. Each frame then
 * ticks the state machine by the frame's time and the modules in fixed steps, and saves the
 * player's data if there is something unsaved. A failure message stops the modules and leads to
 * the fail page, and UnLoad takes everything down again.
 */
#include "game/crossroad/crossroad_stage_manager.h"

#include "framework/math_f.h"
#include "framework/message_manager.h"
#include "framework/sound_manager.h"
#include "game/core/game_message_define.h"
#include "game/core/global_data_manager.h"
#include "game/core/pool_manager.h"
#include "game/crossroad/crossroad_camera_controller.h"
#include "game/crossroad/crossroad_cars.h"
#include "game/crossroad/crossroad_model_manager.h"
#include "game/crossroad/crossroad_strength.h"
#include "game/zoo/player_data.h"
#include "game/zoo/player_data_module.h"
#include "platform/app.h"
#include "platform/assets.h"
#include "platform/camera.h"
#include "tables/crossroad/crossroadstage.h"
#include "ui/framework/page_mgr.h"

#include <algorithm>

using Game::MessageCenter::GameMessageDefine;
using Tessel::MessageManager;

namespace CrossRoadGame {

void CrossRoadStageManager::OnCreate() {
    SingletonMono::OnCreate();
    fsmLoad.Run();
    auto* bus = MessageManager::GetInstance();
    bus->Regist<&CrossRoadStageManager::OnLoadCrossRoadLevelFinished>(
        GameMessageDefine::LoadCrossRoadLevelFinished, this);
    bus->Regist<&CrossRoadStageManager::OnGetCrossRoadGameFailure>(
        GameMessageDefine::CrossRoadGameFailure, this);
    for (int progress : {GameMessageDefine::IncreaseCrossRoadStageID,
                         GameMessageDefine::BroadcastDiamondOfPlayerData,
                         GameMessageDefine::BroadcastChangedStrength})
        bus->Regist<&CrossRoadStageManager::OnProgress>(progress, this);
}

void CrossRoadStageManager::OnUpdate(float seconds) {
    const int ms = Tessel::Math_F::FloatToInt1000(seconds);
    fsmLoad.Tick(ms);
    // The modules see only steps of tickMS, however long a frame is, and the rest is carried over.
    // With steps of 20 ms, a frame of 33 runs one and leaves 13; the next 33 make 46, which runs
    // two and leaves 6.
    for (unplayedMS += ms; unplayedMS >= tickMS; unplayedMS -= tickMS) gameModules.Tick(tickMS);
    // By now everybody has heard of the progress.
    if (isUnsaved) Game::GlobalData::PlayerData::Save(*Hub().playerData);
    // However often it was set during the frame, one save covers it all.
    isUnsaved = false;
}

void CrossRoadStageManager::Load(int stageID) {
    if (stageID < 0) Fail("过马路关卡数不正确 {0}", stageID);
    const auto& stages = Config::crossroadstageConfig::getInstace();
    // Numbers from the last row on take that row's level: with 40 rows, 45 becomes the level of
    // row 40. Below, 0 becomes 1; negative numbers have already failed.
    if (stageID >= stages.RowNum) stageID = stages.Row(stages.RowNum).level;
    CrossRoadModelManager& stage = *CrossRoadModelManager::GetInstance();
    stage.stageID = std::max(stageID, 1);
    // Otherwise only a completed glide clears this. Left set from the stage before, it would keep
    // the finger from leading the line.
    stage.isCameraMoving = false;
    PageMgr::CloseAllPage(true, "");
    PageMgr::ShowPage("UICrossRoadLoading");
    SetFSM("UICrossRoadLoading");
    LoadModule();
    App::isFast = true;
}

void CrossRoadStageManager::SetFSM(const std::string& loadingPageName) {
    // The name is set before the state changes, so that the state being entered can already read
    // it.
    fsmLoad.loadingPageName = loadingPageName;
    fsmLoad.GotoState(int(CrossRoadGameState::LoadOrgScene));
}

void CrossRoadStageManager::LoadModule() {
    // The module that moves everybody is listed last, so that cars sent in a tick are taken in and
    // moved in that same tick, before hits are looked for. The order ID that comes back is where
    // the next load goes on.
    moduleOrderID =
        gameModules.AddAll<Game::PlayerDataModule, CrossRoadCarModule, CrossRoadStrengthModule,
                           CrossRoadLeaveZooCoinModule, CrossRoadMoveMovableEntityModule>(
            moduleOrderID);
}

// Nobody sees the road without its line: the last picture stays until something else comes.
void CrossRoadStageManager::UnLoad() {
    if (Ref<Camera> camera = Camera::Main()) camera->SetEnabled(false);
    App::isFast = false;
    // The modules go first, since they work on the stage's state. Unused assets are unloaded last,
    // when the figures and pools no longer hold on to them.
    gameModules.Release();
    CrossRoadModelManager::GetInstance()->Release();
    Game::MiniGame::PoolManager::GetInstance()->Release();
    Assets::UnloadUnused();
}

void CrossRoadStageManager::Release() { UnRegistAll(); }

void CrossRoadStageManager::OnGetCrossRoadGameFailure(Message&) {
    // Only a running stage can fail; otherwise the sound and the fail page would come for one that
    // has already ended.
    if (!isRunning()) return;
    // Stopped before the camera swings, so that the traffic stands still for the 0.9 seconds until
    // the page opens.
    gameModules.Stop();
    Tessel::MiniGame::SoundManager::Play("music/CrossRoadHit");
    // The player sees first who was hit.
    CrossRoadCameraController::GetInstance()->Shake([] { PageMgr::ShowPage("UIGameFailPage"); });
}

}
