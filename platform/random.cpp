/*
 * Draws repeatable numbers by stepping and mixing one shared 64-bit state, so a run depends on the
 * seed and the order of all draws; Secret leaves that state alone.
 */
#include "platform/random.h"

#include <random>

namespace {

std::uint64_t sequence = 0;

std::uint64_t Mix(std::uint64_t z) {
    z = (z ^ (z >> 30)) * 0xbf58476d1ce4e5b9;
    z = (z ^ (z >> 27)) * 0x94d049bb133111eb;
    return z ^ (z >> 31);
}

std::uint32_t Next() {
    sequence += 0x9e3779b97f4a7c15;
    return std::uint32_t(Mix(sequence) >> 32);
}

}

void Random::Seed(std::uint64_t seed) { sequence = Mix(seed + 1); }

int Random::Range(int min, int max) {
    if (max <= min) return min;
    std::uint64_t count = std::uint64_t(std::int64_t(max) - min);
    // For 3 to 7 the count is 4: a draw of 2^31, half the 32-bit range, gives 3 + 2 = 5.
    return int(min + std::int64_t(Next() * count >> 32));
}

float Random::Range(float min, float max) {
    float share = float(Next() >> 8) / float((1 << 24) - 1);
    return min + (max - min) * share;
}

Vector2 Random::InsideUnitCircle() {
    while (true) {
        Vector2 point{Range(-1.0f, 1.0f), Range(-1.0f, 1.0f)};
        if (Dot(point, point) <= 1) return point;
    }
}

std::uint32_t Random::Secret() {
    static std::random_device device;
    return device();
}
