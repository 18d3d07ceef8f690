#pragma once

#include "game/core/game_const.h"
#include "platform/app.h"
#include "platform/log.h"
#include "platform/scene.h"

namespace Game {
enum class RunTimeLoaderType : int {
    Game = 1,    // the whole game
    Editor = 2,  // one scene with its templates, for those who build scenes
};
}

// How the program is set up; app/ fills it in from the command line.
struct LoadingSettings {
    bool isAliyun = true;        // after a login, have a device checked that nobody knows yet
    bool isSelectLogin = false;  // choose between test accounts and WeChat
    bool isUsedData = true;      // go on with the local save of the bath centre
    bool isExcuteGuide = true;   // run the tutorial
    bool isShowException = false;
    bool isExceptionQuit = false;  // after an exception was shown
    SystemLanguage language = SystemLanguage::Chinese;
    bool isUsedlanguage = false;  // texts in that language instead of the system's
    Game::RunTimeLoaderType runTimeLoaderType = Game::RunTimeLoaderType::Game;
    int editor_SceneID = Game::GameConst::First_SceneID;
    bool debugCamera = false;  // of the zoo
};

// The root of the program. It begins the game that was chosen and tells it when the player goes
// away and comes back. What the first scene holds stands below it and so outlives scene changes.
class LoadingMgr : public Component, public LoadingSettings {
public:
    explicit LoadingMgr(const LoadingSettings& settings = {}) : LoadingSettings(settings) {}

    static LoadingMgr* Inst() { return _inst.Get(); }
    SceneObject& RootObject() const { return Owner(); }
    void StartGame();  // once

    void OnCreate() override;
    void OnStart() override { StartGame(); }
    void OnPause(bool paused) override;
    void OnFocus(bool focused) override;
    void OnQuit() override;

    bool isRunning = false;  // the game manager has started: the save is there to be written

private:
    void OnLogCallback(const std::string& condition, const std::string& stackTrace, Log::Kind kind);

    static inline Ref<LoadingMgr> _inst;
    bool isStartGame = false;
    bool isShowingException = false;
};
