/*
 * Moves bathers through their places by answering their messages, while the models keep the lists.
 * For services, counters and the bath house the path is the same: a hold request puts the bather
 * on the hide list, arrival moves it to a seat or the queue, the head of the queue asks for a
 * seat, and finishing frees the seat. The pool has no such queue and gives out a slot with the
 * hold. Counters add one more stage, for bathers that arrive while the queue is full.
 */
#include "game/bath/bath_command_center_module.h"

#include "framework/const.h"
#include "game/bath/model_bath_house.h"
#include "game/bath/model_bath_pool.h"
#include "game/bath/model_check_out.h"
#include "game/bath/model_service.h"
#include "game/core/game_messages.h"
#include "game/core/global_data_manager.h"

using Tessel::MessageManager;

namespace Game {

using namespace MessageCenter;
using ID = GameMessageDefine;

static constexpr int none = Tessel::Const::Invalid_Int;

void BathCommandCenterModule::Init() {
    // The models are set up before the handlers are registered, because the handlers use them
    // without checking.
    Hub().modelBathPoolS->Init();
    Hub().modelServiceS->Init();
    Hub().modelCheckOutS->Init();
    Hub().modelBathHouseS->Init();
    ListenToBathers(true);
    ListenToPurchases(true);
}

void BathCommandCenterModule::Release() {
    // The handlers were registered with this object, so they have to be taken off the bus before
    // it goes.
    ListenToBathers(false);
    ListenToPurchases(false);
}

// One list serves for both registering and removing, so a handler added here is removed by Release
// as well.
void BathCommandCenterModule::ListenToBathers(bool on) {
    using Self = BathCommandCenterModule;
    Listen<&Self::OnBatherApplyBathPoolHold>(ID::BatherApplyBathPoolHold, on);
    Listen<&Self::OnBatherApplyBathPool>(ID::BatherApplyBathPool, on);
    Listen<&Self::OnBatherApplyFullBathPool>(ID::BatherApplyFullBathPool, on);

    Listen<&Self::OnBatherApplyServiceHold>(ID::BatherApplyServiceHold, on);
    Listen<&Self::OnBatherApplyService>(ID::BatherApplyService, on);
    Listen<&Self::OnBatherApplyFinishService>(ID::BatherApplyFinishService, on);
    Listen<&Self::OnBatherWaitOnTopApplyService>(ID::BatherWaitOnTopApplyService, on);

    Listen<&Self::OnBatherApplyCheckOutHold>(ID::BatherApplyCheckOutHold, on);
    Listen<&Self::OnBatherApplyCheckOut>(ID::BatherApplyCheckOut, on);
    Listen<&Self::OnBatherApplyFinishCheckOut>(ID::BatherApplyFinishCheckOut, on);
    Listen<&Self::OnBatherWaitOnTopApplyCheckOut>(ID::BatherWaitOnTopApplyCheckOut, on);
    Listen<&Self::OnBatherHideArrived>(ID::BatherHideArrived, on);

    Listen<&Self::OnBatherApplyBathHouseHold>(ID::BatherApplyBathHouseHold, on);
    Listen<&Self::OnBatherApplyBathHouse>(ID::BatherApplyBathHouse, on);
    Listen<&Self::OnBatherApplyFinishBathHouse>(ID::BatherApplyFinishBathHouse, on);
    Listen<&Self::OnBatherWaitOnTopApplyBathHouse>(ID::BatherWaitOnTopApplyBathHouse, on);
}

namespace {

// The default means that the bather got nothing; idx counts only with another typeQueue.
struct Place {
    TypeQueue typeQueue = TypeQueue::NA;
    int idx = none;
};

// Seats or queues a bather that has arrived at a place that expects it. It gets nothing when the
// queue is full.
template <class Model>
Place Admit(Model& model, int entityID) {
    Place place;
    // A free seat is not enough while somebody waits. With two of three seats taken and one bather
    // queued, a newcomer joins the queue, and the free seat is left for the head.
    if (!model.IsServiceFull() && !model.IsHaveWait())
        place = {TypeQueue::Service, model.AddService(entityID)};
    else if (!model.IsWaitFull())
        place = {TypeQueue::Wait, model.AddWait(entityID)};
    else
        return place;
    // The reservation is given up only once there is a seat or a queue place. When both are full,
    // the early return leaves it standing, and the counters rely on that.
    model.RemoveHide(entityID);
    return place;
}

// Seats the head of the queue.
template <class Model>
Place AdmitHead(Model& model, int entityID) {
    // With no free seat the bather stays in the queue. Only the bather at the head may ask, since
    // its position is not checked here.
    if (model.IsServiceFull()) return {};
    model.RemoveWait(entityID);
    return {TypeQueue::Service, model.AddService(entityID)};
}

// Answers a request; a bather that gets nothing is not answered.
void Answer(int messageID, const BathService& request, Place place) {
    if (place.typeQueue != TypeQueue::NA)
        BathService::Send(messageID, request.entityID, request.buildingID, place.typeQueue,
                          place.idx);
}

}

void BathCommandCenterModule::OnBatherApplyBathPoolHold(Tessel::MessageInt& message) {
    int entityID = message.val;
    int outEntityID;
    // AddHold reports through outEntityID who has to leave the pool for the newcomer. The variable
    // has no starting value, so AddHold must set it on every path, to none if nobody leaves.
    int slot = Hub().modelBathPoolS->GetModel()->AddHold(entityID, outEntityID);
    BathService::Send(ID::BatherApplyBathPoolHoldReply, entityID, none,
                      slot == none ? TypeQueue::NA : TypeQueue::Wait, slot);
    if (outEntityID != none) Tessel::MessageInt::Send(ID::BatherFinishInBathPool, outEntityID);
}

void BathCommandCenterModule::OnBatherApplyBathPool(BathService& request) {
    // The request has to bring back the slot that the hold reply gave out. No answer is sent.
    Hub().modelBathPoolS->GetModel()->HoldToService(request.entityID, request.idx);
}

void BathCommandCenterModule::OnBatherApplyFullBathPool(Message&) {
    Hub().modelBathPoolS->FullBatherInBathPool();
    MessageManager::GetInstance()->Send(ID::BatherApplyFullBathPoolReply);
}

void BathCommandCenterModule::OnBatherApplyBathHouseHold(BathService& message) {
    int entityID = message.entityID;
    auto& house = *Hub().modelBathHouseS->GetModel();
    bool isFull = house.IsHideFull();
    // A refusal is answered too, with NA, unlike the later requests, where a bather that gets
    // nothing hears nothing.
    if (!isFull) house.AddHide(entityID);
    BathService::Send(ID::BatherApplyBathHouseHoldReply, entityID, none,
                      isFull ? TypeQueue::NA : TypeQueue::Hide, none);
}

void BathCommandCenterModule::OnBatherApplyBathHouse(BathService& request) {
    Place place = Admit(*Hub().modelBathHouseS->GetModel(), request.entityID);
    // The display follows the seats only; a bather that joins the queue does not change it.
    if (place.typeQueue == TypeQueue::Service) Hub().modelBathHouseS->DigitalScreenDisplay();
    Answer(ID::BatherApplyBathHouseReply, request, place);
}

void BathCommandCenterModule::OnBatherApplyFinishBathHouse(BathService& message) {
    int entityID = message.entityID;
    // No seat is named in this reply, whereas services and counters send the seat that
    // RemoveService returned.
    BathService::Send(ID::BatherApplyFinishBathHouseReply, entityID, none, TypeQueue::NA, none);
    Hub().modelBathHouseS->GetModel()->RemoveService(entityID);
    Hub().modelBathHouseS->DigitalScreenDisplay();
}

void BathCommandCenterModule::OnBatherWaitOnTopApplyBathHouse(BathService& request) {
    Place place = AdmitHead(*Hub().modelBathHouseS->GetModel(), request.entityID);
    if (place.typeQueue == TypeQueue::Service) Hub().modelBathHouseS->DigitalScreenDisplay();
    Answer(ID::BatherWaitOnTopApplyBathHouseReply, request, place);
}

void BathCommandCenterModule::OnBatherApplyServiceHold(BathEntityAndIntList& request) {
    auto* service = Hub().modelServiceS->ChooseHoldModle(request.intList);
    // No suitable service and a suitable one without room are treated alike: nothing is reserved,
    // and the reply carries none as the building.
    bool isFound = service && !service->IsHideFull();
    if (isFound) service->AddHide(request.entityID);
    BathService::Send(ID::BatherApplyServiceHoldReply, request.entityID,
                      isFound ? service->buildingID : none,
                      isFound ? TypeQueue::Hide : TypeQueue::NA, none);
}

void BathCommandCenterModule::OnBatherApplyService(BathService& request) {
    // The building must exist, because the result is used unchecked. Bathers learn its ID from the
    // hold reply.
    auto& service = *Hub().modelServiceS->GetModel(request.buildingID);
    Answer(ID::BatherApplyServiceReply, request, Admit(service, request.entityID));
}

void BathCommandCenterModule::OnBatherApplyFinishService(BathService& request) {
    int seat = Hub().modelServiceS->GetModel(request.buildingID)->RemoveService(request.entityID);
    BathService::Send(ID::BatherApplyFinishServiceReply, request.entityID, request.buildingID,
                      TypeQueue::NA, seat);
}

void BathCommandCenterModule::OnBatherWaitOnTopApplyService(BathService& request) {
    auto& service = *Hub().modelServiceS->GetModel(request.buildingID);
    Answer(ID::BatherWaitOnTopApplyServiceReply, request, AdmitHead(service, request.entityID));
}

void BathCommandCenterModule::OnBatherApplyCheckOutHold(Tessel::MessageInt& message) {
    int entityID = message.val;
    // There has to be at least one counter. A hold is not refused here, however many bathers are
    // already on their way. The reply carries the queue index in place of a building ID, and later
    // requests send it back as buildingID.
    auto& counter = *Hub().modelCheckOutS->ChooseHoldModle();
    counter.AddHide(entityID);
    BathService::Send(ID::BatherApplyCheckOutHoldReply, entityID, counter.idxQueue, TypeQueue::Hide,
                      none);
}

void BathCommandCenterModule::OnBatherApplyCheckOut(BathService& request) {
    auto& counter = *Hub().modelCheckOutS->GetModel(request.buildingID);
    Place place = Admit(counter, request.entityID);
    // Behind a full queue it keeps its reservation and waits out of sight.
    if (place.typeQueue == TypeQueue::NA) place = {TypeQueue::Hide, counter.maxWaitQueue - 1};
    // A bather that found the queue full is given the index of its last place: 4 if maxWaitQueue
    // is 5. So this request is answered in every case.
    Answer(ID::BatherApplyCheckOutReply, request, place);
}

void BathCommandCenterModule::OnBatherApplyFinishCheckOut(BathService& request) {
    int seat = Hub().modelCheckOutS->GetModel(request.buildingID)->RemoveService(request.entityID);
    BathService::Send(ID::BatherApplyFinishCheckOutReply, request.entityID, request.buildingID,
                      TypeQueue::NA, seat);
}

void BathCommandCenterModule::OnBatherWaitOnTopApplyCheckOut(BathService& request) {
    auto& counter = *Hub().modelCheckOutS->GetModel(request.buildingID);
    Place place = AdmitHead(counter, request.entityID);
    Answer(ID::BatherWaitOnTopApplyCheckOutReply, request, place);
    // Seating the head leaves a gap in the queue, which a hidden bather that has already arrived
    // may fill. If five places were taken, four are left and one bather follows. If the head got
    // no seat, nobody moves up.
    if (place.typeQueue == TypeQueue::NA || counter.IsWaitFull() || !counter.IsHaveArrivedHide())
        return;
    GlobalData::ArrivedHideData next = counter.RemoveArrivedHide();
    // The bather stood on two lists, among the arrived and among the reserved, and has to leave
    // both before it joins the queue. Otherwise its reservation would remain.
    counter.RemoveHide(next.entityID);
    BathService::Send(ID::BatherHideArrivedToWait, next.entityID, next.idxQueue, TypeQueue::Wait,
                      counter.AddWait(next.entityID));
}

void BathCommandCenterModule::OnBatherHideArrived(BathEntityAndIntList& report) {
    // The list starts with the queue index, and the services follow: 2, 11, 14 means counter 2
    // with services 11 and 14. An empty list throws here, which also keeps begin() + 1 valid
    // below; an index alone gives an empty service list.
    int idxQueue = report.intList.at(0);
    GlobalData::ArrivedHideData hidden;
    hidden.entityID = report.entityID;
    hidden.serviceList.assign(report.intList.begin() + 1, report.intList.end());
    hidden.idxQueue = idxQueue;
    Hub().modelCheckOutS->GetModel(idxQueue)->AddArrivedHide(std::move(hidden));
}

}
