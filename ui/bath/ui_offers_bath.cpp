/*
 * Runs the pages of three rewarded videos: speed, passengers and quick money. OfferPage does what
 * they share: Video describes the video and how it can end, and a reward closes the page and then
 * goes to the TakeReward of the page in question. Hiding the page or closing the video early tells
 * the main screen, which starts the pause before the next offer. Quick money also asks the server
 * beforehand what it would pay.
 */
#include "ui/bath/ui_offers_bath.h"

#include "framework/messages.h"
#include "framework/miner_big_int.h"
#include "game/bath/bath_scene_tags.h"
#include "game/bath/zrt_helper_manager.h"
#include "game/core/bath_player_data.h"
#include "game/core/game_message_define.h"
#include "game/core/global_data_manager.h"
#include "net/client_messages.h"
#include "net/game_server.h"
#include "net/server_messages.h"
#include "platform/log.h"
#include "tables/bath/bath_buff.h"
#include "ui/framework/page_mgr.h"

#include <cmath>

using namespace Game;
using namespace Game::ServerMessage;

// Whole minutes, or two decimals.
static std::string Minutes(double seconds) {
    // 120 seconds read as 2, 90 seconds as 1.50.
    return Format(std::fmod(seconds, 60) != 0 ? "{0:F2}" : "{0}", seconds / 60);
}

void OfferPage::Awake(Ref<SceneObject> view) {
    VideoPage::Awake(view);
    BtnAD = RegistBtnAndClick("info_group/2xButton", [this] { OnWatchAD(); });
    BindClose("info_group/Button");
}

void OfferPage::TellMainScreen() const {
    // UIMain_Bath::OnADPlayEnd compares this type with those of its offers. Without the message
    // the offer would stay in state Hide and not return.
    Tessel::MessageInt::Send(MessageCenter::GameMessageDefine::ADPlayEnd, int(type));
}

void OfferPage::Hide() {
    OrdinaryPage::Hide();
    TellMainScreen();
}

RewardVideo OfferPage::Video() {
    // Both handlers hold this page, so it has to exist until the video is over.
    return {.type = type,
            .onClosedEarly =
                [this] {
                    Log::Info("Play ad error");
                    // The page isn't closed here; just the pause of the offer starts anew.
                    TellMainScreen();
                },
            .onReward =
                [this](const S2C_ADRewardFinish& reply) {
                    PageMgr::ClosePage(this);
                    TakeReward(reply);
                }};
}

void UIspeed_Bath::Awake(Ref<SceneObject> view) {
    OfferPage::Awake(view);
    // Written once in Awake, so a later change of the duration doesn't reach this text.
    Write("info_group/txt",
          GetL10NString("speed_tips",
                        Minutes(Hub().bathPlayerData->buffData.GetSpeedFastSingleTime())));
}

void UIspeed_Bath::TakeReward(const S2C_ADRewardFinish& reply) {
    RewardVideo::TakeBuffs(reply);
    // Started by hand after the buff is taken, since RefreshBuffs on the main screen only stops
    // the effect.
    BathSceneEffectTagManager::GetInstance()->PlayEffect();
    Log::Info("员工激励广告播放完毕");
    RewardVideo::TakeDiamonds(reply);
}

void UIpassengers_Bath::Awake(Ref<SceneObject> view) {
    // A row index in the buff table, whose time is in seconds.
    constexpr int passengers = 4;
    OfferPage::Awake(view);
    Write("info_group/txt",
          GetL10NString("passengers_tips",
                        Minutes(Config::bath_buffConfig::getInstace().Row(passengers).time)));
}

void UIpassengers_Bath::TakeReward(const S2C_ADRewardFinish& reply) {
    RewardVideo::TakeBuffs(reply);
    Log::Info("客流量广告播放完毕");
    RewardVideo::TakeDiamonds(reply);
}

// Until the server has counted.
void UIquickmoney_Bath::Refresh() {
    // Replaces the sum of an earlier visit, and both icons go with it, so that no old offer is
    // shown during the wait.
    Write("info_group/jindutiaobg/content/Text", GetL10NString("kx_quickmoney_info"));
    RegistObject("info_group/jindutiaobg/content/money")->SetActive(false);
    RegistObject("info_group/jindutiaobg/content/diamond")->SetActive(false);
    QueueForScene<S2C_QuickMoneyShow>(
        C2S_QuickMoneyShow(),
        [this](int, const S2C_QuickMoneyShow& reply) { ShowOffer(reply.reward); });
}

void UIquickmoney_Bath::ShowOffer(const std::string& reward) {
    // The first number is the kind, 0 for coins and 1 for diamonds, the second the sum. An empty
    // list leaves the waiting text in place.
    const std::vector<BigInt> offer = Amounts(reward, 2);
    if (offer.empty()) return;
    RegistObject("info_group/jindutiaobg/content/money")->SetActive(offer[0] == 0);
    RegistObject("info_group/jindutiaobg/content/diamond")->SetActive(offer[0] == 1);
    Write("info_group/jindutiaobg/content/Text", Tessel::MinerBigInt::ToDisplay(offer[1]));
}

RewardVideo UIquickmoney_Bath::Video() {
    RewardVideo video = OfferPage::Video();
    // The flag is read when the video asks, not when this description is made, so a change in
    // between counts.
    video.isAllowed = [] { return ZRTHelperManager::GetInstance()->isQuickMoney; };
    return video;
}

void UIquickmoney_Bath::TakeReward(const S2C_ADRewardFinish& reply) {
    Log::Info("天使投资广告播放成功");
    // Three numbers are needed here: the kind, the amount and the coins left. Without them the
    // diamonds and the level below are skipped too.
    const std::vector<BigInt> paid = Amounts(reply.strVal, 3);
    if (paid.empty()) return;
    const BigInt &kind = paid[0], &amount = paid[1], &leftCoins = paid[2];
    // Only kind 0 books coins. The diamonds come from the reply itself, so that call needs no test
    // of the kind.
    if (kind == 0) RewardVideo::TakeCoins(type, leftCoins, amount);
    RewardVideo::TakeDiamonds(reply);
    ZRTHelperManager::TriggerBathLevelUpgrade(reply.bathLevel);
}
