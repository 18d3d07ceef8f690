/*
 * Tests the game's link to its server against a queue of prepared answers. A test fills the queue
 * of a Link, starts a request and runs frames, in which messages are delivered, requests go out
 * and answers come back. It then looks at the coins of the save and the shown ones, at the pages
 * that opened and at what the main screen was told. The later tests lose, delay or spoil answers
 * and expect the game to ask again or to keep its save.
 */
#include "game/bath/model_check_out.h"
#include "game/bath/model_display.h"
#include "game/bath/zrt_helper_manager.h"
#include "game/core/game_messages.h"
#include "game/core/global_data_manager.h"
#include "game/core/guide_driver.h"
#include "game/core/main_screen.h"
#include "net/client_messages.h"
#include "net/game_server.h"
#include "net/server_messages.h"
#include "net/service_request.h"
#include "platform/http.h"
#include "platform/log.h"
#include "tests/game/empty_page.h"
#include "tests/game/listener.h"
#include "ui/framework/page_mgr.h"

#include <gtest/gtest.h>

using namespace Game;
using namespace Game::GlobalData;
using namespace Game::ServerMessage;
using Game::MessageCenter::GameMessageDefine;

namespace {

// The main screen writes down what it is asked to show.
struct ToldScreen : EmptyPage, MainScreen {
    // Static, so that a test can read it without the page. Nothing here empties it, so a test
    // compares with everything shown so far, in the order of the calls.
    static inline std::string shown;
    void BathLvProcess(const BathLevel& level) override { shown += Format("level {0};", level.lv); }
    void FloatRedPackage(int diamond) override { shown += Format("float {0};", diamond); }
    void OnMoneyEffect(const BigInt&, MoneyType, bool) override { shown += "coins;"; }
    void OnDiamondEffect(const BigInt& diamond, MoneyType, bool, bool isBank) override {
        shown += Format("diamonds {0} {1};", diamond.get_str(), isBank);
    }
};

struct News : EmptyPage {
    News() { caller = UICaller::News; }
};

// The link over a fresh save of 20,000 coins, after the tutorial.
struct Link {
    Listener listener{GameMessageDefine::BroadcastFinishModifyCoin,
                      GameMessageDefine::BroadcastViewFinishModifyCoin,
                      GameMessageDefine::BroadcastFinishModifyDiamond};
    ZRTHelperManager& manager = *SceneObject::Create("Link")->AddComponent<ZRTHelperManager>();
    std::vector<std::string> answers;  // of the server, the next one first

    Link() {
        PageMgr::Register<ToldScreen>("UIMain_Bath");
        PageMgr::Register<EmptyPage>("UILogin_feedback_Bath");
        PageMgr::Register<News>("UILevelUpTips_Bath");
        // Stage 8 counts as after the tutorial; the test of a new level goes back to 7 to be
        // inside it. The shown balances are then brought in line with the save, so both start at
        // 20000.
        Hub().bathPlayerData->guideStage = 8;
        Hub().modelDisplay->SyncFromPlayerData(true);
        Serve(0);
    }

    // Each answer serves one request, so the length of the queue limits how many succeed, and an
    // empty queue is a network error. The handler reads this Link, which must outlive the
    // requests. Calling Serve again sets the delay of later requests and leaves those under way as
    // they are.
    void Serve(float delay) {
        auto answer = [this](const std::string&, const std::string&) {
            if (answers.empty()) return HttpAnswer{"", "nobody there"};
            std::string answer = answers.front();
            answers.erase(answers.begin());
            return HttpAnswer{answer, ""};
        };
        Http::Serve(GameConst::gameServerURL, answer, delay);
    }

