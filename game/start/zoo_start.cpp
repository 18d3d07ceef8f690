/*
 * Runs the zoo as a game mode. Start asks for the scene; once it is there, BuildScene fills the
 * shared scene data from it and the save, and LoadZooSceneFinished goes out. LoadModules then adds
 * and runs the modules and sends LoadMoudleFinish, whose handler turns the camera on and opens the
 * main page. Leaving saves the progress and keeps the camera's view; Return unloads everything and
 * goes through Start again. The isRunning flag keeps saving and offline pay out of the time in
 * which the scene is being rebuilt.
 */
#include "game/start/zoo_start.h"

#include "framework/sound_manager.h"
#include "game/core/bath_player_data.h"
#include "game/core/entity_manager.h"
#include "game/core/game_modules.h"
#include "game/core/global_data_manager.h"
#include "game/core/i18n.h"
#include "game/core/loading_mgr.h"
#include "game/core/scene_mgr.h"
#include "game/start/zoo_game_loader.h"
#include "game/zoo/buff_module.h"
#include "game/zoo/dormant/animal_module.h"
#include "game/zoo/entity_animal_wander.h"
#include "game/zoo/entry_gate_module.h"
#include "game/zoo/guide_mission_module.h"
#include "game/zoo/income_module.h"
#include "game/zoo/item_module.h"
#include "game/zoo/little_zoo_module.h"
#include "game/zoo/misc_module.h"
#include "game/zoo/move_zoo_entities_module.h"
#include "game/zoo/offline_reward.h"
#include "game/zoo/parking_center.h"
#include "game/zoo/penguin_task_module.h"
#include "game/zoo/player_data.h"
#include "game/zoo/player_data_module.h"
#include "game/zoo/scene_click_module.h"
#include "game/zoo/show_cameras.h"
#include "game/zoo/spawn_module.h"
#include "game/zoo/world_map.h"
#include "game/zoo/zoo_camera.h"
#include "game/zoo/zoo_game_scene_data.h"
#include "game/zoo/zoo_logic_tables.h"
#include "game/zoo/zoo_paths.h"
#include "game/zoo/zoo_save_module.h"
#include "game/zoo/zoo_scene_click.h"
#include "platform/clock.h"
#include "tables/zoo/buildup.h"
#include "tables/zoo/scene.h"
#include "tables/zoo/ticket.h"
#include "ui/framework/page_mgr.h"
#include "ui/framework/prompt_text.h"
#include "ui/framework/ui_root.h"

#include <algorithm>
#include <utility>

using namespace Game;
using Game::MessageCenter::GameMessageDefine;
using Tessel::MessageManager;
using Tessel::OrthographicCamera::DragType;

