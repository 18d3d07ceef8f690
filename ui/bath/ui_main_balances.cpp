/*
 * Shows what the player owns: coins, diamonds, income, the bank and the level, and sends won
 * currency flying to its counter. A balance on show is the saved one less the part still held in
 * modelDisplay. Messages about a change play a label with the difference and start Count, which
 * swells the number and reads the balance afresh, while the refresh methods write it directly.
 * BindBalances has to run first, since the other page methods use the references it fills. Flights
 * are handed to effect pages, and their callback either adds the amount or only redraws.
 */
#include "framework/math_f.h"
#include "framework/miner_big_int.h"
#include "game/bath/model_commond.h"
#include "game/bath/model_display.h"
#include "game/bath/zrt_helper_manager.h"
#include "game/core/bath_player_data.h"
#include "game/core/game_messages.h"
#include "game/core/global_data_manager.h"
#include "net/client_messages.h"
#include "net/game_server.h"
#include "net/model_server.h"
#include "net/server_messages.h"
#include "tables/bath/bath_global.h"
#include "tables/bath/bath_level.h"
#include "ui/bath/ui_main_bath.h"
#include "ui/framework/money_flight.h"
#include "ui/framework/page_mgr.h"

#include <algorithm>
#include <utility>

using namespace Game::ServerMessage;
using Game::GlobalData::BathDiamond;
using Game::GlobalData::ModelServer;
using Game::MessageCenter::BroadcastValueOfPlayerData;
using Tessel::Math_F;

// Without what the player does not see yet. Some of that may be spent already.
static std::string ShownCoins() {
    auto& shown = *Hub().modelDisplay;
    const BigInt seen = shown.GetCoin().GetBigInt() - shown.heldCoins;
    // With 100 coins saved and 150 held the difference is -50, so the counter shows 0.
    return Tessel::MinerBigInt::ToDisplay(std::max(seen, BigInt(0)));
}

// CouldCashOut compares against this same number, so held diamonds cannot make an offer look
// payable before the counter shows them.
static int DiamondsOnShow() {
    return BathSave().GetDiamond().GetInt() - Hub().modelDisplay->heldDiamonds;
}

static std::string ShownDiamonds() { return BathDiamond::IntToRMB(DiamondsOnShow()); }

static std::string ShownIncome() {
    return UIPage::GetL10NString("efficiencynum", Hub().modelCommond->inComePerMin.GetDisPlay());
}

// An offer counts when its price is at most the diamonds on show: 300 on show pay for one of 300.
// Offers with a leftTime of 0 are passed over, and an empty list gives false.
bool UIMain_Bath::CouldCashOut() {
    return std::ranges::any_of(Hub().cashOutcellList, [](const CashOutCell& cell) {
        return cell.leftTime != 0 && cell.diamond <= DiamondsOnShow();
    });
}

void UIMain_Bath::BindBalances() {
    // The value is a plain function pointer, so it can capture nothing and has to read the balance
    // anew at each call. That lets Count pick up changes made after it began.
    auto bind = [this](const std::string& path, const char* waveState, std::string (*value)()) {
        return Counter{RegistCompent<Text>(path + "GoldText"),
                       RegistCompent<Animator>(path + "WaveText"), waveState, value};
    };
    coins = bind("MoneyGroup/MoneyNumber/", "WaveText", ShownCoins);
    diamonds = bind("MoneyGroup/DiamondNumber/", "WaveText_Diamond", ShownDiamonds);
    txtBankTime = RegistCompent<Text>(buttons + "bank/time");
    imgWechatHead = RegistCompent<RawImage>("MoneyGroup/headzz/Image");
    tranRedPackage = RegistObject("redDiamondTips");
    // Kept once, because FloatRedPackage moves the label and leaves it at the top; each float
    // starts from this place.
    posRedPackage = tranRedPackage->LocalPosition();
    Hub().modelServer->PushSend<ModelServer::ParamInt>([this](const auto&) { C2S_CashOutShow(); },
                                                       {});
}

void UIMain_Bath::ShowCashOutTips() { ShowCashOutTips(CouldCashOut()); }

void UIMain_Bath::ShowCashOutTips(bool isCashOut) {
    RegistObject("MoneyGroup/DiamondNumber/ketixian")->SetActive(isCashOut);
}

void UIMain_Bath::PlayBankAnim(bool isCashOut) {
    RegistCompent<Animator>(buttons + "bank")->Play(isCashOut ? "isCashOut" : "");
}

// The reply replaces the whole list before the mark is set, since CouldCashOut reads that list.
void UIMain_Bath::C2S_CashOutShow() {
    AskGameServer<S2C_CashOutShow>(Game::ServerMessage::C2S_CashOutShow(),
                                   [this](int, const S2C_CashOutShow& reply) {
                                       Hub().cashOutcellList = reply.cellList;
                                       ShowCashOutTips();
                                   });
}

