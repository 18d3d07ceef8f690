#pragma once

#include "platform/camera.h"
#include "platform/random.h"

#include <cmath>
#include <functional>

struct AnimationCurve;

// Geometry and numbers around the scene's camera.
class CameraMathUtil {
public:
    // Where the line of a ray meets level ground.
    static Vector3 GetPointInPlane(const Ray& ray, float height = 0);
    static Vector3 GetPointInPlane(const Camera& camera, Vector2 screenPoint, float height = 0) {
        return GetPointInPlane(camera.ScreenRay(screenPoint), height);
    }
    static bool IsPointInOABB(Vector3 point, const BoxCollider& box);

    // By the trapezoidal rule, in equal steps.
    static float Integrate(const std::function<float(float)>& f, float x_low, float x_high,
                           int N_steps);
    static float IntegrateCurve(const AnimationCurve& curve, float startTime, float endTime,
                                int steps);

    template <class T>
    static void Shuffle(std::vector<T>& list) {
        for (std::size_t i = 0; i < list.size(); ++i)
            std::swap(list[i], list[std::size_t(Random::Range(int(i), int(list.size())))]);
    }
};
