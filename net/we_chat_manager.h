#pragma once

#include "framework/singleton.h"
#include "net/model_server.h"

#include <functional>
#include <string>
#include <vector>

struct WCUserInfo {
    std::string nickname;
    std::string headimgurl;
};

// The bridge to the phone's own services: WeChat, the names of the device, an invitation code, and
// a check of the device. Whom the game server does not trust cannot log in with WeChat any more.
class WeChatManager : public Tessel::Common::SingletonMono<WeChatManager> {
public:
    using OnText = std::function<void(const std::string& text)>;

    WCUserInfo user;

    void OnCreate() override;

    // The answer is a code behind a "|", or the number of an error alone.
    void SendWxLogin(OnText callback);
    void SendWxLogin();
    void SetAppLog(const std::string& userID);
    void AliyunGetSession();
    void GetRMBFriendCode(OnText callback);  // the code of the friend who invited the player, or ""

    void ShareWeb();
    void SharePIC();
    void SharePICByPath(const std::string& path);

private:
    // Answers of the phone, by name.
    void OnNativeAnswer(const std::string& operation, const std::string& text);
    void LoginCallBack(const std::string& result);
    void GetDeviceInfoCallBack(const std::string& info);
    void AliyunCallBack(const std::string& session);
    void GetRMBFriendCallBack(const std::string& code);

    static void C2S_SendAliyunSession(const Game::GlobalData::ModelServer::ParamString& param);

    // They stay, so that a late answer still reaches who asked last.
    OnText cbWechatLogin;
    OnText OnGetRMBFriendCallBack;
};
