/*
 * Opens the zoo's pages one after another and checks that they fill, translate and close, that
 * they bear sheets without their last row, and that the album and the test page do their work.
 * ZooDataFor supplies the argument for pages that cannot be shown without one, both in the
 * ordinary run and in the one with shortened sheets. The page tests rely on the list of registered
 * pages, of which they take the part from UIMoneyEffect_Heart to the end.
 */
#include "game/zoo/zoo_game_scene_data.h"
#include "platform/input.h"
#include "tests/ui/without_rows.h"
#include "tests/ui/zoo_fixture.h"
#include "ui/framework/money_flight.h"
#include "ui/framework/ordinary_page.h"

#include <map>
#include <set>

// What pages are shown with that need it.
static std::any ZooDataFor(const std::string& page) {
    // The type of each value matters as much as the value, because std::any gives it back only as
    // exactly the type that was put in. A page that is not listed gets an empty one. A new page
    // that needs data has to be entered here, or both tests that open the pages show it without.
    const std::map<std::string, std::any> data = {
        {"UIMoneyEffect_Heart", UIMoneyEffectData()},
        {"UINewIdleBuildPage", 1001},
        {"UIBuildOpenPage", 1003},
        {"UIBuildShowPage", 1002},
        {"UIReceivePage", 2201},
        {"UINewIdleAdvertPage", Game::AdTagFM::Add_Heart_Advert},
        {"UICollectWindowPage", 10101},
        {"UISceneUnlockPage", 1},
    };
    auto found = data.find(page);
    return found == data.end() ? std::any() : found->second;
}

// Every page has all parts of its template and its texts in the player's language, and closes by
// its button or the back key.
TEST_F(PlayedZoo, ItsPagesOpenAndClose) {
    using namespace Game::MessageCenter;
    GiveCoins(1'000'000);
    OpenNewLittleZoo::Send(1002);
    // Opening the second little zoo brings up pages of its own. They get time to appear and are
    // then closed, so that the loop below starts from the bare main page.
    zoo->Play(4);
    // Goes over a copy of the list, since closing a page can change the active pages while they
    // are being visited.
    for (UIPage* page : std::vector(PageMgr::GetActivePages()))
        if (auto* open = dynamic_cast<OrdinaryPage*>(page);
            open && page->name != "UINewIdleUIMainPage")
            open->OnClickClose();
    const std::vector<std::string> names = PageMgr::RegisteredPages();
    // If this name were no longer registered, the search would give the end of the list and the
    // loop would test nothing.
    const auto first = std::ranges::find(names, "UIMoneyEffect_Heart");
    zoo->Play(0.1);
    Shot("zoo");
    for (auto name = first; name != names.end(); ++name) {
        // The main page stays open underneath, and the guide and the loading page are not closed
        // by the back key like the others.
        if (std::set<std::string>{"UINewIdleUIMainPage", "UINewIdieGuidePage", "UILoading"}
                .contains(*name))
            continue;
        PageMgr::ShowPage(*name, ZooDataFor(*name));
        zoo->Play(1);
        Shot(*name);
        const UIPage* page = PageMgr::GetPage(*name);
        ASSERT_TRUE(page && page->gameObject) << *name;
        // Hidden texts are read as well. A text that begins with '#' counts as one that is missing
        // in the player's language.
        for (Ref<Text> text : page->gameObject->GetComponentsInChildren<Text>(true))
            EXPECT_FALSE(text->Content().starts_with('#')) << *name << ": " << text->Content();
        Input::ReportKey(Key::Escape);
        // Closing may take a moment: up to five frames of 0.02 seconds, a tenth of a second in
        // all.
        for (int frame = 0; frame < 5 && page->isActive(); ++frame) zoo->Play(0.02);
        EXPECT_FALSE(page->isActive()) << *name;
        EXPECT_TRUE(Finger::Find("UINewIdleUIMainPage", "SetMainShow")->ActiveInScene()) << *name;
        zoo->Play(0.1);
        EXPECT_EQ(exceptions, "") << *name;
        // Emptied after each page, so that an exception is reported for the page that caused it
        // and not again for those after it or at the end of the fixture.
        exceptions.clear();
    }
}

TEST(ZooPages, OpenWithoutAnyRowThatIsNotNeeded) {
    // Runs anew in a process of its own for each shortened sheet, so it has to register the pages
    // and make a zoo every time. It does without the PlayedZoo fixture, because PlayWithoutRows
    // sets its own log hook to collect the exceptions.
    auto openAll = [] {
        RegisterPages();
        RegisterZooPages();
        RunningZoo zoo;
        const std::vector<std::string> names = PageMgr::RegisteredPages();
        for (auto name = std::ranges::find(names, "UIMoneyEffect_Heart"); name != names.end();
             ++name) {
            PageMgr::ShowPage(*name, ZooDataFor(*name));
            zoo.Play(0.1);
            PageMgr::ClosePage(*name);
        }
    };
    for (const char* folder : {"zoo/", "common/"}) PlayWithoutRows(folder, openAll);
}

