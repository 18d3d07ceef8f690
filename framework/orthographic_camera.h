#pragma once

#include "framework/int_cd.h"
#include "framework/singleton.h"
#include "platform/camera.h"
#include "platform/gesture.h"

#include <functional>

// Cameras that look down on the ground, the plane y = 0.
namespace Tessel::OrthographicCamera {

enum class DragType {
    Normal,     // the camera goes with the finger
    NormalPlus  // and glides on when the finger lifts
};

// Moves over the ground with one finger and zooms with two. A game's camera derives from it and
// says where it may go.
class FingerCamera : public Common::SingletonMono<FingerCamera> {
public:
    static constexpr float PixelsPerCm = 100;  // of a phone 720 pixels wide, as pinches are counted

    // What the camera asks of those above it: whether the pointer is over the user interface, and
    // the share of the screen's height at which PointAtScreenUpCenter shows its point.
    static inline std::function<bool()> IsPointerOverUIObject = [] { return false; };
    static inline std::function<float()> BuildingViewRatioY = [] { return 0.75f; };

    void OnCreate() override;
    void OnStart() override;
    void OnUpdate(float) override;

    virtual void Init();
    void OnDrag(const Swipe& gesture);
    virtual void OnPinch(const Pinch& gesture);
    virtual void OnUpdate_NormalPlus();  // the glide

    // For points on the ground, x and z.
    virtual bool CouldMoveTo(Vector2) { return true; }
    virtual void WhenCannotMoveTo(Vector2) {}
    virtual bool CouldDrag() { return !pinching && !IsPointOnUI(); }
    virtual bool IsPointOnUI() { return false; }
    // How far the ground goes when the finger moves so many pixels.
    virtual Vector3 DragOf(Vector2 deltaMove) const;

    // Places the scene's markers at the corners of the camera's range.
    virtual void SetRange();
    static void SetRangPos(Ref<SceneObject> rangObj, Vector3 leftDown, Vector3 leftUp,
                           Vector3 rightUp, Vector3 rightDown);

    // Move the camera so that a point on the ground shows there.
    void PointAtScreenCenter(Vector3 point);
    void PointAtScreenUpCenter(Vector3 point);

    DragType dragType = DragType::Normal;
    float dragSensitivity = 0.02f;  // units per pixel
    int dragSmoothDurationMS = 100;
    Vector2 dragSmoothDir;  // the last step of a drag, which the glide repeats more and more weakly
    IntCD DragSmoothCD{0};
    float crossSensitivity = 5;  // speed along the edge of the range
    Ref<Transform> crossPoint;
    Ref<Transform> tryPoint;
    Ref<Transform> moveToPoint;
    Vector3 editorInitPos = StartPos;
    Vector3 editorCamLeftUpPos;
    Vector3 editorCamRightUpPos;
    Vector3 editorCamLeftDownPos;
    Vector3 editorCamRightDownPos;
    Vector3 dragMoveTo;  // where drags put the camera
    Vector2 dragMoveTo2D;
    bool pinching = false;
    float pinchSensitivity = 0.6f;  // orthographic size per cm
    float maxOrthographicSize = 65;
    float minOrthographicSize = 10;
    Ref<Transform> cacheTrans;
    Ref<Camera> cacheCam;

private:
    static constexpr Vector3 StartPos{-4.63f, 0, -8.44f};

    void Drag(Vector2 deltaMove);
};

// Keeps an object where it showed when the trace began.
class TraceCamera : public Common::SingletonMono<TraceCamera> {
public:
    void OnCreate() override;
    void OnLateUpdate() override;

    // Switches other controllers of the camera off.
    void Init(const std::vector<Ref<Component>>& otherCtrs);
    void BeginTrace(Ref<Transform> traceTrans);  // from the centre of the screen on
    void FinishTrace() { isTrace = false; }

    void PointAtScreenCenter(Vector3 point);
    Vector3 PointAtScreenCenterPos(Vector3 point) const;  // where the camera would go

private:
    Ref<Transform> cachedTrans;
    Ref<Camera> cacheCam;
    Ref<Transform> tracedTrans;
    bool isTrace = false;
    Vector3 beginTraceOffset;  // from the camera to the object
    bool isModifiedOtherCtr = false;
};

}
