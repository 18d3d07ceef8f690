/*
 * Runs the game's own link against the game server in two forms, one that answers inside the
 * process and one behind a real port in a forked process, and expects the same results from both.
 * The helpers put up the link, log in, send requests and play frames until the reply has come; two
 * longer scripts built on them are then run against either form. Both forms use one address, so
 * only one can answer at a time. The later tests look at proxies, kept connections, silent or
 * refused visitors, and upgrades that have to outlast a refresh or a restart.
 */
#include "framework/message_manager.h"
#include "game/bath/model_check_out.h"
#include "game/bath/model_display.h"
#include "game/bath/zrt_helper_manager.h"
#include "game/core/global_data_manager.h"
#include "net/ad_proxy_manager.h"
#include "net/game_server.h"
#include "net/model_server.h"
#include "platform/clock.h"
#include "platform/http.h"
#include "platform/settings.h"
#include "server/front.h"
#include "tests/server/player.h"
#include "tests/server/served_centre.h"
#include "tests/test_folder.h"
#include "tests/ui/finger.h"
#include "ui/bath/pages.h"
#include "ui/framework/page_mgr.h"

#include <atomic>
#include <csignal>
#include <httplib.h>
#include <sys/wait.h>
#include <thread>
#include <unistd.h>

using namespace Game;

