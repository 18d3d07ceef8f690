#include "platform/draw/ground_picture.h"

#include "platform/draw/raster.h"

#include <algorithm>
#include <utility>

namespace {

constexpr int TileSize = 256;  // pixels
constexpr float LargeFloor = 30;
// How many pixels a patch reaches beyond its edge, where it fades within one. What is below does
// not shine through between two that meet.
constexpr float Rim = 1;

using Patch = GroundPicture::Patch;
using Kind = GroundPicture::Kind;

constexpr float Endless = 1e6f;

// The part of a row of pixels that meets something.
struct Reach {
    float from = -Endless;
    float to = Endless;
};

// Where a place that moves by a step with each pixel is within so much of the middle.
Reach Within(float place, float step, float half) {
    if (std::fabs(step) < 1e-4f) return std::fabs(place) <= half ? Reach{} : Reach{1, -1};
    float first = (-half - place) / step, second = (half - place) / step;
    return {std::min(first, second), std::max(first, second)};
}

// A place on a patch: from its centre, and how far inside its edge, in units.
struct Spot {
    float along;
    float across;
    float inside;
};

Spot SpotOn(const Patch& patch, Vector2 place) {
    float inside = patch.kind == Kind::Disc ? patch.half.x - place.Length()
                                            : std::min(patch.half.x - std::fabs(place.x),
                                                       patch.half.y - std::fabs(place.y));
    return {place.x, place.y, inside};
}

Vector2 PlaceOn(const Patch& patch, Vector3 point) {
    Vector3 way = point - patch.center;
    return {Dot(way, patch.along), Dot(way, patch.across)};
}

float InsideOf(const Patch& patch, Vector3 point) {
    return SpotOn(patch, PlaceOn(patch, point)).inside;
}

// A patch as a row of pixels crosses it.
class Crossing {
public:
    Crossing(const Patch& patch, const SceneView& view)
        : patch(&patch),
          zoom(view.zoom),
          step{Dot(view.right, patch.along), Dot(view.right, patch.across)} {}

    void BeginRow(Vector3 point) {
        start = PlaceOn(*patch, point);
        touched = ReachWithin(Rim);
        full = ReachWithin(Rim - 1);
    }

    Spot At(float pixel) const { return SpotOn(*patch, start + step * (pixel / zoom)); }

    const Patch* patch;
    float zoom;
    Vector2 step;   // how far a pixel of the row leads along and across it, in pixels
    Reach touched;  // pixels of the row that it covers at least in part
    Reach full;

private:
    // The pixels from which the patch, larger by a rim, is not farther away than nothing.
    Reach ReachWithin(float rim) const {
        Vector2 place = start * zoom;
        Vector2 half = patch->half * zoom + Vector2{rim, rim};
        if (patch->kind == Kind::Disc) {
            float length = Dot(step, step), middle = -Dot(place, step) / length;
            float rest = (half.x * half.x - Dot(place, place)) / length + middle * middle;
            if (rest < 0 || half.x < 0) return {1, -1};
            return {middle - std::sqrt(rest), middle + std::sqrt(rest)};
        }
        Reach along = Within(place.x, step.x, half.x), across = Within(place.y, step.y, half.y);
        return {std::max(along.from, across.from), std::min(along.to, across.to)};
    }

