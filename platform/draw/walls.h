#pragma once

#include "platform/draw/scene_view.h"
#include "platform/draw/stamp.h"
#include "platform/draw/work.h"
#include "platform/ground.h"

#include <vector>

// The walls of the scene, seen from one angle and drawn once, in pieces: people stand before some
// pieces of a wall and behind others.
class Walls {
public:
    struct Piece {
        Stamp stamp;
        Vector2 place;  // of its upper left corner on the picture of the scene
        float depth;
    };

    explicit Walls(const std::vector<Ref<Wall>>& walls) : missing(walls) {}

    // Makes the pieces that are missing on the screen, and then the others. False when there was no
    // time for all of those on the screen.
    bool Prepare(const SceneView& view, Work& work);
    const std::vector<Piece>& Pieces() const { return pieces; }

private:
    std::vector<Ref<Wall>> missing;
    std::vector<Piece> pieces;
};
