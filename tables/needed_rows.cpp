#include "tables/needed_rows.h"

#include "tables/bath/bath_buff.h"
#include "tables/bath/bath_buildinfo.h"
#include "tables/bath/bath_buildup.h"
#include "tables/bath/bath_casher.h"
#include "tables/bath/bath_chest.h"
#include "tables/bath/bath_decorate.h"
#include "tables/bath/bath_guide.h"
#include "tables/bath/bath_house.h"
#include "tables/bath/bath_level.h"
#include "tables/bath/bath_passengers.h"
#include "tables/bath/bath_quickmoney.h"
#include "tables/bath/bath_red_diamond.h"
#include "tables/bath/bath_scene.h"
#include "tables/bath/bath_scenebuild.h"
#include "tables/bath/bath_spin.h"
#include "tables/bath/bath_superupgrade.h"
#include "tables/bath/bath_task.h"
#include "tables/bath/changecloth.h"
#include "tables/common/path.h"
#include "tables/common/resource.h"
#include "tables/crossroad/crossroadroad.h"
#include "tables/crossroad/crossroadstage.h"
#include "tables/zoo/Bubble.h"
#include "tables/zoo/animalup.h"
#include "tables/zoo/buff.h"
#include "tables/zoo/buildup.h"
#include "tables/zoo/exitgate.h"
#include "tables/zoo/group.h"
#include "tables/zoo/item.h"
#include "tables/zoo/mission.h"
#include "tables/zoo/money.h"
#include "tables/zoo/npcaction.h"
#include "tables/zoo/parking.h"
#include "tables/zoo/scene.h"
#include "tables/zoo/sceneaddvisitor.h"
#include "tables/zoo/stagecoefficient.h"
#include "tables/zoo/study.h"
#include "tables/zoo/studyexplain.h"
#include "tables/zoo/task.h"
#include "tables/zoo/ticket.h"

#include <algorithm>
#include <unordered_set>

