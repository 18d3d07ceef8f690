/*
 * Makes and changes bitmaps whose pixels hold cover, red, green and blue from the highest byte to
 * the lowest, with colours not multiplied by the cover. Where pixels are merged, Sum weighs their
 * colours by cover, so that empty ones do not darken an edge. Resized averages through Shrunk when
 * neither side grows, and otherwise samples with PixelBetween, as Turned does. Tint, MakeGrey,
 * Paint and Mirror work in place.
 */
#include "platform/draw/raster.h"

#include <algorithm>
#include <cmath>
#include <numbers>

namespace {

// A sum of pixels, whose colours count as much as they cover.
struct Sum {
    float part[4] = {};  // blue, green, red, each times the cover; the cover

    void Add(std::uint32_t pixel, float share) {
        float cover = float(pixel >> 24) * share;
        for (int i = 0; i < 3; ++i) part[i] += float(pixel >> 8 * i & 0xff) * cover;
        part[3] += cover;
    }
    void Add(const Sum& other, float share) {
        for (int i = 0; i < 4; ++i) part[i] += other.part[i] * share;
    }

    // Weight divides the cover alone; colours are divided by the summed cover. Opaque red and an
    // empty pixel, half each, give a cover of 128 and still a red of 255. Without any cover there
    // is nothing to divide by, and the pixel is empty.
    std::uint32_t Pixel(float weight = 1) const {
        if (part[3] <= 0) return 0;
        auto whole = [](float value) { return std::uint32_t(std::min(value + 0.5f, 255.0f)); };
        return whole(part[3] / weight) << 24 | whole(part[2] / part[3]) << 16 |
               whole(part[1] / part[3]) << 8 | whole(part[0] / part[3]);
    }
};

std::uint32_t PixelAt(const Bitmap& bitmap, int x, int y) {
    // Outside a bitmap all is empty, which lets sampled edges fade out.
    if (x < 0 || y < 0 || x >= bitmap.width || y >= bitmap.height) return 0;
    return bitmap.pixels[std::size_t(y) * std::size_t(bitmap.width) + std::size_t(x)];
}

// The pixel between four others.
std::uint32_t PixelBetween(const Bitmap& bitmap, float x, float y) {
    // Whole numbers are the middles of pixels: 2.25 takes three quarters of column 2 and one of
    // column 3. Rounding down, not towards zero, keeps the shares right at -0.5.
    float left = std::floor(x), top = std::floor(y);
    float right = x - left, low = y - top;
    Sum sum;
    sum.Add(PixelAt(bitmap, int(left), int(top)), (1 - right) * (1 - low));
    sum.Add(PixelAt(bitmap, int(left) + 1, int(top)), right * (1 - low));
    sum.Add(PixelAt(bitmap, int(left), int(top) + 1), (1 - right) * low);
    sum.Add(PixelAt(bitmap, int(left) + 1, int(top) + 1), right * low);
    return sum.Pixel();
}

// Lays the pixels of a line over fewer places: each goes to one, and what is left of it to the
// next.
struct Share {
    std::size_t place;
    float first;
};

// Needs at least as many pixels as places, so that a pixel touches two places at most. Of 5 pixels
// for 2 places, each place being 2.5 wide, the third gives half to place 0 and leaves half for
// place 1.
std::vector<Share> ShareOut(int pixels, int places) {
    std::vector<Share> shares;
    float size = float(pixels) / float(places);
    for (int i = 0; i < pixels; ++i) {
        int place = std::min(int(float(i) / size), places - 1);
        // The last place ends exactly at the last pixel, so rounding leaves no rest for a place
        // beyond it.
        float end = place + 1 < places ? float(place + 1) * size : float(pixels);
        shares.push_back({std::size_t(place), std::min(end - float(i), 1.0f)});
    }
    return shares;
}

// A smaller picture, averaged.
Bitmap Shrunk(const Bitmap& bitmap, int width, int height) {
    std::vector<Share> columns = ShareOut(bitmap.width, width);
    std::vector<Share> rows = ShareOut(bitmap.height, height);
    std::vector<Sum> sums(std::size_t(width * height + width) + 1), row(std::size_t(width) + 1);
    const std::uint32_t* next = bitmap.pixels.data();
    for (Share down : rows) {
        std::fill(row.begin(), row.end(), Sum{});
        for (Share across : columns) {
            std::uint32_t pixel = *next++;
            if (pixel >> 24 == 0) continue;
            Sum color;
            color.Add(pixel, 1);
            row[across.place].Add(color, across.first);
            if (across.first < 1) row[across.place + 1].Add(color, 1 - across.first);
        }
        // A row is first summed across and then shared out downwards, to one row of the result or
        // to two.
        Sum* sum = sums.data() + down.place * std::size_t(width);
        for (std::size_t x = 0; x < std::size_t(width); ++x) {
            sum[x].Add(row[x], down.first);
            if (down.first < 1) sum[x + std::size_t(width)].Add(row[x], 1 - down.first);
        }
    }
    Bitmap shrunk = EmptyBitmap(width, height);
    // How many old pixels make a new one: 4 when both sides are halved.
    float weight = float(bitmap.width * bitmap.height) / float(width * height);
    for (std::size_t i = 0; i < shrunk.pixels.size(); ++i) shrunk.pixels[i] = sums[i].Pixel(weight);
    return shrunk;
}

template <class Call>
void ChangePixels(Bitmap& bitmap, const Call& call) {
    for (std::uint32_t& pixel : bitmap.pixels) pixel = call(pixel);
}

}

