/*
 * Carries touches to the components that want them. Each frame OnUpdate passes the wheel to the
 * drag target under the pointer, then takes the touches one by one: Begin looks up who is pressed
 * and who may be dragged and keeps that in pointers, Follow decides between press and drag, and
 * End closes both and raises the click. The last press is remembered beside the pointers, to count
 * quick taps and to hold back those that would hit something new.
 */
#include "platform/ui/events.h"

#include "platform/clock.h"
#include "platform/gesture.h"
#include "platform/input.h"
#include "platform/log.h"
#include "platform/ui/canvas.h"
#include "platform/ui/controls.h"

#include <algorithm>

namespace {

// What makes two taps a double tap.
constexpr double DoubleTapSeconds = 0.3;
constexpr float DoubleTapReach = 40;  // units

template <class Target>
bool Hears(const SceneObject& object) {
    return std::any_of(object.Components().begin(), object.Components().end(), [](auto& component) {
        return component->Enabled() && dynamic_cast<Target*>(component.get());
    });
}

// The object or its nearest parent that has such a component.
template <class Target>
Ref<SceneObject> WhoHears(Ref<SceneObject> element) {
    // A disabled component does not hear, so the search goes on to the parents. Without an element
    // the answer is none.
    SceneObject* object = element.Get();
    while (object && !Hears<Target>(*object)) object = object->Parent();
    return object;
}

// What would hear of a press there.
Ref<SceneObject> WidgetAt(Vector2 place) { return WhoHears<PressTarget>(Ui::Raycast(place)); }

// Tells all such components of an object. They may destroy it and each other.
template <class Target, class Call>
void Tell(Ref<SceneObject> object, const Call& call) {
    if (!object) return;
    // Gathered before the first call, because a call may change the object's list of components.
    std::vector<Ref<Target>> targets;
    for (const auto& component : object->Components())
        if (auto* target = dynamic_cast<Target*>(component.get())) targets.push_back(target);
    for (Ref<Target> target : targets)
        if (target && target->Enabled()) Guarded("a finger", [&] { call(*target); });
}

}

void EventSystem::OnEnable() {
    Gestures::SetInterfaceTest(
        [this](Vector2 point) { return Ui::Raycast(point) || IsSecondOfDoubleTap(point); });
}

void EventSystem::OnDisable() {
    // The test holds this object, so it must not outlast it.
    Gestures::SetInterfaceTest(nullptr);
    pointers.clear();
}

void EventSystem::OnUpdate(float) {
    if (float turns = Input::WheelTurns())
        Tell<DragTarget>(WhoHears<DragTarget>(Ui::Raycast(Input::PointerPosition())),
                         [turns](DragTarget& target) { target.OnWheel(turns); });
    for (const Touch& touch : Input::Touches()) {
        if (touch.phase == Touch::Phase::Began) Begin(touch);
        auto pointer = std::find_if(pointers.begin(), pointers.end(), [&](const Pointer& p) {
            return p.event.finger == touch.finger;
        });
        // Begin keeps no pointer for a tap that it holds back or that hits nothing; the later
        // phases of such a finger end here.
        if (pointer == pointers.end()) continue;
        pointer->event.position = touch.position;
        pointer->event.movement = touch.movement;
        if (touch.movement.Length() > 0) Follow(*pointer);
        if (touch.phase != Touch::Phase::Ended) continue;
        // Taken out of the list before the handlers run: they may disable the event system, which
        // clears the list, and the copy stays good.
        Pointer ended = *pointer;
        pointers.erase(pointer);
        End(ended, touch.isLost);
    }
}

bool EventSystem::IsNextTap(Vector2 place) const {
    // The time and the distance count from press to press. At 1.5 pixels per unit the reach is 60
    // pixels.
    return Clock::GameSeconds() - last.seconds < DoubleTapSeconds &&
           (place - last.place).Length() < DoubleTapReach * Ui::PixelsPerUnit();
}

