/*
 * Plays a bath centre against a server in the same process and compares the coins the player sees,
 * ServedCentre::ShownCoins, with those the server holds, centre.ServerCoins. Guests pay in the
 * course of play or are added by hand with AddCheckOutServiceToReadySend, and the server learns of
 * them with a later request. Between the two the balances may differ, so a test first refreshes,
 * orders something or quits the game before it expects them to be equal. The line to the server is
 * slowed, cut or restored in the middle of a test by giving Http::Serve or centre.Lose a new way
 * to answer.
 */
#include "framework/messages.h"
#include "game/bath/bath_scene_tags.h"
#include "game/bath/model_check_out.h"
#include "game/bath/model_display.h"
#include "game/bath/model_service.h"
#include "game/bath/zrt_helper_manager.h"
#include "game/core/buff.h"
#include "game/core/game_message_define.h"
#include "game/core/global_data_manager.h"
#include "game/start/game_mode.h"
#include "platform/http.h"
#include "platform/ui/controls.h"
#include "server/front.h"
#include "tests/server/player.h"
#include "tests/server/served_centre.h"
#include "tests/test_folder.h"
#include "tests/ui/finger.h"
#include "ui/bath/pages.h"
#include "ui/framework/page_mgr.h"
#include "ui/framework/ui_root.h"

#include <gtest/gtest.h>

using ID = Game::MessageCenter::GameMessageDefine;

// One notion of money: what the player sees is what can be spent, and the server gets to know all
// of it.

TEST(BathMoney, RisesWithEveryGuestAndNeverFalls) {
    ServedCentre centre;
    ServedCentre::Play(60);
    // ShownCoins gives text. As text "9" would rank above "10", so amounts are turned into BigInt
    // before they are compared.
    BigInt before(ServedCentre::ShownCoins());
    int rises = 0;
    for (int second = 0; second < 150; ++second) {
        ServedCentre::Play(1);
        const BigInt now(ServedCentre::ShownCoins());
        EXPECT_GE(now, before) << "second " << second;
        if (now > before) ++rises;
        before = now;
    }
    // With one report a minute, 150 seconds hold two or three of them, so eight rises cannot come
    // from the reports alone.
    EXPECT_GE(rises, 8) << "also between the reports of every minute";
}

// The server pays at its incomes of the moment, and its promotion ends a little before the game's.
TEST(BathMoney, DoesNotFallWhenAPromotionEnds) {
    RegisterPages();
    ServedCentre centre([](Server::Account& account) {
        account.Refresh();
        account.AddBuff(int(Game::BuffType::RatioCoinInComeAdd));
        // Cuts the buff short on the server's account, so that it runs out well within the 90
        // seconds played below.
        account.player->buffData_S.buffList.at(0).cd.cd = 20;
    });
    ServedCentre::Play(1);
    ServedCentre::Refresh();
    centre.Lose("", 0.2f);  // a slow line
    BigInt before(0);
    // 1800 frames of 0.05 seconds make 90 seconds. A guest pays at every fifth frame, four times a
    // second, and the balance is checked after each frame, so that even a brief fall is noticed.
    for (int frame = 0; frame < 90 * 20; ++frame) {
        if (frame % 5 == 0) {
            Hub().modelCheckOutS->AddCheckOutServiceToReadySend(Game::ShowerRoom);
            Hub().modelDisplay->WarpAddCoin(
                Hub().modelServiceS->GetModel(Game::ShowerRoom)->inCome.GetBigInt(), true);
        }
        ServedCentre::Play(0.05f);
        const BigInt now(ServedCentre::ShownCoins());
        EXPECT_GE(now, before) << "after " << frame / 20.0 << " seconds";
        before = now;
    }
    // The latest check-outs may still be waiting for a report. Quitting delivers them, and before
    // that the two balances need not agree.
    GameMode::Running().Quit();
    EXPECT_EQ(centre.ServerCoins(), ServedCentre::ShownCoins());
}

TEST(BathMoney, StaysWhenTheGameCloses) {
    ServedCentre centre;
    // Second 110 lies between two reports of the minute, so some income is known to the game alone
    // when it quits.
    ServedCentre::Play(110);
    const std::string shown = ServedCentre::ShownCoins();
    EXPECT_NE(centre.ServerCoins(), shown) << "something waits for the next report";
    GameMode::Running().Quit();
    EXPECT_EQ(centre.ServerCoins(), shown);
}

TEST(BathMoney, IsEarnedOnlyWhereThePlayerLoggedInLast) {
    RegisterPages();
    ServedCentre centre;
    // A second client logs in with the same UID, straight at the server. The running game has to
    // find out from the answers to its own requests, for which 130 seconds leave time.
    Player(*centre.server, Hub().UID()).Login();
    ServedCentre::Play(130);
    EXPECT_TRUE(Finger::IsOpen("UILogin_feedback_Bath"));
}

TEST(BathMoney, OutlivesAFullDiskOfWhichThePlayerHears) {
    // Declared before the centre and so destroyed after it: the folder is still there while the
    // server has its database open in it.
    const TestFolder folder;
    ServedCentre centre(nullptr, folder.path / "server.db");
    int told = 0, shown = 0;
    FillDisk(true);
    for (int second = 0; second < 200; ++second) {
        ServedCentre::Play(1);
        const int notes = UIRoot::Instance().promptRoot->ChildCount();
        // Counts a growing number of notes, not the notes themselves. Counts of 0, 1, 1, 0, 1 in
        // successive seconds make two, because `shown` follows the number down again when a note
        // goes.
        if (notes > shown) ++told;
        shown = notes;
    }
    FillDisk(false);
    // 200 seconds hold the reports of about seconds 60, 120 and 180.
    EXPECT_EQ(told, 3) << "once with each report";
    GameMode::Running().Quit();
    EXPECT_EQ(centre.ServerCoins(), ServedCentre::ShownCoins());
}

