/*
 * Lays pictures, plain rectangles and lines on a screen pixel by pixel, without a renderer. The
 * constructor of Stamp sorts the pixels of each row by how much they hide, and Lay picks the
 * quickest routine that what it finds there and the wanted size, turn and alpha allow. Colours
 * mostly meet in Blend, weighted by CoverOf. Each routine counts from the whole place and not from
 * the clipped area, so that parts drawn apart fit together. Some keep their working rows in static
 * vectors, so only one thread may lay at a time.
 */
#include "platform/draw/stamp.h"

#include <algorithm>
#include <cmath>
#include <numbers>
#include <utility>

namespace {

// How much of what is below a pixel hides, of 256.
std::uint32_t CoverOf(std::uint32_t pixel, std::uint32_t alpha = 256) {
    // 255 counts as 256, so that a full pixel at full alpha gives 256 and Blend can copy it. Half
    // of each, 128 and 128, gives 64.
    std::uint32_t own = pixel >> 24;
    return (own + (own == 255)) * alpha >> 8;
}

// Cover goes from 0 to 256. A mixed pixel comes out opaque whatever was below, while a full one is
// copied with its own alpha.
void Blend(std::uint32_t& under, std::uint32_t over, std::uint32_t cover) {
    if (cover == 0) return;
    if (cover == 256) {
        under = over;
        return;
    }
    // Red and blue are worked out together, green alone: each has eight free bits above it, and as
    // the weights add up to 256 no part runs into the next.
    auto part = [=](std::uint32_t mask) {
        return ((under & mask) * (256 - cover) + (over & mask) * cover) >> 8 & mask;
    };
    under = 0xff000000 | part(0xff00ff) | part(0x00ff00);
}

// Which pixel of a picture a place of the stretched one shows.
class Stretch {
public:
    // From asks for the middle of a place, hence the doubled place plus one and the shift by 33.
    // With 2 pixels stretched to 4, places 0 and 1 show pixel 0, places 2 and 3 pixel 1.
    Stretch(int length, int stretched) : step((std::int64_t(length) << 32) / stretched) {}
    int From(int place) const { return int((place * 2 + 1) * step >> 33); }

private:
    std::int64_t step;  // 2^32 for a pixel
};

// With its upper left corner at a place.
void LayAsItIs(Bitmap& screen, const SDL_Rect& area, const Stamp& stamp, SDL_Point corner,
               std::uint32_t alpha) {
    for (int y = area.y; y < area.y + area.h; ++y) {
        // Screen places less the corner are places in the stamp. Pixels that hide nothing are in
        // no run and cost no time.
        auto row = std::size_t(y - corner.y);
        for (std::size_t i = stamp.rows[row]; i < stamp.rows[row + 1]; ++i) {
            const Stamp::Run& run = stamp.runs[i];
            int begin = std::max(run.begin + corner.x, area.x);
            int end = std::min(run.end + corner.x, area.x + area.w);
            if (begin >= end) continue;
            const std::uint32_t* over = stamp.At(begin - corner.x, y - corner.y);
            std::uint32_t* pixel = screen.At(begin, y);
            // Copying gives what Blend would, but only at full alpha; otherwise even opaque pixels
            // have to be mixed.
            if (run.isOpaque && alpha == 256)
                std::copy_n(over, end - begin, pixel);
            else
                for (; begin < end; ++begin, ++over) Blend(*pixel++, *over, CoverOf(*over, alpha));
        }
    }
}

void LayStretched(Bitmap& screen, const SDL_Rect& area, const Stamp& stamp, const SDL_Rect& part,
                  const SDL_Rect& to, std::uint32_t alpha) {
    const Stretch across(part.w, to.w), down(part.h, to.h);
    // Worked out once for all rows; static only to keep its memory between calls.
    static std::vector<int> columns;
    columns.clear();
    for (int x = area.x; x < area.x + area.w; ++x)
        columns.push_back(part.x + across.From(x - to.x));
    for (int y = area.y; y < area.y + area.h; ++y) {
        const std::uint32_t* row = stamp.At(0, part.y + down.From(y - to.y));
        std::uint32_t* pixel = screen.At(area.x, y);
        for (int column : columns) Blend(*pixel++, row[column], CoverOf(row[column], alpha));
    }
}

// Where a place of the stretched picture lies between two of the first one's pixels.
struct Between {
    int first, second;
    std::uint32_t share;  // of the second, of 256

