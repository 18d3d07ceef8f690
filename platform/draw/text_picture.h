#pragma once

#include "platform/draw/signs.h"

#include <string>

// How a text looks, in pixels.
struct TextLook {
    float size = 26;  // height of the font
    Color color;
    Color outline{1, 1, 1, 0};
    float align = -1;  // of its lines: -1 left, 0 in the middle, 1 right
};

// A text as a picture; its place is the upper left corner of its rectangle. With a width it breaks
// its lines there.
Drawing DrawText(const std::string& content, const TextLook& look, float maxWidth);
