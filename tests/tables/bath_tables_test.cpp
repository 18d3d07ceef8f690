#include "platform/json.h"
#include "tables/bath/bath_buff.h"
#include "tables/bath/bath_buildup.h"
#include "tables/bath/bath_casher.h"
#include "tables/bath/bath_global.h"
#include "tables/bath/bath_house.h"
#include "tables/bath/bath_level.h"
#include "tables/bath/bath_passengers.h"
#include "tables/bath/bath_publish_global.h"
#include "tables/bath/bath_scene.h"
#include "tables/bath/bath_scenebuild.h"
#include "tables/bath/bath_superupgrade.h"
#include "tables/bath/changecloth.h"
#include "tables/common/resource.h"

#include <gtest/gtest.h>
#include <set>

using namespace Config;

namespace {

template <class Table>
std::string Row(const char* key) {
    const auto* row = Table::getInstace().getCell(key);
    return row ? ToJson(*row) : "none";
}

// The shortest text of a float is another for every 32-bit value, so equal texts are equal rows.
TEST(BathTables, HoldTheRowsOfTheDesign) {
    struct {
        std::string row;
        const char* expected;
    } cases[] = {
        {Row<bath_buildupConfig>("1003"),
         R"({"buildname":"Build_1","buildtype":1,"scene":0,"opencost":"0","pricebase":"200",)"
         R"("pricen":0.1,"pricelvmax":5000,"costbase":"200","costn":1.06,"efficiencybase":30.0,)"
         R"("efficiencyn":0.05,"efficiencylvmax":100,"efficiencycostbase":"10000",)"
         R"("efficiencycostn":1.8,"seat0":1,"seatnumber":5,"seat1":0,"seat2":"100000",)"
         R"("seat3":"50000000","seat4":"25000000000","seat5":"12500000000000",)"
         R"("service_npc":"effect/water_","create_npc":"linyu_","create_zsw":"linyuzs_",)"
         R"("room":0})"},
        {Row<bath_buildupConfig>("1014"),
         R"({"buildname":"Build_11","buildtype":1,"scene":6,)"
         R"("opencost":"800000000000000000000000000000000000000000000000000000",)"
         R"("pricebase":"800000000000000000000000000000000","pricen":0.1,"pricelvmax":5000,)"
         R"("costbase":"5000000000000000000000000000000000000","costn":1.082,)"
         R"("efficiencybase":0.0020833334,"efficiencyn":0.05,"efficiencylvmax":100,)"
         R"("efficiencycostbase":"50000000000000000000000000000000000000000",)"
         R"("efficiencycostn":1.95,"seat0":1,"seatnumber":5,"seat1":0,)"
         R"("seat2":"200000000000000000000000000000000000000000000000000",)"
         R"("seat3":"1200000000000000000000000000000000000000000000000000000",)"
         R"("seat4":"7200000000000000000000000000000000000000000000000000000000",)"
         R"("seat5":"43200000000000000000000000000000000000000000000000000000000000",)"
         R"("service_npc":"effect/fx_ktv_","create_npc":"ktv_","create_zsw":"ktvzs_","room":1})"},
        {Row<bath_buildupConfig>("1005"), "none"},
        {Row<bath_casherConfig>("7"),
         R"({"name":"casher_8","open":1011,"opencost":"10000000000000000000",)"
         R"("casherefficiencybase":14,"casherefficiencyn":0.28,"cashercostbase":1000000,)"
         R"("cashercostn":2.2,"lvmax":50})"},
        {Row<bath_houseConfig>("13"),
         R"({"addnumber":8,"number":104,"cost":"2500000000000000000"})"},
        {Row<bath_passengersConfig>("0"), R"({"pnb":10,"pn":0.8,"costn":2,"lvmax":150})"},
        {Row<bath_levelConfig>("4"), R"({"accumulateCoin":"20000000000000","reward":5000})"},
        {Row<bath_sceneConfig>("1"),
         R"({"active":1,"scenename":"newcity_name2","sceneinfo":"newcity_tips2",)"
         R"("resname":"scenes02","openprice":"28000000000","profit":"50","freecash":20000,)"
         R"("coinres":""})"},
        {Row<bath_superupgradeConfig>("5"),
         R"({"name":"upgrade_6","tips":"upgradetips_6","icon":"UIAtlas/Bath_qh/qh_006",)"
         R"("buildtype":5,"buildid":-1,"active":1,"levelmax":5,"lv1effect":1440.0,"lv1cost":100,)"
         R"("lv2effect":2880.0,"lv2cost":200,"lv3effect":4320.0,"lv3cost":400,"lv4effect":5760.0,)"
         R"("lv4cost":800,"lv5effect":7200.0,"lv5cost":1600,"lv6effect":1.0,"lv6cost":1,)"
         R"("lv7effect":1.0,"lv7cost":1,"lv8effect":1.0,"lv8cost":1,"lv9effect":1.0,"lv9cost":1,)"
         R"("lv10effect":1.0,"lv10cost":1})"},
        {Row<bath_buffConfig>("2"),
         R"({"nametranslate":"Speed_1","nameremark":"2倍速度","icon":"",)"
         R"("desctranslate":"所有服务区域服务效率和收银员收银速度大幅提升","bufftype":2,)"
         R"("multiple":0.001,"time":180,"merge":1,"relation":"相乘"})"},
        {Row<changeclothConfig>("30002"), R"({"normal":30001,"swimsuit":30002,"naked":30003})"},
        {Row<bath_scenebuildConfig>("4"),
         R"({"scene":0,"build":1007,"show":["NULL"],)"
         R"("hide":["effect/fx_unlock3","scenes01_fz03_wall01"],"camExX":0.0,"camExZ":-12.0})"},
        {Row<resourceConfig>("30001"),
         R"({"remarks":"正常模型（bath）","restype":17,"loadtype":1,)"
         R"("prefabpath":"prefabs/bather_actor/role_man_01_1","texturepath":"","zoomratio":-1.0,)"
         R"("Xoffset":-1.0,"Yoffset":-1.0,"Zoffset":-1.0})"},
    };
    for (const auto& c : cases) EXPECT_EQ(c.row, c.expected);
}

TEST(BathTables, ConstantsWithoutAValueAreZero) {
    const auto& global = bath_globalConfig::getInstace();
    EXPECT_EQ(global.offline_addpeople_number, 0.8f);
    EXPECT_EQ(global.TaskTrigerRank, (std::vector<int>{5, 32, 43}));
    EXPECT_EQ(global.BathHouse_Digit.size(), 3u);
    EXPECT_EQ(global.daily_diamond_probability5, 0);
    EXPECT_EQ(global.hongbao_cash_out_rv_cd, 0);
    EXPECT_EQ(global.kx_share_cash_out_everyone_max, 2000);
    EXPECT_EQ(ToJson(bath_publish_globalConfig::getInstace()),
              R"({"REYUN_ON":0,"AD_CSC_ON":0,"AD_TDUNION_ON":1,"TestModel":0,"PublishChannel":1})");
}

// The keys of the rows that break a rule.
template <class Table, class Rule>
std::string Broken(Rule holds) {
    std::string keys;
    for (const auto& [key, row] : Table::getInstace().AllData)
        if (!holds(std::stoi(key), row)) keys += key + " ";
    return keys;
}

bool IsAmount(const std::string& text) {
    return !text.empty() && text.find_first_not_of("0123456789") == std::string::npos;
}

bool IsService(int building) { return bath_buildupConfig::getInstace().getCell(building); }

int ResourceType(int key) {
    const resourceCell* row = resourceConfig::getInstace().getCell(key);
    return row ? row->restype : 0;
}

TEST(BathTables, KeepTheRulesThatTheGameReliesOn) {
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
             return row.texturepath.empty() == (row.restype != 4) && !row.prefabpath.empty();
         })},
    };
    for (const auto& c : cases) EXPECT_EQ(c.broken, "") << c.rule;
}

