#pragma once

#include "framework/entity.h"
#include "framework/follow_path.h"
#include "framework/simple_animation.h"
#include "game/core/game_types.h"

#include <functional>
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
// pool and services to the counter that it pays at, and out. What must outlast a state stands here.
//
// Bathers are recycled: one that has left waits in the pool with all it has for the next visit.
class EntityBather : public Tessel::EntityFloat::EntityMovable {
public:
    static Tessel::ObjectPool<EntityBather>& pool();

    EntityBather();
    ~EntityBather() override;

    std::shared_ptr<Tessel::BehaviourFloat::FollowPath> followPath;
    std::unique_ptr<FSMBather> fsmMachine;
    std::unique_ptr<Tessel::SimpleAnimation> anim;

    int stayBuildingID = 0;             // where it is, or where it arrived last
    int idxBathPool = 0;                // its pool slot
    int serviceWaitIdx = 0;             // its place in a queue or seat; -1: none
    std::vector<int> holdBuildingList;  // services taken in this visit
    int serviceIdx = 0;
    TypeQueue typeQueue = TypeQueue::NA;  // the last answer to its request
    int checkOutIdx = 0;                  // its counter
    int checkOutWaitIdx = 0;
    int bathHouseWaitIdx = -1;
    std::string spEnterPathName;                   // a short way in; "": from the gate
    Tessel::BehaviourFloat::PathPosList pathList;  // short walks
    bool isRevFinshedBathPoolInBathHouse = false;  // it lost its slot before it reached the pool

    void Active() override;
    void Deactive() override;
    void Tick(int deltaTimeMS) override;
    void OnDeathToPool() override;
    void OnRecovery() override;

    void Hide() { position(Tessel::Const::Invisible_Postion); }

    void InitAnim();
    void PlayActionAnim(const std::string& animName) { anim->Play(animName); }
    void TickAnim();

    // Wears another figure in the same place.
    void ChangeMainGameObject(int resType);
    // Changes into an outfit of its own.
    void ChangeCloth(int Config::changeclothCell::*outfit);

    // Shows a bubble at once. The callbacks may be none.
    void PlayExpression(ResType resType, Ref<Transform> followTrans, float orgScale, float maxScale,
                        float animDuration, float expDuration, Vector3 offset,
                        std::function<void()> startCB, std::function<void()> endCB);

private:
    void OnModifyMoveSpeed(Tessel::MessageCenter::Message& message);
};

}
