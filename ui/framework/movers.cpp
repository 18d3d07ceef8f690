/*
 * Small components that move, turn or scale their own object. Radar steers anew in every frame and
 * so follows a target that moves, whereas Bullet works out its whole throw in OnStart and only
 * plays it back. Each takes its starting values in OnStart, so OnUpdate relies on that having run.
 */
#include "ui/framework/movers.h"

#include "platform/tween.h"

#include <algorithm>
#include <cmath>
#include <numbers>

static constexpr float Gravity = 9.8f;

void Radar::OnStart() { distanceToTarget = (target->Position() - Owner().Position()).Length(); }

void Radar::OnUpdate(float seconds) {
    const float distance = (target->Position() - Owner().Position()).Length();
    Owner().LookAt(target->Position());
    // The nose is lifted in proportion to the way that is left: 42 degrees at the start, where 45
    // is cut off, 22.5 at half the distance and almost none at the target. This bends the path
    // into an arc.
    const float share = std::min(distance / distanceToTarget, 1.0f);
    Owner().Rotate({std::clamp(-45 * share, -42.0f, 42.0f), 0, 0}, true);
    // The step is never longer than the distance, so a slow frame does not carry it far past the
    // target.
    Owner().SetPosition(Owner().Position() +
                        Owner().Forward() * std::min(speed * seconds, distance));
    if (distance < 0.5f) SetEnabled(false);
}

void Bullet::OnStart() {
    moveDirection = target->Position() - Owner().Position();
    // At 20 units and speed 10 the flight takes 2 s, so halfTime is 1. It then rises at 9.8 units
    // a second, with the nose up by about 44.4 degrees and sinking as many each second: level at
    // the top, pointing down equally at the end.
    const float halfTime = moveDirection.Length() / speed / 2;
    verticalSpeed = Gravity * halfTime;
    angle = std::atan(verticalSpeed / speed) * 180 / std::numbers::pi_v<float>;
    angleSpeed = angle / halfTime;
    // Supplies the turn towards the target; only the pitch is replaced afterwards.
    Owner().LookAt(target->Position());
    const Vector3 look = Owner().Rotation().EulerAngles();
    Owner().SetRotation(Quaternion::Euler({-angle, look.y, look.z}));
}

void Bullet::OnUpdate(float seconds) {
    // Below the height of the target the throw is over, and the object stays where it is.
    if (Owner().Position().y < target->Position().y) return;
    time += seconds;
    Owner().SetPosition(Owner().Position() + moveDirection.Normalized() * (speed * seconds) +
                        Vector3{0, (verticalSpeed - Gravity * time) * seconds, 0});
    const Vector3 look = Owner().Rotation().EulerAngles();
    Owner().SetRotation(Quaternion::Euler({angleSpeed * time - angle, look.y, look.z}));
}

void Rotate::OnUpdate(float seconds) {
    angle.y = std::fmod(angle.y + seconds * 100, 360.0f);
    Owner().SetRotation(Quaternion::Euler(angle));
}

void BtnEffect::OnStart() {
    Ref<SceneObject> object = &Owner();
    const Vector3 small = object->LocalScale();
    // Adds to the scale noted at the start, not to the current one, so endless passes do not add
    // up. A scale of 1 swings between 1 and 1.07.
    auto grow = [=](float t) { object->SetLocalScale(small + Vector3{0.07f, 0.07f, 0.07f} * t); };
    Tween{.owner = this, .seconds = 0.8f, .passes = -1, .backAndForth = true, .onUpdate = grow}
        .Start();
}