namespace Config {

namespace {

// The game counts these rows from the first to the last. The code names some: there are at least so
// many.
template <class Table>
void NeedNumbers(int first, int least = 1) {
    const auto& table = Table::getInstace();
    for (int i = 0; i < std::max(least, table.RowNum); ++i) table.Row(first + i);
}

template <class Table>
void NeedAll(const std::vector<int>& keys) {
    for (int key : keys) Table::getInstace().Row(key);
}

// A row that is found by what stands in it.
template <class Table, class Fits, class... Values>
void NeedOne(const char* sheet, const char* what, const Fits& fits, const Values&... values) {
    for (const auto& [key, row] : Table::getInstace().AllData)
        if (fits(row)) return;
    Fail("tables/{0}.csv has no row for {1}", sheet, Format(what, values...));
}

void CheckServices() {
    const int scenes = bath_sceneConfig::getInstace().RowNum;
    for (const auto& [key, service] : bath_buildupConfig::getInstace().AllData) {
        const int building = std::stoi(key);
        NeedOne<bath_buildinfoConfig>(
            "bath/bath_buildinfo", "level {0} of service {1}",
            [&](auto& band) { return band.ID == building && band.lvmax >= service.pricelvmax; },
            service.pricelvmax, building);
        constexpr int decorations = 4;
        for (int slot = 0; slot < decorations; ++slot)
            bath_decorateConfig::getInstace().Row(building * 100 + slot);
        for (int perk : {7, 8})
            NeedOne<bath_superupgradeConfig>(
                "bath/bath_superupgrade", "type {0} of service {1}",
                [&](auto& row) { return row.buildtype == perk && row.buildid == building; }, perk,
                building);
        for (int scene = service.scene; scene < scenes; ++scene)
            NeedOne<bath_scenebuildConfig>(
                "bath/bath_scenebuild", "service {0} in scene {1}",
                [&](auto& row) { return row.build == building && row.scene == scene; }, building,
                scene);
    }
}

void CheckBathCentre() {
    NeedNumbers<bath_sceneConfig>(0);
    NeedNumbers<bath_casherConfig>(0);
    NeedNumbers<bath_houseConfig>(1);
    NeedNumbers<bath_passengersConfig>(0);
    NeedNumbers<bath_levelConfig>(1);
    NeedNumbers<bath_taskConfig>(1);
    NeedNumbers<bath_guideConfig>(1);
    NeedNumbers<bath_buffConfig>(1, 4);
    NeedNumbers<bath_spinConfig>(1, 6);
    NeedNumbers<bath_quickmoneyConfig>(0, 2);
    NeedNumbers<bath_red_diamondConfig>(1);
    NeedNumbers<bath_superupgradeConfig>(0);
    for (int kind : {0, 1, 2, 3, 4, 5, 6, 9})
        NeedOne<bath_superupgradeConfig>(
            "bath/bath_superupgrade", "type {0}", [&](auto& row) { return row.buildtype == kind; },
            kind);

    bath_buildupConfig::getInstace().Row(1003);  // every centre begins with a shower room
    CheckServices();
    for (const auto& [key, counter] : bath_casherConfig::getInstace().AllData)
        if (counter.open) bath_buildupConfig::getInstace().Row(counter.open);
    for (const auto& [key, task] : bath_taskConfig::getInstace().AllData)
        if (task.tasktype >= 2 && task.tasktype <= 5)
            bath_buildupConfig::getInstace().Row(task.taskparam1);
    for (const auto& [key, chest] : bath_chestConfig::getInstace().AllData)
        NeedAll<bath_decorateConfig>(chest.dropgroup);

    constexpr int firstOutfit = 17, lastOutfit = 19;  // types of resources that bathers wear
    for (const auto& [key, look] : resourceConfig::getInstace().AllData)
        if (look.restype >= firstOutfit && look.restype <= lastOutfit)
            changeclothConfig::getInstace().Row(key);
    for (const auto& [key, outfit] : changeclothConfig::getInstace().AllData)
        NeedAll<resourceConfig>({outfit.normal, outfit.swimsuit, outfit.naked});
}

// The items that the levels of a building bring. Animals among the rewards may be missing.
template <class Cell>
void CheckRewards(const Cell& row) {
    for (std::size_t i = 0; i < row.lvreward.size(); ++i)
        if (row.lvrewardtype.at(i) == 1) itemConfig::getInstace().Row(row.lvreward[i]);
}

// The walking paths that other sheets name.
void CheckZooPaths() {
    const Sheet sheet("zoo/zoo_path");
    std::unordered_set<std::string> names;
    for (int row = 0; row < sheet.RowCount(); ++row) names.insert(sheet.Key(row));
    auto need = [&](const std::string& name) {
        if (!names.contains(name)) Fail("{0} has no row {1}", sheet.Name(), name);
    };
    for (const auto& [key, row] : pathConfig::getInstace().AllData) need(row.path);
    for (const auto& [key, row] : buildupConfig::getInstace().AllData) {
        need(row.outpath);
        for (const std::string& way : row.path) need(way);
    }
    for (const auto& [key, row] : ticketConfig::getInstace().AllData) need(row.touristwalkinto);
    for (const auto& [key, row] : sceneaddvisitorConfig::getInstace().AllData) {
        need(row.intopath);
        need(row.outpath);
    }
    for (const auto& [key, row] : exitgateConfig::getInstace().AllData) {
        need(row.positiveexitgate);
        need(row.negativeexitgate);
    }
}

void CheckZoo() {
    NeedNumbers<sceneConfig>(0);
    NeedNumbers<groupConfig>(1);
    NeedNumbers<ticketConfig>(0, 8);
    NeedNumbers<exitgateConfig>(0, 8);
    NeedNumbers<parkingConfig>(1);
    NeedNumbers<stagecoefficientConfig>(0);
    NeedNumbers<studyConfig>(1);
    NeedNumbers<studyexplainConfig>(0);
    NeedNumbers<missionConfig>(1);
    NeedNumbers<taskConfig>(1);
    NeedNumbers<npcactionConfig>(0);
    NeedNumbers<buffConfig>(1);
    NeedNumbers<BubbleConfig>(0, 6);
    NeedAll<buildupConfig>({999, 1000, 1050});  // parking, entry and the last building

    for (const auto& [key, scene] : sceneConfig::getInstace().AllData) {
        moneyConfig::getInstace().Row(scene.moneyid);
        sceneaddvisitorConfig::getInstace().Row(scene.visitorpath);
    }
    for (const auto& [key, group] : groupConfig::getInstace().AllData) {
        NeedAll<buildupConfig>(group.startid);
        resourceConfig::getInstace().Row(group.zoopartresID);
    }
    for (const auto& [key, building] : buildupConfig::getInstace().AllData) {
        constexpr int littleZoo = 3;
        if (building.buildtype == littleZoo) NeedAll<animalupConfig>(building.animalid);
        NeedAll<resourceConfig>(building.loadresource);
        CheckRewards(building);
        if (building.stagelvmax > 1) stagecoefficientConfig::getInstace().Row(building.stagelvmax);
    }
    for (const auto& [key, animal] : animalupConfig::getInstace().AllData)
        NeedAll<resourceConfig>({animal.resourceload, animal.levelupeffect});
    for (const auto& [key, gate] : ticketConfig::getInstace().AllData) CheckRewards(gate);
    for (const auto& [key, parking] : parkingConfig::getInstace().AllData) {
        CheckRewards(parking);
        for (const std::string& layout : parking.openggroup)
            resourceConfig::getInstace().Row(layout);
    }
    for (const auto& [key, action] : npcactionConfig::getInstace().AllData)
        if (action.effectresid != -1) resourceConfig::getInstace().Row(action.effectresid);
    for (const auto& [key, task] : taskConfig::getInstace().AllData)
        itemConfig::getInstace().Row(task.reward);
    for (const auto& [key, mission] : missionConfig::getInstace().AllData)
        itemConfig::getInstace().Row(mission.reward);
}

}

void CheckNeededRows() {
    CheckBathCentre();
    CheckZoo();
    CheckZooPaths();
    NeedNumbers<crossroadstageConfig>(1);
    NeedNumbers<crossroadroadConfig>(1);
}

}
