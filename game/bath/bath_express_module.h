#pragma once

#include "game/core/game_module.h"
#include "game/core/game_types.h"
#include "platform/scene.h"

#include <functional>

namespace Game {

// Shows the queued bubbles, one at a time for each queue of bathers.
class BathExpressModule : public GameModule {
public:
    explicit BathExpressModule(int orderID) : GameModule(orderID, ModuleType::Scene) {}
    void Init() override {}
    void Tick(int deltaTimeMS) override;

    // Lets a bubble with a face pop up and down over a bather that may walk on. The callback comes
    // when the bubble has gone, but not when the scene ends before.
    static void PlayExpression(ResType resType, Ref<Transform> followTrans,
                               std::function<void()> endCB);
};

}
