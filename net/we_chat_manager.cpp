/*
 * Sends requests to the phone by method name and sorts its answers, which come back later through
 * one handler, by operation name. Answers to a login or a friend code go on to the stored
 * callback, while the names of the device are put into the hub. A device session goes one step
 * further: it is passed to the game server, whose verdict is kept in the settings and can bring up
 * a feedback page. Requests and answers are matched by name alone, so the latest stored callback
 * gets the answer.
 */
#include "net/we_chat_manager.h"

#include "game/core/game_const.h"
#include "game/core/global_data_manager.h"
#include "game/core/i18n.h"
#include "net/client_messages.h"
#include "net/game_server.h"
#include "net/server_messages.h"
#include "net/ta_manager.h"
#include "platform/log.h"
#include "platform/native_layer.h"
#include "platform/settings.h"
#include "tables/common/TAEvent.h"
#include "ui/framework/page_mgr.h"
#include "ui/framework/prompt_text.h"

using namespace Game::ServerMessage;
using Game::GameConst;
using Game::GlobalData::ModelServer;

// False when the phone raised an error, which is logged in the given words.
static bool Call(const std::string& method, std::string_view error,
                 const std::vector<std::string>& arguments = {}) {
    // Only exceptions derived from std::exception are turned into false; the error text needs a
    // {0} for the reason.
    try {
        NativeLayer::Call(method, arguments);
        return true;
    } catch (const std::exception& reason) {
        Log::Error(Format(error, reason.what()));
        return false;
    }
}

void WeChatManager::OnCreate() {
    SingletonMono::OnCreate();
    // Every answer comes in through this handler, so the requests below get no reply until it is
    // connected.
    NativeLayer::Connect(this, [this](const std::string& operation, const std::string& text) {
        OnNativeAnswer(operation, text);
    });
}

// The callback is stored before the call and stays even when the call fails, unlike in
// GetRMBFriendCode.
void WeChatManager::SendWxLogin(OnText callback) {
    Log::Info("KDV SendWxLogin");
    cbWechatLogin = std::move(callback);
    Call("weChatAuth", "KDV 微信授权调用异常：{0}");
}

// Leaves cbWechatLogin as it is: the answer goes to the callback given last, or to nobody if there
// was none.
void WeChatManager::SendWxLogin() { Call("weChatAuth", "微信授权异常：{0}"); }

void WeChatManager::SetAppLog(const std::string& userID) {
    Call("setUserID_AppLog", "KDV setUserID_AppLog 异常 {0}", {userID});
}

void WeChatManager::AliyunGetSession() {
    Call("AliyunGetSession", "KDV AliyunGetSession 异常 {0}");
}

void WeChatManager::GetRMBFriendCode(OnText callback) {
    Log::Info("KDV GetRMBFriend");
    // After a failed call the earlier callback stays in place and the new one is dropped without
    // being told.
    if (Call("getRMBFriendCode", "KDV GetRMBFriend 异常 {0}"))
        OnGetRMBFriendCallBack = std::move(callback);
}

void WeChatManager::ShareWeb() {
    Call("shareWeb", "KDV ShareWeb 异常 {0}", {"", "ftittle", "fcontent"});
}

void WeChatManager::SharePIC() { Call("sharePic", "KDV SharePIC 异常 {0}", {Hub().UID()}); }

void WeChatManager::SharePICByPath(const std::string& path) {
    Call("sharePicByPath", "KDV SharePICByPath 异常 {0}", {Hub().UID(), path});
}

// The names are all different, so at most one branch runs, and an unknown operation is ignored
// without a log entry.
void WeChatManager::OnNativeAnswer(const std::string& operation, const std::string& text) {
    if (operation == "LoginCallBack") LoginCallBack(text);
    if (operation == "PictureLies")
        PromptText::CreatePromptTextPure(Format(Hub().i18n->GetL10N("share_saved"), text));
    if (operation == "OAIDCallBack") Hub().oaid = text;
    if (operation == "GetAndroidIDFACallBack") Hub().idfa = text;
    if (operation == "GetDeviceInfoCallBack") GetDeviceInfoCallBack(text);
    if (operation == "AliyunCallBack") AliyunCallBack(text);
    if (operation == "GetRMBFriendCallBack") GetRMBFriendCallBack(text);
}

void WeChatManager::LoginCallBack(const std::string& result) {
    // Only the number of fields is logged, not the answer itself: a code behind a "|" counts as
    // two, an error number alone as one.
    Log::Info(Format("KDV LoginCallBack, {0} fields", int(Split(result, '|').size())));
    if (cbWechatLogin) cbWechatLogin(result);
}

void WeChatManager::GetDeviceInfoCallBack(const std::string& info) {
    auto fields = Split(info, '|');
    Log::Info(Format("KDV GetDeviceInfoCallBack, {0} fields", int(fields.size())));
    // Makes the three reads below valid for an answer of any length. "a|b" leaves mac empty, and
    // fields after the third are cut off.
    fields.resize(3);
    Hub().androidid = fields[0];
    Hub().imei = fields[1];
    Hub().mac = fields[2];
}

void WeChatManager::GetRMBFriendCallBack(const std::string& code) {
    Log::Info(Format("KDV GetRMBFriendCallBack, {0} fields", int(Split(code, '|').size())));
    if (OnGetRMBFriendCallBack) OnGetRMBFriendCallBack(code);
}

void WeChatManager::AliyunCallBack(const std::string& session) {
    Log::Info(Format("KDV AliyunCallBack, {0} fields", int(Split(session, '|').size())));
    // The hub keeps the session for other code, while the server gets its own copy through the
    // queued C2S_SendAliyunSession.
    Hub().AliyunSession = session;
    Hub().modelServer->PushSend<ModelServer::ParamString>(&C2S_SendAliyunSession, {session});
}

void WeChatManager::C2S_SendAliyunSession(const ModelServer::ParamString& param) {
    // The full name is needed because inside the class the plain one finds this method, which
    // hides the message type.
    Game::ServerMessage::C2S_SendAliyunSession request;
    request.session = param.val;
    AskGameServer<S2C_SendAliyunSession>(
        std::move(request),
        [](int, const S2C_SendAliyunSession& reply) {
            Log::Info(Format("KDV OnSendAliyunSession_Success {0}", reply.code));
            // The verdict is stored whether or not the device is tagged, so a later "no_tag"
            // replaces an earlier tag. If the request fails, the old value stays.
            Settings::Set(GameConst::Aliyun, reply.deviceInfo);
            if (reply.deviceInfo != "no_tag") {
                Log::Error(Format("KDV the device is tagged {0}", reply.deviceInfo));
                PageMgr::ShowPage("UILogin_feedback_Bath",
                                  std::string("kx_login_err_vx_abnormal_info"));
            }
            TAManager::TADot(EventName(Config::Bath_TaEventNameEnumConfig::CheatingUser),
                             {{"deviceInfo", reply.deviceInfo}, {"UserID", Hub().UID()}});
        },
        [](int, const auto&) { Log::Error("KDV OnSendAliyunSession_Failure"); });
}
