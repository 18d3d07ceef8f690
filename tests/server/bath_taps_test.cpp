/*
 * Puts a finger on points of the bath scene and checks what the game makes of it: a page opens, a
 * message goes out, coins or packets are taken, or nothing happens. The Tap helpers turn a
 * building or a point of the scene into a place on the screen with the main camera, and TapAt
 * reports press, slide and lift to Input with play in between. Several tests hang a Listener on
 * BathSceneClicked and compare its text `seen`, which they empty between taps so that each tap has
 * to account for itself. The last test puts red packets into the scene directly and follows how
 * objects and spots are used again.
 */
#include "game/bath/bath_scene_tags.h"
#include "game/bath/model_commond.h"
#include "game/bath/model_red_package.h"
#include "game/bath/scene_static_data.h"
#include "game/core/game_message_define.h"
#include "game/core/global_data_manager.h"
#include "game/core/guide_driver.h"
#include "platform/camera.h"
#include "platform/input.h"
#include "platform/ui/canvas.h"
#include "tables/bath/bath_guide.h"
#include "tests/game/empty_page.h"
#include "tests/game/listener.h"
#include "tests/server/served_centre.h"
#include "ui/framework/page_mgr.h"

#include <gtest/gtest.h>
#include <set>

using namespace Game;
using namespace Game::GlobalData;
using ID = Game::MessageCenter::GameMessageDefine;

namespace {

// A finger comes down on a point of the scene, slides and lifts.
void TapAt(Vector2 place, Vector2 slide = {}) {
    // Time passes between press and lift, so that the game has frames in which it sees the finger
    // down. The 0.3 seconds afterwards are for what the tap sets off, such as a question to the
    // server.
    Input::ReportDown(0, place);
    ServedCentre::Play(0.1f);
    Input::ReportMove(0, place + slide);
    Input::ReportUp(0, place + slide);
    ServedCentre::Play(0.3f);
}

void Tap(Vector3 point, Vector2 slide = {}) {
    // Worked out at the moment of the tap, because the place on the screen depends on where the
    // camera stands then.
    const Vector3 place = Camera::Main()->WorldToScreen(point);
    TapAt({place.x, place.y}, slide);
}

void Tap(int building, Vector2 slide = {}) {
    Tap(BathSceneClickTagManager::GetInstance()->GetTagTrans(building)->Position(), slide);
}

}

TEST(BathTaps, OpenThePageOfABuilding) {
    struct Case {
        int building;
        const char* page;
    };
    const Case cases[] = {{ChangeClothRight, "UIBathHouseUpgrade_Bath"},
                          {BathPool, "UIBathGateUpgrade_Bath"},
                          {ShowerRoom, "UIServiceUpgrade_Bath"},
                          {MassageRoom, "UICreateService_Bath"},
                          {CheckOutCounter, "UICheckOut_Bath"}};
    ServedCentre centre;
    for (const Case& test : cases) {
        PageMgr::Register<EmptyPage>(test.page);
        // A refresh replaces the save by another object, so comparing this pointer with the later
        // one shows whether the tap led to a question to the server.
        const auto save = Hub().bathPlayerData;
        Tap(test.building);
        UIPage* page = PageMgr::GetPage(test.page);
        ASSERT_TRUE(page && page->isActive()) << test.page;
        if (test.building == ShowerRoom) {
            // The page for services is told which one it is about. any_cast throws if the page was
            // given a value of another type.
            EXPECT_EQ(std::any_cast<int>(page->m_data), ShowerRoom);
        }
        EXPECT_NE(Hub().bathPlayerData, save) << "the server was asked first";
        // Closed again, so that the next tap meets the scene and not this page.
        PageMgr::ClosePage(page);
    }
}

