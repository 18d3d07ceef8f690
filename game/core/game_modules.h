#pragma once

#include "framework/singleton.h"
#include "game/core/game_module.h"

#include <memory>
#include <vector>

class GameModules;

// Ticks, runs, stops and pauses a container of modules with all that is in it.
class GameModulesTick : public Tessel::TickBase {
public:
    explicit GameModulesTick(GameModules& manager) : manager(manager) {}

    void Tick(int deltaTimeMS) override;
    void Run() override;
    void Stop() override;
    void Pause() override;

private:
    GameModules& manager;
};

// A set of modules in the order of their order IDs. It ticks nothing until it is run.
class GameModules {
public:
    GameModules() : tickObj(*this) {}
    GameModules(const GameModules&) = delete;

    // Takes a module in and initialises it.
    void AddMoudle(std::shared_ptr<Game::GameModule> module);
    // Takes in modules of these kinds, in this order. Answers the order ID that the next one gets.
    template <class... Modules>
    int AddAll(int orderID = 0) {
        (AddMoudle(std::make_shared<Modules>(orderID++)), ...);
        return orderID;
    }
    void Run() { tickObj.Run(); }
    void Stop() { tickObj.Stop(); }
    void Pause() { tickObj.Pause(); }
    void Tick(int deltaTimeMS) { tickObj.Tick(deltaTimeMS); }
    // Stops and releases all modules and lets them go.
    void Release();

    GameModulesTick tickObj;
    std::vector<std::shared_ptr<Game::GameModule>> gameModules;

private:
    friend class GameModulesTick;

    // Modules of the last set: one of them may be what ended it, so they stay until the next tick.
    std::vector<std::shared_ptr<Game::GameModule>> released;
};

// The modules of the game that runs.
class GameModuleManager : public GameModules, public Tessel::Common::Singleton<GameModuleManager> {
public:
    void Init() override { Run(); }
};
