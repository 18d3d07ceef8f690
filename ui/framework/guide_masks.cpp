/*
 * Darkens the screen around a widget and keeps touches away from everything but that widget.
 * EventPenetrate decides about touches, while GuideHighlightMask draws four bands around a
 * rectangular hole given by center and size. CircleShaderController shrinks a circle onto its
 * target, lets the same bands surround the circle's square and fills the square's corners itself.
 */
#include "ui/framework/guide_masks.h"

#include "platform/ui/rect.h"

#include <algorithm>
#include <cmath>

bool EventPenetrate::IsRaycastLocationValid(Vector2 screenPoint) const {
    // Without a target the mask catches touches everywhere.
    if (!target) return true;
    // Inside the target, its edges included, the answer is false, and the mask is not hit there.
    const auto [low, high] = Ui::AreaOf(*target);
    return screenPoint.x < low.x || screenPoint.x > high.x || screenPoint.y < low.y ||
           screenPoint.y > high.y;
}

// Turns pixels of the screen into units from the middle of the mask. At 2 pixels a unit, 100
// pixels to the right of the middle become x 50.
Ui::Area GuideHighlightMask::AreaInMask(const SceneObject& widget) const {
    const Ui::Area mask = Ui::AreaOf(Owner());
    const Ui::Area area = Ui::AreaOf(widget);
    const Vector2 middle = (mask.low + mask.high) * 0.5f;
    const float units = 1 / Ui::PixelsPerUnit();
    return {(area.low - middle) * units, (area.high - middle) * units};
}

void GuideHighlightMask::OnCreate() {
    filter = Owner().GetComponent<EventPenetrate>();
    if (!filter) filter = Owner().AddComponent<EventPenetrate>();
}

bool GuideHighlightMask::IsRaycastLocationValid(Vector2 screenPoint) const {
    return filter->IsRaycastLocationValid(screenPoint);
}

void GuideHighlightMask::OnUpdate(float) {
    // Passed on even when empty, so a mask that loses its arrow catches all touches again, though
    // the hole keeps its last place.
    filter->SetTargetImage(arrow);
    if (!arrow) return;
    const auto [low, high] = AreaInMask(*arrow);
    center = (low + high) * 0.5f;
    size = high - low;
}

void GuideHighlightMask::AddBand(std::vector<Vertex>& vertices, Vector2 low, Vector2 high) const {
    // Four corners in turn around the band; the circle's shading relies on there being exactly
    // four.
    for (Vector2 corner : {low, Vector2{low.x, high.y}, high, Vector2{high.x, low.y}})
        vertices.push_back({corner, color});
}

// Bands to the left of the hole, above it, to its right and below.
void GuideHighlightMask::OnFillVBO(std::vector<Vertex>& vertices) const {
    const Vector2 high = Owner().GetComponent<Rect>()->size * 0.5f;
    const Vector2 low = high * -1;
    // A hole that reaches past the mask is cut at its edge, which leaves bands of no width instead
    // of reversed ones.
    auto inside = [&](Vector2 point) {
        return Vector2{std::clamp(point.x, low.x, high.x), std::clamp(point.y, low.y, high.y)};
    };
    const Vector2 holeLow = inside(center - size * 0.5f);
    const Vector2 holeHigh = inside(center + size * 0.5f);
    // The side bands take the full height, the others only the width of the hole, so no place is
    // darkened twice. In a mask of 100 by 60 with a centred hole of 20 by 10, this band runs from
    // x -50 to -10.
    AddBand(vertices, low, {holeLow.x, high.y});
    AddBand(vertices, {holeLow.x, holeHigh.y}, {holeHigh.x, high.y});
    AddBand(vertices, {holeHigh.x, low.y}, high);
    AddBand(vertices, {holeLow.x, low.y}, {holeHigh.x, holeLow.y});
}

void CircleShaderController::ChangeTarget(Ref<SceneObject> target) {
    // OnUpdate here does not call the base's, so the filter gets its target now. OnCreate must
    // have run before.
    filter->SetTargetImage(target);
    const auto [low, high] = AreaInMask(*target);
    center = (low + high) * 0.5f;
    // Half the diagonal, so the circle encloses the whole widget: 60 by 80 gives 50.
    radius = (high - low).Length() / 2;
    const Vector2 corner = Ui::Size() * 0.5f;
    // The corner farthest from the centre lies on the side opposite to it. Starting at least that
    // wide, the circle closes in from outside the screen.
    const Vector2 farthest{corner.x + std::fabs(center.x), corner.y + std::fabs(center.y)};
    currentRadius = std::max(currentRadius, farthest.Length());
}

// Moves a value towards its goal as a heavy door closes: soon there, and never beyond.
static float SmoothDamp(float value, float goal, float& velocity, float smoothTime, float seconds) {
    // A critically damped spring; smoothTime must be above zero.
    const float rate = 2 / smoothTime;
    const float step = rate * seconds;
    // Approximates e to the power of -step, which stays stable for long frames.
    const float decay = 1 / (1 + step + 0.48f * step * step + 0.235f * step * step * step);
    const float way = value - goal;
    const float push = (velocity + rate * way) * seconds;
    velocity = (velocity - rate * push) * decay;
    // Made for values that come down: one below the goal jumps to it at once.
    return std::max(goal + (way + push) * decay, goal);
}

void CircleShaderController::OnUpdate(float seconds) {
    currentRadius = SmoothDamp(currentRadius, radius, shrinkVelocity, _shrinkTime, seconds);
    // The side of the square around the circle, which the base leaves open.
    size = Vector2{2, 2} * currentRadius;
}

// The corners of the square around the circle are dark too, line by line. Along the edge the dark
// begins softly, or the eye would see steps.
void CircleShaderController::OnFillVBO(std::vector<Vertex>& vertices) const {
    GuideHighlightMask::OnFillVBO(vertices);
    constexpr int shades = 4;
    constexpr float shade = 0.5f;  // width of each
    const Vector2 edge = Owner().GetComponent<Rect>()->size * 0.5f;
    // Lines are counted from the circle's centre and cut where the mask ends.
    const float from = std::max(-currentRadius, -edge.y - center.y);
    const float to = std::min(currentRadius, edge.y - center.y);
    for (float y = from; y < to; ++y) {
        const float top = std::min(y + 1, to);
        const float middle = (y + top) / 2;
        auto reach = [&](float circle) {
            // Half the width of the circle at this line: radius 5 at height 3 gives 4. Lines
            // beyond a smaller circle get 0 instead of the root of a negative number.
            return std::sqrt(std::max(circle * circle - middle * middle, 0.0f));
        };
        for (int i = 1; i <= shades; ++i) {
            // The rings start at 1.5, 1, 0.5 and 0 units inside the radius. Each reaches to the
            // next, and the last to the side of the square.
            const float inner = reach(currentRadius - shade * float(shades - i));
            const float outer =
                i < shades ? reach(currentRadius - shade * float(shades - i - 1)) : currentRadius;
            for (float side : {-1.0f, 1.0f}) {
                const float a = std::clamp(center.x + side * inner, -edge.x, edge.x);
                const float b = std::clamp(center.x + side * outer, -edge.x, edge.x);
                // Nothing is left of this piece within the mask.
                if (a == b) continue;
                AddBand(vertices, {std::min(a, b), center.y + y}, {std::max(a, b), center.y + top});
                // The four vertices just added get a quarter, half, three quarters or all of the
                // mask's alpha, from the inside out.
                for (std::size_t corner = vertices.size() - 4; corner < vertices.size(); ++corner)
                    vertices[corner].color.a *= float(i) / float(shades);
            }
        }
    }
}
