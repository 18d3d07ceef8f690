/*
 * Checks the tables in two ways. The first test builds each table listed in ALL_TABLES and
 * compares its row count with the number listed there. The second leaves out a line or spoils a
 * value and expects an error that names the place, each time in a process of its own, because a
 * table once built stays in memory.
 */
#include "tests/tables/all_tables.h"

#include "tables/needed_rows.h"
#include "tests/game/own_process.h"

#include <gtest/gtest.h>

// Every table of the game, built once: a broken sheet or a lost row shows here by name.
namespace {

struct TableCase {
    const char* name;
    int (*rowNum)();
    int rows;
};

// Each list entry becomes a name, a function and a count. The table is asked for only when the
// function is called, inside the test, so an exception is reported under that table's name.
#define TABLE(name, rows) \
    TableCase{#name, [] { return Config::name##Config::getInstace().RowNum; }, rows},

const std::vector<TableCase> tables = {ALL_TABLES(TABLE)};

TEST(AllTables, HaveTheirRows) {
    for (const TableCase& table : tables) {
        SCOPED_TRACE(table.name);
        // Matches no count, so a table that throws fails the comparison as well.
        int rows = -1;
        EXPECT_NO_THROW(rows = table.rowNum());
        EXPECT_EQ(rows, table.rows);
    }
}

// A row for a test to change.
template <class Table>
auto& Changed(int key) {
    // Casts away const on the shared row itself, so the change lasts as long as the process.
    const auto& row = Table::getInstace().Row(key);
    return const_cast<std::remove_cvref_t<decltype(row)>&>(row);
}

// What is said at the start about a sheet without one of its rows, or with a wrong value.
TEST(AllTables, ARowThatIsNeededIsMissedByName) {
    struct {
        const char* line;
        const char* error;
        void (*change)() = [] {};
    } cases[] = {
        {"", ""},
        {"bath/bath_casher.csv:2", "tables/bath/bath_casher.csv has no row 0"},
        {"bath/bath_casher.csv:4", "tables/bath/bath_casher.csv has no row 2"},
        {"bath/bath_buildinfo.csv:25",
         "tables/bath/bath_buildinfo.csv has no row for level 5000 of service 1003"},
        {"bath/bath_decorate.csv:9", "tables/bath/bath_decorate.csv has no row 100403"},
        {"bath/bath_scenebuild.csv:20",
         "tables/bath/bath_scenebuild.csv has no row for service 1004 in scene 3"},
        {"bath/changecloth.csv:2", "tables/bath/changecloth.csv has no row 30001"},
        {"bath/bath_global.csv:2",
         "tables/bath/bath_global.csv, line 2, column offline_addpeople_number: "
         "\"offline_addpeople_frequency\" stands in its place"},
        {"bath/bath_guide.csv:52", "tables/bath/bath_guide.csv has no row for step 5 of stage 9"},
        {"common/path.csv:80", "tables/common/path.csv has no row for the way from 1002 to 1000"},
        {"common/resource.csv:42", "tables/common/resource.csv has no row 301"},
        {"zoo/zoo_path.csv:444", "tables/zoo/zoo_path.csv has no row path_touristwalk_ground"},
        {"zoo/animalup.csv:10", "tables/zoo/animalup.csv has no row 10204"},
        {"bath/bath_task.csv:66", ""},  // the last task: there is one less
        {"", "tables/bath/bath_task.csv, row 2, column tasktype: there are types 1 to 10",
         [] { Changed<Config::bath_taskConfig>(2).tasktype = 11; }},
        {"",
         "tables/bath/bath_superupgrade.csv, row 3, column levelmax: an upgrade has 1 to 10 levels",
         [] { Changed<Config::bath_superupgradeConfig>(3).levelmax = 11; }},
    };
    for (const auto& c : cases)
        EXPECT_EQ(InOwnProcess([&] {
                      try {
                          // The line has to be named before the sheets are read, and a value can
                          // only be changed after; the check comes last to see both.
                          Config::LeaveOut(c.line);
                          Config::ReadAllSheets();
                          c.change();
                          Config::CheckNeededRows();
                      } catch (const std::exception& error) {
                          return std::string(error.what());
                      }
                      return std::string();
                  }),
                  c.error)
            << c.line << c.error;
}

}
