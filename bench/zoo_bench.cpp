#include "bench/heap.h"
#include "game/core/entity_manager.h"
#include "game/core/game_modules.h"
#include "game/core/global_data_manager.h"
#include "game/start/first_scene.h"
#include "game/start/zoo_start.h"
#include "game/zoo/full_zoo.h"
#include "game/zoo/player_data.h"
#include "game/zoo/zoo_keeper.h"
#include "platform/random.h"
#include "platform/scene.h"

#include <benchmark/benchmark.h>

namespace {

constexpr float frame = 0.016f;  // seconds

void OpenFullZoo() {
    Random::Seed(1);
    Game::GlobalData::BuildFullZoo(Hub().playerData->playerZoo);
    GameMode::Choose(std::make_unique<ZooMode>());
    CreateFirstScene({.isExcuteGuide = false});
    while (!Hub().isLoadedModule) Scenes::Frame(frame);
    auto keeper = std::make_shared<Game::ZooKeeper>(1000);
    GameModuleManager::GetInstance()->AddMoudle(keeper);
    keeper->Run();
    for (float seconds = 0; seconds < 3600; seconds += frame) Scenes::Frame(frame);
}

}

// A frame of the zoo with all that can be built, after an hour.
static void FrameOfTheFullZoo(benchmark::State& state) {
    static const bool isOpen = (OpenFullZoo(), true);
    (void)isOpen;
    const std::uint64_t allocations = HeapAllocations();
    for (auto _ : state) Scenes::Frame(frame);
    const double frames = double(state.iterations());
    state.counters["entities"] = double(EntityManager::GetInstance()->GetEntityMovables().size());
    state.counters["allocations"] = double(HeapAllocations() - allocations) / frames;
    state.counters["times_life"] = benchmark::Counter(frames * frame, benchmark::Counter::kIsRate);
}
BENCHMARK(FrameOfTheFullZoo)->MinTime(5);
