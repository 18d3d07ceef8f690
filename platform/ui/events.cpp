#include "platform/ui/events.h"

#include "platform/gesture.h"
#include "platform/input.h"
#include "platform/log.h"
#include "platform/ui/canvas.h"
#include "platform/ui/controls.h"

#include <algorithm>

namespace {

constexpr float DragFrom = 10;  // pixels; shorter movements are part of a tap

template <class Target>
bool Hears(const SceneObject& object) {
    return std::any_of(object.Components().begin(), object.Components().end(), [](auto& component) {
        return component->Enabled() && dynamic_cast<Target*>(component.get());
    });
}

// The object or its nearest parent that has such a component.
template <class Target>
Ref<SceneObject> WhoHears(Ref<SceneObject> element) {
    SceneObject* object = element.Get();
    while (object && !Hears<Target>(*object)) object = object->Parent();
    return object;
}

// Tells all such components of an object. They may destroy it and each other.
template <class Target, class Call>
void Tell(Ref<SceneObject> object, const Call& call) {
    if (!object) return;
    std::vector<Ref<Target>> targets;
    for (const auto& component : object->Components())
        if (auto* target = dynamic_cast<Target*>(component.get())) targets.push_back(target);
    for (Ref<Target> target : targets)
        if (target && target->Enabled()) Guarded("a finger", [&] { call(*target); });
}

}

void EventSystem::OnEnable() {
    Gestures::SetInterfaceTest([](Vector2 point) { return bool(Ui::Raycast(point)); });
}

void EventSystem::OnDisable() {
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
        if (pointer == pointers.end()) continue;
        pointer->event.position = touch.position;
        pointer->event.movement = touch.movement;
        if (touch.movement.Length() > 0) Follow(*pointer);
        if (touch.phase != Touch::Phase::Ended) continue;
        Pointer ended = *pointer;
        pointers.erase(pointer);
        End(ended);
    }
}

void EventSystem::Begin(const Touch& touch) {
    Ref<SceneObject> element = Ui::Raycast(touch.position);
    Ref<InputField> edited = InputField::Edited();
    if (edited && WhoHears<PressTarget>(element) != Ref<SceneObject>(&edited->Owner()))
        InputField::EndEdit();
    if (!element) return;
    Pointer pointer;
    pointer.event = {touch.finger, touch.position, {}, touch.position};
    pointer.pressed = WhoHears<PressTarget>(element);
    pointer.dragged = WhoHears<DragTarget>(element);
    pointers.push_back(pointer);
    Tell<PressTarget>(pointer.pressed, [&](PressTarget& t) { t.OnPointerDown(pointer.event); });
}

void EventSystem::Follow(Pointer& pointer) {
    const PointerEvent event = pointer.event;
    bool isFar = (event.position - event.start).Length() >= DragFrom;
    if (pointer.dragged && !pointer.isDragging && isFar) {
        pointer.isDragging = true;
        Tell<PressTarget>(std::exchange(pointer.pressed, nullptr),
                          [&](PressTarget& target) { target.OnPointerUp(event); });
        Tell<DragTarget>(pointer.dragged, [&](DragTarget& target) { target.OnBeginDrag(event); });
    }
    if (pointer.isDragging)
        Tell<DragTarget>(pointer.dragged, [&](DragTarget& target) { target.OnDrag(event); });
    if (!pointer.pressed) return;
    bool isInside = WhoHears<PressTarget>(Ui::Raycast(event.position)) == pointer.pressed;
    if (std::exchange(pointer.isInside, isInside) && !isInside)
        Tell<PressTarget>(pointer.pressed,
                          [&](PressTarget& target) { target.OnPointerExit(event); });
}

void EventSystem::End(Pointer& pointer) {
    const PointerEvent& event = pointer.event;
    if (pointer.isDragging)
        Tell<DragTarget>(pointer.dragged, [&](DragTarget& target) { target.OnEndDrag(event); });
    if (!pointer.pressed) return;
    bool clicks = WhoHears<PressTarget>(Ui::Raycast(event.position)) == pointer.pressed;
    Tell<PressTarget>(pointer.pressed, [&](PressTarget& target) { target.OnPointerUp(event); });
    if (clicks)
        Tell<PressTarget>(pointer.pressed, [&](PressTarget& t) { t.OnPointerClick(event); });
}
