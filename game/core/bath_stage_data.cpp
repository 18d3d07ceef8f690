/*
 * Builds, finds and upgrades the records of one bath scene. Everything goes by building number:
 * the Add methods put a record into its list, and the upgrade and decoration calls look it up
 * again and change it in place. As the records are shared pointers, whoever else holds one sees
 * the change at once. An upgrade of something that is not built does nothing, whereas a decoration
 * call on it fails.
 */
#include "game/core/bath_stage_data.h"

#include "platform/text.h"
#include "tables/bath/bath_buildup.h"

#include <algorithm>

namespace Game::GlobalData {

namespace {

template <class Record>
std::shared_ptr<Record> FindBuilding(const std::vector<std::shared_ptr<Record>>& list,
                                     int buildingID) {
    // The first match wins. Each record is dereferenced, so the lists must hold no null pointers.
    auto found = std::find_if(list.begin(), list.end(),
                              [&](const auto& record) { return record->buildingID == buildingID; });
    return found == list.end() ? nullptr : *found;
}

}

bool BathStageData::AddService(int building) {
    const Config::bath_buildupCell* row =
        Config::bath_buildupConfig::getInstace().getCell(building);
    if (!row) return false;
    auto service = std::make_shared<BathServiceData>();
    service->buildingID = building;
    // Seats start at the table's seat0 instead of the record's default of 1; the other levels keep
    // their defaults.
    service->numServiceLv = row->seat0;
    AddService(std::move(service));
    // True says that the table knows the building, even if it was built already and the old record
    // stayed.
    return true;
}

void BathStageData::AddService(std::shared_ptr<BathServiceData> service) {
    if (!GetService(service->buildingID)) serviceList.push_back(std::move(service));
}

std::shared_ptr<BathServiceData> BathStageData::GetService(int buildingID) const {
    return FindBuilding(serviceList, buildingID);
}

void BathStageData::UpgradeService_Income(int buildingID) {
    if (auto service = GetService(buildingID)) ++service->inComeLv;
}

void BathStageData::UpgradeService_NumService(int buildingID) {
    if (auto service = GetService(buildingID)) ++service->numServiceLv;
}

void BathStageData::UpgradeService_CD(int buildingID) {
    if (auto service = GetService(buildingID)) ++service->cdLv;
}

bool BathStageData::AddCheckOut(int building) {
    auto checkOut = std::make_shared<BathCheckOutData>();
    checkOut->buildingID = building;
    AddCheckOut(std::move(checkOut));
    return true;
}

void BathStageData::AddCheckOut(std::shared_ptr<BathCheckOutData> checkOut) {
    // The order matters: FitStage renumbers the counters of a loaded save by their place in this
    // list.
    checkOutList.push_back(std::move(checkOut));
}

std::shared_ptr<BathCheckOutData> BathStageData::GetCheckOut(int buildingID) const {
    return FindBuilding(checkOutList, buildingID);
}

void BathStageData::UpgradeCheckOut_CD(int buildingID) {
    if (auto checkOut = GetCheckOut(buildingID)) ++checkOut->cdLv;
}

bool BathStageData::InitBathHouse() {
    bathHouse->cdLv = 1;
    bathHouse->numServiceLv = 1;
    return true;
}

BathServiceDecoration& BathStageData::GetDecoration(int building, int decoration) {
    auto service = GetService(building);
    if (!service) Fail("service {0} is not built", building);
    // A negative index becomes a huge std::size_t, so at() throws for it as for one past the end.
    return service->decorationList.at(std::size_t(decoration));
}

BathServiceDecoration& BathStageData::AddDecoration(int building, int decoration, int fragment) {
    BathServiceDecoration& slot = GetDecoration(building, decoration);
    slot.fragment += fragment;
    return slot;
}

BathServiceDecoration& BathStageData::ComposeDecoration(int building, int decoration, int consume) {
    BathServiceDecoration& slot = GetDecoration(building, decoration);
    // With 12 fragments held and a price of 10, 2 stay for the level after. The caller sets the
    // price and must see that enough is held.
    slot.fragment -= consume;
    ++slot.lv;
    return slot;
}

}
