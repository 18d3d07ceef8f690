/*
 * Folds the running buffs into the zoo's income and interval fields on each tick, and turns an
 * absence into time to be paid. Hub().currBuffs holds what runs; Tick copies the valid ones to the
 * zoo's buffList, and CountTimeAway fills currBuffs from that list again. It also spends the
 * absence on the buffs, keeps the income buffs for the offline pay and adds the seconds to those
 * still owed.
 */
#include "game/zoo/buff_module.h"

#include "game/core/game_messages.h"
#include "game/core/global_data_manager.h"
#include "game/zoo/player_data.h"
#include "platform/clock.h"

#include <algorithm>
#include <cstdlib>
#include <limits>

using Tessel::MessageManager;

namespace Game {

using namespace MessageCenter;

void BuffModule::Init() {
    calcOffineTick = Clock::LocalTicks();
    auto* bus = MessageManager::GetInstance();
    bus->Regist<&BuffModule::OnAddBuff>(GameMessageDefine::AddBuff, this);
    bus->Regist<&BuffModule::OnCalcOffline>(GameMessageDefine::CalcOffline, this);
    // Returning here leaves isLoadScene false, and with it Tick and OnCalcOffline stay idle.
    if (Zoo().isGuide) return;
    // calcOffineTick was set a moment ago, so the pause in CalcOffline can't be over yet. At a
    // login the count is therefore forced.
    if (CalcOffline(Hub().isLoginLoadScene)) Zoo().isLoadingShowOffline = true;
    isLoadScene = true;
}

// Factors multiply, pluses add up, and of the shorter times the shortest counts.
void BuffModule::Tick(int deltaTimeMS) {
    if (!isLoadScene) return;
    // Stands for "no such buff", so that std::min needs no special case. After the loop it turns
    // into -1.
    constexpr float none = std::numeric_limits<float>::max();
    // Two factors of 2 and 3 give 6; two pluses of 0.5 and 0.25 give 0.75.
    float incomeAdd = 0, incomeMul = 1;
    float visit = none, exit = none, entry = none;
    GlobalData::PlayerZoo& zoo = Zoo();
    zoo.buffList.clear();
    auto& buffs = Hub().currBuffs;
    for (std::size_t i = 0; i < buffs.size(); ++i) {
        // Holds its own share of the buff, because the default branch still reads buffType after
        // erasing the entry.
        const std::shared_ptr<Buff> buff = buffs[i];
        buff->Tick(deltaTimeMS);
        if (!buff->IsVaild()) {
            buff->CD.Stop();
            continue;
        }
        buff->CD.Run();
        zoo.buffList.push_back(buff);
        const float value = buff->buffVal;
        switch (buff->buffType) {
            case BuffType::RatioCoinInComeMul: incomeMul *= value; break;
            case BuffType::RatioCoinInComeAdd: incomeAdd += value; break;
            case BuffType::SetVisitCDVal: visit = std::min(visit, value); break;
            case BuffType::SetExitEntryCDVal: exit = std::min(exit, value); break;
            case BuffType::SetEntryGateCDVal: entry = std::min(entry, value); break;
            default:
                // Without it the others run on: the error comes once.
                buffs.erase(buffs.begin() + std::ptrdiff_t(i));
                Fail("没有这个buff类型{0}", int(buff->buffType));
        }
    }
    if (incomeAdd != 0) zoo.buffRatioCoinInComeAdd = incomeAdd;
    zoo.buffRatioCoinInComeMul = incomeMul;
    zoo.buffVisitCDVal = visit == none ? -1 : visit;
    zoo.buffExitEntryCDVal = exit == none ? -1 : exit;
    zoo.buffEntryGateCDVal = entry == none ? -1 : entry;
}

static bool IsIncome(const Buff& buff) {
    return buff.buffType == BuffType::RatioCoinInComeMul ||
           buff.buffType == BuffType::RatioCoinInComeAdd;
}

// A grant of the same strength lengthens a running one.
void BuffModule::OnAddBuff(BroadcastNum& message) {
    const int buffID = message.currNum;
    BroadcastNum::Send(GameMessageDefine::AddBuffSucceed, buffID, 0, 0);
    auto buff = std::make_shared<Buff>();
    buff->Init(buffID);
    buff->CD.Run();
    if (buff->couldCombine && IsIncome(*buff))
        for (const auto& running : Hub().currBuffs)
            if (running->couldCombine && running->buffType == buff->buffType &&
                running->buffVal == buff->buffVal) {
                // Both fields grow by the org of the new grant: 60 and 20 become 120 and 80 when
                // another 60 comes in. The return keeps the new buff itself out of the list.
                running->CD.org += buff->CD.org;
                running->CD.cd += buff->CD.org;
                return;
            }
    Hub().currBuffs.push_back(buff);
}

void BuffModule::OnCalcOffline(Tessel::MessageCenter::Message&) {
    if (isLoadScene && CalcOffline(false))
        MessageManager::GetInstance()->Send(GameMessageDefine::UIMessage_OpenOfflinePage);
}

bool BuffModule::CalcOffline(bool forceCalc) {
    // Calls less than 6 seconds after the last count are ignored. A clock set back by an hour
    // gives -3600 seconds, and its absolute value is past the limit.
    constexpr std::int64_t pause = 6 * Clock::TicksPerSecond;
    // A clock that was set back lets nobody wait.
    const bool isDue = forceCalc || std::abs(Clock::LocalTicks() - calcOffineTick) >= pause;
    // CountTimeAway changes the buffs and the owed seconds, so it stands last: it isn't reached
    // when the count isn't due or the guide runs.
    if (!isDue || Zoo().isGuide || !CountTimeAway()) return false;
    calcOffineTick = Clock::LocalTicks();
    return true;
}

bool BuffModule::CountTimeAway() {
    GlobalData::PlayerZoo& zoo = Zoo();
    // Done before the early return, so that the zoo's buffs are back in the hub even if no time
    // has passed.
    Hub().currBuffs = zoo.buffList;
    const double seconds = Hub().playerData->GetOfflineSecond();
    if (seconds <= 0) return false;
    zoo.offlineBuffList = SpendTimeAway(zoo.buffList, seconds);
    std::erase_if(zoo.offlineBuffList, [](const auto& buff) { return !IsIncome(*buff); });
    Hub().currBuffs = zoo.buffList;
    Hub().offlineSeconds += seconds;  // an earlier absence may not be paid yet
    return true;
}

}
