#pragma once

#include "framework/entity.h"
#include "framework/simple_animation.h"
#include "game/core/alarm.h"
#include "game/core/game_messages.h"
#include "game/core/game_types.h"
#include "game/core/planned_walk.h"

#include <memory>
#include <string>
#include <vector>

namespace Config {
struct changeclothCell;
}
namespace Tessel::MessageCenter {
class Message;
}

namespace Game {

class FSMBather;

// A visitor of the bath centre. Its state machine leads it from the gate through changing room,
// pool and services to the counter where it pays, and out. What must outlast a state stands here.
//
// Bathers are recycled: one that has left waits in the pool with all it has for its next visit.
class EntityBather : public Tessel::EntityFloat::EntityMovable {
public:
    static Tessel::ObjectPool<EntityBather>& pool();

    EntityBather();
    ~EntityBather() override;

    std::shared_ptr<PlannedWalk> followPath;
    std::unique_ptr<FSMBather> fsmMachine;
    std::unique_ptr<Tessel::SimpleAnimation> anim;

    int stayBuildingID = 0;  // where it is, or where it arrived last
    // Its places, from 0; -1: none.
    int idxBathPool = 0;
    int serviceWaitIdx = 0;
    std::vector<int> holdBuildingList;  // services that promised it a place: it pays for all
    int serviceIdx = 0;
    TypeQueue typeQueue = TypeQueue::NA;  // the last answer to its request
    int checkOutIdx = 0;                  // its counter
    int checkOutWaitIdx = 0;
    int bathHouseWaitIdx = -1;
    std::string spEnterPathName;                     // a short way in; "": from the gate
    std::shared_ptr<std::vector<Vector3>> pathList;  // short walks
    bool isRevFinshedBathPoolInBathHouse = false;    // it lost its pool slot on the way there

    void Active() override;
    void Deactive() override;
    void Tick(int deltaTimeMS) override;
    // Most of the time a bather walks, waits or is served, and nothing happens to it.
    int RestMS() override;
    void OnDeathToPool() override;
    void OnRecovery() override;

    void Hide();
    void InitAnim() { anim->Init(mainGameObject); }
    void PlayActionAnim(const std::string& animName);
    // Stands, unless it goes on within a tenth of a second: who steps up does not turn to the
    // viewer in between.
    void StandStill() { standCD.Set(100); }
    void TickAnim();
    // Shows a glad or sad bubble at once.
    void PlayExpression(ResType resType);
    // Shows an effect that its figure has, and answers it.
    Ref<SceneObject> ShowEffect(const char* path);

    // Wears another figure in the same place: any, or an outfit of its own.
    void ChangeMainGameObject(int resType);
    void ChangeCloth(int Config::changeclothCell::*outfit);

    void StandAt(Vector3 place, Vector3 face);
    // Takes its place in the pool.
    void Bathe(int slot);

private:
    Alarm standCD;

    void OnModifyMoveSpeed(Tessel::MessageCenter::Message& message);
    void OnAddBuffSucceed(MessageCenter::BroadcastNum& message);
};

}
