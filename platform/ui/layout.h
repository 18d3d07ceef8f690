#pragma once

#include "platform/effects.h"
#include "platform/ui/canvas.h"
#include "platform/ui/controls.h"
#include "platform/ui/graphics.h"
#include "platform/ui/rect.h"
#include "platform/ui/scroll_view.h"

#include <vector>

// A widget that shows, with what it has and its place on the screen.
struct Widget {
    SceneObject* object = nullptr;
    ObjectID id = 0;  // of the object
    Rect* rect = nullptr;
    Text* text = nullptr;
    Image* image = nullptr;
    RawImage* rawImage = nullptr;
    FilledGraphic* filled = nullptr;
    Button* button = nullptr;
    Canvas* canvas = nullptr;
    CanvasGroup* group = nullptr;
    ScrollView* scroll = nullptr;
    Animator* animator = nullptr;
    TapFilter* filter = nullptr;
    ParticleSystem* particles = nullptr;
    bool isMask = false;
    ScrollView* scrolledBy = nullptr;  // it is the content of a scroll view

    int parent = -1;
    int end = 0;      // behind the last widget below it
    Vector2 natural;  // the size that its content asks for

    // Pixels from the lower left corner of the screen.
    Vector2 center;
    Vector2 scale;        // pixels a unit
    float detail = 1;     // the same at rest, for which its pictures are drawn
    float turn = 0;       // degrees, against the clock
    float lineAlign = 0;  // of the lines of a text: -1 left, 0 in the middle, 1 right
    float alpha = 1;
    Ui::Area clip;
    bool isGrey = false;
    bool takesTaps = true;
    bool wasShown = false;  // the painter has drawn it since it is there

    Vector2 Size() const;  // in pixels
    bool Covers(Vector2 point) const;
};

// Measures and places the widgets of all canvases, and keeps them as a list in the order of the
// scene. Without changes there is nothing to do.
class Layout {
public:
    // Brings sizes and places up to date.
    static void Update();

    // The widgets with their places on the screen.
    static std::vector<Widget>& Widgets();

    // Widgets that show together, by their numbers in the order in which they are painted.
    struct Layer {
        Canvas* canvas;
        std::vector<int> widgets;
    };
    static const std::vector<Layer>& Layers();  // from the lowest

    static Ref<SceneObject> Raycast(const Canvas& canvas, Vector2 point);

    static std::vector<Canvas*>& Canvases();  // that take part

private:
    using Axis = float Vector2::*;

    static void Collect();
    static int Add(SceneObject& object, int parent);
    static void AddToLayer(int widget, std::size_t layer);

    static void Measure(Axis axis);
    static void GiveAllSizes(Axis axis);
    static void PlaceChildren(int parent);
    static void Put(Widget& widget, Vector2 place);

    static void PlaceOnScreen(Widget& widget);
};
