/*
 * Carries one visitor through a visit: its state machine decides what to do next, its path walker
 * moves it, and an alarm turns a halt into the idle clip. SetOut starts a visit, Tick drives the
 * three in that order, and RestMS tells how long it can be left alone. The walking helpers end in
 * one GodownPath, which hands a list of points to the walker. Deactive stops and hides the visitor
 * and forgets its visit; OnRecovery also drops the state machine, so that the next SetOut builds a
 * new one.
 */
#include "game/zoo/entity_visitor.h"

#include "framework/math_f.h"
#include "game/core/global_data_manager.h"
#include "game/zoo/fsm_machine_visitor.h"
#include "game/zoo/little_zoo_places.h"
#include "game/zoo/path_manager.h"
#include "game/zoo/zoo_logic_tables.h"
#include "tables/common/path.h"
#include "tables/zoo/global.h"
#include "tables/zoo/npcaction.h"

#include <algorithm>

namespace Game {

using Path::StraightLine::PathManager;

Tessel::ObjectPool<EntityVisitor>& EntityVisitor::pool() {
    static auto& pool = *new Tessel::ObjectPool<EntityVisitor>;
    return pool;
}

// Defined here, where FSMMachineVisitor is complete: the unique_ptr in the header could not delete
// it there.
EntityVisitor::EntityVisitor() = default;
EntityVisitor::~EntityVisitor() = default;

void EntityVisitor::SetOut(VisitorState::ID firstState) {
    InitAnim();
    moveSpeed = Constants().ZooVisitorSpeed;
    if (fsmMachine) {
        // A machine kept from an earlier visit has its states already and only changes to the
        // first one.
        fsmMachine->GotoState(firstState);
    } else {
        fsmMachine = std::make_unique<FSMMachineVisitor>(this);
        fsmMachine->AddAllStates();
        fsmMachine->SetDefaultState(firstState);  // entered at the first tick
    }
    // Needs the machine, for Active runs it and then resets the fields of the visit: what is set
    // on them before this line is lost.
    Active();
    PlayActionAnim(Constants().VisitorWalk);
}

void EntityVisitor::OnDeathToPool() {
    Deactive();
    EntityMovable::OnDeathToPool();
}

void EntityVisitor::OnRecovery() {
    EntityMovable::OnRecovery();
    Deactive();
    // After Deactive, which still stops walker and machine. The parking space is cleared here
    // because Reset leaves it alone.
    followPath->Release();
    if (fsmMachine) fsmMachine->Release();
    fsmMachine = nullptr;
    animWeight.clear();
    groundParkingGroupID = groundParkingIdx = Tessel::Const::Invalid_Int;
}

void EntityVisitor::Active() {
    EntityMovable::Active();
    fsmMachine->Run();
    Reset();
}

void EntityVisitor::Deactive() {
    followPath->Stop();
    Hide();
    if (fsmMachine) fsmMachine->Stop();
    entityID = Tessel::Const::Invalid_Int;
    Reset();
    EntityMovable::Deactive();
}

void EntityVisitor::Tick(int deltaTimeMS) {
    if (!CouldActive()) return;
    fsmMachine->Tick(deltaTimeMS);
    followPath->Tick(deltaTimeMS);
    if (standCD.GoesOff()) PlayActionAnim(Constants().VisitorIdle);
}

int EntityVisitor::RestMS() {
    StateVisitor& state = *fsmMachine->CurrentState();
    if (state.IsOver()) return 0;
    // The nearest event counts: with 4000 ms left in the state, 900 on the path and 150 until it
    // stands, the answer is 150.
    return std::min({state.RestMS(), followPath->RestMS(), standCD.LeftMS()});
}

void EntityVisitor::Reset() {
    indexInZooEntryQueue = zooEntryID = stayBuildingID = stayGroupID = Tessel::Const::Invalid_Int;
    indexInWaitQueue = indexInVisitQueue = Tessel::Const::Invalid_Int;
    ExitGateEntryID = indexInExitGateEntryQueue = Tessel::Const::Invalid_Int;
    isApproveEnterZoo = isApproveVisitSeat = false;
    numOfZooEntryQueueForwardOne = numOfExitGateQueueForwardOne = 0;
    crossLittleZooIDs.clear();
    // The groups stay as keys with empty lists, which GetVisitedLittleZooIDs reports as none.
    for (auto& [groupID, littleZooIDs] : visitedGroupMap) littleZooIDs.clear();
}

// The figure goes with its scene.
void EntityVisitor::Hide() {
    if (mainGameObject) position(Tessel::Const::Invisible_Postion);
}

void EntityVisitor::InitAnim() {
    Ref<Animation> clips = mainGameObject->GetComponentInChildren<Animation>();
    anim.Init(clips);
    animWeight.clear();
    for (const auto* action : Hub().logicTableVisitorAction->actionList) {
        auto isIt = [&](const AnimationClip& clip) { return clip.name == action->actionname; };
        bool isKnown = std::any_of(clips->clips.begin(), clips->clips.end(), isIt);
        // A missing clip gets weight 0 instead of being left out, for PlayActionAnim uses the
        // place in this list as the place in actionList. Weights 5, 3, 2 without the second clip
        // become 5, 0, 2.
        animWeight.push_back(isKnown ? action->weight : 0);
    }
}

const Config::npcactionCell& EntityVisitor::PlayActionAnim() {
    int index = 0;
    Tessel::Math_F::TableProbability(animWeight, index);
    const auto& action = *Hub().logicTableVisitorAction->actionList.at(std::size_t(index));
    PlayActionAnim(action.actionname);
    return action;
}

void EntityVisitor::GotoStartOfPath(EntityVisitor& entity, const std::string& pathName) {
    GotoNextPos(entity, PathManager::GetInstance()->NeedPath(pathName)->front());
}

void EntityVisitor::GodownPath(EntityVisitor& entity, const std::string& pathName,
                               bool isMoveToBegin) {
    GodownPath(entity, PathManager::GetInstance()->NeedPath(pathName), isMoveToBegin);
}

void EntityVisitor::GodownReversePath(EntityVisitor& entity, const std::string& pathName,
                                      bool isMoveToBegin) {
    GodownPath(entity, PathManager::GetInstance()->NeedPath(pathName, true), isMoveToBegin);
}

void EntityVisitor::GodownPath(EntityVisitor& entity, const PathPosList& path, bool isMoveToBegin) {
    if (!path || path->empty()) Fail("路数据异常");
    if (isMoveToBegin) entity.position(path->front());
    entity.followPath->Init(&entity, path, path->front(), 0, entity.moveSpeed, false);
    entity.followPath->Run();
}

void EntityVisitor::GotoNextPos(EntityVisitor& entity, Vector3 pos) {
    *entity.pathList = {entity.position(), pos};
    // pathList is overwritten in place, so a short walk still under way must be replaced at once,
    // as this call does.
    GodownPath(entity, entity.pathList, false);
}

const std::string& EntityVisitor::GetPath(int startID, int endID) {
    using Ends = std::pair<int, int>;
    // Built once from the table; of several rows with the same two ends the first is kept. Only
    // the IDs asked for are mapped to the first scene, so the rows must hold IDs of that scene.
    static const auto& paths = *new std::map<Ends, std::string>([] {
        std::map<Ends, std::string> paths;
        for (const auto& [key, row] : Config::pathConfig::getInstace().AllData)
            paths.try_emplace({row.startid, row.endid}, row.path);
        return paths;
    }());
    static const std::string none;
    auto found =
        paths.find({MapToFirstSceneLittleZooID(startID), MapToFirstSceneLittleZooID(endID)});
    return found == paths.end() ? none : found->second;
}

void EntityVisitor::RecordVisitedLittleZoo(EntityVisitor& entity, int groupID, int littleZooID) {
    std::vector<int>& visited = entity.visitedGroupMap[groupID];
    if (std::find(visited.begin(), visited.end(), littleZooID) != visited.end())
        Fail("{0} 重复记录观光 {1}", entity.entityID, littleZooID);
    visited.push_back(littleZooID);
}

const std::vector<int>* EntityVisitor::GetVisitedLittleZooIDs(const EntityVisitor& entity,
                                                              int groupID) {
    auto found = entity.visitedGroupMap.find(groupID);
    // The list belongs to the visitor: it grows with later records, and Reset empties it.
    return found == entity.visitedGroupMap.end() || found->second.empty() ? nullptr
                                                                          : &found->second;
}

// Dormant: not used by the zoo as it is.
void EntityVisitor::TickAnim() {
    const std::string& wanted =
        followPath->IsRunning() ? Constants().VisitorWalk : Constants().VisitorIdle;
    // Compares with the last clip so that a running one is not started again at each tick.
    if (anim.lastAnimName != wanted) PlayActionAnim(wanted);
}

}
