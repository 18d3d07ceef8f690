/*
 * Runs the full zoo frame by frame without drawing, and reports its speed against real time and
 * its heap allocations per quiet frame. The zoo is opened once and lives on in the global Hub(),
 * so each further run of the benchmark continues from where the last one stopped.
 */
#include "bench/heap.h"
#include "game/core/entity_manager.h"
#include "game/core/global_data_manager.h"
#include "game/start/first_scene.h"
#include "game/start/zoo_start.h"
#include "game/zoo/full_zoo.h"
#include "game/zoo/player_data.h"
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
    // About 225,000 frames, 3600 / 0.016.
    for (float seconds = 0; seconds < 3600; seconds += frame) Scenes::Frame(frame);
}

}

static BigInt Money() {
    Game::GlobalData::PlayerZoo& zoo = Hub().playerData->playerZoo;
    return zoo.playerCoin.GetCoinByScene(0)->coinBigInt +
           zoo.playerHeart.GetCoinByScene(0)->coinBigInt;
}

// A frame of the zoo with all that can be built, after an hour. Allocations are those of frames in
// which no money moves.
static void FrameOfTheFullZoo(benchmark::State& state) {
    // The library may call this function several times to find its number of rounds; the static
    // keeps the hour from being played again.
    static const bool isOpen = (OpenFullZoo(), true);
    (void)isOpen;
    std::uint64_t allocations = 0, quietFrames = 0, made = 0;
    BigInt money = Money();
    bool wasQuiet = false;
    for (auto _ : state) {
        const std::uint64_t before = HeapAllocations();
        Scenes::Frame(frame);
        const bool isQuiet = money == Money();
        // Here made still holds the count of the frame before, so a frame's allocations are added
        // only once the frame after it has proved quiet too.
        if (isQuiet && wasQuiet) {  // what is paid in a frame arrives in the next one
            allocations += made;
            ++quietFrames;
        }
        wasQuiet = isQuiet;
        made = HeapAllocations() - before;
        money = Money();
    }
    const double frames = double(state.iterations());
    state.counters["entities"] = double(EntityManager::GetInstance()->GetEntityMovables().size());
    state.counters["allocations"] = double(allocations) / double(quietFrames);
    // A rate is divided by the elapsed time: 1000 frames are 16 seconds of zoo, and if they took 2
    // seconds the counter shows 8.
    state.counters["times_life"] = benchmark::Counter(frames * frame, benchmark::Counter::kIsRate);
}
BENCHMARK(FrameOfTheFullZoo)->MinTime(5);