namespace {

// A port of this test alone, for tests run side by side; from 32,768 on the system gives them to
// outgoing connections.
int Port() {
    // The remainder lies between 0 and 11,999, so the port stays between 20,000 and 31,999:
    // process 25,000 gets 21,000. It is worked out once per process.
    static const int port = 20'000 + getpid() % 12'000;
    return port;
}

std::string Address() { return "http://127.0.0.1:" + std::to_string(Port()); }

sockaddr_in Here() {
    sockaddr_in address{};
    address.sin_family = AF_INET;
    // Socket calls expect port and address in network byte order.
    address.sin_port = htons(std::uint16_t(Port()));
    address.sin_addr.s_addr = htonl(INADDR_LOOPBACK);
    return address;
}

void CreateLink() {
    ServiceAccounts::ConnectTo(Address());
    Ref<SceneObject> link = SceneObject::Create("Link");
    link->AddComponent<ZRTHelperManager>();
    link->AddComponent<Pallwick::PallwickManager>();
    link->AddComponent<ToponManager>();
}

// Frames until something holds; a server beyond the network needs its time.
template <class Condition>
void PlayUntil(const Condition& holds) {
    // The first 201 rounds run at full speed, which is enough for a server inside the process.
    // Each later one sleeps a millisecond, so a server in another process gets about five seconds
    // of real time before the check below fails.
    for (int i = 0; i < 5000 && !holds(); ++i) {
        Tessel::MessageManager::GetInstance()->Tick();
        Hub().modelServer->Send();
        Scenes::Frame(0.02f);
        if (i > 200) usleep(1000);
    }
    EXPECT_TRUE(holds());
}

// Asks through the game's own link and waits for the reply.
template <class Reply, class Request>
Reply Ask(Request request) {
    // A failure leaves this empty and the caller gets a default reply. LoseTheServer() relies on
    // that when it expects an empty leftCoin.
    std::optional<Reply> answer;
    bool isOver = false;
    AskGameServer<Reply>(
        std::move(request),
        [&](int, const Reply& reply) {
            answer = reply;
            isOver = true;
        },
        [&](int, const auto&) { isOver = true; });
    PlayUntil([&] { return isOver; });
    return answer.value_or(Reply());
}

void LogIn() {
    Hub().UID("1");
    const S2C_Login login = Ask<S2C_Login>(C2S_Login());
    // A failed assertion returns from here at once, so an unusable save never gets into the hub.
    ASSERT_TRUE(IsUsable(login.playerData));
    Settings::Set(GameConst::PNWeChat, login.uid);
    Hub().gsSession = login.gsSession;
    Hub().bathPlayerData = login.playerData;
    // The save arrives with its coins as text; they have to become numbers before the display
    // takes them over.
    Hub().bathPlayerData->AllCoinStrToBigint();
    Hub().modelDisplay->SyncFromPlayerData(true);
}

void Refresh() {
    bool isOver = false;
    // LoseTheServer() checks that this callback stays away while the server cannot be reached, so
    // this helper is only for times when it can.
    ZRTHelperManager::GetInstance()->C2S_GetPlayerData([&] { isOver = true; });
    PlayUntil([&] { return isOver; });
}

std::string State() {
    const auto& save = *Hub().bathPlayerData;
    const auto& stage = save.GetBathStageData();
    // The first service in the list is the shower room here; at() throws if the centre has none.
    return Format("scene {0}: {1} coins, {2} diamonds, shower {3}, gate {4}\n", save.sceneID,
                  stage.coin.GetStr(), save.diamond.GetInt(), stage.serviceList.at(0)->inComeLv,
                  stage.bathHouse->cdLv);
}

// Plays a stretch of everything against the server and tells how it went.
std::string Drive() {
    LogIn();
    std::string story = State();
    // Two bathers who are ready to be reported. The refresh takes them along, and at 200 coins
    // each the save grows by 400.
    Hub().modelCheckOutS->readySendCheckOutList = {ShowerRoom, ShowerRoom};
    Refresh();
    story += State();

    C2S_UpgradeServiceIncomeFeeLv income;
    income.serviceID = ShowerRoom;
    story += Ask<S2C_UpgradeServiceIncomeFeeLv>(income).leftCoin + "\n";
    story += Ask<S2C_UpgradeBathHouseCDLv>(C2S_UpgradeBathHouseCDLv()).leftCoin + "\n";

    C2S_ADRewardStart start;
    start.adID = int(ADType_Enum::QuickMoney);
    // The server has to hear of the start first, or it grants nothing for the finish.
    Ask<S2C_ADRewardStart>(start);
    int outcome = 0;
    ADProxyManager::GetInstance()->PlayAD([&](int how) { outcome = how; }, ADType_Enum::QuickMoney);
    // The outcome stays 0 until the video's callback sets it, so any other value ends the wait.
    PlayUntil([&] { return outcome; });
    C2S_ADRewardFinishEx finish;
    finish.AddBaseParam();
    finish.AddParam("uid", "1");
    finish.AddParam("opType", finish.opType);
    // Field and parameter are set in one expression, here and below, so what is signed cannot
    // differ from what is sent.
    finish.AddParam("adID", std::to_string(finish.adID = start.adID));
    finish.AddParam("extra", finish.extra);
    // The fraction beyond thousandths is cut off: 12.3456 is sent as 12345.
    finish.AddParam("ecpm", std::to_string(finish.ecpm = int(Hub().ecpm * 1000)));
    finish.AddParam("network_placement_id",
                    finish.network_placement_id = Hub().network_placement_id);
    // The signature comes last because it has to cover the parameters added above.
    finish.SignatureEx();
    const auto reward = Ask<S2C_ADRewardFinish>(finish);
    story += Format("video {0}: {1}, {2}\n", outcome, reward.strVal, reward.leftDiamond);

    const auto scene = Ask<S2C_CreateScene>(C2S_CreateScene());
    story += scene.consumeCoin + "\n";
    // Ask() only hands the replies back, so the save that State() reads needs a refresh to show
    // the new scene.
    Refresh();
    return story + State();
}

// The accounts of a server that knows one player, who can afford the second scene and more.
std::string RichPlayer() {
    Server::Account account;
    account.Create(10);
    // The second scene costs 28,000,000,000, which leaves about two billion for the rest.
    account.player->SetCoin(BigInt("30000000000"));
    account.player->SetDiamond(5000);
    const std::string file = AccountFile();
    // The account is stored under the ID that LogIn() uses. The store is a temporary and is gone
    // at the end of this line, before a server opens the file.
    TextStore(file).Set("1", ToJson(account));
    return file;
}

void ServeInside(const std::string& file) {
    Server::ServeInside(std::make_shared<Server::LocalServer>(file), Address());
}

// Runs something in a process of its own.
template <class Task>
pid_t Start(const Task& task) {
    const pid_t child = fork();
    // Only the parent gets a process ID and returns to its test; the child gets 0 and goes on
    // below.
    if (child) return child;
    task();
    // Leaves without returning into the test run that the child inherited and without its exit
    // handlers. The exit code is 1 if an expectation failed in the child, else 0.
    _exit(testing::Test::HasFailure());
}

// A game server that runs alone until it is killed.
class ServerAlone {
public:
    // The port is captured before the fork. Worked out in the child, whose process ID is another,
    // it could be a different one.
    explicit ServerAlone(const std::string& file)
        : process(Start([&, port = Port()] {
              // Made in the child, so that the account file is opened after the fork and by this
              // process alone.
              Server::LocalServer server(file);
              Server::ServePort(server, port);
          })) {
        httplib::Client visitor(Address());
        // Any HTTP answer will do, even a refusal, since it shows that the port is open. 200 tries
        // with 50 milliseconds between them give the child about ten seconds.
        for (int i = 0; i < 200 && !visitor.Post("/"); ++i) usleep(50'000);
    }
    ~ServerAlone() {
        // A killed server cannot write anything on its way out, so only what it stored while
        // answering survives.
        kill(process, SIGKILL);
        // Waits until the process is really gone, so that a successor can take the same port and
        // file.
        waitpid(process, nullptr, 0);
    }

private:
    pid_t process;
};

// While the server is away, reports and an upgrade fail. Afterwards the server hears of every
// bather that paid meanwhile, and counts each once.
void LoseTheServer(const std::function<void()>& pullAway, const std::function<void()>& bringBack) {
    LogIn();
    Hub().modelCheckOutS->readySendCheckOutList = {ShowerRoom};
    Refresh();
    EXPECT_EQ(Hub().bathPlayerData->GetCoin().GetStr(), "20200");

    pullAway();
    Hub().modelCheckOutS->readySendCheckOutList = {ShowerRoom};
    // The failed request leaves the default reply, and with it an empty leftCoin.
    EXPECT_EQ(Ask<S2C_UpgradeBathHouseCDLv>(C2S_UpgradeBathHouseCDLv()).leftCoin, "");
    bool isOpened = false;
    // Refresh() would wait for a callback that must not come, so the request is made directly and
    // the next two lines wait for its end.
    ZRTHelperManager::GetInstance()->C2S_GetPlayerData([&] { isOpened = true; });
    // The report has to be on its way before the link is watched for being free; the link could
    // also be free because nothing was sent yet.
    PlayUntil([] { return !Hub().modelCheckOutS->sendCheckOutDict.empty(); });
    PlayUntil([] { return Hub().modelServer->isFree; });
    EXPECT_FALSE(isOpened);

    bringBack();
    Hub().modelCheckOutS->readySendCheckOutList = {ShowerRoom, ShowerRoom};
    Refresh();
    // 20200 from before, 200 for the bather who paid while the server was away and 400 for the two
    // afterwards. Counting the failed report twice would give 21000, losing it 20600.
    EXPECT_EQ(Hub().bathPlayerData->GetCoin().GetStr(), "20800");
    EXPECT_EQ(Hub().modelDisplay->GetCoin().GetStr(), "20800");
}

}

TEST(Fronts, TellTheSameStory) {
    Clock::Step(Noon);
    CreateLink();
    ServeInside(RichPlayer());
    const std::string inside = Drive();
    // The coins can be followed line by line: two bathers bring 400, the shower upgrade costs 200
    // and the gate 400, the video brings 3300, and the new scene takes 28000000000 of 30000003100.
    // The diamonds grow by 205 with the video.
    EXPECT_EQ(inside,
              "scene 0: 30000000000 coins, 5000 diamonds, shower 1, gate 1\n"
              "scene 0: 30000000400 coins, 5000 diamonds, shower 1, gate 1\n"
              "30000000200\n"
              "29999999800\n"
              "video 1: 0|3300|30000003100, 5205\n"
              "28000000000\n"
              "scene 1: 2000003100 coins, 5205 diamonds, shower 2, gate 2\n");
    // Otherwise the process would go on answering this address itself, and the second run would
    // never reach the server that runs alone.
    Http::StopServing(Address());

    const ServerAlone server(RichPlayer());
    EXPECT_EQ(Drive(), inside);
}

TEST(Fronts, AgreeAfterTheServerInsideWasAway) {
    CreateLink();
    const std::string file = AccountFile();
    ServeInside(file);
    LoseTheServer(
        [] {
            // Takes the address over from the server inside and answers each request with a
            // connection error. Serving the file again below takes it back, with a new server that
            // knows only what was stored.
            Http::Serve(Address(), [](const std::string&, const std::string&) {
                return HttpAnswer{"", "connection refused"};
            });
        },
        [&] { ServeInside(file); });
}

TEST(Fronts, AgreeAfterTheServerAloneWasAway) {
    CreateLink();
    const std::string file = AccountFile();
    auto server = std::make_unique<ServerAlone>(file);
    LoseTheServer([&] { server.reset(); }, [&] { server = std::make_unique<ServerAlone>(file); });
}

// The proxy of an office does not know the player's own computer.
TEST(Fronts, AreAskedWithoutAProxy) {
    const ServerAlone proxy(AccountFile());
    setenv("ALL_PROXY", Address().c_str(), 1);
    setenv("no_proxy", "intranet.example 0.0.0.0", 1);  // the user's own list
    const std::pair<const char*, bool> cases[] = {
        {"http://game.example/", true},  {"http://127.example/", true},
        {"http://127.0.0.1:1/", false},  {"http://LocalHost:1/", false},
        {"http://127.1:1/", false},      {"http://[::1]:1/", false},
        {"http://[0:0::0:1]:1/", false}, {"http://0.0.0.0:1/", false}};
    for (const auto& [url, isProxied] : cases) {
        std::optional<HttpAnswer> answer;
        HttpRequest request;
        request.url = url;
        Http::Send(request, [&](HttpAnswer come) { answer = std::move(come); });
        PlayUntil([&] { return answer; });
        EXPECT_EQ(answer->error.empty(), isProxied) << url << " " << answer->error;
    }
}

// Between game and server something keeps connections open, and ends them at the next request.
TEST(Fronts, HearOfATapOnce) {
    const int door = socket(AF_INET, SOCK_STREAM, 0);
    const sockaddr_in address = Here();
    ASSERT_EQ(bind(door, reinterpret_cast<const sockaddr*>(&address), sizeof address), 0);
    listen(door, SOMAXCONN);
    // Counted in the thread below and read by the test, hence atomic.
    std::atomic<int> requests = 0;
    std::thread between([&] {
        for (int visitor; (visitor = accept(door, nullptr, nullptr)) >= 0; close(visitor)) {
            const std::string answer = "HTTP/1.1 200 OK\r\nContent-Length: 0\r\n\r\n";
            const timeval patience{2, 0};
            // Without a limit the second recv() would block for as long as the game keeps the
            // connection open, and the next visitor would never be accepted.
            setsockopt(visitor, SOL_SOCKET, SO_RCVTIMEO, &patience, sizeof patience);
            char request[4096];
            // This still closes the connection, because close() is the loop's step.
            if (recv(visitor, request, sizeof request, 0) <= 0) continue;
            ++requests;
            send(visitor, answer.data(), answer.size(), MSG_NOSIGNAL);
            // A second request on the same connection is counted but gets no answer, only the end
            // of the connection. If the game reused the connection for the second tap and then
            // sent it again on a new one, the count would be 3 instead of 2.
            if (recv(visitor, request, sizeof request, 0) > 0) ++requests;
        }
    });
    for (int taps = 1; taps <= 3; ++taps) {
        bool isOver = false;
        HttpRequest request;
        request.url = Address();
        Http::Send(request, [&](const HttpAnswer&) { isOver = true; });
        PlayUntil([&] { return isOver; });
        EXPECT_EQ(requests, taps);
    }
    // Wakes the thread out of accept(), which then fails and ends its loop. The descriptor is
    // closed only after the join, so the thread never uses a closed one.
    shutdown(door, SHUT_RDWR);
    between.join();
    close(door);
}

// However many say nothing, nobody has to wait; no web page is let in, no request that may have any
// size, and no other server.
TEST(Fronts, ServeSeveralAtATimeButNoWebPages) {
    const ServerAlone server(AccountFile());
    // 300 visitors connect and send nothing. They stay open until the refusals below are checked
    // as well.
    std::vector<int> silent(300);
    for (int& connection : silent) {
        connection = socket(AF_INET, SOCK_STREAM, 0);
        const sockaddr_in address = Here();
        ASSERT_EQ(connect(connection, reinterpret_cast<const sockaddr*>(&address), sizeof address),
                  0);
    }
    httplib::Client visitor(Address());
    // A server that first waited for the silent connections to time out would miss these three
    // seconds, and the answer would be empty.
    visitor.set_read_timeout(3);
    const std::string login = R"({"opType":"Login","uid":"1"})";
    auto answer = visitor.Post("/Tallowmere/option.do", login, "application/json");
    ASSERT_TRUE(answer) << "others have to wait";
    EXPECT_NE(answer->body.find("gsSession"), std::string::npos);
    // Browsers add Origin to what a page posts to another site, a compressed body may unpack to
    // far more than was sent, and a chunked one does not tell its length beforehand.
    for (const httplib::Headers& refused : {httplib::Headers{{"Origin", "https://page.example"}},
                                            httplib::Headers{{"Content-Encoding", "gzip"}},
                                            httplib::Headers{{"Transfer-Encoding", "chunked"}}}) {
        answer = visitor.Post("/Tallowmere/option.do", refused, login, "application/json");
        ASSERT_TRUE(answer);
        EXPECT_EQ(answer->status, 403);
        EXPECT_EQ(answer->body.find("gsSession"), std::string::npos);
    }
    // One header of 20,000 bytes is too much (431), and so is the body of 2,097,152 bytes below
    // (413).
    answer = visitor.Post("/", {{"Long", std::string(20'000, 'x')}}, login, "application/json");
    EXPECT_TRUE(answer && answer->status == 431);
    answer = visitor.Post("/", std::string(2 << 20, 'x'), "application/json");
    EXPECT_TRUE(answer && answer->status == 413);
    for (int connection : silent) close(connection);

    Server::LocalServer second;
    // ServePort() has to give up on the taken port and return false without calling back.
    EXPECT_FALSE(Server::ServePort(second, Port(), [] { ADD_FAILURE() << "the port is taken"; }));
}

// The game books permanent upgrades on its own; a refresh leaves them bought and their diamonds
// spent.
TEST(Fronts, KeepPermanentUpgrades) {
    CreateLink();
    const ServerAlone server(RichPlayer());
    LogIn();
    // Returns a reference into the current save, so the test can set levels as the game does. It
    // is looked up at each call, since a refresh may bring another save.
    auto level = [](int type) -> int& {
        return Hub().bathPlayerData->permanentBuff.GetBuff(type, -1)->LV;
    };
    level(6) = 2;
    level(9) = 1000;
    Refresh();
    EXPECT_EQ(level(6), 2);
    EXPECT_EQ(level(9), 5) << "the last one there is";
    // 50 and 100 pay for the two levels of type 6, and 50, 100, 200, 400 and 600 for the five of
    // type 9, which leaves 3500. The levels beyond the fifth cost nothing.
    EXPECT_EQ(Hub().bathPlayerData->diamond.GetInt(), 5000 - 50 - 100 - 50 - 100 - 200 - 400 - 600);
}

// The last upgrade is bought right before the player quits, so that no request follows it.
TEST(Fronts, KeepPermanentUpgradesForTheNextStart) {
    const TestFolder folder;
    auto play = [&](const std::function<void(ServedCentre&)>& evening) {
        // Each evening is a process of its own, so the second knows only what the first left in
        // the folder.
        const pid_t program = Start([&] {
            Settings::Open(folder.path);
            // Both evenings pass the 5000 diamonds, yet the second is expected to begin with 4920:
            // they may count only for an account that is new.
            ServedCentre centre([](Server::Account& rich) { rich.player->SetDiamond(5000); },
                                folder.path / "server.db");
            RegisterPages();
            evening(centre);
            Scenes::Quit();
        });
        // Starts as a failure, so that the check below passes only if waitpid() reports a child
        // that ended normally with exit code 0.
        int status = 1;
        waitpid(program, &status, 0);
        EXPECT_EQ(status, 0);
    };
    auto buy = [] {
        const char* page = "UIPermanentBuff_Bath";
        PageMgr::ShowPage(page);
        Finger::Tap(page, "Scroll View/Viewport/Content/0/Button_0");
        ServedCentre::Play(0.2f);
        PageMgr::ClosePage(page);
    };
    auto owned = [] {
        auto& save = *Hub().bathPlayerData;
        return Format("level {0}, {1} diamonds", save.permanentBuff.GetBuff(0, -1)->LV,
                      save.diamond.GetInt());
    };
    play([&](ServedCentre& centre) {
        buy();
        EXPECT_EQ(owned(), "level 1, 4970 diamonds");
        centre.Refresh();
        EXPECT_EQ(owned(), "level 1, 4970 diamonds");
        // The first level cost 30 diamonds and this one costs 50, hence the 4920 of the next
        // evening. No refresh follows it.
        buy();
    });
    play([&](ServedCentre& centre) {
        EXPECT_EQ(owned(), "level 2, 4920 diamonds");
        centre.Refresh();
        EXPECT_EQ(owned(), "level 2, 4920 diamonds");
    });
}

// Game and server work incomes out alike: what the screen counted up is what the server pays.
TEST(Fronts, PayWhatTheGameShows) {
    ServedCentre centre([](Server::Account& account) {
        auto& stage = account.player->GetBathStageData();
        stage.AddService(MassageRoom);
        stage.serviceList[0]->inComeLv = 37;
        stage.serviceList[1]->inComeLv = 61;
        stage.bathHouse->cdLv = 40;
        account.Earn(1'000'000);  // so that no new level gets between
        account.player->bathLevel.triggerUpgrade = false;
    });
    const std::string before = centre.ShownCoins();
    centre.Play(90);
    const std::string shown = centre.ShownCoins();
    // Without a payment in these 90 seconds the comparison below would hold without proving
    // anything.
    EXPECT_NE(shown, before);
    centre.Refresh();
    EXPECT_EQ(centre.Coins(), shown);
}
