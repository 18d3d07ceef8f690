/*
 * Draws the scene for one camera, frame by frame. Draw gathers the tree of objects anew if the
 * scenes report a change, picks a zoom, and prepares ground and walls as a backdrop. Over the
 * ground it lays pieces of walls and figures from far to near, then lines and particles. Pictures
 * are kept between frames, and after a change of zoom they are stretched until the limit in
 * pictures.work leaves time for new ones. DrawAbove shows a list that Draw fills, so it has to
 * come after it.
 */
#include "platform/draw/scenery.h"

#include "platform/classes.h"
#include "platform/draw/particles.h"
#include "platform/draw/raster.h"
#include "platform/ui/canvas.h"

#include <algorithm>
#include <cmath>
#include <utility>

namespace {

using Kind = GroundPicture::Kind;

template <class Ground>
GroundPicture::Patch PatchOf(const SceneObject& object, Kind kind, const Ground& ground) {
    Vector3 scale = ScaleOf(object);
    GroundPicture::Patch patch;
    patch.kind = kind;
    patch.center = object.Position();
    patch.along = object.Right();
    patch.across = object.Forward();
    patch.half = {ground.width * scale.x / 2, ground.depth * scale.z / 2};
    patch.unit = scale.y;
    patch.color = ground.color;
    patch.secondColor = ground.secondColor;
    return patch;
}

// How much larger people are seen in a wide view, so that one still knows them.
float GrowthOf(const Sprite& sprite, float viewHalf) {
    // With viewHalf at twice sprite.grows the factor is about 1.37, so a person shrinks to 0.68 of
    // the size and not to half. Zero turns this off and must not reach the division.
    if (sprite.grows == 0 || viewHalf <= sprite.grows) return 1;
    return std::pow(viewHalf / sprite.grows, 0.45f);
}

}

void Scenery::Collect() {
    std::vector<Figure> known = std::exchange(figures, {});
    particles.clear();
    lines.clear();
    Plan found;
    for (const SceneObject* root : Scenes::Roots()) CollectFrom(*root, found);
    SortByLevel(found.patches);
    // Backdrops belong to a plan number, so it moves only if patches or walls differ. A figure
    // that comes or goes leaves them valid.
    if (found != plan) ++planNumber;
    plan = std::move(found);

    // Most figures were there before, in the same order.
    auto next = known.begin();
    // The search goes on behind the last match. From A B C D to A C X D, C skips B, X is not found
    // and starts without a picture, and D is still found. If the order changes, some start afresh,
    // too.
    for (Figure& figure : figures) {
        auto same = std::find_if(next, known.end(),
                                 [&](const Figure& other) { return other.id == figure.id; });
        if (same == known.end()) continue;
        figure = *same;
        next = same + 1;
    }
}

// Parents come before their children, so the lists keep the order of the scene. An inactive object
// hides all below it, and an enabled Canvas ends the walk there.
void Scenery::CollectFrom(const SceneObject& object, Plan& found) {
    if (!object.Active()) return;
    for (const auto& component : object.Components()) {
        Component* c = component.get();
        if (!c->Enabled()) continue;
        Canvas* canvas = nullptr;
        Renderer* figure = nullptr;
        ParticleSystem* system = nullptr;
        LineRenderer* line = nullptr;
        Wall* wall = nullptr;
        Water* water = nullptr;
        Floor* floor = nullptr;
        PointTo(*c, canvas, figure, system, line, wall, water, floor);
        if (canvas) return;
        if (figure) figures.push_back({&object, figure, figure->ID()});
        if (system) particles.push_back(system);
        if (line) lines.push_back(line);
        if (wall) found.walls.push_back(wall);
        if (water)
            found.patches.push_back(PatchOf(object, water->isSea ? Kind::Sea : Kind::Pool, *water));
        if (floor)
            found.patches.push_back(
                PatchOf(object, floor->isRound ? Kind::Disc : Kind::Floor, *floor));
    }
    for (const SceneObject* child : object.Children()) CollectFrom(*child, found);
}

