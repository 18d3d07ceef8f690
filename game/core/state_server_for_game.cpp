/*
 * Logs the player in and puts the server's save in place before the game loads. While the state is
 * active, a Login_Test message leads to C2S_Login, whose answer arrives later in OnLogin_Success.
 * If that accepts the save, Install makes it the current one and a flag lets the state machine go
 * on to LoadOrgScene. An answer that is refused, or a failed request, leaves the flag as it was.
 */
#include "game/core/state_server_for_game.h"

#include "framework/messages.h"
#include "framework/sound_manager.h"
#include "game/bath/model_display.h"
#include "game/core/bath_player_data.h"
#include "game/core/fsm_game_load.h"
#include "game/core/game_messages.h"
#include "game/core/global_data_manager.h"
#include "net/client_messages.h"
#include "net/game_server.h"
#include "net/server_messages.h"
#include "platform/app.h"
#include "platform/log.h"
#include "platform/settings.h"
#include "ui/framework/page_mgr.h"

using namespace Game;
using namespace Game::ServerMessage;
using Game::GlobalData::GlobalDataManager;
using Game::MessageCenter::GameMessageDefine;
using Game::MessageCenter::SetDetailValueOfPlayerData;
using Skelmir::Common::Service;
using Tessel::MessageManager;

namespace {

GlobalDataManager& Hub() { return *GlobalDataManager::GetInstance(); }

template <class... Values>
void Trace(std::string_view format, const Values&... values) {
    Log::Error(Format(format, values...));
}

// Makes the server's save the one that counts.
void Install(const S2C_Login& result) {
    Settings::Set(GameConst::PNWeChat, result.uid);
    // The hub gets the save first, as the steps below work on this same object. The model display
    // is synchronised last, once the coin texts have been converted and the upgrades initialised.
    Hub().bathPlayerData = result.playerData;
    Hub().wc = result.wc;

    GlobalData::BathPlayerData& save = *result.playerData;
    auto* music = Tessel::MiniGame::SoundManager::GetInstance();
    music->InitBGM(GameConst::BGM, save.bGM, save.sound);
    music->PlayBGMusic();
    save.AllCoinStrToBigint();
    save.diamond.IntToStr();
    save.permanentBuff.Init();
    Hub().modelDisplay->SyncFromPlayerData(true);
}

}

void StateServerForGame::AddAllConvertCond() {
    // The state does not switch by itself: the machine asks this condition, and OnLogin_Success
    // sets the flag behind it.
    AddConvertCond(FSMGameLoad::LoadOrgScene, [this] { return isToStateLoadOrg; });
}

void StateServerForGame::Enter(int preStateName) {
    FSMState::Enter(preStateName);
    MessageManager::GetInstance()->Regist<&StateServerForGame::OnTestLogin>(
        GameMessageDefine::Login_Test, this);
    PageMgr::ShowPage("UILogin_Mode_Bath");
}

void StateServerForGame::Leave() {
    // Pairs with the registration in Enter, so that a test login is heard only while this state is
    // active.
    MessageManager::GetInstance()->UnRegist<&StateServerForGame::OnTestLogin>(
        GameMessageDefine::Login_Test, this);
    FSMState::Leave();
}

void StateServerForGame::OnTestLogin(Message& message) {
    // The cast is unchecked: whoever sends Login_Test must send a SetDetailValueOfPlayerData. The
    // number becomes the user ID in the hub before the request goes out.
    Hub().UID(std::to_string(static_cast<SetDetailValueOfPlayerData&>(message).detailVal));
    C2S_Login(TestAccount, "");
}

// Returns at once, and the answer comes through one of the two callbacks. The first holds this, so
// the state object has to live until then. A failure is only logged, after which another login can
// be sent.
void StateServerForGame::C2S_Login(int loginMode, const std::string& code) {
    Trace("KDV C2S_Login loginMode = {0}", loginMode);
    ServerMessage::C2S_Login request;
    request.app = {"Android", "ZRT_Android", App::version, loginMode};
    request.friendRMBCode = code;
    AskGameServer<S2C_Login>(
        std::move(request), [this](int, const S2C_Login& result) { OnLogin_Success(result); },
        [](int, const Service::ServiceError& e) {
            Trace("KDV OnServiceRequestFailure Login {0}, {1}, {2}", int(e.type), e.message,
                  e.code);
        });
}

void StateServerForGame::OnLogin_Success(const S2C_Login& result) {
    // The session is kept even if the answer is turned down below.
    Hub().gsSession = result.gsSession;
    // With an expired WeChat authorisation the login ends here: the old save stays and the login
    // pages stay open.
    if (!result.wc.result) return;
    // Must come before Install, which dereferences the save without a test.
    if (!IsUsable(result.playerData)) {
        Trace("KDV OnLogin_Success without a save that can be played");
        return;
    }
    PageMgr::ClosePage("UILogin_Account");
    Hub().shareUrl = result.shareUrl;
    Install(result);
    // Set last, so that the next state finds the save already installed.
    isToStateLoadOrg = true;
}
