#pragma once

#include "game/core/game_module.h"

namespace Tessel::MessageCenter {
class Message;
}

namespace Game {

// Follows the player's task. Its progress is read from the state of the centre whenever something
// was bought; only collected rewards of the vending machine are counted. The task page claims the
// reward at the server, whose answer brings the next task.
class BathTaskModule : public GameModule {
public:
    explicit BathTaskModule(int orderID) : GameModule(orderID, ModuleType::Scene) {}
    void Init() override;
    void Tick(int) override {}

    void InitTaskData();

    // The question for a rating after some tasks. It is not asked at present: nothing calls these.
    void RefreshRank();
    void Tick_Rank();

private:
    void OnUpgrade(Tessel::MessageCenter::Message& message);
    void OnReceiveTask(Tessel::MessageCenter::Message& message);
};

}
