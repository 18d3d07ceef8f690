/*
 * Takes a visitor home from wherever it was last. LeaveFromZooEntry leads back to the entry, where
 * ship visitors walk on out and the others ask which car they leave with; the reply may hand them
 * to GotoGroundParking. GotoParking is a single walk that ends the stay. The two exit gate states
 * work as a pair, the first walking to the start of the gate's path and the second queueing,
 * checking out and hiding the visitor. Where a state has several walks, OnArrived finds out from
 * flags or counters which one has ended, so these change before the next walk starts.
 */
#include "game/zoo/states_visitor_way_out.h"

#include "framework/math_f.h"
#include "game/core/global_data_manager.h"
#include "game/zoo/dormant/exit_gate_module.h"
#include "game/zoo/ground_parking_paths.h"
#include "game/zoo/player_data.h"
#include "game/zoo/zoo_logic_tables.h"
#include "tables/zoo/buildup.h"
#include "tables/zoo/exitgate.h"
#include "tables/zoo/global.h"

namespace Game {

using namespace MessageCenter;
using Path::StraightLine::GroundParingSpacePathManager;
using Path::StraightLine::PathManager;

static void SpawnVisitorCarLeaveZoo() {
    Tessel::MessageManager::GetInstance()->Send(GameMessageDefine::SpawnVisitorCarLeaveZoo);
}

void StateVisitorLeaveFromZooEntry::Enter(int preStateName) {
    StateVisitor::Enter(preStateName);
    isArrivedStartOfPathTo1000 = isArrivedEndOfPathTo1000 = false;
    visitor().moveSpeed = Constants().ZooVisitorBackSpeed;
    const int from = visitor().stayBuildingID;
    const int entry = Hub().logicTableGroup->GetSingleBuildingID(
        Hub().playerData->playerZoo.currSceneID, BuildingType::EntryGate);
    // Already at the entry, so there is no path to look up or to walk to. With the first flag
    // raised by hand, the walk along EntryGoBackPath counts as the second one, and its arrival
    // calls GoOnFromEntry.
    if (from == entry) {
        isArrivedStartOfPathTo1000 = true;
        EntityVisitor::GodownPath(visitor(), Constants().EntryGoBackPath, false);
        return;
    }
    // Kept in a member, because the visitor first walks to the start of this path and OnArrived
    // needs it again to walk along it.
    pathOfTo1000 = EntityVisitor::GetPath(from, entry);
    if (pathOfTo1000.empty())
        Fail("StateVisitorLeaveNonLittleZoo 没找到{0}->{1}的路!!!!", from, 1000);
    EntityVisitor::GotoStartOfPath(visitor(), pathOfTo1000);
}

void StateVisitorLeaveFromZooEntry::OnArrived() {
    // Up to three arrivals, told apart by two flags: at the start of the path, at its end by the
    // entry, and at the end of the way out.
    if (!isArrivedStartOfPathTo1000) {
        isArrivedStartOfPathTo1000 = true;
        EntityVisitor::GodownPath(visitor(), pathOfTo1000, false);
    } else if (!isArrivedEndOfPathTo1000) {
        isArrivedEndOfPathTo1000 = true;
        GoOnFromEntry();
    } else {
        // A visitor of the ground parking doesn't get this far: the reply either takes it to
        // GotoGroundParking or makes it a Visitor_From_Car.
        if (Kind() == EntityFuncType::Visitor_From_Car)
            SpawnVisitorCarLeaveZoo();
        else if (Kind() != EntityFuncType::Visitor_From_Ship)
            FailKind("这里不可能出现这种游客类型{0}");
        LeaveForGood();
    }
}

void StateVisitorLeaveFromZooEntry::GoOnFromEntry() {
    switch (Kind()) {
        case EntityFuncType::Visitor_From_Car:
        case EntityFuncType::Visitor_From_GroundParking:
            // Both kinds ask, as either may be given the other's way home. They wait at the entry
            // until the reply starts a walk or changes the state.
            VisitorWhereLeaveFromApply::Send(visitor().entityID);
            break;
        case EntityFuncType::Visitor_From_Ship:
            EntityVisitor::GodownPath(visitor(), Constants().AdvertVisitorLeavePath, false);
            break;
        default: FailKind();
    }
}

// It may leave with another car than the one it came with.
void StateVisitorLeaveFromZooEntry::OnVisitorWhereLeaveFromReply(
    const VisitorWhereLeaveFromReply& reply) {
    if (reply.isFromGround) {
        visitor().entityFuncType = int(EntityFuncType::Visitor_From_GroundParking);
        // Stored before the change of state, since GotoGroundParking takes its path and its last
        // message from these two.
        visitor().groundParkingGroupID = reply.groupID;
        visitor().groundParkingIdx = reply.idx;
        GoOnTo(VisitorState::GotoGroundParking);
        return;
    }
    // Set even if it came from the ground parking: the last arrival goes by the kind and must
    // spawn a car for it.
    visitor().entityFuncType = int(EntityFuncType::Visitor_From_Car);
    visitor().groundParkingGroupID = visitor().groundParkingIdx = Tessel::Const::Invalid_Int;
    EntityVisitor::GodownPath(visitor(), Constants().NaturalVisitorOut_1, false);
}

void StateVisitorGotoParking::Enter(int preStateName) {
    StateVisitor::Enter(preStateName);
    // Only this kind has a path of its own here; any other takes the one by which ship visitors
    // leave from the entry.
    const bool isFromCar = Kind() == EntityFuncType::Visitor_From_Car;
    EntityVisitor::GodownPath(
        visitor(),
        isFromCar ? Constants().ShuttleVisitorLeavePath : Constants().AdvertVisitorLeavePath, true);
}

void StateVisitorGotoParking::OnArrived() {
    if (Kind() == EntityFuncType::Visitor_From_Car) SpawnVisitorCarLeaveZoo();
    LeaveForGood();
}

void StateVisitorGotoGroundParking::Enter(int preStateName) {
    StateVisitor::Enter(preStateName);
    // Two walks follow: the base path, then the one to the visitor's own space. The flag tells
    // OnArrived which of them has ended.
    isFinishedBasePath = false;
    EntityVisitor::GodownPath(visitor(), Constants().GroundParkingVistorBasePath, false);
}

void StateVisitorGotoGroundParking::OnArrived() {
    const int groupID = visitor().groundParkingGroupID, idx = visitor().groundParkingIdx;
    if (!isFinishedBasePath) {
        isFinishedBasePath = true;
        EntityVisitor::GodownPath(
            visitor(), GroundParingSpacePathManager::GetInstance()->VisitorBackPath(groupID, idx),
            false);
        return;
    }
    // Sent only after the second walk, so the car stays in its space until the visitor has reached
    // it.
    MessageGroundParkingSpace::Send(GameMessageDefine::BroadcastLetGroundParingCarLeave, groupID,
                                    idx);
    LeaveForGood();
}

static const Config::exitgateCell& ExitGate(const EntityVisitor& visitor) {
    // ExitGateEntryID must be set before either exit gate state begins, as both look up their path
    // through it.
    return Config::exitgateConfig::getInstace().Row(visitor.ExitGateEntryID);
}

// The path to the visitor's exit gate, from the side on which its last building lies.
static const std::string& ExitPath(const EntityVisitor& visitor) {
    const auto& building = Config::buildupConfig::getInstace().Row(visitor.stayBuildingID);
    const Config::exitgateCell& gate = ExitGate(visitor);
    // A pathtype of 0 takes the positive path, any other value the negative one.
    return building.pathtype == 0 ? gate.positiveexitgate : gate.negativeexitgate;
}

void StateVisitorGotoStartOfExitGateEntryPath::Enter(int preStateName) {
    StateVisitor::Enter(preStateName);
    extendSceneTime = 0;
    const auto& paths = *PathManager::GetInstance();
    const auto& building = Config::buildupConfig::getInstace().Row(visitor().stayBuildingID);
    // Up to two points: the end of the path out of the building, then the start of the path to the
    // gate. A point that can't be found is left out.
    visitor().pathList->clear();
    if (Vector3 end; paths.GetPathLastPos(building.outpath, end))
        visitor().pathList->push_back(end);
    if (Vector3 begin; paths.GetPathFirstPos(ExitPath(visitor()), begin))
        visitor().pathList->push_back(begin);
    EntityVisitor::GodownPath(visitor(), visitor().pathList, true);
}

void StateVisitorGotoStartOfExitGateEntryPath::OnBroadcastForwardOneStepInExitGateQueue() {
    // Counted on the visitor and not in the state, so that steps that fall due during this walk
    // are still there for GotoExitGateEntryQueue to make.
    ++visitor().numOfExitGateQueueForwardOne;
}

// The gate moves on with each further piece of ground.
static Vector3 ExtendOffset() { return {-Constants().ZooPartResLen, 0, 0}; }

void StateVisitorGotoStartOfExitGateEntryPath::OnArrived() {
    // Each extension during the walk adds one more piece of ground to cross. After two of them,
    // the first two arrivals each start another walk, and the third changes the state.
    if (extendSceneTime == 0) {
        GoOnTo(VisitorState::GotoExitGateEntryQueue);
        return;
    }
    --extendSceneTime;
    EntityVisitor::GotoNextPos(visitor(), visitor().position() + ExtendOffset());
}

void StateVisitorGotoExitGateEntryQueue::Enter(int preStateName) {
    StateVisitor::Enter(preStateName);
    // No alarm may run before the visitor is at the head of the queue, since Tick reports the
    // check-out as soon as it goes off.
    checkInCD.Stop();
    GoToOrgPosOfQueue();
}

// Those at the head stand at the end of the path, the others behind them.
void StateVisitorGotoExitGateEntryQueue::GoToOrgPosOfQueue() {
    finishQueueStep = visitor().indexInExitGateEntryQueue;
    std::vector<Vector3>& way = *visitor().pathList;
    // A copy, as the point added below is meant for this visitor alone.
    way = *PathManager::GetInstance()->GetPath(ExitPath(visitor()), false);
    // The added point lies beyond the end of the path, the further the smaller the index. With
    // maxnumofperqueue 10 and index 3 it is 7 units on, and three steps of 1 bring the visitor to
    // the 10 units of index 0.
    const int ahead = ExitGate(visitor()).maxnumofperqueue - finishQueueStep;
    way.push_back(way.back() - Vector3{float(ahead), 0, 0});
    EntityVisitor::GodownPath(visitor(), visitor().pathList, false);
}

void StateVisitorGotoExitGateEntryQueue::Tick(int) {
    // Looked at before the return below, because a visitor waiting at the head often has no step
    // left to make.
    if (checkInCD.GoesOff())
        SendExitGateCheckinCDFinish::Send(visitor().entityID, visitor().ExitGateEntryID);
    if (visitor().followPath->IsRunning() || visitor().numOfExitGateQueueForwardOne <= 0) return;
    MoveForward(1);
    // Counted down as the step starts, so that OnArrived sees 0 at the end of the last one.
    --finishQueueStep;
    --visitor().numOfExitGateQueueForwardOne;
}

void StateVisitorGotoExitGateEntryQueue::MoveForward(float distance) {
    // Forward is towards negative x here, the same way in which GoToOrgPosOfQueue lengthens the
    // path.
    const Vector3 place = visitor().position();
    *visitor().pathList = {place, place - Vector3{distance, 0, 0}};
    visitor().followPath->Init(&visitor(), visitor().pathList, place, 0,
                               Constants().ZooVisitorQueueSpeed, false);
    visitor().followPath->Run();
}

void StateVisitorGotoExitGateEntryQueue::OnArrived() {
    // Further back an arrival only ends a step, and Tick starts the next. The alarm is set at the
    // head alone.
    if (finishQueueStep != 0) return;
    int cd = ExitGateModule::GetChinkinCDValMs();
    const float buff = Hub().playerData->playerZoo.buffExitEntryCDVal;
    // Invalid_Float stands for no buff. A buff can only shorten the time, as the smaller of the
    // two counts.
    if (buff != Tessel::Const::Invalid_Float)
        cd = std::min(cd, Tessel::Math_F::FloatToInt1000(buff));
    checkInCD.Set(cd);
}

void StateVisitorGotoExitGateEntryQueue::OnBroadcastForwardOneStepInExitGateQueue() {
    ++visitor().numOfExitGateQueueForwardOne;
}

void StateVisitorGotoExitGateEntryQueue::OnBroadcastAfterExtendSceneAndModifiedPath() {
    // A walk under way is shifted as a whole, or it would still end at the old place of the queue.
    // A visitor that stands is simply moved by the same offset.
    if (visitor().followPath->IsRunning())
        visitor().followPath->Shift(ExtendOffset());
    else
        visitor().position(visitor().position() + ExtendOffset());
}

void StateVisitorGotoExitGateEntryQueue::OnSendExitGateCheckinCDFinishReply(
    const SendExitGateCheckinCDFinishReply&) {
    // It is only hidden: the state stays the same and the stay isn't ended here.
    visitor().Hide();
}

}
