/*
 * Draws small scenes and pages without a display and compares pixels, from the breaking of lines
 * up to a whole window. Painter::Capture is the measure: it gives a finished picture of the scene
 * at once, while a Painter kept over several frames may lag behind, and the tests say for how long
 * and what it shows meanwhile. The window tests push SDL events, let Open take them in and a frame
 * pass them on, and then look at Input.
 */
#include "platform/assets.h"
#include "platform/camera.h"
#include "platform/draw/painter.h"
#include "platform/draw/raster.h"
#include "platform/draw/typeset.h"
#include "platform/draw/window.h"
#include "platform/input.h"
#include "platform/text.h"
#include "platform/ui/canvas.h"
#include "platform/ui/rect.h"

#include <SDL_image.h>
#include <algorithm>
#include <csignal>
#include <gtest/gtest.h>

namespace {

// Rows lie one after another from the top. The alpha is forced to full, so only the colour counts
// in comparisons.
std::uint32_t PixelAt(const Bitmap& bitmap, int x, int y) {
    return bitmap.pixels[std::size_t(y * bitmap.width + x)] | 0xff000000;
}

// Puts a page over the scene, on a canvas of its own that also takes part in finding what a touch
// hits.
void OpenPage(const char* text) {
    Ref<SceneObject> canvas = SceneObject::Create("canvas");
    canvas->AddComponent<Canvas>();
    canvas->AddComponent<Raycaster>();
    canvas->AddComponent<Rect>()->flow = Flow::Pile;
    SceneObject::Instantiate(Templates::Read("t.tpl", text), canvas);
}

TEST(Typeset, BreaksLinesWhereTheyMay) {
    struct Case {
        const char* why;
        const char* text;
        float width;
        std::vector<const char*> lines;
    };
    // Widths are in heights of the font, so a Chinese character takes 1 and four of them fill a
    // width of 4. The comma goes beyond that rather than begin a line, and a blank at a break
    // stays with the line it ends.
    const Case cases[] = {
        {"Chinese anywhere", "热水充足客人", 4, {"热水充足", "客人"}},
        {"but no line begins with a comma", "热水充足，客人", 4, {"热水充足，", "客人"}},
        {"English between words", "hot water for all", 5, {"hot water ", "for all"}},
        {"a sign stays whole",
         "一二三🧖🏽‍♂️四",
         4,
         {"一二三", "🧖🏽‍♂️四"}},
        {"what is too long, somewhere", "111111", 1.2f, {"11", "11", "11"}},
    };
    for (const Case& c : cases) {
        std::vector<TextLine> lines = Typeset(c.text, c.width);
        ASSERT_EQ(lines.size(), c.lines.size()) << c.why;
        for (std::size_t i = 0; i < lines.size(); ++i) {
            std::string line;
            // A line may consist of several runs, so they are joined before comparing.
            for (const TextRun& run : lines[i].runs) line += run.text;
            EXPECT_EQ(line, c.lines[i]) << c.why;
        }
    }
}

TEST(Painter, DrawsTheSceneWithPagesOverIt) {
    Screen::SetSize(360, 640);
    SceneObject::Instantiate(
        Templates::Read("t.tpl",
                        "camera | at=0,10,-10 turn=45,0,0 camera=5\n"
                        "- | floor=100,100,#00ff00\n- | at=0,0.1,0 floor=2,2,#ff0000\n"));
    std::shared_ptr<const Bitmap> picture = Painter::Capture();
    // The camera looks down at 45 degrees straight at the origin, so the small red floor covers
    // the middle, and the green one shows at the side.
    EXPECT_EQ(PixelAt(*picture, 180, 320), 0xffff0000) << "a floor in the middle";
    EXPECT_EQ(PixelAt(*picture, 10, 320), 0xff00ff00);

    // Ten characters at 80 need 800, more than the 600 of the page, so the text has to shrink.
    OpenPage(
        "a | 600x200 free=bottom back=#0000ff\n"
        "  b | text font=80 color=#ffffff = 很长很长很长很长很长");
    picture = Painter::Capture();
    EXPECT_EQ(PixelAt(*picture, 180, 320), 0xffff0000);
    EXPECT_EQ(PixelAt(*picture, 32, 636), 0xff0000ff) << "a page at the bottom";
    // The page is drawn at half size here, about x 30 to 330 and y 540 to 640. White pixels are
    // counted inside and outside of it: enough inside prove a text, and a single one outside an
    // overflow.
    int inside = 0;
    int outside = 0;
    for (int y = 540; y < 640; ++y)
        for (int x = 0; x < 360; ++x)
            if (PixelAt(*picture, x, y) == 0xffffffff) ++(x < 28 || x > 331 ? outside : inside);
    EXPECT_GT(inside, 500) << "with a text";
    EXPECT_EQ(outside, 0) << "that is set smaller to fit";

    std::string png = picture->ToPng();
    EXPECT_EQ(Bitmap::Read(png)->pixels, picture->pixels);
}

// A small file may unpack to any size.
TEST(Bitmaps, AreReadUpToASize) {
    // Turns the result into a text, so that a size and a refusal can be compared alike.
    auto read = [](const std::string& file) {
        const auto bitmap = Bitmap::Read(file);
        return bitmap ? Format("{0} x {1}", bitmap->width, bitmap->height) : "nothing";
    };
    auto png = [](int width, int height) {
        Bitmap picture{width, height, {}};
        picture.pixels.resize(std::size_t(width * height));
        return picture.ToPng();
    };
    // Larger than the picture needs; the zeros left after its end must not disturb the reading.
    std::string jpg(65536, '\0');
    SDL_Surface* surface = SDL_CreateRGBSurfaceWithFormat(0, 130, 90, 32, SDL_PIXELFORMAT_RGB888);
    IMG_SaveJPG_RW(surface, SDL_RWFromMem(jpg.data(), int(jpg.size())), 1, 90);
    SDL_FreeSurface(surface);
    EXPECT_EQ(read(jpg), "130 x 90");
    EXPECT_EQ(read(png(30, 20)), "30 x 20");
    EXPECT_EQ(read(png(2048, 2048)), "2048 x 2048");
    // A single column more than 2048 by 2048 is refused.
    EXPECT_EQ(read(png(2049, 2048)), "nothing");
    // The bytes ff c0 begin the frame header of a JPEG. Two bytes of length and one of precision
    // follow, then height and width with two bytes each, which is why the size starts 5 bytes on.
    // Four bytes of ff make it claim 65535 by 65535.
    const std::size_t size = jpg.find("\xff\xc0") + 5;
    EXPECT_EQ(read(jpg.replace(size, 4, "\xff\xff\xff\xff")), "nothing");
    // Beginnings of known formats that break off, and texts that are no picture at all.
    for (const char* damaged : {"", "\x89PNG", "\xff\xd8", "\xff\xd8\xff", "BM", "no picture"})
        EXPECT_EQ(read(damaged), "nothing") << damaged;
}

TEST(Painter, BuildsTheGroundAsTheSceneSays) {
    struct Case {
        const char* why;
        const char* text;
        int x, y;  // 64 pixels are a unit to the right, 45 one back or up
        std::uint32_t color;
    };
    // Pixels follow from the scale. The wall of length 4 ends 2 units back, 90 pixels above the
    // middle, and its height of 1 adds 45, so it reaches up to about y = 185: 240 is on it, 170
    // past it. A floor 1 wide ends 32 pixels from the middle, short of the 40 checked, but with
    // twice the scale it ends at 64. The two floors meet at x = 0.01, within the very pixel
    // checked, so a gap or a blended edge would show green.
    const Case cases[] = {
        {"a wall that runs straight away", "- | turn=90 wall=4,1,#ff0000", 180, 240, 0xffff7373},
        {"and ends", "- | turn=90 wall=4,1,#ff0000", 180, 170, 0xff00ff00},
        {"also when it is turned a little", "- | turn=89.25 wall=4,1,#ff0000", 170, 170,
         0xff00ff00},
        {"a thin one", "- | turn=90 wall=4,1,#ff0000,0.05", 184, 240, 0xff00ff00},
        {"a disc", "- | disc=2,#0000ff", 190, 240, 0xff0000ff},
        {"has no corners", "- | disc=2,#0000ff", 290, 240, 0xff00ff00},
        {"a floor", "- | floor=1,1,#0000ff", 220, 320, 0xff00ff00},
        {"one that is deeper than wide", "- | floor=1,6,#0000ff", 180, 220, 0xff0000ff},
        {"and not as wide as deep", "- | floor=1,6,#0000ff", 250, 220, 0xff00ff00},
        {"two that meet without a gap",
         "- | at=-0.99,0,0 floor=2,2,#0000ff\n- | at=1.01,0,0 floor=2,2,#0000ff", 180, 320,
         0xff0000ff},
        {"grows with its parents", "- | scale=2\n  - | floor=1,1,#0000ff", 220, 320, 0xff0000ff},
        {"a silhouette", "- | pic=🟥 scale=3 paint=#333344", 180, 260, 0xff333344},
        {"what hangs", "- | at=0,2,0 pic=🟥", 180, 229, 0xff00ff00},
    };
    Screen::SetSize(360, 640);
    for (const Case& c : cases) {
        // All cases share one test, so the objects of the one before have to go first.
        Scenes::Clear();
        // The ground lies a little below zero, so that floors at height zero are clearly above it.
        std::string ground =
            "camera | at=0,10,-10 turn=45,0,0 camera=5\n"
            "- | at=0,-0.1,0 floor=100,100,#00ff00\n";
        SceneObject::Instantiate(Templates::Read("t.tpl", ground + c.text));
        EXPECT_EQ(PixelAt(*Painter::Capture(), c.x, c.y), c.color) << c.why;
    }
}

TEST(Painter, TurnsRoundWhatFacesItsWay) {
    Screen::SetSize(360, 640);
    // Draws one picture alone, heading the given way. The vehicle must differ between left and
    // right; the chair has no front that would have to turn.
    auto going = [](const std::string& picture, const std::string& turn) {
        Scenes::Clear();
        SceneObject::Instantiate(
            Templates::Read("t.tpl", "camera | at=0,10,-10 turn=45,0,0 camera=5\n- | turn=" + turn +
                                         " pic=" + picture + "\n"));
        return Painter::Capture()->pixels;
    };
    EXPECT_NE(going("prefabs/Probe/che_03", "-90"), going("prefabs/Probe/che_03", "90"));
    EXPECT_EQ(going("🪑", "-90"), going("🪑", "90"));
}

TEST(Painter, IsSharpAgainSoonAfterAZoom) {
    Screen::SetSize(360, 640);
    SceneObject::Instantiate(
        Templates::Read("t.tpl",
                        "camera | at=0,10,-10 turn=45,0,0 camera=5\n"
                        "- | floor=100,100,#00ff00,#ffffff\n- | turn=30 wall=3,1,#ff0000\n"
                        "- | at=1,0,1 pic=🪑\n- | at=0,1,0 inscene text = 早上好\n"));
    // This painter lives on through the frames and keeps what it drew, unlike Capture, which shows
    // how the scene should look in the end.
    Painter painter(true);
    auto draw = [&](int frames) {
        for (int i = 0; i < frames; ++i) painter.Draw();
        return painter.Picture().pixels;
    };
    const std::vector<std::uint32_t> sharp = Painter::Capture()->pixels;
    EXPECT_EQ(draw(1), sharp);
    Camera::Main()->orthographicSize = 3;
    // Right after the zoom the pictures of the old size are still in use, so the frame differs
    // from a fresh one; within 40 more frames all are drawn anew.
    EXPECT_NE(draw(1), Painter::Capture()->pixels) << "stretched for a while";
    EXPECT_EQ(draw(40), Painter::Capture()->pixels);
}

TEST(Painter, ShowsAtOnceWhatIsBuiltRightAfterACut) {
    Screen::SetSize(360, 640);
    SceneObject::Instantiate(Templates::Read("t.tpl",
                                             "camera | at=0,10,-10 turn=45,0,0 camera=5\n"
                                             "- | floor=100,100,#00ff00,#ffffff\n"));
    Painter painter(true);
    painter.Draw();
    SceneObject::Instantiate(Templates::Read("t.tpl", "- | at=0,0.1,0 floor=9,2,#333344\n"));
    // No lag is granted here: objects that appear right after the first frame must be complete in
    // the very next one.
    painter.Draw();
    EXPECT_EQ(painter.Picture().pixels, Painter::Capture()->pixels);
}

// Fifty pictures, for which one frame is too short.
void ShowManySigns() {
    // Sizes run from 20 to 44 and each occurs once with either sign, so no two of the fifty are
    // alike and none can borrow the picture of another.
    std::string signs = "signs | grid=10\n";
    for (int i = 0; i < 50; ++i)
        signs += Format("  - | {0}x{0} image = {1}\n", 20 + i / 2, i % 2 ? "🧽" : "🪙");
    OpenPage(signs.c_str());
}

TEST(Painter, KeepsALoadingPageUntilAllThatFollowsHasPictures) {
    Screen::SetSize(720, 1280);
    OpenPage("loading | free back=#0000ff\n  - | text = 100%\n");
    Painter painter(true);
    // Gives the loading page itself time to be complete before it is taken as the measure.
    for (int i = 0; i < 10; ++i) painter.Draw();
    const std::vector<std::uint32_t> loading = painter.Picture().pixels;
    // With the page gone and nothing in its place, the old picture stays instead of an empty
    // screen.
    SceneObject::Find("loading")->SetActive(false);
    painter.Draw();
    ASSERT_EQ(painter.Picture().pixels, loading) << "nothing follows yet";
    ShowManySigns();
    int kept = 0;
    // Draws a frame, and as long as the painter says it is behind, the loading page must still be
    // there unchanged. The loop ends with the first frame that is up to date, which is compared
    // below.
    for (painter.Draw(); painter.IsBehind(); painter.Draw(), ++kept)
        ASSERT_EQ(painter.Picture().pixels, loading) << "frame " << kept;
    // Without a single kept frame the signs would have been ready at once and the loop would have
    // checked nothing.
    EXPECT_GT(kept, 0);
    EXPECT_EQ(painter.Picture().pixels, Painter::Capture()->pixels);
}

TEST(Painter, KeepsNoPageForEver) {
    Screen::SetSize(720, 1280);
    OpenPage("loading | free back=#0000ff\n");
    Painter painter(true);
    painter.Draw();
    SceneObject::Destroy(SceneObject::Find("loading"));
    int kept = 0;
    // Every round replaces the page by forty texts that hold the number of the round, so there is
    // always something new to draw. The painter has to stop waiting all the same; reaching 100
    // means that it never did.
    for (bool isBehind = true; isBehind && kept < 100; ++kept) {
        std::string news = "news | vbox\n";
        for (int i = 0; i < 40; ++i)
            news += Format("  - | text font=30 = What is new in frame {0}: {1}\n", kept, i);
        SceneObject::Destroy(SceneObject::Find("news"));
        OpenPage(news.c_str());
        painter.Draw();
        isBehind = painter.IsBehind();
    }
    EXPECT_LT(kept, 100);
}

TEST(Painter, KeepsPeopleAsTheyAreWhenTheWindowGrows) {
    Screen::SetSize(360, 640);
    SceneObject::Instantiate(
        Templates::Read("t.tpl",
                        "camera | at=0,10,-10 turn=45,0,0 camera=40\n"
                        "- | at=0,-0.1,0 floor=200,200,#00ff00\n"
                        "- | pic=prefabs/bather_actor/role_man_01_1 scale=4\n"));
    Painter painter(true);
    auto share = [&] {  // of the screen, in thousands
        painter.Draw();
        const auto& pixels = painter.Picture().pixels;
        // The first pixel is a corner of the screen and shows the ground, so everything of another
        // colour belongs to the figure.
        const auto ground = std::ranges::count(pixels, pixels[0]);
        return float(std::ssize(pixels) - ground) * 1000 / float(pixels.size());
    };
    const float before = share();
    // Twice the width and height are four times the pixels. The share stays the same only if the
    // figure grows along; an eighth is allowed for rounding at its edges.
    Screen::SetSize(720, 1280);
    // Makes sure that there is a figure to measure at all.
    EXPECT_GT(before, 1);
    EXPECT_NEAR(share(), before, before / 8);
}

TEST(Painter, CoversTheWholeScreenWhileTheCameraMoves) {
    Screen::SetSize(360, 640);
    Ref<SceneObject> camera = SceneObject::Instantiate(
        Templates::Read("t.tpl", "camera | at=0,10,-10 turn=45,0,0 camera=5\n"));
    Painter painter(true);
    for (int i = 0; i < 20; ++i) {
        // The view is about 5.6 units wide at first, so a step of 4 brings mostly unseen ground
        // into it, while the size changes too.
        camera->SetPosition({float(i) * 4, 10, -10});
        Camera::Main()->orthographicSize = 5 + float(i) / 10;
        painter.Forget();
        painter.Draw();
        // A pixel that nothing painted would be 0, without even an alpha.
        ASSERT_EQ(std::ranges::count(painter.Picture().pixels, 0), 0) << "frame " << i;
    }
}

TEST(Painter, DrawsOnlyWhatChangedAndMissesNothing) {
    Screen::SetSize(360, 640);
    SceneObject::Instantiate(
        Templates::Read("t.tpl",
                        "camera | at=0,10,-10 turn=45,0,0 camera=5\n"
                        "- | floor=100,100,#00ff00,#ffffff\n"
                        "chair | at=0,0,0 pic=🪑 paint=#ff000080\n- | at=2,0,0 fx=✨ loop\n"));
    OpenPage(
        "- | 80x60 free=left,top back=#ffffff80 round=20 shadow=6\n"
        "  grows | 40x40 image = 🪙\n"
        "text | 100x free=right,top by=-40,-300 text = 你好\n"
        "turns | 70x70 free=left by=40,0 image = 👆\n"
        "fades | 70x70 free=bottom image alpha=1 = 🧽\n");
    Painter painter;
    // Adds up the areas that the painter reports as changed; the whole screen gives 360 * 640.
    auto draw = [&] {
        int drawn = 0;
        for (const SDL_Rect& change : painter.Draw()) drawn += change.w * change.h;
        return drawn;
    };
    // The first draw covers everything and would spoil the count of the first round.
    draw();
    for (int i = 0; i < 40; ++i) {
        Scenes::Frame(0.05f);
        // Runs from 0 to 0.975. The chair moves, one picture grows, a text shrinks, one picture
        // turns and one fades, while the effect loops by itself, so each kind of change is
        // covered.
        float share = float(i) / 40;
        SceneObject::Find("chair")->SetPosition({share * 4 - 2, 0, 0});
        SceneObject::Find("grows")->SetLocalScale(Vector3{1, 1, 1} * (1 + share));
        SceneObject::Find("text")->SetLocalScale(Vector3{1, 1, 1} * (1.2f - share));
        SceneObject::Find("turns")->SetLocalRotation(Quaternion::Euler({0, 0, share * 90}));
        SceneObject::Find("fades")->GetComponent<CanvasGroup>()->alpha = share;
        EXPECT_LT(draw(), 360 * 640 / 2);
        // Copied, because the next draw paints into the same picture.
        std::vector<std::uint32_t> changed = painter.Picture().pixels;
        // After Forget everything is drawn anew. If that equals the picture put together from
        // changes, no old pixels were left behind, such as where the chair stood before.
        painter.Forget();
        EXPECT_EQ(draw(), 360 * 640);
        ASSERT_EQ(painter.Picture().pixels, changed) << "frame " << i;
    }
    // No frame has run and nothing was touched since the last draw, so not one pixel may be
    // reported.
    EXPECT_EQ(draw(), 0) << "nothing changed";
}

TEST(Window, OpensOnlyWhereSomebodySeesIt) {
    // SDL prefers the environment variable to the hint below, so it has to go first. The later
    // tests set it again and thereby win over the hint that stays.
    unsetenv("SDL_VIDEODRIVER");
    SDL_SetHint(SDL_HINT_VIDEODRIVER, "offscreen");  // what SDL falls back to without a display
    EXPECT_THROW(Window("test"), std::exception);
}

TEST(Window, BringsTheMouseToTheGame) {
    setenv("SDL_VIDEODRIVER", "dummy", 1);
    Window window("test");
    ASSERT_TRUE(window.Open());
    EXPECT_NEAR(float(Screen::Width()) / float(Screen::Height()), 720.0f / 1280, 0.01f);
    // An event waits in SDL's queue until the next Open takes it in, and the frame after that
    // makes it a touch.
    SDL_Event event{};
    event.type = SDL_MOUSEBUTTONDOWN;
    event.button.button = SDL_BUTTON_LEFT;
    event.button.x = 30;
    event.button.y = 10;
    SDL_PushEvent(&event);
    ASSERT_TRUE(window.Open());
    Scenes::Frame(window.FrameSeconds());
    window.Show();
    ASSERT_EQ(Input::Touches().size(), 1u);
    // SDL counts y from the top and the game from the bottom, so 10 becomes the height less 10.
    EXPECT_EQ(Input::PointerPosition(), (Vector2{30, float(Screen::Height() - 10)}));
    event.type = SDL_QUIT;
    SDL_PushEvent(&event);
    EXPECT_FALSE(window.Open());
}

TEST(Window, TakesNoTapOnWhatDoesNotShowYet) {
    setenv("SDL_VIDEODRIVER", "dummy", 1);
    Window window("test");
    // One turn of the game loop, in the order it needs: take in events, advance the scene, show
    // it.
    auto play = [&] {
        window.Open();
        Scenes::Frame(window.FrameSeconds());
        window.Show();
    };
    OpenPage("loading | free back=#0000ff\n");
    play();
    SceneObject::Destroy(SceneObject::Find("loading"));
    // Too many new pictures for one frame, so the loading page is still on the screen when the tap
    // comes.
    ShowManySigns();
    play();
    SDL_Event tap{};
    tap.type = SDL_MOUSEBUTTONDOWN;
    tap.button.button = SDL_BUTTON_LEFT;
    SDL_PushEvent(&tap);
    play();
    // The player tapped on what he saw, not on the signs that had already replaced it, so the tap
    // is dropped.
    EXPECT_TRUE(Input::Touches().empty());
}

TEST(Window, ClosesWithItsTerminal) {
    setenv("SDL_VIDEODRIVER", "dummy", 1);
    // By default SIGHUP ends the process, so the test survives the raise below only because the
    // window takes the signal over.
    std::signal(SIGHUP, SIG_DFL);
    Window window("test");
    ASSERT_TRUE(window.Open());
    std::raise(SIGHUP);
    EXPECT_FALSE(window.Open());
}

// Whoever takes the player away from the game may keep the end of a touch.
TEST(Window, LosesFingersWithTheFocus) {
    setenv("SDL_VIDEODRIVER", "dummy", 1);
    // The environment asks for a mouse event with every touch; the window must overrule this, or
    // one finger would come in twice.
    setenv("SDL_TOUCH_MOUSE_EVENTS", "1", 1);
    Window window("test");
    EXPECT_STREQ(SDL_GetHint(SDL_HINT_TOUCH_MOUSE_EVENTS), "0") << "a finger counts once";
    // Hands over a single event and lets a frame pass, so that its effect shows in Input before
    // the next one follows.
    auto take = [&](SDL_Event event) {
        SDL_PushEvent(&event);
        ASSERT_TRUE(window.Open());
        Scenes::Frame(window.FrameSeconds());
    };
    auto touch = [&](Uint32 type, SDL_FingerID finger) {
        SDL_Event event{};
        event.type = type;
        event.tfinger.fingerId = finger;
        // SDL gives the place of a finger as a share of the window, so this is the middle.
        event.tfinger.x = event.tfinger.y = 0.5f;
        take(event);
    };
    // Losing the focus and changing the size both end a running touch as lost, although no finger
    // was lifted.
    for (const Uint8 change : {SDL_WINDOWEVENT_FOCUS_LOST, SDL_WINDOWEVENT_SIZE_CHANGED}) {
        touch(SDL_FINGERDOWN, 70);
        ASSERT_EQ(Input::Touches().size(), 1u);
        SDL_Event event{};
        event.type = SDL_WINDOWEVENT;
        event.window.event = change;
        take(event);
        EXPECT_TRUE(Input::Touches().front().isLost);
        // The finger may still be down and go on moving, but a lost touch must not come back to
        // life.
        touch(SDL_FINGERMOTION, 70);
        EXPECT_TRUE(Input::Touches().empty());
    }
    // A finger lifted in the usual way ends its touch without being lost.
    touch(SDL_FINGERDOWN, 71);
    touch(SDL_FINGERUP, 71);
    EXPECT_FALSE(Input::Touches().front().isLost);
}

}

// Where a display is but no session bus, a kilobyte stays with the library that looked for one.
extern "C" const char* __lsan_default_suppressions() { return "leak:libdbus"; }