// While the camera zooms, a few steps will do. Once it rests, the pictures fit it to the pixel.
void Scenery::ChooseZoom() {
    constexpr int Rest = 10;  // frames
    constexpr float MostStretched = 1.3f;
    // A step goes to the nearest power of the square root of 2: for 100 that is 90.5. It is at
    // most 1.19 times off, less than the 1.3 allowed, so the next frame does not step again at
    // once.
    if (zoom == 0 || restingFrames >= Rest || !pictures.work.IsPatient())
        zoom = cameraZoom;
    else if (std::max(zoom, cameraZoom) > std::min(zoom, cameraZoom) * MostStretched)
        zoom = std::exp2(std::round(std::log2(cameraZoom) * 2) / 2);
    else
        return;
    viewHalf = float(Screen::Height()) / (2 * zoom);
}

// Whether the camera sees something else than in the last frame.
bool Scenery::IsCut(const Camera& camera) {
    // Both exchanges must run in every frame, so neither stands behind the ||. At a zoom of 50 on
    // a screen 1000 wide, more than 10 units in one frame are a cut.
    const Vector3 from = camera.Owner().Position();
    const float way = (from - std::exchange(seenFrom, from)).Length() * cameraZoom;
    return std::exchange(seenCamera, camera.ID()) != camera.ID() ||
           way > float(Screen::Width()) / 2;
}

// Whether the scene is seen for the first time: after a cut, and also what is built right after
// one, such as the next stage of a game. Of the old ground nothing will do then.
bool Scenery::IsNewView(const Camera& camera) {
    constexpr int Settling = 10;  // frames
    framesSinceCut = IsCut(camera) ? 0 : framesSinceCut + 1;
    const bool isBuiltAnew = framesSinceCut < Settling && backdrop && backdrop->plan != planNumber;
    // Without the old backdrop, PrepareBackdrop cannot wait and makes the new one in this frame.
    if (isBuiltAnew) backdrop = nullptr;
    return framesSinceCut == 0 || isBuiltAnew;
}

bool Scenery::Fits(const std::unique_ptr<Backdrop>& drop, const Camera& camera,
                   const SceneView& view) const {
    return drop && drop->camera == camera.ID() && drop->plan == planNumber &&
           drop->angle == view.GetAngle();
}

std::unique_ptr<Scenery::Backdrop> Scenery::Begin(const Camera& camera,
                                                  const SceneView& view) const {
    return std::unique_ptr<Backdrop>(new Backdrop{camera.ID(), planNumber, view.GetAngle(),
                                                  GroundPicture(plan.patches), Walls(plan.walls)});
}

void Scenery::PrepareBackdrop(const Camera& camera, const SceneView& view) {
    Work& work = pictures.work;
    if (Fits(backdrop, camera, view)) {
        nextBackdrop = nullptr;
        bool isReady = backdrop->ground.Prepare(view, work) && backdrop->walls.Prepare(view, work);
        if (isReady && work.IsPatient()) PrepareDistance(camera, view, work);
        return;
    }
    // The old one will do meanwhile, if it shows the same scene from the same side.
    bool canWait = backdrop && backdrop->camera == camera.ID() &&
                   backdrop->angle.right == view.right && backdrop->angle.up == view.up;
    // While the camera turns, every frame takes a new one: half as sharp will do.
    bool isTurning = backdrop && !canWait && work.IsPatient();
    // Half the zoom means a quarter of the pixels. Once the camera stops, this one no longer fits
    // but shows the right side, so it can wait for a sharp one.
    SceneView drawn = isTurning ? view.For(view.zoom / 2) : view;
    if (!Fits(nextBackdrop, camera, drawn)) nextBackdrop = Begin(camera, drawn);
    // With an old one to show, the new one grows over several frames within the limit. Without, it
    // has to be whole now, as Draw reads backdrop right after.
    Work noLimit;
    Work& time = canWait ? work : noLimit;
    if (nextBackdrop->ground.Prepare(drawn, time) && nextBackdrop->walls.Prepare(drawn, time))
        backdrop = std::move(nextBackdrop);
}

