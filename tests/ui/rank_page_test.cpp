/*
 * Presses both buttons of the rank page and follows its reward of 50 diamonds into the save and
 * onto the main screen.
 */
#include "game/core/bath_player_data.h"
#include "game/core/global_data_manager.h"
#include "tests/server/served_centre.h"
#include "tests/ui/finger.h"
#include "ui/bath/pages.h"
#include "ui/framework/page_mgr.h"

#include <gtest/gtest.h>

TEST(RankPage, AsksUntilItsLastTaskAndThanksOnce) {
    constexpr char page[] = "UIRank_Bath", main[] = "UIMain_Bath";
    RegisterPages();
    ServedCentre centre;
    auto& save = Hub().bathPlayerData;
    // The first button only puts the question off at tasks 5 and 32, but ends it for good at 43.
    for (auto [task, isOver] : {std::pair(5, false), {32, false}, {43, true}}) {
        PageMgr::ShowPage(page, task);
        Finger::Tap(page, "info_group/Button");
        EXPECT_FALSE(PageMgr::GetPage(page)->isActive());
        EXPECT_EQ(save->rankData.isRank, isOver) << task;
        save->rankData.isRank = false;
    }

    PageMgr::ShowPage(page, 5);
    // This button settles it at once, even at task 5, and pays the diamonds before the reward is
    // closed.
    Finger::Tap(page, "info_group/2xButton");
    EXPECT_TRUE(save->rankData.isRank);
    EXPECT_EQ(save->GetDiamond().GetInt(), 50);
    Finger::Tap(page, "diamondreward/2xButton");
    EXPECT_FALSE(PageMgr::GetPage(page)->isActive());
    EXPECT_EQ(Finger::Read(main, "MoneyGroup/DiamondNumber/WaveText"), "+50");
}