// The unlock markers that show once the first services of a scene are built in their order.
std::string Markers(int scene, int services) {
    std::set<std::string> shown;
    for (const auto& [key, row] : bath_scenebuildConfig::getInstace().AllData)
        if (row.scene == scene) shown.insert(row.hide.begin(), row.hide.end());
    for (const auto& [building, service] : bath_buildupConfig::getInstace().AllData) {
        if (services-- == 0) break;
        for (const auto& [key, row] : bath_scenebuildConfig::getInstace().AllData) {
            if (row.scene != scene || std::to_string(row.build) != building) continue;
            shown.insert(row.show.begin(), row.show.end());
            for (const std::string& name : row.hide) shown.erase(name);
        }
    }
    std::string markers;
    for (const std::string& name : shown)
        if (name.starts_with("effect/fx_unlock")) markers += name;
    return markers;
}

TEST(BathTables, OneUnlockMarkerShowsWhereTheNextServiceGoes) {
    const int servicesOfScene[] = {4, 6, 7, 8, 9, 10, 11};
    for (int scene = 0; scene < 7; ++scene) {
        for (int built = 1; built < servicesOfScene[scene]; ++built)
            EXPECT_EQ(Markers(scene, built), "effect/fx_unlock" + std::to_string(built)) << scene;
        EXPECT_EQ(Markers(scene, servicesOfScene[scene]), "") << scene;
    }
}

}
