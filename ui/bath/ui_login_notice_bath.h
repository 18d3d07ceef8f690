#pragma once

#include "ui/framework/ordinary_page.h"

// The user agreement or the privacy policy, which players may read before they log in.
class LoginTextPage : public OrdinaryPage {
public:
    explicit LoginTextPage(const std::string& path) : OrdinaryPage(path, UIType::PopUp) {}
    void Awake(Ref<SceneObject> view) override;
};

// The player may not go on. Shown with the key of the reason.
class UILogin_feedback_Bath : public OrdinaryPage {
public:
    UILogin_feedback_Bath() : OrdinaryPage("UIPrefab/Bath/UILogin_feedback_Bath", UIType::PopUp) {}
    void Awake(Ref<SceneObject> view) override;
    void Refresh() override;
};

// The game is too old for the server. Shown with the link to the new one.
class UILogin_forced_update_Bath : public OrdinaryPage {
public:
    UILogin_forced_update_Bath()
        : OrdinaryPage("UIPrefab/Bath/UILogin_forced_update_Bath", UIType::PopUp) {}
    void Awake(Ref<SceneObject> view) override;

private:
    void OnGoto();
};
