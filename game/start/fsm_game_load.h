#pragma once

#include "framework/fsm_machine.h"
#include "framework/int_cd.h"

// Leads from a fresh start, or from a scene change, to a running bath centre: login, the scene,
// what hangs over its buildings, the modules. Only the loading page ticks it, so it stands still
// while that page is hidden.
class FSMGameLoad : public Tessel::FSMMachine {
public:
    enum State : int { Server = 0, LoadOrgScene = 1, LoadPartScene = 2, LoadAnimalInLittleZoo = 3 };

    FSMGameLoad();
    int sceneID;  // the scene being loaded
};

// Loads the scene and its camera.
class StateLoadOrgSceneForGame : public Tessel::FSMState {
public:
    using FSMState::FSMState;
    void Enter(int preStateName) override;
    void Tick(int) override {}

private:
    void ProcessCallback(float process);
    void FinishedCallback();
};

// Hangs the places for progress rings and earnings over the buildings.
class StateLoadPartSceneForGame : public Tessel::FSMState {
public:
    using FSMState::FSMState;
    void Enter(int preStateName) override;
    void Tick(int) override {}

private:
    void LoadBath();
};

// Announces the scene, upon which the modules are built, and soon after that shows the main screen
// instead of the loading page.
class StateLoadAnimalInLittleZooForGame : public Tessel::FSMState {
public:
    using FSMState::FSMState;
    void Enter(int preStateName) override;
    void Tick(int ms) override;

private:
    bool isClosed = false;
    Tessel::IntCD waitCD{0};
};
