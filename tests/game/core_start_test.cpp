#include "game/bath/model_commond.h"
#include "game/core/bath_player_data.h"
#include "game/core/first_scene.h"
#include "game/core/game_messages.h"
#include "game/core/game_modules.h"
#include "game/core/global_data_manager.h"
#include "game/core/ui_loading.h"
#include "game/core/zoo_game_loader.h"
#include "net/server_messages.h"
#include "net/service_request.h"
#include "platform/assets.h"
#include "platform/http.h"
#include "platform/json.h"
#include "platform/settings.h"
#include "tests/game/listener.h"
#include "ui/framework/page_mgr.h"

#include <gtest/gtest.h>
#include <sstream>

using namespace Game;
using namespace Game::GlobalData;
using namespace Game::ServerMessage;
using Game::MessageCenter::GameMessageDefine;

namespace {

GlobalDataManager& Hub() { return *GlobalDataManager::GetInstance(); }

// The main screen, as far as the start needs it.
struct Screen : UIPage {
    Screen() : UIPage(UIType::Fixed, UIMode::DoNothing, UICollider::None, UITickedMode::Update) {}
};

// The game server: knows one player.
struct Server {
    S2C_Login answer;
    std::string lastRequest;

    Server() {
        answer.uid = "u100000";
        answer.wc.result = true;
        answer.playerData = std::make_shared<BathPlayerData>();
        answer.playerData->SetDefault();
        answer.playerData->SetCoin(777);
        Http::Serve(GameConst::gameServerURL, [this](const std::string&, const std::string& body) {
            lastRequest = body;
            Skelmir::Common::Service::Response<S2C_Login> response;
            response.result = answer;
            return HttpAnswer{ToJson(response), ""};
        });
    }
};

void Frames(int count) {
    for (int i = 0; i < count; ++i) Scenes::Frame(0.017f);
}

// Runs frames until something holds.
template <class Condition>
int FramesUntil(const Condition& holds) {
    int frames = 0;
    for (; !holds() && frames < 600; ++frames) Frames(1);
    return frames;
}

bool IsShown(const char* page) {
    UIPage* found = PageMgr::GetPage(page);
    return found && found->isActive();
}

std::string IDs(const Listener& listener) {
    std::istringstream lines(listener.seen);
    std::string ids, line;
    while (std::getline(lines, line)) ids += line.substr(0, line.find(' ') + 1);
    return ids;
}

void LogIn() {
    MessageCenter::SetDetailValueOfPlayerData::Send(GameMessageDefine::Login_Test, 100000, 0, 0);
}

TEST(CoreStart, LogsInLoadsTheSceneAndMovesOnToTheNext) {
    Listener listener({10017, 10092, 10213, 10214, 10215, 10226, 10242});
    Server server;
    PageMgr::Register<Screen>("UIMain_Bath");
    CreateFirstScene({});
    Frames(3);
    EXPECT_TRUE(IsShown("UILoading"));
    EXPECT_TRUE(Hub().isLoadingScene);
    EXPECT_EQ(Hub().bathPlayerData->GetCoin().GetBigInt(), 20000) << "the local save";

    LogIn();
    FramesUntil([] { return !Hub().isLoadingScene; });
    EXPECT_NE(server.lastRequest.find(R"("opType":"Login","uid":"100000")"), std::string::npos);
    EXPECT_EQ(Hub().bathPlayerData->GetCoin().GetBigInt(), 777) << "the server's save";
    EXPECT_EQ(Settings::Get("PNWeChat"), "u100000");
    EXPECT_EQ(static_cast<UILoading*>(PageMgr::GetPage("UILoading"))->sliderValue, 1);

    EXPECT_EQ(FramesUntil([] { return IsShown("UIMain_Bath"); }), 6) << "100 ms";
    EXPECT_FALSE(IsShown("UILoading"));
    EXPECT_EQ(IDs(listener), "10092 10242 10017 10213 10226 ");
    EXPECT_TRUE(Hub().isLoadedModule);
    EXPECT_EQ(SceneFiles::Running(), "scenes01");

    std::vector<std::weak_ptr<GameModule>> old;
    for (const auto& module : GameModuleManager::GetInstance()->gameModules) old.push_back(module);
    const std::size_t moduleCount = old.size();
    Frames(60);
    listener.seen.clear();

    Hub().bathPlayerData->AddBathStageData(1);
    Hub().bathPlayerData->SetStageFromSceneID(1, 0);
    ZooGameLoader::GetInstance()->ChangeScene(1, true);
    FramesUntil([] { return !IsShown("UILoading"); });
    EXPECT_EQ(IDs(listener), "10214 10017 10213 10226 ");
    EXPECT_EQ(SceneFiles::Running(), "scenes02");
    EXPECT_EQ(Hub().bathPlayerData->GetBathStageData(0), nullptr) << "lower scenes are history";
    const auto& modules = GameModuleManager::GetInstance()->gameModules;
    ASSERT_EQ(modules.size(), moduleCount);
    for (std::size_t i = 0; i < modules.size(); ++i) {
        EXPECT_EQ(modules[i]->orderID, int(moduleCount + i));
        EXPECT_TRUE(modules[i]->IsRunning());
        EXPECT_TRUE(old[i].expired()) << i;
    }
}

}
