#pragma once

#include "game/core/game_messages.h"
#include "game/core/game_module.h"

namespace Tessel::MessageCenter {
class Message;
}

namespace Game {

// Runs the timed disadvantages that follow a double-income video. No centre uses it.
class BathDeBuffModule : public GameModule {
public:
    explicit BathDeBuffModule(int orderID) : GameModule(orderID, ModuleType::Scene) {}
    void Init() override;
    void Tick(int deltaTimeMS) override;

private:
    void OnAddDeBuff(MessageCenter::BroadcastDeBuffMessage& granted);
    void OnCalcOfflineReply(Tessel::MessageCenter::Message& message);
};

}
