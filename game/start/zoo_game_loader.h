#pragma once

#include "framework/singleton.h"
#include "game/start/fsm_game_load.h"

#include <functional>

// Brings scenes of the bath centre up, and takes every scene down again. The loading page drives
// it: while that page is shown, its load machine advances.
class ZooGameLoader : public Tessel::Common::Singleton<ZooGameLoader> {
public:
    void Init() override {}
    void Tick(int deltaTimeMs) { fsmLoad.Tick(deltaTimeMs); }

    // Starts the load that the program's settings ask for. A scene for editing calls back when it
    // is there.
    void Load(std::function<void()> editorCallback);
    void OpenLoadingPage(int sceneID);
    void LoadScene() { fsmLoad.GotoState(FSMGameLoad::LoadOrgScene); }  // without another login
    // Asks the game that runs to end its scene and load another one. The check skips a change to
    // the scene that runs.
    void ChangeScene(int sceneID, bool isCheckCurrSceneID);
    void BackFromCrossRoad();
    void UnLoad();  // ends the running scene with all that belongs to it

private:
    FSMGameLoad fsmLoad;
};
