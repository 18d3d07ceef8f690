#pragma once

#include "ui/framework/ui_page.h"

// Asks whether the player wants to leave the game.
class UIQuitGamePage : public UIPage {
public:
    UIQuitGamePage();
    void Awake(Ref<SceneObject> view) override;
};

// Shows the text of an error that nobody handled, for those who develop the game.
class UIShowException : public UIPage {
public:
    UIShowException();
    void Awake(Ref<SceneObject> view) override;
    void Refresh() override;

private:
    Ref<Text> txt_ExceptionInfo;
};
