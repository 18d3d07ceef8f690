/*
 * Plays the pages on which the bath centre is extended, as a player would. A lambda given to
 * ServedCentre prepares the account, RegisterPages makes the pages known and PageMgr::ShowPage
 * opens one by name. From then on the tests work through widget paths: Offer, Shows and
 * Finger::Read look, Finger::Tap presses. A purchase needs an answer, so time has to be played
 * between a tap and the check of what it bought. Several accounts hold exactly a price or one coin
 * less, which ties them to the amounts in the expected texts.
 */
#include "game/bath/model_bath_house.h"
#include "game/bath/model_red_package.h"
#include "game/bath/model_service.h"
#include "game/core/game_messages.h"
#include "game/core/global_data_manager.h"
#include "net/server_messages.h"
#include "net/service_request.h"
#include "platform/camera.h"
#include "platform/http.h"
#include "platform/json.h"
#include "platform/ui/controls.h"
#include "tests/game/listener.h"
#include "tests/server/served_centre.h"
#include "tests/ui/finger.h"
#include "tests/ui/shot.h"
#include "ui/bath/pages.h"
#include "ui/framework/page_mgr.h"

#include <gtest/gtest.h>

using namespace Game;
using ID = MessageCenter::GameMessageDefine;

namespace {

// What an offer says: its price, "no" before it when it cannot be pressed, "done" without a button.
std::string Offer(const char* page, const std::string& button) {
    Ref<SceneObject> object = Finger::Find(page, button);
    // A hidden button is told apart first, as its flag and price would say nothing about a sold
    // offer. Otherwise the result is "28.00B" or "no 28.00B".
    if (!object->Active()) return "done";
    const bool canPress = object->GetComponent<Button>()->interactable;
    return (canPress ? "" : "no ") + Finger::Read(page, button + "/content/Text");
}

bool Shows(const char* page, const std::string& path) { return Finger::Find(page, path)->Active(); }

TEST(PoolPage, LetsMoreGuestsIn) {
    ServedCentre centre([](Server::Account& account) {
        // One level below the last, so a single purchase reaches 150 and the page has to take on
        // its final look. The coins are 2 to the power of 160, about 1.46e48, hence the BigInt.
        account.player->GetBathStageData().bathHouse->cdLv = 149;
        account.player->SetCoin(BigInt(1) << 160);
    });
    RegisterPages();
    const char* page = "UIBathGateUpgrade_Bath";
    PageMgr::ShowPage(page);
    EXPECT_EQ(Finger::Read(page, "info_group/efficiency/number"), "128.40/min");
    // Offer begins with "no" when the button cannot be pressed, so these two digits check the
    // amount and the button at once.
    EXPECT_EQ(Offer(page, "upgrade_group/efficiency_up/Button").substr(0, 2), "14");
    Finger::Tap(page, "upgrade_group/efficiency_up/Button");
    ServedCentre::Play(1);
    EXPECT_EQ(Offer(page, "upgrade_group/efficiency_up/Button"), "done");
    EXPECT_TRUE(Shows(page, "upgrade_group/efficiency_up/lvmax"));
    EXPECT_EQ(Finger::Read(page, "info_group/jindutiaobg/nowlv"), "150");
    EXPECT_EQ(Finger::Find(page, "info_group/jindutiaobg/bar")->GetComponent<Image>()->fillAmount,
              1);
}

TEST(ChangingRoomPage, SellsLockersAndCountsGuests) {
    ServedCentre centre([](Server::Account& account) { account.player->SetCoin(5'000); });
    RegisterPages();
    const char* page = "UIBathHouseUpgrade_Bath";
    PageMgr::ShowPage(page);
    EXPECT_EQ(Finger::Read(page, "info_group/seattotal/number"), "8");
    EXPECT_EQ(Offer(page, "upgrade_group/seat_up/Button"), "5.00K") << "just enough";
    Finger::Tap(page, "upgrade_group/seat_up/Button");
    ServedCentre::Play(1);
    EXPECT_EQ(Finger::Read(page, "info_group/seattotal/number"), "16");
    // Twenty seconds in steps of 0.2: the number on the page has to follow the model's queue at
    // each step, not just at the end.
    for (int i = 0; i < 100; ++i) {
        ServedCentre::Play(0.2f);
        EXPECT_EQ(Finger::Read(page, "info_group/seated/number"),
                  std::to_string(Hub().modelBathHouseS->GetModel()->currServiceQueue));
    }
}

TEST(BuildPage, BuildsOneServiceAfterTheOther) {
    ServedCentre centre([](Server::Account& account) { account.player->SetCoin(3'000'000); });
    RegisterPages();
    const char* page = "UICreateService_Bath";
    PageMgr::ShowPage(page);
    const std::string list = "Scroll View/Viewport/Content/";
    // For 1004 the button is service_1004/Button_1004 and the text service_1004/txt, both below
    // the list.
    auto row = [&](int building) {
        const std::string service = Format("{0}service_{1}/", list, building);
        return Offer(page, Format("{0}Button_{1}", service, building)) + ": " +
               Finger::Read(page, service + "txt");
    };
    EXPECT_EQ(row(1003), "done: A hot shower, a fresh start");
    EXPECT_EQ(row(1004), "3.00M: Scrubbed clean, good as new");
    // Two different reasons keep an offer shut: 1006 waits for the service before it, 1008 for a
    // better centre. The red text tells which, the "no" comes from the button.
    EXPECT_EQ(row(1006), "no 250.00M: <color=#DA3841FF>Unlocked by building Scrub Room</color>");
    EXPECT_EQ(row(1008),
              "no 20.00T: <color=#DA3841FF>Unlocked by upgrading to Mid-Range Bath Centre</color>");
    Finger::Tap(page, list + "service_1004/Button_1004");
    ServedCentre::Play(1);
    EXPECT_EQ(row(1004), "done: Scrubbed clean, good as new");
    // The condition is met, so the plain description replaces the red text. The "no" stays, since
    // the three million went into 1004.
    EXPECT_EQ(row(1006), "no 250.00M: Sweat your worries away");
}

TEST(BuildingPages, BeginWithWhatComesNext) {
    // The data of centre 5 is added before sceneID names it, and the services go in last, when
    // GetBathStageData is to give the new centre's data. With 1012 built, 1013 comes next, and
    // after centre 5 comes city_6.
    ServedCentre centre([](Server::Account& account) {
        constexpr int scene = 5;
        account.player->AddBathStageData(scene);
        account.player->sceneID = scene;
        account.player->SetDefaultStage();
        for (int building : {1004, 1006, 1007, 1008, 1009, 1010, 1011, 1012})
            account.player->GetBathStageData().AddService(building);
    });
    RegisterPages();
    for (const auto& [page, button] :
         {std::pair{"UICreateService_Bath", "service_1013/Button_1013"},
          {"UICreateScene_Bath", "city_6/Button_6"}}) {
        PageMgr::ShowPage(page);
        // The test does not scroll: the next offer has to be within reach as soon as the page
        // opens. No expectation follows, so the tap itself is the check.
        Finger::Tap(page, std::string("Scroll View/Viewport/Content/") + button);
        PageMgr::ClosePage(page);
    }
}

// Also when the answer to the move gets lost.
class NewBranch : public testing::TestWithParam<const char*> {};

TEST_P(NewBranch, MovesOnToTheNextCentre) {
    ServedCentre centre([](Server::Account& account) {
        account.player->SetCoin(BigInt("28000000000"));
        account.player->redPackList = {{5, false, 10}};
    });
    centre.LoseAnswer(GetParam());
    RegisterPages();
    const char* page = "UICreateScene_Bath";
    PageMgr::ShowPage(page);
    const std::string list = "Scroll View/Viewport/Content/";
    EXPECT_TRUE(Shows(page, list + "city_0/nowcity"));
    EXPECT_EQ(Offer(page, list + "city_1/Button_1"), "28.00B") << "just enough";
    EXPECT_EQ(Offer(page, list + "city_2/Button_2"), "no 15.00aa");
    Finger::Tap(page, list + "city_1/Button_1");
    // bg is there right after the tap, before any time was played. Closing the page in this state
    // must not stop the move.
    EXPECT_TRUE(Shows(page, "bg"));
    PageMgr::ClosePage(page);  // as the back key does
    ServedCentre::Play(20);
    EXPECT_EQ(Hub().bathPlayerData->sceneID, 1);
    EXPECT_TRUE(Hub().bathPlayerData->GetReadySave());
    ASSERT_TRUE(Hub().isLoadedModule);
    PageMgr::ShowPage(page);
    EXPECT_FALSE(Shows(page, "bg"));
    EXPECT_TRUE(Shows(page, list + "city_0/soldout"));
    EXPECT_TRUE(Shows(page, list + "city_1/nowcity"));
    EXPECT_TRUE(Hub().modelRedPackage->GetPackage(5)) << "red packets move along";
}

// LoseAnswer gets this name. The first run is the plain move, the second loses the answer to
// CreateScene, and both must end in the same state.
INSTANTIATE_TEST_SUITE_P(Loses, NewBranch, testing::Values("nothing", "CreateScene"));

TEST(NewBranchPage, GivesTheScreenBackWhenTheServerFails) {
    ServedCentre centre(
        [](Server::Account& account) { account.player->SetCoin(BigInt("28000000000")); });
    RegisterPages();
    const char* page = "UICreateScene_Bath";
    const auto save = Hub().bathPlayerData;
    // A well-formed answer that carries the save as it was, still in centre 0, and so must not
    // count as a move.
    const ServerMessage::S2C_CreateScene withoutTheNew{save, "1", -1};
    const std::string text = ToJson(
        Skelmir::Common::Service::Response<ServerMessage::S2C_CreateScene>{withoutTheNew, "", ""});
    // The first answer is a failed transfer without a body, the second arrives but brings nothing
    // new. After the first nobody knows what the server did, so the page closes; after the second
    // it stays open with the old offer.
    for (const HttpAnswer& answer : {HttpAnswer{"", "gone"}, HttpAnswer{text, ""}}) {
        PageMgr::ShowPage(page);
        Http::Serve(ServedCentre::address, [=](auto&, auto&) { return answer; });
        Finger::Tap(page, "Scroll View/Viewport/Content/city_1/Button_1");
        ServedCentre::Play(20);
        EXPECT_EQ(Finger::IsOpen(page), answer.error.empty())
            << "it may be built: then the server would sell the one after it for its price";
        EXPECT_EQ(Hub().bathPlayerData->sceneID, 0);
        EXPECT_TRUE(Hub().bathPlayerData->GetReadySave());
        EXPECT_FALSE(Shows(page, "bg"));
        EXPECT_EQ(Offer(page, "Scroll View/Viewport/Content/city_1/Button_1"), "28.00B");
    }
}

TEST(OverviewPage, MarksTheBestAndTheWeakestAndLeadsToThem) {
    ServedCentre centre([](Server::Account& account) {
        for (int building : {1004, 1006}) account.player->GetBathStageData().AddService(building);
        // Five prices of 400 are 2000, and 1999 is one coin short, so 1002 must not be marked as
        // weak yet.
        account.player->SetCoin(5 * 400 - 1);
    });
    RegisterPages();
    const char* page = "UIOverview_Bath";
    Listener tasks({ID::FinishTask});
    PageMgr::ShowPage(page);
    EXPECT_FALSE(Shows(page, "info_group/1002/group/bad")) << "a coin is missing to five prices";
    const std::string list = "Scroll View/Viewport/Content/";
    EXPECT_TRUE(Shows(page, list + "service_1003/bad"));
    EXPECT_TRUE(Shows(page, list + "service_1006/good"));
    EXPECT_FALSE(Shows(page, list + "service_1007"));
    // The profit is not value times efficiency here: 200 times 30 would be 6.00K.
    EXPECT_EQ(Finger::Read(page, list + "service_1003/txt"),
              "Value: 200\nProfit: 1.00K/min\nService efficiency: 30.00/min");
    ServedCentre::Play(1);
    EXPECT_NE(tasks.seen, "") << "to look is a task";

    Finger::Tap(page, list + "service_1004");
    ServedCentre::Play(5);
    UIPage* service = PageMgr::GetPage("UIServiceUpgrade_Bath");
    ASSERT_TRUE(service && service->isActive());
    EXPECT_EQ(Finger::Read("UIServiceUpgrade_Bath", "title"), "Scrub Room");
    PageMgr::ClosePage(service);

    tasks.seen.clear();
    PageMgr::ShowPage(page);
    ServedCentre::Play(1);
    EXPECT_EQ(tasks.seen, "") << "once is enough";
}

TEST(PerksPage, SellsForDiamonds) {
    ServedCentre centre([](Server::Account& account) {
        // 230 is 30 for perk 0 and 200 for perk 7, so after the first purchase the second can
        // still just be paid. The coins are for building 1004 further down.
        account.player->SetDiamond(230);
        account.player->SetCoin(3'000'000);
    });
    RegisterPages();
    const char* page = "UIPermanentBuff_Bath";
    PageMgr::ShowPage(page);
    const std::string list = "Scroll View/Viewport/Content/";
    // Joins what the perk gives now, what the next level gives, and the offer.
    auto perk = [&](int id) {
        const std::string cell = Format("{0}{1}/", list, id);
        return Finger::Read(page, cell + "xiaoguo") + ", " + Finger::Read(page, cell + "txt") +
               ", " + Offer(page, cell + "Button_0");
    };
    EXPECT_EQ(perk(0), "+0%, Guest walking speed +5%, 30");
    EXPECT_EQ(perk(3), "+0, Team Boost time +5 seconds, 50");
    EXPECT_EQ(perk(7), "+0%, Shower Room service speed +50%, 200");
    EXPECT_EQ(perk(29).substr(0, 22), "+0, Number of lockers ");
    Finger::Tap(page, list + "0/Button_0");
    ServedCentre::Play(0.2f);
    EXPECT_EQ(perk(0), "+5%, Guest walking speed +10%, 50");
    EXPECT_EQ(perk(7), "+0%, Shower Room service speed +50%, 200") << "just enough";
    Hub().bathPlayerData->SetDiamond(1000);
    // The levels go straight into the save, past the shop. The page is closed and shown anew
    // below, so that it has to draw from them.
    Hub().bathPlayerData->permanentBuff.GetBuff(7, 1003)->LV = 1;
    Hub().bathPlayerData->permanentBuff.GetBuff(8, 1003)->LV = 2;
    PageMgr::ClosePage(page);
    ServedCentre::Ask(ID::CreateService, 1004);
    PageMgr::ShowPage(page);
    EXPECT_EQ(perk(7), "+50%, Shower Room service speed +50%, done");
    EXPECT_EQ(perk(18)[0], '-') << "makes something cheaper";
    Ref<SceneObject> cells = Finger::Find(page, list + "0")->Parent();
    EXPECT_EQ(cells->Child(cells->ChildCount() - 1)->Name(), "19") << "new ones come last";
}

TEST(DecorationPage, MakesDecorationsOfFragments) {
    ServedCentre centre([](Server::Account& account) {
        auto& save = *account.player;
        save.AddBathStageData(1);
        save.SetStageFromSceneID(1, 0);
        save.sceneID = 1;
        // Slot 1 of service 1003 gets 12 fragments and slot 0 none. Centre 1 is added and chosen
        // first, so that they land there.
        save.GetBathStageData().AddDecoration(1003, 1, 12);
        for (int service : {1004, 1006, 1007, 1008}) save.GetBathStageData().AddService(service);
    });
    RegisterPages();
    const char* page = "UIServiceDecorationNew_Bath";
    PageMgr::ShowPage(page, BathBuilding::ShowerRoom);
    EXPECT_FALSE(Shows(page, "decorate/infobg/okButton")) << "the first slot has no fragments";
    EXPECT_TRUE(Shows(page, "decorate/zswcard_1/lvup"));
    // 12 are held and 1 is needed. Combining uses up that one and the next level needs 2, hence
    // 11/2 below.
    EXPECT_EQ(Finger::Read(page, "decorate/zswcard_1/jindutiaobg/profitnumber"), "12/1");
    Finger::Tap(page, "decorate/zswcard_1/Button_1");
    ServedCentre::Play(3);
    Shot("decorations");
    // The viewport runs from 0 to 1 both ways: the decoration has to be in the middle across and
    // at about 0.7 in height.
    auto isInView = [](const SceneObject& decoration) {
        const Vector3 place = Camera::Main()->WorldToViewport(decoration.Position());
        EXPECT_NEAR(place.x, 0.5f, 0.01f);
        EXPECT_NEAR(place.y, 0.7f, 0.1f) << "above the page";
    };
    isInView(*Hub().modelServiceS->GetDecorationRoot(BathBuilding::ShowerRoom, 1));
    EXPECT_EQ(Finger::Read(page, "decorate/infobg/title"), "Cedar Bucket");
    EXPECT_EQ(Finger::Read(page, "decorate/infobg/okButton/tips"), "Combine");
    Finger::Tap(page, "decorate/infobg/okButton");
    ServedCentre::Play(1);
    EXPECT_EQ(Finger::Read(page, "decorate/zswcard_1/jindutiaobg/profitnumber"), "11/2");
    EXPECT_EQ(Finger::Read(page, "decorate/infobg/okButton/tips"), "Upgrade");
    EXPECT_FALSE(Shows(page, "decorate/zswcard_1/unlock"));

    Finger::Tap(page, "decorate/close");
    PageMgr::ShowPage(page, BathBuilding::RedMassageRoom);
    ServedCentre::Play(3);
    Shot("decorations_by_seat");
    // In this room the decoration stands at the seats, so the child for seat 0 has to be in view,
    // not the root that holds it.
    isInView(*Hub().modelServiceS->GetDecorationRoot(BathBuilding::RedMassageRoom, 0)->Child("0"));
}

}
