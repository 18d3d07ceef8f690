/*
 * Checks the main page of the zoo by tapping it, holding its button and sending it messages, then
 * reading back its texts, its visible parts and the saved level. The tests share the fixture's
 * running zoo, whose time moves only when Play is called; most checks therefore follow a short
 * Play in which the page takes up the change.
 */
#include "framework/sound_manager.h"
#include "platform/input.h"
#include "platform/ui/controls.h"
#include "tests/ui/zoo_fixture.h"

#include <utility>

using ID = Game::MessageCenter::GameMessageDefine;

namespace {

constexpr char zooMainPage[] = "UINewIdleUIMainPage";
const std::string offer = "SetMainShow/LowerButtonGroup/LvUpGroup/";

// Counts the sounds that are played.
class Ears : public Tessel::MiniGame::SoundManager {
public:
    void PlaySound(const std::string&) override { ++heard; }
    int heard = 0;
};

class ZooMainPageTest : public PlayedZoo {
protected:
    std::string Read(const std::string& path) { return Finger::Read(zooMainPage, path); }
    bool IsShown(const std::string& path) {
        return Finger::Find(zooMainPage, path)->ActiveInScene();
    }
    int Level() { return zoo->Save().penguinLittleZooModuleDatas[0].level; }
};

TEST_F(ZooMainPageTest, SellsTheNextLevel) {
    const std::string button = offer + "LvUpButton";
    EXPECT_EQ(Read(offer + "Text_1"), "White Tiger");
    EXPECT_EQ(Read(offer + "LvText"), "1");
    const BigInt coins = zoo->Coins();
    Finger::Tap(zooMainPage, button);
    EXPECT_EQ(Level(), 2);
    EXPECT_EQ(Read(offer + "LvText"), "2");
    EXPECT_LT(zoo->Coins(), coins);
    EXPECT_EQ(Read("MoneyGroup/MoneyNumber/GoldText"),
              zoo->Save().playerCoin.GetCoinByScene(0)->coinShow);

    GiveCoins(1'000'000);
    // No time passes between these taps, so a page that took one tap per frame would stop short of
    // level 5.
    for (int i = 0; i < 3; ++i) Finger::Tap(zooMainPage, button);
    EXPECT_EQ(Level(), 5) << "each of some quick taps counts";
    zoo->Play(0.5);
    const Ui::Area area = Ui::AreaOf(*Finger::Find(zooMainPage, button));
    Finger::Press((area.low + area.high) * 0.5f);
    zoo->Play(0.45);
    EXPECT_EQ(Level(), 5) << "a hold begins after half a second";
    zoo->Play(1);
    const int atLast = Level();
    // The finger has been down for 1.45 seconds. The first half second buys nothing, and the other
    // 0.95 bring about seven levels, so 11 to 13 pass.
    EXPECT_NEAR(atLast, 5 + 7, 1) << "ever faster, from five a second on";
    Finger::Lift();
    zoo->Play(1);
    EXPECT_EQ(Level(), atLast);

    // Taking away exactly what is there leaves zero coins, and the button has to go grey and lose
    // its red point.
    GiveCoins(-zoo->Coins());
    EXPECT_FALSE(Finger::CanPress(zooMainPage, button));
    EXPECT_FALSE(IsShown(button + "/TipsRed"));
}

TEST_F(ZooMainPageTest, OnlyALevelThatIsBoughtSounds) {
    const std::string button = offer + "LvUpButton";
    const Ref<Ears> ears = SceneObject::Create("Ears")->AddComponent<Ears>();
    // Answers the sounds of one hold and sets the count back to zero, so each call stands alone.
    // The 0.3 seconds after lifting let a late sound still count for this hold.
    auto hold = [&](double seconds) {
        const Ui::Area area = Ui::AreaOf(*Finger::Find(zooMainPage, button));
        Finger::Press((area.low + area.high) * 0.5f);
        zoo->Play(seconds);
        Finger::Lift();
        zoo->Play(0.3);
        return std::exchange(ears->heard, 0);
    };
    EXPECT_EQ(hold(0.05), 1);
    // A one with thirty zeros, so that the coins do not run out while the levels get dearer.
    GiveCoins(BigInt("1" + std::string(30, '0')));
    // 22 to 28 sounds pass for four seconds of holding.
    EXPECT_NEAR(hold(4), 5 + 20, 3) << "ten a second, though it buys faster";
    GiveCoins(-zoo->Coins());
    EXPECT_EQ(hold(1), 0) << "it is grey";
}

TEST_F(ZooMainPageTest, ItsButtonsGoWhileAnotherPageIsOpen) {
    Tessel::MessageString::Send(ID::UIMessage_ActiveButHidePart, zooMainPage);
    zoo->Play(0.05);
    EXPECT_FALSE(IsShown("SetMainShow"));
    EXPECT_TRUE(IsShown("MoneyGroup"));
    // Set before the part is shown again, since showing it is when the page decides what a new
    // player sees.
    zoo->Save().isNewGuide = true;
    Tessel::MessageString::Send(ID::UIMessage_ActiveButShowPart, zooMainPage);
    zoo->Play(0.05);
    EXPECT_TRUE(IsShown("SetMainShow"));
    EXPECT_FALSE(IsShown("SetMainShow/OwnButtonGroup")) << "new players have enough to look at";
}

TEST_F(ZooMainPageTest, ShowsWhatCanBeBought) {
    const std::pair<int, const char*> points[] = {
        {ID::ShowPenguinAnimalRedPoint, "AnimalBuyButton"},
        {ID::ShowPenguinBuildRedPoint, "BuildUpButton"},
        {ID::ShowPenguinGeniusRedPoin, "StudyButton"}};
    for (const auto& [messageID, button] : points)
        for (bool isShown : {true, false}) {
            Tessel::MessageString::Send(messageID, isShown ? "True" : "False");
            zoo->Play(0.05);
            EXPECT_EQ(IsShown(Format("SetMainShow/UpButtonGroup/{0}/TipsRed", button)), isShown);
        }
}

TEST_F(ZooMainPageTest, TheBackKeyAsksWhetherToLeave) {
    auto back = [&] {
        Input::ReportKey(Key::Escape);
        zoo->Play(0.05);
    };
    back();
    EXPECT_TRUE(Finger::IsOpen("UIQuitGamePage"));
    // The second press has to close the question instead of asking it again.
    back();
    EXPECT_FALSE(Finger::IsOpen("UIQuitGamePage"));
    EXPECT_TRUE(Finger::IsOpen(zooMainPage));
    // During the guide the same key must not offer to leave.
    zoo->Save().isNewGuide = true;
    back();
    EXPECT_FALSE(Finger::IsOpen("UIQuitGamePage"));
}

}
