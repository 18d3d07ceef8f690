#pragma once

#include "framework/singleton.h"
#include "game/core/game_modules.h"
#include "game/crossroad/fsm_crossroad_game.h"

namespace Tessel::MessageCenter {
class Message;
}

namespace CrossRoadGame {

// Starts and ends the stages of the crossroad game: hold a finger, and a line of animals walks over
// the roads; lift it, and those that still wait stay behind. A car that touches one ends the stage,
// the last one over wins it.
//
// The game has modules of its own. They tick in steps of the same length, since animals speed up
// and wait by ticks: a slow screen makes nobody faster. The component outlives the scene of each
// stage.
class CrossRoadStageManager : public Tessel::Common::SingletonMono<CrossRoadStageManager>,
                              public Tessel::MessageReceiver {
public:
    // What the game plays with may be set anew where the component is made, in
    // game/start/crossroad_start.cpp.
    float animalAnimSpeed = 1;
    float animalMoveSpeed = 5;              // units a second
    float animalAcceleration = 0.5f;        // units a second, gained each tick on a road
    float rotateSpeed = 10;                 // degrees a second
    double waitRotateRatio = 0.01;          // of the wave in which the line turns round
    float buttonClickLongPressTime = 0.3f;  // seconds
    bool isCollision = true;
    float carStartOffsetX = 30;  // from the middle of the road

    static constexpr int tickMS = 16;

    void OnCreate() override;
    void OnUpdate(float seconds) override;

    void Load(int stageID);  // 0 plays stage 1, and beyond the last one waits the last one
    void SetFSM(const std::string& loadingPageName);
    void UnLoad();
    void Release();
    void Load_Restart() {}

    bool isLoaded() const { return !gameModules.gameModules.empty(); }
    bool isRunning() { return gameModules.tickObj.IsRunning(); }

private:
    using Message = Tessel::MessageCenter::Message;
    void LoadModule();
    void OnLoadCrossRoadLevelFinished(Message&) { gameModules.Run(); }
    void OnGetCrossRoadGameFailure(Message&);
    void OnProgress(Message&) { isUnsaved = isUnsaved || isLoaded(); }

    FSMCrossRoadGame fsmLoad;
    GameModules gameModules;
    int moduleOrderID = 0;
    int unplayedMS = 0;  // too short for a tick
    bool isUnsaved = false;
};

}