void Cover(Bitmap& bitmap, const Bitmap& over, int left, int top) {
    // The bounds cut off what would lie outside: with left at -3 the first column taken is 3, and
    // with left at 8 in a width of 10 only two fit.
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

Bitmap CopyOf(const SDL_Surface& surface) {
    Bitmap bitmap = EmptyBitmap(surface.w, surface.h);
    for (int y = 0; y < surface.h; ++y) {
        // Rows are found by the pitch, since a surface may have padding after them. The pixels are
        // read as four bytes each and copied unchanged.
        auto* row = reinterpret_cast<const std::uint32_t*>(
            static_cast<const char*>(surface.pixels) + y * surface.pitch);
        std::copy_n(row, surface.w, bitmap.At(0, y));
    }
    return bitmap;
}

Bitmap Resized(const Bitmap& bitmap, int width, int height) {
    width = std::max(width, 1);
    height = std::max(height, 1);
    // If just one side grows, both are sampled.
    if (width <= bitmap.width && height <= bitmap.height) return Shrunk(bitmap, width, height);
    Bitmap resized = EmptyBitmap(width, height);
    float across = float(bitmap.width) / float(width);
    float down = float(bitmap.height) / float(height);
    std::size_t i = 0;
    // Middles are mapped to middles. From 2 columns to 4, the first asks for place -0.25, a
    // quarter of which is empty, so the border becomes soft.
    for (int y = 0; y < height; ++y)
        for (int x = 0; x < width; ++x)
            resized.pixels[i++] = PixelBetween(bitmap, (float(x) + 0.5f) * across - 0.5f,
                                               (float(y) + 0.5f) * down - 0.5f);
    return resized;
}

Bitmap Turned(const Bitmap& bitmap, float degrees) {
    float angle = degrees * std::numbers::pi_v<float> / 180;
    float c = std::cos(angle), s = std::sin(angle);
    float width = float(bitmap.width), height = float(bitmap.height);
    // The smallest size that holds the turned corners. The small deduction keeps rounding errors
    // from adding a pixel: 100 by 50 turned by 90 degrees is 50 by 100, not 51.
    Bitmap turned =
        EmptyBitmap(int(std::ceil(std::fabs(width * c) + std::fabs(height * s) - 0.01f)),
                    int(std::ceil(std::fabs(width * s) + std::fabs(height * c) - 0.01f)));
    // Goes over the new pixels and looks up where each came from, which leaves no holes. Positive
    // degrees turn counterclockwise on the screen.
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

// Multiplies the cover as well as the colours. A default colour leaves the bitmap as it is. Shares
// must be from 0 to 1, because a larger product would spill into the next channel.
void Tint(Bitmap& bitmap, Color color) {
    if (color == Color{}) return;
    ChangePixels(bitmap, [color](std::uint32_t pixel) {
        auto part = [pixel](float share, int shift) {
            return std::uint32_t(float(pixel >> shift & 0xff) * share + 0.5f) << shift;
        };
        return part(color.a, 24) | part(color.r, 16) | part(color.g, 8) | part(color.b, 0);
    });
}

void MakeGrey(Bitmap& bitmap) {
    ChangePixels(bitmap, [](std::uint32_t pixel) {
        std::uint32_t light =
            ((pixel >> 16 & 0xff) * 3 + (pixel >> 8 & 0xff) * 6 + (pixel & 0xff)) / 10;
        // Squeezes the light into 50 to 241, so black becomes a dark grey and white a light one.
        light = light * 3 / 4 + 50;
        return (pixel & 0xff000000) | light << 16 | light << 8 | light;
    });
}

// Moves colours towards the paint by its alpha and keeps the cover. Unlike a tint it also
// brightens black: 100 painted with 1 at alpha 0.5 becomes 178.
void Paint(Bitmap& bitmap, Color color) {
    if (color.a == 0) return;
    ChangePixels(bitmap, [color](std::uint32_t pixel) {
        auto part = [=](float paint, int shift) {
            float old = float(pixel >> shift & 0xff);
            return std::uint32_t(old + (paint * 255 - old) * color.a + 0.5f) << shift;
        };
        return (pixel & 0xff000000) | part(color.r, 16) | part(color.g, 8) | part(color.b, 0);
    });
}

// The corners must form a convex shape and run clockwise on the screen, with y down; then the
// smallest distance to an edge tells how far inside the pixel is. Exactly on an edge the cover is
// 0.5.
float CoverOfPolygon(const std::vector<Vector2>& corners, Vector2 pixel) {
    float inside = 1e9f;
    for (std::size_t i = 0; i < corners.size(); ++i) {
        Vector2 from = corners[i];
        Vector2 way = (corners[(i + 1) % corners.size()] - from).Normalized();
        inside = std::min(inside, (pixel.y - from.y) * way.x - (pixel.x - from.x) * way.y);
    }
    return std::clamp(inside + 0.5f, 0.0f, 1.0f);
}
