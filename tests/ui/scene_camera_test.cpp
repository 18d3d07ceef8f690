/*
 * Drives the scene's camera without pages or a server: fingers are reported to Input, a frame is
 * run, and the camera's place is read back. The fixture sets a screen of 720 by 1280, so pixel
 * {360, 640} is its middle and Ground of it is the spot the camera looks at. Panning, gliding,
 * pinching, led moves and following a guest share one camera, so the tests also check that one of
 * them leaves it usable for the next. Scenes::Frame takes seconds, centre.Frame milliseconds.
 */
#include "game/bath/bare_centre.h"
#include "game/bath/easy_camera_trace.h"
#include "game/bath/entity_bather.h"
#include "game/bath/positions/bath_editor_helper.h"
#include "game/core/bath_player_data.h"
#include "game/core/entity_manager.h"
#include "game/core/game_messages.h"
#include "game/core/global_data_manager.h"
#include "platform/input.h"
#include "ui/framework/camer_view_zone.h"
#include "ui/framework/camera_math_util.h"
#include "ui/framework/easy_camera_move.h"
#include "ui/framework/easy_camera_zoom.h"

#include <gtest/gtest.h>

using Game::GlobalData::EasyCameraData;

namespace {

constexpr float LongFrame = 1.0f / 15;  // the camera reaches the finger's place within one

// The camera of the first bath centre.
class SceneCamera : public testing::Test {
protected:
    SceneCamera() {
        Screen::SetSize(720, 1280);
        Game::BathEditorHelper::LoadCamera(0);
        // Writes through the reference into the save, so the camera's limits are the two corner
        // markers of the scene that was just loaded.
        bounds = {move().transCameraMinXMinZ->Position(), move().transCameraMaxXMaxZ->Position()};
        // 80 frames of 16 ms, about 1.3 s, let the centre and its camera settle before a test
        // measures anything.
        for (int i = 0; i < 80; ++i) centre.Frame(16);
    }

    static EasyCameraMove& move() { return *EasyCameraMove::GetInstance(); }
    static Vector3 Place() { return move().Owner().Position(); }
    // Gives the point on the ground plane under a pixel. It changes whenever the camera moves, so
    // a point to compare with has to be kept before the move.
    static Vector3 Ground(Vector2 pixel) {
        return CameraMathUtil::GetPointInPlane(*move().CurrentCamera(), pixel);
    }
    // Reports one finger and then plays a frame that is long enough for the camera to catch up, so
    // the place can be read right after the call.
    void Put(int finger, Vector2 place, bool isNew = false) {
        isNew ? Input::ReportDown(finger, place) : Input::ReportMove(finger, place);
        Scenes::Frame(LongFrame);
    }