    Vector2 start;  // of the row, in units
};

float Floor(float value) {
    float whole = float(int(value));
    return whole > value ? whole - 1 : whole;
}

// A colour, and for how many steps more a row keeps it.
struct Ink {
    Color color;
    float steps = 0;
};

// A chequered floor, with soft lines between its colours.
Ink Chequer(const Crossing& crossing, const Spot& spot) {
    const Patch& patch = *crossing.patch;
    float zoom = crossing.zoom;
    float size = patch.unit;
    if (std::min(patch.half.x, patch.half.y) > LargeFloor * patch.unit) size *= 4;
    constexpr float Soft = 1 / 0.7f;  // half the width of a line
    float steps = Endless;
    auto wave = [&](float from, float step) {
        float place = from / size - Floor(from / size / 2) * 2;  // 0 to 2
        float field = place < 1 ? place : place - 1;
        float distance = std::min(field, 1 - field) * size * zoom;
        float ahead = step > 0 ? 1 - field : field;
        steps =
            distance < Soft
                ? 0
                : std::min(steps, (ahead * size * zoom - Soft) / std::max(std::fabs(step), 1e-4f));
        return (place < 1 ? 1.0f : -1.0f) * std::min(distance * 0.7f, 1.0f);
    };
    float first = wave(spot.along + patch.half.x, crossing.step.x);
    float stepsOfFirst = steps;
    float second = wave(spot.across + patch.half.y, crossing.step.y);
    return {Mix(patch.color, patch.secondColor, 0.5f + 0.5f * first * second),
            std::min(steps, stepsOfFirst)};
}

// Waves between -1 and 1.
float Wave(float along, float across) {
    return std::sin(along * 2.1f + std::sin(across * 1.7f) * 1.3f) *
           std::sin(across * 2.7f + std::sin(along * 1.1f));
}

// All lengths are in units of the patch, also that of a pixel.
Color ColorOfPool(float along, float across, float inside, float pixel) {
    constexpr Color Light{0.44f, 0.82f, 0.96f, 1}, Deep{0.16f, 0.6f, 0.88f, 1};
    constexpr Color Rim{0.95f, 0.98f, 1, 1}, Wall{0.2f, 0.52f, 0.74f, 1};
    auto past = [&](float line) { return std::clamp((inside - line) / pixel + 0.5f, 0.0f, 1.0f); };
    Color color = Mix(Light, Deep, std::clamp(inside / 2.2f, 0.0f, 1.0f));
    float wave = Wave(along, across);
    color = Mix(color, {0.8f, 0.95f, 1, 1}, std::clamp((wave - 0.72f) * 3, 0.0f, 0.55f));
    return Mix(Rim, Mix(Wall, color, past(0.36f)), past(0.28f));
}

// Long, soft waves, and here and there a white crest.
Color ColorOfSea(const Patch& patch, float along, float across) {
    float swell = Wave(along * 0.16f, across * 0.16f);
    Color color = Mix(patch.color, patch.secondColor, std::clamp(0.5f + swell * 2, 0.0f, 1.0f));
    float crest = Wave((along + across) * 0.2f + 2, (along - across) * 0.9f) - 0.965f;
    return Mix(color, {1, 1, 1, 1}, std::clamp(crest * 30, 0.0f, 0.6f));
}

Ink InkOn(const Crossing& crossing, const Spot& spot) {
    const Patch& patch = *crossing.patch;
    float along = spot.along / patch.unit, across = spot.across / patch.unit;
    if (patch.kind == Kind::Pool)
        return {
            ColorOfPool(along, across, spot.inside / patch.unit, 1 / (crossing.zoom * patch.unit))};
    if (patch.kind == Kind::Sea) return {ColorOfSea(patch, along, across)};
    if (patch.color == patch.secondColor) return {patch.color, Endless};
    return Chequer(crossing, spot);
}

// The colour of a pixel of the row under the first patches; at the edge of one the next shows
// through.
Ink InkAt(const std::vector<Crossing>& patches, std::size_t count, float pixel) {
    float end = Endless;
    for (; count > 0; --count) {
        const Crossing& crossing = patches[count - 1];
        if (pixel <= crossing.touched.from) end = std::min(end, crossing.touched.from);
        if (pixel <= crossing.touched.from || pixel >= crossing.touched.to) continue;
        Spot spot = crossing.At(pixel);
        Ink ink = InkOn(crossing, spot);
        float cover = spot.inside * crossing.zoom + Rim;
        if (cover < 1) return {Mix(InkAt(patches, count - 1, pixel).color, ink.color, cover)};
        return {ink.color, std::min(ink.steps, std::min(end, crossing.full.to) - pixel)};
    }
    return {{0.73f, 0.88f, 0.58f, 1}, end - pixel};
}

}

