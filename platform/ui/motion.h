#pragma once

#include "platform/effects.h"

// How a widget moves while its animator plays a state. The states stand in assets/motions.txt; an
// unknown one moves nothing.
struct Motion {
    Vector2 way;  // from its place, in units
    float scale = 1;
    float alpha = 1;
};

Motion MotionOf(const Animator& animator);
