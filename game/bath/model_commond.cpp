/*
 * Estimates what the centre earns by putting each service's price and the throughputs of gate,
 * counters and seats through Rates::IncomePerMinute and summing the results. It reads rates cached
 * in the other models, so those must be refreshed before RefreshIncomes runs.
 */
#include "game/bath/model_commond.h"

#include "framework/messages.h"
#include "game/bath/model_bath_house.h"
#include "game/bath/model_check_out.h"
#include "game/bath/model_display.h"
#include "game/bath/model_service.h"
#include "game/bath/rates.h"
#include "game/core/bath_player_data.h"
#include "game/core/game_message_define.h"
#include "game/core/global_data_manager.h"

namespace Game {

void ModelCommond::RefreshIncomes() {
    auto& hub = *GlobalData::GlobalDataManager::GetInstance();
    float counters = 0;
    for (int i = 0; i < int(hub.modelCheckOutS->GetModelDict().size()); ++i)
        if (const auto* counter = hub.modelCheckOutS->GetModel(i))
            counters += counter->serviceCDPerMinu;
    const float passengers = hub.modelBathHouseS->GetModel()->serviceCDPerMinu;

    BigInt total;
    for (const auto& service : hub.bathPlayerData->GetBathStageData().GetServiceList()) {
        auto* model = hub.modelServiceS->GetModel(service->buildingID);
        // A service in the save that has no model in the scene adds nothing.
        if (!model) continue;
        // One seat's rate times the seats: 2.5 a minute on 4 seats gives 10.
        float seats = model->serviceCDPerMinu * float(model->maxServiceQueue);
        BigInt income =
            Rates::IncomePerMinute(model->inCome.GetBigInt(), passengers, counters, seats);
        model->inComePerMin.SetCoin(income);
        total += income;
    }
    inComePerMin.SetCoin(total);
    inCome.SetCoin(total / 60);
    hub.modelDisplay->SyncCoinFromPlayerData();
    // Sent last, so that listeners find the new incomes and coins.
    Tessel::MessageManager::GetInstance()->Send(
        MessageCenter::GameMessageDefine::BroadcastBathModifyInComePerMin);
}

void ModelCommond::Release() {
    inCome.SetCoin(0);
    inComePerMin.SetCoin(0);
    orders.Clear();
}

}
