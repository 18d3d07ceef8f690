#pragma once

#include "platform/object.h"

#include <functional>

enum class Ease {
    Default,
    Linear,
    InSine,
    OutSine,
    InOutSine,
    InQuad,
    OutQuad,
    InBack,
    OutBack,
    InExpo,
    OutExpo
};

// Names a started tween; 0 names none.
using TweenID = std::uint64_t;

// A value that moves over time and lets something follow it.
//
//     Tween{.owner = icon, .seconds = 0.3f, .onUpdate = [icon](float t) {
//         icon->SetLocalScale(Vector3{1, 1, 1} * t);
//     }}.Start();
struct Tween {
    Ref<Object> owner;                                // the tween ends with it; required
    float seconds = 0;                                // length of one pass
    Ease ease = Ease::Default;                        // OutQuad
    int passes = 1;                                   // -1: endless
    bool backAndForth = false;                        // every second pass goes back
    float delay = 0;                                  // seconds before the first pass
    std::function<void(float t)> onUpdate = nullptr;  // t goes from 0 to 1, bent by the ease
    std::function<void()> onComplete = nullptr;       // after the last pass; not when it is stopped

    TweenID Start() &&;

    // Ends a tween where it is; none and finished ones are ignored.
    static void Stop(TweenID id);
    static void StopAll(Ref<Object> owner);

    // For the frame.
    static void StepAll(float seconds);
};

float ApplyEase(Ease ease, float t);
