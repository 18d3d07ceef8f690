/*
 * Moves the clock under a running game and checks what a day gives. The fixture builds a centre
 * with a full stage and keeps the server account at hand; each jump first uses up the day's gifts,
 * leaves the daily pages open, steps the clock, and then looks at the buttons, the counters and
 * the coins. The jumps add up, as the clock is not set back between them.
 */
#include "game/bath/full_stage.h"
#include "game/core/global_data_manager.h"
#include "platform/clock.h"
#include "tests/server/served_centre.h"
#include "tests/ui/finger.h"
#include "ui/bath/pages.h"
#include "ui/framework/page_mgr.h"

#include <gtest/gtest.h>
#include <numeric>

namespace {

// Who plays on while the clock does what clocks do.
class TimeOfDay : public testing::Test {
protected:
    static void Play(float seconds) {
        ServedCentre::Play(seconds);
        for (const char* news : {"UILevelUpTips_Bath", "UIoffline_Bath"}) PageMgr::ClosePage(news);
    }

    // The player has had all that a day gives, and promotes the centre.
    void UseUpTheDay() {
        // These values are what has been used, not what is left: 15 chests and six entries in the
        // list make the main page read "0 chests, 0 turns".
        auto& player = *account->player;
        player.chestNum = 15;
        player.adData.getList = {1, 2, 3, 4, 5, 6};
        for (auto* share : {&player.adSplitDiamond, &player.friendSplitDiamond}) {
            share->transTodayDiamond = true;
            share->diamondTomorrow = 50;
        }
        account->AddBuff(3);
        Play(1);
        ServedCentre::Refresh();
        PageMgr::GetPage("UIMain_Bath")->Refresh();
        Play(1);
    }

    static std::string Left() {
        return Finger::Read("UIMain_Bath", sideButtons + "chestButton/TipsRed/Text1") +
               " chests, " + Finger::Read("UIMain_Bath", sideButtons + "SpinButton/TipsRed/Text1") +
               " turns";
    }

    // Compares second by second, with the last reading as the new floor, so that a drop shows even
    // if later income makes up for it. The first floor is the amount from before the jump.
    static void ExpectNoCoinToVanish(BigInt before) {
        for (int second = 0; second < 130; ++second) {
            Play(1);
            const BigInt now(ServedCentre::ShownCoins());
            EXPECT_GE(now, before) << "second " << second;
            before = now;
        }
    }

    // Has to stay above centre: members are built in this order, and the nullptr here would
    // otherwise wipe out the pointer that the centre's preparation stores.
    Server::Account* account = nullptr;
    ServedCentre centre{[this](Server::Account& made) {
        RegisterPages();
        account = &made;
        account->player->AddBathStageData(1);
        account->player->sceneID = 1;
        account->player->SetDefaultStage();
        Game::GlobalData::BuildFullStage(*account->player);
    }};
};

TEST_F(TimeOfDay, LeavesNoButtonDeadAndTakesNothingAway) {
    struct Jump {
        const char* name;
        double hours;
        int localMinutes;  // ahead of UTC, from then on
        bool isNewDay;
    };
    // Local time moves by the hours plus the change of offset. Winter time is 2.5 hours on and one
    // back, so 1.5 on; the flight is 8 on and 9 back (from -60 to -600 minutes), so one hour back
    // on the same day. Three days back counts as a new day too.
    const Jump jumps[] = {
        {"midnight", 12.5, 0, true},
        {"winter time", 2.5, -60, false},
        {"a flight west", 8, -600, false},
        {"a clock an hour back", -1, -600, false},
        {"a clock three days back", -72, -600, true},
        {"a week asleep", 168, -600, true},
    };
    // Pages that are left open, and what they offer once a day.
    const std::pair<const char*, const char*> daily[] = {
        {"UIBank_Bath", "diamondreward/m1xButton"},
        {"UIChest_Bath", "diamondreward/m1xButton"},
        {"UILuckyWheelPanel_Bath", "ADBtn"},
        {"UIFriend_Bath", "ToggleGroup/Panel_a/Image/Button"},
    };
    for (const Jump& jump : jumps) {
        SCOPED_TRACE(jump.name);
        UseUpTheDay();
        EXPECT_EQ(Left(), "0 chests, 0 turns");
        for (const auto& [page, button] : daily) PageMgr::ShowPage(page);
        Play(50);
        const BigInt coins(ServedCentre::ShownCoins());
        // Step takes an absolute time. The hours become whole seconds before they are multiplied,
        // so 2.5 gives 9000 seconds.
        Clock::Step(Clock::UtcTicks() + std::int64_t(jump.hours * 3600) * Clock::TicksPerSecond,
                    jump.localMinutes);
        Play(2);
        for (const auto& [page, button] : daily) {
            EXPECT_EQ(Finger::CanPress(page, button), jump.isNewDay) << page;
            PageMgr::ClosePage(page);
        }
        EXPECT_EQ(Left(), jump.isNewDay ? "15 chests, 6 turns" : "0 chests, 0 turns");
        ExpectNoCoinToVanish(coins);
    }
}

}
