/*
 * Reads indented text into TemplateLine records. ReadTemplateLines cuts off one line after another
 * and hands those with content to ReadLine, together with the level of the last line that was
 * kept, against which the indent is checked. The pieces are views into the file's text until they
 * are stored as strings. Whatever fails on the way throws, and is caught and reported for that
 * line alone.
 */
#include "platform/template_text.h"

#include "platform/log.h"
#include "platform/text.h"

#include <charconv>
#include <set>

namespace {

// The "\r" is among them so that files with Windows line ends read the same.
constexpr std::string_view Blanks = " \t\r";

std::string_view Trim(std::string_view text) {
    std::size_t start = text.find_first_not_of(Blanks);
    if (start == std::string_view::npos) return {};
    return text.substr(start, text.find_last_not_of(Blanks) - start + 1);
}

// Splits off what stands before a separator; without one that is the whole text.
std::string_view Before(std::string_view& text, std::string_view separator) {
    std::size_t end = text.find(separator);
    std::string_view first = text.substr(0, end);
    // Without a separator the text becomes empty, which is what ends the loops that call this.
    text.remove_prefix(end == std::string_view::npos ? text.size() : end + separator.size());
    return first;
}

std::vector<TemplateLine::Name> ReadNames(std::string_view text) {
    std::size_t dots = text.find("..");
    // "Seat{2..4}" gives the name "Seat{}" three times, with the numbers 2, 3 and 4; FillNumber
    // puts them in later. Without a whole range the text is one name, and a "{}" in it is left for
    // the number of a line above.
    std::size_t open = text.rfind('{', dots);
    std::size_t close = text.find('}', dots);
    if (dots == text.npos || open == text.npos || close == text.npos)
        return {{std::string(text), ""}};
    int first = int(ReadNumber(text.substr(open + 1, dots - open - 1)));
    int last = int(ReadNumber(text.substr(dots + 2, close - dots - 2)));
    std::vector<TemplateLine::Name> names;
    for (int i = first; i <= last; ++i) {
        std::string name(text);
        names.push_back({name.replace(open, close + 1 - open, "{}"), std::to_string(i)});
    }
    return names;
}

TemplateLine ReadLine(std::string_view text, int number, int lastLevel) {
    TemplateLine line;
    line.number = number;
    // There is a character to find, for the caller skips blank lines.
    std::size_t indent = text.find_first_not_of(' ');
    line.level = int(indent / 2);
    if (indent % 2 || text[indent] == '\t') Fail("a level is indented by two blanks");
    // The first line gets -1 as the last level, so it must stand at level 0.
    if (line.level > lastLevel + 1) Fail("the line is indented too deep");
    // Cut at the first " = " before anything else, so the text behind it may hold " | " or another
    // " = ".
    std::string_view head = Before(text, " = ");
    line.text = Trim(text);
    line.names = ReadNames(Trim(Before(head, " | ")));
    while (!(head = Trim(head)).empty()) {
        std::string_view word = Before(head, " ");
        // "at=1,2,3" gives "at" and "1,2,3"; "off" has the value "".
        std::string_view name = Before(word, "=");
        line.words.emplace_back(name, word);
    }
    return line;
}

}

std::vector<TemplateLine> ReadTemplateLines(const std::string& file, std::string_view text) {
    std::vector<TemplateLine> lines;
    for (int number = 1; !text.empty(); ++number) {
        std::string_view line = Before(text, "\n");
        std::string_view content = Trim(line);
        if (content.empty() || content.starts_with("# ")) continue;
        try {
            // A line that fails is not kept, so after level 0 and a failed level 1 a line of level
            // 2 fails too.
            lines.push_back(ReadLine(line, number, lines.empty() ? -1 : lines.back().level));
        } catch (const std::exception& error) {
            ReportTemplateError(file, number, error.what());
        }
    }
    return lines;
}

std::string FillNumber(std::string text, const std::string& number) {
    if (number.empty()) return text;
    // Goes on behind the number just put in.
    for (std::size_t at = 0; (at = text.find("{}", at)) != text.npos; at += number.size())
        text.replace(at, 2, number);
    return text;
}

void ReportTemplateError(const std::string& file, int line, std::string_view error) {
    static auto& told = *new std::set<std::string>;
    const std::string mistake = Format("{0}:{1}: {2}", file, line, error);
    if (told.insert(mistake).second) Log::Mistake(mistake);
}

float ReadNumber(std::string_view text) {
    float number = 0;
    const char* end = text.data() + text.size();
    // An empty text is asked for first, since from_chars would stop at its end as if it had read
    // it whole. "1.5x" stops before the "x" and fails.
    if (text.empty() || std::from_chars(text.data(), end, number).ptr != end)
        Fail("\"{0}\" is no number", text);
    return number;
}

std::string LowerCase(std::string text) {
    for (char& c : text)
        if (c >= 'A' && c <= 'Z') c = char(c - 'A' + 'a');
    return text;
}
