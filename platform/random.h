#pragma once

#include "platform/vector.h"

#include <cstdint>
#include <string>

// The one random generator of the game. The same seed gives the same run.
class Random {
public:
    static void Seed(std::uint64_t seed);

    static int Range(int min, int max);        // min to max - 1; min when the range is empty
    static float Range(float min, float max);  // both ends included
    static float Value() { return Range(0.0f, 1.0f); }
    static Vector2 InsideUnitCircle();

    // Unpredictable numbers from the system, for texts that must not be guessed.
    static std::uint32_t Secret();
};
