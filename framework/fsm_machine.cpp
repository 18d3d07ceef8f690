/*
 * Runs states that name their own successors. Each machine tick ticks the current state, asks it
 * through ChangeState where to go, and lets GotoState leave the old state and enter the new one. A
 * state's conditions live from Enter to Leave, so each entry registers them afresh. States may
 * stop or release the machine from within their own calls, which is why Tick keeps checking
 * currState.
 */
#include "framework/fsm_machine.h"

#include "platform/text.h"

namespace Tessel {

void FSMState::Enter(int preStateName) {
    this->preStateName = preStateName;
    successor = Const::Invalid_Int;
    AddAllConvertCond();
}

void FSMState::Leave() { convertConds.clear(); }

void FSMState::Release() {
    fsmCtr = nullptr;
    preStateName = Const::Invalid_Int;
}

void FSMState::AddConvertCond(int stateName, Condition callback) {
    for (const auto& [target, condition] : convertConds)
        if (target == stateName)
            Fail("state {0} has two conditions for state {1}", this->stateName, stateName);
    convertConds.emplace_back(stateName, std::move(callback));
}

// Later conditions overrule earlier ones and the successor: after GoOnTo(3), with conditions for 4
// and 5 both holding, the result is 5.
int FSMState::ChangeState() const {
    int result = successor;
    for (const auto& [target, condition] : convertConds)
        if (condition()) result = target;
    return result;
}

void FSMMachine::AddState(std::unique_ptr<FSMState> state) {
    // The name is read before the call, since the move could otherwise empty the pointer first.
    int stateName = state->stateName;
    states.Add(stateName, std::move(state));
}

void FSMMachine::SetDefaultState(int stateName) { defaultState = states.At(stateName)->stateName; }

void FSMMachine::GotoState(int stateName) {
    if (currState) {
        // Going to the current state does nothing: it is neither left nor entered again.
        if (currState->stateName == stateName) return;
        preStateName = currState->stateName;
        currState->Leave();
    }
    currState = states.At(stateName).get();
    currState->Enter(preStateName);
}

void FSMMachine::Tick(int deltaTimeMS) {
    if (!CouldRun()) return;
    released.clear();
    if (!currState) {
        if (!defaultState) return;
        GotoState(*defaultState);
        if (!currState) return;
    }
    currState->Tick(deltaTimeMS);
    // The state's own tick may have stopped the machine, or changed to another state, which is
    // then the one asked.
    if (!currState) return;
    int next = currState->ChangeState();
    if (next != Const::Invalid_Int) GotoState(next);
}

void FSMMachine::Stop() {
    TickBase::Stop();
    if (!currState) return;
    currState->Leave();
    currState = nullptr;
}

void FSMMachine::Release() {
    // The current state must be left while it still has its machine; its Release clears fsmCtr.
    Stop();
    for (auto& [stateName, state] : states) {
        state->Release();
        released.push_back(std::move(state));
    }
    states.Clear();
    preStateName = Const::Invalid_Int;
}

int FSMMachine::GetCurrentStateName() const {
    if (!currState) Fail("a state machine without a current state was asked for its name");
    return currState->stateName;
}

}
