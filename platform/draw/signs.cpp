/*
 * Makes pictures of sprites from the signs of a font. WholeSign dyes or bleaches a copy of the
 * sign and adds a head, all in the size of the font; Finish then brings it to the wanted size,
 * colour and turn. DrawSign stops there, while DrawFigure also mirrors it, adds a shadow or water,
 * and returns where in the picture the feet are.
 */
#include "platform/draw/signs.h"

#include "platform/draw/font.h"
#include "platform/draw/raster.h"

#include <algorithm>
#include <cmath>
#include <unordered_map>

namespace {

// A sign as the font has it.
const Bitmap& SignOf(const std::string& glyph) {
    // Elements of an unordered_map stay in place while it grows, so the returned reference holds.
    static auto& signs = *new std::unordered_map<std::string, Bitmap>;
    auto [known, isNew] = signs.try_emplace(glyph);
    if (isNew) known->second = Fonts::Print(Fonts::Signs(), glyph, {});
    return known->second;
}

// Right and bottom are one behind the last used pixel, so right - left is the width.
struct Edges {
    int left, top, right, bottom;
    float Middle() const { return float(left + right) / 2; }
};

// The part of some rows of a picture that is not empty.
Edges UsedPart(const Bitmap& bitmap, int top, int bottom) {
    // Right stays 0 only if no pixel counts, and then the full rows are returned. Pixels with an
    // alpha below 40 of 255 do not count.
    Edges used{bitmap.width, bitmap.height, 0, 0};
    for (int y = top; y < bottom; ++y)
        for (int x = 0; x < bitmap.width; ++x) {
            if (bitmap.pixels[std::size_t(y * bitmap.width + x)] >> 24 < 40) continue;
            used = {std::min(used.left, x), std::min(used.top, y), std::max(used.right, x + 1),
                    std::max(used.bottom, y + 1)};
        }
    return used.right ? used : Edges{0, top, bitmap.width, bottom};
}

Edges UsedPart(const Bitmap& bitmap) { return UsedPart(bitmap, 0, bitmap.height); }

// The font draws swimmers in a square of water.
void TakeOutWater(Bitmap& bitmap) {
    for (std::uint32_t& pixel : bitmap.pixels) {
        int r = int(pixel >> 16 & 0xff), g = int(pixel >> 8 & 0xff), b = int(pixel & 0xff);
        bool isEdge = pixel >> 24 < 255 && b > g && g > r && b > 2 * r;
        // The second test takes a blue such as (40, 130, 200), the first one the partly clear rim.
        if (isEdge || (b > g + 25 && g > r + 60)) pixel = 0;
    }
}

// All colours become white, and only what is dark stays dark.
void Bleach(Bitmap& bitmap) {
    for (std::uint32_t& pixel : bitmap.pixels) {
        const int light = int(std::max({pixel >> 16 & 0xff, pixel >> 8 & 0xff, pixel & 0xff}));
        // A light of 30 stays 30, 60 becomes 50, 100 stays 100, and from 178 on all is white.
        const int white = std::clamp(2 * (light - 50), std::min(light, 50), 255);
        pixel = (pixel & 0xff000000) | std::uint32_t(white) * 0x010101;
    }
}

// A head over a body, both as the font has them.
Bitmap WithHead(const Bitmap& body, const Sprite::Head& head) {
    const Bitmap& sign = SignOf(head.glyph);
    float height = float(body.height);
    Bitmap sized = Resized(sign, int(height * head.size * float(sign.width) / float(sign.height)),
                           int(height * head.size));
    Edges foot = UsedPart(body), neck = UsedPart(sized);
    int left = int(foot.Middle() - neck.Middle() - height * head.left);
    int top = int(float(foot.bottom - neck.bottom) - height * head.up);
    int above = std::max(-top, 0);
    // Both sides grow alike, so the middle of the body stays the middle of the picture.
    int beside = std::max({-left, left + sized.width - body.width, above / 2});
    Bitmap whole = EmptyBitmap(body.width + 2 * beside, body.height + above);
    Cover(whole, body, beside, above);
    Cover(whole, sized, beside + left, above + top);
    return whole;
}

// Calls for each pixel with its way from the middle of an ellipse, whose edge is 1 away.
template <class Call>
void AroundEllipse(Bitmap& bitmap, Vector2 center, Vector2 half, const Call& call) {
    std::size_t i = 0;
    for (int y = 0; y < bitmap.height; ++y)
        for (int x = 0; x < bitmap.width; ++x)
            call(bitmap.pixels[i++], Vector2{(float(x) + 0.5f - center.x) / half.x,
                                             (float(y) + 0.5f - center.y) / half.y});
}

// Soft, on the ground.
void DrawShadow(Bitmap& bitmap, Vector2 center, Vector2 half) {
    // Beyond the edge the cover is less than 0, which Cover takes as none.
    AroundEllipse(bitmap, center, half, [](std::uint32_t& pixel, Vector2 way) {
        Cover(pixel, {0.16f, 0.12f, 0.2f, 0.34f}, 1 - Dot(way, way));
    });
}

// Sinks a figure into water up to a row, with a ring of foam around it.
void Sink(Bitmap& bitmap, Vector2 center, Vector2 half) {
    AroundEllipse(bitmap, center, half, [](std::uint32_t& pixel, Vector2 way) {
        const float distance = way.Length();
        const bool isInFront = way.y > 0;
        // Foam is full from 0.8 to 0.9 of the way and gone at 0.7 and 1. In front it covers the
        // body, which is erased beyond the ring; behind, the body hides it.
        if (isInFront && distance > 0.85f) pixel = 0;
        const float foam = 1 - std::fabs(distance - 0.85f) / 0.15f;
        if (isInFront || pixel >> 24 == 0) Cover(pixel, {1, 1, 1, 0.8f}, foam * 1.5f);
    });
}

// Leaves out the empty columns at both sides.
void Trim(Drawing& drawing) {
    Bitmap& old = drawing.bitmap;
    int left = old.width, right = 0;
    for (int y = 0; y < old.height; ++y)
        for (int x = 0; x < old.width; ++x) {
            if (old.pixels[std::size_t(y * old.width + x)] >> 24 == 0) continue;
            left = std::min(left, x);
            right = std::max(right, x + 1);
        }
    if (left >= right) return;
    Bitmap trimmed = EmptyBitmap(right - left, old.height);
    for (int y = 0; y < old.height; ++y) {
        auto row = old.pixels.begin() + y * old.width;
        std::copy(row + left, row + right, trimmed.pixels.begin() + y * trimmed.width);
    }
    old = std::move(trimmed);
    // The feet keep their place: with 12 columns cut at the left, 40 becomes 28.
    drawing.left -= left;
}

// The picture as large as the font has it, and the height of its sign without a head over it.
std::pair<Bitmap, int> WholeSign(const Sprite& sprite) {
    Bitmap whole = SignOf(sprite.glyph);
    int height = whole.height;
    // Water goes first, or blue clothes dyed before could go with it.
    if (sprite.sunk > 0) TakeOutWater(whole);
    if (sprite.clothes) Dye(*sprite.clothes, whole.pixels, whole.width);
    if (sprite.isWhite) Bleach(whole);
    if (!sprite.head) return {std::move(whole), height};
    // Only the body is tinted, before it gets its head. Finish leaves the tint out then, or the
    // body would get it twice.
    Tint(whole, sprite.tint);
    return {WithHead(whole, *sprite.head), height};
}

Bitmap Finish(const Sprite& sprite, const Bitmap& whole, int height) {
    int width = int(std::lround(float(height) * float(whole.width) / float(whole.height)));
    Bitmap drawn = Resized(whole, width, height);
    if (!sprite.head) Tint(drawn, sprite.tint);
    Paint(drawn, sprite.paint);
    return sprite.turn == 0 ? drawn : Turned(drawn, sprite.turn);
}

}

