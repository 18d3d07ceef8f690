/*
 * Logs the player in and installs the save that the server sends. A login page sends one of three
 * messages; the WeChat ones first pass a check of the device and fetch a friend code, then all
 * meet in C2S_Login. The answer is checked for version, WeChat result and a usable save before
 * anything of the game is replaced, and then the machine goes on to load the scene. isLoggingIn
 * keeps a second login out meanwhile, and AskAgain clears it after a failure.
 */
#include "game/start/state_server_for_game.h"

#include "framework/messages.h"
#include "framework/sound_manager.h"
#include "game/bath/bath_buff_module_s.h"
#include "game/bath/model_display.h"
#include "game/core/bath_player_data.h"
#include "game/core/game_manager.h"
#include "game/core/game_messages.h"
#include "game/core/global_data_manager.h"
#include "game/core/loading_mgr.h"
#include "game/core/login_page.h"
#include "game/start/fsm_game_load.h"
#include "net/client_messages.h"
#include "net/game_server.h"
#include "net/pallwick_manager.h"
#include "net/publish_manager.h"
#include "net/server_messages.h"
#include "net/ta_manager.h"
#include "net/we_chat_manager.h"
#include "platform/app.h"
#include "platform/clock.h"
#include "platform/log.h"
#include "platform/settings.h"
#include "ui/framework/page_mgr.h"
#include "ui/framework/prompt_text.h"

#include <algorithm>
#include <array>
#include <charconv>

using namespace Game;
using namespace Game::ServerMessage;
using Game::MessageCenter::GameMessageDefine;
using Game::MessageCenter::SetDetailValueOfPlayerData;
using Skelmir::Common::Service;
using Tessel::MessageManager;

namespace {

template <class... Values>
void Trace(std::string_view format, const Values&... values) {
    Log::Info(Format(format, values...));
}

// IDs of players and devices stand in the log with their last four characters only.
std::string Masked(const std::string& id) {
    // "user98765" becomes "*8765"; an ID of up to four characters stays as it is.
    return id.size() > 4 ? "*" + id.substr(id.size() - 4) : id;
}

// Major, minor and patch of a version; what is missing counts as 0.
std::array<int, 3> Parts(std::string_view version) {
    // All parts start at 0, and from_chars leaves a part alone where it finds no digits. So "2.10"
    // gives 2, 10 and 0.
    std::array<int, 3> parts{};
    for (int& part : parts) {
        const std::size_t dot = std::min(version.find('.'), version.size());
        std::from_chars(version.data(), version.data() + dot, part);
        // Drops the part and its dot. After the last part there is no dot, and min keeps the cut
        // within the text, as remove_prefix requires.
        version.remove_prefix(std::min(dot + 1, version.size()));
    }
    return parts;
}

// Tells the services for statistics who logged in. It reads the player's state from the answer,
// because the hub still holds the old save at this point. A returning player is reported as a
// login, a new one is registered together with device and WeChat account.
void ReportToPublisher(const S2C_Login& result) {
    const int versionCode = PublishManager::GetInstance()->versionCode;
    auto& publisher = Pallwick::PallwickManager::Get();
    WeChatManager::GetInstance()->SetAppLog(result.pw.user_id);
    Trace("KDV PW_Login {0}", versionCode);
    publisher.PW_Login(result.pw.user_id, versionCode, Hub().idfa, Hub().oaid);
    // Asks for a session only while no tag is stored; LoginFromWechat reads the tag from this same
    // setting.
    if (Settings::Get(GameConst::Aliyun).empty() && LoadingMgr::Inst()->isAliyun) {
        Trace("KDV AliyunGetSession");
        WeChatManager::GetInstance()->AliyunGetSession();
    }
    if (!result.playerData->firstRunGame) {
        TAManager::TALogin();
        return;
    }
    Trace("KDV TARegist");
    TAManager::TARegist();
    Trace("KDV PW {0}, {1}, {2}", Masked(result.pw.user_id), Masked(result.pw.wcOpenid),
          versionCode);
    Trace("KDV PW_Device");
    publisher.PW_Device(Hub().mac, Hub().imei, Hub().androidid, result.pw.user_id, "", Hub().oaid,
                        versionCode, "", "");
    Trace("KDV PW_BindWechat");
    publisher.PW_BindWechat(result.pw.wcOpenid, "", "", "", result.wc.nickName);
}

// The page of a login by WeChat, which only such a login has.
WechatLoginPage* WechatPage() {
    return dynamic_cast<WechatLoginPage*>(PageMgr::GetPage("UILogin_Wechat"));
}

// Who comes in the evening hears a quieter tune.
std::string TuneOfTheHour() {
    const int hour = Clock::Date(Clock::LocalTicks()).hour;
    // The span crosses midnight, hence the "or": 18 to 23 and 0 to 5 count as evening, 6 to 17 do
    // not.
    return hour >= 18 || hour < 6 ? "music/evening" : GameConst::BGM;
}

// Makes the server's save the one that counts.
void Install(const S2C_Login& result) {
    Settings::Set(GameConst::PNWeChat, result.uid);
    // The hub gets the save before the steps below, as some of them may fetch it from there.
    Hub().bathPlayerData = result.playerData;
    Hub().wc = result.wc;
    if (!result.wc.headImgUrl.empty()) Trace("OnLogin_Success {0}", result.wc.headImgUrl);

    // This is the same object that the hub now holds, so what is converted below holds for the
    // whole game.
    GlobalData::BathPlayerData& save = *result.playerData;
    auto* music = Tessel::MiniGame::SoundManager::GetInstance();
    music->InitBGM(TuneOfTheHour(), save.bGM, save.sound);
    music->PlayBGMusic();
    // The amounts arrive in the form in which they are sent and must be converted before the game
    // counts with them.
    save.AllCoinStrToBigint();
    save.diamond.IntToStr();
    save.permanentBuff.Init();
    // The server's buffs have to be taken over first; the second call turns them into what the
    // game works with.
    BathBuffModule_S::BathBuffData_S2C(save.buffData_S);
    BathBuffModule_S::BathBuffDataToLogic();
    Hub().modelDisplay->SyncFromPlayerData(true);
    TAManager::TAUserSet();
}

}

