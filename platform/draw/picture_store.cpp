/*
 * Hashes what a picture is drawn from into its key, and from time to time forgets pictures that
 * were not wanted lately.
 */
#include "platform/draw/picture_store.h"

constexpr std::uint64_t KeptFrames = 600;  // ten seconds
constexpr std::size_t ManyPixels = 8'000'000;

void PictureKey::AddBytes(std::string_view bytes) {
    while (bytes.size() >= 8) {
        std::uint64_t part;
        std::memcpy(&part, bytes.data(), 8);
        value = HashWith(value, part);
        bytes.remove_prefix(8);
    }
    // The length leads the rest, so that zero bytes at its front still count: "ab" becomes
    // 0x036162.
    std::uint64_t rest = bytes.size() + 1;
    for (char c : bytes) rest = rest << 8 | static_cast<unsigned char>(c);
    value = HashWith(value, rest);
}

PictureKey& PictureKey::Add(const Sprite& sprite) {
    Add(sprite.glyph).Add(sprite.tint).Add(sprite.paint).Add(sprite.turn).Add(sprite.sunk);
    Add(sprite.isWhite);
    if (sprite.clothes) Add(sprite.clothes->shirt).Add(sprite.clothes->trousers);
    if (const auto& head = sprite.head)
        Add(head->glyph).Add(head->size).Add(head->left).Add(head->up);
    return *this;
}

void PictureStore::EndFrame() {
    constexpr std::uint64_t Often = 60;
    if (++frame % Often) return;
    // Whether there are many is settled before the sweep, so the order of the entries does not
    // matter. A picture last wanted in frame 10 survives frame 600 and can go in 660.
    std::erase_if(pictures, [this, areMany = pixels > ManyPixels](const auto& entry) {
        const ScreenPicture& picture = entry.second;
        if (picture.shownIn + KeptFrames >= frame || !(picture.isPassing || areMany)) return false;
        pixels -= picture.pixels.size();
        return true;
    });
}
