/*
 * Runs the real main screen against a served centre and checks its numbers, red marks, badges,
 * offers and notes, and the pages behind its buttons. Open starts the centre with an account that
 * the test may furnish; after that a test changes the save or the server, lets time pass and reads
 * the screen by paths in its object tree. Some changes show only after a message such as
 * RefreshTask, others after a few frames, so Play usually stands between a change and its check.
 * Many spans sit just before or after the moment at which something should happen, so they can't
 * be rounded freely.
 */
#include "game/core/main_screen.h"

#include "framework/messages.h"
#include "game/bath/model_display.h"
#include "game/bath/zrt_helper_manager.h"
#include "game/core/bath_player_data.h"
#include "game/core/game_message_define.h"
#include "game/core/global_data_manager.h"
#include "net/advert_type.h"
#include "platform/input.h"
#include "platform/log.h"
#include "platform/text_store.h"
#include "platform/ui/motion.h"
#include "tests/server/served_centre.h"
#include "tests/ui/finger.h"
#include "ui/bath/pages.h"
#include "ui/bath/ui_main_bath.h"
#include "ui/framework/page_mgr.h"
#include "ui/framework/ui_root.h"

#include <gtest/gtest.h>

using ID = Game::MessageCenter::GameMessageDefine;

namespace {

constexpr char bathPage[] = "UIMain_Bath";
// Most paths in the tests begin with this. SetMainShow, its first part, is what goes when a page
// covers the screen.
const std::string buttons = "SetMainShow/UpButtonGroup/";

// The centre with its main screen.
struct MainScreenTest : testing::Test {
    // A pointer, because the centre can be made only in Open, when the pages are registered and
    // the test has said how to furnish the account.
    std::unique_ptr<ServedCentre> centre;

