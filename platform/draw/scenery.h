#pragma once

#include "platform/draw/ground_picture.h"
#include "platform/draw/picture_store.h"
#include "platform/draw/shade.h"
#include "platform/draw/walls.h"
#include "platform/effects.h"

#include <vector>

// The scene as the camera sees it: its ground, and on it walls, things and people, the nearer ones
// over those behind them.
class Scenery {
public:
    Scenery(SDL_Renderer* renderer, PictureStore& pictures)
        : renderer(renderer), pictures(pictures), ground(renderer), walls(renderer) {}

    void Draw(const Camera& camera);
    // Pictures that nothing in the scene hides, also not its widgets.
    void DrawAbove();

private:
    // A picture that stands in the scene, and what it was drawn from last.
    struct Figure {
        const SceneObject* object;
        const Renderer* renderer;
        const Sprite* sprite = nullptr;
        int height = 0;
        bool isMirrored = false;
        bool isOnGround = true;
        Shade shade{};
        PictureKey key{};
    };
    struct Shown {
        float depth;
        SDL_Texture* texture;
        SDL_Rect place;  // on the screen
    };
    // What the scene is made of.
    struct Found {
        std::vector<GroundPicture::Patch> patches;
        std::vector<Ref<Wall>> walls;
    };

    void Collect();
    void CollectFrom(const SceneObject& object, Found& found);
    void Show(Figure& figure, const SceneView& view);
    void DrawParticles(const ParticleSystem& system, const SceneView& view);
    void DrawLine(const LineRenderer& line, const SceneView& view);

    SDL_Renderer* renderer;
    PictureStore& pictures;
    GroundPicture ground;
    Walls walls;
    std::vector<Figure> figures;
    std::vector<const ParticleSystem*> particles;
    std::vector<const LineRenderer*> lines;
    std::vector<Shown> shown;
    std::vector<Shown> above;  // of these
    std::uint64_t seenChanges = ~0ull;
    float zoom = 0;      // for which the pictures were drawn
    float lastZoom = 0;  // of the camera, in the last frame
};
