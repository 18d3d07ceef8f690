/*
 * Plays the beginning of the zoo with simulated taps and checks that somebody who follows only the
 * speaker and the pointing hand gets through. A NewPlayer owns a running zoo over a settings
 * folder; PlayTo repeats TapSomewhere and lets game time pass until a step is reached or the guide
 * is over, and answers the collected errors as text, empty when all went well. Tests with a
 * restart run each half through InOwnProcess. The halves share nothing but the folder, so the
 * first has to run before the second.
 */
#include "framework/orthographic_camera.h"
#include "game/zoo/little_zoo_prices.h"
#include "game/zoo/scene_click_module.h"
#include "game/zoo/zoo_game_scene_data.h"
#include "platform/assets.h"
#include "platform/settings.h"
#include "platform/ui/canvas.h"
#include "platform/ui/controls.h"
#include "tests/game/own_process.h"
#include "tests/test_folder.h"
#include "tests/ui/zoo_fixture.h"

namespace {

constexpr char guide[] = "UINewIdieGuidePage";
constexpr char sentence[] = "GameObject/UiBg/MainMesh/GuideGroup/GuideText";

// A new player who cannot read yet: he taps what somebody says to get on, and otherwise where a
// hand points.
class NewPlayer {
public:
    // The folder is opened and the pages are registered before the zoo is made, so the zoo starts
    // from whatever an earlier player left in that folder. The start is a time in clock ticks,
    // which lets a second player come back later on the same day.
    explicit NewPlayer(const std::string& folder, std::int64_t start = RunningZoo::Morning) {
        Screen::SetSize(720, 1280);
        Settings::Open(folder);
        RegisterPages();
        RegisterZooPages();
        zoo = std::make_unique<RunningZoo>(true, start);
        Log::SetHook([this](const std::string& text, const std::string&, Log::Kind kind) {
            if (kind == Log::Kind::Exception) errors += text + "\n";
        });
        zoo->Play(0.5);
    }

    // Goes on until a step, or to the end, with so many seconds between two taps; answers what went
    // wrong.
    std::string PlayTo(int step, double pause = 0.7) {
        // Only turns in which nothing could be tapped add to this; the pause after a tap does not.
        // That is why a player may wait 45 seconds between taps although 30 idle seconds count as
        // stuck.
        double idle = 0;
        // The end of the guide stops the loop whatever the step, so a step beyond the last one,
        // such as 99, means playing to the end.
        while (zoo->Save().isNewGuide && int(Hub().newBieGuide_step) < step) {
            if (TapSomewhere()) {
                idle = 0;
                zoo->Play(pause);
            } else {
                idle += 0.5;
                zoo->Play(0.5);
            }
            // Waiting turns add half a second each, so the 61st in a row, at 30.5 seconds, gives
            // up. The count of 600 grows in each turn, with or without a tap, and goes on over
            // several calls; it ends a guide that always offers something to tap but never gets
            // further.
            if (idle > 30 || ++taps > 600)
                return Format("stuck at step {0} with {1} coins, {2} hearts\n{3}",
                              int(Hub().newBieGuide_step), zoo->Coins().get_str(),
                              zoo->Hearts().get_str(), errors);
        }
        return errors;
    }

    // Takes the coins in sight, buys levels and animals, and claims every task, until somebody is
    // satisfied or much time has passed.
    void BeBusy(const std::function<bool()>& isSatisfied) {
        // The condition is asked before each round, and a round lasts at least one game second.
        // When the rounds run out nothing is reported, so callers notice it only by what they
        // check afterwards.
        for (int second = 0; second < 1500 && !isSatisfied(); ++second) {
            TakeCoins();
            const std::string upgrade = "SetMainShow/LowerButtonGroup/LvUpGroup/LvUpButton";
            // Holding for 1.5 seconds goes beyond the half second after which the button repeats,
            // so one round can buy several levels.
            if (Finger::CanPress(mainPage, upgrade)) Hold(Finger::Find(mainPage, upgrade), 1.5);
            if (HasPoint("TaskButton")) ClaimTask();
            // The limit of five animals keeps coins for levels and for the next little zoo.
            if (HasPoint("AnimalBuyButton") && zoo->Save().GetTotalNormalAnimalNum() < 5)
                BuyAnimal();
            zoo->Play(1);
        }
    }

