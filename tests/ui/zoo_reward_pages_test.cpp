#include "game/zoo/offline_reward.h"
#include "game/zoo/zoo_income.h"
#include "platform/advert_sdk.h"
#include "platform/input.h"
#include "tests/ui/zoo_fixture.h"

namespace {

constexpr char offline[] = "UIOfflineRewardPage";

// Pages that pay: for the time away, for videos, for tasks.
class ZooRewardTest : public PlayedZoo {
protected:
    // The player looks at something else for so long. The first two minutes earn nothing.
    void BeAway(int seconds) {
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
    ASSERT_GT(CoinsAMinute(), 0);
    struct Case {
        int seconds, minutes;
    };
    for (const Case& away : {Case{119, 0}, {125, 2}, {8 * 3600, 120}}) {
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
    }
}

TEST_F(ZooRewardTest, OnlyAVideoWatchedToItsEndDoublesTheTimeAway) {
    const BigInt coins = zoo->Coins();
    BeAway(3600);
    Shot("offline");
    for (auto course : {AdvertSdk::Course::ClosesEarly, AdvertSdk::Course::FailsToLoad,
                        AdvertSdk::Course::FailsToPlay}) {
        AdvertSdk::course = course;
        Finger::Tap(offline, "ButtonGroup/ADButton");
        zoo->Play(3);
        EXPECT_TRUE(Finger::IsOpen(offline));
        EXPECT_EQ(zoo->Coins(), coins);
    }
    errors.clear();  // of the failed videos
    AdvertSdk::course = AdvertSdk::Course::Rewards;
    Finger::Tap(offline, "ButtonGroup/ADButton");
    zoo->Play(3);
    EXPECT_FALSE(Finger::IsOpen(offline));
    EXPECT_EQ(zoo->Coins(), coins + CoinsAMinute() * 60 * 2);
    EXPECT_EQ(zoo->Save().playerNumberOfVideosWatched.playerWatchAdsVideoCount, 1);
}

// However the page and the program end.
TEST_F(ZooRewardTest, TheTimeAwayIsNeverLost) {
    const BigInt coins = zoo->Coins();
    BeAway(600);
    BeAway(600);  // adds to it
    const BigInt atLast = coins + CoinsAMinute() * 20;
    auto saved = [] {
        auto save = Game::GlobalData::PlayerData::LoadFromPlayerPrefs();
        return save->playerZoo.playerCoin.GetCoinByScene(0)->coinBigInt;
    };
    Scenes::Quit();
    EXPECT_EQ(saved(), atLast);
    EXPECT_EQ(zoo->Coins(), coins);
    PressBack();
    EXPECT_FALSE(Finger::IsOpen(offline));
    EXPECT_EQ(zoo->Coins(), atLast);
    Game::SaveZoo();
    EXPECT_EQ(saved(), atLast) << "not twice";
}

}