bool EventSystem::IsSecondOfDoubleTap(Vector2 place) const {
    // Say the first tap opens a window over its button: a second one 0.2 seconds later finds the
    // window at both places and is held back. If the button still lies at either place, the tap
    // goes through.
    return IsNextTap(place) && WidgetAt(last.place).ID() != last.pressed.ID() &&
           WidgetAt(place).ID() != last.pressed.ID();
}

void EventSystem::Begin(const Touch& touch) {
    // This leaves the last press as it was, so a third quick tap is still compared with the first.
    if (IsSecondOfDoubleTap(touch.position)) return;
    Ref<SceneObject> element = Ui::Raycast(touch.position);
    const Ref<SceneObject> pressed = WhoHears<PressTarget>(element);
    // Quick taps on the same widget count on, 1, 2, 3; another widget starts again at 1.
    const bool isNext = IsNextTap(touch.position) && pressed.ID() == last.pressed.ID();
    last = {touch.position, pressed, Clock::GameSeconds(), isNext ? last.tap + 1 : 1};
    Ref<InputField> edited = InputField::Edited();
    // Comes before the return for an empty place, so that a tap on nothing ends the writing, too.
    if (edited && last.pressed != Ref<SceneObject>(&edited->Owner())) InputField::EndEdit();
    if (!element) return;
    Pointer pointer;
    pointer.event = {touch.finger, touch.position, {}, touch.position, last.tap};
    pointer.pressed = last.pressed;
    pointer.dragged = WhoHears<DragTarget>(element);
    Tell<DragTarget>(pointer.dragged, [&](DragTarget& target) {
        if (target.OnCatch()) pointer.pressed = nullptr;
    });
    pointers.push_back(pointer);
    // Works on the local pointer, not on the one in the list, which a handler may change.
    Tell<PressTarget>(pointer.pressed, [&](PressTarget& t) { t.OnPointerDown(pointer.event); });
}

void EventSystem::Follow(Pointer& pointer) {
    const PointerEvent event = pointer.event;
    const bool isTap = !Gestures::IsSwipe(event.position - event.start);
    if (pointer.dragged && !pointer.isDragging && !isTap) {
        // When another finger already drags this target, the new one loses it but still counts as
        // dragging. So it moves nothing, and its press is let go without a click.
        if (std::ranges::any_of(pointers, [&](const Pointer& other) {
                return other.isDragging && other.dragged == pointer.dragged;
            }))
            pointer.dragged = nullptr;
        pointer.isDragging = true;
        Tell<PressTarget>(std::exchange(pointer.pressed, nullptr),
                          [&](PressTarget& target) { target.OnPointerUp(event); });
        Tell<DragTarget>(pointer.dragged, [&](DragTarget& target) { target.OnBeginDrag(event); });
    }
    if (pointer.isDragging)
        Tell<DragTarget>(pointer.dragged, [&](DragTarget& target) { target.OnDrag(event); });
    if (!pointer.pressed) return;
    // Small movements count as inside even over the edge. A finger that comes back inside is noted
    // without an event, and can click again.
    bool isInside = isTap || WidgetAt(event.position) == pointer.pressed;
    if (std::exchange(pointer.isInside, isInside) && !isInside)
        Tell<PressTarget>(pointer.pressed,
                          [&](PressTarget& target) { target.OnPointerExit(event); });
}

void EventSystem::End(Pointer& pointer, bool isLost) {
    const PointerEvent& event = pointer.event;
    if (pointer.isDragging)
        Tell<DragTarget>(pointer.dragged, [&](DragTarget& target) { target.OnEndDrag(event); });
    if (!pointer.pressed) return;
    Tell<PressTarget>(pointer.pressed, [&](PressTarget& target) { target.OnPointerUp(event); });
    // A tap is for what the finger came down on, though it rolled over the edge.
    const bool isTap = !Gestures::IsSwipe(event.position - event.start);
    // Looked up after OnPointerUp, so a widget that has gone or been covered by then gets no
    // click. A lost touch releases but never clicks.
    if (!isLost && WidgetAt(isTap ? event.start : event.position) == pointer.pressed)
        Tell<PressTarget>(pointer.pressed, [&](PressTarget& t) { t.OnPointerClick(event); });
}