    // Without furnish the account stays as the server makes it. The short Play at the end gives
    // the main screen its first frames, so a test can read it at once.
    void Open(const std::function<void(Server::Account& account)>& furnish = nullptr) {
        RegisterPages();
        centre = std::make_unique<ServedCentre>(furnish);
        ServedCentre::Play(0.2f);
    }
    static bool Shows(const std::string& path) { return Finger::Find(bathPage, path)->Active(); }
    static std::string Read(const std::string& path) { return Finger::Read(bathPage, path); }
};

TEST_F(MainScreenTest, FindsAllItsParts) {
    Open();
    std::string errors;
    Log::SetHook([&](const std::string& text, const std::string&, Log::Kind kind) {
        if (kind != Log::Kind::Info) errors += text + "\n";
    });
    // Open has already built the main screen before the hook was set. A second copy under another
    // name is built while the hook listens, so parts that it misses end up in errors.
    PageMgr::Register<UIMain_Bath>("another");
    PageMgr::ShowPage("another");
    EXPECT_EQ(errors, "");
}

TEST_F(MainScreenTest, TellsWhatThePlayerOwns) {
    Open([](Server::Account& account) {
        // The amounts are chosen to show that digits are cut and not rounded: 99'999 reads 99.99K,
        // not 100.00K, and 12'345 diamonds read 1.23 yuan, at 10'000 to the yuan.
        account.player->SetCoin(99'999);
        account.player->SetDiamond(12'345);
        account.player->bathLevel.accumulateCoin = "8333";
    });
    EXPECT_EQ(Read("MoneyGroup/MoneyNumber/GoldText"), "99.99K");
    EXPECT_EQ(Read("MoneyGroup/MoneyST/SText"), "1.00K/min");
    EXPECT_EQ(Read("MoneyGroup/DiamondNumber/GoldText"), "1.23 yuan");
    EXPECT_EQ(Read(buttons + "levelUp/levelBg/levelText"), "1");
    EXPECT_EQ(Read(buttons + "levelUp/completionBg/completiontext"), "33%");

    // Guests who pay move a small balance at once.
    auto& shown = *Hub().modelDisplay;
    shown.WarpAddCoin(-500, true);
    ServedCentre::Play(0.1f);
    // The change itself shows first, with its sign. The balance is compared only after two
    // seconds, and with the model, as guests may have paid in the meantime.
    EXPECT_EQ(Read("MoneyGroup/MoneyNumber/WaveText"), "-500");
    ServedCentre::Play(2);
    EXPECT_EQ(Read("MoneyGroup/MoneyNumber/GoldText"), shown.GetCoin().GetDisPlay());

    BathSave().WarpAddDiamond(10'000, true);
    ServedCentre::Play(0.1f);
    EXPECT_EQ(Read("MoneyGroup/DiamondNumber/WaveText"), "+10000");
    EXPECT_EQ(Read("redDiamondTips/Text"), "+10000");
    ServedCentre::Play(2);
    // 12'345 and 10'000 make 22'345 diamonds, which is 2.23 yuan after the cut. The red tip has
    // gone by then.
    EXPECT_EQ(Read("MoneyGroup/DiamondNumber/GoldText"), "2.23 yuan");
    EXPECT_FALSE(Shows("redDiamondTips"));
}

TEST_F(MainScreenTest, MarksWhatCanBeBuilt) {
    // One coin less than the 3'000'000 at which the mark appears.
    Open([](Server::Account& account) { account.player->SetCoin(2'999'999); });
    const std::string mark = buttons + "BuildUpButton/TipsRed";
    EXPECT_FALSE(Shows(mark));
    Game::ZRTHelperManager::SetLogicCoin("3000000");
    // The mark is worked out anew on this message, so the coins have to be set before it is sent.
    Tessel::MessageManager::GetInstance()->Send(ID::RefreshRedDotTips);
    ServedCentre::Play(0.1f);
    EXPECT_TRUE(Shows(mark));
    EXPECT_FALSE(Shows(buttons + "NewcityBtn/TipsRed"));
    EXPECT_FALSE(Shows(buttons + "chestButton")) << "comes with the second centre";
}

TEST_F(MainScreenTest, CelebratesEachTaskOnce) {
    Open();
    const std::string badge = "MoneyGroup/taskwanc/taskfinish";
    // Writes the progress into the save first and then sends the message, so that whoever hears it
    // reads the new numbers.
    auto reach = [](int task, int done) {
        BathSave().taskData = {task, done};
        Tessel::MessageManager::GetInstance()->Send(ID::RefreshTask);
        ServedCentre::Play(0.1f);
    };
    reach(1, 6);
    EXPECT_EQ(Read(buttons + "TaskButton/tasktarget"), "6/15");
    // 6 of 15 is 0.4 of the bar.
    EXPECT_FLOAT_EQ(
        Finger::Find(bathPage, buttons + "TaskButton/bar")->GetComponent<Image>()->fillAmount,
        0.4f);
    EXPECT_FALSE(Shows(badge));
    reach(1, 15);
    EXPECT_TRUE(Shows(badge));
    EXPECT_TRUE(Shows(buttons + "TaskButton/TipsRed"));
    ServedCentre::Play(3);
    EXPECT_FALSE(Shows(badge));
    // Same task, more progress: the badge belongs to the task and not to each change beyond its
    // target.
    reach(1, 16);
    EXPECT_FALSE(Shows(badge)) << "it was seen";
    reach(2, 5);
    EXPECT_TRUE(Shows(badge)) << "the next one";
    // A number past the end of the tasks. With nothing left to do, the button itself goes.
    constexpr int afterTheLast = 1000;
    reach(afterTheLast, 0);
    EXPECT_FALSE(Shows(buttons + "TaskButton"));
}

// By its button and by the back key.
TEST_F(MainScreenTest, EveryButtonOpensItsPageAndEveryPageCloses) {
    struct Case {
        // A path below the usual group of buttons, or from the root of the page if it starts with
        // a slash.
        const char* button;
        const char* page;
        const char* close = "Button_close";
        bool isDark = false;  // what lies behind; otherwise the buttons there go
    };
    const Case cases[] = {
        {"BuildUpButton", "UICreateService_Bath"},
        {"NewcityBtn", "UICreateScene_Bath"},
        {"ZLButton", "UIOverview_Bath"},
        {"SuperButton", "UIPermanentBuff_Bath"},
        {"ZSButton", "UIServiceDecorationNew_Bath", "decorate/close"},
        {"SetButton", "UISeting_Bath", "Button_close", true},
        {"TaskButton", "UItask_Bath"},
        {"Profit*2Button", "UI2xbuff_Bath"},
        {"SpinButton", "UILuckyWheelPanel_Bath", "Tittle/CloseButton"},
        {"chestButton", "UIChest_Bath", "diamondreward/close"},
        {"levelUp", "UILevelProcess_Bath", "info_group/Button_close"},
        {"bank", "UIBank_Bath", "diamondreward/close", true},
        {"ShareButton", "UIFriend_Bath", "title/fanhui"},
        {"/MoneyGroup/DiamondNumber/TXButton", "UICashOut_Bath", "cashout/title/fanhui"},
    };
    // A second centre is needed because the chest button appears only with it. The scene is chosen
    // before SetDefaultStage fills the stage.
    Open([](Server::Account& account) {
        account.player->AddBathStageData(1);
        account.player->sceneID = 1;
        account.player->SetDefaultStage();
    });
    for (const Case& test : cases) {
        SCOPED_TRACE(test.page);
        // "bank" becomes "SetMainShow/UpButtonGroup/bank", while
        // "/MoneyGroup/DiamondNumber/TXButton" only loses its slash.
        const std::string button = test.button[0] == '/' ? test.button + 1 : buttons + test.button;
        // Each page opens twice, so the second round also shows that it can be opened again after
        // its own button has closed it.
        for (bool isBackKey : {false, true}) {
            Finger::Tap(bathPage, button);
            ServedCentre::Play(1);
            EXPECT_TRUE(Finger::IsOpen(test.page));
            // Pages with a dark background leave the buttons behind them in place; the others take
            // them away until they close.
            EXPECT_EQ(Shows("SetMainShow"), test.isDark);
            if (isBackKey)
                Input::ReportKey(Key::Escape);
            else
                Finger::Tap(test.page, test.close);
            ServedCentre::Play(0.5f);
            EXPECT_FALSE(Finger::IsOpen(test.page));
        }
    }
}

// The server is slow, and something else opens before its answer.
TEST_F(MainScreenTest, APageThatComesLateOpensUnlessThePlayerOpenedAnotherOne) {
    struct Case {
        const char* meanwhile;
        void (*open)();
        bool isWanted;
    };
    // What opens by itself, like a hint or flying diamonds, must not cost the player the page that
    // was asked for. A page that the player opens does cancel it.
    const Case cases[] = {
        {"nothing", [] {}, true},
        {"diamonds fly",
         [] { MainScreen::Shown().OnDiamondEffect(1, MoneyType::Diamond, false, false); }, true},
        {"a hint", [] { PageMgr::ShowPage("UIMain_Tips_Bath", std::string("server_failed")); },
         true},
        {"the settings", [] { Finger::Tap(bathPage, buttons + "SetButton"); }, false},
        {"settings that are closed again",
         [] {
             // The settings are gone when the answer comes, but the player has turned to something
             // else, and that still counts.
             Finger::Tap(bathPage, buttons + "SetButton");
             PageMgr::ClosePage("UISeting_Bath");
         },
         false},
    };
    Open();
    centre->Lose("", 1);
    for (const Case& test : cases) {
        Finger::Tap(bathPage, buttons + "BuildUpButton");
        // The answers take a second, so half a second after the tap the request is still out, and
        // test.open falls between question and answer.
        ServedCentre::Play(0.5f);
        test.open();
        ServedCentre::Play(3);
        EXPECT_EQ(Finger::IsOpen("UICreateService_Bath"), test.isWanted) << test.meanwhile;
        // Clears away what this case has opened. The wait after it lets late answers arrive before
        // the next case taps.
        PageMgr::CloseElsePage(bathPage);
        ServedCentre::Play(3);
    }
}

// It has no place on the screen now, but it works.
TEST_F(MainScreenTest, TheTreasureHuntOpensOnceADay) {
    Open();
    Ref<SceneObject> button = Finger::Find(bathPage, buttons + "diamondButton");
    EXPECT_FALSE(button->Active());
    // The button is hidden, so the test shows it by hand to be able to press it.
    button->SetActive(true);
    // Any time left blocks the hunt: with 60'000 the tap does nothing, with 0 the same tap opens
    // the page.
    BathSave().lootData.LastLootRemainTime = 60'000;
    ServedCentre::Play(0.1f);
    Finger::Tap(button);
    EXPECT_FALSE(Finger::IsOpen("UIdiamond_Bath"));
    BathSave().lootData.LastLootRemainTime = 0;
    Finger::Tap(button);
    EXPECT_TRUE(Finger::IsOpen("UIdiamond_Bath"));
}

TEST_F(MainScreenTest, OffersComeBackWhenTheirPageEndsThem) {
    Open([](Server::Account& account) { account.player->numADQuickMoney = 0; });
    const std::string box = buttons + "QuickMoney";
    EXPECT_FALSE(Shows(box));
    ServedCentre::Play(5);
    EXPECT_TRUE(Shows(box));
    Finger::Tap(bathPage, box + "/QuickmoneyBtn/Icon");
    EXPECT_TRUE(PageMgr::GetPage("UIquickmoney_Bath")->isActive());
    // Twice the time that the offer needed at first. It stays away because the wait does not begin
    // while its page is open.
    ServedCentre::Play(10);
    EXPECT_FALSE(Shows(box)) << "until the page has ended the offer";
    PageMgr::ClosePage("UIquickmoney_Bath");
    // The wait of about five seconds starts when the page closes: after 4.5 seconds the box is
    // still hidden, after 5.5 it is back.
    ServedCentre::Play(4.5f);
    EXPECT_FALSE(Shows(box));
    ServedCentre::Play(1);
    EXPECT_TRUE(Shows(box));
}

// Whatever the reason, and however many fail to save.
TEST_F(MainScreenTest, SaysOnceAMinuteThatNothingIsSaved) {
    Open();
    const Ref<SceneObject> notes = UIRoot::Instance().promptRoot;
    // Looks once a second at the first note and takes its text when the object is a new one. A
    // note that stays up for three seconds counts once, while the same words in another object
    // count again.
    auto notesIn = [&](int seconds) {
        std::vector<std::string> texts;
        for (Ref<SceneObject> last; seconds > 0; --seconds) {
            ServedCentre::Play(1);
            if (!notes->ChildCount() || last == notes->Child(0)) continue;
            last = notes->Child(0);
            texts.push_back(last->GetComponentInChildren<Text>()->Content());
        }
        return texts;
    };
    using Texts = std::vector<std::string>;
    EXPECT_EQ(notesIn(70), Texts());
    centre->Lose("CheckOut");
    // Three minutes give three notes, however many requests were lost in them.
    EXPECT_EQ(notesIn(180), Texts(3, "Progress is not being saved. Is the game server running?"));
    // The disk shares the minute with the server: a note has just been up, so this failure is not
    // told.
    TextStore::onNotWritten();
    EXPECT_EQ(notesIn(30), Texts()) << "the minute is not over";
    centre->Lose("");
    // With the 30 seconds before, 90 have passed since the last note at least, so the next failure
    // may be told at once.
    EXPECT_EQ(notesIn(60), Texts());
    TextStore::onNotWritten();
    EXPECT_EQ(notesIn(30), Texts{"Progress is not being saved. Is the disk full?"});
}

TEST_F(MainScreenTest, ThePiggyBankHopsOnRequest) {
    Open();
    const auto bank = Finger::Find(bathPage, buttons + "bank")->GetComponent<Animator>();
    // PlayBankAnim belongs to UIMain_Bath itself, so the page has to be cast from the general type
    // that the manager returns.
    auto& page = static_cast<UIMain_Bath&>(*PageMgr::GetPage(bathPage));
    page.PlayBankAnim(true);
    ServedCentre::Play(0.1f);
    EXPECT_GT(MotionOf(*bank).way.y, 0);
    page.PlayBankAnim(false);
    // No frame runs in between: stopping puts the bank back in its place at once, not at the end
    // of the hop.
    EXPECT_EQ(MotionOf(*bank).way.y, 0);
}

TEST_F(MainScreenTest, BackKeyClosesPagesAndThenAsksToLeave) {
    Open();
    auto press = [] {
        Input::ReportKey(Key::Escape);
        ServedCentre::Play(0.1f);
    };
    PageMgr::ShowPage("UICheckOut_Bath");
    // This page lies on top of the other. The back key passes over it and closes the one below,
    // since it has no way back.
    PageMgr::ShowPage("UILogin_feedback_Bath", std::string("kx_login_err_vx_repeat_info"));
    press();
    EXPECT_FALSE(PageMgr::GetPage("UICheckOut_Bath")->isActive());
    EXPECT_TRUE(PageMgr::GetPage("UILogin_feedback_Bath")->isActive()) << "no way back from it";
    // Has to be closed by hand. Only when no other page is left does the key lead to the question
    // whether to quit.
    PageMgr::ClosePage("UILogin_feedback_Bath");
    press();
    EXPECT_TRUE(PageMgr::GetPage("UIQuitGamePage")->isActive());
}

}
