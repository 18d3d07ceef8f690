/*
 * Runs what goes by time on the main screen: three offers, the displays of running buffs, the
 * treasure hunt and the wheel. BindOffers makes one Offer per row of offerKinds and fetches the
 * objects that the other methods write to, so it has to run first. RefreshADBtnState counts an
 * offer down, ShowOffer brings it on, OpenOffer takes it away and opens its page, and OnADPlayEnd
 * starts the next pause; its state thus goes from Play to Show to Hide and back to Play. The
 * tables give seconds, while the countdowns here run in milliseconds.
 */
#include "framework/math_f.h"
#include "framework/messages.h"
#include "game/bath/bath_scene_tags.h"
#include "game/bath/model_bath_house.h"
#include "game/core/bath_player_data.h"
#include "game/core/global_data_manager.h"
#include "net/advert_type.h"
#include "tables/bath/bath_buff.h"
#include "tables/bath/bath_global.h"
#include "ui/bath/ui_main_bath.h"
#include "ui/framework/page_mgr.h"

#include <algorithm>

using Game::ADType_Enum;
using Game::BathSceneEffectTagManager;
using Game::BuffType;
using Tessel::Math_F;

// What offers differ in.
struct OfferKind {
    ADType_Enum type;
    const char* box;
    const char* button;
    const char* page;
    int (*pause)();      // seconds until it comes
    bool (*isWanted)();  // it comes only then
};

// Who took many investments gets fewer offers.
static int QuickMoneyPause() {
    // The count has to be above the limit: with a limit of 5, five investments still get the
    // normal pause and the sixth brings the other one.
    return BathSave().numADQuickMoney > BathConstants().quickmoney_times_excess
               ? BathConstants().quickmoney_cdtime_excess
               : BathConstants().quickmoney_cdtime;
}

static bool IsThereRoom() {
    const auto& house = *Hub().modelBathHouseS->GetModel();
    // Floats keep the fraction: 3 places taken of 8 are 0.375, which is below a limit of 0.5. A
    // passenger multiplier above 1 rules the offer out even when the queue is empty.
    return float(house.currServiceQueue) / float(house.maxServiceQueue) <
               BathConstants().keliuliangpercent &&
           BathSave().buffData.buffRatioPassengerMul <= 1;
}

// Each Offer keeps a pointer to its row, so the table has to outlive the screen. The pauses are
// functions because they are asked again for each new wait, and the answer of QuickMoneyPause
// changes with the save.
static const OfferKind offerKinds[] = {
    {ADType_Enum::QuickMoney, "QuickMoney", "QuickmoneyBtn", "UIquickmoney_Bath", QuickMoneyPause,
     [] { return true; }},
    {ADType_Enum::CDSpeedAdd, "speed", "speedBtn", "UIspeed_Bath",
     [] { return BathConstants().speed_cdtime; }, [] { return true; }},
    {ADType_Enum::PassengersAD, "keliuliang", "keliuliangBtn", "UIpassengers_Bath",
     [] { return BathConstants().keliuliangtime; }, IsThereRoom},
};

void UIMain_Bath::BindOffers() {
    // The click handlers and PlayTips hold references to the elements, and a vector that grows
    // moves its elements. Room for all rows up front keeps these references valid; an offer added
    // beyond it would break them.
    offers.reserve(std::size(offerKinds));
    for (const OfferKind& kind : offerKinds) {
        const std::string box = buttons + kind.box;
        const std::string button = box + "/" + kind.button;
        Offer& offer = offers.emplace_back();
        offer.kind = &kind;
        offer.box = RegistObject(box);
        offer.animator = RegistCompent<Animator>(button);
        // The first offer has to wait as well: a pause of 90 seconds starts as 90000.
        offer.cd = kind.pause() * 1000;
        RegistBtnAndClick(button + "/Icon", [&offer, this] { OpenOffer(offer); });
        offer.box->SetActive(false);
    }
    TexDbInComeRT = RegistCompent<Text>(buttons + "Profit*2Button/ButtonText/time");
    BtnLootDiamond =
        RegistBtnAndClick(buttons + "diamondButton", [this] { OnClickLootDiamondBtn(); });
    TxtLootDiamondRT = RegistCompent<Text>(buttons + "diamondButton/Text");
    SetLootDiamondActive();
    TxtSpinWheelADRT = RegistCompent<Text>(buttons + "SpinButton/Text");
    // This is a reference into the save, so the assignment changes the saved time. A wait that
    // still runs is set afresh; one at zero or below stays over.
    auto& nextLoot = BathSave().lootData.LastLootRemainTime;
    if (nextLoot > 0) nextLoot = Math_F::GetRemainTime_ToRefreshTime();
    speedbuffBox = RegistObject("speedbuff");
    TetSpeedBuff = RegistCompent<Text>("speedbuff/speedBuffRTText");
    passengersbuffBox = RegistObject("passengersbuff");
    TxtPassengerBuff = RegistCompent<Text>("passengersbuff/passengersRTText");
}

void UIMain_Bath::RefreshADBtnState(int deltaTimeMS) {
    if (!IsForcedGuideOver()) return;
    for (Offer& offer : offers) {
        // An offer on the screen doesn't count. One in state Hide does, but can't come until
        // OnADPlayEnd sets it to Play.
        if (offer.state == Offer::Show) continue;
        // Stopping at exactly 0 matters for the test below: 30 left less 50 gives 0, not -20. An
        // offer that isn't wanted yet stays at 0 and is asked again at the next call.
        offer.cd = std::max(offer.cd - deltaTimeMS, 0);
        if (offer.cd == 0 && offer.state == Offer::Play && offer.kind->isWanted()) ShowOffer(offer);
    }
}

