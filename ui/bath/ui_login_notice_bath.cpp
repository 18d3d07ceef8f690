/*
 * Small notices around the login: texts to read, a refusal that ends the game, and a forced update
 * that opens a link and then quits. The last two take their text from m_data, which must be a
 * std::string.
 */
#include "ui/bath/ui_login_notice_bath.h"

#include "platform/app.h"
#include "ui/framework/page_mgr.h"

void LoginTextPage::Awake(Ref<SceneObject> view) {
    OrdinaryPage::Awake(view);
    BindClose("biaoti/fanhui");
}

void UILogin_feedback_Bath::Awake(Ref<SceneObject> view) {
    OrdinaryPage::Awake(view);
    RegistBtnAndClick("info_group/Button", App::Quit);
}

void UILogin_feedback_Bath::Refresh() {
    Write("info_group/fail/info/txt", GetL10NString(std::any_cast<std::string>(m_data)));
}

void UILogin_forced_update_Bath::Awake(Ref<SceneObject> view) {
    OrdinaryPage::Awake(view);
    RegistBtnAndClick("info_group/Button", [this] { OnGoto(); });
}

void UILogin_forced_update_Bath::OnGoto() {
    // The link comes first, while the game still runs and m_data is at hand.
    App::OpenURL(std::any_cast<std::string>(m_data));
    PageMgr::ClosePage(this);
    App::Quit();
}
