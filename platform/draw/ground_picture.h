#pragma once

#include "platform/draw/brush.h"
#include "platform/draw/scene_view.h"
#include "platform/draw/work.h"
#include "platform/ground.h"

#include <map>
#include <vector>

// Floors and waters of the scene, seen from one angle and drawn once, in tiles.
class GroundPicture {
public:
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

    // Patches cover those before them.
    explicit GroundPicture(const std::vector<Patch>& patches) : patches(patches) {}

    // Makes the tiles that are missing on the screen and close around it. False when there was no
    // time for all of those on the screen.
    bool Prepare(const SceneView& view, Work& work);
    bool IsWhole(const SceneView& view) const;  // no tile is missing on the screen
    void Draw(const SceneView& view, Brush& brush) const;

private:
    using Place = std::pair<int, int>;
    struct Range {
        int left, top, right, bottom;  // the last ones too
        bool Holds(Place tile, int rim = 0) const;
    };

    static Range TilesOnScreen(const SceneView& view);
    Stamp DrawTile(const SceneView& view, Place tile) const;

    std::vector<Patch> patches;
    std::map<Place, Stamp> tiles;
};

// Puts patches in the order in which they cover each other.
void SortByLevel(std::vector<GroundPicture::Patch>& patches);
// The height of the highest patch at or below a point; 0 without any.
float LevelAt(const std::vector<GroundPicture::Patch>& patches, Vector3 point);
