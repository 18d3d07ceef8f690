#include "platform/draw/ground_picture.h"

#include "platform/draw/picture_store.h"
#include "platform/draw/raster.h"

#include <algorithm>
#include <utility>

namespace {

constexpr int TileSize = 256;  // pixels
constexpr float LargeFloor = 30;

using Patch = GroundPicture::Patch;
using Kind = GroundPicture::Kind;

// A place on a patch: from its centre, and how far inside its edge, in units.
struct Spot {
    float along;
    float across;
    float inside;
};

Spot SpotOn(const Patch& patch, Vector3 point) {
    Vector3 way = point - patch.center;
    float along = Dot(way, patch.along), across = Dot(way, patch.across);
    if (patch.kind == Kind::Disc)
        return {along, across, patch.half.x - Vector2{along, across}.Length()};
    return {along, across,
            std::min(patch.half.x - std::fabs(along), patch.half.y - std::fabs(across))};
}

// How far a chequered floor is from its first colour to its second, with soft lines between.
float Chequer(const Patch& patch, const Spot& spot, float zoom) {
    float size = patch.unit;
    if (std::min(patch.half.x, patch.half.y) > LargeFloor * patch.unit) size *= 4;
    auto wave = [size, zoom](float from) {
        float place = from / size - std::floor(from / size / 2) * 2;  // 0 to 2
        float distance = std::min({place, std::fabs(1 - place), 2 - place}) * size * zoom;
        return (place < 1 ? 1.0f : -1.0f) * std::min(distance * 0.7f, 1.0f);
    };
    return 0.5f + 0.5f * wave(spot.along + patch.half.x) * wave(spot.across + patch.half.y);
}

// Waves between -1 and 1.
float Wave(float along, float across) {
    return std::sin(along * 2.1f + std::sin(across * 1.7f) * 1.3f) *
           std::sin(across * 2.7f + std::sin(along * 1.1f));
}

Color ColorOfPool(float along, float across, float inside) {
    constexpr Color Light{0.44f, 0.82f, 0.96f, 1}, Deep{0.16f, 0.6f, 0.88f, 1};
    constexpr Color Rim{0.95f, 0.98f, 1, 1}, Wall{0.2f, 0.52f, 0.74f, 1};
    if (inside < 0.28f) return Rim;
    if (inside < 0.36f) return Wall;
    Color color = Mix(Light, Deep, std::clamp(inside / 2.2f, 0.0f, 1.0f));
    float wave = Wave(along, across);
    return Mix(color, {0.8f, 0.95f, 1, 1}, std::clamp((wave - 0.72f) * 3, 0.0f, 0.55f));
}

// Long, soft waves, and here and there a white crest.
Color ColorOfSea(const Patch& patch, float along, float across) {
    float swell = Wave(along * 0.16f, across * 0.16f);
    Color color = Mix(patch.color, patch.secondColor, std::clamp(0.5f + swell * 2, 0.0f, 1.0f));
    float crest = Wave(along * 0.3f + 2, across * 1.1f) - 0.965f;
    return Mix(color, {1, 1, 1, 1}, std::clamp(crest * 30, 0.0f, 0.6f));
}

Color ColorOn(const Patch& patch, const Spot& spot, float zoom) {
    float along = spot.along / patch.unit, across = spot.across / patch.unit;
    if (patch.kind == Kind::Pool) return ColorOfPool(along, across, spot.inside / patch.unit);
    if (patch.kind == Kind::Sea) return ColorOfSea(patch, along, across);
    if (patch.color == patch.secondColor) return patch.color;
    return Mix(patch.color, patch.secondColor, Chequer(patch, spot, zoom));
}

// The colour of a point under the first patches; at the edge of one the next shows through.
Color ColorAt(const std::vector<const Patch*>& patches, std::size_t count, Vector3 point,
              float zoom) {
    for (; count > 0; --count) {
        const Patch& patch = *patches[count - 1];
        Spot spot = SpotOn(patch, point);
        float cover = spot.inside * zoom + 0.5f;
        if (cover <= 0) continue;
        Color color = ColorOn(patch, spot, zoom);
        return cover >= 1 ? color : Mix(ColorAt(patches, count - 1, point, zoom), color, cover);
    }
    return {0.73f, 0.88f, 0.58f, 1};
}

}

void GroundPicture::SetPatches(std::vector<Patch> newPatches) {
    std::stable_sort(newPatches.begin(), newPatches.end(), [](const Patch& a, const Patch& b) {
        auto level = [](const Patch& patch) {
            return patch.center.y + (patch.kind == Kind::Pool ? patch.unit : 0);
        };
        return level(a) < level(b);
    });
    if (newPatches == patches) return;
    patches = std::move(newPatches);
    Forget();
}

void GroundPicture::Forget() {
    for (const auto& [place, texture] : tiles) SDL_DestroyTexture(texture);
    tiles.clear();
}

void GroundPicture::Draw(const SceneView& view) {
    if (std::exchange(angle, view.GetAngle()) != view.GetAngle()) Forget();
    float size = TileSize * view.stretch;
    Vector2 end = view.corner + Vector2{float(Screen::Width()), float(Screen::Height())};
    for (int y = int(std::floor(view.corner.y / size)); float(y) * size < end.y; ++y)
        for (int x = int(std::floor(view.corner.x / size)); float(x) * size < end.x; ++x) {
            SDL_Texture*& tile = tiles[{x, y}];
            if (!tile) tile = DrawTile(view, {x, y});
            Vector2 place{float(x * TileSize), float(y * TileSize)};
            SDL_Rect to = view.OnScreen(place, TileSize, TileSize);
            SDL_RenderCopy(renderer, tile, nullptr, &to);
        }
}

float GroundPicture::LevelAt(Vector3 point) const {
    for (auto patch = patches.rbegin(); patch != patches.rend(); ++patch)
        if (patch->center.y <= point.y && SpotOn(*patch, point).inside >= 0) return patch->center.y;
    return 0;
}

SDL_Texture* GroundPicture::DrawTile(const SceneView& view, Place tile) const {
    Vector2 corner{float(tile.first * TileSize), float(tile.second * TileSize)};
    // A patch may be left out when the tile's middle is farther away than any of its points.
    Vector3 middle = view.Ground(corner + Vector2{TileSize / 2, TileSize / 2});
    float reach = (view.Ground(corner) - middle).Length() + 1;
    std::vector<const Patch*> near;
    for (const Patch& patch : patches)
        if (SpotOn(patch, middle).inside > -reach) near.push_back(&patch);

    Bitmap bitmap = EmptyBitmap(TileSize, TileSize);
    Vector3 step = view.right * (1 / view.zoom);
    std::size_t i = 0;
    for (int y = 0; y < TileSize; ++y) {
        Vector3 point = view.Ground(corner + Vector2{0.5f, float(y) + 0.5f});
        for (int x = 0; x < TileSize; ++x, point = point + step)
            bitmap.pixels[i++] = PixelOf(ColorAt(near, near.size(), point, view.zoom));
    }
    SDL_Texture* texture = TextureOf(renderer, bitmap);
    SDL_SetTextureBlendMode(texture, SDL_BLENDMODE_NONE);
    return texture;
}
