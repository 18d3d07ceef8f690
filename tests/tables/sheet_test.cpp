/*
 * Checks how comma-separated text becomes rows and how rows are found by key. Small sheets are
 * written into the tests: Sheet splits the text and fills a struct through its FIELDS list, and
 * ConfigTable, built from a Sheet, keeps the rows by key. Text that does not fit must throw a
 * SheetError that says where the trouble lies.
 */
#include "tables/config_table.h"

#include <gtest/gtest.h>

namespace {

struct SheetRow {
    int cost;
    float rate;
    std::string name;
    std::vector<std::string> show;
    // The order here is the order of the columns after key: a sheet with name before rate is
    // refused below.
    FIELDS(cost, rate, name, show)
};

struct Table : Config::ConfigTable<SheetRow> {
    explicit Table(const char* text) : ConfigTable(Config::Sheet("test", text)) {}
};

TEST(Sheet, ReadsRowsThroughTheFieldList) {
    Config::Sheet sheet("test",
                        "key,cost,rate,name,show\n7,12,0.1,\"a \"\"b\"\", c\",x|y\n8,-1,2,,\n");
    ASSERT_EQ(sheet.RowCount(), 2);
    SheetRow row{};
    sheet.ReadRow(0, row);
    EXPECT_EQ(row.cost, 12);
    EXPECT_EQ(row.rate, 0.1f);
    EXPECT_EQ(row.name, "a \"b\", c");
    EXPECT_EQ(row.show, (std::vector<std::string>{"x", "y"}));
    // The same struct is filled again, so the empty cells of this row must replace the name and
    // the list left by row 0.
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
        {"key,cost,rate,name,show\n1,2,1,\"a,\n", "test, line 2: a double quote is not closed"},
        {"key,cost,rate,name,show\n1,2,1,\"a\"b,\n",
         "test, line 2: text follows a closing double quote"},
        {"key,cost,rate,name,show\n1,2,1,a,\n\"1\",2,1,a,\n",
         "test, line 3, column key: key \"1\" stands twice"},
    };
    for (const auto& c : cases) {
        try {
            Table table(c.text);
            // A text that is accepted must fail too, as the catch below would then not run.
            ADD_FAILURE() << "no error for " << c.text;
        } catch (const Config::SheetError& error) {
            EXPECT_STREQ(error.what(), c.error);
        }
    }
}

struct Price {
    Config::Amount coins;
    FIELDS(coins)
};

// Spreadsheet programs write long amounts in another way when they save a sheet.
TEST(Sheet, TakesOnlyWholeNumbersForAmounts) {
    const std::pair<const char*, bool> cases[] = {
        {"0", true},      {"-1", true},     {"800000000000000000000000000000000", true},
        {"8E+32", false}, {"1.5", false},   {"", false},
        {"-", false},     {"1 000", false},
    };
    for (const auto& [text, fits] : cases) {
        // No line end follows the amount, so for "" the sheet ends right after the comma and the
        // cell is empty.
        const std::string sheet = std::string("key,coins\n7,") + text;
        Price price;
        try {
            Config::Sheet("test", sheet).ReadRow(0, price);
            EXPECT_TRUE(fits) << text;
            // The amount is compared as text: a number too long for 64 bits must come back digit
            // for digit.
            EXPECT_EQ(price.coins, text);
        } catch (const Config::SheetError& error) {
            EXPECT_FALSE(fits) << text;
            EXPECT_TRUE(std::string(error.what()).starts_with("test, line 2, column coins: "));
        }
    }
}

TEST(Sheet, IgnoresEmptyLinesAtItsEnd) {
    for (const char* end : {"", "\n", "\r\n", "\n\n", "\r\n\r\n"}) {
        const std::string text = std::string("key,coins\n7,5") + end;
        EXPECT_EQ(Config::Sheet("test", text).RowCount(), 1);
    }
}

TEST(ConfigTable, FindsRowsByTheirExactKeyInTheOrderOfTheSheet) {
    Table table("key,cost,rate,name,show\r\n12,1,0,,\r\n-3,2,0,,\r\n07,3,0,,\r\nBuild_1,4,0,,");
    EXPECT_EQ(table.RowNum, 4);
    EXPECT_EQ(table.AllData.begin()->first, "12");
    EXPECT_EQ(table.getCell(12), table.getCell("12"));
    EXPECT_EQ(table.getCell(-3)->cost, 2);
    EXPECT_EQ(table.getCell("07")->cost, 3);
    EXPECT_EQ(table.getCell("Build_1")->cost, 4);
    // None of these is the text of a key: 012 is not 12, 3 is not -3, and build_1 differs by case.
    for (const char* key : {"", "012", "+12", " 12", "build_1", "3"})
        EXPECT_EQ(table.getCell(key), nullptr) << key;
    // A number is looked up by its plain decimal text, so 7 does not find the row 07.
    EXPECT_EQ(table.getCell(7), nullptr);
    EXPECT_EQ(table.getCell(0), nullptr);

    // Row gives the same cell as getCell, but by reference, and throws where getCell gives null.
    EXPECT_EQ(&table.Row("07"), table.getCell("07"));
    try {
        table.Row(7);
        ADD_FAILURE();
    } catch (const std::exception& error) {
        EXPECT_STREQ(error.what(), "test has no row 7");
    }
}

}
