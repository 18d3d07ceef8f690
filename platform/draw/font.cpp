#include "platform/draw/font.h"

#include "platform/text.h"

#include <array>
#include <map>
#include <string>

namespace {

constexpr const char* TextFile = "/usr/share/fonts/truetype/wqy/wqy-microhei.ttc";
constexpr const char* SignFile = "/usr/share/fonts/truetype/noto/NotoColorEmoji.ttf";
constexpr int SignPixels = 109;  // the one size that the signs have
constexpr std::size_t MaxPixels = 400;

// Read once: every size of a font is opened from memory.
struct FontFile {
    void* data = nullptr;
    std::size_t size = 0;
};
auto& files = *new std::map<std::string, FontFile>;

TTF_Font* Open(const char* file, int pixels) {
    static const bool isReady = TTF_Init() == 0;
    FontFile& bytes = files[file];
    if (!bytes.data) bytes.data = SDL_LoadFile(file, &bytes.size);
    if (!isReady || !bytes.data) Fail("the font {0} is missing", file);
    return TTF_OpenFontRW(SDL_RWFromConstMem(bytes.data, int(bytes.size)), 1, pixels);
}

}

// Opens a font when its size is wanted for the first time.
using FontsBySize = std::array<TTF_Font*, MaxPixels>;

static TTF_Font* TextFont(FontsBySize& fonts, int pixels, int outline) {
    TTF_Font*& font = fonts.at(std::size_t(pixels));
    if (!font) {
        font = Open(TextFile, pixels);
        TTF_SetFontHinting(font, TTF_HINTING_LIGHT);
        TTF_SetFontOutline(font, outline);
    }
    return font;
}

TTF_Font* Fonts::Text(int pixels) {
    static FontsBySize fonts{};
    return TextFont(fonts, pixels, 0);
}

TTF_Font* Fonts::Outline(int pixels, int width) {
    static FontsBySize fonts{};
    return TextFont(fonts, pixels, width);
}

TTF_Font* Fonts::Signs() {
    static TTF_Font* font = Open(SignFile, SignPixels);
    return font;
}
