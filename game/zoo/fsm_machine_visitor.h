#pragma once

#include "framework/fsm_machine.h"
#include "game/core/alarm.h"
#include "game/zoo/entity_visitor.h"
#include "game/zoo/zoo_messages.h"

namespace Game {

class StateVisitor;

class FSMMachineVisitor : public Tessel::FSMMachine {
public:
    explicit FSMMachineVisitor(EntityVisitor* ownerEntity) : ownerEntity(ownerEntity) {}
    void Release() override;

    void AddAllStates();                 // that a visit goes through
    StateVisitor* CurrentState() const;  // or none

    EntityVisitor* ownerEntity;
};

// A phase of a visit. Each visitor has one object of every state, which serves all its visits, so
// Enter starts afresh.
//
// What a visitor is told reaches only the state it is in. These calls start walks, send requests
// and name the next state, which follows at the visitor's next tick.
class StateVisitor : public Tessel::FSMState {
public:
    StateVisitor(int stateName, FSMMachineVisitor* fsm) : FSMState(stateName, fsm), fsm(fsm) {}
    void Tick(int) override {}

    // How long the state has nothing to do by itself.
    virtual int RestMS() { return Forever; }

    virtual void OnArrived() {}  // its walk is over

    // Answers to its requests
    virtual void OnAddVisitorToEntryQueuePlaceHolderReply(
        const MessageCenter::AddVisitorToEntryQueuePlaceHolderReply&) {}
    virtual void OnAddVisitorToEntryQueueReply(const MessageCenter::AddVisitorToEntryQueueReply&) {}
    virtual void OnGetEntryGateDataReply(const MessageCenter::GetEntryGateDataReply&) {}
    virtual void OnEntryGateCheckInCDFinshedReply(
        const MessageCenter::EntryGateCheckInCDFinshedReply&) {}
    virtual void OnVisitorGetRandomLittleZooReply(
        const MessageCenter::VisitorGetRandomLittleZooReply&) {}
    virtual void OnVisitorGetVisitSeatReply(const MessageCenter::VisitorGetVisitSeatReply&) {}
    virtual void OnWaitSeatToVisitSeat(const MessageCenter::WaitSeatToVisitSeat&) {}
    virtual void OnLittleZooDataReply(const MessageCenter::LittleZooDataReply&) {}
    virtual void OnVisitorVisitCDFinshedReply(const MessageCenter::VisitorVisitCDFinshedReply&) {}
    virtual void OnVisitorWhereLeaveFromReply(const MessageCenter::VisitorWhereLeaveFromReply&) {}
    virtual void OnAddVisitorToExitGateQueueApplyReply(
        const MessageCenter::AddVisitorToExitGateQueueApplyReply&) {}
    virtual void OnSendExitGateCheckinCDFinishReply(
        const MessageCenter::SendExitGateCheckinCDFinishReply&) {}

    // What several visitors hear
    virtual void OnBroadcastForwardOneStepInEntryGateQueue(
        const MessageCenter::BroadcastForwardOneStepInQueue&) {}
    virtual void OnBroadcastForwardOneStepInExitGateQueue() {}  // it is one of them
    virtual void OnBroadcastAfterExtendSceneAndModifiedPath() {}
    virtual void OnImmediateFinishEntryGateCheckInCD() {}
    virtual void OnImmediateFinishVisitCD() {}

    FSMMachineVisitor* fsm;

protected:
    EntityVisitor& visitor() const { return *fsm->ownerEntity; }
    EntityFuncType Kind() const { return EntityFuncType(visitor().entityFuncType); }
    [[noreturn]] void FailKind(const char* text = "没有这种游客类型{0}") const;
    void LeaveForGood();  // back to the pool
};

}