TEST(BathTaps, HitSignsAndWhatStandsHigh) {
    ServedCentre centre;
    Listener listener({ID::BathSceneClicked});
    int signs = 0;
    for (SceneObject* root : Scenes::Roots())
        for (Ref<BathSceneClickTag> sign : root->GetComponentsInChildren<BathSceneClickTag>()) {
            // Signs are the tags with a canvas of their own; other tags belong to buildings. A
            // sign that is not active cannot be hit.
            if (!sign->Owner().GetComponent<Canvas>() || !sign->Owner().ActiveInScene()) continue;
            const Ui::Area area = Ui::AreaOf(sign->Owner());
            const Vector2 middle = (area.low + area.high) * 0.5f;
            // Where the interface covers the middle of a sign, the finger would hit the interface,
            // so that sign proves nothing.
            if (Ui::Raycast(middle)) continue;
            EXPECT_EQ(BathSceneClickTagManager::GetInstance()->SignAt(middle), sign);
            ++signs;
        }
    // Without this the test would pass even if the loop had skipped every sign.
    EXPECT_GE(signs, 4);
    Tap(SceneObject::Find("centre")->Child("s01_qian")->Position());
    EXPECT_NE(listener.seen, "") << "the coin over the vending machine";
}

// The players' changing rooms are two, with one page.
TEST(BathTaps, OpenBothChangingRooms) {
    ServedCentre centre;
    Listener listener({ID::BathSceneClicked});
    for (const Vector3 room : {Vector3{-10, 0, 5}, Vector3{-4, 0, 5}}) {
        Tap(room);
        // exchange hands over the text and leaves it empty, so the second room has to send a
        // message of its own. Both rooms answer as building 1001.
        EXPECT_EQ(std::exchange(listener.seen, ""),
                  "10157 BathSceneClicked clickedType=2 building=1001\n");
    }
}

TEST(BathTaps, HitTheHandForWhatItPointsAt) {
    ServedCentre centre;
    Listener listener({ID::BathSceneClicked});
    const Vector3 room = BathSceneClickTagManager::GetInstance()->GetTagCenter(ShowerRoom);
    for (const float height : {1.1f, 2.2f, 3.3f}) {
        Hub().sceneStaticData->RefreshArrowObj(true, room, ShowerRoom);
        centre.Play(0.1f);
        const Vector3 tip = Camera::Main()->WorldToScreen(room + Vector3{0, 1, 0});
        // Pixels for one unit of the scene: orthographicSize is half the height of the view. A
        // screen 1080 pixels high with a size of 10 gives 1080 / 20 = 54 pixels.
        const float unit = float(Screen::Height()) / (2 * Camera::Main()->orthographicSize);
        // `tip` already lies one unit above the room, hence the minus one. The three taps land
        // 0.1, 1.2 and 2.3 units further up the screen, and still have to count for the room
        // below.
        TapAt({tip.x, tip.y + (height - 1) * unit});
        EXPECT_EQ(std::exchange(listener.seen, ""),
                  "10157 BathSceneClicked clickedType=0 building=1003\n")
            << height;
        // The hand is taken away, so that each height begins with a newly shown one.
        Hub().sceneStaticData->RefreshArrowObj(false, {});
    }
}

TEST(BathTaps, SlideLittle) {
    ServedCentre centre;
    Listener listener({ID::BathSceneClicked});
    auto isTap = [&](Vector2 slide) {
        Tap(ShowerRoom, slide);
        return !std::exchange(listener.seen, "").empty();
    };
    EXPECT_TRUE(isTap({0, 0}));
    // This slide is about 8.6 pixels long, the root of 25 + 49, and still counts as a tap. The
    // next one, of 12 pixels, does not.
    EXPECT_TRUE(isTap({5, 7}));
    EXPECT_FALSE(isTap({0, 12}));
}

