/*
 * Runs a state machine with three states that write down each call, so the tests can compare the
 * exact order of entering, ticking, asking and leaving. A machine needs its states, a default
 * state and Run; its first tick enters the default state. In each tick the current state is ticked
 * first, and then its conditions decide on a change. The story, the switches and the tick hook are
 * shared by all tests, so each test has to leave them cleared.
 */
#include "framework/fsm_machine.h"

#include <gtest/gtest.h>

namespace {

using Tessel::FSMMachine;
using Tessel::FSMState;

std::string story;

// Empties the story as it returns it, so each check sees just what happened since the one before.
std::string Told() { return std::exchange(story, ""); }

// Tells what happens to it; goes on to the states whose conditions the test switches on.
struct Phase : FSMState {
    using FSMState::FSMState;

    // Each state can go to the two others, asked in ascending order.
    void AddAllConvertCond() override {
        for (int target : {1, 2, 3})
            if (target != stateName)
                AddConvertCond(target, [target] {
                    story += "ask" + std::to_string(target) + " ";
                    return holds[target];
                });
    }
    void Enter(int preStateName) override {
        FSMState::Enter(preStateName);
        story += "enter" + std::to_string(stateName) + "from" + std::to_string(preStateName) + " ";
    }
    void Leave() override {
        story += "leave" + std::to_string(stateName) + " ";
        FSMState::Leave();
    }
    void Tick(int) override {
        story += "tick" + std::to_string(stateName) + " ";
        // The hook is taken out before it is called, so it runs in one tick only, and it stays
        // alive even if it releases the machine.
        if (onTick) std::exchange(onTick, nullptr)();
    }

    static inline bool holds[4] = {};
    static inline std::function<void()> onTick;
};

void Fill(FSMMachine& machine) {
    for (int name : {1, 2, 3}) machine.AddState(std::make_unique<Phase>(name, &machine));
    machine.SetDefaultState(1);
    machine.Run();
}

TEST(TickBase, RunsOnceItIsRunAndNotPaused) {
    FSMMachine machine;
    EXPECT_FALSE(machine.CouldRun());
    machine.Run();
    EXPECT_TRUE(machine.IsRunning());
    // Pause is a toggle and separate from Run and Stop: the second call below lifts it.
    machine.Pause();
    EXPECT_FALSE(machine.IsRunning());
    machine.Stop();
    machine.Run();
    EXPECT_FALSE(machine.CouldRun()) << "the pause is still in force";
    machine.Pause();
    EXPECT_TRUE(machine.CouldRun());
}

TEST(FSMMachine, TicksItsStateAndThenAsksForTheNext) {
    FSMMachine machine;
    machine.Run();
    machine.Tick(16);  // without states nothing happens
    Fill(machine);
    machine.Tick(16);
    EXPECT_EQ(Told(), "enter1from0 tick1 ask2 ask3 ");
    // Both conditions hold: all are asked, and 3 wins over 2.
    Phase::holds[2] = Phase::holds[3] = true;
    machine.Tick(16);
    EXPECT_EQ(Told(), "tick1 ask2 ask3 leave1 enter3from1 ") << "the last condition that holds";
    Phase::holds[2] = Phase::holds[3] = false;
    machine.GotoState(3);
    EXPECT_EQ(Told(), "") << "it is there already";
    Phase::holds[1] = true;
    Phase::onTick = [&] { machine.GotoState(2); };
    machine.Tick(16);
    EXPECT_EQ(Told(), "tick3 leave3 enter2from3 ask1 ask3 leave2 enter1from2 ")
        << "the state entered during the tick is asked, too";
    EXPECT_EQ(machine.GetCurrentStateName(), 1);
    Phase::holds[1] = false;

    // GoOnTo just notes the successor; the next tick still ticks state 1 and asks its conditions,
    // which do not hold, before it changes.
    machine.GetCurrentState()->GoOnTo(3);
    EXPECT_EQ(Told(), "") << "it changes at the next tick";
    machine.Tick(16);
    EXPECT_EQ(Told(), "tick1 ask2 ask3 leave1 enter3from1 ");
    // State 1 is entered again, and its earlier successor 3 must be forgotten, or this tick would
    // go there.
    machine.GotoState(1);
    machine.Tick(16);
    EXPECT_EQ(machine.GetCurrentStateName(), 1) << "a successor is named anew on each visit";
    Told();
}

TEST(FSMMachine, StopsReleasesAndStartsAnew) {
    FSMMachine machine;
    Fill(machine);
    machine.Tick(16);
    machine.GotoState(2);
    Told();
    machine.Stop();
    machine.Stop();
    EXPECT_EQ(Told(), "leave2 ");
    EXPECT_EQ(machine.GetCurrentState(), nullptr);
    EXPECT_THROW(machine.GetCurrentStateName(), std::runtime_error);
    machine.Run();
    machine.Tick(16);
    // Stop keeps the name of the previous state, here 1 from the change to 2, so the default state
    // is entered from 1.
    EXPECT_EQ(Told(), "enter1from1 tick1 ask2 ask3 ");

    Phase::onTick = [&] { machine.Release(); };  // the state that calls it must outlive the call
    machine.Tick(16);
    EXPECT_EQ(Told(), "tick1 leave1 ");
    EXPECT_EQ(machine.numState(), 0);
    machine.Run();
    EXPECT_THROW(machine.Tick(16), std::out_of_range) << "the default state is gone";
    Fill(machine);
    machine.Tick(16);
    // Release sets the previous state to -1, while a new machine begins with 0.
    EXPECT_EQ(Told(), "enter1from-1 tick1 ask2 ask3 ");
}

TEST(FSMMachine, RefusesStatesItHasOrLacks) {
    FSMMachine machine;
    Fill(machine);
    EXPECT_ANY_THROW(machine.AddState(std::make_unique<Phase>(1, &machine)));
    EXPECT_ANY_THROW(machine.SetDefaultState(9));
    machine.Tick(16);
    Told();
    EXPECT_ANY_THROW(machine.GotoState(9));
    // The old state is left before the new one is looked up. After the throw the machine still
    // names state 1, though it has been left, which is why the first Enter by hand succeeds and
    // the second throws.
    EXPECT_EQ(Told(), "leave1 ");
    EXPECT_EQ(machine.GetCurrentStateName(), 1);
    EXPECT_EQ(machine.GetPreStateName(), 1);
    machine.GetCurrentState()->Enter(0);
    EXPECT_ANY_THROW(machine.GetCurrentState()->Enter(0)) << "entered twice without leaving";
}

}
