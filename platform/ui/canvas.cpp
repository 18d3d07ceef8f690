/*
 * Answers what lies under a point of the screen, and turns the design space into pixels. A raycast
 * walks the layers of the layout from the top down and asks the raycaster of each canvas; where
 * nothing there can be pressed, it tries small buttons close by. Canvases enter and leave the
 * layout's list as they are enabled and disabled, and a new wish for a size touches the layout,
 * which works it out at the next reading.
 */
#include "platform/ui/canvas.h"

#include "platform/ui/layout.h"
#include "platform/ui/rect.h"

#include <algorithm>
#include <cmath>

Vector2 Rect::Size() const {
    Layout::Update();
    // The layout sets placedIn when it first puts the widget under a parent; until then there is
    // only the wish.
    return placedIn ? size : wish;
}

void Rect::SetSize(Vector2 newSize) {
    wish = newSize;
    Ui::Touch();
}

void Canvas::OnEnable() { Layout::Canvases().push_back(this); }

void Canvas::OnDisable() { std::erase(Layout::Canvases(), this); }

Ref<SceneObject> Raycaster::Raycast(Vector2 point) {
    Ref<Canvas> canvas = Owner().GetComponent<Canvas>();
    return canvas ? Layout::Raycast(*canvas, point) : nullptr;
}

static Ref<SceneObject> TopAt(Vector2 point) {
    Layout::Update();
    const std::vector<Layout::Layer>& layers = Layout::Layers();
    for (std::size_t i = layers.size(); i-- > 0;) {
        Ref<Raycaster> raycaster = layers[i].canvas->Owner().GetComponent<Raycaster>();
        if (!raycaster || !raycaster->Enabled()) continue;
        if (Ref<SceneObject> found = raycaster->Raycast(point)) return found;
    }
    return nullptr;
}

// The small button that a finger has just missed, or none.
static Ref<SceneObject> ButtonBeside(Vector2 point) {
    const float tip = Ui::Fingertip * Ui::PixelsPerUnit() / 2;
    Ref<SceneObject> found;
    float nearest = 2 * tip;
    for (const Widget& widget : Layout::Widgets()) {
        if (!widget.button || !widget.button->interactable) continue;
        const Vector2 half = widget.Size() * 0.5f, way = point - widget.center;
        // At one pixel per unit tip is 41, so a button 40 wide still answers to a finger 35 from
        // its centre.
        if (std::fabs(way.x) > std::max(half.x, tip)) continue;
        if (std::fabs(way.y) > std::max(half.y, tip)) continue;
        const Vector2 rim = half * 0.95f;
        const Vector2 inside{std::clamp(way.x, -rim.x, rim.x), std::clamp(way.y, -rim.y, rim.y)};
        const float distance = (way - inside).Length();
        if (distance >= nearest) continue;
        // A probe just inside the rim finds out whether something covers the button there. What it
        // hits may be a child of the button.
        const Ref<SceneObject> top = TopAt(widget.center + inside);
        if (!top || top->GetComponentInParent<Button>() != Ref<Button>(widget.button)) continue;
        found = top;
        nearest = distance;
    }
    return found;
}

Ref<SceneObject> Ui::Raycast(Vector2 point) {
    const Ref<SceneObject> top = TopAt(point);
    if (top && top->GetComponentInParent<PressTarget>()) return top;
    const Ref<SceneObject> button = ButtonBeside(point);
    return button ? button : top;
}

float Ui::PixelsPerUnit() {
    // A screen of 1080 x 2400 gives min(1.5, 1.875) = 1.5, and so canvases of 720 x 1600.
    return std::min(float(Screen::Width()) / Width, float(Screen::Height()) / Height);
}

Vector2 Ui::Size() {
    return {float(Screen::Width()) / PixelsPerUnit(), float(Screen::Height()) / PixelsPerUnit()};
}

void Ui::Arrange() { Layout::Update(); }

Ui::Area Ui::AreaOf(const SceneObject& object) {
    for (const Widget& widget : Layout::Widgets())
        if (widget.object == &object)
            return {widget.center - widget.Size() * 0.5f, widget.center + widget.Size() * 0.5f};
    return {};
}
