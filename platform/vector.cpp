/*
 * Normalizes vectors and converts between quaternions and angles in degrees. Euler builds on the
 * quaternion product and Look on Euler, while EulerAngles undoes Euler by turning two axes and
 * measuring where they end up.
 */
#include "platform/vector.h"

#include <algorithm>
#include <numbers>

namespace {

constexpr float Shortest = 1e-5f;  // vectors up to this length have no direction
constexpr float Radian = std::numbers::pi_v<float> / 180;

}

Vector2 Vector2::Normalized() const {
    float length = Length();
    return length > Shortest ? Vector2{x / length, y / length} : Vector2{};
}

Vector3 Vector3::Normalized() const {
    float length = Length();
    return length > Shortest ? Vector3{x / length, y / length, z / length} : Vector3{};
}

Quaternion Quaternion::Euler(Vector3 degrees) {
    auto about = [](float angle, Vector3 axis) {
        float half = angle * Radian / 2;
        float s = std::sin(half);
        return Quaternion{axis.x * s, axis.y * s, axis.z * s, std::cos(half)};
    };
    return about(degrees.y, {0, 1, 0}) * about(degrees.x, {1, 0, 0}) * about(degrees.z, {0, 0, 1});
}

Quaternion Quaternion::Look(Vector3 direction) {
    float flat = std::sqrt(direction.x * direction.x + direction.z * direction.z);
    // Straight up or down passes, as it still has a pitch; the zero vector gives no turn.
    if (flat == 0 && direction.y == 0) return {};
    // Upward directions have a negative pitch: {0, 1, 0} gives -90 about x, {1, 0, 0} gives 90
    // about y.
    return Euler({-std::atan2(direction.y, flat) / Radian,
                  std::atan2(direction.x, direction.z) / Radian, 0});
}

Quaternion Quaternion::Normalized() const {
    const float length = std::sqrt(x * x + y * y + z * z + w * w);
    return {x / length, y / length, z / length, w / length};
}

Vector3 Quaternion::EulerAngles() const {
    Vector3 forward = *this * Vector3{0, 0, 1};
    Vector3 up = *this * Vector3{0, 1, 0};
    // Roll leaves +z alone, so forward holds pitch and yaw. Rounding can push its y just past 1,
    // where asin gives NaN.
    float pitch = -std::asin(std::clamp(forward.y, -1.0f, 1.0f)) / Radian;
    float yaw = std::atan2(forward.x, forward.z) / Radian;
    // Once pitch and yaw are undone, what still tilts up is the roll.
    Vector3 level = Euler({pitch, yaw, 0}).Inverse() * up;
    float roll = std::atan2(-level.x, level.y) / Radian;
    auto full = [](float angle) { return angle < 0 ? angle + 360 : angle; };
    return {full(pitch), full(yaw), full(roll)};
}

// The product turns by b first, then by a.
Quaternion operator*(const Quaternion& a, const Quaternion& b) {
    return {a.w * b.x + a.x * b.w + a.y * b.z - a.z * b.y,
            a.w * b.y + a.y * b.w + a.z * b.x - a.x * b.z,
            a.w * b.z + a.z * b.w + a.x * b.y - a.y * b.x,
            a.w * b.w - a.x * b.x - a.y * b.y - a.z * b.z};
}
