/*
 * Lets time go by without play, before the start or in the middle of a game, and checks that the
 * player is paid for it once. Before the start a test sets account.seen, the server's last sight
 * of the player; later Sleep moves the clock. The server answers with an S2C_OfflineReward, which
 * the page UIoffline_Bath carries as its m_data. The page may have to wait for the server or for
 * another page, and meanwhile the coins are kept apart in heldCoins.
 */
#include "framework/run_coroutine.h"
#include "game/bath/model_display.h"
#include "game/bath/zrt_helper_manager.h"
#include "game/core/buff.h"
#include "game/core/game_message_define.h"
#include "game/core/global_data_manager.h"
#include "game/start/game_mode.h"
#include "net/server_messages.h"
#include "platform/clock.h"
#include "platform/http.h"
#include "tests/game/empty_page.h"
#include "tests/game/listener.h"
#include "tests/server/player.h"
#include "tests/server/served_centre.h"
#include "tests/ui/finger.h"
#include "ui/bath/pages.h"
#include "ui/framework/page_mgr.h"

#include <gtest/gtest.h>

using namespace Game;
using namespace Game::GlobalData;
using ID = Game::MessageCenter::GameMessageDefine;

TEST(BathTimeAway, IsPaidWhenThePlayerReturns) {
    PageMgr::Register<EmptyPage>("UIoffline_Bath");
    Listener listener({ID::CalcOfflineReply});
    ServedCentre centre([](Server::Account& account) {
        account.seen = ServedCentre::start - 3600 * Clock::TicksPerSecond;
    });
    centre.Play(1);
    const UIPage* page = PageMgr::GetPage("UIoffline_Bath");
    ASSERT_TRUE(page && page->isActive());
    const auto& reward = std::any_cast<const ServerMessage::S2C_OfflineReward&>(page->m_data);
    // The new account has 20000 coins, and the whole reward is there as soon as the page shows it.
    EXPECT_EQ(centre.Coins(), BigInt(20000 + BigInt(reward.rewardCoin)).get_str());
    EXPECT_EQ(Hub().realOfflineSeconds, 3600);
    EXPECT_EQ(listener.seen, "10095 Message\n");
}

// The server is away for a while after the login. Minutes that are played meanwhile do not count.
TEST(BathTimeAway, IsAskedForUntilTheServerAnswers) {
    PageMgr::Register<EmptyPage>("UIoffline_Bath");
    ServedCentre centre([](Server::Account& account) {
        account.seen = ServedCentre::start - 3600 * Clock::TicksPerSecond;
        Tessel::Common::RunCoroutine::Run([]() -> Routine {
            // Waits one frame, so that the login is still answered before the server goes away.
            // The lambda captures nothing, as it may be gone by the time the coroutine goes on.
            co_await NextFrame();
            Http::Serve(ServedCentre::address, [](auto&, auto&) {
                return HttpAnswer{"", "the server is away"};
            });
        });
    });
    centre.Play(100);
    EXPECT_FALSE(PageMgr::GetPage("UIoffline_Bath"));
    centre.Lose("");
    centre.Play(60);
    const UIPage* page = PageMgr::GetPage("UIoffline_Bath");
    ASSERT_TRUE(page && page->isActive());
    // The 100 seconds without a server are not added to the hour before the start.
    EXPECT_EQ(std::any_cast<const ServerMessage::S2C_OfflineReward&>(page->m_data).offlineSecond,
              3600);
}

// The lid was closed, or the window minimised: no frame comes, and the time of day goes on.
static void Sleep(int seconds) {
    // The clock jumps without a frame in between. The 2 seconds of play afterwards are the first
    // in which the game can notice the gap and ask the server.
    Clock::Step(Clock::UtcTicks() + seconds * Clock::TicksPerSecond);
    ServedCentre::Play(2);
}

