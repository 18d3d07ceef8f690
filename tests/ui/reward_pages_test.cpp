/*
 * Plays the reward, offer and wheel pages against a test server and checks that coins and diamonds
 * end up on the client as the server has them. Each test registers the pages and creates a
 * ServedCentre, whose optional callback edits the account before the client plays. A tap merely
 * starts something; ServedCentre::Play then gives requests, videos and animations their time, so
 * the seconds passed to it matter as much as the taps. Lose and Http::Serve make answers fail or
 * come late, and ServerCoins and ServerDiamonds give the server's side to compare with.
 */
#include "framework/miner_big_int.h"
#include "game/bath/model_display.h"
#include "game/bath/model_red_package.h"
#include "game/bath/zrt_helper_manager.h"
#include "game/core/bath_player_data.h"
#include "game/core/game_messages.h"
#include "game/core/global_data_manager.h"
#include "net/server_messages.h"
#include "platform/clock.h"
#include "platform/http.h"
#include "platform/input.h"
#include "platform/log.h"
#include "platform/ui/canvas.h"
#include "tests/server/served_centre.h"
#include "tests/ui/finger.h"
#include "tests/ui/shot.h"
#include "ui/bath/diamond_share.h"
#include "ui/bath/pages.h"
#include "ui/framework/page_mgr.h"
#include "ui/framework/ui_root.h"

#include <gtest/gtest.h>

