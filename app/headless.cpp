/*
 * Plays the bath centre for a set span of game time without a window, then prints counts, amounts
 * and a hash of the save. PlayHeadless hands crossroad and zoo runs on; otherwise it sets clock
 * and dice, connects to a game server, logs in through Begin and leaves the timed part to Play.
 * DayBook counts from the message bus meanwhile. Waits are loops over Frame, so they cost game
 * time.
 */
#include "app/headless.h"

#include "app/headless_run.h"
#include "app/options.h"
#include "framework/message_manager.h"
#include "game/bath/bath_scene_tags.h"
#include "game/bath/full_stage.h"
#include "game/bath/invariants.h"
#include "game/bath/model_commond.h"
#include "game/core/bath_player_data.h"
#include "game/core/game_messages.h"
#include "game/core/global_data_manager.h"
#include "game/start/first_scene.h"
#include "net/client_messages.h"
#include "net/game_server.h"
#include "net/server_messages.h"
#include "net/service_accounts.h"
#include "platform/clock.h"
#include "platform/draw/painter.h"
#include "platform/http.h"
#include "platform/json.h"
#include "platform/log.h"
#include "platform/random.h"
#include "platform/text.h"
#include "server/front.h"
#include "ui/bath/pages.h"
#include "ui/framework/page_mgr.h"
#include "ui/zoo/pages.h"

#include <chrono>
#include <iostream>
#include <map>

using namespace Game;
using Game::GlobalData::GlobalDataManager;
using Game::MessageCenter::GameMessageDefine;

