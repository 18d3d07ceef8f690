/*
 * Plays the tutorial stage by stage and checks which step it stands at after taps, waiting, lost
 * requests and pages that get in the way. Begin puts a player at a stage with a given purse, Step
 * names the place in the guide, and the finger does the rest. Several tests cut the client off
 * from the server in the middle of a step, since the guide must then neither get stuck nor go back
 * further than needed. The last test needs no centre and looks at the mask and the spotlight
 * alone.
 */
#include "game/bath/zrt_helper_manager.h"
#include "game/core/bath_player_data.h"
#include "game/core/game_message_define.h"
#include "game/core/global_data_manager.h"
#include "net/client_messages.h"
#include "net/server_messages.h"
#include "platform/camera.h"
#include "platform/clock.h"
#include "platform/http.h"
#include "platform/input.h"
#include "platform/ui/rect.h"
#include "tables/bath/bath_guide.h"
#include "tests/server/served_centre.h"
#include "tests/ui/finger.h"
#include "ui/bath/guide_manager.h"
#include "ui/bath/pages.h"
#include "ui/framework/guide_masks.h"
#include "ui/framework/page_mgr.h"
#include "ui/framework/ui_root.h"

#include <gtest/gtest.h>

using Game::GuideManager;
using ID = Game::MessageCenter::GameMessageDefine;

namespace {

// Gives stage and step, such as "8-2", and adds " over" when the guide no longer runs, as in "9-5
// over". It reads the current cell without a check, so the guide must have one.
std::string Step() {
    const Config::bath_guideCell& step = *GuideManager::Instance().guideCell();
    return Format("{0}-{1}{2}", step.stage, step.step,
                  GuideManager::Instance().isGuiding() ? "" : " over");
}

// A player at a stage of the tutorial.
ServedCentre& Begin(int stage, const char* coins = "4000000", int poolLv = 1) {
    RegisterPages();
    // The centre is static, so it outlives the call and the reference stays valid. It is also
    // built only once in a process, with the arguments of the first call, so each test that calls
    // Begin needs a process of its own.
    static ServedCentre centre([=](Server::Account& account) {
        account.player->guideStage = stage;
        account.player->SetCoin(BigInt(coins));
        account.player->GetBathStageData().bathHouse->cdLv = poolLv;
    });
    ServedCentre::Play(0.2f);
    return centre;
}

const std::string dialogue = "GameObject/UiBg/MainMesh/GuideGroup";

}

TEST(Guide, TextsGoOnByTimeOrTap) {
    Begin(7);
    EXPECT_EQ(Step(), "7-1");
    ServedCentre::Play(8);
    EXPECT_EQ(Step(), "7-2");
    Finger::Tap("UIGuide_Bath", dialogue);
    EXPECT_EQ(Step(), "7-3");
    // The tap left 7-2 before its time was up. If its timer went on, it would cut 7-3 short within
    // these 7 seconds.
    ServedCentre::Play(7);
    EXPECT_EQ(Step(), "7-3") << "the time of the text before is over";

    // An impatient player skips no stage.
    const Vector2 middle{float(Screen::Width()) / 2, float(Screen::Height()) / 2};
    // The first tap ends the last text of stage 7. The second follows at once and must not count
    // for stage 8 as well, so the stage is 8 and not 9.
    Finger::TapAt(middle);
    Finger::TapAt(middle);
    ServedCentre::Play(0.2f);
    EXPECT_EQ(Hub().bathPlayerData->guideStage, 8);
}

TEST(Guide, PagesThatOpenedMeanwhileMakeRoom) {
    Begin(8);
    EXPECT_EQ(Step(), "8-1") << "there are coins for the second service";
    // This page opens while the guide still shows a text. It has to be gone when the guide moves
    // on to point at a button that it could cover.
    PageMgr::ShowPage("UICheckOut_Bath");
    Finger::Tap("UIGuide_Bath", dialogue);
    EXPECT_EQ(Step(), "8-2");
    EXPECT_FALSE(Finger::IsOpen("UICheckOut_Bath"));

    const char main[] = "UIMain_Bath";
    Finger::TapAt({float(Screen::Width()) / 2, float(Screen::Height()) / 2});
    // Neither a tap beside the button nor the Escape key may move the guide on or close its page.
    Input::ReportKey(Key::Escape);
    ServedCentre::Play(0.5f);
    EXPECT_EQ(Step(), "8-2") << "only the button leads on";
    EXPECT_TRUE(Finger::IsOpen("UIGuide_Bath"));
    PageMgr::ShowPage("UILevelProcess_Bath");  // the server took its time
    // The finger reports a widget that is covered, so this also checks that the page that came
    // late does not lie over the button.
    Finger::Tap(main, "SetMainShow/UpButtonGroup/BuildUpButton");
    ServedCentre::Play(0.5f);
    EXPECT_EQ(Step(), "8-3");
    EXPECT_TRUE(Finger::IsOpen("UICreateService_Bath"));
}