    // One frame delivers messages, then sends what was queued, then lets 0.02 seconds pass, so 50
    // frames make a second. With this order a request raised by a message can go out in the same
    // frame.
    void Frames(int count) {
        for (int i = 0; i < count; ++i) {
            Tessel::MessageManager::GetInstance()->Tick();
            Hub().modelServer->Send();
            Scenes::Frame(0.02f);
        }
    }
    // Delivers first, then hands over the text and leaves it empty, so each call returns only what
    // came since the last one.
    std::string Heard() {
        Tessel::MessageManager::GetInstance()->Tick();
        return std::exchange(listener.seen, "");
    }
};

// A refresh that changes the coins, and maybe the level.
std::string Refresh(int coins, bool isNewLevel) {
    // Written from the same types that the game reads, so the text keeps to their fields. The save
    // replaces the player's, hence the stage after the tutorial. The level is 2 whether or not it
    // is marked as new.
    Skelmir::Common::Service::Response<S2C_GetPlayerData> answer;
    auto save = std::make_shared<BathPlayerData>();
    save->SetDefault();
    save->guideStage = 8;
    save->SetCoin(coins);
    save->bathLevel.lv = 2;
    save->bathLevel.triggerUpgrade = isNewLevel;
    answer.result.playerData = save;
    return ToJson(answer);
}

// The balance of the save, then the one on show.
std::string Coins() {
    return Hub().bathPlayerData->GetCoin().GetStr() + " " + Hub().modelDisplay->GetCoin().GetStr();
}

}

TEST(ServerLink, SetsCoinsAndMovesTheShownOnes) {
    Link link;
    PageMgr::ShowPage("UIMain_Bath");
    ZRTHelperManager::SetLogicCoin("500");
    EXPECT_EQ(Coins(), "500 500");
    EXPECT_EQ(link.Heard(), "");
    // The first number is the new balance, the second only the change to announce: the shown coins
    // end at 600, not at 500 + 30.
    ZRTHelperManager::SetLogicCoinAddDisplayCoin("600", "30");
    EXPECT_EQ(Coins(), "600 600");
    EXPECT_NE(link.Heard().find("bigIntDeltaVal=30"), std::string::npos);
    // Here the reward is added on top: 1000 + 300 = 1300. It must be told in a single message, and
    // Listener writes a line for each.
    ZRTHelperManager::SetLogicCoinAtOfflineAD("1000", "300");
    EXPECT_EQ(Coins(), "1300 1300") << "the balance came without the reward";
    const std::string heard = link.Heard();
    EXPECT_NE(heard.find("bigIntDeltaVal=600"), std::string::npos) << heard;
    EXPECT_EQ(std::ranges::count(heard, '\n'), 1) << heard;

    // The first number is valid and the second is not, so both have to be read before either
    // balance changes.
    EXPECT_THROW(ZRTHelperManager::SetLogicCoinAddDisplayCoin("700", "many"), std::exception);
    EXPECT_EQ(Coins(), "1300 1300") << "nothing is half applied";
}

TEST(ServerLink, SetsDiamonds) {
    Link link;
    ZRTHelperManager::SetLogicDimondAddDisplayDiamond(40, 4, true, 7);
    EXPECT_EQ(ToldScreen::shown, "") << "the main screen is not there";
    PageMgr::ShowPage("UIMain_Bath");
    ZRTHelperManager::SetLogicDimondAddDisplayDiamond(50, 5, false, -1);
    EXPECT_EQ(ToldScreen::shown, "float 5;");
    EXPECT_EQ(Hub().bathPlayerData->diamond.GetInt(), 50);
    // The 7 came with the first call, when there was no main screen. The -1 of the second call
    // leaves it as it is.
    EXPECT_EQ(Hub().bathPlayerData->adSplitDiamond.diamondTomorrow, 7);
    EXPECT_NE(link.Heard().find("currVal=50 deltaVal=5"), std::string::npos);
    // With true, the new total of 60 is shown before the gain of 10 floats up; with false above,
    // only the gain was.
    ZRTHelperManager::SetLogicDimondAddDisplayDiamond(60, 10, true, 1);
    EXPECT_EQ(ToldScreen::shown, "float 5;diamonds 60 True;float 10;");
}

TEST(ServerLink, RefreshesTheSaveBeforeAPageOpens) {
    Link link;
    Hub().modelCheckOutS->readySendCheckOutList = {1003};
    int opened = 0;
    link.answers = {Refresh(321, false)};
    link.manager.C2S_GetPlayerData([&] { ++opened; });
    link.Frames(4);
    EXPECT_EQ(opened, 1);
    EXPECT_EQ(Coins(), "321 321");

    // Switched off, the call never runs the callback, and it must leave the server model free.
    link.manager.isCheckOut = false;
    link.manager.C2S_GetPlayerData([&] { ++opened; });
    link.Frames(4);
    EXPECT_EQ(opened, 1) << "switched off";
    EXPECT_TRUE(Hub().modelServer->isFree);
}

