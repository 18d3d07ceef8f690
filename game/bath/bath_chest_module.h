#pragma once

#include "framework/messages.h"
#include "game/core/game_module.h"

namespace Tessel::MessageCenter {
class Message;
}

namespace Game {

// Counts the chests that are opened today and keeps their prices.
class BathChestModule : public GameModule {
public:
    explicit BathChestModule(int orderID) : GameModule(orderID, ModuleType::Scene) {}
    void Init() override;
    void Tick(int) override {}

private:
    void OpenChest(Tessel::MessageInt& message);
    void OnOpenChestWithOutLimitChestNum(Tessel::MessageCenter::Message& message);
};

}
