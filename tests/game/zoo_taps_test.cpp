/*
 * Checks the bubbles over the zoo: when they show, what a tap on them pays, and which taps count.
 * The fixture plays a RunningZoo, finds bubbles in SceneClickModule and compares coins and hearts
 * before and after. The first five tests tap by sending PenguinSceneClicked themselves, which
 * leaves out screen and camera. The last two put a finger down and up through Input instead and
 * listen for the same message, so that the way from the finger to the bubble is covered too.
 */
#include "framework/orthographic_camera.h"
#include "game/core/game_messages.h"
#include "game/zoo/little_zoo_places.h"
#include "game/zoo/scene_click_module.h"
#include "game/zoo/zoo_scene_click.h"
#include "platform/input.h"
#include "platform/text.h"
#include "platform/ui/canvas.h"
#include "tests/game/listener.h"
#include "tests/game/running_zoo.h"

using namespace Game;
using namespace Game::MessageCenter;
using ID = GameMessageDefine;

namespace {

// Bubbles such as the gift boxes belong to no little zoo and carry this value as their
// littleZooID.
constexpr int none = Tessel::Const::Invalid_Int;

class ZooTaps : public testing::Test {
protected:
    // Both type and little zoo must match; null means there is no such bubble. The module owns the
    // bubble, so look it up again after playing on instead of keeping the pointer.
    const ClickCDParam* Find(ClickedType type, int littleZooID = none) {
        for (const auto& bubble : zoo.Get<SceneClickModule>().Bubbles())
            if (bubble->clickedType == type && bubble->littleZooID == littleZooID)
                return bubble.get();
        return nullptr;
    }
    bool IsShown(ClickedType type, int littleZooID = none) {
        const ClickCDParam* bubble = Find(type, littleZooID);
        return bubble && bubble->clickObj->isShown;
    }
    // Seconds until a bubble shows.
    int Wait(ClickedType type, int littleZooID = none) {
        // Looks before it plays, so a bubble already there costs 0 seconds. 400 is more than the
        // longest wait expected here, 300, and is returned when the bubble stays away.
        int seconds = 0;
        for (; seconds < 400 && !IsShown(type, littleZooID); ++seconds) zoo.Play(1);
        return seconds;
    }
    void Tap(ClickedType type, int littleZooID = none) {
        PenguinSceneClicked::Send(type, littleZooID);
        zoo.Play(0.1);
    }
    void BuyAnimal(int littleZooID) {
        SetValueOfPlayerData::Send(ID::AddCoinOfPlayerDataMSSC, 0, BigInt(1'000'000), 0);
        Tessel::MessageInt::Send(ID::BuyPenguinNormalAnimal, littleZooID);
        zoo.Play(0.1);
    }

    RunningZoo zoo;
};

}

TEST_F(ZooTaps, BoxesAndShopComeBackAfterTheirTime) {
    const struct {
        ClickedType type;
        // The cases share one zoo, so first counts from the end of the case before: the heart box
        // has had over a minute by then and shows at once.
        int first, again;  // seconds
        bool isPaying;
    } cases[] = {{ClickedType::GiftBoxCoin, 5, 60, true},
                 {ClickedType::GiftBoxHeart, 0, 300, false},
                 {ClickedType::ClickShop, 0, 120, true}};
    for (const auto& c : cases) {
        SCOPED_TRACE(int(c.type));
        EXPECT_NEAR(Wait(c.type), c.first, 3);
        const BigInt coins = zoo.Coins();
        Tap(c.type);
        EXPECT_EQ(zoo.Coins() > coins, c.isPaying) << "an advert pays hearts";
        EXPECT_FALSE(IsShown(c.type));
        EXPECT_NEAR(Wait(c.type), c.again, 3);
    }
}

// The crossroad game takes the zoo down in the meantime.
TEST_F(ZooTaps, ATripToTheCrossroadGameFillsNoBox) {
    Wait(ClickedType::GiftBoxCoin);
    Tap(ClickedType::GiftBoxCoin);
    zoo.Play(10);
    GameMode::Running().Return();
    zoo.Open();
    // Of the 60 seconds 10 passed before the trip, so 50 are left; the time in the other game does
    // not count.
    EXPECT_NEAR(Wait(ClickedType::GiftBoxCoin), 50, 3);
    GameMode::Running().Return();
    zoo.Open();
    EXPECT_LE(Wait(ClickedType::GiftBoxCoin), 1) << "a full one stays so";
}

TEST_F(ZooTaps, CoinsWaitForATapUntilTheFirstStage) {
    EXPECT_NEAR(Wait(ClickedType::ReserveAnimal, 1001), 3, 1);
    BigInt coins = zoo.Coins();
    zoo.Play(20);
    EXPECT_EQ(zoo.Coins(), coins);
    Tap(ClickedType::ReserveAnimal, 1001);
    EXPECT_GT(zoo.Coins(), coins);

    Wait(ClickedType::ReserveAnimal, 1001);
    SetValueOfPlayerData::Send(ID::AddHeartOfPlayerData, 0, BigInt(1'000'000), 0);
    SetDetailValueOfPlayerData::Send(ID::SetPenguinLittleZooStage, 1001, 1, 0);
    // Read again so that only what comes in after the stage counts; 4 seconds cover one bubble's
    // wait of about 3.
    coins = zoo.Coins();
    zoo.Play(4);
    EXPECT_GT(zoo.Coins(), coins) << "by themselves";
    coins = zoo.Coins();
    Tap(ClickedType::ReserveAnimal, 1001);
    EXPECT_EQ(zoo.Coins(), coins) << "a tap pays nothing more";
}

