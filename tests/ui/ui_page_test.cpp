/*
 * Follows pages through PageMgr, from registration over showing and refreshing to hiding, and
 * checks the quit page and the prompt notes. Witness pages append their calls to one shared
 * string, which Heard reads and empties, so an expected text holds both the calls and their order.
 * Time passes through Frames in steps of 20 ms, and Errors collects what is logged during one
 * call. Within a test the steps build on each other: a page keeps the state that the step before
 * has left.
 */
#include "game/core/game_messages.h"
#include "platform/app.h"
#include "platform/clock.h"
#include "platform/log.h"
#include "platform/ui/canvas.h"
#include "tests/ui/finger.h"
#include "ui/framework/page_mgr.h"
#include "ui/framework/prompt_text.h"
#include "ui/framework/system_pages.h"
#include "ui/framework/ui_root.h"
#include "ui/framework/widget_words.h"

#include <gtest/gtest.h>

using ID = Game::MessageCenter::GameMessageDefine;

namespace {

std::string heard;

// Reading empties the record, so the next check sees just what has happened since.
std::string Heard() { return std::exchange(heard, ""); }

// Writes down what happens to it. Its view is the question whether to leave the game.
struct Witness : UIPage {
    explicit Witness(UIType type = UIType::Fixed, UIMode mode = UIMode::DoNothing)
        : UIPage(type, mode, UICollider::None, UITickedMode::None) {
        uiPath = "uiprefab/UIOutGame";
        // Makes the page refresh when this message comes while it is shown; a hidden page stays
        // silent.
        RefreshOn({ID::BroadcastFinishModifyCoin});
    }
    void Awake(Ref<SceneObject> view) override {
        UIPage::Awake(view);
        heard += "awake ";
    }
    void Active() override {
        UIPage::Active();
        heard += "active ";
    }
    // Writes the data in brackets, as in "refresh(7) ", or nothing if there is none. The data of a
    // Witness has to be an int, or any_cast throws.
    void Refresh() override {
        heard += "refresh";
        heard += m_data.has_value() ? Format("({0}) ", std::any_cast<int>(m_data)) : " ";
    }
    void Hide() override {
        UIPage::Hide();
        heard += "hide ";
    }
    void RefreshParticalSystemsOrder(bool isShow) override {
        heard += name + (isShow ? " lit " : " dim ");
    }
};

// Adding 0.5 rounds to the nearest count, so a quotient that falls just short of a whole number
// does not lose a frame: 0.12 seconds are 6 frames.
void Frames(float seconds) {
    for (int i = 0; i < int(seconds / 0.02f + 0.5f); ++i) Scenes::Frame(0.02f);
}

// Gathers log texts of every kind without anything between them, so two errors read as one word,
// like "no/textno/button". The hook refers to a local string and is therefore taken off before the
// return.
std::string Errors(const std::function<void()>& call) {
    std::string errors;
    Log::SetHook([&](const std::string& text, const std::string&, Log::Kind) { errors += text; });
    call();
    Log::SetHook(nullptr);
    return errors;
}

TEST(UIPage, GoesFromShowToHide) {
    PageMgr::Register<Witness>("Page");
    auto tellCoins = [] {
        Tessel::MessageManager::GetInstance()->Send(ID::BroadcastFinishModifyCoin);
        Tessel::MessageManager::GetInstance()->Tick();
    };
    struct Case {
        const char* why;
        std::function<void()> call;
        const char* heard;
    };
    // The order matters. The page keeps the 8 it was given last, so the message refreshes it with
    // 8 again; closing drops the data, and the next show writes "refresh" without a number. It is
    // not "awake" a second time, since the view is kept.
    const Case cases[] = {
        {"first show", [] { PageMgr::ShowPage("Page", 7); }, "awake active refresh(7) "},
        {"shown again without data", [] { PageMgr::ShowPage("Page"); }, ""},
        {"and with data", [] { PageMgr::ShowPage("Page", 8); }, "refresh(8) "},
        {"a message that it waits for", tellCoins, "refresh(8) "},
        {"closed", [] { PageMgr::ClosePage("Page"); }, "hide "},
        {"closed again", [] { PageMgr::ClosePage("Page"); }, ""},
        {"a hidden page does not listen", tellCoins, ""},
        {"its data is forgotten", [] { PageMgr::ShowPage("Page"); }, "active refresh "},
        {"all but itself", [] { PageMgr::CloseAllPage(false, "Page"); }, ""},
        {"all", [] { PageMgr::CloseAllPage(true, "Page"); }, "hide "},
    };
    for (const Case& c : cases) {
        c.call();
        EXPECT_EQ(Heard(), c.heard) << c.why;
    }
    EXPECT_EQ(PageMgr::GetPage("Page")->ToString(),
              ">Name:Page,ID:-1,Type:Fixed,ShowMode:DoNothing,Collider:None");
    // A name that was not registered leads to a logged error.
    EXPECT_NE(Errors([] { PageMgr::ShowPage("Nothing"); }), "");
}

TEST(UIPage, MayShowWhatThePlayerOwns) {
    AddWidgetWords();
    PageMgr::Register("Shop", [] {
        auto page = std::make_unique<Witness>();
        // Adds the bar with the player's coins to the page, where the "20.00K" below comes from.
        page->topmode = UITopMode::AddTop;
        return page;
    });
    PageMgr::ShowPage("Shop");
    Scenes::Frame(0.02f);
    std::string texts;
    for (Ref<Text> text : PageMgr::GetPage("Shop")->gameObject->GetComponentsInChildren<Text>())
        texts += text->Content() + "|";
    EXPECT_NE(texts.find("20.00K|"), texts.npos) << texts;
    EXPECT_EQ(UIPage::TAGetL10NString("newcity_title"), "开新店") << "whatever the language";
    EXPECT_EQ(UIPage::TAGetL10NString("no key"), "");
}

TEST(UIPage, MissingPartsAreHarmless) {
    struct Binding : Witness {
        // Calls UIPage::Awake and not that of Witness, then asks for two parts that the view does
        // not have. What comes back must still be usable, because Refresh works on both right
        // away. Each missing path is logged once, in the order of these calls.
        void Awake(Ref<SceneObject> view) override {
            UIPage::Awake(view);
            text = RegistCompent<Text>("no/text");
            button = RegistBtnAndClick("no/button", [] {});
        }
        void Refresh() override {
            text->SetContent("nobody reads it");
            button->Owner().SetActive(false);
        }
        Ref<Text> text;
        Ref<Button> button;
    };
    PageMgr::Register<Binding>("Page");
    EXPECT_EQ(Errors([] { PageMgr::ShowPage("Page"); }), "no/textno/button");
    EXPECT_TRUE(PageMgr::GetPage("Page")->isActive());
}

TEST(UIPage, TemplatesMayTakeTimeAndBeMissing) {
    struct Lost : Witness {
        Lost() { uiPath = "uiprefab/Nowhere"; }
    };
    PageMgr::Register<Lost>("Lost");
    PageMgr::Register<Witness>("Page");
    const std::string missing = "[UI] Cant sync load your ui prefab.uiPath = uiprefab/Nowhere";
    auto callback = [] { heard += "called back"; };
    // A missing template gives the same error on both ways of loading, and the callback is not
    // called.
    EXPECT_EQ(Errors([] { PageMgr::ShowPage("Lost"); }), missing);
    EXPECT_EQ(Errors([=] { PageMgr::ShowPageAsync("Lost", callback); }), missing);
    EXPECT_EQ(Heard(), "");

    Clock::Step(Clock::TicksPerDay);
    PageMgr::Loaded loaded;
    // Stands in for the loader and just keeps the function that takes the template, so the test
    // decides when, or whether, the template arrives.
    PageMgr::delegateAsyncLoadUI = [&](const std::string&, PageMgr::Loaded l) { loaded = l; };
    PageMgr::ShowPageAsync("Page", callback);
    // Nine seconds are still within the time limit, and eleven, further down, are beyond it. Until
    // the template comes the page must not wake.
    Frames(9);
    EXPECT_EQ(Heard(), "");
    loaded(Assets::LoadTemplate("uiprefab/UIOutGame"));
    Frames(0.02f);
    EXPECT_EQ(Heard(), "awake active refresh called back");
    EXPECT_EQ(Errors([=] {
                  PageMgr::ShowPageAsync("Lost", callback);
                  Frames(11);
              }),
              "[UI] WTF async load your ui prefab timeout!");
}

TEST(UIPage, OnlyThePageOnTopShowsItsEffects) {
    for (const char* name : {"UIMain_Bath", "UITask_Bath", "UIMoneyEffect"})
        PageMgr::Register<Witness>(name);
    PageMgr::ShowPage("UIMain_Bath");
    // Drops what the first show has written.
    Heard();
    PageMgr::ShowPage("UITask_Bath");
    // The page below goes dim before the new one is lit, and both happen before the new page
    // becomes active.
    EXPECT_EQ(Heard(), "awake UIMain_Bath dim UITask_Bath lit active refresh ");
    EXPECT_FALSE(PageMgr::OnlyHaveOneActivePage("UIMain_Bath"));
    PageMgr::ClosePage("UITask_Bath");
    EXPECT_EQ(Heard(), "UIMain_Bath lit hide ");
    PageMgr::ShowPage("UIMoneyEffect");
    EXPECT_EQ(Heard(), "awake active refresh ") << "coins that fly change nothing";
    // UIMoneyEffect is still open here, but it does not count as a page of its own.
    EXPECT_TRUE(PageMgr::OnlyHaveOneActivePage("UIMain_Bath"));
}

TEST(UIPage, PopsUpAndLeadsBack) {
    struct Popping : Witness {
        Popping() : Witness(UIType::Normal, UIMode::DoScale) {}
    };
    PageMgr::Register<Popping>("First");
    PageMgr::Register<Popping>("Second");
    PageMgr::ShowPage("First");
    Ref<SceneObject> view = PageMgr::GetPage("First")->gameObject;
    Frames(0.12f);
    // The page grows beyond its size on the way: more than 1.1 after 0.12 seconds, and exactly 1
    // after 0.32.
    EXPECT_GT(view->LocalScale().x, 1.1f);
    Frames(0.2f);
    EXPECT_EQ(view->LocalScale().x, 1);
    PageMgr::ShowPage("Second");
    // Hides the page itself instead of going through PageMgr::ClosePage. It stays on the way back,
    // so closing Second brings it up again.
    PageMgr::GetPage("First")->Hide();
    Frames(0.3f);
    EXPECT_FALSE(PageMgr::GetPage("First")->isActive());
    PageMgr::ClosePage("Second");
    EXPECT_TRUE(PageMgr::GetPage("First")->isActive());
    Frames(0.3f);
    EXPECT_FALSE(PageMgr::GetPage("Second")->isActive());
}

TEST(UIQuitGamePage, LeavesOnlyWhenThePlayerWants) {
    PageMgr::Register<UIQuitGamePage>("UIQuitGamePage");
    const std::string group = "UiBgMask/TipsGroup/";
    for (const char* stay : {"ButtonGroup/NoButton", "AdvertTipsBg/CloseButton"}) {
        PageMgr::ShowPage("UIQuitGamePage");
        Finger::Tap("UIQuitGamePage", group + stay);
        EXPECT_FALSE(PageMgr::GetPage("UIQuitGamePage")->isActive()) << stay;
    }
    // Looked at before YesButton is tapped, to show that neither way of staying has asked the app
    // to quit.
    EXPECT_FALSE(App::IsQuitting());
    PageMgr::ShowPage("UIQuitGamePage");
    Finger::Tap("UIQuitGamePage", group + "ButtonGroup/YesButton");
    EXPECT_TRUE(App::IsQuitting());
}

TEST(PromptText, RisesAndGoes) {
    auto notes = [] { return UIRoot::Instance().promptRoot->ChildCount(); };
    PromptText::CreatePromptText("ok_button");
    PromptText::CreatePromptText("no such key");
    Frames(0.5f);
    ASSERT_EQ(notes(), 2);
    Ref<SceneObject> note = UIRoot::Instance().promptRoot->Child(1);
    // A key without a translation is shown as it is.
    EXPECT_EQ(note->GetComponentInChildren<Text>()->Content(), "no such key");
    EXPECT_GT(note->LocalPosition().y, 50);
    EXPECT_GE(Ui::AreaOf(*UIRoot::Instance().promptRoot->Child(0)->Child(0)).low.y,
              Ui::AreaOf(*note->Child(0)).high.y)
        << "the first one makes room";
    EXPECT_FALSE(Ui::Raycast({360, 640})) << "fingers reach what lies below";
    // The notes are now 2.6 seconds old and near the end of their way; at 2.8 seconds both are
    // gone.
    Frames(2.1f);
    EXPECT_NEAR(note->LocalPosition().y, 250, 10);
    Frames(0.2f);
    EXPECT_EQ(notes(), 0);
}

TEST(PromptText, TellsOnceAMinuteThatProgressIsNotSaved) {
    // Sets the clock to its first tick, so the very first notice has to come even when hardly any
    // time lies before it.
    Clock::Step(1);
    int told = 0;
    for (int second = 0; second < 130; ++second) {
        PromptText::TellNotSaved("not_saved_disk");
        // Looks at seconds 2, 62 and 122, when a note from seconds 0, 60 and 120 is still up. One
        // note each makes 3; a note every second would leave three at a time and make 9.
        if (second % 60 == 2) told += UIRoot::Instance().promptRoot->ChildCount();
        Frames(1);
    }
    EXPECT_EQ(told, 3);
}

}
