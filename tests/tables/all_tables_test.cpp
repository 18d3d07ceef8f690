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
#include "tables/bath/bath_passengers.h"
#include "tables/bath/bath_quickmoney.h"
#include "tables/bath/bath_recharge.h"
#include "tables/bath/bath_red_diamond.h"
#include "tables/bath/bath_scene.h"
#include "tables/bath/bath_scenebuild.h"
#include "tables/bath/bath_spin.h"
#include "tables/bath/bath_superupgrade.h"
#include "tables/bath/bath_task.h"
#include "tables/bath/bath_translate.h"
#include "tables/bath/changecloth.h"
#include "tables/common/TAEvent.h"
#include "tables/common/monitor.h"
#include "tables/common/path.h"
#include "tables/common/resource.h"
#include "tables/common/translate.h"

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
        #name, [] { return Config::name##Config::getInstace().RowNum; }, rows)

const std::vector<TableCase> tables = {
    TABLE(bath_ad_red_diamond_formula, 3),
    TABLE(bath_buff, 4),
    TABLE(bath_buildinfo, 264),
    TABLE(bath_buildup, 11),
    TABLE(bath_casher, 8),
    TABLE(bath_chest, 6),
    TABLE(bath_decorate, 44),
    TABLE(bath_guide, 51),
    TABLE(bath_hongbao_cash_out, 6),
    TABLE(bath_house, 50),
    TABLE(bath_kx_network, 59),
    TABLE(bath_level, 16),
    TABLE(bath_notice, 8),
    TABLE(bath_passengers, 1),
    TABLE(bath_quickmoney, 2),
    TABLE(bath_recharge, 7),
    TABLE(bath_red_diamond, 1),
    TABLE(bath_scene, 7),
    TABLE(bath_scenebuild, 57),
    TABLE(bath_spin, 6),
    TABLE(bath_superupgrade, 30),
    TABLE(bath_task, 65),
    TABLE(bath_translate, 569),
    TABLE(changecloth, 24),
    TABLE(monitor, 38),
    TABLE(path, 106),
    TABLE(resource, 443),
    TABLE(TAEvent, 18),
    TABLE(translate, 1078),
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
