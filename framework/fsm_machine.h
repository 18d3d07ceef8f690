#pragma once

#include "framework/const.h"
#include "framework/message_receiver.h"
#include "framework/tick_base.h"
#include "platform/ordered_map.h"

#include <functional>
#include <memory>
#include <optional>

namespace Tessel {

class FSMMachine;

// One phase of a state machine, which ends by naming its successor. The machine ticks it, so its
// own running flag means nothing. Overrides of Enter call this one first, overrides of Leave last.
class FSMState : public TickBase, public MessageReceiver {
public:
    using Condition = std::function<bool()>;

    FSMState(int stateName, FSMMachine* fsmCtr) : stateName(stateName), fsmCtr(fsmCtr) {}

    virtual void Enter(int preStateName);
    virtual void Leave();
    virtual void Release();

    // The machine changes to that state after its next tick.
    void GoOnTo(int stateName) { successor = stateName; }

    // A state that must look for its end itself registers conditions on entry, one for each target.
    virtual void AddAllConvertCond() {}
    void AddConvertCond(int stateName, Condition callback);

    // The target of the last condition that holds, else the successor, or -1. All are asked.
    int ChangeState() const;
    bool IsOver() const { return ChangeState() != Const::Invalid_Int; }

    const int stateName;
    int preStateName = 0;
    FSMMachine* fsmCtr;

private:
    int successor = Const::Invalid_Int;
    std::vector<std::pair<int, Condition>> convertConds;
};

// Runs one of its states at a time. Its first tick enters the default state.
class FSMMachine : public TickBase {
public:
    void AddState(std::unique_ptr<FSMState> state);
    void SetDefaultState(int stateName);
    // Leaves the current state for another one; acts also while the machine does not run.
    void GotoState(int stateName);

    void Tick(int deltaTimeMS) override;
    void Stop() override;  // also leaves the current state
    virtual void Release();

    FSMState* GetCurrentState() const { return currState; }
    int GetCurrentStateName() const;
    int GetPreStateName() const { return preStateName; }
    int numState() const { return int(states.size()); }

private:
    OrderedMap<int, std::unique_ptr<FSMState>> states;
    // States of the last Release: one of them may be what called it, so they stay until the next
    // tick.
    std::vector<std::unique_ptr<FSMState>> released;
    FSMState* currState = nullptr;
    int preStateName = 0;
    std::optional<int> defaultState;
};

}
