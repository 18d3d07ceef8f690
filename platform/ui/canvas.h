#pragma once

#include "platform/camera.h"
#include "platform/scene.h"

// A layer of the user interface. The widgets below it fill the screen, or hang at the object's
// place in the scene.
class Canvas : public Component {
public:
    int sortingOrder = 0;          // higher ones show above
    bool overrideSorting = false;  // inside another canvas: shows by its own order, not the other's
    bool isInScene = false;        // its widgets grow and shrink with the scene
    bool isSteady = false;         // in the scene, but of the same size at any distance
    Ref<Camera> camera;            // sees the canvas: places of widgets are places in its world

    void OnEnable() override;
    void OnDisable() override;
};

// Lets fingers reach the widgets of the canvas on its object.
class Raycaster : public Component {
public:
    // The top-most element at a point of the screen, or none.
    virtual Ref<SceneObject> Raycast(Vector2 point);
};

// Fades everything on and below its object, or takes it away from fingers.
class CanvasGroup : public Component {
public:
    float alpha = 1;
    bool takesTaps = true;
};

// Cuts off what of its children would show outside its rectangle.
class Mask : public Component {};

// For components that let taps through some places of their object.
class TapFilter : public Component {
public:
    virtual bool IsRaycastLocationValid(Vector2 screenPoint) const = 0;
};

// The user interface as a whole.
class Ui {
public:
    // The design space, in which all lengths of widgets are measured.
    static constexpr float Width = 720;
    static constexpr float Height = 1280;
    static constexpr float UnitsInScene = 40;  // of a canvas in the scene, for a unit of the scene
    static constexpr float Fingertip = 82;     // 7 mm on a phone

    // The top-most element at a point of the screen that takes taps, or none. A button that is
    // smaller than a fingertip answers beside it, too, where nothing else can be pressed.
    static Ref<SceneObject> Raycast(Vector2 point);

    // Size of the canvases. One side is that of the design space, the other one at least.
    static Vector2 Size();
    static float PixelsPerUnit();

    // The rectangle of a widget on the screen, in pixels from the lower left corner.
    struct Area {
        Vector2 low;
        Vector2 high;
    };
    static Area AreaOf(const SceneObject& widget);

    // Brings the places and sizes of all widgets up to date, for those who read them.
    static void Arrange();
    // Tells that something changed that the layout has to look at.
    static void Touch() { ++touches; }

private:
    friend class Layout;
    static inline std::uint64_t touches = 0;
};
