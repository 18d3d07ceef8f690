/*
 * Tests the contents of the tables that the bath game uses rather than the code that reads them.
 * One test runs a rule over the rows of a table at a time, often comparing a row with the one
 * whose key is one lower or higher, and expects no broken rows. The others look for text keys
 * without a text, replay the building of services to see which unlock marker shows, and sample the
 * event names. The tables are shared instances and are only read here, so the tests need no order.
 */
#include "platform/big_int.h"
#include "tables/bath/bath_ad_red_diamond_formula.h"
#include "tables/bath/bath_buff.h"
#include "tables/bath/bath_buildinfo.h"
#include "tables/bath/bath_buildup.h"
#include "tables/bath/bath_casher.h"
#include "tables/bath/bath_chest.h"
#include "tables/bath/bath_decorate.h"
#include "tables/bath/bath_guide.h"
#include "tables/bath/bath_hongbao_cash_out.h"
#include "tables/bath/bath_house.h"
#include "tables/bath/bath_kx_network.h"
#include "tables/bath/bath_level.h"
#include "tables/bath/bath_notice.h"
#include "tables/bath/bath_scene.h"
#include "tables/bath/bath_scenebuild.h"
#include "tables/bath/bath_superupgrade.h"
#include "tables/bath/bath_task.h"
#include "tables/bath/changecloth.h"
#include "tables/common/TAEvent.h"
#include "tables/common/more_text.h"
#include "tables/common/path.h"
#include "tables/common/resource.h"
#include "tables/common/translate.h"
#include "tests/tables/rows.h"

#include <algorithm>
#include <gtest/gtest.h>
#include <map>
#include <set>

using namespace Config;

