/*
 * Drives the user interface without a window: templates are built from text, fingers are reported
 * to Input, and Scenes::Frame lets time pass. Open puts a template on a new canvas of 720 by 1280
 * pixels, and AreaOf tells where a widget lies, with y counted from the bottom of the screen.
 * Input is acted on during frames, so Draw and Tap run a frame after each report. Time matters as
 * much as place: taps shortly after one another are judged together, so some tests let frames pass
 * in between to start afresh.
 */
#include "platform/assets.h"
#include "platform/camera.h"
#include "platform/effects.h"
#include "platform/gesture.h"
#include "platform/input.h"
#include "platform/text.h"
#include "platform/ui/canvas.h"
#include "platform/ui/controls.h"
#include "platform/ui/rect.h"
#include "platform/ui/scroll_view.h"

#include <cmath>
#include <gtest/gtest.h>

namespace {

// A screen of the design's size with one canvas and an event system.
Ref<SceneObject> MakeCanvas(int order = 0) {
    Screen::SetSize(720, 1280);
    // One event system serves all canvases, so it is only made when none is there yet.
    if (!SceneObject::Find("events")) SceneObject::Create("events")->AddComponent<EventSystem>();
    Ref<SceneObject> object = SceneObject::Create("canvas");
    object->AddComponent<Canvas>()->sortingOrder = order;
    object->AddComponent<Raycaster>();
    object->AddComponent<Rect>()->flow = Flow::Pile;
    return object;
}

Ref<SceneObject> Open(const std::string& text, int order = 0) {
    return SceneObject::Instantiate(Templates::Read("t.tpl", text), MakeCanvas(order));
}

// "width x height @ centre" on the screen, in whole pixels.
std::string AreaOf(Ref<SceneObject> view, const char* path) {
    Ui::Area area = Ui::AreaOf(*view->Child(path));
    Vector2 size = area.high - area.low;
    Vector2 center = (area.high + area.low) * 0.5f;
    return Format("{0}x{1}@{2},{3}", std::round(size.x), std::round(size.y), std::round(center.x),
                  std::round(center.y));
}

TEST(Layout, WidgetsFlow) {
    struct Case {
        const char* why;
        const char* text;
        const char* path;
        const char* area;
    };
    // Areas follow from the screen of 720x1280. In the first case b lies below 100 pixels of a:
    // 1280 - 100 - 25 = 1155. Growing widgets split what is left by their numbers, so grow=3
    // beside grow=1 gets 540 of 720. When room is short, growing ones shrink first (400 to 220
    // beside 500); otherwise all shrink in proportion, as 600 and 840 do to 300 and 420. The two
    // grid rows share 1280 - 20 = 1260, which makes 630 for the tall one.
    const Case cases[] = {
        {"down from the top, as wide as the parent",
         ". | align=top\na | x100\nb | x50 back=#ffffff", "b", "720x50@360,1155"},
        {"space and padding", ". | align=top pad=10 space=20\na | x100\nb | x50", "b",
         "700x50@360,1125"},
        {"what grows takes the rest", ". | hbox\na | 100x50\nb | x50 grow\nc | 100x50", "b",
         "520x50@360,640"},
        {"two that grow share", ". | hbox\na | x50 grow\nb | x50 grow=3", "b", "540x50@450,640"},
        {"too little room: what grows gives way first", ". | hbox\na | 500x50\nb | 400x50 grow",
         "b", "220x50@610,640"},
        {"then the others, by their size", ". | hbox\na | 600x50\nb | 840x50", "b",
         "420x50@510,640"},
        {"a grid", ". | grid=3 space=10 pad=5 align=top,center\n{0..4} | 50x50", "4",
         "50x50@360,1190"},
        {"its rows share the room when there is too little",
         ". | grid=2 space=20\n{0..2} | 50x50\n3 | 50x1000", "3", "50x630@395,315"},
        {"free at a corner, moved", "a | 100x100\n  b | 20x20 free=right,top by=3,4", "a/b",
         "20x20@93,684"},
        {"plain parents are as large as their content", "a/b/c | 30x40", "a/b/c", "30x40@15,640"},
        {"inactive ones take no room", ". | align=top\na | x100 off\nb | x50", "b",
         "720x50@360,1255"},
    };
    for (const Case& c : cases) {
        if (!*c.area) continue;
        Ref<SceneObject> view = Open(c.text);
        EXPECT_EQ(AreaOf(view, c.path), c.area) << c.why;
        // Open returns the view inside its canvas, so the parent has to go to clear the screen for
        // the next case.
        SceneObject::Destroy(view->Parent());
    }
}

TEST(Layout, WhatTheGameMovedStaysMoved) {
    Ref<SceneObject> view = Open(". | align=top\na | x100\nb | x50\n  badge | 20x20 free\nc | x50");
    EXPECT_EQ(AreaOf(view, "b"), "720x50@360,1155");
    Ref<SceneObject> b = view->Child("b");
    b->SetLocalPosition(b->LocalPosition() + Vector3{7, 0, 0});
    view->Child("a")->SetActive(false);
    // The layout moves b from 1155 to 1255 and the 7 pixels to the right are kept on top: both add
    // up, neither replaces the other.
    EXPECT_EQ(AreaOf(view, "b"), "720x50@367,1255") << "up by the row that went";

    // A pointing finger is taken to another widget and placed there by hand.
    Ref<SceneObject> badge = view->Child("b/badge");
    badge->SetParent(view->Child("c"), false);
    badge->SetLocalPosition({0, 20, 0});
    // With a switched off, c spans 1180 to 1230; its middle, 1205, and the 20 set by hand make
    // 1225. The layout must not put the badge back.
    EXPECT_EQ(AreaOf(view, "c/badge"), "20x20@360,1225");
}

// An amount that floats up is often alone on its canvas.
TEST(Layout, CanvasesInTheSceneMoveWithTheirAnimator) {
    Screen::SetSize(720, 1280);
    SceneObject::Instantiate(Templates::Read("t.tpl", "camera | at=0,10,0 turn=90,0,0 camera=16"));
    Ref<SceneObject> view = SceneObject::Instantiate(
        Templates::Read("t.tpl", "a | inscene by=0,10 text=+5 animator 40x20"));
    EXPECT_EQ(AreaOf(view, "a"), "40x20@360,650");
    view->Child("a")->GetComponent<Animator>()->Play("UINumber", 0, 0.25f);
    // The animation lifts it by 24 pixels, from 650 to 674.
    EXPECT_EQ(AreaOf(view, "a"), "40x20@360,674");
}

TEST(Layout, TextsAskForTheirRoom) {
    Ref<SceneObject> view = Open(
        ". | align=top\nname | text font=20 = 淋浴间\nlong | text wrap font=100 = "
        "热水充足，客人洗得开心\n"
        "tags | text font=20 = <color=#ff0000>淋浴</color>🚿\nlines | text font=20");
    EXPECT_EQ(AreaOf(view, "name"), "60x25@30,1268");
    EXPECT_EQ(AreaOf(view, "long"), "720x250@360,1130") << "seven characters a line";
    EXPECT_EQ(AreaOf(view, "tags"), "64x25@32,993");
    view->Child("lines")->GetComponent<Text>()->SetContent("一\n二二");
    EXPECT_EQ(AreaOf(view, "lines"), "40x50@20,955");
}

// What happened, in words.
std::string& Heard() {
    // Shared by all listeners, so each case clears it before it draws.
    static std::string heard;
    return heard;
}

struct Listener : PressTarget {
    void OnPointerDown(const PointerEvent&) override { Heard() += "down "; }
    void OnPointerUp(const PointerEvent&) override { Heard() += "up "; }
    void OnPointerExit(const PointerEvent&) override { Heard() += "exit "; }
    void OnPointerClick(const PointerEvent&) override { Heard() += "click "; }
};

// A finger that comes down, moves over some places and is lifted at the last.
void Draw(std::vector<Vector2> places) {
    // The finger first gets a frame where it came down; the first move below goes to that same
    // place.
    Input::ReportDown(0, places.front());
    Scenes::Frame(0.02f);
    for (Vector2 place : places) {
        Input::ReportMove(0, place);
        Scenes::Frame(0.02f);
    }
    Input::ReportUp(0, places.back());
    Scenes::Frame(0.02f);
}

TEST(Events, FingersReachTheTopMostWidgetOrItsParents) {
    Ref<SceneObject> view = Open("a | 200x200 back=#ffffff\n  b | 100x100 back=#ffffff = 1");
    // Only a listens, while the first point lies on its child b: the events have to climb to the
    // parent.
    view->Child("a")->AddComponent<Listener>();
    struct Case {
        const char* why;
        std::vector<Vector2> places;
        const char* heard;
    };
    const Case cases[] = {
        {"a tap on the child is the parent's", {{50, 640}}, "down up click "},
        {"a tap elsewhere", {{400, 640}}, ""},
        {"out and lifted there", {{50, 640}, {400, 640}}, "down exit up "},
        {"out and back", {{50, 640}, {400, 640}, {60, 640}}, "down exit up click "},
    };
    for (const Case& c : cases) {
        Heard().clear();
        Draw(c.places);
        // Leaving alone does not spoil a click. What counts is whether the finger is on the widget
        // when it lifts.
        EXPECT_EQ(Heard(), c.heard) << c.why;
    }

    Ref<SceneObject> cover = Open("c | back=#ffffff grow", 5);
    EXPECT_EQ(Ui::Raycast({50, 640}), cover->Child("c")) << "a higher canvas lies above";
    // A canvas of its own sorts a apart from the rest of the view. Even at 100 against the cover's
    // 5 it can't be hit until it has a raycaster too.
    view->Child("a")->AddComponent<Canvas>()->overrideSorting = true;
    view->Child("a")->GetComponent<Canvas>()->sortingOrder = 100;
    EXPECT_EQ(Ui::Raycast({50, 640}), cover->Child("c")) << "no raycaster yet";
    view->Child("a")->AddComponent<Raycaster>();
    EXPECT_EQ(Ui::Raycast({150, 640}), view->Child("a")) << "lifted above the cover";
}

TEST(Controls, ClickWhenTheyMay) {
    Ref<SceneObject> view = Open(
        "b | btn = ok\nt | toggle 50x50\n  on | img\n  off | img\ni | input x50\n  Text | text");
    // Areas begin at the lower left, so this is a point just inside the button.
    Vector2 onButton = Ui::AreaOf(*view->Child("b")).low + Vector2{10, 10};
    Ref<Button> button = view->Child("b")->GetComponent<Button>();
    int clicks = 0;
    int listener = button->onClick.AddListener([&] { ++clicks; });
    Draw({onButton});
    button->interactable = false;
    Draw({onButton});
    button->interactable = true;
    button->onClick.RemoveListener(listener);
    Draw({onButton});
    // Only the first of the three taps counts: the second met a disabled button and the third came
    // after the listener was removed.
    EXPECT_EQ(clicks, 1);

    Ref<Toggle> toggle = view->Child("t")->GetComponent<Toggle>();
    // Uses `clicks` again as a mark: 10 says that the toggle reported on, 20 off.
    toggle->onValueChanged.AddListener([&](bool on) { clicks = on ? 10 : 20; });
    Draw({Ui::AreaOf(*view->Child("t")).low + Vector2{10, 10}});
    EXPECT_EQ(clicks, 10);
    EXPECT_TRUE(view->Child("t/on")->Active());
    EXPECT_FALSE(view->Child("t/off")->Active());

    std::string written;
    view->Child("i")->GetComponent<InputField>()->onEndEdit.AddListener(
        [&](const std::string& text) { written = text; });
    Draw({Ui::AreaOf(*view->Child("i")).low + Vector2{10, 10}});
    InputField::Type("12温");
    // Erasing takes the whole last character, which is three bytes long in UTF-8. The bar in the
    // content is the cursor and must not reach onEndEdit.
    InputField::Erase();
    EXPECT_EQ(view->Child("i/Text")->GetComponent<Text>()->Content(), "12|");
    Draw({onButton});
    EXPECT_EQ(written, "12") << "a tap elsewhere ends it";
}

// A finger that is never quite steady.
void Tap(Vector2 place, Vector2 roll = {6, -5}) {
    // Lifts at another place without a move in between, which is how a short, rolling touch
    // arrives.
    Input::ReportDown(0, place);
    Scenes::Frame(0.02f);
    Input::ReportUp(0, place + roll);
    Scenes::Frame(0.02f);
}

TEST(EventSystem, ATapIsForWhatTheFingerCameDownOn) {
    Ref<SceneObject> view = Open(". | hbox\na | btn 200x100\nb | btn 200x100\nsmall | btn 40x30");
    std::string clicked;
    for (Ref<Button> button : view->GetComponentsInChildren<Button>())
        button->onClick.AddListener([&, button] { clicked += button->Owner().Name() + " "; });
    // In the row, a spans x 0 to 200, b 200 to 400 and small 400 to 440, with small from y 625 to
    // 655. From 197, a roll of 8 ends on b but still presses a, while 30 is a slide and presses
    // nothing. Near a small button, 10 pixels beside or 20 below still count and 35 below do not.
    // At 398 the finger is on b itself, which wins over small two pixels away.
    const struct {
        const char* why;
        Vector2 place, roll;
        const char* clicked;
    } cases[] = {{"in the middle", {100, 640}, {8, 0}, "a "},
                 {"it rolls onto the other", {197, 640}, {8, 0}, "a "},
                 {"it rolls off, from an edge that goes down under it", {100, 689}, {0, 8}, "a "},
                 {"it slides off", {197, 640}, {30, 0}, ""},
                 {"beside a small one", {450, 640}, {0, 0}, "small "},
                 {"below it", {420, 605}, {0, 0}, "small "},
                 {"too far below it", {420, 590}, {0, 0}, ""},
                 {"where another one is nearer", {398, 640}, {0, 0}, "b "}};
    for (const auto& c : cases) {
        clicked.clear();
        Tap(c.place, c.roll);
        EXPECT_EQ(clicked, c.clicked) << c.why;
        // Long enough that the next case isn't taken for the second tap of a double one.
        Scenes::Frame(0.5f);
    }
    Input::ReportDown(0, {100, 640});
    Scenes::Frame(0.02f);
    Input::LoseFingers();
    Scenes::Frame(0.02f);
    // `clicked` was not cleared, so it still holds the answer of the last case; a lost finger must
    // add nothing.
    EXPECT_EQ(clicked, "b ") << "nobody saw it lift";
}

// Who taps twice on a cross does not mean the button below the page.
TEST(EventSystem, ADoubleTapIsForWhatLayThereFirst) {
    Ref<SceneObject> below = Open("b | btn 720x200");
    Ref<SceneObject> page = Open("x | btn 720x100", 1);
    int below_ = 0, closed = 0, scene = 0;
    below->Child("b")->GetComponent<Button>()->onClick.AddListener([&] { ++below_; });
    page->Child("x")->GetComponent<Button>()->onClick.AddListener([&] {
        ++closed;
        page->SetActive(false);
    });
    // Tap runs two frames of 0.02 s, so taps in a row follow each other within 0.04 s. What
    // Gestures reports afterwards is counted as a tap on the scene.
    auto tap = [&](Vector2 place) {
        Tap(place);
        scene += int(Gestures::Taps().size());
    };
    tap({100, 640});
    tap({110, 640});
    // The first tap closed the page. The second, 10 pixels away, now lies over the button below,
    // yet it was meant for the page.
    EXPECT_EQ(below_, 0);
    tap({300, 640});
    EXPECT_EQ(below_, 1) << "elsewhere it is meant";
    tap({300, 640});
    tap({300, 640});
    EXPECT_EQ(below_, 3) << "the same one as often as one likes";

    below->SetActive(false);
    tap({300, 640});
    // The button that took the last taps is gone, and a quick tap there must not fall through to
    // the scene. After 0.3 s it counts again.
    EXPECT_EQ(scene, 0) << "nor what lies in the scene";
    Scenes::Frame(0.3f);
    tap({300, 640});
    EXPECT_EQ(scene, 1);
    page->SetActive(true);
    tap({300, 640});
    EXPECT_EQ(closed, 1) << "nor a page that the first tap opened";
    Scenes::Frame(0.3f);
    tap({300, 640});
    EXPECT_EQ(closed, 2);
}

TEST(ScrollView, IsCaughtByATapAndDraggedByOneFinger) {
    Ref<SceneObject> view = Open(
        "Scroll View | scroll 400x300\n  Viewport/Content | vbox\n    row_{0..99} | btn 400x100");
    Ref<ScrollView> scroll = view->Child("Scroll View")->GetComponent<ScrollView>();
    int clicks = 0;
    for (Ref<Button> row : view->GetComponentsInChildren<Button>())
        row->onClick.AddListener([&] { ++clicks; });
    // Moves the fingers up by 200 pixels in steps of 40 and leaves them down; the caller has to
    // lift them.
    auto drag = [](std::initializer_list<int> fingers) {
        for (int finger : fingers) Input::ReportDown(finger, {100.0f * float(finger), 540});
        for (float y = 540; y <= 740; y += 40) {
            for (int finger : fingers) Input::ReportMove(finger, {100.0f * float(finger), y});
            Scenes::Frame(0.02f);
        }
    };
    drag({1, 2});
    // Two fingers that each move 200 must not scroll by 400.
    EXPECT_LE(scroll->Offset().y, 200);
    for (int finger : {1, 2}) Input::ReportUp(finger, {100.0f * float(finger), 740});
    Scenes::Frame(0.02f);
    Scenes::Frame(0.02f);
    const float caught = scroll->Offset().y;
    Tap({200, 640});
    Scenes::Frame(0.1f);
    // The tap's own frames may carry the list a little further, hence the margin of 25 pixels.
    EXPECT_NEAR(scroll->Offset().y, caught, 25);
    EXPECT_EQ(clicks, 0) << "it only stops";
    Scenes::Frame(0.3f);
    Tap({200, 640});
    EXPECT_EQ(clicks, 1);

    drag({1});
    Input::ReportUp(1, {100, 740});
    // After 0.58 s the glide is so slow that a tap is meant for the row and no longer for stopping
    // the list.
    for (int i = 0; i < 29; ++i) Scenes::Frame(0.02f);
    Tap({200, 640});
    EXPECT_EQ(clicks, 2) << "it all but stood";
}

TEST(ScrollView, FollowsTheFingerAndGlides) {
    Ref<SceneObject> view = Open(
        "Scroll View | scroll 400x300\n  Viewport/Content | vbox\n    row_{0..9} | btn 400x100");
    Ref<ScrollView> scroll = view->Child("Scroll View")->GetComponent<ScrollView>();
    // Ten rows of 100 are 1000 high, of which the view shows 300.
    EXPECT_EQ(scroll->MaxOffset(), (Vector2{0, 700}));
    int clicks = 0;
    view->Child("Scroll View/Viewport/Content/row_1")
        ->GetComponent<Button>()
        ->onClick.AddListener([&] { ++clicks; });
    Draw({{200, 640}, {200, 680}, {200, 740}});
    EXPECT_GE(scroll->Offset().y, 100) << "the row goes with the finger";
    EXPECT_EQ(clicks, 0) << "and was not pressed";
    for (int i = 0; i < 60; ++i) Scenes::Frame(0.02f);
    EXPECT_GT(scroll->Offset().y, 200) << "it glides on";
    scroll->SetOffset({0, 5000});
    EXPECT_EQ(scroll->Offset().y, 700);
    // The view spans y 490 to 790. Scrolled by 700, the point at 600 is 790 - 600 + 700 = 890
    // below the top of the content, which is in row_8.
    EXPECT_EQ(Ui::Raycast({200, 600}), view->Child("Scroll View/Viewport/Content/row_8"));
    EXPECT_FALSE(Ui::Raycast({200, 300})) << "rows outside the view are cut off";
}

}
