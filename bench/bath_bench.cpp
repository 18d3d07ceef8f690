/*
 * Measures one 16 ms frame of bath centre 6 with everything built, and counts bathers and heap
 * allocations.
 */
#include "bench/heap.h"
#include "game/bath/bare_centre.h"
#include "game/bath/full_stage.h"
#include "game/core/entity_manager.h"
#include "platform/random.h"

#include <benchmark/benchmark.h>

// A frame of the largest centre with all that can be built, once it has filled up.
static void FrameOfTheFullestCentre(benchmark::State& state) {
    constexpr int frameMS = 16;
    Random::Seed(1);
    // Static, because the library may call this function several times: the hour of game time that
    // fills the centre, 225,000 frames, is played only once.
    static Game::BareCentre centre(6, Game::GlobalData::BuildFullStage);
    static bool isFull = false;
    for (int ms = 0; !isFull && ms < 60 * 60 * 1000; ms += frameMS) centre.Frame(frameMS);
    isFull = true;

    std::uint64_t allocations = HeapAllocations();
    for (auto _ : state) centre.Frame(frameMS);
    double frames = double(state.iterations());
    state.counters["bathers"] = double(EntityManager::GetInstance()->GetEntityMovables().size());
    state.counters["allocations"] = double(HeapAllocations() - allocations) / frames;
    // As a rate this is divided by the time taken, so it tells how many game seconds pass in a
    // second.
    state.counters["times_life"] =
        benchmark::Counter(frames * frameMS / 1000, benchmark::Counter::kIsRate);
}
BENCHMARK(FrameOfTheFullestCentre)->MinTime(5);
