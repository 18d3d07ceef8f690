#pragma once

#include "game/zoo/fsm_machine_visitor.h"

// The states that bring a visitor through an entry gate, or home again when all queues are full.
namespace Game {

// Walks to where it sees the gates, asks for a place in a queue and walks to the queue.
class StateVisitorGotoZooEntry : public StateVisitor {
public:
    static constexpr int ID = VisitorState::GotoZooEntry;
    using StateVisitor::StateVisitor;
    void Enter(int preStateName) override;
    void OnArrived() override;
    void OnAddVisitorToEntryQueuePlaceHolderReply(
        const MessageCenter::AddVisitorToEntryQueuePlaceHolderReply& reply) override;

    bool isArrivedObservePos = false;
};

// Takes its place in the queue and moves up with it. The places lie a unit apart.
class StateVisitorEntryQueue : public StateVisitor {
public:
    static constexpr int ID = VisitorState::EntryQueue;
    using StateVisitor::StateVisitor;
    void Enter(int preStateName) override;
    void Leave() override;
    void Tick(int deltaTimeMS) override;
    void OnArrived() override;
    void OnAddVisitorToEntryQueueReply(
        const MessageCenter::AddVisitorToEntryQueueReply& reply) override;
    void OnBroadcastForwardOneStepInEntryGateQueue(
        const MessageCenter::BroadcastForwardOneStepInQueue& broadcast) override;

    // Walks straight on into the zoo, at the pace of the queue.
    static void MoveForward(float distance, EntityVisitor& visitor);
    static void GotoFirstPathOfZoo(EntityVisitor& visitor);

    bool isArrivedOrgPosOfQueue = false;  // its first place
    int stepOfToFirstPos = 0;             // that it is away from the head
};

// Checks in at the head of the queue and walks into the zoo.
class StateVisitorStayFirstPosInEntryQueue : public StateVisitor {
public:
    static constexpr int ID = VisitorState::StayFirstPosInEntryQueue;
    using StateVisitor::StateVisitor;
    void Enter(int preStateName) override;
    void Leave() override;
    void Tick(int deltaTimeMS) override;
    int RestMS() override { return checkInCD.LeftMS(); }
    void OnArrived() override;
    void OnGetEntryGateDataReply(const MessageCenter::GetEntryGateDataReply& reply) override;
    void OnEntryGateCheckInCDFinshedReply(
        const MessageCenter::EntryGateCheckInCDFinshedReply& reply) override;
    void OnImmediateFinishEntryGateCheckInCD() override;

    static void GotoFirstPathOfZoo(EntityVisitor& visitor);
    // Coins at a gate, by its place among the gates.
    static void PlayEntrySimpleParticle(int idx);

    Alarm checkInCD;
    bool shouldImmediateFinishEntryGateCheckInCD = false;
    bool isSendCDFinshed = false;  // it has checked in
};

// Turns back with an angry bubble over its head.
class StateVisitorLeaveZooEntryQueueFull : public StateVisitor {
public:
    static constexpr int ID = VisitorState::LeaveZooEntryQueueFull;
    using StateVisitor::StateVisitor;
    void Enter(int preStateName) override;
    void Leave() override;
    void OnArrived() override;
    void OnVisitorWhereLeaveFromReply(
        const MessageCenter::VisitorWhereLeaveFromReply& reply) override;

    // Lets something swell and shrink for a while, and vanish then. Scales and seconds.
    static void ExpressionScaleAnim(float orgScale, float maxScale, float duration,
                                    float totalDuration, Ref<Transform> trans);

    Ref<SceneObject> expGo;  // the bubble

private:
    // Where the bubble is.
    struct OverHead final : MovingPlace {
        explicit OverHead(const StateVisitorLeaveZooEntryQueueFull& state) : state(state) {}
        Vector3 Place() const override;
        const StateVisitorLeaveZooEntryQueueFull& state;
    };
    const OverHead overHead{*this};
};

}
