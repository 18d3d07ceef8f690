/*
 * Checks single countdowns and the two kinds of sets that tick many of them. A countdown moves
 * only after Run and stops once it is at or below zero, keeping its overshoot. The sets differ:
 * MultiIntCD ends its tick at the first countdown that finishes, while VoidParamIntCDs goes
 * through all of them, with callbacks that may add countdowns or empty the set.
 */
#include "framework/int_cd.h"

#include <gtest/gtest.h>

namespace {

using Tessel::IntCD;

TEST(IntCD, KeepsItsOvershootForTheNextPeriod) {
    IntCD cd(1000);
    cd.Tick(16);
    EXPECT_EQ(cd.GetLeft(), 1000) << "it was not run yet";
    cd.Run();
    for (int i = 0; i < 62; ++i) cd.Tick(16);
    EXPECT_FALSE(cd.IsFinish());
    // 62 ticks left 8 ms; the first tick here takes it to -8 and finishes it, and the others
    // change nothing.
    for (int i = 0; i < 9; ++i) cd.Tick(16);
    EXPECT_TRUE(cd.IsFinish());
    EXPECT_EQ(cd.cd, -8);
    cd.SafeReset();
    // SafeReset adds the period to the overshoot, -8 + 1000, and does nothing while time is left;
    // Reset adds it in any case.
    EXPECT_EQ(cd.cd, 992);
    cd.SafeReset();
    EXPECT_EQ(cd.cd, 992);
    cd.Reset();
    EXPECT_EQ(cd.cd, 1992);
    cd.ResetAll(500, 200);
    EXPECT_EQ(cd.org, 500);
    EXPECT_EQ(cd.cd, 200);
}

TEST(DoubleCD, CountsSecondsDownToZero) {
    Tessel::DoubleCD cd(0.5);
    cd.Run();
    cd.Tick(499);
    EXPECT_FALSE(cd.IsFinish());
    cd.Tick(16);
    EXPECT_TRUE(cd.IsFinish());
    // Ticks are milliseconds, the countdown seconds: 0.5 - 0.499 - 0.016.
    EXPECT_NEAR(cd.GetLeft(), -0.015, 1e-12);
}

TEST(MultiIntCD, ReportsOneATick) {
    std::string story;
    Tessel::MultiIntCD set;
    auto tell = [&](int elapsedMS, IntCD& cd) {
        story += std::to_string(cd.org) + ":" + std::to_string(elapsedMS) + " ";
        // Adding to the set from within a callback must not disturb the tick under way.
        if (cd.org == 100) set.AddCD(5, nullptr);
    };
    set.AddCD(100, tell);
    auto second = set.AddCD(90, tell);
    set.Tick(111);
    EXPECT_EQ(story, "") << "the set was not run yet";
    set.Run();
    set.Tick(111);
    EXPECT_EQ(story, "100:111 ");
    EXPECT_EQ(second->cd, 90) << "those behind the finished one lose the tick";
    set.Tick(111);
    EXPECT_EQ(story, "100:111 90:111 ");
    set.Release();
    // Release empties this set but leaves it running, unlike the set in the next test.
    EXPECT_TRUE(set.IsRunning());
}

TEST(VoidParamIntCDs, ReportsAllInOrder) {
    struct Name : Tessel::IVoidParam {
        explicit Name(char name) : name(name) {}
        char name;
    };
    std::string story;
    Tessel::VoidParamIntCDs set;
    auto name = [](Tessel::IVoidParam* param) { return static_cast<Name*>(param)->name; };
    auto finish = [&](IntCD& cd, Tessel::IVoidParam* param) {
        story += {name(param), '!'};
        if (name(param) != 'a') return;
        // Restarting from the callback keeps the countdown in the set: 10 - 16 + 10 leaves 4.
        cd.Reset();
        cd.Run();
        auto late = set.AddCD(30, std::make_shared<Name>('d'), nullptr);
        EXPECT_EQ(late->cd, 30);
    };
    auto tick = [&](IntCD&, Tessel::IVoidParam* param) { story += {name(param), '.'}; };
    auto a = set.AddCD(10, std::make_shared<Name>('a'), finish, tick);
    set.AddCD(10, std::make_shared<Name>('b'), finish, tick);
    set.AddCD(20, std::make_shared<Name>('c'), finish, tick);
    set.Run();
    set.Tick(8);
    EXPECT_EQ(std::exchange(story, ""), "a.b.c.");
    set.Tick(8);
    // In the tick that finishes a countdown, the finish callback takes the place of the tick
    // callback.
    EXPECT_EQ(std::exchange(story, ""), "a!b!c.");
    EXPECT_EQ(a->cd, 4);

    // A callback may empty the set; it runs to its end.
    auto* words = new std::string("still here");
    std::shared_ptr<std::string> held(words);
    auto last = set.AddCD(1, nullptr, [&set, &story, held](IntCD&, Tessel::IVoidParam*) {
        set.Release();
        story = *held;
    });
    // The callback now holds the only reference to the text, so reading it after Release works
    // only if the set keeps the callback alive until it returns.
    held = nullptr;
    set.Tick(2);
    EXPECT_EQ(story, "still here");
    EXPECT_FALSE(set.IsRunning());
    last->Tick(10);
    EXPECT_EQ(last->cd, -1) << "a released countdown is stopped";
}

}
