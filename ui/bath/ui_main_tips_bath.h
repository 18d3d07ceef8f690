#pragma once

#include "ui/framework/ordinary_page.h"

// A short text for the player, with a button to close it. It is shown with the key of the text.
class UIMain_Tips_Bath : public OrdinaryPage {
public:
    UIMain_Tips_Bath() : OrdinaryPage("UIPrefab/Bath/UIMain_Tips_Bath", UIType::PopUp) {}
    void Awake(Ref<SceneObject> view) override;
    void Refresh() override;
};
