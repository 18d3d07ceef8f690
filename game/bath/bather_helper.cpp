/*
 * Takes bathers from the entity manager, fits them out for a visit and sets them walking. Spawn
 * sees to animation, speed, walker and state machine before it activates the bather. Walks between
 * numbered places get their points from FindWalk, which keeps each path after the first lookup,
 * while GoTo uses the bather's own list. Whatever the source, the walk starts in the GodownPath
 * that takes a list of points.
 */
#include "game/bath/bather_helper.h"

#include "game/bath/paths/scene_path_manager.h"
#include "game/bath/states_arrival.h"
#include "game/bath/states_check_out.h"
#include "game/bath/states_service.h"
#include "game/core/bath_player_data.h"
#include "game/core/entity_manager.h"
#include "game/core/game_const.h"
#include "game/core/global_data_manager.h"
#include "game/core/model_permanent_buff.h"

#include <unordered_map>

namespace Game {

// Makes one state of each given type and files it under that type's own ID. The fold over the
// comma adds them in the order they are listed.
template <class... States>
static void AddStates(FSMBather& machine) {
    (machine.AddState(std::make_unique<States>(States::ID, &machine)), ...);
}

static std::unique_ptr<FSMBather> MakeMachine(EntityBather& bather) {
    auto machine = std::make_unique<FSMBather>(&bather);
    // A phase that is missing here has no state in the machine, so a new one needs an entry in
    // this list as well as a number in BatherState.
    AddStates<StateBatherEnterBathCenter, StateBatherBathHouseHold, StateBatherBathHouseWaitQueue,
              StateBatherInBathHouse, StateBatherInBathPool, StateBatherServiceHold,
              StateBatherSerivceWaitQueue, StateBatherInService, StateBatherChangeCloth,
              StateBatherCheckOutHold, StateBatherCheckOut, StateBatherCheckOutWaitQueue,
              StateBatherLeaveBathCenter>(*machine);
    return machine;
}

// A bather that went through OnDeathToPool still has its animation, walker and machine, while
// OnRecovery has taken them away. So each part is made only if it is missing, and one that was
// kept is set up again for the new visit.
EntityBather& BatherHelper::Spawn(ResType resType, EntityFuncType entityFuncType, int defaultState,
                                  const char* enterPathName) {
    EntityManager& registry = *EntityManager::GetInstance();
    auto& bather = static_cast<EntityBather&>(*registry.GetRandomEntity(resType, entityFuncType));
    registry.AddToEntityMovables(&bather);
    if (!bather.anim) bather.anim = std::make_unique<Tessel::SimpleAnimation>();
    bather.InitAnim();
    bather.moveSpeed = MoveSpeed();
    if (!bather.followPath) bather.followPath = std::make_shared<PlannedWalk>();
    bather.spEnterPathName = enterPathName;
    if (bather.fsmMachine) {
        bather.fsmMachine->GotoState(defaultState);
    } else {
        bather.fsmMachine = MakeMachine(bather);
        bather.fsmMachine->SetDefaultState(defaultState);  // entered at the first tick
    }
    // Has to come after the machine is in place, because Active calls Run on it.
    bather.Active();
    return bather;
}

EntityBather& BatherHelper::SpawnSpEnter(ResType resType, EntityFuncType entityFuncType) {
    return Spawn(resType, entityFuncType, BatherState::EnterBathCenter, "1000_1001_sp");
}

// Resets the bather's own record of where it is and which places it holds or waits for.
// EntityBather::Deactive leaves these fields alone, so without this a reused bather would start
// with the places of its last visit. The queues in the models are not touched here.
void BatherHelper::ClearEntityBather(EntityBather& entity) {
    entity.stayBuildingID = Gate;
    entity.holdBuildingList.clear();
    entity.typeQueue = TypeQueue::NA;
    entity.serviceIdx = entity.serviceWaitIdx = Tessel::Const::Invalid_Int;
    entity.checkOutIdx = entity.checkOutWaitIdx = Tessel::Const::Invalid_Int;
}

float BatherHelper::MoveSpeed() {
    const auto& buffs = *Hub().modelPermanentBuff;
    return buffs.GetBuffVal(TypePermanentBuff::BatherMoveSpeed) * GameConst::moveSpeed;
}

// The lower ID always comes first in the name, so one path serves both directions. From 1003 to
// 1001 gives "1001_1003" with isReverse true; from 1001 to 1003 gives the same name with false.
std::string BatherHelper::FindPath(int currBuildingID, int nextBuildingID, bool& isReverse) {
    isReverse = nextBuildingID < currBuildingID;
    return Format("{0}_{1}", std::min(currBuildingID, nextBuildingID),
                  std::max(currBuildingID, nextBuildingID));
}

std::string BatherHelper::FindServiceInPath(int currBuildingID, int idx) {
    return Format("{0}_in_{1}", currBuildingID, idx);
}

std::string BatherHelper::FindServiceOutPath(int currBuildingID, int idx) {
    return Format("{0}_out_{1}", currBuildingID, idx);
}

// A missing or empty path fails here, where its name can still go into the message. GodownPath,
// which reads the first point, knows only the list.
static BatherHelper::PathPosList NamedPath(const std::string& pathName, bool isReverse) {
    const auto& paths = *Path::StraightLine::ScenePathManager::GetInstance();
    auto path = isReverse ? paths.GetPathBack(pathName) : paths.GetPath(pathName, false);
    if (!path || path->empty()) Fail("路 {0} 数据异常", pathName);
    return path;
}

// The path of a walk by numbers; only the first bather to take it looks for its name. There are
// walks between two buildings, and those from the entrance of a building to a seat and from there
// to the exit.
enum Walk { Between, In, Out };

// The key packs scene, kind of walk and the last two digits of both numbers. Scene 1, In, building
// 1003 and seat 2 give ((1 * 3 + 1) * 100 + 3) * 100 + 2 = 40302. Within a scene the building IDs
// must therefore differ in their last two digits, and seat numbers must stay below 100. The
// returned reference stays valid when the map grows, as an unordered_map does not move its
// elements. Bathers on the same walk share the list, so nobody may change its points.
static const BatherHelper::PathPosList& FindWalk(Walk walk, int from, int to) {
    static auto& known = *new std::unordered_map<int, BatherHelper::PathPosList>;
    int scene = Hub().bathPlayerData->sceneID;
    BatherHelper::PathPosList& path =
        known[((scene * 3 + walk) * 100 + from % 100) * 100 + to % 100];
    if (path) return path;
    bool isReverse = false;
    std::string name = walk == In    ? BatherHelper::FindServiceInPath(from, to)
                       : walk == Out ? BatherHelper::FindServiceOutPath(from, to)
                                     : BatherHelper::FindPath(from, to, isReverse);
    return path = NamedPath(name, isReverse);
}

const BatherHelper::PathPosList& BatherHelper::PathBetween(int from, int to) {
    return FindWalk(Between, from, to);
}

void BatherHelper::GoBetween(EntityBather& entity, int from, int to, bool isMoveToBegin) {
    GodownPath(entity, PathBetween(from, to), isMoveToBegin);
}

void BatherHelper::GoIn(EntityBather& entity, int building, int idx) {
    GodownPath(entity, FindWalk(In, building, idx), false);
}

// Unlike GoIn, this puts the bather straight onto the first point of the path, so it leaves from
// there wherever its seat had placed it.
void BatherHelper::GoOut(EntityBather& entity, int building, int idx) {
    GodownPath(entity, FindWalk(Out, building, idx), true);
}

void BatherHelper::GodownPath(EntityBather& entity, const std::string& pathName,
                              bool isMoveToBegin) {
    GodownPath(entity, NamedPath(pathName, false), isMoveToBegin);
}

void BatherHelper::GodownPath(EntityBather& entity, PathPosList path, bool isMoveToBegin) {
    if (!path || path->empty()) Fail("路数据异常");
    // Copied before the path is moved into Init, since the pointer may be empty afterwards.
    Vector3 begin = path->front();
    if (isMoveToBegin) entity.position(begin);
    entity.followPath->Init(&entity, std::move(path), begin, 0, entity.moveSpeed, false);
    entity.followPath->Run();
}

// A path of one point, written into the bather's own list so that the shared ones stay as they
// are. The bather is not put on that point but walks to it.
void BatherHelper::GoTo(EntityBather& entity, Vector3 place) {
    entity.pathList->assign(1, place);
    GodownPath(entity, entity.pathList, false);
}

}
