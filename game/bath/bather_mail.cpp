/*
 * Passes messages from the bus to the current state of the bather they concern. Open subscribes
 * the handlers and Close takes the same ones off again. A handler finds its bather by entity ID
 * through Listener, which also wakes it, and then calls the state. A reply goes to one bather, an
 * admission also to those in the queue it belongs to. If there is no bather or no state the
 * message is dropped, except for the end of a bath, which leaves a flag on the bather.
 */
#include "game/bath/bather_mail.h"

#include "framework/follow_path.h"
#include "game/bath/fsm_bather.h"
#include "game/bath/model_bath_house.h"
#include "game/bath/model_check_out.h"
#include "game/bath/model_service.h"
#include "game/core/entity_manager.h"
#include "game/core/game_messages.h"
#include "game/core/global_data_manager.h"

using Tessel::MessageManager;

namespace Game {

using namespace MessageCenter;
using ID = GameMessageDefine;

// The answers that are for one bather, and those that a whole queue hears.
static constexpr int replies[] = {
    ID::BatherApplyBathPoolHoldReply,    ID::BatherApplyBathHouseHoldReply,
    ID::BatherApplyBathHouseReply,       ID::BatherApplyServiceHoldReply,
    ID::BatherApplyServiceReply,         ID::BatherApplyFinishServiceReply,
    ID::BatherApplyCheckOutHoldReply,    ID::BatherApplyCheckOutReply,
    ID::BatherApplyFinishBathHouseReply, ID::BatherApplyFinishCheckOutReply,
    ID::BatherHideArrivedToWait};
// QueueOf has to know which queue belongs to each of these. An ID added here without a case there
// is taken for one of the bath house.
static constexpr int admissions[] = {ID::BatherWaitOnTopApplyBathHouseReply,
                                     ID::BatherWaitOnTopApplyServiceReply,
                                     ID::BatherWaitOnTopApplyCheckOutReply};

void BatherMail::Open() {
    MessageManager& bus = *MessageManager::GetInstance();
    bus.Regist<&BatherMail::OnArrived>(Tessel::TesselBuildinMessage::Arrived, this);
    bus.Regist<&BatherMail::OnBatherFinishInBathPool>(ID::BatherFinishInBathPool, this);
    for (int id : replies) bus.Regist<&BatherMail::OnReply>(id, this);
    for (int id : admissions) bus.Regist<&BatherMail::OnAdmission>(id, this);
}

// Mirrors Open, over the same two lists, so an ID added to a list is covered in both. A handler
// registered by itself in Open needs its own line here.
void BatherMail::Close() {
    MessageManager& bus = *MessageManager::GetInstance();
    bus.UnRegist<&BatherMail::OnArrived>(Tessel::TesselBuildinMessage::Arrived, this);
    bus.UnRegist<&BatherMail::OnBatherFinishInBathPool>(ID::BatherFinishInBathPool, this);
    for (int id : replies) bus.UnRegist<&BatherMail::OnReply>(id, this);
    for (int id : admissions) bus.UnRegist<&BatherMail::OnAdmission>(id, this);
}

// A bather that is about to hear something; what it does about it follows at its next tick.
static EntityBather* Listener(int entityID) {
    return static_cast<EntityBather*>(EntityManager::GetInstance()->Wake(entityID));
}

// A bather just spawned with a new machine has no current state until its first tick, hence the
// second check. A reply that comes so early is not kept.
static void Deliver(int entityID, const BathService& reply) {
    EntityBather* bather = Listener(entityID);
    if (StateBather* state = bather ? bather->fsmMachine->CurrentState() : nullptr)
        state->OnReply(reply);
}

// A walk that began anew since the message was sent has not ended.
void BatherMail::OnArrived(Tessel::MessageArrived& message) {
    const auto& walk = *message.followPath;
    // The bus reports the arrivals of other entities too. The type is checked before Listener
    // casts the entity to a bather.
    if (!walk.isArrivedEnd ||
        walk.ownerEntity->entityFuncType != int(EntityFuncType::Bather_Normal))
        return;
    EntityBather* bather = Listener(walk.ownerEntity->entityID);
    if (StateBather* state = bather ? bather->fsmMachine->CurrentState() : nullptr)
        state->OnArrived();
}

// The message carries the entity ID of the bather. The flag stands in for the call when there is
// no state yet to take it.
void BatherMail::OnBatherFinishInBathPool(Tessel::MessageInt& message) {
    EntityBather* bather = Listener(message.val);
    if (!bather) return;
    if (StateBather* state = bather->fsmMachine->CurrentState())
        state->OnBatherFinishInBathPool();
    else
        bather->isRevFinshedBathPoolInBathHouse = true;  // it was just put there: it will see
}

void BatherMail::OnReply(BathService& reply) { Deliver(reply.entityID, reply); }

// Services and counters have a queue for each building, so the message's buildingID picks the
// model. The bath house has a single model, and its admissions take the way out below the switch.
static const GlobalData::ModelQueue& QueueOf(const BathService& admission) {
    auto& hub = *GlobalData::GlobalDataManager::GetInstance();
    switch (admission.messageID) {
        case ID::BatherWaitOnTopApplyServiceReply:
            return *hub.modelServiceS->GetModel(admission.buildingID);
        case ID::BatherWaitOnTopApplyCheckOutReply:
            return *hub.modelCheckOutS->GetModel(admission.buildingID);
    }
    return *hub.modelBathHouseS->GetModel();
}

// The admitted bather is told first, by its own ID, then those still waiting: an admission of 7
// with 8 and 9 in the queue reaches 7, 8, 9. The loop runs over the model's own queue, so no state
// may add or remove waiters while it answers. A bather that is both admitted and still in the
// queue hears it twice.
void BatherMail::OnAdmission(BathService& admission) {
    Deliver(admission.entityID, admission);
    for (int entityID : QueueOf(admission).waitQueue) Deliver(entityID, admission);
}

}
