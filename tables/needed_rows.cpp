/*
 * Checks the tables against one another and against the row numbers that the code itself names.
 * CheckNeededRows runs one check after the other, and each is built from a few helpers: rows by
 * number or key, rows found by their content, and rules for the values of a column. Nothing
 * gathers the errors, so the first one ends the run. Lookups whose result is dropped are made for
 * the error that a missing row raises.
 */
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
#include "tables/common/TAEvent.h"
#include "tables/common/path.h"
#include "tables/common/resource.h"
#include "tables/crossroad/crossroadroad.h"
#include "tables/crossroad/crossroadstage.h"
#include "tables/crossroad/gameranks.h"
#include "tables/zoo/Bubble.h"
#include "tables/zoo/animalup.h"
#include "tables/zoo/buff.h"
#include "tables/zoo/buildup.h"
#include "tables/zoo/exitgate.h"
#include "tables/zoo/global.h"
#include "tables/zoo/group.h"
#include "tables/zoo/guide.h"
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
#include "tables/zoo/zoo_text.h"

#include <algorithm>
#include <unordered_set>

namespace Config {

namespace {

// The game counts these rows from the first to the last. The code names some: there are at least so
// many.
template <class Table>
void NeedNumbers(int first, int least = 1) {
    // The larger of the two counts decides. With first 0 and least 6, a sheet that holds only rows
    // 0 to 3 is still asked for row 4 and fails; one with eight rows is asked for 0 to 7, which
    // also finds a gap in the numbering.
    const auto& table = Table::getInstace();
    for (int i = 0; i < std::max(least, table.RowNum); ++i) table.Row(first + i);
}

template <class Table>
void NeedAll(const std::vector<int>& keys) {
    // An empty list asks for nothing.
    for (int key : keys) Table::getInstace().Row(key);
}

// A row that is found by what stands in it.
template <class Table, class Fits, class... Values>
void NeedOne(const char* sheet, const char* what, const Fits& fits, const Values&... values) {
    // One fitting row is enough and ends the search, so duplicates pass and an empty table fails.
    for (const auto& [key, row] : Table::getInstace().AllData)
        if (fits(row)) return;
    // The values fill the pattern in their order: "step {0} of stage {1}" with 3 and 2 becomes
    // "step 3 of stage 2".
    Fail("tables/{0}.csv has no row for {1}", sheet, Format(what, values...));
}

// What the code cannot take in a row: it would read past an array, or find nothing.
template <class Table, class Fits>
void NeedValues(const char* sheet, const char* column, const char* rule, const Fits& fits) {
    // Unlike NeedOne this wants the rule to hold in every row, so an empty table passes here. The
    // need for rows is checked elsewhere.
    for (const auto& [key, row] : Table::getInstace().AllData)
        if (!fits(row)) Fail("tables/{0}.csv, row {1}, column {2}: {3}", sheet, key, column, rule);
}

void CheckValues() {
    NeedValues<bath_buildupConfig>("bath/bath_buildup", "buildtype", "services are of type 1",
                                   [](auto& row) { return row.buildtype == 1; });
    // The two lists go together by index. More levels than icons do no harm, but an icon without a
    // level fails.
    NeedValues<bath_decorateConfig>(
        "bath/bath_decorate", "levelrange", "each look needs a level",
        [](auto& row) { return row.levelrange.size() >= row.icon.size(); });
    NeedValues<bath_superupgradeConfig>(
        "bath/bath_superupgrade", "levelmax", "an upgrade has 1 to 10 levels",
        [](auto& row) { return row.levelmax >= 1 && row.levelmax <= 10; });
    NeedValues<bath_taskConfig>("bath/bath_task", "tasktype", "there are types 1 to 10",
                                [](auto& row) {
                                    // This is a range test on the enumerators, so it holds only
                                    // while VendingRewards has the lowest value and Last the
                                    // highest. A new type has to go between them.
                                    return row.tasktype >= BathTaskType::VendingRewards &&
                                           row.tasktype <= BathTaskType::Last;
                                });
    NeedValues<buildupConfig>("zoo/buildup", "lvmodel", "it is empty",
                              [](auto& row) { return !row.lvmodel.empty(); });
    NeedValues<buildupConfig>("zoo/buildup", "loadresource", "it is empty",
                              [](auto& row) { return !row.loadresource.empty(); });
    NeedValues<crossroadstageConfig>("crossroad/crossroadstage", "roadnum", "a stage needs a road",
                                     [](auto& row) { return row.roadnum >= 1; });
    // The constants are members of a single record and not rows, so NeedValues cannot walk them
    // and the error names the constant instead of a row.
    if (globalConfig::getInstace().visitorcreate1 < 1)
        Fail("tables/zoo/global.csv, visitorcreate1: it is less than 1");
}

void CheckServices() {
    // Scenes count from 0, so this is one past the last scene. CheckBathCentre makes sure of that
    // numbering before it calls this method.
    const int scenes = bath_sceneConfig::getInstace().RowNum;
    for (const auto& [key, service] : bath_buildupConfig::getInstace().AllData) {
        // The key of a table is text, while the other sheets name a service by its number.
        const int building = std::stoi(key);
        bath_sceneConfig::getInstace().Row(service.scene);
        // Some band of this service has to reach its highest price level: with pricelvmax 200, a
        // band whose lvmax is 200 or more will do. Only the top is checked, not whether the lower
        // bands join without a gap.
        NeedOne<bath_buildinfoConfig>(
            "bath/bath_buildinfo", "level {0} of service {1}",
            [&, &service = service](auto& band) {
                return band.ID == building && band.lvmax >= service.pricelvmax;
            },
            service.pricelvmax, building);
        constexpr int decorations = 4;
        // The key is made of the service and the slot: service 1003 needs the rows 100300 to
        // 100303.
        for (int slot = 0; slot < decorations; ++slot)
            bath_decorateConfig::getInstace().Row(building * 100 + slot);
        // These two types are wanted once for each service. The other types are wanted once for
        // the whole centre, in CheckBathCentre.
        for (int perk : {7, 8})
            NeedOne<bath_superupgradeConfig>(
                "bath/bath_superupgrade", "type {0} of service {1}",
                [&](auto& row) { return row.buildtype == perk && row.buildid == building; }, perk,
                building);
        // A service needs a place in its own scene and in each later one: with service.scene 2 and
        // five scenes, those are 2, 3 and 4.
        for (int scene = service.scene; scene < scenes; ++scene)
            NeedOne<bath_scenebuildConfig>(
                "bath/bath_scenebuild", "service {0} in scene {1}",
                [&](auto& row) { return row.build == building && row.scene == scene; }, building,
                scene);
    }
}

// Each step of the tutorial but the last of a stage leads to the next one.
void CheckGuide() {
    NeedNumbers<bath_guideConfig>(1);
    // Step 3 of stage 2, for example, needs a row with stage 2 and step 4. The two event types
    // left out here end the chain, so nothing has to follow them.
    for (const auto& [key, step] : bath_guideConfig::getInstace().AllData)
        if (step.eventType != GuideEvent_Enum::guideStageEnd &&
            step.eventType != GuideEvent_Enum::NewStageGuide)
            NeedOne<bath_guideConfig>(
                "bath/bath_guide", "step {0} of stage {1}",
                [&step = step](auto& next) {
                    return next.stage == step.stage && next.step == step.step + 1;
                },
                step.step + 1, step.stage);
}

// The numbering of the rows is checked first, because CheckServices takes the number of scenes for
// the end of their range.
void CheckBathCentre() {
    NeedNumbers<bath_sceneConfig>(0);
    NeedNumbers<bath_casherConfig>(0);
    NeedNumbers<bath_houseConfig>(1);
    NeedNumbers<bath_passengersConfig>(0);
    NeedNumbers<bath_levelConfig>(1);
    NeedNumbers<bath_taskConfig>(1);
    NeedAll<bath_buffConfig>({1, 2, 3, 4});
    // The second number is the least count that the code relies on: here the rows 1 to 6 must be
    // there even if the sheet is shorter.
    NeedNumbers<bath_spinConfig>(1, 6);
    NeedNumbers<bath_quickmoneyConfig>(0, 2);
    NeedNumbers<bath_red_diamondConfig>(1);
    NeedNumbers<bath_superupgradeConfig>(0);
    // Types 7 and 8 are left out, since CheckServices looks for them service by service.
    for (int kind : {0, 1, 2, 3, 4, 5, 6, 9})
        NeedOne<bath_superupgradeConfig>(
            "bath/bath_superupgrade", "type {0}", [&](auto& row) { return row.buildtype == kind; },
            kind);

    bath_buildupConfig::getInstace().Row(1003);  // every centre begins with a shower room
    CheckServices();
    CheckGuide();
    // A counter with 0 in this column names no service and is passed over.
    for (const auto& [key, counter] : bath_casherConfig::getInstace().AllData)
        if (counter.open) bath_buildupConfig::getInstace().Row(counter.open);
    // Only the task types from ServiceIncome to NewService keep the key of a service in
    // taskparam1. The test relies on the order of the enumerators, so a type put between them is
    // checked as well.
    for (const auto& [key, task] : bath_taskConfig::getInstace().AllData)
        if (task.tasktype >= BathTaskType::ServiceIncome &&
            task.tasktype <= BathTaskType::NewService)
            bath_buildupConfig::getInstace().Row(task.taskparam1);
    for (const auto& [key, chest] : bath_chestConfig::getInstace().AllData)
        NeedAll<bath_decorateConfig>(chest.dropgroup);

    constexpr int firstOutfit = 17, lastOutfit = 19;  // types of resources that bathers wear
    // The two sheets share their keys: the outfit of a resource stands under the key of that
    // resource.
    for (const auto& [key, look] : resourceConfig::getInstace().AllData)
        if (look.restype >= firstOutfit && look.restype <= lastOutfit)
            changeclothConfig::getInstace().Row(key);
    // This is the opposite direction: an outfit names three resources, and each of them must
    // exist.
    for (const auto& [key, outfit] : changeclothConfig::getInstace().AllData)
        NeedAll<resourceConfig>({outfit.normal, outfit.swimsuit, outfit.naked});
}

// Figures are drawn from the resources of a type, but for some.
void CheckFigures() {
    constexpr int car = 1, people = 2, bus = 6, ship = 8, train = 14, roadCar = 15, strip = 16,
                  bather = 17, sad = 30, happy = 31;
    // One resource of each type is enough here, whatever its key.
    for (int type : {car, people, bus, ship, train, roadCar, strip, bather, sad, happy})
        NeedOne<resourceConfig>(
            "common/resource", "type {0}", [&](auto& row) { return row.restype == type; }, type);
    constexpr int visitor = 101, shuttle = 6001, anger = 9301;
    // These three are asked for by key, so another resource of the same type would not do.
    NeedAll<resourceConfig>({visitor, shuttle, anger});
}

// The items that the levels of a building bring. Animals among the rewards may be missing.
template <class Cell>
void CheckRewards(const Cell& row) {
    // The two lists go together by index. A type list that is shorter than the rewards raises
    // std::out_of_range through at() instead of reading past its end. Only rewards of type 1 are
    // looked up as items; the others are passed over.
    for (std::size_t i = 0; i < row.lvreward.size(); ++i)
        if (row.lvrewardtype.at(i) == 1) itemConfig::getInstace().Row(row.lvreward[i]);
}

// The keys of a sheet that is no table.
class Keys {
public:
    // The sheet is declared before the keys, so it is parsed by the time the loop reads it. A path
    // without an embedded sheet raises a SheetError here.
    explicit Keys(const std::string& path) : sheet(path) {
        for (int row = 0; row < sheet.RowCount(); ++row) keys.insert(sheet.Key(row));
    }
    void Need(const std::string& key) const {
        if (!keys.contains(key)) Fail("{0} has no row {1}", sheet.Name(), key);
    }

private:
    // It is kept for the name in the error. The keys are copies and do not point into it.
    const Sheet sheet;
    std::unordered_set<std::string> keys;
};

// The ways that other sheets name.
void CheckZooPaths() {
    const Keys ways("zoo/zoo_path");
    for (const auto& [key, row] : pathConfig::getInstace().AllData) ways.Need(row.path);
    for (const auto& [key, row] : buildupConfig::getInstace().AllData) {
        // An empty name gets no special treatment: it is looked up like any other.
        ways.Need(row.outpath);
        for (const std::string& way : row.path) ways.Need(way);
    }
    for (const auto& [key, row] : ticketConfig::getInstace().AllData)
        ways.Need(row.touristwalkinto);
    for (const auto& [key, row] : sceneaddvisitorConfig::getInstace().AllData) {
        ways.Need(row.intopath);
        ways.Need(row.outpath);
    }
    for (const auto& [key, row] : exitgateConfig::getInstace().AllData) {
        ways.Need(row.positiveexitgate);
        ways.Need(row.negativeexitgate);
    }
    const auto& constants = globalConfig::getInstace();
    using Constant = std::string globalConfig::*;
    // Pointers to members let one loop go over constants that are separate fields. A further
    // constant that names a way is checked only once it is added to this list.
    for (Constant way :
         {&globalConfig::EntryQueueObservePath, &globalConfig::AdvertVisitorInto_2,
          &globalConfig::FirstPathOfZoo, &globalConfig::EntryGoBackPath,
          &globalConfig::NaturalVisitorOut_1, &globalConfig::AdvertVisitorOut,
          &globalConfig::ShuttleVisitorLeavePath, &globalConfig::AdvertVisitorLeavePath,
          &globalConfig::NaturalVisitorInto, &globalConfig::NaturalVisitorOut_2,
          &globalConfig::Path_ShuttleGotoDynamic, &globalConfig::Path_ShuttleGobackStatic,
          &globalConfig::Path_ShuttleGobackDynamic, &globalConfig::GroundParkingBaseInPath,
          &globalConfig::GroundParkingBaseInLine,
          &globalConfig::GroundParkingVisitorObserveBaseLine,
          &globalConfig::GroundParkingBaseOutLine, &globalConfig::GroundParkingBaseOutPath,
          &globalConfig::GroundParkingVistorBasePath})
        ways.Need(constants.*way);
}

// Visitors come from the entry to the first group, see one pen of a group after the other, then
// those of the next one, and may go home from each.
void CheckZooVisits() {
    const Keys pens("zoo/little_zoo_pos"), places("zoo/little_zoo_place"),
        island("zoo/island_place");
    const std::vector<int> early = {1001, 1005};  // others have older places there
    constexpr int entry = 1000;
    // A way has a direction: one from 1001 to 1005 does not stand for the way back.
    auto needWay = [](int from, int to) {
        NeedOne<pathConfig>(
            "common/path", "the way from {0} to {1}",
            [&](auto& row) { return row.startid == from && row.endid == to; }, from, to);
    };
    std::vector<int> before = {entry};
    // With the groups {1001} and {1002, 1003}, this asks for the ways 1000 to 1001, 1001 to 1002
    // and 1003, 1002 to 1003 and back, and from each pen to 1000. The order in which the table is
    // walked decides which group counts as the one before.
    for (const auto& [key, group] : groupConfig::getInstace().AllData) {
        for (int pen : group.startid) {
            pens.Need(std::to_string(pen));
            (std::ranges::count(early, pen) ? places : island).Need(std::to_string(pen));
            for (int from : before) needWay(from, pen);
            // Since the outer loop also reaches every pen, each pair of a group is asked for in
            // both directions.
            for (int from : group.startid)
                if (from != pen) needWay(from, pen);
            needWay(pen, entry);
        }
        // Only the group just before counts: no way is asked for that skips a group.
        before = group.startid;
    }
}

// First come the rows that the code asks for by number, then those that one sheet names in
// another.
void CheckZoo() {
    NeedNumbers<sceneConfig>(0, 25);  // all that the map shows
    NeedNumbers<groupConfig>(1);
    NeedNumbers<ticketConfig>(0, 8);
    NeedNumbers<exitgateConfig>(0, 8);
    NeedNumbers<parkingConfig>(1);
    NeedNumbers<stagecoefficientConfig>(0);
    NeedNumbers<studyConfig>(1);
    NeedNumbers<studyexplainConfig>(0, 10);
    NeedNumbers<missionConfig>(1);
    NeedNumbers<taskConfig>(1);
    NeedNumbers<npcactionConfig>(0);
    NeedNumbers<buffConfig>(1);
    NeedNumbers<BubbleConfig>(0, 6);
    NeedAll<buildupConfig>({999, 1000, 1050});  // parking, entry and the last building
    itemConfig::getInstace().Row(4);            // the star that comes with rewards
    NeedAll<guideConfig>({1, 2, 4, 6, 10, 12, 19, 21, 25, 26});  // steps that say something
    // The loop asks for every number between the two enumerators, so a gap in their values would
    // need a row as well.
    for (int event = int(TaEventNameEnumConfig::newguide_end);
         event <= int(TaEventNameEnumConfig::video_finish); ++event)
        TAEventConfig::getInstace().Row(event);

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
        // Only for buildings of this type are the animals looked up.
        if (building.buildtype == littleZoo) NeedAll<animalupConfig>(building.animalid);
        NeedAll<resourceConfig>(building.loadresource);
        resourceConfig::getInstace().Row(building.lowresource);
        zoo_textConfig::getInstace().Row(building.buildname);
        CheckRewards(building);
        // The highest stage is itself a key of stagecoefficient. A building with a single stage
        // needs no row there.
        if (building.stagelvmax > 1) stagecoefficientConfig::getInstace().Row(building.stagelvmax);
    }
    for (const auto& [key, animal] : animalupConfig::getInstace().AllData)
        NeedAll<resourceConfig>({animal.resourceload, animal.levelupeffect});
    for (const auto& [key, gate] : ticketConfig::getInstace().AllData) CheckRewards(gate);
    for (const auto& [key, parking] : parkingConfig::getInstace().AllData) {
        CheckRewards(parking);
        // The layouts are keys kept as text and are looked up as they stand.
        for (const std::string& layout : parking.openggroup)
            resourceConfig::getInstace().Row(layout);
    }
    // The value -1 stands for no effect.
    for (const auto& [key, action] : npcactionConfig::getInstace().AllData)
        if (action.effectresid != -1) resourceConfig::getInstace().Row(action.effectresid);
    for (const auto& [key, task] : taskConfig::getInstace().AllData) {
        itemConfig::getInstace().Row(task.reward);
        // The value -1 ends a chain of tasks. Each link is checked by itself, so a chain that
        // leads back to an earlier task passes.
        if (task.nextid != -1) taskConfig::getInstace().Row(task.nextid);
    }
    for (const auto& [key, mission] : missionConfig::getInstace().AllData)
        itemConfig::getInstace().Row(mission.reward);
}

void CheckCrossRoad() {
    NeedNumbers<crossroadstageConfig>(1);
    NeedNumbers<crossroadroadConfig>(1);
    // Asking for the widest road is enough: the line above has shown that the templates are
    // numbered from 1 without a gap, so with roadweightmax 4 the rows 1 to 3 are there too.
    for (const auto& [key, stage] : crossroadstageConfig::getInstace().AllData)
        crossroadroadConfig::getInstace().Row(stage.roadweightmax);
    for (const auto& [key, road] : crossroadroadConfig::getInstace().AllData)
        resourceConfig::getInstace().Row(road.resid);
    gameranksConfig::getInstace().Row(1);
}

}

// The order decides which error is seen when there are several, since the first one ends the run.
void CheckNeededRows() {
    CheckValues();
    CheckFigures();
    CheckBathCentre();
    CheckZoo();
    CheckZooPaths();
    CheckZooVisits();
    CheckCrossRoad();
}

}
