/*
 * Takes a visitor from its arrival to the inside of the zoo, or back home when no queue has a
 * place. Each state starts a walk or sends a request in Enter, then goes on from OnArrived or from
 * the handler of the reply. A granted place leads from GotoZooEntry through EntryQueue and
 * StayFirstPosInEntryQueue to ChoseLittleZoo, a refused one to LeaveZooEntryQueueFull. What a
 * later state needs, such as zooEntryID or the parking space, is left on the visitor, so it has to
 * be stored before the state changes.
 */
#include "game/zoo/states_visitor_way_in.h"

#include "framework/math_f.h"
#include "game/core/global_data_manager.h"
#include "game/core/pool_manager.h"
#include "game/zoo/entry_gate.h"
#include "game/zoo/ground_parking_paths.h"
#include "game/zoo/little_scene_ui.h"
#include "game/zoo/path_manager.h"
#include "game/zoo/player_data.h"
#include "game/zoo/zoo_game_scene_data.h"
#include "game/zoo/zoo_logic_tables.h"
#include "platform/tween.h"
#include "tables/zoo/global.h"
#include "tables/zoo/ticket.h"

namespace Game {

using namespace MessageCenter;
using MiniGame::PoolManager;
using Path::StraightLine::GroundParingSpacePathManager;
using Path::StraightLine::PathManager;

// The bubble is taken from the pool and given back by this same number.
static constexpr int AngerBubble = 9301;  // resource

// From a space of the ground parking to where one sees the gates.
static EntityVisitor::PathPosList ObservePath(int groupID, int idx) {
    return GroundParingSpacePathManager::GetInstance()->EntryObservePath(groupID, idx);
}

void StateVisitorGotoZooEntry::Enter(int preStateName) {
    StateVisitor::Enter(preStateName);
    // OnArrived tells the two walks of this state apart by this flag alone, so it is down before
    // the first walk starts.
    isArrivedObservePos = false;
    visitor().Reset();
    visitor().PlayActionAnim(Constants().VisitorWalk);
    switch (Kind()) {
        case EntityFuncType::Visitor_From_Car:
            EntityVisitor::GodownPath(visitor(), Constants().EntryQueueObservePath, true);
            break;
        case EntityFuncType::Visitor_From_Ship:
            EntityVisitor::GodownPath(visitor(), Constants().AdvertVisitorInto_2, true);
            break;
        case EntityFuncType::Visitor_From_GroundParking:
            EntityVisitor::GodownPath(
                visitor(), ObservePath(visitor().groundParkingGroupID, visitor().groundParkingIdx),
                true);
            break;
        default: FailKind();
    }
}

void StateVisitorGotoZooEntry::OnArrived() {
    // The first arrival is where the gates come into sight and only asks for a place; the second
    // is at the queue and changes the state. In between the visitor waits, since the reply is what
    // starts the second walk.
    if (isArrivedObservePos) {
        GoOnTo(VisitorState::EntryQueue);
        return;
    }
    isArrivedObservePos = true;
    AddVisitorToEntryQueuePlaceHolderApply::Send(visitor().entityID);
}

void StateVisitorGotoZooEntry::OnAddVisitorToEntryQueuePlaceHolderReply(
    const AddVisitorToEntryQueuePlaceHolderReply& reply) {
    // Stored before the result is looked at, because EntryQueue sends it with its own request and
    // compares every broadcast with it.
    visitor().zooEntryID = reply.entryID;
    if (!reply.result) {
        GoOnTo(VisitorState::LeaveZooEntryQueueFull);
    } else if (Kind() == EntityFuncType::Visitor_From_Car) {
        EntityVisitor::GodownPath(visitor(), reply.pathName, true);
    } else {
        // Any other kind skips the course of the path and goes straight to its last point. All
        // therefore end at the same place, from which EntryQueue measures its distance.
        Vector3 queue;
        PathManager::GetInstance()->GetPathLastPos(reply.pathName, queue);
        EntityVisitor::GotoNextPos(visitor(), queue);
    }
}

void StateVisitorEntryQueue::Enter(int preStateName) {
    StateVisitor::Enter(preStateName);
    // Reset before asking, so that Tick starts no step until the visitor has reached the first
    // place given to it.
    isArrivedOrgPosOfQueue = false;
    visitor().indexInZooEntryQueue = Tessel::Const::Invalid_Int;
    stepOfToFirstPos = 0;
    AddVisitorToEntryQueueApply::Send(visitor().entityID, visitor().zooEntryID);
}

void StateVisitorEntryQueue::Leave() {
    // OnArrived left the visitor standing still, so the walk is put back for the state that
    // follows.
    visitor().PlayActionAnim(Constants().VisitorWalk);
    StateVisitor::Leave();
}

// The index allows for all who left so far, so only those count who leave from now on.
void StateVisitorEntryQueue::OnAddVisitorToEntryQueueReply(
    const AddVisitorToEntryQueueReply& reply) {
    // Both start from the same index, but only stepOfToFirstPos is counted down as the visitor
    // moves up.
    visitor().indexInZooEntryQueue = stepOfToFirstPos = reply.indexInQueue;
    visitor().numOfZooEntryQueueForwardOne = 0;
    if (reply.indexInQueue < 0)
        Fail("{0} 初始排队位异常{1}", visitor().entityID, reply.indexInQueue);
    const auto& gate = Config::ticketConfig::getInstace().Row(visitor().zooEntryID);
    // The smaller the index, the longer the walk. With maxnumofperqueue 10 and index 3 it goes 7
    // units beyond the offset and stops 3 units short of the place for index 0, which three steps
    // of 1 then make up.
    MoveForward(
        Constants().EntryQueueFirstPosOffset + float(gate.maxnumofperqueue - reply.indexInQueue),
        visitor());
}

void StateVisitorEntryQueue::OnBroadcastForwardOneStepInEntryGateQueue(
    const BroadcastForwardOneStepInQueue& broadcast) {
    // Steps are only counted here and made in Tick, as several visitors may leave while this one
    // is still walking. Other gates don't matter, and its own message gives it no step.
    if (broadcast.entryID == visitor().zooEntryID && broadcast.entityID != visitor().entityID)
        ++visitor().numOfZooEntryQueueForwardOne;
}

void StateVisitorEntryQueue::Tick(int) {
    // One step at a time: the next starts when the last walk is over. Steps that fall due on the
    // way to the first place are kept until the visitor stands there.
    if (visitor().followPath->IsRunning() || !isArrivedOrgPosOfQueue ||
        visitor().numOfZooEntryQueueForwardOne <= 0)
        return;
    visitor().PlayActionAnim(Constants().VisitorWalk);
    MoveForward(1, visitor());
    // Counted down as the step starts, so that OnArrived finds the new distance at its end. The
    // step from 1 to 0 is the one whose arrival leads on to the check-in.
    --stepOfToFirstPos;
    --visitor().numOfZooEntryQueueForwardOne;
}

void StateVisitorEntryQueue::OnArrived() {
    visitor().StandStill();
    isArrivedOrgPosOfQueue = true;
    // A visitor that was given index 0 goes on at its first arrival, without any step.
    if (stepOfToFirstPos == 0) GoOnTo(VisitorState::StayFirstPosInEntryQueue);
}

void StateVisitorEntryQueue::MoveForward(float distance, EntityVisitor& visitor) {
    // The list of the visitor is overwritten with just two points, here and straight ahead, so the
    // walk before must be over.
    const Vector3 place = visitor.position();
    *visitor.pathList = {place, place + Hub().SceneForward() * distance};
    visitor.followPath->Init(&visitor, visitor.pathList, place, 0, Constants().ZooVisitorQueueSpeed,
                             false);
    visitor.followPath->Run();
}

void StateVisitorEntryQueue::GotoFirstPathOfZoo(EntityVisitor& visitor) {
    EntityVisitor::GotoStartOfPath(visitor, Constants().FirstPathOfZoo);
}

void StateVisitorStayFirstPosInEntryQueue::Enter(int preStateName) {
    StateVisitor::Enter(preStateName);
    visitor().StandStill();
    shouldImmediateFinishEntryGateCheckInCD = false;
    isSendCDFinshed = false;
    // Stopped until the reply brings the time of the gate, so that an alarm set earlier can't
    // report a check-in.
    checkInCD.Stop();
    GetEntryGateDataApply::Send(visitor().entityID, visitor().zooEntryID);
}

void StateVisitorStayFirstPosInEntryQueue::Leave() {
    visitor().PlayActionAnim(Constants().VisitorWalk);
    StateVisitor::Leave();
}

// In ms; below 0 when there is none.
static int EntryBuff() {
    return Tessel::Math_F::FloatToInt1000(Hub().playerData->playerZoo.buffEntryGateCDVal);
}

void StateVisitorStayFirstPosInEntryQueue::OnGetEntryGateDataReply(
    const GetEntryGateDataReply& reply) {
    const int cd = reply.entryGate->checkInCDVal;
    // A buff can only shorten the wait: with 3000 at the gate, a buff of 1000 gives 1000 and one
    // of 5000 leaves 3000. A buff of 0 counts as one too.
    checkInCD.Set(EntryBuff() < 0 ? cd : std::min(cd, EntryBuff()));
}

void StateVisitorStayFirstPosInEntryQueue::Tick(int) {
    // The flag is taken down only once the alarm is set, so a request that comes before the data
    // of the gate is not lost. Taking it down matters as well: otherwise each tick would set the
    // alarm anew.
    if (checkInCD.IsSet() && std::exchange(shouldImmediateFinishEntryGateCheckInCD, false))
        checkInCD.Set(EntryBuff());
    if (!checkInCD.GoesOff()) return;
    EntryGateCheckInCDFinshedApply::Send(visitor().entityID, visitor().zooEntryID);
    isSendCDFinshed = true;
}

void StateVisitorStayFirstPosInEntryQueue::OnImmediateFinishEntryGateCheckInCD() {
    // Only noted here, since there may be no alarm to shorten yet; Tick acts on it.
    shouldImmediateFinishEntryGateCheckInCD = true;
}

void StateVisitorStayFirstPosInEntryQueue::OnEntryGateCheckInCDFinshedReply(
    const EntryGateCheckInCDFinshedReply&) {
    visitor().PlayActionAnim(Constants().VisitorWalk);
    GotoFirstPathOfZoo(visitor());
}

void StateVisitorStayFirstPosInEntryQueue::GotoFirstPathOfZoo(EntityVisitor& visitor) {
    // The middle point leads straight ahead first, so that the visitor doesn't turn towards the
    // path right from its place in the queue.
    const Vector3 place = visitor.position();
    Vector3 begin;
    PathManager::GetInstance()->GetPathFirstPos(Constants().FirstPathOfZoo, begin);
    *visitor.pathList = {place, place + Hub().SceneForward() * Constants().ZooFirstPosOffset,
                         begin};
    EntityVisitor::GodownPath(visitor, visitor.pathList, false);
}

void StateVisitorStayFirstPosInEntryQueue::OnArrived() {
    // Only the walk that follows the check-in leads on.
    if (!isSendCDFinshed) return;
    GoOnTo(VisitorState::ChoseLittleZoo);
    const int sceneID = Hub().playerData->playerZoo.currSceneID;
    // The visitor now counts as being at the entry gate, in the first group of the scene.
    // LeaveFromZooEntry later compares stayBuildingID with that gate to see whether it starts from
    // there. The scene needs at least one group, as front() has no answer for an empty list.
    visitor().stayGroupID = Hub().logicTableGroup->GetSortedGroupIDs(sceneID).front();
    visitor().stayBuildingID =
        Hub().logicTableGroup->GetSingleBuildingID(sceneID, BuildingType::EntryGate);
}

void StateVisitorStayFirstPosInEntryQueue::PlayEntrySimpleParticle(int idx) {
    EntryGateSenceData& gates = Hub().zooGameSceneData->entryGateSenceData;
    // Both lists are read at the same index, so their order must match. An index outside either of
    // them makes at() throw.
    Vector3 place = gates.entryGatesVector.at(std::size_t(idx));
    place.y = Constants().TicketEffectOffsetY;
    LittleSceneUI::PlayCoins(gates.entryCoinSpList.at(std::size_t(idx)), place);
}

void StateVisitorLeaveZooEntryQueueFull::Enter(int preStateName) {
    StateVisitor::Enter(preStateName);
    visitor().moveSpeed = Constants().ZooVisitorBackSpeed;
    switch (Kind()) {
        case EntityFuncType::Visitor_From_Car:
            Tessel::MessageInt::Send(GameMessageDefine::DirectMinusOneUnderParkingNum,
                                     visitor().entityID);
            EntityVisitor::GodownReversePath(visitor(), Constants().EntryQueueObservePath, false);
            break;
        case EntityFuncType::Visitor_From_GroundParking:
            // No walk starts yet: the reply says which way the visitor leaves.
            VisitorWhereLeaveFromApply::Send(visitor().entityID);
            break;
        case EntityFuncType::Visitor_From_Ship:
            EntityVisitor::GodownPath(visitor(), Constants().AdvertVisitorOut, false);
            break;
        default: FailKind();
    }
    expGo = PoolManager::GetInstance()->GetGameObjectPool(AngerBubble).New();
    // The place is handed over by address. It is a member of this state and so lives as long as
    // the state does.
    expGo->SetMovingPlace(&overHead);
    ExpressionScaleAnim(Constants().ExpressionScaleOrg, Constants().ExpressionScaleMax,
                        Constants().ExpressionScaleDuration, Constants().ExpressionDuration, expGo);
}

Vector3 StateVisitorLeaveZooEntryQueueFull::OverHead::Place() const {
    Vector3 place = state.visitor().position();
    // The bubble follows the visitor across the ground but keeps a fixed height.
    place.y = Constants().ExpressionPosY;
    return place;
}

void StateVisitorLeaveZooEntryQueueFull::Leave() {
    // Cleared after it is given back, so that a second call can't return the same bubble twice.
    if (expGo) {
        expGo->SetPosition(Tessel::Const::Invisible_Postion);
        PoolManager::GetInstance()->GetGameObjectPool(AngerBubble).Delete(expGo);
        expGo = nullptr;
    }
    StateVisitor::Leave();
}

// It may leave with another car than the one it came with.
void StateVisitorLeaveZooEntryQueueFull::OnVisitorWhereLeaveFromReply(
    const VisitorWhereLeaveFromReply& reply) {
    if (reply.isFromGround) {
        // Replaces the space it came with, because OnArrived sends these numbers to let the car
        // leave.
        visitor().groundParkingGroupID = reply.groupID;
        visitor().groundParkingIdx = reply.idx;
        const auto way = ObservePath(reply.groupID, reply.idx);
        // Copied in reverse, A, B, C becoming C, B, A, into the visitor's own list, so the path
        // from the manager keeps its order.
        visitor().pathList->assign(way->rbegin(), way->rend());
        EntityVisitor::GodownPath(visitor(), visitor().pathList, false);
        return;
    }
    // The kind is changed as well, so that OnArrived spawns a car instead of naming a parking
    // space.
    visitor().entityFuncType = int(EntityFuncType::Visitor_From_Car);
    visitor().groundParkingGroupID = visitor().groundParkingIdx = Tessel::Const::Invalid_Int;
    EntityVisitor::GodownReversePath(visitor(), Constants().EntryQueueObservePath, false);
}

void StateVisitorLeaveZooEntryQueueFull::OnArrived() {
    // A visitor from a ship has no car to send off and just leaves.
    if (Kind() == EntityFuncType::Visitor_From_GroundParking)
        MessageGroundParkingSpace::Send(GameMessageDefine::BroadcastLetGroundParingCarLeave,
                                        visitor().groundParkingGroupID, visitor().groundParkingIdx);
    else if (Kind() == EntityFuncType::Visitor_From_Car)
        Tessel::MessageManager::GetInstance()->Send(GameMessageDefine::SpawnVisitorCarLeaveZoo);
    LeaveForGood();
}

void StateVisitorLeaveZooEntryQueueFull::ExpressionScaleAnim(float orgScale, float maxScale,
                                                             float duration, float totalDuration,
                                                             Ref<Transform> trans) {
    // The transform is captured by value, since the tween goes on calling this after the method
    // has returned.
    const auto scale = [trans](float size) { trans->SetLocalScale(Vector3{1, 1, 1} * size); };
    // The bubbles are pooled, so one may come back with a tween still running, whose end would set
    // the scale to 0 under its new visitor.
    Tween::StopAll(trans);  // of its last visitor
    scale(orgScale);
    // The passes are cut to whole ones: a total of 1.1 with a duration of 0.25 gives 4. The
    // duration must be above 0. Within a pass t blends the two scales, so 0.5 and 1 give 0.75 at t
    // = 0.5.
    Tween{.owner = trans,
          .seconds = duration,
          .ease = Ease::InSine,
          .passes = int(totalDuration / duration),
          .backAndForth = true,
          .onUpdate = [=](float t) { scale(orgScale + (maxScale - orgScale) * t); },
          .onComplete = [=] { scale(0); }}
        .Start();
}

}
