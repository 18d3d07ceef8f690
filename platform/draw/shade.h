#pragma once

#include "platform/effects.h"

// What its renderer does to a picture: with colours of its own, and with the switches of its
// shader, which assets/shades.txt names.
struct Shade {
    Color tint;
    Color paint{1, 1, 1, 0};  // is laid over it
    friend bool operator==(const Shade&, const Shade&) = default;
};

Shade ShadeOf(const Renderer& renderer);
