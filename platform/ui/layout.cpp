/*
 * Works out where the widgets of the canvases lie, and which of them a point hits. Update does
 * nothing until the scene tree, the count of touches or the screen changes. Then it collects the
 * objects into one flat list if the tree is new, measures from the leaves up, gives sizes from the
 * roots down, and puts children in their places within their parents. Widgets turns these places
 * into pixels at every call, with the motions and presses of the moment, and Raycast searches the
 * result from the top down.
 */
#include "platform/ui/layout.h"

#include "platform/classes.h"
#include "platform/draw/scene_view.h"
#include "platform/draw/typeset.h"
#include "platform/ui/motion.h"

#include <algorithm>
#include <cmath>
#include <numbers>

namespace {

constexpr float PressDepth = 3;  // how far a button goes down under a finger

// A parent stands before all that is below it, and the passes here rely on that order. References
// into the list are good until the next Collect and, while that runs, until the next Add.
auto& widgets = *new std::vector<Widget>;
auto& layers = *new std::vector<Layout::Layer>;

// Starts at the largest number, so that the first Update sees a difference and collects.
std::uint64_t seenChanges = ~0ull;
std::uint64_t seenTouches = 0;
Vector2 seenScreen;

using Axis = float Vector2::*;

Vector2 Turned(Vector2 way, float degrees) {
    float angle = degrees * std::numbers::pi_v<float> / 180;
    // Positive degrees turn to the left: {1, 0} turned by 90 becomes {0, 1}.
    return {way.x * std::cos(angle) - way.y * std::sin(angle),
            way.x * std::sin(angle) + way.y * std::cos(angle)};
}

void ClipTo(Ui::Area& clip, const Widget& widget) {
    // Takes the upright rectangle, whatever the turn. When the two areas do not meet, low ends up
    // beyond high, and Covers then refuses every point.
    Vector2 half = widget.Size() * 0.5f;
    clip.low = {std::max(clip.low.x, widget.center.x - half.x),
                std::max(clip.low.y, widget.center.y - half.y)};
    clip.high = {std::min(clip.high.x, widget.center.x + half.x),
                 std::min(clip.high.y, widget.center.y + half.y)};
}

bool IsHit(const Widget& widget, Vector2 point) {
    auto isThere = [](const Graphic* graphic) { return graphic && graphic->takesTaps; };
    bool takesTaps = isThere(widget.text) || isThere(widget.image) || isThere(widget.rawImage) ||
                     isThere(widget.filled);
    // A widget without a graphic that takes taps lets them through to what lies behind it.
    return takesTaps && widget.takesTaps && widget.Covers(point) &&
           (!widget.filter || widget.filter->IsRaycastLocationValid(point));
}

// A text or a picture is as large as it is; everything else takes the room it gets.
bool FillsRoom(const Widget& widget, Axis axis) {
    return !widget.rect->isTight && widget.rect->wish.*axis == 0 && !widget.text;
}

float Around(const Rect& rect, Axis axis) {
    const Padding& p = rect.padding;
    return axis == &Vector2::x ? p.left + p.right : p.top + p.bottom;
}

// The children that lie in the flow of a widget.
template <class Call>
void ForChildren(int parent, const Call& call) {
    int end = widgets[std::size_t(parent)].end;
    // The end of a widget is the number after its last descendant, so it leads to the next
    // sibling. With 2 below 1, and 1 and 3 below 0, the end of 1 is 3.
    for (int i = parent + 1; i < end; i = widgets[std::size_t(i)].end)
        if (!widgets[std::size_t(i)].rect->isFree) call(widgets[std::size_t(i)]);
}

int CountChildren(int parent) {
    int count = 0;
    ForChildren(parent, [&](Widget&) { ++count; });
    return count;
}

// Whether children lie one after the other along an axis.
bool IsAlong(const Rect& rect, Axis axis) {
    return rect.flow == (axis == &Vector2::x ? Flow::Across : Flow::Down);
}

// The room that the children of a widget ask for along an axis.
float RoomOfChildren(int parent, Axis axis) {
    const Rect& rect = *widgets[std::size_t(parent)].rect;
    float sum = 0;
    float largest = 0;
    int count = 0;
    ForChildren(parent, [&](Widget& child) {
        sum += child.natural.*axis;
        largest = std::max(largest, child.natural.*axis);
        ++count;
    });
    if (count == 0) return 0;
    // Cells are all as large as the largest child: five children 50 x 20 in two columns with a
    // space of 10 ask for 2 * 50 + 10 = 110 across and 3 * 20 + 2 * 10 = 80 down.
    if (rect.flow == Flow::Grid) {
        int rows = (count + rect.columns - 1) / rect.columns;
        int cells = axis == &Vector2::x ? rect.columns : rows;
        return largest * float(cells) + rect.space * float(cells - 1);
    }
    return IsAlong(rect, axis) ? sum + rect.space * float(count - 1) : largest;
}

// The size of a grid's cells along an axis: columns share the width, rows are as high as they need.
float CellOfGrid(int parent, Axis axis) {
    const Rect& rect = *widgets[std::size_t(parent)].rect;
    // At least one row, so that an empty grid does not divide by zero.
    int rows = std::max((CountChildren(parent) + rect.columns - 1) / rect.columns, 1);
    float cells = float(axis == &Vector2::x ? rect.columns : rows);
    // There is one space fewer than there are cells, so one is added before the division: 320 in
    // three columns with a space of 10 gives 330 / 3 - 10 = 100.
    float share = (rect.size.*axis - Around(rect, axis) + rect.space) / cells - rect.space;
    if (axis == &Vector2::x) return share;
    float highest = 0;
    ForChildren(parent, [&](Widget& child) { highest = std::max(highest, child.natural.y); });
    return std::min(highest, share);
}

// The centres of the children that lie in the flow of a widget, one after the other.
class FlowPlaces {
public:
    // Reads the sizes of the widget and its children, so both axes must have been given out
    // before.
    explicit FlowPlaces(int parent) : rect(*widgets[std::size_t(parent)].rect) {
        const Padding& pad = rect.padding;
        room = {rect.size.x - pad.left - pad.right, rect.size.y - pad.top - pad.bottom};
        // Measured from the centre of the widget, with y upwards: in 200 x 100 with 10 of padding
        // at the left and 5 at the top it is {-90, 45}.
        corner = {pad.left - rect.size.x / 2, rect.size.y / 2 - pad.top};
        cell = {CellOfGrid(parent, &Vector2::x), CellOfGrid(parent, &Vector2::y)};
        int count = 0;
        Vector2 used;
        ForChildren(parent, [&](Widget& child) {
            used = used + child.rect->size;
            ++count;
        });
        int lines = rect.flow == Flow::Grid ? (count + rect.columns - 1) / rect.columns : count;
        if (rect.flow == Flow::Grid) used.y = cell.y * float(lines);
        Vector2 rest = room - used - Vector2{rect.space, rect.space} * float(lines - 1);
        // An align of -1, 0 or 1 puts 0, half or all of the rest before the first child. Down the
        // screen it is the other way round: 1 is the top.
        if (rect.flow == Flow::Across) next.x = rest.x * (rect.align.x + 1) / 2;
        if (rect.flow != Flow::Across) next.y = rest.y * (1 - rect.align.y) / 2;
    }

