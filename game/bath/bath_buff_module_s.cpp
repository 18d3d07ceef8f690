/*
 * Runs the buffs that the server grants and collects the income of the time away. After a login
 * past the guide, Init asks for that income through the request queue, and Tick does nothing until
 * the answer or a failure sets isLoadScene. From then on Tick hands over a waiting answer, counts
 * towards the next question, and ages the buffs by the real time passed. The ratios themselves
 * come from buffData_S; a live buff only decides whether its ratio applies. The answer is kept in
 * serverResult until the main screen exists, and a coroutine then waits for the right moment to
 * show it.
 */
#include "game/bath/bath_buff_module_s.h"

#include "framework/const.h"
#include "framework/run_coroutine.h"
#include "game/bath/bath_server_module.h"
#include "game/bath/model_commond.h"
#include "game/bath/model_display.h"
#include "game/bath/zrt_helper_manager.h"
#include "game/core/bath_player_data.h"
#include "game/core/game_messages.h"
#include "game/core/global_data_manager.h"
#include "game/core/guide_driver.h"
#include "game/core/main_screen.h"
#include "net/client_messages.h"
#include "net/game_server.h"
#include "platform/clock.h"
#include "platform/log.h"
#include "tables/bath/bath_guide.h"
#include "ui/framework/page_mgr.h"

#include <algorithm>
#include <cmath>
#include <utility>

using Tessel::MessageManager;

