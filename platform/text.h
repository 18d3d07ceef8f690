#pragma once

#include <cstdint>
#include <stdexcept>
#include <string>
#include <string_view>
#include <vector>

// A value for a placeholder. Numbers show without trailing zeros, a float with at most 7
// significant digits, a double with 15.
class FormatValue {
public:
    FormatValue(const char* text) : text(text) {}
    FormatValue(std::string text) : text(std::move(text)) {}
    FormatValue(std::string_view text) : text(text) {}
    FormatValue(bool value) : text(value ? "True" : "False") {}
    FormatValue(int value) : FormatValue(std::int64_t(value)) {}
    FormatValue(std::int64_t value);
    FormatValue(std::uint64_t value);
    FormatValue(float value);
    FormatValue(double value);

    std::string text;
    double number = 0;  // for formats that ask for digits
    bool isNumber = false;
};

// Fills the placeholders of a text: "{0}" as it is; "{0:N2}" with thousands parted and two
// decimals; "{0:00}" with at least two digits; "{0:0.0}" and "{0:F1}" with one decimal. A text
// value ignores the format; a placeholder without a value stays.
std::string FormatText(std::string_view format, const std::vector<FormatValue>& values);

template <class... T>
std::string Format(std::string_view format, const T&... values) {
    return FormatText(format, {FormatValue(values)...});
}

// The parts of a text between its separators; they live as long as the text.
std::vector<std::string_view> Split(std::string_view text, char separator);

// Raises an error with a formatted text.
template <class... T>
[[noreturn]] void Fail(std::string_view format, const T&... values) {
    throw std::runtime_error(Format(format, values...));
}
