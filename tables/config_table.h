#pragma once

#include "platform/ordered_map.h"
#include "platform/text.h"
#include "tables/sheet.h"

#include <string>
#include <unordered_map>

// The config tables: one sheet a table, embedded in the program, built on its first look-up and
// never changed afterwards. A table is declared with its row:
//
//     struct bath_houseCell {
//         int cd;
//         FIELDS(cd)
//     };
//     CONFIG_TABLE(bath_house, "bath/bath_house")
//
//     bath_houseConfig::getInstace().getCell(3)->cd
namespace Config {

template <class Cell>
class ConfigTable {
public:
    ConfigTable(const ConfigTable&) = delete;
    ConfigTable& operator=(const ConfigTable&) = delete;

    OrderedMap<std::string, Cell> AllData;  // rows by their key, in the order of the sheet
    const int RowNum;

    // The row of a key, or none.
    const Cell* getCell(std::string_view key) const { return AllData.Find(key); }
    const Cell* getCell(int key) const {
        auto found = numbered.find(key);
        return found == numbered.end() ? nullptr : &AllData.Entry(found->second).second;
    }
    // The row of a key that must be there.
    template <class Key>
    const Cell& Row(const Key& key) const {
        if (const Cell* cell = getCell(key)) return *cell;
        Fail("{0} has no row {1}", sheetName, key);
    }

protected:
    explicit ConfigTable(const Sheet& sheet) : RowNum(sheet.RowCount()), sheetName(sheet.Name()) {
        AllData.Reserve(std::size_t(RowNum));
        for (int row = 0; row < RowNum; ++row) {
            Cell cell{};
            sheet.ReadRow(row, cell);
            const std::string& key = sheet.Key(row);
            if (AllData.Contains(key)) sheet.Fail(row, "key", "key \"" + key + "\" stands twice");
            AllData.Add(key, std::move(cell));
            if (int number = 0; IsNumber(key, number)) numbered.emplace(number, std::size_t(row));
        }
    }

private:
    // Only the plain decimal text of a number is found by that number: no leading zero or plus.
    static bool IsNumber(const std::string& key, int& number) {
        char* end = nullptr;
        number = int(std::strtol(key.c_str(), &end, 10));
        return !key.empty() && !*end && std::to_string(number) == key;
    }

    const std::string sheetName;
    std::unordered_map<int, std::size_t> numbered;  // places of the rows whose key is a number
};

}

// Declares the table class <name>Config over the row class <name>Cell; use inside namespace Config.
#define CONFIG_TABLE(name, sheet)                         \
    class name##Config : public ConfigTable<name##Cell> { \
    public:                                               \
        static const name##Config& getInstace();          \
                                                          \
    private:                                              \
        name##Config();                                   \
    };                                                    \
    READ_TABLE(name, sheet)

// What reads a table of constants, a record with one field a constant that declares
// `static const <name>Config& getInstace();`.
#define CONFIG_CONSTANTS(name, sheet) READ_CONSTANTS(name, sheet)

// Whoever looks at a table only needs its declaration. What reads the tables of a folder is
// compiled in one source, which the build writes.
#ifdef TABLES_ARE_READ_HERE
#define READ_TABLE(name, sheet)                                 \
    name##Config::name##Config() : ConfigTable(Sheet(sheet)) {} \
    const name##Config& name##Config::getInstace() {            \
        static const name##Config table;                        \
        return table;                                           \
    }                                                           \
    static const bool name##IsListed = List([] { name##Config::getInstace(); });
#define READ_CONSTANTS(name, sheet)                  \
    const name##Config& name##Config::getInstace() { \
        static const name##Config constants = [] {   \
            name##Config read{};                     \
            Sheet(sheet).ReadConstants(read);        \
            return read;                             \
        }();                                         \
        return constants;                            \
    }                                                \
    static const bool name##IsListed = List([] { name##Config::getInstace(); });
#else
#define READ_TABLE(name, sheet)
#define READ_CONSTANTS(name, sheet)
#endif
