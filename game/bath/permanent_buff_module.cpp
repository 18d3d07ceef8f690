/*
 * Carries out requests to raise a permanent buff. An unknown buff, one at its highest level or one
 * that costs too many diamonds ends the request without a reply. Otherwise the save, the model and
 * the diamonds are changed before the messages go out, so that receivers find the new state.
 */
#include "game/bath/permanent_buff_module.h"

#include "game/bath/bath_server_module.h"
#include "game/core/bath_player_data.h"
#include "game/core/game_messages.h"
#include "game/core/global_data_manager.h"
#include "game/core/model_permanent_buff.h"
#include "tables/bath/bath_superupgrade.h"

using Tessel::MessageManager;

namespace Game {

using namespace MessageCenter;

void PermanentBuffModule::Init() {
    Hub().modelPermanentBuff->Init();
    MessageManager::GetInstance()->Regist<&PermanentBuffModule::OnUpgradePermanentBuff>(
        GameMessageDefine::UpgradePermanentBuff, this);
}

void PermanentBuffModule::OnUpgradePermanentBuff(BroadcastValueOfPlayerData& wanted) {
    // The message is a general one: here currVal carries the buff type and deltaVal the building.
    int buffType = wanted.currVal, building = wanted.deltaVal;
    auto& hub = *GlobalData::GlobalDataManager::GetInstance();
    GlobalData::BathPlayerData& save = *hub.bathPlayerData;

    GlobalData::PermanentBuffData* buff = save.permanentBuff.GetBuff(buffType, building);
    if (!buff) return;
    if (buff->LV >= Config::bath_superupgradeConfig::getInstace().Row(buff->ID).levelmax) return;
    int cost;
    // Called for the price of the next level, which it writes to cost; the buff's value is not
    // used.
    hub.modelPermanentBuff->GetBuffValFromTab(buff->ID, buff->LV + 1, cost);
    int left = save.GetDiamond().GetInt() - cost;
    if (left < 0) return;

    save.permanentBuff.Upgrade(buff);
    hub.modelPermanentBuff->Refresh(buffType, building, cost);
    save.GetDiamond().SetDiamond(left);
    BathServerModule::QueueReport();
    BroadcastValueOfPlayerData::Send(GameMessageDefine::UpgradePermanentBuffReply, buffType,
                                     building, BigInt(-1), BigInt(-1));
    if (buffType == int(TypePermanentBuff::AddBathHouseMaxService))
        MessageManager::GetInstance()->Send(GameMessageDefine::ModifyBathHouseByPermanentBuff);
    if (buffType == int(TypePermanentBuff::BatherMoveSpeed))
        MessageManager::GetInstance()->Send(Tessel::TesselBuildinMessage::ModifyMoveSpeed);
}

}