TEST(BathTimeAway, IsPaidOnceToWhoeverLeavesTheGameOpen) {
    RegisterPages();
    const char page[] = "UIoffline_Bath";
    // Fetches the page's data anew at each call and copies it, because the second reward comes
    // with other data.
    auto paid = [&] {
        return std::any_cast<ServerMessage::S2C_OfflineReward>(PageMgr::GetPage(page)->m_data);
    };
    constexpr int night = 8 * 3600, reported = 60;  // seconds
    ServedCentre centre([](Server::Account& account) {
        account.Refresh();
        account.AddBuff(int(BuffType::RatioCoinInComeAdd));
    });
    centre.Play(61);
    Sleep(200);
    EXPECT_FALSE(Finger::IsOpen(page)) << "a glance at another program";

    // Guests of the evening are worth what they paid, though the promotion is over.
    centre.Play(30);
    const BigInt before(ServedCentre::ShownCoins());
    Sleep(night);
    ASSERT_TRUE(Finger::IsOpen(page));
    const BigInt reward(paid().rewardCoin);
    // The server reckons from when it last heard of the player, which may be up to a minute before
    // the sleep, hence the tolerance of one report.
    EXPECT_NEAR(paid().offlineSecond, night, reported);
    EXPECT_EQ(BigInt(ServedCentre::ShownCoins()), before + reward);

    // The computer sleeps on before anybody takes it.
    Sleep(3600);
    // The second sleep leaves the open page as it is. Its hour is paid on a page of its own, after
    // this one is closed.
    EXPECT_EQ(BigInt(paid().rewardCoin), reward);
    PageMgr::ClosePage(page);
    centre.Play(3);
    ASSERT_TRUE(Finger::IsOpen(page));
    EXPECT_NEAR(paid().offlineSecond, 3600, reported);

    GameMode::Running().Quit();
    EXPECT_EQ(centre.ServerCoins(), ServedCentre::ShownCoins());
    // Another client with the same UID asks the server directly whether anything is left to pay.
    Player next(*centre.server, Hub().UID());
    next.Login();
    ServerMessage::C2S_OfflineRewardEx request;
    request.adID = -1;
    EXPECT_EQ(next.Ask<ServerMessage::S2C_OfflineReward>(request).rewardCoin, "0");
}

TEST(BathTimeAway, WaitsUntilThePageIsClosedThatThePlayerOpenedMeanwhile) {
    RegisterPages();
    const char page[] = "UIoffline_Bath", perks[] = "UIPermanentBuff_Bath";
    ServedCentre centre;
    centre.Play(61);
    centre.Lose("", 2);  // a slow line
    Sleep(3600);
    // Opened while the answer is still on its way, so the reward finds another page in front of it
    // and has to wait.
    PageMgr::ShowPage(perks);
    centre.Play(5);
    EXPECT_FALSE(Finger::IsOpen(page));
    EXPECT_GT(Hub().modelDisplay->heldCoins, 0) << "the balance tells nothing yet";
    // Noted before the second sleep, so it is the least that must have been paid in the end.
    const BigInt night = Hub().modelDisplay->heldCoins;
    Sleep(600);
    PageMgr::ClosePage(perks);
    centre.Play(0.1f);
    EXPECT_TRUE(Finger::IsOpen(page));

    // The video pays what the page shows, and whatever the player opens comes after it.
    ZRTHelperManager::GetInstance()->C2S_GetPlayerData([&] { PageMgr::ShowPage(perks); });
    centre.Play(5);
    EXPECT_FALSE(Finger::IsOpen(perks));
    const BigInt before(centre.ServerCoins());
    Finger::Tap(page, "info_group/2xButton");
    centre.Play(8);
    // At least, not exactly: guests go on paying during these seconds, and the second sleep may
    // add to it.
    EXPECT_GE(BigInt(centre.ServerCoins()), before + night);
    EXPECT_TRUE(Finger::IsOpen(perks));
}

TEST(BathTimeAway, ANewPlayerHasNone) {
    PageMgr::Register<EmptyPage>("UIoffline_Bath");
    ServedCentre centre;
    centre.Play(1);
    EXPECT_FALSE(PageMgr::GetPage("UIoffline_Bath"));
}