Bitmap DrawSign(const Sprite& sprite, int height) {
    return Finish(sprite, WholeSign(sprite).first, height);
}

Drawing DrawFigure(const Sprite& sprite, const Shade& shade, int height, bool isMirrored,
                   bool isOnGround) {
    // Mirroring comes after the turn and reverses it, so the turn is reversed beforehand and the
    // lean stays as given.
    Sprite turned = sprite;
    // People lie the other way round; everything else leans as the road below it does.
    if (isMirrored && !sprite.clothes) turned.turn = -sprite.turn;
    auto [whole, signHeight] = WholeSign(sprite);
    // The height is meant for the sign without its head: if that has 100 of 130 rows, 50 becomes
    // 65.
    Bitmap figure = Finish(turned, whole, height * whole.height / signHeight);
    Tint(figure, shade.tint);
    Paint(figure, shade.paint);
    if (isMirrored) Mirror(figure);
    Edges used = UsedPart(figure);
    float width = float(used.right - used.left);
    Vector2 shadow{std::max(width * 0.46f, 3.0f), std::max(width * 0.17f, 2.0f)};
    int room = int(shadow.y) + 2;
    // Left and top mark the feet, at the middle and the lower edge of what is used. Below and
    // beside them is room for the shadow.
    Drawing drawing{EmptyBitmap(figure.width + 2 * room, used.bottom - used.top + room), 0, 0};
    drawing.left = room + (used.left + used.right) / 2;
    drawing.top = used.bottom - used.top;
    if (isOnGround && sprite.sunk == 0)
        DrawShadow(drawing.bitmap, {float(drawing.left) + shadow.x * 0.15f, float(drawing.top) - 1},
                   shadow);
    Cover(drawing.bitmap, figure, room, -used.top);
    if (sprite.sunk > 0) {
        // With 0.4 sunk, a figure of 100 rows has the water at row 60, and this row now stands on
        // the place instead of the feet. The waist is measured from rows 45 to 60.
        drawing.top = int(float(drawing.top) * (1 - sprite.sunk));
        Edges waist = UsedPart(figure, used.top + drawing.top * 3 / 4, used.top + drawing.top);
        float reach = float(waist.right - waist.left) * 0.62f + height * 0.03f;
        Sink(drawing.bitmap, {float(room) + waist.Middle(), float(drawing.top)},
             {reach, reach * 0.39f});
    }
    // This comes last, as shadow and foam may reach further than the figure.
    Trim(drawing);
    return drawing;
}
