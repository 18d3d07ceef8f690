/*
 * Checks the borders and the zoom of the zoo camera over a small area set by hand, then dragging
 * and the balloon in a full zoo. The fixture sets corners and closest size, lets a frame pass and
 * reports the scene as loaded before a test touches the camera. Messages wait in a queue until a
 * tick, which is why Tell sends and ticks in one go. The last two tests report finger input, let
 * time pass, and read the camera's place and the balloon's state.
 */
#include "game/zoo/zoo_camera.h"

#include "framework/math_f.h"
#include "game/core/game_messages.h"
#include "game/core/loading_mgr.h"
#include "game/zoo/misc_module.h"
#include "platform/assets.h"
#include "platform/input.h"
#include "tests/game/empty_page.h"
#include "tests/game/running_zoo.h"
#include "ui/framework/page_mgr.h"

using namespace Game;
using Tessel::OrthographicCamera::DragType;
using Tessel::OrthographicCamera::FingerCamera;

namespace {

// A camera over a square of 100 units.
class ZooCameraTest : public testing::Test {
protected:
    ZooCameraTest() {
        Ref<SceneObject> eye = SceneObject::Create("main_camera");
        eye->AddComponent<Camera>();
        camera = eye->AddComponent<ZooCamera>();
        // The area lies in x and z, so the second number of a two-dimensional place is z and not
        // height.
        camera->editorCamLeftUpPos = {0, 0, 100};
        camera->editorCamRightUpPos = {100, 0, 100};
        camera->editorCamRightDownPos = {100, 0, 0};
        camera->minOrthographicSize = 10;
        Scenes::Frame(0.016f);
        Tell(MessageCenter::GameMessageDefine::LoadZooSceneFinished);
    }
    static void Tell(int messageID) {
        Tessel::MessageManager::GetInstance()->Send(messageID);
        Tessel::MessageManager::GetInstance()->Tick();
    }

    Ref<ZooCamera> camera;
};

}

TEST_F(ZooCameraTest, StaysInItsAreaAndSlidesAlongTheBorder) {
    EXPECT_EQ(camera->cacheCam->orthographicSize, 10) << "closest first";
    EXPECT_TRUE(camera->CouldMoveTo({50, 50}));
    EXPECT_FALSE(camera->CouldMoveTo({150, 50}));

    // Puts the camera at a place and has it handle a target that it may not move to.
    auto refuse = [&](Vector3 place, Vector2 moveTo) {
        camera->cacheTrans->SetPosition(place);
        camera->WhenCannotMoveTo(moveTo);
    };
    camera->dragType = DragType::Normal;
    // A plain drag ends on the border itself: x goes from 99.8 to 100, while height and z stay.
    refuse({99.8f, 30, 50}, {150, 50});
    EXPECT_EQ(camera->GetCameraPos(), Vector3({100, 30, 50}));

    camera->dragType = DragType::NormalPlus;
    // Here the camera stays put and gets a direction along the border. A target z of 80 lies above
    // the present 50 and gives +5; the 20 below gives -5.
    refuse({99.8f, 30, 50}, {150, 80});
    EXPECT_EQ(camera->GetCameraPos(), Vector3({99.8f, 30, 50})) << "the glide moves it";
    EXPECT_EQ(camera->dragSmoothDir, (Vector2{0, 5}));
    refuse({99.8f, 30, 50}, {150, 20});
    EXPECT_EQ(camera->dragSmoothDir, (Vector2{0, -5}));
    // Close to the corner at (100, 100) the target still points up, but there is no border left
    // that way, so the direction turns down.
    refuse({99.8f, 30, 99.8f}, {150, 110});
    EXPECT_EQ(camera->dragSmoothDir, (Vector2{0, -5})) << "along the edge that leaves the corner";

    // A drag type outside the known ones is an error.
    camera->dragType = DragType(7);
    EXPECT_THROW(refuse({99, 30, 50}, {150, 50}), std::runtime_error);
}

TEST_F(ZooCameraTest, ItsAreaGrowsWithTheScene) {
    EXPECT_FALSE(camera->CouldMoveTo({-20, 90}));
    MessageCenter::BroadcastOpenNewLittleZoo::Send(1003, false, 3, std::vector<int>());
    // Delivers the broadcast that was queued just before.
    Tell(0);
    EXPECT_FALSE(camera->CouldMoveTo({-20, 90}));
    MessageCenter::BroadcastOpenNewLittleZoo::Send(1005, true, 3, std::vector<int>());
    Tell(0);
    // Both upper corners have moved 53 to the left, from 0 to -53 and from 100 to 47, while the
    // lower right one stays. That takes in the place (-20, 90), which was outside before.
    EXPECT_EQ(camera->cameraArea[1], (Vector2{-53, 100}));
    EXPECT_EQ(camera->cameraArea[2], (Vector2{47, 100}));
    EXPECT_EQ(camera->cameraArea[3], (Vector2{100, 0}));
    EXPECT_TRUE(camera->CouldMoveTo({-20, 90}));
}

