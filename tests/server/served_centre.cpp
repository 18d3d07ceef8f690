#include "tests/server/served_centre.h"

#include "game/bath/model_display.h"
#include "game/core/first_scene.h"
#include "game/core/game_messages.h"
#include "game/core/global_data_manager.h"
#include "net/client_messages.h"
#include "net/server_messages.h"
#include "net/service_request.h"
#include "net/zrt_helper_manager.h"
#include "platform/clock.h"
#include "platform/json.h"
#include "server/front.h"
#include "ui/framework/page_mgr.h"

#include <gtest/gtest.h>

using namespace Game;
using Game::GlobalData::GlobalDataManager;

static constexpr int user = 100000;

static GlobalDataManager& Hub() { return *GlobalDataManager::GetInstance(); }

struct BareMainScreen : UIPage {
    BareMainScreen()
        : UIPage(UIType::Fixed, UIMode::DoNothing, UICollider::None, UITickedMode::Update) {}
};

// The server finds the account in its file.
static std::string KeepAccount(const ServedCentre::Furnish& furnish) {
    std::string file = testing::TempDir() + "accounts_" + std::to_string(getpid());
    Server::Account account;
    account.Create(10);
    if (furnish) furnish(account);
    TextStore(file).Set(std::to_string(user), ToJson(account));
    return file;
}

ServedCentre::ServedCentre(const Furnish& furnish) {
    Clock::Step(start);
    server = std::make_shared<Server::LocalServer>(KeepAccount(furnish));
    Server::ServeInside(server, address);
    PageMgr::Register<BareMainScreen>("UIMain_Bath");
    CreateFirstScene({});
    Play(0.2f);
    MessageCenter::SetDetailValueOfPlayerData::Send(MessageCenter::GameMessageDefine::Login_Test,
                                                    user, 0, 0);
    while (!PageMgr::GetPage("UIMain_Bath")) Play(0.05f);
}

void ServedCentre::Play(float seconds, float frame) {
    for (int frames = int(seconds / frame + 0.5f); frames > 0; --frames) Scenes::Frame(frame);
}

void ServedCentre::Refresh() {
    bool isDone = false;
    ZRTHelperManager::GetInstance()->C2S_GetPlayerData([&] { isDone = true; });
    for (int i = 0; i < 400 && !isDone; ++i) Play(0.05f);
    EXPECT_TRUE(isDone) << "the server does not answer";
}

std::string ServedCentre::Coins() { return Hub().bathPlayerData->GetCoin().GetStr(); }

std::string ServedCentre::ShownCoins() { return Hub().modelDisplay->GetCoin().GetStr(); }

std::string ServedCentre::ServerCoins() const {
    ServerMessage::C2S_GetPlayerData request;
    request.uid = Hub().UID();
    request.gsSession = Hub().gsSession;
    request.batchID = -1;
    Skelmir::Common::Service::Response<ServerMessage::S2C_GetPlayerData> reply;
    FromJson(server->Answer("/Tallowmere/option.do", ToJson(request)), reply);
    return reply.result.playerData->GetCoin().GetStr();
}
