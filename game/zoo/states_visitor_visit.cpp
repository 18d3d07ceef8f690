/*
 * Leads a visitor through a loop: choose a little zoo, walk there, get a seat, watch, pay and
 * choose again. States that apply for something send a message from Enter; the reply handler
 * starts the walk or turns to another state, and OnArrived continues from there. The building,
 * group and seat index are kept on the visitor, because later states need them. A refused choice
 * ends the loop and sends the visitor out of the zoo.
 */
#include "game/zoo/states_visitor_visit.h"

#include "framework/math_f.h"
#include "game/core/global_data_manager.h"
#include "game/core/pool_manager.h"
#include "game/zoo/little_scene_ui.h"
#include "game/zoo/little_zoo.h"
#include "game/zoo/little_zoo_module.h"
#include "game/zoo/little_zoo_places.h"
#include "game/zoo/player_data.h"
#include "game/zoo/zoo_game_scene_data.h"
#include "tables/zoo/buildup.h"
#include "tables/zoo/global.h"
#include "tables/zoo/npcaction.h"

namespace Game {

using namespace MessageCenter;
using MiniGame::PoolManager;

static Vector3 SeatPos(int littleZooID, int idx) {
    return LittleZooBuildinPosManager::GetInstance()->GetVisitPos(littleZooID, idx);
}

// One that comes through the gate stands where the ways into the zoo begin.
void StateVisitorChoseLittleZoo::Enter(int preStateName) {
    StateVisitor::Enter(preStateName);
    // Both flags begin afresh, because the loop leads back here after a visit and OnArrived tells
    // its arrivals apart by them.
    isArrivedLittleZoo = false;
    isArrivedStartOfPath = preStateName == VisitorState::StayFirstPosInEntryQueue;
    // Sent last, so that the reply finds the flags set however soon it comes.
    VisitorGetRandomLittleZooApply::Send(visitor().entityID, isArrivedStartOfPath);
}

void StateVisitorChoseLittleZoo::OnVisitorGetRandomLittleZooReply(
    const VisitorGetRandomLittleZooReply& reply) {
    if (!reply.result) return PrepareLeaveZoo();
    stayBuildingID = reply.littleZooID;
    stayGroupID = reply.groupID;
    // The visitor's own stayBuildingID is still the place it comes from; the state's is the
    // destination. The visitor's changes only on arrival, so the path runs from old to new.
    pathOfGotoLittleZoo = EntityVisitor::GetPath(visitor().stayBuildingID, stayBuildingID);
    if (pathOfGotoLittleZoo.empty())
        Fail("{0}没有找到路{1} -> {2} !!!!!!!!!!", visitor().entityID, visitor().stayBuildingID,
             stayBuildingID);
    if (isArrivedStartOfPath)
        EntityVisitor::GodownPath(visitor(), pathOfGotoLittleZoo, false);
    else
        EntityVisitor::GotoStartOfPath(visitor(), pathOfGotoLittleZoo);
}

void StateVisitorChoseLittleZoo::PrepareLeaveZoo() {
    // From the gate's queue the visitor leaves directly. From inside the zoo it passes through
    // LeaveNonLittleZoo, which sets the speed for the way back and then goes to the same state.
    const bool isFirst = preStateName == VisitorState::StayFirstPosInEntryQueue;
    GoOnTo(isFirst ? VisitorState::LeaveFromZooEntry : VisitorState::LeaveNonLittleZoo);
}

void StateVisitorChoseLittleZoo::OnWaitSeatToVisitSeat(const WaitSeatToVisitSeat& message) {
    // Only noted here, as the visitor may still be walking; StateVisitorStayWaitSeat::Enter acts
    // on the flag.
    visitor().isApproveVisitSeat = true;
    visitor().indexInVisitQueue = message.indexInVisitQueue;
}

void StateVisitorChoseLittleZoo::OnArrived() {
    // A visitor from another little zoo arrives twice: first at the start of the path, which it
    // then goes down, and then at the little zoo. One from the gate begins with this flag set and
    // arrives once.
    if (!isArrivedStartOfPath) {
        isArrivedStartOfPath = true;
        EntityVisitor::GodownPath(visitor(), pathOfGotoLittleZoo, false);
    } else if (!isArrivedLittleZoo) {
        isArrivedLittleZoo = true;
        // Copied before the state changes, because the next state's Enter applies for a seat in
        // the visitor's stayBuildingID.
        visitor().stayBuildingID = stayBuildingID;
        visitor().stayGroupID = stayGroupID;
        GoOnTo(VisitorState::EnterLittleZooApply);
    }
}

void StateVisitorEnterLittleZooApply::Enter(int preStateName) {
    StateVisitor::Enter(preStateName);
    VisitorGetVisitSeatApply::Send(visitor().entityID, 0, visitor().stayBuildingID);
}

void StateVisitorEnterLittleZooApply::OnVisitorGetVisitSeatReply(
    const VisitorGetVisitSeatReply& reply) {
    // When refused, the visitor already counts as being at this little zoo, so its next path
    // begins here.
    if (!reply.result) {
        GoOnTo(VisitorState::ChoseLittleZoo);
        return;
    }
    visitor().indexInVisitQueue = reply.idxOfQueue;
    EntityVisitor::GotoNextPos(visitor(), SeatPos(reply.littleZooID, reply.idxOfQueue));
}

void StateVisitorEnterLittleZooApply::OnArrived() {
    visitor().LookAt(visitor().position() + Hub().SceneForward());
    GoOnTo(VisitorState::StayVisitSeat);
}

void StateVisitorStayWaitSeat::Enter(int preStateName) {
    StateVisitor::Enter(preStateName);
    visitor().LookAt(visitor().position() + Hub().SceneForward());
    visitor().PlayActionAnim(Constants().VisitorIdle);
    // The approval may have come before this state began; then no further message is needed to
    // start the walk.
    if (visitor().isApproveVisitSeat)
        GotoVisitSeat(visitor(), visitor().stayBuildingID, visitor().indexInVisitQueue);
}

void StateVisitorStayWaitSeat::GotoVisitSeat(EntityVisitor& visitor, int littleZooID, int idx) {
    visitor.PlayActionAnim(Constants().VisitorWalk);
    EntityVisitor::GotoNextPos(visitor, SeatPos(littleZooID, idx));
}

void StateVisitorStayWaitSeat::OnWaitSeatToVisitSeat(const WaitSeatToVisitSeat& message) {
    visitor().isApproveVisitSeat = true;
    visitor().indexInVisitQueue = message.indexInVisitQueue;
    GotoVisitSeat(visitor(), message.littleZooID, message.indexInVisitQueue);
}

void StateVisitorStayWaitSeat::OnArrived() { GoOnTo(VisitorState::StayVisitSeat); }

void StateVisitorStayVisitSeat::Enter(int preStateName) {
    StateVisitor::Enter(preStateName);
    shouldImmediateFinishVisitCD = false;
    effGo = nullptr;
    effID = Tessel::Const::Invalid_Int;
    visitCD.Stop();
    visitor().LookAt(LittleZooPosManager::GetInstance()->GetPos(visitor().stayBuildingID));
    // Asked for last, since the reply sets the alarm and may show an effect, which the resets
    // above would otherwise wipe out.
    LittleZooData::Send(visitor().entityID, visitor().stayBuildingID);
}

// A short visit leaves no time for more than a look.
void StateVisitorStayVisitSeat::OnLittleZooDataReply(const LittleZooDataReply& reply) {
    int cd = reply.littleZoo->visitCDValue;
    const float buff = Hub().playerData->playerZoo.buffVisitCDVal;
    // A buff can only shorten the visit: with 8000 ms from the little zoo, a buff of 5 seconds
    // gives 5000, while one of 10 leaves 8000. Invalid_Float stands for no buff.
    if (buff != Tessel::Const::Invalid_Float)
        cd = std::min(cd, Tessel::Math_F::FloatToInt1000(buff));
    visitCD.Set(cd);
    if (cd < Tessel::Math_F::FloatToInt1000(Constants().VisitorMinAnimLen)) {
        visitor().PlayActionAnim(Constants().VisitorIdle);
        return;
    }
    const Config::npcactionCell& action = visitor().PlayActionAnim();
    // A resource below 1 means that the action has no effect to show.
    if (action.effectresid >= 1) ShowEffect(action.effectresid, action.effectY);
}

void StateVisitorStayVisitSeat::ShowEffect(int resource, float height) {
    effID = resource;
    effGo = PoolManager::GetInstance()->GetGameObjectPool(effID).New();
    effGo->SetParent(Hub().zooGameSceneData->littleZooParentNode, false);
    Vector3 place = visitor().position();
    // The effect stands at the visitor's spot, but its height comes from the action's row.
    place.y = height;
    effGo->SetPosition(place);
    effGo->SetRotation(visitor().rotation());
}

void StateVisitorStayVisitSeat::HideEffect() {
    // Many visits have no effect. Clearing effGo at the end also keeps the same object from going
    // back to the pool twice.
    if (!effGo) return;
    effGo->SetPosition(Tessel::Const::Invisible_Postion);
    PoolManager::GetInstance()->GetGameObjectPool(effID).Delete(effGo);
    effGo = nullptr;
}

void StateVisitorStayVisitSeat::Tick(int) {
    if (!visitCD.GoesOff()) return;
    // Pay reads the seat and building from the visitor after this message. The reply leads to the
    // next choice, whose Enter leaves both as they are.
    VisitorVisitCDFinshed::Send(visitor().entityID, visitor().indexInVisitQueue,
                                visitor().stayBuildingID);
    HideEffect();
    Pay();
}

void StateVisitorStayVisitSeat::Pay() {
    const int littleZooID = visitor().stayBuildingID, idx = visitor().indexInVisitQueue;
    // This message is what adds the coins; the text and particles below only show the payment.
    SetValueOfPlayerData::Send(GameMessageDefine::AddCoinOfPlayerDataMSSC, 0,
                               LittleZooModule::GetVisitPrice(littleZooID), 0);
    LittleZooModule::GetFlutterTextGameObject(littleZooID, visitor().position(), idx);
    PlayLittleZooSimpleParticle(littleZooID, idx);
}

void StateVisitorStayVisitSeat::PlayLittleZooSimpleParticle(int littleZooID, int idx) {
    Vector3 place = SeatPos(littleZooID, idx);
    place.y = Constants().LittleZooCoinEffectOffsetY;
    LittleSceneUI::PlayCoins(Hub().zooGameSceneData->visitSeatSpDict[littleZooID][idx], place);
}

void StateVisitorStayVisitSeat::OnVisitorVisitCDFinshedReply(const VisitorVisitCDFinshedReply&) {
    visitor().PlayActionAnim(Constants().VisitorWalk);
    GoOnTo(VisitorState::ChoseLittleZoo);
}

void StateVisitorLeaveNonLittleZoo::Enter(int preStateName) {
    StateVisitor::Enter(preStateName);
    // No gate and no place in its queue are held until a reply assigns them.
    visitor().ExitGateEntryID = visitor().indexInExitGateEntryQueue = Tessel::Const::Invalid_Int;
    visitor().moveSpeed = Constants().ZooVisitorBackSpeed;
    GoOnTo(VisitorState::LeaveFromZooEntry);
}

// The way to an exit gate, which nothing begins.

void StateVisitorLeaveNonLittleZoo::OnAddVisitorToExitGateQueueApplyReply(
    const AddVisitorToExitGateQueueApplyReply& reply) {
    if (!reply.result) {
        GoOnTo(VisitorState::LeaveFromZooEntry);
        return;
    }
    visitor().ExitGateEntryID = reply.entryID;
    visitor().indexInExitGateEntryQueue = reply.indexInQueue;
    // The way out belongs to the building where the visitor is now, so stayBuildingID must still
    // name it.
    const auto& building = Config::buildupConfig::getInstace().Row(visitor().stayBuildingID);
    EntityVisitor::GotoStartOfPath(visitor(), building.outpath);
}

void StateVisitorLeaveNonLittleZoo::OnArrived() {
    GoOnTo(VisitorState::GotoStartOfExitGateEntryPath);
}

void StateVisitorLeaveNonLittleZoo::OnBroadcastForwardOneStepInExitGateQueue() {
    // Only counted, so the visitor's current walk goes on undisturbed when the queue moves up.
    ++visitor().numOfExitGateQueueForwardOne;
}

}