namespace {

// A computer whose lid is closed sleeps without a word. Only the time of day tells.
class SleepWatch : public Component {
public:
    explicit SleepWatch(ZooMode& zoo) : zoo(zoo) {}
    // Whatever the flag says, the mark moves to now, so a pause that ends with this call is not
    // taken for sleep by the next frame.
    void OnPause(bool) override { lastFrame = Clock::LocalTicks(); }
    void OnUpdate(float) override {
        // A gap of 60 seconds or less passes as a slow frame. At 61 seconds the zoo is woken with
        // the time of the frame before the gap, which exchange hands back while it stores the new
        // one.
        constexpr std::int64_t shortest = 60 * Clock::TicksPerSecond;
        const std::int64_t before = std::exchange(lastFrame, Clock::LocalTicks());
        if (lastFrame - before > shortest) zoo.WakeUp(before);
    }

private:
    ZooMode& zoo;
    // Local ticks of the last frame. It begins at the present time, so the first update doesn't
    // see a gap that reaches back to zero.
    std::int64_t lastFrame = Clock::LocalTicks();
};

// A player without little zoos begins with the first one. His save is older: the bath centre may
// have made it long ago.
void BeginNewZoo() {
    // A save that already holds little zoos of this scene is left as it is.
    if (Zoo().IsExistPenguinLittleZooModuleDatas(Zoo().currSceneID)) return;
    // The guide needs both the setting and a registered page. The count is 0 when the page is
    // missing, which makes the flag false.
    Zoo().isNewGuide = LoadingMgr::Inst()->isExcuteGuide &&
                       std::ranges::count(PageMgr::RegisteredPages(), "UINewIdieGuidePage");
    Zoo().SetDefaultPenguinLittleZooData(Zoo().currSceneID);
    Hub().playerData->Logout();
}

// Fills three lists in step: the same index gives a gate's object, its position and its coin list,
// in the sorted order of the gate IDs. It only appends, so the lists have to start out empty to
// stay in line with that order.
void FindGates() {
    EntryGateSenceData& gates = Hub().zooGameSceneData->entryGateSenceData;
    for (int gateID : *Hub().logicTableEntryGate->GetSortGateIDs(Zoo().currSceneID)) {
        const Config::ticketCell& row = Config::ticketConfig::getInstace().Row(gateID);
        Ref<SceneObject> gate = SceneObject::Find("damen/" + row.prohibitroute);
        if (!gate) Fail("the scene lacks the entry gate {0}", row.prohibitroute);
        gates.EntrySubscriptGB.push_back(gate);
        gates.entryGatesVector.push_back(gate->Position());
        gates.entryCoinSpList.emplace_back();
    }
}

// The scene keeps its camera's range as markers, and its closest and widest views as cameras that
// are off. Nobody sees the island before the modules are there and the camera is in its place.
void AddCamera() {
    Ref<SceneObject> rig = Hub().zooGameSceneData->camera;
    Ref<SceneObject> eye = rig->Child("main_camera");
    // The component goes off before its object goes on. The other way round, the camera could draw
    // from a place that isn't set yet.
    eye->GetComponent<Camera>()->SetEnabled(false);
    eye->SetActive(true);
    eye->AddComponent<Tessel::OrthographicCamera::TraceCamera>();
    Ref<ZooCamera> camera = eye->AddComponent<ZooCamera>();
    Ref<SceneObject> range = SceneObject::Find("camer_range");
    // The range comes from the children of camer_range, so it can be changed by moving markers in
    // the scene. A renamed marker has to be renamed here, too.
    auto place = [&](const char* marker) { return range->Child(marker)->Position(); };
    camera->editorInitPos = place("init_pos");
    camera->editorCamLeftDownPos = place("editor_pos_range/leftdown");
    camera->editorCamLeftUpPos = place("editor_pos_range/leftup");
    camera->editorCamRightUpPos = place("editor_pos_range/rightup");
    camera->editorCamRightDownPos = place("editor_pos_range/rightdown");
    auto size = [&](const char* view) {
        // Only orthographicSize is taken from these cameras: "nearest" gives the lower bound of
        // the zoom and "widest" the upper one.
        return rig->Child(view)->GetComponent<Camera>()->orthographicSize;
    };
    camera->minOrthographicSize = size("nearest");
    camera->maxOrthographicSize = size("widest");
    camera->pinchSensitivity = 12;
    camera->dragType = DragType::NormalPlus;
    camera->dragSmoothDurationMS = 300;
    camera->crossSensitivity = 1.5f;
}

void ShowAnimals(const PenguinLittleZooModuleData& data) {
    const int littleZooID = data.littleZooID;
    const Config::buildupCell& row = Config::buildupConfig::getInstace().Row(littleZooID);
    auto show = [&](AnimalType type, int animalID) {
        LittleZooModule::LoadPenguinAnimal(type, littleZooID, animalID, 0, row.animalwanderoffset,
                                           data.sceneID);
    };
    show(AnimalType::Reserve, row.ReserveAnimal);
    // The row names one normal animal and the save says how often it appears: with numNormalAnimal
    // at 3 the same ID is loaded three times, beside the one reserve animal.
    for (int i = 0; i < data.numNormalAnimal; ++i) show(AnimalType::Normal, row.NormalAnimal);
    for (int animalID : row.animalid)  // rewards
        if (Zoo().animalMSS15.FindAnimalID(animalID))
            LittleZooModule::LoadAnimal(littleZooID, animalID, 0, row.animalwanderoffset, -1);
}

// Little zoos that the player has opened, as far as they have grown, and those that wait.
void BuildLittleZoos() {
    for (const PenguinLittleZooModuleData& data : Zoo().penguinLittleZooModuleDatas) {
        // The list isn't split by scene, so entries of other scenes are passed over.
        if (data.sceneID != Zoo().currSceneID) continue;
        // A little zoo at level 0 or below is in the save but not opened: it gets its closed look
        // and no animals.
        if (data.level <= 0) {
            LittleZooModule::LoadUnOpenLittleZoo(data.sceneID, data.littleZooID, nullptr, false);
            continue;
        }
        const auto& row = Config::buildupConfig::getInstace().Row(data.littleZooID);
        // The model follows from the stage. The level serves here only to tell open from closed.
        const int look = LittleZooModule::FindLevelRangIndex(row.lvmodel, data.stage);
        LittleZooModule::LoadLittleZoo(data.sceneID, data.littleZooID, look, nullptr, false);
        ShowAnimals(data);
    }
}

// Groups with little zoos in the save, in the order in which they lie.
std::vector<int> ReachedGroups() {
    GlobalData::LogicTableGroup& groups = *Hub().logicTableGroup;
    // Erasing works on this local vector, so the table keeps its full list. The order of the
    // groups that stay doesn't change.
    std::vector<int> reached = groups.GetSortedGroupIDs(Zoo().currSceneID);
    std::erase_if(reached, [&](int groupID) {
        // One saved little zoo is enough to keep its group, whatever its level. A group whose
        // little zoos are all still closed is therefore loaded as well.
        return std::ranges::none_of(Zoo().penguinLittleZooModuleDatas, [&](const auto& data) {
            return groups.FindGroupID(data.littleZooID) == groupID;
        });
    });
    return reached;
}

}

