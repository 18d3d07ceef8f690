#pragma once

#include <vector>

// A value that changes over time, smoothly from key to key; before the first and after the last it
// keeps their values.
struct AnimationCurve {
    struct Key {
        float time;
        float value;
    };
    std::vector<Key> keys{{0, 0}, {1, 1}};

    float Evaluate(float time) const;
};
