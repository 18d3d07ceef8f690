#include "tests/tables/all_tables.h"

#include <gtest/gtest.h>

// Every table of the game, built once: a broken sheet or a lost row shows here by name.
namespace {

struct TableCase {
    const char* name;
    int (*rowNum)();
    int rows;
};

#define TABLE(name, rows) \
    TableCase(            \
        #name, [] { return Config::name##Config::getInstace().RowNum; }, rows),

const std::vector<TableCase> tables = {ALL_TABLES(TABLE)};

TEST(AllTables, HaveTheirRows) {
    for (const TableCase& table : tables) {
        SCOPED_TRACE(table.name);
        int rows = -1;
        EXPECT_NO_THROW(rows = table.rowNum());
        EXPECT_EQ(rows, table.rows);
    }
}

}
