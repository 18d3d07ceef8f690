/*
 * Tries the widgets one by one on small views that are written as template text and put under the
 * UI root by Open. Frames of a fixed length drive lists, held buttons, tweens, the wheel and the
 * typed text, so the expected places and frame numbers can be worked out by hand. The QR codes are
 * made in the background and need real waiting as well. Recycling widgets are checked by which
 * object carries which row.
 */
#include "game/core/global_data_manager.h"
#include "game/zoo/show_cameras.h"
#include "game/zoo/zoo_game_scene_data.h"
#include "platform/assets.h"
#include "platform/clock.h"
#include "platform/effects.h"
#include "platform/input.h"
#include "platform/settings.h"
#include "platform/text.h"
#include "platform/ui/canvas.h"
#include "platform/ui/rect.h"
#include "tests/test_folder.h"
#include "tests/ui/finger.h"
#include "ui/framework/hold_buttons.h"
#include "ui/framework/qr_code_tool.h"
#include "ui/framework/scroll_grid_vertical.h"
#include "ui/framework/simple_qr_code.h"
#include "ui/framework/typer_test.h"
#include "ui/framework/ui_root.h"
#include "ui/framework/ui_tweener.h"
#include "ui/framework/vertical_scroll_move.h"
#include "ui/framework/wheel_rotate.h"
#include "ui/framework/widget_words.h"
#include "ui/zoo/animal_show.h"

#include <fstream>
#include <gtest/gtest.h>
#include <thread>

