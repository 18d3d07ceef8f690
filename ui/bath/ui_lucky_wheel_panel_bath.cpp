/*
 * Runs a wheel of six prizes, turned for free or after a video. The server draws the slot and
 * names the new balances; the page books them at once but holds the prize back from the display
 * until the wheel stops. Both kinds of turn go through Book, then SpinTo, then Show by way of
 * Arrive. The member spin holds the turn under way, with slot 0 for none, and decides whether
 * buttons work and whether a list from the server is taken over.
 */
#include "ui/bath/ui_lucky_wheel_panel_bath.h"

#include "framework/math_f.h"
#include "framework/messages.h"
#include "framework/miner_big_int.h"
#include "game/bath/model_commond.h"
#include "game/bath/model_display.h"
#include "game/bath/zrt_helper_manager.h"
#include "game/core/bath_player_data.h"
#include "game/core/game_message_define.h"
#include "game/core/global_data_manager.h"
#include "net/client_messages.h"
#include "net/game_server.h"
#include "net/server_messages.h"
#include "platform/log.h"
#include "platform/random.h"
#include "tables/bath/bath_global.h"
#include "tables/bath/bath_spin.h"
#include "ui/bath/ui_main_bath.h"
#include "ui/framework/page_mgr.h"
#include "ui/framework/wheel_rotate.h"

#include <algorithm>

using namespace Game;
using namespace Game::ServerMessage;
using Tessel::Math_F;
using Tessel::MinerBigInt;

static constexpr int prizes = 6;  // and as many turns a day
static constexpr int Coins = 0;   // kinds of prizes; the others are diamonds

static const Config::bath_spinCell& Row(int slot) {
    return Config::bath_spinConfig::getInstace().Row(slot);
}

// Whether the wheel has the slot that the game server drew.
static bool Has(int slot) { return Config::bath_spinConfig::getInstace().getCell(slot); }

// Where the wheel stops to show a slot, in degrees; never close to the next one.
static int AngleOf(int slot) {
    // Each slot is 60 degrees wide. Slot 3 has its middle at 120, so the angle is drawn between 92
    // and 148.
    constexpr int width = 360 / prizes, margin = 2;
    const int middle = (slot - 1) * width;
    const int angle = Random::Range(middle - width / 2 + margin, middle + width / 2 - margin);
    // Slot 1 lies around 0 and reaches below it. Adding a turn keeps the result above zero: -10
    // becomes 350, and 0 becomes 360.
    return slot == 1 && angle <= 0 ? angle + 360 : angle;
}

void UILuckyWheelPanel_Bath::Awake(Ref<SceneObject> view) {
    VideoPage::Awake(view);
    BindClose("Tittle/CloseButton");
    BtnStart = RegistBtnAndClick("YesBtn", [this] { OnClickStart(); });
    BtnAD = RegistBtnAndClick("ADBtn", [this] { OnClickAD(); });
    TxtCDTime = RegistCompent<Text>("cdtime");
    WheelRotateRotateImg = RegistCompent<WheelRotate>("wheel/RotateImg");
    TransRotateImg = &WheelRotateRotateImg->Owner();
    particleSystems = view->GetComponentsInChildren<ParticleSystem>(true);
}

Ref<SceneObject> UILuckyWheelPanel_Bath::Marker(int slot) {
    return RegistObject(Format("wheel/RotateImg/Image{0}/black", slot));
}

void UILuckyWheelPanel_Bath::WritePrize(int slot, const BigInt& prize) {
    // Coins are written in the short display form, diamonds with all their digits.
    Write(Format("wheel/RotateImg/Image{0}/Icon/Text", slot),
          Row(slot).id == Coins ? MinerBigInt::ToDisplay(prize) : prize.get_str());
}

void UILuckyWheelPanel_Bath::Active() {
    VideoPage::Active();
    currOpenUsed = 0;
    // Amounts from the table fill the wheel first; those of an earlier reply, if there was one,
    // then replace them until Refresh brings new ones.
    ShowTablePrizes();
    ShowPrizes();
}

// What was won is the server's word: it begins anew each day. While the wheel turns it would give
// the prize away.
void UILuckyWheelPanel_Bath::Refresh() {
    QueueForScene<S2C_LuckWheelShow>(C2S_LuckWheelShow(), [this](int,
                                                                 const S2C_LuckWheelShow& reply) {
        // Checked here once, since Prize later turns these strings into numbers without looking.
        if (reply.rewardShow.size() != prizes || !std::ranges::all_of(reply.rewardShow, IsAmount))
            return Log::Error("the server shows no six prizes");
        // The lists stay as they were until a later reply, so Prize and the markers don't change
        // during a turn.
        if (spin.slot) return;
        alreadyGot = reply.alreadyGot;
        rewardShow = reply.rewardShow;
        // The new list already contains the turns made since the last one; they would count twice
        // otherwise.
        currOpenUsed = 0;
        ShowPrizes();
        if (auto* main = PageMgr::GetPage<UIMain_Bath>()) main->SetWheelTurns(TurnsLeft());
    });
}

