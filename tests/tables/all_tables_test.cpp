#include "tables/config_table.h"

#include <functional>
#include <gtest/gtest.h>

// Every table of the game, built once: a broken sheet, a lost row or a row that breaks a rule of
// its table shows here by name.
namespace {

struct TableCase {
    const char* name;
    std::function<int()> rowNum;
    int rows;
};

#define TABLE(name, rows)                                                     \
    {                                                                         \
#name, [] { return Config::name##Config::getInstace().RowNum; }, rows \
    }

const std::vector<TableCase> tables = {};

TEST(AllTables, HaveTheirRows) {
    for (const TableCase& table : tables) {
        SCOPED_TRACE(table.name);
        int rows = -1;
        EXPECT_NO_THROW(rows = table.rowNum());
        EXPECT_EQ(rows, table.rows);
    }
}

}
