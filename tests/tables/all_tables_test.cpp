#include "tables/bath/bath_buff.h"
#include "tables/bath/bath_buildup.h"
#include "tables/bath/bath_casher.h"
#include "tables/bath/bath_house.h"
#include "tables/bath/bath_level.h"
#include "tables/bath/bath_passengers.h"
#include "tables/bath/bath_scene.h"
#include "tables/bath/bath_scenebuild.h"
#include "tables/bath/bath_superupgrade.h"
#include "tables/bath/changecloth.h"
#include "tables/common/resource.h"
#include "tables/common/translate.h"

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

const std::vector<TableCase> tables = {
    TABLE(bath_buff, 4),    TABLE(bath_buildup, 11),    TABLE(bath_casher, 8),
    TABLE(bath_house, 50),  TABLE(bath_level, 16),      TABLE(bath_passengers, 1),
    TABLE(bath_scene, 7),   TABLE(bath_scenebuild, 57), TABLE(bath_superupgrade, 30),
    TABLE(changecloth, 24), TABLE(resource, 443),       TABLE(translate, 1078),
};

TEST(AllTables, HaveTheirRows) {
    for (const TableCase& table : tables) {
        SCOPED_TRACE(table.name);
        int rows = -1;
        EXPECT_NO_THROW(rows = table.rowNum());
        EXPECT_EQ(rows, table.rows);
    }
}

}
