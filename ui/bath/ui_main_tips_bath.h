#pragma once

#include "ui/framework/ui_page.h"

// A short text for the player, with a button to close it. It is shown with the key of the text.
class UIMain_Tips_Bath : public UIPage {
public:
    UIMain_Tips_Bath();
    void Awake(Ref<SceneObject> view) override;
    void Refresh() override;

private:
    Ref<Text> txtInfo;
};
