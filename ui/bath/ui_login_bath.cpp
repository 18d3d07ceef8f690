/*
 * Lets a player log in with the number of a test account or through WeChat, and sends the choice
 * on as a message. LoginPage holds the steps that the pages share; the pages bind their buttons in
 * Awake and choose the server in Active or on a click. The server has to be chosen before a login
 * is sent. WeChat is asked only when no player is remembered from last time or when a button is
 * pressed.
 */
#include "ui/bath/ui_login_bath.h"

#include "framework/messages.h"
#include "game/core/game_messages.h"
#include "game/core/global_data_manager.h"
#include "net/we_chat_manager.h"
#include "platform/settings.h"
#include "ui/framework/page_mgr.h"
#include "ui/framework/prompt_text.h"

#include <algorithm>
#include <charconv>

using Game::GameConst;
using ID = Game::MessageCenter::GameMessageDefine;

// One key for all pages with an account field, so a number typed on one of them appears on the
// others too.
static constexpr char prefsName[] = "BathTestLogin";
static constexpr char defaultAccount[] = "100000";

void LoginPage::ChooseServer(bool isOuter) {
    GameConst::gameServerURL =
        isOuter ? GameConst::gameServerURL_outer : GameConst::gameServerURL_inner;
}

void LoginPage::BindAccount() { inpt = RegistCompent<InputField>("info_group/InputField"); }

void LoginPage::ShowAccount() {
    // An empty setting is replaced for good, not just on the screen.
    if (Settings::Get(prefsName).empty()) Settings::Set(prefsName, defaultAccount);
    inpt->SetContent(Settings::Get(prefsName));
}

void LoginPage::LoginWithAccount() {
    const std::string& account = inpt->Content();
    // Stored before the check, so text that is no number is remembered as well.
    Settings::Set(prefsName, account);
    int number = 0;
    const char* end = account.data() + account.size();
    // The whole text must be one number that fits an int. Something like "12a", an empty field or
    // a number too large sends nothing.
    if (std::from_chars(account.data(), end, number) != std::from_chars_result{end, {}}) return;
    Game::MessageCenter::SetDetailValueOfPlayerData::Send(ID::Login_Test, number, 0, 0);
}

// Needs loginInfoGo, so a page that calls this has to bind it in its Awake.
void LoginPage::LoginFromWechatCache() {
    const std::string player = Settings::Get(GameConst::PNWeChat);
    loginInfoGo->SetActive(player.empty());
    if (player.empty()) return;
    // Set before the message goes out, so that whoever handles it already finds the player.
    Hub().UID(player);
    Tessel::MessageString::Send(ID::Login_FromWechatCache, player);
}

// The answer is "1|code", or the number of an error.
void LoginPage::AskWechat(OnWechat then) {
    // The callback owns its copy of then, as the answer may come after this function has returned.
    // "1|abc" hands over true and "abc"; an answer without a bar hands over false and the whole
    // text; one with two bars counts as refused.
    WeChatManager::GetInstance()->SendWxLogin([then = std::move(then)](const std::string& answer) {
        const std::size_t bar = answer.find('|');
        const bool isAllowed = std::count(answer.begin(), answer.end(), '|') == 1;
        then(isAllowed, isAllowed ? answer.substr(bar + 1) : answer.substr(0, bar));
    });
}

void UILogin_Mode_Bath::Awake(Ref<SceneObject> view) {
    OrdinaryPage::Awake(view);
    isLoginOuter = RegistCompent<Toggle>("Toggle");
    // The public server is meant unless the switch is turned off.
    isLoginOuter->Set(true);
    RegistBtnAndClick("Button_Account", [this] { Choose(0, "UILogin_Account"); });
    RegistBtnAndClick("Button_Wechat", [this] { Choose(1, "UILogin_Wechat"); });
}

void UILogin_Mode_Bath::Choose(int loginMode, const char* page) {
    // The choice goes two ways: into the hub for the rest of the game, and as m_data to the next
    // page, which picks the server by it.
    Hub().loginMode = loginMode;
    Hub().isLoginOuter = isLoginOuter->IsOn();
    PageMgr::ClosePage(this);
    PageMgr::ShowPage(page, isLoginOuter->IsOn());
}