namespace {

// The words for widgets have to be known before the template is read. What comes back is the root
// of the template, so callers fetch their widget by name with Child.
Ref<SceneObject> Open(const std::string& text) {
    AddWidgetWords();
    return SceneObject::Instantiate(Templates::Read("test.tpl", text),
                                    UIRoot::Instance().fixedRoot);
}

// Rows that show, by the objects that carry them: "0:0 1:1".
std::string Rows(const SceneObject& grid) {
    std::string rows;
    for (Ref<ScrollGridCell> cell : grid.GetComponentsInChildren<ScrollGridCell>())
        rows += Format("{0}:{1} ", cell->objIndex, cell->index);
    return rows;
}

TEST(ScrollGridVertical, HasNoMoreRowsThanItShows) {
    Ref<SceneObject> object = Open("list | 400x500\n  cell | 400x100 back=#ffffff")->Child("list");
    Ref<ScrollGridVertical> grid = object->AddComponent<ScrollGridVertical>();
    grid->tempCell = object->Child("cell");
    std::string filled;
    // Set before the listener is added, so the empty list leaves nothing in the record.
    grid->SetCellCount(0);
    grid->AddCellListener([&](ScrollGridCell& cell) { filled += Format("{0} ", cell.index); });
    auto scrollTo = [&](float offset) {
        object->GetComponent<ScrollView>()->SetOffset({0, offset});
    };
    struct Case {
        const char* why;
        std::function<void()> call;
        const char* rows;
        const char* filled;
    };
    // Five rows of 100 fill the height of 500, and one more covers a row that is cut at the edge:
    // six objects for twenty rows. At offset 101 row 0 is out of sight and its object takes row 6,
    // the one row that is filled anew. At 1234 the first row is 12, and all six change.
    const Case cases[] = {
        {"a short list", [&] { grid->SetCellCount(3); }, "0:0 1:1 2:2 ", "0 1 2 "},
        {"a long one", [&] { grid->SetCellCount(20); }, "0:0 1:1 2:2 3:3 4:4 5:5 ", "0 1 2 3 4 5 "},
        {"the upper row goes below", [&] { scrollTo(101); }, "1:1 2:2 3:3 4:4 5:5 0:6 ", "6 "},
        {"a long jump", [&] { scrollTo(1234); }, "0:12 1:13 2:14 3:15 4:16 5:17 ",
         "12 13 14 15 16 17 "},
        {"fewer rows than before", [&] { grid->SetCellCount(2); }, "0:0 1:1 ", "0 1 "},
    };
    for (const Case& c : cases) {
        c.call();
        EXPECT_EQ(Rows(*object), c.rows) << c.why;
        EXPECT_EQ(std::exchange(filled, ""), c.filled) << c.why;
    }
    grid->SetCellCount(20);
    scrollTo(1234);
    // The fourth object carries row 12 + 3 = 15, whose upper edge lies 1500 below the start of the
    // content. With 1234 scrolled away, it is 266 below the upper edge of the list.
    const Ui::Area row = Ui::AreaOf(*object->Child("Viewport/Content")->Child(3));
    EXPECT_EQ(row.high.y, Ui::AreaOf(*object).high.y + 1234 - 1500) << "row 15";
}

// Holds a widget for some frames of 50 ms, and counts what it does.
template <class T>
std::string Hold(const char* widget, int frames, const std::function<void(T& button)>& prepare) {
    Ref<SceneObject> view = Open(widget);
    Ref<SceneObject> object = view->Child("b");
    Ref<T> button = object->GetComponent<T>();
    // A template may bring the component along, as the word "hold" does; otherwise it is added
    // here.
    if (!button) button = object->AddComponent<T>();
    int clicks = 0;
    object->GetComponent<Button>()->onClick.AddListener([&] { ++clicks; });
    std::string fired;
    int frame = 0;
    // Notes the number of the running frame, from 0. After the loop the number stays at the count
    // of frames, so "8" out of 8 means that it fired on release or later.
    auto fire = [&] { fired += Format("{0} ", frame); };
    // The button types name their event differently, so the one that the type has is chosen when
    // the template is compiled.
    if constexpr (requires { button->onPress; })
        button->onPress.AddListener(fire);
    else
        button->_onLongButtonClick.AddListener(fire);
    prepare(*button);
    const Ui::Area area = Ui::AreaOf(*object);
    Input::ReportDown(0, (area.low + area.high) * 0.5f);
    for (; frame < frames; ++frame) Scenes::Frame(0.05f);
    Input::ReportUp(0, (area.low + area.high) * 0.5f);
    Scenes::Frame(0.05f);
    // One more second after the release, in which a button that goes on firing would give itself
    // away.
    for (int i = 0; i < 20; ++i) Scenes::Frame(0.05f);
    SceneObject::Destroy(view);
    return fired + (clicks ? "click" : "");
}

TEST(HoldButtons, FireWhileTheyAreHeld) {
    const char* button = "b | 100x100 btn";
    EXPECT_EQ(Hold<LongClickButton>("b | hold btn", 3, [](auto&) {}), "click");
    // Starts in the fifth frame of 50 ms and repeats after every second one; three frames, as
    // above, are just a click. The click on release comes in both cases.
    EXPECT_EQ(Hold<LongClickButton>("b | hold btn", 8, [](auto&) {}), "4 6 click");
    EXPECT_EQ(Hold<LongClickButton>("b | hold btn", 8, [](auto& b) { b.interactable = false; }),
              "");
    // Fires in the first frame and then every 10 frames, which is half a second.
    EXPECT_EQ(Hold<LongClickButtonEx>(button, 24, [](auto& b) { b.isLongClick = true; }),
              "0 10 20 click");
    EXPECT_EQ(Hold<LongClickButtonEx>(button, 24, [](auto&) {}), "click");
    int left = 0;
    auto three = [&](LongClickButtonServer& b) {
        b.onReset = [&] { left = 3; };
        // Says yes three times, in frames 0, 1 and 2, as left goes from 3 to 0. The no in frame 3
        // ends the hold, and that is when the event fires. Without a listener it fires on release.
        b.AddListener([&] { return left-- > 0; });
    };
    EXPECT_EQ(Hold<LongClickButtonServer>(button, 8, three), "3 click") << "as long as it may";
    EXPECT_EQ(Hold<LongClickButtonServer>(button, 8, [](auto&) {}), "8 click") << "when it ends";
    // Counted from frame 0, frame 10 is 0.50 seconds later and frame 11 is 0.55, so 0.52 is first
    // passed in frame 11. From then on it fires in every frame, unless invokeOnce is set.
    auto repeat = [](RepeatButton& b) { b.interval = 0.52f; };
    EXPECT_EQ(Hold<RepeatButton>(button, 13, repeat), "11 12 click");
    EXPECT_EQ(Hold<RepeatButton>(button, 13, [](auto& b) { b.invokeOnce = true; }), "10 click");
}

TEST(UITweener, MovesOnRealTime) {
    struct Case {
        const char* why;
        UITweener::Style style;
        UITweener::Method method;
        float seconds;
        float value;  // of 0 to 100 in a second
        bool isOver;
    };
    // The way is 100 long and takes one second. After 1.25 seconds Loop is a quarter into its
    // second run, and PingPong a quarter on its way back, at 75. The eased values follow the sine:
    // 1 - sin 45° = 0.29289 and sin 45° = 0.70711; for both ends, 0.25 - 1 / 2π = 0.090845.
    const Case cases[] = {
        {"on its way", UITweener::Once, UITweener::Linear, 0.25f, 25, false},
        {"at its end", UITweener::Once, UITweener::Linear, 1.25f, 100, true},
        {"from the beginning", UITweener::Loop, UITweener::Linear, 1.25f, 25, false},
        {"back again", UITweener::PingPong, UITweener::Linear, 1.25f, 75, false},
        {"and forth", UITweener::PingPong, UITweener::Linear, 2.25f, 25, false},
        {"slow at first", UITweener::Once, UITweener::EaseIn, 0.5f, 29.289f, false},
        {"slow at last", UITweener::Once, UITweener::EaseOut, 0.5f, 70.711f, false},
        {"slow at both ends", UITweener::Once, UITweener::EaseInOut, 0.25f, 9.0845f, false},
    };
    Clock::Step(Clock::TicksPerDay);
    for (const Case& c : cases) {
        Ref<SceneObject> object = SceneObject::Create("moved");
        Ref<TweenPosition> tween = TweenPosition::Begin(object, 1, {100, 0, 0});
        tween->style = c.style;
        tween->method = c.method;
        // An eighth of a second has an exact binary value, so the frames add up without rounding:
        // 0.25 seconds are 2 frames.
        for (int i = 0; i < int(c.seconds * 8); ++i) Scenes::Frame(0.125f);
        EXPECT_NEAR(object->LocalPosition().x, c.value, 0.01f) << c.why;
        // A tween that has run once switches itself off at the end; the others stay enabled.
        EXPECT_EQ(tween->Enabled(), !c.isOver) << c.why;
    }
    Ref<SceneObject> blinking = Open("b | btn blink=0.2,0.6,1")->Child("b");
    for (int i = 0; i < 8; ++i) Scenes::Frame(0.125f);
    EXPECT_NEAR(blinking->GetComponent<Graphic>()->color.a, 0.6f, 0.01f);
}

TEST(WheelRotate, TurnsFourTimesToItsTarget) {
    Ref<SceneObject> wheel = Open("b | wheel 300x300")->Child("b");
    wheel->SetLocalRotation(Quaternion::Euler({0, 0, 30}));
    int calls = 0;
    wheel->GetComponent<WheelRotate>()->SpinTo(270, [&] { ++calls; });
    float turned = 0;
    float before = 30;
    while (!calls) {
        Scenes::Frame(0.02f);
        const float now = wheel->LocalRotation().EulerAngles().z;
        // The angle falls and starts again from 360 when it passes 0: from 5 to 355 it has turned
        // 5 + 360 - 355 = 10. The margin of 1 keeps a tiny rise by rounding from counting as a
        // whole turn.
        turned += now > before + 1 ? before + 360 - now : before - now;
        before = now;
    }
    // From 30 down through 0 to 270 are 120 degrees, and three full turns add 1080.
    EXPECT_NEAR(turned, 1200, 0.1f);
    EXPECT_NEAR(wheel->LocalRotation().EulerAngles().z, 270, 0.1f);
}

// A game may run for weeks: a display in a hall, a phone on its charger.
TEST(Motions, KeepTheirFineStepsForMonths) {
    AddShowCameraWords();
    Hub().zooGameSceneData->camera = SceneObject::Instantiate(
        Templates::Read("test.tpl", "AnimalShowCamera | turnsanimal\n  Plane | at=0,0,20\n"));
    Ref<SceneObject> page = Open("sign | 60x60 breathe\nturning | spin\nsteam | fx=♨ loop\nshow");
    Ref<SceneObject> show = page->Child("show");
    show->AddComponent<AnimalShow>()->Begin(2201);
    const struct {
        const char* what;
        // Gives a double, so that small steps are not rounded away in the comparison.
        std::function<double()> place;
    } motions[] = {
        {"a sign that breathes", [&] { return page->Child("sign")->LocalScale().x; }},
        {"what turns", [&] { return page->Child("turning")->Forward().x; }},
        {"steam",
         [&] { return page->Child("steam")->GetComponent<ParticleSystem>()->PlayedSeconds(); }},
        {"an animal on a page",
         [&] { return show->Child(0)->Child("picture")->LocalPosition().y; }},
    };
    constexpr float Month = 30 * 86'400;
    // Two months are 5,184,000 seconds, where neighbouring floats lie half a second apart. Time
    // summed up in a float would swallow a frame of 0.016, and the motion would stand still.
    Scenes::Frame(2 * Month);
    for (const auto& motion : motions)
        for (int frame = 0; frame < 10; ++frame) {
            const double before = motion.place();
            Scenes::Frame(0.016f);
            EXPECT_NE(motion.place(), before) << motion.what;
        }
}

TEST(VerticalScrollMove, TurnsItsRowsRound) {
    // Names its object after the row it was given, so the names tell which object shows what. An
    // index of 10 or more must not be asked for, even where the last row has empty places.
    struct Cell : ItemCell {
        void updateItem(int index) override {
            ItemCell::updateItem(index);
            gameObject()->SetName(std::to_string(index));
            EXPECT_LT(index, 10);
        }
    };
    Ref<SceneObject> object =
        Open("list | scroll columns=3 300x200\n  Viewport/Content\n    cell | 100x80")
            ->Child("list");
    auto cells = [&] {
        std::string names;
        for (SceneObject* cell : object->Child("Viewport/Content")->Children())
            if (cell->Active()) names += cell->Name() + " ";
        return names;
    };
    VerticalScrollMove& list = *object->GetComponent<VerticalScrollMove>();
    // Has to be set before InitListData, which lays out the cells. A row then takes 80 + 20 = 100,
    // so two rows fit the height of 200, and a third in reserve makes 9 cells.
    list.spacing = {0, 20};
    list.InitListData<Cell>(10);
    EXPECT_EQ(cells(), "0 1 2 3 4 5 6 7 8 ");
    list.setPosition(2, true);
    for (int i = 0; i < 20; ++i) Scenes::Frame(0.02f);
    // The three cells of the upper row are now the fourth row. It has one item, 9, and the other
    // two cells are switched off. The names come in the order of the children, so 9 stands first.
    EXPECT_EQ(cells(), "9 3 4 5 6 7 8 ") << "the upper row is the last one now";
    // The spacing of 20 stays free below the last row too.
    EXPECT_EQ(Ui::AreaOf(*object->Child("Viewport/Content/9")).low.y,
              Ui::AreaOf(*object).low.y + 20);
    list.Refresh();
    list.setPosition(0, false);
    for (int i = 0; i < 3; ++i) Scenes::Frame(0.02f);
    EXPECT_EQ(cells(), "0 1 2 3 4 5 6 7 8 ");
}

TEST(TyperTest, WritesLetterByLetter) {
    Ref<Text> text =
        Open("t | typed text = <color=#ff0000>洗</color>浴A")->Child("t")->GetComponent<Text>();
    // Read before the effect starts, as that replaces the content bit by bit.
    const std::string whole = text->Content();
    text->Owner().GetComponent<TyperTest>()->TyperEffect();
    std::string shown;
    for (int i = 0; i < 5; ++i) {
        Scenes::Frame(0.02f);
        // Several frames may show the same text, so it is written down when it changes.
        if (!shown.ends_with(text->Content() + "|")) shown += text->Content() + "|";
    }
    // Tags are not typed as letters: the opening one comes with the first letter, the closing one
    // with the next.
    EXPECT_EQ(shown, "<color=#ff0000>洗|<color=#ff0000>洗</color>浴|" + whole + "|");
    // A "<" that opens no tag must not hold the effect up: after five frames the whole text is
    // there.
    for (const std::string odd : {"", "a<3"}) {
        text->SetContent(odd);
        text->Owner().GetComponent<TyperTest>()->TyperEffect();
        for (int i = 0; i < 5; ++i) Scenes::Frame(0.02f);
        EXPECT_EQ(text->Content(), odd);
    }
}

TEST(QRCodeTool, MakesCodesInTheBackground) {
    QRCodeTool tool;
    EXPECT_FALSE(tool.GetQRimage());
    auto wait = [&] {
        // Waits for five seconds at most, so a code that does not get done fails the test and does
        // not hang it.
        for (int i = 0; i < 500 && tool.isEncodeing(); ++i)
            std::this_thread::sleep_for(std::chrono::milliseconds(10));
        return tool.GetQRimage();
    };
    // The fractions are cut off, and both sides come out as 180.
    tool.EncodeQRCode("https://bathcentre.example/?from=100000", 180.9f, 180.2f);
    auto image = wait();
    ASSERT_TRUE(image);
    EXPECT_EQ(image->width, 180);
    EXPECT_EQ(image->height, 180);
    EXPECT_EQ(image->pixels,
              QRCodeTool::NormalEncodeQRCode("https://bathcentre.example/?from=100000", 180, 180)
                  ->pixels);
    // A QR code holds at most 2953 bytes, so this one fails. The picture of the first code must
    // not come back in its place.
    tool.EncodeQRCode(std::string(5000, 'x'), 180, 180);
    EXPECT_FALSE(wait()) << "too long for a code";
}

TEST(SimpleQRCode, ShowsACodeAndKeepsPictures) {
    const TestFolder folder;
    // Opened before any capture, since the pictures are looked for in the folder of the settings.
    Settings::Open(folder.path);
    Ref<SceneObject> object = Open("a | pile\n  QRImg | raw 180x180\n  NoCap | 50x50")->Child("a");
    Ref<SimpleQRCode> code = object->AddComponent<SimpleQRCode>();
    code->code = "https://bathcentre.example";
    code->rawImage = object->Child("QRImg")->GetComponent<RawImage>();
    code->NormalCreate();
    // A copy of the pixels, because the texture is taken away and made anew further down.
    const Bitmap shown = *code->rawImage->texture;
    EXPECT_FALSE(object->Child("NoCap")->Active());
    code->CaptureByUI(object->Child("QRImg"));
    // The capture needs a frame to be drawn; after it, NoCap, which was hidden until now, is shown
    // again.
    Scenes::Frame(0.02f);
    EXPECT_TRUE(object->Child("NoCap")->Active());
    auto kept = [](const char* name) {
        std::ifstream file(Settings::Folder() + name, std::ios::binary);
        return Bitmap::Read(std::string(std::istreambuf_iterator<char>(file), {}));
    };
    EXPECT_EQ(kept("/Screenshot.png")->width, Screen::Width());
    EXPECT_EQ(kept("/PartUI.png")->pixels, shown.pixels);

    // Cleared so that the loop can tell when the new code has arrived.
    code->rawImage->texture = nullptr;
    code->AsyncCreate();
    // Sleeping gives the background work real time, and the frame lets the component take over the
    // result.
    for (int i = 0; i < 500 && !code->rawImage->texture; ++i) {
        std::this_thread::sleep_for(std::chrono::milliseconds(10));
        Scenes::Frame(0.02f);
    }
    EXPECT_EQ(code->rawImage->texture->pixels, shown.pixels);
}

}
