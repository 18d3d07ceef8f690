/*
 * Checks the path from embedded text to things in the scene: templates become objects, scene files
 * replace the running scene, resource paths lead to pictures, sounds and prefabs, and figures get
 * their poses and clothes. Small texts written in the tests pin down the template language; the
 * real assets are then read in bulk to find mistakes in them. Mistakes in templates are logged and
 * not thrown, so the tests clear Logged, do their work and compare what was gathered.
 */
#include "platform/assets.h"

#include "platform/clock.h"
#include "platform/effects.h"
#include "platform/embedded.h"
#include "platform/log.h"
#include "platform/template_text.h"
#include "platform/text.h"
#include "platform/tune.h"

#include <gtest/gtest.h>
#include <sstream>

namespace {

// Errors logged since the last call, one a line.
std::string& Logged() {
    // Keeps growing until a caller clears it through the returned reference, so a test that
    // compares it has to clear it first.
    static std::string errors;
    // A static is set up once, so the hook is installed on the first call and later calls just
    // return the text. What is logged before that first call is not gathered.
    static bool listens = [] {
        Log::SetHook([](const std::string& text, const std::string&, Log::Kind kind) {
            // Warnings count as errors here too; information alone is left out.
            if (kind != Log::Kind::Info) errors += text + "\n";
        });
        return true;
    }();
    (void)listens;
    return errors;
}

// All objects below one, as "name(child child)".
std::string Show(const SceneObject& object) {
    // An object without children is its bare name. Otherwise each child adds a blank after itself
    // and the last blank turns into the closing bracket: "a(b c " becomes "a(b c)".
    std::string text = object.Name();
    if (!object.ChildCount()) return text;
    text += '(';
    for (const SceneObject* child : object.Children()) text += Show(*child) + ' ';
    text.back() = ')';
    return text;
}

TEST(Templates, LinesBecomeObjects) {
    struct Case {
        const char* why;
        const char* text;
        const char* objects;
        // Cases that leave this out expect a silent reading.
        const char* errors = "";
    };
    const Case cases[] = {
        {"levels, blanks and stars in names", "a\n  b c*\n  d\ne\n", "(a(b c* d) e)"},
        {"a path makes its missing parents once", "a/b/c\na/b/d\n", "(a(b(c d)))"},
        {"grouping nodes stay out of paths", "-\n  a\na/b\n", "(-(a(b)))"},
        {"repeats with all below, numbers inside", "r_{0..2}\n  b_{}/c\n",
         "(r_0(b_0(c)) r_1(b_1(c)) r_2(b_2(c)))"},
        {"the innermost repeat counts", "a_{1..2}\n  b_{3..4}\n    c{}\n",
         "(a_1(b_3(c3) b_4(c4)) a_2(b_3(c3) b_4(c4)))"},
        {"comments, empty lines, line ends of other systems", "# a\r\n\r\nb\r\n", "(b)"},
        {"an error names its line, the rest is built", "a\n    b\nc | huh\nd\n   e\nf | at=1,2\n",
         "(a c d f)",
         "t.tpl:2: the line is indented too deep\n"
         "t.tpl:5: a level is indented by two blanks\n"
         "t.tpl:3: there is no word \"huh\"\n"
         "t.tpl:6: \"1,2\" is not three numbers\n"},
    };
    for (const Case& c : cases) {
        // Clearing, reading and comparing must stay in this order, as the reading in the next line
        // is what fills the log.
        Logged().clear();
        EXPECT_EQ(Show(*Templates::Read("t.tpl", c.text)), c.objects) << c.why;
        EXPECT_EQ(Logged(), c.errors) << c.why;
    }
}

TEST(Templates, AMistakeIsToldOnce) {
    Logged().clear();
    // The repeat makes two seats and the text is read twice, so the wrong word is met four times
    // but reported once.
    for (int look = 1; look <= 2; ++look) Templates::Read("t.tpl", "seat_{1..2} | huh\n");
    EXPECT_EQ(Logged(), "t.tpl:1: there is no word \"huh\"\n");
}

TEST(Templates, WordsOfOtherRoomsGetTheirValuesAndTheTextComesLast) {
    std::string heard;
    // Each word writes down the object, itself and its value, which makes the order of the calls
    // visible.
    for (std::string word : {"label", "size", "="})
        Templates::AddWord(word, [&heard, word](SceneObject& node, const std::string& value) {
            heard += node.Name() + ":" + word + ":" + value + " ";
        });
    // A word without a value gets an empty text. Everything after the first lone equals sign is
    // one text, further signs included; there {} becomes the number of the repeat, while {0} and
    // {1} stay for a later filling.
    Templates::Read("t.tpl", "a_{1..1} | label size=20x{} = {0} = {1}, {}\nb = #key\n");
    EXPECT_EQ(heard, "a_1:label: a_1:size:20x1 a_1:=:{0} = {1}, 1 b:=:#key ");
}

TEST(SceneFiles, ReplaceTheRunningSceneAndKeepWhatSurvives) {
    Ref<SceneObject> old = SceneObject::Create("old");
    Ref<SceneObject> kept = SceneObject::Create("kept");
    kept->KeepAcrossScenes();
    EXPECT_THROW(SceneFiles::Load("nowhere"), std::runtime_error);
    std::shared_ptr<SceneLoad> load = SceneFiles::Load("Scenes01");
    EXPECT_FALSE(load->Done());
    // Asking for a scene changes nothing yet; the old objects live until frames have run.
    EXPECT_TRUE(SceneObject::Find("old"));
    // The limit turns a load that never ends into a failed check.
    for (int frame = 0; frame < 100 && !load->Done(); ++frame) Scenes::Frame(0.016f);
    EXPECT_TRUE(load->Done());
    EXPECT_EQ(load->Progress(), 1);
    EXPECT_EQ(SceneFiles::Running(), "Scenes01");
    // A reference turns false once its object is destroyed, so these two lines tell what the
    // change of scene removed and what it spared.
    EXPECT_FALSE(old);
    EXPECT_TRUE(kept);
    EXPECT_TRUE(SceneObject::Find("Camera"));
}

TEST(Assets, EveryBatherFigureHasItsClipsPosesAndEffects) {
    Logged().clear();
    for (int look = 1; look <= 3; ++look) {
        std::string path = Format("prefabs/bather_actor/role_woman_03_{0}", look);
        Ref<SceneObject> bather = SceneObject::Instantiate(Assets::LoadTemplate(path));
        EXPECT_EQ(bather->Name(), Format("role_woman_03_{0}(Clone)", look));
        EXPECT_TRUE(bather->Child("Eff/fx_fog"));
        EXPECT_TRUE(bather->Child("Eff/fx_shower"));
        Ref<Animation> animation = bather->GetComponent<Animation>();
        EXPECT_EQ(animation->Playing(), "idle");
        // Playing a clip that is missing would add one to the list, so the number before and after
        // must be the same.
        std::size_t clips = animation->clips.size();
        for (const char* clip : {"walk", "bath_1", "shower", "bianshen", "sing", "tang"})
            animation->Play(clip);
        EXPECT_EQ(animation->clips.size(), clips) << "a clip was missing";
        // No frame runs in between, so the picture already shows the pose of the clip played last.
        std::shared_ptr<const Sprite> pose = bather->GetComponent<Renderer>()->picture;
        EXPECT_EQ(pose->glyph, "🧍🏽‍♀️");
        EXPECT_EQ(pose->turn, 90) << "lying";
    }
    EXPECT_EQ(Logged(), "");
}

// Words of higher rooms are unknown here, and that is all that may be wrong.
TEST(Assets, EveryFileReadsWithoutMistakes) {
    Logged().clear();
    for (std::string_view file : EmbeddedPaths("assets/"))
        if (file.ends_with(".tpl")) Templates::Read(std::string(file), EmbeddedFile(file));
    std::istringstream errors(Logged());
    // Each line is judged alone, so one real mistake is not hidden among many unknown words.
    for (std::string error; std::getline(errors, error);)
        EXPECT_NE(error.find("there is no word"), error.npos) << error;
}

TEST(Assets, EveryResourceOfTheTableHasATemplate) {
    std::istringstream rows{std::string(EmbeddedFile("tables/common/resource.csv"))};
    std::string row;
    // The first row holds the names of the columns.
    std::getline(rows, row);
    int count = 0;
    for (; std::getline(rows, row); ++count) {
        std::istringstream cells(row);
        std::string path;
        // Every round overwrites the path, so after five of them it holds the fifth cell.
        for (int column = 0; column < 5; ++column) std::getline(cells, path, ',');
        EXPECT_TRUE(Assets::LoadTemplate(path)) << path;
    }
    // An empty or shortened table would pass the loop without checking much; this catches it.
    EXPECT_GT(count, 400);
}

TEST(Assets, PathsIgnoreLetterCaseAndMissingOnesAreNone) {
    Logged().clear();
    EXPECT_EQ(Assets::LoadTemplate("UIPrefab/Bath/worldui"),
              Assets::LoadTemplate("uiprefab/Bath/WorldUI"));
    EXPECT_EQ(Assets::LoadSprite("UIAtlas/Bath_zs_Icon/zs011_lv01")->glyph, "⏳");
    EXPECT_EQ(Assets::LoadSprite("scene/digit_7")->glyph, "7️⃣");
    // A sign given in place of a path is its own picture.
    EXPECT_EQ(Assets::LoadSprite("🌳")->glyph, "🌳");
    // A panda's head on another body, also where another path has the same look.
    for (const char* path : {"prefabs/Animal/animal_004d", "UIAtlas/UIAnimalImage/animal_004d"})
        EXPECT_EQ(Assets::LoadSprite(path)->head->glyph, "🐼") << path;
    EXPECT_FALSE(Assets::LoadTemplate("prefabs/nobody"));
    EXPECT_FALSE(Assets::LoadSprite("UIAtlas/nothing"));
    EXPECT_FALSE(Assets::LoadAudio("music/silence"));
    // Asking for something missing gives nothing and is not logged as an error.
    EXPECT_EQ(Logged(), "");
}

TEST(Assets, SoundsLastAsLongAsTheirNotes) {
    Logged().clear();
    std::shared_ptr<const Tune> button = ReadTune("music/button");
    EXPECT_FLOAT_EQ(button->seconds, 2 * 0.05f);
    ASSERT_EQ(button->notes.size(), 2u);
    EXPECT_FLOAT_EQ(button->notes[0].pitch, 783.9909f);  // G5
    EXPECT_FLOAT_EQ(button->notes[1].start, 0.05f);
    // 32 * 8 * 0.35 is 89.6 seconds; the tolerance allows for the rounding of many added notes.
    EXPECT_NEAR(Assets::LoadAudio("music/zoogame_bgm_01_mp3")->seconds, 32 * 8 * 0.35, 0.01);
    EXPECT_EQ(Logged(), "");
}

TEST(Figures, PeopleKeepSkinAndSexInEveryPose) {
    // The first sign gives the pose and the second the person, whose skin and sex replace those in
    // the first.
    EXPECT_EQ(PoseOf("🏊🏻‍♂️", "🚶🏾‍♀️"), "🏊🏾‍♀️");
    // Dancers have a separate sign for each sex, so here the whole sign changes and not just a
    // part of it.
    EXPECT_EQ(PoseOf("🕺🏻", "🚶🏽‍♀️"), "💃🏽");
    EXPECT_EQ(PoseOf("👨🏻‍🎤", "🚶🏿‍♂️"), "👨🏿‍🎤");
}

TEST(Figures, ClothesAreDyedAndBareLegsStartAtTheKnee) {
    // From top to bottom: hair, shirt, four rows of trousers, a dark shoe.
    const std::uint32_t hair = 0xff312d2d;
    const std::uint32_t grey = 0xff7c7c7c;
    // One pixel a row, from the hair down to the shoe.
    std::vector<std::uint32_t> pixels = {hair, 0xff00bfa5, grey, grey, grey, grey, 0xff424242};
    // The three entries dye the shirt, the trousers and the shoes in turn. With bare feet the
    // trousers end halfway: of their four rows two become blue and two skin. The hair keeps its
    // colour.
    Dye(ReadClothes("skin,#0000ff,skin", "🚶🏻‍♂️"), pixels, 1);
    const std::uint32_t skin = 0xfff9ddbd;
    const std::uint32_t blue = 0xff0000ff;
    EXPECT_EQ(pixels, (std::vector<std::uint32_t>{hair, skin, blue, blue, skin, skin, skin}));
    // Two entries instead of three are refused.
    EXPECT_THROW(ReadClothes("skin,#0000ff", "🚶🏻‍♂️"), std::runtime_error);
}

}