TEST(Guide, WaitsUntilTheIncomeOfTheTimeAwayIsTaken) {
    Begin(8);
    Game::ServerMessage::S2C_OfflineReward away;
    away.rewardCoin = "500";
    PageMgr::ShowPage("UIoffline_Bath", away);
    ServedCentre::Play(10);
    // The guide holds back for the whole 10 seconds and begins with its first step only when the
    // reward has been taken.
    EXPECT_FALSE(Finger::IsOpen("UIGuide_Bath"));
    Finger::Tap("UIoffline_Bath", "Button");
    ServedCentre::Play(0.5f);
    EXPECT_EQ(Step(), "8-1");
    Finger::Tap("UIGuide_Bath", dialogue);
    EXPECT_EQ(Step(), "8-2");
    Finger::Tap("UIMain_Bath", "SetMainShow/UpButtonGroup/BuildUpButton");
    ServedCentre::Play(0.5f);
    EXPECT_EQ(Step(), "8-3");
}

// The computer slept while the guide pointed at a button, or right before that. Nobody could
// collect anything below the guide's page.
class GuideAfterASleep : public testing::TestWithParam<const char*> {};

TEST_P(GuideAfterASleep, IsOverBeforeTheIncomeIsShown) {
    const char main[] = "UIMain_Bath", build[] = "UICreateService_Bath", away[] = "UIoffline_Bath";
    // The parameter is a const char*, so one side has to be a string. Otherwise addresses would be
    // compared, not characters.
    const bool isAsked = GetParam() == std::string("Asked");
    ServedCentre& centre = Begin(8, "0");
    // Moves the clock ahead by a third of a day, which is eight hours.
    auto sleep = [] { Clock::Step(Clock::UtcTicks() + Clock::TicksPerDay / 3); };
    // In this case the sleep comes before the guide begins, in the other one while it already
    // points at a button.
    if (isAsked) {
        centre.Lose("", 3);
        sleep();
        ServedCentre::Play(1);
    }
    // The player has no coins here, and the test starts the stage itself.
    GuideManager::Instance().BeginNewStageGuideFromScene(8);
    Finger::Tap("UIGuide_Bath", dialogue);
    EXPECT_EQ(Step(), "8-2");
    if (!isAsked) sleep();
    ServedCentre::Play(15);
    centre.Lose("");
    // Fifteen seconds are plenty for the income page to appear, yet it must wait as long as the
    // guide runs.
    EXPECT_FALSE(Finger::IsOpen(away));
    Finger::Tap(main, "SetMainShow/UpButtonGroup/BuildUpButton");
    ServedCentre::Play(0.5f);
    Finger::Tap(build, "Button_close");
    ServedCentre::Play(3);
    EXPECT_EQ(Step(), "8-6");
    if (!isAsked) Finger::Tap("UIGuide_Bath", dialogue);
    ServedCentre::Play(1);
    // The lookup throws if the page was never shown, and the finger complains if it is covered. So
    // this line proves that the income comes after the guide and can be taken.
    Finger::Tap(away, "Button");
    EXPECT_FALSE(Finger::IsOpen(away));
}

INSTANTIATE_TEST_SUITE_P(TheServerWas, GuideAfterASleep, testing::Values("Asked", "NotAsked"));

TEST(Guide, WhoCannotPayTwiceGoesOnAfterOneLevel) {
    // At pool level 3 these 1700 coins pay for one more level but not for two. A single upgrade
    // must therefore lead from 6-4 to 6-5.
    Begin(6, "1700", 3);
    ServedCentre::Play(1.5f);
    Finger::Tap("UIGuide_Bath", dialogue);
    Finger::TapBuilding(Game::BathPool);
    ServedCentre::Play(0.5f);
    EXPECT_EQ(Step(), "6-4");
    const char page[] = "UIBathGateUpgrade_Bath";
    Finger::Tap(page, "upgrade_group/efficiency_up/Button");
    ServedCentre::Play(1);
    EXPECT_EQ(Step(), "6-5");
    Finger::Tap(page, "Button_close");
    EXPECT_EQ(Step(), "6-6");
}

