/*
 * Sets up a bath scene with a fixed set of modules and lets the caller advance it frame by frame.
 * The constructor first puts a save into the Hub, then loads the scene, adds the process roots
 * under a new WorldUI object and finally runs the modules. The save, the static data and the
 * module manager are shared through global access, so two of these at once would get in each
 * other's way.
 */
#include "game/bath/bare_centre.h"

#include "framework/message_manager.h"
#include "game/bath/bath_command_center_module.h"
#include "game/bath/bath_express_module.h"
#include "game/bath/bath_gate_module.h"
#include "game/bath/bath_scene_tags.h"
#include "game/bath/move_movable_entity_moudle.h"
#include "game/bath/permanent_buff_module.h"
#include "game/bath/scene_static_data.h"
#include "game/core/bath_player_data.h"
#include "game/core/game_modules.h"
#include "game/core/global_data_manager.h"
#include "platform/assets.h"
#include "tables/bath/bath_guide.h"
#include "tables/bath/bath_scene.h"

using Game::GlobalData::BathPlayerData;

namespace Game {

static void MakeSave(int sceneID, const BareCentre::Furnish& furnish) {
    auto save = std::make_shared<BathPlayerData>();
    save->SetDefault();
    save->guideStage = Config::GuideStage_Enum::Finish;
    save->sceneID = sceneID;
    // With a sceneID of 0 the save gets no stage data.
    if (sceneID) {
        save->AddBathStageData(sceneID);
        save->SetDefaultStage();
    }
    save->permanentBuff.Init();
    // Comes after the defaults, so that the caller's changes to the save are not overwritten.
    if (furnish) furnish(*save);
    Hub().bathPlayerData = save;
}

static void LoadScene(int sceneID) {
    Game::AddSceneTagWords();
    const auto* scene = Config::bath_sceneConfig::getInstace().getCell(sceneID);
    // Runs frames of 16 ms until the load is done, so the constructor goes on only with a loaded
    // scene.
    auto load = SceneFiles::Load(scene->resname);
    while (!load->Done()) Scenes::Frame(0.016f);
}

BareCentre::BareCentre(int sceneID, const Furnish& furnish) {
    MakeSave(sceneID, furnish);
    LoadScene(sceneID);
    Ref<SceneObject> worldUI = SceneObject::Create("WorldUI");
    for (int building = ShowerRoom; building <= CheckOutCounter; ++building)
        Hub().sceneStaticData->AddCycleProcessRoot(building, worldUI);
    GameModuleManager& modules = *GameModuleManager::GetInstance();
    modules.AddAll<PermanentBuffModule, BathCommandCenterModule, BathGateModule, BathExpressModule,
                   MoveMovableEntityMoudle>();
    modules.Run();
}

// Releases the modules only; the save stays in the Hub.
BareCentre::~BareCentre() { GameModuleManager::GetInstance()->Release(); }

void BareCentre::Frame(int ms) {
    // Messages go first, then the modules, then the scene, which counts in seconds: 16 ms become
    // 0.016.
    Tessel::MessageManager::GetInstance()->Tick();
    GameModuleManager::GetInstance()->Tick(ms);
    Scenes::Frame(float(ms) / 1000);
}

}
