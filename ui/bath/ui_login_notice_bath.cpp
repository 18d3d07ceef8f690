#include "ui/bath/ui_login_notice_bath.h"

#include "platform/app.h"
#include "ui/framework/page_mgr.h"

LoginNoticePage::LoginNoticePage(const std::string& path)
    : UIPage(UIType::PopUp, UIMode::DoNothing, UICollider::None, UITickedMode::None) {
    uiPath = path;
}

void LoginNoticePage::Awake(Ref<SceneObject> view) {
    UIPage::Awake(view);
    GetTransPrefabAllTextShow(view);
}

void LoginTextPage::Awake(Ref<SceneObject> view) {
    LoginNoticePage::Awake(view);
    RegistBtnAndClick("biaoti/fanhui", [this] { PageMgr::ClosePage(this); });
}

void UILogin_feedback_Bath::Awake(Ref<SceneObject> view) {
    LoginNoticePage::Awake(view);
    txtinfo = RegistCompent<Text>("info_group/fail/info/txt");
    RegistBtnAndClick("info_group/Button", App::Quit);
}

void UILogin_feedback_Bath::Refresh() {
    txtinfo->SetContent(GetL10NString(std::any_cast<std::string>(m_data)));
}

void UILogin_forced_update_Bath::Awake(Ref<SceneObject> view) {
    LoginNoticePage::Awake(view);
    RegistBtnAndClick("info_group/Button", [this] { OnGoto(); });
}

void UILogin_forced_update_Bath::OnGoto() {
    App::OpenURL(std::any_cast<std::string>(m_data));
    PageMgr::ClosePage(this);
    App::Quit();
}
