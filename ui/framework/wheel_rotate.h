#pragma once

#include "platform/scene.h"
#include "ui/framework/animation_curve.h"

#include <functional>

// The lucky wheel: four turns and then on to its target.
class WheelRotate : public Component {
public:
    AnimationCurve curve;  // of the way, over the time
    float time = 3;        // seconds

    // Turns until it shows the angle, in degrees about z.
    void SpinTo(int Target, std::function<void()> cb);
};