    // Each call moves on by one cell, so it has to be called once per child, in the order of the
    // list.
    Vector2 Next(Vector2 size) {
        if (rect.flow == Flow::Across) cell = {size.x, room.y};
        if (rect.flow == Flow::Down) cell = {room.x, size.y};
        // A child smaller than its cell is aligned within it: 60 in a cell of 100 starts at 20
        // when align is 0.
        Vector2 before{(cell.x - size.x) * (rect.align.x + 1) / 2,
                       (cell.y - size.y) * (1 - rect.align.y) / 2};
        Vector2 center{corner.x + next.x + before.x + size.x / 2,
                       corner.y - next.y - before.y - size.y / 2};
        next.x += cell.x + rect.space;
        if (rect.flow == Flow::Across || ++column < rect.columns) return center;
        // In a grid of three columns the third cell ends the row; the next one starts at the left,
        // a cell and a space lower.
        next = {0, next.y + cell.y + rect.space};
        column = 0;
        return center;
    }

private:
    const Rect& rect;
    Vector2 room;    // inside the padding
    Vector2 corner;  // its upper left one
    Vector2 next;    // right and down from there
    Vector2 cell;
    int column = 0;
};

// Gives children that lie one after the other their sizes along that axis. Room that is left goes
// to those that grow; when there is too little, they give way first.
void Share(int parent, float room, Axis axis) {
    const Rect& rect = *widgets[std::size_t(parent)].rect;
    // The loop takes off a space with every child, one too many, so one is added here: room 300,
    // space 10 and two children of 100 leave 310 - 110 - 110 = 90.
    float rest = room + rect.space;
    float growing = 0;
    float pliable = 0;
    float rigid = 0;
    ForChildren(parent, [&](Widget& child) {
        rest -= child.natural.*axis + rect.space;
        growing += child.rect->grow;
        (child.rect->grow > 0 ? pliable : rigid) += child.natural.*axis;
    });
    float less = std::max(-rest, 0.0f);
    // With a growing child of 50 and a rigid one of 200, a room of 220 lacks 30, and the growing
    // one shrinks to 20. A room of 180 lacks 70: the growing one goes to 0 and the rigid one to
    // 180.
    float lessPliable = std::min(less, pliable);
    float lessRigid = std::min(less - lessPliable, rigid);
    ForChildren(parent, [&](Widget& child) {
        float natural = child.natural.*axis;
        float& size = child.rect->size.*axis;
        size = natural;
        // Shared by weight: a rest of 90 between grow 1 and grow 2 adds 30 and 60.
        if (rest > 0 && growing > 0) size += rest * child.rect->grow / growing;
        if (child.rect->grow > 0 && pliable > 0) size -= natural * lessPliable / pliable;
        if (child.rect->grow == 0 && rigid > 0) size -= natural * lessRigid / rigid;
    });
}

// Gives the children of a widget their sizes along an axis; its own size stands.
void GiveSizes(int parent, Axis axis) {
    const Widget& widget = widgets[std::size_t(parent)];
    const Rect& rect = *widget.rect;
    float room = rect.size.*axis - Around(rect, axis);
    bool isAlong = IsAlong(rect, axis);
    if (isAlong) Share(parent, room, axis);
    if (rect.flow == Flow::Grid) room = CellOfGrid(parent, axis);
    // Unlike ForChildren, this visits free children, too. Those in the flow along this axis
    // already have their size from Share and keep it.
    for (int i = parent + 1; i < widget.end; i = widgets[std::size_t(i)].end) {
        Widget& child = widgets[std::size_t(i)];
        float& size = child.rect->size.*axis;
        // Also while the list has to stand still.
        bool scrolls = child.scrolledBy && child.scrolledBy->horizontal == (axis == &Vector2::x);
        // Content that scrolls keeps its natural size, which may be more than the room. A free
        // child is measured against the whole parent, padding included.
        if (scrolls)
            size = child.natural.*axis;
        else if (child.rect->isFree)
            size = FillsRoom(child, axis) ? rect.size.*axis : child.natural.*axis;
        else if (!isAlong)
            size = FillsRoom(child, axis) ? room : std::min(child.natural.*axis, room);
    }
}

// What its animator does to a widget.
void Move(Widget& widget, const Motion& motion) {
    // The way is in units and detail is pixels per unit, without the widget's own scale, so a
    // shrunken widget moves as far as a full one.
    widget.center = widget.center + motion.way * widget.detail;
    widget.scale = widget.scale * motion.scale;
    widget.alpha *= motion.alpha;
}

// The root of a canvas fills the screen, or hangs in the scene.
void PlaceCanvas(Widget& widget) {
    Vector2 screen{float(Screen::Width()), float(Screen::Height())};
    widget.clip = {{}, screen};
    widget.center = screen * 0.5f;
    float scale = Ui::PixelsPerUnit();
    if (widget.canvas->isInScene) {
        Ref<Camera> camera = Camera::Main();
        // Without a camera there is no place to hang at; the alpha of 0 passes down to all widgets
        // below.
        if (!camera) {
            widget.alpha = 0;
            return;
        }
        Vector3 place = camera->WorldToScreen(widget.object->Position());
        widget.center = {place.x, place.y};
        // With a screen 1280 high and an orthographicSize of 8, a unit of the scene has 80 pixels
        // and a unit of the canvas 80 / 40 = 2. A steady canvas keeps the scale of the screen.
        if (!widget.canvas->isSteady)
            scale = screen.y / (2 * camera->orthographicSize) / Ui::UnitsInScene;
        if (const SceneObject* parent = widget.object->Parent()) scale *= ScaleOf(*parent).y;
    }
    widget.scale = {scale * widget.object->LocalScale().x, scale * widget.object->LocalScale().y};
    widget.detail = scale;
    widget.center = widget.center + widget.rect->shift * scale;
}

}

