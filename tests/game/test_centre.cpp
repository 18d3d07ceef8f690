/*
 * Sets up the modules of one bath scene over a save built in memory. The save is handed to the
 * global data manager first, then the scene is loaded and the building roots are registered, and
 * after that the modules are added and run. Each frame ticks messages, then modules, then the
 * scene.
 */
#include "tests/game/test_centre.h"

#include "framework/message_manager.h"
#include "game/bath/bath_command_center_module.h"
#include "game/bath/bath_express_module.h"
#include "game/bath/bath_gate_module.h"
#include "game/bath/move_movable_entity_moudle.h"
#include "game/bath/permanent_buff_module.h"
#include "game/bath/scene_static_data.h"
#include "game/core/game_modules.h"
#include "game/core/global_data_manager.h"
#include "platform/assets.h"
#include "tables/bath/bath_scene.h"

using Game::GlobalData::BathPlayerData;
using Game::GlobalData::GlobalDataManager;

static BathPlayerData& MakeSave(int sceneID, const TestCentre::Furnish& furnish) {
    auto save = std::make_shared<BathPlayerData>();
    save->SetDefault();
    save->guideStage = 10;
    save->sceneID = sceneID;
    // Scene 0 gets no stage data.
    if (sceneID) {
        save->AddBathStageData(sceneID);
        save->SetDefaultStage();
    }
    save->permanentBuff.Init();
    // Runs after the defaults, so the caller's values win, and before the modules can see the
    // save.
    if (furnish) furnish(*save);
    GlobalDataManager::GetInstance()->bathPlayerData = save;
    return *save;
}

static void LoadScene(int sceneID) {
    const auto* scene = Config::bath_sceneConfig::getInstace().getCell(sceneID);
    auto load = SceneFiles::Load(scene->resname);
    while (!load->Done()) Scenes::Frame(0.016f);
}

template <class... Modules>
static void AddModules() {
    // The fold goes from left to right, so the modules are numbered from 0 in the order in which
    // they are listed.
    int orderID = 0;
    (GameModuleManager::GetInstance()->AddMoudle(std::make_shared<Modules>(orderID++)), ...);
}

TestCentre::TestCentre(int sceneID, const Furnish& furnish) : save(MakeSave(sceneID, furnish)) {
    LoadScene(sceneID);
    Ref<SceneObject> worldUI = SceneObject::Create("WorldUI");
    for (int building = Game::ShowerRoom; building <= Game::CheckOutCounter; ++building)
        GlobalDataManager::GetInstance()->sceneStaticData->AddCycleProcessRoot(building, worldUI);
    AddModules<Game::PermanentBuffModule, Game::BathCommandCenterModule, Game::BathGateModule,
               Game::BathExpressModule, Game::MoveMovableEntityMoudle>();
    GameModuleManager::GetInstance()->Run();
}

TestCentre::~TestCentre() { GameModuleManager::GetInstance()->Release(); }

void TestCentre::Frame(int ms) {
    Tessel::MessageManager::GetInstance()->Tick();
    GameModuleManager::GetInstance()->Tick(ms);
    Scenes::Frame(float(ms) / 1000);
}

void TestCentre::Play(int ms, int frameMS) {
    // Rounds up to whole frames: 100 ms in steps of 16 makes 7 frames, or 112 ms.
    for (; ms > 0; ms -= frameMS) Frame(frameMS);
}