// The handlers are registered before a page is shown, so no login that the page sends can get
// lost. PublishManager comes first, because version and channel are read from it later.
void StateServerForGame::Enter(int preStateName) {
    FSMState::Enter(preStateName);
    PublishManager::GetInstance()->Init();
    auto* bus = MessageManager::GetInstance();
    bus->Regist<&StateServerForGame::OnTestLogin>(GameMessageDefine::Login_Test, this);
    bus->Regist<&StateServerForGame::OnLoginFromWechat>(GameMessageDefine::Login_FromWechat, this);
    bus->Regist<&StateServerForGame::OnLoginFromWechatCache>(
        GameMessageDefine::Login_FromWechatCache, this);
    if (App::isEditor || LoadingMgr::Inst()->isSelectLogin)
        PageMgr::ShowPage("UILogin_Mode_Bath");
    else
        PageMgr::ShowPage("UILogin_Wechat", true);  // at the outer server
}

// Takes back the three registrations of Enter, so a login message that comes after this state has
// no effect here.
void StateServerForGame::Leave() {
    auto* bus = MessageManager::GetInstance();
    bus->UnRegist<&StateServerForGame::OnTestLogin>(GameMessageDefine::Login_Test, this);
    bus->UnRegist<&StateServerForGame::OnLoginFromWechat>(GameMessageDefine::Login_FromWechat,
                                                          this);
    bus->UnRegist<&StateServerForGame::OnLoginFromWechatCache>(
        GameMessageDefine::Login_FromWechatCache, this);
    FSMState::Leave();
}

void StateServerForGame::OnTestLogin(SetDetailValueOfPlayerData& message) {
    // Checked before the ID is set, so that another tap does not change the ID under a request
    // that is on its way.
    if (isLoggingIn) return;
    Hub().UID(std::to_string(message.detailVal));
    C2S_Login(TestAccount, "");
}

void StateServerForGame::OnLoginFromWechat(Tessel::MessageString& message) {
    LoginFromWechat(message, Wechat, "KDV 微信登录检测异常[{0}]");
}

void StateServerForGame::OnLoginFromWechatCache(Tessel::MessageString& message) {
    LoginFromWechat(message, WechatCache, "KDV 微信缓存登录检测异常[{0}]");
}

