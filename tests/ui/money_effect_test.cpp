/*
 * Checks that money which flies over the screen is booked once and at the right moment, and that
 * timers fire in the right frame. The effect pages get an amount with a callback, and a Counter
 * adds up what the callback reports, so its sum shows at each step what has been booked. The timer
 * cases share one TimerMgr and compare the numbers of the frames in which a handler ran.
 */
#include "game/core/bath_player_data.h"
#include "game/core/global_data_manager.h"
#include "tests/server/served_centre.h"
#include "tests/ui/finger.h"
#include "ui/bath/pages.h"
#include "ui/framework/money_effect_pages.h"
#include "ui/framework/page_mgr.h"
#include "ui/framework/timer_mgr.h"
#include "ui/zoo/pages.h"

#include <gtest/gtest.h>

namespace {

// The callback holds a pointer to the counter, so the counter has to live until the flight is
// over. Each round below therefore waits until its page has closed.
struct Counter {
    int booked = 0;

    UIMoneyEffectData Data(int amount) {
        UIMoneyEffectData data;
        data.v = {-300, 600};
        data.type = MoneyType::Diamond;
        data.val = amount;
        data.callback = [this](const BigInt& val, MoneyType) { booked += int(val.get_si()); };
        return data;
    }
};

// Diamonds hang on it.
TEST(MoneyEffect, BooksEveryAmountOnce) {
    struct Case {
        const char* page;
        int bookedAtOnce;  // of a second amount that comes while the first flies
        float seconds;     // that the page stays open after that
    };
    const Case cases[] = {{"UIMoneyEffect", 10, 1.4f},
                          {"UIMoneyEffect2", 10, 1.4f},
                          {"UIMoneyEffect_Heart", 10, 1.7f},
                          {"UIMoneyEffect_Bath", 0, 1.6f}};
    ServedCentre centre;
    RegisterPages();
    RegisterZooPages();
    for (const Case& c : cases) {
        SCOPED_TRACE(c.page);
        // The second round shows a page that has closed before: it must start anew and book
        // nothing left over from the first.
        for (int round = 0; round < 2; ++round) {
            Counter counter;
            PageMgr::ShowPage(c.page, counter.Data(1));
            ServedCentre::Play(0.2f, 0.02f);
            EXPECT_EQ(counter.booked, 0);
            PageMgr::ShowPage(c.page, counter.Data(10));
            // Three of the pages book a second amount at once; the one for the bath lets it fly
            // too, so nothing is booked yet.
            EXPECT_EQ(counter.booked, c.bookedAtOnce);
            // Splits the time before the end: with 1.4 seconds, all 11 are booked after 1.0 while
            // the page is still open, and after 1.4 it has closed.
            ServedCentre::Play(c.seconds - 0.4f, 0.02f);
            EXPECT_EQ(counter.booked, 11);
            EXPECT_TRUE(Finger::IsOpen(c.page));
            ServedCentre::Play(0.4f, 0.02f);
            EXPECT_FALSE(Finger::IsOpen(c.page));
        }
    }
}

TEST(MoneyEffect, HintsAtTheBankNowAndThen) {
    struct Tips : UIPage {
        Tips() : UIPage(UIType::PopUp, UIMode::DoNothing, UICollider::None, UITickedMode::None) {}
    };
    ServedCentre centre;
    RegisterPages();
    RegisterZooPages();
    // Registered after the others, so that the small page above answers to this name.
    PageMgr::Register<Tips>("UIMain_Tips_Bath");
    auto& save = *Hub().bathPlayerData;
    // The case with the hint comes last, as nothing closes the hint between the rounds. No videos
    // at all bring none either.
    for (auto [videos, hints] : {std::pair(0, false), {39, false}, {40, true}}) {
        save.numADTotal = videos;
        PageMgr::ShowPage("UIMoneyEffect2", UIMoneyEffectData());
        ServedCentre::Play(2);
        EXPECT_EQ(Finger::IsOpen("UIMain_Tips_Bath"), hints) << videos << " videos";
    }
}

// Frames of 0.25 s.
TEST(TimerMgr, FiresWhenItsPeriodIsOver) {
    struct Case {
        const char* why;
        std::function<void(TimerMgr& timers, TimerMgr::Handler fire)> add;
        const char* fired;  // in these frames
    };
    // A timer fires in the first frame that reaches its time: 0.6 s is over in frame 3, at 0.75 s.
    // Repeats count from there and give 3, 6, 9, whereas steps of exactly 0.6 s would give 3, 5,
    // 8.
    const Case cases[] = {
        {"once", [](auto& timers, auto fire) { timers.AddTimer("a", 0.6f, fire); }, "3 "},
        {"each period begins when the last one fired",
         [](auto& timers, auto fire) { timers.AddTimerRepeat("a", 0.6f, fire, 3); }, "3 6 9 "},
        {"the second of a frame counts",
         [](auto& timers, auto fire) {
             // The same key twice: the later timer replaces the earlier one, which would have
             // fired in frame 2.
             timers.AddTimer("a", 0.3f, fire);
             timers.AddTimer("a", 1, fire);
         },
         "4 "},
        {"no key, no time",
         [](auto& timers, auto fire) {
             EXPECT_FALSE(timers.AddTimer("", 1, fire));
             EXPECT_FALSE(timers.AddTimer("a", -1, fire));
         },
         ""},
        {"at the end of the frame", [](auto& timers, auto fire) { timers.AddTimer("a", 0, fire); },
         "1 "},
        {"paused for a second",
         [](auto& timers, auto fire) {
             // Due in frame 3, but b pauses it in frame 2 and c resumes it in frame 6. Those four
             // frames move it to frame 7.
             timers.AddTimer("a/1", 0.6f, fire);
             timers.AddTimer("b", 0.3f, [&] { timers.BreakTimerWithPrefix("a/"); });
             timers.AddTimer("c", 1.3f, [&] { timers.ResumeTimer("a/1"); });
         },
         "7 "},
        {"removed by another",
         [](auto& timers, auto fire) {
             // The timer b fires in frame 5, at 1.25 s, so the third round, due in frame 6, does
             // not come.
             timers.AddTimerRepeat("a/1", 0.5f, fire);
             timers.AddTimer("b", 1.2f, [&] { timers.ClearTimerWithPrefix("a/"); });
         },
         "2 4 "},
    };
    TimerMgr& timers = TimerMgr::Instance();
    for (const Case& c : cases) {
        std::string fired;
        int frame = 0;
        // Reads frame by reference when it fires, so the text lists the frames and not the value
        // at the time of adding.
        c.add(timers, [&] { fired += std::to_string(frame) + " "; });
        for (frame = 1; frame <= 12; ++frame) Scenes::Frame(0.25f);
        EXPECT_EQ(fired, c.fired) << c.why;
        // The cases share the manager, so a timer left under this key would run on into the next
        // case.
        EXPECT_FALSE(timers.IsRunning("a")) << c.why;
    }
}

}