    void OpenPage(const std::string& button) {
        Finger::Tap(mainPage, "SetMainShow/UpButtonGroup/" + button);
        zoo->Play(0.1);
    }

    // A tap on a little zoo, which the camera shows first.
    void TapLittleZoo(int littleZooID) {
        // With the camera on the little zoo it lies in the middle of the 720 by 1280 screen, and
        // that is where the finger goes.
        auto* camera = Tessel::OrthographicCamera::FingerCamera::GetInstance();
        camera->PointAtScreenCenter(
            Hub().zooGameSceneData->GetLittleZooTransform(littleZooID)->Position());
        Finger::TapAt({360, 640});
        zoo->Play(0.1);
    }

    std::unique_ptr<RunningZoo> zoo;

private:
    static constexpr char mainPage[] = "UINewIdleUIMainPage";

    // Asks for visibility in the whole scene, so a red point below a hidden parent does not count.
    static bool HasPoint(const std::string& button) {
        return Finger::Find(mainPage, "SetMainShow/UpButtonGroup/" + button + "/TipsRed")
            ->ActiveInScene();
    }

    void Hold(Ref<SceneObject> widget, double seconds) {
        const Ui::Area area = Ui::AreaOf(*widget);
        // Time has to pass between pressing and lifting; without it the button would see a short
        // tap.
        Finger::Press((area.low + area.high) * 0.5f);
        zoo->Play(seconds);
        Finger::Lift();
    }

    void TakeCoins() {
        for (const auto& bubble : zoo->Get<Game::SceneClickModule>().Bubbles()) {
            // Gifts of hearts are left alone, since only coins are wanted here, and a hidden
            // bubble cannot be tapped.
            if (!bubble->clickObj->isShown ||
                bubble->clickedType == Game::ClickedType::GiftBoxHeart)
                continue;
            const BoxCollider& box = *bubble->clickObj->collider;
            const Vector3 place =
                Camera::Main()->WorldToScreen(box.Owner().Position() + box.center);
            const Vector2 point{place.x, place.y};
            // The tap goes to a place on the screen, not to the bubble itself. So a bubble near
            // the edge or behind a widget is passed over, as the finger would hit something else;
            // it may get its turn in a later round when the view is free.
            if (point.x > 20 && point.x < 700 && point.y > 320 && point.y < 1130 &&
                !Ui::Raycast(point))
                Finger::TapAt(point);
        }
    }

    void ClaimTask() {
        OpenPage("TaskButton");
        Finger::Tap("UIPenguinTask", "UIPage/TaskGroup/RewardGroup/ReceiveButton");
        Finger::Tap("UIPenguinTask", "CloseButton");
        zoo->Play(0.1);
    }

    void BuyAnimal() {
        OpenPage("AnimalBuyButton");
        // Buys from the first button that can be pressed and leaves at once, closing the page that
        // hands over the animal. The buying page is closed here only if no button could be
        // pressed.
        for (Ref<Button> button : PageMgr::GetPage("UINewIdleAnimalBuyPage")
                                      ->gameObject->GetComponentsInChildren<Button>())
            if (button->Owner().Name() == "BuyButton" && button->interactable) {
                Finger::Tap(&button->Owner());
                zoo->Play(0.2);
                return Finger::Tap("UIReceivePage", "ReceiveBg/CloseButton");
            }
        Finger::Tap("UINewIdleAnimalBuyPage", "CloseButton");
    }