    Game::BareCentre centre{0};
    // A reference into the player's data, not a copy, so writing to it changes the limits in use.
    // It stands below centre because members are set up in the order of their declaration and this
    // data has to exist first.
    EasyCameraData& bounds = Hub().bathPlayerData->GetBathStageData().GetCameraData();
};

TEST_F(SceneCamera, PansGlidesAndStaysInItsBounds) {
    EXPECT_EQ(Ground({360, 640}), move().cameraFoucs->Position()) << "where it looks first";
    const Vector3 taken = Ground({300, 600});
    Put(0, {300, 600}, true);
    Put(0, {320, 590});
    EXPECT_EQ(Ground({320, 590}), taken) << "the ground goes with the finger";
    // The distance from the camera to the spot it looks at. Panning and gliding move both alike,
    // so it must be the same when the glide has ended.
    const float distance = (Place() - Ground({360, 640})).Length();
    Put(0, {330, 580});
    const Vector3 dragged = Place();
    Input::ReportUp(0, {330, 580});
    Scenes::Frame(0.02f);
    // More than 0.2 units in a frame of 0.02 s means that it still moves at over 10 units a second
    // after the finger has left.
    EXPECT_GT((Place() - dragged).Length(), 0.2f) << "and glides on";
    for (int i = 0; i < 100; ++i) Scenes::Frame(0.02f);
    EXPECT_EQ(move().status, EasyCameraMove::NONE);
    EXPECT_NEAR((Place() - Ground({360, 640})).Length(), distance, 0.01f);

    Put(0, {0, 640}, true);
    for (float x = 100; x <= 700; x += 100) Put(0, {x, 640});
    // The camera looks across the ground at an angle, so a drag to the right can meet either edge
    // first. It stops exactly on the edge, which is why == works here.
    EXPECT_TRUE(Place().x == bounds.minXminZ.x || Place().z == bounds.maxXmaxZ.z);
    Input::ReportUp(0, {700, 640});
    Scenes::Frame(0.02f);

    move().Axis = EasyCameraMove::VERTICAL;
    const float x = Place().x;
    Put(0, {300, 640}, true);
    Put(0, {340, 700});
    // The finger goes 40 pixels sideways and 60 up; with the vertical axis set, the sideways part
    // is dropped.
    EXPECT_NEAR(Place().x, x, 0.01f);
    Input::ReportUp(0, {340, 700});
}

TEST_F(SceneCamera, StaysWhereItWasLedWhenADragBreaksOff) {
    auto drag = [&] {
        Put(0, {300, 600}, true);
        Put(0, {400, 600});
    };
    drag();
    move().DisablePanning();  // as a pinch and the tutorial do
    // The finger leaves while panning is off. Once it is on again, the camera must not start to
    // glide from that unfinished drag.
    Input::ReportUp(0, {400, 600});
    Scenes::Frame(0.02f);
    move().EnablePanning();
    EXPECT_EQ(move().status, EasyCameraMove::NONE);

    drag();
    int arrived = 0;
    move().FocusOnWorldPointAnimated({-5, 0, 8}, 0.2f, [&] { ++arrived; });
    Scenes::Frame(0.1f);
    // Replaces the first move halfway, after 0.1 of its 0.2 s. The first one's callback still has
    // to run, exactly once, or whoever waits for it would hang.
    move().FocusOnWorldPointAnimated({-4, 0, 2}, 0.2f, nullptr);
    for (int i = 0; i < 5; ++i) Scenes::Frame(0.1f);
    EXPECT_EQ(Ground({360, 640}), Vector3({-4, 0, 2})) << "the last one counts";
    EXPECT_EQ(arrived, 1) << "who waits for the first one goes on";
    Input::ReportUp(0, {400, 600});
}

TEST_F(SceneCamera, BoundsGrowWithNewServices) {
    const EasyCameraData before = bounds;
    // The restaurant widens the bounds by 12 towards lower z, and the unknown number 9999 must add
    // nothing, so the sum of both is just the restaurant's share.
    for (int building : {int(Game::Restaurant), 9999}) {
        Game::MessageCenter::SetDetailValueOfPlayerData::Send(
            Game::MessageCenter::GameMessageDefine::CreateServiceReply, building, 0, 0);
        centre.Frame(16);
    }
    EXPECT_EQ(bounds.minXminZ, before.minXminZ + Vector3({0, 0, -12}));
    EXPECT_EQ(bounds.maxXmaxZ, before.maxXmaxZ);
}

TEST_F(SceneCamera, OverviewGrowsWithTheRooms) {
    EasyCameraZoom& zoom = *move().Owner().GetComponent<EasyCameraZoom>();
    // Cameras beside the main one serve as frames: the size of frame_N is how far one may zoom out
    // with N services.
    auto frame = [](const char* name) {
        return move().Owner().Parent()->Child(name)->GetComponent<Camera>();
    };
    EXPECT_EQ(zoom.MinZoom(), 8);
    EXPECT_EQ(zoom.MaxZoom(), frame("frame_1")->orthographicSize);
    auto& services = Hub().bathPlayerData->GetBathStageData().serviceList;
    while (services.size() < 4) services.push_back(services.front());
    // A size of its own for the fourth frame, so the check cannot pass with the value of another
    // one. The reply sent next makes the camera look at the number of services again.
    frame("frame_4")->orthographicSize = 30;
    Game::MessageCenter::SetDetailValueOfPlayerData::Send(
        Game::MessageCenter::GameMessageDefine::CreateServiceReply, Game::Restaurant, 0, 0);
    for (int i = 0; i < 80; ++i) centre.Frame(16);
    EXPECT_EQ(zoom.MaxZoom(), 30);
    EXPECT_EQ(zoom.CurrentZoomFactor(), 0) << "who saw all sees all";
}

TEST_F(SceneCamera, LongScreensCutOffNothingAtTheSides) {
    EasyCameraZoom& zoom = *move().Owner().GetComponent<EasyCameraZoom>();
    const float usual = zoom.MaxZoom();
    Screen::SetSize(576, 1280);
    centre.Frame(16);
    // Keeps the visible width: 720 / 1280 is 0.5625 and 576 / 1280 is 0.45, and 0.5625 / 0.45 =
    // 1.25, so the view has to be that much higher.
    EXPECT_FLOAT_EQ(zoom.MaxZoom(), usual * 1.25f);
}

TEST_F(SceneCamera, IsLedToPlaces) {
    const Vector3 point{-5, 0, 8};
    int arrived = 0;
    // The point is to appear at shares 0.5 and 0.75 of the screen, which is pixel {360, 960},
    // within 0.1 s. It has not arrived after 0.05 s, but has after 0.11 s.
    move().FocusOnWorldPointAnimatedFree(point, 0.5f, 0.75f, 0.1f, [&] { ++arrived; });
    Scenes::Frame(0.05f);
    EXPECT_EQ(arrived, 0);
    Scenes::Frame(0.06f);
    EXPECT_EQ(arrived, 1);
    EXPECT_EQ(Ground({360, 960}), point);
    EXPECT_TRUE(CamerViewZone::GetInstance()->IsPointInView(point));
    EXPECT_FALSE(CamerViewZone::GetInstance()->IsPointInView({60, 0, 8}));

    move().FocusOnWorldPointAnimated_Speed(Ground({360, 640}) + Vector3{3, 0, 0},
                                           [&] { ++arrived; });
    // 3 units at 15 a second take 0.2 s, so the callback falls between 0.19 and 0.21 s.
    Scenes::Frame(0.19f);
    EXPECT_EQ(arrived, 1);
    Scenes::Frame(0.02f);
    EXPECT_EQ(arrived, 2) << "15 units a second";

    move().LockOnElement(SceneObject::Create("guest"));
    Scenes::Frame(0.02f);
    EXPECT_EQ(Ground({360, 640}), Vector3());
    move().Unlock();

    // Starts 7 units outside and goes on by 1 until a place is allowed, which is the edge itself.
    move().IteratePosition(bounds.minXminZ - Vector3{7, 0, 0}, {1, 0, 0}, true, false);
    EXPECT_NEAR(Place().x, bounds.minXminZ.x, 0.01f) << "the first place inside";
    std::swap(bounds.minXminZ.x, bounds.maxXmaxZ.x);
    move().Owner().SetPosition((bounds.minXminZ + bounds.maxXmaxZ) * 0.5f);
    EXPECT_TRUE(move().IsValidPosition(true, true)) << "whichever way the corners lie";

    int steps = 0;
    move().FocusOnWorldPointAnimatedFreeUpdate(point, 0.5f, 0.5f, 0.1f, [&] { ++steps; });
    move().Owner().GetComponent<EasyCameraZoom>()->SetZoomAnimatedUpdate(12, 0.1f,
                                                                         [&] { ++steps; });
    for (int i = 0; i < 3; ++i) Scenes::Frame(0.05f);
    // Each move lasts 0.1 s, two frames of 0.05 s, so both together report four times. The third
    // frame must add nothing.
    EXPECT_EQ(steps, 4) << "one a step of each";
    EXPECT_EQ(move().CurrentView().size, 12);
}

TEST_F(SceneCamera, ZoomsWithTwoFingers) {
    EasyCameraZoom& zoom = *move().Owner().GetComponent<EasyCameraZoom>();
    EXPECT_EQ(zoom.CurrentZoomFactor(), 0);
    struct Case {
        const char* why;
        float spread;  // pixels that the fingers move apart
        float factor;
    };
    // The cases build on each other, and 750 pixels are the whole range: 375 gives 0.5, 600 more
    // would give 1.3 and stops at 1, and 150 back leaves 0.8.
    const Case cases[] = {
        {"half the way", 375, 0.5f}, {"no closer than this", 600, 1}, {"back", -150, 0.8f}};
    for (const Case& c : cases) {
        // No frame is played after the first finger, so both land in the same one and no pan
        // starts in between.
        Input::ReportDown(0, {300, 10});
        Put(1, {300, 700}, true);
        EXPECT_FALSE(move().ListeningEvents) << "a pinch does not pan";
        Put(1, {300, 700 + c.spread});
        Input::ReportUp(0, {300, 10});
        Input::ReportUp(1, {300, 700 + c.spread});
        Scenes::Frame(0.02f);
        EXPECT_FLOAT_EQ(zoom.CurrentZoomFactor(), c.factor) << c.why;
        EXPECT_TRUE(move().ListeningEvents);
    }
    zoom.SetMinZoomAnimated(0.5f);
    Scenes::Frame(0.6f);
    zoom.ZoomOut(0.1f);
    // The animation went all the way in, to 1, so zooming out by 0.1 gives 0.9. Going on from the
    // last pinch at 0.8 would give 0.7.
    EXPECT_FLOAT_EQ(zoom.CurrentZoomFactor(), 0.9f) << "fingers go on from what is on the screen";
}

TEST_F(SceneCamera, FollowsABather) {
    EasyCameraTrace& trace = *EasyCameraTrace::GetInstance();
    const Vector3 before = Place();
    trace.BeginTrace(0);
    centre.Frame(16);
    EXPECT_EQ(Place(), before) << "nobody to follow yet";

    auto* bather = EntityManager::GetInstance()->GetEntityMovables().begin()->second;
    // The cast is not checked, so the first movable of this centre has to be a bather. BeginTrace
    // is called again after it, since the first call had nobody to follow.
    trace.SetTraceEntity(static_cast<Game::EntityBather&>(*bather));
    trace.BeginTrace(0);
    Scenes::Frame(0.02f);
    bather->position(bather->position() + Vector3{3, 0, 2});
    Scenes::Frame(0.02f);
    const Vector3 shown = move().CurrentCamera()->WorldToViewport(bather->position());
    EXPECT_NEAR(shown.x, 0.5f, 0.01f);
    EXPECT_NEAR(shown.y, 0.5f, 0.01f);
    // Fingers do not pan while the camera follows someone; FinishTrace has to give that back.
    EXPECT_FALSE(move().ListeningEvents);
    trace.FinishTrace();
    EXPECT_TRUE(move().ListeningEvents);
}

}
