#pragma once

#include "game/core/game_messages.h"
#include "game/core/game_module.h"

#include <cstdint>

namespace Tessel::MessageCenter {
class Message;
}

namespace Game {

// The timed buffs of the zoo.
class BuffModule : public GameModule {
public:
    explicit BuffModule(int orderID) : GameModule(orderID, ModuleType::Scene) {}
    void Init() override;
    void Tick(int deltaTimeMS) override;

    // Counts the time since the player went away, for which he is still to be paid. Answers whether
    // there was such a time.
    static bool CountTimeAway();

private:
    void OnAddBuff(MessageCenter::BroadcastNum& message);
    void OnCalcOffline(Tessel::MessageCenter::Message& message);
    bool CalcOffline(bool forceCalc);

    std::int64_t calcOffineTick = 0;  // local ticks
    bool isLoadScene = false;
};

}
