#include "platform/embedded.h"
#include "tests/tables/all_tables.h"

#include <benchmark/benchmark.h>

// The path of a table's sheet, as its class names it.
static std::string SheetOf(const std::string& table) {
    const std::string ending = "/" + table + ".csv";
    for (std::string_view path : EmbeddedPaths("tables/"))
        if (path.ends_with(ending)) return std::string(path.substr(7, path.size() - 11));
    return "";
}

// The program builds a table once; here each is built anew every time.
template <class Cell>
struct FreshTable : Config::ConfigTable<Cell> {
    explicit FreshTable(const std::string& sheet)
        : Config::ConfigTable<Cell>(Config::Sheet(sheet)) {}
};

static void BuildingAllTables(benchmark::State& state) {
    int rows = 0;
#define BUILD(name, count)                                 \
    static const std::string name##Sheet = SheetOf(#name); \
    rows += FreshTable<Config::name##Cell>(name##Sheet).RowNum;
    for (auto _ : state) {
        ALL_TABLES(BUILD)
    }
    benchmark::DoNotOptimize(rows);
}
BENCHMARK(BuildingAllTables)->Unit(benchmark::kMillisecond);
