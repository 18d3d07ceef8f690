/*
 * Shows one translated text, whose key has to be a std::string in m_data.
 */
#include "ui/bath/ui_main_tips_bath.h"

void UIMain_Tips_Bath::Awake(Ref<SceneObject> view) {
    OrdinaryPage::Awake(view);
    BindClose("info_group/Button");
}

void UIMain_Tips_Bath::Refresh() {
    Write("info_group/info/info/txt", GetL10NString(std::any_cast<std::string>(m_data)));
}
