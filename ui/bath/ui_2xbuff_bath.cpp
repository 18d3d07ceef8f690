/*
 * Shows the running income promotion and the progress towards a present of diamonds, and lets the
 * player watch a video or take the present. Opening the page asks the server for the count of
 * videos and the seconds left to wait. From then on the page keeps both itself: Tick counts the
 * wait down and redraws, and a rewarded video adds one to the count. Taking the present is a
 * request of its own, and its reply closes the page.
 */
#include "ui/bath/ui_2xbuff_bath.h"

#include "framework/math_f.h"
#include "game/bath/zrt_helper_manager.h"
#include "game/core/bath_player_data.h"
#include "game/core/game_messages.h"
#include "game/core/global_data_manager.h"
#include "game/core/model_permanent_buff.h"
#include "net/client_messages.h"
#include "net/game_server.h"
#include "net/server_messages.h"
#include "platform/clock.h"
#include "platform/log.h"
#include "tables/bath/bath_buff.h"
#include "tables/bath/bath_global.h"
#include "ui/framework/page_mgr.h"

#include <algorithm>

using namespace Game;
using namespace Game::ServerMessage;
using ID = MessageCenter::GameMessageDefine;
using Tessel::Math_F;

static constexpr int limitNum = 6;  // promotions that count

void UI2xbuff_Bath::Awake(Ref<SceneObject> view) {
    VideoPage::Awake(view);
    ImgBar = RegistCompent<Image>("info_group/jindutiaobg/bar");
    TxtTime = RegistCompent<Text>("info_group/jindutiaobg/time");
    const std::string reward = "info_groupdown/jindutiaobg/";
    ImgRewardBar = RegistCompent<Image>(reward + "bar");
    TxtRewardCDTime = RegistCompent<Text>(reward + "diamondreward/cdtime");
    BtnReceiveReward =
        RegistBtnAndClick(reward + "diamondreward/Button", [this] { OnReceiveReward(); });
    Write(reward + "diamondreward/title",
          std::to_string(Config::bath_globalConfig::getInstace().buff2x_diamond));
    btnAD = RegistBtnAndClick("info_groupdown/Button", [this] { OnWatchAD(); });
}

void UI2xbuff_Bath::Active() {
    VideoPage::Active();
    // Both fields change when the reply arrives, so until then, and after a failure, the page
    // draws the values it had before.
    QueueForScene<S2C_CouldDoubleIncomeCoin>(
        C2S_CouldDoubleIncomeCoin(),
        [this](int, const S2C_CouldDoubleIncomeCoin& reply) {
            diamondRewardLeftTime = float(reply.leftSecond);
            count2x = reply.count;
            RefreshReward();
        },
        [](int, const auto&) { Log::Error("OnADFailure"); });
}

void UI2xbuff_Bath::Refresh() {
    constexpr int incomePlus = 3;
    // The step is a fraction of the income. With a step of 0.5 the marks read x1.5, x2 and so on
    // up to x4, and the tip says 50%.
    const float step = Hub().modelPermanentBuff->GetBuffVal(TypePermanentBuff::DoubleInComeBuff) +
                       Config::bath_buffConfig::getInstace().Row(incomePlus).multiple;
    for (int i = 0; i < limitNum; ++i)
        Write(Format("number{0}", i), Format("x{0}", step * float(i + 1) + 1));
    Write("info_group/tips", GetL10NString("2xbuff_tips", Format("{0}%", step * 100)));
    RefreshBuff();
    RefreshReward();
}

void UI2xbuff_Bath::RefreshBuff() {
    const auto buff = Hub().bathPlayerData->buffData.GetBuff(BuffType::RatioCoinInComeAdd);
    const bool isRunning = buff && buff->CD.cd > 0;
    // buffVal counts steps here, so a value of 3 fills half of the bar. The buff may be null,
    // which isRunning has ruled out before it is read.
    ImgBar->fillAmount = isRunning ? buff->buffVal / float(limitNum) : 0;
    TxtTime->SetContent(isRunning ? Math_F::OnDounbleToFormatTime_Anhour(int(buff->CD.cd)) : "");
    // The button is off just while the buff runs with a full count. Once the buff has run out,
    // another video may be watched, so count2x can pass limitNum.
    btnAD->interactable = !isRunning || count2x < limitNum;
}

void UI2xbuff_Bath::RefreshReward() {
    const bool isWaiting = diamondRewardLeftTime > 0;
    // The count can be above the limit: 7 of 6 would overfill the bar without the cap.
    ImgRewardBar->fillAmount = std::min(float(count2x) / float(limitNum), 1.0f);
    TxtRewardCDTime->SetContent(Math_F::OnDounbleToFormatTime_Anhour(int(diamondRewardLeftTime)));
    TxtRewardCDTime->Owner().SetActive(isWaiting);
    // The present needs both a finished wait and a full count. While the wait lasts, the countdown
    // stands there instead.
    BtnReceiveReward->Owner().SetActive(!isWaiting && count2x >= limitNum);
}

void UI2xbuff_Bath::Tick(int) {
    if (Hub().isLoadingScene) return;
    // This comes before the check for a shown page, so the wait goes on in ticks that find the
    // page hidden. The last step may end a little below zero, which is why the tests ask for more
    // than zero.
    if (diamondRewardLeftTime > 0) diamondRewardLeftTime -= Clock::FrameSeconds();
    if (!isActive()) return;
    RefreshBuff();
    RefreshReward();
}

RewardVideo UI2xbuff_Bath::Video() {
    return {.type = ADType_Enum::DoubleInCome, .onReward = [this](const S2C_ADRewardFinish& reply) {
                ++count2x;
                RewardVideo::TakeBuffs(reply);
                MessageCenter::BroadcastNum::Send(ID::AddDeBuff, 0, 1.0f, BigInt(0));
                Log::Info("双倍收益广告播放成功");
                RewardVideo::TakeDiamonds(reply);
                // Comes last, so that it draws the buff and the count that this reply has just
                // changed.
                Refresh();
            }};
}

void UI2xbuff_Bath::OnReceiveReward() {
    QueueForScene<S2C_DoubleIncomeCoin>(
        C2S_DoubleIncomeCoin(),
        [this](int, const S2C_DoubleIncomeCoin& reply) {
            ZRTHelperManager::SetLogicDimondAddDisplayDiamond(reply.leftDimond, reply.dimond, true,
                                                              -1);
            RewardVideo::TellReward(ADType_Enum::DoubleInCome, ADRewardType::Diamond,
                                    std::to_string(reply.dimond));
            PageMgr::ClosePage(this);
        },
        [](int, const auto&) {
            // A failure leaves the page open, with the count and the wait as they were, and has
            // the save fetched again.
            Log::Error("OnADFailure");
            ZRTHelperManager::RefreshSave();
        });
}