namespace {

const bath_buildupCell* Service(int building) {
    return bath_buildupConfig::getInstace().getCell(building);
}
bool IsService(int building) { return Service(building); }

TEST(BathTables, KeepTheRulesThatTheGameReliesOn) {
    // Broken runs while the list is being filled; its text must be empty, and the loop at the end
    // reports every rule for which it is not.
    struct {
        const char* rule;
        std::string broken;
    } cases[] = {
        {"fees of a service are amounts", Broken<bath_buildupConfig>([](int, const auto& row) {
             return IsAmount(row.opencost) && IsAmount(row.pricebase) && IsAmount(row.costbase) &&
                    IsAmount(row.efficiencycostbase) && IsAmount(row.seat2) &&
                    IsAmount(row.seat3) && IsAmount(row.seat4) && IsAmount(row.seat5);
         })},
        {"a counter waits for a service that exists",
         Broken<bath_casherConfig>(
             [](int, const auto& row) { return IsAmount(row.opencost) && IsService(row.open); })},
        {"lockers come by eights and grow dearer",
         Broken<bath_houseConfig>([](int level, const auto& row) {
             // Null at the last level, which has nothing to compare with. Level 3 must have 24
             // lockers; costs are compared by their length, so the next one may not have fewer
             // digits.
             const bath_houseCell* next = bath_houseConfig::getInstace().getCell(level + 1);
             return row.number == 8 * level && IsAmount(row.cost) &&
                    (!next || next->cost.size() >= row.cost.size());
         })},
        {"levels need amounts", Broken<bath_levelConfig>([](int, const auto& row) {
             return IsAmount(row.accumulateCoin) && row.reward > 0;
         })},
        {"scenes have a price and a factor", Broken<bath_sceneConfig>([](int, const auto& row) {
             return IsAmount(row.openprice) && IsAmount(row.profit);
         })},
        {"upgrades of one service name it", Broken<bath_superupgradeConfig>([](int, auto& row) {
             bool ofService = row.buildtype == 7 || row.buildtype == 8;
             return ofService ? IsService(row.buildid) : row.buildid == -1;
         })},
        {"the key of a buff is its type",
         Broken<bath_buffConfig>([](int key, const auto& row) { return row.bufftype == key; })},
        {"outfits are models of their kinds, the worn one among them",
         Broken<changeclothConfig>([](int key, const auto& row) {
             return ResourceType(row.normal) == 17 && ResourceType(row.swimsuit) == 18 &&
                    ResourceType(row.naked) == 19 &&
                    (key == row.normal || key == row.swimsuit || key == row.naked);
         })},
        {"only animals have a texture", Broken<resourceConfig>([](int, const auto& row) {
             // Works both ways: a resource of type 4 must have a texture and the others must not.
             // All need a prefab.
             return row.texturepath.empty() == (row.restype != 4) && !row.prefabpath.empty();
         })},
        {"a band multiplies what the bands below it gave",
         Broken<bath_buildinfoConfig>([](int key, const auto& row) {
             // A row starts a new service when the key below it is missing or belongs to another
             // one; both factors must then be 1.
             const bath_buildinfoCell* last = bath_buildinfoConfig::getInstace().getCell(key - 1);
             if (!last || last->ID != row.ID)
                 return IsService(row.ID) && row.profit == "1" && row.profitnext == "1";
             // After a band with a profit of 2, a profitnext of 3 asks for a profit of 6. BigInt
             // keeps long products exact.
             return row.lvmax > last->lvmax &&
                    BigInt(last->profit) * BigInt(row.profitnext) == BigInt(row.profit);
         })},
        {"a decoration has a look for each range of levels",
         Broken<bath_decorateConfig>([](int key, const auto& row) {
             // Decoration 3 of service 1004 has the key 100403. The ranges may repeat a level but
             // not fall, and there must be as many icons and resources as ranges.
             return key == row.BuildID * 100 + row.ID && IsService(row.BuildID) &&
                    std::is_sorted(row.levelrange.begin(), row.levelrange.end()) &&
                    row.icon.size() == row.levelrange.size() &&
                    row.resources.size() == row.levelrange.size();
         })},
        {"steps of the tutorial follow each other, the last ends its stage",
         Broken<bath_guideConfig>([](int key, const auto& row) {
             // Step 4 of stage 2 must be followed by step 5, or by step 1 of stage 3 if its event
             // ends the stage. A row without a successor has to be an ending one.
             const bath_guideCell* next = bath_guideConfig::getInstace().getCell(key + 1);
             bool last = row.eventType == Config::GuideEvent_Enum::guideStageEnd ||
                         row.eventType == Config::GuideEvent_Enum::NewStageGuide;
             if (!next) return last;
             return last ? next->stage == row.stage + 1 && next->step == 1
                         : next->stage == row.stage && next->step == row.step + 1;
         })},
        {"chests hold decorations of their scene",
         Broken<bath_chestConfig>([](int scene, const auto& row) {
             // A chest may hold decorations for services of earlier scenes too, but not of later
             // ones.
             for (int key : row.dropgroup) {
                 const auto* decoration = bath_decorateConfig::getInstace().getCell(key);
                 if (!decoration || Service(decoration->BuildID)->scene > scene) return false;
             }
             return IsAmount(row.cmn) && row.sceneID == scene;
         })},
        {"tasks ask for services and scenes that exist",
         Broken<bath_taskConfig>([](int, const auto& row) {
             // Types 2 to 5 take a service as their parameter and type 9 a scene, which counts
             // from 0 and so stays below the number of rows; the rest must have -1.
             if (row.tasktype >= 2 && row.tasktype <= 5) return IsService(row.taskparam1);
             if (row.tasktype == 9) return row.taskparam1 < bath_sceneConfig::getInstace().RowNum;
             return row.taskparam1 == -1;
         })},
        {"a video falls in one range",
         Broken<bath_ad_red_diamond_formulaConfig>([](int key, const auto& row) {
             // The first range starts at 0 and each further one right after the last: if one ends
             // at 4, the next starts at 5, without gap or overlap.
             auto* last = bath_ad_red_diamond_formulaConfig::getInstace().getCell(key - 1);
             return row.times_min == (last ? last->times_max + 1 : 0);
         })},
        {"an advert place has the form of its network",
         Broken<bath_kx_networkConfig>([](int key, const auto& row) {
             // How many characters an id has before its closing tab. A network that is not listed
             // makes at() throw, which fails the test.
             static const std::map<std::string, std::size_t> digits = {
                 {"pangle", 9}, {"gdt", 16}, {"kuaishou", 10}};
             const auto* next = bath_kx_networkConfig::getInstace().getCell(key + 1);
             bool last = !next || next->network_name != row.network_name;
             // An id listed with 9 has 10 characters, the tab included. Within a network worth
             // falls from row to row and ends at 10.
             return row.network_id.size() == digits.at(row.network_name) + 1 &&
                    row.network_id.back() == '\t' && row.secret_key.size() == 32 &&
                    (last ? row.worth == 10 : next->worth < row.worth);
         })},
        {"a path is named after its ends", Broken<pathConfig>([](int, const auto& row) {
             return row.path ==
                    "path_" + std::to_string(row.startid) + "_" + std::to_string(row.endid);
         })},
    };
    for (const auto& c : cases) EXPECT_EQ(c.broken, "") << c.rule;
}

// The text keys of a table that the player would see bare.
template <class Table, class... Text>
std::string Untranslated(Text... columns) {
    // Collects the keys instead of stopping at the first, so a failure lists them all. Empty cells
    // pass, and a text in either of the two tables is enough.
    std::string keys;
    for (const auto& [key, row] : Table::getInstace().AllData)
        for (const std::string& text : {row.*columns...})
            if (!text.empty() && !translateConfig::getInstace().getCell(text) &&
                !more_textConfig::getInstace().getCell(text))
                keys += text + " ";
    return keys;
}

TEST(BathTables, TextKeysHaveTexts) {
    EXPECT_EQ(Untranslated<bath_buildupConfig>(&bath_buildupCell::buildname), "");
    EXPECT_EQ(Untranslated<bath_casherConfig>(&bath_casherCell::name), "");
    EXPECT_EQ(
        Untranslated<bath_sceneConfig>(&bath_sceneCell::scenename, &bath_sceneCell::sceneinfo), "");
    EXPECT_EQ(Untranslated<bath_superupgradeConfig>(&bath_superupgradeCell::name,
                                                    &bath_superupgradeCell::tips),
              "");
    EXPECT_EQ(
        Untranslated<bath_buildinfoConfig>(&bath_buildinfoCell::name, &bath_buildinfoCell::info),
        "");
    EXPECT_EQ(Untranslated<bath_decorateConfig>(&bath_decorateCell::decoratename,
                                                &bath_decorateCell::decorateinfo),
              "");
    EXPECT_EQ(Untranslated<bath_guideConfig>(&bath_guideCell::guidetext), "");
    EXPECT_EQ(Untranslated<bath_noticeConfig>(&bath_noticeCell::tips), "");
    EXPECT_EQ(Untranslated<bath_chestConfig>(&bath_chestCell::chestname), "");
    EXPECT_EQ(Untranslated<bath_taskConfig>(&bath_taskCell::title, &bath_taskCell::tips), "");
    EXPECT_EQ(Untranslated<bath_hongbao_cash_outConfig>(&bath_hongbao_cash_outCell::tips,
                                                        &bath_hongbao_cash_outCell::info),
              "");
}

// The unlock markers that show once the first services of a scene are built in their order.
std::string Markers(int scene, int services) {
    // Before anything is built, everything counts as shown that some row of the scene hides later.
    std::set<std::string> shown;
    for (const auto& [key, row] : bath_scenebuildConfig::getInstace().AllData)
        if (row.scene == scene) shown.insert(row.hide.begin(), row.hide.end());
    for (const auto& [building, service] : bath_buildupConfig::getInstace().AllData) {
        // Tested before a service is applied: with 2, two are built and the third ends the loop.
        if (services-- == 0) break;
        for (const auto& [key, row] : bath_scenebuildConfig::getInstace().AllData) {
            if (row.scene != scene || std::to_string(row.build) != building) continue;
            // Shows before it hides, so a name in both lists of a row ends up hidden.
            shown.insert(row.show.begin(), row.show.end());
            for (const std::string& name : row.hide) shown.erase(name);
        }
    }
    // Joined without a gap, so two markers at once cannot equal the single name that the test
    // expects.
    std::string markers;
    for (const std::string& name : shown)
        if (name.starts_with("effect/fx_unlock")) markers += name;
    return markers;
}

TEST(BathTables, OneUnlockMarkerShowsWhereTheNextServiceGoes) {
    for (int scene = 0; scene < 7; ++scene) {
        const int services = int(std::ranges::count_if(
            bath_buildupConfig::getInstace().AllData,
            [&](const auto& service) { return service.second.scene <= scene; }));
        // After three services fx_unlock3 must be the only marker; once all are built, those of
        // earlier scenes included, none may be left.
        for (int built = 1; built < services; ++built)
            EXPECT_EQ(Markers(scene, built), "effect/fx_unlock" + std::to_string(built)) << scene;
        EXPECT_EQ(Markers(scene, services), "") << scene;
    }
}

TEST(BathTables, EventsGoByTheirNames) {
    // One sample for each of the two event types, so that shifted numbers show as another name.
    EXPECT_EQ(EventName(TaEventNameEnumConfig(1)), "register");
    EXPECT_EQ(EventName(Bath_TaEventNameEnumConfig(17)), "ZRTRewardAD");
}

}
