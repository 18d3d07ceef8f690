/*
 * Opens the fonts for text, outlines and emoji signs, and prints text with them into bitmaps. Each
 * font file is mapped into memory once and stays mapped, because the open fonts go on reading from
 * there. Opened fonts are kept and handed out again, so callers must not close them.
 */
#include "platform/draw/font.h"

#include "platform/draw/raster.h"
#include "platform/text.h"

#include <array>
#include <fcntl.h>
#include <string_view>
#include <sys/mman.h>
#include <sys/stat.h>
#include <unistd.h>

namespace {

constexpr const char* TextFile = "/usr/share/fonts/truetype/wqy/wqy-microhei.ttc";
constexpr const char* SignFile = "/usr/share/fonts/truetype/noto/NotoColorEmoji.ttf";
constexpr int SignPixels = 109;  // the one size that the signs have
constexpr std::size_t MaxPixels = 400;

// The bytes of a file, read only where somebody looks; the fonts are large.
std::string_view Map(const char* file, const char* package) {
    int handle = open(file, O_RDONLY);
    struct stat about {};
    if (handle < 0 || fstat(handle, &about) != 0)
        Fail("the font {0} is missing; the package {1} brings it", file, package);
    std::size_t size = std::size_t(about.st_size);
    void* bytes = mmap(nullptr, size, PROT_READ, MAP_PRIVATE, handle, 0);
    // The mapping outlasts the handle.
    close(handle);
    if (bytes == MAP_FAILED) Fail("the font {0} cannot be read", file);
    return {static_cast<const char*>(bytes), size};
}

TTF_Font* OpenFont(std::string_view bytes, int pixels) {
    static const bool isReady = TTF_Init() == 0;
    // SDL reads the bytes where they are and copies nothing, so they have to outlast the font. The
    // 1 in the next call lets the font close the reader.
    SDL_RWops* reader = SDL_RWFromConstMem(bytes.data(), int(bytes.size()));
    TTF_Font* font = isReady ? TTF_OpenFontRW(reader, 1, pixels) : nullptr;
    if (!font) Fail("a font cannot be read: {0}", TTF_GetError());
    return font;
}

}

// Opens a font when its size is wanted for the first time.
using FontsBySize = std::array<TTF_Font*, MaxPixels>;

static TTF_Font* TextFont(FontsBySize& fonts, int pixels, int outline) {
    // Sizes from 0 to 399 have a place, and at() throws for others. Being a reference, the font
    // opened below lands in the table.
    TTF_Font*& font = fonts.at(std::size_t(pixels));
    if (!font) {
        static const std::string_view bytes = Map(TextFile, "fonts-wqy-microhei");
        font = OpenFont(bytes, pixels);
        TTF_SetFontHinting(font, TTF_HINTING_NONE);
        TTF_SetFontOutline(font, outline);
    }
    return font;
}

TTF_Font* Fonts::Text(int pixels) {
    static FontsBySize fonts{};
    return TextFont(fonts, pixels, 0);
}

TTF_Font* Fonts::Outline(int pixels, int width) {
    // A table of its own, since the outline is a setting of the font itself and would otherwise
    // show in plain text of the same size.
    static FontsBySize fonts{};
    return TextFont(fonts, pixels, width);
}

TTF_Font* Fonts::Signs() {
    static TTF_Font* font = OpenFont(Map(SignFile, "fonts-noto-color-emoji"), SignPixels);
    return font;
}

Bitmap Fonts::Print(TTF_Font* font, const std::string& text, Color color) {
    const std::uint32_t pixel = PixelOf(color);
    // The alpha of the colour is left out; the ink is opaque.
    const SDL_Color ink{Uint8(pixel >> 16), Uint8(pixel >> 8), Uint8(pixel), 255};
    SDL_Surface* printed = TTF_RenderUTF8_Blended(font, text.c_str(), ink);
    // Without a surface from SDL_ttf, callers still get a bitmap with a size above 0.
    if (!printed) return EmptyBitmap(1, 1);
    Bitmap bitmap = CopyOf(*printed);
    SDL_FreeSurface(printed);
    return bitmap;
}
