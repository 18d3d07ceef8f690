#include "app/headless.h"

#include "app/options.h"
#include "framework/math_f.h"
#include "game/bath/model_commond.h"
#include "game/bath/model_display.h"
#include "game/core/bath_player_data.h"
#include "game/core/first_scene.h"
#include "game/core/game_messages.h"
#include "game/core/global_data_manager.h"
#include "platform/clock.h"
#include "platform/json.h"
#include "platform/log.h"
#include "platform/random.h"
#include "server/front.h"

#include <chrono>
#include <cmath>
#include <iostream>

using namespace Game;
using Game::GlobalData::GlobalDataManager;

namespace {

constexpr int TutorialDone = 10;  // stage of the tutorial
constexpr int TestAccount = 100000;

// 1 January 2026, 08:00
constexpr std::int64_t Morning = 639'028'512'000'000'000;

// The shortest frame that the game counts as so many milliseconds.
float FrameOf(int ms) {
    float seconds = float(ms) / 1000;
    while (Tessel::Math_F::FloatToInt1000(seconds) < ms) seconds = std::nextafter(seconds, 2.0f);
    return seconds;
}

// Logs in with a test account and waits until the bath centre runs.
bool Begin(float frame) {
    Scenes::Frame(frame);
    Scenes::Frame(frame);
    MessageCenter::SetDetailValueOfPlayerData::Send(MessageCenter::GameMessageDefine::Login_Test,
                                                    TestAccount, 0, 0);
    auto& hub = *GlobalDataManager::GetInstance();
    for (int frames = 0; frames < 10'000 && !hub.isLoadedModule; ++frames) Scenes::Frame(frame);
    return hub.isLoadedModule;
}

template <class Value>
void Say(const char* name, const Value& value) {
    std::cout << name << ": " << value << "\n";
}

}

int PlayHeadless(const Options& options) {
    Log::PrintFrom(Log::Kind::Exception);
    Clock::Step(Morning);
    Random::Seed(std::uint64_t(options.seed));
    Server::ServeInside(
        std::make_shared<Server::LocalServer>("", options.tutorial ? 1 : TutorialDone),
        "http://127.0.0.1:8086");
    CreateFirstScene({.isExcuteGuide = options.tutorial});

    const float frame = FrameOf(options.frame);
    if (!Begin(frame)) {
        std::cerr << "The bath centre did not open.\n";
        return 1;
    }
    using Watch = std::chrono::steady_clock;
    const auto start = Watch::now();
    const double end = Clock::GameSeconds() + options.headless;
    while (Clock::GameSeconds() < end) Scenes::Frame(frame);
    const double took = std::chrono::duration<double>(Watch::now() - start).count();

    auto& hub = *GlobalDataManager::GetInstance();
    Say("coins", hub.modelDisplay->GetCoin().GetStr());
    Say("income per minute", hub.modelCommond->inComePerMin.GetStr());
    Say("speed", std::int64_t(options.headless / took));
    Say("state", std::hash<std::string>()(ToJson(*hub.bathPlayerData)));
    return 0;
}