    // Answers whether there was something to tap; on false PlayTo waits and looks again. An open
    // guide page goes before any hand. The picture's name holds the step and the running count, so
    // no picture of one player replaces another.
    bool TapSomewhere() {
        Shot(Format("guide_{0:00}_{1:000}", int(Hub().newBieGuide_step), taps));
        if (Finger::IsOpen(guide)) {
            // Listens before the tap, because the tap may already bring the next sentence.
            Listen();
            Finger::TapAt({360, 500});
            return true;
        }
        std::vector<Ref<SceneObject>> hands;
        for (SceneObject* root : Scenes::Roots()) FindHands(*root, hands);
        // Two hands at once would leave the player unsure where to tap. The test notes it and goes
        // on with the first.
        EXPECT_LE(hands.size(), 1u) << "at step " << int(Hub().newBieGuide_step);
        if (hands.empty()) return false;
        const Ui::Area area = Ui::AreaOf(*hands[0]);
        const Vector2 middle = (area.low + area.high) * 0.5f;
        const Vector2 size = area.high - area.low;
        // The fingertip is not in the middle of the picture but near its high edge and a little to
        // the side. A hand of 100 by 100 around (300, 400) taps at (292, 442).
        Finger::TapAt(middle + Vector2{-0.08f * size.x, 0.42f * size.y});
        return true;
    }

    // Nobody asks for what is done, also not after a restart.
    void Listen() {
        const auto& tigers = zoo->Save().GetPenguinLittleZooModuleData(1001);
        const auto& wolves = zoo->Save().GetPenguinLittleZooModuleData(1002);
        // Pairs each sentence with the state of the save that makes it pointless. With the first
        // little zoo at level 5, for example, Guide_Text_3 on the page is an error, while at level
        // 4 it is still right.
        const std::pair<const char*, bool> wishes[] = {{"Guide_Text_3", tigers.level > 4},
                                                       {"Guide_Text_4", tigers.level > 4},
                                                       {"Guide_Text_5", tigers.numNormalAnimal > 0},
                                                       {"Guide_Text_6", wolves.level > 0},
                                                       {"Guide_Text_7", wolves.level > 0},
                                                       {"Guide_Text_8", tigers.stage > 0},
                                                       {"Guide_Text_9", tigers.stage > 0}};
        for (const auto& [wish, isDone] : wishes)
            if (isDone && Finger::Read(guide, sentence) == UIPage::GetL10NString(wish))
                errors += Format("{0} asks for what is done\n", wish);
    }

    static void FindHands(SceneObject& object, std::vector<Ref<SceneObject>>& hands) {
        // Stops at an inactive object together with all below it, so hands that are prepared but
        // hidden are not found.
        if (!object.Active()) return;
        Ref<Image> image = object.GetComponent<Image>();
        if (image && image->sprite && image->sprite->glyph == "👆") hands.push_back(&object);
        for (SceneObject* child : object.Children()) FindHands(*child, hands);
    }

    int taps = 0;  // and looks around
    std::string errors;
};

// Returns nothing because ASSERT_EQ leaves the function on failure, which works only in a void
// function. The numbers at the end are what the guide makes the player buy: five levels, a stage
// and an animal for the first little zoo, a level and an animal for the second.
void PlayTheGuide() {
    TestFolder folder;
    NewPlayer player(folder.path);
    EXPECT_EQ(Finger::Read(guide, sentence), UIPage::GetL10NString("Guide_Text_2"));
    ASSERT_EQ(player.PlayTo(99), "");
    player.zoo->Play(2);
    const auto& littleZoos = player.zoo->Save().penguinLittleZooModuleDatas;
    EXPECT_EQ(littleZoos[0].level, 5);
    EXPECT_EQ(littleZoos[0].stage, 1);
    EXPECT_EQ(littleZoos[0].numNormalAnimal, 1);
    EXPECT_EQ(littleZoos[1].level, 1);
    EXPECT_EQ(littleZoos[1].numNormalAnimal, 1);
    EXPECT_FALSE(Finger::IsOpen(guide));
    EXPECT_TRUE(Finger::Find("UINewIdleUIMainPage", "SetMainShow/OwnButtonGroup")->ActiveInScene());
    Shot("guide_end");
}

}

TEST(ZooGuide, LeadsThroughTheFirstSteps) { PlayTheGuide(); }

TEST(ZooGuide, LeadsWhoTapsTwice) {
    Finger::tapsTwice = true;
    PlayTheGuide();
}

TEST(ZooGuide, WaitsForSlowReaders) {
    TestFolder folder;
    EXPECT_EQ(NewPlayer(folder.path).PlayTo(99, 45), "");
}

