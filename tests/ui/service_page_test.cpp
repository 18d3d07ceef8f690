/*
 * Buys upgrades on the service page and checks price, seats, speed and level after each answer of
 * the test server. Several tests then disturb the way in between, with double taps, lost answers,
 * and saves that overtake or trail a purchase. The rule they share is that a button stays locked
 * until its outcome is known and never sells at a price that it does not show. They do this by
 * replacing the handler for the server's address, or by asking centre.server directly, so that the
 * server and the client know of a purchase at different times.
 */
#include "game/bath/zrt_helper_manager.h"
#include "game/core/global_data_manager.h"
#include "net/client_messages.h"
#include "platform/http.h"
#include "platform/json.h"
#include "platform/ui/controls.h"
#include "tests/server/served_centre.h"
#include "tests/ui/finger.h"
#include "tests/ui/shot.h"
#include "ui/bath/pages.h"
#include "ui/framework/page_mgr.h"

#include <gtest/gtest.h>

namespace {

constexpr char servicePage[] = "UIServiceUpgrade_Bath";

std::string Read(const std::string& path) { return Finger::Read(servicePage, path); }

// Presses a button and checks at once that it is locked but not grey, then plays a second for the
// answer. The purchase has to be affordable, or the button would not open for the tap in the first
// place.
void Buy(const std::string& button) {
    Finger::Tap(servicePage, "upgrade_group/" + button);
    EXPECT_FALSE(Finger::CanPress(servicePage, "upgrade_group/" + button)) << "until the answer";
    EXPECT_FALSE(
        Finger::Find(servicePage, "upgrade_group/" + button)->GetComponent<Button>()->IsGrey())
        << "it does not flash";
    ServedCentre::Play(1);
}

// Price, seats and speed; level in its band; what the upgrades cost.
std::string Service() {
    // Reads all eight texts together, so a purchase that changes a value it should leave alone
    // shows up as well.
    return Format("{0} {1} {2}, {3} of {4}, {5} {6} {7}", Read("info_group/price/number"),
                  Read("info_group/seat/number"), Read("info_group/efficiency/number"),
                  Read("info_group/jindutiaobg/nowlv"), Read("info_group/jindutiaobg/nextlv"),
                  Read("upgrade_group/price_up/Button/content/Text"),
                  Read("upgrade_group/seat_up/Button/content/Text"),
                  Read("upgrade_group/efficiency_up/Button/content/Text"));
}

TEST(ServicePage, RaisesPriceSeatsAndSpeed) {
    ServedCentre centre([](Server::Account& account) {
        account.player->GetBathStageData().AddService(1004);
        // Enough for the first upgrade of each kind, 200 + 100,000 + about 17,990, and for the
        // levels up to 25 after that, but far from the 50.00M of the next seat.
        account.player->SetCoin(200'000);
    });
    RegisterPages();
    PageMgr::ShowPage(servicePage, 1003);
    EXPECT_EQ(Read("title"), "Shower Room");
    EXPECT_EQ(Service(), "200 1/5 30.00/min, 1 of 25, 200 100.00K 17.99K");

    Buy("price_up/Button");
    EXPECT_EQ(Service(), "220 1/5 30.00/min, 2 of 25, 211 100.00K 17.99K");
    Buy("seat_up/Button");
    EXPECT_EQ(Service(), "220 2/5 30.00/min, 2 of 25, 211 50.00M 17.99K");
    EXPECT_FALSE(Finger::CanPress(servicePage, "upgrade_group/seat_up/Button"))
        << "the next one costs more";
    Buy("efficiency_up/Button");
    EXPECT_EQ(Service(), "220 2/5 31.50/min, 2 of 25, 211 50.00M 32.39K");

    // The button names the end of the current band, as the money left reaches that far. Arriving
    // at 25 starts the next band, up to 50.
    EXPECT_EQ(Read("upgrade_group/price_up/Buttonmax/Text/Text"), "⏫ To Lv 25");
    Buy("price_up/Buttonmax");
    EXPECT_EQ(Read("info_group/jindutiaobg/nowlv"), "25");
    EXPECT_EQ(Read("info_group/jindutiaobg/nextlv"), "50") << "a new band";
}

// What comes next costs many times as much.
TEST(ServicePage, ADoubleTapBuysOneSeatAndOneBandOfLevels) {
    ServedCentre centre(
        [](Server::Account& account) { account.player->SetCoin(BigInt(1) << 100); });
    RegisterPages();
    PageMgr::ShowPage(servicePage, 1003);
    for (const char* button : {"seat_up/Button", "price_up/Buttonmax"}) {
        for (int taps = 0; taps < 2; ++taps) {
            Finger::Tap(servicePage, std::string("upgrade_group/") + button);
            ServedCentre::Play(0.1);
        }
        ServedCentre::Play(1);
    }
    EXPECT_EQ(Read("info_group/seat/number"), "2/5");
    EXPECT_EQ(Read("info_group/jindutiaobg/nowlv"), "25");
}

// Who goes on tapping means it, whatever the rhythm.
TEST(ServicePage, QuickTapsBuyAllSeatsThatCanBePaid) {
    // Going from 1/5 to 5/5 takes four purchases, so eight taps leave room for every second one to
    // be ignored, which is what the test of the double tap asks for.
    constexpr int taps = 8;
    // The time that a tap itself takes. It is subtracted from the pause below, so a pause of 0.1 s
    // from tap to tap plays just 0.04 s in between.
    constexpr float tap = 0.06f;
    ServedCentre centre([](Server::Account& account) {
        // With 1003 that makes four services, a fresh one with a single seat for each of the four
        // rhythms.
        for (int building : {1004, 1006, 1007})
            account.player->GetBathStageData().AddService(building);
        account.player->SetCoin(BigInt(1) << 100);
    });
    RegisterPages();
    PageMgr::ShowPage(servicePage, 1003);
    for (const float pause : {0.1f, 0.15f, 0.2f, 0.28f}) {
        ServedCentre::Play(1);
        for (int i = 0; i < taps; ++i) {
            // The button disappears when the last seat is sold, and the remaining taps then have
            // nothing to hit.
            if (Finger::Find(servicePage, "upgrade_group/seat_up/Button")->Active())
                Finger::Tap(servicePage, "upgrade_group/seat_up/Button");
            ServedCentre::Play(pause - tap, 0.02f);
        }
        EXPECT_EQ(Read("info_group/seat/number"), "5/5") << pause << " s from tap to tap";
        Finger::Tap(servicePage, "table/nextButton");
    }
}

// The server has sold it, but this answer and the next ones get lost.
TEST(ServicePage, SellsOnlyAtPricesThatItShowsAlsoAfterALostAnswer) {
    struct Case {
        const char* pressed;
        const char* button;  // sells what got dearer by that
        const char* price;
    };
    ServedCentre centre(
        [](Server::Account& account) { account.player->SetCoin(BigInt(1) << 100); });
    RegisterPages();
    PageMgr::ShowPage(servicePage, 1003);
    // The rounds go on from each other: after the jump to level 25 one more level costs 809, and
    // after that one the way to the end of the band costs 46.22K.
    for (const auto& [pressed, button, price] :
         {Case{"seat_up/Button", "seat_up/Button", "50.00M"},
          {"price_up/Buttonmax", "price_up/Button", "809"},
          {"price_up/Button", "price_up/Buttonmax", "46.22K"}}) {
        SCOPED_TRACE(pressed);
        int requests = 0;
        Http::Serve(
            ServedCentre::address,
            [&](const std::string& path, const std::string& body) {
                // The server handles the request before the answer is dropped, so it has sold
                // while the client hears of an error. The purchase and the two requests after it
                // are lost this way; the fourth gets through.
                const std::string answer = centre.server->Answer(path, body);
                return ++requests <= 3 ? HttpAnswer{"", "lost"} : HttpAnswer{answer, ""};
            },
            0.1f);
        const std::string path = std::string("upgrade_group/") + button;
        Finger::Tap(servicePage, std::string("upgrade_group/") + pressed);
        for (int frames = 0; frames < 200; ++frames) {
            ServedCentre::Play(0.05f);
            // Looks at each of 200 steps of 0.05 s, ten seconds in all. A locked button may show
            // an old price, but as soon as it can be pressed the price must be the new one.
            if (!Finger::CanPress(servicePage, path)) continue;
            ASSERT_EQ(Read(path + "/content/Text"), price) << frames;
        }
        // Without this, a button that never opens again would pass the loop.
        EXPECT_TRUE(Finger::CanPress(servicePage, path));
    }
}

// On a slow network a save may come after the answer to a purchase that left later.
TEST(ServicePage, KeepsTheNewPriceWhenAnOldSaveComesLate) {
    ServedCentre centre(
        [](Server::Account& account) { account.player->SetCoin(BigInt(1) << 100); });
    RegisterPages();
    PageMgr::ShowPage(servicePage, 1003);
    std::string save;
    // The first round fetches a save and keeps its text. The second serves that same text again, 6
    // s late, so it is on its way while the purchase is made.
    for (float delay : {0.0f, 6.0f}) {
        Http::Serve(
            ServedCentre::address,
            [&](const std::string& path, const std::string& body) {
                if (save.empty()) save = centre.server->Answer(path, body);
                return HttpAnswer{save, ""};
            },
            delay);
        Game::ZRTHelperManager::RefreshSave();
        ServedCentre::Play(0.2f);
    }
    centre.Lose("");
    Finger::Tap(servicePage, "upgrade_group/price_up/Button");
    // Long enough for the purchase and then for the old save, which still tells of level 1. The
    // price must stay at 211 and not fall back to 200.
    ServedCentre::Play(10);
    EXPECT_EQ(Read("upgrade_group/price_up/Button/content/Text"), "211");
}

// The server sells at once, but its answer takes longer than a save that was asked for later.
TEST(ServicePage, SellsAgainWhenASaveToldOfThePurchaseFirst) {
    ServedCentre centre(
        [](Server::Account& account) { account.player->SetCoin(BigInt(1) << 100); });
    RegisterPages();
    PageMgr::ShowPage(servicePage, 1003);
    Game::ServerMessage::C2S_UpgradeServiceIncomeFeeLv request;
    request.uid = Hub().UID();
    request.serviceID = 1003;
    // Hands the purchase to the server directly, before the button is tapped, so it is sold at
    // once. The tap below gets this prepared answer 6 s later.
    const std::string answer = centre.server->Answer("/Tallowmere/option.do", ToJson(request));
    Http::Serve(
        ServedCentre::address,
        [=](const auto&, const auto&) {
            return HttpAnswer{answer, ""};
        },
        6);
    const std::string button = "upgrade_group/price_up/Button";
    Finger::Tap(servicePage, button);
    ServedCentre::Play(0.2f);
    centre.Lose("");
    Game::ZRTHelperManager::RefreshSave();
    // About 5.5 s after the tap: the save has already brought the new price of 211, but the answer
    // is still out, so the button stays locked. The next second brings the answer and opens it.
    ServedCentre::Play(5.3f);
    EXPECT_EQ(Read(button + "/content/Text"), "211");
    EXPECT_FALSE(Finger::CanPress(servicePage, button));
    ServedCentre::Play(1);
    EXPECT_TRUE(Finger::CanPress(servicePage, button));
}

TEST(ServicePage, OffersWhatCanBePaid) {
    // One coin less than the 200 of the first upgrade. The button for many levels then still names
    // the next one, Lv 2, but cannot be pressed.
    ServedCentre centre([](Server::Account& account) { account.player->SetCoin(199); });
    RegisterPages();
    PageMgr::ShowPage(servicePage, 1003);
    EXPECT_FALSE(Finger::CanPress(servicePage, "upgrade_group/price_up/Button"));
    EXPECT_FALSE(Finger::CanPress(servicePage, "upgrade_group/price_up/Buttonmax"));
    EXPECT_EQ(Read("upgrade_group/price_up/Buttonmax/Text/Text"), "⏫ To Lv 2");
    EXPECT_FALSE(Finger::CanPress(servicePage, "table/previousButton"))
        << "there is one service only";
    EXPECT_FALSE(Finger::CanPress(servicePage, "table/nextButton"));
}

TEST(ServicePage, LeadsFromServiceToService) {
    ServedCentre centre(
        [](Server::Account& account) { account.player->GetBathStageData().AddService(1004); });
    RegisterPages();
    PageMgr::ShowPage(servicePage, 1003);
    // The row of services has two ends and does not go round: the first has no previous one, the
    // last no next one.
    EXPECT_FALSE(Finger::CanPress(servicePage, "table/previousButton"));
    Finger::Tap(servicePage, "table/nextButton");
    EXPECT_EQ(Read("title"), "Scrub Room");
    EXPECT_FALSE(Finger::CanPress(servicePage, "table/nextButton"));
    Finger::Tap(servicePage, "table/previousButton");
    EXPECT_EQ(Read("title"), "Shower Room");
}

TEST(ServicePage, ShowsWhatComesNext) {
    ServedCentre centre([](Server::Account& account) {
        // Level 60 lies in the band from 50 to 75, so two bands are done, the third is under way
        // and the others are ahead.
        account.player->GetBathStageData().GetService(1003)->inComeLv = 60;
    });
    RegisterPages();
    PageMgr::ShowPage(servicePage, 1003);
    Finger::Tap(servicePage, "info_group/Button_info");
    Shot("level_list");
    EXPECT_EQ(Read("level_list/bg/title"), "Big profit boost at Lv. 75");
    const std::string bands = "level_list/bg/Scroll View/Viewport/Content/";
    Ref<SceneObject> list = Finger::Find(servicePage, bands + "iconbg1")->Parent();
    // The list has one child before its 24 bands, so band n is child n.
    EXPECT_EQ(list->ChildCount(), 1 + 24);
    struct Band {
        int number;
        const char* lv;
        const char* profit;
        float share;
        bool isAhead;
    };
    for (const Band& band : {Band{1, "25", "x2", 1, false},
                             {2, "50", "x3", 1, false},
                             {3, "75", "x4", 11 / 26.0f, true},
                             {4, "100", "x5", 0, true},
                             {24, "5000", "x1.00M", 0, true}}) {
        Ref<SceneObject> cell = list->Child(band.number);
        EXPECT_EQ(cell->Child("lv")->GetComponent<Text>()->Content(), band.lv);
        EXPECT_EQ(cell->Child("profitnumber")->GetComponent<Text>()->Content(), band.profit);
        EXPECT_FLOAT_EQ(cell->Child("jindutiaobg/bar")->GetComponent<Image>()->fillAmount,
                        band.share);
        EXPECT_EQ(cell->Child("getbg")->Active(), band.isAhead) << band.lv;
    }
    Finger::TapAt({10, 1200});
    EXPECT_FALSE(Finger::Find(servicePage, "level_list")->Active()) << "a tap beside it closes it";
}

}
