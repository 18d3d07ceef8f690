/*
 * Declares how the bath centre fills in the steps of a GameMode, from its start to leaving and
 * quitting.
 */
#pragma once

#include "game/start/game_mode.h"

// The bath centre: login, scene, main screen.
class BathMode : public GameMode {
public:
    void Start() override;
    std::unique_ptr<Tessel::TickBase> SceneTaps() override;
    void LoadModules() override;
    void ChangeScene(int sceneID, bool isCheckCurrSceneID) override;
    void Return() override;
    void Leave() override;
    void Quit() override;
};
