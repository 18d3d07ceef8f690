#pragma once

#include "framework/follow_path.h"
#include "framework/fsm_machine.h"
#include "framework/messages.h"
#include "framework/simple_animation.h"
#include "game/zoo/zoo_messages.h"

namespace Game {

class FSMMachineShuttle;

enum ShuttleState : int {
    GotoDynamicPath = 0,   // from the exit gates
    GotoCalcPath = 1,      // to the stop, where its passengers get off
    GobackCalcPath = 2,    // back to the road to the gates
    GobackDynamicPath = 3  // and out of the scene
};

// Not in use: only the exit gates send for a shuttle.
//
// Takes visitors from the exit gates to the car park. The roads at the gates move when the zoo
// grows, and the shuttle with them.
class EntityShuttle : public Tessel::EntityFloat::EntityMovable {
public:
    static Tessel::ObjectPool<EntityShuttle>& pool();

    EntityShuttle();
    ~EntityShuttle() override;

    void SetVisistorList(const std::vector<ShuttleVisitor>& list) { shuttleVisitorList = list; }
    void SetOut();  // on a trip with its passengers; it has its figure and speed

    void OnDeathToPool() override;
    void OnRecovery() override;
    void Active() override;
    void Deactive() override;
    void Tick(int deltaTimeMS) override;
    void Reset() { pathList = nullptr; }
    void TickAnim();

    // Drives along some points from where it stands. They are its own.
    void Drive(std::vector<Vector3> points);

    std::shared_ptr<Tessel::BehaviourFloat::FollowPath> followPath;
    std::unique_ptr<FSMMachineShuttle> fsmMachine;
    std::unique_ptr<Tessel::SimpleAnimation> anim;
    std::vector<ShuttleVisitor> shuttleVisitorList;  // as they got on
    Tessel::BehaviourFloat::PathPosList pathList;
};

class FSMMachineShuttle : public Tessel::FSMMachine {
public:
    explicit FSMMachineShuttle(EntityShuttle* ownerEntity) : ownerEntity(ownerEntity) {}
    void Release() override;

    EntityShuttle* ownerEntity;
};

}
