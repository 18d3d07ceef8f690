/*
 * Moves a camera over the ground, either by finger or after a traced object. FingerCamera handles
 * the swipes and pinches of a frame first and then takes one glide step, so a glide can begin in
 * the frame in which its swipe ends. Its dragMoveTo holds the wanted position and is shared by
 * dragging, gliding and the calls that centre a point. TraceCamera measures its distance to the
 * target once and keeps it. Both place a point on the screen through PositionToShow.
 */
#include "framework/orthographic_camera.h"

#include "framework/const.h"
#include "framework/math_f.h"
#include "platform/clock.h"

namespace Tessel::OrthographicCamera {

// Where the camera must stand to show a point on the ground at a point of the screen.
static Vector3 PositionToShow(const Camera& camera, Vector3 point, Vector2 screenPoint) {
    Ray ray = camera.ScreenRay(screenPoint);
    // Moving the camera without turning it shifts the ground under a screen point by the same
    // amount. If the ray hits x = 10 and the point lies at x = 12, the camera moves by +2 in x.
    Vector3 shown = Math_F::GetIntersectWithLineAndGround(ray.origin, ray.direction);
    return camera.Owner().Position() - (shown - point);
}

static Vector2 ScreenCenter() { return {float(Screen::Width() / 2), float(Screen::Height() / 2)}; }

void FingerCamera::OnCreate() {
    SingletonMono::OnCreate();
    cacheTrans = &Owner();
    dragMoveTo = cacheTrans->Position();
    cacheCam = Owner().GetComponent<Camera>();
    crossPoint = SceneObject::Find("camer_range/cross_point");
    tryPoint = SceneObject::Find("camer_range/try_point");
    moveToPoint = SceneObject::Find("camer_range/moveto_point");
}

void FingerCamera::OnStart() {
    DragSmoothCD.ResetOrg(dragSmoothDurationMS);
    Init();
}

void FingerCamera::OnUpdate(float) {
    for (const Swipe& swipe : Gestures::Swipes()) OnDrag(swipe);
    for (const Pinch& pinch : Gestures::Pinches()) OnPinch(pinch);
    OnUpdate_NormalPlus();
}

void FingerCamera::Init() { PointAtScreenCenter(StartPos); }

void FingerCamera::PointAtScreenCenter(Vector3 point) {
    dragMoveTo = PositionToShow(*cacheCam, point, ScreenCenter());
    cacheTrans->SetPosition(dragMoveTo);
}

void FingerCamera::PointAtScreenUpCenter(Vector3 point) {
    // The point appears at this share of the screen's height instead of the middle.
    Vector2 up{ScreenCenter().x, BuildingViewRatioY() * float(Screen::Height())};
    dragMoveTo = PositionToShow(*cacheCam, point, up);
    cacheTrans->SetPosition(dragMoveTo);
}

void FingerCamera::OnDrag(const Swipe& gesture) {
    if (!Enabled() || IsPointerOverUIObject()) return;
    bool glides = dragType == DragType::NormalPlus;
    if (!glides && dragType != DragType::Normal) Fail("不支持滑动类型{0}", int(dragType));
    if (!CouldDrag()) return;
    if (gesture.phase == Swipe::Phase::Moved) {
        if (gesture.movement == Vector2{}) return;
        Drag(gesture.movement);
        DragSmoothCD.Stop();
    } else if (gesture.phase == Swipe::Phase::Started) {
        DragSmoothCD.Stop();
    } else if (gesture.phase == Swipe::Phase::Ended && glides && !gesture.hasRested) {
        // Only a swipe that ends while the finger still moves starts a glide; a new touch or
        // movement stops it.
        DragSmoothCD.ResetOrg(dragSmoothDurationMS);
        DragSmoothCD.Run();
    }
}

Vector3 FingerCamera::DragOf(Vector2 deltaMove) const {
    return cacheTrans->Right() * (dragSensitivity * deltaMove.x) +
           cacheTrans->Up() * (dragSensitivity * deltaMove.y);
}

// The ground goes with the finger, so the camera goes the other way.
void FingerCamera::Drag(Vector2 deltaMove) {
    // The camera's axes may tilt, so the move can have a height part. Only x and z are used, which
    // keeps the camera at its height.
    const Vector3 move = DragOf(deltaMove);
    // Kept already negated, so that the glide can add it as it is.
    dragSmoothDir = {-move.x, -move.z};
    dragMoveTo.x -= move.x;
    dragMoveTo.z -= move.z;
    dragMoveTo2D = {dragMoveTo.x, dragMoveTo.z};
    if (CouldMoveTo(dragMoveTo2D))
        cacheTrans->SetPosition(dragMoveTo);
    else
        WhenCannotMoveTo(dragMoveTo2D);
}

void FingerCamera::OnUpdate_NormalPlus() {
    if (dragType != DragType::NormalPlus || !CouldDrag()) return;
    DragSmoothCD.Tick(Math_F::FloatToInt1000(Clock::FrameSeconds()));
    if (!DragSmoothCD.IsRunning() || DragSmoothCD.IsFinish()) return;
    // The glide repeats the last drag step, scaled down: a cd of 150 with an org of 600 moves a
    // quarter of it this frame.
    float weight = float(DragSmoothCD.cd) / float(DragSmoothCD.org);
    Vector3 position = cacheTrans->Position();
    dragMoveTo2D = Vector2{position.x, position.z} + dragSmoothDir * weight;
    // dragMoveTo is written only after this check, so a refused step leaves both it and the camera
    // where they were.
    if (!CouldMoveTo(dragMoveTo2D)) return;
    dragMoveTo.x = dragMoveTo2D.x;
    dragMoveTo.z = dragMoveTo2D.y;
    cacheTrans->SetPosition(dragMoveTo);
}

void FingerCamera::OnPinch(const Pinch& gesture) {
    if (gesture.phase == Pinch::Phase::Started) pinching = true;
    if (gesture.phase == Pinch::Phase::Ended) pinching = false;
    if (gesture.phase != Pinch::Phase::Changed || !pinching) return;
    // A positive change makes the size smaller, which zooms in. Dividing by PixelsPerCm makes the
    // zoom depend on the distance on the glass, not on the pixel density.
    float size = cacheCam->orthographicSize - gesture.change / PixelsPerCm * pinchSensitivity;
    if (size < minOrthographicSize || size > maxOrthographicSize) return;  // dropped, not clamped
    cacheCam->orthographicSize = size;
}

void FingerCamera::SetRange() {
    SetRangPos(SceneObject::Find("camer_range/editor_pos_range"), editorCamLeftDownPos,
               editorCamLeftUpPos, editorCamRightUpPos, editorCamRightDownPos);
}

void FingerCamera::SetRangPos(Ref<SceneObject> rangObj, Vector3 leftDown, Vector3 leftUp,
                              Vector3 rightUp, Vector3 rightDown) {
    rangObj->Child("leftdown")->SetPosition(leftDown);
    rangObj->Child("leftup")->SetPosition(leftUp);
    rangObj->Child("rightup")->SetPosition(rightUp);
    rangObj->Child("rightdown")->SetPosition(rightDown);
}

void TraceCamera::OnCreate() {
    SingletonMono::OnCreate();
    cachedTrans = &Owner();
    cacheCam = Owner().GetComponent<Camera>();
}

void TraceCamera::Init(const std::vector<Ref<Component>>& otherCtrs) {
    for (Ref<Component> controller : otherCtrs) controller->SetEnabled(false);
}

// Centres the target before measuring the offset, so the offset is the one that keeps it in the
// middle. A target at (10, 0, 10) with the camera at (4, 20, 4) gives (6, -20, 6); when the target
// goes to x = 11, the camera goes to x = 5. A null target leaves a running trace alone.
void TraceCamera::BeginTrace(Ref<Transform> traceTrans) {
    if (!traceTrans) return;
    PointAtScreenCenter(traceTrans->Position());
    tracedTrans = traceTrans;
    isTrace = true;
    beginTraceOffset = traceTrans->Position() - cachedTrans->Position();
}

void TraceCamera::PointAtScreenCenter(Vector3 point) {
    cachedTrans->SetPosition(PointAtScreenCenterPos(point));
}

Vector3 TraceCamera::PointAtScreenCenterPos(Vector3 point) const {
    return PositionToShow(*cacheCam, point, ScreenCenter());
}

void TraceCamera::OnLateUpdate() {
    if (!isTrace || !tracedTrans) return;
    // A target at this position is not followed, so the camera stays at the last place where it
    // was seen.
    if (tracedTrans->Position() != Const::Invisible_Postion) {
        cachedTrans->SetPosition(tracedTrans->Position() - beginTraceOffset);
    } else if (!isModifiedOtherCtr) {
        // The object went back to its pool.
        isModifiedOtherCtr = true;
        isTrace = false;
    }
}

}
