/*
 * Gives pages their common start and some help with lists. The constructor fixes the mode to
 * DoNothing, and Awake prepares the texts and binds the closing buttons that the template has.
 */
#include "ui/framework/ordinary_page.h"

#include "game/core/guide_driver.h"
#include "platform/ui/canvas.h"
#include "platform/ui/scroll_view.h"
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

void OrdinaryPage::BeginListAt(const SceneObject& row) {
    Ref<ScrollView> list = RegistCompent<ScrollView>("Scroll View");
    // How far the top of the row lies below the top of its parent, in pixels. With 200 pixels and
    // 2 pixels to a unit the list scrolls by 100.
    const float place = Ui::AreaOf(*row.Parent()).high.y - Ui::AreaOf(row).high.y;
    list->SetOffset({0, GuideDriver::Get().isGuiding() ? 0 : place / Ui::PixelsPerUnit()});
}

void OrdinaryPage::ShowCells(std::vector<Ref<SceneObject>>& cells, std::size_t count) {
    // The vector must hold its first cell already, as that is what gets copied. Cells are never
    // removed: when 3 of 5 are needed, the last two are hidden and kept for later.
    while (cells.size() < count)
        cells.push_back(SceneObject::Instantiate(cells[0], cells[0]->Parent()));
    for (std::size_t i = 0; i < cells.size(); ++i) cells[i]->SetActive(i < count);
}
