#include "platform/draw/picture_store.h"

constexpr std::uint64_t KeptFrames = 600;  // ten seconds
constexpr std::size_t ManyPixels = 8'000'000;

void PictureKey::AddBytes(std::string_view bytes) {
    auto mix = [this](std::uint64_t part) {
        value = (value ^ part) * 0xff51afd7ed558ccd;
        value ^= value >> 32;
    };
    while (bytes.size() >= 8) {
        std::uint64_t part;
        std::memcpy(&part, bytes.data(), 8);
        mix(part);
        bytes.remove_prefix(8);
    }
    std::uint64_t rest = bytes.size() + 1;
    for (char c : bytes) rest = rest << 8 | static_cast<unsigned char>(c);
    mix(rest);
}

PictureKey& PictureKey::Add(const Sprite& sprite) {
    Add(sprite.glyph).Add(sprite.tint).Add(sprite.paint).Add(sprite.turn).Add(sprite.sunk);
    if (sprite.clothes) Add(sprite.clothes->shirt).Add(sprite.clothes->trousers);
    if (const auto& head = sprite.head)
        Add(head->glyph).Add(head->size).Add(head->left).Add(head->up);
    return *this;
}

PictureStore::~PictureStore() {
    for (const auto& [key, picture] : pictures) SDL_DestroyTexture(picture.texture);
}

SDL_Texture* TextureOf(SDL_Renderer* renderer, const Bitmap& bitmap, bool isOpaque) {
    SDL_Texture* texture =
        SDL_CreateTexture(renderer, isOpaque ? SDL_PIXELFORMAT_RGB888 : SDL_PIXELFORMAT_ARGB8888,
                          SDL_TEXTUREACCESS_STATIC, bitmap.width, bitmap.height);
    SDL_UpdateTexture(texture, nullptr, bitmap.pixels.data(), bitmap.width * 4);
    SDL_SetTextureBlendMode(texture, isOpaque ? SDL_BLENDMODE_NONE : SDL_BLENDMODE_BLEND);
    // A number of its own: the next texture may lie in the same place.
    static std::uintptr_t made = 0;
    SDL_SetTextureUserData(texture, reinterpret_cast<void*>(++made));
    return texture;
}

ScreenPicture PictureStore::Load(const Drawing& drawing) {
    const Bitmap& bitmap = drawing.bitmap;
    pixels += bitmap.pixels.size();
    return {TextureOf(renderer, bitmap), bitmap.width, bitmap.height, drawing.left, drawing.top};
}

void PictureStore::EndFrame() {
    work.Begin();
    constexpr std::uint64_t Often = 60;
    if (++frame % Often) return;
    std::erase_if(pictures, [this, areMany = pixels > ManyPixels](const auto& entry) {
        const ScreenPicture& picture = entry.second;
        if (picture.shownIn + KeptFrames >= frame || !(picture.isPassing || areMany)) return false;
        SDL_DestroyTexture(picture.texture);
        pixels -= std::size_t(picture.width * picture.height);
        return true;
    });
}
