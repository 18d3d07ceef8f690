/*
 * Plays the whole game, with its server in the same process, and reports frame times, processor
 * share and memory. Each benchmark builds a PlayedCentre, whose constructor starts the server,
 * connects to it, registers the pages and creates the first scene, in that order, then plays on
 * until the main page stands alone. Frame() notes how long each frame took, Play() repeats it for
 * a stretch of real time, and Tell() turns the notes into counters. PlayFast() leaves no notes, so
 * the memory benchmark reads the heap instead.
 */
#include "game/bath/full_stage.h"
#include "game/core/bath_player_data.h"
#include "game/core/game_messages.h"
#include "game/core/global_data_manager.h"
#include "game/start/first_scene.h"
#include "net/service_accounts.h"
#include "platform/draw/window.h"
#include "platform/random.h"
#include "server/front.h"
#include "ui/bath/pages.h"
#include "ui/framework/page_mgr.h"

#include <algorithm>
#include <benchmark/benchmark.h>
#include <chrono>
#include <cstdlib>
#include <ctime>
#include <malloc.h>

// The game in a window of the usual size that nobody sees, played in real time: what its players
// feel, and what their battery pays for.

namespace {

constexpr int SceneOfFull = 6;

class PlayedCentre {
public:
    // A new one, or the largest with all that can be built.
    explicit PlayedCentre(bool isFull) {
        Random::Seed(1);
        // Handed to the server, to fill an account's save; for a new centre it leaves the save as
        // it is.
        auto furnish = [isFull](Server::Account& account) {
            if (!isFull) return;
            Game::GlobalData::BathPlayerData& save = *account.player;
            save.AddBathStageData(SceneOfFull);
            // Takes the scene the save is still in, so it has to run before sceneID is
            // overwritten.
            save.SetStageFromSceneID(SceneOfFull, save.sceneID);
            save.sceneID = SceneOfFull;
            BuildFullStage(save);
        };
        constexpr int tutorialDone = 10;
        const std::string address = "http://127.0.0.1:8086";
        Server::ServeInside(std::make_shared<Server::LocalServer>("", tutorialDone, furnish),
                            address);
        ServiceAccounts::ConnectTo(address);
        SDL_SetWindowSize(SDL_GetWindowFromID(1), 720, 1280);
        RegisterPages();
        CreateFirstScene({.isExcuteGuide = false});
        Play(0.1);
        Game::MessageCenter::SetDetailValueOfPlayerData::Send(
            Game::MessageCenter::GameMessageDefine::Login_Test, 100000, 0, 0);
        while (!Hub().isLoadedModule) Frame();
        // 4000 steps of 16 ms are 64 seconds of game time, run without drawing and as fast as they
        // go.
        for (int i = 0; i < 4000; ++i) Scenes::Frame(0.016f);
        Play(5);
        // Asked again after a second of play, because one round of closing need not leave the main
        // page alone.
        while (!PageMgr::OnlyHaveOneActivePage("UIMain_Bath")) {
            PageMgr::CloseElsePage("UIMain_Bath");
            Play(1);
        }
        // Drops the frames of loading and settling, which would otherwise decide the worst time.
        frames.clear();
    }

    void Frame() {
        window.Open();
        // Read after window.Open(), so the time spent in that call is not charged to the frame.
        const auto start = std::chrono::steady_clock::now();
        Scenes::Frame(window.FrameSeconds());
        window.Show();
        frames.push_back(
            std::chrono::duration<double, std::milli>(std::chrono::steady_clock::now() - start)
                .count());
    }

    void Play(double seconds) {
        // The end is only looked at between frames, so the last one may run past it.
        const Uint64 end = SDL_GetTicks64() + Uint64(seconds * 1000);
        while (SDL_GetTicks64() < end) Frame();
    }

    // Without waiting for anything, in long frames.
    void PlayFast(int seconds) {
        constexpr int FramesASecond = 20;
        // Steps of 50 ms: 1800 seconds take 36,000 frames.
        for (int i = 0; i < seconds * FramesASecond; ++i) {
            Scenes::Frame(1.0f / FramesASecond);
            window.Show();
        }
    }

