/*
 * Finds the first key later than the given time and blends to it from the key before.
 */
#include "ui/framework/animation_curve.h"

float AnimationCurve::Evaluate(float time) const {
    if (keys.empty()) return 0;
    if (time <= keys.front().time) return keys.front().value;
    for (std::size_t i = 1; i < keys.size(); ++i) {
        const Key& from = keys[i - 1];
        const Key& to = keys[i];
        if (time >= to.time) continue;
        // With keys in time order this never divides by zero.
        float t = (time - from.time) / (to.time - from.time);
        return from.value + (to.value - from.value) * t * t * (3 - 2 * t);
    }
    return keys.back().value;
}
