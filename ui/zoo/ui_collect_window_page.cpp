#include "ui/zoo/ui_collect_window_page.h"

#include "tables/zoo/animalup.h"
#include "ui/framework/page_mgr.h"

void UICollectWindowPage::Awake(Ref<SceneObject> view) {
    ZooPage::Awake(view);
    stage = AddCompentInChildren<AnimalShow>("RawImage");
}

void UICollectWindowPage::Refresh() {
    const auto& animal = Config::animalupConfig::getInstace().Row(std::any_cast<int>(m_data));
    Write(*gameObject, "TitleText", GetL10NString(animal.nametranslate));
    Write(*gameObject, "WordText/WordBg/Scroll View/Viewport/Content",
          GetL10NString(animal.desctranslate));
    stage->Begin(animal.resourceload);
}

void UICollectWindowPage::OnClickClose() {
    stage->End();
    PageMgr::ClosePage(this);
    ShowMainButtons(true);
}
