/*
 * Builds a running zoo for a test and steps it frame by frame. The constructor sets the clock and
 * the game mode before it creates the first scene, and Open then steps frames until the modules
 * are loaded and adds a watcher to them. The destructor fails the test if that watcher noted a
 * broken rule.
 */
#pragma once

#include "game/core/game_modules.h"
#include "game/core/global_data_manager.h"
#include "game/start/first_scene.h"
#include "game/start/zoo_start.h"
#include "game/zoo/player_data.h"
#include "game/zoo/zoo_invariants.h"
#include "platform/clock.h"

#include <gtest/gtest.h>

// The zoo as a new player finds it, on a clock that the test steps. Its rules are watched all the
// time.
class RunningZoo {
public:
    static constexpr std::int64_t Morning = 639'028'512'000'000'000;

    explicit RunningZoo(bool isGuided = false, std::int64_t start = Morning) {
        Clock::Step(start);
        GameMode::Choose(std::make_unique<ZooMode>());
        CreateFirstScene({.isExcuteGuide = isGuided});
        Open();
    }
    ~RunningZoo() { EXPECT_EQ(invariants->broken, ""); }

    // Waits until a scene that is being loaded runs.
    void Open() {
        // Cleared first, so that a scene loaded earlier does not pass for the new one.
        Hub().isLoadedModule = false;
        for (int frames = 0; frames < 100 && !Hub().isLoadedModule; ++frames) Scenes::Frame(0.016f);
        ASSERT_TRUE(Hub().isLoadedModule);
        invariants = std::make_shared<Game::ZooInvariants>(-1);
        GameModuleManager::GetInstance()->AddMoudle(invariants);
        invariants->Run();
    }

    void Play(double seconds) {
        // Measured in game time, so the last frame may run a little past the end.
        for (const double end = Clock::GameSeconds() + seconds; Clock::GameSeconds() < end;)
            Scenes::Frame(0.0161f);
    }

    template <class Module>
    Module& Get() {
        // Takes the first module that is a Module or derives from it.
        for (const auto& module : GameModuleManager::GetInstance()->gameModules)
            if (auto* found = dynamic_cast<Module*>(module.get())) return *found;
        throw std::runtime_error("no such module");
    }

    static Game::GlobalData::PlayerZoo& Save() { return Hub().playerData->playerZoo; }
    static BigInt Coins() { return Save().playerCoin.GetCoinByScene(0)->coinBigInt; }
    static BigInt Hearts() { return Save().playerHeart.GetCoinByScene(0)->coinBigInt; }

    std::shared_ptr<Game::ZooInvariants> invariants;
};
