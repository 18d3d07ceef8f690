#pragma once

#include "game/core/game_module.h"

namespace Game {

// Plays the zoo where nobody else does. Once a second it taps what waits to be collected, and buys
// from each purse the cheapest thing that the zoo's pages sell, if the purse holds enough.
class ZooKeeper : public GameModule {
public:
    explicit ZooKeeper(int orderID) : GameModule(orderID, ModuleType::Scene) {}
    void Init() override {}
    void Release() override { Stop(); }
    void Tick(int deltaTimeMS) override;

private:
    static void Collect();
    static void Buy();

    int idleMS = 0;
};

}