TEST(Guide, NobodyIsTakenBackWhenTheServerMissedTheEndOfAStage) {
    ServedCentre& centre = Begin(7, "1000");
    centre.Lose("GuideCompletion");
    for (int text = 0; text < 3; ++text) {
        Finger::Tap("UIGuide_Bath", dialogue);
        ServedCentre::Play(0.5f);
    }
    // The client fetches a save that still says stage 7. It must keep its own 8, because the
    // player has already seen the stage to its end.
    ServedCentre::Refresh();
    EXPECT_EQ(Hub().bathPlayerData->guideStage, 8);
    EXPECT_EQ(centre.ServerSave()->guideStage, 7);
    int told = 0;
    // Passes requests on to the real server, except the news that the stage is done, which fails
    // and is counted. The handler refers to a local counter, so it must not be called after the
    // test returns.
    Http::Serve(ServedCentre::address, [&](const std::string& path, const std::string& body) {
        if (body.find("GuideCompletion") == body.npos)
            return HttpAnswer{centre.server->Answer(path, body), ""};
        ++told;
        return HttpAnswer{"", "it does not know that"};
    });
    ServedCentre::Play(60);
    // The client should repeat the news, but not without pause: 20 tries in 60 seconds are one
    // every 3 seconds.
    EXPECT_LE(told, 20) << "there are servers that never learn it";
    centre.Lose("");
    ServedCentre::Play(4);
    EXPECT_EQ(centre.ServerSave()->guideStage, 8) << "a restart would begin the stage anew";
    // The settings can be reached, so no page of the guide is left on top.
    Finger::Tap("UIMain_Bath", "SetMainShow/UpButtonGroup/SetButton");
    EXPECT_TRUE(Finger::IsOpen("UISeting_Bath"));
}

TEST(Guide, PointsAtAButtonAgainWhenTheServerDidNotHearOfIt) {
    ServedCentre& centre = Begin(8);
    Finger::Tap("UIGuide_Bath", dialogue);
    // The step, the page and button it points at, and the request whose loss must bring the guide
    // back to that step.
    const std::tuple<const char*, const char*, std::string, const char*> buttons[] = {
        {"8-2", "UIMain_Bath", "SetMainShow/UpButtonGroup/BuildUpButton", "GetPlayerData"},
        {"8-3", "UICreateService_Bath", "Scroll View/Viewport/Content/service_1004/Button_1004",
         "CreateService"}};
    for (const auto& [step, page, button, request] : buttons) {
        // Each button is pressed twice. After the first press its request is lost, and the check
        // at the top of the next round expects the same step again. The second press leads on to
        // the next entry.
        for (const char* lost : {request, ""}) {
            EXPECT_EQ(Step(), step);
            EXPECT_TRUE(Finger::IsOpen("UIGuide_Bath"));
            centre.Lose(lost);
            Finger::Tap(page, button);
            ServedCentre::Play(0.5f);
        }
    }
    EXPECT_EQ(Step(), "8-4") << "the room is built";
}

TEST(Guide, ARefusedCentreIsBoughtAgain) {
    ServedCentre& centre = Begin(9, "900000000000");
    Finger::Tap("UIGuide_Bath", dialogue);
    Finger::Tap("UIMain_Bath", "SetMainShow/UpButtonGroup/NewcityBtn");
    ServedCentre::Play(0.5f);
    const char page[] = "UICreateScene_Bath";
    const char offer[] = "Scroll View/Viewport/Content/city_1/Button_1";
    centre.Lose("CreateScene");
    Finger::Tap(page, offer);
    // The guide moves on and hides as soon as the offer is tapped, before any answer. When the
    // request turns out to be lost, it returns to 9-3 so that the player can buy again.
    EXPECT_EQ(Step(), "9-4");
    EXPECT_FALSE(Finger::IsOpen("UIGuide_Bath")) << "there is nothing to press meanwhile";
    ServedCentre::Play(2);
    EXPECT_EQ(Step(), "9-3");
    // Now the server does build the centre and only the answer is missing. The client has to find
    // out by itself and move there, without paying a second time.
    centre.LoseAnswer("CreateScene");
    Finger::Tap(page, offer);
    ServedCentre::Play(10);
    EXPECT_EQ(Hub().bathPlayerData->sceneID, 1);
    EXPECT_EQ(Step(), "9-5 over");
}

