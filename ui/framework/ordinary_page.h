#pragma once

#include "ui/framework/ui_page.h"

// What nearly all pages are: it opens without a motion of its own, the texts of its template are in
// the player's language before anything is bound, and its closing button ("Button_close", in the
// zoo "CloseButton") closes it.
class OrdinaryPage : public UIPage {
public:
    void Awake(Ref<SceneObject> view) override;

protected:
    explicit OrdinaryPage(const std::string& path, UIType type = UIType::Fixed,
                          UITickedMode tickedMode = UITickedMode::None);

    // One more button that closes the page.
    void BindClose(const std::string& path);

    // Scrolls its "Scroll View" so that the list begins with a row. The tutorial points to the
    // first one, so then it stays there. Rows have their height only once they are filled.
    void BeginListAt(const SceneObject& row);

    // Shows so many cells of a list, of which the first is there and the others are its copies.
    static void ShowCells(std::vector<Ref<SceneObject>>& cells, std::size_t count);
};
