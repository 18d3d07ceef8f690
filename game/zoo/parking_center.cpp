/*
 * Runs the car park: Tick sends arriving cars while there is room, and messages drive the rest.
 * The counts of ground and underground cars rise when a car is spawned and decide about capacity;
 * numShowParking follows later, when the car has arrived, and feeds the sign. A ground space is
 * locked when its car sets out, parking once it stands there, locked again when a leaving visitor
 * is sent to it, and free when the car drives off. Handlers therefore change either a count or the
 * sign, and mixing them up would count a car twice.
 */
#include "game/zoo/parking_center.h"

#include "framework/resource_manager.h"
#include "framework/simple_animation.h"
#include "game/core/entity_manager.h"
#include "game/core/global_data_manager.h"
#include "game/zoo/follow_path_super_market_simply.h"
#include "game/zoo/ground_parking_paths.h"
#include "game/zoo/player_data.h"
#include "game/zoo/zoo_game_scene_data.h"
#include "game/zoo/zoo_logic_tables.h"
#include "platform/random.h"
#include "tables/common/resource.h"
#include "tables/zoo/global.h"
#include "tables/zoo/parking.h"

#include <algorithm>

namespace Game {

using MessageCenter::GameMessageDefine;
using Path::StraightLine::GroundParingSpacePathManager;
using Path::StraightLine::PathManager;

void ParkingSpace::SetFree() {
    spaceState = ParkingSpaceState::Free;
    parkingCar = nullptr;
}

// The overload without a car leaves parkingCar alone, so a space locked for a departure still
// points to the car standing in it.
void ParkingSpace::SetBeLocked(EntityGroundParkingCar* car) {
    parkingCar = car;
    SetBeLocked();
}

GroupParkingSpace::GroupParkingSpace(int groupID, int numParkingSpace) : groupID(groupID) {
    for (int idx = 0; idx < numParkingSpace; ++idx) parkingspaces.emplace_back(groupID, idx);
}

template <class Test>
static ParkingSpace* FirstSpace(std::vector<ParkingSpace>& spaces, const Test& test) {
    auto found = std::find_if(spaces.begin(), spaces.end(), test);
    // Points into the vector itself, so it is valid only until that vector grows or is cleared. A
    // group fills its vector once, in the constructor.
    return found == spaces.end() ? nullptr : &*found;
}

ParkingSpace* GroupParkingSpace::GetFreeParingSpace() {
    return FirstSpace(parkingspaces, [](const ParkingSpace& space) { return space.IsFree(); });
}

ParkingSpace* GroupParkingSpace::GetParkingSpace() {
    return FirstSpace(parkingspaces, [](const ParkingSpace& space) { return space.IsParking(); });
}

// Only whole groups are opened: 10 spaces at 4 to a group make 2 groups. A group size of 0 opens
// none and avoids the division.
void GroundParking::Init() {
    int perGroup = Constants().NumGroundParkingGroupSpace;
    if (perGroup) AddGroups(PenguinParkingCenter::GetGroundParkingNumber() / perGroup);
}

// The count is a total, not an addition. Starting at the present size keeps each groupID equal to
// its index, which GetSpace relies on, and leaves existing spaces and their cars untouched; a
// smaller count does nothing.
void GroundParking::AddGroups(int count) {
    for (int groupID = int(groupParkingSpaceDic.size()); groupID < count; ++groupID)
        groupParkingSpaceDic.emplace_back(groupID, Constants().NumGroundParkingGroupSpace);
}

ParkingSpace* GroundParking::GetFreeParkingSpace() {
    for (GroupParkingSpace& group : groupParkingSpaceDic)
        if (ParkingSpace* space = group.GetFreeParingSpace()) return space;
    return nullptr;
}

ParkingSpace* GroundParking::GetParkingSpace() {
    for (GroupParkingSpace& group : groupParkingSpaceDic)
        if (ParkingSpace* space = group.GetParkingSpace()) return space;
    return nullptr;
}

// Only the group is tested; an idx outside the group makes at() throw.
ParkingSpace* GroundParking::GetSpace(int groupID, int idx) {
    bool isKnown = groupID >= 0 && groupID < int(groupParkingSpaceDic.size());
    return isKnown ? groupParkingSpaceDic[std::size_t(groupID)].GetSpace(idx) : nullptr;
}

void ParkingCenter::Init() {
    sceneID = Hub().playerData->playerZoo.currSceneID;
    auto* bus = Tessel::MessageManager::GetInstance();
    using ID = GameMessageDefine;
    bus->Regist<&ParkingCenter::OnLetGroundParingCarLeave>(ID::LetGroundParingCarLeave, this);
    bus->Regist<&ParkingCenter::OnVisitorWhereLeaveFromApply>(ID::VisitorWhereLeaveFromApply, this);
    bus->Regist<&ParkingCenter::OnParkingCarInGroundParking>(ID::ParkingCarInGroundParking, this);
    bus->Regist<&ParkingCenter::OnArrivedRightAngle>(
        Tessel::TesselBuildinMessage::ArrivedRightAngle, this);
    bus->Regist<&ParkingCenter::OnSpawnVisitorCarLeaveZoo>(ID::SpawnVisitorCarLeaveZoo, this);
    bus->Regist<&ParkingCenter::OnDirectMinusOneUnderParkingNum>(ID::DirectMinusOneUnderParkingNum,
                                                                 this);
    bus->Regist<&ParkingCenter::OnBroadcastOpenNewLittleZoo>(ID::BroadcastOpenNewLittleZoo, this);

    // Capacity has to be known before OnLoadZooSceneFinished, which starts the sign from it. Both
    // calculations need the sceneID set above.
    groundParking.Init();
    CalcEnterCarSpawnInterval();
    CalcMaxParkingNum();
    OnLoadZooSceneFinished();

    // Dormant: not used by the zoo as it is.
    bus->Regist<&ParkingCenter::OnBroadcastParkingSpaceLevelOfPlayerData>(
        ID::BroadcastParkingSpaceLevelOfPlayerData, this);
    bus->Regist<&ParkingCenter::OnBroadcastParkingCoolingLevelOfPlayerData>(
        ID::BroadcastParkingEnterCarSpawnLevelOfPlayerData, this);
}

void ParkingCenter::OnLoadZooSceneFinished() {
    InitParkingNumObject();
    ShowLeftParkingNum(numShowParking = numMaxParking);
}

void ParkingCenter::Release() {
    groundParking.Release();
    parkingCarNum0 = nullptr;
    parkingCarNum1 = nullptr;
    Stop();
}

void ParkingCenter::Tick(int deltaTimeMS) {
    if (CouldRun()) TickEnterCar(deltaTimeMS);
}

void ParkingCenter::CalcEnterCarSpawnInterval() {
    enterCarSpawnInterval = PenguinParkingCenter::GetEnterCarSpawnInterval(sceneID);
}

void ParkingCenter::CalcMaxParkingNum() {
    numMaxParking = PenguinParkingCenter::GetParkingSpace(sceneID);
}

void ParkingCenter::TickEnterCar(int deltaTimeMS) {
    // The counts include cars still on the road, so no more are sent than will fit. While the park
    // is full, no time builds up either.
    if (numGroundParkingCar + numUnderParkingCar >= numMaxParking) return;
    enterCarAccumulativeTime += deltaTimeMS;
    // The first car does not wait. With an interval of 5000 and ticks of 16 it comes at 16 and
    // leaves -4984, so the second follows 9984 ms later. From then on the remainder is carried
    // over, which keeps the average at one interval.
    if (isSpawnEnterCar && enterCarAccumulativeTime < enterCarSpawnInterval) return;
    enterCarAccumulativeTime -= enterCarSpawnInterval;

    if (ParkingSpace* space = groundParking.GetFreeParkingSpace()) {
        SpawnInGroundParkingCar(EntityFuncType::GroundParkingCar, *space);
        ++numGroundParkingCar;
    } else if (GetGroundParkingNumber(-1) < numMaxParking) {
        SpawnVisitorCar(EntityFuncType::VisitorCar_EnterZoo);
        ++numUnderParkingCar;
    } else {
        // There can be room by count but no free space: a leaving visitor's car is off the count
        // while its space stays locked until the car goes. The interval is already spent, so after
        // the first car the next try comes one interval later.
        return;
    }
    isSpawnEnterCar = true;
}

// A car of any make, ready to be put on its way.
template <class Car, class Drive>
static Car& TakeCar(EntityFuncType funcType) {
    EntityManager& registry = *EntityManager::GetInstance();
    Car& car = static_cast<Car&>(*registry.GetRandomEntity(ResType::Car, funcType));
    registry.AddToEntityMovables(&car);
    // An entity may already have its animation and path object; these are made only when absent,
    // but the animation is set up anew each time. The callers do the same for the path.
    if (!car.anim) car.anim = std::make_unique<Tessel::SimpleAnimation>();
    car.anim->Init(car.mainGameObject);
    if (!car.followPath) car.followPath = std::make_shared<Drive>();
    car.moveSpeed = Constants().ZooCarSpeed;
    return car;
}

static void FailCar(EntityFuncType funcType) {
    Fail("car 没有这种功能类型{0}", EntityManager::Name(funcType));
}

void ParkingCenter::SpawnVisitorCar(EntityFuncType funcType) {
    bool isEntering = funcType == EntityFuncType::VisitorCar_EnterZoo;
    if (!isEntering && funcType != EntityFuncType::VisitorCar_LeaveZoo) FailCar(funcType);
    const std::string& road =
        isEntering ? Constants().NaturalVisitorInto : Constants().NaturalVisitorOut_2;
    auto path = PathManager::GetInstance()->NeedPath(road);

    auto& car = TakeCar<EntityVisitorCar, PlannedDrive>(funcType);
    // Position and path are set before Active, so the car is ready at the start of its road when
    // it is switched on.
    car.position(path->front());
    car.followPath->Init(&car, road, path, path->front(), 0, car.moveSpeed);
    car.Active();
}

void ParkingCenter::SpawnInGroundParkingCar(EntityFuncType funcType, ParkingSpace& space) {
    if (funcType != EntityFuncType::GroundParkingCar) FailCar(funcType);
    // A reference, so the path generated below is stored in the unit and later cars to the same
    // space reuse it. Generating it needs an entry in openseatdir for the group, or at() throws.
    auto& ways = GroundParingSpacePathManager::GetInstance()->GetPathUnit(space.groupID, space.idx);
    if (!GroundParingSpacePathManager::IsExist(ways.inPath))
        ways.inPath = GroundParingSpacePathManager::GenInPath(
            space.groupID, space.idx, Constants().GroundParkingFristSpaceOffset,
            Constants().GroundParkingSpace, Constants().GroundParkingSpacePosOffset,
            Hub().logicTableParkingData->Row(sceneID).openseatdir.at(std::size_t(space.groupID)));

    auto& car = TakeCar<EntityGroundParkingCar, FollowPathSuperMarketSimply>(funcType);
    car.groundParkingGroupID = space.groupID;
    car.groundParkingIdx = space.idx;
    Vector3 begin = ways.inPath->front();
    car.position(begin);
    car.followPath->Init(&car, space.groupID, space.idx, ways.inPath, begin, 0, car.moveSpeed);
    car.Active();
    // Locked while the car is still driving, otherwise GetFreeParkingSpace would give the same
    // space to the next car.
    space.SetBeLocked(&car);
}

ParkingSpace& ParkingCenter::SpaceOf(const MessageCenter::MessageGroundParkingSpace& message) {
    ParkingSpace* space = groundParking.GetSpace(message.groupID, message.idx);
    // The dereference below counts on Fail not returning.
    if (!space) Fail("there is no group {0} of parking spaces", message.groupID);
    return *space;
}

void ParkingCenter::OnLetGroundParingCarLeave(MessageCenter::MessageGroundParkingSpace& message) {
    SpaceOf(message).SetFree();
    // Only the sign changes; numGroundParkingCar already fell when the visitor was told where to
    // go.
    ShowLeftParkingNum(++numShowParking);
}

void ParkingCenter::OnParkingCarInGroundParking(MessageCenter::MessageGroundParkingSpace& message) {
    SpaceOf(message).SetParking();
    ShowLeftParkingNum(--numShowParking);
}

// A road car is at the end of its road.
void ParkingCenter::OnArrivedRightAngle(Tessel::MessageArrivedEx& message) {
    // Other kinds of path give null here and are ignored.
    auto* drive =
        dynamic_cast<Tessel::BehaviourFloat::FollowPathRightAngles*>(message.followPath.get());
    if (!drive || !drive->isArrivedEnd) return;
    auto funcType = EntityFuncType(drive->ownerEntity->entityFuncType);
    bool isEntering = funcType == EntityFuncType::VisitorCar_EnterZoo;
    if (!isEntering && funcType != EntityFuncType::VisitorCar_LeaveZoo) return;
    EntityManager::GetInstance()->RemoveFromEntityMovables(drive->ownerEntity);
    // A leaving car is done once removed, since the sign rose when it set out. An entering one
    // takes its place on the sign now and lets its visitor out; it has been in numUnderParkingCar
    // since it was spawned.
    if (!isEntering) return;
    ShowLeftParkingNum(--numShowParking);
    MessageCenter::SpawnVisitorFromCar::Send(VisitorStage::GotoZoo,
                                             EntityFuncType::Visitor_From_Car);
}

void ParkingCenter::OnSpawnVisitorCarLeaveZoo(Tessel::MessageCenter::Message&) {
    ShowLeftParkingNum(++numShowParking);
    SpawnVisitorCar(EntityFuncType::VisitorCar_LeaveZoo);
}

void ParkingCenter::OnDirectMinusOneUnderParkingNum(Tessel::MessageCenter::Message&) {
    --numUnderParkingCar;
}

// As many leave from the ground as have their cars there.
void ParkingCenter::OnVisitorWhereLeaveFromApply(
    MessageCenter::VisitorWhereLeaveFromApply& message) {
    float ground = float(numGroundParkingCar);
    // With 3 cars on the ground and 9 below, the ratio is 0.25. The underground count can drop
    // below 0, and max keeps that from distorting the ratio. With no cars at all, 0/0 gives NaN,
    // the comparison fails and the visitor is sent below.
    float ratio = ground / (float(std::max(0, numUnderParkingCar)) + ground);
    // Even when the ground is drawn there may be no car standing yet, only some on their way; the
    // visitor then leaves from below.
    ParkingSpace* space = Random::Value() <= ratio ? groundParking.GetParkingSpace() : nullptr;
    if (space) {
        --numGroundParkingCar;
        // Locking stops the next visitor from being sent to the same car.
        space->SetBeLocked();
        MessageCenter::VisitorWhereLeaveFromReply::Send(message.entityID, true, space->groupID,
                                                        space->idx);
    } else {
        --numUnderParkingCar;
        MessageCenter::VisitorWhereLeaveFromReply::Send(message.entityID, false, 0, 0);
    }
}

void ParkingCenter::OnBroadcastOpenNewLittleZoo(Tessel::MessageCenter::Message&) {
    CalcEnterCarSpawnInterval();
    Grow();
}

void ParkingCenter::Grow() {
    int before = numMaxParking;
    CalcMaxParkingNum();
    // Moves the sign by the difference, so taken places stay taken: growing from 10 to 14 turns 3
    // free places into 7.
    ShowLeftParkingNum(numShowParking += numMaxParking - before);
}

void ParkingCenter::InitParkingNumObject() {
    parkingCarNum0 = SceneObject::Find(Constants().ParkingNumber0);
    parkingCarNum1 = SceneObject::Find(Constants().ParkingNumber1);
}

static void ShowDigit(Ref<SceneObject> digits, int& shown, int digit) {
    // Off before on: when the digit stays the same, the other order would leave it dark. The
    // children must be in the order of their digits.
    digits->Child(shown)->SetActive(false);
    digits->Child(digit)->SetActive(true);
    shown = digit;
}

void ParkingCenter::ShowLeftParkingNum(int num) {
    // Limits only what is shown, while numShowParking keeps its true value. There are two digits,
    // so MaxParkingNumber must not exceed 99; 47 shows as 7 ones and 4 tens.
    num = std::clamp(num, 0, Constants().MaxParkingNumber);
    ShowDigit(parkingCarNum0, lastParkingCarNum0, num % 10);
    ShowDigit(parkingCarNum1, lastParkingCarNum1, num / 10);
}

// Dormant: not used by the zoo as it is.

void ParkingCenter::OnBroadcastParkingSpaceLevelOfPlayerData(
    MessageCenter::BroadcastValueOfPlayerData& message) {
    const std::vector<int>& looks = Hub().logicTableParkingData->Row(sceneID).openlv;
    int look = FindLevelRangIndex(looks, message.currVal);
    // The scenery is rebuilt only when the level has crossed into another range, not at every
    // step.
    if (look != FindLevelRangIndex(looks, message.currVal - message.deltaVal))
        LoadParkingScene(look);
    Grow();
    if (int perGroup = Constants().NumGroundParkingGroupSpace)
        groundParking.AddGroups(GetGroundParkingNumber(-1) / perGroup);
}

void ParkingCenter::OnBroadcastParkingCoolingLevelOfPlayerData(Tessel::MessageCenter::Message&) {
    CalcEnterCarSpawnInterval();
}

int ParkingCenter::FindLevelRangIndex(const std::vector<int>& levels, int level) {
    // The last mark is not tested, so higher levels fall into the last range: with 10, 20, 30,
    // level 10 gives 0, 11 gives 1 and 99 gives 2. The list must not be empty.
    auto end = levels.end() - 1;
    auto isBelow = [level](int mark) { return level <= mark; };
    return int(std::find_if(levels.begin(), end, isBelow) - levels.begin());
}

// Clears the mount before loading the new look, and its loop ends only if Destroy detaches a child
// at once. The effect hangs on the same mount, so the next change removes it together with the
// scenery.
void ParkingCenter::LoadParkingScene(int idx) {
    Ref<SceneObject> mount = Hub().zooGameSceneData->ParckingSencePos;
    if (!mount) Fail("报错：停车场挂点资源对象为  null");
    while (mount->ChildCount()) SceneObject::Destroy(mount->Child(0));
    const auto& row = Hub().logicTableParkingData->Row(Hub().playerData->playerZoo.currSceneID);
    const auto& look =
        Config::resourceConfig::getInstace().Row(row.openggroup.at(std::size_t(idx)));
    auto* resources = Tessel::MiniGame::ResourceManager::GetInstance();
    Ref<SceneObject> scenery = resources->LoadGameObject(look.prefabpath);
    scenery->SetParent(mount, false);
    scenery->SetLocalPosition({});
    resources->LoadGameObject(Constants().ParkingUpEffect)->SetParent(mount, false);
    Tessel::SimpleParticle sparkle;
    sparkle.Init(mount);
    sparkle.Play();
}

}
