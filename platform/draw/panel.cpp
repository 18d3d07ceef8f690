/*
 * Draws the shapes of widgets by measuring how far the middle of a pixel lies from an edge. That
 * distance, shifted by half a pixel, becomes the cover of a colour, which makes edges soft. Layers
 * are laid from back to front, so their order decides what hides what. A drawing also tells where
 * the widget begins in it, which leaves space for the shadows of panels and rings.
 */
#include "platform/draw/panel.h"

#include "platform/draw/raster.h"

#include <algorithm>
#include <cmath>
#include <numbers>

namespace {

// Calls for every pixel with the place of its middle.
template <class Call>
void ForPixels(Bitmap& bitmap, const Call& call) {
    std::size_t i = 0;
    for (int y = 0; y < bitmap.height; ++y)
        for (int x = 0; x < bitmap.width; ++x)
            call(bitmap.pixels[i++], Vector2{float(x) + 0.5f, float(y) + 0.5f});
}

// A rounded rectangle in a picture.
struct Box {
    Vector2 center;
    Vector2 half;
    float round;

    // The rounding is limited to half the shorter side: a box of 40 by 20 with 15 gets 10.
    Box(Vector2 corner, Vector2 size, float round)
        : center(corner + size * 0.5f),
          half(size * 0.5f),
          round(std::min({round, size.x / 2, size.y / 2})) {}

    float Distance(Vector2 place) const { return DistanceToBox(place - center, half, round); }
    float Height(float y) const { return (y - center.y + half.y) / (2 * half.y); }  // 0 to 1, down
};

// Buttons shine in their upper half.
float Gloss(const Box& body, Vector2 place, float inset) {
    float down = body.Height(place.y);
    if (down > 0.46f) return 0;
    // The shine sets in over one pixel, inset from the edge, and reaches 16 percent of white.
    return std::clamp(-body.Distance(place) - inset, 0.0f, 1.0f) * 0.16f;
}

}

// DrawPanel repeats one colour beyond this many columns, so it must not be too small for the look.
// Round 10, shadow 4, edge width 2 and scale 2 give (10 + 2 + 5) * 2 = 34.
int CornerOfPanel(const Look& look, float scale) {
    return int(std::ceil((std::max(look.round, look.shadow * 2) + look.edgeWidth + 5) * scale));
}

Drawing DrawPanel(const Look& look, Vector2 size, float scale) {
    float shadow = look.shadow * scale;
    float lip = look.lip.a > 0 ? look.lipHeight * scale : 0;
    float edge = look.edge.a > 0 ? look.edgeWidth * scale : 0;
    // The shadow lies 0.6 of its size lower and fades out 1.4 of it beyond the panel, so it
    // reaches twice its size down. A shadow of 5 pixels needs 11 with the spare one.
    int room = int(std::ceil(shadow * 2)) + 1;
    Vector2 corner{float(room), float(room)};
    Box whole(corner, size, look.round * scale);
    // The body ends above the lip, which is drawn in the whole shape and so stays visible as a
    // strip below.
    Box body(corner, size - Vector2{0, lip}, look.round * scale);
    Drawing drawing{
        EmptyBitmap(int(std::ceil(size.x)) + 2 * room, int(std::ceil(size.y)) + 2 * room), room,
        room};
    auto pixelAt = [&](Vector2 place) {
        std::uint32_t pixel = 0;
        float distance = body.Distance(place);
        // With a lip the long way is taken even here, because the gloss may still be added.
        if (distance < -edge - 2 && lip == 0)  // well inside
            return PixelOf(Mix(look.top, look.bottom, body.Height(place.y)));
        if (shadow > 0) {
            float depth = 1 - whole.Distance(place - Vector2{0, shadow * 0.6f}) / (shadow * 1.4f);
            depth = std::clamp(depth, 0.0f, 1.0f);
            Cover(pixel, {0.25f, 0.13f, 0.05f, 0.3f}, depth * depth);
        }
        if (lip > 0) Cover(pixel, look.lip, 0.5f - whole.Distance(place));
        Color color = Mix(look.top, look.bottom, std::clamp(body.Height(place.y), 0.0f, 1.0f));
        if (edge > 0) Cover(pixel, look.edge, 0.5f - distance);
        Cover(pixel, color, 0.5f - distance - edge);
        if (lip > 4 * scale) Cover(pixel, {1, 1, 1, 1}, Gloss(body, place, 4 * scale));
        return pixel;
    };
    // Between its corners a row has one colour, and its ends mirror each other.
    int width = drawing.bitmap.width;
    int end = std::min(room + CornerOfPanel(look, scale), width);
    // With a whole width the margins on both sides are equal: 100 and a room of 3 make 106
    // columns, and the last copies the first. A width of 100.5 leaves 3 on the left and 3.5 on the
    // right, so the right end is computed.
    bool isEven = size.x == std::floor(size.x);
    for (int y = 0; y < drawing.bitmap.height; ++y) {
        std::uint32_t* row = drawing.bitmap.pixels.data() + std::ptrdiff_t(y) * width;
        auto at = [y](int x) { return Vector2{float(x) + 0.5f, float(y) + 0.5f}; };
        for (int x = 0; x < end; ++x) row[x] = pixelAt(at(x));
        if (end < width - end) std::fill(row + end, row + width - end, pixelAt(at(end)));
        // In a narrow panel both ends overlap; starting at the later bound keeps to pixels whose
        // mirror image is already there.
        for (int x = std::max(end, width - end); x < width; ++x)
            row[x] = isEven ? row[width - 1 - x] : pixelAt(at(x));
    }
    return drawing;
}

