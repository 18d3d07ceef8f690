/*
 * Builds the data that the whole game shares and clears what belongs to a scene. Init runs once
 * and goes from tables over scene data and models to the two saves. Release empties objects but
 * does not destroy them, so the hub's pointers stay valid for the next scene. Login later replaces
 * the bath save that Init loaded with the one from the server.
 */
#include "game/core/global_data_manager.h"

#include "game/bath/bath_logic_to_guide.h"
#include "game/bath/model_bath_chest.h"
#include "game/bath/model_bath_house.h"
#include "game/bath/model_bath_pool.h"
#include "game/bath/model_check_out.h"
#include "game/bath/model_commond.h"
#include "game/bath/model_display.h"
#include "game/bath/model_express.h"
#include "game/bath/model_red_package.h"
#include "game/bath/model_service.h"
#include "game/bath/scene_static_data.h"
#include "game/core/bath_logic_tables.h"
#include "game/core/bath_player_data.h"
#include "game/core/i18n.h"
#include "game/core/logic_table_resource.h"
#include "game/core/model_permanent_buff.h"
#include "game/zoo/animal_animation.h"
#include "game/zoo/dormant/exit_gate_module.h"
#include "game/zoo/dormant/logic_animal_atlas_data.h"
#include "game/zoo/little_scene_ui.h"
#include "game/zoo/player_data.h"
#include "game/zoo/zoo_game_animal_data.h"
#include "game/zoo/zoo_game_scene_data.h"
#include "game/zoo/zoo_income.h"
#include "game/zoo/zoo_logic_tables.h"
#include "net/model_server.h"
#include "platform/camera.h"
#include "tables/zoo/global.h"

namespace Game::GlobalData {

// Made here and not in Init, so it is there as soon as the manager is.
GlobalDataManager::GlobalDataManager()
    : leaveSceneCoinData(std::make_unique<LeaveSceneCoinData>()) {}
// A unique_ptr can delete only a complete type, and the includes above complete the types that are
// held.
GlobalDataManager::~GlobalDataManager() = default;

// The order counts: who comes later may ask the hub for what came before.
void GlobalDataManager::Init() {
    // The mark is set before the work begins. A second call returns at once, even if it comes from
    // something that Init is just creating.
    if (std::exchange(isInit, true)) return;
    littleSceneUI = std::make_unique<LittleSceneUI>();
    InitLogicTable();
    InitLogicRes();
    InitModel();
    // The saves are loaded after the tables and models, so code that runs while loading can
    // already use those through the hub.
    playerData = PlayerData::Load();
    bathPlayerData = BathPlayerData::Load();
    // Brings the daily values of the local save up to date. A later login puts another object in
    // its place, so nobody should hold on to this one across the login.
    bathPlayerData->RefreshEveryDay();
    logicAnimalAtlasData->GetAnimalAtlasData();
}

// Comes first among the groups, because scene data, models and saves may look up tables when they
// are made.
void GlobalDataManager::InitLogicTable() {
    i18n = std::make_unique<I18N>();
    logicTableGroup = std::make_unique<LogicTableGroup>();
    logicTableResource = std::make_unique<LogicTableResource>();
    animalAnimation = std::make_unique<AnimalAnimation>();
    logicTableExitGate = std::make_unique<LogicTableExitGate>();
    logicTableEntryGate = std::make_unique<LogicTableEntryGate>();
    logicTableParkingData = std::make_unique<LogicTableParkingData>();
    logicTableSceneData = std::make_unique<LogicTableSceneData>();
    logicTableVisitorAction = std::make_unique<LogicTableVisitorAction>();
    logicTablePlayerGenius = std::make_unique<LogicTablePlayerGenius>();
    logicAnimalAtlasData = std::make_unique<LogicAnimalAtlasData>();
}

void GlobalDataManager::InitLogicRes() {
    zooGameSceneData = std::make_unique<ZooGameSceneData>();
    zooGameAnimalData = std::make_unique<ZooGameAnimalData>();
    zooIncomeData = std::make_unique<ZooIncomeData>();
}

// A model that keeps data of one scene also needs a line in ReleaseModel, or that data is carried
// into the next scene.
void GlobalDataManager::InitModel() {
    modelCommond = std::make_unique<ModelCommond>();
    modelBathPoolS = std::make_unique<ModelBathPoolS>();
    modelServiceS = std::make_unique<ModelServiceS>();
    modelCheckOutS = std::make_unique<ModelCheckOutS>();
    modelBathHouseS = std::make_unique<ModelBathHouseS>();
    modelExpress = std::make_unique<ModelExpress>();
    modelPermanentBuff = std::make_unique<ModelPermanentBuff>();
    modelDisplay = std::make_unique<ModelDisplay>();
    modelRedPackage = std::make_unique<ModelRedPackage>();
    modelServer = std::make_unique<ModelServer>();
    modelBathChest = std::make_unique<ModelBathChest>();
    sceneStaticData = std::make_unique<SceneStaticData>();
    bathLogicToGuide = std::make_unique<BathLogicToGuide>();
    logicTableBathCasher = std::make_unique<LogicTableBathCasher>();
    logicTableBathBuildUp = std::make_unique<LogicTableBathBuildUp>();
    logicTableBathBuildUpInfo = std::make_unique<LogicTableBathBuildUpInfo>();
}

// Needs Init to have run, since the objects are used without a check for null. They remain in
// place afterwards and can be filled again.
void GlobalDataManager::Release() {
    zooGameSceneData->Release();
    littleSceneUI->Release();
    zooGameAnimalData->Release();
    zooIncomeData->Release();
    ReleaseModel();
}

// Requests to the server, the pool and what was paid but not reported yet outlive the scene.
void GlobalDataManager::ReleaseModel() {
    // What InitModel makes and this list leaves out, such as modelDisplay and modelBathChest, is
    // not cleared here when a scene ends.
    modelServiceS->Release();
    sceneStaticData->Release();
    modelCheckOutS->Release();
    modelCommond->Release();
    modelExpress->Release();
    modelPermanentBuff->Release();
    modelRedPackage->Release();
}

// An empty ID is replaced by a fixed one, which is then stored, so repeated calls agree until a
// login sets another. The result is a reference to the member and changes along with it.
const std::string& GlobalDataManager::UID() {
    if (uid.empty()) uid = "123456";
    return uid;
}

Vector3 GlobalDataManager::SceneForward() const {
    // The table must hold at least three numbers for x, y and z; at() throws std::out_of_range if
    // there are fewer.
    const std::vector<float>& forward = Config::globalConfig::getInstace().SceneForward;
    return {forward.at(0), forward.at(1), forward.at(2)};
}

// The search by path runs on first use and its result is kept. UIRoot/UICamera has to exist by
// then, because what Find returns is used without a check.
Ref<Camera> GlobalDataManager::GetUICamera() {
    if (!_uiCam) _uiCam = SceneObject::Find("UIRoot/UICamera")->GetComponent<Camera>();
    return _uiCam;
}

}
