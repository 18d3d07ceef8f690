/*
 * Builds the state machine of a visitor and gives its states their common helpers. AddAllStates
 * creates one object of each state under its own ID, and these states reach their visitor through
 * the machine's ownerEntity.
 */
#include "game/zoo/fsm_machine_visitor.h"

#include "game/core/entity_manager.h"
#include "game/zoo/states_visitor_visit.h"
#include "game/zoo/states_visitor_way_in.h"
#include "game/zoo/states_visitor_way_out.h"

namespace Game {

void FSMMachineVisitor::Release() {
    // After this, visitor() has nothing to refer to, so no state may act any more.
    ownerEntity = nullptr;
    FSMMachine::Release();
}

StateVisitor* FSMMachineVisitor::CurrentState() const {
    // The cast is valid only as long as each state added derives from StateVisitor.
    return static_cast<StateVisitor*>(GetCurrentState());
}

template <class... States>
static void AddStates(FSMMachineVisitor& machine) {
    (machine.AddState(std::make_unique<States>(States::ID, &machine)), ...);
}

void FSMMachineVisitor::AddAllStates() {
    AddStates<StateVisitorGotoZooEntry, StateVisitorLeaveZooEntryQueueFull, StateVisitorEntryQueue,
              StateVisitorStayFirstPosInEntryQueue, StateVisitorChoseLittleZoo,
              StateVisitorEnterLittleZooApply, StateVisitorStayVisitSeat,
              StateVisitorLeaveNonLittleZoo, StateVisitorLeaveFromZooEntry, StateVisitorGotoParking,
              StateVisitorGotoGroundParking>(*this);
}

void StateVisitor::FailKind(const char* text) const { Fail(text, EntityManager::Name(Kind())); }

void StateVisitor::LeaveForGood() {
    EntityManager::GetInstance()->RemoveFromEntityMovables(&visitor());
}

}
