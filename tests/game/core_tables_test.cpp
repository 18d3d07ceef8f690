/*
 * Builds each lookup table without passing it data and compares its answers with numbers written
 * down here, so a changed sheet can fail these tests as well as changed code. The table tests
 * cover neighbours, level bands, resources and groups, with their answers at both ends and for
 * unknown IDs. Some answers come back through reference parameters, so the call must run before
 * the variables are compared. The text tests pick the language through LC_ALL, and then through
 * LoadingMgr, which outweighs it.
 */
#include "game/core/bath_logic_tables.h"
#include "game/core/i18n.h"
#include "game/core/loading_mgr.h"
#include "game/core/logic_table_resource.h"
#include "game/zoo/zoo_logic_tables.h"
#include "platform/log.h"
#include "tables/bath/bath_buildinfo.h"
#include "tables/common/translate.h"

#include <cstdlib>
#include <gtest/gtest.h>

using namespace Game::GlobalData;

namespace {

// Neighbours follow the scene's own sorted list, not the numbers: 1005 is left out, so 1004 is
// followed by 1006. An answer of -1 means no neighbour, and a building that the scene lacks gets
// -1 on both sides.
TEST(CoreTables, ServicesOfAScene) {
    LogicTableBathBuildUp table;
    struct {
        int sceneID, building, before, after;
    } cases[] = {
        {0, 1003, -1, 1004}, {0, 1004, 1003, 1006},
        {0, 1007, 1006, -1}, {2, 1007, 1006, 1008},  // the next scenes have more
        {0, 1008, -1, -1},                           // not there yet
        {6, 1014, 1013, -1},
    };
    for (const auto& c : cases) {
        EXPECT_EQ(table.GetPreBuilding(c.sceneID, c.building), c.before) << c.building;
        EXPECT_EQ(table.GetNextBuilding(c.sceneID, c.building), c.after) << c.building;
    }
    EXPECT_EQ(table.GetSortBuildIDList(1), (std::vector<int>{1003, 1004, 1006, 1007, 1008, 1009}));

    LogicTableBathCasher counters;
    // The position is the scene ID, so scene 0 has 4 counters and scenes 3 to 6 have 8.
    const int expected[] = {4, 6, 7, 8, 8, 8, 8};
    for (int scene = 0; scene < 7; ++scene)
        EXPECT_EQ(counters.GetNumCheckOut(scene), expected[scene]) << scene;
}

TEST(CoreTables, IncomeBandsOfAService) {
    LogicTableBathBuildUpInfo table;
    const LogicTableBathBuildUpInfo::InfoList* bands = nullptr;
    int place = 0;
    const Config::bath_buildinfoCell* before = nullptr;
    const Config::bath_buildinfoCell* after = nullptr;
    // Captures by reference: every call overwrites bands, place, before and after, and the old
    // values are gone.
    auto band = [&](int lv) { return table.GetLevelInfo(1003, lv, bands, place, before, after); };
    // Turns a missing row into 0, so that null and real bands can be compared as plain numbers.
    auto top = [](const Config::bath_buildinfoCell* row) { return row ? row->lvmax : 0; };

    // Has to come first, because it fills bands, which the next lines dereference.
    ASSERT_TRUE(band(1));
    const int first = bands->at(0)->lvmax, second = bands->at(1)->lvmax,
              last = bands->back()->lvmax;
    // A band includes its lvmax: that level is still at place 0, and one more is at place 1. The
    // first band has no row before it, but the last one gives itself as the row after. Past the
    // last band, place is -1 and all three rows are null.
    struct {
        int lv, place, before, band, after;
    } cases[] = {
        {1, 0, 0, first, second},
        {first, 0, 0, first, second},
        {first + 1, 1, first, second, bands->at(2)->lvmax},
        {last, int(bands->size()) - 1, bands->at(bands->size() - 2)->lvmax, last, last},
        {last + 1, -1, 0, 0, 0},
    };
    for (const auto& c : cases) {
        EXPECT_EQ(top(band(c.lv)), c.band) << c.lv;
        EXPECT_EQ(place, c.place) << c.lv;
        EXPECT_EQ(top(before), c.before) << c.lv;
        EXPECT_EQ(top(after), c.after) << c.lv;
    }
    // A building without bands returns null, yet bands then points to an empty list and may be
    // dereferenced.
    EXPECT_EQ(table.GetLevelInfo(1005, 1, bands, place, before, after), nullptr);
    EXPECT_TRUE(bands->empty());
}

TEST(CoreTables, ResourcesOfAType) {
    LogicTableResource table;
    // Stops the test on null, since the next two lines dereference the result. An unknown type
    // gives null, not an empty list.
    ASSERT_TRUE(table.GetResListByResType(17));
    EXPECT_EQ(table.GetResListByResType(17)->size(), 8u);
    EXPECT_EQ(table.GetResListByResType(17)->at(1).key, 30004);
    EXPECT_EQ(table.GetResListByResType(25), nullptr);
}

// The order of calls matters here: GetFirstGroupID answers -1 until GetSortedGroupIDs has been
// asked for the same scene.
TEST(CoreTables, GroupsOfLittleZoosOpenOneAfterTheOther) {
    LogicTableGroup table;
    EXPECT_EQ(table.GetFirstGroupID(0), -1) << "nobody asked for that scene yet";
    const std::vector<int> groups = table.GetSortedGroupIDs(0);
    EXPECT_EQ(table.GetFirstGroupID(0), groups[0]);
    const int lastOfFirst = table.GetSortedLittleZooIDs(0, groups[0]).back();
    int next = 0;
    // Reaching the last little zoo of a group is what triggers the next one, whose ID is written
    // to next.
    EXPECT_TRUE(table.IsTrigerLoadNextGroupID(0, lastOfFirst, next));
    EXPECT_EQ(next, groups[1]);
    EXPECT_EQ(table.FindGroupID(lastOfFirst), groups[0]);
    EXPECT_FALSE(table.GetNextGroupID(0, groups.back(), next));
    // Unknown scenes and groups throw here, while the gate and study tables below return null for
    // IDs they lack.
    EXPECT_THROW(table.GetSortedGroupIDs(99), std::exception);
    EXPECT_THROW(table.GetSortedLittleZooIDs(0, 9999), std::exception);

    LogicTableEntryGate gates;
    EXPECT_EQ(gates.GetSortGateIDs(1)->front(), 8);
    EXPECT_EQ(gates.GetSortGateIDs(99), nullptr);
    LogicTablePlayerGenius studies;
    EXPECT_EQ(studies.GetPlayerGeniusStageDic(1)->size(), 5u);
    EXPECT_EQ(studies.GetPlayerGeniusStageList(1, 99), nullptr);
}

TEST(CoreTables, TextsAreInThePlayersLanguage) {
    struct {
        const char* system;
        const char* expected;
    } cases[] = {{"zh_CN.UTF-8", "修建"},
                 {"zh_TW.UTF-8", "Build"},
                 {"de_DE.UTF-8", "Build"},
                 {"C", "Build"}};
    for (const auto& c : cases) {
        // The last argument lets each case replace the value that the one before has set.
        setenv("LC_ALL", c.system, 1);
        EXPECT_EQ(I18N().GetL10N("Build_title"), c.expected) << c.system;
    }
    LoadingSettings settings;
    settings.isUsedlanguage = true;  // plain Chinese
    // From here on the settings decide: LC_ALL is still "C" from the last case, yet the text is
    // Chinese.
    SceneObject::Create("root")->AddComponent<LoadingMgr>(settings);
    EXPECT_EQ(I18N().GetL10N("Build_title"), "修建");
    // Traditional Chinese set here gives the Chinese text, unlike the system language zh_TW above,
    // which gives English.
    LoadingMgr::Inst()->language = SystemLanguage::ChineseTraditional;
    EXPECT_EQ(I18N().GetL10N("Build_title"), "修建");
    EXPECT_EQ(I18N().GetL10N("no such text"), "");

    // Japanese shares characters with Chinese, which the English column holds in places.
    LoadingMgr::Inst()->language = SystemLanguage::Japanese;
    EXPECT_EQ(I18N().GetL10N("kx_cash_out_title"), "Cash Out") << "not translated yet";
    const auto& row = Config::translateConfig::getInstace().Row("kx_cash_out_title");
    // Writes into the table's own row, so the next lookup shows that a filled Japanese cell wins
    // over the English one.
    const_cast<std::string&>(row.jpn_JPN) = "出金";
    EXPECT_EQ(I18N().GetL10N("kx_cash_out_title"), "出金");
}

TEST(CoreTables, SheetsOfTheirOwnHoldTextsThatTheTextTableLacks) {
    setenv("LC_ALL", "C", 1);
    I18N texts;
    EXPECT_EQ(texts.GetL10N("user_agreement"), "User agreement");
    // This key has a text in both sheets, so the switch to the zoo must change the answer. Keys
    // that the zoo lacks still find their general text.
    const std::string ofBath = texts.GetL10N("Guide_Text_2");
    texts.isZooRunning = true;
    EXPECT_NE(texts.GetL10N("Guide_Text_2"), ofBath);
    EXPECT_EQ(texts.GetL10N("Build_title"), "Build") << "the zoo has no other text for it";
    EXPECT_EQ(texts.GetL10N("user_agreement"), "User agreement");

    std::string errors;
    Log::SetHook([&](const std::string& text, const std::string&, Log::Kind) { errors += text; });
    // Two lookups of the same missing key must leave one message, because the hook appends and the
    // text is compared whole.
    for (int times = 0; times < 2; ++times) EXPECT_EQ(texts.GetL10N("missing_text"), "");
    EXPECT_EQ(errors,
              "There is no row missing_text in tables/common/translate.csv, more_text.csv or "
              "zoo/zoo_text.csv");
}

}
