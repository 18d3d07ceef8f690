/*
 * Walks an entity along points in straight lines and checks when it moves, turns, reports and
 * loops. A step either moves towards the next point, at most up to it, or notices that the point
 * is reached and picks the following one, so reaching a point costs a step of its own. The fixture
 * ticks the follower and then the message manager, which brings the arrival to OnArrived. The last
 * test covers the entity itself and the scene object it keeps hold of.
 */
#include "framework/follow_path.h"

#include "framework/messages.h"

#include <gtest/gtest.h>

namespace {

using Tessel::BehaviourFloat::FollowPath;
using Tessel::BehaviourFloat::PathPosList;
using Tessel::EntityFloat::EntityMovable;

PathPosList Path(std::vector<Vector3> points) {
    return std::make_shared<std::vector<Vector3>>(std::move(points));
}

struct Walk : testing::Test, Tessel::MessageReceiver {
    Walk() {
        walker.mainGameObject = SceneObject::Create("walker");
        walker.entityID = 7;
        Tessel::MessageManager::GetInstance()->Regist<&Walk::OnArrived>(
            Tessel::TesselBuildinMessage::Arrived, this);
    }

    void OnArrived(Tessel::MessageCenter::Message& message) {
        auto& arrived = static_cast<Tessel::MessageArrived&>(message);
        EXPECT_EQ(arrived.followPath, follower);
        EXPECT_TRUE(follower->isArrivedEnd);
        ++arrivals;
    }

    // Starts from where the walker stands, at point 0 and speed 2, so 100 ms move it by 0.2.
    void Start(PathPosList path, bool isLoop = false) {
        follower->Init(&walker, path, walker.position(), 0, 2, isLoop);
        follower->Run();
    }
    void Step(int ms) {
        follower->Tick(ms);
        Tessel::MessageManager::GetInstance()->Tick();
    }

    EntityMovable walker;
    std::shared_ptr<FollowPath> follower = std::make_shared<FollowPath>();
    int arrivals = 0;
};

TEST_F(Walk, GoesFromPointToPointAndReportsTheLast) {
    Start(Path({{0, 0, 0}, {0, 0, 10}, {1, 0, 10}}));
    Step(100);
    EXPECT_EQ(walker.position(), (Vector3{})) << "the step that reaches a point does not move";
    Step(100);
    EXPECT_EQ(walker.position(), (Vector3{0, 0, 0.2f}));
    EXPECT_EQ(walker.forward(), (Vector3{0, 0, 1}));
    // A minute at speed 2 would be 120 units, but the step ends at the point, 10 away.
    Step(60'000);
    EXPECT_EQ(walker.position(), (Vector3{0, 0, 10})) << "no step goes past its point";
    Step(100);
    EXPECT_EQ(walker.forward(), (Vector3{1, 0, 0}));
    follower->SetSpeed(5);
    Step(100);
    EXPECT_EQ(walker.position(), (Vector3{0.5f, 0, 10}));
    EXPECT_ANY_THROW(Start(Path({{}}))) << "it walks";
    // This step covers the last 0.5 to x 1; the next one finds the end reached and reports it.
    Step(100);
    EXPECT_EQ(arrivals, 0);
    Step(100);
    EXPECT_EQ(arrivals, 1);
    EXPECT_FALSE(follower->IsRunning());
    Step(100);
    EXPECT_EQ(arrivals, 1);
    Start(Path({{1, 0, 10}}));
    Step(100);
    EXPECT_EQ(arrivals, 2) << "a path of the point where it stands";
}

TEST_F(Walk, TakesAPointBehindItsBackAsPassed) {
    Start(Path({{0, 0, 5}, {9, 0, 5}}));
    Step(100);
    // Turned round, the walker has the point at its back, so the next step goes on to point 1
    // without having reached point 0.
    walker.Rotate({0, 180, 0}, true);
    Step(100);
    EXPECT_EQ(follower->nextPosIdx, 1);
}

TEST_F(Walk, LoopsWithoutReport) {
    Start(Path({{0, 0, 0}, {0, 0, 1}, {1, 0, 1}}), true);
    // Steps one, three and five reach points 0, 1 and 2; steps two and four move between them.
    // After the last point the loop goes on with point 1.
    for (int i = 0; i < 5; ++i) Step(1000);
    EXPECT_EQ(follower->nextPosIdx, 1) << "not to point 0";
    EXPECT_TRUE(follower->isArrivedEnd);
    follower->Stop();
    walker.position({0, 0, 0});
    Start(Path({{0, 0, 0}}), true);
    for (int i = 0; i < 3; ++i) Step(1000);
    EXPECT_EQ(walker.position(), (Vector3{})) << "a loop of one point stays there";
    EXPECT_TRUE(follower->IsRunning());
    EXPECT_EQ(arrivals, 0);
}

TEST_F(Walk, ShiftsItsOwnWalkOnly) {
    PathPosList stored = Path({{0, 0, 5}, {9, 0, 5}});
    Start(stored);
    follower->ModifyPath({-3, 0, 0});
    // The point being walked to shifts along with the list, or the walker would first go to the
    // old place. The list is copied before the shift, as other walkers may share the stored one.
    EXPECT_EQ(follower->nextPos, (Vector3{-3, 0, 5}));
    EXPECT_EQ(follower->pathPosList->at(1), (Vector3{6, 0, 5}));
    EXPECT_EQ(stored->at(1), (Vector3{9, 0, 5}));
}

TEST(EntityMovable, MovesTheSceneObjectItWears) {
    EntityMovable entity;
    EXPECT_EQ(entity.moveSpeed, -1);
    EXPECT_FALSE(entity.CouldActive());
    Ref<SceneObject> first = SceneObject::Create("first"), second = SceneObject::Create("second");
    entity.mainGameObject = first;
    entity.position({1, 0, 0});
    entity.mainGameObject = second;
    entity.position({2, 0, 0});
    // The entity moves the object it first looked up, even after mainGameObject has changed, until
    // ClearCatchTrans makes it look again.
    EXPECT_EQ(first->Position(), (Vector3{2, 0, 0})) << "until it is told of the change";
    entity.ClearCatchTrans();
    entity.position({3, 0, 0});
    EXPECT_EQ(second->Position(), (Vector3{3, 0, 0}));
    EXPECT_FLOAT_EQ(entity.InverseTransformPoint({3, 0, 1}).z, 1);
    entity.mainGameObject = first;
    SceneObject::Destroy(second);
    // The destroyed object is gone after this frame; the entity then falls back on mainGameObject,
    // which was last moved to x 2.
    Scenes::Frame(0);
    EXPECT_EQ(entity.position(), (Vector3{2, 0, 0})) << "the one it wore is gone";
}

}
