/*
 * Starts the game once, passes pause, loss of focus and quitting on to the running GameMode, and
 * shows logged exceptions on a page. Pause and focus count only while isRunning is set, which
 * GameManager::OnStart does; quitting is passed on regardless.
 */
#include "game/core/loading_mgr.h"

#include "game/core/bath_player_data.h"
#include "game/start/game_mode.h"
#include "platform/clock.h"
#include "platform/settings.h"
#include "ui/framework/page_mgr.h"

using Game::GlobalData::BathPlayerData;

void LoadingMgr::OnCreate() {
    _inst = this;
    Log::SetHook([this](const std::string& text, const std::string& trace, Log::Kind kind) {
        OnLogCallback(text, trace, kind);
    });
    if (!isUsedData) Settings::Delete(BathPlayerData::prefsName);
    Owner().KeepAcrossScenes();
}

void LoadingMgr::StartGame() {
    if (isStartGame) return;
    isStartGame = true;
    GameMode::Running().Start();
}

void LoadingMgr::OnPause(bool paused) {
    if (!isRunning) return;
    if (paused)
        GameMode::Running().Leave();
    else
        GameMode::Running().Resume();
}

void LoadingMgr::OnFocus(bool focused) {
    // One departure can bring both a loss of focus and a pause, so Leave() must bear two calls in
    // a row. Getting the focus back calls nothing.
    if (!focused && isRunning) GameMode::Running().Leave();
}

void LoadingMgr::OnQuit() {
    Log::Info(Clock::Text(Clock::LocalTicks()) + " 退出 ");
    GameMode::Running().Quit();
}

void LoadingMgr::OnLogCallback(const std::string& condition, const std::string& stackTrace,
                               Log::Kind kind) {
    // An exception that showing the page raises is only logged.
    if (kind != Log::Kind::Exception || !isShowException || isShowingException) return;
    // Showing the page may log an exception, which leads back into this method; the flag ends that
    // inner call.
    isShowingException = true;
    Guarded("exception page",
            [&] { PageMgr::ShowPage("UIShowException", condition + "\n\n" + stackTrace); });
    isShowingException = false;
    if (isExceptionQuit) App::Quit();
}