// A coin prize is the income per minute times spin_time, so 1000 a minute and 30 make 30000. For
// diamonds spin_time is the amount itself.
void UILuckyWheelPanel_Bath::ShowTablePrizes() {
    const BigInt income = Hub().modelCommond->inComePerMin.GetBigInt();
    for (int slot = 1; slot <= prizes; ++slot)
        WritePrize(slot, Row(slot).id == Coins ? BigInt(income * Row(slot).spin_time)
                                               : BigInt(Row(slot).spin_time));
}

void UILuckyWheelPanel_Bath::ShowPrizes() {
    for (int slot = 1; slot <= prizes; ++slot) {
        Marker(slot)->SetActive(std::ranges::count(alreadyGot, slot));
        if (!rewardShow.empty()) WritePrize(slot, Prize(slot));
    }
    RefreshData();
    RefreshCDTime();
}

BigInt UILuckyWheelPanel_Bath::Prize(int slot) const {
    // Slots count from 1 and the list from 0. Without a list the prize is 0, which Show takes as
    // unknown.
    return rewardShow.empty() ? BigInt(0) : BigInt(rewardShow[std::size_t(slot - 1)], 10);
}

int UILuckyWheelPanel_Bath::TurnsLeft() const {
    // Two prizes in the list and one turn made since then leave 6 - 2 - 1 = 3.
    return std::max(prizes - int(alreadyGot.size()) - currOpenUsed, 0);
}

// Turns without a video are those that the save has left.
void UILuckyWheelPanel_Bath::RefreshData() {
    // The free button and the video button are never shown together, and with no turns left
    // neither is.
    const bool isFree = Hub().bathPlayerData->adData.LuckyWheelRemainNum > 0 && TurnsLeft() > 0;
    BtnStart->Owner().SetActive(isFree);
    BtnStart->interactable = !spin.slot;
    BtnAD->Owner().SetActive(!isFree && TurnsLeft() > 0);
    BtnAD->interactable = !spin.slot && remainCDTime <= 0;
    Write("times", GetL10NString("spin_times", TurnsLeft()));
}

void UILuckyWheelPanel_Bath::RefreshCDTime() {
    // The time is kept in milliseconds and written from seconds.
    TxtCDTime->SetContent(
        GetL10NString("spin_cd", Math_F::OnDounbleToFormatTime_Minute(remainCDTime / 1000)));
    TxtCDTime->Owner().SetActive(remainCDTime > 0 && TurnsLeft() > 0);
}

void UILuckyWheelPanel_Bath::Tick(int deltaTimeMS) {
    // The wait stands still while a scene loads. Once it is over this returns early, so
    // RefreshData below runs a single time, to free the video button.
    if (Hub().isLoadingScene || remainCDTime <= 0) return;
    remainCDTime -= deltaTimeMS;
    RefreshCDTime();
    if (remainCDTime <= 0) RefreshData();
}

RewardVideo UILuckyWheelPanel_Bath::Video() {
    return {.type = ADType_Enum::LuckyWheelAD,
            .onReward = [this](const S2C_ADRewardFinish& reply) { OnVideoTurn(reply); }};
}

void UILuckyWheelPanel_Bath::OnVideoTurn(const S2C_ADRewardFinish& reply) {
    // The two amounts are the slot that was drawn and the coins held after the turn. Without them,
    // or with a slot the table lacks, nothing is booked and the wheel stays still.
    const std::vector<BigInt> drawn = Amounts(reply.strVal, 2);
    if (drawn.empty() || !Has(int(drawn[0].get_si()))) return;
    const int slot = int(drawn[0].get_si());
    // The wait begins with the reply, not when the wheel stops: a spin_cdtime of 120 gives 120000
    // milliseconds.
    remainCDTime = Config::bath_globalConfig::getInstace().spin_cdtime * 1000;
    Tessel::MessageInt::Send(MessageCenter::GameMessageDefine::RewardADFinishReply,
                             int(ADType_Enum::LuckyWheelAD));
    const bool isCoins = Row(slot).id == Coins;
    // Only coins are looked up in the list. Diamonds come with the reply itself, and may accompany
    // a coin prize too.
    const BigInt prize = isCoins ? Prize(slot) : BigInt(0);
    Book(drawn[1], prize, reply.leftDiamond, reply.rewardDiamond);
    // The reply is captured by value, for it may be gone by the time the wheel stops.
    SpinTo(slot, [=] {
        Show(prize, reply.rewardDiamond, reply.leftDiamondTomorrow);
        if (isCoins)
            RewardVideo::TellReward(ADType_Enum::LuckyWheelAD, ADRewardType::Coin, prize.get_str());
        if (reply.rewardDiamond > 0)
            RewardVideo::TellReward(ADType_Enum::LuckyWheelAD, ADRewardType::Diamond,
                                    std::to_string(reply.rewardDiamond));
        ZRTHelperManager::TriggerBathLevelUpgrade(reply.bathLevel);
    });
}

