/*
 * Takes a stage from the bare scene to the moment its modules may run. The scene loads
 * asynchronously; its callback fits the camera with its components, stores the measures that later
 * steps place things by, and only then goes on to the next state. The last state spawns the line,
 * closes the loading page and announces that the level is finished, on which the stage manager
 * runs the modules.
 */
#include "game/crossroad/fsm_crossroad_game.h"

#include "framework/math_f.h"
#include "framework/message_manager.h"
#include "framework/resource_manager.h"
#include "game/core/game_message_define.h"
#include "game/core/scene_mgr.h"
#include "game/crossroad/crossroad_camera_controller.h"
#include "game/crossroad/crossroad_game_animal_control.h"
#include "game/crossroad/crossroad_model_manager.h"
#include "game/crossroad/ui_crossroad_loading.h"
#include "platform/camera.h"
#include "tables/zoo/global.h"
#include "ui/framework/page_mgr.h"

using Game::MessageCenter::GameMessageDefine;
using Tessel::MessageManager;

namespace CrossRoadGame {

FSMCrossRoadGame::FSMCrossRoadGame() {
    AddState(std::make_unique<StateLoadOrgScene>(this));
    AddState(std::make_unique<StateLoadSceneObject>(this));
    AddState(std::make_unique<StateLoadAnimal>(this));
}

void FSMCrossRoadGame::SetLoadingPageSlider() {
    // Without such a page the cast gives null and loading goes on without a bar. The step follows
    // the number of states, so a further state would make it smaller.
    if (auto* page = dynamic_cast<UICrossRoadLoading*>(PageMgr::GetPage(loadingPageName)))
        page->SliderValueLoading(1 / float(numState()));
}

Ref<SceneObject> FSMCrossRoadGame::Scale_Z(Ref<SceneObject> object, float z) {
    const float depth = object->GetComponentInChildren<BoxCollider>()->size.z;
    // One factor for all three axes: a collider 4 deep brought to 6 makes the object 1.5 times as
    // wide and high as well.
    object->SetLocalScale(object->LocalScale() * (z / depth));
    return object;
}

float FSMCrossRoadGame::GetSize_Z(Ref<SceneObject> object) {
    return object->GetComponent<BoxCollider>()->size.z;
}

void StateLoadOrgScene::Enter(int preStateName) {
    FSMState::Enter(preStateName);
    SceneMgr::Inst().LoadSceneAsync(
        Config::globalConfig::getInstace().CrossRoadScene, [this] { FinishedCallback(); }, nullptr);
}

void StateLoadOrgScene::FinishedCallback() {
    static_cast<FSMCrossRoadGame*>(fsmCtr)->SetLoadingPageSlider();
    // The scene has to contain objects named Camera, StartPos and StandardAnimalBox, since what is
    // found is used at once.
    Ref<SceneObject> camera = SceneObject::Find("Camera");
    camera->AddComponent<CrossRoadCameraController>();
    camera->AddComponent<CrossRoadGameAnimalControl>();
    Stage().startPoint = SceneObject::Find("StartPos")->Position();
    // Sets the spacing of the line, so it must be known before any animal is placed.
    Stage().standardAnimalBoxSize =
        SceneObject::Find("StandardAnimalBox")->GetComponent<BoxCollider>()->size;
    GetScreenConnerLine();
    GoOnTo(int(CrossRoadGameState::LoadSceneObject));
}

// The corners are those seen from where the camera stands now; they don't follow it when it moves.
void StateLoadOrgScene::GetScreenConnerLine() {
    const Camera& camera = *Camera::Main();
    const float width = float(Screen::Width()), height = float(Screen::Height());
    Stage().spLBW = GetScreenPointInWorld(camera, {0, 0});
    Stage().spLTW = GetScreenPointInWorld(camera, {0, height});
    Stage().spRBW = GetScreenPointInWorld(camera, {width, 0});
    Stage().spRTW = GetScreenPointInWorld(camera, {width, height});
}

Vector3 StateLoadOrgScene::GetScreenPointInWorld(const Camera& camera, Vector2 screenPoint) {
    const Ray ray = camera.ScreenRay(screenPoint);
    return Tessel::Math_F::GetIntersectWithLineAndGround(ray.origin, ray.direction);
}

void StateLoadAnimal::Enter(int preStateName) {
    FSMState::Enter(preStateName);
    MessageManager::GetInstance()->Regist<&StateLoadAnimal::OnLoadAnimal>(
        GameMessageDefine::SetCrossRoadAnimalObjectData, this);
    // Called directly, so the line stands before loading is reported as finished; the message
    // registered above spawns a line through the same method.
    SpawnLine();
    WhenLoadFinish();
}

void StateLoadAnimal::WhenLoadFinish() {
    auto& fsm = *static_cast<FSMCrossRoadGame*>(fsmCtr);
    fsm.SetLoadingPageSlider();
    PageMgr::ClosePage(fsm.loadingPageName);
    MessageManager::GetInstance()->Send(GameMessageDefine::LoadCrossRoadLevelFinished);
}

}
