#include "ui/bath/ui_main_tips_bath.h"

#include "ui/framework/page_mgr.h"

UIMain_Tips_Bath::UIMain_Tips_Bath()
    : UIPage(UIType::PopUp, UIMode::DoNothing, UICollider::None, UITickedMode::None) {
    uiPath = "UIPrefab/Bath/UIMain_Tips_Bath";
}

void UIMain_Tips_Bath::Awake(Ref<SceneObject> view) {
    UIPage::Awake(view);
    GetTransPrefabAllTextShow(view);
    txtInfo = RegistCompent<Text>("info_group/info/info/txt");
    RegistBtnAndClick("info_group/Button", [this] { PageMgr::ClosePage(this); });
}

void UIMain_Tips_Bath::Refresh() {
    txtInfo->SetContent(GetL10NString(std::any_cast<std::string>(m_data)));
}
