/*
 * Turns the bytes of picture files into pixels and pixels back into PNG bytes, with SDL_image
 * doing the coding. Reading first takes the size from the head of the file, so that a huge picture
 * is turned down before memory is spent on its pixels. The surfaces in between are freed when
 * their owner goes out of scope.
 */
#include "platform/bitmap.h"

#include "platform/draw/raster.h"

#include <SDL_image.h>

namespace {

struct Free {
    void operator()(SDL_Surface* surface) const { SDL_FreeSurface(surface); }
};
using Surface = std::unique_ptr<SDL_Surface, Free>;

// The size of a PNG or JPEG as its head tells it, without unpacking anything; 0 for other files.
std::uint64_t PixelsIn(std::string_view file) {
    // Reads a number with its highest byte first. Bytes beyond the end count as 0, so a file cut
    // short needs no checks of its own.
    auto number = [file](std::size_t at, std::size_t bytes) {
        std::uint64_t value = 0;
        for (std::size_t i = at; i < at + bytes; ++i)
            value = value << 8 | (i < file.size() ? static_cast<unsigned char>(file[i]) : 0);
        return value;
    };
    if (file.starts_with("\x89PNG")) return number(16, 4) * number(20, 4);
    if (!file.starts_with("\xff\xd8")) return 0;
    // Blocks of 0xff, kind, length; one of the kinds 0xc0 to 0xcf begins the picture itself.
    for (std::size_t at = 2; at < file.size(); at += 2 + number(at + 2, 2)) {
        const std::uint64_t kind = number(at + 1, 1);
        const bool isTable = kind == 0xc4 || kind == 0xc8 || kind == 0xcc;
        if (kind >> 4 == 0xc && !isTable) return number(at + 5, 2) * number(at + 7, 2);
    }
    return 0;
}

}

std::shared_ptr<const Bitmap> Bitmap::Read(std::string_view file) {
    constexpr std::uint64_t most = 4 << 20;
    const std::uint64_t pixels = PixelsIn(file);
    if (pixels == 0 || pixels > most) return nullptr;
    Surface loaded(IMG_Load_RW(SDL_RWFromConstMem(file.data(), int(file.size())), 1));
    if (!loaded) return nullptr;
    Surface surface(SDL_ConvertSurfaceFormat(loaded.get(), SDL_PIXELFORMAT_ARGB8888, 0));
    return std::make_shared<Bitmap>(CopyOf(*surface));
}

std::string Bitmap::ToPng() const {
    Surface surface(SDL_CreateRGBSurfaceWithFormatFrom(const_cast<std::uint32_t*>(pixels.data()),
                                                       width, height, 32, width * 4,
                                                       SDL_PIXELFORMAT_RGB888));
    std::string file(pixels.size() * 4 + 65536, '\0');  // a PNG is never larger
    SDL_RWops* out = SDL_RWFromMem(file.data(), int(file.size()));
    // The 0 leaves the stream open, as its position afterwards tells how long the PNG is.
    IMG_SavePNG_RW(surface.get(), out, 0);
    file.resize(std::size_t(SDL_RWtell(out)));
    SDL_RWclose(out);
    return file;
}
