#include "platform/gesture.h"

#include "platform/input.h"
#include "platform/scene.h"
#include "platform/text.h"

#include <gtest/gtest.h>

namespace {

// Runs a frame and tells its gestures: "start 0,0>20,0 +20,0 x1" and "pinch +5".
std::string Frame() {
    Scenes::Frame(0.016f);
    std::string story;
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
    return story;
}

// Somebody else's finger goes up as well, or the system forgets to tell.
TEST(Input, GoesOnAfterAFingerThatNeverWentUp) {
    Input::ReportDown(1, {100, 100});
    Scenes::Frame(0.016f);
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

TEST(Gestures, ASwipeBeginsWithAllItsWay) {
    Input::ReportDown(0, {100, 100});
    EXPECT_EQ(Frame(), "");
    Input::ReportMove(0, {106, 100});
    EXPECT_EQ(Frame(), "") << "still a tap";
    Input::ReportMove(0, {112, 100});
    EXPECT_EQ(Frame(), "start 100,100>112,100 +12,0 x1; ");
    EXPECT_EQ(Frame(), "") << "a resting finger";
    Input::ReportMove(0, {112, 130});
    EXPECT_EQ(Frame(), "move 100,100>112,130 +0,30 x1; ");
    Input::ReportMove(0, {112, 140});
    Input::ReportUp(0, {112, 141});
    EXPECT_EQ(Frame(), "move 100,100>112,141 +0,11 x1; end 100,100>112,141 +0,0 x1; ");
    EXPECT_EQ(Frame(), "");
}

TEST(Gestures, TwoFingersPinchAndTheOneThatStaysSwipesAfresh) {
    Input::ReportDown(0, {100, 100});
    Frame();
    Input::ReportDown(1, {200, 100});
    EXPECT_EQ(Frame(), "pinch; ");
    Input::ReportMove(1, {250, 100});
    EXPECT_EQ(Frame(), "pinch 50; ");
    Input::ReportMove(0, {120, 100});
    EXPECT_EQ(Frame(), "start 100,100>120,100 +20,0 x2; pinch -20; ");
    Input::ReportUp(1, {250, 100});
    EXPECT_EQ(Frame(), "pinched; ");
    Input::ReportMove(0, {120, 150});
    EXPECT_EQ(Frame(), "start 120,100>120,150 +0,50 x1; ");
}

TEST(Gestures, FingersOnTheInterfaceTakeNoPart) {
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
    Input::ReportWheel(-2);
    EXPECT_EQ(Frame(), "pinch; pinch -200; pinched; ");
    EXPECT_EQ(Frame(), "");
}

}
