/*
 * Places the particles of a system by their number and the time played, without keeping any state
 * between frames. A system that loops sends a few up in turn; another throws a bunch at once. All
 * share one picture from the store, and their fading is done by the brush.
 */
#include "platform/draw/particles.h"

#include <algorithm>
#include <cmath>

namespace {

constexpr int BurstCount = 9;
constexpr int LoopCount = 3;
constexpr double LoopSeconds = 1.6;
constexpr float Size = 22;

// A particle's way from the place of its system, with y up, and how much of it is left to see.
struct Spark {
    Vector2 way;
    float alpha;
};

// Thrown up and falling.
Spark Burst(int number, float share) {
    // Spreads the nine evenly from -1 to 1: number 0 goes left, 4 straight up, 8 right.
    float side = float(number) / (BurstCount - 1) * 2 - 1;
    float power = 1 + 0.35f * std::sin(float(number) * 5);
    // At power 1 the end is 40 below the start; fading begins at three quarters of the way.
    return {{side * 70 * share, 190 * power * share - 230 * share * share},
            std::clamp((1 - share) * 4, 0.0f, 1.0f)};
}

// Rising and fading, one after the other.
Spark Rising(int number, double seconds) {
    const double rounds = seconds / LoopSeconds + double(number) / LoopCount;
    // At 2 seconds number 0 has made 1.25 rounds, so its share is 0.25.
    const float share = float(rounds - std::floor(rounds));
    // Nothing is left to see at either end of a round, which hides the jump back down.
    return {{std::sin(float(number) * 2.4f + share * 3) * 10, share * 46},
            std::sin(share * 3.14f) * 0.85f};
}

}

void DrawParticles(Brush& brush, PictureStore& pictures, const ParticleSystem& system,
                   Vector2 place, float scale, float sharpness) {
    if (!system.picture || !system.IsPlaying()) return;
    int height = std::max(int(std::lround(Size * system.picture->size * scale * sharpness)), 4);
    const ScreenPicture& picture =
        pictures.Get(PictureKey().Add("particle").Add(system.picture->glyph).Add(height), [&] {
            return Drawing{DrawSign(*system.picture, height), height / 2, height / 2};
        });
    // Pictures have sharpness times as many pixels as their place on the screen.
    auto onScreen = [sharpness](int pixels) { return int(float(pixels) / sharpness); };
    const double seconds = system.PlayedSeconds();
    for (int i = 0; i < (system.loops ? LoopCount : BurstCount); ++i) {
        Spark spark = system.loops ? Rising(i, seconds) : Burst(i, float(seconds) / system.seconds);
        SDL_Rect to{int(place.x + spark.way.x * scale) - onScreen(picture.left),
                    int(place.y - spark.way.y * scale) - onScreen(picture.top),
                    onScreen(picture.width), onScreen(picture.height)};
        brush.Lay(picture, picture.Whole(), to, {spark.alpha});
    }
}
