#pragma once

#include "platform/draw/scene_view.h"
#include "platform/draw/work.h"
#include "platform/ground.h"

#include <SDL.h>
#include <vector>

// The walls of the scene, seen from one angle and drawn once, in pieces: people stand before some
// pieces of a wall and behind others.
class Walls {
public:
    struct Piece {
        SDL_Texture* texture;
        Vector2 place;  // of its upper left corner on the picture of the scene
        int width;
        int height;
        float depth;
    };

    Walls(SDL_Renderer* renderer, const std::vector<Ref<Wall>>& walls)
        : renderer(renderer), walls(walls) {}
    Walls(const Walls&) = delete;
    Walls& operator=(const Walls&) = delete;
    ~Walls();

    // Makes pieces that are missing. False when there was no time for all.
    bool Prepare(const SceneView& view, Work& work);
    const std::vector<Piece>& Pieces() const { return pieces; }

private:
    SDL_Renderer* renderer;
    std::vector<Ref<Wall>> walls;
    std::size_t drawn = 0;  // of the walls
    std::vector<Piece> pieces;
};
