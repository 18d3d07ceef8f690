/*
 * Checks how play strength comes back with time, up to five points. The first test works out the
 * growth in one step from a stored start and a given time; the second lets a running module add
 * points tick by tick to the shared save. Both rest on increaseStrengthTicks, the start of the
 * period in which the next point grows.
 */
#include "game/core/global_data_manager.h"
#include "game/crossroad/crossroad_strength.h"
#include "game/zoo/player_data.h"
#include "platform/clock.h"

#include <gtest/gtest.h>
#include <vector>

using CrossRoadGame::GrownStrength;

namespace {

TEST(CrossRoadStrength, GrowsAPointAnHour) {
    // Marks cases whose waiting time is not checked; real ones are zero or more.
    constexpr double never = -1;
    struct Case {
        int strength;
        double hours;  // since the period began
        int grown;
        double waited;  // hours of the next period; never: it does not matter
        const char* what;
    };
    for (const Case& c : {Case{2, 0.5, 2, 0.5, "half a point is none"},
                          Case{2, 2.5, 4, 0.5, "what was waited for the next one counts on"},
                          Case{4, 30, 5, never, "there is room for five"},
                          Case{10, 0, 5, never, "more than that is lost"},
                          Case{5, 1e7, 5, never, "a new save has grown forever"},
                          Case{3, -2, 3, 0, "a clock set back begins a new period"}}) {
        Game::GlobalData::PlayerLittleGame save;
        // Large enough that going back 1e7 hours, which is 3.6e17 ticks, still leaves a positive
        // time.
        const std::int64_t now = 700'000'000'000'000'000;
        const double hour = 3600.0 * Clock::TicksPerSecond;
        save.strength = c.strength;
        save.increaseStrengthTicks = now - std::int64_t(c.hours * hour);
        const GrownStrength grown = GrownStrength::At(save, now);
        EXPECT_EQ(grown.strength, c.grown) << c.what;
        if (c.waited == never) continue;
        EXPECT_NEAR(double(now - grown.periodStart) / hour, c.waited, 1e-6) << c.what;
    }
}

// The first of two points has grown for ten minutes when the player comes.
TEST(CrossRoadStrength, GrowsOnWhileOnePlays) {
    auto& save = Hub().playerData->playerLittleGame;
    save.strength = 3;
    save.increaseStrengthTicks = Clock::LocalTicks() - 600 * Clock::TicksPerSecond;
    CrossRoadGame::CrossRoadStrengthModule module(1);
    module.Run();
    std::vector<int> minutes;
    for (int minute = 1; minute <= 300; ++minute) {
        const int before = save.strength;
        module.Tick(60'000);
        if (save.strength > before) minutes.push_back(minute);
    }
    // Ten of the sixty minutes have passed already, so the fourth point comes at minute 50 and the
    // fifth at 110. The remaining 190 minutes add nothing, because five is full.
    EXPECT_EQ(minutes, (std::vector{50, 110}));
}

}
