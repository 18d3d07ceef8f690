#pragma once

#include "framework/int_cd.h"
#include "framework/simple_animation.h"
#include "game/core/alarm.h"
#include "game/core/game_types.h"
#include "game/core/planned_walk.h"
#include "game/zoo/visitor_state.h"

#include <map>
#include <memory>
#include <string>
#include <vector>

namespace Config {
struct npcactionCell;
}

namespace Game {

class FSMMachineVisitor;

// A visitor of the zoo. Its state machine leads it from its car or ship through an entry gate, from
// little zoo to little zoo and back. What must outlast a state stands here; -1 is none.
//
// Visitors are recycled: one that has left waits in the pool with all it has for its next visit.
class EntityVisitor : public Tessel::EntityFloat::EntityMovable {
public:
    using PathPosList = Tessel::BehaviourFloat::PathPosList;

    static Tessel::ObjectPool<EntityVisitor>& pool();

    EntityVisitor();
    ~EntityVisitor() override;

    // Begins a visit with the given state. The registry gave it figure and role and ticks it; one
    // that comes from the ground parking knows its space already.
    void SetOut(VisitorState::ID firstState);

    void OnDeathToPool() override;
    void OnRecovery() override;
    void Active() override;
    void Deactive() override;
    void Tick(int deltaTimeMS) override;
    // Most of the time a visitor walks, waits or watches, and nothing happens to it.
    int RestMS() override;

    void Reset();  // forgets the last visit, but not the parking space
    void Hide();

    void InitAnim();  // of a new figure
    // Plays one of the actions that its figure knows, by their weights. Without any it just stands.
    const Config::npcactionCell& PlayActionAnim();
    void PlayActionAnim(const std::string& animName) {
        standCD.Stop();
        if (mainGameObject) anim.Play(animName);  // its figure may have gone with the scene
    }
    // Stands, unless it goes on at once: who steps up, or checks in at a new gate in a tenth of a
    // second, does not turn to the viewer in between.
    void StandStill() { standCD.Set(150); }

    // Walks. With isMoveToBegin it is put on the first point, else it walks there first.
    static void GotoStartOfPath(EntityVisitor& entity, const std::string& pathName);
    static void GodownPath(EntityVisitor& entity, const std::string& pathName, bool isMoveToBegin);
    static void GodownReversePath(EntityVisitor& entity, const std::string& pathName,
                                  bool isMoveToBegin);
    static void GodownPath(EntityVisitor& entity, const PathPosList& path, bool isMoveToBegin);
    static void GotoNextPos(EntityVisitor& entity, Vector3 pos);
    // The name of the path from one building to another, or "".
    static const std::string& GetPath(int startID, int endID);

    // Where it was sent in a group of little zoos, in that order; none before the first.
    static void RecordVisitedLittleZoo(EntityVisitor& entity, int groupID, int littleZooID);
    static const std::vector<int>* GetVisitedLittleZooIDs(const EntityVisitor& entity, int groupID);

    std::shared_ptr<PlannedWalk> followPath = std::make_shared<PlannedWalk>();
    std::unique_ptr<FSMMachineVisitor> fsmMachine;  // from its first visit on
    Tessel::SimpleAnimation anim;

    // At the entry gates
    int indexInZooEntryQueue = -1;  // the head is 0
    int zooEntryID = -1;
    bool isApproveEnterZoo = false;
    int numOfZooEntryQueueForwardOne = 0;  // steps that it has to move up

    // In the zoo
    int stayBuildingID = -1;  // where it is, or where it arrived last
    int stayGroupID = -1;
    int indexInWaitQueue = -1;
    bool isApproveVisitSeat = false;
    int indexInVisitQueue = -1;
    std::vector<int> crossLittleZooIDs;
    std::shared_ptr<std::vector<Vector3>> pathList =  // short walks
        std::make_shared<std::vector<Vector3>>();

    // Its car's space on the ground parking
    int groundParkingGroupID = -1;
    int groundParkingIdx = -1;

    std::vector<int> animWeight;  // of each visitor action; 0 when its figure lacks the clip

private:
    Alarm standCD;
    std::map<int, std::vector<int>> visitedGroupMap;  // by group; lists are kept for later visits

    // Dormant: not used by the zoo as it is.

public:
    void TickAnim();

    // At the exit gates
    int ExitGateEntryID = -1;
    int indexInExitGateEntryQueue = -1;
    int numOfExitGateQueueForwardOne = 0;
};

}
