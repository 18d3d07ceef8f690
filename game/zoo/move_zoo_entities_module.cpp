/*
 * Ticks the moving entities and passes each message meant for a visitor on to the state that
 * visitor is in. Init registers the handlers with the message bus; each one finds its visitors,
 * fetches the current state through Listener and calls one operation of StateVisitor on it.
 * Replies name a single entityID and go straight there, while the broadcasts search the movable
 * entities for visitors. Nothing about a visitor is stored here, so a message that finds no state
 * is simply dropped.
 */
#include "game/zoo/move_zoo_entities_module.h"

#include "game/core/entity_manager.h"
#include "game/zoo/fsm_machine_visitor.h"

namespace Game {

using namespace MessageCenter;
using ID = GameMessageDefine;

// A range test, so the visitor types must stay next to each other in EntityFuncType. The casts to
// EntityVisitor in the broadcast handlers depend on it.
static bool IsVisitor(const EntityManager::EntityMovable& entity) {
    return entity.entityFuncType >= int(EntityFuncType::Visitor_From_Car) &&
           entity.entityFuncType <= int(EntityFuncType::Visitor_From_GroundParking);
}

// The state of a visitor that is about to hear something, or none; what comes of it follows at the
// visitor's next tick.
static StateVisitor* Listener(int entityID) {
    // The cast is unchecked, so the ID must belong to a visitor. Handlers that walk all movables
    // test IsVisitor first; Deliver relies on the ID in the reply.
    auto* visitor = static_cast<EntityVisitor*>(EntityManager::GetInstance()->Wake(entityID));
    return visitor ? visitor->fsmMachine->CurrentState() : nullptr;
}

// The message that an operation of a state takes.
template <class Reply>
static Reply MessageOf(void (StateVisitor::*take)(const Reply&));

template <auto Take, class Reply>
void MoveZooEntitiesModule::Deliver(Reply& reply) {
    if (StateVisitor* state = Listener(reply.entityID)) (state->*Take)(reply);
}

// MessageOf needs no body because it is used only inside decltype, to read the reply type from the
// parameter of Take. A default-made Reply supplies the ID to register for, so its messageID must
// be set on construction.
template <auto Take>
void MoveZooEntitiesModule::Bring() {
    using Reply = decltype(MessageOf(Take));
    Tessel::MessageManager::GetInstance()->Regist<&MoveZooEntitiesModule::Deliver<Take, Reply>>(
        Reply().messageID, this);
}

template <void (StateVisitor::*Take)()>
void MoveZooEntitiesModule::TellAll(Tessel::MessageCenter::Message&) {
    for (const auto& [entityID, entity] : EntityManager::GetInstance()->GetEntityMovables())
        if (IsVisitor(*entity))
            if (StateVisitor* state = Listener(entityID)) (state->*Take)();
}

void MoveZooEntitiesModule::Init() {
    auto* bus = Tessel::MessageManager::GetInstance();
    bus->Regist<&MoveZooEntitiesModule::OnArrived>(Tessel::TesselBuildinMessage::Arrived, this);
    bus->Regist<&MoveZooEntitiesModule::OnForwardOneStepInEntryGateQueue>(
        ID::BroadcastForwardOneStepInEntryGateQueue, this);
    bus->Regist<
        &MoveZooEntitiesModule::TellAll<&StateVisitor::OnBroadcastAfterExtendSceneAndModifiedPath>>(
        ID::BroadcastAfterExtendSceneAndModifiedPath, this);

    // An operation named here must not be overloaded in StateVisitor, or the compiler could not
    // tell which one Take is.
    Bring<&StateVisitor::OnAddVisitorToEntryQueuePlaceHolderReply>();
    Bring<&StateVisitor::OnAddVisitorToEntryQueueReply>();
    Bring<&StateVisitor::OnGetEntryGateDataReply>();
    Bring<&StateVisitor::OnEntryGateCheckInCDFinshedReply>();
    Bring<&StateVisitor::OnVisitorGetRandomLittleZooReply>();
    Bring<&StateVisitor::OnVisitorGetVisitSeatReply>();
    Bring<&StateVisitor::OnLittleZooDataReply>();
    Bring<&StateVisitor::OnVisitorVisitCDFinshedReply>();
    Bring<&StateVisitor::OnVisitorWhereLeaveFromReply>();

    // Dormant: not used by the zoo as it is.
    bus->Regist<&MoveZooEntitiesModule::OnForwardOneStepInExitGateQueue>(
        ID::BroadcastForwardOneStepInExitGateQueue, this);
    bus->Regist<
        &MoveZooEntitiesModule::TellAll<&StateVisitor::OnImmediateFinishEntryGateCheckInCD>>(
        ID::ImmediateFinishEntryGateCheckInCD, this);
    bus->Regist<&MoveZooEntitiesModule::TellAll<&StateVisitor::OnImmediateFinishVisitCD>>(
        ID::ImmediateFinishVisitCD, this);
    Bring<&StateVisitor::OnWaitSeatToVisitSeat>();
    Bring<&StateVisitor::OnAddVisitorToExitGateQueueApplyReply>();
    Bring<&StateVisitor::OnSendExitGateCheckinCDFinishReply>();
}

void MoveZooEntitiesModule::Tick(int deltaTimeMS) {
    if (CouldRun()) EntityManager::GetInstance()->Tick(deltaTimeMS);
}

// A walk that began anew since the message was sent has not ended.
void MoveZooEntitiesModule::OnArrived(Tessel::MessageArrived& message) {
    const auto& walk = *message.followPath;
    // Walkers of other kinds are dropped before Listener, which would cast them to visitors
    // regardless.
    if (!walk.isArrivedEnd || !IsVisitor(*walk.ownerEntity)) return;
    if (StateVisitor* state = Listener(walk.ownerEntity->entityID)) state->OnArrived();
}

void MoveZooEntitiesModule::OnForwardOneStepInEntryGateQueue(
    BroadcastForwardOneStepInQueue& broadcast) {
    // Only the entry is compared, not the place in the queue, so every visitor with this
    // zooEntryID is told, whatever state it is in. The type test has to come before the cast.
    for (const auto& [entityID, entity] : EntityManager::GetInstance()->GetEntityMovables())
        if (IsVisitor(*entity) &&
            static_cast<EntityVisitor&>(*entity).zooEntryID == broadcast.entryID)
            if (StateVisitor* state = Listener(entityID))
                state->OnBroadcastForwardOneStepInEntryGateQueue(broadcast);
}

// Dormant: not used by the zoo as it is.

void MoveZooEntitiesModule::OnForwardOneStepInExitGateQueue(
    BroadcastForwardOneStepInExitGateQueue& broadcast) {
    // The message lists its receivers, so no search through the movables is needed.
    for (int entityID : broadcast.entityIDs)
        if (StateVisitor* state = Listener(entityID))
            state->OnBroadcastForwardOneStepInExitGateQueue();
}

}
