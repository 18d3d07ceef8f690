/*
 * Shows the loading page and drives the loader behind it. Awake starts ZooGameLoader with a
 * callback, and Tick passes time on to it while the page is active. The callback closes the page
 * and loads the buildings, paths and camera of the scene chosen in the settings.
 */
#include "game/core/ui_loading.h"

#include "game/bath/positions/bath_editor_helper.h"
#include "game/core/loading_mgr.h"
#include "game/core/zoo_game_loader.h"
#include "ui/framework/page_mgr.h"

UILoading::UILoading()
    : UIPage(UIType::PopUp, UIMode::DoNothing, UICollider::None, UITickedMode::Update) {
    uiPath = "uiprefab/UILoading";
}

void UILoading::Awake(Ref<SceneObject> view) {
    UIPage::Awake(view);
    ZooGameLoader::GetInstance()->Load([this] { EditorLoadSceneCallBack(); });
}

void UILoading::Tick(int deltaTimeMS) {
    if (isActive()) ZooGameLoader::GetInstance()->Tick(deltaTimeMS);
}

void UILoading::SliderValueLoading(float value) {
    // value is a step, not a position, and the sum ends at 1: 0.9 plus 0.3 gives 1.
    sliderValue = std::min(sliderValue + value, 1.0f);
}

void UILoading::EditorLoadSceneCallBack() {
    PageMgr::ClosePage(this);
    const int sceneID = LoadingMgr::Inst()->editor_SceneID;
    Game::BathEditorHelper::LoadBuildIn(sceneID);
    Game::BathEditorHelper::LoadPath(sceneID);
    Game::BathEditorHelper::LoadCamera(sceneID);
}