// The player leaves the game at any step, and comes back.
TEST(ZooGuide, GoesOnAfterARestart) {
    // Each step gets a fresh folder and two processes. PlayTo stops at the first step that is not
    // below the wanted one, so a step number the guide skips is tested at the next one.
    for (int step = 2; step <= 27; ++step) {
        TestFolder folder;
        auto begin = [&] {
            NewPlayer player(folder.path);
            std::string errors = player.PlayTo(step);
            // Pausing stands for the player leaving; after it the process ends, and the next one
            // has only the folder to go on from.
            Scenes::Pause(true);
            return errors;
        };
        auto end = [&] {
            // The player is back one minute after the first start.
            NewPlayer player(folder.path, RunningZoo::Morning + 60 * Clock::TicksPerSecond);
            return player.PlayTo(99);
        };
        EXPECT_EQ(InOwnProcess(begin), "") << step;
        EXPECT_EQ(InOwnProcess(end), "") << "after a restart at step " << step;
    }
}

// A first day: the guide, the third little zoo, three tasks and a study; and the morning after.
TEST(ZooGuide, IsTheBeginningOfAGoodDay) {
    TestFolder folder;
    // Writes the progress as a line that two processes can compare, such as "1001:5/1/1 ... task
    // 4" for level 5, stage 1 and one animal. Coins are left out, as they grow overnight.
    auto progress = [](NewPlayer& player) {
        std::string text;
        for (const auto& littleZoo : player.zoo->Save().penguinLittleZooModuleDatas)
            text += Format("{0}:{1}/{2}/{3} ", littleZoo.littleZooID, littleZoo.level,
                           littleZoo.stage, littleZoo.numNormalAnimal);
        return text + Format("task {0}", player.zoo->Save().penguinTaskModuleData.currTaskID);
    };
    auto day = [&]() -> std::string {
        NewPlayer player(folder.path);
        if (std::string errors = player.PlayTo(99); !errors.empty()) return errors;
        player.zoo->Play(2);
        const BigInt price = Game::LittleZooPrices::AddNewPenguinLittleZooCoin(1003);
        const auto& save = player.zoo->Save();
        // Waits until three tasks are claimed and the coins reach the price of the third little
        // zoo, so that the tap below can open it.
        player.BeBusy([&] {
            return save.penguinTaskModuleData.currTaskID > 3 && player.zoo->Coins() >= price;
        });
        player.TapLittleZoo(1003);
        Finger::Tap("UIBuildOpenPage", "UpButtonGroup/AdvertPalyButton");
        player.zoo->Play(1);
        Finger::Tap("UIBuildShowPage", "UIBg/UIShowGroup/OkButton");
        player.zoo->Play(0.2);
        const int points = save.playerGenius.geniusPoint;
        player.OpenPage("StudyButton");
        for (Ref<Button> button :
             PageMgr::GetPage("UINewIdleStudyPage")->gameObject->GetComponentsInChildren<Button>())
            if (button->Owner().Name() == "StudyButton" && button->interactable) {
                Finger::Tap(&button->Owner());
                break;
            }
        Finger::Tap("UINewIdleStudyPage", "CloseButton");
        player.zoo->Play(0.2);
        // A study costs points, so a count that has not dropped shows that no button could be
        // pressed or that the press did nothing.
        if (save.playerGenius.geniusPoint >= points) return "nothing was studied";
        Shot("first_day");
        Scenes::Pause(true);
        return progress(player);
    };
    auto morning = [&]() -> std::string {
        // Twenty hours after the first start, long enough for a reward for the time away.
        NewPlayer player(folder.path, RunningZoo::Morning + 20 * 3600 * Clock::TicksPerSecond);
        const BigInt coins = player.zoo->Coins();
        Finger::Tap("UIOfflineRewardPage", "ButtonGroup/DrawButton");
        player.zoo->Play(0.2);
        if (player.zoo->Coins() <= coins) return "the night earned nothing";
        return progress(player);
    };
    const std::string evening = InOwnProcess(day);
    // An error text from the day has no "1003:1/" in it either, so it fails here and is printed.
    // The morning then has to find exactly the evening's progress.
    EXPECT_NE(evening.find("1003:1/"), std::string::npos) << evening;
    EXPECT_EQ(InOwnProcess(morning), evening);
}
