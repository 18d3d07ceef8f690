/*
 * Plays the task card as a player would: Finger taps and reads the pages, while a ServedCentre
 * runs the game against a server account. The reward tests prepare that account, open the card,
 * and lose a request or an answer on the way to see what gets paid. The last test writes tasks
 * straight into the save and follows the card's button to the page where the work goes on. Pages
 * are registered before the centre is made.
 */
#include "framework/math_f.h"
#include "game/core/game_message_define.h"
#include "game/core/global_data_manager.h"
#include "platform/camera.h"
#include "tests/server/served_centre.h"
#include "tests/ui/finger.h"
#include "tests/ui/shot.h"
#include "ui/bath/pages.h"
#include "ui/framework/page_mgr.h"

#include <gtest/gtest.h>

namespace {

constexpr char taskPage[] = "UItask_Bath";
const std::string group = "info_group/";

void OpenTask() {
    Finger::Tap("UIMain_Bath", "SetMainShow/UpButtonGroup/TaskButton");
    ServedCentre::Play(0.5f);
}

// Joins title, progress and reward into one line, such as "Pool Lv. 5: 1/5 for 5.00K", so that one
// comparison covers the whole card. The card has to be open.
std::string Task() {
    return Format("{0}: {1} for {2}", Finger::Read(taskPage, group + "tasktitle"),
                  Finger::Read(taskPage, group + "jindutiaobg/profitnumber"),
                  Finger::Read(taskPage, group + "content_reward/Text"));
}

TEST(TaskPage, PaysForAFinishedTask) {
    RegisterPages();
    ServedCentre centre([](Server::Account& account) {
        account.player->GetBathStageData().GetService(1003)->inComeLv = 50;
        // Finishes the second task in advance: its card will open as 5/5, while the next test
        // leaves this out and sees 1/5.
        account.player->GetBathStageData().bathHouse->cdLv = 5;
        account.player->SetCoin(1000);
    });
    OpenTask();
    EXPECT_EQ(Task(), "Shower Room Prices Lv. 15: 15/15 for 3.00K");
    EXPECT_EQ(Finger::Find(taskPage, group + "jindutiaobg/bar")->GetComponent<Image>()->fillAmount,
              1)
        << "level 50 is no more than full";
    EXPECT_FALSE(Finger::CanPress(taskPage, group + "Button_go"));
    Shot("task_done");

    // While this request gets lost nothing may be paid, and the button has to come back for
    // another try.
    centre.Lose("TaskReward");
    Finger::Tap(taskPage, group + "Button_get");
    EXPECT_FALSE(Finger::CanPress(taskPage, group + "Button_get")) << "until the answer";
    ServedCentre::Play(1);
    EXPECT_TRUE(Finger::CanPress(taskPage, group + "Button_get")) << "it can be tried again";
    centre.Lose("");
    Finger::Tap(taskPage, group + "Button_get");
    ServedCentre::Play(1);
    EXPECT_FALSE(Finger::IsOpen(taskPage));
    Shot("task_paid");
    ServedCentre::Refresh();
    // 1000 coins to start with and 3.00K for the task. Had the lost request paid as well, it would
    // be 7000.
    EXPECT_EQ(ServedCentre::Coins(), "4000");
    EXPECT_EQ(centre.ServerCoins(), "4000");

    OpenTask();
    EXPECT_EQ(Task(), "Pool Lv. 5: 5/5 for 5.00K");
    centre.Lose("ADStart");
    Finger::Tap(taskPage, group + "2xButton");
    EXPECT_FALSE(Finger::CanPress(taskPage, group + "2xButton"));
    ServedCentre::Play(1);
    EXPECT_TRUE(Finger::CanPress(taskPage, group + "2xButton")) << "it can be tried again";
    centre.Lose("");
    Finger::Tap(taskPage, group + "2xButton");
    ServedCentre::Play(4);
    EXPECT_FALSE(Finger::IsOpen(taskPage));
    ServedCentre::Refresh();
    // 4000 and twice 5.00K; the lost ADStart has added nothing.
    EXPECT_EQ(ServedCentre::Coins(), "14000");
    EXPECT_EQ(centre.ServerCoins(), "14000");
}

TEST(TaskPage, GoesOnWhenOnlyTheAnswerGetsLost) {
    RegisterPages();
    ServedCentre centre([](Server::Account& account) {
        account.player->GetBathStageData().GetService(1003)->inComeLv = 50;
        account.player->SetCoin(1000);
    });
    OpenTask();
    // Unlike Lose, this lets the request reach the server and drops the reply. The card must still
    // move on to the next task without a second tap, with 1000 + 3000 coins.
    centre.LoseAnswer("TaskReward");
    Finger::Tap(taskPage, group + "Button_get");
    ServedCentre::Play(1);
    EXPECT_EQ(Task(), "Pool Lv. 5: 1/5 for 5.00K");
    EXPECT_EQ(ServedCentre::Coins(), "4000");
}

TEST(TaskPage, TheLastTaskLeavesNoCardBehind) {
    RegisterPages();
    ServedCentre centre([](Server::Account& account) {
        account.player->AddBathStageData(6);
        account.player->sceneID = 6;
        account.player->SetDefaultStage();
        account.player->GetBathStageData().AddService(1014);
        account.player->GetBathStageData().GetService(1014)->inComeLv = 5000;
        // The last task: its reward moves taskId on to 66, and the main page then hides its
        // button.
        account.player->taskData.taskId = 65;
    });
    OpenTask();
    Finger::Tap(taskPage, group + "Button_get");
    ServedCentre::Play(1);
    EXPECT_FALSE(Finger::IsOpen(taskPage));
    EXPECT_FALSE(Finger::Find("UIMain_Bath", "SetMainShow/UpButtonGroup/TaskButton")->Active());
    ServedCentre::Refresh();
    ServedCentre::Ask(Game::MessageCenter::GameMessageDefine::UpgradeServiceIncomeFeeLv, 1003);
    EXPECT_EQ(Hub().bathPlayerData->taskData.taskId, 66) << "and the game plays on";
}

// The ground in the middle of the screen.
Vector3 SeenPlace() {
    const Ray ray = Camera::Main()->ScreenRay({360, 640});
    return Tessel::Math_F::GetIntersectWithLineAndGround(ray.origin, ray.direction);
}

TEST(TaskPage, LeadsToWhereATaskGoesOn) {
    struct Case {
        int taskID;
        const char* page;  // none: the button cannot be pressed
    };
    const Case cases[] = {{1, "UIServiceUpgrade_Bath"},   {2, "UIBathGateUpgrade_Bath"},
                          {6, "UIBathHouseUpgrade_Bath"}, {10, "UICreateService_Bath"},
                          {11, "UICheckOut_Bath"},        {12, nullptr},
                          {40, "UICreateScene_Bath"},     {42, "UIOverview_Bath"}};
    RegisterPages();
    ServedCentre centre;
    for (const Case& test : cases) {
        SCOPED_TRACE(test.taskID);
        Game::GlobalData::BathPlayerData& save =
            *Game::GlobalData::GlobalDataManager::GetInstance()->bathPlayerData;
        // Set before the page is shown, since ShowPage without data leaves a page that is already
        // open as it is.
        save.taskData = {test.taskID, 0};
        PageMgr::ShowPage(taskPage);
        // Taken before the tap, because the button may move the camera to the place of the task.
        const Vector3 before = SeenPlace();
        Shot("task");
        EXPECT_EQ(Finger::CanPress(taskPage, group + "Button_go"), test.page != nullptr);
        if (test.page) {
            Finger::Tap(taskPage, group + "Button_go");
            ServedCentre::Play(4);
            EXPECT_TRUE(Finger::IsOpen(test.page));
            Finger::Tap(test.page, "Button_close");
            ServedCentre::Play(2);
            EXPECT_LT((SeenPlace() - before).Length(), 0.1f) << "the view comes back";
        }
        // Task 12 has no page to lead to, so its card is still open here. Closing it lets the next
        // ShowPage start afresh; closing a closed page does nothing.
        PageMgr::ClosePage(taskPage);
    }
}

}
