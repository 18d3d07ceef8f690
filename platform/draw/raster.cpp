#include "platform/draw/raster.h"

#include <algorithm>
#include <cmath>
#include <numbers>

namespace {

// A sum of pixels, each weighted by its cover.
struct Sum {
    float a = 0, r = 0, g = 0, b = 0, weight = 0;

    void Add(std::uint32_t pixel, float share) {
        float cover = float(pixel >> 24) * share;
        a += cover;
        r += float(pixel >> 16 & 0xff) * cover;
        g += float(pixel >> 8 & 0xff) * cover;
        b += float(pixel & 0xff) * cover;
        weight += share;
    }

    std::uint32_t Pixel() const {
        if (a <= 0) return 0;
        auto part = [](float value) { return std::uint32_t(std::min(value + 0.5f, 255.0f)); };
        return part(a / weight) << 24 | part(r / a) << 16 | part(g / a) << 8 | part(b / a);
    }
};

std::uint32_t PixelAt(const Bitmap& bitmap, int x, int y) {
    if (x < 0 || y < 0 || x >= bitmap.width || y >= bitmap.height) return 0;
    return bitmap.pixels[std::size_t(y) * std::size_t(bitmap.width) + std::size_t(x)];
}

// The pixel between four others.
std::uint32_t PixelBetween(const Bitmap& bitmap, float x, float y) {
    float left = std::floor(x), top = std::floor(y);
    float right = x - left, low = y - top;
    Sum sum;
    sum.Add(PixelAt(bitmap, int(left), int(top)), (1 - right) * (1 - low));
    sum.Add(PixelAt(bitmap, int(left) + 1, int(top)), right * (1 - low));
    sum.Add(PixelAt(bitmap, int(left), int(top) + 1), (1 - right) * low);
    sum.Add(PixelAt(bitmap, int(left) + 1, int(top) + 1), right * low);
    return sum.Pixel();
}

// The pixels between two points, averaged.
std::uint32_t Average(const Bitmap& bitmap, float left, float top, float right, float bottom) {
    Sum sum;
    for (int y = int(top); float(y) < bottom; ++y)
        for (int x = int(left); float(x) < right; ++x) {
            float width = std::min(right, float(x + 1)) - std::max(left, float(x));
            float height = std::min(bottom, float(y + 1)) - std::max(top, float(y));
            sum.Add(PixelAt(bitmap, x, y), width * height);
        }
    return sum.Pixel();
}

template <class Call>
void ForPixels(Bitmap& bitmap, const Call& call) {
    for (std::uint32_t& pixel : bitmap.pixels) pixel = call(pixel);
}

}

void Cover(Bitmap& bitmap, const Bitmap& over, int left, int top) {
    for (int y = std::max(0, -top); y < std::min(over.height, bitmap.height - top); ++y)
        for (int x = std::max(0, -left); x < std::min(over.width, bitmap.width - left); ++x) {
            std::uint32_t color = PixelAt(over, x, y);
            if (!(color >> 24)) continue;
            auto part = [color](int shift) { return float(color >> shift & 0xff) / 255; };
            std::size_t at =
                std::size_t(y + top) * std::size_t(bitmap.width) + std::size_t(x + left);
            Cover(bitmap.pixels[at], {part(16), part(8), part(0), part(24)}, 1);
        }
}

Bitmap EmptyBitmap(int width, int height) {
    width = std::max(width, 1);
    height = std::max(height, 1);
    return {width, height, std::vector<std::uint32_t>(std::size_t(width) * std::size_t(height))};
}

Bitmap Resized(const Bitmap& bitmap, int width, int height) {
    Bitmap resized = EmptyBitmap(width, height);
    float across = float(bitmap.width) / float(resized.width);
    float down = float(bitmap.height) / float(resized.height);
    std::size_t i = 0;
    for (int y = 0; y < resized.height; ++y)
        for (int x = 0; x < resized.width; ++x) {
            float left = float(x) * across, top = float(y) * down;
            resized.pixels[i++] =
                across > 1 ? Average(bitmap, left, top, left + across, top + down)
                           : PixelBetween(bitmap, left + across / 2 - 0.5f, top + down / 2 - 0.5f);
        }
    return resized;
}

Bitmap Turned(const Bitmap& bitmap, float degrees) {
    float angle = degrees * std::numbers::pi_v<float> / 180;
    float c = std::cos(angle), s = std::sin(angle);
    float width = float(bitmap.width), height = float(bitmap.height);
    Bitmap turned =
        EmptyBitmap(int(std::ceil(std::fabs(width * c) + std::fabs(height * s) - 0.01f)),
                    int(std::ceil(std::fabs(width * s) + std::fabs(height * c) - 0.01f)));
    std::size_t i = 0;
    for (int y = 0; y < turned.height; ++y)
        for (int x = 0; x < turned.width; ++x) {
            float right = float(x) + 0.5f - float(turned.width) / 2;
            float down = float(y) + 0.5f - float(turned.height) / 2;
            turned.pixels[i++] = PixelBetween(bitmap, right * c - down * s + width / 2 - 0.5f,
                                              right * s + down * c + height / 2 - 0.5f);
        }
    return turned;
}

void Mirror(Bitmap& bitmap) {
    for (int y = 0; y < bitmap.height; ++y) {
        auto row = bitmap.pixels.begin() + y * bitmap.width;
        std::reverse(row, row + bitmap.width);
    }
}

void Tint(Bitmap& bitmap, Color color) {
    if (color == Color{}) return;
    ForPixels(bitmap, [color](std::uint32_t pixel) {
        auto part = [pixel](float share, int shift) {
            return std::uint32_t(float(pixel >> shift & 0xff) * share + 0.5f) << shift;
        };
        return part(color.a, 24) | part(color.r, 16) | part(color.g, 8) | part(color.b, 0);
    });
}

void MakeGrey(Bitmap& bitmap) {
    ForPixels(bitmap, [](std::uint32_t pixel) {
        std::uint32_t light =
            ((pixel >> 16 & 0xff) * 3 + (pixel >> 8 & 0xff) * 6 + (pixel & 0xff)) / 10;
        light = light * 3 / 4 + 50;
        return (pixel & 0xff000000) | light << 16 | light << 8 | light;
    });
}

void Paint(Bitmap& bitmap, Color color) {
    if (color.a == 0) return;
    ForPixels(bitmap, [color](std::uint32_t pixel) {
        auto part = [=](float paint, int shift) {
            float old = float(pixel >> shift & 0xff);
            return std::uint32_t(old + (paint * 255 - old) * color.a + 0.5f) << shift;
        };
        return (pixel & 0xff000000) | part(color.r, 16) | part(color.g, 8) | part(color.b, 0);
    });
}

float CoverOfPolygon(const std::vector<Vector2>& corners, Vector2 pixel) {
    float inside = 1e9f;
    for (std::size_t i = 0; i < corners.size(); ++i) {
        Vector2 from = corners[i];
        Vector2 way = (corners[(i + 1) % corners.size()] - from).Normalized();
        inside = std::min(inside, (pixel.y - from.y) * way.x - (pixel.x - from.x) * way.y);
    }
    return std::clamp(inside + 0.5f, 0.0f, 1.0f);
}
