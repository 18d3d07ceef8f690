#pragma once

#include "framework/math_f.h"
#include "platform/log.h"

#include <chrono>
#include <cmath>
#include <cstdint>
#include <cstdlib>
#include <iostream>
#include <random>
#include <string>

// What runs without a window have in common.

// 1 January 2026, 08:00: when they begin.
constexpr std::int64_t Morning = 639'028'512'000'000'000;

// The shortest frame that the game counts as so many milliseconds.
inline float FrameOf(int ms) {
    float seconds = float(ms) / 1000;
    while (Tessel::Math_F::FloatToInt1000(seconds) < ms) seconds = std::nextafter(seconds, 2.0f);
    return seconds;
}

// What a run with troubles draws from, so that they leave the game's own random numbers alone.
class Troubles {
public:
    explicit Troubles(int seed) : dice(std::uint32_t(seed)) {}

    bool Happen(int oneIn) { return dice() % std::uint32_t(oneIn) == 0; }
    int From(int least, int most) { return least + int(dice() % std::uint32_t(most - least + 1)); }

private:
    std::mt19937 dice;
};

// An error that a frame survives still ends a run that checks.
inline void StopAtErrors() {
    Log::SetHook([](const std::string& text, const std::string&, Log::Kind kind) {
        if (kind != Log::Kind::Exception) return;
        std::cerr << text << "\n";
        std::_Exit(1);
    });
}

template <class Value>
void Say(const std::string& name, const Value& value) {
    std::cout << name << ": " << value << "\n";
}