TEST_F(ZooTaps, AHeartIsCollectedOnce) {
    Listener hearts({ID::BroadcastCompleteOneHeart});
    // The listener writes one line for each message, so line ends count the hearts.
    auto count = [&] { return std::count(hearts.seen.begin(), hearts.seen.end(), '\n'); };
    EXPECT_FALSE(Find(ClickedType::NormalAnimal, 1001)) << "before there is an animal for it";
    BuyAnimal(1001);
    BuyAnimal(1001);
    Wait(ClickedType::NormalAnimal, 1001);
    BigInt before = zoo.Hearts();
    // One second more than the bubble needs to collect itself.
    zoo.Play(6);
    EXPECT_GT(zoo.Hearts(), before) << "five seconds later";
    EXPECT_EQ(count(), 1);
    Wait(ClickedType::NormalAnimal, 1001);
    Tap(ClickedType::NormalAnimal, 1001);
    before = zoo.Hearts();
    EXPECT_EQ(count(), 2);
    // Long enough for the same bubble to pay a second time by itself, which it must not.
    zoo.Play(6);
    EXPECT_EQ(zoo.Hearts(), before);
}

// Of all taps only the one that the guide asks for counts.
TEST_F(ZooTaps, TheGuideAsksForOneAtATime) {
    Wait(ClickedType::GiftBoxCoin);
    zoo.Save().isNewGuide = true;
    const struct {
        NewBieGuide step;
        ClickedType type;
        int littleZooID;
        // A refused tap must leave the bubble in place: the gift box refused at Step_3 still pays
        // at Step_11.
        bool isTaken;
    } cases[] = {{NewBieGuide::Step_2, ClickedType::ReserveAnimal, 1001, false},
                 {NewBieGuide::Step_3, ClickedType::GiftBoxCoin, none, false},
                 {NewBieGuide::Step_3, ClickedType::ReserveAnimal, 1001, true},
                 {NewBieGuide::Step_11, ClickedType::ClickShop, none, false},
                 {NewBieGuide::Step_11, ClickedType::GiftBoxCoin, none, true}};
    for (const auto& c : cases) {
        Hub().newBieGuide_step = c.step;
        const BigInt coins = zoo.Coins();
        Tap(c.type, c.littleZooID);
        EXPECT_EQ(zoo.Coins() > coins, c.isTaken) << int(c.step) << " " << int(c.type);
    }
    Tessel::MessageInt::Send(ID::GuidePageEvent_Step, 3);
    zoo.Play(0.1);
    EXPECT_TRUE(Find(ClickedType::ReserveAnimal, 1001)->clickObj->handGo->Active());
    Tessel::MessageInt::Send(ID::GuidePageEvent_Step, 20);
    zoo.Play(0.1);
    EXPECT_FALSE(Find(ClickedType::NormalAnimal, 1001)) << "there is nothing to point at yet";
}

// Bubbles crowd over the animals. The guide points at a heart, and takes no coin for it.
TEST_F(ZooTaps, OfTwoBubblesTheNearerPictureIsMeant) {
    Screen::SetSize(720, 1280);
    BuyAnimal(1001);
    Listener taps({ID::PenguinSceneClicked});
    for (ClickedType type : {ClickedType::ReserveAnimal, ClickedType::NormalAnimal}) {
        Wait(ClickedType::ReserveAnimal, 1001);
        Wait(ClickedType::NormalAnimal, 1001);
        const SceneClickObject& coin = *Find(ClickedType::ReserveAnimal, 1001)->clickObj;
        // Hangs both bubbles on the same object so that they overlap on the screen.
        Find(ClickedType::NormalAnimal, 1001)->clickObj->relationGo = coin.relationGo;
        Tessel::OrthographicCamera::FingerCamera::GetInstance()->PointAtScreenCenter(
            coin.relationGo->Position());
        zoo.Play(0.05);
        const Ref<SceneObject> bubble = Find(type, 1001)->clickObj->clickGo;
        const Ui::Area area = Ui::AreaOf(bubble->GetComponentInChildren<Canvas>()->Owner());
        taps.seen.clear();
        Input::ReportDown(0, (area.low + area.high) * 0.5f);
        Scenes::Frame(0.016f);
        Input::ReportUp(0, (area.low + area.high) * 0.5f);
        zoo.Play(0.1);
        // The space after the number keeps 1 from matching 10.
        EXPECT_NE(taps.seen.find(Format("clickedType={0} ", int(type))), std::string::npos)
            << taps.seen;
    }
}

// The first little zoo lies in the middle of the view.
TEST_F(ZooTaps, AFingerThatSwipesDoesNotTap) {
    Screen::SetSize(720, 1280);
    auto* camera = Tessel::OrthographicCamera::FingerCamera::GetInstance();
    camera->PointAtScreenCenter(LittleZooPosManager::GetInstance()->GetPos(1001));
    Listener taps({ID::PenguinSceneClicked});
    const struct {
        Vector2 slide;
        bool isTap;
    } cases[] = {{{0, 0}, true}, {{8, 0}, true}, {{12, 0}, false}};
    // On this screen a slide of 8 pixels is still a tap and one of 12 is a swipe.
    for (const auto& c : cases) {
        taps.seen.clear();
        // The middle of 720 by 1280, where the camera has put little zoo 1001.
        const Vector2 place{360, 640};
        Input::ReportDown(0, place);
        Scenes::Frame(0.016f);
        Input::ReportMove(0, place + c.slide);
        Input::ReportUp(0, place + c.slide);
        Scenes::Frame(0.016f);
        zoo.Play(0.1);
        EXPECT_EQ(std::count(taps.seen.begin(), taps.seen.end(), '\n'), c.isTap ? 1 : 0)
            << c.slide.x;
    }
}