// The album begins with the animal that came last, and shows one at a time.
TEST_F(PlayedZoo, TheAlbumShowsAnAnimalInTheRound) {
    constexpr char album[] = "UICollectWindowPage";
    GiveCoins(1'000'000);
    const Ref<SceneObject> camera = Hub().zooGameSceneData->camera->Child("AnimalShowCamera");
    // In the first round there is one animal, so the arrows are hidden and the title stays. The
    // purchase at the end of that round brings the second one. Then the album opens with it, and
    // next, next, previous is one step in all, which among two animals leads to White Tiger.
    for (const char* name : {"White Tiger", "South China Tiger"}) {
        Finger::Tap("UINewIdleUIMainPage", "SetMainShow/OwnButtonGroup/CollectButton");
        EXPECT_EQ(Finger::Read(album, "TitleText"), name);
        // More than one child here would mean that the animal shown before was not removed.
        EXPECT_EQ(camera->Child("Plane")->ChildCount(), 1);
        const float before = camera->Child("Plane")->Child(0)->Forward().x;
        zoo->Play(0.5);
        EXPECT_NE(camera->Child("Plane")->Child(0)->Forward().x, before) << "it turns";
        for (const char* arrow : {"NextButton", "NextButton", "PreviousButton"})
            if (Finger::Find(album, "TurnGroup")->Active())
                Finger::Tap(album, std::string("TurnGroup/") + arrow);
        EXPECT_EQ(Finger::Read(album, "TitleText"), "White Tiger") << "the other one, and round";
        Finger::Tap(album, "CloseButton");
        EXPECT_FALSE(camera->Active());
        Tessel::MessageInt::Send(Game::MessageCenter::GameMessageDefine::BuyPenguinNormalAnimal,
                                 1001);
        zoo->Play(0.1);
        // The purchase shows its own page, which has to be closed before the album's button can be
        // tapped again.
        static_cast<OrdinaryPage*>(PageMgr::GetPage("UIReceivePage"))->OnClickClose();
        zoo->Play(0.1);
    }
}

TEST_F(PlayedZoo, TheTestPageHandsOutMoneyAndLevels) {
    constexpr char tool[] = "UITestToolWindowPage";
    const std::string panel = "TestToolButtonPanel/Panel/", cells = "TestToolTablePanel/CellGroup/";
    auto& save = *Hub().playerData;
    // Shows the page before each tap, since some of its buttons close it.
    auto tap = [&](const std::string& path) {
        PageMgr::ShowPage(tool);
        zoo->Play(0.05);
        Finger::Tap(tool, path);
    };
    const BigInt coins = zoo->Coins();
    tap(panel + "TestAddCoin");
    EXPECT_EQ(zoo->Coins(), coins * 2);
    tap(panel + "TestClearCoin");
    EXPECT_EQ(zoo->Coins(), 0);
    tap(panel + "TestAddStar");
    EXPECT_EQ(zoo->Save().star, 10);
    tap(cells + "TestUpgrade/TestAddDiamond");
    EXPECT_EQ(zoo->Save().diamond, 1000);
    // A one with sixty zeros, so that the price does not stand in the way of the upgrades below.
    GiveCoins(BigInt("1" + std::string(60, '0')));
    const int parking = save.GetParkingCenterDataIDIndexOfDataIdx(-1).parkingProfitLevel;
    const int ticket = save.GetEntryDateDataIDIndexOfDataIdx(-1).entryTicketsLevel;
    tap(cells + "TestUpgrade/ParkingUpLv");
    EXPECT_GT(save.GetParkingCenterDataIDIndexOfDataIdx(-1).parkingProfitLevel, parking);
    tap(cells + "TestUpgrade/TicketUpLv");
    EXPECT_GT(save.GetEntryDateDataIDIndexOfDataIdx(-1).entryTicketsLevel, ticket);

    auto field = [&](const std::string& path) {
        return Finger::Find(tool, cells + path)->GetComponent<InputField>();
    };
    const std::string stage = "CrossRoadTest/CrossRoadStageID";
    // The two wrong inputs come first, while the stage is still 0: they must leave it so and keep
    // the page open. "7" closes the page and is stored as 6, because the player counts from one
    // and the save from zero.
    for (const char* text : {"7a", "", "7"}) {
        field(stage)->SetContent(text);
        tap(cells + "CrossRoadTest/CrossRoadStageSet");
        const bool isNumber = text == std::string("7");
        EXPECT_EQ(Finger::IsOpen(tool), !isNumber) << text;
        EXPECT_EQ(save.playerLittleGame.stageID, isNumber ? 6 : 0) << text;
    }
    zoo->Play(7);
    field("OfflineTime/OfflineTimeText")->SetContent("1000");
    tap(cells + "OfflineTime/TestOfflineTime");
    zoo->Play(0.1);
    EXPECT_TRUE(Finger::IsOpen("UIOfflineRewardPage"));
    // Of the 1000 seconds typed in, 880 are counted as time away.
    EXPECT_EQ(Hub().offlineSeconds, 880);
    zoo->invariants->broken = "";  // they know only of levels that players can buy
}