// What is switched off in the bath centre's settings is off here, too.
void ZooMode::PlayMusic() {
    auto* music = Tessel::MiniGame::SoundManager::GetInstance();
    // Music follows the bath centre's switch alone, while sound needs both switches: on there and
    // off here gives off.
    music->InitBGM("music/zoo", BathSave().bGM, BathSave().sound && Zoo().isSound);
    music->PlayBGMusic();
}

void ZooMode::Start() {
    Ref<SceneObject> game = &LoadingMgr::Inst()->RootObject();
    // Return comes through here again. A second watch on the same object would report each long
    // gap twice.
    if (!game->GetComponent<SleepWatch>()) game->AddComponent<SleepWatch>(*this);
    AddShowCameraWords();
    UIRoot::Instance();
    PlayMusic();
    Hub().i18n->isZooRunning = true;
    Hub().isLoadingScene = true;
    MessageManager::GetInstance()->Regist<&ZooMode::OnLoadMoudleFinish>(
        GameMessageDefine::LoadMoudleFinish, this);
    const Config::sceneCell& row = Config::sceneConfig::getInstace().Row(Zoo().currSceneID);
    SceneMgr::Inst().LoadSceneAsync(
        row.resourceid,
        [this] {
            // The scene is complete before the flag falls and the message goes out, so receivers
            // find the gates, the camera and the little zoos in place.
            BuildScene();
            Hub().isLoadingScene = false;
            MessageManager::GetInstance()->Send(GameMessageDefine::LoadZooSceneFinished);
        },
        nullptr);
}

std::unique_ptr<Tessel::TickBase> ZooMode::SceneTaps() { return std::make_unique<ZooSceneClick>(); }

void ZooMode::BuildScene() {
    // Comes first because ReachedGroups and BuildLittleZoos read the save: the default little zoos
    // must be in it by then.
    BeginNewZoo();
    GlobalData::ZooGameSceneData& scene = *Hub().zooGameSceneData;
    // The nodes are stored before the helpers run, since AddCamera takes its rig from
    // scene.camera.
    scene.camera = SceneObject::Find("Camera");
    scene.littleZooParentNode = SceneObject::Find("LittleZoo");
    scene.giftBoxParentNode = SceneObject::Find("GiftBox");
    scene.ParckingSencePos = SceneObject::Find("ParckingSencePos");
    AddZooPaths();
    FindGates();
    AddCamera();
    // Has to follow AddCamera, which makes the ZooCamera. The view is empty until Leave has stored
    // one.
    static_cast<ZooCamera*>(ZooCamera::GetInstance())->firstView = leftView;
    float length = 0;
    for (int groupID : ReachedGroups()) {
        // The last call wins: with three groups the exit gate is placed by the length that the
        // third one returns, and with no group by 0. The order of loadGroup matters later, when
        // the camera is told of the groups.
        length = LittleZooModule::LoadExtendGroup(groupID);
        scene.loadGroup.push_back(groupID);
    }
    LittleZooModule::LoadExitGate(Zoo().currSceneID, 0, length);
    BuildLittleZoos();
    Hub().FirstUnOpenPenguinLittleZooID = Zoo().GetFirstUnopenPenguinLittleZooID();
}

