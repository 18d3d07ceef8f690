/*
 * Keeps the timed disadvantages in the player's save up to date. They are granted by a message,
 * run down in Tick and are shortened by the time spent offline. The module holds no state of its
 * own: everything is in the list of the save, and RunWhileValid decides after each change of time
 * whether a countdown goes on.
 */
#include "game/bath/bath_de_buff_module.h"

#include "game/core/bath_player_data.h"
#include "game/core/game_messages.h"
#include "game/core/global_data_manager.h"

using Tessel::MessageManager;

namespace Game {

using namespace MessageCenter;

void BathDeBuffModule::Init() {
    auto* bus = MessageManager::GetInstance();
    bus->Regist<&BathDeBuffModule::OnAddDeBuff>(GameMessageDefine::AddDeBuff, this);
    bus->Regist<&BathDeBuffModule::OnCalcOfflineReply>(GameMessageDefine::CalcOfflineReply, this);
}

static void RunWhileValid(DeBuff& deBuff) {
    if (deBuff.IsVaild())
        deBuff.CD.Run();
    else
        deBuff.CD.Stop();
}

void BathDeBuffModule::Tick(int deltaTimeMS) {
    for (const auto& deBuff : Hub().bathPlayerData->deBuffData.deBuffList) {
        // Time passes before the check, so a countdown that ends in this tick is also stopped in
        // it.
        deBuff->Tick(deltaTimeMS);
        RunWhileValid(*deBuff);
    }
}

// A new one begins anew when the old one is over, otherwise it makes that stronger.
void BathDeBuffModule::OnAddDeBuff(BroadcastDeBuffMessage& granted) {
    GlobalData::BathDeBuffData& saved = Hub().bathPlayerData->deBuffData;
    auto deBuff = saved.GetDeBuff(DeBuffType(granted.deBuffType));
    // There is at most one entry for each type that comes through here. The new one is set up and
    // started before it is added to the save.
    if (!deBuff) {
        deBuff = std::make_shared<DeBuff>();
        deBuff->Init(granted.deBuffType, granted.deBuffValue, granted.deBuffCD);
        deBuff->CD.Run();
        saved.AddDeBuff(deBuff);
    } else if (!deBuff->IsVaild() && granted.deBuffCD > 0) {
        // Not started here; the next Tick does that through RunWhileValid.
        deBuff->Init(granted.deBuffType, granted.deBuffValue, granted.deBuffCD);
    } else {
        // Only the strength adds up, the time left stays as it is: 20 and another 20 make 40 until
        // the old end. An expired one that is granted without any time also lands here.
        deBuff->buffVal += granted.deBuffValue;
    }
}

void BathDeBuffModule::OnCalcOfflineReply(Tessel::MessageCenter::Message&) {
    for (const auto& deBuff : Hub().bathPlayerData->deBuffData.deBuffList) {
        // The countdown is kept in seconds. With 300 left, 120 seconds offline leave 180, while
        // 400 give -100; the check that follows then decides whether it still runs.
        deBuff->CD.cd -= double(Hub().realOfflineSeconds);
        RunWhileValid(*deBuff);
    }
}

}