// The balances are the server's at once, for newer ones may come before the wheel stops. Until then
// the player does not see the prize.
void UILuckyWheelPanel_Bath::Book(const BigInt& leftCoins, const BigInt& coins, int leftDiamonds,
                                  int diamonds) {
    // After a prize of 200 that makes 700 coins, the balance is 700 and 200 are held back, so the
    // player still sees 500. Show must later release exactly the amounts held here, or the display
    // stays off by the difference.
    ZRTHelperManager::SetLogicCoin(leftCoins.get_str());
    Hub().bathPlayerData->SetDiamond(leftDiamonds);
    auto& display = *Hub().modelDisplay;
    display.heldCoins += coins;
    display.heldDiamonds += diamonds;
}

// Without the list of prizes only the balance is known: no amount flies.
void UILuckyWheelPanel_Bath::Show(const BigInt& coins, int diamonds, int diamondsTomorrow) {
    Hub().modelDisplay->heldCoins -= coins;
    Hub().modelDisplay->heldDiamonds -= diamonds;
    // The held amounts are released before either call, so the display can reach the full balance.
    if (coins > 0)
        ZRTHelperManager::OnlyMoneyEff(coins);
    else
        ZRTHelperManager::OnlyModifyMainCoinDiamondByLogic();
    if (diamonds > 0)
        ZRTHelperManager::SetLogicDimondAddDisplayDiamond(
            Hub().bathPlayerData->GetDiamond().GetInt(), diamonds, true, diamondsTomorrow);
}

void UILuckyWheelPanel_Bath::OnClickStart() {
    if (!ZRTHelperManager::GetInstance()->isLuck) return;
    // Stops a second tap from sending another request. RefreshData switches the button on again
    // after an unknown slot, a failure or the end of the turn.
    BtnStart->interactable = false;
    QueueForScene<S2C_LuckWheel>(
        C2S_LuckWheel(),
        [this](int, const S2C_LuckWheel& reply) {
            if (!Has(reply.rewardIdx)) return RefreshData();
            // Lowered here before the main page redraws its number from it.
            --Hub().bathPlayerData->adData.LuckyWheelRemainNum;
            if (auto* main = PageMgr::GetPage<UIMain_Bath>()) main->SetWheelRemianNumFromLocal();
            const bool isCoins = Row(reply.rewardIdx).id == Coins;
            const BigInt prize = Prize(reply.rewardIdx);
            const BigInt coins = isCoins ? prize : BigInt(0);
            // The list holds one amount per slot, and the slot's kind decides whether it means
            // coins or diamonds.
            const int diamonds = isCoins ? 0 : int(prize.get_si());
            Book(BigInt(reply.leftCoin), coins, reply.leftDiamond, diamonds);
            SpinTo(reply.rewardIdx, [=] {
                Show(coins, diamonds, -1);
                ZRTHelperManager::TriggerBathLevelUpgrade(reply.bathLevel);
            });
        },
        [this](int, const auto&) {
            RefreshData();
            ZRTHelperManager::RefreshSave();
        });
}

void UILuckyWheelPanel_Bath::SpinTo(int slot, std::function<void()> show) {
    // A turn still under way must pay out first, because spin is overwritten below.
    Stop();
    // Counted before the texts are refreshed, so the number of turns drops as the wheel starts.
    ++currOpenUsed;
    spin = {slot, std::move(show)};
    RefreshData();
    RefreshCDTime();
    // Drawn once and kept for the end, since a second call would give another angle within the
    // slot.
    const int angle = AngleOf(slot);
    WheelRotateRotateImg->SpinTo(angle, [=, this] {
        TransRotateImg->SetLocalRotation(Quaternion::Euler({0, 0, float(angle)}));
        Arrive();
    });
}

void UILuckyWheelPanel_Bath::Arrive() {
    // Empties spin before anything is shown. A second call then finds slot 0 and returns, so a
    // prize is shown only once, and RefreshData below sees a wheel at rest.
    const Spin done = std::exchange(spin, {});
    if (!done.slot) return;
    Marker(done.slot)->SetActive(true);
    done.show();
    RefreshData();
}

// Who closes the page while the wheel turns, or whose next turn comes, sees the prize at once.
void UILuckyWheelPanel_Bath::Stop() {
    // The motion ends before the prize is shown, or the wheel would go on turning after it.
    Tween::StopAll(WheelRotateRotateImg);
    Arrive();
}

void UILuckyWheelPanel_Bath::Hide() {
    // Before the rest, so that held coins and diamonds are released even when the page closes in
    // the middle of a turn.
    Stop();
    TransRotateImg->SetLocalRotation({});
    VideoPage::Hide();
}
