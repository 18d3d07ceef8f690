#pragma once

#include "framework/entity.h"
#include "framework/fsm_machine.h"
#include "framework/simple_animation.h"

#include <set>

namespace Config {
struct crossroadstageCell;
}
namespace Tessel::MessageCenter {
class Message;
}

namespace CrossRoadGame {

class AnimalCollisionEnterHelp;

// An animal of the line. While a finger is held it walks to its place behind the next road; once it
// has stepped past the head of the line nothing stops it. Those who are over look back until the
// last one has come, then the line turns forward, from its tail to its head, and the next road is
// due.
//
// Speeds are in units a millisecond, gained speed in units a millisecond and tick.
class EntityCrossRoadAnimal : public Tessel::EntityFloat::EntityMovable {
public:
    static constexpr float width = 0.8f;  // of what cars hit

    static Tessel::ObjectPool<EntityCrossRoadAnimal>& pool();

    // Speeds a second.
    void Init(float animalAnimationSpeed, float animalMoveSpeed, int idxInTeam,
              float animalAcceleration, float rotateSpeed);
    void Active() override;
    void Deactive() override;
    void Tick(int deltaTimeMS) override;
    void OnDeathToPool() override;
    void OnRecovery() override;

    void PlayIdle();
    void PlayWalk();
    void PlayPose() { simpleAnimation.Play("pose"); }

    void GotoState(int stateName) { fsm->GotoState(stateName); }
    int GetCurrentStateName() const { return fsm->GetCurrentStateName(); }
    int GetPreStateName() const { return fsm->GetPreStateName(); }

    // Places of the line. Its head, at place 0, waits a little before the road.
    static Vector3 PlaceBefore(int road, int place);
    static Vector3 firstPos();
    static Vector3 nextFirstPos();  // before the next road
    static Vector3 preFirstPos();   // before the last one
    Vector3 nextRoadPos() const;    // this animal's place there
    static Vector3 lastRoadPos();   // behind the last road, for everybody
    static int maxIdxInTeam();
    static const Config::crossroadstageCell& cellStage();

    // How high its step lifts who runs now.
    static float StepHeight(int idxInTeam);

    bool IsPassed(Vector3 pos) { return pos.z - position().z <= 0.001f; }

    std::unique_ptr<Tessel::FSMMachine> fsm;
    float moveSpeedBak = Tessel::Const::Invalid_Float;  // at which it starts to walk
    float animalAccelerationMS = 0.5f;
    float rotateSpeedMS = 10;
    Tessel::SimpleAnimation simpleAnimation;
    float animalAnimationSpeed = 1;
    int idxInTeam = 0;  // 0: the head
    bool isMoving = false;
    Vector3 targetPos;
    bool isPassedRoad = false;          // it goes on, whatever the finger does
    bool isArrivedNextRoadPos = false;  // it is over
    bool arrivedLastPos = false;        // it is over the last road
    bool isRotateback = false;
    bool isRotateForward = false;
    float rotateAngle = 0;   // degrees away from forward
    int waitFrameCount = 0;  // ticks before it turns forward
    Tessel::SimpleParticle runEffSp;
    Ref<AnimalCollisionEnterHelp> collision;

private:
    using Message = Tessel::MessageCenter::Message;
    void OnCrossRoadAnimalTeamMove(Message&);
    void OnCrossRoadAnimalTeamStopMove(Message&);
};

// The line.
class CrossRoadAnimalTeamModel {
public:
    void Release();
    // The road is behind everybody: the next one is due.
    void Advance();

    std::vector<EntityCrossRoadAnimal*> entityCrossRoadAnimalList;
    std::set<int> passedCurrRoadSet;  // who has stepped past the head of the line
    int currentRoad = 0;              // the number of roads once the last one is behind them
    int maxWaitRotateForward = 0;     // ms that the head needs to turn forward
    int numArrivedEndPoint = 0;       // who stands at the end
};

class FSMCrossRoadAnimal : public Tessel::FSMMachine {
public:
    enum State { Idle = 0, CrossRoad = 1, RotateBack = 2, RotateForward = 3, RunToEndPoint = 4 };

    explicit FSMCrossRoadAnimal(EntityCrossRoadAnimal& owner);
    EntityCrossRoadAnimal& owner;
};

}
