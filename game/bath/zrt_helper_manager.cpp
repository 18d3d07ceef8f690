#include "game/bath/zrt_helper_manager.h"

#include "framework/run_coroutine.h"
#include "game/bath/bath_buff_module_s.h"
#include "game/bath/bath_command_center_module.h"
#include "game/bath/model_display.h"
#include "game/bath/model_red_package.h"
#include "game/core/bath_player_data.h"
#include "game/core/game_manager.h"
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
#include <string_view>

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
    Hub().modelDisplay->WarpAddCoin(BigInt(addCoin, 10), true);
    SetLogicCoin(setCoin);
}

void ZRTHelperManager::SetLogicCoinAtOfflineAD(const std::string& setCoin,
                                               const std::string& addCoin) {
    const BigInt added(addCoin, 10);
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
    if (!MainScreen::IsShown()) return;
    MainScreen::Shown().OnMoneyEffect(0, MoneyType::Money, false);
    BroadcastValueOfPlayerData::Send(GameMessageDefine::BroadcastViewFinishModifyCoin, 0, 0, 0,
                                     coin);
}

void ZRTHelperManager::OnlyModifyMainCoinDiamondByLogic() {
    MainScreen::Shown().OnlyModifyMainCoinByLogic();
    MainScreen::Shown().OnlyModifyMainDiamondByLogic();
}

static void TellDiamonds(int setDiamond, int addDiamond) {
    MainScreen::Shown().FloatRedPackage(addDiamond);
    BroadcastValueOfPlayerData::Send(GameMessageDefine::BroadcastFinishModifyDiamond, setDiamond,
                                     addDiamond, 0, 0);
}

void ZRTHelperManager::SetLogicDimondAddDisplayDiamond(int setDiamond, int addDiamond,
                                                       bool isEffect, int tomorrowDiamond) {
    BathPlayerData& save = *Hub().bathPlayerData;
    save.SetDiamond(setDiamond);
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
    if (std::exchange(GetInstance()->toldLevel, bathLevel.lv) == bathLevel.lv) return;
    GetInstance()->news = [lv = bathLevel.lv, reward = bathLevel.rewardDiamond] {
        PageMgr::ShowPage("UILevelUpTips_Bath", lv);
        TAManager::TADot(EventName(Config::Bath_TaEventNameEnumConfig::User_level),
                         {{"UserID", Hub().UID()}, {"Lv", lv}, {"Reward", std::to_string(reward)}});
    };
    RefreshSave();
}

void ZRTHelperManager::C2S_GetPlayerData(std::function<void()> action) {
    this->action = action ? PageMgr::Late(std::move(action)) : nullptr;
    RefreshSave();
}

void ZRTHelperManager::RefreshSave(std::function<void(bool isFresh)> then) {
    PushToQueue([self = Ref<ZRTHelperManager>(GetInstance()), then = std::move(then)] {
        self->AskForSave(then);
    });
}

void ZRTHelperManager::CatchUp(int, const Skelmir::Common::Service::ServiceError& error) {
    if (!error.IsRefusal()) TellFailure();
    RefreshSave();
}

// The server has answered a later request already. What that changed is not in the save.
static bool IsOvertaken(int sendId) {
    using Skelmir::Common::ServiceRequest;
    const auto& sending = ServiceRequest::sendingDic;
    const auto later = std::distance(sending.upper_bound(sendId), sending.end());
    return later < ServiceRequest::sendId - sendId;
}

void ZRTHelperManager::AskForSave(const std::function<void(bool isFresh)>& then) {
    if (!isCheckOut) {
        FreeQueue();
        return then(false);
    }
    ServerMessage::C2S_GetPlayerData request;
    request.gsSession = Hub().gsSession;
    const Ref<ZRTHelperManager> self = this;
    AskForScene<S2C_GetPlayerData>(
        std::move(request),
        [=](int sendId, const S2C_GetPlayerData& reply) {
            if (IsOvertaken(sendId)) return RefreshSave(then);
            self->OnGetPlayerData_Success(reply, then);
        },
        [=](int, const auto&) {
            then(false);
            // Who waits for a page hears of it.
            if (std::exchange(self->action, nullptr)) TellFailure();
        });
}

