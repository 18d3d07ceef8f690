/*
 * Checks the life of scene objects frame by frame: when hooks, routines and tweens run, when
 * destroyed objects vanish, how paths find objects and how places follow parents. Components and
 * callbacks append words to one shared story, which a test takes and empties, so that each
 * comparison sees only what was told since the last. Creating, disabling and starting a routine
 * act at once, while the rest waits for Scenes::Frame.
 */
#include "platform/scene.h"

#include "platform/clock.h"
#include "platform/routine.h"
#include "platform/tween.h"

#include <gtest/gtest.h>

namespace {

std::string story;

struct Teller : Component {
    void OnCreate() override { story += "create "; }
    void OnStart() override { story += "start "; }
    void OnUpdate(float) override { story += "update "; }
    void OnLateUpdate() override { story += "late "; }
    void OnDisable() override { story += "disable "; }
    void OnDestroy() override { story += "destroy "; }
};

// Taking the story also empties it. A test that leaves words behind would pass them on to the next
// one.
std::string Told() { return std::exchange(story, ""); }

TEST(Scene, HooksComeInTheOrderOfTheFrame) {
    Ref<SceneObject> object = SceneObject::Create("a");
    object->AddComponent<Teller>();
    EXPECT_EQ(Told(), "create ");
    // A routine runs up to its first co_await inside StartRoutine, so "first" is told before any
    // frame.
    StartRoutine(object, []() -> Routine {
        story += "first ";
        co_await NextFrame();
        story += "routine ";
        co_await EndOfFrame();
        story += "end ";
    });
    EXPECT_EQ(Told(), "first ");
    Tween{.owner = object, .seconds = 1, .onUpdate = [](float) { story += "tween "; }}.Start();
    // The component starts only now, just before its first update. Routines and tweens come
    // between update and late update, and EndOfFrame comes after all of them.
    Scenes::Frame(0.016f);
    EXPECT_EQ(Told(), "start update routine tween late end ");
    object->SetActive(false);
    EXPECT_EQ(Told(), "disable ");
    // Switching the object off silences its component, but not the tween it owns. The routine has
    // already finished.
    Scenes::Frame(0.016f);
    EXPECT_EQ(Told(), "tween ");
}

TEST(Scene, DestroyedObjectsLeaveLookUpsAtOnceAndHandlesAtTheEndOfTheFrame) {
    Ref<SceneObject> parent = SceneObject::Create("parent");
    Ref<SceneObject> child = SceneObject::Create("child", parent);
    child->AddComponent<Teller>();
    SceneObject::Destroy(child);
    // Destroying twice counts once: "destroy" is told a single time below.
    SceneObject::Destroy(child);
    EXPECT_FALSE(parent->Child("child"));
    EXPECT_FALSE(SceneObject::Find("child"));
    ASSERT_TRUE(child);
    child->SetPosition({1, 2, 3});
    // Drops the words told so far, so that only the frame is compared. A component destroyed
    // before its first frame is neither started nor updated.
    Told();
    Scenes::Frame(0);
    EXPECT_EQ(Told(), "destroy ");
    EXPECT_FALSE(child);
    EXPECT_EQ(child, nullptr);
    EXPECT_THROW(child->Position(), GoneError);
    Ref<SceneObject> newcomer = SceneObject::Create("newcomer");  // may take the same place
    EXPECT_NE(child, newcomer);
}

TEST(Scene, DestroyedObjectsStayOut) {
    Ref<SceneObject> parent = SceneObject::Create("parent");
    Ref<SceneObject> gone = SceneObject::Create("gone", parent);
    SceneObject::Destroy(gone);
    // Until the frame ends the handle still works, but neither a new parent nor a new place among
    // the siblings may bring the object back into the look-ups.
    gone->SetParent(parent);
    EXPECT_EQ(parent->ChildCount(), 0);
    gone->SetAsFirstSibling();
    EXPECT_FALSE(SceneObject::Find("gone"));
    Scenes::Frame(0);
    EXPECT_FALSE(SceneObject::Find("gone"));
}

// Leaves its parent while the parent is still going through its children. It tells nothing when
// disabled, since it replaces that hook of Teller.
struct Leaver : Teller {
    void OnDisable() override { Owner().SetParent(nullptr); }
};

// Destroys a child from within the destruction of the parent, which reaches that child anyway.
struct Destroyer : Component {
    void OnDestroy() override { SceneObject::Destroy(Owner().Child("child")); }
};

TEST(Scene, HooksReachEveryChildOnceWhileItsPlacesChange) {
    Ref<SceneObject> parent = SceneObject::Create("parent");
    SceneObject::Create("leaver", parent)->AddComponent<Leaver>();
    SceneObject::Create("next", parent)->AddComponent<Teller>();
    Told();
    // The first child drops out during the walk and the second moves up into its place. It must
    // still be told, and only once.
    parent->SetActive(false);
    EXPECT_EQ(Told(), "disable ");

    parent->AddComponent<Destroyer>();
    SceneObject::Create("child", parent)->AddComponent<Teller>();
    parent->SetActive(true);
    SceneObject::Destroy(parent);
    Told();
    // The leaver stands outside the parent by now, so the start, update and late are its own. The
    // two "destroy" come from "next" and "child", one each, although Destroyer asks for "child"
    // again.
    Scenes::Frame(0);
    EXPECT_EQ(Told(), "start update late destroy destroy ") << "two of them";
}

TEST(Scene, PathsLookThroughGroupingNodes) {
    Ref<SceneObject> page = SceneObject::Create("page");
    // A node named "-" is passed over in paths: "list/row" finds a row that lies below it.
    Ref<SceneObject> group = SceneObject::Create("-", SceneObject::Create("list", page));
    Ref<SceneObject> first = SceneObject::Create("row", group);
    Ref<SceneObject> number = SceneObject::Create("number", SceneObject::Create("row", group));
    EXPECT_EQ(page->Child("list/row"), first);
    // The first row has no number, so the search must go back and try the second row of the same
    // name.
    EXPECT_EQ(page->Child("list/row/number"), number);
    EXPECT_EQ(SceneObject::Find("page/list/row/number"), number);
    // Find skips inactive objects, while Child still finds them.
    number->SetActive(false);
    EXPECT_FALSE(SceneObject::Find("number"));
    EXPECT_TRUE(page->Child("list/row/number"));
}

TEST(Scene, ClonesAreWholeAndOfTheirOwn) {
    // Components on a template stay silent and Find does not see it; the hooks begin with the
    // clone.
    Ref<SceneObject> form = Scenes::CreateTemplate("form");
    SceneObject::Create("child", form)->AddComponent<Teller>();
    EXPECT_EQ(Told(), "");
    Ref<SceneObject> clone = SceneObject::Instantiate(form);
    EXPECT_EQ(Told(), "create ");
    EXPECT_EQ(clone->Name(), "form(Clone)");
    EXPECT_TRUE(clone->Child("child")->GetComponent<Teller>());
    EXPECT_FALSE(SceneObject::Find("form"));
}

TEST(Scene, PlacesFollowTheirParents) {
    Ref<SceneObject> parent = SceneObject::Create("parent");
    parent->SetPosition({10, 0, 0});
    parent->SetRotation(Quaternion::Euler({0, 90, 0}));
    parent->SetLocalScale({2, 2, 2});
    Ref<SceneObject> child = SceneObject::Create("child", parent);
    child->SetLocalPosition({0, 0, 1});
    EXPECT_EQ(child->Position(), (Vector3{12, 0, 0}));  // +90 about y turns +z into +x
    // Back through the parent: the offset 0,0,-2 turns into 2,0,0 and is halved by the scale to
    // 1,0,0.
    child->SetPosition({10, 0, -2});
    EXPECT_EQ(child->LocalPosition(), (Vector3{1, 0, 0}));
    // LookAt works in world space, so the child faces +z in spite of its parent's turn. The point
    // 2 ahead of it is then 1 away in its own scale.
    child->LookAt({10, 0, 5});
    EXPECT_EQ(child->Forward(), (Vector3{0, 0, 1}));
    EXPECT_EQ(child->InverseTransformPoint({10, 0, 0}), (Vector3{0, 0, 1}));
    // Changing the parent keeps the place in the world, not the local one.
    child->SetParent(nullptr);
    EXPECT_EQ(child->Position(), (Vector3{10, 0, -2}));
}

TEST(Scene, WhatTurnsForHoursKeepsItsShape) {
    Ref<SceneObject> object = SceneObject::Create("turntable");
    // Every turn adds a little rounding error; left to pile up, 300,000 of them could stretch or
    // shrink the rotation.
    for (int frame = 0; frame < 300'000; ++frame) object->Rotate({0, 0.5f, 0}, true);
    EXPECT_NEAR(object->Forward().Length(), 1, 0.001f);
}

TEST(Routines, WaitStopAndEndWithTheirOwner) {
    Ref<SceneObject> owner = SceneObject::Create("owner");
    int steps = 0;
    StartRoutine(owner, [&steps]() -> Routine {
        while (true) {
            ++steps;
            co_await Seconds(0.5f);
        }
    });
    RoutineID own = 0;
    own = StartRoutine(owner, [&]() -> Routine {
        // The first part runs before StartRoutine returns, when own is still 0, so the routine
        // must wait a frame before it can stop itself. It then runs on to its next co_await and is
        // not resumed.
        co_await NextFrame();
        StopRoutine(own);
        co_await NextFrame();
        ADD_FAILURE() << "a stopped routine went on";
    });
    StartRoutine(owner, []() -> Routine {
        co_await NextFrame();
        throw std::runtime_error("logged, and the frame goes on");
    });
    // 0.9 seconds in all: a step at once and one after 0.5, while the third would need about 1.0.
    for (int i = 0; i < 9; ++i) Scenes::Frame(0.1f);
    EXPECT_EQ(steps, 2);
    SceneObject::Destroy(owner);
    Scenes::Frame(0);
    // Another second would bring more steps if the routine had outlived its owner.
    for (int i = 0; i < 10; ++i) Scenes::Frame(0.1f);
    EXPECT_EQ(steps, 2);
}

TEST(Clock, CountsTicksFromYearOne) {
    // The ticks give 08:00, and 480 minutes ahead of that is 16:00 local time.
    Clock::Step(639'000'000'000'000'000, 480);
    DateTime date = Clock::Date(Clock::LocalTicks());
    EXPECT_EQ(date.year, 2025);
    EXPECT_EQ(date.month, 11);
    EXPECT_EQ(date.day, 29);
    EXPECT_EQ(date.hour, 16);
    // 90 seconds later it is 16:01:30, one minute on.
    Clock::BeginFrame(90);
    EXPECT_EQ(Clock::Date(Clock::LocalTicks()).minute, date.minute + 1);
}

}
