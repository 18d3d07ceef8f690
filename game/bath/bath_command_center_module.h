#pragma once

#include "framework/message_manager.h"
#include "game/core/game_messages.h"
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

    // Brings the running centre in line with the save, which a purchase or a refresh has changed,
    // and announces what is new.
    static void FollowSave();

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

    void OnBatherApplyBathPoolHold(Tessel::MessageInt& message);
    void OnBatherApplyBathPool(MessageCenter::BathService& request);
    void OnBatherApplyFullBathPool(Message& message);

    void OnBatherApplyBathHouseHold(MessageCenter::BathService& message);
    void OnBatherApplyBathHouse(MessageCenter::BathService& request);
    void OnBatherApplyFinishBathHouse(MessageCenter::BathService& message);
    void OnBatherWaitOnTopApplyBathHouse(MessageCenter::BathService& request);

    void OnBatherApplyServiceHold(MessageCenter::BathEntityAndIntList& request);
    void OnBatherApplyService(MessageCenter::BathService& request);
    void OnBatherApplyFinishService(MessageCenter::BathService& request);
    void OnBatherWaitOnTopApplyService(MessageCenter::BathService& request);

    void OnBatherApplyCheckOutHold(Tessel::MessageInt& message);
    void OnBatherApplyCheckOut(MessageCenter::BathService& request);
    void OnBatherApplyFinishCheckOut(MessageCenter::BathService& request);
    void OnBatherWaitOnTopApplyCheckOut(MessageCenter::BathService& request);
    void OnBatherHideArrived(MessageCenter::BathEntityAndIntList& report);

    // Upgrades and new buildings: asked for by the pages, decided by the game server.
    void OnUpgradeBathHouseCDLv(MessageCenter::SetDetailValueOfPlayerData& message);
    void OnUpgradeBathHouseMaxServiceLv(MessageCenter::SetDetailValueOfPlayerData& message);
    void OnUpgradeCheckOutCDLv(MessageCenter::SetDetailValueOfPlayerData& message);
    void OnCreateCheckOut(MessageCenter::SetDetailValueOfPlayerData& message);
    void OnUpgradeServiceIncomeFeeLv(MessageCenter::SetDetailValueOfPlayerData& message);
    void OnUpgradeServiceIncomeFeeLvMax(MessageCenter::SetDetailValueOfPlayerData& message);
    void OnUpgradeServiceCDLv(MessageCenter::SetDetailValueOfPlayerData& message);
    void OnUpgradeServiceMaxServiceLv(MessageCenter::SetDetailValueOfPlayerData& message);
    void OnCreateService(MessageCenter::SetDetailValueOfPlayerData& message);
    void OnComposeServiceDecoration(MessageCenter::SetDetailValueOfPlayerData& message);

    // What changes rates, incomes and places.
    void OnUpgradePermanentBuffReply(MessageCenter::BroadcastValueOfPlayerData& bought);
    void OnPermanentBuff(Message& message);
    void OnRefreshBathHouseServiceCDPerMin(Message& message);
    void OnDoubleInComeADReward(Message& message);
    void OnComposeServiceDecorationReply(Message& message);
    void OnCreateScene(Tessel::MessageInt& message);
};

}