    Between(int place, int length, int stretched) {
        // In 256ths of a pixel, from middle to middle. With 2 pixels stretched to 4, place 1 gives
        // 64: a quarter of the second pixel. Place 0 gives -64, before the first middle; both are
        // then pixel 0 and the share no longer matters.
        const std::int64_t at = (place * 2 + 1) * std::int64_t(length) * 128 / stretched - 128;
        first = std::max(int(at >> 8), 0);
        second = std::min(int(at >> 8) + 1, length - 1);
        share = std::uint32_t(at & 255);
    }
};

// Valid until the next call.
const std::vector<Between>& ColumnsOf(const SDL_Rect& area, const SDL_Rect& part,
                                      const SDL_Rect& to) {
    static std::vector<Between> columns;
    columns.clear();
    for (int x = area.x; x < area.x + area.w; ++x) columns.emplace_back(x - to.x, part.w, to.w);
    return columns;
}

// Where four pixels meet. Colours count as much as they cover.
std::uint32_t Mixed(const std::uint32_t* above, const std::uint32_t* below, const Between& column,
                    const Between& row) {
    const std::uint32_t pixels[] = {above[column.first], above[column.second], below[column.first],
                                    below[column.second]};
    if (pixels[0] == pixels[1] && pixels[0] == pixels[2] && pixels[0] == pixels[3])
        return pixels[0];
    const std::uint32_t left = 256 - column.share, top = 256 - row.share;
    // They add up to 65536. Times an alpha and a colour of 255 each, the sums below still fit into
    // 32 bits.
    const std::uint32_t shares[] = {left * top, column.share * top, left * row.share,
                                    column.share * row.share};
    std::uint32_t all = 0, red = 0, green = 0, blue = 0;
    for (int i = 0; i < 4; ++i) {
        const std::uint32_t cover = shares[i] * (pixels[i] >> 24);
        all += cover;
        red += cover * (pixels[i] >> 16 & 0xff);
        green += cover * (pixels[i] >> 8 & 0xff);
        blue += cover * (pixels[i] & 0xff);
    }
    // Less than one step of alpha shows nothing. This also keeps the divisions below from a zero.
    if (all < 1 << 16) return 0;
    return all >> 16 << 24 | red / all << 16 | green / all << 8 | blue / all;
}

void LaySmoothly(Bitmap& screen, const SDL_Rect& area, const Stamp& stamp, const SDL_Rect& part,
                 const SDL_Rect& to, std::uint32_t alpha) {
    const std::vector<Between>& columns = ColumnsOf(area, part, to);
    for (int y = area.y; y < area.y + area.h; ++y) {
        const Between rows(y - to.y, part.h, to.h);
        const std::uint32_t* above = stamp.At(part.x, part.y + rows.first);
        const std::uint32_t* below = stamp.At(part.x, part.y + rows.second);
        std::uint32_t* pixel = screen.At(area.x, y);
        for (const Between& column : columns) {
            const std::uint32_t over = Mixed(above, below, column, rows);
            Blend(*pixel++, over, CoverOf(over, alpha));
        }
    }
}

// A picture that hides all that is below it: its rows are stretched first, each once.
void LayOpaque(Bitmap& screen, const SDL_Rect& area, const Stamp& stamp, const SDL_Rect& part,
               const SDL_Rect& to) {
    const std::vector<Between>& columns = ColumnsOf(area, part, to);
    struct Row {
        int number = -1;
        std::vector<std::uint32_t> pixels;
    };
    // Neighbouring rows differ by one, so they never want the same slot, and the lower one can
    // serve again as the upper one farther down.
    static Row rows[2];
    // The numbers belong to the last picture and must go; the memory stays.
    for (Row& row : rows) row = {-1, std::move(row.pixels)};
    auto stretched = [&](int number) {
        Row& row = rows[number % 2];
        if (std::exchange(row.number, number) == number) return row.pixels.data();
        const std::uint32_t* from = stamp.At(part.x, part.y + number);
        row.pixels.clear();
        for (const Between& column : columns) {
            std::uint32_t pixel = from[column.first];
            Blend(pixel, from[column.second], column.share);
            row.pixels.push_back(pixel);
        }
        return row.pixels.data();
    };
    for (int y = area.y; y < area.y + area.h; ++y) {
        const Between row(y - to.y, part.h, to.h);
        // Byte by byte, many at a time.
        auto* above = reinterpret_cast<const std::uint8_t*>(stretched(row.first));
        auto* below = reinterpret_cast<const std::uint8_t*>(stretched(row.second));
        auto* pixel = reinterpret_cast<std::uint8_t*>(screen.At(area.x, y));
        // The shares add up to 256, so a sum is at most 65280 and fits into 16 bits. Alpha stays
        // 255 as both rows have it.
        const auto low = std::uint16_t(row.share), high = std::uint16_t(256 - row.share);
        for (int i = 0; i < area.w * 4; ++i)
            pixel[i] = std::uint8_t(std::uint16_t(above[i] * high + below[i] * low) >> 8);
    }
}

// Goes backwards: for each pixel of the screen it finds the one of the picture that shows there,
// so no holes are left. It takes the nearest and does not look at isSmooth.
void LayTurned(Bitmap& screen, const SDL_Rect& area, const Stamp& stamp, const SDL_Rect& part,
               const SDL_Rect& to, const StampWay& way, std::uint32_t alpha) {
    // Whole numbers, 65536 for a pixel: they add up to the same from wherever one begins.
    auto whole = [](float pixels) { return std::int64_t(std::lround(pixels * 65536)); };
    float angle = way.turn * std::numbers::pi_v<float> / 180;
    float c = std::cos(angle), s = std::sin(angle);
    float across = float(part.w) / float(to.w), down = float(part.h) / float(to.h);
    if (way.isUpsideDown) down = -down;
    SDL_Point pivot{to.x + way.pivot.x, to.y + way.pivot.y};
    // The picture's place under the pixel whose corner is the pivot. The halves are that pixel's
    // middle, turned like all else.
    std::int64_t firstColumn = whole((float(way.pivot.x) + (c - s) / 2) * across);
    std::int64_t firstRow = whole((float(way.pivot.y) + (c + s) / 2) * down);
    // Rows are then counted upwards from the lower edge. The picture is flipped within its
    // rectangle first and turned after that.
    if (way.isUpsideDown) firstRow += whole(float(part.h));
    const std::int64_t columnStep = whole(c * across), rowStep = whole(s * down);
    const std::int64_t columnDown = whole(-s * across), rowDown = whole(c * down);
    for (int y = area.y; y < area.y + area.h; ++y) {
        std::int64_t column =
            firstColumn + (area.x - pivot.x) * columnStep + (y - pivot.y) * columnDown;
        std::int64_t row = firstRow + (area.x - pivot.x) * rowStep + (y - pivot.y) * rowDown;
        std::uint32_t* pixel = screen.At(area.x, y);
        for (int x = 0; x < area.w; ++x, ++pixel, column += columnStep, row += rowStep) {
            // The shift rounds down, so a place just outside becomes -1 and is skipped; a division
            // would make it 0 and widen the edge.
            SDL_Point from{int(column >> 16), int(row >> 16)};
            if (from.x < 0 || from.y < 0 || from.x >= part.w || from.y >= part.h) continue;
            std::uint32_t over = *stamp.At(part.x + from.x, part.y + from.y);
            Blend(*pixel, over, CoverOf(over, alpha));
        }
    }
}

}

