#pragma once

#include "game/zoo/fsm_machine_visitor.h"

// The states that lead a visitor from little zoo to little zoo.
namespace Game {

// Asks where to go next, and goes there.
class StateVisitorChoseLittleZoo : public StateVisitor {
public:
    static constexpr int ID = VisitorState::ChoseLittleZoo;
    using StateVisitor::StateVisitor;
    void Enter(int preStateName) override;
    void OnArrived() override;
    void OnVisitorGetRandomLittleZooReply(
        const MessageCenter::VisitorGetRandomLittleZooReply& reply) override;
    void OnWaitSeatToVisitSeat(const MessageCenter::WaitSeatToVisitSeat& message) override;

    bool isArrivedStartOfPath = false;  // of the path to where it goes
    bool isArrivedLittleZoo = false;
    std::string pathOfGotoLittleZoo;
    int stayBuildingID = -1;  // where it goes
    int stayGroupID = -1;

private:
    void PrepareLeaveZoo();
};

// Asks for a seat, and goes there. Without one it chooses again.
class StateVisitorEnterLittleZooApply : public StateVisitor {
public:
    static constexpr int ID = VisitorState::EnterLittleZooApply;
    using StateVisitor::StateVisitor;
    void Enter(int preStateName) override;
    void OnArrived() override;
    void OnVisitorGetVisitSeatReply(const MessageCenter::VisitorGetVisitSeatReply& reply) override;
};

// Waits until a seat is free. No visitor gets here.
class StateVisitorStayWaitSeat : public StateVisitor {
public:
    static constexpr int ID = VisitorState::StayWaitSeat;
    using StateVisitor::StateVisitor;
    void Enter(int preStateName) override;
    void OnArrived() override;
    void OnWaitSeatToVisitSeat(const MessageCenter::WaitSeatToVisitSeat& message) override;

    static void GotoVisitSeat(EntityVisitor& visitor, int littleZooID, int idx);
};

// Watches the animals, and pays for it at the end.
class StateVisitorStayVisitSeat : public StateVisitor {
public:
    static constexpr int ID = VisitorState::StayVisitSeat;
    using StateVisitor::StateVisitor;
    void Enter(int preStateName) override;
    void Tick(int deltaTimeMS) override;
    int RestMS() override { return visitCD.LeftMS(); }
    void OnLittleZooDataReply(const MessageCenter::LittleZooDataReply& reply) override;
    void OnVisitorVisitCDFinshedReply(
        const MessageCenter::VisitorVisitCDFinshedReply& reply) override;
    void OnImmediateFinishVisitCD() override { shouldImmediateFinishVisitCD = true; }

    // Coins over a seat.
    static void PlayLittleZooSimpleParticle(int littleZooID, int idx);

    Alarm visitCD;
    bool shouldImmediateFinishVisitCD = false;  // unused
    int effID = -1;                             // resource of the effect
    Ref<SceneObject> effGo;                     // of what it does meanwhile

private:
    void ShowEffect(int resource, float height);
    void HideEffect();
    void Pay();
};

// Has nothing left to see.
class StateVisitorLeaveNonLittleZoo : public StateVisitor {
public:
    static constexpr int ID = VisitorState::LeaveNonLittleZoo;
    using StateVisitor::StateVisitor;
    void Enter(int preStateName) override;
    // Of the way through an exit gate, which no visitor takes.
    void OnArrived() override;
    void OnAddVisitorToExitGateQueueApplyReply(
        const MessageCenter::AddVisitorToExitGateQueueApplyReply& reply) override;
    void OnBroadcastForwardOneStepInExitGateQueue() override;
};

}
