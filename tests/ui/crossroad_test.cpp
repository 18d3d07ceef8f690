/*
 * Plays the road-crossing game from its start in the zoo, in the bath centre or with the program
 * until it leads back. The fixture runs on top of a played zoo: its Frame moves the scenes on and
 * checks the invariants, and Wait, WaitFor, Win and Fail are built upon it. In the fixture's tests
 * Enter comes before the managers are used directly, so that a stage is running. The tests without
 * the fixture prepare what they need themselves, because the way into the game is part of what
 * they check.
 */
#include "game/crossroad/crossroad_cars.h"
#include "game/crossroad/crossroad_invariants.h"
#include "game/crossroad/crossroad_model_manager.h"
#include "game/crossroad/crossroad_stage_manager.h"
#include "game/crossroad/steady_hand.h"
#include "game/start/crossroad_start.h"
#include "game/zoo/offline_reward.h"
#include "platform/input.h"
#include "platform/random.h"
#include "platform/ui/canvas.h"
#include "tests/server/served_centre.h"
#include "tests/ui/zoo_fixture.h"
#include "ui/crossroad/pages.h"

using namespace CrossRoadGame;

namespace {

constexpr char mainPage[] = "UILittleGameMainPage";
constexpr char failPage[] = "UIGameFailPage";
constexpr char victoryPage[] = "UIGameVictoryPage";

class CrossRoadTest : public PlayedZoo {
protected:
    CrossRoadTest() { RegisterCrossRoadPages(); }

    static Game::GlobalData::PlayerLittleGame& Save() { return Hub().playerData->playerLittleGame; }
    // Reads the save back from the player prefs, so it tells what would be left if the program
    // ended at this moment.
    static Game::GlobalData::PlayerData Kept() {
        return *Game::GlobalData::PlayerData::LoadFromPlayerPrefs();
    }
    static int StageID() { return CrossRoadModelManager::GetInstance()->stageID; }

