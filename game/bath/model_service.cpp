/*
 * Works out what a service earns, how fast it serves and what its next levels cost, and holds one
 * such model per building. ModelService::Init takes the table row and the saved levels, then fills
 * the stored figures; a later level change shows in them only once the matching Refresh or fee
 * method runs again. ModelServiceS::Init first collects the scene objects of the buildings, then
 * creates a model for each saved service and shows it. The plan methods reckon with copies, so the
 * player's balance and the real levels stay untouched.
 */
#include "game/bath/model_service.h"

#include "framework/const.h"
#include "game/bath/model_display.h"
#include "game/bath/rates.h"
#include "game/core/bath_logic_tables.h"
#include "game/core/bath_player_data.h"
#include "game/core/global_data_manager.h"
#include "game/core/i18n.h"
#include "game/core/model_permanent_buff.h"
#include "game/core/row_id.h"
#include "tables/bath/bath_buildinfo.h"
#include "tables/bath/bath_buildup.h"
#include "tables/bath/bath_decorate.h"
#include "tables/bath/bath_scene.h"

#include <algorithm>

namespace Game::GlobalData {

static std::string Translated(const std::string& key) { return Hub().i18n->GetL10N(key); }

void ModelService::Init(int building, int incomeLv, int seats, int waitCount, int speedLv) {
    // The model keeps a pointer into the table rather than a copy, so the row has to outlive it.
    cell = &Config::bath_buildupConfig::getInstace().Row(building);
    buildingID = building;
    inComeLv = incomeLv;
    cdLv = speedLv;
    Open(seats, waitCount);
    name = Translated(cell->buildname);
    // This sizes and fills decorationProfitList, which RefreshIncome hands to Rates::Income. In
    // the other order a new model would work out its income from an empty list.
    RefreshDecorate(true);
    RefreshIncome();
    RefreshCD();
    RefreshZoneInfo();
    GetUpgradeIncomeFee();
    GetUpgradeCDLvFee();
    GetUpgradeMaxServiceFee();
}

// Goes by the present inComeLv, so a band fetched before a level was added may no longer fit. Only
// GetUpgradeIncomeFeeMax makes use of idx.
const Config::bath_buildinfoCell& ModelService::LevelBand(int& idx) const {
    return Hub().logicTableBathBuildUpInfo->GetBand(buildingID, inComeLv, idx);
}

void ModelService::RefreshIncome() {
    int idx;
    const BathPlayerData& save = *Hub().bathPlayerData;
    const auto& scene = Config::bath_sceneConfig::getInstace().Row(save.sceneID);
    inCome.SetCoin(Rates::Income(*cell, inComeLv, save.buffData.BuffRatioInComeMul(),
                                 LevelBand(idx), scene, decorationProfitList));
}

void ModelService::RefreshCD() {
    serviceCDPerMinu = Rates::Services(
        *cell, cdLv,
        Hub().modelPermanentBuff->GetBuffVal(TypePermanentBuff::SerivceCD, buildingID));
    // Derived from the rate stored just above, so the two lines can't change places.
    serviceCD = Rates::ServiceMS(serviceCDPerMinu);
}

void ModelService::RefreshZoneInfo() {
    int idx;
    const Config::bath_buildinfoCell& band = LevelBand(idx);
    zoneName = Translated(band.name);
    zoneDesc = Translated(band.info);
}

BathCoin& ModelService::GetUpgradeIncomeFee() {
    upgradeInComeFee.SetCoin(GetUpgradeIncomeFeeTryMax(inComeLv).GetBigInt());
    return upgradeInComeFee;
}

// The result is a reference to a member that the next call overwrites. TryUpgradeCDLv asks for
// planned levels, after which upgradeCDLvFee holds the fee of cdLvUI until somebody asks for cdLv
// again.
BathCoin& ModelService::GetUpgradeCDLvFee(int lv) {
    upgradeCDLvFee.SetCoin(Rates::SpeedFee(*cell, lv));
    return upgradeCDLvFee;
}

BathCoin& ModelService::GetUpgradeMaxServiceFee() {
    // A fee from the table wins. Without one the fee becomes 0 once seatnumber is reached; below
    // that the former value stays.
    if (const std::string* fee = Rates::SeatFee(*cell, maxServiceQueue))
        upgradeMaxServiceFee.SetCoin(BigInt(*fee));
    else if (maxServiceQueue >= cell->seatnumber)
        upgradeMaxServiceFee.SetCoin(0);
    return upgradeMaxServiceFee;
}

// Returns a value and leaves upgradeInComeFee alone, so a plan can price many levels without
// disturbing the stored fee.
BathCoin ModelService::GetUpgradeIncomeFeeTryMax(int lv) const {
    BathCoin fee;
    fee.SetCoin(Rates::IncomeFee(*cell, lv,
                                 Hub().modelPermanentBuff->GetBuffVal(
                                     TypePermanentBuff::ServiceUpgradeInComeFee, buildingID)));
    return fee;
}

BathCoin ModelService::GetUpgradeIncomeFeeMax(int& outLv, int& outMaxLv, BathCoin& needMax) const {
    int idx;
    const Config::bath_buildinfoCell& band = LevelBand(idx);
    // A band that ends at 25 under a pricelvmax of 100 gives 26, the first level past it, while a
    // band that ends at 100 gives 100. The band at index 0 gets the extra level in either case.
    outMaxLv = band.lvmax + (idx == 0 || band.lvmax < cell->pricelvmax ? 1 : 0);

    const BigInt& coins = Hub().modelDisplay->GetCoin().GetBigInt();
    // Both are running totals, need with the level under test included. With 50 coins and fees of
    // 10, 20 and 30, sum stops at 30, need at 60, and outLv has risen by two. If the loop reaches
    // outMaxLv, the two are equal.
    BigInt sum, need;
    for (outLv = inComeLv; outLv < outMaxLv; ++outLv) {
        need = sum + GetUpgradeIncomeFeeTryMax(outLv + 1).GetBigInt();
        if (coins <= need) break;
        sum = need;
    }
    needMax.SetCoin(need);
    BathCoin affordable;
    affordable.SetCoin(sum);
    return affordable;
}

// Buys one planned level per call, changing cacheCoin and cdLvUI only. With 100 coins and fees of
// 40 and 70 the first call leaves 60; the second answers false and still leaves 60.
bool ModelService::TryUpgradeCDLv() {
    if (cdLvUI >= cell->efficiencylvmax) return false;
    BigInt left = cacheCoin.GetBigInt() - GetUpgradeCDLvFee(cdLvUI).GetBigInt();
    if (left < 0) return false;
    cacheCoin.SetCoin(left);
    ++cdLvUI;
    return true;
}

// Leaves cdLvUI as it is, so whoever starts a plan anew has to set that level too.
void ModelService::ResetCacheCoin() {
    cacheCoin.SetCoin(Hub().modelDisplay->GetCoin().GetBigInt());
}

void ModelService::UpgradeMaxServiceLv() {
    // The queue and maxServiceQueue grow together, and WakeHead is called only when both include
    // the new seat.
    serviceQueue.push_back(Tessel::Const::Invalid_Int);
    ++maxServiceQueue;
    WakeHead();
}

void ModelServiceS::Init() {
    const BathPlayerData& save = *Hub().bathPlayerData;
    bool isDecorated = save.sceneID >= GameConst::firstDecorationSceneID;
    for (const auto& [key, cell] : Config::bath_buildupConfig::getInstace().AllData) {
        // Buildings of earlier scenes pass as well: in scene 3 the rows of scenes 1 to 3 are
        // taken.
        if (cell.scene > save.sceneID) continue;
        int building = RowID(key);
        AddServiceNPC(building, cell.service_npc);
        AddCreateNPC(building, cell.create_npc);
        AddServiceDisplay(building);
        if (isDecorated) AddDecorationRoot(building, cell.create_zsw);
    }
    for (const auto& service : save.GetBathStageData().GetServiceList()) {
        // The model comes first because DisplayDecoration looks it up with At.
        // DisplayServiceBuilding likewise relies on the entry that AddServiceDisplay made in the
        // loop above.
        AddModel(service->buildingID);
        DisplayServiceBuilding(service->buildingID);
        DisplayNPC(service->buildingID, service->numServiceLv);
        if (isDecorated) DisplayDecoration(*service);
    }
}

// AddModel passes over a building that is still in modelDict, so without this a later Init would
// keep the old models.
void ModelServiceS::Release() {
    serviceDisplayDict.Clear();
    serviceNPCDict.Clear();
    createNPCDict.Clear();
    decorationRootDict.Clear();
    modelDict.Clear();
}

bool ModelServiceS::AddModel(int buildingID) {
    auto service = Hub().bathPlayerData->GetBathStageData().GetService(buildingID);
    // A building that already has a model is refused too, which keeps its running queue.
    if (!service || modelDict.Contains(buildingID)) return false;
    AddModel(buildingID, service->inComeLv, service->numServiceLv, GameConst::maxServiceWait,
             service->cdLv);
    return true;
}

void ModelServiceS::AddModel(int buildingID, int incomeLv, int seats, int waitCount, int cdLv) {
    auto model = std::make_unique<ModelService>();
    model->Init(buildingID, incomeLv, seats, waitCount, cdLv);
    modelDict.Add(buildingID, std::move(model));
    // The latest call decides where CanBuildNext goes on; after Init that is the last service in
    // the save's list.
    currLastBuilding = buildingID;
}

ModelService* ModelServiceS::GetModel(int buildingID) {
    auto* model = modelDict.Find(buildingID);
    return model ? model->get() : nullptr;
}

ModelService* ModelServiceS::ChooseHoldModle(const std::vector<int>& holdBuildingList) {
    auto isTaken = [&](int building) {
        return std::find(holdBuildingList.begin(), holdBuildingList.end(), building) !=
               holdBuildingList.end();
    };
    ModelService* best = nullptr;
    for (const auto& [building, model] : modelDict) {
        if (!model->isActive || isTaken(building)) continue;
        // Pairs compare the load first and the building ID second, so a tie goes to the lower ID:
        // loads of 2, 1 and 1 at 1001, 1002 and 1003 choose 1002.
        if (!best || std::pair(model->Load(), building) < std::pair(best->Load(), best->buildingID))
            best = model.get();
    }
    return best;
}

BathCoin ModelServiceS::GetCreateServiceFee(int buildingID) const {
    BathCoin fee;
    fee.SetCoin(BigInt(Config::bath_buildupConfig::getInstace().Row(buildingID).opencost));
    return fee;
}

// Services are built one after the other.
bool ModelServiceS::CanBuildNext() {
    const int next = Hub().logicTableBathBuildUp->GetNextBuilding(Hub().bathPlayerData->sceneID,
                                                                  currLastBuilding);
    // The test for a positive ID stands first, so that no table row is asked for when there is no
    // next building.
    return next > 0 && !GetModel(next) &&
           Hub().modelDisplay->CanPay(GetCreateServiceFee(next).GetBigInt());
}

}
