/*
 * Offers hearts or balloon coins for a video and pays out when the ad calls back. Refresh takes
 * the offer from m_data into adTagFM, and that tag picks the words, the icon and the amount. The
 * amount waits in coin, so LockAdsSucceed pays the sum the page last showed. Payment, task
 * progress and the balloon's departure go out as messages; then the page closes, and its Hide
 * brings the main buttons back.
 */
#include "ui/zoo/ui_new_idle_advert_page.h"

#include "framework/miner_big_int.h"
#include "framework/run_coroutine.h"
#include "game/core/game_messages.h"
#include "game/core/global_data_manager.h"
#include "game/zoo/game_point_new.h"
#include "game/zoo/player_data.h"
#include "game/zoo/player_data_module.h"
#include "game/zoo/zoo_income.h"
#include "game/zoo/zoo_messages.h"
#include "game/zoo/zoo_pages.h"
#include "net/fake_mopub.h"
#include "tables/zoo/global.h"
#include "ui/framework/page_mgr.h"

using Game::AdTagFM;
using Tessel::MinerBigInt;
using ID = Game::MessageCenter::GameMessageDefine;

static constexpr AdTagFM heartOffer = AdTagFM::Add_Heart_Advert;
static constexpr AdTagFM balloonOffer = AdTagFM::Add_Viptiming_Advert;
static const std::string offer = "UIPage/AdvertInfoGroup/AdvertGroup/";
static const std::string bonus = "UIPage/AdvertInfoGroup/RewardGroup/";

static void Send(int messageID) { Tessel::MessageManager::GetInstance()->Send(messageID); }

void UINewIdleAdvertPage::Awake(Ref<SceneObject> view) {
    ZooPage::Awake(view);
    RegistBtnAndClick(offer + "ReceiveButton", [this] { OnClickAdvertGroup_ReceiveButton(); });
}

void UINewIdleAdvertPage::Refresh() {
    // The pointer form of any_cast gives null for an empty or different value instead of throwing,
    // so the page can also open without an offer.
    const auto* asked = std::any_cast<AdTagFM>(&m_data);
    const bool isKnown = asked && (*asked == heartOffer || *asked == balloonOffer);
    adTagFM = isKnown ? *asked : AdTagFM{};
    InitCompentToAdTagFM();
    // Needs adTagFM set first; if neither offer matches, coin keeps its last value.
    CalcOfflineRewardCoin();
    Write(offer + "Text_2", MinerBigInt::ToDisplay(coin));
}

void UINewIdleAdvertPage::InitCompentToAdTagFM() {
    const int watched = Zoo().playerNumberOfVideosWatched.playerWatchAdsVideoCount;
    const int need = Constants().AdvertRewardNumber;
    Write(bonus + "Text_2", GetL10NString("Ui_Text_127", watched, need));
    RegistCompent<Slider>(bonus + "Slider")->SetValue(AddPercentage(watched, need));
    Write(bonus + "ReceiveButton/NumberText",
          MinerBigInt::ToDisplay(Game::PlayerDataModule::OnGetAdvertGoldCoin()));
    // The second argument says whether the button can be pressed, so the bonus is only on display
    // here.
    SwitchButtonUnClickable(RegistCompent<Button>(bonus + "ReceiveButton"), false);

    auto present = [this](const char* name, const char* words, const std::string& icon) {
        Write("AdvertName", GetL10NString(name));
        Write("WordText", GetL10NString(words));
        Draw(offer + "RewardIcon", SpriteOf(icon));
    };
    if (adTagFM == heartOffer)
        present("Ui_Text_187", "zoo_hearts_word", Constants().AdvertAddLoveItem);
    if (adTagFM == balloonOffer)
        present("Ui_Text_111", "Ui_Text_112", Constants().AdvertAddFreeItem);
    Game::GamePoint_New::GetInstance()->GamePoint_AD_Start(adTagFM);
}

void UINewIdleAdvertPage::CalcOfflineRewardCoin() {
    Game::ZooIncomeData& income = *Hub().zooIncomeData;
    // Hearts are reckoned from the first little zoo, whatever else is open: a heart income of 20
    // with a loveboxcoefficient of 3 gives 60. The balloon's sum is taken as it stands.
    if (adTagFM == heartOffer)
        coin = income.perTimeLittleZooIncome.GetIncome(Game::GameConst::First_LittleZooID)
                   ->heart.coinBigInt *
               Constants().loveboxcoefficient;
    if (adTagFM == balloonOffer) coin = income.perMinsballoonReward.GetRefreshData().coinBigInt;
}

void UINewIdleAdvertPage::Hide() {
    ZooPage::Hide();
    ShowMainButtons(true);
}

void UINewIdleAdvertPage::OnClickClose() {
    // Sent after a payout as well, because OnGetIsLockAdsSucceedBool ends here too.
    if (adTagFM == heartOffer) Send(ID::SetPenguinHeartADs);
    PageMgr::ClosePage(this);
}

void UINewIdleAdvertPage::OnClickAdvertGroup_ReceiveButton() {
    Game::FakeMopub::GetInstance()->ShowRewardedAd(
        [this](bool isWatched) { OnGetIsLockAdsSucceedBool(isWatched); });
}

void UINewIdleAdvertPage::OnGetIsLockAdsSucceedBool(bool) {
    if (adTagFM == heartOffer || adTagFM == balloonOffer) LockAdsSucceed(adTagFM);
    if (adTagFM == balloonOffer) Send(ID::PlayBalloonAD);  // now it is seen to leave
    OnClickClose();
}

// Hearts count as a gift box and the balloon as a heart, as far as tasks are concerned.
void UINewIdleAdvertPage::LockAdsSucceed(AdTagFM offer) {
    using namespace Game::MessageCenter;
    // Inside this method offer is the tag and hides the path prefix of the same name.
    const bool isHeart = offer == heartOffer;
    SetValueOfPlayerData::Send(isHeart ? ID::AddHeartOfPlayerData : ID::AddCoinOfPlayerDataMSSC, 0,
                               coin, 0);
    Send(isHeart ? ID::BroadcastCompleteOneGiftBox : ID::BroadcastCompleteOneHeart);
    // The coroutine asks for the main page after the wait and does not touch this page, which
    // closes in the meantime.
    Tessel::Common::RunCoroutine::Run([isHeart]() -> Routine {
        co_await Seconds(0.1f);
        auto* mainPage = PageMgr::GetPage<Game::ZooMainPage>();
        if (isHeart)
            mainPage->OnHeardEffect();
        else
            mainPage->OnMoneyEffect();
    });
    Zoo().playerNumberOfVideosWatched.SetNumberOfVideoViews(offer);
    AdWatchComplete::Send(AdWatchComplete::AdType_RewardedVideo,
                          isHeart ? "Add_Heart_Advert" : "Add_Viptiming_Advert");
}
