/*
 * Intersects rays with level planes, tests points against turned boxes and sums functions
 * numerically.
 */
#include "ui/framework/camera_math_util.h"

#include "ui/framework/animation_curve.h"

Vector3 CameraMathUtil::GetPointInPlane(const Ray& ray, float height) {
    // From height 10 with direction.y -0.5 the ray goes 20 lengths to height 0; a level ray has no
    // such point.
    return ray.origin - ray.direction * ((ray.origin.y - height) / ray.direction.y);
}

bool CameraMathUtil::IsPointInOABB(Vector3 point, const BoxCollider& box) {
    // In the box's own space its turn no longer matters.
    const Vector3 p = box.Owner().InverseTransformPoint(point) - box.center;
    return std::fabs(p.x) < box.size.x / 2 && std::fabs(p.y) < box.size.y / 2 &&
           std::fabs(p.z) < box.size.z / 2;
}

float CameraMathUtil::Integrate(const std::function<float(float)>& f, float x_low, float x_high,
                                int N_steps) {
    const float h = (x_high - x_low) / float(N_steps);
    // The ends border one step each, inner samples two, so the ends count half.
    float sum = (f(x_low) + f(x_high)) / 2;
    for (int i = 1; i < N_steps; ++i) sum += f(x_low + float(i) * h);
    return h * sum;
}

float CameraMathUtil::IntegrateCurve(const AnimationCurve& curve, float startTime, float endTime,
                                     int steps) {
    return Integrate([&](float time) { return curve.Evaluate(time); }, startTime, endTime, steps);
}
