/*
 * Binds the widgets of the loading page, starts the configured load at the end of Awake, and then
 * passes the frame time to the loader while the page is active; a load for editing ends in a
 * callback that closes the page and sets up the scene.
 */
#include "game/start/ui_loading.h"

#include "game/bath/positions/bath_editor_helper.h"
#include "game/core/loading_mgr.h"
#include "game/start/zoo_game_loader.h"
#include "ui/framework/page_mgr.h"

void UILoading::Awake(Ref<SceneObject> view) {
    OrdinaryPage::Awake(view);
    m_Slider = RegistCompent<Image>("Slider/bar");
    m_Slider->fillAmount = 0;
    m_ValueText = RegistCompent<Text>("Slider/FillArea/ValueText");
    m_TitleImage = RegistCompent<Image>("title");
    ZooGameLoader::GetInstance()->Load([this] { EditorLoadSceneCallBack(); });
}

void UILoading::Refresh() { m_TitleImage->SetNativeSize(); }

void UILoading::Tick(int deltaTimeMS) {
    if (isActive()) ZooGameLoader::GetInstance()->Tick(deltaTimeMS);
}

void UILoading::SliderValueLoading(float value) {
    // The sum stops at 1: a bar at 0.75 that gets 0.5 more shows 100%, not 125%.
    sliderValue = std::min(sliderValue + value, 1.0f);
    m_Slider->fillAmount = sliderValue;
    m_ValueText->SetContent(std::to_string(int(sliderValue * 100)) + "%");
}

void UILoading::EditorLoadSceneCallBack() {
    PageMgr::ClosePage(this);
    const int sceneID = LoadingMgr::Inst()->editor_SceneID;
    Game::BathEditorHelper::LoadBuildIn(sceneID);
    Game::BathEditorHelper::LoadPath(sceneID);
    Game::BathEditorHelper::LoadCamera(sceneID);
}