// Redraws what the server counts by the day. The main screen asks it for more, so it waits for a
// new day.
static void RedrawDailyPages(bool isNewDay) {
    static constexpr std::string_view pages[] = {"UIChest_Bath", "UILuckyWheelPanel_Bath",
                                                 "UIBank_Bath", "UIFriend_Bath"};
    for (UIPage* page : PageMgr::GetActivePages())
        if (std::ranges::count(pages, page->name) || (isNewDay && page->name == "UIMain_Bath"))
            page->Refresh();
}

void ZRTHelperManager::OnGetPlayerData_Success(const S2C_GetPlayerData& reply,
                                               const std::function<void(bool isFresh)>& then) {
    if (reply.retCode == RetCodeOtherDevice) {
        PageMgr::ShowPage("UILogin_feedback_Bath", std::string("kx_login_err_vx_repeat_info"));
        return;
    }
    const auto before = std::exchange(Hub().bathPlayerData, reply.playerData);
    if (GameManager* manager = GameManager::GetInstance()) manager->InitCameraData();
    BathPlayerData& save = *reply.playerData;
    save.KeepGuide(*before);
    save.AllCoinStrToBigint();
    save.diamond.IntToStr();
    save.permanentBuff.Init();
    save.buffData = before->buffData;
    BathBuffModule_S::BathBuffData_S2C(save.buffData_S);
    BathBuffModule_S::BathBuffDataToLogic();
    Hub().modelDisplay->SyncFromPlayerData(true);
    if (save.sceneID == before->sceneID) {
        BathCommandCenterModule::FollowSave();
        Hub().modelRedPackage->FollowSave();
    } else {  // the answer to a move got lost
        Tessel::MessageInt::Send(GameMessageDefine::CreateScene, save.sceneID);
    }
    then(true);
    OnlyModifyMainCoinDiamondByLogic();
    Tessel::MessageManager::GetInstance()->Send(GameMessageDefine::RefreshTask);
    RedrawDailyPages(save.lastRefreshTime != before->lastRefreshTime);
    std::function<void()> tell;
    if (HasNews()) tell.swap(news);
    TriggerBathLevelUpgrade(save.bathLevel);
    if (tell) tell();
    if (!IsPageDisplaced()) {
        if (auto ready = std::exchange(action, nullptr)) ready();
    } else if (action) {
        displaced = std::exchange(action, nullptr);
        Tessel::Common::RunCoroutine::Run(
            [self = Ref<ZRTHelperManager>(this)] { return self->OpenAfterNews(); });
    }
}

// The tutorial is not interrupted: news wait for the first refresh after it.
bool ZRTHelperManager::HasNews() const { return news && !GuideDriver::Get().isGuiding(); }

// First the player hears the news, and takes the income of the time away.
bool ZRTHelperManager::IsPageDisplaced() const {
    static constexpr std::string_view first[] = {"UILevelUpTips_Bath", "UICashOutTips_Bath",
                                                 "UIoffline_Bath"};
    return HasNews() || std::ranges::any_of(PageMgr::GetActivePages(), [](const UIPage* page) {
               return std::ranges::count(first, page->name);
           });
}

Routine ZRTHelperManager::OpenAfterNews() {
    while (IsPageDisplaced()) co_await NextFrame();
    if (auto ready = std::exchange(displaced, nullptr)) ready();
}

void ZRTHelperManager::C2S_TransTodayDiamond(const ModelServer::ParamTransTodayDiamond& param) {
    ServerMessage::C2S_TransTodayDiamond request;
    request.transType = param.transType;
    AskGameServer<S2C_TransTodayDiamond>(std::move(request), param.cbSuccess, CatchUp);
}

int ZRTHelperManager::GetSplitDiamond(const GlobalData::SplitDiamond& share) {
    return share.transTodayDiamond ? share.diamondTomorrow : share.diamondToday;
}

}
