#pragma once

#include "platform/bitmap.h"
#include "platform/vector.h"

#include <SDL_ttf.h>
#include <string>

// The fonts of the game: one for texts, one for the coloured signs of which all pictures are made.
// A font that is not installed is an error.
class Fonts {
public:
    static TTF_Font* Text(int pixels);
    static TTF_Font* Outline(int pixels, int width);  // of the text font's characters
    static TTF_Font* Signs();

    // A single pixel when there is nothing to print.
    static Bitmap Print(TTF_Font* font, const std::string& text, Color color);
};
