/*
 * Opens chests for coins, diamonds and videos and follows the drawn pieces into the save. Each
 * test registers the pages, starts a centre with MoveToSecondCentre and gets to the page with
 * OpenChests. Pieces is the main measure: it must rise by what was drawn, however the player
 * leaves and whichever answer gets lost. Coins and diamonds are compared with the server's as
 * well, since the screen takes off the price before the answer.
 */
#include "game/bath/model_bath_chest.h"
#include "game/bath/model_display.h"
#include "game/core/bath_player_data.h"
#include "game/core/global_data_manager.h"
#include "platform/input.h"
#include "platform/ui/layout.h"
#include "tests/server/served_centre.h"
#include "tests/ui/finger.h"
#include "tests/ui/shot.h"
#include "ui/bath/pages.h"
#include "ui/framework/page_mgr.h"
#include "ui/framework/ui_root.h"

#include <gtest/gtest.h>

namespace {

constexpr char chestPage[] = "UIChest_Bath";
const std::string offers = "diamondreward/";

// The centre is added before sceneID names it, and SetDefaultStage follows both. The coins pay for
// 2000 chests at 5.00T; the last test expects to find the 1000 diamonds untouched.
void MoveToSecondCentre(Server::Account& account) {
    account.player->AddBathStageData(1);
    account.player->sceneID = 1;
    account.player->SetDefaultStage();
    account.player->SetCoin(BigInt("10000000000000000"));
    account.player->SetDiamond(1000);
}

// Closes UILevelUpTips_Bath, so that it does not lie over the chests, with time before and after
// for the pages to settle.
void OpenChests() {
    Finger::Tap("UIMain_Bath", "SetMainShow/UpButtonGroup/chestButton");
    ServedCentre::Play(0.5f);
    PageMgr::ClosePage("UILevelUpTips_Bath");
    ServedCentre::Play(0.5f);
}

// All pieces of decorations that the save has.
int Pieces() {
    int pieces = 0;
    for (const auto& service : BathSave().GetBathStageData().serviceList)
        for (const auto& slot : service->decorationList) pieces += slot.fragment;
    return pieces;
}

// How dark the scene is behind the chest, at least, while so many seconds pass.
float DarknessIn(float seconds) {
    constexpr float step = 0.05f;
    // Starts at full darkness and can only fall. One step without a dark widget leaves now at 0
    // and makes the result 0, so 1 means that the scene was covered all the time.
    float least = 1;
    for (float played = 0; played < seconds; played += step) {
        ServedCentre::Play(step);
        float now = 0;
        // Of several dark images the most opaque counts, so one may fade while another covers for
        // it.
        for (const Widget& widget : Layout::Widgets())
            if (widget.image && widget.image->look.veil.a > 0.7f) now = std::max(now, widget.alpha);
        least = std::min(least, now);
    }
    return least;
}

TEST(ChestPage, OpensOneAndTenForCoinsDiamondsAndVideos) {
    RegisterPages();
    ServedCentre centre(MoveToSecondCentre);
    OpenChests();
    Shot("chests");
    EXPECT_EQ(Finger::Read(chestPage, offers + "Image/title"), "Bronze Gift Box");
    EXPECT_EQ(Finger::Read(chestPage, offers + "m1xButton/content/Text"), "5.00T");

    Finger::Tap(chestPage, offers + "m1xButton");
    ServedCentre::Play(1);
    Shot("chest_one");
    EXPECT_EQ(Finger::Read(chestPage, "chestopen/chestbg/chest/numberbg/number"), "1");
    EXPECT_FALSE(Finger::CanPress(chestPage, "chestopen/Button")) << "the card turns over";
    ServedCentre::Play(1);
    Shot("chest_one_open");
    EXPECT_EQ(Finger::Read(chestPage, "chestopen/chestbg/chest/numberbg/number"), "0");
    // Draws anew for a video. The new piece takes the place of the first one: after both chests
    // Pieces is 1, and chestNum stays 1 too.
    Finger::Tap(chestPage, "chestopen/Button_re");
    EXPECT_EQ(DarknessIn(6), 1) << "also between two chests";
    EXPECT_EQ(BathSave().chestNum, 1) << "a video's chest does not count";
    Finger::Tap(chestPage, "chestopen/Button");
    ServedCentre::Play(1);
    EXPECT_EQ(Pieces(), 1);

    Finger::Tap(chestPage, offers + "d10xButton");
    // Two of the ten have come out by now. The tap on Button passes over the other eight and leads
    // to chestfinish.
    ServedCentre::Play(4);
    EXPECT_EQ(Finger::Read(chestPage, "chestopen/chestbg/chest/numberbg/number"), "8");
    Shot("chest_ten_open");
    Finger::Tap(chestPage, "chestopen/Button");
    ServedCentre::Play(1);
    Shot("chest_ten");
    Finger::Tap(chestPage, "chestfinish/okButton");
    ServedCentre::Play(1);
    EXPECT_EQ(Pieces(), 11);
    // Eleven chests count so far, 1 and 10. Four left means a limit of 15 a day, which fits the 5
    // left after ten in a test below.
    EXPECT_FALSE(Finger::CanPress(chestPage, offers + "d10xButton")) << "four are left today";
    Shot("chests_after");
    const int diamonds = BathSave().GetDiamond().GetInt();
    Finger::Tap(chestPage, offers + "close");
    ServedCentre::Refresh();
    EXPECT_EQ(Pieces(), 11);
    EXPECT_EQ(BathSave().GetDiamond().GetInt(), diamonds);
    EXPECT_EQ(ServedCentre::Coins(), centre.ServerCoins());
}

TEST(ChestPage, GivesWhatWasDrawnToWhoLeavesWithTheBackKey) {
    RegisterPages();
    ServedCentre centre(MoveToSecondCentre);
    OpenChests();
    int pieces = 0;
    for (const auto& [offer, seconds] : {std::pair("d1xButton", 2), {"d10xButton", 3}}) {
        Finger::Tap(chestPage, offers + offer);
        ServedCentre::Play(float(seconds));
        Input::ReportKey(Key::Escape);
        ServedCentre::Play(1);
        EXPECT_FALSE(PageMgr::GetPage(chestPage)->isActive());
        // Goes from 0 to 1 and from 1 to 11, by the sizes of the two offers.
        EXPECT_EQ(Pieces(), pieces += pieces == 0 ? 1 : 10) << offer;
        Finger::Tap("UIMain_Bath", "SetMainShow/UpButtonGroup/chestButton");
        ServedCentre::Play(0.5f);
    }
    ServedCentre::Refresh();
    EXPECT_EQ(Pieces(), 11);
}

TEST(ChestPage, GivesWhatWasDrawnToWhoLeavesBeforeTheAnswer) {
    RegisterPages();
    ServedCentre centre(MoveToSecondCentre);
    OpenChests();
    centre.Lose("", 1);
    Finger::Tap(chestPage, offers + "d10xButton");
    // No time is played between the two taps, so the page closes before the draw is answered. The
    // ten pieces have to arrive all the same.
    Finger::Tap(chestPage, offers + "close");
    ServedCentre::Play(4);
    EXPECT_EQ(Pieces(), 10);
    EXPECT_EQ(Finger::Read("UIMain_Bath", "SetMainShow/UpButtonGroup/chestButton/TipsRed/Text1"),
              "5")
        << "left today";
}

// A video draws anew, and the server is slow.
TEST(ChestPage, LetsNobodyTakeAPieceUnseen) {
    RegisterPages();
    ServedCentre centre(MoveToSecondCentre);
    OpenChests();
    Finger::Tap(chestPage, offers + "d1xButton");
    ServedCentre::Play(3);
    centre.Lose("", 1);
    // The video comes first, so time is played until the new draw begins. From then until the
    // answer, Button would take a piece that the player has not seen.
    Finger::Tap(chestPage, "chestopen/Button_re");
    while (!Hub().modelBathChest->isDrawing) ServedCentre::Play(0.05f);
    EXPECT_FALSE(Finger::CanPress(chestPage, "chestopen/Button"));
    ServedCentre::Play(4);
    EXPECT_TRUE(Finger::CanPress(chestPage, "chestopen/Button"));
}

TEST(ChestPage, LetsThePlayerGoOnWhenOnlyTheAnswerGetsLost) {
    RegisterPages();
    ServedCentre centre(MoveToSecondCentre);
    OpenChests();
    Finger::Tap(chestPage, offers + "d10xButton");
    ServedCentre::Play(1);
    Finger::Tap(chestPage, "chestopen/Button");
    ServedCentre::Play(1);
    centre.LoseAnswer("Decorate");
    // The second tap asks for what the server may have done already: there must be ten pieces in
    // the end, not twenty.
    for (int tries = 0; tries < 2; ++tries) {
        Finger::Tap(chestPage, "chestfinish/okButton");
        ServedCentre::Play(1);
    }
    EXPECT_TRUE(Finger::CanPress(chestPage, offers + "close"));
    EXPECT_EQ(Pieces(), 10);
}

TEST(ChestPage, OpensAChestWhoseAnswerGetsLost) {
    RegisterPages();
    ServedCentre centre(MoveToSecondCentre);
    OpenChests();
    int pieces = 0;
    for (const char* offer : {"m1xButton", "d1xButton"}) {
        SCOPED_TRACE(offer);
        // The draw was made when its answer gets lost. Recovering must not draw or charge a second
        // time, so Pieces and chestNum both rise by one a round and the money equals the server's.
        centre.LoseAnswer("DecorateShow");
        Finger::Tap(chestPage, offers + offer);
        ServedCentre::Play(3);
        Finger::Tap(chestPage, "chestopen/Button");
        ServedCentre::Play(1);
        EXPECT_EQ(Pieces(), ++pieces);
        EXPECT_EQ(BathSave().chestNum, pieces);
        EXPECT_TRUE(Finger::CanPress(chestPage, offers + offer));
        EXPECT_EQ(ServedCentre::Coins(), centre.ServerCoins());
        EXPECT_EQ(Finger::Read("UIMain_Bath", "MoneyGroup/DiamondNumber/GoldText"),
                  Game::GlobalData::BathDiamond::IntToRMB(centre.ServerDiamonds()));
    }
}

// The price leaves the screen at the tap, and comes back when nothing was drawn.
TEST(ChestPage, GivesBackThePriceOfADrawThatFails) {
    RegisterPages();
    ServedCentre centre(MoveToSecondCentre);
    OpenChests();
    centre.Lose("DecorateShow");
    const std::string before = Finger::Read("UIMain_Bath", "MoneyGroup/MoneyNumber/GoldText");
    for (const char* offer : {"m10xButton", "d1xButton"}) {
        SCOPED_TRACE(offer);
        Finger::Tap(chestPage, offers + offer);
        EXPECT_FALSE(Finger::CanPress(chestPage, offers + offer));
        // Held is what the screen has taken off while the draw is open. The first offer holds
        // coins and the second diamonds, so either will do.
        EXPECT_TRUE(Hub().modelDisplay->heldCoins > 0 || Hub().modelDisplay->heldDiamonds > 0);
        ServedCentre::Play(2);
        EXPECT_GT(UIRoot::Instance().promptRoot->ChildCount(), 0) << "the player hears of it";
        EXPECT_TRUE(Finger::CanPress(chestPage, offers + offer));
        EXPECT_EQ(Finger::Read("UIMain_Bath", "MoneyGroup/MoneyNumber/GoldText"), before);
        EXPECT_EQ(BathSave().GetDiamond().GetInt(), 1000);
    }
}

}
