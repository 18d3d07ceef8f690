#include "server/rules.h"

#include "game/bath/model_bath_chest.h"
#include "game/bath/rates.h"
#include "game/core/row_id.h"
#include "platform/clock.h"
#include "tables/bath/bath_ad_red_diamond_formula.h"
#include "tables/bath/bath_global.h"
#include "tables/bath/bath_guide.h"
#include "tables/bath/bath_hongbao_cash_out.h"
#include "tables/bath/bath_quickmoney.h"
#include "tables/bath/bath_red_diamond.h"
#include "tables/bath/bath_spin.h"

#include <algorithm>
#include <cmath>
#include <utility>

namespace Server::Rules {

using namespace Game;
using namespace Game::ServerMessage;

static int SecondsSince(std::int64_t ticks) {
    return int((Clock::UtcTicks() - ticks) / Clock::TicksPerSecond);
}

static bool IsForcedGuideOver(const Account& account) {
    return account.player->guideStage > Config::GuideStage_Enum::Stage_7;
}

// Until then the game does not ask for it.
void CountAbsence(Account& account) {
    const std::int64_t now = Clock::UtcTicks();
    const std::int64_t since = std::exchange(account.seen, now);
    if (since && IsForcedGuideOver(account)) account.away += now - since;
}

void CountSilence(Account& account) {
    constexpr int longest = 300;  // the game reports every minute
    if (SecondsSince(account.seen) > longest) CountAbsence(account);
}

// The centre goes on at a sixth of its income, for some hours. Two minutes away are a glance at
// another program and earn nothing.
Away TimeAway(const Account& account) {
    constexpr int shortest = 120;
    Away away;
    away.most = BathConstants().offlinemoney_maxtime +
                int(account.Upgrade(TypePermanentBuff::OfflineRewardDuration));
    away.seconds = int(account.away / Clock::TicksPerSecond);
    if (away.seconds > shortest) away.counted = std::min(away.seconds, away.most);
    const long share = std::lround(BathConstants().offlinemoney_moneybase * 1000);
    away.coins = account.IncomePerMinute() * away.counted / 60 * share / 1000;
    return away;
}

// The game shows a quarter of a minute's income and lets the player wait for it: who taps before
// has earned nothing.
BigInt VendingReward(const Account& account) {
    if (account.vended && SecondsSince(account.vended) < BathConstants().Vendingmachine_cd)
        return 0;
    return Rates::Scale(account.IncomePerMinute() / 60 * BathConstants().Vendingmachine_moneynumber,
                        1 + account.Upgrade(TypePermanentBuff::Vending));
}

QuickOffer DrawQuickMoney(Account& account) {
    const auto& kinds = Config::bath_quickmoneyConfig::getInstace();
    const int kind = account.dice.Draw({kinds.Row(0).chance, kinds.Row(1).chance});
    const Config::bath_quickmoneyCell& row = kinds.Row(kind);
    const int size = account.dice.Draw(
        {row.quickmoney1_probability, row.quickmoney2_probability, row.quickmoney3_probability});
    const int sizes[] = {row.quickmoney1_time, row.quickmoney2_time, row.quickmoney3_time};
    return {kind, sizes[size], ""};
}

std::string QuickMoney(const Account& account) {
    const auto& [kind, size, shown] = account.quickOffer;
    const BigInt amount = kind == 0
                              ? Rates::Scale(account.IncomePerMinute() * size,
                                             1 + account.Upgrade(TypePermanentBuff::QuickMoney))
                              : BigInt(size);
    return Format("{0}|{1}", kind, amount.get_str());
}

std::vector<std::string> WheelPrizes(const Account& account) {
    const BigInt minute = account.IncomePerMinute();
    std::vector<std::string> prizes;
    for (const auto& [key, slot] : Config::bath_spinConfig::getInstace().AllData)
        prizes.push_back(
            BigInt(slot.id == 0 ? minute * slot.spin_time : BigInt(slot.spin_time)).get_str());
    return prizes;
}

// Each slot can be won once a day, so six turns clear the wheel.
int TurnWheel(Account& account) {
    const std::vector<int>& won = account.player->adData.getList;
    std::vector<float> weights;
    for (const auto& [key, slot] : Config::bath_spinConfig::getInstace().AllData)
        weights.push_back(std::ranges::count(won, int(weights.size()) + 1) ? 0
                                                                           : slot.spin_probability);
    return won.size() < weights.size() ? account.dice.Draw(weights) + 1 : 0;
}

// The first videos of a day pay most. What one video can pay has a limit, for its revenue is the
// word of the player's device.
VideoShare ShareOfVideo(int videosToday, int revenue) {
    const int counted = std::clamp(revenue, 0, int(BathConstants().kx_ecpm_max * 1000));
    for (const auto& [key, range] : Config::bath_ad_red_diamond_formulaConfig::getInstace().AllData)
        if (videosToday <= range.times_max)
            return {counted * range.hongbao_cash_out_formul / 1000,
                    counted * range.kx_bank_cash_out_times / 1000,
                    counted * range.kx_share_cash_out_times / 1000};
    return {};
}

// Few packets lie there at a time, and what they hold has a limit a day. None come before the
// tutorial is over, for the game would drop them.
std::vector<RedPackage> RedPackages(Account& account) {
    std::vector<RedPackage> packages;
    if (!IsForcedGuideOver(account)) return packages;

    const auto& row = Config::bath_red_diamondConfig::getInstace().Row(1);
    std::vector<RedPackage>& lying = account.player->redPackList;
    auto add = [&](bool isBig, int most, int chance, int from, int to) {
        if (std::ranges::count(lying, isBig, &RedPackage::big) >= most ||
            account.redDiamonds >= row.dayRedDiamondMax || account.dice.Roll(1, 100) > chance)
            return;
        packages.push_back({++account.redPackages, isBig, account.dice.Roll(from, to)});
        account.redDiamonds += packages.back().diamond;
        lying.push_back(packages.back());
    };
    add(false, row.littleRedDiamondNum, row.littleRedDiamondProbability, row.littleRedDiamondMin,
        row.littleRedDiamondMax);
    add(true, row.bigRedDiamondNum, row.bigRedDiamondProbability, row.bigRedDiamondMin,
        row.bigRedDiamondMax);
    return packages;
}

std::vector<int> DrawDecorations(Account& account, int count) {
    std::vector<int> drawn;
    std::vector<float> weights;
    const std::vector<int> keys =
        GlobalData::ModelBathChest::Drops(account.player->GetBathStageData(), weights);
    for (int i = 0; i < count && !keys.empty(); ++i)
        drawn.push_back(keys[std::size_t(account.dice.Draw(weights))]);
    return drawn;
}

// An offer asks for nothing but its diamonds. Some can be taken once, some once a day; one that
// exists once is gone when it has been taken.
std::vector<CashOutCell> CashOutOffers(const Account& account) {
    constexpr int perDay = 2;
    const std::int64_t today = Clock::LocalTicks() / Clock::TicksPerDay;
    std::vector<CashOutCell> offers;
    for (const auto& [key, row] : Config::bath_hongbao_cash_outConfig::getInstace().AllData) {
        CashOutCell offer;
        offer.id = RowID(key);
        offer.currNum = std::min(account.player->diamond.GetInt(), row.need);
        offer.needNum = row.need;
        offer.diamond = row.reward;
        offer.leftType = row.timestype;
        offer.leftTime = row.timestype == perDay ? row.times_day : row.times;
        if (offer.leftTime > 0)
            offer.leftTime -=
                int(std::ranges::count_if(account.cashOuts, [&, &row = row](const auto& done) {
                    return done.id == offer.id &&
                           (row.timestype != perDay || done.time / Clock::TicksPerDay == today);
                }));
        if (offer.leftTime != 0 || row.timestype == perDay) offers.push_back(offer);
    }
    return offers;
}

}
