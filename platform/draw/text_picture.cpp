#include "platform/draw/text_picture.h"

#include "platform/draw/font.h"
#include "platform/draw/raster.h"
#include "platform/draw/typeset.h"

#include <algorithm>
#include <cmath>

namespace {

// Prints characters at a place, from the top of the line.
void Print(Bitmap& bitmap, TTF_Font* font, const std::string& text, Color color, int left,
           int top) {
    if (color.a <= 0 || text.empty()) return;
    std::uint32_t pixel = PixelOf(color);
    SDL_Color ink{Uint8(pixel >> 16), Uint8(pixel >> 8), Uint8(pixel), 255};
    SDL_Surface* printed = TTF_RenderUTF8_Blended(font, text.c_str(), ink);
    if (!printed) return;
    Bitmap over = EmptyBitmap(printed->w, printed->h);
    for (int y = 0; y < printed->h; ++y) {
        auto* row = reinterpret_cast<const std::uint32_t*>(
            static_cast<const char*>(printed->pixels) + y * printed->pitch);
        std::copy(row, row + printed->w, over.pixels.begin() + y * printed->w);
    }
    SDL_FreeSurface(printed);
    if (color.a < 1) Tint(over, {1, 1, 1, color.a});
    Cover(bitmap, over, left, top);
}

}

Drawing DrawText(const std::string& content, const TextLook& look, float maxWidth) {
    int pixels = std::max(int(std::lround(look.size)), 6);
    int outline = look.outline.a > 0 ? std::max(pixels / 11, 1) : 0;
    int bold = std::max(pixels / 26, pixels >= 15 ? 1 : 0);  // printed twice, so far apart
    int room = outline + 2;
    float lineHeight = look.size * LineHeight;
    std::vector<TextLine> lines = Typeset(content, maxWidth / look.size);
    float width = maxWidth;
    for (const TextLine& line : lines) width = std::max(width, line.width * look.size);

    Drawing drawing{EmptyBitmap(int(width) + 2 * room + bold + 1,
                                int(lineHeight * float(lines.size())) + 2 * room + pixels / 4),
                    room, room};
    TTF_Font* font = Fonts::Text(pixels);
    int rise = (TTF_FontHeight(font) - int(lineHeight)) / 2;
    for (std::size_t i = 0; i < lines.size(); ++i) {
        float start = (width - lines[i].width * look.size) * (look.align + 1) / 2;
        int top = room + int(lineHeight * float(i)) - rise;
        auto leftOf = [&](const TextRun& run) {
            return room + int(std::lround(start + run.x * look.size));
        };
        for (const TextRun& run : lines[i].runs)
            if (outline && !run.isSign)
                for (int x : {0, bold})
                    Print(drawing.bitmap, Fonts::Outline(pixels, outline), run.text, look.outline,
                          leftOf(run) - outline + x, top - outline);
        for (const TextRun& run : lines[i].runs) {
            if (run.isSign) {
                Sprite sign;
                sign.glyph = run.text;
                int height = int(std::lround(look.size * 1.12f));
                Cover(drawing.bitmap, DrawSign(sign, height), leftOf(run),
                      room + int(lineHeight * float(i)) + (int(lineHeight) - height) / 2);
                continue;
            }
            for (int x : {0, bold})
                Print(drawing.bitmap, font, run.text, run.color.value_or(look.color),
                      leftOf(run) + x, top);
        }
    }
    return drawing;
}
