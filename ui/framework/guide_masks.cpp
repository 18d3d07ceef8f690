#include "ui/framework/guide_masks.h"

#include "platform/ui/rect.h"

#include <algorithm>
#include <cmath>

bool EventPenetrate::IsRaycastLocationValid(Vector2 screenPoint) const {
    if (!target) return true;
    const auto [low, high] = Ui::AreaOf(*target);
    return screenPoint.x < low.x || screenPoint.x > high.x || screenPoint.y < low.y ||
           screenPoint.y > high.y;
}

Ui::Area GuideHighlightMask::AreaInMask(const SceneObject& widget) const {
    const Ui::Area mask = Ui::AreaOf(Owner());
    const Ui::Area area = Ui::AreaOf(widget);
    const Vector2 middle = (mask.low + mask.high) * 0.5f;
    const float units = 1 / Ui::PixelsPerUnit();
    return {(area.low - middle) * units, (area.high - middle) * units};
}

void GuideHighlightMask::OnUpdate(float) {
    if (!arrow) return;
    const auto [low, high] = AreaInMask(*arrow);
    center = (low + high) * 0.5f;
    size = high - low;
}

void GuideHighlightMask::AddBand(std::vector<Vertex>& vertices, Vector2 low, Vector2 high) const {
    for (Vector2 corner : {low, Vector2{low.x, high.y}, high, Vector2{high.x, low.y}})
        vertices.push_back({corner, color});
}

// Bands to the left of the hole, above it, to its right and below.
void GuideHighlightMask::OnFillVBO(std::vector<Vertex>& vertices) const {
    const Vector2 high = Owner().GetComponent<Rect>()->size * 0.5f;
    const Vector2 low = high * -1;
    auto inside = [&](Vector2 point) {
        return Vector2{std::clamp(point.x, low.x, high.x), std::clamp(point.y, low.y, high.y)};
    };
    const Vector2 holeLow = inside(center - size * 0.5f);
    const Vector2 holeHigh = inside(center + size * 0.5f);
    AddBand(vertices, low, {holeLow.x, high.y});
    AddBand(vertices, {holeLow.x, holeHigh.y}, {holeHigh.x, high.y});
    AddBand(vertices, {holeHigh.x, low.y}, high);
    AddBand(vertices, {holeLow.x, low.y}, {holeHigh.x, holeLow.y});
}

void CircleShaderController::ChangeTarget(Ref<SceneObject> target) {
    if (Ref<EventPenetrate> filter = Owner().GetComponent<EventPenetrate>())
        filter->SetTargetImage(target);
    const auto [low, high] = AreaInMask(*target);
    center = (low + high) * 0.5f;
    radius = (high - low).Length() / 2;
    const Vector2 corner = Ui::Size() * 0.5f;
    const Vector2 farthest{corner.x + std::fabs(center.x), corner.y + std::fabs(center.y)};
    currentRadius = std::max(currentRadius, farthest.Length());
}

// Moves a value towards its goal as a heavy door closes: soon there, and never beyond.
static float SmoothDamp(float value, float goal, float& velocity, float smoothTime, float seconds) {
    const float rate = 2 / smoothTime;
    const float step = rate * seconds;
    const float decay = 1 / (1 + step + 0.48f * step * step + 0.235f * step * step * step);
    const float way = value - goal;
    const float push = (velocity + rate * way) * seconds;
    velocity = (velocity - rate * push) * decay;
    return std::max(goal + (way + push) * decay, goal);
}

void CircleShaderController::OnUpdate(float seconds) {
    currentRadius = SmoothDamp(currentRadius, radius, shrinkVelocity, _shrinkTime, seconds);
    size = Vector2{2, 2} * currentRadius;
}

// The corners of the square around the circle are dark too, line by line.
void CircleShaderController::OnFillVBO(std::vector<Vertex>& vertices) const {
    GuideHighlightMask::OnFillVBO(vertices);
    constexpr float line = 2;
    const Vector2 edge = Owner().GetComponent<Rect>()->size * 0.5f;
    const float from = std::max(-currentRadius, -edge.y - center.y);
    const float to = std::min(currentRadius, edge.y - center.y);
    for (float y = from; y < to; y += line) {
        const float top = std::min(y + line, to);
        const float far = std::max(std::fabs(y), std::fabs(top));
        const float reach = std::sqrt(std::max(currentRadius * currentRadius - far * far, 0.0f));
        for (float side : {-1.0f, 1.0f}) {
            const float inner = std::clamp(center.x + side * reach, -edge.x, edge.x);
            const float outer = std::clamp(center.x + side * currentRadius, -edge.x, edge.x);
            AddBand(vertices, {std::min(inner, outer), center.y + y},
                    {std::max(inner, outer), center.y + top});
        }
    }
}
