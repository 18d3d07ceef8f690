/*
 * Adds opened chests to the count in the save, has the price set anew and answers by message.
 */
#include "game/bath/bath_chest_module.h"

#include "framework/messages.h"
#include "game/bath/model_bath_chest.h"
#include "game/core/bath_player_data.h"
#include "game/core/game_message_define.h"
#include "game/core/global_data_manager.h"

using Tessel::MessageManager;

namespace Game {

using MessageCenter::GameMessageDefine;
using Tessel::MessageCenter::Message;

void BathChestModule::Init() {
    Hub().modelBathChest->Init();
    auto* bus = MessageManager::GetInstance();
    bus->Regist<&BathChestModule::OpenChest>(GameMessageDefine::OpenChest, this);
    bus->Regist<&BathChestModule::OnOpenChestWithOutLimitChestNum>(
        GameMessageDefine::OpenChestWithOutLimitChestNum, this);
}

// A message may stand for several chests: a count of 3 and a val of 2 give 5 before the price is
// set.
void BathChestModule::OpenChest(Tessel::MessageInt& message) {
    Hub().bathPlayerData->chestNum += message.val;
    OnOpenChestWithOutLimitChestNum(message);
}

// As a handler of its own message this leaves the count alone.
void BathChestModule::OnOpenChestWithOutLimitChestNum(Message&) {
    Hub().modelBathChest->SetChestCost();
    MessageManager::GetInstance()->Send(GameMessageDefine::OpenChestReply);
}

}