    void Wait(double seconds) {
        for (const double end = Clock::GameSeconds() + seconds; Clock::GameSeconds() < end;)
            Frame();
    }
    void Frame() {
        Scenes::Frame(0.0161f);
        // Checked after each frame, so that a broken rule shows at the frame that broke it and not
        // in some later symptom.
        invariants.Check(16);
        ASSERT_EQ(invariants.broken, "");
    }
    void Enter() {
        Finger::Tap("UINewIdleUIMainPage", "SetMainShow/OwnButtonGroup/CrossRoadButton");
        WaitFor(mainPage);
        Wait(0.2);
    }
    void WaitFor(const char* page) {
        // 20000 frames of 0.0161 seconds are about 322 seconds of play. A page that stays away
        // thus fails the test instead of hanging it.
        for (int frames = 0; frames < 20'000 && !Finger::IsOpen(page); ++frames) Frame();
        ASSERT_TRUE(Finger::IsOpen(page)) << page;
    }
    // Holds while the way is free, until the page that tells of the end.
    void Win() {
        Finger::Tap(mainPage, "ReviveButton");
        bool isDown = false;
        for (int frames = 0; frames < 20'000 && !Finger::IsOpen(victoryPage); ++frames) {
            // Reports changes only: the finger goes down when the way gets free and up when it no
            // longer is. In between nothing is sent, which means that it holds.
            if (isDown != SteadyHand::IsWayFree()) {
                isDown = !isDown;
                isDown ? Input::ReportDown(0, {360, 300}) : Input::ReportUp(0, {360, 300});
            }
            Frame();
        }
        ASSERT_TRUE(Finger::IsOpen(victoryPage));
        Wait(0.1);
    }
    // Holds whatever comes.
    void Fail() {
        Finger::Tap(mainPage, "ReviveButton");
        Finger::Press({360, 300});
        // A cycle of 20: step 0 presses, step 19 lifts, and the 18 between play a frame each,
        // about 0.29 seconds. The next press follows the lift without a frame between, so the line
        // is urged on whatever comes.
        for (int frames = 0; frames < 20'000 && !Finger::IsOpen(failPage); ++frames)
            if (frames % 20 == 0)
                Finger::Press({360, 300});
            else if (frames % 20 == 19)
                Finger::Lift();
            else
                Frame();
        Finger::Lift();
        ASSERT_TRUE(Finger::IsOpen(failPage));
    }

    CrossRoadInvariants invariants;
};

TEST_F(CrossRoadTest, IsPlayedFromTheZooAndLeadsBackThere) {
    const BigInt coins = zoo->Coins();
    const int diamonds = zoo->Save().diamond;
    auto view = [] { return Camera::Main()->ScreenRay({0, 0}).origin; };
    const Vector3 first = view();
    // Drags the zoo by 200 pixels, so that the view differs from the one it began with. Otherwise
    // a zoo that opened anew at its first view would pass the check after the return.
    Finger::Press({360, 600});
    Input::ReportMove(0, {360, 500});
    Frame();
    Input::ReportUp(0, {360, 400});
    Wait(1);
    const Vector3 left = view();
    EXPECT_GT((left - first).Length(), 1);
    Enter();
    EXPECT_EQ(StageID(), 1);
    Shot("crossroad_start");
    Win();
    Shot("crossroad_won");
    EXPECT_EQ(Save().stageID, 1);
    EXPECT_EQ(Save().strength, 5) << "the first stage is free";
    EXPECT_EQ(Kept().playerZoo.diamond, diamonds + 10) << "also for who closes the game here";
    EXPECT_FALSE(Finger::CanPress(victoryPage, "ButtonGroup/ReceiveButton"));
    Finger::Tap(victoryPage, "ButtonGroup/ReturnButton");
    EXPECT_FALSE(Camera::Main()) << "nobody sees the road without its line";
    // The view is compared on the first frame that has a camera again, so a zoo that first showed
    // another place and then jumped would be noticed.
    for (int frames = 0; frames < 100 && !Camera::Main(); ++frames) Frame();
    ASSERT_TRUE(Camera::Main());
    EXPECT_LT((view() - left).Length(), 0.01f) << "at once where the player left it";
    EXPECT_TRUE(Finger::IsOpen("UINewIdleUIMainPage"));
    EXPECT_EQ(zoo->Save().diamond, diamonds + 10);

    Enter();
    EXPECT_EQ(StageID(), 2);
    Fail();
    Shot("crossroad_lost");
    // From the second stage on a try costs one strength, lost or won: 5 becomes 4 here, and 3
    // after the next one is won.
    EXPECT_EQ(Save().strength, 4);
    Finger::Tap(failPage, "ButtonGroup/AgainButton/Button");
    WaitFor(mainPage);
    Wait(0.2);
    EXPECT_EQ(StageID(), 2);
    Win();
    EXPECT_EQ(Save().strength, 3);
    Finger::Tap(victoryPage, "ButtonGroup/ReceiveButton");
    WaitFor(mainPage);
    Wait(0.2);
    EXPECT_EQ(StageID(), 3);
    EXPECT_EQ(zoo->Save().diamond, diamonds + 20);
    // Leaves stage 3 in the middle. The kept save still has 3 strength and stage 2 as the last one
    // won, so entering a stage costs nothing by itself.
    Input::ReportKey(Key::Escape);
    Frame();
    zoo->Open();
    EXPECT_TRUE(Finger::IsOpen("UINewIdleUIMainPage"));
    EXPECT_GE(zoo->Coins(), coins);

    EXPECT_EQ(Kept().playerLittleGame.stageID, 2);
    EXPECT_EQ(Kept().playerLittleGame.strength, 3);
    EXPECT_FALSE(Kept().playerLittleGame.isFirst);
    EXPECT_EQ(Kept().playerZoo.diamond, diamonds + 20);
}

TEST_F(CrossRoadTest, LeadsOnFromTheStageThatWasPlayed) {
    Save().isFirst = false;
    // Begins stage 2 directly, without having won stage 1 here. The next stage has to follow from
    // the one played.
    PlayCrossRoad(2);
    WaitFor(mainPage);
    Wait(0.2);
    Win();
    Finger::Tap(victoryPage, "ButtonGroup/ReceiveButton");
    WaitFor(mainPage);
    EXPECT_EQ(StageID(), 3);
}

// The back key is heard as soon as there is a stage to leave.
TEST_F(CrossRoadTest, CanBeLeftAtAnyMoment) {
    // The key comes 0 to 7 frames after the tap, to meet the loading at different points.
    for (int frames = 0; frames < 8; ++frames) {
        SCOPED_TRACE(frames);
        Finger::Tap("UINewIdleUIMainPage", "SetMainShow/OwnButtonGroup/CrossRoadButton");
        for (int i = 0; i < frames; ++i) Scenes::Frame(0.0161f);
        int exceptions = 0;
        Log::SetHook(
            [&](auto&, auto&, Log::Kind kind) { exceptions += kind == Log::Kind::Exception; });
        Input::ReportKey(Key::Escape);
        Wait(0.5);
        // A key that came too early is not heard and the game opens after all; then a second one
        // has to leave it.
        if (Finger::IsOpen(mainPage)) Input::ReportKey(Key::Escape);
        Wait(0.5);
        EXPECT_EQ(exceptions, 0);
        // The hook refers to exceptions, which ends with this round, so it is removed before the
        // ASSERT below can leave the test.
        Log::SetHook(nullptr);
        ASSERT_TRUE(Finger::IsOpen("UINewIdleUIMainPage"));
    }
}

// The window was minimised over night, or the lid was closed.
TEST_F(CrossRoadTest, ANightIsPaidInTheZoo) {
    for (bool isMinimised : {true, false}) {
        SCOPED_TRACE(isMinimised);
        Enter();
        const BigInt coins = zoo->Coins();
        // A minimised window is left and later resumed by a call. With a closed lid there is no
        // such call: the clock just jumps eight hours between two frames.
        if (isMinimised) GameMode::Running().Leave();
        Clock::Step(Clock::LocalTicks() + 8 * 3600 * Clock::TicksPerSecond);
        if (isMinimised) Scenes::Pause(false);
        Frame();
        GameMode::Running().Leave();
        EXPECT_GT(Kept().playerZoo.playerCoin.Balance().coinBigInt, coins) << "who ends it here";
        Input::ReportKey(Key::Escape);
        Frame();
        zoo->Open();
        zoo->Play(0.2);
        EXPECT_TRUE(Finger::IsOpen("UIOfflineRewardPage"));
        // Eight hours are 480 minutes, of which 120 are paid: the reward has a limit.
        EXPECT_EQ(Game::OfflineReward::Unpaid().minutes, 120);
        // Closes the reward page, as the next round begins with a tap on the main page.
        Input::ReportKey(Key::Escape);
        zoo->Play(0.2);
    }
}

TEST_F(CrossRoadTest, NeedsStrength) {
    Save().stageID = 1;
    Save().strength = 0;
    // Strength comes back with time, and a count that starts now has nothing to add yet.
    Save().increaseStrengthTicks = Clock::LocalTicks();
    Finger::Tap("UINewIdleUIMainPage", "SetMainShow/OwnButtonGroup/CrossRoadButton");
    zoo->Play(0.5);
    EXPECT_TRUE(Finger::IsOpen("UINewIdleUIMainPage"));
    EXPECT_EQ(SceneFiles::Running(), "dwy_9");

    // stageID is the last stage won, so 0 makes the first one next. It can be played and tried
    // again without strength.
    Save().stageID = 0;
    Enter();
    Fail();
    EXPECT_EQ(Save().strength, 0) << "the first stage is free";
    EXPECT_TRUE(Finger::CanPress(failPage, "ButtonGroup/ReturnButton/Button"));
    Finger::Tap(failPage, "ButtonGroup/AgainButton/Button");
    WaitFor(mainPage);
}

// Whether the panel leaves the lamps of the road before the line in sight.
bool AreLampsSeen() {
    constexpr float height = 1.35f;  // of one that is lit
    const CrossRoadModelManager& stage = *CrossRoadModelManager::GetInstance();
    const auto road = std::size_t(stage.animalTeamModel.currentRoad);
    // Nothing is to be judged while the camera moves or after the last road, where currentRoad
    // equals the number of roads and would index past the end.
    if (stage.isCameraMoving || road == stage.roadModel.crossRoadRectArea.size()) return true;
    const RoadArea& area = stage.roadModel.crossRoadRectArea[road];
    const float panel = Ui::AreaOf(*Finger::Find(mainPage, "UP")).low.y;
    // A lamp passes if it belongs to another road, being more than half the road's height from its
    // middle, or if its top lies below the lower edge of the panel.
    return std::ranges::all_of(stage.roadModel.lamps, [&](const Ref<SceneObject>& lamp) {
        const Vector3 top = lamp->Position() + Camera::Main()->Owner().Up() * height;
        return std::fabs(lamp->Position().z - area.y) > area.height / 2 ||
               Camera::Main()->WorldToScreen(top).y < panel;
    });
}

// The line gets to the end of every stage, also when all of it walks at once. Before each road the
// player sees where cars will come from.
TEST_F(CrossRoadTest, EveryStageHasAnEnd) {
    Enter();
    auto& manager = *CrossRoadStageManager::GetInstance();
    // Without collisions no car can end the stage, so the result depends on the line reaching the
    // end.
    manager.isCollision = false;
    SteadyHand hand;
    hand.isHasty = true;
    for (int stage : {1, 33, 98, 500}) {
        manager.UnLoad();
        manager.Load(stage);
        bool areLampsSeen = true;
        // 6000 frames are about 97 seconds, within which the stage has to be finished.
        for (int frames = 0; frames < 6000 && !Finger::IsOpen(victoryPage); ++frames) {
            hand.Play();
            Frame();
            areLampsSeen = areLampsSeen && AreLampsSeen();
        }
        EXPECT_TRUE(Finger::IsOpen(victoryPage)) << stage;
        EXPECT_TRUE(areLampsSeen) << stage;
    }
}

// A car reaches the crossing when its lamp has flashed for a while, and between two cars there is a
// moment without.
TEST_F(CrossRoadTest, LampsWarnInTime) {
    Enter();
    auto& manager = *CrossRoadStageManager::GetInstance();
    auto& stage = *CrossRoadModelManager::GetInstance();
    // Pairs of a stage and the least number of seconds that a lamp has to flash before its car
    // arrives. Later stages warn for a shorter time.
    for (const auto& [stageID, warning] : {std::pair{1, 1.5}, {30, 1.2}, {100, 1.1}, {500, 0.45}}) {
        manager.UnLoad();
        manager.Load(stageID);
        Wait(0.2);
        const std::vector<Ref<SceneObject>>& lamps = stage.roadModel.lamps;
        // The time at which the lamp of each lane went on, or 0 while it is dark.
        std::vector<double> litSince(lamps.size());
        std::vector<int> rests(lamps.size());
        for (const double end = Clock::GameSeconds() + 12; Clock::GameSeconds() < end; Frame()) {
            for (std::size_t lane = 0; lane < lamps.size(); ++lane) {
                const bool isLit = lamps[lane]->Child("light")->Active();
                if (isLit && !litSince[lane]) litSince[lane] = Clock::GameSeconds();
                // Has to come before the next line, which clears the time that shows the lamp was
                // lit until now.
                if (!isLit && litSince[lane]) ++rests[lane];
                if (!isLit) litSince[lane] = 0;
            }
            for (const auto& [id, entity] : stage.entityModel.entityMovables) {
                if (entity->entityFuncType != int(Game::EntityFuncType::CrossRoadCar)) continue;
                const auto& car = static_cast<EntityCrossRoadCar&>(*entity);
                // Measured along the car's own direction: positive before the crossing, negative
                // behind it. Only cars within 20 times moveSpeed of it are judged, those about to
                // arrive.
                const float distance = Dot(stage.startPoint - entity->position(), car.moveDir);
                if (distance < 0 || distance > car.moveSpeed * 20) continue;
                // Checked first, because a dark lamp has 0 here, and the difference below would
                // then be the whole game time and pass.
                ASSERT_GT(litSince[car.lane], 0) << stageID;
                ASSERT_GE(Clock::GameSeconds() - litSince[car.lane], warning) << stageID;
            }
        }
        for (int times : rests) EXPECT_GE(times, 2) << stageID;
    }
}

// A finger that comes back while the line closes up leads it on.
TEST_F(CrossRoadTest, HearsAFingerThatComesBackSoon) {
    Enter();
    CrossRoadStageManager::GetInstance()->isCollision = false;
    Finger::Tap(mainPage, "ReviveButton");
    // A reference, so it grows while the line walks; the size is therefore copied into before.
    const std::set<int>& over =
        CrossRoadModelManager::GetInstance()->animalTeamModel.passedCurrRoadSet;
    Finger::Press({360, 300});
    // Held for 0.46 seconds, then away for 0.02, which is a frame or two. At least three more have
    // to get across in the two seconds after the finger is back.
    Wait(0.46);
    Finger::Lift();
    Wait(0.02);
    const std::size_t before = over.size();
    Finger::Press({360, 300});
    Wait(2);
    EXPECT_GE(over.size(), before + 3);
}

// Who holds on from road to road sees the next one before anybody steps onto it.
TEST_F(CrossRoadTest, AHeldFingerLetsThePlayerLookFirst) {
    Enter();
    CrossRoadStageManager::GetInstance()->isCollision = false;
    Finger::Tap(mainPage, "ReviveButton");
    Finger::Press({360, 300});
    const CrossRoadModelManager& stage = *CrossRoadModelManager::GetInstance();
    const CrossRoadAnimalTeamModel& team = stage.animalTeamModel;
    while (team.currentRoad == 0 || stage.isCameraMoving) Frame();
    // Counted from the moment the camera rests, the first animal still stands after 0.3 seconds
    // and walks after 0.5, though the finger was down all along.
    Wait(0.3);
    EXPECT_FALSE(team.entityCrossRoadAnimalList[0]->isMoving);
    Wait(0.2);
    EXPECT_TRUE(team.entityCrossRoadAnimalList[0]->isMoving);
}

// What a stage leaves behind would add up.
TEST_F(CrossRoadTest, EndsWithoutRemains) {
    Enter();
    auto& manager = *CrossRoadStageManager::GetInstance();
    // 0 leads to stage 1 here, and 9999 is brought down to 500. A negative number is not brought
    // into range but throws, as the last line checks.
    for (int stage : {0, 500, 9999}) {
        manager.UnLoad();
        EXPECT_FALSE(manager.isLoaded());
        EXPECT_TRUE(CrossRoadModelManager::GetInstance()->entityModel.entityMovables.empty());
        EXPECT_EQ(EntityCrossRoadAnimal::pool().GetCount(), 0);
        manager.Load(stage);
        Wait(1);
        EXPECT_TRUE(manager.isRunning());
        EXPECT_EQ(StageID(), stage ? 500 : 1);
    }
    EXPECT_THROW(manager.Load(-1), std::exception);
}

TEST(CrossRoad, CanBeginTheProgramAndThenLeadsToTheZoo) {
    Screen::SetSize(720, 1280);
    RegisterPages();
    RegisterZooPages();
    RegisterCrossRoadPages();
    Clock::Step(RunningZoo::Morning);
    // The mode has to be chosen before the first scene is created, since it decides what the
    // program begins with.
    GameMode::Choose(std::make_unique<CrossRoadMode>(7));
    CreateFirstScene({.isExcuteGuide = false});
    ServedCentre::Play(2);
    EXPECT_TRUE(Finger::IsOpen(mainPage));
    EXPECT_EQ(CrossRoadModelManager::GetInstance()->stageID, 7);
    std::string log;
    Log::SetHook([&](const std::string& text, auto&, Log::Kind) { log += text; });
    Input::ReportKey(Key::Escape);
    ServedCentre::Play(5);
    // The hook writes into the local log, so it must not outlive this test.
    Log::SetHook(nullptr);
    EXPECT_EQ(log.find("no row"), std::string::npos) << log;
    EXPECT_TRUE(Hub().isLoadedModule);
    EXPECT_TRUE(Finger::IsOpen("UINewIdleUIMainPage"));
}

TEST(CrossRoad, WithoutStrengthTheProgramBeginsInTheZoo) {
    RegisterPages();
    RegisterZooPages();
    RegisterCrossRoadPages();
    Clock::Step(RunningZoo::Morning);
    Hub().playerData->playerLittleGame = {};
    Hub().playerData->playerLittleGame.stageID = 1;
    Hub().playerData->playerLittleGame.strength = 0;
    Hub().playerData->playerLittleGame.increaseStrengthTicks = Clock::LocalTicks();
    // The mode is given no stage of its own. With the free stage won and no strength left, the zoo
    // has to open in its place.
    GameMode::Choose(std::make_unique<CrossRoadMode>(0));
    CreateFirstScene({.isExcuteGuide = false});
    ServedCentre::Play(2);
    EXPECT_TRUE(Finger::IsOpen("UINewIdleUIMainPage"));
}

// Whoever comes from the bath centre goes back there.
TEST(CrossRoad, LeadsBackToTheBathCentre) {
    Screen::SetSize(720, 1280);
    RegisterPages();
    RegisterCrossRoadPages();
    ServedCentre centre;
    ServedCentre::Play(1);
    const std::string scene = SceneFiles::Running();
    PlayCrossRoad(3);
    ServedCentre::Play(2);
    EXPECT_TRUE(Finger::IsOpen(mainPage));
    EXPECT_FALSE(Finger::IsOpen("UIMain_Bath"));
    // Set to false by hand, so that true at the end shows that the centre was loaded anew.
    Hub().isLoadedModule = false;
    LeaveCrossRoad();
    ServedCentre::Play(10);
    EXPECT_TRUE(Hub().isLoadedModule);
    EXPECT_EQ(SceneFiles::Running(), scene);
    EXPECT_TRUE(Finger::IsOpen("UIMain_Bath"));
    EXPECT_FALSE(Finger::IsOpen(mainPage));
}

// The same seed gives the same end.
TEST_F(CrossRoadTest, IsRepeatable) {
    auto play = [&] {
        // Seeded before the stage is unloaded and loaded, so that both runs draw the same numbers
        // from the start.
        Random::Seed(7);
        auto& manager = *CrossRoadStageManager::GetInstance();
        manager.UnLoad();
        manager.Load(20);
        Wait(3);
        // The places go into one text in the order of the entities, so that a single comparison
        // covers them all.
        std::string places;
        for (const auto& [id, entity] :
             CrossRoadModelManager::GetInstance()->entityModel.entityMovables)
            places += Format("{0} {1}\n", entity->position().x, entity->position().z);
        return places;
    };
    Enter();
    const std::string places = play();
    EXPECT_EQ(play(), places);
}

}
