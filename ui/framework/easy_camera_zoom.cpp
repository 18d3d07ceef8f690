/*
 * Zooms by changing the camera's orthographicSize between maxZoom and minZoom. Pinches change it
 * at once through SetZoom, pages through tweens, and the counter zooming lets only the latest of
 * them write the size. While a pinch lasts, panning in EasyCameraMove is switched off and
 * afterwards given back.
 */
#include "ui/framework/easy_camera_zoom.h"

#include "framework/path_line.h"
#include "platform/camera.h"
#include "platform/gesture.h"
#include "platform/tween.h"
#include "ui/framework/easy_camera_move.h"

#include <algorithm>

static constexpr float ZOOM_INVERSE_SPEED = 750;  // units of a pinch from end to end

void EasyCameraZoom::OnCreate() {
    constexpr float Closest = 8;
    camera = Owner().GetComponent<Camera>();
    // Has to be read before the size is reduced below. A template of 20 opens at 16, and OnEnable
    // then widens it to 20 within a second.
    maxZoom = camera->orthographicSize;
    minZoom = Closest;
    camera->orthographicSize *= 0.8f;  // a scene opens a little closer
}

void EasyCameraZoom::WidenTo(float size) {
    // Asked before maxZoom grows, or a camera in the overview would no longer count as being
    // there.
    const bool isOverview = camera->orthographicSize >= maxZoom;
    maxZoom = std::max(size, maxZoom);
    if (isOverview) SetMaxZoomAnimated(1);
}

void EasyCameraZoom::OnEnable() {
    EnableZoom();
    SetMaxZoomAnimated(1);
}

void EasyCameraZoom::DisableZoom() {
    if (!ListeningEvents) return;
    ListeningEvents = false;
    // The end of a pinch is not heard from now on, so panning is given back here.
    HandleOn_PinchEnd();
}

// One finger of a pinch must not pan.
void EasyCameraZoom::OnUpdate(float) {
    if (!ListeningEvents) return;
    Ref<EasyCameraMove> movement = Owner().GetComponent<EasyCameraMove>();
    for (const Pinch& pinch : Gestures::Pinches()) {
        // Notes only panning that this pinch itself switched off; if it was off before, it stays
        // off afterwards.
        if (movement && movement->ListeningEvents && pinch.phase != Pinch::Phase::Ended) {
            wasCameraMovementEnabled = true;
            movement->DisablePanning();
        }
        // Fingers that part by 75 units add 0.1 to the factor.
        if (pinch.phase == Pinch::Phase::Changed) ZoomIn(pinch.change / ZOOM_INVERSE_SPEED);
        if (pinch.phase == Pinch::Phase::Ended) HandleOn_PinchEnd();
    }
}

void EasyCameraZoom::HandleOn_PinchEnd() {
    Ref<EasyCameraMove> movement = Owner().GetComponent<EasyCameraMove>();
    // Clears the note as it reads it, so a second call changes nothing.
    if (std::exchange(wasCameraMovementEnabled, false) && movement) movement->EnablePanning();
}

float EasyCameraZoom::CurrentZoomFactor() const {
    // Between 20 and 8 a size of 14 gives 0.5. The two ends must differ.
    return (MaxZoom() - camera->orthographicSize) / (MaxZoom() - MinZoom());
}

void EasyCameraZoom::SetZoom(float zoomFactor) {
    const float factor = std::clamp(zoomFactor, 0.0f, 1.0f);
    // Ends a running animation, which would otherwise overwrite the size on its next step.
    ++zooming;
    camera->orthographicSize = MaxZoom() + (MinZoom() - MaxZoom()) * factor;
}

void EasyCameraZoom::SetZoomAnimated(float size, float duration, Finished completeCallback) {
    ZoomTo(size, duration, std::move(completeCallback), nullptr);
}

void EasyCameraZoom::SetZoomAnimatedUpdate(float size, float duration, Finished stepCallback) {
    ZoomTo(size, duration, nullptr, std::move(stepCallback));
}

// The last one counts, and fingers end it.
void EasyCameraZoom::ZoomTo(float size, float duration, Finished onFinished, Finished onStep) {
    const float from = camera->orthographicSize;
    Tween{.owner = this,
          .seconds = duration,
          .onUpdate =
              [=, this, number = ++zooming](float t) {
                  // Once replaced, a tween leaves the size alone but still makes its callbacks.
                  if (number == zooming) camera->orthographicSize = from + (size - from) * t;
                  if (onStep) onStep();
              },
          .onComplete = std::move(onFinished)}
        .Start();
}

float EasyCameraZoom::DistanceToGround() const {
    return (camera->farPlane - camera->nearPlane) / 2;
}

void EasyCameraParam::OnCreate() {
    Tessel::Path::StraightLine::ShowPathLines::ProtecteNode(&Owner());
}
