#pragma once

#include "ui/framework/ui_page.h"

// What players may read before they log in, and what ends a login.
class LoginNoticePage : public UIPage {
protected:
    explicit LoginNoticePage(const std::string& path);
    void Awake(Ref<SceneObject> view) override;
};

// The user agreement or the privacy policy.
class LoginTextPage : public LoginNoticePage {
public:
    explicit LoginTextPage(const std::string& path) : LoginNoticePage(path) {}
    void Awake(Ref<SceneObject> view) override;
};

// The player may not go on. Shown with the key of the reason.
class UILogin_feedback_Bath : public LoginNoticePage {
public:
    UILogin_feedback_Bath() : LoginNoticePage("UIPrefab/Bath/UILogin_feedback_Bath") {}
    void Awake(Ref<SceneObject> view) override;
    void Refresh() override;

private:
    Ref<Text> txtinfo;
};

// The game is too old for the server. Shown with the link to the new one.
class UILogin_forced_update_Bath : public LoginNoticePage {
public:
    UILogin_forced_update_Bath() : LoginNoticePage("UIPrefab/Bath/UILogin_forced_update_Bath") {}
    void Awake(Ref<SceneObject> view) override;

private:
    void OnGoto();
};
