#include "platform/ui/canvas.h"

#include "platform/ui/layout.h"
#include "platform/ui/rect.h"

#include <algorithm>

Vector2 Rect::Size() const {
    Layout::Update();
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

Ref<SceneObject> Ui::Raycast(Vector2 point) {
    Layout::Update();
    const std::vector<Layout::Layer>& layers = Layout::Layers();
    for (std::size_t i = layers.size(); i-- > 0;) {
        Ref<Raycaster> raycaster = layers[i].canvas->Owner().GetComponent<Raycaster>();
        if (!raycaster || !raycaster->Enabled()) continue;
        if (Ref<SceneObject> found = raycaster->Raycast(point)) return found;
    }
    return nullptr;
}

float Ui::PixelsPerUnit() {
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
