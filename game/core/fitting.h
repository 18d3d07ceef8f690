#pragma once

#include "platform/text.h"

#include <algorithm>
#include <string>
#include <vector>

namespace Game::GlobalData {

// No balance or count of a player comes near it, and no sum of two leaves its type.
constexpr int Most = 1'000'000'000;

template <class Table>
const auto* Row(int key) {
    return Table::getInstace().getCell(key);
}

// Brings a save in line with the tables, and notes what did not fit for one line of the log.
class Fitting {
public:
    template <class T>
    void Limit(T& value, T least, T most, const char* name) {
        const T limited = std::clamp(value, least, most);
        if (limited != value) Note(Format("{0} {1}", name, value));
        value = limited;
    }

    // A number without an end in the tables. It goes on counting from where it is limited to.
    void LimitCount(int& count, const char* name) {
        if (count < 0 || count > Most + Most / 50) Limit(count, 0, Most, name);
    }

    // Leaves out the entries of a list that do not fit.
    template <class Entry, class Fits>
    void Keep(std::vector<Entry>& list, const char* name, const Fits& fits) {
        const auto gone = std::erase_if(list, [&](const Entry& entry) { return !fits(entry); });
        if (gone) Note(Format("{0} unknown {1}", int(gone), name));
    }

    void Note(const std::string& note) { notes.append(notes.empty() ? "" : ", ").append(note); }

    std::string notes;
};

}