Vector2 Widget::Size() const {
    // A mirrored widget has a negative scale, but its size stays positive.
    return {rect->size.x * std::fabs(scale.x), rect->size.y * std::fabs(scale.y)};
}

bool Widget::Covers(Vector2 point) const {
    if (point.x < clip.low.x || point.x > clip.high.x) return false;
    if (point.y < clip.low.y || point.y > clip.high.y) return false;
    // A veil takes taps far outside its own rectangle, though still within the clip.
    if (image && image->look.TakesAllTaps()) return true;
    Vector2 way = point - center;
    // The point is turned back instead of the rectangle, so that the comparison stays upright.
    if (turn != 0) way = Turned(way, -turn);
    Vector2 size = Size();
    return std::fabs(way.x) <= size.x / 2 && std::fabs(way.y) <= size.y / 2;
}

std::vector<Canvas*>& Layout::Canvases() {
    // Made at the first call, so it is there for whoever asks first.
    static auto& canvases = *new std::vector<Canvas*>;
    return canvases;
}

void Layout::Update() {
    Vector2 screen{float(Screen::Width()), float(Screen::Height())};
    bool isSameTree = seenChanges == Scenes::Changes();
    if (isSameTree && seenTouches == Ui::touches && seenScreen == screen) return;
    if (!isSameTree) Collect();
    // Read after Collect, which may add a Rect to objects, so that changes it makes itself do not
    // call for another round.
    seenChanges = Scenes::Changes();
    seenTouches = Ui::touches;
    seenScreen = screen;
    // The camera then sees as many units as the canvas is high: 1600 for a screen of 1080 x 2400,
    // half of it on each side.
    for (Canvas* canvas : Canvases())
        if (canvas->camera) canvas->camera->orthographicSize = Ui::Size().y / 2;
    // Widths are finished before heights begin, because the height of a text depends on the width
    // it got.
    for (Axis axis : {&Vector2::x, &Vector2::y}) {
        Measure(axis);
        GiveAllSizes(axis);
    }
    for (int i = 0; i < int(widgets.size()); ++i) PlaceChildren(i);
}

