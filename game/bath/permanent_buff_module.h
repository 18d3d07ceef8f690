/*
 * Declares a module that acts only when an upgrade message arrives, which is why its Tick does
 * nothing.
 */
#pragma once

#include "game/core/game_messages.h"
#include "game/core/game_module.h"

namespace Game {

// Sells upgrades that last for good, for diamonds.
class PermanentBuffModule : public GameModule {
public:
    explicit PermanentBuffModule(int orderID) : GameModule(orderID, ModuleType::Scene) {}
    void Init() override;
    void Tick(int) override {}

private:
    void OnUpgradePermanentBuff(MessageCenter::BroadcastValueOfPlayerData& wanted);
};

}
