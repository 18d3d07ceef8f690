#pragma once

#include "game/core/game_module.h"

namespace Tessel::MessageCenter {
class Message;
}

namespace Game {

// Gives out every place in the centre: lockers, pool slots, seats, counters and the queues before
// them. Bathers ask by message and are answered by message; who has what stands in the models
// alone. The rules are the same everywhere: a bather is promised a place before it sets out, and
// nobody passes those who wait.
class BathCommandCenterModule : public GameModule {
public:
    explicit BathCommandCenterModule(int orderID) : GameModule(orderID, ModuleType::Scene) {}
    void Init() override;
    void Release() override;
    void Tick(int) override {}

private:
    using Message = Tessel::MessageCenter::Message;

    template <auto Handler>
    void Listen(int messageID, bool on);
    void ListenToBathers(bool on);

    void OnBatherApplyBathPoolHold(Message& message);
    void OnBatherApplyBathPool(Message& message);
    void OnBatherApplyFullBathPool(Message& message);

    void OnBatherApplyBathHouseHold(Message& message);
    void OnBatherApplyBathHouse(Message& message);
    void OnBatherApplyFinishBathHouse(Message& message);
    void OnBatherWaitOnTopApplyBathHouse(Message& message);

    void OnBatherApplyServiceHold(Message& message);
    void OnBatherApplyService(Message& message);
    void OnBatherApplyFinishService(Message& message);
    void OnBatherWaitOnTopApplyService(Message& message);

    void OnBatherApplyCheckOutHold(Message& message);
    void OnBatherApplyCheckOut(Message& message);
    void OnBatherApplyFinishCheckOut(Message& message);
    void OnBatherWaitOnTopApplyCheckOut(Message& message);
    void OnBatherHideArrived(Message& message);
};

}
