/*
 * Ties the buttons and text of two pages to their templates when the pages awake.
 */
#include "ui/framework/system_pages.h"

#include "platform/app.h"
#include "ui/framework/page_mgr.h"

void UIQuitGamePage::Awake(Ref<SceneObject> view) {
    OrdinaryPage::Awake(view);
    RegistBtnAndClick("UiBgMask/TipsGroup/ButtonGroup/YesButton", App::Quit);
    BindClose("UiBgMask/TipsGroup/ButtonGroup/NoButton");
    BindClose("UiBgMask/TipsGroup/AdvertTipsBg/CloseButton");
}

void UIShowException::Awake(Ref<SceneObject> view) {
    OrdinaryPage::Awake(view);
    txt_ExceptionInfo = RegistCompent<Text>("ExceptionInfo");
}

void UIShowException::Refresh() {
    // The page data must hold a std::string; any other type, even a string literal, makes any_cast
    // throw.
    txt_ExceptionInfo->SetContent(std::any_cast<std::string>(m_data));
}
