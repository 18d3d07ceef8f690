#pragma once

#include "platform/scene.h"

// Which way the children of a widget lie. On a pile they lie over each other.
enum class Flow { Down, Across, Grid, Pile };

// Room between the edges of a widget and its children.
struct Padding {
    float left = 0;
    float top = 0;
    float right = 0;
    float bottom = 0;
};

// The rectangle of a widget. The object's own place is its centre, relative to the centre of the
// parent, with y up. Lengths are units of the design space, which is 720 wide and 1280 high.
//
// The layout places widgets when somebody looks: the painter, a finger, or who asks for a size.
// What the game moved by hand stays moved by as much. Who changes a wish in code calls Ui::Touch().
class Rect : public Component {
public:
    // How large it wants to be, and where it lies in its parent.
    Vector2 wish;          // 0: as large as its content, or as the parent gives
    float grow = 0;        // its share of what its siblings leave over; it also gives way first
    bool isTight = false;  // never larger than its content
    bool isFree = false;   // outside the flow, as on a pile
    Vector2 anchor;        // on a pile: -1, -1 is the lower left corner, 1, 1 the upper right one
    Vector2 shift;         // from there

    // How its children lie.
    Flow flow = Flow::Down;
    int columns = 1;  // of a grid
    float space = 0;  // between two of them
    Padding padding;
    Vector2 align{-1, 0};  // -1: left or low, 0: in the middle, 1: right or high

    // As the layout gave it; Size() brings the layout up to date first. Of a widget that never
    // showed, Size() is what it wants to be.
    Vector2 size;
    Vector2 Size() const;
    void SetSize(Vector2 newSize);

private:
    friend class Layout;

    Vector2 placed;  // where the layout wanted it last
    ObjectID placedIn = 0;
};
