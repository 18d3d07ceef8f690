/*
 * Splits comma-separated text into one flat list of cells and fills records from it. The cells are
 * views into the text and keep their quotes until they are read. A record drives its own reading:
 * Member picks the cell for a field, Value, Amount or the list calls convert it, and Finish then
 * finds what no field took. What does not fit ends in a SheetError with the place in the sheet.
 */
#include "tables/sheet.h"

#include "platform/embedded.h"
#include "platform/text.h"
#include "tables/needed_rows.h"

#include <algorithm>
#include <charconv>

namespace Config {

namespace {

template <class T>
bool ReadNumber(std::string_view text, T& value) {
    // The number must take up the whole text: "12a", " 12", an empty cell, "3.5" for an int and a
    // value out of range all fail.
    auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), value);
    return error == std::errc() && end == text.data() + text.size();
}

// The length of the cell that a text begins with. A quoted one ends at a quote that is not doubled;
// without one the cell has no end.
std::size_t CellLength(std::string_view text) {
    std::size_t end = 0;
    if (text.starts_with('"')) {
        do {
            // For "a""b",c the search stops at the quote after a, sees its twin and goes on to the
            // quote after b. A comma follows that one, so the length is 6.
            end = text.find('"', end + 1);
            if (end == std::string_view::npos) return end;
            ++end;
        } while (end < text.size() && text[end] == '"');
        return end;
    }
    while (end < text.size() && text[end] != ',' && text[end] != '\r' && text[end] != '\n') ++end;
    return end;
}

// The text that a quoted cell stands for.
std::string Unquoted(std::string_view cell) {
    std::string text;
    for (std::size_t i = 1; i + 1 < cell.size(); ++i) {
        text += cell[i];
        // The second quote of a pair is skipped, so "a""b" becomes a"b. The loop bounds leave out
        // the outer quotes.
        if (cell[i] == '"') ++i;
    }
    return text;
}

// Sets a record's fields from the cells of a sheet.
class CellReader : public FieldWalk {
public:
    void Value(bool& value) override {
        int number = 0;
        // Flags are written as numbers: 0 is false and any other whole number true, while a word
        // fails.
        Number(number);
        value = number != 0;
    }
    void Value(int& value) override { Number(value); }
    void Value(std::int64_t& value) override { Number(value); }
    void Value(float& value) override { Number(value); }
    void Value(double& value) override { Number(value); }
    void Value(std::string& value) override { value = text; }
    void Amount(std::string& value) override {
        // This is 1 with a leading minus and 0 without, so that a lone minus is refused like an
        // empty cell. "-12" passes, "1.2E+15" does not.
        const std::size_t sign = text.starts_with('-');
        if (text.size() == sign || text.find_first_not_of("0123456789", sign) != text.npos)
            Fail(
                Format("\"{0}\" is no whole number; spreadsheet programs shorten long ones", text));
        value = text;
    }

    bool BeginRecord() override {
        Fail("a sheet holds no nested records");
        return false;
    }
    void EndRecord() override {}

    std::size_t BeginList(std::size_t) override {
        list = text;
        // Elements are one more than bars: "3|5|8" has three, and "3|" has two, of which the
        // second is empty.
        return list.empty() ? 0 : std::size_t(std::count(list.begin(), list.end(), '|')) + 1;
    }
    void Item(std::size_t) override {
        // The index is ignored: each call takes the next element off the front, so the calls must
        // come in order and once for each element.
        std::size_t bar = list.find('|');
        text = list.substr(0, bar);
        list.remove_prefix(bar == std::string_view::npos ? list.size() : bar + 1);
    }
    void EndList() override {}

protected:
    [[noreturn]] virtual void Fail(std::string_view why) = 0;

    void Read(std::string_view cell) {
        // The unquoted text is kept in a member because the view points into it. It holds until
        // the next quoted cell is read.
        if (cell.starts_with('"')) cell = unquoted = Unquoted(cell);
        text = cell;
    }

    std::string_view text;  // the cell, or the element of its list, that is being read

private:
    template <class T>
    void Number(T& value) {
        if (!ReadNumber(text, value))
            Fail(Format("\"{0}\" is no number of the column's kind", text));
    }

    std::string unquoted;
    std::string_view list;  // what is left of the list
};

class RowReader : public CellReader {
public:
    RowReader(const Sheet& sheet, int row, const std::string_view* titles,
              const std::string_view* cells, int columns)
        : sheet(sheet), row(row), titles(titles), cells(cells), columns(columns) {}

    bool Member(std::string_view name) override {
        // Counting up first skips column 0, so the first field is matched with the second column.
        // The key is no field of the record.
        ++column;
        if (column >= columns || titles[column] != name)
            sheet.Fail(-1, name, "the column has no title in this place");
        Read(cells[column]);
        return true;
    }

    void Finish() {
        if (++column < columns) sheet.Fail(-1, titles[column], "the table has no such column");
    }

protected:
    void Fail(std::string_view why) override { sheet.Fail(row, titles[column], why); }

private:
    const Sheet& sheet;
    int row;
    const std::string_view* titles;
    const std::string_view* cells;
    int columns;
    int column = 0;  // the key stands in the first
};

