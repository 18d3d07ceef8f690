#pragma once

#include "platform/scene.h"

#include <functional>

class Camera;

// Lets two fingers zoom the scene's camera between an overview, as large as its template says, and
// a close view. A scene opens into the overview; pages may lead to either end.
class EasyCameraZoom : public Component {
public:
    using Finished = std::function<void()>;

    void OnCreate() override;
    void OnEnable() override;
    void OnDisable() override { DisableZoom(); }
    void OnUpdate(float) override;

    void EnableZoom() { ListeningEvents = true; }
    void DisableZoom();

    // 0: the overview, 1: the closest view.
    float CurrentZoomFactor() const;
    void SetZoom(float zoomFactor);
    void ZoomIn(float zoomDelta) { SetZoom(CurrentZoomFactor() + zoomDelta); }
    void ZoomOut(float delta) { SetZoom(CurrentZoomFactor() - delta); }

    // Half the height of the view, in units of the world.
    float MaxZoom() const { return maxZoom; }
    float MinZoom() const { return minZoom; }
    void WidenTo(float size);  // the overview shows more from now on
    void SetZoomAnimated(float size, float duration, Finished completeCallback = nullptr);
    void SetZoomAnimatedUpdate(float size, float duration, Finished stepCallback);
    void SetMaxZoomAnimated(float dur, Finished cb = nullptr) {
        SetZoomAnimated(MaxZoom(), dur, std::move(cb));
    }
    void SetMinZoomAnimated(float dur, Finished cb = nullptr) {
        SetZoomAnimated(MinZoom(), dur, std::move(cb));
    }

    float DistanceToGround() const;  // half the way between the planes of the camera

    bool ListeningEvents = false;  // fingers zoom it

private:
    void HandleOn_PinchEnd();
    void ZoomTo(float size, float duration, Finished onFinished, Finished onStep);

    Ref<Camera> camera;
    float maxZoom = 0;
    float minZoom = 0;
    bool wasCameraMovementEnabled = false;  // panning goes on after the pinch
    int zooming = 0;                        // number of the last animated one
};

// Puts its object at the origin, unturned and in its own size: for the root of a camera's template.
// The templates of today stand there anyway.
class EasyCameraParam : public Component {
public:
    void OnCreate() override;
};
