/*
 * Shows what the centre earned while the player was away and lets a video pay it again. Refresh
 * takes the server's answer from the page data and holds its coins back from the coins shown on
 * the main screen. Hide lets them go with the money effect. A tap on the double button runs from
 * the video through the queue to C2S_OfflineReward, and OnPaid books the answer. The held amount
 * lives both in bigReward and in heldCoins, so it must change through HoldBack alone.
 */
#include "ui/bath/ui_offline_bath.h"

#include "framework/miner_big_int.h"
#include "game/bath/model_display.h"
#include "game/bath/zrt_helper_manager.h"
#include "game/core/bath_player_data.h"
#include "game/core/global_data_manager.h"
#include "net/client_messages.h"
#include "net/game_server.h"
#include "net/server_messages.h"
#include "net/ta_manager.h"
#include "ui/bath/reward_video.h"
#include "ui/framework/page_mgr.h"

using namespace Game;
using namespace Game::ServerMessage;
using Tessel::MinerBigInt;

// Every way out of the video and its request has to close this page: not watched, no longer
// offline, failed and paid.
static constexpr char videoPage[] = "UIWaitAd_Bath";
static constexpr ADType_Enum video = ADType_Enum::OfflineReward;

void UIoffline_Bath::Awake(Ref<SceneObject> view) {
    OrdinaryPage::Awake(view);
    BindClose("Button");
    RegistBtnAndClick("info_group/2xButton", [this] { OnReceiveDbOfflineInCome(); });
}

void UIoffline_Bath::Refresh() {
    const auto* away = std::any_cast<Reply>(&m_data);
    // The pointer form of any_cast gives null instead of throwing, so a page opened without an
    // answer just closes.
    if (!away) return PageMgr::ClosePage(this);
    HoldBack(BigInt(away->rewardCoin, 10));
    Write("info_group/jindutiaobg/content/Text", MinerBigInt::ToDisplay(bigReward));
    Write("tipsbg/offlinetime", GetL10NString("offline_time", away->offlineSecond / 60,
                                              float(away->logicOfflineSecond / 60)));
    Write("tipsbg/offlinetimetips",
          GetL10NString("offline_tips1", float(away->maxOfflineSecond / 60)));
}

// The balance has the coins already. The player sees them come when the page closes.
void UIoffline_Bath::HoldBack(const BigInt& coins) {
    // Only the difference is added, so a second Refresh with the same answer holds nothing twice.
    // With 500 held, HoldBack(500) adds 0 and HoldBack(0) takes 500 off.
    Hub().modelDisplay->heldCoins += coins - bigReward;
    bigReward = coins;
}

void UIoffline_Bath::Hide() {
    OrdinaryPage::Hide();
    // Copied first, because HoldBack(0) clears bigReward. After OnPaid it is 0 already, and no
    // second effect is played.
    const BigInt coins = bigReward;
    HoldBack(0);
    if (coins > 0) ZRTHelperManager::OnlyMoneyEff(coins);
}

void UIoffline_Bath::OnReceiveDbOfflineInCome() {
    RewardVideo::PlayDirectly(video, [this](bool isWatched) {
        if (!isWatched) return PageMgr::ClosePage(videoPage);
        PushToQueue([this] { C2S_OfflineReward(int(video)); });
    });
}

void UIoffline_Bath::C2S_OfflineReward(int adID) {
    // No request goes out here, so the turn in the queue has to be handed on by hand.
    if (!ZRTHelperManager::GetInstance()->isOffline) {
        PageMgr::ClosePage(videoPage);
        return FreeQueue();
    }
    C2S_OfflineRewardEx request;
    request.AddBaseParam();
    request.AddParam("uid", PlayerUID());
    request.AddParam("opType", request.opType);
    request.AddParam("adID", std::to_string(request.adID = adID));
    // The field and the parameter get the same value in one step. The fraction is cut off after
    // scaling: 12.3456 is sent as 12345.
    request.AddParam("ecpm", std::to_string(request.ecpm = int(Hub().ecpm * 1000)));
    request.AddParam("network_placement_id",
                     request.network_placement_id = Hub().network_placement_id);
    request.SignatureEx();
    AskForScene<Reply>(
        request, [this](int, const Reply& reply) { OnPaid(reply); },
        [this](int sendId, const auto& error) {
            PageMgr::ClosePage(videoPage);
            // Refused: it is paid already, and only the answer got lost.
            if (error.IsRefusal()) PageMgr::ClosePage(this);
            ZRTHelperManager::CatchUp(sendId, error);
        });
}

void UIoffline_Bath::OnPaid(const Reply& reply) {
    PageMgr::ClosePage(videoPage);
    Hub().bathPlayerData->numADQuickMoney = reply.numADQuickMoney;
    Hub().bathPlayerData->numADTotal = reply.numADTotal;
    // With -1 the counters above are still taken over, but nothing is paid and the page stays open
    // with its coins held.
    if (reply.adID == -1) return;
    HoldBack(0);  // the effect that follows shows them, too
    ZRTHelperManager::SetLogicCoinAtOfflineAD(reply.leftCoin, reply.rewardCoin);
    ZRTHelperManager::TriggerBathLevelUpgrade(reply.bathLevel);
    PageMgr::ClosePage(this);
    TAManager::TADot("RewardAD", {{"ADType", int(video)}});
    RewardVideo::TellReward(video, ADRewardType::Coin, MinerBigInt::ToDisplay(reply.rewardCoin));
    if (reply.rewardDiamond <= 0) return;
    ZRTHelperManager::SetLogicDimondAddDisplayDiamond(reply.leftDiamond, reply.rewardDiamond, true,
                                                      reply.leftDiamondTomorrow);
    RewardVideo::TellReward(video, ADRewardType::Diamond,
                            MinerBigInt::ToDisplay(BigInt(reply.rewardDiamond)));
}
