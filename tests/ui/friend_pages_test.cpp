/*
 * Plays through cashing out diamonds and inviting friends, by finger, against a served centre.
 * Each test registers the pages first, then prepares the account on the server's side, and lets
 * time pass with Play after a tap, because answers do not come at once. Requests and answers are
 * lost on purpose in places, to see that nothing is paid twice and that a page recovers. What the
 * pages say is compared with the save and with what the server holds.
 */
#include "game/core/bath_player_data.h"
#include "game/core/global_data_manager.h"
#include "platform/http.h"
#include "platform/native_layer.h"
#include "platform/settings.h"
#include "tests/server/served_centre.h"
#include "tests/test_folder.h"
#include "tests/ui/finger.h"
#include "tests/ui/shot.h"
#include "ui/bath/pages.h"
#include "ui/framework/page_mgr.h"

#include <filesystem>
#include <gtest/gtest.h>

namespace {

TEST(CashOutPage, PaysWhatTheServerGrants) {
    RegisterPages();
    ServedCentre centre([](Server::Account& account) { account.player->SetDiamond(7000); });
    Finger::Tap("UIMain_Bath", "MoneyGroup/DiamondNumber/TXButton");
    ServedCentre::Play(1);
    const char* page = "UICashOut_Bath";
    const std::string holder = "cashout/huadongquyu/Scroll View/Viewport/Content/";
    Shot("cash_out");
    // Ten thousand diamonds make one yuan, so 7000 of them read as 0.70.
    EXPECT_EQ(Finger::Read(page, holder + "header/Text"), "0.70 yuan");
    EXPECT_FALSE(Finger::Find("UIMain_Bath", "MoneyGroup")->Active());
    Finger::Tap(page, "cashout/tixian/bg/Button");
    ServedCentre::Play(1);
    ASSERT_TRUE(Finger::IsOpen("UICashOut_Feedback_Bath"));
    Shot("cash_out_paid");
    EXPECT_TRUE(Finger::Find("UICashOut_Feedback_Bath", "info_group/suc")->Active());
    // The exact price is left open here. The rest is kept to show further down that nothing else
    // was taken.
    const int left = BathSave().GetDiamond().GetInt();
    EXPECT_LT(left, 7000);
    Finger::Tap("UICashOut_Feedback_Bath", "info_group/Button");
    ServedCentre::Play(1);

    // What is too dear or not earned yet is refused with the reason.
    Ref<SceneObject> cells = Finger::Find(page, holder + "Comp_Cell/Content_Cell");
    // Cells can be inactive, so the search runs backwards from the end to the last one that shows.
    // It needs at least one active cell.
    int last = cells->ChildCount() - 1;
    while (!cells->Child(last)->Active()) --last;
    Finger::Tap(cells->Child(last)->Child("bg"));
    Finger::Tap(page, "cashout/tixian/bg/Button");
    ServedCentre::Play(1);
    Shot("cash_out_refused");
    EXPECT_TRUE(Finger::Find("UICashOut_Feedback_Bath", "info_group/fail")->Active());
    Finger::Tap("UICashOut_Feedback_Bath", "info_group/Button");

    Finger::Tap(page, "cashout/title/tixianjilu");
    ServedCentre::Play(1);
    Shot("cash_out_list");
    Finger::Tap("UICashOutRecord_Bath", "biaoti/fanhui");
    ServedCentre::Play(1);  // or the next arrow, in the same place, takes it for a double tap
    Finger::Tap(page, "cashout/title/fanhui");
    EXPECT_TRUE(Finger::Find("UIMain_Bath", "MoneyGroup")->Active());
    // After the save is fetched again the balance must still be what the one payment left, so
    // neither the refusal nor the look at the list cost anything.
    ServedCentre::Refresh();
    EXPECT_EQ(BathSave().GetDiamond().GetInt(), left);
}

// The answer gets lost, and the save brings the news. There is no end to the offer.
TEST(CashOutPage, PaysOnceHoweverOftenThePlayerTaps) {
    RegisterPages();
    ServedCentre centre([](Server::Account& account) { account.player->SetDiamond(100'000); });
    Finger::Tap("UIMain_Bath", "MoneyGroup/DiamondNumber/TXButton");
    ServedCentre::Play(1);
    const char *page = "UICashOut_Bath", *button = "cashout/tixian/bg/Button";
    const std::string holder = "cashout/huadongquyu/Scroll View/Viewport/Content/";
    // The fourth offer costs 2.00 yuan, which is 20,000 diamonds.
    const auto offer = Finger::Find(page, holder + "Comp_Cell/Content_Cell")->Child(3)->Child("bg");
    auto shown = [&] { return Finger::Read(page, holder + "header/Text"); };
    // The server carries out the request, but the page does not hear of it and must learn from the
    // save that it was paid.
    centre.LoseAnswer("CashOut", 0.5f);
    // The limit keeps the test from hanging if the news never come. A round is two taps of 0.06
    // seconds each, so 50 rounds last about 6 seconds.
    for (int taps = 0; taps < 50 && shown() == "10.00 yuan"; ++taps) {
        Finger::Tap(offer);
        Finger::Tap(page, button);
    }
    EXPECT_EQ(shown(), "8.00 yuan");
    ServedCentre::Play(2);
    // 100,000 less one payment of 20,000. A second payment would leave 60,000.
    EXPECT_EQ(centre.ServerDiamonds(), 80'000);

    // From here on each request fails with an error, so the page cannot know whether the server
    // has paid. The button has to stay locked until that is settled, or a new tap could pay again.
    Http::Serve(ServedCentre::address, [](auto&, auto&) { return HttpAnswer{"", "gone"}; });
    Finger::Tap(page, button);
    ServedCentre::Play(1);
    EXPECT_FALSE(Finger::CanPress(page, button)) << "it may be paid";
    centre.Lose("");
    ServedCentre::Play(5);
    EXPECT_TRUE(Finger::CanPress(page, button));
}

TEST(FriendPage, CollectsWhatFriendsBroughtAndInvitesMore) {
    TestFolder folder;  // for the picture that is shared
    Settings::Open(folder.path);
    RegisterPages();
    ServedCentre centre([](Server::Account& account) {
        // 340 diamonds are 0.034 yuan, which the page shows with two decimals as 0.03.
        account.player->friendSplitDiamond.diamondTomorrow = 340;
        account.friends = {
            {"1", "Mia", true, 120, 500}, {"2", "Lee", true, 30, 30}, {"3", "Bo", false}};
    });
    const char* page = "UIFriend_Bath";
    // The first try to open the page loses its request for the list, and the page must stay
    // closed. The second try shows that the button still works after that.
    centre.Lose("RMBFriendShow");
    Finger::Tap("UIMain_Bath", sideButtons + "ShareButton");
    ServedCentre::Play(1);
    EXPECT_FALSE(Finger::IsOpen(page)) << "without the list there is nothing to see";
    centre.Lose("", 0.5f);
    Finger::Tap("UIMain_Bath", sideButtons + "ShareButton");
    ServedCentre::Play(0.2f);
    EXPECT_FALSE(Finger::Find(page, "ToggleGroup/Panel_b")->Active()) << "one tab, also at first";
    ServedCentre::Play(1);
    Shot("friends");
    EXPECT_EQ(Finger::Read(page, "ToggleGroup/Panel_a/Image/Text"), "0.03 yuan");
    Finger::Tap(page, "ToggleGroup/Panel_a/Image/Button");
    ServedCentre::Play(1);
    EXPECT_EQ(BathSave().GetDiamond().GetInt(), 340);
    // Once collected, the amount drops to zero and the button locks, so the same diamonds cannot
    // be taken twice. The total that was collected keeps the 340.
    EXPECT_FALSE(Finger::CanPress(page, "ToggleGroup/Panel_a/Image/Button"));
    EXPECT_EQ(Finger::Read(page, "ToggleGroup/Panel_a/Image/Text"), "0.00 yuan");
    EXPECT_EQ(Finger::Read(page, "mingrikeling/leijilingqu/hongbaobi"), "340");
    Finger::Tap(page, "ToggleGroup/Button_b");
    ServedCentre::Play(1);
    Shot("friends_others");
    Finger::Tap(page, "ToggleGroup/Button_c");
    ServedCentre::Play(1);
    Shot("friends_help");
    Finger::Tap(page, "ToggleGroup/Button_b");
    ServedCentre::Play(1);
    Ref<SceneObject> slots = Finger::Find(page, "ToggleGroup/Panel_b/Scroll View/Viewport/Content");
    // Only one of the three friends takes a slot on this tab, and it comes before the invitations.
    EXPECT_EQ(slots->ChildCount(), 6) << "a friend and five invitations";
    Finger::Tap(slots->Child(0));
    EXPECT_FALSE(Finger::IsOpen("UIShare_Bath")) << "a friend is no invitation";
    Finger::Tap(slots->Child(1));
    ServedCentre::Play(0.5f);
    EXPECT_TRUE(Finger::IsOpen("UIShare_Bath"));
    // The link that is shared must carry the very code that the player sees on the page.
    EXPECT_TRUE(Hub().shareUrl.ends_with("=" + Finger::Read("UIShare_Bath", "code")));
    Shot("share");
    Finger::Tap("UIShare_Bath", "NoCap/btnShare");
    ServedCentre::Play(1);
    EXPECT_FALSE(Finger::IsOpen("UIShare_Bath"));
    const std::string picture = Settings::Folder() + "/Screenshot.png";
    // More than a thousand bytes shows that a picture was really written, not just an empty file.
    // The same path must then have reached the native layer.
    EXPECT_GT(std::filesystem::file_size(picture), 1000u);
    EXPECT_EQ(NativeLayer::shared.back(), picture);
    Shot("shared");
}

}
