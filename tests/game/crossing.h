#pragma once

#include "platform/vector.h"

// Which side of the line from a to b a point is on.
inline float Side(Vector3 a, Vector3 b, Vector3 point) { return Cross(b - a, point - a).y; }

inline bool IsCrossing(Vector3 a, Vector3 b, Vector3 c, Vector3 d) {
    return Side(a, b, c) * Side(a, b, d) < 0 && Side(c, d, a) * Side(c, d, b) < 0;
}
