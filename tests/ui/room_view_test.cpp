/*
 * Follows the camera when a room is tapped: it moves in until the room stands above the upgrade
 * page, goes along to the next room, and returns to its old view when the page closes or never
 * comes. The tests run a ServedCentre, note the view near the start and compare with it after
 * giving the camera time to settle. A smaller view size means a closer look.
 */
#include "game/bath/bath_scene_tags.h"
#include "platform/camera.h"
#include "tests/server/served_centre.h"
#include "tests/ui/finger.h"
#include "tests/ui/shot.h"
#include "ui/bath/pages.h"
#include "ui/framework/easy_camera_move.h"

#include <gtest/gtest.h>

namespace {

constexpr char upgradePage[] = "UIServiceUpgrade_Bath";

// Where a building is on the screen, in shares of it from the lower left corner.
Vector3 PlaceOf(int building) {
    return Camera::Main()->WorldToViewport(
        Game::BathSceneClickTagManager::GetInstance()->GetTagTrans(building)->Position());
}

// The room has to be near the middle of the width and in the upper part of the height, where the
// page leaves it visible. The ranges are wide because rooms differ in place.
bool IsAbovePage(int building) {
    const Vector3 place = PlaceOf(building);
    return place.x > 0.4f && place.x < 0.6f && place.y > 0.55f && place.y < 0.9f;
}

bool HasSideButtons() { return Finger::Find("UIMain_Bath", "SetMainShow")->Active(); }

TEST(RoomView, ARoomStandsAboveItsPageUntilItCloses) {
    RegisterPages();
    ServedCentre centre(
        [](Server::Account& account) { account.player->GetBathStageData().AddService(1004); });
    ServedCentre::Play(2);
    Finger::TapBuilding(1003);
    const EasyCameraMove::View before = EasyCameraMove::GetInstance()->CurrentView();
    ServedCentre::Play(3);
    ASSERT_TRUE(Finger::IsOpen(upgradePage));
    EXPECT_TRUE(IsAbovePage(1003));
    EXPECT_LT(EasyCameraMove::GetInstance()->CurrentView().size, before.size) << "and close";
    EXPECT_FALSE(HasSideButtons());
    Shot("room");

    Finger::Tap(upgradePage, "table/nextButton");
    ServedCentre::Play(3);
    EXPECT_TRUE(IsAbovePage(1004));

    // Plays 3 s before it compares, so a call also moves the test's clock on. Place and size are
    // both checked, as the camera could return to one without the other.
    auto isHome = [&] {
        ServedCentre::Play(3);
        const EasyCameraMove::View after = EasyCameraMove::GetInstance()->CurrentView();
        EXPECT_LT((after.place - before.place).Length(), 0.01f);
        EXPECT_FLOAT_EQ(after.size, before.size);
    };
    Finger::Tap(upgradePage, "Button_close");
    // No time is played after the tap: the buttons return with the closing of the page, while the
    // camera is still on its way.
    EXPECT_TRUE(HasSideButtons());
    isHome();

    // Opens and closes faster than the 3 s allowed for settling above. The way home must lead to
    // the view before the first tap, not to one picked up halfway during these looks.
    for (const double quickLook : {0.7, 0.4, 0.7}) {
        Finger::TapBuilding(1003);
        ServedCentre::Play(quickLook);
        Finger::Tap(upgradePage, "Button_close");
        ServedCentre::Play(0.2);
    }
    isHome();
}

TEST(RoomView, TheCameraGoesHomeFromARoomWhosePageDoesNotCome) {
    RegisterPages();
    ServedCentre centre;
    ServedCentre::Play(2);
    const EasyCameraMove::View before = EasyCameraMove::GetInstance()->CurrentView();
    // Two reasons for a page that does not come: first the answer with the player's data is lost,
    // then answers are just late and another button is tapped in the meantime. In both the camera
    // has already moved in and must find its way back.
    for (const bool isLost : {true, false}) {
        Finger::Tap("UIMain_Bath", sideButtons + "ZLButton");
        ServedCentre::Play(1);
        centre.Lose(isLost ? "GetPlayerData" : "", 1);
        Finger::Tap("UIOverview_Bath", "Scroll View/Viewport/Content/service_1003");
        ServedCentre::Play(1);
        EXPECT_LT(EasyCameraMove::GetInstance()->CurrentView().size, before.size);
        if (!isLost) Finger::Tap("UIMain_Bath", sideButtons + "SetButton");
        ServedCentre::Play(5);
        EXPECT_FALSE(Finger::IsOpen(upgradePage));
        EXPECT_FLOAT_EQ(EasyCameraMove::GetInstance()->CurrentView().size, before.size) << isLost;
        centre.Lose("");
        ServedCentre::Play(4);
    }
}

}
