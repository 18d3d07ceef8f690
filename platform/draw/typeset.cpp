#include "platform/draw/typeset.h"

#include "platform/color.h"
#include "platform/draw/font.h"

#include <algorithm>
#include <unordered_map>

namespace {

constexpr int MeasuredPixels = 256;  // each letter counts in whole ones
constexpr float SignWidth = 1.2f;
constexpr float Slack = 0.01f;  // a text fits where it was measured

struct Character {
    std::string_view bytes;
    char32_t code = 0;
};

// Takes the first character off a text; broken bytes count one by one.
Character TakeCharacter(std::string_view& text) {
    unsigned char first = static_cast<unsigned char>(text[0]);
    std::size_t length = first < 0xc0 ? 1 : first < 0xe0 ? 2 : first < 0xf0 ? 3 : 4;
    length = std::min(length, text.size());
    char32_t code = length == 1 ? first : first & (0x7fu >> length);
    for (std::size_t i = 1; i < length; ++i)
        code = code << 6 | (static_cast<unsigned char>(text[i]) & 0x3f);
    Character taken{text.substr(0, length), code};
    text.remove_prefix(length);
    return taken;
}

char32_t NextCode(std::string_view text) { return text.empty() ? 0 : TakeCharacter(text).code; }

constexpr char32_t Joiner = 0x200d;
constexpr char32_t ColoredForm = 0xfe0f;
constexpr char32_t Keycap = 0x20e3;

bool IsSkin(char32_t code) { return code >= 0x1f3fb && code <= 0x1f3ff; }

// Whether a character is a coloured sign; what follows it may say so.
bool IsSign(char32_t code, char32_t next) {
    if (code >= 0x1f000 || next == ColoredForm) return true;
    return code >= 0x2300 && code < 0x2c00 &&
           !TTF_GlyphIsProvided32(Fonts::Text(MeasuredPixels), code);
}

// Takes the rest of a sign: its form, its skin, and what is joined to it.
std::string_view TakeSign(std::string_view& text, std::string_view first) {
    std::size_t length = first.size();
    while (char32_t next = NextCode(text)) {
        if (next != ColoredForm && next != Keycap && next != Joiner && !IsSkin(next)) break;
        length += TakeCharacter(text).bytes.size();
        if (next == Joiner && !text.empty()) length += TakeCharacter(text).bytes.size();
    }
    return {first.data(), length};
}

float WidthOfCharacter(char32_t code) {
    if (code >= 0x2e80) return 1;  // Chinese characters and their punctuation are square
    static auto& widths = *new std::unordered_map<char32_t, float>;
    auto [known, isNew] = widths.try_emplace(code, 0.0f);
    if (isNew) {
        int advance = 0;
        TTF_GlyphMetrics32(Fonts::Text(MeasuredPixels), code, nullptr, nullptr, nullptr, nullptr,
                           &advance);
        known->second = float(advance) / MeasuredPixels;
    }
    return known->second;
}

// Sets one character after the other and breaks lines that grow too long.
class Setter {
public:
    explicit Setter(float maxWidth) : maxWidth(maxWidth) { lines.emplace_back(); }

    void Add(std::string_view text, char32_t code, bool isSign) {
        float width = isSign ? SignWidth : WidthOfCharacter(code);
        if (maxWidth > 0 && Line().width + width > maxWidth + Slack && !IsBound(code)) Break();
        bool mayBreak = code == ' ' || isSign || code >= 0x2e80;
        AddToRun(text, isSign, width);
        if (mayBreak) breakAt = {Line().runs.size(), Line().runs.back().text.size()};
    }

    void EndLine() {
        lines.emplace_back();
        breakAt = {};
    }

    std::optional<Color> color;
    std::vector<TextLine> lines;

private:
    struct Place {
        std::size_t run = 0;  // counted from 1; 0: nowhere
        std::size_t byte = 0;
    };

    TextLine& Line() { return lines.back(); }

    // Blanks and closing signs stay with what is before them.
    static bool IsBound(char32_t code) {
        static constexpr std::u32string_view bound = U" ，。！？、；：）》”’,.!?;:)%";
        return bound.find(code) != bound.npos;
    }

    void AddToRun(std::string_view text, bool isSign, float width) {
        std::vector<TextRun>& runs = Line().runs;
        if (runs.empty() || isSign || runs.back().isSign || runs.back().color != color)
            runs.push_back({"", isSign, color, Line().width, 0});
        runs.back().text += text;
        runs.back().width += width;
        Line().width += width;
    }

    // Moves what stands behind the last place where the line may break to a new line.
    void Break() {
        if (Line().runs.empty()) return;
        Place at =
            breakAt.run ? breakAt : Place{Line().runs.size(), Line().runs.back().text.size()};
        std::vector<TextRun> moved(Line().runs.begin() + std::ptrdiff_t(at.run - 1),
                                   Line().runs.end());
        Line().runs.resize(at.run);
        TextRun& last = Line().runs.back();
        moved.front().text.erase(0, at.byte);
        last.text.resize(at.byte);
        Remeasure(last);
        Line().width = last.x + last.width;
        EndLine();
        for (TextRun& run : moved) {
            if (run.text.empty()) continue;
            Remeasure(run);
            run.x = Line().width;
            Line().width += run.width;
            Line().runs.push_back(run);
        }
    }

    static void Remeasure(TextRun& run) {
        if (run.isSign) return;
        run.width = 0;
        for (std::string_view rest = run.text; !rest.empty();)
            run.width += WidthOfCharacter(TakeCharacter(rest).code);
    }

    float maxWidth;
    Place breakAt;
};

// Takes a colour tag off the text, if one stands there.
bool TakeTag(std::string_view& text, std::optional<Color>& color) {
    constexpr std::string_view Open = "<color=", Close = "</color>";
    if (text.starts_with(Close)) {
        color.reset();
        text.remove_prefix(Close.size());
        return true;
    }
    std::size_t end = text.find('>');
    if (!text.starts_with(Open) || end == text.npos) return false;
    try {
        color = ColorOf(text.substr(Open.size(), end - Open.size()));
    } catch (const std::exception&) {
        return false;  // then it is text like any other
    }
    text.remove_prefix(end + 1);
    return true;
}

}

std::vector<TextLine> Typeset(std::string_view text, float maxWidth) {
    Setter setter(maxWidth);
    while (!text.empty()) {
        if (text[0] == '<' && TakeTag(text, setter.color)) continue;
        Character character = TakeCharacter(text);
        if (character.code == '\n') {
            setter.EndLine();
            continue;
        }
        bool isSign = IsSign(character.code, NextCode(text));
        std::string_view bytes = isSign ? TakeSign(text, character.bytes) : character.bytes;
        setter.Add(bytes, character.code, isSign);
    }
    return std::move(setter.lines);
}

float WidthOf(std::string_view text) {
    float width = 0;
    for (const TextLine& line : Typeset(text)) width = std::max(width, line.width);
    return width;
}
