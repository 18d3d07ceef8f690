/*
 * Brings coins, diamonds and whole saves from the server into the player data and onto the screen.
 * Coins exist twice, as the balance that counts in bathPlayerData and as the shown one in
 * modelDisplay, and the methods here change one or both. RefreshSave collects callers and queues
 * one request for them; AskForSave sends it, and the success handler puts the new save in place,
 * carries over what is kept locally, runs the callbacks and redraws pages. News such as a new
 * level goes before any page that waits for the save.
 */
#include "game/bath/zrt_helper_manager.h"

#include "framework/run_coroutine.h"
#include "game/bath/bath_buff_module_s.h"
#include "game/bath/bath_command_center_module.h"
#include "game/bath/model_display.h"
#include "game/bath/model_red_package.h"
#include "game/core/bath_player_data.h"
#include "game/core/game_messages.h"
#include "game/core/global_data_manager.h"
#include "game/core/guide_driver.h"
#include "game/core/main_screen.h"
#include "net/client_messages.h"
#include "net/game_server.h"
#include "net/server_messages.h"
#include "net/ta_manager.h"
#include "tables/common/TAEvent.h"
#include "ui/framework/page_mgr.h"

#include <algorithm>

namespace Game {

using namespace ServerMessage;
using GlobalData::BathLevel;
using GlobalData::BathPlayerData;
using GlobalData::ModelServer;
using MessageCenter::BroadcastValueOfPlayerData;
using MessageCenter::GameMessageDefine;

void ZRTHelperManager::SetLogicCoin(const std::string& coin) {
    Hub().bathPlayerData->SetCoin(BigInt(coin, 10));
    Hub().modelDisplay->SyncCoinFromPlayerData();
}

void ZRTHelperManager::SetLogicCoinAddDisplayCoin(const std::string& setCoin,
                                                  const std::string& addCoin) {
    // The shown coins grow by the gain first, with the message; SetLogicCoin then sets the balance
    // and brings the display in line with it.
    Hub().modelDisplay->WarpAddCoin(BigInt(addCoin, 10), true);
    SetLogicCoin(setCoin);
}

void ZRTHelperManager::SetLogicCoinAtOfflineAD(const std::string& setCoin,
                                               const std::string& addCoin) {
    const BigInt added(addCoin, 10);
    // The balance has to be set before the gain is added, or it would overwrite it. With 100 set
    // and 50 added the balance ends at 150, while the effect is told 100.
    SetLogicCoin(setCoin);
    AddCoinWithOutMsg(added);
    OnlyMoneyEff(added * 2);
}

void ZRTHelperManager::AddCoinWithOutMsg(const BigInt& coin) {
    Hub().bathPlayerData->WarpAddCoin(coin, false);
    Hub().modelDisplay->WarpAddCoin(coin, false);
}

void ZRTHelperManager::AddCoin(const std::string& coin, bool isLogicMsg, bool isDisplayMsg) {
    const BigInt added(coin, 10);
    Hub().bathPlayerData->WarpAddCoin(added, isLogicMsg);
    Hub().modelDisplay->WarpAddCoin(added, isDisplayMsg);
}

void ZRTHelperManager::OnlyMoneyEff(const BigInt& coin) {
    // Without the main screen both the effect and its message are left out. The balance does not
    // depend on this, as no coins are added here.
    if (!MainScreen::IsShown()) return;
    MainScreen::Shown().OnMoneyEffect(0, MoneyType::Money, false);
    BroadcastValueOfPlayerData::Send(GameMessageDefine::BroadcastViewFinishModifyCoin, 0, 0, 0,
                                     coin);
}

void ZRTHelperManager::OnlyModifyMainCoinDiamondByLogic() {
    MainScreen::Shown().OnlyModifyMainCoinByLogic();
    MainScreen::Shown().OnlyModifyMainDiamondByLogic();
}

// Callers have stored setDiamond as the whole balance already, and addDiamond is only shown and
// broadcast. Setting 120 with a gain of 20 leaves 120, not 140.
static void TellDiamonds(int setDiamond, int addDiamond) {
    MainScreen::Shown().FloatRedPackage(addDiamond);
    BroadcastValueOfPlayerData::Send(GameMessageDefine::BroadcastFinishModifyDiamond, setDiamond,
                                     addDiamond, 0, 0);
}

void ZRTHelperManager::SetLogicDimondAddDisplayDiamond(int setDiamond, int addDiamond,
                                                       bool isEffect, int tomorrowDiamond) {
    BathPlayerData& save = *Hub().bathPlayerData;
    save.SetDiamond(setDiamond);
    // A negative value leaves the amount for tomorrow as it was. Zero is stored, but the effect is
    // told that there is nothing for tomorrow.
    if (tomorrowDiamond >= 0) save.adSplitDiamond.diamondTomorrow = tomorrowDiamond;
    if (isEffect)
        MainScreen::Shown().OnDiamondEffect(setDiamond, MoneyType::Diamond, true,
                                            tomorrowDiamond > 0);
    TellDiamonds(setDiamond, addDiamond);
}

void ZRTHelperManager::SetLogicDimondAddDisplayDiamondEx(int setDiamond, int addDiamond,
                                                         Vector3 worldPos, bool isEffect) {
    Hub().bathPlayerData->SetDiamond(setDiamond);
    if (isEffect)
        MainScreen::Shown().OnDiamondEffectEx(setDiamond, MoneyType::Diamond, worldPos, true);
    TellDiamonds(setDiamond, addDiamond);
}

void ZRTHelperManager::TriggerBathLevelUpgrade(const BathLevel& bathLevel) {
    constexpr int none = 0;
    if (bathLevel.lv == none) return;
    MainScreen::Shown().BathLvProcess(bathLevel);
    if (GuideDriver::Get().isGuiding() || !GuideDriver::ForceGuideFinished()) return;
    const UIPage* cashOut = PageMgr::GetPage("UICashOut_Bath");
    if (!bathLevel.triggerUpgrade || (cashOut && cashOut->isActive())) return;
    // This comes after the checks above on purpose: a level held back by the tutorial or the open
    // page is not marked as told, so a later save can still announce it. Once told, the same level
    // is not announced again by the next save.
    if (std::exchange(GetInstance()->toldLevel, bathLevel.lv) == bathLevel.lv) return;
    // The news is only stored here and told when the save asked for below arrives. It copies the
    // level and the reward, because bathLevel may belong to a save that is replaced by then.
    GetInstance()->news = [lv = bathLevel.lv, reward = bathLevel.rewardDiamond] {
        PageMgr::ShowPage("UILevelUpTips_Bath", lv);
        TAManager::TADot(EventName(Config::Bath_TaEventNameEnumConfig::User_level),
                         {{"UserID", Hub().UID()}, {"Lv", lv}, {"Reward", std::to_string(reward)}});
    };
    RefreshSave();
}

void ZRTHelperManager::C2S_GetPlayerData(std::function<void()> open) {
    // Only the latest page is remembered, and a call without one drops a page that was still
    // waiting.
    pageAfterSave = open ? PageMgr::Late(std::move(open)) : nullptr;
    RefreshSave();
}

void ZRTHelperManager::RefreshSave(std::function<void()> then, std::function<void()> onFailure) {
    const Ref<ZRTHelperManager> self = GetInstance();
    // A wrapped callback does nothing once another scene is running. An empty one becomes a
    // callable that does nothing, so those who call then or onFailure need not test them.
    auto inThisScene = [sceneID = RunningScene()](std::function<void()> call) {
        return [call = std::move(call), sceneID] {
            if (call && sceneID == RunningScene()) call();
        };
    };
    if (then || onFailure)
        self->waiting.push_back({inThisScene(std::move(then)), inThisScene(std::move(onFailure))});
    // Several callers share one queued request. AskForSave clears the flag as it starts, so
    // whoever comes later queues a new one.
    if (!std::exchange(self->isQueued, true)) PushToQueue([self] { self->AskForSave(); });
}

void ZRTHelperManager::RefreshSaveSoon() {
    const Ref<ZRTHelperManager> self = GetInstance();
    if (std::exchange(self->isPausing, true)) return;
    StartRoutine(self, [self]() -> Routine {
        co_await Seconds(3.0f);
        // Cleared before the refresh, so that a request which fails at once can begin the next
        // pause. Calls during the three seconds add nothing to it.
        self->isPausing = false;
        RefreshSave();
    });
}

void ZRTHelperManager::CatchUp(int, const Skelmir::Common::Service::ServiceError& error) {
    if (!error.IsRefusal()) TellFailure();
    RefreshSave();
}

// Who begins to wait after the request has left waits for the next answer: this one may be without
// what happened then.
void ZRTHelperManager::AskForSave() {
    isQueued = false;
    if (!isCheckOut) {
        // No request goes out that could free the queue later, so it is done here. The callers
        // stay in waiting for the next attempt.
        FreeQueue();
        return OnGetPlayerData_Failure();
    }
    ServerMessage::C2S_GetPlayerData request;
    request.gsSession = Hub().gsSession;
    const Ref<ZRTHelperManager> self = this;
    const auto reached = std::exchange(waiting, {});
    auto waitOn = [=] {
        self->waiting.insert(self->waiting.end(), reached.begin(), reached.end());
    };
    AskForScene<S2C_GetPlayerData>(
        std::move(request),
        [=](int sendId, const S2C_GetPlayerData& reply) {
            // What the later answer changed is not in this save. Another one is asked for.
            if (IsOvertaken(sendId)) return waitOn();
            self->OnGetPlayerData_Success(reply, reached);
        },
        [=](int, const auto&) {
            // Those who waited are put back before they hear of the failure, so a later save still
            // runs their then. onFailure may therefore be called more than once.
            waitOn();
            for (const Waiting& one : reached) one.onFailure();
            self->OnGetPlayerData_Failure();
        });
}

// Who waits for a page hears of it, unless the page has its own request in the queue.
void ZRTHelperManager::OnGetPlayerData_Failure() {
    // Taking the page out keeps the retry that follows from opening it after the player has been
    // told of the failure.
    if (!isQueued && std::exchange(pageAfterSave, nullptr)) TellFailure(true);
    RefreshSaveSoon();
}

static void RedrawPages(bool isNewDay) {
    const std::vector<UIPage*> shown = PageMgr::GetActivePages();  // a taken packet closes its page
    for (UIPage* page : shown)
        if (page->redraw == UIRedraw::NewSave || (isNewDay && page->redraw == UIRedraw::NewDay))
            page->Refresh();
}

void ZRTHelperManager::OnGetPlayerData_Success(const S2C_GetPlayerData& reply,
                                               const std::vector<Waiting>& reached) {
    // This returns before the exchange, so the current save stays in place.
    if (reply.retCode == RetCodeOtherDevice) {
        PageMgr::ShowPage("UILogin_feedback_Bath", std::string("kx_login_err_vx_repeat_info"));
        return;
    }
    // The old save is needed further down for the guide, the buffs, the camera and the comparison
    // of scene and refresh time. From here on everything that asks the Hub gets the new one.
    const auto before = std::exchange(Hub().bathPlayerData, reply.playerData);
    BathPlayerData& save = *reply.playerData;
    save.KeepGuide(*before);
    // The coins come as strings and must be numbers before the display is synced below.
    save.AllCoinStrToBigint();
    save.diamond.IntToStr();
    save.permanentBuff.Init();
    save.buffData = before->buffData;
    BathBuffModule_S::BathBuffData_S2C(save.buffData_S);
    BathBuffModule_S::BathBuffDataToLogic();
    Hub().modelDisplay->SyncFromPlayerData(true);
    if (save.sceneID == before->sceneID) {
        // Rooms that are new in it widen the bounds as they open.
        save.GetBathStageData().cameraData = before->GetBathStageData().cameraData;
        BathCommandCenterModule::FollowSave();
        Hub().modelRedPackage->FollowSave();
    } else {  // the answer to a move got lost
        Tessel::MessageInt::Send(GameMessageDefine::CreateScene, save.sceneID);
    }
    // The callbacks run only now, when the new save and the models that follow it can be read.
    for (const Waiting& one : reached) one.then();
    OnlyModifyMainCoinDiamondByLogic();
    Tessel::MessageManager::GetInstance()->Send(GameMessageDefine::RefreshTask);
    RedrawPages(save.lastRefreshTime != before->lastRefreshTime);
    std::function<void()> tell;
    // The stored news is taken out first, because the level check may store another one and ask
    // for a further save. That one waits for its own answer; this one is told now, and once.
    if (HasNews()) tell.swap(news);
    TriggerBathLevelUpgrade(save.bathLevel);
    if (tell) tell();
    if (!IsNewsFirst()) {
        if (auto ready = std::exchange(pageAfterSave, nullptr)) ready();
    } else if (pageAfterSave) {
        // The page is handed over to a routine that looks each frame whether the news is done
        // with.
        pageAfterNews = std::exchange(pageAfterSave, nullptr);
        Tessel::Common::RunCoroutine::Run(
            [self = Ref<ZRTHelperManager>(this)] { return self->OpenAfterNews(); });
    }
}

// The tutorial is not interrupted: news wait for the first refresh after it.
bool ZRTHelperManager::HasNews() const { return news && !GuideDriver::Get().isGuiding(); }

// First the player hears the news, and takes the income of the time away.
bool ZRTHelperManager::IsNewsFirst() const {
    return HasNews() ||
           std::ranges::count(PageMgr::GetActivePages(), UICaller::News, &UIPage::caller);
}

Routine ZRTHelperManager::OpenAfterNews() {
    while (IsNewsFirst()) co_await NextFrame();
    // Two routines may wait at once if another save came meanwhile. They share this page, and
    // exchange lets only the first of them open it.
    if (auto ready = std::exchange(pageAfterNews, nullptr)) ready();
}

void ZRTHelperManager::C2S_TransTodayDiamond(const ModelServer::ParamTransTodayDiamond& param) {
    ServerMessage::C2S_TransTodayDiamond request;
    request.transType = param.transType;
    // Success is left to the caller. After an error CatchUp fetches the save, since the local
    // state may no longer match the server.
    AskForScene<S2C_TransTodayDiamond>(std::move(request), param.cbSuccess, CatchUp);
}

int ZRTHelperManager::GetSplitDiamond(const GlobalData::SplitDiamond& share) {
    return share.transTodayDiamond ? share.diamondTomorrow : share.diamondToday;
}

}

namespace Game::ServerMessage {

void RefreshSave() { ZRTHelperManager::RefreshSave(); }

}