Drawing DrawBar(Color color, Vector2 size, float share) {
    float inset = size.y * 0.14f;
    Vector2 inner{size.x - 2 * inset, size.y - 2 * inset};
    // The bar never gets shorter than it is high, so its ends stay round. In 100 by 20 the inner
    // part is 94.4 by 14.4; a share of 0.5 is 47.2 long, and one of 0.1 is 14.4 instead of 9.4.
    Box bar({inset, inset}, {std::max(inner.x * share, inner.y), inner.y}, inner.y / 2);
    Color dark = Mix(color, {color.r * 0.9f, color.g * 0.72f, color.b * 0.5f, color.a}, 0.5f);
    Drawing drawing{EmptyBitmap(int(std::ceil(size.x)), int(std::ceil(size.y))), 0, 0};
    ForPixels(drawing.bitmap, [&](std::uint32_t& pixel, Vector2 place) {
        float distance = bar.Distance(place);
        float down = std::clamp(bar.Height(place.y), 0.0f, 1.0f);
        Cover(pixel, Mix(Mix(color, {1, 1, 1, color.a}, 0.25f), dark, down), 0.5f - distance);
    });
    return drawing;
}

Drawing DrawRing(Color color, float size, float share) {
    Drawing drawing{EmptyBitmap(int(std::ceil(size)) + 4, int(std::ceil(size)) + 6), 2, 2};
    Vector2 center{size / 2 + 2, size / 2 + 2};
    float width = size * 0.16f;
    ForPixels(drawing.bitmap, [&](std::uint32_t& pixel, Vector2 place) {
        Vector2 way = place - center;
        float distance = way.Length() - size / 2;
        float below = (way - Vector2{0, 2}).Length() - size / 2;
        Cover(pixel, {0.2f, 0.1f, 0.1f, 0.3f}, 0.5f - below);
        Cover(pixel, {1, 1, 1, 1}, 0.5f - distance);
        // Turns count clockwise from the top: right is 0.25, below is 0.5, and left comes out as
        // -0.25, which the next line makes 0.75.
        float turn = std::atan2(way.x, -way.y) / (2 * std::numbers::pi_v<float>);
        if (turn < 0) turn += 1;
        // The ring lies one pixel inside the white disc. For size 50 it is 8 wide, between the
        // radii 24 and 16.
        float isRing = std::min(-distance - 1, distance + width + 1) + 0.5f;
        Cover(pixel, turn <= share ? color : Color{0.9f, 0.88f, 0.84f, 1}, isRing);
    });
    return drawing;
}

Drawing DrawSlice(Color color, float size, float share) {
    const float half = share * std::numbers::pi_v<float>;
    const bool isNarrow = share <= 0.5f;
    // The widest place of a narrow slice is the chord between its outer corners. A share of 0.25
    // with size 100 has 45 degrees to each side, so it is 70.7 wide and 50 high.
    const float width = isNarrow ? size * std::sin(half) : size;
    const float height = isNarrow ? size / 2 : size;
    Drawing drawing{EmptyBitmap(int(std::ceil(width)), int(std::ceil(height))), 0, 0};
    const Vector2 center{width / 2, size / 2};
    const Vector2 side{std::cos(half), std::sin(half)};  // along its edge: down and to the right
    ForPixels(drawing.bitmap, [&](std::uint32_t& pixel, Vector2 place) {
        Vector2 way = place - center;
        float isRound = size / 2 - way.Length() + 0.5f;
        // How far the pixel is inside the right edge, and through fabs also the left one. For a
        // share of 0.5 it is simply the height above the centre.
        float isInside = -way.y * side.y - std::fabs(way.x) * side.x + 0.5f;
        Color shade = Mix(color, {1, 1, 1, color.a}, 0.35f * (1 - 2 * way.Length() / size));
        Cover(pixel, shade, std::min(isRound, isInside));
    });
    return drawing;
}
