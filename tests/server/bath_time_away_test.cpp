#include "framework/run_coroutine.h"
#include "game/core/game_message_define.h"
#include "game/core/global_data_manager.h"
#include "net/server_messages.h"
#include "platform/clock.h"
#include "platform/http.h"
#include "tests/game/empty_page.h"
#include "tests/game/listener.h"
#include "tests/server/served_centre.h"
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
    EXPECT_EQ(std::any_cast<const ServerMessage::S2C_OfflineReward&>(page->m_data).offlineSecond,
              3600);
}

TEST(BathTimeAway, ANewPlayerHasNone) {
    PageMgr::Register<EmptyPage>("UIoffline_Bath");
    ServedCentre centre;
    centre.Play(1);
    EXPECT_FALSE(PageMgr::GetPage("UIoffline_Bath"));
}
