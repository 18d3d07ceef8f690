#pragma once

#include "ui/framework/ordinary_page.h"

// Asks whether the player wants to leave the game.
class UIQuitGamePage : public OrdinaryPage {
public:
    UIQuitGamePage() : OrdinaryPage("uiprefab/UIOutGame") {}
    void Awake(Ref<SceneObject> view) override;
};

// Shows the text of an error that nobody handled, for those who develop the game.
class UIShowException : public OrdinaryPage {
public:
    UIShowException() : OrdinaryPage("uiprefab/UIShowException", UIType::PopUp) {}
    void Awake(Ref<SceneObject> view) override;
    void Refresh() override;

private:
    Ref<Text> txt_ExceptionInfo;
};
