#pragma once

#include "game/core/login_page.h"
#include "ui/framework/ordinary_page.h"

// What the pages share on which players log in: with the number of a test account, or with WeChat.
// They only tell the login what the player chose.
class LoginPage : public OrdinaryPage {
protected:
    explicit LoginPage(const char* path) : OrdinaryPage(path, UIType::PopUp) {}

    static void ChooseServer(bool isOuter);

    void BindAccount();
    void ShowAccount();  // the last one
    void LoginWithAccount();

    // Logs in by itself as the player of the last time; without one, shows the buttons for it.
    void LoginFromWechatCache();
    // Hands over the player's code, or the number of an error.
    using OnWechat = std::function<void(bool isAllowed, const std::string& text)>;
    static void AskWechat(OnWechat then);

    Ref<SceneObject> loginInfoGo;

private:
    Ref<InputField> inpt;
};

// Chooses between test accounts and WeChat, and between the public server and that of the
// developers. Only these see it.
class UILogin_Mode_Bath : public LoginPage {
public:
    UILogin_Mode_Bath() : LoginPage("UIPrefab/Bath/UILogin_Mode_Bath") {}
    void Awake(Ref<SceneObject> view) override;

private:
    void Choose(int loginMode, const char* page);

    Ref<Toggle> isLoginOuter;
};

// Shown with whether the public server is meant.
class UILogin_Account : public LoginPage {
public:
    UILogin_Account() : LoginPage("UIPrefab/Bath/UILogin_Bath_Account") {}
    void Awake(Ref<SceneObject> view) override;
    void Active() override;
};

// What a new player sees first. Shown with whether the public server is meant.
class UILogin_Wechat : public LoginPage, public WechatLoginPage {
public:
    UILogin_Wechat() : LoginPage("UIPrefab/Bath/UILogin_Bath_Wechat") {}
    void Awake(Ref<SceneObject> view) override;
    void Active() override;
    void ShowLoginInfo() override;
    void WaitForAnswer() override { btnLogin->interactable = false; }

private:
    void OnLogin();

    Ref<Button> btnLogin;
};

// All ways to log in side by side, for developers.
class UILogin_Test_Bath : public LoginPage {
public:
    UILogin_Test_Bath() : LoginPage("UIPrefab/Bath/UILogin_Bath") {}
    void Awake(Ref<SceneObject> view) override;
    void Active() override;

private:
    void OnLogin(bool isOuter);
    void OnLoginWechat(bool isOuter);
    void LetWechat(bool canPress);

    Ref<Button> btnWechat1;
    Ref<Button> btnWechat2;
};
