#pragma once

#include <cstdint>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

// A picture made of pixels, 0xAARRGGBB, the upper row first.
struct Bitmap {
    int width = 0;
    int height = 0;
    std::vector<std::uint32_t> pixels;

    std::uint32_t* At(int x, int y) { return pixels.data() + y * width + x; }
    const std::uint32_t* At(int x, int y) const { return pixels.data() + y * width + x; }

    // Reads the bytes of a PNG or JPEG; none when they are no picture, or one of more than four
    // million pixels.
    static std::shared_ptr<const Bitmap> Read(std::string_view file);
    // The bytes of a PNG without transparency.
    std::string ToPng() const;
};
