/*
 * Gathers the strokes of a frame, works out which tiles of the screen differ from the frame drawn
 * last, and draws the strokes again only there. Each tile has a sum over the strokes that meet it,
 * and Finish compares it with the sum kept from before, so no pixels are compared. The clip starts
 * out empty, so Unclip or ClipTo has to come before the first stroke.
 */
#include "platform/draw/brush.h"

#include "platform/camera.h"
#include "platform/draw/raster.h"

#include <algorithm>
#include <cmath>
#include <numbers>

static std::uint64_t HashWith(std::uint64_t sum, const SDL_Rect& rect) {
    auto pair = [](int a, int b) {
        // The inner cast keeps a negative b from filling the upper half, where a belongs, with
        // ones.
        return std::uint64_t(std::uint32_t(a)) << 32 | std::uint32_t(b);
    };
    return HashWith(HashWith(sum, pair(rect.x, rect.y)), pair(rect.w, rect.h));
}

namespace {

constexpr int Tile = 16;  // pixels

int TilesAcross() { return (Screen::Width() + Tile - 1) / Tile; }
int TilesDown() { return (Screen::Height() + Tile - 1) / Tile; }

SDL_Rect WholeScreen() { return {0, 0, Screen::Width(), Screen::Height()}; }

// What a picture covers that is turned around its pivot.
SDL_Rect ReachOfTurned(const SDL_Rect& to, const StampWay& way) {
    float angle = way.turn * std::numbers::pi_v<float> / 180;
    float c = std::cos(angle), s = std::sin(angle);
    Vector2 half{float(to.w) / 2, float(to.h) / 2};
    Vector2 middle = half - Vector2{float(way.pivot.x), float(way.pivot.y)};  // from the pivot
    // Screen y runs downwards, so these signs turn against the clock. A picture of 20 by 10 with
    // its pivot in the upper left corner, turned by 90 degrees, reaches from 0 to 10 across and
    // from -20 to 0 down, give or take a pixel of rounding.
    Vector2 turned{middle.x * c + middle.y * s, middle.y * c - middle.x * s};
    Vector2 reach{std::fabs(half.x * c) + std::fabs(half.y * s),
                  std::fabs(half.x * s) + std::fabs(half.y * c)};
    int left = int(std::floor(turned.x - reach.x)), top = int(std::floor(turned.y - reach.y));
    return {to.x + way.pivot.x + left, to.y + way.pivot.y + top,
            int(std::ceil(turned.x + reach.x)) - left, int(std::ceil(turned.y + reach.y)) - top};
}

}

void Brush::Unclip() { clip = WholeScreen(); }

void Brush::Lay(const Stamp& stamp, const SDL_Rect& part, const SDL_Rect& to, const StampWay& way) {
    Add({&stamp, part, to, {}, way, 0, false}, way.turn == 0 ? to : ReachOfTurned(to, way));
}

void Brush::Fill(const SDL_Rect& to, Color color) {
    Add({nullptr, {}, to, {}, {}, PixelOf(color), false}, to);
}

void Brush::Line(SDL_Point from, SDL_Point to, Color color) {
    // Width and height carry the direction and can be negative, so the reach is worked out apart,
    // with 1 more because both ends count: from x 10 to x 4 the width is -6, but the reach starts
    // at 4 and is 7 wide.
    SDL_Rect way{from.x, from.y, to.x - from.x, to.y - from.y};
    SDL_Rect reach{std::min(from.x, to.x), std::min(from.y, to.y), std::abs(way.w) + 1,
                   std::abs(way.h) + 1};
    Add({nullptr, {}, way, {}, {}, PixelOf(color), true}, reach);
}

void Brush::Add(Stroke stroke, const SDL_Rect& reach) {
    SDL_Rect screen = WholeScreen(), free;
    // What lies outside is dropped here, so the seen part of a stroke is never empty or off the
    // screen, and the tile loops can make indices of it unchecked.
    if (!SDL_IntersectRect(&clip, &screen, &free)) return;
    stroke.isTrial = isTrial;
    if (SDL_IntersectRect(&reach, &free, &stroke.seen)) strokes.push_back(stroke);
}

bool Brush::HasPicture() const {
    return picture.width == Screen::Width() && picture.height == Screen::Height();
}

const std::vector<SDL_Rect>& Brush::Drop() {
    // The sums and the picture stay, so the next Finish compares with the frame that was drawn
    // last.
    strokes.clear();
    changes.clear();
    return changes;
}

