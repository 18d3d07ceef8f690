/*
 * Turns its owner about z with a tween, backwards through four full turns and on to the target, as
 * the curve divides the way.
 */
#include "ui/framework/wheel_rotate.h"

#include "platform/tween.h"

void WheelRotate::SpinTo(int Target, std::function<void()> cb) {
    Ref<SceneObject> wheel = &Owner();
    const Vector3 start = wheel->LocalRotation().EulerAngles();
    const int firstZ = (int(start.z) % 360 + 360) % 360;
    // From 90 to 30 the way is 30 - 1440 - 90 = -1500 degrees.
    const int way = Target - 1440 - firstZ;
    auto turn = [=, curve = curve](float t) {
        const float z = float(firstZ) + float(way) * curve.Evaluate(t);
        wheel->SetLocalRotation(Quaternion::Euler({start.x, start.y, z}));
    };
    Tween{.owner = this,
          .seconds = time,
          .ease = Ease::Linear,
          .onUpdate = turn,
          .onComplete = std::move(cb)}
        .Start();
}
