/*
 * Measures the drawing of the zoo at rest, with a building shown, and while a page opens. All
 * benchmarks share one DrawnZoo, built at its first use, so the state of its painter and the open
 * pages carry over from one to the next; each therefore closes the page it opened. Scene steps are
 * kept out of the time in Measure(), while opening a page is part of what is timed.
 */
#include "game/core/global_data_manager.h"
#include "game/start/first_scene.h"
#include "game/start/zoo_start.h"
#include "game/zoo/full_zoo.h"
#include "game/zoo/player_data.h"
#include "game/zoo/zoo_game_scene_data.h"
#include "platform/draw/painter.h"
#include "platform/random.h"
#include "ui/bath/pages.h"
#include "ui/framework/page_mgr.h"
#include "ui/zoo/pages.h"

#include <benchmark/benchmark.h>

// The fullest zoo with its main page, drawn by the processor alone as in the window.
namespace {

class DrawnZoo {
public:
    static DrawnZoo& Get() {
        // Never deleted, so no destructor of the painter runs while the program shuts down.
        static DrawnZoo& zoo = *new DrawnZoo;
        return zoo;
    }

    void Frame() { painter.Draw(); }

    void Measure(benchmark::State& state) {
        // Draws away whatever is new on the screen, such as a page just opened, before anything is
        // timed.
        for (int i = 0; i < 60; ++i) Frame();
        for (auto _ : state) {
            state.PauseTiming();
            Scenes::Frame(0.016f);
            state.ResumeTiming();
            Frame();
        }
    }

private:
    DrawnZoo() {
        Random::Seed(1);
        // Both sets of pages are registered before the first scene is created and can ask for one.
        RegisterPages();
        RegisterZooPages();
        Game::GlobalData::BuildFullZoo(Hub().playerData->playerZoo);
        GameMode::Choose(std::make_unique<ZooMode>());
        CreateFirstScene({.isExcuteGuide = false});
        // 160 seconds of zoo, 10,000 steps of 16 ms, so that it is busy when first drawn.
        for (int i = 0; i < 10'000; ++i) Scenes::Frame(0.016f);
    }

    Painter painter{true};
};

}

static void DrawingTheZoo(benchmark::State& state) { DrawnZoo::Get().Measure(state); }
BENCHMARK(DrawingTheZoo)->Unit(benchmark::kMillisecond);

static void DrawingALittleZooFromAllSides(benchmark::State& state) {
    DrawnZoo& zoo = DrawnZoo::Get();
    Hub().playerData->playerZoo.BuildShowTransform =
        Hub().zooGameSceneData->GetLittleZooTransform(1001);
    // Opened before Measure(), whose 60 untimed frames then take in the cost of its first
    // pictures.
    PageMgr::ShowPage("UIBuildShowPage", 1001);
    zoo.Measure(state);
    PageMgr::ClosePage("UIBuildShowPage");
}
BENCHMARK(DrawingALittleZooFromAllSides)->Unit(benchmark::kMillisecond)->Iterations(60);

// For the first time, until it can be seen.
static void OpeningAPageOfTheZoo(benchmark::State& state, const char* page) {
    DrawnZoo& zoo = DrawnZoo::Get();
    // Leaves nothing from earlier benchmarks to be drawn, so the timed frame pays for the new page
    // alone.
    for (int i = 0; i < 60; ++i) zoo.Frame();
    for (auto _ : state) {
        PageMgr::ShowPage(page, 1001);
        zoo.Frame();
    }
    PageMgr::ClosePage(page);
}
// A single round, since in a second one the page would no longer be opened for the first time.
BENCHMARK_CAPTURE(OpeningAPageOfTheZoo, build, "UINewIdleBuildPage")
    ->Unit(benchmark::kMillisecond)
    ->Iterations(1);
BENCHMARK_CAPTURE(OpeningAPageOfTheZoo, animals, "UINewIdleAnimalBuyPage")
    ->Unit(benchmark::kMillisecond)
    ->Iterations(1);
BENCHMARK_CAPTURE(OpeningAPageOfTheZoo, study, "UINewIdleStudyPage")
    ->Unit(benchmark::kMillisecond)
    ->Iterations(1);
BENCHMARK_CAPTURE(OpeningAPageOfTheZoo, map, "UIMapPage")
    ->Unit(benchmark::kMillisecond)
    ->Iterations(1);
