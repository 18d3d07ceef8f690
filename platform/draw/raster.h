#pragma once

#include "platform/bitmap.h"
#include "platform/vector.h"

#include <SDL_surface.h>
#include <algorithm>
#include <cmath>
#include <vector>

// Drawing into pixels, which are not multiplied by their cover.

inline std::uint32_t PixelOf(Color color) {
    auto part = [](float value) { return std::uint32_t(value * 255 + 0.5f); };
    return part(color.a) << 24 | part(color.r) << 16 | part(color.g) << 8 | part(color.b);
}

// One colour tints the other.
inline Color operator*(Color a, Color b) { return {a.r * b.r, a.g * b.g, a.b * b.b, a.a * b.a}; }

// The second colour has the share.
inline Color Mix(Color a, Color b, float share) {
    auto mix = [share](float from, float to) { return from + (to - from) * share; };
    return {mix(a.r, b.r), mix(a.g, b.g), mix(a.b, b.b), mix(a.a, b.a)};
}

// Lays a colour over a pixel; cover goes with the colour's own.
inline void Cover(std::uint32_t& pixel, Color color, float cover) {
    float over = color.a * std::clamp(cover, 0.0f, 1.0f);
    if (over <= 0) return;
    float under = float(pixel >> 24) / 255 * (1 - over);
    float all = over + under;
    auto part = [&](float value, int shift) {
        float old = float(pixel >> shift & 0xff);
        return std::uint32_t((value * 255 * over + old * under) / all + 0.5f) << shift;
    };
    pixel = std::uint32_t(all * 255 + 0.5f) << 24 | part(color.r, 16) | part(color.g, 8) |
            part(color.b, 0);
}

// Lays a picture over another one.
void Cover(Bitmap& bitmap, const Bitmap& over, int left, int top);

Bitmap EmptyBitmap(int width, int height);
Bitmap CopyOf(const SDL_Surface& surface);  // whose pixels are 0xAARRGGBB, too
// The same picture in another size, averaged and not skipped.
Bitmap Resized(const Bitmap& bitmap, int width, int height);
Bitmap Turned(const Bitmap& bitmap, float degrees);  // against the clock
void Mirror(Bitmap& bitmap);
void Tint(Bitmap& bitmap, Color color);
void MakeGrey(Bitmap& bitmap);
// Lays a colour over what is drawn: white makes it pale, a dark one a silhouette.
void Paint(Bitmap& bitmap, Color color);

// How far a point is outside a rounded rectangle; less than 0 inside.
inline float DistanceToBox(Vector2 p, Vector2 half, float round) {
    float x = std::fabs(p.x) - half.x + round;
    float y = std::fabs(p.y) - half.y + round;
    float outside = Vector2{std::max(x, 0.0f), std::max(y, 0.0f)}.Length();
    return outside + std::min(std::max(x, y), 0.0f) - round;
}

// A polygon with its corners in the order of the clock (y goes down): how much of a pixel it
// covers.
float CoverOfPolygon(const std::vector<Vector2>& corners, Vector2 pixel);