TEST(BathTaps, InTheTutorialHitOnlyWhatItAsksFor) {
    // Hands out its own `step`, which the test changes between taps. It is declared before the
    // centre and so is destroyed after it.
    struct Driver : GuideDriver {
        const Config::bath_guideCell* guideCell() const override { return &step; }
        bool IsCanClickSceneArea() const override {
            return step.guideType == Config::GuideType_Enum::sceneEvent;
        }
        Config::bath_guideCell step{};
    } driver;
    ServedCentre centre([](Server::Account& account) { account.player->guideStage = 2; });
    GuideDriver::Set(driver);
    Listener listener({ID::BathSceneClicked, ID::EnterNextGuideByClickSceneArea});
    // A step names its target by the number of the building, written as text. 1003 is the shower
    // room.
    driver.step.targetName = "1003";
    Tap(ShowerRoom);
    EXPECT_EQ(listener.seen, "") << "the step asks for no tap";
    // The target stays the same; now the step asks for a tap in the scene. A tap on another
    // building still has to do nothing.
    driver.step.guideType = Config::GuideType_Enum::sceneEvent;
    Tap(MassageRoom);
    EXPECT_EQ(listener.seen, "");
    Tap(ShowerRoom);
    // The right tap sends two messages in this order: the usual click, then the one that leads to
    // the next step with the building's number.
    EXPECT_EQ(listener.seen,
              "10157 BathSceneClicked clickedType=0 building=1003\n10221 MessageInt val=1003\n");
}

// The amounts over the counters and the vending machine.
static std::set<std::string> Floating() {
    // A set, so an amount that several texts show is counted once, and count gives 0 or 1.
    std::set<std::string> amounts;
    const Ref<Transform> root = Hub().sceneStaticData->GetCycleProcessRoot(Vending);
    for (Ref<Text> text : root->GetComponentsInChildren<Text>(true))
        amounts.insert(text->Content());
    return amounts;
}

TEST(BathTaps, CollectTheCoinsOfTheVendingMachine) {
    ServedCentre centre;
    const Ref<SceneObject> coin = SceneObject::Find("centre")->Child("s01_qian");
    Listener listener({ID::CollectVendingMachineReward});
    // 88 seconds and then 3 more lie on either side of the 90 after which the coin appears.
    centre.Play(88);
    EXPECT_FALSE(coin->Active());
    centre.Play(3);
    EXPECT_TRUE(coin->Active()) << "after 90 seconds of a new game";
    const BigInt coins(centre.Coins()), shown(centre.ShownCoins());
    Tap(coin->Position());
    EXPECT_EQ(BigInt(centre.Coins()), coins + 240) << "a quarter of a minute's income";
    EXPECT_EQ(BigInt(centre.ShownCoins()), shown + 240);
    EXPECT_FALSE(coin->Active());
    // A wall of the changing room hides its lower part.
    const Vector3 machine =
        BathSceneClickTagManager::GetInstance()->GetTagCenter(Vending) + Vector3{0, 0.5f, 0};
    // The pauses and the taps between them make about 41 seconds since the coin was taken, less
    // than the 45 that the next one needs. The 5 seconds after the loop then lead past it.
    for (float pause : {0.0f, 20.0f, 20.0f}) {
        centre.Play(pause);
        Tap(machine);
    }
    // One message for the coin and none for the three taps on the machine.
    EXPECT_EQ(listener.seen, "10224 Message\n") << "too early";
    EXPECT_EQ(Floating().count("240"), 1u);
    EXPECT_EQ(Floating().count("0"), 0u);
    EXPECT_FALSE(coin->Active());
    centre.Play(5);
    EXPECT_TRUE(coin->Active()) << "from then on after 45 seconds";
}