void UIMain_Bath::RefreshBalances() {
    coins.text->SetContent(ShownCoins());
    Write("MoneyGroup/MoneyST/SText", ShownIncome());
    OnlyModifyMainDiamondByLogic();
    BathLvProcess(BathSave().bathLevel);
}

// Skipping the text during a count loses nothing: Count writes the current value at its peak and
// again at its end.
void UIMain_Bath::OnlyModifyMainCoinByLogic() {
    if (!coins.isCounting) coins.text->SetContent(ShownCoins());
    RefreshRedPoint();
}

// Serves as the callback of diamond flights too, so it must only redraw and never add.
void UIMain_Bath::OnlyModifyMainDiamondByLogic() {
    diamonds.text->SetContent(ShownDiamonds());
    RefreshBank();
}

void UIMain_Bath::RefreshBank() {
    Write(buttons + "bank/numbg/levelText", std::to_string(BathSave().adSplitDiamond.GetDiamond()));
    ShowCashOutTips();
}

// Diamonds for tomorrow show how long that is.
void UIMain_Bath::RefreshBankTime() {
    const bool isWaiting = !BathSave().adSplitDiamond.IsShowToday();
    txtBankTime->Owner().SetActive(isWaiting);
    const int seconds = int(Math_F::GetRemainTime_ToRefreshTime() / 1000);
    // Called each tick, but the text is rewritten only when the whole second changes: 61999 ms and
    // 61000 ms both give 61. The initial -1 lets the first one through.
    if (!isWaiting || std::exchange(shownBankSeconds, seconds) == seconds) return;
    txtBankTime->SetContent(Math_F::OnDounbleToFormatTime_ToRefreshTime());
}

void UIMain_Bath::BathLvProcess(const Game::GlobalData::BathLevel& bathLevel) {
    Write(buttons + "levelUp/levelBg/levelText", std::to_string(bathLevel.lv));
    const auto* row = Config::bath_levelConfig::getInstace().getCell(bathLevel.lv);
    // A level without a table row counts as complete and shows 100%.
    const double share =
        row ? Math_F::BigPercent(bathLevel.accumulateCoin, row->accumulateCoin) : 1;
    // The cast cuts off the fraction, so a share of 0.999 reads 99%, not 100%.
    Write(buttons + "levelUp/completionBg/completiontext", Format("{0}%", int(share * 100)));
}

// Changes of balances

static void Swell(Ref<SceneObject> object, float from, float to, Ease ease,
                  std::function<void()> then) {
    Tween{.owner = object,
          .seconds = 0.5f,
          .ease = ease,
          .onUpdate =
              [=](float t) {
                  // Goes linearly from one scale to the other: from 1 to 1.5, t = 0.5 gives 1.25.
                  // The captures are copies because the tween outlives this call.
                  object->SetLocalScale(Vector3{1, 1, 1} * (from + (to - from) * t));
              },
          .onComplete = std::move(then)}
        .Start();
}

// What changes meanwhile shows at the end.
void UIMain_Bath::Count(Counter& counter) {
    constexpr float large = 1.5f;
    // A second call during a count returns here, so two swells never work on one label. The
    // counter is captured by reference and must outlive both tweens, as the page's own members do.
    if (std::exchange(counter.isCounting, true)) return;
    Ref<SceneObject> object = &counter.text->Owner();
    Swell(object, 1, large, Ease::InBack, [object, &counter] {
        counter.text->SetContent(counter.value());
        Swell(object, large, 1, Ease::Default, [&counter] {
            counter.isCounting = false;
            counter.text->SetContent(counter.value());
        });
    });
}

// Negative amounts bring their own minus sign, so only gains get one added: 50 becomes "+50", -50
// stays "-50".
void UIMain_Bath::ShowChange(const Counter& counter, const std::string& change, bool isGain) {
    Ref<SceneObject> label = &counter.change->Owner();
    label->GetComponent<Text>()->SetContent((isGain ? "+" : "") + change);
    label->SetActive(true);
    counter.change->Play(counter.changeState);
}

// Leaves the income text alone; OnIncomeChanged writes that.
void UIMain_Bath::OnUpgrade(Message&) {
    RefreshRedPoint();
    Hub().modelCommond->RefreshIncomes();
}

void UIMain_Bath::OnIncomeChanged(Message&) {
    RefreshRedPoint();
    if (!coins.isCounting) coins.text->SetContent(ShownCoins());
    Write("MoneyGroup/MoneyST/SText", ShownIncome());
}

void UIMain_Bath::OnCoinChanged(BroadcastValueOfPlayerData& message) {
    const BigInt& delta = message.bigIntDeltaVal;
    RefreshRedPoint();
    ShowChange(coins, Tessel::MinerBigInt::ToDisplay(delta), delta > 0);
    Count(coins);
}