// A far smaller one, which stays the same while the camera zooms a little.
SceneView Scenery::PrepareDistance(const Camera& camera, const SceneView& view, Work& work) {
    float known = distance ? distance->angle.zoom : 0;
    // At a zoom of 96 it is made for 16, and kept until the zoom falls to 32 or rises to 256. Only
    // its ground is prepared, not its walls.
    SceneView far = view.For(known < zoom / 2 && known > zoom / 16 ? known : zoom / 6);
    if (!Fits(distance, camera, far)) distance = Begin(camera, far);
    distance->ground.Prepare(far, work);
    return far;
}

// No part of the screen may keep what the last frame showed there.
void Scenery::DrawGround(const Camera& camera, const SceneView& view) {
    if (!backdrop->ground.IsWhole(view)) {
        Work noLimit;
        SceneView far = PrepareDistance(camera, view, noLimit);
        distance->ground.Draw(far, brush);
    }
    backdrop->ground.Draw(view, brush);
}

void Scenery::Draw(const Camera& camera) {
    if (std::exchange(seenChanges, Scenes::Changes()) != Scenes::Changes()) Collect();
    float wanted = SceneView::ZoomOf(camera);
    restingFrames = std::exchange(cameraZoom, wanted) == wanted ? restingFrames + 1 : 0;
    ChooseZoom();
    SceneView view(camera, zoom);
    const bool isNewView = IsNewView(camera);
    PrepareBackdrop(camera, view);

    // The backdrop may be for another zoom than view. A point at 200 for a zoom of 64 is at 100
    // for 32, and twice the stretch puts it on the same pixel.
    SceneView backdropView = view.For(backdrop->angle.zoom);
    DrawGround(camera, backdropView);
    shown.clear();
    above.clear();
    for (const Walls::Piece& piece : backdrop->walls.Pieces()) {
        SDL_Rect place = backdropView.OnScreen(piece.place, piece.stamp);
        if (IsOnScreen(place)) shown.push_back({piece.depth, &piece.stamp, place});
    }
    // Nobody sees that the first frame of a new view is late, but everybody that it is empty.
    pictures.work.Begin(Work::Time(isNewView ? 50 : 5));
    isStill = std::exchange(seenView, view) == view;
    ++frame;
    for (Figure& figure : figures) {
        if (!IsResting(figure)) LookAt(figure, view);
        if (!figure.shown) continue;
        std::vector<Shown>& list = figure.isAbove ? above : shown;
        list.push_back(*figure.shown);
        list.back().order = int(list.size());
    }
    // Depth grows away from the camera. At equal depth, pieces of walls have order 0 and come
    // before figures, whose order is their place in the list; std::sort alone would not keep them
    // so.
    std::sort(shown.begin(), shown.end(), [](const Shown& a, const Shown& b) {
        return a.depth != b.depth ? a.depth > b.depth : a.order < b.order;
    });
    for (const Shown& thing : shown) brush.Lay(*thing.stamp, thing.place);
    for (const LineRenderer* line : lines) DrawLine(*line, view);
    for (const ParticleSystem* system : particles) DrawParticles(*system, view);
}

void Scenery::DrawAbove() {
    for (const Shown& thing : above) brush.Lay(*thing.stamp, thing.place);
}

// Most things never change, and many people sit: a look now and then is enough.
bool Scenery::IsResting(const Figure& figure) const {
    // The id spreads the looks: figures with ids 6, 7 and 8 take turns. One that starts to change
    // is seen at most two frames late, and is then looked at in every frame until it rests again.
    constexpr int Rest = 30;  // frames
    constexpr unsigned Often = 3;
    return pictures.work.IsPatient() && isStill && figure.sameFor > Rest &&
           (figure.id + frame) % Often != 0;
}

void Scenery::LookAt(Figure& figure, const SceneView& view) {
    std::optional<Shown> before = figure.shown;
    // Seen still reads the old figure.shown to know who was visible, so only its result may
    // replace it. Twice unseen counts as the same, so figures off the screen rest, too.
    figure.shown = Seen(figure, view);
    bool isSame = before && figure.shown ? before->IsLike(*figure.shown) : !before && !figure.shown;
    figure.sameFor = isSame ? figure.sameFor + 1 : 0;
}