namespace Game {

using namespace MessageCenter;
using namespace ServerMessage;
using GlobalData::BathBuffData_S;
using GlobalData::BuffRatios;
using GlobalData::ModelServer;

void BathBuffModule_S::Init() {
    MessageManager::GetInstance()->Regist<&BathBuffModule_S::OnAddBuff>(GameMessageDefine::AddBuff,
                                                                        this);
    // This has to be set before the first Tick. Left at 0, the whole clock reading would count as
    // time asleep.
    lastTick = Clock::UtcTicks();
    CalcOffline(Hub().isLoginLoadScene);
}

// Whoever comes back to an open page or to the guide is paid after it. An income that waits to be
// shown comes first, too, for a video doubles only the last one.
static bool IsMainScreenFree() {
    return !GuideDriver::Get().isGuiding() && PageMgr::OnlyHaveOneActivePage("UIMain_Bath") &&
           Hub().modelDisplay->heldCoins == 0;
}

void BathBuffModule_S::Tick(int deltaTimeMS) {
    if (!isLoadScene) return;
    if (isNeedProcessOffline) ProcessOffline(serverResult);
    // The order of the conditions matters: the countdown moves only while the main screen is free.
    // With 60000 left, a 16 ms frame leaves 59984, but under an open page it stays at 60000. Once
    // it is at or below zero, nothing more is asked until it is set again.
    if (untilAskingMS > 0 && IsMainScreenFree() && (untilAskingMS -= deltaTimeMS) <= 0)
        AskForTimeAway();
    const BuffRatios live = TickBuffs(TimePassed(deltaTimeMS));
    BuffRatios& saved = Hub().bathPlayerData->buffData;
    // This ratio is stored directly, so a change of it sends no message and refreshes no incomes.
    saved.buffRatioCDSpeedAdd = live.buffRatioCDSpeedAdd;
    StoreRatio(saved.buffRatioCoinInComeMul, live.buffRatioCoinInComeMul,
               GameMessageDefine::DoubleInComeADReward);
    StoreRatio(saved.buffRatioCoinInComeAdd, live.buffRatioCoinInComeAdd,
               GameMessageDefine::DoubleInComeADReward);
    StoreRatio(saved.buffRatioPassengerMul, live.buffRatioPassengerMul,
               GameMessageDefine::RefreshPassengersBuff);
}

// The server's buffs go by the time of day. These would outlive them when the computer sleeps.
int BathBuffModule_S::TimePassed(int deltaTimeMS) {
    // Small differences between frame time and clock are gathered in behind until they exceed 100
    // ms. If the clock moves 40016 ms in a 16 ms frame, behind is 40000, which counts as sleep,
    // and the buffs age by 40016. A gap of 5000 ms is made up as well, but without a report or a
    // question. The upper bound keeps the sum within an int.
    constexpr double unnoticed = 100, asleep = 30'000, longest = 1e9;  // ms
    const std::int64_t now = Clock::UtcTicks();
    behind += double(now - std::exchange(lastTick, now)) * 1000 / double(Clock::TicksPerSecond);
    behind -= deltaTimeMS;
    if (std::abs(behind) <= unnoticed) return deltaTimeMS;
    if (behind > asleep) {
        // Who paid before that is worth what was due then, if the server hears of it first.
        BathServerModule::Report();
        // One millisecond is enough to have the question asked at the next free frame. During the
        // guide no question follows.
        if (GuideDriver::ForceGuideFinished()) untilAskingMS = 1;
    }
    // A clock that was set back lengthens none.
    return deltaTimeMS + int(std::clamp(std::exchange(behind, 0), 0.0, longest));
}

// A buff that has run out stays in the list until the server sends another one.
BuffRatios BathBuffModule_S::TickBuffs(int ms) {
    // The buff's own value is not read. Two live buffs of a kind give the same ratio as one, and
    // the ratio falls back to its default when the last of them has run out.
    BuffRatios live;
    const BuffRatios& server = Hub().bathPlayerData->buffData_S;
    auto& buffs = Hub().currBuffs;
    for (std::size_t i = 0; i < buffs.size(); ++i) {
        Buff& buff = *buffs[i];
        buff.Tick(ms);
        if (!buff.IsVaild()) {
            buff.CD.Stop();
            continue;
        }
        buff.CD.Run();
        switch (buff.buffType) {
            case BuffType::RatioCoinInComeMul:
                live.buffRatioCoinInComeMul = server.buffRatioCoinInComeMul;
                break;
            case BuffType::RatioFastTimeAdd:
                live.buffRatioCDSpeedAdd = server.buffRatioCDSpeedAdd;
                break;
            case BuffType::RatioCoinInComeAdd:
                live.buffRatioCoinInComeAdd = server.buffRatioCoinInComeAdd;
                break;
            case BuffType::RatioPassengerMul:
                live.buffRatioPassengerMul = server.buffRatioPassengerMul;
                break;
            default: {
                // Without it the others run on: the error comes once.
                const int type = int(buff.buffType);
                // The type is copied beforehand because this may release the last owner of the
                // buff and leave the reference dangling.
                buffs.erase(buffs.begin() + std::ptrdiff_t(i));
                Fail("没有这个buff类型{0}", type);
            }
        }
    }
    return live;
}

void BathBuffModule_S::StoreRatio(float& saved, float ratio, int messageID) {
    // Tick calls this every time it runs, so without the comparison the message and the
    // recalculation of incomes would come with each frame. Exact equality works because an
    // unchanged ratio is the same float again.
    if (saved == ratio) return;
    saved = ratio;
    MessageManager::GetInstance()->Send(messageID);
    Hub().modelCommond->RefreshIncomes();
}

// Fills the save only. The live list keeps its old buffs until BathBuffDataToLogic is called, so
// that has to come after this.
void BathBuffModule_S::BathBuffData_S2C(const BathBuffData_S& server) {
    GlobalData::BathPlayerData& save = *Hub().bathPlayerData;
    save.buffData.buffList.clear();
    save.buffData.offlineBuffList.clear();
    static_cast<BuffRatios&>(save.buffData_S) = server;
    for (const Buff_S& granted : server.buffList) {
        auto buff = std::make_shared<Buff>();
        buff->Init(granted);
        save.buffData.buffList.push_back(std::move(buff));
    }
}

void BathBuffModule_S::BathBuffDataToLogic() {
    // Both lists then point to the same Buff objects, so what Tick counts down in the live list is
    // counted down in the save too.
    Hub().currBuffs = Hub().bathPlayerData->buffData.buffList;
}

// What runs down a countdown hears of the new buff.
void BathBuffModule_S::OnAddBuff(BroadcastNum& message) {
    // No buff is created here, because the list is filled from what the server sends.
    BroadcastNum::Send(GameMessageDefine::AddBuffSucceed, message.currNum, 0, 0);
}

void BathBuffModule_S::CalcOffline(bool forceCalc) {
    // An unforced start, or one during the guide, lets the buffs run at once. A login after the
    // guide leaves them standing until the request is answered.
    isLoadScene = !forceCalc || !GuideDriver::ForceGuideFinished();
    if (!isLoadScene) AskForTimeAway();
}

void BathBuffModule_S::AskForTimeAway() {
    // The shared pointer keeps the module alive while the request waits in the queue, even if the
    // scene is closed meanwhile.
    auto self = std::static_pointer_cast<BathBuffModule_S>(shared_from_this());
    Hub().modelServer->PushSend<ModelServer::ParamInt>(
        [self](const ModelServer::ParamInt& param) { self->C2S_OfflineReward(param.val); },
        {Tessel::Const::Invalid_Int});
}

void BathBuffModule_S::C2S_OfflineReward(int adID) {
    constexpr int noVideo = -1000;
    const auto* link = ZRTHelperManager::GetInstance();
    if (link && !link->isOffline) return FreeQueue();
    C2S_OfflineRewardEx request;
    request.AddBaseParam();
    request.AddParam("uid", PlayerUID());
    request.AddParam("opType", request.opType);
    // Assigning inside the argument gives the field and the text parameter the same value. Keep
    // SignatureEx after the last parameter.
    request.AddParam("adID", std::to_string(request.adID = adID));
    request.AddParam("ecpm", std::to_string(request.ecpm = noVideo));
    request.AddParam("network_placement_id", request.network_placement_id = "-1");
    request.SignatureEx();
    auto self = std::static_pointer_cast<BathBuffModule_S>(shared_from_this());
    // Without an answer the buffs run on, and the server is asked again. It may have paid already.
    AskForScene<S2C_OfflineReward>(
        request,
        [self](int, const S2C_OfflineReward& result) { self->OnSendOffline_Success(result); },
        [self](int, const auto&) {
            constexpr int pauseMS = 60'000;
            ZRTHelperManager::RefreshSave();
            self->isLoadScene = true;
            self->untilAskingMS = pauseMS;
        });
}

void BathBuffModule_S::OnSendOffline_Success(const S2C_OfflineReward& result) {
    isLoadScene = true;
    // Only the answer to a question without a video is handled here, and only if it brings
    // something: 0 seconds with "0" coins is dropped.
    isNeedProcessOffline = result.adID == Tessel::Const::Invalid_Int &&
                           (result.offlineSecond > 0 || result.rewardCoin != "0");
    serverResult = result;
}

// A text of the guide makes room for other pages. Below its finger nobody could press a button.
static bool CanWelcomeBack() {
    const GuideDriver& guide = GuideDriver::Get();
    if (!guide.isGuiding()) return PageMgr::OnlyHaveOneActivePage("UIMain_Bath");
    return guide.guideCell()->guideType <= Config::GuideType_Enum::waitEvent;
}

// The player sees the income in the balance when the page closes. Both belong to this centre.
static Routine WelcomeBack(S2C_OfflineReward result) {
    // The result is taken by value because the coroutine outlives its caller. While coins are
    // held, IsMainScreenFree is false, so no second question for the time away can start.
    const BigInt coins(result.rewardCoin, 10);
    const int sceneID = RunningScene();
    Hub().modelDisplay->heldCoins += coins;
    while (!CanWelcomeBack() && sceneID == RunningScene()) co_await NextFrame();
    // The coins are released however the wait ended; the page is shown only if the scene is still
    // the same.
    Hub().modelDisplay->heldCoins -= coins;
    if (sceneID == RunningScene()) PageMgr::ShowPage("UIoffline_Bath", result);
}

void BathBuffModule_S::ProcessOffline(const S2C_OfflineReward& result) {
    // The flag is still set at this point, so Tick tries again until the main screen is there.
    // Clearing it afterwards makes sure that one answer is handled once.
    if (!MainScreen::Exists()) return;
    isNeedProcessOffline = false;
    if (BigInt(result.rewardCoin, 10) > 0) {
        Tessel::Common::RunCoroutine::Run([result] { return WelcomeBack(result); });
        ZRTHelperManager::SetLogicCoin(result.leftCoin);
    }
    // Seconds and coins are handled apart: 500 seconds with no coins send the message but open no
    // page.
    if (result.offlineSecond > 0) {
        Hub().realOfflineSeconds = result.offlineSecond;
        MessageManager::GetInstance()->Send(GameMessageDefine::CalcOfflineReply);
    }
}

void BathBuffModule_S::C2S_ADRewardStart(const ModelServer::ParamADStart& param) {
    ServerMessage::C2S_ADRewardStart request;
    request.adID = param.adID;
    // The failure callback is copied into the lambda, since param is only a reference and the
    // answer comes later.
    AskForScene<S2C_ADRewardStart>(
        request, param.cbSuccess,
        [tell = param.cbFailure](int, const auto& error) { OnADFailure(error.IsRefusal(), tell); });
}

void BathBuffModule_S::C2S_ADRewardFinish(const ModelServer::ParamADFinish& param) {
    C2S_ADRewardFinishEx request;
    request.AddBaseParam();
    request.AddParam("uid", PlayerUID());
    request.AddParam("opType", request.opType);
    request.AddParam("adID", std::to_string(request.adID = param.adID));
    request.AddParam("extra", request.extra = param.extra);
    // The value is sent in thousandths and cut to a whole number: 1.2345 becomes 1234.
    request.AddParam("ecpm", std::to_string(request.ecpm = int(Hub().ecpm * 1000)));
    request.AddParam("network_placement_id",
                     request.network_placement_id = Hub().network_placement_id);
    request.SignatureEx();
    AskForScene<S2C_ADRewardFinish>(
        request, param.cbSuccess,
        [tell = param.cbFailure](int, const auto& error) { OnADFailure(error.IsRefusal(), tell); });
}

void BathBuffModule_S::OnADFailure(bool isRefused, const std::function<void()>& tellPage) {
    Log::Error("OnADFailure");
    PageMgr::ClosePage("UIWaitAd_Bath");
    TellFailure(isRefused);
    ZRTHelperManager::RefreshSave();
    // The page's callback is optional and comes last, after the waiting page is closed and the
    // refresh has been requested.
    if (tellPage) tellPage();
}

}