void UILogin_Account::Awake(Ref<SceneObject> view) {
    OrdinaryPage::Awake(view);
    BindAccount();
    RegistBtnAndClick("info_group/login", [this] { LoginWithAccount(); });
    RegistBtnAndClick("else/yonghuxieyi", [] { PageMgr::ShowPage("UILogin_User_Agreement"); });
    RegistBtnAndClick("else/yinsixieyi", [] { PageMgr::ShowPage("UILogin_Privacy_Policy"); });
}

void UILogin_Account::Active() {
    LoginPage::Active();
    // The page must be shown with a bool; any_cast throws on anything else.
    ChooseServer(std::any_cast<bool>(m_data));
    ShowAccount();
}

void UILogin_Wechat::Awake(Ref<SceneObject> view) {
    OrdinaryPage::Awake(view);
    loginInfoGo = RegistObject("info_group");
    btnLogin = RegistBtnAndClick("info_group/login_wechat", [this] { OnLogin(); });
}

void UILogin_Wechat::Active() {
    LoginPage::Active();
    // Has to precede the next call, which may send a login at once.
    ChooseServer(std::any_cast<bool>(m_data));
    LoginFromWechatCache();
}

// Undoes both ways in which the page waits: the group hidden for a remembered player, and the
// button switched off by WaitForAnswer.
void UILogin_Wechat::ShowLoginInfo() {
    loginInfoGo->SetActive(true);
    btnLogin->interactable = true;
}

void UILogin_Wechat::OnLogin() {
    // Captures nothing of the page, so the answer may come when it is already closed.
    AskWechat([](bool isAllowed, const std::string& text) {
        if (isAllowed)
            Tessel::MessageString::Send(ID::Login_FromWechat, text);
        else if (text == GameConst::ERR_USER_CANCEL)
            PromptText::CreatePromptText("kx_login_err_user_cancel_info");
        else if (text == GameConst::ERR_AUTH_DENIED)
            PromptText::CreatePromptText("kx_login_err_auth_denied_info");
        else if (text == GameConst::ERR_UNKOWN)
            PromptText::CreatePromptText("kx_login_err_unkown_info");
    });
}

void UILogin_Test_Bath::Awake(Ref<SceneObject> view) {
    OrdinaryPage::Awake(view);
    BindAccount();
    loginInfoGo = RegistObject("info_group");
    RegistBtnAndClick("info_group/login_inner", [this] { OnLogin(false); });
    RegistBtnAndClick("info_group/login_outer", [this] { OnLogin(true); });
    btnWechat1 =
        RegistBtnAndClick("info_group/login_wechat_inner", [this] { OnLoginWechat(false); });
    btnWechat2 =
        RegistBtnAndClick("info_group/login_wechat_outer", [this] { OnLoginWechat(true); });
}

void UILogin_Test_Bath::Active() {
    LoginPage::Active();
    ShowAccount();
    // No server is chosen before this: a remembered player logs in with the address that is
    // already set.
    LoginFromWechatCache();
}

void UILogin_Test_Bath::OnLogin(bool isOuter) {
    ChooseServer(isOuter);
    LoginWithAccount();
}

void UILogin_Test_Bath::OnLoginWechat(bool isOuter) {
    // Both buttons stay off until the answer, so that only one request is under way. A refusal
    // switches them on again; after a success they stay off.
    LetWechat(false);
    AskWechat([=, this](bool isAllowed, const std::string& text) {
        if (isAllowed) {
            // Only now, so a refused login leaves the server as it was.
            ChooseServer(isOuter);
            Tessel::MessageString::Send(ID::Login_FromWechat, text);
            return;
        }
        if (text == GameConst::ERR_USER_CANCEL || text == GameConst::ERR_AUTH_DENIED ||
            text == GameConst::ERR_UNKOWN)
            PromptText::CreatePromptTextPure(text);
        LetWechat(true);
    });
}

void UILogin_Test_Bath::LetWechat(bool canPress) {
    btnWechat1->interactable = canPress;
    btnWechat2->interactable = canPress;
}
