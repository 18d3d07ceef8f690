/*
 * Turns a text into a picture. Typeset breaks it into lines measured in font heights; DrawText
 * finds the width they need, and a Printer makes an empty picture with room around it and prints
 * line after line into it.
 */
#include "platform/draw/text_picture.h"

#include "platform/draw/font.h"
#include "platform/draw/raster.h"
#include "platform/draw/typeset.h"

#include <algorithm>
#include <cmath>

namespace {

// Prints the lines of a text into a picture. Letters have whole sizes and may be wider than their
// text by a little.
class Printer {
public:
    Printer(const TextLook& look, float width, const std::vector<TextLine>& lines)
        : look(look),
          pixels(std::max(int(std::lround(look.size)), 6)),
          outline(look.outline.a > 0 ? std::max(pixels / 11, 1) : 0),
          bold(std::max(pixels / 26, pixels >= 12 ? 1 : 0)),
          width(width),
          lineHeight(look.size * LineHeight) {
        // Whole letter sizes can outgrow the text: at size 25.5 letters have 26 pixels, and a line
        // of 10 heights takes 260 instead of 255. Both sides get the difference.
        float widest = width;
        for (const TextLine& line : lines) widest = std::max(widest, line.width * float(pixels));
        int side = outline + 2 + int(std::ceil(widest - width));
        int above = outline + 2 + pixels / 8;
        drawing = {EmptyBitmap(int(std::ceil(width)) + 2 * side + bold,
                               int(lineHeight * float(lines.size())) + 2 * above),
                   side, above};
    }

    void Print(const TextLine& line, int number) {
        // Turns -1, 0 and 1 into none, half and all of the free room.
        float start = (width - line.width * float(pixels)) * (look.align + 1) / 2;
        int top = drawing.top + int(lineHeight * float(number));
        auto leftOf = [&](const TextRun& run) {
            return drawing.left + int(std::lround(start + run.x * float(pixels)));
        };
        // All outlines come first, or one would cover the letters of the run before it.
        for (const TextRun& run : line.runs)
            if (outline && !run.isSign)
                Stamp(Fonts::Outline(pixels, outline), run, look.outline, leftOf(run) - outline,
                      top - outline);
        for (const TextRun& run : line.runs)
            if (run.isSign)
                PrintSign(run, leftOf(run), top);
            else
                Stamp(Fonts::Text(pixels), run, run.color.value_or(look.color), leftOf(run), top);
    }

    Drawing drawing;

private:
    // The font's own bold would clog dense characters: they are printed twice, a little apart.
    void Stamp(TTF_Font* font, const TextRun& run, Color color, int left, int top) {
        Bitmap printed = Fonts::Print(font, run.text, color);
        // Centres the font's box in the line. Outlines use the plain font's height too, so they
        // stay around their letters.
        int rise = (TTF_FontHeight(Fonts::Text(pixels)) - int(lineHeight)) / 2;
        Cover(drawing.bitmap, printed, left, top - rise);
        if (bold) Cover(drawing.bitmap, printed, left + bold, top - rise);
    }

    void PrintSign(const TextRun& run, int left, int top) {
        Sprite sign;
        sign.glyph = run.text;
        int height = int(std::lround(look.size * 1.12f));
        Cover(drawing.bitmap, DrawSign(sign, height), left, top + (int(lineHeight) - height) / 2);
    }

    // The order matters: outline and bold are worked out from pixels.
    const TextLook& look;
    int pixels;
    int outline;
    int bold;
    float width;
    float lineHeight;
};

}

Drawing DrawText(const std::string& content, const TextLook& look, float maxWidth) {
    std::vector<TextLine> lines = Typeset(content, maxWidth / look.size);
    float width = maxWidth;
    // A line that can't be broken may be wider than asked; with no width given, the widest line
    // decides.
    for (const TextLine& line : lines) width = std::max(width, line.width * look.size);
    Printer printer(look, width, lines);
    for (std::size_t i = 0; i < lines.size(); ++i) printer.Print(lines[i], int(i));
    return std::move(printer.drawing);
}
