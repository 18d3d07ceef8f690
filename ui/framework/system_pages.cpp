#include "ui/framework/system_pages.h"

#include "platform/app.h"
#include "ui/framework/page_mgr.h"

UIQuitGamePage::UIQuitGamePage()
    : UIPage(UIType::Fixed, UIMode::DoNothing, UICollider::None, UITickedMode::None) {
    uiPath = "uiprefab/UIOutGame";
}

void UIQuitGamePage::Awake(Ref<SceneObject> view) {
    UIPage::Awake(view);
    GetTransPrefabAllTextShow(view, false);
    auto stay = [this] { PageMgr::ClosePage(this); };
    RegistBtnAndClick("UiBgMask/TipsGroup/ButtonGroup/YesButton", App::Quit);
    RegistBtnAndClick("UiBgMask/TipsGroup/ButtonGroup/NoButton", stay);
    RegistBtnAndClick("UiBgMask/TipsGroup/AdvertTipsBg/CloseButton", stay);
}

UIShowException::UIShowException()
    : UIPage(UIType::PopUp, UIMode::DoNothing, UICollider::None, UITickedMode::None) {
    uiPath = "uiprefab/UIShowException";
}

void UIShowException::Awake(Ref<SceneObject> view) {
    UIPage::Awake(view);
    GetTransPrefabAllTextShow(view, false);
    txt_ExceptionInfo = RegistCompent<Text>("ExceptionInfo");
}

void UIShowException::Refresh() {
    txt_ExceptionInfo->SetContent(std::any_cast<std::string>(m_data));
}
