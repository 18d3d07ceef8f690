/*
 * Keeps a ready value for each upgrade entry of the save, so that readers get a float without
 * going through the table. The save holds row and level; from these GetBuffValFromTab reads cost
 * and effect, ValueOf makes the effect a factor or an amount, and SetBuff stores it under the
 * table row. Init does this for all entries, Refresh for one. A level that changes in the save
 * shows in GetBuffVal only after one of them has run.
 */
#include "game/core/model_permanent_buff.h"

#include "framework/const.h"
#include "game/core/bath_player_data.h"
#include "game/core/global_data_manager.h"
#include "game/core/row_id.h"
#include "tables/bath/bath_superupgrade.h"

namespace Game::GlobalData {

static const Config::bath_superupgradeCell& Cell(int ID) {
    return Config::bath_superupgradeConfig::getInstace().Row(ID);
}

void ModelPermanentBuff::Init() {
    isInit = true;
    buffDict.Clear();
    int cost;
    for (const PermanentBuffData& buff : Hub().bathPlayerData->permanentBuff.GetBuffList())
        SetBuff(buff.ID, buff.LV, Cell(buff.ID).buildtype, cost);
}

// Each level has its own pair of columns: the effect is returned, the price goes out through cost.
// Level 0 costs nothing and has no effect. Since cost is written on every path, callers may pass
// an int without a value.
float ModelPermanentBuff::GetBuffValFromTab(int ID, int LV, int& cost) {
    const Config::bath_superupgradeCell& cell = Cell(ID);
    switch (LV) {
        case 0: cost = 0; return 0;
        case 1: cost = cell.lv1cost; return cell.lv1effect;
        case 2: cost = cell.lv2cost; return cell.lv2effect;
        case 3: cost = cell.lv3cost; return cell.lv3effect;
        case 4: cost = cell.lv4cost; return cell.lv4effect;
        case 5: cost = cell.lv5cost; return cell.lv5effect;
        case 6: cost = cell.lv6cost; return cell.lv6effect;
        case 7: cost = cell.lv7cost; return cell.lv7effect;
        case 8: cost = cell.lv8cost; return cell.lv8effect;
        case 9: cost = cell.lv9cost; return cell.lv9effect;
        case 10: cost = cell.lv10cost; return cell.lv10effect;
    }
    cost = 0;
    return Tessel::Const::Invalid_Float;
}

// Most upgrades are factors, some add seconds or lockers, and one makes cheaper.
static float ValueOf(int buffType, float effect) {
    using enum TypePermanentBuff;
    switch (TypePermanentBuff(buffType)) {
        // Factors start from 1: an effect of 0.2 gives 1.2, and level 0 gives 1, which changes
        // nothing when multiplied.
        case BatherMoveSpeed:
        case Vending:
        case QuickMoney:
        case CheckOutCD:
        case SerivceCD: return 1 + effect;
        // The one factor that shrinks: an effect of 0.2 leaves 0.8 of the price.
        case ServiceUpgradeInComeFee: return 1 - effect;
        case CDSpeedBuff:
        case DoubleInComeBuff:
        case OfflineRewardDuration:
        case AddBathHouseMaxService: return effect;
    }
    return Tessel::Const::Invalid_Float;
}

void ModelPermanentBuff::SetBuff(int buffID, int buffLv, int buffType, int& cost) {
    buffDict[buffID] = ValueOf(buffType, GetBuffValFromTab(buffID, buffLv, cost));
}

// The save must hold the new level before this call, since the level is read from there. Without
// an entry cost stays 0 and the stored values are left alone.
bool ModelPermanentBuff::Refresh(int buffType, int buildID, int& cost) {
    cost = 0;
    const PermanentBuffData* buff = Hub().bathPlayerData->permanentBuff.GetBuff(buffType, buildID);
    if (!buff) return false;
    SetBuff(buff->ID, buff->LV, buffType, cost);
    return true;
}

// Two steps: the save finds the entry by type and building, then its ID finds the value worked out
// earlier. If either is missing, the result is Invalid_Float.
float ModelPermanentBuff::GetBuffVal(TypePermanentBuff type, int buildID) const {
    const PermanentBuffData* buff = Hub().bathPlayerData->permanentBuff.GetBuff(int(type), buildID);
    const float* value = buff ? buffDict.Find(buff->ID) : nullptr;
    return value ? *value : Tessel::Const::Invalid_Float;
}

bool ModelPermanentBuff::CouldShowRedPoint(bool isByBuilding) const {
    BathPlayerData& save = *Hub().bathPlayerData;
    for (const auto& [key, cell] : Config::bath_superupgradeConfig::getInstace().AllData) {
        // Rows with a buildid count only when isByBuilding is set, those with -1 only when it is
        // not, so the two calls together cover each active row once.
        if (cell.active != 1 || (cell.buildid != -1) != isByBuilding) continue;
        if (isByBuilding && !save.GetBathStageData().GetService(cell.buildid)) continue;
        const PermanentBuffData* buff = save.permanentBuff.GetBuff(cell.buildtype, cell.buildid);
        // Has to come before the price is read: past level 10 GetBuffValFromTab gives a cost of 0,
        // which would pass for affordable.
        if (!buff || buff->LV >= cell.levelmax) continue;
        int cost;
        GetBuffValFromTab(buff->ID, buff->LV + 1, cost);
        if (cost <= save.GetDiamond().GetInt()) return true;
    }
    return false;
}

}
