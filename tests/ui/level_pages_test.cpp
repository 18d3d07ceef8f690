/*
 * Checks the pages for bath levels, the news of a new level and the daily bank, as the player sees
 * them. Each test gives the account its coins, level or diamonds, opens a page and reads its texts
 * back. Pages that want to show at the same moment are part of the matter: the news of a level
 * must come first, and what they hold up must still follow.
 */
#include "game/bath/zrt_helper_manager.h"
#include "game/core/bath_player_data.h"
#include "game/core/global_data_manager.h"
#include "tests/server/served_centre.h"
#include "tests/ui/finger.h"
#include "tests/ui/shot.h"
#include "ui/bath/pages.h"
#include "ui/framework/page_mgr.h"

#include <gtest/gtest.h>

using Game::ZRTHelperManager;

namespace {

TEST(LevelPage, ListsLevelsUnderWayAndPaid) {
    RegisterPages();
    // These coins are past the goals of levels 2 and 3, 25,000 and 100,000, so both are paid and
    // level 4 is under way.
    ServedCentre centre([](Server::Account& account) { account.Earn(130'000); });
    Finger::Tap("UIMain_Bath", sideButtons + "levelUp");
    ServedCentre::Play(1);
    EXPECT_TRUE(Finger::IsOpen("UILevelUpTips_Bath")) << "the news come first";
    PageMgr::ClosePage("UILevelUpTips_Bath");
    ServedCentre::Play(1);
    const char* page = "UILevelProcess_Bath";
    Shot("levels");
    std::vector<std::string> rows;
    Ref<SceneObject> content = Finger::Find(page, "Scroll View/Viewport/Content");
    for (int i = 0; i < content->ChildCount(); ++i) {
        SceneObject& row = *content->Child(i);
        auto read = [&](const char* path) {
            return row.Child(path)->GetComponent<Text>()->Content();
        };
        // The hint on what is missing is read only while its group shows, so paid rows have one
        // part less.
        rows.push_back(Format(
            "{0}, {1}, {2}{3}, {4}", read("task/icon/levelText"), read("task/jindutiaobg/Text"),
            row.Child("task/infogroup")->Active() ? read("task/infogroup/info1") + ", " : "",
            read("task/reward/bg/reward"),
            row.Child("task/reward/Button_off")->Active() ? "paid" : "under way"));
    }
    // The level under way stands at the top, before the paid ones. It lacks 500,000,000 - 130,000
    // = 499,870,000 coins, shown as 499.87M.
    EXPECT_EQ(rows, (std::vector<std::string>{
                        "Lv. 4, 130.00K/500.00M, 499.87M coins to go, 0.30 yuan, under way",
                        "Lv. 2, 25.00K/25.00K, 0.30 yuan, paid",
                        "Lv. 3, 100.00K/100.00K, 0.30 yuan, paid"}));
    Finger::Tap(page, "info_group/Button_close");
    EXPECT_FALSE(Finger::IsOpen(page));
}

// The player wants to open the settings when the news of a new level come.
TEST(LevelUpPage, ComesFirstAndDisplacesNothing) {
    RegisterPages();
    ServedCentre centre;
    Game::GlobalData::BathLevel level = Hub().bathPlayerData->bathLevel;
    // Only this copy is changed. It stands for the news that a server would send.
    level.lv = 12;
    level.triggerUpgrade = true;
    // The settings open when the answer arrives, and the news of the level are triggered before
    // that. Both fall into the next second, and the settings have to wait.
    ZRTHelperManager::GetInstance()->C2S_GetPlayerData([] { PageMgr::ShowPage("UISeting_Bath"); });
    ZRTHelperManager::TriggerBathLevelUpgrade(level);
    ServedCentre::Play(1);
    EXPECT_TRUE(Finger::IsOpen("UILevelUpTips_Bath"));
    EXPECT_FALSE(Finger::IsOpen("UISeting_Bath"));
    Shot("level_up");
    // The button leads on to a further page, and the settings may come only after that one is
    // closed as well.
    Finger::Tap("UILevelUpTips_Bath", "info_group/Button");
    ServedCentre::Play(1);
    PageMgr::ClosePage("UICashOutTips_Bath");
    ServedCentre::Play(1);
    EXPECT_TRUE(Finger::IsOpen("UISeting_Bath"));
}

TEST(BankPage, PaysWhatVideosEarnedTheDayBefore) {
    RegisterPages();
    ServedCentre centre(
        [](Server::Account& account) { account.player->adSplitDiamond.diamondTomorrow = 2500; });
    const char* page = "UIBank_Bath";
    Finger::Tap("UIMain_Bath", sideButtons + "bank");
    ServedCentre::Play(1);
    EXPECT_EQ(Finger::Read(page, "diamondreward/hongbaonum/icon/hongbaobi_num"), "2500");
    // 2500 of the 10,000 diamonds that make a yuan.
    EXPECT_EQ(Finger::Read(page, "diamondreward/hongbaonum/bg/Text"), "0.25 yuan");
    Shot("bank");
    // The first tap loses its request, so the amount must stay on offer for the second one.
    centre.Lose("TransTodayDiamond");
    Finger::Tap(page, "diamondreward/m1xButton");
    ServedCentre::Play(1);
    centre.Lose("");
    Finger::Tap(page, "diamondreward/m1xButton");
    ServedCentre::Play(1);
    // The two taps together pay 2500 once, not 5000. After that there is nothing left to take and
    // the button goes away.
    EXPECT_EQ(Hub().bathPlayerData->GetDiamond().GetInt(), 2500);
    EXPECT_EQ(Finger::Read(page, "diamondreward/hongbaonum/icon/hongbaobi_num"), "0");
    EXPECT_FALSE(Finger::Find(page, "diamondreward/m1xButton")->Active());
    ServedCentre::Play(2);
    Shot("bank_paid");
    Finger::Tap(page, "diamondreward/close");
    EXPECT_FALSE(Finger::IsOpen(page));
}

}
