#include "platform/bitmap.h"

#include <SDL_image.h>

namespace {

struct Free {
    void operator()(SDL_Surface* surface) const { SDL_FreeSurface(surface); }
};
using Surface = std::unique_ptr<SDL_Surface, Free>;

}

std::shared_ptr<const Bitmap> Bitmap::Read(std::string_view file) {
    Surface loaded(IMG_Load_RW(SDL_RWFromConstMem(file.data(), int(file.size())), 1));
    if (!loaded) return nullptr;
    Surface surface(SDL_ConvertSurfaceFormat(loaded.get(), SDL_PIXELFORMAT_ARGB8888, 0));
    auto bitmap = std::make_shared<Bitmap>();
    bitmap->width = surface->w;
    bitmap->height = surface->h;
    for (int y = 0; y < surface->h; ++y) {
        auto* row = reinterpret_cast<const std::uint32_t*>(
            static_cast<const char*>(surface->pixels) + y * surface->pitch);
        bitmap->pixels.insert(bitmap->pixels.end(), row, row + surface->w);
    }
    return bitmap;
}

std::string Bitmap::ToPng() const {
    Surface surface(SDL_CreateRGBSurfaceWithFormatFrom(const_cast<std::uint32_t*>(pixels.data()),
                                                       width, height, 32, width * 4,
                                                       SDL_PIXELFORMAT_RGB888));
    std::string file(pixels.size() * 4 + 65536, '\0');  // a PNG is never larger
    SDL_RWops* out = SDL_RWFromMem(file.data(), int(file.size()));
    IMG_SavePNG_RW(surface.get(), out, 0);
    file.resize(std::size_t(SDL_RWtell(out)));
    SDL_RWclose(out);
    return file;
}
