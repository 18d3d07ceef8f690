#pragma once

#include "framework/int_cd.h"
#include "game/core/game_module.h"

namespace Game {

// Lets bathers in: one at once, then one every gate interval. After the first stage of the tutorial
// also a short burst that starts near the changing room, so that a returning player finds a lively
// centre.
class BathGateModule : public GameModule {
public:
    explicit BathGateModule(int orderID) : GameModule(orderID, ModuleType::Scene) {}
    void Init() override;
    void Release() override;
    void Tick(int deltaTimeMS) override;

private:
    void SpawnBatherFinishCB(Tessel::IntCD& cd);
    void SpSpawnBather();
    void SpSpawnBatherFinishCB(Tessel::IntCD& cd);

    Tessel::VoidParamIntCDs spawnCDs;
    Tessel::VoidParamIntCDs spSpawnCDs;
    int spSpCount = 0;  // bathers of the burst so far
};

}
