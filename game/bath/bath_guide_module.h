#pragma once

#include "framework/messages.h"
#include "game/core/game_module.h"

namespace Tessel::MessageCenter {
class Message;
}

namespace Game {

// Tells the tutorial what happens in the centre: where the first bathers are, what was tapped, that
// the pool is full or a scene ready.
class BathGuideModule : public GameModule {
public:
    explicit BathGuideModule(int orderID) : GameModule(orderID, ModuleType::Scene) {}
    void Init() override;
    void Tick(int) override {}

private:
    using Message = Tessel::MessageCenter::Message;
    void EnterNextGuide(Tessel::MessageInt& message);
    void EnterNextGuideByClickSceneArea(Tessel::MessageInt& message);
    void EnterNewStageGuide(Tessel::MessageInt& message);
    void OnFullBathPoolReplay(Message& message);
    void OnLoadMoudleFinish(Message& message);
};

}
