/*
 * Takes a rewarded video through its steps, each begun by the callback of the one before: Play
 * asks the server to start, OnStarted plays the video, OnClosed reports a watched one, OnFinished
 * hands the server's reply to onReward. The waiting page opens in Play and is closed in OnClosed
 * when no reward is asked for, otherwise in OnFinished. PlayDirectly is the step without the
 * server and can be used alone. The Take functions are building blocks for onReward.
 */
#include "ui/bath/reward_video.h"

#include "framework/miner_big_int.h"
#include "game/bath/bath_buff_module_s.h"
#include "game/bath/zrt_helper_manager.h"
#include "game/core/bath_player_data.h"
#include "game/core/game_messages.h"
#include "game/core/global_data_manager.h"
#include "net/ad_proxy_manager.h"
#include "net/model_server.h"
#include "net/sdk_glue.h"
#include "net/server_messages.h"
#include "net/ta_manager.h"
#include "tables/common/TAEvent.h"
#include "ui/framework/page_mgr.h"

namespace Game {

using GlobalData::ModelServer;
using namespace ServerMessage;

static constexpr char waitPage[] = "UIWaitAd_Bath";
static constexpr char platform[] = "csj";

void RewardVideo::PlayDirectly(ADType_Enum type, std::function<void(bool isWatched)> then) {
    ReyunProxyManager::GetInstance()->SetTrackAdClick(platform, GameConst::PangoliniosSlotID);
    ADProxyManager::GetInstance()->PlayAD(
        [then = std::move(then)](int outcome) {
            // Any outcome but Rewarded counts as not watched. The caller hears of it before the
            // analytics do, and since it is called untested, then must not be empty.
            const bool isWatched = outcome == ToponManager::Rewarded;
            then(isWatched);
            ReyunProxyManager::GetInstance()->SetTrackAdShow(platform, GameConst::PangoliniosSlotID,
                                                             isWatched);
        },
        type);
}

void RewardVideo::Play() const {
    if (isAllowed && !isAllowed()) return;
    PageMgr::ShowPage(waitPage);  // a second tap would play a second video
    ModelServer::ParamADStart start;
    start.adID = int(type);
    // The callback holds a copy, because a RewardVideo is often a temporary that is gone by the
    // time the server answers. Later steps copy it again for the same reason.
    start.cbSuccess = [video = *this](int, const S2C_ADRewardStart&) { video.OnStarted(); };
    start.cbFailure = onAnswered;
    Hub().modelServer->PushSend<ModelServer::ParamADStart>(&BathBuffModule_S::C2S_ADRewardStart,
                                                           start);
}

void RewardVideo::OnStarted() const {
    if (onAnswered) onAnswered();
    PlayDirectly(type, [video = *this](bool isWatched) {
        video.OnClosed(isWatched ? ToponManager::Rewarded : ToponManager::ClosedEarly);
    });
}

void RewardVideo::OnClosed(int outcome) const {
    const bool isWatched = outcome == ToponManager::Rewarded;
    // The switch is asked again, as it may have been turned off while the video ran. In that case
    // a watched video ends without a request, and onClosedEarly stays silent because the player
    // did not break it off.
    if (!isWatched || (isAllowed && !isAllowed())) {
        PageMgr::ClosePage(waitPage);
        if (!isWatched && onClosedEarly) onClosedEarly();
        return;
    }
    ModelServer::ParamADFinish finish;
    finish.adID = int(type);
    finish.extra = extra;
    finish.cbSuccess = [video = *this](int, const S2C_ADRewardFinish& reply) {
        video.OnFinished(reply);
    };
    finish.cbFailure = onAnswered;
    Hub().modelServer->PushSend<ModelServer::ParamADFinish>(&BathBuffModule_S::C2S_ADRewardFinish,
                                                            finish);
}

void RewardVideo::OnFinished(const S2C_ADRewardFinish& reply) const {
    PageMgr::ClosePage(waitPage);
    // For a red package the counters in the reply are passed over and the player's own stay as
    // they were.
    if (type != ADType_Enum::PickRedPackage) {
        Hub().bathPlayerData->numADQuickMoney = reply.numADQuickMoney;
        Hub().bathPlayerData->numADTotal = reply.numADTotal;
    }
    // Called without a test, unlike onAnswered and onClosedEarly: an empty onReward would throw
    // here.
    onReward(reply);
    TAManager::TADot("RewardAD", {{"ADType", int(type)}});
}

void RewardVideo::TakeBuffs(const S2C_ADRewardFinish& reply) {
    BathBuffModule_S::BathBuffData_S2C(reply.buffData_S);
    BathBuffModule_S::BathBuffDataToLogic();
    // Sent last, so that listeners run after the new buff data has been taken in.
    MessageCenter::BroadcastNum::Send(MessageCenter::GameMessageDefine::AddBuff, reply.buffID, 0.0f,
                                      BigInt(0));
}

void RewardVideo::TakeCoins(ADType_Enum type, const BigInt& left, const BigInt& amount) {
    ZRTHelperManager::SetLogicCoinAddDisplayCoin(left.get_str(), amount.get_str());
    ZRTHelperManager::OnlyMoneyEff(amount);
    TellReward(type, ADRewardType::Coin, Tessel::MinerBigInt::ToDisplay(amount));
}

void RewardVideo::TakeDiamonds(const S2C_ADRewardFinish& reply) {
    // Without diamonds neither the balance nor the analytics are touched.
    if (reply.rewardDiamond <= 0) return;
    ZRTHelperManager::SetLogicDimondAddDisplayDiamond(reply.leftDiamond, reply.rewardDiamond, true,
                                                      reply.leftDiamondTomorrow);
    TellReward(ADType_Enum(reply.adID), ADRewardType::Diamond, std::to_string(reply.rewardDiamond));
}

void RewardVideo::TellReward(ADType_Enum type, ADRewardType kind, const std::string& amount) {
    // Amount is text because coins arrive in their display form, while diamonds are a plain
    // number.
    TAManager::TADot(EventName(Config::Bath_TaEventNameEnumConfig::ZRTRewardAD),
                     {{"UserID", Hub().UID()},
                      {"ADType", int(type)},
                      {"ADRewardType", int(kind)},
                      {"Amount", amount}});
}

}
