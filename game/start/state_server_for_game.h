#pragma once

#include "framework/fsm_machine.h"
#include "game/core/game_messages.h"

#include <string>

namespace Game::ServerMessage {
struct S2C_Login;
}

// Logs the player in, once in a run. The login pages say as whom; the game server's answer brings
// the save that counts from then on. Whatever fails is told in a line, and the player may try
// again.
class StateServerForGame : public Tessel::FSMState {
public:
    using FSMState::FSMState;
    void Enter(int preStateName) override;
    void Leave() override;
    void Tick(int) override {}

    // Whether this program is older than the version that the server names.
    static bool IsVersionLess(const std::string& upgradeVersion);

private:
    enum LoginMode : int { TestAccount = 0, Wechat = 1, WechatCache = 2 };

    void OnTestLogin(Game::MessageCenter::SetDetailValueOfPlayerData& message);
    void OnLoginFromWechat(Tessel::MessageString& message);
    void OnLoginFromWechatCache(Tessel::MessageString& message);
    void LoginFromWechat(Tessel::MessageString& message, LoginMode loginMode, const char* refusal);
    void C2S_Login(int loginMode, const std::string& code);
    void OnLogin_Success(const Game::ServerMessage::S2C_Login& result);
    void AskAgain(const char* reason);

    // From the request on, for good once it led in: the server knows only the session of its last
    // answer, and a second save would replace the one that is played.
    bool isLoggingIn = false;
};
