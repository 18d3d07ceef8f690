#pragma once

#include "game/core/game_module.h"

namespace Tessel::MessageCenter {
class Message;
}

namespace Config {
struct bath_taskCell;
}

namespace Game {

namespace GlobalData {
struct BathPlayerData;
}

// How far a task is, as the save tells it. What it cannot tell stays as it was counted.
int TaskProgress(const GlobalData::BathPlayerData& save, const Config::bath_taskCell& task,
                 int counted);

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
