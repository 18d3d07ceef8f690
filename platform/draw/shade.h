#pragma once

#include "platform/effects.h"

// What the switches of its shader do to a picture; assets/shades.txt names them.
struct Shade {
    Color tint;
    float light = 0;  // 1: white
    friend bool operator==(const Shade&, const Shade&) = default;
};

Shade ShadeOf(const Renderer& renderer);