void Layout::Collect() {
    static auto& before = *new std::vector<Widget>;
    // The old list is kept aside, to carry wasShown over to the new one.
    std::swap(widgets, before);
    widgets.clear();
    layers.clear();
    for (Canvas* canvas : Canvases()) {
        const SceneObject* parent = canvas->Owner().Parent();
        // A canvas inside another one comes in with the outer canvas; as a root it would be in the
        // list twice.
        if (parent && parent->GetComponentInParent<Canvas>()) continue;
        int root = Add(canvas->Owner(), -1);
        layers.push_back({canvas, {}});
        AddToLayer(root, layers.size() - 1);
    }
    auto orderOf = [](const Layer& layer) {
        return layer.canvas->isInScene ? -1'000'000 : layer.canvas->sortingOrder;
    };
    // Equal orders keep their sequence, so a nested layer stays above the one it came from.
    // Sorting has to wait until here, since AddToLayer finds layers by number.
    std::stable_sort(layers.begin(), layers.end(),
                     [&](const Layer& a, const Layer& b) { return orderOf(a) < orderOf(b); });

    // Most widgets were there before, in the same order.
    auto next = before.begin();
    // Each search goes on behind the last match, so an unchanged list takes one look per widget. A
    // widget that now follows one it used to precede is not found and counts as new.
    for (Widget& widget : widgets) {
        auto same = std::find_if(next, before.end(),
                                 [&](const Widget& other) { return other.id == widget.id; });
        if (same == before.end()) continue;
        widget.wasShown = same->wasShown;
        next = same + 1;
    }
}

