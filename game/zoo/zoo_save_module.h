#pragma once

#include "game/core/game_module.h"

namespace Tessel::MessageCenter {
class Message;
}

namespace Game {

// Writes the progress of the zoo: soon after a purchase, and every ten seconds. Each time the
// player counts as gone from then on, so that nobody is paid for time that he has played.
class ZooSaveModule : public GameModule {
public:
    explicit ZooSaveModule(int orderID) : GameModule(orderID, ModuleType::Scene) {}
    void Init() override;
    void Release() override { Stop(); }
    void Tick(int deltaTimeMS) override;

private:
    void OnPurchase(Tessel::MessageCenter::Message&) { hasBought = true; }
    void OnMoneyMoved(Tessel::MessageCenter::Message&) { hasMoneyMoved = true; }

    bool hasBought = false;      // since the last time
    bool hasMoneyMoved = false;  // in this frame
    int unsavedMS = 0;
};

}
