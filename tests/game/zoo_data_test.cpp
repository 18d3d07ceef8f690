/*
 * Pins down the rules of the zoo's runtime data: where little zoos and their seats stand, who
 * holds which seat, what the camera looks at, which widgets hang over seats and gates, and how far
 * a task has come. Most tests fetch the shared objects through Hub(), write their members directly
 * and then read the answers back. Many steps build on the state that the step before left, so the
 * order inside a test matters. Expected failures are caught either as a thrown exception or,
 * through ErrorOf, by the text of the error.
 */
#include "game/core/global_data_manager.h"
#include "game/start/fsm_game_load.h"
#include "game/zoo/little_scene_ui.h"
#include "game/zoo/little_zoo.h"
#include "game/zoo/little_zoo_places.h"
#include "game/zoo/player_data.h"
#include "game/zoo/zoo_game_scene_data.h"
#include "tests/game/error_of.h"

#include <gtest/gtest.h>

using namespace Game;
using namespace Game::GlobalData;

namespace {

ZooGameSceneData& Scene() { return *Hub().zooGameSceneData; }

// The object gets its parent first and its position afterwards; without a position it is put at
// zero.
Ref<SceneObject> Create(const char* name, Ref<SceneObject> parent, Vector3 position = {}) {
    Ref<SceneObject> object = SceneObject::Create(name, parent);
    object->SetPosition(position);
    return object;
}

// 1001 and 2001 are expected at the very same point, so a later scene repeats the layout of the
// first one.
TEST(ZooPlaces, LaterScenesStandLikeTheFirst) {
    const auto& zoos = *LittleZooPosManager::GetInstance();
    const std::pair<int, Vector3> places[] = {
        {1001, {57.7f, 0.1f, -40.8f}},     {2001, {57.7f, 0.1f, -40.8f}},
        {1012, {-52.79998f, 0.1f, -2.6f}}, {1006, {0, 0, 0}},
        {1010, {-397.3f, 0.1f, 56.1f}},
    };
    for (const auto& [littleZooID, position] : places)
        EXPECT_EQ(zoos.GetPos(littleZooID), position) << littleZooID;

    struct List {
        std::size_t count;
        Vector3 first;
    };
    const struct {
        int littleZooID;
        List visit, wait, animal;
    } cases[] = {
        {1001, {20, {65.6f, 0, -16.2f}}, {20, {78.13f, 0, -36.8f}}, {18, {48.52f, 0, -48.52f}}},
        {3002, {10, {-5.62f, 0, -0.13f}}, {0, {}}, {10, {-6.42f, 0, 1.68f}}},
        {1003, {5, {-4.07f, 0, -6.61f}}, {9, {-4.24f, 0, -4.57f}}, {5, {-3.92f, 0, -6.58f}}},
        {1004, {10, {1.34f, 0, -1.78f}}, {9, {-1.03f, 0, 0.08f}}, {5, {2.7f, 0, -1.78f}}},
        {1005, {21, {13, 0, 75.7f}}, {20, {29.7f, 0, 14.12f}}, {25, {9.4f, 0, 58.2f}}},
        {1006, {10, {0.34f, 0, -4.15f}}, {9, {-1.45f, 0, -5}}, {5, {0.36f, 0, -7.1f}}},
        {1007, {10, {0.33f, 0, -12.46f}}, {9, {-5, 0, -13.18f}}, {5, {-10.06f, 0, -12.53f}}},
        {1080, {4, {-5.21f, 0, 12.35f}}, {15, {-185.5f, 0, 11.6f}}, {4, {-4.2f, 0, 64.6f}}},
    };
    auto& seats = *LittleZooBuildinPosManager::GetInstance();
    // Only the length and the first point of each list are compared. An empty list counts as
    // starting at Vector3(), which is why {0, {}} is the right expectation for the waiting places
    // of 3002.
    for (const auto& c : cases) {
        SCOPED_TRACE(c.littleZooID);
        const LittleZooBuildinPos* pos = seats.GetLittleZooBuildinPos(c.littleZooID);
        ASSERT_TRUE(pos);
        for (const auto& [points, expected] :
             {std::pair(pos->visitPosList, c.visit), std::pair(pos->waitPosList, c.wait),
              std::pair(pos->animalPosList, c.animal)}) {
            EXPECT_EQ(points.size(), expected.count);
            EXPECT_EQ(points.empty() ? Vector3() : points[0], expected.first);
        }
    }
    EXPECT_FALSE(seats.GetLittleZooBuildinPos(1010));
    // 1010 has a position but no lists, so the lookup gives null. Adding 1002 a second time with
    // empty lists must not replace the entry that is there, or its ten visitor places would be
    // lost.
    seats.AddLittleZooBuildinPos({1002, {}, {}, {}});
    EXPECT_EQ(seats.GetLittleZooBuildinPos(1002)->visitPosList.size(), 10u) << "the first stays";

    // The list of 1003 holds five visitor places, yet seat 9 gets a point other than that of seat
    // 4, so a seat beyond the list is not simply put on the last listed place. From seat 10 on the
    // point of seat 9 is repeated, and a little zoo without places answers with its own position.
    EXPECT_NE(seats.GetVisitPos(1003, 9), seats.GetVisitPos(1003, 4))
        << "the island has more places";
    EXPECT_EQ(seats.GetVisitPos(1003, 10), seats.GetVisitPos(1003, 9)) << "more seats than places";
    EXPECT_EQ(seats.GetVisitPos(1021, 0), zoos.GetPos(1021)) << "no places at all";
}

TEST(ZooVisitors, KeepTheirPlaceUntilTheyLeave) {
    // The last two arguments show up below as three visitor seats and one waiting place.
    LittleZoo zoo(1001, nullptr, 2000, 3, 1);
    int idx = 7;
    // idx is an output: it comes in as 7 and leaves as 0, the seat that visitor 50 then takes.
    // Adding a visitor returns the seat, and a taken seat raises an error instead of being
    // overwritten.
    EXPECT_TRUE(zoo.IsFreeVisitQueue(idx));
    EXPECT_EQ(zoo.AddVisitorToVisitQueue(50, idx), 0);
    EXPECT_EQ(zoo.AddVisitorToVisitQueue(51, 1), 1);
    EXPECT_EQ(ErrorOf([&] { zoo.AddVisitorToVisitQueue(52, 1); }), "观光位还有人");
    // -1 marks a free seat, so the queue keeps its length of three however many visitors it holds.
    EXPECT_EQ(zoo.visitQueue, (std::vector<int>{50, 51, -1}));
    EXPECT_EQ(zoo.RemoveVisitorFromVisitQueue(50), 0);
    EXPECT_TRUE(zoo.IsFreeVisitQueue(idx));
    EXPECT_EQ(idx, 0) << "the lowest free seat, not the next in turn";
    // Filling the queue by hand leaves no seat free. A search that fails must leave idx untouched,
    // so the 7 has to survive.
    zoo.visitQueue = {1, 2, 3};
    idx = 7;
    EXPECT_FALSE(zoo.IsFreeVisitQueue(idx));
    EXPECT_EQ(idx, 7);
    EXPECT_FALSE(zoo.IsAtFreeVisitQueue(3)) << "no such seat";
    EXPECT_NE(ErrorOf([&] { zoo.RemoveVisitorFromVisitQueue(50); }), "") << "has no seat any more";

    EXPECT_EQ(ErrorOf([&] { zoo.RemoveVisitorFromWaitQueue(-1); }), "entityID 异常");
    // Here the result only says whether there was room, and the place comes back through idx. With
    // a single place, visitor 61 is turned away without an error, but removing 61 afterwards does
    // raise one.
    EXPECT_TRUE(zoo.AddVisitorToWaitQueue(60, idx));
    EXPECT_EQ(idx, 0);
    EXPECT_FALSE(zoo.AddVisitorToWaitQueue(61, idx));
    EXPECT_EQ(ErrorOf([&] { zoo.RemoveVisitorFromWaitQueue(61); }), "等待位上没有这个游客 61");
    EXPECT_EQ(zoo.RemoveVisitorFromWaitQueue(60), 0);
    EXPECT_TRUE(zoo.IsFreeWaitQueue());
    // The one place was free just before; after the release there is no place left that could be
    // free.
    zoo.Realse();
    EXPECT_FALSE(zoo.IsFreeWaitQueue());
}

TEST(ZooScene, TheCameraTurnsToTheMiddleOfABuilding) {
    EXPECT_EQ(Scene().GetParkingFocusPoint(), Vector3()) << "no entrance";
    // The objects are added step by step because each step checks a fallback: nothing in the scene
    // gives zero, the entrance alone gives its own position, and a "Center" below the car park
    // wins over both.
    Ref<SceneObject> entrance = Create("damen", nullptr, {1, 2, 3});
    EXPECT_EQ(Scene().GetParkingFocusPoint(), (Vector3{1, 2, 3})) << "no car park";
    Create("Center", Create("parking_01", entrance), {4, 5, 6});
    Create("Center", Create("damen_02", entrance), {7, 8, 9});
    EXPECT_EQ(Scene().GetParkingFocusPoint(), (Vector3{4, 5, 6}));
    EXPECT_EQ(Scene().GetEntryGateGroupFocusPoint(), (Vector3{7, 8, 9}));
    // A scene that is not known is an error for both calls and does not fall back to zero.
    Hub().playerData->playerZoo.currSceneID = 99;
    EXPECT_THROW(Scene().GetParkingFocusPoint(), std::exception);
    EXPECT_THROW(Scene().GetEntryGateGroupFocusPoint(), std::exception);
}

TEST(ZooScene, EndsWithAllThatWasLoaded) {
    Ref<SceneObject> ground = SceneObject::Create("ground"), first = SceneObject::Create("first"),
                     second = SceneObject::Create("second"), camera = SceneObject::Create("Camera");
    Ref<ParticleSystem> cloud = SceneObject::Create("seat")->AddComponent<ParticleSystem>();
    // The state looks for the camera in the scene, so "Camera" has to exist before it is entered.
    FSMGameLoad().GotoState(FSMGameLoad::LoadPartScene);
    EXPECT_EQ(Scene().camera, camera) << "a bath centre keeps its camera here";

    Scene().AddExtendLoadGroup(2, ground);
    EXPECT_THROW(Scene().AddExtendLoadGroup(2, first), std::exception);
    Scene().AddLoadLittleZoo(1001, first);
    // Removing a little zoo that was never added is allowed. Once 1001 is removed it can be added
    // again with another object, whereas adding group 2 twice throws.
    Scene().RemoveLoadLittleZoo(1002);
    Scene().RemoveLoadLittleZoo(1001);
    Scene().AddLoadLittleZoo(1001, second);
    EXPECT_EQ(Scene().GetLittleZooTransform(1001), second);
    Scene().visitSeatSpDict[1001][0].Init(&cloud->Owner());
    // A looping effect does not end by itself, so if it stands still after the release, the
    // release has stopped it.
    cloud->loops = true;
    cloud->Play();
    Hub().Release();
    EXPECT_FALSE(cloud->IsPlaying());
    EXPECT_FALSE(Scene().camera);
    EXPECT_FALSE(Scene().IsExtendGroupContains(2));
    // The objects are checked only after one more frame. By then first, which was taken out
    // earlier, must be gone as well as second, which was still registered.
    Scenes::Frame(0);
    EXPECT_FALSE(ground || first || second) << "destroyed";
    EXPECT_TRUE(camera) << "goes with its scene";
}

TEST(ZooSceneUI, ASeatHasACountdownAndAnAmount) {
    // The widgets are hung below these mount points, so the tree is built before the first
    // request.
    Ref<SceneObject> mounts = Create("MountPointGameObject", Create("SceneUIMountPoint", nullptr));
    Ref<SceneObject> seats = Create("LittleZooMountPoint", mounts);
    Ref<SceneObject> windows = Create("TicketMountPoint", mounts);
    LittleSceneUI& ui = *Hub().littleSceneUI;
    // Asking for any widget of a seat creates its whole pair, even when the index asked for does
    // not exist. The requests for 0 and 1 below reuse that pair, so the count stays at two.
    EXPECT_FALSE(ui.GetLittleZooVisitSeatGameObject(1002, 3, 2)) << "no such widget";
    EXPECT_EQ(seats->ChildCount(), 2) << "but the pair is there";
    Ref<SceneObject> countdown = ui.GetLittleZooVisitSeatGameObject(1002, 3, 0);
    Ref<SceneObject> amount = ui.GetLittleZooVisitSeatGameObject(1002, 3, 1);
    EXPECT_EQ(seats->ChildCount(), 2);
    EXPECT_EQ(countdown->Name(), "VisitSeatGB(Clone)_3");
    EXPECT_EQ(countdown->LocalScale(), (Vector3{0.7f, 0.7f, 0.7f}));
    EXPECT_EQ(amount->Position(), LittleZooBuildinPosManager::GetInstance()->GetVisitPos(1002, 3));

    auto& gates = Scene().entryGateSenceData.entryGatesVector;
    EXPECT_THROW(ui.GetEntryUISceneGameObject(9, 0), std::exception) << "no gates yet";
    // The gates stand at x = 0 to 7. Entry 9 lands on x = 1, which is what 9 modulo 8 gives, and
    // its second widget is shifted from there by (10, 15, 10).
    for (int gate = 0; gate < 8; ++gate) gates.push_back({float(gate), 0, 0});
    EXPECT_EQ(ui.GetEntryUISceneGameObject(9, 0)->Position(), (Vector3{1, 0, 0}));
    EXPECT_EQ(ui.GetEntryUISceneGameObject(9, 1)->Position(), (Vector3{11, 15, 10}));
    EXPECT_EQ(ui.GetEntryUISceneGameObject(9, 1)->Name(), "SceneFlutterText(Clone)_9");
    EXPECT_EQ(windows->ChildCount(), 2);

    Hub().Release();
    EXPECT_TRUE(countdown) << "goes with the scene";
    // The release forgets the widget without destroying it, so the next request must not hand out
    // the old one.
    EXPECT_FALSE(ui.GetLittleZooVisitSeatGameObject(1002, 3, 0) == countdown);
}

TEST(ZooTasks, KnowHowFarTheyAre) {
    PlayerZoo& zoo = Hub().playerData->playerZoo;
    PenguinTaskModuleData& tasks = zoo.penguinTaskModuleData;
    // The values after the id are level, stage and animals. 1001 at level 9 is one short of task
    // 1, and 1002 at level 0 counts as not opened, so task 5 stays at 0 although five animals are
    // entered there.
    zoo.penguinLittleZooModuleDatas = {{0, 1001, 9, 4, 2}, {0, 1002, 0, 0, 5}};
    const struct {
        int taskID;  // 1: level 10 of 1001; 2: two animals; 5: open 1002; 6: one gift box
        int progress;
        bool isComplete;
    } cases[] = {{1, 9, false}, {2, 2, true}, {5, 0, false}, {6, 0, false}};
    for (const auto& c : cases) {
        tasks.currTaskID = c.taskID;
        EXPECT_EQ(tasks.GetTaskByID(c.taskID)->taskProcess1, c.progress) << c.taskID;
        EXPECT_EQ(tasks.IsCurrTaskComplete(), c.isComplete) << c.taskID;
    }
    // Task 6 is still the current one from the last case. The counter is changed in place, so one
    // more gift box completes it.
    ++tasks.GetTaskByType(PenguinTaskType::GiftBoxTimes)->taskProcess1;
    EXPECT_TRUE(tasks.IsCurrTaskComplete());
    EXPECT_FALSE(tasks.GetTaskByType(PenguinTaskType::OpenLittleZoo)) << "told from the save";
    EXPECT_FALSE(PenguinTaskModuleData().GetTaskByID(6)) << "a save without counters";

    // Task 458 asks for 230 animals. There is room for twelve in each of the 19 little zoos.
    tasks.currTaskID = 458;
    // The need is capped at what the zoo can hold: 19 * 12 = 228, less than the 230 of the table.
    // Without the cap the task could never be completed.
    EXPECT_EQ(tasks.GetCurrTaskNeed(), 228);
    zoo.penguinLittleZooModuleDatas[0].numNormalAnimal = 228;
    EXPECT_TRUE(tasks.IsCurrTaskComplete());
    // The flag outweighs the progress: the 228 animals are still there, yet the task no longer
    // counts as complete.
    tasks.isCompleteLastTask = true;
    EXPECT_FALSE(tasks.IsCurrTaskComplete()) << "its reward was claimed";
}

}