// Adds an object with all that is active below it, and answers its number.
int Layout::Add(SceneObject& object, int parent) {
    int number = int(widgets.size());
    Widget& widget = widgets.emplace_back();
    widget.object = &object;
    widget.id = object.ID();
    widget.parent = parent;
    Mask* mask = nullptr;
    for (const auto& component : object.Components()) {
        Component* c = component.get();
        // The Rect and the Button are looked for even when disabled, the other kinds only while
        // enabled.
        PointTo(*c, widget.rect, widget.button);
        if (c->Enabled())
            PointTo(*c, widget.text, widget.image, widget.rawImage, widget.filled, widget.canvas,
                    widget.group, widget.scroll, widget.animator, widget.filter, widget.particles,
                    mask);
    }
    widget.isMask = mask;
    // Every widget has a Rect from here on, so the rest of the layout does not ask.
    if (!widget.rect) widget.rect = object.AddComponent<Rect>().Get();
    for (std::size_t i = 0; i < object.Children().size(); ++i)
        if (object.Children()[i]->Active()) Add(*object.Children()[i], number);
    Widget& added = widgets[std::size_t(number)];  // the list may have moved
    added.end = int(widgets.size());
    // Runs after the children were added, because the content of a scroll may be one of them.
    if (added.scroll)
        for (Widget& widget : widgets)
            if (widget.object == added.scroll->Content().Get()) widget.scrolledBy = added.scroll;
    return number;
}

void Layout::AddToLayer(int number, std::size_t layer) {
    layers[layer].widgets.push_back(number);
    const Widget& widget = widgets[std::size_t(number)];
    for (int i = number + 1; i < widget.end; i = widgets[std::size_t(i)].end) {
        Canvas* own = widgets[std::size_t(i)].canvas;
        // Such a canvas takes all below it into a layer of its own. Layers are passed by number,
        // since adding one may move the others.
        if (own && own->overrideSorting) {
            layers.push_back({own, {}});
            AddToLayer(i, layers.size() - 1);
        } else {
            AddToLayer(i, layer);
        }
    }
}

// Finds out how much room every widget asks for along an axis; heights hang on the widths.
void Layout::Measure(Axis axis) {
    // Backwards, so that the children of a widget are measured before it.
    for (int i = int(widgets.size()) - 1; i >= 0; --i) {
        Widget& widget = widgets[std::size_t(i)];
        const Rect& rect = *widget.rect;
        float content = RoomOfChildren(i, axis);
        if (widget.text)
            content = std::max(content, axis == &Vector2::x ? widget.text->Width()
                                                            : widget.text->Height(rect.size.x));
        // A wish replaces what the content asks for, and no padding is added to it.
        widget.natural.*axis = rect.wish.*axis > 0 ? rect.wish.*axis : content + Around(rect, axis);
    }
}

void Layout::GiveAllSizes(Axis axis) {
    // Forwards, so that a parent has its size before its children share it.
    for (int i = 0; i < int(widgets.size()); ++i) {
        Widget& widget = widgets[std::size_t(i)];
        if (widget.parent < 0)
            widget.rect->size.*axis =
                widget.canvas->isInScene ? widget.natural.*axis : Ui::Size().*axis;
        GiveSizes(i, axis);
    }
}

// Puts the children of a widget where they belong.
void Layout::PlaceChildren(int parent) {
    const Widget& widget = widgets[std::size_t(parent)];
    const Rect& rect = *widget.rect;
    FlowPlaces places(parent);
    for (int i = parent + 1; i < widget.end; i = widgets[std::size_t(i)].end) {
        Widget& child = widgets[std::size_t(i)];
        Vector2 size = child.rect->size;
        Vector2 rest = rect.size - size;
        if (child.scrolledBy) {
            // A window 400 high with content of 1000 has a rest of -600, and so 600 to scroll.
            child.scrolledBy->maxOffset = {std::max(-rest.x, 0.0f), std::max(-rest.y, 0.0f)};
            // Lines up the upper left corners: the centre of that content lies at -300 and its top
            // at 200, the top of the window. What was scrolled since is kept by Put.
            Put(child, {-rest.x / 2, rest.y / 2});
        } else if (child.rect->isFree || rect.flow == Flow::Pile) {
            Vector2 anchor = child.rect->anchor;
            // The anchor shares out the room left around the child: {1, 1} with a rest of 100 x 60
            // moves it by {50, 30}, into the upper right corner.
            Put(child, Vector2{anchor.x * rest.x, anchor.y * rest.y} * 0.5f + child.rect->shift);
        } else {
            Put(child, places.Next(size));
        }
    }
}

