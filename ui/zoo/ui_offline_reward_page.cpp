/*
 * Shows what an absence earned and pays it out, as it stands or multiplied by way of a video.
 * Refresh fetches the unpaid reward into a field that both buttons pay from through
 * ActualEarnings, so the sum paid is the sum last drawn. Closing follows the payment, and Hide
 * resets the absence and brings the main buttons back.
 */
#include "ui/zoo/ui_offline_reward_page.h"

#include "framework/miner_big_int.h"
#include "game/core/game_messages.h"
#include "game/core/global_data_manager.h"
#include "game/zoo/game_point_new.h"
#include "game/zoo/player_data.h"
#include "game/zoo/zoo_messages.h"
#include "game/zoo/zoo_pages.h"
#include "net/fake_mopub.h"
#include "tables/zoo/global.h"
#include "ui/framework/page_mgr.h"

using Game::AdTagFM;
using Tessel::MinerBigInt;
using ID = Game::MessageCenter::GameMessageDefine;

static const std::string amounts = "UIAdvertUpper/UiBg/TextGroup/";
static const std::string times = "UIAdvertLower/UiBg/";

// Another absence may be added while it is open.
UIOfflineRewardPage::UIOfflineRewardPage() : ZooPage("uiprefab/NewIdleAdvertActivity") {
    RefreshOn({ID::UIMessage_OpenOfflinePage});
}

void UIOfflineRewardPage::Awake(Ref<SceneObject> view) {
    ZooPage::Awake(view);
    RegistBtnAndClick("ButtonGroup/ADButton", [this] { OnClickADButton(); });
    RegistBtnAndClick("ButtonGroup/DrawButton", [this] { OnClickDrawButton(); });
}

void UIOfflineRewardPage::Refresh() {
    reward = Game::OfflineReward::Unpaid();
    // With nothing unpaid the page closes itself before any text is written.
    if (reward.minutes == 0) return PageMgr::ClosePage(this);
    Write(amounts + "GoldNumber", MinerBigInt::ToDisplay(reward.coins));
    Write(amounts + "LoveNumber", MinerBigInt::ToDisplay(reward.hearts));
    // The parent is switched rather than the number, so whatever stands beside the number goes
    // with it. It is set on each refresh, because a later absence may bring the first hearts.
    gameObject->Child(amounts + "LoveNumber")->Parent()->SetActive(reward.hearts > 0);
    Write(times + "TextGroup/TitleText", GetL10NString("Ui_Text_173", reward.minutes));
    Write(times + "TextGroup/TimeText", GetL10NString("Ui_Text_173", reward.limit));
    RegistCompent<Slider>(times + "Schedule/Slider")
        ->SetValue(AddPercentage(reward.minutes, reward.limit));
}

void UIOfflineRewardPage::Hide() {
    ZooPage::Hide();
    Hub().offlineSeconds = 0;
    Hub().isTestOfflineRewardPage = false;
    // CalcOffline of the test window sets this time and the flag above; both are withdrawn here so
    // that a tried absence ends with the page.
    Hub().isTestOfflineRewardTime = -1;
    ShowMainButtons(true);
}

void UIOfflineRewardPage::OnClickADButton() {
    Game::GamePoint_New::GetInstance()->GamePoint_AD_Start(AdTagFM::Add_Offline_Advert);
    Game::FakeMopub::GetInstance()->ShowRewardedAd(
        [this](bool isWatched) { OnGetIsLockAdsSucceedBool(isWatched); });
}

void UIOfflineRewardPage::OnGetIsLockAdsSucceedBool(bool) {
    using Game::MessageCenter::AdWatchComplete;
    // The factor comes from the table: at 3, a reward of 100 coins pays 300, while the draw button
    // passes 1 and pays 100.
    ActualEarnings(Config::globalConfig::getInstace().WaitingADProfit);
    Zoo().playerNumberOfVideosWatched.SetNumberOfVideoViews(AdTagFM::Add_Offline_Advert);
    AdWatchComplete::Send(AdWatchComplete::AdType_RewardedVideo, "Add_Offline_Advert");
}

void UIOfflineRewardPage::ActualEarnings(int times) {
    // A video reports back later, when the page may already be closed; then nothing is paid.
    if (!isActive()) return;
    using Game::MessageCenter::SetValueOfPlayerData;
    SetValueOfPlayerData::Send(ID::AddCoinOfPlayerDataMSSC, 0, BigInt(reward.coins * times), 0);
    SetValueOfPlayerData::Send(ID::AddHeartOfPlayerData, 0, BigInt(reward.hearts * times), 0);
    // The main page must exist by now, since both effects run on it.
    auto* mainPage = PageMgr::GetPage<Game::ZooMainPage>();
    mainPage->OnMoneyEffect();
    if (reward.hearts > 0) mainPage->OnHeardEffect();
    PageMgr::ClosePage(this);
}
