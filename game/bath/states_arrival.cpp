/*
 * Leads a bather from the gate through the changing room to the pool, or back out when there is no
 * room. States send a request and go on when OnReply brings the answer, while walks end in
 * OnArrived. A locker is claimed first, then a place in the changing room, and a pool slot before
 * any clothes are changed. What later states need, such as queue place, pool slot and current
 * building, is stored on the bather itself.
 */
#include "game/bath/states_arrival.h"

#include "framework/math_f.h"
#include "game/bath/bath_logic_to_guide.h"
#include "game/bath/bather_helper.h"
#include "game/bath/model_bath_house.h"
#include "game/bath/positions/scene_buildin_pos_manager.h"
#include "game/bath/scene_objects.h"
#include "game/core/entity_manager.h"
#include "game/core/game_const.h"
#include "game/core/global_data_manager.h"
#include "tables/bath/changecloth.h"

using Tessel::Const;

namespace Game {

using namespace MessageCenter;

static const LittleZooBuildinPos& ChangingRoom() {
    return SceneBuildinPosManager::GetInstance()->Places(ChangeClothRight);
}

void StateBatherEnterBathCenter::Enter(int preStateName) {
    StateBather::Enter(preStateName);
    bather().stayBuildingID = Gate;
    // No pool slot is held yet; the changing room assigns one later.
    bather().idxBathPool = Const::Invalid_Int;
    bather().PlayActionAnim(GameConst::anim_walk);
    // A bather given a path of its own takes it instead of the usual way. The name is cleared on
    // arrival, so it serves once.
    if (bather().spEnterPathName.empty())
        BatherHelper::GoBetween(bather(), Gate, ChangeClothRight, true);
    else
        BatherHelper::GodownPath(bather(), bather().spEnterPathName, true);
    if (IsFirstStage()) Trace(Guide().isTraceEnterBathCenter, 1);
}

void StateBatherEnterBathCenter::OnArrived() {
    // Later walks start from this building, including the way home if no locker is free.
    bather().stayBuildingID = ChangeClothRight;
    bather().spEnterPathName.clear();
    GoOnTo(BatherState::BathHouseHold);
    TellGuide(Guide().isSendArriveBathHouse, ChangeClothRight);
}

void StateBatherBathHouseHold::Enter(int preStateName) {
    StateBather::Enter(preStateName);
    // Queue type and place from an earlier stage are cleared before the request, so the reply
    // alone decides them.
    bather().typeQueue = TypeQueue::NA;
    bather().bathHouseWaitIdx = Const::Invalid_Int;
    Send(GameMessageDefine::BatherApplyBathHouseHold, Const::Invalid_Int, TypeQueue::NA,
         Const::Invalid_Int);
}

// Two replies follow each other here. The first grants or denies the locker, and a grant triggers
// the request for the changing room. The second either lets the bather in or gives it a place in
// the queue.
void StateBatherBathHouseHold::OnReply(const BathService& reply) {
    if (reply.messageID == GameMessageDefine::BatherApplyBathHouseHoldReply) {
        if (reply.typeQueue == TypeQueue::NA)
            GoOnTo(BatherState::LeaveBathCenter);
        else
            Send(GameMessageDefine::BatherApplyBathHouse, Const::Invalid_Int, TypeQueue::Hide,
                 Const::Invalid_Int);
    }
    if (reply.messageID == GameMessageDefine::BatherApplyBathHouseReply) {
        bather().typeQueue = reply.typeQueue;
        if (reply.typeQueue == TypeQueue::Wait) {
            // The index has to be stored before the change of state, since the waiting state reads
            // it on entering.
            bather().bathHouseWaitIdx = reply.idx;
            GoOnTo(BatherState::BathHouseWaitQueue);
        }
        if (reply.typeQueue == TypeQueue::Service) GoOnTo(BatherState::InBathHouse);
    }
}

void StateBatherBathHouseWaitQueue::Enter(int preStateName) {
    StateBatherWaiting::Enter(preStateName);
    StartWaiting(bather().bathHouseWaitIdx);
}

const GlobalData::ModelQueue& StateBatherBathHouseWaitQueue::Queue() const {
    return *Hub().modelBathHouseS->GetModel();
}

Vector3 StateBatherBathHouseWaitQueue::QueuePlace(int place) const {
    // A place beyond the end of waitPosList throws.
    return ChangingRoom().waitPosList.at(std::size_t(place));
}

void StateBatherBathHouseWaitQueue::OnReachedPlace(bool isFirstTime) {
    // The bather turns to the changing place when it first joins; later steps forward leave its
    // direction alone.
    if (isFirstTime) bather().LookAt(ChangingRoom().visitPosList.at(0));
}

void StateBatherBathHouseWaitQueue::Ask() {
    Send(GameMessageDefine::BatherWaitOnTopApplyBathHouse, Const::Invalid_Int, TypeQueue::NA, 0);
}

void StateBatherBathHouseWaitQueue::OnReply(const BathService& reply) {
    if (reply.messageID != GameMessageDefine::BatherWaitOnTopApplyBathHouseReply) return;
    // Replies about other bathers arrive here too. Its own lets it in; another's means that the
    // queue has moved, which is counted and walked off later by Tick. Two admissions during a walk
    // thus become two steps.
    if (reply.entityID == bather().entityID)
        GoOnTo(BatherState::InBathHouse);
    else if (bather().typeQueue == TypeQueue::Wait)
        ++forwardOne;
}

void StateBatherInBathHouse::Enter(int preStateName) {
    StateBather::Enter(preStateName);
    bather().isRevFinshedBathPoolInBathHouse = false;
    isDoChangeCloth = false;
    bather().PlayActionAnim(GameConst::anim_walk);
    BatherHelper::GoTo(bather(), ChangingRoom().visitPosList.at(0));
}

void StateBatherInBathHouse::Leave() {
    // Alarm and fog belong to one visit and are dropped on the way out.
    waitCD.Stop();
    eff = nullptr;
    StateBather::Leave();
}

void StateBatherInBathHouse::Tick(int) {
    if (waitCD.GoesOff()) FinishChangeCloth();
}

void StateBatherInBathHouse::OnArrived() {
    // This state has two arrivals, told apart by the flag. The first is at the changing place and
    // asks for a pool slot; the second, after changing, is at the pool and starts the bath.
    if (!isDoChangeCloth) {
        Tessel::MessageInt::Send(GameMessageDefine::BatherApplyBathPoolHold, bather().entityID);
        return;
    }
    // The slot used here was reserved before changing, so arriving at the pool needs no further
    // search.
    bather().Bathe(bather().idxBathPool);
    Send(GameMessageDefine::BatherApplyBathPool, Const::Invalid_Int, TypeQueue::NA,
         bather().idxBathPool);
    GoOnTo(BatherState::InBathPool);
}

void StateBatherInBathHouse::OnReply(const BathService& reply) {
    if (reply.messageID != GameMessageDefine::BatherApplyBathPoolHoldReply) return;
    bather().idxBathPool = reply.idx;
    // Without a slot the bather reports that it is finished with the changing room and leaves,
    // never having changed.
    if (reply.idx == Const::Invalid_Int) {
        Send(GameMessageDefine::BatherApplyFinishBathHouse, Const::Invalid_Int, TypeQueue::NA,
             Const::Invalid_Int);
        bather().bathHouseWaitIdx = Const::Invalid_Int;
        GoOnTo(BatherState::LeaveBathCenter);
        return;
    }
    bather().PlayActionAnim(GameConst::anim_idle);
    eff = bather().ShowEffect(GameConst::eff_fog);
    bather().PlayActionAnim(GameConst::anim_change_cloth);
    // The constant is in seconds and the alarm in milliseconds. When it goes off, Tick calls
    // FinishChangeCloth.
    waitCD.Set(Tessel::Math_F::FloatToInt1000(GameConst::changeClothAnimCD));
}

void StateBatherInBathHouse::FinishChangeCloth() {
    SwitchObject(eff, false);
    bather().ChangeCloth(&Config::changeclothCell::swimsuit);
    bather().PlayActionAnim(GameConst::anim_walk);
    // The current building is still the changing room, which makes it the start of this walk.
    BatherHelper::GoBetween(bather(), bather().stayBuildingID, BathPool, true);
    // From now on the next arrival counts as the one at the pool.
    isDoChangeCloth = true;
    if (IsFirstStage()) Trace(Guide().isTraceInBathPool, 2);
}

void StateBatherInBathHouse::OnBatherFinishInBathPool() {
    // The message is only noted on the bather, and the state goes on. Enter clears the mark, so
    // one from an earlier visit does not count.
    bather().isRevFinshedBathPoolInBathHouse = true;
}

void StateBatherLeaveBathCenter::Enter(int preStateName) {
    StateBather::Enter(preStateName);
    // After paying, the way out starts at the counter that was used. Those turned away for want of
    // a locker or pool slot have no counter and walk back to the gate from where they are.
    if (preStateName == BatherState::CheckOut) {
        bather().PlayActionAnim(GameConst::anim_walk);
        BatherHelper::GoOut(bather(), bather().stayBuildingID, bather().checkOutIdx);
    } else {
        BatherHelper::GoBetween(bather(), bather().stayBuildingID, Gate, false);
    }
}

void StateBatherLeaveBathCenter::OnArrived() {
    BatherHelper::ClearEntityBather(bather());
    // Removal comes last: the clean-up before it still needs the bather.
    EntityManager::GetInstance()->RemoveFromEntityMovables(&bather());
}

}