TEST_F(ZooCameraTest, ThoseWhoBuildScenesSeeEverything) {
    // A whole gesture of three phases; the middle one alone carries the change.
    auto pinch = [&](float change) {
        for (Pinch::Phase phase :
             {Pinch::Phase::Started, Pinch::Phase::Changed, Pinch::Phase::Ended})
            camera->OnPinch({phase, phase == Pinch::Phase::Changed ? change : 0});
        return camera->cacheCam->orthographicSize;
    };
    // A change of 1000 is worth 6 units of size. Going closer would give 4, so the size is held at
    // 10; going back the same amount gives 16.
    EXPECT_EQ(pinch(1000), 10) << "closer than the limit";
    EXPECT_EQ(pinch(-1000), 16);
    LoadingSettings settings;
    // With this loader type neither limit holds: 10,000 adds the full 60 to 16, and places far
    // outside the area are allowed.
    settings.runTimeLoaderType = RunTimeLoaderType::Editor;
    SceneObject::Create("LoadingMgr")->AddComponent<LoadingMgr>(settings);
    EXPECT_EQ(pinch(-10'000), 76) << "wider than the limit";
    EXPECT_TRUE(camera->CouldMoveTo({1000, 1000}));
}

TEST(ZooView, TheGroundGoesWithTheFingerAndTheBorderHolds) {
    RunningZoo zoo;
    // The pixels below are meant for this size.
    Screen::SetSize(720, 1280);
    zoo.Play(0.1);
    auto& camera = static_cast<ZooCamera&>(*ZooCamera::GetInstance());
    auto ground = [&](Vector2 pixel) {
        const Ray ray = camera.cacheCam->ScreenRay(pixel);
        return Tessel::Math_F::GetIntersectWithLineAndGround(ray.origin, ray.direction);
    };
    auto move = [](Vector2 place) {
        Input::ReportMove(0, place);
        Scenes::Frame(0.016f);
    };
    Input::ReportDown(0, {300, 600});
    Scenes::Frame(0.016f);
    move({320, 600});
    // Measured after the first move, once the drag is under way; from then on this ground point
    // has to stay under the finger.
    const Vector3 taken = ground({320, 600});
    move({340, 640});
    EXPECT_LT((ground({340, 640}) - taken).Length(), 0.01f);

    // On to the border and along it.
    float x = 340;
    while ((ground({x, 640}) - taken).Length() < 1 && x < 3000) move({x += 20, 640});
    // The loop ends when the ground lags a unit behind the finger, which means the border was met.
    // Reaching 3000 would mean it never was.
    ASSERT_LT(x, 3000);
    const Vector3 border = camera.cacheTrans->Position();
    for (int i = 0; i < 10; ++i) move({x += 20, 640});
    const Vector3 place = camera.cacheTrans->Position();
    // The finger goes on in the same direction, and the camera still has to travel, along the
    // border and inside its area.
    EXPECT_GT((place - border).Length(), 5);
    EXPECT_TRUE(camera.CouldMoveTo({place.x, place.z}));
}

TEST(ZooBalloon, ComesGoesAndComesAgain) {
    RunningZoo zoo;
    const MiscModel& model = *MiscModel::GetInstance();
    EXPECT_EQ(MiscModule::GetBalloonEndPos(), Vector3({16, 4, 4.4f}));
    zoo.Save().isGuide = true;
    zoo.Play(20);
    EXPECT_EQ(model.freeItemAdState, FreeItemAdState::Unstart) << "not during the tutorial";
    zoo.Save().isGuide = false;
    zoo.Play(10.5);
    EXPECT_EQ(model.freeItemAdState, FreeItemAdState::Opening);
    // An instance carries the name of its template with "(Clone)" added.
    Ref<SceneObject> balloon =
        SceneObject::Find(Assets::LoadTemplate("prefabs/HotAirBalloon")->Name() + "(Clone)");
    ASSERT_TRUE(balloon);
    // The first child does the flying, so its height is measured against the end position.
    auto height = [&] {
        return balloon->Child(0)->Position().y - MiscModule::GetBalloonEndPos().y;
    };
    EXPECT_GT(height(), 100) << "from the sky";
    zoo.Play(2.5);
    EXPECT_EQ(model.freeItemAdState, FreeItemAdState::Opened);
    EXPECT_EQ(balloon->Position(), MiscModule::GetBalloonEndPos());
    EXPECT_EQ(height(), 0);

    PageMgr::Register<EmptyPage>("UINewIdleAdvertPage");
    // Released 80 pixels away, the press counts as a drag and the state stays; 8 pixels away it is
    // a tap and opens the view.
    for (const bool isTap : {false, true}) {
        const BoxCollider& box = *balloon->GetComponent<BoxCollider>();
        Camera& camera = *FingerCamera::GetInstance()->cacheCam;
        // Aimed anew in each round, because the drag in the first one may have moved the view.
        FingerCamera::GetInstance()->PointAtScreenCenter(balloon->Position());
        const Vector3 middle = camera.WorldToScreen(balloon->TransformPoint(box.center));
        Input::ReportDown(0, {middle.x, middle.y});
        zoo.Play(0.1);
        Input::ReportUp(0, {middle.x + (isTap ? 8.0f : 80.0f), middle.y});
        zoo.Play(0.1);
        EXPECT_EQ(model.freeItemAdState,
                  isTap ? FreeItemAdState::ViewOpened : FreeItemAdState::Opened);
    }

    auto leave = [] {
        Tessel::MessageManager::GetInstance()->Send(
            MessageCenter::GameMessageDefine::PlayBalloonAD);
    };
    leave();
    zoo.Play(2.3);
    EXPECT_GT(height(), 150) << "and back there";
    // The way back is over within 2.7 seconds, and the balloon object is destroyed with it.
    zoo.Play(0.4);
    EXPECT_EQ(model.freeItemAdState, FreeItemAdState::CoolDown);
    EXPECT_FALSE(balloon);
    // A second request during the cool-down must neither fail nor change the state.
    leave();
    zoo.Play(298);
    EXPECT_EQ(model.freeItemAdState, FreeItemAdState::CoolDown)
        << "without a balloon nothing leaves";
    // By about 303 seconds into the cool-down the next balloon has come and landed.
    zoo.Play(5);
    EXPECT_EQ(model.freeItemAdState, FreeItemAdState::Opened);
}
