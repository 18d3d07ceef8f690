#pragma once

#include "platform/vector.h"

namespace Tessel {

struct Const {
    static constexpr int Invalid_Int = -1;  // no ID, index, level or state name
    static constexpr float Invalid_Float = -1;
    // Where hidden and pooled scene objects wait instead of being switched off.
    static constexpr Vector3 Invisible_Postion{-10000, -10000, -10000};
    static constexpr float RightAngles = 90;
};

}
