#pragma once

#include "platform/draw/scene_view.h"
#include "platform/ground.h"

#include <SDL.h>
#include <map>
#include <vector>

// Floors and waters of the scene, drawn once in tiles.
class GroundPicture {
public:
    explicit GroundPicture(SDL_Renderer* renderer) : renderer(renderer) {}
    GroundPicture(const GroundPicture&) = delete;
    GroundPicture& operator=(const GroundPicture&) = delete;
    ~GroundPicture() { Forget(); }

    // What the ground is made of. Tiles are drawn anew when it differs from before.
    enum class Kind { Floor, Disc, Pool, Sea };
    struct Patch {
        Kind kind = Kind::Floor;
        Vector3 center;
        Vector3 along;   // of its width
        Vector3 across;  // of its depth
        Vector2 half;    // sizes
        float unit = 1;  // of its pattern
        Color color;
        Color secondColor;
        bool operator==(const Patch&) const = default;
    };
    void SetPatches(std::vector<Patch> newPatches);

    void Draw(const SceneView& view);
    // The height of the highest patch at or below a point; 0 without any.
    float LevelAt(Vector3 point) const;

private:
    using Place = std::pair<int, int>;

    SDL_Texture* DrawTile(const SceneView& view, Place tile) const;
    void Forget();

    SDL_Renderer* renderer;
    std::vector<Patch> patches;  // from the lowest
    std::map<Place, SDL_Texture*> tiles;
    SceneView::Angle angle;  // of the tiles
};
