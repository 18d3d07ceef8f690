#pragma once

#include "platform/scene.h"

#include <vector>

// A finger on the user interface. Places are in pixels of the screen, from its lower left corner.
struct PointerEvent {
    int finger = 0;
    Vector2 position;
    Vector2 movement;  // since the last frame
    Vector2 start;     // where it came down
    int tap = 1;       // 2 for the second one of a double tap, and so on
};

// Components that want to hear of fingers. An event goes to all of them on the top-most element
// under the finger or, if it has none, on the nearest parent that has one.
class PressTarget : public Component {
public:
    virtual void OnPointerDown(const PointerEvent&) {}
    virtual void OnPointerUp(const PointerEvent&) {}    // of a finger that came down here
    virtual void OnPointerExit(const PointerEvent&) {}  // it left, still down
    virtual void OnPointerClick(const PointerEvent&) {}
};

// The same for fingers that move, one at a time. Who drags does not click.
class DragTarget : public Component {
public:
    // A finger came down on it. True when that only stops what was moving, and presses nothing.
    virtual bool OnCatch() { return false; }
    virtual void OnBeginDrag(const PointerEvent&) {}
    virtual void OnDrag(const PointerEvent&) {}
    virtual void OnEndDrag(const PointerEvent&) {}
    virtual void OnWheel(float turns) { (void)turns; }
};

// Brings fingers to the widgets, once for all canvases. It also tells the gestures of the scene to
// leave fingers alone that came down on a widget. The second tap of a double tap is for what lay
// under the first one: it does not reach what has come up there meanwhile.
class EventSystem : public Component {
public:
    void OnEnable() override;
    void OnDisable() override;
    void OnUpdate(float) override;

private:
    // A finger that is down, and who hears of it.
    struct Pointer {
        PointerEvent event;
        Ref<SceneObject> pressed;
        Ref<SceneObject> dragged;
        bool isDragging = false;
        bool isInside = true;
    };

    // The last press, and what lay there then.
    struct Press {
        Vector2 place;
        Ref<SceneObject> pressed;
        double seconds = -1;
        int tap = 1;
    };

    bool IsNextTap(Vector2 place) const;
    bool IsSecondOfDoubleTap(Vector2 place) const;
    void Begin(const struct Touch& touch);
    void Follow(Pointer& pointer);
    void Drag(Pointer& pointer);
    void End(Pointer& pointer, bool isLost);

    std::vector<Pointer> pointers;
    Press last;
};
