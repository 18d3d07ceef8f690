#include "platform/draw/scenery.h"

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

}

void Scenery::Collect() {
    figures.clear();
    particles.clear();
    lines.clear();
    Found found;
    for (const SceneObject* root : Scenes::Roots()) CollectFrom(*root, found);
    ground.SetPatches(std::move(found.patches));
    walls.Set(std::move(found.walls));
}

void Scenery::CollectFrom(const SceneObject& object, Found& found) {
    if (!object.Active()) return;
    for (const auto& component : object.Components()) {
        const Component* c = component.get();
        if (!c->Enabled()) continue;
        if (dynamic_cast<const Canvas*>(c)) return;
        if (auto* picture = dynamic_cast<const Renderer*>(c)) figures.push_back({&object, picture});
        if (auto* system = dynamic_cast<const ParticleSystem*>(c)) particles.push_back(system);
        if (auto* line = dynamic_cast<const LineRenderer*>(c)) lines.push_back(line);
        if (auto* wall = dynamic_cast<Wall*>(component.get())) found.walls.push_back(wall);
        if (auto* water = dynamic_cast<const Water*>(c))
            found.patches.push_back(
                PatchOf(object, water->isSea ? Kind::Sea : Kind::Pool, *water));
        if (auto* floor = dynamic_cast<const Floor*>(c))
            found.patches.push_back(
                PatchOf(object, floor->isRound ? Kind::Disc : Kind::Floor, *floor));
    }
    for (const SceneObject* child : object.Children()) CollectFrom(*child, found);
}

void Scenery::Draw(const Camera& camera) {
    if (std::exchange(seenChanges, Scenes::Changes()) != Scenes::Changes()) Collect();
    // While it zooms, the old pictures are stretched.
    float wanted = SceneView::ZoomOf(camera);
    bool rests = std::exchange(lastZoom, wanted) == wanted;
    if (rests || zoom == 0) zoom = wanted;
    SceneView view(camera, zoom);

    ground.Draw(view);
    shown.clear();
    above.clear();
    for (const Walls::Piece& piece : walls.Pieces(view)) {
        SDL_Rect place = view.OnScreen(piece.place, piece.width, piece.height);
        if (IsOnScreen(place)) shown.push_back({piece.depth, piece.texture, place});
    }
    for (Figure& figure : figures) Show(figure, view);
    std::sort(shown.begin(), shown.end(),
              [](const Shown& a, const Shown& b) { return a.depth > b.depth; });
    for (const Shown& thing : shown) SDL_RenderCopy(renderer, thing.texture, nullptr, &thing.place);
    for (const LineRenderer* line : lines) DrawLine(*line, view);
    for (const ParticleSystem* system : particles) DrawParticles(*system, view);
}

void Scenery::DrawAbove() {
    for (const Shown& thing : above) SDL_RenderCopy(renderer, thing.texture, nullptr, &thing.place);
}

void Scenery::Show(Figure& figure, const SceneView& view) {
    const Renderer& look = *figure.renderer;
    const Sprite* sprite = look.mainTexture ? look.mainTexture.get() : look.picture.get();
    if (!sprite || sprite->glyph.empty()) return;
    Vector3 position = figure.object->Position();
    Vector2 place = view.Place(position);
    float scale = ScaleOf(*figure.object).y;
    int height = int(std::lround(sprite->size * scale * view.zoom));
    if (height < 2 || !IsOnScreen(view.OnScreen(place - Vector2{float(height), float(height)},
                                                height * 2, height * 2)))
        return;
    bool isPerson = sprite->clothes.has_value();
    float side = isPerson || sprite->faces ? Dot(figure.object->Forward(), view.right) : 0;
    bool isMirrored = std::fabs(side) < 0.15f ? figure.isMirrored : side > 0;
    float step = sprite->size * scale * 0.1f;
    bool isOnGround = position.y < step || position.y - ground.LevelAt(position) < step;
    Shade shade = ShadeOf(look);
    if (sprite != figure.sprite || height != figure.height || isMirrored != figure.isMirrored ||
        isOnGround != figure.isOnGround || shade != figure.shade) {
        figure = {figure.object, figure.renderer, sprite, height, isMirrored,
                  isOnGround,    shade,           {}};
        figure.key.Add("figure").Add(*sprite).Add(height).Add(isMirrored).Add(isOnGround);
        figure.key.Add(shade);
    }
    const ScreenPicture& picture = pictures.Get(
        figure.key, [&] { return DrawFigure(*sprite, shade, height, isMirrored, isOnGround); });
    // A step lifts who walks a little; who stands does not move.
    if (isPerson) place.y -= std::fabs(std::sin((position.x + position.z) * 4)) * view.zoom * 0.05f;
    Vector2 corner = place - Vector2{float(picture.left), float(picture.top)};
    std::vector<Shown>& list = sprite->isAbove ? above : shown;
    list.push_back({view.Depth(position), picture.texture,
                    view.OnScreen(corner, picture.width, picture.height)});
}

void Scenery::DrawParticles(const ParticleSystem& system, const SceneView& view) {
    if (!system.IsPlaying()) return;
    SDL_Rect place = view.OnScreen(view.Place(system.Owner().Position()), 1, 1);
    if (!IsOnScreen(place)) return;
    ::DrawParticles(renderer, pictures, system, {float(place.x), float(place.y)},
                    view.zoom * ScaleOf(system.Owner()).y / Ui::UnitsInScene);
}

void Scenery::DrawLine(const LineRenderer& line, const SceneView& view) {
    std::vector<SDL_Point> points;
    for (Vector3 point : line.points) {
        SDL_Rect place = view.OnScreen(view.Place(point), 1, 1);
        points.push_back({place.x, place.y});
    }
    SDL_SetRenderDrawColor(renderer, 255, 120, 60, 255);
    SDL_RenderDrawLines(renderer, points.data(), int(points.size()));
}
