#pragma once

#include "game/zoo/fsm_machine_visitor.h"

// The states that take a visitor home.
namespace Game {

// Walks back to the entry and asks where its car is. Those of the underground parking walk out.
class StateVisitorLeaveFromZooEntry : public StateVisitor {
public:
    static constexpr int ID = VisitorState::LeaveFromZooEntry;
    using StateVisitor::StateVisitor;
    void Enter(int preStateName) override;
    void OnArrived() override;
    void OnVisitorWhereLeaveFromReply(
        const MessageCenter::VisitorWhereLeaveFromReply& reply) override;

    std::string pathOfTo1000;
    bool isArrivedStartOfPathTo1000 = false;
    bool isArrivedEndOfPathTo1000 = false;

private:
    void GoOnFromEntry();
};

// Comes from the shuttle and goes home.
class StateVisitorGotoParking : public StateVisitor {
public:
    static constexpr int ID = VisitorState::GotoParking;
    using StateVisitor::StateVisitor;
    void Enter(int preStateName) override;
    void OnArrived() override;
};

// Walks to its car on the ground parking, which leaves with it.
class StateVisitorGotoGroundParking : public StateVisitor {
public:
    static constexpr int ID = VisitorState::GotoGroundParking;
    using StateVisitor::StateVisitor;
    void Enter(int preStateName) override;
    void OnArrived() override;

    bool isFinishedBasePath = false;  // the way that all share
};

// Another way out leads through an exit gate onto a shuttle. No visitor takes it.

// Walks to where the queue of its exit gate begins.
class StateVisitorGotoStartOfExitGateEntryPath : public StateVisitor {
public:
    static constexpr int ID = VisitorState::GotoStartOfExitGateEntryPath;
    using StateVisitor::StateVisitor;
    void Enter(int preStateName) override;
    void OnArrived() override;
    void OnBroadcastAfterExtendSceneAndModifiedPath() override { ++extendSceneTime; }
    void OnBroadcastForwardOneStepInExitGateQueue() override;

    int extendSceneTime = 0;  // how often the gate moved on meanwhile
};

// Queues, checks out and vanishes into the shuttle.
class StateVisitorGotoExitGateEntryQueue : public StateVisitor {
public:
    static constexpr int ID = VisitorState::GotoExitGateEntryQueue;
    using StateVisitor::StateVisitor;
    void Enter(int preStateName) override;
    void Tick(int deltaTimeMS) override;
    int RestMS() override { return checkInCD.LeftMS(); }
    void OnArrived() override;
    void OnBroadcastAfterExtendSceneAndModifiedPath() override;
    void OnBroadcastForwardOneStepInExitGateQueue() override;
    void OnSendExitGateCheckinCDFinishReply(
        const MessageCenter::SendExitGateCheckinCDFinishReply& reply) override;

    int finishQueueStep = 0;  // that it is away from the head
    Alarm checkInCD;

private:
    void GoToOrgPosOfQueue();
    void MoveForward(float distance);
};

}
