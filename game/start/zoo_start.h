#pragma once

#include "framework/message_receiver.h"
#include "game/start/game_mode.h"
#include "game/zoo/zoo_camera.h"

#include <cstdint>

namespace Tessel::MessageCenter {
class Message;
}

// The zoo. It needs no login: its progress is a text in the settings store. The scene is built as
// the progress says; then come the modules, and last the main page.
class ZooMode : public GameMode, public Tessel::MessageReceiver {
public:
    void Start() override;
    std::unique_ptr<Tessel::TickBase> SceneTaps() override;
    void LoadModules() override;
    void ChangeScene(int sceneID, bool isCheckCurrSceneID) override;
    void Return() override;
    void Leave() override;
    void Resume() override;
    void WakeUp(std::int64_t asleepSince);  // local ticks

protected:
    static void PlayMusic();

private:
    void BuildScene();
    void OnLoadMoudleFinish(Tessel::MessageCenter::Message& message);

    bool isRunning = false;                         // the modules are there
    std::optional<Game::ZooCamera::View> leftView;  // to come back to from the crossroad game
};
