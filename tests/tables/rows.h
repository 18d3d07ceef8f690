#pragma once

#include "platform/json.h"
#include "tables/common/resource.h"

// Ways to look at the rows of a table in tests.

// A row as JSON. The shortest text of a float is another for every 32-bit value, so equal texts are
// equal rows.
template <class Table, class Key>
std::string Row(Key key) {
    const auto* row = Table::getInstace().getCell(key);
    return row ? ToJson(*row) : "none";
}

// The keys of the rows that break a rule.
template <class Table, class Rule>
std::string Broken(Rule holds) {
    std::string keys;
    for (const auto& [key, row] : Table::getInstace().AllData)
        if (!holds(std::stoi(key), row)) keys += key + " ";
    return keys;
}

inline bool IsAmount(const std::string& text) {
    return !text.empty() && text.find_first_not_of("0123456789") == std::string::npos;
}

inline int ResourceType(int key) {
    const Config::resourceCell* row = Config::resourceConfig::getInstace().getCell(key);
    return row ? row->restype : 0;
}
