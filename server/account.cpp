/*
 * Keeps one player's progress on the server: coins, levels, diamonds, buffs, daily counts and the
 * current task. No timer runs here; Refresh works out from stored times what has changed since the
 * last call, so it belongs before code that reads or alters buffs and daily counts. Coins from
 * bathers go from PayCheckOuts through Income to Earn, which adds them to the purse and to the
 * lifetime sum, and RefreshLevel turns that sum into levels and diamonds. Requests that cannot be
 * met leave by the exception that Refuse throws.
 */
#include "server/account.h"

#include "game/bath/bath_task_module.h"
#include "game/bath/model_service.h"
#include "game/bath/rates.h"
#include "game/core/bath_logic_tables.h"
#include "game/core/model_permanent_buff.h"
#include "platform/clock.h"
#include "tables/bath/bath_buff.h"
#include "tables/bath/bath_buildup.h"
#include "tables/bath/bath_casher.h"
#include "tables/bath/bath_decorate.h"
#include "tables/bath/bath_global.h"
#include "tables/bath/bath_level.h"
#include "tables/bath/bath_scene.h"
#include "tables/bath/bath_superupgrade.h"
#include "tables/bath/bath_task.h"

#include <algorithm>
#include <random>

namespace Server {

using namespace Game;
using namespace Game::GlobalData;

// The state moves on by a fixed step and the shifts and products only mix the copy that is
// returned. The state alone therefore decides all later numbers, and restoring it continues the
// same sequence.
Dice::result_type Dice::operator()() {
    result_type x = result_type(state) + 0x9e3779b97f4a7c15;
    state = std::int64_t(x);
    x = (x ^ x >> 30) * 0xbf58476d1ce4e5b9;
    x = (x ^ x >> 27) * 0x94d049bb133111eb;
    return x ^ x >> 31;
}

int Dice::Roll(int from, int to) { return std::uniform_int_distribution(from, to)(*this); }

// Weights need not add up to 1: {1, 3} gives place 1 three times out of four. An empty list gives
// 0.
int Dice::Draw(const std::vector<float>& weights) {
    return std::discrete_distribution(weights.begin(), weights.end())(*this);
}

void Account::Create(int guideStage) {
    player->SetDefault();
    player->permanentBuff.Init();
    player->guideStage = guideStage;
    player->firstRunGame = true;
    // RefreshLevel parses this text as a number, so it must be set before the call.
    player->bathLevel.accumulateCoin = "0";
    RefreshLevel();
}

void Account::Refresh() {
    // A clock that was set back lets nobody wait.
    for (std::int64_t* time : {&seen, &buffsSeen, &vended, &bonusTaken})
        *time = std::clamp<std::int64_t>(*time, 0, Clock::UtcTicks());
    // The clamp comes first, so that RefreshBuffs cannot see a negative time span, which would
    // lengthen the buffs.
    RefreshDay();
    RefreshBuffs();
    RefreshTask();
}

// What was not collected of a share is not lost.
static void BeginDay(SplitDiamond& share) {
    // With 30 left for today and 20 for tomorrow, the new day starts with 50, or with 20 if
    // today's share was collected.
    if (share.transTodayDiamond) share.diamondToday = 0;
    share.diamondToday += share.diamondTomorrow;
    share.diamondTomorrow = 0;
    share.transTodayDiamond = false;
}

void Account::RefreshDay() {
    std::int64_t today = Clock::LocalTicks() / Clock::TicksPerDay;
    // Tests for a different day, not a later one. An absence of several days counts as one change,
    // so tomorrow's share moves up once.
    if (day == today) return;
    day = today;
    player->RefreshData();
    player->numADQuickMoney = 0;
    player->numADTotal = 0;
    BeginDay(player->friendSplitDiamond);
    BeginDay(player->adSplitDiamond);
    redDiamonds = 0;
    for (Friend& other : friends) other.today = 0;
}

void Account::PayCheckOuts(int batchID, const std::vector<int>& services) {
    // A repeated batch is ignored without an error, so the game may send it again. The number is
    // noted before the coins are paid.
    if (batchID < 0 || std::ranges::count(paidBatches, batchID)) return;
    paidBatches.push_back(batchID);
    constexpr std::size_t longest = 1000;  // the game asks again for the last ones only
    if (paidBatches.size() > longest) paidBatches.erase(paidBatches.begin());
    BigInt sum;
    // For services {3, 3, 5}, building 3 pays its income twice and building 5 once. Numbers of
    // buildings that are not in the list bring nothing. The income is that of now, not of the time
    // of the visit.
    for (const auto& service : player->GetBathStageData().serviceList)
        sum += Income(*service) * std::ranges::count(services, service->buildingID);
    Earn(sum);
}

void Account::Earn(const BigInt& coins) {
    player->SetCoin(Coins() + coins);
    // Pay leaves this sum alone, so spending never costs progress towards a level.
    std::string& earned = player->bathLevel.accumulateCoin;
    earned = BigInt(BigInt(earned, 10) + coins).get_str();
    RefreshLevel();
}

void Account::Pay(const BigInt& coins) {
    BigInt left = Coins() - coins;
    // Refuse throws, so the purse is still untouched here. A price equal to the purse is accepted
    // and leaves 0.
    if (left < 0) Refuse(Refused::TooPoor, "that costs {0} coins", coins.get_str());
    player->SetCoin(left);
}

void Account::ClaimDecorations() {
    BathStageData& stage = player->GetBathStageData();
    // A key that was drawn twice adds two. Keys without a row or without a built service add
    // nothing, and leave the list with the others.
    for (int key : drawnDecorations)
        if (const auto* row = Config::bath_decorateConfig::getInstace().getCell(key))
            if (stage.GetService(row->BuildID)) stage.AddDecoration(row->BuildID, row->ID, 1);
    drawnDecorations.clear();
}

void Account::HearOf(const std::string& uid, bool hasCashedOut, int diamonds) {
    const auto& global = Config::bath_globalConfig::getInstace();
    auto from = std::ranges::find(friends, uid, &Friend::uid);
    if (from == friends.end()) return;
    from->hasCashedOut = hasCashedOut;
    // The smallest of the three counts: with 5 offered, 2 left for today and 40 left in all, 2 are
    // credited.
    diamonds = std::min({diamonds, global.kx_share_cash_out_everyone_max - from->today,
                         global.kx_share_cash_out_everyone_cumulative_max - from->total});
    diamonds = std::max(diamonds, 0);  // the table may allow less than it did
    from->today += diamonds;
    from->total += diamonds;
    // BeginDay moves this into today's share when the day changes.
    player->friendSplitDiamond.diamondTomorrow += diamonds;
}

// A completed level pays its diamonds at once; the last level stays the player's.
void Account::RefreshLevel() {
    BathLevel& level = player->bathLevel;
    const auto& rows = Config::bath_levelConfig::getInstace();
    const BigInt earned(level.accumulateCoin, 10);
    // One call can complete several levels. If levels 1 and 2 need 100 and 300 and 350 was earned,
    // both pay and level 3 becomes the one in progress. A level in alreadyGot ends the loop, which
    // keeps it from paying twice.
    while (std::ranges::count(level.alreadyGot, level.lv) == 0) {
        const Config::bath_levelCell& row = rows.Row(level.lv);
        level.doing = {level.lv};
        if (earned < BigInt(row.accumulateCoin, 10)) return;
        level.doing.clear();
        level.alreadyGot.push_back(level.lv);
        level.rewardDiamond = row.reward;
        AddDiamonds(row.reward);
        // Without a next row lv stays on a level that is in alreadyGot, so later calls skip the
        // loop.
        if (!rows.getCell(level.lv + 1)) return;
        ++level.lv;
        level.triggerUpgrade = true;
    }
}

BathServiceData& Account::Service(int building) const {
    if (auto service = player->GetBathStageData().GetService(building)) return *service;
    Refuse(Refused::NotThere, "service {0} is not built", building);
}

BigInt Account::Income(const BathServiceData& service) const {
    // Built at the first call and shared by all accounts.
    static LogicTableBathBuildUpInfo bands;
    int place;
    const int building = service.buildingID;
    const Config::bath_buildinfoCell& band = bands.GetBand(building, service.inComeLv, place);

    // Rates::Income gets one value for each slot, in the order of the slots.
    std::vector<float> decorations;
    for (int slot = 0; slot < int(service.decorationList.size()); ++slot) {
        const int lv = service.decorationList[std::size_t(slot)].lv;
        const auto& row = Config::bath_decorateConfig::getInstace().Row(
            ModelService::GetDecorationPK(building, slot));
        decorations.push_back(Rates::Decoration(row, lv));
    }
    return Rates::Income(Config::bath_buildupConfig::getInstace().Row(building), service.inComeLv,
                         player->buffData_S.BuffRatioInComeMul(), band,
                         Config::bath_sceneConfig::getInstace().Row(player->sceneID), decorations);
}

BigInt Account::IncomePerMinute() const {
    const BathStageData& stage = player->GetBathStageData();
    // Counters and passengers serve the whole bath and are worked out once; seats differ for each
    // service. Upgrade gives 0 when nothing was bought, so 1 + Upgrade is then a neutral factor.
    float counters = 0;
    for (const auto& counter : stage.checkOutList)
        counters +=
            Rates::CheckOuts(Config::bath_casherConfig::getInstace().Row(counter->buildingID),
                             counter->cdLv, 1 + Upgrade(TypePermanentBuff::CheckOutCD));
    const float passengers =
        Rates::Passengers(stage.bathHouse->cdLv, player->buffData_S.buffRatioPassengerMul);

    BigInt total;
    for (const auto& service : stage.serviceList) {
        const int building = service->buildingID;
        const float seats =
            float(service->numServiceLv) *
            Rates::Services(Config::bath_buildupConfig::getInstace().Row(building), service->cdLv,
                            1 + Upgrade(TypePermanentBuff::SerivceCD, building));
        total += Rates::IncomePerMinute(Income(*service), passengers, counters, seats);
    }
    return total;
}

float Account::Upgrade(TypePermanentBuff type, int building) const {
    const PermanentBuffData* buff = player->permanentBuff.GetBuff(int(type), building);
    int cost;
    // GetBuffValFromTab also hands back a cost, which is of no use here.
    return buff ? ModelPermanentBuff::GetBuffValFromTab(buff->ID, buff->LV, cost) : 0;
}

// Buys level by level until the reported level is reached or Buy fails. From level 2 with 5
// reported and diamonds for two levels, the upgrade ends at 4. A lower report takes nothing away,
// and upgrades that the list here lacks are passed over.
void Account::TakeOver(const std::vector<PermanentBuffData>& upgrades) {
    for (const PermanentBuffData& there : upgrades)
        for (PermanentBuffData& here : player->permanentBuff.buffList)
            while (here.ID == there.ID && here.LV < there.LV && Buy(here)) {
            }
    // The totals of running buffs include upgrades, so they must be worked out anew.
    RefreshBuffs();
}

bool Account::Buy(PermanentBuffData& upgrade) {
    const auto& row = Config::bath_superupgradeConfig::getInstace().Row(upgrade.ID);
    int cost;
    // Called for the cost of the next level; the value it returns is not needed.
    ModelPermanentBuff::GetBuffValFromTab(upgrade.ID, upgrade.LV + 1, cost);
    if (upgrade.LV >= row.levelmax || player->diamond.GetInt() < cost) return false;
    AddDiamonds(-cost);
    ++upgrade.LV;
    return true;
}

void Account::AddBuff(int buffID) {
    constexpr float maxStack = 6;
    const auto& row = Config::bath_buffConfig::getInstace().Row(buffID);
    const BuffType type = BuffType(row.bufftype);
    const bool isStacked = type == BuffType::RatioCoinInComeAdd;
    const double time = row.time + (type == BuffType::RatioFastTimeAdd
                                        ? double(Upgrade(TypePermanentBuff::CDSpeedBuff))
                                        : 0.0);

    std::vector<Buff_S>& buffs = player->buffData_S.buffList;
    auto running = std::ranges::find(buffs, buffID, &Buff_S::buffID);
    // A new stacked buff starts with a count of 1, the others with the multiple of the table. If a
    // buff of 60 seconds has 20 left, starting it again sets a stacked one back to 60 and raises
    // its count, up to maxStack; another one gets 80 and keeps its value.
    if (running == buffs.end()) {
        buffs.push_back({buffID, {time, time}, type, isStacked ? 1 : row.multiple, row.merge != 0});
    } else if (isStacked) {
        running->buffVal = std::min(running->buffVal + 1, maxStack);
        running->cd = {time, time};
    } else {
        running->cd.cd += time;
        running->cd.org += time;
    }
    // This also takes the time since buffsSeen off the buff just added, so Refresh should have run
    // shortly before.
    RefreshBuffs();
}

void Account::RefreshBuffs() {
    const std::int64_t now = Clock::UtcTicks();
    const double seconds = double(now - buffsSeen) / double(Clock::TicksPerSecond);
    buffsSeen = now;

    BathBuffData_S& all = player->buffData_S;
    // The test itself shortens the buff, so it must run exactly once for each.
    std::erase_if(all.buffList, [&](Buff_S& buff) { return (buff.cd.cd -= seconds) <= 0; });
    // The list is set aside because the next line resets all ratios to their defaults. That is how
    // the effect of an ended buff disappears; the loop then sets the ratios of those still
    // running.
    std::vector<Buff_S> running = std::move(all.buffList);
    all = {};
    for (const Buff_S& buff : running) {
        // What a promotion adds stands in the table; its own value counts how often it was stacked.
        const auto& row = Config::bath_buffConfig::getInstace().Row(buff.buffID);
        switch (buff.buffType) {
            case BuffType::RatioCoinInComeMul: all.buffRatioCoinInComeMul = buff.buffVal; break;
            case BuffType::RatioFastTimeAdd: all.buffRatioCDSpeedAdd = buff.buffVal; break;
            case BuffType::RatioCoinInComeAdd:
                // With a multiple of 2, an upgrade of 0.5 and a count of 3 this gives 7.5.
                all.buffRatioCoinInComeAdd =
                    (row.multiple + Upgrade(TypePermanentBuff::DoubleInComeBuff)) * buff.buffVal;
                break;
            case BuffType::RatioPassengerMul: all.buffRatioPassengerMul = buff.buffVal; break;
            default: break;
        }
    }
    all.buffList = std::move(running);
}

// The game takes the progress over from here, so it follows from the state as it does there. After
// the last task there is none.
void Account::RefreshTask() {
    const auto* task = Config::bath_taskConfig::getInstace().getCell(player->taskData.taskId);
    if (!task) return;
    int& progress = player->taskData.currTaskFinishNum;
    // Seeing the overview is all or nothing, so the flag gives either the full count or 0. Other
    // tasks hand their old progress to TaskProgress and store what it returns.
    if (task->tasktype == Config::BathTaskType::VisitOverview)
        progress = isOverviewSeen ? task->need : 0;
    else
        progress = TaskProgress(*player, *task, progress);
}

}
