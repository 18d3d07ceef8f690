#pragma once

#include "framework/message_manager.h"
#include "game/core/game_module.h"
#include "net/model_server.h"

namespace Game {

// Gives out every place in the centre: lockers, pool slots, seats, counters and the queues before
// them. Bathers ask by message and are answered by message; who has what stands in the models
// alone. The rules are the same everywhere: a bather is promised a place before it sets out, and
// nobody passes those who wait.
//
// It also carries out what the player buys, see bath_command_center_purchases.cpp.
class BathCommandCenterModule : public GameModule {
public:
    explicit BathCommandCenterModule(int orderID) : GameModule(orderID, ModuleType::Scene) {}
    void Init() override;
    void Release() override;
    void Tick(int) override {}

    // Builder for the queue: buys several speed levels of a service (val1) at once (val2).
    static void C2S_UpgradeServiceCDLvLongPress(const GlobalData::ModelServer::ParamInt2& param);

private:
    using Message = Tessel::MessageCenter::Message;

    template <auto Handler>
    void Listen(int messageID, bool on) {
        if (on)
            Tessel::MessageManager::GetInstance()->Regist<Handler>(messageID, this);
        else
            Tessel::MessageManager::GetInstance()->UnRegist<Handler>(messageID, this);
    }
    void ListenToBathers(bool on);
    void ListenToPurchases(bool on);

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

    // Upgrades and new buildings: asked for by the pages, decided by the game server.
    void OnUpgradeBathHouseCDLv(Message& message);
    void OnUpgradeBathHouseMaxServiceLv(Message& message);
    void OnUpgradeCheckOutCDLv(Message& message);
    void OnCreateCheckOut(Message& message);
    void OnUpgradeServiceIncomeFeeLv(Message& message);
    void OnUpgradeServiceIncomeFeeLvMax(Message& message);
    void OnUpgradeServiceCDLv(Message& message);
    void OnUpgradeServiceMaxServiceLv(Message& message);
    void OnCreateService(Message& message);
    void OnComposeServiceDecoration(Message& message);

    // What changes rates, incomes and places.
    void OnUpgradePermanentBuffReply(Message& message);
    void OnPermanentBuff(Message& message);
    void OnRefreshBathHouseServiceCDPerMin(Message& message);
    void OnDoubleInComeADReward(Message& message);
    void OnComposeServiceDecorationReply(Message& message);
    void OnCreateScene(Message& message);
};

}
