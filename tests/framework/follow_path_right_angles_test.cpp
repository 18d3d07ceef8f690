/*
 * Drives a car along a path with a right-angled corner and checks the arc that replaces the
 * corner. The follower goes straight to a point before the corner, turns about a centre while a
 * countdown runs, and goes straight on from the point behind it. The fixture owns the car and the
 * follower and counts the arrivals that come through the message manager.
 */
#include "framework/follow_path_right_angles.h"

#include "framework/messages.h"

#include <gtest/gtest.h>

namespace {

using Tessel::BehaviourFloat::FollowPathRightAngles;
using Tessel::EntityFloat::EntityMovable;

const std::vector<Vector3> Corner{{0, 0, 0}, {0, 0, 10}, {10, 0, 10}};

struct Drive : testing::Test, Tessel::MessageReceiver {
    Drive() {
        car.mainGameObject = SceneObject::Create("car");
        Tessel::MessageManager::GetInstance()->Regist<&Drive::OnArrived>(
            Tessel::TesselBuildinMessage::ArrivedRightAngle, this);
    }

    void OnArrived(Tessel::MessageCenter::Message& message) {
        EXPECT_EQ(static_cast<Tessel::MessageArrivedEx&>(message).followPath, follower);
        ++arrivals;
    }

    // Puts the car on the first point before Init, so a test can call it again after Stop; while
    // the follower still runs, it throws.
    void Start(std::vector<Vector3> path = Corner) {
        car.position(path[0]);
        follower->Init(&car, "road", std::make_shared<std::vector<Vector3>>(path), path[0], 0, 3);
        follower->Run();
    }

    EntityMovable car;
    std::shared_ptr<FollowPathRightAngles> follower = std::make_shared<FollowPathRightAngles>();
    int arrivals = 0;
};

TEST_F(Drive, KnowsItsCornersAndHowFastItTurns) {
    for (float side : {1.0f, -1.0f}) {
        // With radius 3 the arc begins 3 before the corner, at z 7, and ends 3 behind it, at x 3
        // or -3. A path of three points has one node, as its ends are no corners.
        auto nodes = FollowPathRightAngles::GenControllNodeList(
            {{0, 0, 0}, {0, 0, 10}, {side * 10, 0, 10}}, 3);
        ASSERT_EQ(nodes->size(), 1u);
        EXPECT_EQ(nodes->at(0).backPos, (Vector3{0, 0, 7}));
        EXPECT_EQ(nodes->at(0).forwardPos, (Vector3{side * 3, 0, 10}));
        EXPECT_EQ(nodes->at(0).turnOrg, (Vector3{side * 3, 0, 7}));
        EXPECT_EQ(nodes->at(0).turnSign, side);
    }
    EXPECT_NEAR(follower->CalcTurnSpeed(0.003f), 0.05935f, 1e-5);
    Start();
    // 90 degrees at 0.05935 degrees a millisecond take 1516.4 ms, cut to 1516.
    EXPECT_EQ(follower->turnCDVal, 1516);
}

TEST_F(Drive, RoundsACornerOnAnArc) {
    Start();
    while (follower->turnCD.cd == 0) follower->Tick(10);
    // A tick of 10 ms moves the car 0.03, so it enters the arc at most that far from its exact
    // start.
    EXPECT_NEAR(car.position().z, 7, 0.05);
    while (follower->turnCD.cd > 1516 / 2) follower->Tick(10);
    Vector3 fromCentre = car.position() - Vector3{3, 0, 7};
    EXPECT_NEAR(fromCentre.Length(), 3, 1e-4);
    EXPECT_NEAR(fromCentre.x, -fromCentre.z, 0.05) << "half of the way round";
    while (follower->idxCtr == 0) follower->Tick(10);
    // Exact equality, as the end of the arc is the corner's forwardPos and carries no error of the
    // ticks into the next straight.
    EXPECT_EQ(car.position(), (Vector3{3, 0, 10}));
    EXPECT_NEAR(car.forward().x, 1, 1e-4);
    while (follower->IsRunning()) follower->Tick(10);
    EXPECT_NEAR(car.position().x, 10, 0.05);
    EXPECT_TRUE(follower->isArrivedEnd);
    Tessel::MessageManager::GetInstance()->Tick();
    EXPECT_EQ(arrivals, 1);
}

TEST_F(Drive, StartsAnewAfterAStopOnAnArc) {
    Start();
    while (follower->turnCD.cd == 0) follower->Tick(10);
    follower->Stop();
    Start();
    // One second at speed 3 along the first straight; a turn left over from the stopped drive
    // would put the car elsewhere.
    follower->Tick(1000);
    EXPECT_EQ(car.position(), (Vector3{0, 0, 3}));
    EXPECT_ANY_THROW(Start()) << "it drives";
}

TEST_F(Drive, ReversingTakesWhatIsBeforeItsNoseAsPassed) {
    Start();
    EXPECT_FALSE(follower->IsPassed({0, 0, 1}));
    follower->isForward = false;
    EXPECT_TRUE(follower->IsPassed({0, 0, 1}));
    EXPECT_FALSE(follower->IsPassed({0, 0, -1}));
}

TEST_F(Drive, SharesItsCornersThroughTheCache) {
    std::string asked;
    FollowPathRightAngles::CtrList kept;
    FollowPathRightAngles::ctrListOfPath = [&](const std::string& pathName, const auto& make) {
        asked += pathName;
        if (!kept) kept = make();
        return kept;
    };
    Start();
    follower->Stop();
    Start();
    // Each start asks for the corners by path name, but make runs once, so both drives hold the
    // same list. That is why ModifyPath below must leave the corners as they are and shift just
    // the follower's own points.
    EXPECT_EQ(asked, "roadroad");
    EXPECT_EQ(follower->ctrList, kept);
    follower->ModifyPath({1, 0, 0});
    EXPECT_EQ(follower->pathPosList->at(0), (Vector3{1, 0, 0}));
    EXPECT_EQ(follower->ctrList->at(0).backPos, (Vector3{0, 0, 7}));
}

}