void SortByLevel(std::vector<Patch>& patches) {
    std::stable_sort(patches.begin(), patches.end(), [](const Patch& a, const Patch& b) {
        auto level = [](const Patch& patch) {
            return patch.center.y + (patch.kind == Kind::Pool ? patch.unit : 0);
        };
        return level(a) < level(b);
    });
}

float LevelAt(const std::vector<Patch>& patches, Vector3 point) {
    for (auto patch = patches.rbegin(); patch != patches.rend(); ++patch)
        if (patch->center.y <= point.y && InsideOf(*patch, point) >= 0) return patch->center.y;
    return 0;
}

bool GroundPicture::Range::Holds(Place tile, int rim) const {
    const auto [x, y] = tile;
    return x >= left - rim && x <= right + rim && y >= top - rim && y <= bottom + rim;
}

GroundPicture::Range GroundPicture::TilesOnScreen(const SceneView& view) {
    float size = TileSize * view.stretch;
    auto tile = [size](float pixel) { return int(std::floor(pixel / size)); };
    return {tile(view.corner.x), tile(view.corner.y), tile(view.corner.x + float(Screen::Width())),
            tile(view.corner.y + float(Screen::Height()))};
}

bool GroundPicture::Prepare(const SceneView& view, Work& work) {
    const Range seen = TilesOnScreen(view);
    const auto [left, top, right, bottom] = seen;
    for (int rim : {0, 1})
        for (int y = top - rim; y <= bottom + rim; ++y)
            for (int x = left - rim; x <= right + rim; ++x) {
                if (tiles.contains({x, y})) continue;
                if (!work.HasTime() || (rim > 0 && !work.IsPatient())) return rim > 0;
                tiles[{x, y}] = DrawTile(view, {x, y});
                work.HasMadeOne();
            }
    std::erase_if(tiles, [&](const auto& entry) { return !seen.Holds(entry.first, 3); });
    return true;
}

bool GroundPicture::IsWhole(const SceneView& view) const {
    const auto [left, top, right, bottom] = TilesOnScreen(view);
    for (int y = top; y <= bottom; ++y)
        for (int x = left; x <= right; ++x)
            if (!tiles.contains({x, y})) return false;
    return true;
}

void GroundPicture::Draw(const SceneView& view, Brush& brush) const {
    const Range seen = TilesOnScreen(view);
    for (const auto& [tile, stamp] : tiles) {
        if (!seen.Holds(tile)) continue;
        Vector2 place{float(tile.first * TileSize), float(tile.second * TileSize)};
        brush.Lay(stamp, stamp.Whole(), view.OnScreen(place, TileSize, TileSize),
                  {.isSmooth = true});
    }
}

Stamp GroundPicture::DrawTile(const SceneView& view, Place tile) const {
    Vector2 corner{float(tile.first * TileSize), float(tile.second * TileSize)};
    // A patch may be left out when the tile's middle is farther away than any of its points.
    Vector3 middle = view.Ground(corner + Vector2{TileSize / 2, TileSize / 2});
    float reach = (view.Ground(corner) - middle).Length() + 1;
    std::vector<Crossing> near;
    for (const Patch& patch : patches)
        if (InsideOf(patch, middle) > -reach) near.emplace_back(patch, view);

    Bitmap bitmap = EmptyBitmap(TileSize, TileSize);
    auto pixel = bitmap.pixels.begin();
    for (int y = 0; y < TileSize; ++y) {
        for (Crossing& crossing : near)
            crossing.BeginRow(view.Ground(corner + Vector2{0.5f, float(y) + 0.5f}));
        for (int x = 0; x < TileSize;) {
            Ink ink = InkAt(near, near.size(), float(x));
            int count = std::min(int(std::max(ink.steps, 0.0f)) + 1, TileSize - x);
            pixel = std::fill_n(pixel, count, PixelOf(ink.color));
            x += count;
        }
    }
    return Stamp(std::move(bitmap));
}
