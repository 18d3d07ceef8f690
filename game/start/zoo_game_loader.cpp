/*
 * Chooses by the settings how a scene comes up: the game type hands over to the load state
 * machine, and the editor type loads a single scene straight by its resource name. Scene changes
 * and the way back from the crossroad are passed to the game mode that runs. UnLoad is the
 * counterpart and clears pages, modules, entities, pools, resources and shared data.
 */
#include "game/start/zoo_game_loader.h"

#include "framework/resource_manager.h"
#include "game/bath/bath_scene_tags.h"
#include "game/bath/entity_bather.h"
#include "game/core/entity_manager.h"
#include "game/core/game_manager.h"
#include "game/core/game_modules.h"
#include "game/core/global_data_manager.h"
#include "game/core/loading_mgr.h"
#include "game/core/pool_manager.h"
#include "game/core/scene_mgr.h"
#include "game/start/game_mode.h"
#include "platform/assets.h"
#include "tables/bath/bath_scene.h"
#include "ui/framework/auto_pool_eff.h"
#include "ui/framework/page_mgr.h"

void ZooGameLoader::Load(std::function<void()> editorCallback) {
    const LoadingMgr& settings = *LoadingMgr::Inst();
    switch (settings.runTimeLoaderType) {
        case Game::RunTimeLoaderType::Game:
            // The callback plays no part on this path.
            Hub().isLoadingScene = true;
            fsmLoad.Run();
            return;
        case Game::RunTimeLoaderType::Editor: {
            const auto& scenes = Config::bath_sceneConfig::getInstace();
            const std::string& name = scenes.Row(settings.editor_SceneID).resname;
            SceneMgr::Inst().LoadSceneAsync(name, std::move(editorCallback), nullptr);
            return;
        }
    }
    // Both known types return inside the switch, so only another value gets here.
    Fail("runTimeLoaderType 类型错误{0}", int(settings.runTimeLoaderType));
}

void ZooGameLoader::OpenLoadingPage(int sceneID) {
    PageMgr::ShowPage("UILoading");
    fsmLoad.sceneID = sceneID;
}

void ZooGameLoader::ChangeScene(int sceneID, bool isCheckCurrSceneID) {
    GameMode::Running().ChangeScene(sceneID, isCheckCurrSceneID);
}

void ZooGameLoader::BackFromCrossRoad() { GameMode::Running().Return(); }

void ZooGameLoader::UnLoad() {
    PageMgr::CloseAllPage(false, "UIMain_Bath");
    GameModuleManager::GetInstance()->Stop();
    GameManager::GetInstance()->UnLoadModule();
    EntityManager::GetInstance()->Release();
    Game::EntityBather::pool().RecoveryAll();
    Game::MiniGame::PoolManager::GetInstance()->Release();
    Game::AutoPoolManager::GetInstance()->Release();
    Tessel::MiniGame::ResourceManager::GetInstance()->Release();
    Hub().Release();
    Game::BathSceneClickTagManager::GetInstance()->Release();
    Game::BathSceneEffectTagManager::GetInstance()->Release();
    // Stands last, so that what the releases above let go of can count as unused.
    Assets::UnloadUnused();
}
