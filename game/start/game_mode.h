#pragma once

#include "framework/tick_base.h"

#include <memory>

// A game of this program: the bath centre, or the zoo with its crossroad game. They share the
// frame, the loader and the container of the modules, and both count their scenes from 0. So
// whoever begins, changes or ends a scene goes by the game that runs.
class GameMode {
public:
    virtual ~GameMode() = default;

    // The one that runs; the bath centre unless another one was chosen before the first scene.
    static GameMode& Running();
    static void Choose(std::unique_ptr<GameMode> mode);

    virtual void Start() = 0;                                   // leads to the first scene
    virtual std::unique_ptr<Tessel::TickBase> SceneTaps() = 0;  // reads them
    virtual void LoadModules() = 0;                             // when a scene is there
    // With the check, a change to the scene that runs is skipped.
    virtual void ChangeScene(int sceneID, bool isCheckCurrSceneID) = 0;
    virtual void Return() = 0;  // from the crossroad game to the scene before

    // The player goes away, and comes back. No frame may follow, and after Quit none does.
    virtual void Leave() = 0;
    virtual void Resume() {}
    virtual void Quit() { Leave(); }
};