void UIMain_Bath::ShowOffer(Offer& offer) {
    offer.state = Offer::Show;
    offer.box->SetActive(true);
    offer.animator->Play("UiSetMainShow_1");
    // The handle is kept so that OpenOffer can stop the routine.
    offer.tips = StartRoutine(gameObject, [&offer, this] { return PlayTips(offer); });
}

// Once it is there the button beckons. Effects of the main screen stay behind other pages.
Routine UIMain_Bath::PlayTips(Offer& offer) {
    // Leaves the entrance half a second before the next animation takes its place.
    co_await Seconds(0.5f);
    offer.animator->Play("UiSetMainShow_2");
    if (!PageMgr::OnlyHaveOneActivePage(name)) RefreshParticalSystemsOrder(false);
}

void UIMain_Bath::OpenOffer(Offer& offer) {
    if (!IsForcedGuideOver()) return;
    // In this state the countdown can't bring the button back while the page is open. The page's
    // ADPlayEnd message ends it.
    offer.state = Offer::Hide;
    // After a tap within the first half second PlayTips would otherwise go on and animate a hidden
    // button.
    StopRoutine(offer.tips);
    offer.box->SetActive(false);
    PageMgr::ShowPage(offer.kind->page);
}

// OfferPage sends the type of its offer both when it hides and when the video is closed early. A
// second message for the same offer merely starts the pause again, and a type without an offer
// changes nothing.
void UIMain_Bath::OnADPlayEnd(Tessel::MessageInt& message) {
    const int type = message.val;
    for (Offer& offer : offers) {
        if (int(offer.kind->type) != type) continue;
        offer.state = Offer::Play;
        offer.cd = offer.kind->pause() * 1000;
    }
}

void UIMain_Bath::OnRewardADFinish(Tessel::MessageInt& message) {
    if (message.val != int(ADType_Enum::LuckyWheelAD)) return;
    spinWheelCDTime = BathConstants().spin_cdtime * 1000;
    SetWheelRemianNumFromLocal();
}

// Buffs that run

static double SecondsLeft(BuffType type) {
    // A buff that isn't there counts as one with no time left, which hides its display.
    const auto buff = BathSave().buffData.GetBuff(type);
    return buff ? buff->CD.cd : 0;
}

static double SpeedUpSeconds() {
    // The value of the enum serves as the row index, so the order of the table has to match it.
    // Unlike SecondsLeft, this asks by the multiple as well as by the type.
    const auto& row = Config::bath_buffConfig::getInstace().Row(int(BuffType::RatioFastTimeAdd));
    return BathSave().buffData.GetBuffCD(row.multiple, BuffType::RatioFastTimeAdd);
}

// Shows how long a buff still runs; whether it does.
static bool ShowTime(Ref<SceneObject> box, Ref<Text> text, double seconds) {
    box->SetActive(seconds > 0);
    // The fraction is cut for the text only: with 0.4 seconds left the box still shows, with a
    // time of 0.
    if (seconds > 0) text->SetContent(Math_F::OnDounbleToFormatTime_Anhour(int(seconds)));
    return seconds > 0;
}

void UIMain_Bath::RefreshBuffs() {
    ShowTime(&TexDbInComeRT->Owner(), TexDbInComeRT, SecondsLeft(BuffType::RatioCoinInComeAdd));
    ShowTime(passengersbuffBox, TxtPassengerBuff, SecondsLeft(BuffType::RatioPassengerMul));
    // Has to be read before ShowTime switches the box. The effect is then stopped on the change
    // from shown to hidden, not again at each refresh without a buff.
    const bool wasSpedUp = speedbuffBox->Active();
    if (!ShowTime(speedbuffBox, TetSpeedBuff, SpeedUpSeconds()) && wasSpedUp)
        BathSceneEffectTagManager::GetInstance()->StopEffect();
}

// RefreshBuffs stops the effect but doesn't start it, so a buff that is already running needs this
// call.
void UIMain_Bath::InitSpeedBuffEffect() {
    if (SecondsLeft(BuffType::RatioFastTimeAdd) > 0)
        BathSceneEffectTagManager::GetInstance()->PlayEffect();
}

// The treasure hunt has no place on the screen now.
void UIMain_Bath::SetLootDiamondActive() { BtnLootDiamond->Owner().SetActive(false); }

void UIMain_Bath::OnClickLootDiamondBtn() {
    if (BathSave().lootData.LastLootRemainTime <= 0 && IsForcedGuideOver())
        PageMgr::ShowPage("UIdiamond_Bath");
}

// A new day begins when the time to the next treasure hunt is over.
void UIMain_Bath::SetLootDiamondRemaindTime(int deltaTimeMS) {
    std::int64_t& time = BathSave().lootData.LastLootRemainTime;
    // Below zero the wait is over. Leaving here keeps later calls from starting the new day again.
    if (time < 0) return;
    time -= deltaTimeMS;
    if (time > 0) {
        TxtLootDiamondRT->SetContent(Math_F::OnDounbleToFormatTime_Anhour(int(time / 1000)));
        return;
    }
    TxtLootDiamondRT->SetContent(GetL10NString("main_diamondbtn"));
    BathSave().RefreshEveryDay();
}

void UIMain_Bath::SetSpinWheelADRemainTime(int deltaTimeMS) {
    if (spinWheelCDTime < 0) return;
    // The call that crosses zero still hides the text: 30 left less 50 gives -20. Later calls then
    // leave at the top until OnRewardADFinish sets a new wait.
    spinWheelCDTime -= deltaTimeMS;
    TxtSpinWheelADRT->Owner().SetActive(spinWheelCDTime > 0);
    TxtSpinWheelADRT->SetContent(Math_F::OnDounbleToFormatTime_Minute(spinWheelCDTime / 1000));
}
