/*
 * Buys counters and their levels on the check-out page and watches what it shows. The page is
 * opened by a tap on the building itself. Row collects the texts of one counter, and the first
 * test compares them before a purchase and after its answer. Between tap and answer the button has
 * to stay blocked, which the first test checks at once and the second over a long wait with
 * redraws.
 */
#include "framework/message_manager.h"
#include "game/core/game_message_define.h"
#include "game/core/game_types.h"
#include "platform/http.h"
#include "platform/ui/controls.h"
#include "tests/server/served_centre.h"
#include "tests/ui/finger.h"
#include "tests/ui/shot.h"
#include "ui/bath/pages.h"
#include "ui/framework/page_mgr.h"

#include <gtest/gtest.h>

namespace {

constexpr char checkOutPage[] = "UICheckOut_Bath";
const std::string rows = "Scroll View/Viewport/Content/";

// The index counts from 0 in the paths, the number on the page from 1: Row(0) reads casher_0 and
// begins with "1: level 1".
std::string Row(int idx) {
    const std::string row = Format("{0}casher_{1}/", rows, idx);
    return Format("{0}: level {1}, {2}, {3}", Finger::Read(checkOutPage, row + "numberbg/number"),
                  Finger::Read(checkOutPage, row + "lvbg/lv"),
                  Finger::Read(checkOutPage, row + "nowefficiency/number"),
                  Finger::Read(checkOutPage, Format("{0}Button_{1}/content/Text", row, idx)));
}

TEST(CheckOutPage, SellsCountersAndLevels) {
    ServedCentre centre([](Server::Account& account) {
        account.player->GetBathStageData().AddService(1004);
        // 10000 for the second counter and 500 for its level 2 leave 500, less than the 800 that
        // the level after it costs.
        account.player->SetCoin(11'000);
    });
    RegisterPages();
    Finger::TapBuilding(Game::CheckOutCounter);
    ServedCentre::Play(1);
    EXPECT_EQ(Row(0), "1: level 1, 5.00/min, 500");
    EXPECT_EQ(Finger::Read(checkOutPage, "info_group/casher/number"), "1/4");
    EXPECT_EQ(Finger::Read(checkOutPage, "info_group/jindutiaobg/content/Text"), "5.00 guests/min");
    EXPECT_EQ(Finger::Read(checkOutPage, rows + "casheradd/Button/content/Text"), "10.00K");
    EXPECT_FALSE(Finger::Find(checkOutPage, rows + "casher_1")->Active());

    Finger::Tap(checkOutPage, rows + "casheradd/Button");
    EXPECT_FALSE(Finger::CanPress(checkOutPage, rows + "casheradd/Button")) << "until the answer";
    ServedCentre::Play(1);
    EXPECT_EQ(Row(1), "2: level 1, 5.00/min, 500");
    EXPECT_EQ(Finger::Read(checkOutPage, "info_group/casher/number"), "2/4");
    EXPECT_FALSE(Finger::CanPress(checkOutPage, rows + "casheradd/Button"))
        << "the next one costs more";

    Finger::Tap(checkOutPage, rows + "casher_1/Button_1");
    ServedCentre::Play(1);
    EXPECT_EQ(Row(1), "2: level 2, 5.10/min, 800");
    EXPECT_FALSE(Finger::CanPress(checkOutPage, rows + "casher_1/Button_1"))
        << "500 coins are left";

    Shot("counters");

    Finger::Tap(checkOutPage, "Button_close");
    EXPECT_FALSE(PageMgr::GetPage(checkOutPage)->isActive());
}

// Guests pay and others buy meanwhile, which draws the page anew.
TEST(CheckOutPage, SellsOneCounterATapHoweverLateTheAnswerIs) {
    ServedCentre centre([](Server::Account& account) {
        account.player->GetBathStageData().AddService(1004);
        // Far more than the 10.00K of the second counter, so that it is not a lack of coins that
        // blocks the button.
        account.player->SetCoin(11'000'000);
    });
    RegisterPages();
    Finger::TapBuilding(Game::CheckOutCounter);
    ServedCentre::Play(1);
    // The centre's server still answers, but 2 seconds late. The loop below plays 18 times 0.1,
    // that is 1.8 seconds, and so ends before the answer.
    Http::Serve(
        ServedCentre::address,
        [&](const std::string& path, const std::string& body) {
            return HttpAnswer{centre.server->Answer(path, body), ""};
        },
        2);
    const Ref<Button> button =
        Finger::Find(checkOutPage, rows + "casheradd/Button")->GetComponent<Button>();
    Finger::Tap(&button->Owner());
    for (int i = 0; i < 18; ++i) {
        Tessel::MessageManager::GetInstance()->Send(
            Game::MessageCenter::GameMessageDefine::BroadcastFinishModifyCoin);
        ServedCentre::Play(0.1f);
        ASSERT_FALSE(button->interactable) << i;
        // At i = 0 a tenth of a second has passed and the blocked button still has its colour;
        // from i = 1 on it is grey.
        ASSERT_EQ(button->IsGrey(), i > 0) << "most answers come sooner";
    }
    ServedCentre::Play(1);
    EXPECT_EQ(Finger::Read(checkOutPage, "info_group/casher/number"), "2/4");
}

}
