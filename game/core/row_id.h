#pragma once

#include "platform/text.h"

#include <charconv>

namespace Game {

// The key of a table row as the number that it must be. Otherwise the error is raised, with the key
// in it.
inline int RowID(const std::string& key, std::string_view error = "row ID is no number: {0}") {
    int number = 0;
    const char* end = key.data() + key.size();
    if (auto read = std::from_chars(key.data(), end, number);
        read.ec != std::errc() || read.ptr != end)
        Fail(error, key);
    return number;
}

}