TEST(Guide, GoesOnInANewCentreThatTheGameHeardOfLate) {
    ServedCentre& centre = Begin(9, "900000000000");
    Finger::Tap("UIGuide_Bath", dialogue);
    Finger::Tap("UIMain_Bath", "SetMainShow/UpButtonGroup/NewcityBtn");
    ServedCentre::Play(0.5f);
    centre.Lose("CreateScene");
    Finger::Tap("UICreateScene_Bath", "Scroll View/Viewport/Content/city_1/Button_1");
    ServedCentre::Play(2);
    EXPECT_EQ(Step(), "9-3");
    Game::ServerMessage::C2S_CreateScene request;
    request.uid = Hub().UID();
    // The request goes straight to the server, past the client, which still believes that its
    // purchase failed. Only the refreshed save tells it of the new centre, and the guide must go
    // on from there.
    centre.server->Answer("/Tallowmere/option.do", ToJson(request));
    Game::ZRTHelperManager::RefreshSave();
    ServedCentre::Play(2);
    EXPECT_EQ(Hub().bathPlayerData->sceneID, 1);
    EXPECT_EQ(Step(), "9-5");
}

TEST(Guide, WhoCannotPayTheNewCentreAnyMoreIsLedThereLater) {
    ServedCentre& centre = Begin(9, "28000000000");
    Finger::Tap("UIGuide_Bath", dialogue);
    // The coins are enough when the stage begins, but this upgrade spends some of them before the
    // player reaches the offer.
    centre.Ask(ID::UpgradeServiceIncomeFeeLv, Game::ShowerRoom, 1);
    Finger::Tap("UIMain_Bath", "SetMainShow/UpButtonGroup/NewcityBtn");
    ServedCentre::Play(0.5f);
    EXPECT_EQ(Step(), "9-4 over");
    Finger::Tap("UICreateScene_Bath", "Button_close");
    // The guide ended for want of coins. Once the income of these 150 seconds covers the price, it
    // has to start again by itself.
    ServedCentre::Play(150);
    EXPECT_EQ(Step(), "9-2") << "the next guests have paid";
}

TEST(Guide, MaskLeavesAHoleForItsTarget) {
    Ref<SceneObject> layer = UIRoot::Instance().maskRoot;
    Ref<SceneObject> maskObject = SceneObject::Create("mask", layer);
    Ref<SceneObject> target = SceneObject::Create("target", layer);
    target->AddComponent<Rect>()->wish = {200, 100};
    target->GetComponent<Rect>()->isFree = true;
    Ref<GuideHighlightMask> mask = maskObject->AddComponent<GuideHighlightMask>();
    Scenes::Frame(0.02f);
    const Vector2 middle{float(Screen::Width()) / 2, float(Screen::Height()) / 2};
    EXPECT_EQ(Ui::Raycast(middle), maskObject) << "no target, no hole";
    mask->arrow = target;
    Scenes::Frame(0.02f);
    Scenes::Frame(0.02f);

    std::vector<FilledGraphic::Vertex> vertices;
    mask->OnFillVBO(vertices);
    std::string bands;
    // Four vertices make one band, and the first and third of them are opposite corners.
    for (std::size_t i = 0; i < vertices.size(); i += 4) {
        const Vector2 low = vertices[i].place, high = vertices[i + 2].place;
        bands += Format("{0},{1} {2},{3}\n", low.x, low.y, high.x, high.y);
    }
    // The canvas spans -360 to 360 by -640 to 640, and the target of 200 by 100 lies in its
    // middle. The bands to the left and right have the full height, the ones above and below only
    // the width of the target, so they do not overlap and leave -100,-50 to 100,50 open.
    EXPECT_EQ(bands, "-360,-640 -100,640\n-100,50 100,640\n100,-640 360,640\n-100,-640 100,-50\n");

    EXPECT_FALSE(Ui::Raycast(middle)) << "the hole lets taps through";
    EXPECT_EQ(Ui::Raycast(middle + Vector2{150, 0}), maskObject);

    // The spotlight begins with the whole screen and closes on the target.
    Ref<CircleShaderController> light = maskObject->AddComponent<CircleShaderController>();
    light->ChangeTarget(target);
    // Half the diagonal of the canvas: the root of 360² + 640² is about 734.
    EXPECT_NEAR(light->currentRadius, 734, 1);
    for (int frame = 0; frame < 200; ++frame) Scenes::Frame(0.02f);
    // After 200 frames, or 4 seconds, the circle just encloses the target: the root of 100² + 50²
    // is about 112.
    EXPECT_NEAR(light->currentRadius, 112, 1);
}
