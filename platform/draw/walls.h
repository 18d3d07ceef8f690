#pragma once

#include "platform/draw/scene_view.h"
#include "platform/ground.h"

#include <SDL.h>
#include <vector>

// The walls of the scene, drawn once, in pieces: people stand before some pieces of a wall and
// behind others.
class Walls {
public:
    struct Piece {
        SDL_Texture* texture;
        Vector2 place;  // of its upper left corner on the picture of the scene
        int width;
        int height;
        float depth;
    };

    explicit Walls(SDL_Renderer* renderer) : renderer(renderer) {}
    Walls(const Walls&) = delete;
    Walls& operator=(const Walls&) = delete;
    ~Walls() { Forget(); }

    void Set(std::vector<Ref<Wall>> newWalls);
    const std::vector<Piece>& Pieces(const SceneView& view);

private:
    void Forget();

    SDL_Renderer* renderer;
    std::vector<Ref<Wall>> walls;
    std::vector<Piece> pieces;
    SceneView::Angle angle;  // of the pieces
};