    void Tell(benchmark::State& state) const {
        // Needs at least one noted frame, as the largest element of an empty list cannot be read.
        state.counters["worst_ms"] = *std::max_element(frames.begin(), frames.end());
        // Late is a frame that takes longer than a 60 Hz screen shows one picture, 1000 / 60 or
        // about 16.7 ms.
        state.counters["late"] = double(
            std::count_if(frames.begin(), frames.end(), [](double ms) { return ms > 16.7; }));
    }

private:
    // Has to stay above the window: members are initialised in the order of their declaration, and
    // SDL reads this variable when its video starts.
    const bool isUnseen = setenv("SDL_VIDEODRIVER", "dummy", 1) == 0;
    Window window{"Bath Centre"};
    std::vector<double> frames;  // what each took, in ms, without the wait for the next one
};

// Queues a touch for the next frame that reads events. SDL gives finger positions as shares of the
// window from 0 to 1, so both fingers lie on one level line at 0.4 of its height.
void Finger(Uint32 type, int number, float x) {
    SDL_Event event{};
    event.tfinger.type = type;
    event.tfinger.fingerId = number;
    event.tfinger.x = x;
    event.tfinger.y = 0.4f;
    SDL_PushEvent(&event);
}

}

static void Watching(benchmark::State& state, bool isFull) {
    PlayedCentre centre(isFull);
    constexpr double seconds = 10;
    for (auto _ : state) {
        // Processor time of the whole process, the server and all threads included: 5 seconds of
        // it in 10 seconds of play give 50, and several busy threads can exceed 100.
        const std::clock_t start = std::clock();
        centre.Play(seconds);
        state.counters["core%"] =
            double(std::clock() - start) / double(CLOCKS_PER_SEC) / seconds * 100;
    }
    centre.Tell(state);
}
// One round is enough, as it already lasts ten seconds of real time.
BENCHMARK_CAPTURE(Watching, new, false)->Iterations(1)->Unit(benchmark::kSecond);
BENCHMARK_CAPTURE(Watching, full, true)->Iterations(1)->Unit(benchmark::kSecond);

// Out and in again with two fingers, and then a notch of the wheel.
static void Zooming(benchmark::State& state, bool isFull) {
    PlayedCentre centre(isFull);
    for (auto _ : state) {
        for (int i = 0; i <= 240; ++i) {
            // Half the distance between the fingers. It shrinks from 0.2 at step 0 to 0.08 at step
            // 120 and is back at 0.2 at step 240, so the fingers go from 0.3 and 0.7 to 0.42 and
            // 0.58 and return.
            float apart = 0.2f - 0.12f * float(std::min(i, 240 - i)) / 120;
            // Both fingers go down in the first step and up in the last, so no touch is left over
            // for the wheel or another round.
            Uint32 type = i == 0 ? SDL_FINGERDOWN : i == 240 ? SDL_FINGERUP : SDL_FINGERMOTION;
            Finger(type, 1, 0.5f - apart);
            Finger(type, 2, 0.5f + apart);
            centre.Frame();
        }
        SDL_Event event{};
        event.type = SDL_MOUSEWHEEL;
        event.wheel.preciseY = -1;
        SDL_PushEvent(&event);
        centre.Play(1);
    }
    centre.Tell(state);
}
BENCHMARK_CAPTURE(Zooming, new, false)->Iterations(1)->Unit(benchmark::kSecond);
BENCHMARK_CAPTURE(Zooming, full, true)->Iterations(1)->Unit(benchmark::kSecond);

static void OpeningPages(benchmark::State& state, bool isFull) {
    PlayedCentre centre(isFull);
    for (auto _ : state)
        for (const char* page :
             {"UIBuild_Bath", "UIOverview_Bath", "UIPermanentBuff_Bath", "UItask_Bath",
              "UIBank_Bath", "UIChest_Bath", "UILuckyWheelPanel_Bath", "UIRank_Bath",
              "UIspeed_Bath", "UILevelProcess_Bath"}) {
            PageMgr::ShowPage(page);
            // Each page gets 0.7 seconds open and 0.3 after closing, so the ten take ten seconds
            // and both the opening and the closing fall into the noted frames.
            centre.Play(0.7);
            PageMgr::ClosePage(page);
            centre.Play(0.3);
        }
    centre.Tell(state);
}
BENCHMARK_CAPTURE(OpeningPages, new, false)->Iterations(1)->Unit(benchmark::kSecond);
BENCHMARK_CAPTURE(OpeningPages, full, true)->Iterations(1)->Unit(benchmark::kSecond);

// What the game holds after half an hour, and how much more after two.
static void MemoryOfHours(benchmark::State& state) {
    PlayedCentre centre(false);
    // Megabytes in blocks that malloc has handed out and not got back, rather than what the
    // process has taken from the system.
    auto held = [] { return double(mallinfo2().uordblks) / 1e6; };
    for (auto _ : state) {
        centre.PlayFast(1800);
        state.counters["MB"] = held();
        // 1800 and 5400 seconds add up to two hours; the second counter holds only what the last
        // 90 minutes added.
        centre.PlayFast(5400);
        state.counters["grown_MB"] = held() - state.counters["MB"];
    }
}
BENCHMARK(MemoryOfHours)->Iterations(1)->Unit(benchmark::kSecond);
