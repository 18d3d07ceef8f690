/*
 * Runs the timed buffs of the player and works out how they count while the game is closed. A buff
 * is filled by one of the Init overloads, from a table row or from the server's record, then
 * counts down in Tick and may take in another of its kind through BuffCombine. Table durations are
 * lengthened by the permanent upgrades. The BathBuffData queries read the hub's shared currBuffs,
 * and the offline methods build on each other: GetOfflineSecond sets the offlineTime that
 * ComputerOfflineDoubleInComeTime uses.
 */
#include "game/core/buff.h"

#include "game/core/bath_player_data.h"
#include "game/core/global_data_manager.h"
#include "game/core/model_permanent_buff.h"
#include "platform/clock.h"
#include "tables/bath/bath_buff.h"
#include "tables/bath/bath_global.h"
#include "tables/zoo/buff.h"
#include "tables/zoo/global.h"

#include <algorithm>

namespace Game {

using GlobalData::GlobalDataManager;

static const Config::bath_buffCell& Row(int buffID) {
    return Config::bath_buffConfig::getInstace().Row(buffID);
}

// Seconds that the player's permanent upgrades add.
static float Extra(TypePermanentBuff type) { return Hub().modelPermanentBuff->GetBuffVal(type); }

void Buff::Init(int buffID) {
    const Config::bath_buffCell& row = Row(buffID);
    this->buffID = buffID;
    buffType = BuffType(row.bufftype);
    buffVal = row.multiple;
    couldCombine = row.merge != 0;
    float time = float(row.time);
    if (buffType == BuffType::RatioCoinInComeMul) {
        time += Extra(TypePermanentBuff::DoubleInComeBuff);
        // The plain limit from the table; BuffCombine replaces it with a higher one once upgrades
        // add time.
        maxTime = float(BathConstants().buff2x_timemax);
    }
    if (buffType == BuffType::RatioFastTimeAdd) time += Extra(TypePermanentBuff::CDSpeedBuff);
    // For this type buffVal counts stacks, so the row's multiple is overridden.
    if (buffType == BuffType::RatioCoinInComeAdd) buffVal = 1;  // stacked once
    CD = Tessel::DoubleCD(time);
}

void Buff::Init(int buffID, double leftTime) {
    // Reads buffConfig, not the bath_buffConfig of the overload above. The time is the caller's
    // and gets no upgrade seconds on top.
    const Config::buffCell& row = Config::buffConfig::getInstace().Row(buffID);
    this->buffID = buffID;
    buffType = BuffType(row.bufftype);
    buffVal = row.multiple;
    couldCombine = row.merge != 0;
    CD = Tessel::DoubleCD(leftTime);
}

void Buff::Init(const Buff_S& server) {
    buffID = server.buffID;
    buffType = server.buffType;
    buffVal = server.buffVal;
    couldCombine = server.couldCombine;
    CD = Tessel::DoubleCD(server.cd.cd);
}

void Buff::BuffCombine(const Buff& other) {
    constexpr float maxStack = 6;
    if (!couldCombine) return;
    switch (buffType) {
        case BuffType::RatioCoinInComeMul: {
            if (buffVal != 2) return;
            // The upgrade seconds count once for each grant that fits into the limit. With a limit
            // of 7200, a row time of 1800 and 60 extra seconds, that is 4 grants and a maxTime of
            // 7440. The row's time must not be zero.
            const int grants = BathConstants().buff2x_timemax / Row(buffID).time;
            maxTime = Extra(TypePermanentBuff::DoubleInComeBuff) * float(grants) +
                      float(BathConstants().buff2x_timemax);
            CD.org = std::min(CD.org + other.CD.org, double(maxTime));
            // With that maxTime of 7440, 7000 seconds left plus 1860 new ones end at 7440.
            CD.cd = std::min(CD.cd + other.CD.cd, double(maxTime));
            return;
        }
        case BuffType::RatioFastTimeAdd:
        case BuffType::RatioPassengerMul:
            // These types have no upper limit: both values grow by the full length of the other
            // buff.
            CD.org += other.CD.org;
            CD.cd += other.CD.org;
            return;
        case BuffType::RatioCoinInComeAdd:
            // While it runs, another one only raises the stack, up to maxStack, and leaves the
            // time alone. Once it has run out, the other's length and stack replace its own.
            if (IsVaild()) {
                buffVal = std::min(buffVal + 1, maxStack);
            } else {
                CD.ResetOrg(other.CD.org);
                buffVal = other.buffVal;
            }
            return;
        default: return;
    }
}

void Buff::Tick(int deltaTimeMS) {
    CD.Tick(deltaTimeMS);
    // Stops at zero, or a later BuffCombine would add its seconds to a negative rest.
    CD.cd = std::max(CD.cd, 0.0);
}

BuffList SpendTimeAway(BuffList& buffs, double seconds) {
    BuffList held;
    for (const auto& buff : buffs) {
        // Away for 1000 seconds, a buff with 300 left held for 300 and is dropped below. With 1500
        // left it held for 1000 and stays with 500.
        const double left = std::min(buff->CD.cd, seconds);
        buff->CD.cd -= seconds;
        if (left <= 0) continue;
        held.push_back(std::make_shared<Buff>());
        held.back()->Init(buff->buffID, left);
    }
    std::erase_if(buffs, [](const auto& buff) { return !buff->IsVaild(); });
    return held;
}

void DeBuff::Init(int type, float val, double cdTime) {
    buffType = DeBuffType(type);
    buffVal = val;
    CD = Tessel::DoubleCD(cdTime);
    if (buffType == DeBuffType::DoubleADReward) buffReward = float(BathConstants().buff2x_diamond);
}

namespace GlobalData {

std::shared_ptr<Buff> BathBuffData::GetBuff(BuffType type) const {
    for (const auto& buff : Hub().currBuffs)
        if (buff->buffType == type) return buff;
    return nullptr;
}

double BathBuffData::GetBuffCD(float buffValue, BuffType type) const {
    return BathBuffData_S::GetBuffCD(buffValue, type, Hub().currBuffs);
}

double BathBuffData_S::GetBuffCD(float buffValue, BuffType type, const BuffList& buffs) {
    double seconds = 0;
    // Sums all matches. The factor is compared exactly, so pass the very value that the buff was
    // given, such as 2.
    for (const auto& buff : buffs)
        if (buff->buffType == type && buff->buffVal == buffValue) seconds += buff->CD.cd;
    return seconds;
}

float BathBuffData::GetSpeedFastSingleTime() const {
    // The type's number serves as row ID here, so row 2 of the table must describe the faster
    // service.
    return float(Row(int(BuffType::RatioFastTimeAdd)).time) + Extra(TypePermanentBuff::CDSpeedBuff);
}

float BathBuffData::GetDoubleBuffSingleTime() const {
    return float(Row(int(BuffType::RatioCoinInComeMul)).time) +
           Extra(TypePermanentBuff::DoubleInComeBuff);
}

float BathBuffData::GetDoubleBuffMaxTime() const {
    const auto buff = GetBuff(BuffType::RatioCoinInComeMul);
    return buff ? buff->maxTime : float(BathConstants().buff2x_timemax);
}

int BathBuffData::GetOfflineSecond() {
    GlobalDataManager& hub = *GlobalDataManager::GetInstance();
    const std::int64_t seconds =
        hub.isTestOfflineRewardPage
            ? hub.isTestOfflineRewardTime
            : (Clock::LocalTicks() - lastLogoutTime) / Clock::TicksPerSecond;
    // After a short absence nothing is written: offlineTime and realOfflineSeconds keep their
    // former values.
    if (seconds <= Config::globalConfig::getInstace().MinOfflineSecond) return 0;
    hub.realOfflineSeconds = seconds;
    const float most = float(BathConstants().offlinemoney_maxtime) +
                       Extra(TypePermanentBuff::OfflineRewardDuration);
    // The hub keeps the real absence, offlineTime the paid one. With a limit of 7200 and 600
    // seconds from upgrades, 10000 seconds away count as 7800.
    return offlineTime = most < float(seconds) ? int(most) : int(seconds);
}

void BathBuffData::ComputerOfflineDoubleInComeTime() {
    // Call it after GetOfflineSecond, whose offlineTime caps the result.
    offlineDoubleInComeTime =
        int(std::min(GetBuffCD(2, BuffType::RatioCoinInComeMul), double(offlineTime)));
}

}
}
