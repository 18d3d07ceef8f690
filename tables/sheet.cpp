#include "tables/sheet.h"

#include "platform/embedded.h"

#include <charconv>

namespace Config {

namespace {

template <class T>
bool ReadNumber(std::string_view text, T& value) {
    auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), value);
    return error == std::errc() && end == text.data() + text.size();
}

// Sets a record's fields from the cells of a sheet.
class CellReader : public FieldWalk {
public:
    void Value(bool& value) override {
        int number = 0;
        Number(number);
        value = number != 0;
    }
    void Value(int& value) override { Number(value); }
    void Value(std::int64_t& value) override { Number(value); }
    void Value(float& value) override { Number(value); }
    void Value(double& value) override { Number(value); }
    void Value(std::string& value) override { value = text; }

    bool BeginRecord() override {
        Fail("a sheet holds no nested records");
        return false;
    }
    void EndRecord() override {}

    std::size_t BeginList(std::size_t) override {
        list = text;
        if (list.empty()) return 0;
        std::size_t count = 1;
        for (char c : list) count += c == '|';
        return count;
    }
    void Item(std::size_t) override {
        std::size_t bar = list.find('|');
        text = list.substr(0, bar);
        list.remove_prefix(bar == std::string_view::npos ? list.size() : bar + 1);
    }
    void EndList() override {}

protected:
    [[noreturn]] virtual void Fail(const std::string& why) = 0;

    std::string_view text;  // the cell, or the element of its list, that is being read

private:
    template <class T>
    void Number(T& value) {
        if (!ReadNumber(text, value))
            Fail("\"" + std::string(text) + "\" is no number of the column's kind");
    }

    std::string_view list;  // what is left of the list
};

class RowReader : public CellReader {
public:
    RowReader(const Sheet& sheet, int row, const std::vector<std::string>& titles,
              const std::vector<std::string>& cells)
        : sheet(sheet), row(row), titles(titles), cells(cells) {}

    bool Member(std::string_view name) override {
        ++column;
        if (column >= titles.size() || titles[column] != name)
            sheet.Fail(-1, name, "the column has no title in this place");
        text = cells[column];
        return true;
    }

    void Finish() {
        if (column + 1 < titles.size())
            sheet.Fail(-1, titles[column + 1], "the table has no such column");
    }

protected:
    void Fail(const std::string& why) override { sheet.Fail(row, titles[column], why); }

private:
    const Sheet& sheet;
    int row;
    const std::vector<std::string>& titles;
    const std::vector<std::string>& cells;
    std::size_t column = 0;  // the key stands in the first
};

class ConstantReader : public CellReader {
public:
    ConstantReader(const Sheet& sheet, const std::vector<std::vector<std::string>>& lines)
        : sheet(sheet), lines(lines) {}

    bool Member(std::string_view name) override {
        ++row;
        if (row >= int(lines.size()) - 1) sheet.Fail(row - 1, name, "the constant is missing");
        const std::vector<std::string>& line = lines[std::size_t(row) + 1];
        if (line.front() != name)
            sheet.Fail(row, name, "\"" + line.front() + "\" stands in its place");
        text = line.at(1);
        return !text.empty();
    }

    void Finish() {
        if (row + 2 < int(lines.size())) sheet.Fail(row + 1, "name", "no such constant");
    }

protected:
    void Fail(const std::string& why) override { sheet.Fail(row, "value", why); }

private:
    const Sheet& sheet;
    const std::vector<std::vector<std::string>>& lines;
    int row = -1;
};

}

Sheet::Sheet(const std::string& path) : name("tables/" + path + ".csv") {
    std::string_view text = EmbeddedFile(name);
    if (!text.data()) throw SheetError(name + ": no such sheet");
    Parse(text);
}

Sheet::Sheet(std::string name, std::string_view text) : name(std::move(name)) { Parse(text); }

void Sheet::Parse(std::string_view text) {
    std::vector<std::string> cells(1);
    bool quoted = false;
    auto endLine = [&] {
        if (cells.size() > 1 || !cells[0].empty()) {
            if (!lines.empty() && cells.size() != lines[0].size())
                throw SheetError(name + ", line " + std::to_string(lines.size() + 1) + ": " +
                                 std::to_string(cells.size()) + " cells instead of " +
                                 std::to_string(lines[0].size()));
            lines.push_back(std::move(cells));
        }
        cells.assign(1, "");
    };
    for (std::size_t i = 0; i < text.size(); ++i) {
        char c = text[i];
        if (quoted) {
            if (c != '"') {
                cells.back() += c;
            } else if (i + 1 < text.size() && text[i + 1] == '"') {
                cells.back() += '"';
                ++i;
            } else {
                quoted = false;
            }
        } else if (c == '"') {
            quoted = true;
        } else if (c == ',') {
            cells.emplace_back();
        } else if (c == '\n') {
            endLine();
        } else if (c != '\r') {
            cells.back() += c;
        }
    }
    if (quoted) throw SheetError(name + ": a double quote is not closed");
    endLine();
    if (lines.empty()) throw SheetError(name + ": the sheet has no titles");
}

void Sheet::WalkRow(int row, void (*walkRecord)(FieldWalk&, void*), void* record) const {
    RowReader reader(*this, row, lines.front(), lines[std::size_t(row) + 1]);
    walkRecord(reader, record);
    reader.Finish();
}

void Sheet::WalkConstants(void (*walkRecord)(FieldWalk&, void*), void* record) const {
    ConstantReader reader(*this, lines);
    walkRecord(reader, record);
    reader.Finish();
}

void Sheet::Fail(int row, std::string_view column, const std::string& why) const {
    throw SheetError(name + ", line " + std::to_string(row + 2) + ", column " +
                     std::string(column) + ": " + why);
}

}
