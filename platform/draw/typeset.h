#pragma once

#include "platform/vector.h"

#include <optional>
#include <string>
#include <string_view>
#include <vector>

// Texts set into lines. All lengths are in heights of the font, so that one setting serves every
// size.
constexpr float LineHeight = 1.25f;

// Characters of one colour that stand together in a line, or a sign of the emoji font.
struct TextRun {
    std::string text;
    bool isSign = false;
    std::optional<Color> color;  // of a tag around it
    float x = 0;                 // from the beginning of the line
    float width = 0;
};

struct TextLine {
    std::vector<TextRun> runs;
    float width = 0;
};

// Breaks lines where the text does and, with a width, where it must. "<color=#rrggbbaa>...</color>"
// colours what stands in it.
std::vector<TextLine> Typeset(std::string_view text, float maxWidth = 0);

// The width of the widest line without breaking any.
float WidthOf(std::string_view text);
