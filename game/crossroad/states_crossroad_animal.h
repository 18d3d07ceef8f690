#pragma once

#include "game/crossroad/entity_crossroad_animal.h"

namespace CrossRoadGame {

// Stands in the line until the first finger.
class StateCrossRoadAnimalIdle : public Tessel::FSMState {
public:
    using FSMState::FSMState;
    void Tick(int) override {}
};

// Crosses one road after the other, and turns round between them.
class StateCrossRoadAnimalCrossRoad : public Tessel::FSMState {
public:
    using FSMState::FSMState;
    void Tick(int deltaTimeMS) override;

    // Ticks before this animal turns forward: the tail begins, the head comes last.
    int GetWaitRotateForward() const;

private:
    EntityCrossRoadAnimal& owner() const { return static_cast<FSMCrossRoadAnimal*>(fsmCtr)->owner; }
    void Tick_Move(int ms);
    void Tick_RotateBack(int ms);
    void Tick_RotateForward(int ms);
    void ArriveBehindRoad();
    void TurnLineForward();
    void Stand();
};

// Runs from the last road over the gather spot to its own place, and looks back from there. The
// last one there wins the stage.
class StateCrossRoadRunToEndPoint : public Tessel::FSMState {
public:
    using FSMState::FSMState;
    void Enter(int preStateName) override;
    void Tick(int) override {}
};

}