Stamp::Stamp(Bitmap bitmap) : Bitmap(std::move(bitmap)) {
    // Counts from 1, as 0 is left to stamps without a picture.
    static std::uint64_t made = 0;
    number = ++made;
    for (int y = 0; y < height; ++y) {
        rows.push_back(runs.size());
        const std::uint32_t* row = At(0, y);
        enum Kind { None, Part, All };
        auto kindOf = [row](int x) {
            return row[x] >> 24 == 255 ? All : row[x] >> 24 ? Part : None;
        };
        // Each round takes one run. Alphas 0, 255, 255, 90 give an opaque run from 1 to 3 and a
        // partial one from 3 to 4.
        for (int x = 0, begin = 0; x < width; begin = x) {
            Kind kind = kindOf(begin);
            while (x < width && kindOf(x) == kind) ++x;
            if (kind != None) runs.push_back({begin, x, kind == All});
        }
    }
    // One entry more than there are rows, so that the last row finds its end like the others.
    rows.push_back(runs.size());
    isOpaque = runs.size() == std::size_t(height) && std::ranges::all_of(runs, [this](Run run) {
                   return run.isOpaque && run.end - run.begin == width;
               });
}

void Lay(Bitmap& screen, const SDL_Rect& area, const Stamp& stamp, const SDL_Rect& part,
         const SDL_Rect& to, const StampWay& way) {
    // Alpha is expected between 0 and 1; more would push the cover past 256, which Blend can't
    // take.
    auto alpha = std::uint32_t(way.alpha * 256);
    // Comes before the clipping below, since a turned picture may reach beyond its rectangle.
    if (way.turn != 0 || way.isUpsideDown) {
        LayTurned(screen, area, stamp, part, to, way, alpha);
        return;
    }
    SDL_Rect seen;
    // Empty places end here too, so nothing below divides by a size of zero.
    if (!SDL_IntersectRect(&area, &to, &seen)) return;
    // Without stretching there is nothing to mix, smooth or not. LayOpaque overwrites the screen,
    // so it needs full alpha as well as an opaque stamp.
    if (part.w == to.w && part.h == to.h)
        LayAsItIs(screen, seen, stamp, {to.x - part.x, to.y - part.y}, alpha);
    else if (way.isSmooth && stamp.isOpaque && alpha == 256)
        LayOpaque(screen, seen, stamp, part, to);
    else if (way.isSmooth)
        LaySmoothly(screen, seen, stamp, part, to, alpha);
    else
        LayStretched(screen, seen, stamp, part, to, alpha);
}

void Fill(Bitmap& screen, const SDL_Rect& area, std::uint32_t color) {
    for (int y = area.y; y < area.y + area.h; ++y) {
        std::uint32_t* row = screen.At(area.x, y);
        for (int x = 0; x < area.w; ++x) Blend(row[x], color, CoverOf(color));
    }
}

void DrawLine(Bitmap& screen, const SDL_Rect& area, SDL_Point from, SDL_Point to,
              std::uint32_t color) {
    // One step for each pixel of the longer way, so the line has no gaps; at least one, as the
    // steps divide below.
    int steps = std::max({std::abs(to.x - from.x), std::abs(to.y - from.y), 1});
    for (int i = 0; i <= steps; ++i) {
        SDL_Point place{from.x + (to.x - from.x) * i / steps, from.y + (to.y - from.y) * i / steps};
        // Places are tested one by one instead of cutting the ends, which would shift the steps.
        if (!SDL_PointInRect(&place, &area)) continue;
        Blend(*screen.At(place.x, place.y), color, CoverOf(color));
    }
}
