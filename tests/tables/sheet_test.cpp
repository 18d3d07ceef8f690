#include "tables/config_table.h"

#include <gtest/gtest.h>

namespace {

struct Row {
    int cost;
    float rate;
    std::string name;
    std::vector<std::string> show;
    FIELDS(cost, rate, name, show)
};

TEST(Sheet, ReadsRowsThroughTheFieldList) {
    Config::Sheet sheet("test",
                        "key,cost,rate,name,show\n7,12,0.1,\"a \"\"b\"\", c\",x|y\n8,-1,2,,\n");
    ASSERT_EQ(sheet.RowCount(), 2);
    Row row{};
    sheet.ReadRow(0, row);
    EXPECT_EQ(row.cost, 12);
    EXPECT_EQ(row.rate, 0.1f);
    EXPECT_EQ(row.name, "a \"b\", c");
    EXPECT_EQ(row.show, (std::vector<std::string>{"x", "y"}));
    sheet.ReadRow(1, row);
    EXPECT_EQ(row.name, "");
    EXPECT_TRUE(row.show.empty());
}

TEST(Sheet, ErrorsNameSheetLineAndColumn) {
    struct {
        const char* text;
        const char* error;
    } cases[] = {
        {"key,cost,rate,name,show\n1,x,1,a,\n",
         "test, line 2, column cost: \"x\" is no number of the column's kind"},
        {"key,cost,rate,name,show\n1,2,1,a\n", "test, line 2: 4 cells instead of 5"},
        {"key,cost,name,rate,show\n1,2,1,a,\n",
         "test, line 1, column rate: the column has no title in this place"},
        {"key,cost,rate,name,show,more\n1,2,1,a,,\n",
         "test, line 1, column more: the table has no such column"},
    };
    for (const auto& c : cases) {
        try {
            Row row{};
            Config::Sheet("test", c.text).ReadRow(0, row);
            ADD_FAILURE() << "no error for " << c.text;
        } catch (const Config::SheetError& error) {
            EXPECT_STREQ(error.what(), c.error);
        }
    }
}

}