// Who hears of a change first comes first. The last one ticks everybody who moves.
void ZooMode::LoadModules() {
    GameModuleManager& modules = *GameModuleManager::GetInstance();
    modules.AddAll<PlayerDataModule, LittleZooModule, AnimalModule, EntryGateModule, SpawnModule,
                   ParkingCenter, InComeModule, ItemModule, BuffModule, MiscModule,
                   PenguinTaskModule, WordlMapModule, SceneClickModule, GuideMissionModule,
                   ZooSaveModule, MoveZooEntitiesModule>();
    modules.Run();
    Hub().isLoadedModule = true;
    Hub().isLoginLoadScene = false;
    // Set before the message, so that Leave, Resume and WakeUp already take effect for whoever
    // receives it.
    isRunning = true;
    MessageManager::GetInstance()->Send(GameMessageDefine::LoadMoudleFinish);
}

// The camera knows the ground of the first two groups.
void ZooMode::OnLoadMoudleFinish(Tessel::MessageCenter::Message&) {
    constexpr std::size_t known = 2;
    auto* camera = static_cast<ZooCamera*>(ZooCamera::GetInstance());
    const std::vector<int>& groups = Hub().zooGameSceneData->loadGroup;
    // With four loaded groups i takes the values 2 and 3, so the camera hears of the third and the
    // fourth. With two groups or fewer nothing is called.
    for (std::size_t i = known; i < groups.size(); ++i) camera->WhenExtendScene(groups[i]);
    camera->cacheCam->SetEnabled(true);
    PageMgr::ShowPage("UINewIdleUIMainPage");
    if (Zoo().isNewGuide) PageMgr::ShowPage("UINewIdieGuidePage");
}

// Only the first scene has ground and buildings.
void ZooMode::ChangeScene(int sceneID, bool isCheckCurrSceneID) {
    // Asking for the current scene loads it afresh through Return, unless isCheckCurrSceneID is
    // set: then nothing happens.
    if (sceneID != Zoo().currSceneID)
        PromptText::CreatePromptText("zoo_scene_closed");
    else if (!isCheckCurrSceneID)
        Return();
}

void ZooMode::Return() {
    // Leave has to come first: it works only while isRunning is true, and it reads the camera of
    // the scene that UnLoad takes away.
    Leave();
    isRunning = false;
    ZooGameLoader::GetInstance()->UnLoad();
    Start();
}

void ZooMode::Leave() {
    if (!isRunning) return;
    SaveZoo();
    // Without a zoo camera, leftView keeps the view that an earlier call stored.
    if (auto* camera = static_cast<ZooCamera*>(ZooCamera::GetInstance()))
        leftView = camera->CurrentView();
}

// With modules present, the message leaves the count to BuffModule. Without them the time is
// counted right here, and the |= keeps an offline page that is already due when this call finds no
// time to count.
void ZooMode::Resume() {
    if (!isRunning) return;
    // In the crossroad game no module hears of it. The zoo pays when the player is back there.
    if (GameModuleManager::GetInstance()->gameModules.empty())
        Zoo().isLoadingShowOffline |= BuffModule::CountTimeAway();
    else
        MessageManager::GetInstance()->Send(GameMessageDefine::CalcOffline);
}

void ZooMode::WakeUp(std::int64_t asleepSince) {
    if (!isRunning) return;
    // Nobody logged out before the sleep, so the last frame stands in for the logout. It must be
    // set before Resume counts the time away.
    Zoo().lastLogoutTime = asleepSince;
    Resume();
}