TEST(BathTaps, TakeRedPackets) {
    ServedCentre centre([](Server::Account& account) {
        // The fields are the packet's number, whether it is big, and its diamonds. Number 5 is
        // listed twice, with different amounts.
        account.player->redPackList = {
            {5, false, 10}, {5, false, 12}, {6, true, 500}, {7, false, 3}};
    });
    PageMgr::Register<EmptyPage>("UIBigRedPackage_Bath");
    ModelRedPackage& packages = *Hub().modelRedPackage;
    ASSERT_EQ(packages.packageDict.size(), 3u) << "a packet that is listed twice lies there once";
    const Ref<BathRedPackageClickTag> small = packages.GetPackage(5);
    EXPECT_EQ(small->diamond.GetInt(), 12);
    EXPECT_FALSE(packages.GetPackage(8));

    const int diamonds = Hub().bathPlayerData->diamond.GetInt();
    Tap(small->Owner().Position() + Vector3{0, 0.5f, 0});
    // The later entry decides what the packet in the scene shows, 12, but the server pays by the
    // first one with this number, 10.
    EXPECT_EQ(Hub().bathPlayerData->diamond.GetInt(), diamonds + 10);
    EXPECT_TRUE(small->isFree);
    EXPECT_FALSE(small->Owner().Active());

    // The server takes the packet and pays, but the game does not hear of it. The diamonds and the
    // end of the packet have to come with the next save: 10 and now 3 make 13.
    centre.LoseAnswer("PickRedPackage");
    Tap(packages.GetPackage(7)->Owner().Position() + Vector3{0, 0.5f, 0});
    ServedCentre::Play(1);
    EXPECT_EQ(Hub().bathPlayerData->diamond.GetInt(), diamonds + 13);
    EXPECT_TRUE(packages.GetPackage(7)->isFree) << "the save tells that it was taken";

    Tap(packages.GetPackage(6)->Owner().Position() + Vector3{0, 0.5f, 0});
    const UIPage* page = PageMgr::GetPage("UIBigRedPackage_Bath");
    ASSERT_TRUE(page);
    // A big packet opens a page instead of paying at once. Its number is handed over as a 64-bit
    // integer, and asking for an int here would throw.
    EXPECT_EQ(std::any_cast<std::int64_t>(page->m_data), 6);
}

TEST(BathTaps, RedPacketsLieOnFreeSpotsOnly) {
    ServedCentre centre;
    ModelRedPackage& packages = *Hub().modelRedPackage;
    for (int id = 1; id <= 6; ++id) packages.SpawnPackage(id, false, id);
    EXPECT_EQ(packages.packageDict.size(), 5u) << "the first centre has five spots";
    EXPECT_FALSE(packages.GetPackage(6));

    const Ref<BathRedPackageClickTag> second = packages.GetPackage(2);
    const Vector3 place = second->Owner().Position();
    // A number that already lies in the scene gets new values on the same object and takes no
    // second spot.
    packages.SpawnPackage(2, true, 20);
    EXPECT_TRUE(second->isBig);
    EXPECT_EQ(second->diamond.GetInt(), 20);
    packages.FreePackage(2);
    // A save from before the packet was taken may still list it. Its number must not bring it
    // back.
    packages.SpawnPackage(2, false, 21);
    EXPECT_FALSE(second->Owner().Active()) << "it was taken";

    packages.SpawnPackage(9, false, 1);
    EXPECT_EQ(packages.GetPackage(9), second) << "the same object serves again";
    EXPECT_EQ(second->Owner().Position(), place);
    EXPECT_TRUE(second->Owner().Active());
    // With its object in use for packet 9, the number 2 is forgotten.
    EXPECT_FALSE(packages.GetPackage(2));

    // Each refresh shows one that was taken and one that is new.
    auto placeOf = [&](int id) { return packages.GetPackage(id)->Owner().Position(); };
    for (int id = 10; id < 40; ++id) {
        // Neighbouring passes share a number: 10 and 11, then 11 and 12. The old packet has to
        // keep its spot while the new one finds another.
        Hub().bathPlayerData->redPackList = {{id, false, 1}, {id + 1, false, 1}};
        packages.FollowSave();
        ASSERT_NE(placeOf(id), placeOf(id + 1)) << "packets " << id << " and " << id + 1;
    }
}