const std::vector<SDL_Rect>& Brush::Finish() {
    if (!HasPicture()) {
        picture = EmptyBitmap(Screen::Width(), Screen::Height());
        sums.clear();
    }
    SumUp();
    FindChanges();
    std::swap(sums, newSums);
    // When the number of tiles differs, FindChanges names the whole screen as the one change and
    // does not fill isNew, so that case has to go by changes.
    for (const Stroke& stroke : strokes)
        if (changes.size() == 1)
            Draw(stroke, changes[0]);
        else
            ForNewRuns(stroke.seen, [&](const SDL_Rect& run) { Draw(stroke, run); });
    strokes.clear();
    return changes;
}

void Brush::SumUp() {
    int across = TilesAcross();
    newSums.assign(std::size_t(across * TilesDown()), 1);
    for (const Stroke& stroke : strokes) {
        // A stamp counts by its number, not by its pixels, so one with new pixels needs a new
        // number to be drawn again.
        std::uint64_t sum = HashWith(stroke.stamp ? stroke.stamp->number : 0, stroke.color);
        const StampWay& way = stroke.way;
        // The two lowest bits are kept for the flags: an alpha of 0.5 gives 128, shifted to 512,
        // and upside down adds 2.
        sum =
            HashWith(sum, std::uint64_t(way.alpha * 256) << 2 |
                              std::uint64_t(way.isUpsideDown) << 1 | std::uint64_t(stroke.isLine));
        if (way.turn != 0)
            sum = HashWith(HashWith(sum, std::uint64_t(std::int64_t(way.turn * 64))),
                           SDL_Rect{way.pivot.x, way.pivot.y, 0, 0});
        const SDL_Rect& seen = stroke.seen;
        sum = HashWith(HashWith(HashWith(sum, stroke.part), stroke.to), seen);
        for (int y = seen.y / Tile; y * Tile < seen.y + seen.h; ++y)
            for (int x = seen.x / Tile; x * Tile < seen.x + seen.w; ++x) {
                std::uint64_t& tile = newSums[std::size_t(y * across + x)];
                // The sum so far goes into the next one, so the same strokes in another order also
                // count as a change.
                tile = HashWith(tile, sum);
            }
    }
}

// Calls with each run of new tiles in a row, among those that a place meets.
template <class Call>
void Brush::ForNewRuns(const SDL_Rect& place, const Call& call) const {
    int across = TilesAcross(), end = (place.x + place.w - 1) / Tile + 1;
    for (int y = place.y / Tile; y * Tile < place.y + place.h; ++y)
        for (int x = place.x / Tile; x < end; ++x) {
            // Afterwards x stands on an unchanged tile or at the end, so the step of the outer
            // loop skips nothing new.
            int first = x;
            while (x < end && isNew[std::size_t(y * across + x)]) ++x;
            if (x > first) call(SDL_Rect{first * Tile, y * Tile, (x - first) * Tile, Tile});
        }
}

// The tiles that changed, put together to rectangles.
void Brush::FindChanges() {
    changes.clear();
    if (sums.size() != newSums.size()) {
        changes.push_back(WholeScreen());
        return;
    }
    isNew.clear();
    for (std::size_t i = 0; i < sums.size(); ++i) isNew.push_back(sums[i] != newSums[i]);
    ForNewRuns(WholeScreen(), [this](const SDL_Rect& run) {
        // Runs come row by row from the top, so a run can only lengthen a rectangle that ends
        // right above it: two runs 48 wide at x 32, in rows 0 and 16, become one of 48 by 32.
        auto above = std::find_if(changes.begin(), changes.end(), [&](const SDL_Rect& rect) {
            return rect.x == run.x && rect.w == run.w && rect.y + rect.h == run.y;
        });
        if (above == changes.end())
            changes.push_back(run);
        else
            above->h += Tile;
    });
    const SDL_Rect screen = WholeScreen();
    // The last tiles can stick out: a screen 725 wide has 46 of them, which make 736 pixels.
    for (SDL_Rect& change : changes) SDL_IntersectRect(&change, &screen, &change);
}

void Brush::Draw(const Stroke& stroke, const SDL_Rect& part) {
    SDL_Rect area;
    if (!SDL_IntersectRect(&stroke.seen, &part, &area)) return;
    const SDL_Rect& to = stroke.to;
    if (stroke.stamp)
        ::Lay(picture, area, *stroke.stamp, stroke.part, to, stroke.way);
    else if (stroke.isLine)
        DrawLine(picture, area, {to.x, to.y}, {to.x + to.w, to.y + to.h}, stroke.color);
    else
        ::Fill(picture, area, stroke.color);
}
