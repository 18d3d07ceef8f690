/*
 * Takes a car through three states that share one follower: driving in, standing parked, and
 * leaving in two legs, first backwards and then forwards. The base drive moves the car along
 * pathPosList and ctrList, and the current state decides what the end of a way means. A parked car
 * rests without limit until a broadcast names its group and index, which switches the state and
 * wakes the entity. The ways for leaving are kept with the parking space, so the first car that
 * needs them makes them and later ones reuse them.
 */
#include "game/zoo/follow_path_super_market_simply.h"

#include "game/core/alarm.h"
#include "game/zoo/ground_parking_paths.h"
#include "game/zoo/zoo_cars.h"
#include "tables/zoo/global.h"

namespace Game {

using MessageCenter::GameMessageDefine;
using MessageCenter::MessageGroundParkingSpace;
using Path::StraightLine::GroundParingSpacePathManager;
using Path::StraightLine::GroundParingSpacePathUnit;

void FSMFollowPathSuperMarketSimply::Release() {
    // The states reach the car through this pointer, so none of them may call follower() or car()
    // after this.
    owner = nullptr;
    FSMMachine::Release();
}

StateFollowPathSuperMarketSimply* FSMFollowPathSuperMarketSimply::CurrentState() const {
    return static_cast<StateFollowPathSuperMarketSimply*>(GetCurrentState());
}

void FollowPathSuperMarketSimply::Init(Tessel::EntityFloat::EntityMovable* ownerEntity, int groupID,
                                       int idx, Tessel::BehaviourFloat::PathPosList pathPosList,
                                       Vector3 orgPos, int nextPosIdx, float speed) {
    PlannedDrive::Init(ownerEntity, groupID, idx, std::move(pathPosList), orgPos, nextPosIdx,
                       speed);
    AddState();
    Tessel::MessageManager::GetInstance()
        ->Regist<&FollowPathSuperMarketSimply::OnBroadcastLetGroundParingCarLeave>(
            GameMessageDefine::BroadcastLetGroundParingCarLeave, this);
}

template <class... States>
static void AddStates(FSMFollowPathSuperMarketSimply& machine) {
    (machine.AddState(std::make_unique<States>(States::ID, &machine)), ...);
}

// A recycled car drives in at once, a new one with its first tick.
void FollowPathSuperMarketSimply::AddState() {
    // The machine outlives Stop, so a car that is set up again finds its states already there and
    // only has to return to the first one.
    if (fsm) {
        fsm->GotoState(FollowPathSuperMarketSimplyState::InParkingSpace);
        return;
    }
    fsm = std::make_unique<FSMFollowPathSuperMarketSimply>(this);
    AddStates<StateFollowPathSuperMarketSimply_InParkingSpace,
              StateFollowPathSuperMarketSimply_StayParking,
              StateFollowPathSuperMarketSimply_OutParkingSpace>(*fsm);
    fsm->SetDefaultState(FollowPathSuperMarketSimplyState::InParkingSpace);
}

void FollowPathSuperMarketSimply::Release() {
    // Stopping comes first, while the machine still exists, and it also takes this receiver off
    // the message list before its state is torn down.
    Stop();
    if (fsm) fsm->Release();
    fsm = nullptr;
    PlannedDrive::Release();
}

void FollowPathSuperMarketSimply::Tick(int deltaTimeMS) {
    PlannedDrive::Tick(deltaTimeMS);
    // The machine is used unchecked here, so Init must have run before the first tick.
    fsm->Tick(deltaTimeMS);
}

void FollowPathSuperMarketSimply::Run() {
    PlannedDrive::Run();
    fsm->Run();
}

// In the pool it hears no more of the space that it had.
void FollowPathSuperMarketSimply::Stop() {
    PlannedDrive::Stop();
    // Stop may come when no machine was made or after it was released, hence the check. Init
    // registers the handler again.
    if (fsm) fsm->Stop();
    Tessel::MessageManager::GetInstance()
        ->UnRegist<&FollowPathSuperMarketSimply::OnBroadcastLetGroundParingCarLeave>(
            GameMessageDefine::BroadcastLetGroundParingCarLeave, this);
}

void FollowPathSuperMarketSimply::WhenArrivedEndPos() {
    // There may be no current state yet, and a parked car's state inherits the empty handler, so
    // repeated calls at the end of the way do nothing to it.
    if (auto* state = fsm->CurrentState()) state->WhenArrivedEnd();
}

int FollowPathSuperMarketSimply::RestMS() {
    const auto* state = fsm->CurrentState();
    bool isParked = state && state->stateName == FollowPathSuperMarketSimplyState::StayParking;
    return isParked ? Forever : PlannedDrive::RestMS();
}

void FollowPathSuperMarketSimply::OnBroadcastLetGroundParingCarLeave(
    MessageGroundParkingSpace& space) {
    // Every registered car hears the broadcast, and both numbers must match: a car in group 1,
    // index 2 ignores a call for group 1, index 3.
    if (space.groupID != groupID || space.idx != idx) return;
    // The table's value is scaled by 0.001, so 5000 there would become a speed of 5.
    speed = Config::globalConfig::getInstace().ZooCarSpeed * 0.001f;
    fsm->GotoState(FollowPathSuperMarketSimplyState::OutParkingSpace);
    // While parked, the car answered Forever as its rest, so without this call it would not notice
    // its new state. The state changes first, so that RestMS no longer answers Forever.
    EntityManager::GetInstance()->Wake(ownerEntity->entityID);
}

EntityGroundParkingCar& StateFollowPathSuperMarketSimply::car() const {
    // Holds only while the follower is owned by a ground parking car.
    return static_cast<EntityGroundParkingCar&>(*follower().ownerEntity);
}

void StateFollowPathSuperMarketSimply_InParkingSpace::Enter(int preStateName) {
    StateFollowPathSuperMarketSimply::Enter(preStateName);
    car().anim->SetAutoPlay(true);
}

void StateFollowPathSuperMarketSimply_StayParking::Enter(int preStateName) {
    StateFollowPathSuperMarketSimply::Enter(preStateName);
    car().anim->Stop();
    int groupID = car().groundParkingGroupID, idx = car().groundParkingIdx;
    // The space hears of the parked car before a visitor is asked for, and both messages carry the
    // same group and index, which ties the visitor to this car's space.
    MessageGroundParkingSpace::Send(GameMessageDefine::ParkingCarInGroundParking, groupID, idx);
    MessageCenter::SpawnVisitorFromGroundParking::Send(
        VisitorStage::GotoParking, EntityFuncType::Visitor_From_GroundParking, groupID, idx);
}

GroundParingSpacePathUnit& StateFollowPathSuperMarketSimply_OutParkingSpace::Ways() const {
    return GroundParingSpacePathManager::GetInstance()->GetPathUnit(car().groundParkingGroupID,
                                                                    car().groundParkingIdx);
}

void StateFollowPathSuperMarketSimply_OutParkingSpace::Enter(int preStateName) {
    StateFollowPathSuperMarketSimply::Enter(preStateName);
    car().anim->SetAutoPlay(true);
    // The state object is reused with its car, so a flag left from the last departure would make
    // the car vanish at the end of backing out.
    isFinishedBack = false;

    GroundParingSpacePathUnit& ways = Ways();
    FollowPathSuperMarketSimply& drive = follower();
    // Until Drive replaces them, the follower's corners and points are still those of the way in,
    // and both backward ways are derived from them. This must therefore stay ahead of the call to
    // Drive.
    if (!GroundParingSpacePathManager::IsExist(ways.inPathBackRac))
        ways.inPathBackRac = GroundParingSpacePathManager::GenBackRac(drive.ctrList);
    if (!GroundParingSpacePathManager::IsExist(ways.inPathReverse))
        ways.inPathReverse = GroundParingSpacePathManager::GenReversePath(*drive.pathPosList);
    Drive(ways.inPathReverse, ways.inPathBackRac, false);
}

void StateFollowPathSuperMarketSimply_OutParkingSpace::WhenArrivedEnd() {
    // The second arrival is the end of the way home, and the car leaves the zoo. The first one
    // only ends the backing out.
    if (isFinishedBack) {
        EntityManager::GetInstance()->RemoveFromEntityMovables(&car());
        return;
    }
    isFinishedBack = true;
    GroundParingSpacePathUnit& ways = Ways();
    FollowPathSuperMarketSimply& drive = follower();
    // Testing outPath alone is enough, since its corners are filled in the same branch. They keep
    // the turnOffset of the car that first left this space.
    if (!GroundParingSpacePathManager::IsExist(ways.outPath)) {
        ways.outPath = GroundParingSpacePathManager::GenOutPath(car().groundParkingGroupID,
                                                                car().groundParkingIdx);
        ways.outPathRac = GroundParingSpacePathManager::GenRAC(*ways.outPath, drive.turnOffset);
    }
    Drive(ways.outPath, ways.outPathRac, true);
    // Sent only now that the car stands in the lane, so the space is not given up while the car is
    // still backing out of it.
    MessageGroundParkingSpace::Send(GameMessageDefine::LetGroundParingCarLeave, drive.groupID,
                                    drive.idx);
}

void StateFollowPathSuperMarketSimply_OutParkingSpace::Drive(
    const Tessel::BehaviourFloat::PathPosList& path, const PlannedDrive::CtrList& corners,
    bool isForward) {
    follower().pathPosList = path;
    follower().ctrList = corners;
    // The corner index belongs to the old list and must start again with the new one.
    follower().idxCtr = 0;
    follower().isForward = isForward;
}

}
