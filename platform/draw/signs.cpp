#include "platform/draw/signs.h"

#include "platform/draw/font.h"
#include "platform/draw/raster.h"

#include <algorithm>
#include <cmath>
#include <unordered_map>

namespace {

// A sign as the font has it.
const Bitmap& SignOf(const std::string& glyph) {
    static auto& signs = *new std::unordered_map<std::string, Bitmap>;
    auto [known, isNew] = signs.try_emplace(glyph);
    if (!isNew) return known->second;
    SDL_Surface* drawn =
        TTF_RenderUTF8_Blended(Fonts::Signs(), glyph.c_str(), {255, 255, 255, 255});
    known->second = EmptyBitmap(drawn ? drawn->w : 1, drawn ? drawn->h : 1);
    for (int y = 0; drawn && y < drawn->h; ++y) {
        auto* row = reinterpret_cast<const std::uint32_t*>(static_cast<const char*>(drawn->pixels) +
                                                           y * drawn->pitch);
        std::copy(row, row + drawn->w, known->second.pixels.begin() + y * drawn->w);
    }
    SDL_FreeSurface(drawn);
    return known->second;
}

struct Edges {
    int left, top, right, bottom;
};

// The part of a picture that is not empty.
Edges UsedPart(const Bitmap& bitmap) {
    Edges used{bitmap.width, bitmap.height, 0, 0};
    for (int y = 0; y < bitmap.height; ++y)
        for (int x = 0; x < bitmap.width; ++x) {
            if (bitmap.pixels[std::size_t(y * bitmap.width + x)] >> 24 < 40) continue;
            used = {std::min(used.left, x), std::min(used.top, y), std::max(used.right, x + 1),
                    std::max(used.bottom, y + 1)};
        }
    return used.right ? used : Edges{0, 0, bitmap.width, bitmap.height};
}

// A soft ellipse on the ground.
void DrawShadow(Bitmap& bitmap, Vector2 center, Vector2 half) {
    std::size_t i = 0;
    for (int y = 0; y < bitmap.height; ++y)
        for (int x = 0; x < bitmap.width; ++x, ++i) {
            float right = (float(x) + 0.5f - center.x) / half.x;
            float down = (float(y) + 0.5f - center.y) / half.y;
            float distance = std::sqrt(right * right + down * down);
            Cover(bitmap.pixels[i], {0.16f, 0.12f, 0.2f, 0.34f}, 1 - distance * distance);
        }
}

}

Bitmap DrawSign(const Sprite& sprite, int height) {
    const Bitmap& sign = SignOf(sprite.glyph);
    Bitmap whole = sign;
    if (sprite.clothes) Dye(*sprite.clothes, whole.pixels, whole.width);
    int width = int(std::lround(float(height) * float(sign.width) / float(sign.height)));
    Bitmap drawn = Resized(whole, width, height);
    Tint(drawn, sprite.tint);
    return sprite.turn == 0 ? drawn : Turned(drawn, sprite.turn);
}

Drawing DrawFigure(const Sprite& sprite, int height, bool isMirrored) {
    Bitmap figure = DrawSign(sprite, height);
    if (isMirrored) Mirror(figure);
    Edges used = UsedPart(figure);
    float width = float(used.right - used.left);
    Vector2 shadow{std::max(width * 0.46f, 3.0f), std::max(width * 0.17f, 2.0f)};
    int room = int(shadow.y) + 2;
    Drawing drawing{EmptyBitmap(figure.width + 2 * room, used.bottom - used.top + room), 0, 0};
    drawing.left = room + (used.left + used.right) / 2;
    drawing.top = used.bottom - used.top;
    DrawShadow(drawing.bitmap, {float(drawing.left) + shadow.x * 0.15f, float(drawing.top) - 1},
               shadow);
    Cover(drawing.bitmap, figure, room, -used.top);
    return drawing;
}
