/*
 * Buys levels, stages, little zoos and animals through their pages and checks that prices,
 * promised gains and the save agree. The fixture brings coins and hearts to an exact balance,
 * scrolls a list to a row and finds a part of it. Some tests write straight into the save to reach
 * a late state quickly, then open or search the page to see how it draws that state. Others tap,
 * let a few frames pass and compare the income or the save with what the page had promised.
 */
#include "framework/miner_big_int.h"
#include "game/zoo/income_module.h"
#include "game/zoo/player_data_module.h"
#include "game/zoo/zoo_income.h"
#include "platform/input.h"
#include "platform/ui/controls.h"
#include "tables/zoo/buildup.h"
#include "tests/ui/zoo_fixture.h"
#include "ui/framework/scroll_grid_vertical.h"

#include <utility>

using Game::PlayerDataModule;
using ID = Game::MessageCenter::GameMessageDefine;

namespace {

constexpr char build[] = "UINewIdleBuildPage", animals[] = "UINewIdleAnimalBuyPage";
// A number and a part follow: 1 shows the income, 2 sells levels and 3 sells stages.
const std::string parameter = "UIBuild_LvUp/ParameterGroup/Parameter/Parameter_";
const std::string openButton = "LockInfogroup/UIBuild_LvUp/ParameterGroup/OpenButton";

// Pages that sell levels, little zoos and animals.
class ZooShopTest : public PlayedZoo {
protected:
    // Gives the difference, which is negative when the player has more than that, so the balance
    // ends at exactly this sum.
    void SetCoins(const BigInt& coins) { GiveCoins(coins - zoo->Coins()); }
    void SetHearts(const BigInt& hearts) {
        Game::MessageCenter::SetValueOfPlayerData::Send(ID::AddHeartOfPlayerData, 0,
                                                        hearts - zoo->Hearts(), 0);
        zoo->Play(0.05);
    }
    void Open(const char* button) {
        Finger::Tap("UINewIdleUIMainPage", std::string("SetMainShow/UpButtonGroup/") + button);
        zoo->Play(0.1);
    }
    // A part of a row, which the list shows first.
    Ref<SceneObject> Find(const char* page, const std::string& list, int row,
                          const std::string& part) {
        Ref<SceneObject> grid = Finger::Find(page, list);
        // The row is scrolled into view before the search, and its cell is recognised by index,
        // not by its place among the children.
        grid->GetComponent<ScrollGridVertical>()->CenterToSelected(row);
        zoo->Play(0.2);
        for (Ref<ScrollGridCell> cell : grid->GetComponentsInChildren<ScrollGridCell>())
            if (cell->index == row) return cell->Owner().Child(part);
        return nullptr;
    }
    // A hidden button counts as one that cannot be pressed, even if it is interactable.
    bool CanPress(const char* page, const std::string& list, int row, const std::string& part) {
        Ref<SceneObject> button = Find(page, list, row, part);
        return button->ActiveInScene() && button->GetComponent<Button>()->interactable;
    }
    // A reference into the save for little zoo 1001, which is row 0 of the lists. Writing to it
    // changes the game without any message.
    Game::PenguinLittleZooModuleData& First() { return zoo->Save().penguinLittleZooModuleDatas[0]; }
};

TEST_F(ZooShopTest, SellsWhatThePlayerCanPay) {
    const BigInt level = PlayerDataModule::GetUpgradeLittleZooLevelCoin(First());
    const BigInt stage = PlayerDataModule::GetUpgradeLittleZooStageCoin(First());
    const BigInt animal = PlayerDataModule::GetBuyNormalAnimalCoin();
    Open("BuildUpButton");
    // One coin and one heart short, then the exact price: for levels and stages the exact price is
    // enough.
    for (int missing : {1, 0}) {
        SetCoins(level - missing);
        SetHearts(stage - missing);
        EXPECT_EQ(CanPress(build, "UIPage", 0, parameter + "2/Button"), missing == 0);
        EXPECT_EQ(CanPress(build, "UIPage", 0, parameter + "3/Button"), missing == 0);
    }
    // A 1 with 100 zeros, so the price cannot be what holds a button back.
    SetCoins(BigInt("1" + std::string(100, '0')));
    EXPECT_TRUE(CanPress(build, "UIPage", 4, openButton));
    EXPECT_FALSE(CanPress(build, "UIPage", 5, openButton)) << "its ground is not there yet";
    auto read = [&](int row, const std::string& part) {
        return Find(build, "UIPage", row, part)->GetComponent<Text>()->Content();
    };
    EXPECT_EQ(read(5, "LockInfogroup/UIBuild_LvUp/ParameterGroup/Text_First"),
              "Open Wolf Woods first");
    const auto& row = Config::buildupConfig::getInstace().Row(First().littleZooID);
    // Puts the little zoo at its last level and stage and keeps the real state, which is restored
    // before the page is closed.
    const auto before = std::exchange(First(), {0, First().littleZooID, row.lvmax, row.stagelvmax});
    for (const char* number : {"2", "3"}) {
        EXPECT_EQ(read(0, parameter + number + "/Button/NeedGoldNum"), "MAX");
        EXPECT_FALSE(CanPress(build, "UIPage", 0, parameter + number + "/Button"));
        // Text_3 promises the gain of the next purchase, and at the last level there is none.
        EXPECT_FALSE(Find(build, "UIPage", 0, parameter + number + "/Text_3")->Active());
    }
    First() = before;
    Finger::Tap(build, "CloseButton");
    zoo->Play(0.1);

    Open("AnimalBuyButton");
    const std::string list = "UIPage/AnimalBuygroup", buy = "OpenGroup/BuyButton";
    // Unlike levels and stages, the exact price does not suffice here; one coin more does.
    for (int more : {0, 1}) {
        SetCoins(animal + more);
        EXPECT_EQ(CanPress(animals, list, 0, buy), more == 1) << "animals leave a coin";
    }
    EXPECT_FALSE(CanPress(animals, list, 1, buy)) << "it is not open";
    // With 12 animals the little zoo is full. The coins are plentiful, so only the number can
    // forbid the purchase.
    First().numNormalAnimal = 12;
    SetCoins(BigInt("1" + std::string(100, '0')));
    EXPECT_FALSE(CanPress(animals, list, 0, buy));
    EXPECT_EQ(Find(animals, list, 0, buy + "/Text")->GetComponent<Text>()->Content(), "MAX");
}

TEST_F(ZooShopTest, AHeldButtonBuysEverFaster) {
    SetCoins(1'000'000'000);
    Open("BuildUpButton");
    const Ui::Area button = Ui::AreaOf(*Find(build, "UIPage", 0, parameter + "2/Button"));
    Finger::Press((button.low + button.high) * 0.5f);
    // Holding for 0.45 seconds buys nothing yet. The second after that buys about seven levels, so
    // 7, 8 or 9 is accepted as the level reached.
    zoo->Play(0.45);
    EXPECT_EQ(First().level, 1);
    zoo->Play(1);
    const int atLast = First().level;
    EXPECT_NEAR(atLast, 1 + 7, 1) << "as on the main page";
    Finger::Lift();
    // Once the finger is lifted, no further level may follow.
    zoo->Play(0.3);
    EXPECT_EQ(First().level, atLast);
}

// Its hand must stay in sight.
TEST_F(ZooShopTest, ListsStandStillWhileTheGuideLeads) {
    for (const bool isGuided : {true, false}) {
        // Set before the page opens. The same drag by 100 must move the list only when no guide is
        // running.
        zoo->Save().isNewGuide = isGuided;
        PageMgr::ShowPage(build, 1001);
        zoo->Play(0.3);
        const Ref<ScrollView> list = Finger::Find(build, "UIPage")->GetComponent<ScrollView>();
        Finger::Press({360, 300});
        Input::ReportMove(0, {360, 400});
        zoo->Play(0.1);
        EXPECT_EQ(list->Offset().y > 0, !isGuided);
        Finger::Lift();
        PageMgr::ClosePage(build);
    }
}

TEST_F(ZooShopTest, ANewLittleZooEarnsWhatItsPagePromises) {
    constexpr char page[] = "UIBuildOpenPage";
    SetCoins(100'000);
    auto income = [] { return Hub().zooIncomeData->perMinsLittleZooIncome.GetRefreshCoin(); };
    const BigInt before = income().coinBigInt;
    PageMgr::ShowPage(page, 1002);
    // Read before the tap, which closes the page.
    const std::string promised = Finger::Read(page, "UpButtonGroup/GameObject/RewardText");
    Finger::Tap(page, "UpButtonGroup/AdvertPalyButton");
    zoo->Play(0.1);
    // The total income is compared before and after, so the difference is what the new little zoo
    // adds, to be shown in the same format as on the page.
    const BigInt more = income().coinBigInt - before;
    EXPECT_GT(more, 0);
    EXPECT_EQ(promised, Tessel::MinerBigInt::ToDisplay(more) + "/min");
}

TEST_F(ZooShopTest, TheMainButtonsStayAwayUntilANewLittleZooWasSeen) {
    constexpr char page[] = "UIBuildOpenPage";
    SetCoins(100'000);
    PageMgr::ShowPage(page, 1002);
    zoo->Play(0.1);
    const Ui::Area button = Ui::AreaOf(*Finger::Find(page, "UpButtonGroup/AdvertPalyButton"));
    Finger::Press((button.low + button.high) * 0.5f);
    Finger::Lift();
    // Checks before each of ten single frames, because the main buttons must not flash up even for
    // one frame between the closing page and the one that follows it.
    for (int frames = 0; frames < 10; ++frames) {
        EXPECT_FALSE(Finger::Find("UINewIdleUIMainPage", "SetMainShow")->ActiveInScene());
        Scenes::Frame(0.016f);
    }
    EXPECT_FALSE(Finger::IsOpen(page));
    EXPECT_TRUE(Finger::IsOpen("UIBuildShowPage"));
}

TEST_F(ZooShopTest, ALevelEarnsWhatItsRowPromises) {
    SetCoins(100'000);
    First().level = 20;
    Open("BuildUpButton");
    auto read = [&](const char* part) {
        return Find(build, "UIPage", 0, parameter + part)->GetComponent<Text>()->Content();
    };
    // The promised gain has to come true: 406 + 41 = 447.
    EXPECT_EQ(read("1/Text_2"), "🪙 406 / 3 s");
    EXPECT_EQ(read("2/Text_3"), "+41");
    Finger::Tap(Find(build, "UIPage", 0, parameter + "2/Button"));
    EXPECT_EQ(read("1/Text_2"), "🪙 447 / 3 s");
}

TEST_F(ZooShopTest, AStageEarnsWhatItsRowPromises) {
    auto income = [&] { return Game::InComeModule::CalcPerTimeLittleZooIncomeCoin(First(), 0); };
    for (int stage : {1, 2, 4}) {
        First().stage = stage;
        Open("BuildUpButton");
        const Ref<SceneObject> promised = Find(build, "UIPage", 0, parameter + "3/Text_3");
        const std::string text = promised->GetComponent<Text>()->Content();
        Finger::Tap(build, "CloseButton");
        zoo->Play(0.1);
        const BigInt before = income();
        // Raises the stage in the save without paying, to compare the incomes of both stages.
        ++First().stage;
        // The percentage is rounded down by whole-number division. With 300 before and 400 after,
        // 40000 / 300 is 133, so the page has to say +33%.
        EXPECT_EQ(text, Format("+{0}%", BigInt(income() * 100 / before - 100).get_str())) << stage;
    }
}

TEST_F(ZooShopTest, TheTappedLittleZooIsInView) {
    // Row 3 comes first, then row 0, so the second opening must not keep the place of the first.
    for (int littleZooID : {1004, 1001}) {
        PageMgr::ShowPage(build, littleZooID);
        zoo->Play(0.3);
        const Ref<SceneObject> list = Finger::Find(build, "UIPage");
        const Ui::Area view = Ui::AreaOf(*list);
        for (Ref<ScrollGridCell> cell : list->GetComponentsInChildren<ScrollGridCell>())
            if (cell->index == littleZooID - 1001) {
                const Ui::Area area = Ui::AreaOf(cell->Owner());
                EXPECT_GE(area.low.y, view.low.y) << littleZooID;
                // Leaves room for rounding in the layout.
                EXPECT_LE(area.high.y, view.high.y + 0.01f) << littleZooID;
                // Closed only when the cell was found. If no cell has the index, the page stays
                // open and the check after the loop fails.
                Finger::Tap(build, "CloseButton");
            }
        EXPECT_FALSE(Finger::IsOpen(build)) << littleZooID;
    }
}

TEST_F(ZooShopTest, ShowsWhatWasBought) {
    SetCoins(100'000);
    Open("BuildUpButton");
    Finger::Tap(Find(build, "UIPage", 0, parameter + "2/Button"));
    EXPECT_EQ(First().level, 2);
    EXPECT_EQ(
        Find(build, "UIPage", 0, parameter + "2/Level/LvText")->GetComponent<Text>()->Content(),
        "2");
    Finger::Tap(Find(build, "UIPage", 0, parameter + "3/Button"));
    zoo->Play(0.1);
    EXPECT_EQ(First().stage, 1);
    // Buying a stage closes the page, unlike buying a level, so it is opened again for the next
    // purchase.
    EXPECT_FALSE(Finger::IsOpen(build)) << "the player looks at the new fence";

    Open("BuildUpButton");
    Finger::Tap(Find(build, "UIPage", 1, openButton));
    zoo->Play(0.1);
    EXPECT_EQ(Finger::Read("UIBuildShowPage", "UIBg/UIShowGroup/TitleText"), "Wolf Woods");
    Finger::Tap("UIBuildShowPage", "UIBg/UIShowGroup/OkButton");
    zoo->Play(0.1);

    // The second round shows that the first left nothing behind: again exactly one model stands
    // before the camera, and after closing, that camera is gone and the main one is back in
    // charge.
    for (int bought : {1, 2}) {
        Open("AnimalBuyButton");
        Finger::Tap(Find(animals, "UIPage/AnimalBuygroup", 0, "OpenGroup/BuyButton"));
        zoo->Play(0.1);
        EXPECT_EQ(First().numNormalAnimal, bought);
        EXPECT_EQ(SceneObject::Find("Camera/AnimalShowCamera/Plane")->ChildCount(), 1);
        Finger::Tap("UIReceivePage", "ReceiveBg/CloseButton");
        zoo->Play(0.1);
        EXPECT_FALSE(SceneObject::Find("Camera/AnimalShowCamera"));
        EXPECT_EQ(Camera::Main()->Owner().Name(), "main_camera");
    }
}

}
