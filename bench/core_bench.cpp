/*
 * Measures writing and reading a very large save, a frame with nothing to do, and the start of the
 * whole program. LargestSave feeds the first two, so they handle the same data. IdleFrame also
 * fails if a frame allocates memory.
 */
#include "bench/heap.h"
#include "game/core/bath_player_data.h"
#include "game/core/game_manager.h"
#include "game/core/game_modules.h"
#include "platform/json.h"
#include "tables/bath/bath_buildup.h"
#include "ui/framework/ui_page.h"

#include <benchmark/benchmark.h>
#include <cstdlib>
#include <filesystem>

using namespace Game::GlobalData;

// The save of the largest centre: everything built, with long amounts.
static BathPlayerData LargestSave() {
    BathPlayerData save;
    save.SetDefault();
    save.permanentBuff.Init();
    for (int scene = 0; scene < 7; ++scene) {
        save.AddBathStageData(scene);
        BathStageData& stage = *save.GetBathStageData(scene);
        for (const auto& [key, row] : Config::bath_buildupConfig::getInstace().AllData)
            stage.AddService(std::stoi(key));
        for (int counter = 0; counter < 8; ++counter) stage.AddCheckOut(counter);
        // 300 digits, far beyond any built-in integer, so that long amounts are part of the
        // measure.
        stage.coin.SetCoin(BigInt(std::string(300, '9')));
    }
    save.redPackList.resize(50);
    return save;
}

static void WriteSave(benchmark::State& state) {
    const BathPlayerData save = LargestSave();
    for (auto _ : state) benchmark::DoNotOptimize(ToJson(save));
}
BENCHMARK(WriteSave)->Unit(benchmark::kMicrosecond);

static void ReadSave(benchmark::State& state) {
    const std::string text = ToJson(LargestSave());
    for (auto _ : state) {
        // A new save for each round, so its construction is timed too, as is turning the coin
        // texts into numbers.
        BathPlayerData save;
        FromJson(text, save);
        save.AllCoinStrToBigint();
        benchmark::DoNotOptimize(save);
    }
}
BENCHMARK(ReadSave)->Unit(benchmark::kMicrosecond);

// A frame with eleven modules and ten hidden pages that have nothing to do.
static void IdleFrame(benchmark::State& state) {
    struct Module : Game::GameModule {
        using GameModule::GameModule;
        void Init() override {}
        void Release() override {}
        void Tick(int) override {}
    };
    struct Page : UIPage {
        Page() : UIPage(UIType::Fixed, UIMode::DoNothing, UICollider::None, UITickedMode::Update) {}
    };
    GameManagerTick frame;
    frame.Run();
    auto* modules = GameModuleManager::GetInstance();
    for (int id = 0; id < 11; ++id)
        modules->AddMoudle(std::make_shared<Module>(id, Game::ModuleType::Scene));
    modules->Run();
    // Made at full size at once: the addresses of the pages are handed on below, and a growing
    // vector would move them.
    std::vector<Page> pages(10);
    for (Page& page : pages) {
        page.name = "page" + std::to_string(frame.tickedPages.size());
        frame.tickedPages.Add(page.name, &page);
    }
    // One frame ahead of the count, so that what is set up only once does not count as an
    // allocation.
    frame.Tick(16);
    const std::uint64_t before = HeapAllocations();
    for (auto _ : state) frame.Tick(16);
    if (HeapAllocations() != before) state.SkipWithError("it allocates");
    // The manager is shared, and the library may call this function again, so the modules must not
    // stay in it.
    modules->Release();
}
BENCHMARK(IdleFrame);

// The whole program from its start: settings, tables, login, and the first frames of the first
// scene.
static void StartToFirstFrame(benchmark::State& state) {
    // Looks for the game beside this program, whatever the current folder is.
    const auto folder = std::filesystem::read_symlink("/proc/self/exe").parent_path();
    // 0.001 is above 0, so no window opens, and a single frame of 16 ms already passes the end.
    const std::string call = (folder / "bathcentre").string() + " --headless 0.001 >/dev/null";
    for (auto _ : state)
        if (std::system(call.c_str()) != 0) state.SkipWithError("the game does not start");
}
// The work is done in a child process, which the CPU time of this one would leave out; hence real
// time.
BENCHMARK(StartToFirstFrame)->Unit(benchmark::kMillisecond)->UseRealTime();
