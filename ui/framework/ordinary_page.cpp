#include "ui/framework/ordinary_page.h"

#include "ui/framework/page_mgr.h"

OrdinaryPage::OrdinaryPage(const std::string& path, UIType type, UITickedMode tickedMode)
    : UIPage(type, UIMode::DoNothing, UICollider::None, tickedMode) {
    uiPath = path;
}

void OrdinaryPage::Awake(Ref<SceneObject> view) {
    UIPage::Awake(view);
    GetTransPrefabAllTextShow(view);
    for (const char* button : {"Button_close", "CloseButton"})
        if (view->Child(button)) BindClose(button);
}

void OrdinaryPage::BindClose(const std::string& path) {
    RegistBtnAndClick(path, [this] { OnClickClose(); });
}

void OrdinaryPage::ShowCells(std::vector<Ref<SceneObject>>& cells, std::size_t count) {
    while (cells.size() < count)
        cells.push_back(SceneObject::Instantiate(cells[0], cells[0]->Parent()));
    for (std::size_t i = 0; i < cells.size(); ++i) cells[i]->SetActive(i < count);
}
