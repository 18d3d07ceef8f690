/*
 * Runs the bath centre as a game mode, from the loading page to the saving of its data. Start,
 * ChangeScene and Return all work from the sceneID in the player's save, which is therefore the
 * one record of where the player is. Leave ends the mode by reporting, logging out the buffs and
 * saving, and Quit goes through it as well.
 */
#include "game/start/bath_mode.h"

#include "framework/message_manager.h"
#include "framework/sound_manager.h"
#include "game/bath/bath_scene_click.h"
#include "game/bath/bath_server_module.h"
#include "game/core/bath_player_data.h"
#include "game/core/game_manager.h"
#include "game/core/game_message_define.h"
#include "game/core/game_modules.h"
#include "game/core/global_data_manager.h"
#include "game/start/zoo_game_loader.h"
#include "tables/bath/bath_scene.h"
#include "ui/framework/easy_camera_move.h"

using Game::GlobalData::BathPlayerData;
using Game::MessageCenter::GameMessageDefine;

void BathMode::Start() {
    ZooGameLoader::GetInstance()->OpenLoadingPage(Hub().bathPlayerData->sceneID);
}

std::unique_ptr<Tessel::TickBase> BathMode::SceneTaps() {
    return std::make_unique<Game::BathSceneClick>();
}

void BathMode::LoadModules() {
    GameManager& manager = *GameManager::GetInstance();
    manager.LoadSceneModule();
    GameModuleManager::GetInstance()->Run();
    manager.InitCameraData();
    EasyCameraMove::GetInstance()->Owner().GetComponent<Camera>()->SetEnabled(true);
}

void BathMode::ChangeScene(int sceneID, bool isCheckCurrSceneID) {
    // Return passes false to get past this test, since it loads the very scene that the save
    // already names.
    if (isCheckCurrSceneID && sceneID == Hub().bathPlayerData->sceneID) return;
    ZooGameLoader& loader = *ZooGameLoader::GetInstance();
    loader.UnLoad();

    // A scene that does not exist or was never opened cannot be entered: back to the last one.
    BathPlayerData& save = *Hub().bathPlayerData;
    if (Config::bath_sceneConfig::getInstace().getCell(sceneID) && save.GetBathStageData(sceneID))
        save.sceneID = sceneID;
    loader.OpenLoadingPage(save.sceneID);
    Tessel::MiniGame::SoundManager::GetInstance()->PlayBGMusic();
    Hub().isLoginLoadScene = false;
    // Both flags are set before LoadScene, so they already hold while the scene loads.
    Hub().isLoadingScene = true;
    loader.LoadScene();
    Tessel::MessageManager::GetInstance()->Send(GameMessageDefine::BroadcastChangeScene);
}

void BathMode::Return() { ChangeScene(Hub().bathPlayerData->sceneID, false); }

void BathMode::Leave() {
    Game::BathServerModule::ReportBeforeLeaving(0);
    const std::shared_ptr<BathPlayerData> save = Hub().bathPlayerData;
    // Logout comes before Save, so that what it changes in the data is written too.
    save->buffData.Logout();
    BathPlayerData::Save(*save);
}

void BathMode::Quit() {
    Game::BathServerModule::ReportBeforeLeaving(1);
    Leave();
}