namespace {

// Gives the label as it is drawn, rounded and with its unit, such as "20.00K". Put a number
// through MinerBigInt::ToDisplay before comparing it with this.
std::string CoinsOnShow() { return Finger::Read("UIMain_Bath", "MoneyGroup/MoneyNumber/GoldText"); }

int Diamonds() { return BathSave().GetDiamond().GetInt(); }

void BeAwayForAnHour(Server::Account& account) {
    // Dates the last visit 3600 seconds before the moment at which the test clock starts, in
    // ticks, so that the first contact with the server finds an hour to pay for.
    account.seen = ServedCentre::start - 3600 * Clock::TicksPerSecond;
}

TEST(OfflinePage, ShowsTheRewardOnceHoweverItCloses) {
    RegisterPages();
    ServedCentre centre(BeAwayForAnHour);
    ServedCentre::Play(1);
    const char* page = "UIoffline_Bath";
    ASSERT_TRUE(Finger::IsOpen(page));
    Shot("offline");
    // The balance while the page is still open. The label has to stay at the starting 20.00K even
    // when the display is told to update, because the reward has not been taken yet.
    const BigInt before(ServedCentre::Coins());
    Game::ZRTHelperManager::OnlyModifyMainCoinDiamondByLogic();  // as after each report
    EXPECT_EQ(CoinsOnShow(), "20.00K") << "the reward comes when it is taken";
    // Closes the page through the manager and not with one of its buttons: the reward has to be
    // paid on this way out too.
    PageMgr::ClosePage(page);
    ServedCentre::Play(0.1f);
    EXPECT_TRUE(Finger::IsOpen("UIMoneyEffect"));
    ServedCentre::Play(2);
    EXPECT_EQ(CoinsOnShow(), Tessel::MinerBigInt::ToDisplay(ServedCentre::ShownCoins()));
    EXPECT_GE(BigInt(ServedCentre::Coins()), before);
    PageMgr::ShowPage(page);
    EXPECT_FALSE(Finger::IsOpen(page))
        << "without an answer of the server there is nothing to show";
}

TEST(OfflinePage, PaysAgainForAVideo) {
    RegisterPages();
    ServedCentre centre(BeAwayForAnHour);
    ServedCentre::Play(1);
    const char* page = "UIoffline_Bath";
    // any_cast to a value makes a copy, so the reward can still be read after the page is gone. It
    // throws if the page holds data of another type, which fails the test here.
    const auto away =
        std::any_cast<Game::ServerMessage::S2C_OfflineReward>(PageMgr::GetPage(page)->m_data);
    // The first try loses the answer to the video's reward. The page must stay open and the
    // waiting page must go, or the player could not tap the button a second time.
    centre.Lose("OfflineRewardEx");
    Finger::Tap(page, "info_group/2xButton");
    ServedCentre::Play(4);
    EXPECT_TRUE(Finger::IsOpen(page)) << "it can be tried again";
    EXPECT_FALSE(Finger::IsOpen("UIWaitAd_Bath"));
    centre.Lose("");
    Finger::Tap(page, "info_group/2xButton");
    ServedCentre::Play(4);
    EXPECT_FALSE(Finger::IsOpen(page));
    EXPECT_EQ(Hub().modelDisplay->heldCoins, 0);
    ServedCentre::Refresh();
    // A lower bound: the 20000 coins of the start plus twice the reward for the time away. With a
    // reward of 3000 that is at least 26000, and other income during the test may come on top. The
    // exact comparison is the next one, with the server.
    EXPECT_GE(BigInt(ServedCentre::Coins()), 20000 + 2 * BigInt(away.rewardCoin));
    EXPECT_EQ(ServedCentre::Coins(), centre.ServerCoins());
}

TEST(Rewards, SayWhenTheServerIsAway) {
    RegisterPages();
    ServedCentre centre([](Server::Account& account) {
        BeAwayForAnHour(account);
        account.player->SetCoin(BigInt("28000000000"));
        // The entry holds the id, a flag and the amount. The id 5 is the one that the second wish
        // below sends.
        account.player->redPackList = {{5, false, 10}};
    });
    ServedCentre::Play(1);
    // Takes over the server's address once the start has gone well, so from here on requests fail
    // with an error and no body.
    Http::Serve(ServedCentre::address, [](auto&, auto&) { return HttpAnswer{"", "gone"}; });
    const Ref<SceneObject> notes = UIRoot::Instance().promptRoot;
    // The wishes are plain function pointers, so these lambdas cannot capture anything; what they
    // need has to be global or written into them.
    const std::pair<const char*, void (*)()> wishes[] = {
        {"the time away once more", [] { Finger::Tap("UIoffline_Bath", "info_group/2xButton"); }},
        {"a red packet", [] { Game::MessageCenter::BathRedPackageClicked::Send(5); }},
        {"the vending machine",
         [] {
             Game::MessageCenter::BathSceneClicked::Send(Game::BathClickedType::CleckReward,
                                                         Game::Vending);
         }},
        {"diamonds of friends", [] { CollectShare(DiamondShare::Friends, nullptr); }},
        {"a new centre", [] {
             PageMgr::ShowPage("UICreateScene_Bath");
             Finger::Tap("UICreateScene_Bath", "Scroll View/Viewport/Content/city_1/Button_1");
         }}};
    for (const auto& [what, wish] : wishes) {
        wish();
        // Waits up to 100 steps of 0.05 s, five seconds in all, and stops as soon as a note is
        // there. The check after it is an ASSERT because the text is then read from that note.
        for (int frames = 0; frames < 100 && !notes->ChildCount(); ++frames)
            ServedCentre::Play(0.05f);
        ASSERT_TRUE(notes->ChildCount()) << what;
        EXPECT_EQ(notes->GetComponentInChildren<Text>()->Content(),
                  "No answer from the game server. Look before you try again.")
            << what;
        // Gives the note time to go. If it were still there, the next wish would find it at once
        // and pass without having said anything itself.
        ServedCentre::Play(3);
    }
}

TEST(DiamondPage, DoublesTheFirstTime) {
    RegisterPages();
    ServedCentre centre;
    const char* page = "UIdiamond_Bath";
    PageMgr::ShowPage(page);
    ServedCentre::Play(0.1f);
    Shot("hunt");
    EXPECT_EQ(Finger::Read(page, "diamondreward/diamond/number"), "30");
    Finger::Tap(page, "diamondreward/Content/2xButton");
    ServedCentre::Play(5);
    EXPECT_EQ(Finger::Read(page, "diamondreward/diamond/number"), "60");
    Shot("hunt_won");
    // Stands for four doublings: 30 * 2 * 2 * 2 * 2 = 480. The page is closed and shown again so
    // that it starts from this index, and at this height it no longer offers the video.
    BathSave().lootData.lootIndex = 4;
    PageMgr::ClosePage(page);
    PageMgr::ShowPage(page);
    ServedCentre::Play(0.1f);
    EXPECT_EQ(Finger::Read(page, "diamondreward/diamond/number"), "480");
    EXPECT_FALSE(Finger::Find(page, "diamondreward/Content/2xButton")->Active())
        << "no chance is left";
    Finger::Tap(page, "diamondreward/Content/okButton");
    ServedCentre::Play(3);
    EXPECT_EQ(Diamonds(), 480);
    // Taking the diamonds ends the row of doublings, so the next hunt starts at 30 again.
    EXPECT_EQ(BathSave().lootData.lootIndex, 0);
}

TEST(BigRedPackagePage, OpensForAVideoOrLetsGo) {
    RegisterPages();
    Server::Account* account = nullptr;
    ServedCentre centre([&](Server::Account& made) {
        // Keeps the server's account at hand, because the test empties its list of packets later,
        // long after this callback has returned.
        account = &made;
        made.player->redPackList = {{7, true, 500}, {8, true, 300}, {9, true, 200}};
    });
    const char* page = "UIBigRedPackage_Bath";
    auto& packages = *Hub().modelRedPackage;
    PageMgr::ShowPage(page, std::int64_t(7));
    ServedCentre::Play(0.1f);
    Shot("packet");
    EXPECT_EQ(Finger::Read(page, "info_group/jindutiaobg/content/Text"), "500");
    EXPECT_EQ(Finger::Read(page, "info_group/txtid"), "7");
    Finger::Tap(page, "info_group/2xButton");
    ServedCentre::Play(0.5f);
    // Escape comes half a second into the video and must not close the waiting page. The three
    // waits around it add up to 4 s, the time that other tests here give to a video and its
    // answer.
    Input::ReportKey(Key::Escape);
    ServedCentre::Play(0.2f);
    EXPECT_TRUE(Finger::IsOpen("UIWaitAd_Bath")) << "a second video would have no reward";
    ServedCentre::Play(3.3f);
    EXPECT_FALSE(Finger::IsOpen(page));
    EXPECT_GE(Diamonds(), 500);
    EXPECT_TRUE(packages.GetPackage(7)->isFree);
    const int before = Diamonds();
    PageMgr::ShowPage(page, std::int64_t(8));
    ServedCentre::Play(0.1f);
    Finger::Tap(page, "info_group/Button");
    ServedCentre::Play(1);
    EXPECT_FALSE(Finger::IsOpen(page));
    // A packet that is let go gets the same isFree mark as one that was paid out. Only the
    // unchanged diamonds tell the two cases apart.
    EXPECT_TRUE(packages.GetPackage(8)->isFree);
    EXPECT_EQ(Diamonds(), before);

    PageMgr::ShowPage(page, std::int64_t(9));
    // Empties the list on the server's side alone. The open page learns of it through the save
    // that RefreshSave asks for, and has to close without a tap.
    account->player->redPackList.clear();
    Game::ZRTHelperManager::RefreshSave();
    ServedCentre::Play(1);
    EXPECT_FALSE(Finger::IsOpen(page)) << "the server says that it was taken";
}

TEST(PromotionPage, PaysDiamondsForSixVideos) {
    RegisterPages();
    // One video short of the six that the reward needs, so a single one in the test takes the
    // button from locked to open.
    ServedCentre centre([](Server::Account& account) { account.bonusVideos = 5; });
    Finger::Tap("UIMain_Bath", sideButtons + "Profit*2Button");
    ServedCentre::Play(1);
    const char* page = "UI2xbuff_Bath";
    const std::string reward = "info_groupdown/jindutiaobg/diamondreward/";
    Shot("promotion");
    EXPECT_EQ(Finger::Read(page, "number0"), "x1.2");
    EXPECT_EQ(Finger::Read(page, "number5"), "x2.2");
    EXPECT_FALSE(Finger::CanPress(page, reward + "Button"));
    Finger::Tap(page, "info_groupdown/Button");
    ServedCentre::Play(4);
    EXPECT_FALSE(Finger::CanPress(page, "info_groupdown/Button")) << "six are enough";
    Shot("promotion_six");
    const int before = Diamonds();
    Finger::Tap(page, reward + "Button");
    ServedCentre::Play(2);
    EXPECT_FALSE(Finger::IsOpen(page));
    EXPECT_EQ(Diamonds(), before + 1000);
}

// The server is slow, and the player taps again.
TEST(PromotionPage, PlaysOneVideoAtATime) {
    RegisterPages();
    ServedCentre centre;
    const char* page = "UI2xbuff_Bath";
    PageMgr::ShowPage(page);
    ServedCentre::Play(1);
    int videos = 0;
    // Counts the videos by the line that is logged when one is loaded; the comparison adds 1 for a
    // match and 0 otherwise.
    Log::SetHook([&](const std::string& text, const std::string&, Log::Kind) {
        videos += text == "KDV LoadVideo";
    });
    centre.Lose("", 2);
    Ref<SceneObject> button = Finger::Find(page, "info_groupdown/Button");
    Finger::Tap(button);
    ServedCentre::Play(1);
    // Taps the spot on the screen where the button is, so that whatever lies on top there gets the
    // tap, as with a real finger.
    const Ui::Area area = Ui::AreaOf(*button);
    Finger::TapAt((area.low + area.high) * 0.5f);
    ServedCentre::Play(10);
    EXPECT_EQ(videos, 1);
    EXPECT_FALSE(Finger::IsOpen("UIWaitAd_Bath"));
    // The hook refers to the local counter, so it has to be taken out before the test returns.
    Log::SetHook(nullptr);
}

TEST(OfferPages, AreTakenWithAVideoAndComeAgain) {
    struct Case {
        const char* page;
        const char* box;
        const char* button;
        int pause;  // seconds until the offer comes
    };
    const Case cases[] = {{"UIquickmoney_Bath", "QuickMoney", "/QuickmoneyBtn/Icon", 6},
                          {"UIspeed_Bath", "speed", "/speedBtn/Icon", 301},
                          {"UIpassengers_Bath", "keliuliang", "/keliuliangBtn/Icon", 281}};
    RegisterPages();
    ServedCentre centre([](Server::Account& account) {
        account.player->GetBathStageData().bathHouse->numServiceLv = 10;  // room for more guests
    });
    int shots = 0;
    for (const Case& test : cases) {
        SCOPED_TRACE(test.page);
        // Both answers are given to each offer, one after the other, so every offer has to come
        // back after its first answer and a new pause.
        for (const char* answer : {"info_group/Button", "info_group/2xButton"}) {
            ServedCentre::Play(float(test.pause), 0.1f);
            // A level may have gone up during the long wait, and its page could lie over the
            // button that is tapped next.
            PageMgr::ClosePage("UILevelUpTips_Bath");
            Finger::Tap("UIMain_Bath", sideButtons + test.box + test.button);
            ServedCentre::Play(1);
            EXPECT_TRUE(Finger::IsOpen(test.page));
            EXPECT_FALSE(Finger::Find("UIMain_Bath", sideButtons + test.box)->Active());
            // "info_group/" has 11 characters, so index 11 is the first letter of the button's
            // name: 'B' for Button, '2' for 2xButton. Each offer is pictured once this way.
            if (answer[11] == 'B') Shot(Format("offer{0}", ++shots));
            Finger::Tap(test.page, answer);
            ServedCentre::Play(4);
            EXPECT_FALSE(Finger::IsOpen(test.page));
        }
    }
    ServedCentre::Refresh();
    EXPECT_EQ(ServedCentre::Coins(), centre.ServerCoins());
    ServedCentre::Play(0.1f);
    // The guests' offer was the last case, so its effect must still be running, also after the
    // save came fresh from the server.
    EXPECT_GT(BathSave().buffData.buffRatioPassengerMul, 1);
}

// The list of prizes got lost: the balance is right all the same.
TEST(WheelPage, PaysWithoutKnowingItsPrizes) {
    RegisterPages();
    ServedCentre centre;
    centre.Lose("LuckWheelShow");
    const char* page = "UILuckyWheelPanel_Bath";
    PageMgr::ShowPage(page);
    ServedCentre::Play(1);
    Finger::Tap(page, "ADBtn");
    ServedCentre::Play(8);
    EXPECT_EQ(ServedCentre::Coins(), centre.ServerCoins());
    EXPECT_EQ(Diamonds(), centre.ServerDiamonds());
    EXPECT_EQ(Hub().modelDisplay->heldCoins, 0);
}

// The first answer is slow, and comes while the wheel turns for the second one.
TEST(WheelPage, ShowsThePrizesOfTwoTurns) {
    RegisterPages();
    ServedCentre centre([](Server::Account& account) {
        // The number of turns is set after Refresh, so that nothing which it resets can undo the
        // 3.
        account.Refresh();
        account.player->adData.LuckyWheelRemainNum = 3;
    });
    const char* page = "UILuckyWheelPanel_Bath";
    // The first answer takes 7 s, the second comes at once. The second tap follows about 2 s after
    // the first, so the late answer arrives some 5 s into the second turn. Both turns count: 3 - 2
    // leaves 1, and nothing may stay held back.
    for (const float answer : {7.0f, 0.0f}) {
        PageMgr::ShowPage(page);
        ServedCentre::Play(1);
        centre.Lose("", answer);
        Finger::Tap(page, "YesBtn");
        ServedCentre::Play(1);
        if (answer > 0) PageMgr::ClosePage(page);
    }
    ServedCentre::Play(15);
    EXPECT_EQ(BathSave().adData.LuckyWheelRemainNum, 1);
    EXPECT_EQ(Hub().modelDisplay->heldCoins, 0);
    EXPECT_EQ(Hub().modelDisplay->heldDiamonds, 0);
}

TEST(WheelPage, TurnsSixTimesADay) {
    RegisterPages();
    ServedCentre centre;
    const char* page = "UILuckyWheelPanel_Bath";
    Finger::Tap("UIMain_Bath", sideButtons + "SpinButton");
    ServedCentre::Play(1);
    Shot("wheel");
    for (int turn = 1; turn <= 6; ++turn) {
        SCOPED_TRACE(turn);
        Finger::Tap(page, "ADBtn");
        ServedCentre::Play(3.5f);
        if (turn == 1) Shot("wheel_turns");
        if (turn == 2) {
            Finger::Tap(page, "Tittle/CloseButton");  // the prize is booked all the same
            ServedCentre::Play(1);
            Finger::Tap("UIMain_Bath", sideButtons + "SpinButton");
        }
        ServedCentre::Play(4);
        if (turn == 1) Shot("wheel_won");
        // On the sixth turn the button is not asked for, since it is gone by then, as the check
        // after the loop shows. On the others it has to be locked here, and the 30 s that follow
        // let it open again.
        EXPECT_FALSE(turn < 6 && Finger::CanPress(page, "ADBtn")) << "it rests";
        PageMgr::ClosePage("UILevelUpTips_Bath");
        ServedCentre::Play(30, 0.1f);
    }
    Shot("wheel_empty");
    EXPECT_FALSE(Finger::Find(page, "ADBtn")->Active());
    EXPECT_EQ(Finger::Read("UIMain_Bath", sideButtons + "SpinButton/TipsRed/Text1"), "0");
    // A fresh save must not change the diamonds: the six prizes were already booked exactly as the
    // server did, including the one whose page was closed during the turn.
    const int diamonds = Diamonds();
    ServedCentre::Refresh();
    EXPECT_EQ(Diamonds(), diamonds);
    EXPECT_EQ(ServedCentre::Coins(), centre.ServerCoins());
}

}