// A new level takes the place of the page that the player wanted, and asks once more.
TEST(ServerLink, CongratulatesOnANewLevel) {
    Link link;
    PageMgr::ShowPage("UIMain_Bath");
    int opened = 0;
    // The first answer brings the new level, the second serves the request that follows it. The
    // empty queue at the end proves that this request was made, though the wanted page stays
    // closed.
    link.answers = {Refresh(1, true), Refresh(2, false)};
    link.manager.C2S_GetPlayerData([&] { ++opened; });
    link.Frames(8);
    EXPECT_EQ(opened, 0);
    ASSERT_TRUE(PageMgr::GetPage("UILevelUpTips_Bath"));
    EXPECT_EQ(std::any_cast<int>(PageMgr::GetPage("UILevelUpTips_Bath")->m_data), 2);
    EXPECT_EQ(ToldScreen::shown, "level 2;level 2;");
    EXPECT_TRUE(link.answers.empty());

    Hub().bathPlayerData->guideStage = 7;
    BathLevel level;
    level.triggerUpgrade = true;
    ZRTHelperManager::TriggerBathLevelUpgrade(level);
    link.Frames(4);
    EXPECT_TRUE(Hub().modelServer->isFree) << "not during the tutorial";
}

TEST(ServerLink, DoesNotInterruptTheTutorialWithNews) {
    struct Guide : GuideDriver {
        bool isGuiding() const override { return isRunning; }
        bool isRunning = false;
    };
    // Static, so that it lives on after the test, since the driver set here is not taken back.
    static Guide guide;
    GuideDriver::Set(guide);
    Link link;
    PageMgr::ShowPage("UIMain_Bath");
    BathLevel level;
    level.lv = 2;
    level.triggerUpgrade = true;
    // The level is announced before either round. While the guide runs, the wanted page opens and
    // the news waits; in the second round the news takes its place, although neither refresh
    // reports a new level.
    ZRTHelperManager::TriggerBathLevelUpgrade(level);
    for (const bool isRunning : {true, false}) {
        guide.isRunning = isRunning;
        int opened = 0;
        link.answers = {Refresh(1, false), Refresh(1, false)};
        link.manager.C2S_GetPlayerData([&] { ++opened; });
        link.Frames(8);
        EXPECT_EQ(opened, isRunning) << "the tutorial may wait for the page";
        EXPECT_EQ(PageMgr::GetPage("UILevelUpTips_Bath") != nullptr, !isRunning);
    }
}

TEST(ServerLink, AsksAgainForASaveThatALaterAnswerOvertook) {
    Link link;
    // Answers go by arrival. The music request is made second but without delay and takes the
    // first one, the slow save brings 2, and as it was overtaken another request brings 3.
    link.answers = {"{}", Refresh(2, false), Refresh(3, false)};
    link.Serve(0.2f);
    ZRTHelperManager::RefreshSave();
    link.Frames(1);
    link.Serve(0);
    AskGameServer<S2C_SwitchMusic>(C2S_SwitchMusic(), nullptr);
    link.Frames(30);
    EXPECT_EQ(Coins(), "3 3") << "the first save is without what happened meanwhile";
}

TEST(ServerLink, AsksForTheSaveAfterAnAnswerThatALaterOneOvertook) {
    Link link;
    // Here the slow answer is no save. It still reaches its callback, but as it was overtaken, a
    // save is asked for and brings 3.
    link.answers = {"{}", R"({"result":{}})", Refresh(3, false)};
    link.Serve(0.2f);
    bool isAnswered = false;
    AskForScene<S2C_TransTodayDiamond>(C2S_TransTodayDiamond(),
                                       [&](int, const auto&) { isAnswered = true; });
    link.Serve(0);
    AskGameServer<S2C_SwitchMusic>(C2S_SwitchMusic(), nullptr);
    link.Frames(30);
    EXPECT_TRUE(isAnswered);
    EXPECT_EQ(Coins(), "3 3");
}

