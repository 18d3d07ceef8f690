/*
 * Plays one long session, from the reward for the night to the cash-out, and compares coins and
 * diamonds with the server after each step. It runs three times, with a server that is prompt,
 * late or fails first. Open brings up a page and Take presses a button there, waits and calls
 * Agree, so a difference shows at the button that caused it.
 */
#include "game/core/bath_player_data.h"
#include "game/core/global_data_manager.h"
#include "net/server_messages.h"
#include "platform/clock.h"
#include "tests/server/served_centre.h"
#include "tests/ui/finger.h"
#include "ui/bath/pages.h"
#include "ui/framework/page_mgr.h"

#include <gtest/gtest.h>

namespace {

// Somebody who comes back after a night and takes all there is to take, with a server that answers
// at once, late, or only at the second try.
class RewardDay : public testing::TestWithParam<const char*> {
protected:
    // Runs while the centre is being built, which is before the body of the constructor. That is
    // why the pages are registered in here.
    static void Furnish(Server::Account& account) {
        RegisterPages();
        auto& player = *account.player;
        player.AddBathStageData(1);
        player.sceneID = 1;
        player.SetDefaultStage();
        auto& stage = player.GetBathStageData();
        stage.GetService(1003)->inComeLv = 100;
        stage.GetService(1003)->numServiceLv = 2;
        stage.AddService(1004);
        stage.bathHouse->cdLv = 8;
        stage.bathHouse->numServiceLv = 4;
        player.SetCoin(BigInt("10000000000000000"));
        player.SetDiamond(2000);
        // Last seen eight hours before the start, which is what brings up the page for offline
        // rewards.
        account.seen = ServedCentre::start - 8 * 3600 * Clock::TicksPerSecond;
    }

    RewardDay() : centre(Furnish) {
        // The delay begins only when the centre is up, so the start itself is not slowed down.
        if (isLate) centre.Lose("", 1.5f);
        Wait(2);
    }

    // News of levels are read and closed.
    static void Wait(float seconds) {
        ServedCentre::Play(seconds, 0.1f);
        // A loop, because another page of this kind may come up after the first is closed.
        while (Finger::IsOpen("UILevelUpTips_Bath")) {
            PageMgr::ClosePage("UILevelUpTips_Bath");
            ServedCentre::Play(2, 0.1f);
        }
    }

    void Open(const std::string& button, const char* page) {
        // The page may still be open from the step before, and then no tap is needed. If it does
        // not open, ASSERT leaves only this function and the test goes on.
        if (!Finger::IsOpen(page)) Finger::Tap("UIMain_Bath", button);
        Wait(isLate ? 6 : 1);
        ASSERT_TRUE(Finger::IsOpen(page));
    }

    // Presses a button that asks the server, and waits for what it brings.
    void Take(const char* page, const std::string& button, const char* operation, float seconds) {
        SCOPED_TRACE(std::string(page) + ": " + button);
        // In the failing run the first press loses its request: no diamonds may come and the page
        // that waits for the advert must not stay. Then the server answers again and the same
        // button is pressed once more. A null operation means a button without a request to lose.
        if (fails && operation) {
            const int diamonds = centre.ServerDiamonds();
            centre.Lose(operation);
            Finger::Tap(page, button);
            Wait(4);
            EXPECT_EQ(Diamonds(), diamonds) << "nothing came";
            EXPECT_FALSE(Finger::IsOpen("UIWaitAd_Bath"));
            centre.Lose("");
        }
        Finger::Tap(page, button);
        Wait(seconds + (isLate ? 6 : 0));
        Agree();
    }

    void Agree() const {
        EXPECT_EQ(ServedCentre::Coins(), centre.ServerCoins());
        EXPECT_EQ(Diamonds(), centre.ServerDiamonds());
    }

    static int Diamonds() { return Hub().bathPlayerData->GetDiamond().GetInt(); }

    // These two stand before centre because members are built in this order, and the constructor
    // reads isLate right after it.
    const bool isLate = std::string(GetParam()) == "late";
    const bool fails = std::string(GetParam()) == "second try";
    ServedCentre centre;
};

TEST_P(RewardDay, EveryAmountAgreesWithTheServer) {
    ASSERT_TRUE(Finger::IsOpen("UIoffline_Bath"));
    Take("UIoffline_Bath", "info_group/2xButton", "OfflineRewardEx", 4);

    // Odd tasks take the plain reward and even ones the doubled one with an advert. The check of
    // taskId shows that each reward has led on to the next task.
    for (int task = 1; task <= 10; ++task) {
        SCOPED_TRACE(task);
        EXPECT_EQ(Hub().bathPlayerData->taskData.taskId, task);
        Open(sideButtons + "TaskButton", "UItask_Bath");
        if (task % 2)
            Take("UItask_Bath", "info_group/Button_get", "TaskReward", 2);
        else
            Take("UItask_Bath", "info_group/2xButton", "ADStart", 5);
    }

    Open(sideButtons + "SpinButton", "UILuckyWheelPanel_Bath");
    // The request lost here is the one at the end of the advert, whereas the tasks above lose the
    // one at its start.
    for (int turn = 1; turn <= 6; ++turn) Take("UILuckyWheelPanel_Bath", "ADBtn", "ADFinishEx", 36);
    PageMgr::ClosePage("UILuckyWheelPanel_Bath");

    Open(sideButtons + "chestButton", "UIChest_Bath");
    const char* chest = "UIChest_Bath";
    Take(chest, "diamondreward/m1xButton", "DecorateShow", 3);
    Take(chest, "chestopen/Button_re", "ADStart", 6);
    Take(chest, "chestopen/Button", nullptr, 1);
    Take(chest, "diamondreward/d1xButton", "DecorateShow", 3);
    Take(chest, "chestopen/Button", nullptr, 1);
    Take(chest, "diamondreward/m10xButton", "DecorateShow", 1);
    Take(chest, "chestopen/Button", nullptr, 1);
    Take(chest, "chestfinish/Button_re", "ADFinishEx", 20);
    Take(chest, "chestfinish/okButton", "Decorate", 1);
    PageMgr::ClosePage(chest);

    Open("MoneyGroup/DiamondNumber/TXButton", "UICashOut_Bath");
    Take("UICashOut_Bath", "cashout/tixian/bg/Button", "CashOut", 1);
    EXPECT_TRUE(Finger::IsOpen("UICashOut_Feedback_Bath"));
}

// "prompt" sets neither flag. The other two are compared letter by letter in the class, so a
// changed name would silently turn into a prompt run.
INSTANTIATE_TEST_SUITE_P(Server, RewardDay, testing::Values("prompt", "late", "second try"));

}