std::optional<Scenery::Shown> Scenery::Seen(Figure& figure, SceneView view) {
    const Renderer& look = *figure.renderer;
    const Sprite* sprite = look.mainTexture ? look.mainTexture.get() : look.picture.get();
    if (!sprite || sprite->glyph.empty()) return {};
    // Zoom and viewHalf are taken together and kept until there is time, so after a change of zoom
    // some figures are drawn anew and the others are stretched.
    if (figure.zoom == 0 || pictures.work.IsEarly()) {
        figure.zoom = view.zoom;
        figure.viewHalf = viewHalf;
    }
    view = view.For(figure.zoom);
    Vector3 position = figure.object->Position();
    Vector2 place = view.Place(position);
    float scale = ScaleOf(*figure.object).y * GrowthOf(*sprite, figure.viewHalf);
    int height = int(std::lround(sprite->size * scale * view.zoom));
    // The true size is known only with the picture, so a square reaching one height to each side
    // is tested.
    if (height < 2 || !IsOnScreen(view.OnScreen(place - Vector2{float(height), float(height)},
                                                height * 2, height * 2)))
        return {};
    bool isPerson = sprite->clothes.has_value();
    float side = isPerson || sprite->faces ? Dot(figure.object->Forward(), view.right) : 0;
    // Who walks almost straight to or from the camera keeps the side, or would flip to and fro.
    // Sprites without faces or clothes get 0 and keep theirs as well.
    bool isMirrored = std::fabs(side) < 0.15f ? figure.isMirrored : side > 0;
    float step = sprite->size * scale * 0.1f;
    bool isOnGround = position.y < step || position.y - LevelAt(plan.patches, position) < step;
    Shade shade = ShadeOf(look);
    // All that DrawFigure gets must be compared here and be in the key, or an old picture would
    // show.
    if (sprite != figure.sprite || height != figure.height || isMirrored != figure.isMirrored ||
        isOnGround != figure.isOnGround || shade != figure.shade) {
        figure.sprite = sprite;
        figure.height = height;
        figure.isMirrored = isMirrored;
        figure.isOnGround = isOnGround;
        figure.isAbove = sprite->isAbove;
        figure.shade = shade;
        figure.key = {};
        figure.key.Add("figure").Add(*sprite).Add(height).Add(isMirrored).Add(isOnGround);
        figure.key.Add(shade);
    }
    // Who comes into view while much is to be done shows a little later.
    if (!figure.shown && !pictures.work.HasTime() && !pictures.Has(figure.key)) {
        // Who was visible in the last frame is not put off, so that nobody vanishes.
        pictures.work.PutOff();
        return {};
    }
    const ScreenPicture& picture = pictures.Get(
        figure.key, [&] { return DrawFigure(*sprite, shade, height, isMirrored, isOnGround); });
    // A step lifts who walks a little; who stands does not move.
    if (isPerson) place.y -= std::fabs(std::sin((position.x + position.z) * 4)) * view.zoom * 0.05f;
    // Left and top tell where the feet are in the picture. Depth comes from the position and not
    // from the lifted place, so a step does not change who covers whom.
    Vector2 corner = place - Vector2{float(picture.left), float(picture.top)};
    return Shown{view.Depth(position), &picture, view.OnScreen(corner, picture)};
}

void Scenery::DrawParticles(const ParticleSystem& system, const SceneView& view) {
    if (!system.IsPlaying()) return;
    // Only the system's own place decides whether it shows, not where its particles are.
    SDL_Rect place = view.OnScreen(view.Place(system.Owner().Position()), 1, 1);
    if (!IsOnScreen(place)) return;
    ::DrawParticles(brush, pictures, system, {float(place.x), float(place.y)},
                    cameraZoom * ScaleOf(system.Owner()).y / Ui::UnitsInScene, zoom / cameraZoom);
}

void Scenery::DrawLine(const LineRenderer& line, const SceneView& view) {
    for (std::size_t i = 1; i < line.points.size(); ++i) {
        SDL_Rect from = view.OnScreen(view.Place(line.points[i - 1]), 1, 1);
        SDL_Rect to = view.OnScreen(view.Place(line.points[i]), 1, 1);
        brush.Line({from.x, from.y}, {to.x, to.y}, {1, 0.47f, 0.235f, 1});
    }
}
