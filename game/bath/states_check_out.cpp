/*
 * Takes a bather from changing its clothes to paying at a counter and leaving. After a pause in
 * fog the clothes change; a bather that holds no service leaves at once, the others walk to the
 * counters, are told one and reach it directly or by way of its queue. From there on each step is
 * a request sent as a message, and its reply moves the bather on. Whatever must outlast a state,
 * such as the counter, the place in the queue and the kind of queue, is stored in the bather,
 * where the next state reads it.
 */
#include "game/bath/states_check_out.h"

#include "framework/math_f.h"
#include "framework/miner_big_int.h"
#include "game/bath/bath_logic_to_guide.h"
#include "game/bath/bath_server_module.h"
#include "game/bath/bather_helper.h"
#include "game/bath/easy_camera_trace.h"
#include "game/bath/model_check_out.h"
#include "game/bath/model_display.h"
#include "game/bath/model_express.h"
#include "game/bath/model_service.h"
#include "game/bath/positions/scene_buildin_pos_manager.h"
#include "game/bath/scene_objects.h"
#include "game/core/game_const.h"
#include "game/core/global_data_manager.h"
#include "tables/bath/changecloth.h"

using Tessel::Const;

namespace Game {

using namespace MessageCenter;

static const LittleZooBuildinPos& Counters() {
    return SceneBuildinPosManager::GetInstance()->Places(CheckOutCounter);
}

void StateBatherChangeCloth::Enter(int preStateName) {
    StateBather::Enter(preStateName);
    bather().PlayActionAnim(GameConst::anim_idle);
    eff = bather().ShowEffect(GameConst::eff_fog);
    waitCD.Set(Tessel::Math_F::FloatToInt1000(GameConst::changeClothCD));
}

void StateBatherChangeCloth::Leave() {
    waitCD.Stop();
    eff = nullptr;
    StateBather::Leave();
}

void StateBatherChangeCloth::Tick(int) {
    if (waitCD.GoesOff()) CDFinishCallback();
}

void StateBatherChangeCloth::CDFinishCallback() {
    // Leave drops this reference, so the fog has to be switched off while eff still names it.
    SwitchObject(eff, false);
    bather().ChangeCloth(&Config::changeclothCell::normal);
    bather().PlayActionAnim(GameConst::anim_walk);
    // An empty list means that no service was ever assigned, so there is nothing to pay. The
    // bather reports the end of its visit itself, as StateBatherCheckOut does after payment, and
    // skips the counters.
    if (bather().holdBuildingList.empty()) {
        Send(GameMessageDefine::BatherApplyFinishBathHouse, Const::Invalid_Int, TypeQueue::NA,
             Const::Invalid_Int);
        GoOnTo(BatherState::LeaveBathCenter);
        return;
    }
    // The walk ends in OnArrived. Until then stayBuildingID keeps naming the building it set out
    // from.
    BatherHelper::GoBetween(bather(), ChangeClothLeft, CheckOutCounter, false);
    Trace(Guide().isTraceChangeCloth, 5);
}

void StateBatherChangeCloth::OnArrived() {
    bather().stayBuildingID = CheckOutCounter;
    GoOnTo(BatherState::CheckOutHold);
}

void StateBatherCheckOutHold::Enter(int preStateName) {
    StateBather::Enter(preStateName);
    bather().typeQueue = TypeQueue::NA;
    bather().checkOutIdx = bather().checkOutWaitIdx = Const::Invalid_Int;
    Tessel::MessageInt::Send(GameMessageDefine::BatherApplyCheckOutHold, bather().entityID);
}

// Two replies come here in turn. The first names a counter and starts the walk; OnArrived then
// asks to be served, and the second tells whether the bather goes to the counter or queues. Wait
// and Hide lead to the same state, which tells them apart by typeQueue.
void StateBatherCheckOutHold::OnReply(const BathService& reply) {
    if (reply.messageID == GameMessageDefine::BatherApplyCheckOutHoldReply) {
        // buildingID carries the index of the counter here, not a building. It is used later to
        // index the position lists, so it must lie within them.
        bather().checkOutIdx = reply.buildingID;
        BatherHelper::GoIn(bather(), bather().stayBuildingID, bather().checkOutIdx);
    }
    if (reply.messageID == GameMessageDefine::BatherApplyCheckOutReply) {
        bather().typeQueue = reply.typeQueue;
        if (reply.typeQueue == TypeQueue::Service) GoOnTo(BatherState::CheckOut);
        if (reply.typeQueue == TypeQueue::Wait || reply.typeQueue == TypeQueue::Hide) {
            bather().checkOutWaitIdx = reply.idx;
            GoOnTo(BatherState::CheckOutWaitQueue);
        }
    }
}

void StateBatherCheckOutHold::OnArrived() {
    Send(GameMessageDefine::BatherApplyCheckOut, bather().checkOutIdx, TypeQueue::Hide,
         Const::Invalid_Int);
}

void StateBatherCheckOutWaitQueue::Enter(int preStateName) {
    StateBatherWaiting::Enter(preStateName);
    StartWaiting(bather().checkOutWaitIdx);
}

const GlobalData::ModelQueue& StateBatherCheckOutWaitQueue::Queue() const {
    return *Hub().modelCheckOutS->GetModel(bather().checkOutIdx);
}

Vector3 StateBatherCheckOutWaitQueue::QueuePlace(int place) const {
    // checkOutIdx has to name a counter by now, which CheckOutHold sees to before it comes here. A
    // negative place would turn into a huge index in the cast.
    return Hub().modelCheckOutS->GetModel(bather().checkOutIdx)->queuePos.at(std::size_t(place));
}

void StateBatherCheckOutWaitQueue::OnReachedPlace(bool isFirstTime) {
    // Facing, hiding and mood are settled at the first place it reaches; later steps forward
    // change none of them here.
    if (!isFirstTime) return;
    bather().LookAt(Counters().animalPosList.at(std::size_t(bather().checkOutIdx)));
    if (bather().typeQueue == TypeQueue::Hide)
        HideBehindQueue();
    else
        PlayExp();
}

void StateBatherCheckOutWaitQueue::Ask() {
    Send(GameMessageDefine::BatherWaitOnTopApplyCheckOut, bather().checkOutIdx, bather().typeQueue,
         0);
}

void StateBatherCheckOutWaitQueue::OnReply(const BathService& reply) {
    if (reply.buildingID != bather().checkOutIdx) return;
    bool isForThis = reply.entityID == bather().entityID;
    if (reply.messageID == GameMessageDefine::BatherHideArrivedToWait) ShowInQueue(reply.idx);
    if (reply.messageID != GameMessageDefine::BatherWaitOnTopApplyCheckOutReply) return;
    if (isForThis) {
        // When somebody else at this counter is called up, a visible bather is owed one more step.
        // A hidden one holds no place in the line yet and so counts nothing.
        GoOnTo(BatherState::CheckOut);
    } else if (bather().typeQueue == TypeQueue::Wait) {
        ++forwardOne;
        PlayExp();
    }
}

void StateBatherCheckOutWaitQueue::HideBehindQueue() {
    bather().mainGameObject->SetActive(false);
    // The counter goes first and the services follow: counter 1 with services 7 and 9 gives 1, 7,
    // 9. assign() also clears what an earlier use left in the list.
    intList.assign(1, bather().checkOutIdx);
    intList.insert(intList.end(), bather().holdBuildingList.begin(),
                   bather().holdBuildingList.end());
    BathEntityAndIntList::Send(GameMessageDefine::BatherHideArrived, bather().entityID, intList);
}

void StateBatherCheckOutWaitQueue::ShowInQueue(int place) {
    bather().typeQueue = TypeQueue::Wait;
    // The place is at once the index in the queue and the number of steps to its head, so place 2
    // has two steps to go. Steps counted before it had a place would be wrong now, hence
    // forwardOne starts again at 0.
    bather().checkOutWaitIdx = stepToFirstPos = place;
    forwardOne = 0;
    isArriveFirstPos = false;
    bather().mainGameObject->SetActive(true);
    // Nobody is ahead who could let it move up, so it goes to the head by itself.
    if (place == 0) WalkToPlace();
}

void StateBatherCheckOutWaitQueue::PlayExp() {
    // Only from the fourth place on is it sad: 3 asks for the expression, 2 does not. After a
    // reply forwardOne has grown but stepToFirstPos has not yet, so the test still sees the place
    // before the step.
    if (stepToFirstPos > 2)
        Hub().modelExpress->AddRequest(
            {bather().checkOutIdx, ResType::BatherExp_Sad, bather().GetTrans()});
}

void StateBatherCheckOut::Enter(int preStateName) {
    StateBather::Enter(preStateName);
    std::size_t counter = std::size_t(bather().checkOutIdx);
    bather().PlayActionAnim(GameConst::anim_walk);
    BatherHelper::GoTo(bather(), Counters().visitPosList.at(counter));
    // The countdown gets its length here but is started by Run in OnArrived, so that the walk does
    // not use up service time.
    waitCD.Prepare(Hub().modelCheckOutS->GetModel(bather().checkOutIdx)->serviceCD);
}

void StateBatherCheckOut::Leave() {
    waitCD.Release();
    StateBather::Leave();
}

void StateBatherCheckOut::OnArrived() {
    TellGuide(Guide().isSendBeginCheckOut, bather().stayBuildingID);
    bather().PlayActionAnim(GameConst::anim_idle);
    bather().LookAt(Counters().animalPosList.at(std::size_t(bather().checkOutIdx)));
    waitCD.Run(bather().stayBuildingID, bather().checkOutIdx);
}

void StateBatherCheckOut::Tick(int) {
    // The end of the countdown only asks to finish. Nothing is paid until the reply comes to
    // OnReply.
    if (waitCD.Tick())
        Send(GameMessageDefine::BatherApplyFinishCheckOut, bather().checkOutIdx, TypeQueue::NA,
             Const::Invalid_Int);
}

void StateBatherCheckOut::OnReply(const BathService& reply) {
    if (reply.messageID != GameMessageDefine::BatherApplyFinishCheckOutReply) return;
    Pay();
    Send(GameMessageDefine::BatherApplyFinishBathHouse, Const::Invalid_Int, TypeQueue::NA,
         Const::Invalid_Int);
    bather().bathHouseWaitIdx = Const::Invalid_Int;
    GoOnTo(BatherState::LeaveBathCenter);
    // exchange returns the old value, so what follows happens for the first bather to pay and is
    // skipped as long as the flag stays set.
    if (std::exchange(Guide().isFinishTrace, true)) return;
    if (auto* trace = EasyCameraTrace::GetInstance()) trace->FinishTrace();
    TellGuide(Guide().isSendFinishCheckOut, bather().stayBuildingID * 1000);
}

// The coins show at once; the balance that counts follows when the server has heard of the
// services.
void StateBatherCheckOut::Pay() {
    BigInt sum;
    // Services that bring 20 and 30 show as one text of 50 and one burst of coins, while each
    // building is put down separately for the server.
    for (int building : bather().holdBuildingList) {
        sum += Hub().modelServiceS->GetModel(building)->inCome.GetBigInt();
        Hub().modelCheckOutS->AddCheckOutServiceToReadySend(building);
    }
    int place = bather().stayBuildingID, counter = bather().checkOutIdx;
    Hub().sceneStaticData->ShowFloatText(place, counter, Tessel::MinerBigInt::ToDisplay(sum));
    Hub().sceneStaticData->ShowEffCoin(place, counter);
    if (BathServerModule::IsCheckOut()) Hub().modelDisplay->WarpAddCoin(sum, true);
}

}
