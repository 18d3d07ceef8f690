#include "platform/draw/font.h"

#include "platform/text.h"

#include <array>

namespace {

constexpr const char* TextFile = "/usr/share/fonts/truetype/wqy/wqy-microhei.ttc";
constexpr const char* SignFile = "/usr/share/fonts/truetype/noto/NotoColorEmoji.ttf";
constexpr int SignPixels = 109;  // the one size that the signs have
constexpr std::size_t MaxPixels = 400;

TTF_Font* Open(const char* file, int pixels) {
    static const bool isReady = TTF_Init() == 0;
    TTF_Font* font = isReady ? TTF_OpenFont(file, pixels) : nullptr;
    if (!font) Fail("the font {0} is missing", file);
    return font;
}

}

TTF_Font* Fonts::Text(int pixels) {
    static std::array<TTF_Font*, MaxPixels> fonts{};
    TTF_Font*& font = fonts.at(std::size_t(pixels));
    if (!font) {
        font = Open(TextFile, pixels);
        TTF_SetFontHinting(font, TTF_HINTING_LIGHT);
    }
    return font;
}

TTF_Font* Fonts::Signs() {
    static TTF_Font* font = Open(SignFile, SignPixels);
    return font;
}