TEST(ServerLink, APageWaitsForItsOwnAnswer) {
    Link link;
    // The bad answer goes to the plain refresh, which asked first. The page opens with the second
    // one, which answers its own request.
    link.answers = {"{}", Refresh(1, false)};
    link.Serve(0.1f);
    ZRTHelperManager::RefreshSave();
    link.Frames(1);
    int opened = 0;
    link.manager.C2S_GetPlayerData([&] { ++opened; });
    link.Frames(20);
    EXPECT_EQ(opened, 1) << "another one got lost";
}

// However many wait, each try is one request. Nobody waits so long for a page.
TEST(ServerLink, AsksForTheSaveUntilItComes) {
    constexpr int second = 50;  // frames
    Link link;
    int opened = 0, came = 0, failed = 0;
    link.manager.C2S_GetPlayerData([&] { ++opened; });
    for (int i = 0; i < 2; ++i) ZRTHelperManager::RefreshSave([&] { ++came; }, [&] { ++failed; });
    link.Frames(second);
    EXPECT_EQ(failed, 2);
    // Both refreshes were told of a failure but still wait. The first new answer is spoilt, the
    // second brings 7 to both, and the 8 left over would show if anyone asked again.
    link.answers = {"{}", Refresh(7, false), Refresh(8, false)};
    link.Frames(10 * second);
    EXPECT_EQ(came, 2);
    EXPECT_EQ(opened, 0);
    EXPECT_EQ(Coins(), "7 7") << "then nobody asks any more";
}

// Whatever comes instead of a save, the game keeps its own, says so in one line and goes on.
TEST(ServerLink, KeepsItsSaveWhenAnswersAreBad) {
    Link link;
    std::string whole = Refresh(5, false);
    auto with = [&](const std::string& part, const std::string& other) {
        std::string text = whole;
        // Replaces the first occurrence. The part must occur in the text, since replace throws for
        // a position of npos.
        return text.replace(text.find(part), part.size(), other);
    };
    const std::pair<std::string, const char*> cases[] = {
        {whole.substr(0, whole.size() / 2), "cut short"},
        {with("\"playerData\"", "\"other\""), "of another request"},
        {with("\"sceneID\":0", "\"sceneID\":3"), "without the stage of its scene"},
        {with("\"coinStr\":\"5\"", "\"coinStr\":\"five\""), "coins that are no number"},
        {with("\"sceneID\":0", "\"sceneID\":[]"), "of another type"},
    };
    std::string log;
    Log::SetHook(
        [&](const std::string& text, const std::string&, Log::Kind) { log += text + "\n"; });
    for (const auto& [answer, what] : cases) {
        log.clear();
        int opened = 0;
        link.answers = {answer};
        link.manager.C2S_GetPlayerData([&] { ++opened; });
        link.Frames(4);
        EXPECT_EQ(opened, 0) << what;
        EXPECT_EQ(Coins(), "20000 20000") << what;
        EXPECT_TRUE(Hub().modelServer->isFree) << what;
        // Each log entry ends in a line break, so a second entry, or one that spans several lines,
        // would fail here.
        EXPECT_EQ(std::ranges::count(log, '\n'), 1) << what << log;
    }
    // A well-formed refusal opens the feedback page and leaves the save alone. The callback may be
    // null here, as no page waits for the answer.
    link.answers = {R"({"result":{"retCode":"2"}})"};
    link.manager.C2S_GetPlayerData(nullptr);
    link.Frames(4);
    EXPECT_TRUE(PageMgr::GetPage("UILogin_feedback_Bath")->isActive());
    EXPECT_EQ(Coins(), "20000 20000");
}

TEST(ServerLink, KnowsSharesOfDiamonds) {
    // With 0 as the second number all 8 are shown but 0 counted. With 5 there, 5 is shown and
    // counted while the flag is false, and 8 once it is true.
    const std::tuple<SplitDiamond, bool, int, int> cases[] = {{{8, 0, false, 0}, false, 8, 0},
                                                              {{8, 5, false, 0}, true, 5, 5},
                                                              {{8, 5, true, 5}, false, 8, 8}};
    for (const auto& [share, isToday, shown, counted] : cases) {
        EXPECT_EQ(share.IsShowToday(), isToday);
        EXPECT_EQ(share.GetDiamond(), shown);
        EXPECT_EQ(ZRTHelperManager::GetSplitDiamond(share), counted);
    }
}
