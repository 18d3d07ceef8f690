/*
 * Checks how a camera follows drags, glides on after them, zooms by pinching and traces an object.
 * The tests put a camera into the scene, mostly hand ready-made gestures straight to OnDrag and
 * OnPinch, and compare the camera's position or size. Gliding and tracing go on from frame to
 * frame, so those tests call Scenes::Frame to let them act.
 */
#include "framework/orthographic_camera.h"

#include "framework/const.h"
#include "framework/math_f.h"
#include "platform/input.h"

#include <gtest/gtest.h>

namespace {

using namespace Tessel::OrthographicCamera;

// A camera that looks down on the ground at an angle.
template <class T>
T* AddCamera() {
    Ref<SceneObject> object = SceneObject::Create("Camera");
    object->SetPosition({3, 30, -20});
    object->SetRotation(Quaternion::Euler({45, 0, 0}));
    object->AddComponent<Camera>();
    return object->AddComponent<T>().Get();
}

// Refuses moves to an x at or beyond limit and counts the refusals, so a test turns refusal on by
// lowering limit.
struct GameCamera : FingerCamera {
    bool CouldMoveTo(Vector2 moveTo) override { return moveTo.x < limit; }
    void WhenCannotMoveTo(Vector2) override { ++refusals; }
    float limit = 1000;
    int refusals = 0;
};

Swipe Drag(Swipe::Phase phase, Vector2 movement = {}) { return {phase, {}, {}, movement, 1}; }

TEST(FingerCamera, GoesAgainstTheFinger) {
    GameCamera* camera = AddCamera<GameCamera>();
    Scenes::Frame(0);
    Vector2 centre{float(Screen::Width() / 2), float(Screen::Height() / 2)};
    Ray ray = camera->cacheCam->ScreenRay(centre);
    EXPECT_EQ(Tessel::Math_F::GetIntersectWithLineAndGround(ray.origin, ray.direction),
              camera->editorInitPos);
    Vector3 start = camera->cacheTrans->Position();

    // 50 pixels to the left move the camera 1 unit to the right, which is 0.02 units a pixel.
    camera->OnDrag(Drag(Swipe::Phase::Moved, {-50, 0}));
    EXPECT_EQ(camera->cacheTrans->Position(), (start + Vector3{1, 0, 0}));
    // 100 pixels make 2 units along the tilted view. At 45 degrees the share along z is sqrt(0.5)
    // and the height is kept, so z grows by about 1.41.
    camera->OnDrag(Drag(Swipe::Phase::Moved, {0, -100}));
    EXPECT_NEAR(camera->cacheTrans->Position().z, start.z + 2 * std::sqrt(0.5f), 1e-4);
    EXPECT_EQ(camera->cacheTrans->Position().y, start.y);

    Input::ReportDown(0, {300, 300});
    // The step from 300 to 280 moves nothing yet. The step from 280 to 270 adds 10 * 0.02 = 0.2 to
    // the 1 from the first drag, hence 1.2.
    for (float x : {300.0f, 280.0f, 270.0f}) {
        Input::ReportMove(0, {x, 300});
        Scenes::Frame(0.016f);
    }
    EXPECT_FLOAT_EQ(camera->cacheTrans->Position().x, start.x + 1.2f) << "a finger on the screen";

    camera->limit = -1000;
    camera->OnDrag(Drag(Swipe::Phase::Moved, {-50, 0}));
    EXPECT_EQ(camera->refusals, 1);
    camera->limit = 1000;
    FingerCamera::IsPointerOverUIObject = [] { return true; };
    camera->OnDrag(Drag(Swipe::Phase::Moved, {-50, 0}));
    EXPECT_FLOAT_EQ(camera->cacheTrans->Position().x, start.x + 1.2f);
}

TEST(FingerCamera, GlidesOnWhenTheFingerLifts) {
    GameCamera* camera = AddCamera<GameCamera>();
    camera->dragType = DragType::NormalPlus;
    Scenes::Frame(0);
    float x = camera->cacheTrans->Position().x;
    // Gives the distance along x since its last call and remembers the new position.
    auto moved = [&] {
        return camera->cacheTrans->Position().x -
               std::exchange(x, camera->cacheTrans->Position().x);
    };
    camera->OnDrag(Drag(Swipe::Phase::Moved, {-50, 0}));
    EXPECT_FLOAT_EQ(moved(), 1);
    Scenes::Frame(0.02f);
    EXPECT_EQ(moved(), 0) << "the finger still holds it";
    camera->OnDrag(Drag(Swipe::Phase::Ended));
    // Two frames of equal length cover about 0.75 and then 0.5 units, so the glide slows down.
    Scenes::Frame(0.025f);
    EXPECT_NEAR(moved(), 0.75, 0.02);
    Scenes::Frame(0.025f);
    EXPECT_NEAR(moved(), 0.5, 0.03);
    camera->OnDrag(Drag(Swipe::Phase::Started));
    Scenes::Frame(0.025f);
    EXPECT_EQ(moved(), 0) << "a new touch ends the glide";
    camera->OnDrag(Drag(Swipe::Phase::Moved, {-50, 0}));
    // Discards the unit moved by the drag itself, so that the check below sees a glide alone.
    moved();
    Swipe laidDown = Drag(Swipe::Phase::Ended);
    laidDown.hasRested = true;
    camera->OnDrag(laidDown);
    Scenes::Frame(0.025f);
    EXPECT_EQ(moved(), 0) << "the finger had rested";
    camera->dragType = DragType(7);
    EXPECT_THROW(camera->OnDrag(Drag(Swipe::Phase::Started)), std::runtime_error);
}

TEST(FingerCamera, ZoomsWithinItsLimits) {
    GameCamera* camera = AddCamera<GameCamera>();
    camera->cacheCam->orthographicSize = 12;
    camera->OnPinch({Pinch::Phase::Started, 0});
    camera->OnPinch({Pinch::Phase::Changed, 500});
    EXPECT_EQ(camera->cacheCam->orthographicSize, 12) << "a step too far is dropped, not cut";
    // The refused step left the size at 12, so this one, which adds 3, ends at 15.
    camera->OnPinch({Pinch::Phase::Changed, -500});
    EXPECT_EQ(camera->cacheCam->orthographicSize, 15);
    EXPECT_FALSE(camera->CouldDrag());
    camera->OnPinch({Pinch::Phase::Ended, 0});
    EXPECT_TRUE(camera->CouldDrag());
}

TEST(TraceCamera, FollowsUntilTheObjectIsParked) {
    TraceCamera* camera = AddCamera<TraceCamera>();
    Ref<SceneObject> place = SceneObject::Find("Camera");
    Ref<SceneObject> walker = SceneObject::Create("walker");
    walker->SetPosition({7, 0, 7});
    Vector3 target = camera->PointAtScreenCenterPos({7, 0, 7});
    camera->BeginTrace(walker);
    EXPECT_EQ(place->Position(), target);
    walker->SetPosition({8, 0, 9});
    Scenes::Frame(0.016f);
    EXPECT_EQ(place->Position(), (target + Vector3{1, 0, 2}));
    walker->SetPosition(Tessel::Const::Invisible_Postion);
    // The camera has to meet the parked position in a frame for the trace to end; after that the
    // walker's return moves nothing.
    Scenes::Frame(0.016f);
    walker->SetPosition({7, 0, 7});
    Scenes::Frame(0.016f);
    EXPECT_EQ(place->Position(), (target + Vector3{1, 0, 2})) << "the trace is over";
}

}
