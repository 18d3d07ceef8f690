/*
 * Plays the zoo through its pages and checks what they pay for time away, tasks, studies and
 * videos. The tests tap buttons by their path, let the game run for a moment and compare coins,
 * hearts and the save with what stood there before. Expected sums come from the game's own income
 * figures, so they follow the balance of the game instead of fixed numbers. AdvertSdk::course is
 * shared state that decides how a video ends, so a test sets it before the tap that starts one.
 */
#include "game/start/zoo_game_loader.h"
#include "game/zoo/offline_reward.h"
#include "game/zoo/player_data_module.h"
#include "game/zoo/zoo_income.h"
#include "platform/advert_sdk.h"
#include "platform/input.h"
#include "tests/game/listener.h"
#include "tests/ui/zoo_fixture.h"
#include "ui/framework/scroll_grid_vertical.h"

namespace {

using ID = Game::MessageCenter::GameMessageDefine;

constexpr char offline[] = "UIOfflineRewardPage";

// Pages that pay: for the time away, for videos, for tasks.
class ZooRewardTest : public PlayedZoo {
protected:
    // The player looks at something else for so long. The first two minutes earn nothing.
    void BeAway(int seconds) {
        // The clock jumps between pause and resume, so the whole stretch counts as one absence and
        // no frame runs inside it.
        Scenes::Pause(true);
        Clock::Step(Clock::LocalTicks() + (120 + seconds) * Clock::TicksPerSecond);
        Scenes::Pause(false);
        zoo->Play(0.1);
    }
    void PressBack() {
        Input::ReportKey(Key::Escape);
        zoo->Play(0.1);
    }
    static BigInt CoinsAMinute() {
        return Hub().zooIncomeData->perMinsLittleZooIncome.GetRefreshCoin().coinBigInt;
    }
    static BigInt HeartsAMinute() {
        return Hub().zooIncomeData->perMinsLittleZooIncome.GetRefreshHeart().coinBigInt;
    }
};

TEST_F(ZooRewardTest, TheTimeAwayIsPaidInMinutesUpToTwoHours) {
    // With no income, every sum below would hold even if nothing were paid.
    ASSERT_GT(CoinsAMinute(), 0);
    struct Case {
        int seconds, minutes;
    };
    // The seconds come on top of the 120 that BeAway adds. 119 is still too short to open the
    // page, 125 gives 2 whole minutes, and 8 hours are 480 minutes, of which 120 are paid.
    for (const Case& away : {Case{119, 0}, {125, 2}, {8 * 3600, 120}}) {
        // Read anew in each round, because the round before may have paid.
        const BigInt coins = zoo->Coins(), hearts = zoo->Hearts();
        BeAway(away.seconds);
        EXPECT_EQ(Finger::IsOpen(offline), away.minutes > 0) << away.seconds;
        if (away.minutes > 0) Finger::Tap(offline, "ButtonGroup/DrawButton");
        zoo->Play(0.1);
        EXPECT_FALSE(Finger::IsOpen(offline));
        EXPECT_EQ(zoo->Coins(), coins + CoinsAMinute() * away.minutes) << away.seconds;
        EXPECT_EQ(zoo->Hearts(), hearts + HeartsAMinute() * away.minutes) << away.seconds;
        EXPECT_TRUE(Finger::Find("UINewIdleUIMainPage", "SetMainShow")->ActiveInScene());
        zoo->Play(3);
        // The next round pauses a day earlier than the last one ended, and must still be paid for
        // its own length alone.
        Clock::Step(Clock::LocalTicks() - Clock::TicksPerDay);  // somebody sets it back
    }
}

TEST_F(ZooRewardTest, OnlyAVideoWatchedToItsEndDoublesTheTimeAway) {
    const BigInt coins = zoo->Coins();
    BeAway(3600);
    Shot("offline");
    // However a video fails, the page stays open and pays nothing, so the player can still try
    // again or take the plain reward.
    for (auto course : {AdvertSdk::Course::ClosesEarly, AdvertSdk::Course::FailsToLoad,
                        AdvertSdk::Course::FailsToPlay}) {
        AdvertSdk::course = course;
        Finger::Tap(offline, "ButtonGroup/ADButton");
        zoo->Play(3);
        EXPECT_TRUE(Finger::IsOpen(offline));
        EXPECT_EQ(zoo->Coins(), coins);
    }
    AdvertSdk::course = AdvertSdk::Course::Rewards;
    Finger::Tap(offline, "ButtonGroup/ADButton");
    // Pressed while the video runs. Without a video the same key closes this page, as
    // TheTimeAwayIsNeverLost shows.
    PressBack();
    EXPECT_TRUE(Finger::IsOpen(offline)) << "a video goes on";
    zoo->Play(3);
    EXPECT_FALSE(Finger::IsOpen(offline));
    // 3600 seconds are 60 minutes, and the video doubles them: the income of 120 minutes.
    EXPECT_EQ(zoo->Coins(), coins + CoinsAMinute() * 60 * 2);
    // The three videos that failed above do not count.
    EXPECT_EQ(zoo->Save().playerNumberOfVideosWatched.playerWatchAdsVideoCount, 1);
}

// However the page and the program end.
TEST_F(ZooRewardTest, TheTimeAwayIsNeverLost) {
    const BigInt coins = zoo->Coins();
    BeAway(600);
    BeAway(600);  // adds to it
    // Two absences of 600 seconds make 10 + 10 minutes, collected in one go.
    const BigInt atLast = coins + CoinsAMinute() * 20;
    // Loads the stored save afresh instead of looking at the running game, so it shows what the
    // next start would find.
    auto saved = [] {
        auto save = Game::GlobalData::PlayerData::LoadFromPlayerPrefs();
        return save->playerZoo.playerCoin.GetCoinByScene(0)->coinBigInt;
    };
    // Quitting with the page open puts the waiting reward into the stored save, while the running
    // game keeps its old balance until the page closes.
    Scenes::Quit();
    EXPECT_EQ(saved(), atLast);
    EXPECT_EQ(zoo->Coins(), coins);
    PressBack();
    EXPECT_FALSE(Finger::IsOpen(offline));
    EXPECT_EQ(zoo->Coins(), atLast);
    // The reward was stored once on quitting and has now been collected too. Saving again must not
    // add it a second time.
    Game::SaveZoo();
    EXPECT_EQ(saved(), atLast) << "not twice";
}

TEST_F(ZooRewardTest, ANewStartPaysForTheNight) {
    const BigInt coins = zoo->Coins();
    // Acts out a new start within one process: quit, let nine hours pass, load the stored save,
    // drop the old zoo and start the mode again. The save has to be replaced before the start, or
    // the game would go on with the data of the old session.
    Scenes::Quit();
    Clock::Step(Clock::LocalTicks() + 9 * 3600 * Clock::TicksPerSecond);
    Hub().playerData = Game::GlobalData::PlayerData::LoadFromPlayerPrefs();
    Hub().isLoginLoadScene = true;
    ZooGameLoader::GetInstance()->UnLoad();
    GameMode::Running().Start();
    zoo->Open();
    zoo->Play(0.5);
    Shot("night");
    // The start itself pays nothing; the coins come with the tap. Nine hours are 540 minutes, so
    // the limit of 120 applies.
    EXPECT_EQ(zoo->Coins(), coins);
    Finger::Tap(offline, "ButtonGroup/DrawButton");
    EXPECT_EQ(zoo->Coins(), coins + CoinsAMinute() * 120);
    zoo->Play(3);
    EXPECT_TRUE(Finger::Find("UINewIdleUIMainPage", "SetMainShow")->ActiveInScene());
}

// The first three tasks ask for levels and animals; each pays a point for the study.
TEST_F(ZooRewardTest, TasksPayForStudies) {
    using namespace Game::MessageCenter;
    constexpr char task[] = "UIPenguinTask", study[] = "UINewIdleStudyPage";
    const std::string info = "UIPage/TaskGroup/TaskInfoGroup/";
    const std::string claim = "UIPage/TaskGroup/RewardGroup/ReceiveButton";
    auto& genius = zoo->Save().playerGenius;
    const int points = genius.geniusPoint;
    GiveCoins(1'000'000);
    Finger::Tap("UINewIdleUIMainPage", "SetMainShow/UpButtonGroup/TaskButton");
    Shot("task");
    EXPECT_EQ(Finger::Read(task, info + "Text_1"), "Take Tiger Hill to level 10");
    EXPECT_EQ(Finger::Read(task, info + "Text_2"), "1/10");
    EXPECT_FALSE(Finger::CanPress(task, claim));
    // Raises little zoo 1001 by single levels through the message, without its page.
    auto raise = [&](int levels) {
        for (int i = 0; i < levels; ++i)
            SetDetailValueOfPlayerData::Send(ID::SetPenguinLittleZooLevel, 1001, 1, 0);
        zoo->Play(0.05);
    };
    // Ten raises lead from level 1 to 11, yet the page has to show 10/10: progress stops at the
    // goal.
    raise(10);
    EXPECT_EQ(Finger::Read(task, info + "Text_2"), "10/10");
    Finger::Tap(task, claim);
    // The claim brings up the next task at once, and that one is not fulfilled yet.
    EXPECT_FALSE(Finger::CanPress(task, claim));
    EXPECT_EQ(Finger::Read(task, info + "Text_1"), "Have 2 animals");
    for (int i = 0; i < 2; ++i) Tessel::MessageInt::Send(ID::BuyPenguinNormalAnimal, 1001);
    zoo->Play(0.1);
    PressBack();  // the new animal
    Finger::Tap("UINewIdleUIMainPage", "SetMainShow/UpButtonGroup/TaskButton");
    Finger::Tap(task, claim);
    raise(5);
    Finger::Tap(task, claim);
    // Three claims at one point each, and the fourth task is the current one.
    EXPECT_EQ(genius.geniusPoint, points + 3);
    EXPECT_EQ(zoo->Save().penguinTaskModuleData.currTaskID, 4);
    Finger::Tap(task, "CloseButton");

    Finger::Tap("UINewIdleUIMainPage", "SetMainShow/UpButtonGroup/StudyButton");
    zoo->Play(0.1);
    Shot("study");
    std::vector<Ref<SceneObject>> buttons;
    // The page has other buttons too, so those of the studies are picked by name, in the order of
    // the hierarchy.
    for (Ref<Button> button :
         PageMgr::GetPage(study)->gameObject->GetComponentsInChildren<Button>())
        if (button->Owner().Name() == "StudyButton") buttons.push_back(&button->Owner());
    ASSERT_GE(buttons.size(), 3u);
    EXPECT_EQ(buttons[0]->Child("Text")->GetComponent<Text>()->Content(), "1");
    Finger::Tap(buttons[0]);
    // One of the three points earned is spent, which leaves two more than at the start. This study
    // has a single level, so it reads MAX at once and cannot be pressed again.
    EXPECT_EQ(genius.geniusPoint, points + 2);
    EXPECT_EQ(genius.GetSkill(Game::PlayerGeniusType::GeniusSkillIncreaseBalloon).level, 1);
    EXPECT_EQ(buttons[0]->Child("Text")->GetComponent<Text>()->Content(), "MAX");
    EXPECT_FALSE(buttons[0]->GetComponent<Button>()->interactable);
    Shot("study_bought");
}

TEST_F(ZooRewardTest, TheLastTaskStaysDoneAndPaysOnce) {
    constexpr char task[] = "UIPenguinTask";
    const std::string reward = "UIPage/TaskGroup/RewardGroup";
    auto& tasks = zoo->Save().penguinTaskModuleData;
    tasks.currTaskID = 537;
    // A reference into the save, so it shows what the claim does to the counter.
    int& visits = tasks.GetTaskByType(Game::PenguinTaskType::ClickShopTimes)->taskProcess1;
    visits = 18;
    Finger::Tap("UINewIdleUIMainPage", "SetMainShow/UpButtonGroup/TaskButton");
    Finger::Tap(task, reward + "/ReceiveButton");
    zoo->Play(0.1);
    // The claim clears the counter, but the page must go on showing 18/18 with the reward hidden.
    // What it shows for the finished last task therefore cannot come from the counter alone.
    EXPECT_EQ(visits, 0) << "counted anew";
    EXPECT_EQ(zoo->Save().playerGenius.geniusPoint, 1);
    EXPECT_EQ(Finger::Read(task, "UIPage/TaskGroup/TaskInfoGroup/Text_2"), "18/18");
    EXPECT_FALSE(Finger::Find(task, reward)->Active());
    Shot("task_last");
}

TEST_F(ZooRewardTest, VideosPayHeartsAndCoinsAndEverySixthABonus) {
    using Game::AdTagFM;
    constexpr char page[] = "UINewIdleAdvertPage";
    const std::string offer = "UIPage/AdvertInfoGroup/AdvertGroup/";
    GiveCoins(10'000);
    Tessel::MessageInt::Send(ID::BuyPenguinNormalAnimal, 1001);  // which brings hearts
    zoo->Play(0.1);
    PressBack();
    auto& videos = zoo->Save().playerNumberOfVideosWatched;
    // Opens the offer for a tag, starts the video and steps in short frames until the waiting page
    // is gone, so the checks run right after the video ends, whatever its length.
    auto watch = [&](AdTagFM tag) {
        zoo->Play(1);
        PageMgr::ShowPage(page, tag);
        zoo->Play(0.1);
        Shot(tag == AdTagFM::Add_Heart_Advert ? "advert_heart" : "advert_balloon");
        Finger::Tap(page, offer + "ReceiveButton");
        while (Finger::IsOpen("UIWaitAd_Bath")) zoo->Play(0.02);
        zoo->Play(0.02);
    };
    const BigInt hearts = zoo->Hearts();
    watch(AdTagFM::Add_Heart_Advert);
    EXPECT_FALSE(Finger::IsOpen(page));
    EXPECT_EQ(
        zoo->Hearts(),
        hearts +
            Hub().zooIncomeData->perTimeLittleZooIncome.GetIncome(1001)->heart.coinBigInt * 120);
    // Keeps the check above from passing with a reward of zero.
    EXPECT_GT(zoo->Hearts(), hearts);

    // The next video that counts is the sixth. The one closed early must not use it up.
    videos.playerWatchAdsVideoCount = 5;
    const BigInt coins = zoo->Coins();
    AdvertSdk::course = AdvertSdk::Course::ClosesEarly;
    Listener balloon({ID::PlayBalloonAD});
    watch(AdTagFM::Add_Viptiming_Advert);
    EXPECT_TRUE(Finger::IsOpen(page));
    EXPECT_EQ(zoo->Coins(), coins);
    EXPECT_EQ(balloon.seen, "") << "it leaves when it can be seen";
    AdvertSdk::course = AdvertSdk::Course::Rewards;
    watch(AdTagFM::Add_Viptiming_Advert);
    EXPECT_FALSE(Finger::IsOpen(page));
    EXPECT_NE(balloon.seen, "");
    // The balloon pays its own reward and, as this is the sixth video, the bonus on top. Then the
    // count starts again from 0.
    EXPECT_EQ(zoo->Coins(),
              coins + Hub().zooIncomeData->perMinsballoonReward.GetRefreshData().coinBigInt +
                  Game::PlayerDataModule::OnGetAdvertGoldCoin());
    EXPECT_EQ(videos.playerWatchAdsVideoCount, 0);

    Listener refused({ID::SetPenguinHeartADs});
    // The order matters: the check in the second round shows that closing the balloon's offer sent
    // no message, and the one after the loop that closing the heart offer did.
    for (AdTagFM tag : {AdTagFM::Add_Viptiming_Advert, AdTagFM::Add_Heart_Advert}) {
        PageMgr::ShowPage(page, tag);
        zoo->Play(0.1);
        EXPECT_EQ(refused.seen, "");
        Finger::Tap(page, "CloseButton");
    }
    EXPECT_NE(refused.seen, "");
}

TEST_F(ZooRewardTest, WhoHasStudiedAllGoesOnToTheNextClass) {
    constexpr char study[] = "UINewIdleStudyPage";
    auto& genius = zoo->Save().playerGenius;
    auto send = [&](int skill, int points) {
        Game::MessageCenter::SetDetailValueOfPlayerData::Send(ID::SetPlayerGenius, skill, points,
                                                              0);
        zoo->Play(0.05);
    };
    Finger::Tap("UINewIdleUIMainPage", "SetMainShow/UpButtonGroup/StudyButton");
    send(0, 9);
    for (int skill = 1; skill <= 5; ++skill) send(skill, -1);
    // The five studies must use up all nine points, because the checks below need a player without
    // any.
    ASSERT_EQ(genius.geniusPoint, 0);
    Ref<SceneObject> grid = Finger::Find(study, "UIPage/Studygroup");
    grid->GetComponent<ScrollGridVertical>()->CenterToSelected(5);
    zoo->Play(1);
    // Searched anew for each check, as the grid may have redrawn its cells. Gives an empty
    // reference when no such button is shown.
    auto next = [&] {
        for (Ref<Button> button : grid->GetComponentsInChildren<Button>())
            if (button->Owner().Name() == "Parameter") return button;
        return Ref<Button>();
    };
    ASSERT_TRUE(next());
    EXPECT_EQ(next()->Owner().Child("Text_1")->GetComponent<Text>()->Content(), "On to class 2");
    EXPECT_FALSE(next()->interactable) << "it costs a point";
    send(0, 1);
    Shot("study_next");
    Finger::Tap(&next()->Owner());
    zoo->Play(0.1);
    Shot("study_class2");
    EXPECT_EQ(genius.geniusStage, 2);
    EXPECT_EQ(Finger::Read(study, "UIPage/NumberGroup/Text_1"), "Class 2");

    genius.geniusStage = 21;
    // With a point in hand, the price cannot be what keeps the button away. A missing point would
    // only make it unpressable, as above.
    send(0, 1);
    grid->GetComponent<ScrollGridVertical>()->CenterToSelected(5);
    zoo->Play(1);
    EXPECT_FALSE(next()) << "the last class leads nowhere";
}

}