// A device that the server holds for dangerous may not log in.
void StateServerForGame::LoginFromWechat(Tessel::MessageString& message, LoginMode loginMode,
                                         const char* refusal) {
    if (isLoggingIn) return;
    Hub().UID(message.str);
    const std::string tag = Settings::Get(GameConst::Aliyun);
    // No tag, or "no_tag", lets the player in; any other one ends the attempt before a request is
    // made.
    if (!tag.empty() && tag != "no_tag") {
        Log::Error(Format(refusal, tag));
        PageMgr::ShowPage("UILogin_feedback_Bath", std::string("kx_login_err_vx_abnormal_info"));
        return;
    }
    Trace("KDV GetRMBFriendCode ");
    // The code comes through a callback, and the login request waits for it. The callback holds
    // this state and the mode, since both are needed after this method has returned.
    WeChatManager::GetInstance()->GetRMBFriendCode(
        [this, loginMode](const std::string& code) { C2S_Login(loginMode, code); });
}

void StateServerForGame::C2S_Login(int loginMode, const std::string& code) {
    // Checked again, because isLoggingIn is still false while the friend code is fetched. If two
    // taps both asked for a code, the first to come back logs in and the other is dropped.
    if (isLoggingIn) return;
    isLoggingIn = true;
    if (WechatLoginPage* page = WechatPage()) page->WaitForAnswer();
    Trace("KDV C2S_Login loginMode = {0}", loginMode);
    ServerMessage::C2S_Login request;
    request.app = {"Android", PublishManager::GetInstance()->ChannelName(), App::version,
                   loginMode};
    request.friendRMBCode = code;
    AskGameServer<S2C_Login>(
        std::move(request), [this](int, const S2C_Login& result) { OnLogin_Success(result); },
        [this](int, const Service::ServiceError& e) {
            Log::Error(Format("KDV OnServiceRequestFailure Login {0}, {1}, {2}", int(e.type),
                              e.message, e.code));
            // A network error means that no answer came, any other that the login was turned down;
            // the player reads a different line for each.
            AskAgain(e.type == Service::ServiceError::Type::NetError ? "login_unanswered"
                                                                     : "login_failed");
        });
}

// Undoes what C2S_Login set up: the lock is opened, and a WeChat page that was waiting offers the
// login again.
void StateServerForGame::AskAgain(const char* reason) {
    isLoggingIn = false;
    PromptText::CreatePromptText(reason);
    if (WechatLoginPage* page = WechatPage()) page->ShowLoginInfo();
}

void StateServerForGame::OnLogin_Success(const S2C_Login& result) {
    Trace("KDV OnLogin_Success Login sv=[{0}], url=[{1}]", result.upgrateVersion,
          result.upgrateUrl);
    // Only a login by WeChat has that page.
    UIPage* wechatPage = PageMgr::GetPage("UILogin_Wechat");
    // Stored before the checks, so the session of the latest answer is kept even if this login
    // goes no further.
    Hub().gsSession = result.gsSession;
    // An outdated program stops here with the game paused, and the save is not installed. A test
    // login has no WeChat page and is not held up.
    if (wechatPage && IsVersionLess(result.upgrateVersion)) {
        GameManager::GetInstance()->Pause(true);
        PageMgr::ShowPage("UILogin_forced_update_Bath", result.upgrateUrl);
        isLoggingIn = false;
        return;
    }
    if (!result.wc.result) {
        AskAgain("kx_login_err_vx_expire_info");
        return;
    }
    // The save is used without further checks from here on, so a bad one has to be turned away
    // before the login pages close.
    if (!IsUsable(result.playerData)) {
        Log::Error("KDV OnLogin_Success without a save that can be played");
        AskAgain("login_save_damaged");
        return;
    }
    PageMgr::ClosePage("UILogin_Wechat");
    PageMgr::ClosePage("UILogin_Account");
    Hub().shareUrl = result.shareUrl;
    // The page was closed above, so the pointer serves only as a sign that this was a WeChat login
    // and must not be followed.
    if (wechatPage) {
        // The server's ID replaces the one that the page sent.
        Hub().UID(result.uid);
        Hub().nickName = result.wc.nickName;
        ReportToPublisher(result);
    }
    Install(result);
    // isLoggingIn stays true on this path, so a late login message cannot replace the save during
    // play.
    GoOnTo(FSMGameLoad::LoadOrgScene);
}

// Compares number by number, major first: 1.9.0 is less than 1.10.0, though as text it would be
// greater. Equal versions are not less, and an empty text from the server asks for no update.
bool StateServerForGame::IsVersionLess(const std::string& upgradeVersion) {
    return !upgradeVersion.empty() &&
           Parts(PublishManager::GetInstance()->version) < Parts(upgradeVersion);
}