// Each question takes what was not confirmed along, but nobody waits for half an hour's reports.
TEST(BathMoney, IsReportedTogetherWhenTheServerIsBack) {
    ServedCentre centre;
    Http::Serve(ServedCentre::address, [](auto&, auto&) { return HttpAnswer{"", "gone"}; });
    ServedCentre::Play(1800, 0.1f);
    // Brings the server back with 0.1 seconds of delay. The one question that follows must be
    // answered within a second, although half an hour of check-outs is still unconfirmed.
    centre.Lose("", 0.1f);
    bool isAnswered = false;
    Game::ZRTHelperManager::GetInstance()->C2S_GetPlayerData([&] { isAnswered = true; });
    ServedCentre::Play(1);
    EXPECT_TRUE(isAnswered);
    ServedCentre::Refresh();
    EXPECT_EQ(centre.ServerCoins(), ServedCentre::ShownCoins());
}

// The server reads no request of more than a megabyte. Who quits as soon as it is back loses none.
TEST(BathMoney, IsReportedInPiecesAfterADayWithoutAServer) {
    // 24 hours of these are 348'000 check-outs. A single request of 1'048'576 bytes would have
    // about three bytes for each.
    constexpr int guestsAnHour = 14'500;  // of the fullest centre
    ServedCentre centre;
    Http::Serve(ServedCentre::address, [](auto&, auto&) { return HttpAnswer{"", "gone"}; });
    for (int hour = 0; hour < 24; ++hour) {
        for (int guest = 0; guest < guestsAnHour; ++guest)
            Hub().modelCheckOutS->AddCheckOutServiceToReadySend(Game::ShowerRoom);
        // A little more than a minute, so that the guests of each hour meet at least one report
        // that fails before more are added.
        ServedCentre::Play(61);
    }
    Http::Serve(ServedCentre::address, [&](const std::string& path, const std::string& body) {
        // The shift binds before the comparison: a body of exactly 1'048'576 bytes is still read,
        // and one byte more is refused.
        if (body.size() > 1 << 20) return HttpAnswer{"", "too long"};
        return HttpAnswer{centre.server->Answer(path, body), ""};
    });
    // Brings the shown balance up to date with the waiting check-outs before it is noted, so that
    // `earned` is the sum that quitting has to deliver.
    Hub().modelDisplay->SyncCoinFromPlayerData();
    const std::string earned = ServedCentre::ShownCoins();
    GameMode::Running().Quit();
    EXPECT_EQ(centre.ServerCoins(), earned);
}

// The queue goes on after five seconds: many reports are on their way at once.
TEST(BathMoney, ReportsOfASlowLineHoldUpNoPurchase) {
    ServedCentre centre([](Server::Account& account) { account.player->SetCoin(100'000'000); });
    centre.Lose("", 12);
    for (int second = 0; second < 150; ++second) {
        Hub().modelCheckOutS->AddCheckOutServiceToReadySend(Game::ShowerRoom);
        // Seconds 0, 7, 14 up to 147 make 22 orders among the guests of each second. The bound of
        // 16 leaves room for those whose answers are still on their way at the end.
        if (second % 7 == 0) centre.Ask(ID::UpgradeServiceIncomeFeeLv, Game::ShowerRoom);
        ServedCentre::Play(1);
    }
    EXPECT_GE(Hub().modelServiceS->GetModel(Game::ShowerRoom)->inComeLv, 16) << "of 22";
}

TEST(BathMoney, PaysForPurchasesBeforeItWasReported) {
    ServedCentre centre([](Server::Account& account) { account.player->SetCoin(BigInt(399)); });
    ServedCentre::Refresh();
    // The server still has 399 coins while the game already counts this guest. The order has to
    // bring the check-out along, or the two sides would disagree on what is left after the price.
    Hub().modelCheckOutS->AddCheckOutServiceToReadySend(Game::ShowerRoom);
    Hub().modelDisplay->SyncCoinFromPlayerData();
    const BigInt owned(ServedCentre::ShownCoins());
    EXPECT_GT(owned, 399);
    centre.Ask(ID::UpgradeServiceIncomeFeeLv, Game::ShowerRoom);
    EXPECT_LT(BigInt(centre.ServerCoins()), owned) << "the server took the level's price";
    EXPECT_EQ(centre.ServerCoins(), ServedCentre::ShownCoins());
}

TEST(BathMoney, LightsTheSignOfTheNextRoom) {
    // So little below the price that the payment of one guest covers the rest.
    ServedCentre centre([](Server::Account& account) { account.player->SetCoin(2'999'900); });
    Ref<SceneObject> enough;
    for (SceneObject* root : Scenes::Roots())
        for (Ref<Game::BathScenePrice> sign : root->GetComponentsInChildren<Game::BathScenePrice>())
            if (Ref<SceneObject> yes = sign->Owner().Child("yes")) enough = yes;
    ASSERT_TRUE(enough);
    // Both looks at the sign come after the same 0.6 seconds of play, so that the guest is what
    // makes the difference.
    ServedCentre::Play(0.6f);
    EXPECT_FALSE(enough->Active());
    Hub().modelCheckOutS->AddCheckOutServiceToReadySend(Game::ShowerRoom);
    Hub().modelDisplay->SyncCoinFromPlayerData();
    ServedCentre::Play(0.6f);
    EXPECT_TRUE(enough->Active()) << "a guest has paid the rest";
}