namespace {

constexpr int TutorialDone = 10;  // stage of the tutorial
constexpr int TestAccount = 100000;

constexpr char Address[] = "http://127.0.0.1:8086";

void Frame(float seconds) {
    Scenes::Frame(seconds);
    Http::Await();
}

// Logs in with a test account and waits until the bath centre runs.
bool Begin(float frame) {
    Frame(frame);
    Frame(frame);
    MessageCenter::SetDetailValueOfPlayerData::Send(MessageCenter::GameMessageDefine::Login_Test,
                                                    TestAccount, 0, 0);
    auto& hub = *GlobalDataManager::GetInstance();
    // Gives up after 10,000 frames, 160 seconds of game time at the default 16 ms; PlayHeadless
    // then returns 1.
    for (int frames = 0; frames < 10'000 && !hub.isLoadedModule; ++frames) Frame(frame);
    return hub.isLoadedModule;
}

// Gives a new player the bath centre that the options name.
void Furnish(const Options& options, Server::Account& account) {
    GlobalData::BathPlayerData& save = *account.player;
    if (options.scene != save.sceneID) {
        // SetStageFromSceneID still needs the scene that the save had before, so sceneID is
        // overwritten last.
        save.AddBathStageData(options.scene);
        save.SetStageFromSceneID(options.scene, save.sceneID);
        save.sceneID = options.scene;
    }
    if (options.builtAll) GlobalData::BuildFullStage(save);
}

// A server that is late by some seconds, and sometimes refuses or cannot be reached.
void ServeBadly(std::shared_ptr<Server::LocalServer> server, std::shared_ptr<Troubles> troubles) {
    auto answer = [server, troubles](const std::string& path, const std::string& body) {
        // One request in 20 fails here, and one in 20 of the rest reaches the server with an empty
        // body: 5 % and 4.75 %, which leaves 90.25 % to go the plain way.
        if (troubles->Happen(20)) return HttpAnswer{"", "the server cannot be reached"};
        if (troubles->Happen(20)) return HttpAnswer{server->Answer(path, ""), ""};
        return HttpAnswer{server->Answer(path, body), ""};
    };
    // The delay, 0 to 8, is drawn once for each call of ServeBadly, not for each request.
    Http::Serve(Address, answer, float(troubles->From(0, 8)));
}

// Counts what bathers do.
class DayBook : public Tessel::MessageReceiver {
public:
    int arrived = 0;
    int paid = 0;
    std::map<int, int> served;  // by building

    // The bus gets the address of this object, so it must stay in its place while messages come.
    DayBook() {
        auto* bus = Tessel::MessageManager::GetInstance();
        bus->Regist<&DayBook::OnArrived>(GameMessageDefine::BatherApplyBathHouseHold, this);
        bus->Regist<&DayBook::OnServed>(GameMessageDefine::BatherApplyFinishServiceReply, this);
        bus->Regist<&DayBook::OnPaid>(GameMessageDefine::BatherApplyFinishCheckOutReply, this);
    }

private:
    using Message = Tessel::MessageCenter::Message;
    void OnArrived(Message&) { ++arrived; }
    void OnServed(Message& message) {
        // The cast is unchecked and relies on this id being sent as a BathService. A building gets
        // its entry with its first bather, so one that served nobody is not printed.
        ++served[static_cast<MessageCenter::BathService&>(message).buildingID];
    }
    void OnPaid(Message&) { ++paid; }
};

// Taps a building and waits until its page stands still.
void Tap(int building, float frame) {
    Ref<SceneObject> tagged = BathSceneClickTagManager::GetInstance()->GetTagTrans(building);
    if (!tagged) Fail("there is no building {0} here", building);
    const BathSceneClickTag& tag = *tagged->GetComponent<BathSceneClickTag>();
    MessageCenter::BathSceneClicked::Send(tag.clickedType, tag.building);
    const double end = Clock::GameSeconds() + 3;
    while (Clock::GameSeconds() < end) Frame(frame);
}

// A picture shows the centre, not the news that came up meanwhile.
void CloseNews(float frame) {
    constexpr int most = 20;  // each may bring another
    // Ends once the main page stands alone, or after 20 rounds of half a second: 10 seconds of
    // game time.
    for (int i = 0; i < most && !PageMgr::OnlyHaveOneActivePage("UIMain_Bath"); ++i) {
        PageMgr::CloseElsePage("UIMain_Bath");
        const double end = Clock::GameSeconds() + 0.5;
        while (Clock::GameSeconds() < end) Frame(frame);
    }
}

// Plays frame by frame to the end; answers the real seconds that it took.
double Play(const Options& options, const std::function<void()>& trouble) {
    using Watch = std::chrono::steady_clock;
    // Seeded like the dice of the server's troubles but apart from them, so the number of requests
    // does not change the frame lengths.
    Troubles uneven(options.seed);
    Invariants invariants(std::uint64_t(options.seed), options.scene);
    const auto start = Watch::now();
    const double end = Clock::GameSeconds() + options.headless;
    const float frame = FrameOf(options.frame);
    while (Clock::GameSeconds() < end) {
        const int ms = options.rough ? uneven.From(1, 100) : options.frame;
        Frame(options.rough ? FrameOf(ms) : frame);
        if (options.check) invariants.Check(ms);
        // One frame in 500: about every 25 seconds of game time, as rough frames last 50.5 ms on
        // average.
        if (options.rough && uneven.Happen(500)) trouble();
    }
    return std::chrono::duration<double>(Watch::now() - start).count();
}

// The player's coins at the game server, with all that was paid for until now.
std::string CoinsAtServer(float frame) {
    using namespace ServerMessage;
    std::string coins;
    // An error and a reply without player data both leave coins empty and lead to another try.
    for (int tries = 0; tries < 20 && coins.empty(); ++tries) {
        bool isOver = false;
        C2S_GetPlayerData request;
        request.gsSession = GlobalDataManager::GetInstance()->gsSession;
        // The callbacks write to isOver and coins by reference, so the wait below must last until
        // one of them has run.
        AskForScene<S2C_GetPlayerData>(
            request,
            [&](int, const S2C_GetPlayerData& reply) {
                isOver = true;
                if (reply.playerData) coins = reply.playerData->GetCoin().GetStr();
            },
            [&](int, const auto&) { isOver = true; });
        while (!isOver) Frame(frame);
    }
    return coins.empty() ? "the server does not answer" : coins;
}

// The game server inside the program, in memory; none when the options name another one.
std::shared_ptr<Server::LocalServer> Connect(const Options& options) {
    if (!options.server.empty()) {
        // These options work through Furnish and ServeBadly, which need a server in this process.
        // So the null answered below does not reach ServeBadly.
        if (options.scene || options.builtAll || options.rough)
            Fail("--scene, --built and --rough need the game server inside the program");
        ServiceAccounts::ConnectTo(options.server);
        return nullptr;
    }
    // Holds options by reference, so they must outlive the server.
    auto furnish = [&options](Server::Account& account) { Furnish(options, account); };
    auto server =
        std::make_shared<Server::LocalServer>("", options.tutorial ? 1 : TutorialDone, furnish);
    Server::ServeInside(server, Address);
    ServiceAccounts::ConnectTo(Address);
    return server;
}

}

int PlayHeadless(const Options& options) {
    // Asked before zoo, because --crossroad sets both flags.
    if (options.crossroad) return PlayCrossRoadHeadless(options);
    if (options.zoo) return PlayZooHeadless(options);
    Log::PrintFrom(Log::Kind::Exception);
    if (!options.data.empty() || !options.friendCode.empty())
        std::cerr << "A headless run begins anew and keeps nothing: --data and --friend do not "
                     "count.\n";
    // Clock and dice are set before the server and the scene are made, so that these begin alike
    // in each run with the same seed.
    Clock::Step(Morning);
    Random::Seed(std::uint64_t(options.seed));
    auto server = Connect(options);
    if (!options.shot.empty()) {
        RegisterPages();
        RegisterZooPages();
    }
    DayBook dayBook;
    CreateFirstScene({.isExcuteGuide = options.tutorial});
    if (!Begin(FrameOf(options.frame))) {
        std::cerr << "The bath centre did not open.\n";
        return 1;
    }
    auto troubles = std::make_shared<Troubles>(options.seed);
    const double took = Play(options, [&] { ServeBadly(server, troubles); });
    // The order makes the picture: the news is closed first, so that it cannot take away the page
    // that the tap opens.
    if (!options.shot.empty()) CloseNews(FrameOf(options.frame));
    if (options.tapped) Tap(options.tapped, FrameOf(options.frame));
    if (!options.shot.empty()) Painter::SavePng(options.shot);

    auto& hub = *GlobalDataManager::GetInstance();
    Say("arrived", dayBook.arrived);
    Say("paid", dayBook.paid);
    for (auto [building, count] : dayBook.served) Say("served " + std::to_string(building), count);
    // Asking plays further frames: the counts above are from before them, the income and state
    // below from after.
    Say("coins", CoinsAtServer(FrameOf(options.frame)));
    Say("income per minute", hub.modelCommond->inComePerMin.GetStr());
    Say("speed", std::int64_t(options.headless / took));
    // One number for the whole save, to compare two runs by. std::hash differs between standard
    // libraries, so compare runs of one build.
    Say("state", std::hash<std::string>()(ToJson(*hub.bathPlayerData)));
    return 0;
}
