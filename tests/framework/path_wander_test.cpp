/*
 * Checks two ways for an entity to wander: to and fro along a path, and to a point within a
 * radius. Arrivals are sent as messages, which the tests count by draining the bus. Path wandering
 * takes its progress from the game clock, so its test advances Clock and passes 0 to Tick, while
 * the other kind moves by the time given to Tick.
 */
#include "framework/path_wander.h"

#include "framework/messages.h"
#include "platform/clock.h"

#include <gtest/gtest.h>

namespace {

using Tessel::BehaviourFloat::PathPosList;
using Tessel::BehaviourFloat::PathWander;
using Tessel::BehaviourFloat::Wander;

PathPosList Way(std::vector<Vector3> points) {
    return std::make_shared<std::vector<Vector3>>(std::move(points));
}

// Two legs of 10 make a length of 20, so a share of 0.25 lies 5 along the first leg and 0.5 falls
// on the corner.
const std::vector<Vector3> Angle{{0, 0, 0}, {10, 0, 0}, {10, 0, 10}};

// Counts the arrivals queued so far and takes them off the queue. Messages wait for Tick, so a
// counter registered after they were sent still hears them, and it leaves the bus when it is
// destroyed on return.
int WaitingArrivals() {
    struct Counter : Tessel::MessageReceiver {
        void Count(Tessel::MessageCenter::Message&) { ++count; }
        int count = 0;
    } counter;
    auto* bus = Tessel::MessageManager::GetInstance();
    bus->Regist<&Counter::Count>(Tessel::TesselBuildinMessage::WanderArrived, &counter);
    bus->Tick();
    return counter.count;
}

TEST(PathWander, FindsAnyShareOfAPath) {
    // before and behind are the ends of the leg that holds the position, and the corner belongs to
    // the second leg. A share above 1 ends at the last point.
    struct {
        std::vector<Vector3> path;
        float time;
        Vector3 position, before, behind;
    } cases[] = {
        {Angle, 0.25f, {5, 0, 0}, {0, 0, 0}, {10, 0, 0}},
        {Angle, 0.5f, {10, 0, 0}, {10, 0, 0}, {10, 0, 10}},
        {Angle, 1, {10, 0, 10}, {10, 0, 0}, {10, 0, 10}},
        {Angle, 7, {10, 0, 10}, {10, 0, 0}, {10, 0, 10}},
        {{{1, 0, 0}, {1, 0, 0}}, 0.5f, {1, 0, 0}, {1, 0, 0}, {1, 0, 0}},  // no length at all
        {{{0, 0, 0}, {1, 0, 0}, {1, 0, 0}}, 1, {1, 0, 0}, {1, 0, 0}, {1, 0, 0}},
        {{{1, 2, 3}}, 0.5f, {1, 2, 3}, {1, 2, 3}, {1, 2, 3}},
        {{}, 0.5f, {}, {}, {}},
    };
    for (const auto& [path, time, position, before, behind] : cases) {
        PathWander::PathData data{Way(path), 0, {}};
        PathWander::InitPath(data);
        Vector3 tgtPos, currPos;
        EXPECT_EQ(PathWander::PathEvaluate(data, time, tgtPos, currPos), position) << time;
        EXPECT_EQ(currPos, before) << time;
        EXPECT_EQ(tgtPos, behind) << time;
    }
}

TEST(PathWander, PacesToAndFroWithTheGameClock) {
    Tessel::EntityFloat::EntityMovable animal;
    animal.mainGameObject = SceneObject::Create("animal");
    PathWander wander;
    wander.Init(&animal, Way(Angle), 4, 0);
    wander.Run();
    // At speed 4 the 20 units take 5 seconds: 4.99 s give 19.96, so z is 9.96, and the next 0.02 s
    // go past the end.
    Clock::BeginFrame(4.99f);
    wander.Tick(0);
    EXPECT_NEAR(animal.position().z, 9.96, 0.01);
    EXPECT_EQ(WaitingArrivals(), 0);
    Clock::BeginFrame(0.02f);
    wander.Tick(0);
    EXPECT_EQ(WaitingArrivals(), 1);
    wander.Stop();
    // A new run after the arrival goes back along the path: 1 second at speed 4 leads from z = 10
    // to z = 6.
    wander.Run();
    EXPECT_EQ(animal.position(), (Vector3{10, 0, 10}));
    Clock::BeginFrame(1);
    wander.Tick(0);
    EXPECT_EQ(animal.position(), (Vector3{10, 0, 6}));
    EXPECT_EQ(animal.forward(), (Vector3{0, 0, -1}));
    EXPECT_ANY_THROW(wander.Init(&animal, Way(Angle), 4, 0)) << "it wanders";
}

TEST(Wander, ReportsUntilItIsRunAgain) {
    Tessel::EntityFloat::EntityMovable animal;
    animal.mainGameObject = SceneObject::Create("animal");
    Wander wander;
    wander.Init(&animal, {5, 1, 5}, 2, 1);
    wander.Run();
    Vector3 fromCentre = wander.tarPos - Vector3{5, 1, 5};
    EXPECT_LE(fromCentre.Length(), 2);
    EXPECT_EQ(fromCentre.y, 0);
    // Asking for arrivals also removes them, so the one that ends the loop is not among the two
    // counted below. The limit of 1000 keeps a walk that does not arrive from hanging the test.
    for (int i = 0; i < 1000 && WaitingArrivals() == 0; ++i) wander.Tick(100);
    EXPECT_NEAR((animal.position() - wander.tarPos).Length(), 0, 0.11);
    wander.Tick(100);
    wander.Tick(100);
    EXPECT_EQ(WaitingArrivals(), 2);
}

}