// What the game moved since stays moved by as much. A free widget that the game has placed, or
// taken to another parent, stays where it is.
void Layout::Put(Widget& widget, Vector2 place) {
    Rect& rect = *widget.rect;
    bool isFree = rect.isFree || widgets[std::size_t(widget.parent)].rect->flow == Flow::Pile;
    ObjectID parent = widget.object->Parent()->ID();
    Vector3 at = widget.object->LocalPosition();
    // Only the change of place is added: placed at 100, moved to 130 by the game and now due at
    // 150, the widget goes to 180. Under a new parent a child in the flow takes its place afresh;
    // a free one does so only if it was never placed and stands at zero.
    if (rect.placedIn == parent)
        at = at + Vector3{place.x - rect.placed.x, place.y - rect.placed.y, 0};
    else if (!isFree || (rect.placedIn == 0 && at == Vector3{}))
        at = {place.x, place.y, at.z};
    // Noted even when the widget stayed where it was, so that later rounds move it by differences.
    rect.placed = place;
    rect.placedIn = parent;
    widget.object->SetLocalPosition(at);
}

std::vector<Widget>& Layout::Widgets() {
    Update();
    for (Widget& widget : widgets) PlaceOnScreen(widget);
    return widgets;
}

// Does not bring anything up to date: call Update before it.
const std::vector<Layout::Layer>& Layout::Layers() { return layers; }

void Layout::PlaceOnScreen(Widget& widget) {
    const SceneObject& object = *widget.object;
    widget.isGrey = widget.button && widget.button->IsGrey();
    // Set afresh, not multiplied on, because the list outlives the call; the parent's share comes
    // in further down.
    widget.alpha = widget.group ? widget.group->alpha : 1;
    widget.takesTaps = !widget.group || widget.group->takesTaps;
    if (widget.parent < 0) {
        PlaceCanvas(widget);
        if (widget.animator) Move(widget, MotionOf(*widget.animator));
        return;
    }
    const Widget& parent = widgets[std::size_t(widget.parent)];
    Vector3 at = object.LocalPosition();
    // A local position is in units of the parent, whose scale and turn are already those of the
    // screen.
    Vector2 way{at.x * parent.scale.x, at.y * parent.scale.y};
    if (parent.turn != 0) way = Turned(way, parent.turn);
    widget.center = parent.center + way;
    widget.scale = {parent.scale.x * object.LocalScale().x, parent.scale.y * object.LocalScale().y};
    widget.turn = parent.turn;
    if (object.LocalRotation() != Quaternion{}) {
        Vector3 right = object.LocalRotation() * Vector3{1, 0, 0};
        Vector3 up = object.LocalRotation() * Vector3{0, 1, 0};
        widget.turn += std::atan2(right.y, right.x) * 180 / std::numbers::pi_v<float>;
        // The sides have changed hands, as after a half turn about the upright axis: right is {-1,
        // 0}, up is {0, 1}. A turn of 180 and a flipped y together show it mirrored from left to
        // right.
        if (right.x * up.y < right.y * up.x) widget.scale.y = -widget.scale.y;
    }
    widget.detail = parent.detail;
    bool isOnPile = widget.rect->isFree || parent.rect->flow == Flow::Pile;
    // Lines of a widget in the flow follow the parent's align; those of a free one are centred.
    widget.lineAlign = isOnPile ? 0 : parent.rect->align.x;
    // Motion and press come before the children are placed, and so carry them along.
    if (widget.animator) Move(widget, MotionOf(*widget.animator));
    if (widget.button && widget.button->IsPressed()) widget.center.y -= PressDepth * widget.detail;
    widget.alpha *= parent.alpha;
    widget.isGrey |= parent.isGrey;
    widget.takesTaps &= parent.takesTaps;
    widget.clip = parent.clip;
    // The parent cuts off its children but not itself, and the narrowed clip is handed on to all
    // below.
    if (parent.scroll || parent.isMask) ClipTo(widget.clip, parent);
}

Ref<SceneObject> Layout::Raycast(const Canvas& canvas, Vector2 point) {
    Widgets();
    for (const Layer& layer : layers) {
        // A nested canvas with its own order has its own layer, and is asked through its own
        // raycaster.
        if (layer.canvas != &canvas) continue;
        // Backwards, because later widgets show above earlier ones.
        for (auto i = layer.widgets.rbegin(); i != layer.widgets.rend(); ++i)
            if (IsHit(widgets[std::size_t(*i)], point)) return widgets[std::size_t(*i)].object;
    }
    return nullptr;
}
