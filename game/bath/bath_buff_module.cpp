/*
 * Counts timed buffs down locally and turns those still running into three ratios in the save. A
 * new buff joins the live list, or is combined with a running one, and Tick rebuilds the saved
 * list from the live one. CalcOffline works the other way: it loads the live list from the save
 * and charges the time away to it. isLoadScene holds Tick back until Init has done this, because a
 * Tick begins by clearing the saved list.
 */
#include "game/bath/bath_buff_module.h"

#include "game/bath/bath_buff_module_s.h"
#include "game/core/bath_player_data.h"
#include "game/core/game_messages.h"
#include "game/core/global_data_manager.h"
#include "game/core/guide_driver.h"
#include "game/core/model_permanent_buff.h"
#include "platform/clock.h"
#include "tables/bath/bath_buff.h"

using Tessel::MessageManager;

namespace Game {

using namespace MessageCenter;

static GlobalData::BathBuffData& Saved() { return Hub().bathPlayerData->buffData; }

void BathBuffModule::Init() {
    calcOffineTick = Clock::LocalTicks();
    auto* bus = MessageManager::GetInstance();
    bus->Regist<&BathBuffModule::OnAddBuff>(GameMessageDefine::AddBuff, this);
    bus->Regist<&BathBuffModule::OnCalcOffline>(GameMessageDefine::CalcOffline, this);
    // CalcOffline stands first in the condition, so the time away is accounted for during the
    // guide too; only the page that shows it is held back.
    if (CalcOffline(Hub().isLoginLoadScene) && GuideDriver::ForceGuideFinished())
        Saved().isLoadingShowOffline = true;
    isLoadScene = true;
}

// Of several buffs of a kind the last one counts.
void BathBuffModule::Tick(int deltaTimeMS) {
    if (!isLoadScene) return;
    float incomeMul = 1, incomeAdd = 0, passengerMul = 1;
    GlobalData::BathBuffData& saved = Saved();
    saved.buffList.clear();
    for (const auto& buff : Hub().currBuffs) {
        buff->Tick(deltaTimeMS);
        if (!buff->IsVaild()) {
            buff->CD.Stop();
            continue;
        }
        buff->CD.Run();
        saved.buffList.push_back(buff);
        switch (buff->buffType) {
            case BuffType::RatioCoinInComeMul: incomeMul = buff->buffVal; break;
            case BuffType::RatioFastTimeAdd: break;
            case BuffType::RatioCoinInComeAdd:
                // Two multipliers are added before they scale the buff: a buffVal of 2 with a
                // permanent 1 and a table multiple of 3 gives 2 * (1 + 3) = 8.
                incomeAdd =
                    buff->buffVal *
                    (Hub().modelPermanentBuff->GetBuffVal(TypePermanentBuff::DoubleInComeBuff) +
                     Config::bath_buffConfig::getInstace().Row(buff->buffID).multiple);
                break;
            case BuffType::RatioPassengerMul: passengerMul = buff->buffVal; break;
            default: Fail("没有这个buff类型{0}", int(buff->buffType));
        }
    }
    using Module = BathBuffModule_S;
    // With no live buff of a kind its neutral value is stored, 1 for the multipliers and 0 for the
    // addend, so an expired buff loses its effect here.
    Module::StoreRatio(saved.buffRatioCoinInComeMul, incomeMul,
                       GameMessageDefine::DoubleInComeADReward);
    Module::StoreRatio(saved.buffRatioCoinInComeAdd, incomeAdd,
                       GameMessageDefine::DoubleInComeADReward);
    Module::StoreRatio(saved.buffRatioPassengerMul, passengerMul,
                       GameMessageDefine::RefreshPassengersBuff);
}

void BathBuffModule::OnAddBuff(BroadcastNum& message) {
    const int buffID = message.currNum;
    BroadcastNum::Send(GameMessageDefine::AddBuffSucceed, buffID, 0, 0);
    auto buff = std::make_shared<Buff>();
    buff->Init(buffID);
    buff->CD.Run();
    // A combined buff adds no entry. One that is appended stands last and therefore decides the
    // ratio of its kind.
    const auto running = buff->couldCombine ? Saved().GetBuff(buff->buffType) : nullptr;
    if (running)
        running->BuffCombine(*buff);
    else
        Hub().currBuffs.push_back(buff);
}

void BathBuffModule::OnCalcOffline(Tessel::MessageCenter::Message&) {
    if (isLoadScene && CalcOffline(false))
        MessageManager::GetInstance()->Send(GameMessageDefine::UIMessage_OpenOfflinePage);
}

bool BathBuffModule::CalcOffline(bool forceCalc) {
    constexpr std::int64_t pause = 6 * Clock::TicksPerSecond;
    // Init sets calcOffineTick to the present, so an unforced call within six seconds of it, or of
    // the last successful calculation, changes nothing.
    if (Clock::LocalTicks() - calcOffineTick < pause && !forceCalc) return false;
    GlobalData::BathBuffData& saved = Saved();
    Hub().currBuffs = saved.buffList;
    const int seconds = saved.GetOfflineSecond();
    if (seconds == 0) return false;
    saved.ComputerOfflineDoubleInComeTime();
    saved.offlineBuffList = SpendTimeAway(saved.buffList, seconds);
    calcOffineTick = Clock::LocalTicks();
    Hub().currBuffs = saved.buffList;
    Hub().offlineSeconds = seconds;
    MessageManager::GetInstance()->Send(GameMessageDefine::CalcOfflineReply);
    return true;
}

}
