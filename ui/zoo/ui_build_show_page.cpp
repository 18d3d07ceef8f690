/*
 * Presents a new little zoo through a camera of its own, with an effect and the zoo's name. Active
 * switches camera and effect on, and Hide gives the view back to the main camera. OnClickClose
 * closes the page, brings the main buttons back and, during the guide, leads on to its next step.
 * Wait ends in the same OnClickClose, so closing by time does all of this too.
 */
#include "ui/zoo/ui_build_show_page.h"

#include "framework/messages.h"
#include "framework/resource_manager.h"
#include "game/core/game_message_define.h"
#include "game/core/global_data_manager.h"
#include "game/zoo/player_data.h"
#include "game/zoo/zoo_game_scene_data.h"
#include "tables/zoo/buildup.h"
#include "tables/zoo/global.h"
#include "ui/framework/page_mgr.h"
#include "ui/zoo/ui_new_idie_guide_page.h"

using Game::NewBieGuide;
using ID = Game::MessageCenter::GameMessageDefine;

static const std::string okButton = "UIBg/UIShowGroup/OkButton";

void UIBuildShowPage::Awake(Ref<SceneObject> view) {
    ZooPage::Awake(view);
    BindClose(okButton);
    // Loaded once here; Active and Hide merely switch it on and off.
    BuildUpEffect = Tessel::MiniGame::ResourceManager::GetInstance()->LoadGameObject(
        Config::globalConfig::getInstace().BuildUpEffect);
    BuildUpEffect->SetParent(RegistObject("UIBg/Effect"), false);
}

void UIBuildShowPage::Active() {
    ZooPage::Active();
    ShowRotationCamera(true);
    BuildUpEffect->SetActive(true);
    RegistObject(okButton + "/effectNode")->SetActive(IsGuiding());
    if (IsGuidingAt(NewBieGuide::Step_14))
        UINewIdieGuidePage::GamePoint_GuidaStep(NewBieGuide::Step_15);
}

void UIBuildShowPage::Refresh() {
    const int littleZooID = std::any_cast<int>(m_data);
    Write("UIBg/UIShowGroup/TitleText",
          GetL10NString(Config::buildupConfig::getInstace().Row(littleZooID).buildname));
}

void UIBuildShowPage::Hide() {
    ZooPage::Hide();
    ShowRotationCamera(false);
    BuildUpEffect->SetActive(false);
}

void UIBuildShowPage::ShowRotationCamera(bool isShown) {
    Ref<SceneObject> cameras = Hub().zooGameSceneData->camera;
    // Without the cameras of a scene there is nothing to switch.
    if (!cameras) return;
    cameras->Child("RotationCamera")->SetActive(isShown);
    // Always the opposite of the rotation camera, so that one of the two is on and not both.
    cameras->Child("main_camera")->SetActive(!isShown);
}

void UIBuildShowPage::OnClickClose() {
    // Closed before the guide goes on, since the guide may show a page of its own below.
    PageMgr::ClosePage(this);
    ShowMainButtons(true);
    Tessel::MessageManager::GetInstance()->Send(ID::RotateCameraState_No);
    if (!IsGuiding()) return;
    // One chain of cases: the message for step 16 can move the guide on, and the new step must not
    // be handled in the same click.
    if (IsGuidingAt(NewBieGuide::Step_15)) {
        UINewIdieGuidePage::GamePoint_GuidaStep(NewBieGuide::Step_16);
        Tessel::MessageInt::Send(ID::GuidePageEvent_Step, int(NewBieGuide::Step_16));
    } else if (IsGuidingAt(NewBieGuide::Step_25)) {
        Tessel::MessageInt::Send(ID::GuidePageEvent_Step, int(NewBieGuide::Step_25));
        PageMgr::ShowPage("UINewIdieGuidePage");
    }
}

Routine UIBuildShowPage::Wait(float t) {
    co_await Seconds(t);
    OnClickClose();
}
