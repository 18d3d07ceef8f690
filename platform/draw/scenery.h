#pragma once

#include "platform/draw/ground_picture.h"
#include "platform/draw/picture_store.h"
#include "platform/draw/shade.h"
#include "platform/draw/walls.h"
#include "platform/effects.h"

#include <memory>
#include <optional>
#include <vector>

// The scene as the camera sees it: its ground, and on it walls, things and people, the nearer ones
// over those behind them. Everything is drawn once for a zoom. While that changes, the pictures are
// stretched, and some a frame are made anew.
class Scenery {
public:
    Scenery(PictureStore& pictures, Brush& brush) : pictures(pictures), brush(brush) {}

    void Draw(const Camera& camera);
    // Pictures that nothing in the scene hides, also not its widgets.
    void DrawAbove();
    // The zoom for which pictures are made, and that of the camera.
    float Zoom() const { return zoom; }
    float CameraZoom() const { return cameraZoom; }

private:
    struct Shown {
        float depth;
        const Stamp* stamp;
        SDL_Rect place;  // on the screen
        int order = 0;   // what comes later in the scene covers what stands in the same place

        bool IsLike(const Shown& other) const {
            return depth == other.depth && stamp == other.stamp &&
                   SDL_RectEquals(&place, &other.place);
        }
    };
    // A picture that stands in the scene, and what it was drawn from last.
    struct Figure {
        const SceneObject* object;
        const Renderer* renderer;
        ObjectID id;  // of the renderer
        float zoom = 0;
        float viewHalf = 0;  // when it was drawn
        const Sprite* sprite = nullptr;
        int height = 0;
        bool isMirrored = false;
        bool isOnGround = true;
        Shade shade{};
        PictureKey key{};
        bool isAbove = false;          // nothing hides it
        std::optional<Shown> shown{};  // in the last frame
        int sameFor = 0;               // frames
    };
    // What the scene is built of.
    struct Plan {
        std::vector<GroundPicture::Patch> patches;
        std::vector<Ref<Wall>> walls;
        bool operator==(const Plan&) const = default;
    };
    // How it looks from an angle and at a zoom.
    struct Backdrop {
        std::uint64_t camera;
        int plan;  // its number
        SceneView::Angle angle;
        GroundPicture ground;
        Walls walls;
    };

    bool Fits(const std::unique_ptr<Backdrop>& drop, const Camera& camera,
              const SceneView& view) const;
    std::unique_ptr<Backdrop> Begin(const Camera& camera, const SceneView& view) const;
    void Collect();
    void CollectFrom(const SceneObject& object, Plan& found);
    void ChooseZoom();
    void PrepareBackdrop(const Camera& camera, const SceneView& view);
    SceneView PrepareDistance(const Camera& camera, const SceneView& view, Work& work);
    void DrawGround(const Camera& camera, const SceneView& view);
    bool IsResting(const Figure& figure) const;
    void LookAt(Figure& figure, const SceneView& view);
    std::optional<Shown> Seen(Figure& figure, SceneView view);
    void DrawParticles(const ParticleSystem& system, const SceneView& view);
    void DrawLine(const LineRenderer& line, const SceneView& view);

    PictureStore& pictures;
    Brush& brush;
    Plan plan;
    int planNumber = 0;
    std::unique_ptr<Backdrop> backdrop;
    std::unique_ptr<Backdrop> nextBackdrop;  // until all of it is there
    std::unique_ptr<Backdrop> distance;      // the ground from far away, for where it is missing
    std::vector<Figure> figures;
    std::vector<const ParticleSystem*> particles;
    std::vector<const LineRenderer*> lines;
    std::vector<Shown> shown;
    std::vector<Shown> above;  // of these
    std::uint64_t seenChanges = ~0ull;
    bool IsCut(const Camera& camera);
    bool IsNewView(const Camera& camera);
    float zoom = 0;      // for which pictures are drawn
    float viewHalf = 0;  // half the height of what the camera saw with that zoom
    float cameraZoom = 0;
    int restingFrames = 0;  // since the camera zoomed
    int framesSinceCut = 0;
    std::optional<SceneView> seenView;
    std::uint64_t seenCamera = 0;
    Vector3 seenFrom;
    bool isStill = false;  // the camera sees the same as in the last frame
    unsigned frame = 0;
};
