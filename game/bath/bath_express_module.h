#pragma once

#include "game/core/game_module.h"

namespace Game {

struct ExpressionRequest;

// Shows the queued bubbles, one at a time for each queue of bathers.
class BathExpressModule : public GameModule {
public:
    explicit BathExpressModule(int orderID) : GameModule(orderID, ModuleType::Scene) {}
    void Init() override {}
    void Release() override {}
    void Tick(int deltaTimeMS) override;

    // Shows a bubble; it goes back to its pool by itself.
    static void PlayExpression(ExpressionRequest* quest);
};

}