void UIMain_Bath::OnDiamondChanged(BroadcastValueOfPlayerData& message) {
    const int delta = message.deltaVal;
    ShowChange(diamonds, std::to_string(delta), delta > 0);
    OnPermanentBuff(message);
}

// Also finishes OnDiamondChanged. If both messages come close together, the second Count finds the
// first still running and does nothing.
void UIMain_Bath::OnPermanentBuff(Message&) {
    RefreshRedPoint_PermanentBuff();
    RefreshBank();
    Count(diamonds);
}

// Diamonds from the scene float up.
void UIMain_Bath::FloatRedPackage(int diamond) {
    if (diamond < Config::bath_globalConfig::getInstace().hongbao_show_tips) return;
    constexpr float top = 150;
    Ref<SceneObject> label = tranRedPackage;
    const Vector3 from = posRedPackage;
    // A float still under way would go on moving this label, and its end would hide the label in
    // the middle of the new one.
    Tween::StopAll(label);
    Write(*label, "Text", "+" + std::to_string(diamond));
    label->SetActive(true);
    Tween{.owner = label,
          .seconds = 1,
          .ease = Ease::InExpo,
          .onUpdate =
              [=](float t) {
                  // The top is a height, not a distance: from y = 50 the label is at 100 when t =
                  // 0.5 and ends at 150.
                  label->SetLocalPosition({from.x, from.y + (top - from.y) * t, from.z});
              },
          .onComplete = [=] { label->SetActive(false); }}
        .Start();
}

// Currencies that fly into their counters

static void AddFlown(const BigInt& coin, MoneyType money) {
    // Every type other than Money is added as diamonds, and that amount has to fit an int.
    if (money == MoneyType::Money)
        Game::ZRTHelperManager::AddCoin(coin.get_str(), true, false);
    else
        BathSave().WarpAddDiamond(int(coin.get_si()), true);
}

// Leaves the callback unset; a caller that wants something done on the way sets it afterwards. The
// layout is arranged before the position is read.
static UIMoneyEffectData FlightTo(Ref<SceneObject> counter, const BigInt& val, MoneyType type) {
    Ui::Arrange();
    const Vector3 place = counter->Position();
    UIMoneyEffectData flight;
    flight.v = {place.x, place.y};
    flight.type = type;
    flight.val = val;
    return flight;
}

Ref<SceneObject> UIMain_Bath::IconOf(MoneyType money) {
    return RegistObject(money == MoneyType::Money ? "MoneyGroup/MoneyNumber/Icon"
                                                  : "MoneyGroup/DiamondNumber/Icon");
}

// Without the callback the flight is only for show, and nothing here changes the balance.
void UIMain_Bath::OnMoneyEffect(const BigInt& coin, MoneyType money, bool isCallback) {
    auto flight = FlightTo(IconOf(money), coin, money);
    if (isCallback) flight.callback = AddFlown;
    PageMgr::ShowPage("UIMoneyEffect", flight);
}

void UIMain_Bath::OnDiamondEffect(const BigInt& diamond, MoneyType money, bool isCallback,
                                  bool isShowBankEff) {
    if (isShowBankEff) {
        // The bank button lies inside mainUIBtnBox, which SetMainUIBtnActive may have hidden. The
        // flight then goes to the diamond icon instead.
        const bool isBankThere = money != MoneyType::Money && mainUIBtnBox->Active();
        auto flight = FlightTo(isBankThere ? RegistObject(buttons + "bank/numbg") : IconOf(money),
                               diamond, money);
        if (isCallback)
            flight.callback = [this](const BigInt&, MoneyType) { OnlyModifyMainDiamondByLogic(); };
        PageMgr::ShowPage("UIMoneyEffect2", flight);
    }
    // This second flight follows whether or not the first one ran. It starts where a ray through
    // the middle of the screen meets the ground, carries 0 and has no callback, so it cannot count
    // the diamonds twice.
    const Vector2 middle{float(Screen::Width()) / 2, float(Screen::Height()) / 2};
    const Ray ray = Camera::Main()->ScreenRay(middle);
    OnDiamondEffectEx(0, MoneyType::Diamond,
                      Math_F::GetIntersectWithLineAndGround(ray.origin, ray.direction), false);
}

void UIMain_Bath::OnDiamondEffectEx(const BigInt& coin, MoneyType money, Vector3 startWorldPos,
                                    bool isCallback) {
    auto flight = FlightTo(IconOf(money), coin, money);
    flight.startWorldPos = startWorldPos;
    if (isCallback)
        flight.callback = [this](const BigInt&, MoneyType) { OnlyModifyMainDiamondByLogic(); };
    PageMgr::ShowPage("UIMoneyEffect_Bath", flight);
}
