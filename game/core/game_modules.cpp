/*
 * Keeps modules sorted by order ID and passes ticks and changes of state on to them in that order.
 * A released set is parked until the next tick.
 */
#include "game/core/game_modules.h"

#include <algorithm>

void GameModulesTick::Tick(int deltaTimeMS) {
    // Comes before the check, so that a stopped container lets them go too.
    manager.released.clear();
    if (!CouldRun()) return;
    // A module that is added meanwhile waits for the next tick.
    const std::size_t count = manager.gameModules.size();
    // The live size is tested as well, because a module may release the set from its own Tick: if
    // the third of five does, the size is 0 and the loop ends.
    for (std::size_t i = 0; i < count && i < manager.gameModules.size(); ++i)
        manager.gameModules[i]->Tick(deltaTimeMS);
}

void GameModulesTick::Run() {
    TickBase::Run();
    for (auto& module : manager.gameModules) module->Run();
}

void GameModulesTick::Stop() {
    TickBase::Stop();
    for (auto& module : manager.gameModules) module->Stop();
}

void GameModulesTick::Pause() {
    TickBase::Pause();
    for (auto& module : manager.gameModules) module->Pause();
}

void GameModules::AddMoudle(std::shared_ptr<Game::GameModule> module) {
    // Modules with equal IDs stay in the order they were added.
    auto place =
        std::upper_bound(gameModules.begin(), gameModules.end(), module->orderID,
                         [](int orderID, const auto& other) { return orderID < other->orderID; });
    gameModules.insert(place, module);
    module->Init();
}

void GameModules::Release() {
    Stop();
    for (auto& module : gameModules) {
        module->Release();
        module->UnRegistAll();
    }
    std::move(gameModules.begin(), gameModules.end(), std::back_inserter(released));
    gameModules.clear();
}
