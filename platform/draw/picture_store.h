#pragma once

#include "platform/draw/signs.h"
#include "platform/draw/stamp.h"
#include "platform/draw/work.h"

#include <cstring>
#include <string_view>
#include <unordered_map>

// A drawing that is ready for the screen.
struct ScreenPicture : Stamp {
    int left = 0;
    int top = 0;
    std::uint64_t shownIn = 0;  // the frame in which it was wanted last
    bool isPassing = false;     // nobody will ask for it again: a countdown's text
    std::shared_ptr<const Bitmap> source{};
};

// Names a picture by everything that it is drawn from.
class PictureKey {
public:
    template <class T>
    PictureKey& Add(const T& value) {
        if constexpr (std::is_convertible_v<T, std::string_view>) {
            AddBytes(value);
        } else {
            static_assert(std::is_trivially_copyable_v<T>);
            AddBytes({reinterpret_cast<const char*>(&value), sizeof value});
        }
        return *this;
    }
    PictureKey& Add(const Sprite& sprite);
    std::uint64_t Value() const { return value; }

private:
    void AddBytes(std::string_view bytes);

    std::uint64_t value = 0x9e3779b97f4a7c15;
};

// Keeps pictures, so that each is drawn once. Those that did not show for ten seconds are forgotten
// when they are texts, or when there are very many.
class PictureStore {
public:
    explicit PictureStore(bool isPatient) : work(isPatient) {}

    // The picture of a key; draw makes it when there is none.
    template <class Draw>
    const ScreenPicture& Get(const PictureKey& key, const Draw& draw, bool isPassing = false) {
        auto [known, isNew] = pictures.try_emplace(key.Value());
        if (isNew) {
            Drawing drawing = draw();
            pixels += drawing.bitmap.pixels.size();
            known->second = {Stamp(std::move(drawing.bitmap)), drawing.left, drawing.top};
            known->second.isPassing = isPassing;
            known->second.source = std::move(drawing.source);
            work.HasMadeOne();
        }
        known->second.shownIn = frame;
        return known->second;
    }

    bool Has(const PictureKey& key) const { return pictures.contains(key.Value()); }

    void EndFrame();
    std::size_t Pixels() const { return pixels; }  // of all that it keeps

    Work work;

private:
    std::unordered_map<std::uint64_t, ScreenPicture> pictures;
    std::uint64_t frame = 0;
    std::size_t pixels = 0;  // of all pictures
};
