/*
 * Feeds reports of fingers, mouse and wheel into Input, runs a frame, and compares the touches or
 * the swipes, pinches and taps that come out of it. Reports wait until the next frame, so the
 * grouping of reports between frames is part of each case. Most cases read the gestures through
 * one helper that turns a frame into a short text, where an empty text means that nothing
 * happened.
 */
#include "platform/gesture.h"

#include "platform/camera.h"
#include "platform/input.h"
#include "platform/scene.h"
#include "platform/text.h"

#include <gtest/gtest.h>

namespace {

// Runs a frame and tells its gestures: "start 0,0>20,0 +20,0 x1", "pinch +5" and "tap 0,0".
std::string Frame() {
    Scenes::Frame(0.016f);
    std::string story;
    // The story is ordered by kind, not by time: swipes, then pinches, then taps. The expected
    // texts rely on this.
    for (const Swipe& swipe : Gestures::Swipes())
        story += Format("{0} {1},{2}>{3},{4} +{5},{6} x{7}; ",
                        swipe.phase == Swipe::Phase::Started ? "start"
                        : swipe.phase == Swipe::Phase::Moved ? "move"
                                                             : "end",
                        swipe.start.x, swipe.start.y, swipe.position.x, swipe.position.y,
                        swipe.movement.x, swipe.movement.y, swipe.touches);
    for (const Pinch& pinch : Gestures::Pinches())
        story += pinch.phase == Pinch::Phase::Started   ? "pinch; "
                 : pinch.phase == Pinch::Phase::Changed ? Format("pinch {0}; ", pinch.change)
                                                        : "pinched; ";
    for (Vector2 tap : Gestures::Taps()) story += Format("tap {0},{1}; ", tap.x, tap.y);
    return story;
}

// Somebody else's finger goes up as well, or the system forgets to tell.
TEST(Input, GoesOnAfterAFingerThatNeverWentUp) {
    Input::ReportDown(1, {100, 100});
    Scenes::Frame(0.016f);
    // Finger 1 is pressed again without having gone up. The old touch first gets a frame of its
    // own with phase 3, and the new one begins with phase 0 a frame later. The mouse press
    // reported after it waits for that frame too.
    Input::ReportDown(1, {200, 200});
    Input::ReportDown(Input::Mouse, {300, 300});
    std::string phases;
    for (int frame = 0; frame < 4; ++frame) {
        Scenes::Frame(0.016f);
        for (const Touch& touch : Input::Touches())
            phases += Format("{0}:{1} ", touch.finger, int(touch.phase));
        phases += "; ";
    }
    EXPECT_EQ(phases, "1:3 ; 1:0 0:0 ; 1:2 0:2 ; 1:2 0:2 ; ");
}

// A call comes, or the window changes its size.
TEST(Input, LostFingersPressNothing) {
    Input::ReportDown(1, {100, 100});
    Input::ReportDown(2, {400, 400});
    EXPECT_EQ(Frame(), "pinch; ");
    Input::ReportMove(2, {600, 600});
    // The pinch still gets its end, so whoever follows it can finish, but the move reported just
    // before is not told as a change. Finger 1 never moved and yet makes no tap.
    Input::LoseFingers();
    EXPECT_EQ(Frame(), "pinched; ");
    EXPECT_EQ(Frame(), "");
    EXPECT_TRUE(Input::Touches().empty());
    // Reports of a finger that is no longer known are ignored until it is pressed anew.
    Input::ReportMove(1, {200, 200});
    Input::ReportUp(1, {200, 200});
    EXPECT_EQ(Frame(), "") << "what comes of them later";
    Input::ReportDown(1, {100, 100});
    Frame();
    Input::ReportUp(1, {100, 100});
    EXPECT_EQ(Frame(), "tap 100,100; ");
}

TEST(Gestures, ATapIsWhatIsNoSwipe) {
    // The way a finger may slide and still tap grows with the width of the screen: 12 pixels make
    // a swipe at 720 and 18 at 1080, a sixtieth of the width both times. The slide of 6,-6 is
    // about 8.5 long and stays a tap. Coming back does not help once the limit was passed, as the
    // slide of 30 shows.
    const struct {
        int width;
        Vector2 slide, back;
        bool isTap;
    } cases[] = {{720, {0, 0}, {0, 0}, true},    {720, {8, 0}, {8, 0}, true},
                 {720, {6, -6}, {0, 0}, true},   {720, {12, 0}, {12, 0}, false},
                 {720, {30, 0}, {0, 0}, false},  {1080, {17, 0}, {17, 0}, true},
                 {1080, {18, 0}, {18, 0}, false}};
    for (const auto& c : cases) {
        Screen::SetSize(c.width, c.width * 16 / 9);
        const Vector2 place{300, 300};
        Input::ReportDown(0, place);
        std::string story = Frame();
        Input::ReportMove(0, place + c.slide);
        story += Frame();
        Input::ReportUp(0, place + c.back);
        story += Frame();
        // A tap is told at the place of the press, even if the finger went up 8 pixels away.
        EXPECT_EQ(story == "tap 300,300; ", c.isTap) << c.width << " " << c.slide.x << " " << story;
        EXPECT_EQ(story.find("start") == story.npos, c.isTap) << c.width << " " << c.slide.x;
    }
}

// Two thumbs tap at once; a thumb that holds still while another finger pinches does not.
TEST(Gestures, ThumbsTapUnlessTheyPinch) {
    for (bool isPinch : {false, true}) {
        Input::ReportDown(1, {100, 100});
        Input::ReportDown(2, {400, 100});
        std::string story = Frame();
        // The fingers are 300 apart at first. Moving one by 5 gives a pinch of 5, too little to
        // spoil the taps; moving it by 100 takes the tap from both, also from the thumb that never
        // moved.
        Input::ReportMove(2, {isPinch ? 500.0f : 405.0f, 100});
        story += Frame();
        Input::ReportUp(2, {isPinch ? 500.0f : 405.0f, 100});
        story += Frame();
        Input::ReportUp(1, {100, 100});
        story += Frame();
        EXPECT_EQ(story, isPinch ? "pinch; pinch 100; pinched; "
                                 : "pinch; pinch 5; pinched; tap 400,100; tap 100,100; ");
    }
}

TEST(Gestures, AThirdFingerDoesNotPinch) {
    for (int finger : {1, 2, 3}) Input::ReportDown(finger, {100.0f * float(finger), 100});
    EXPECT_EQ(Frame(), "pinch; ");
    // Only the first two fingers make the pinch, so the third may move 300 pixels unnoticed.
    Input::ReportMove(3, {600, 100});
    EXPECT_EQ(Frame(), "");
    // Fingers 2 and 3 are now the pair, 400 apart instead of the 100 between 1 and 2. The distance
    // has to be measured afresh, or the change of fingers would look like a pinch of 300.
    Input::ReportUp(1, {100, 100});
    Frame();
    EXPECT_EQ(Frame(), "") << "the two that stay are farther apart, but have not moved";
    Input::ReportMove(3, {610, 100});
    EXPECT_EQ(Frame(), "pinch 10; ");
}

TEST(Gestures, ASwipeBeginsWithAllItsWay) {
    Input::ReportDown(0, {100, 100});
    EXPECT_EQ(Frame(), "");
    Input::ReportMove(0, {106, 100});
    EXPECT_EQ(Frame(), "") << "still a tap";
    // The start carries all 12 pixels since the press, not just the last 6, so nothing of the way
    // is lost to the waiting.
    Input::ReportMove(0, {112, 100});
    EXPECT_EQ(Frame(), "start 100,100>112,100 +12,0 x1; ");
    EXPECT_EQ(Frame(), "") << "a resting finger";
    Input::ReportMove(0, {112, 130});
    EXPECT_EQ(Frame(), "move 100,100>112,130 +0,30 x1; ");
    // Both reports fall into one frame and become one move from 130 to 141. The end follows in the
    // same frame with no movement of its own, so adding up movements gives the whole way.
    Input::ReportMove(0, {112, 140});
    Input::ReportUp(0, {112, 141});
    EXPECT_EQ(Frame(), "move 100,100>112,141 +0,11 x1; end 100,100>112,141 +0,0 x1; ");
    // The frame of rest in the middle of the swipe does not count, since the finger was moving
    // when it went up.
    EXPECT_FALSE(Gestures::Swipes().back().hasRested);
    EXPECT_EQ(Frame(), "");
}

TEST(Gestures, TwoFingersPinchAndTheOneThatStaysSwipesAfresh) {
    Input::ReportDown(0, {100, 100});
    Frame();
    Input::ReportDown(1, {200, 100});
    EXPECT_EQ(Frame(), "pinch; ");
    // The distance grows from 100 to 150, hence 50. Finger 1 came second, and its moving alone
    // starts no swipe.
    Input::ReportMove(1, {250, 100});
    EXPECT_EQ(Frame(), "pinch 50; ");
    // The first finger leads the swipe, so its 20 pixels count twice: as a swipe of two touches
    // and as a pinch from 150 to 130.
    Input::ReportMove(0, {120, 100});
    EXPECT_EQ(Frame(), "start 100,100>120,100 +20,0 x2; pinch -20; ");
    Input::ReportUp(1, {250, 100});
    EXPECT_EQ(Frame(), "pinched; ");
    // The new swipe starts at 120,100, where the finger was when the other left, and not at its
    // press at 100,100. The two-finger swipe gets no end of its own.
    Input::ReportMove(0, {120, 150});
    EXPECT_EQ(Frame(), "start 120,100>120,150 +0,50 x1; ");
}

TEST(Gestures, FingersOnTheInterfaceTakeNoPart) {
    // The place of the press decides for the whole touch: one that begins above 500 stays out even
    // after it has left the interface.
    Gestures::SetInterfaceTest([](Vector2 place) { return place.y < 500; });
    Input::ReportDown(0, {100, 400});
    Frame();
    Input::ReportMove(0, {100, 600});
    EXPECT_EQ(Frame(), "");
    Input::ReportUp(0, {100, 700});
    EXPECT_EQ(Frame(), "");
    Input::ReportDown(0, {100, 700});
    Frame();
    Input::ReportMove(0, {100, 400});
    EXPECT_EQ(Frame(), "start 100,700>100,400 +0,-300 x1; ") << "it may end there";
}

TEST(Gestures, TheWheelPinches) {
    // Each step of the wheel counts as 100. With no finger to hold the pinch open, it starts,
    // changes and ends within one frame.
    Input::ReportWheel(-2);
    EXPECT_EQ(Frame(), "pinch; pinch -200; pinched; ");
    EXPECT_EQ(Frame(), "");
}

}
