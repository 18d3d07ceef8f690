#pragma once

#include "platform/fields.h"

#include <stdexcept>
#include <string>
#include <string_view>
#include <vector>

namespace Config {

// A sheet that a designer broke: names the sheet, the line and the column.
class SheetError : public std::runtime_error {
public:
    using std::runtime_error::runtime_error;
};

// A whole number as decimal text, for amounts that outgrow every number type.
struct Amount : std::string {};

// A sheet: comma-separated text whose first line names the columns. A cell with a comma or a
// double quote stands in double quotes; "|" parts the elements of a list in a cell. Empty lines at
// the end do not count.
class Sheet {
public:
    // Reads an embedded sheet by its path below "tables/", without its ending.
    explicit Sheet(const std::string& path);
    // Reads a sheet from text, which must outlive it; the name is for errors.
    Sheet(std::string name, std::string_view text);

    const std::string& Name() const { return name; }
    // Rows count from 0, below the titles.
    int RowCount() const { return int(cells.size()) / columns - 1; }
    // The first cell of a row, its key.
    std::string Key(int row) const;

    // Reads one row into a record: the column titles must be the record's fields, in their order.
    template <class Cell>
    void ReadRow(int row, Cell& cell) const {
        WalkRow(
            row, [](FieldWalk& walk, void* c) { static_cast<Cell*>(c)->Each(walk); }, &cell);
    }

    // Reads a record of constants: one row a field, with its name and its value. A field without a
    // value keeps what it has.
    template <class Record>
    void ReadConstants(Record& record) const {
        WalkConstants([](FieldWalk& walk, void* r) { static_cast<Record*>(r)->Each(walk); },
                      &record);
    }

    [[noreturn]] void Fail(int row, std::string_view column, std::string_view why) const;

private:
    void Parse(std::string_view text);
    // The cells of a row as they stand in the text; row -1 holds the titles.
    const std::string_view* Row(int row) const { return cells.data() + (row + 1) * columns; }
    void WalkRow(int row, void (*walkRecord)(FieldWalk&, void*), void* record) const;
    void WalkConstants(void (*walkRecord)(FieldWalk&, void*), void* record) const;

    std::string name;
    int columns = 0;
    std::vector<std::string_view> cells;  // line by line
};

// Reads every sheet of the program, so that a broken one is noticed at the start and not when a
// page needs it. Each table lists itself here with what reads it.
void ReadAllSheets();
bool List(void (*readTable)());

}

template <>
inline void WalkValue(FieldWalk& walk, Config::Amount& value) {
    walk.Amount(value);
}