class ConstantReader : public CellReader {
public:
    // Takes the names and values of all constants, one after the other.
    ConstantReader(const Sheet& sheet, const std::string_view* cells)
        : sheet(sheet), cells(cells) {}

    bool Member(std::string_view name) override {
        ++row;
        if (row >= sheet.RowCount()) sheet.Fail(row, name, "the constant is missing");
        // With two columns, the name of constant n is cell 2n and its value cell 2n + 1.
        if (cells[2 * row] != name)
            sheet.Fail(row, name, Format("\"{0}\" stands in its place", cells[2 * row]));
        Read(cells[2 * row + 1]);
        // False tells the walk to leave the field as it is, which keeps its default.
        return !text.empty();
    }

    void Finish() {
        if (++row < sheet.RowCount()) sheet.Fail(row, cells[2 * row], "no such constant");
    }

protected:
    void Fail(std::string_view why) override { sheet.Fail(row, cells[2 * row], why); }

private:
    const Sheet& sheet;
    const std::string_view* cells;
    int row = -1;
};

}

static std::string leftOut;

void LeaveOut(std::string_view row) { leftOut = "tables/" + std::string(row); }

Sheet::Sheet(const std::string& path) : name("tables/" + path + ".csv") {
    std::string_view text = EmbeddedFile(name);
    // A null pointer means that there is no such sheet; one that is merely empty gets past this
    // test.
    if (!text.data()) throw SheetError(name + ": no such sheet");
    Parse(text);
    if (!leftOut.starts_with(name)) return;
    for (int row = 0; row < RowCount(); ++row) {
        if (Format("{0}:{1}", name, row + 2) != leftOut) continue;
        const auto begin = cells.begin() + (row + 1) * columns;
        cells.erase(begin, begin + columns);
    }
}

Sheet::Sheet(std::string name, std::string_view text) : name(std::move(name)) { Parse(text); }

void Sheet::Parse(std::string_view text) {
    // If there is nothing but line ends, the search gives npos, adding 1 makes it 0, and the text
    // becomes empty.
    text = text.substr(0, text.find_last_not_of("\r\n") + 1);
    // One allocation: every cell ends with one of these, the last one perhaps with the text.
    auto endsCell = [](char c) { return c == ',' || c == '\n'; };
    cells.reserve(std::size_t(std::count_if(text.begin(), text.end(), endsCell)) + 1);

    // The first line is read even from an empty text. It then gives one empty title, so columns is
    // at least 1 and RowCount can divide by it.
    for (int line = 1; line == 1 || !text.empty(); ++line) {
        auto fail = [&](std::string_view why) {
            throw SheetError(Format("{0}, line {1}: {2}", name, line, why));
        };
        int count = 0;
        for (bool more = true; more; ++count) {
            std::size_t length = CellLength(text);
            if (length == std::string_view::npos) fail("a double quote is not closed");
            cells.push_back(text.substr(0, length));
            text.remove_prefix(length);
            more = text.starts_with(',');
            if (more) text.remove_prefix(1);
        }
        // Both "\n" and "\r\n" end a line.
        if (text.starts_with('\r')) text.remove_prefix(1);
        if (!text.empty() && text[0] != '\n') fail("text follows a closing double quote");
        if (!text.empty()) text.remove_prefix(1);
        // The titles set the width that every later line must have. Finding a row by
        // multiplication relies on it.
        if (line == 1) columns = count;
        if (count != columns) fail(Format("{0} cells instead of {1}", count, columns));
    }
}

std::string Sheet::Key(int row) const {
    std::string_view key = Row(row)[0];
    return key.starts_with('"') ? Unquoted(key) : std::string(key);
}

void Sheet::WalkRow(int row, void (*walkRecord)(FieldWalk&, void*), void* record) const {
    RowReader reader(*this, row, Row(-1), Row(row), columns);
    walkRecord(reader, record);
    reader.Finish();
}

void Sheet::WalkConstants(void (*walkRecord)(FieldWalk&, void*), void* record) const {
    // ConstantReader steps through the cells in pairs, so any other width would mix up names and
    // values.
    if (columns != 2) Fail(-1, "value", "constants have a name and a value");
    ConstantReader reader(*this, Row(0));
    walkRecord(reader, record);
    reader.Finish();
}

// The list is created at the first call, so a table may add itself while globals are still being
// set up, whatever their order.
static std::vector<void (*)()>& Tables() {
    static std::vector<void (*)()> tables;
    return tables;
}

bool List(void (*readTable)()) {
    Tables().push_back(readTable);
    // The result lets a call stand as the initial value of a variable.
    return true;
}

void ReadAllSheets() {
    for (auto readTable : Tables()) readTable();
}

void Sheet::Fail(int row, std::string_view column, std::string_view why) const {
    throw SheetError(Format("{0}, line {1}, column {2}: {3}", name, row + 2, column, why));
}

}
