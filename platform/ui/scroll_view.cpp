/*
 * Moves a content under a finger, a wheel or a glide. Each of them ends in SetOffset, which holds
 * the offset between 0 and the maximum from the layout, shifts the content and tells the
 * listeners. OnDrag measures the speed with which OnEndDrag lets the content glide on, and OnCatch
 * stops it.
 */
#include "platform/ui/scroll_view.h"

#include "platform/clock.h"
#include "platform/gesture.h"
#include "platform/ui/layout.h"

#include <algorithm>
#include <cmath>
#include <utility>

constexpr float GlideSeconds = 0.6f;
constexpr float UnitsPerTurn = 120;  // of the wheel
constexpr float SlowSpeed = 200;     // units a second; what glides no faster seems to stand still

Ref<SceneObject> ScrollView::Content() const {
    if (Ref<SceneObject> content = Owner().Child("Viewport/Content")) return content;
    return Owner().ChildCount() ? Owner().Child(0) : nullptr;
}

Vector2 ScrollView::MaxOffset() const {
    Layout::Update();
    return maxOffset;
}

void ScrollView::SetOffset(Vector2 newOffset) {
    Vector2 max = MaxOffset();
    newOffset = {std::clamp(newOffset.x, 0.0f, max.x), std::clamp(newOffset.y, 0.0f, max.y)};
    Vector2 way = newOffset - offset;
    if (way == Vector2{}) return;
    offset = newOffset;
    Ref<SceneObject> content = Content();
    // The content moves by the change alone, on top of the place it already has. With y up, an
    // offset.y from 100 to 130 lifts it by 30.
    content->SetLocalPosition(content->LocalPosition() + Vector3{-way.x, way.y, 0});
    onValueChanged.Invoke(offset);
}

void ScrollView::Scroll(Vector2 way) {
    SetOffset(offset + Vector2{horizontal ? way.x : 0, vertical ? way.y : 0});
}

bool ScrollView::OnCatch() {
    Tween::Stop(glide);
    return std::exchange(speed, Vector2{}).Length() > SlowSpeed;
}

void ScrollView::OnBeginDrag(const PointerEvent&) {
    Tween::Stop(glide);
    speed = {};
}

void ScrollView::OnDrag(const PointerEvent& event) {
    Vector2 way{-event.movement.x / Ui::PixelsPerUnit(), event.movement.y / Ui::PixelsPerUnit()};
    Scroll(way);
    draggedAt = Clock::GameSeconds();
    // Averaging with the speed so far evens out single frames. A frame that took no time is left
    // out, as it would divide by zero.
    if (Clock::FrameSeconds() > 0) speed = speed * 0.5f + way * (0.5f / Clock::FrameSeconds());
}

void ScrollView::OnEndDrag(const PointerEvent&) {
    if (Clock::GameSeconds() - draggedAt > Gestures::RestSeconds) speed = {};
    glide = Tween{
        .owner = this,
        .seconds = GlideSeconds,
        .ease = Ease::OutQuad,
        .onUpdate = [this, thrown = speed, done = 0.0f](float t) mutable {
            const Vector2 before = offset;
            // A throw of 1000 units a second glides 1000 * 0.6 / 2 = 300 units. With OutQuad it
            // starts at the thrown speed, of which the square root is the share left at t.
            Scroll(thrown * ((t - std::exchange(done, t)) * GlideSeconds / 2));
            speed = offset == before ? Vector2{} : thrown * std::sqrt(1 - t);
        }}.Start();
}

void ScrollView::OnWheel(float turns) {
    Scroll(horizontal ? Vector2{-turns * UnitsPerTurn, 0} : Vector2{0, -turns * UnitsPerTurn});
}
