/*
 * Turns values into text and puts them into formats. A FormatValue carries its finished text and,
 * for numbers, the number itself: Show takes the text when no form is given and otherwise rounds
 * the number anew. FormatText goes through the format once from left to right, so braces inside a
 * value that was filled in are not taken for placeholders.
 */
#include "platform/text.h"

#include <cmath>
#include <cstdio>

namespace {

template <class T>
FormatValue Fraction(T value, int digits) {
    char text[64];
    // The "g" drops trailing zeros, and the few digits hide what the binary form adds: 0.1f shows
    // as "0.1". Large numbers get an exponent, as 12345678 with 7 digits becomes "1.234568e+07".
    std::snprintf(text, sizeof text, "%.*g", digits, double(value));
    return FormatValue(text);
}

// The digits of a number with so many decimals, halves rounded away from zero.
std::string Decimals(double number, int decimals) {
    double power = std::pow(10.0, decimals);
    // 0.125 with two decimals goes over 12.5 and 13 to 0.13, so printf has no half left to decide
    // on.
    double rounded = std::round(number * power) / power;
    // The largest double has 309 digits before its point.
    char text[400];
    std::snprintf(text, sizeof text, "%.*f", decimals, rounded);
    return text;
}

std::string PartThousands(std::string digits) {
    std::size_t end = std::min(digits.find('.'), digits.size());
    std::size_t start = digits[0] == '-' ? 1 : 0;
    // Goes leftwards from the point, so an insertion does not move the places still to come:
    // "1234567.00" becomes "1234,567.00", then "1,234,567.00". The start behind a minus keeps
    // "-123" from getting a comma.
    for (std::size_t place = end; place > start + 3; place -= 3) digits.insert(place - 3, ",");
    return digits;
}

std::string Show(const FormatValue& value, std::string_view form) {
    if (form.empty() || !value.isNumber) return value.text;
    int decimals = 0;
    if (form[0] == 'N' || form[0] == 'F') {
        // One digit is read; "N" or "F" alone means two decimals.
        decimals = form.size() > 1 ? form[1] - '0' : 2;
        std::string digits = Decimals(value.number, decimals);
        return form[0] == 'N' ? PartThousands(digits) : digits;
    }
    // Any other form is only measured, before and after its point: "00.0" asks for two places and
    // one decimal, so 5.25 becomes "5.3" and then "05.3". The sign is put on last, in front of the
    // zeros.
    std::size_t point = form.find('.');
    std::size_t whole = std::min(point, form.size());
    if (point != std::string_view::npos) decimals = int(form.size() - point - 1);
    std::string digits = Decimals(std::fabs(value.number), decimals);
    std::size_t length = std::min(digits.find('.'), digits.size());
    if (length < whole) digits.insert(0, whole - length, '0');
    return value.number < 0 ? "-" + digits : digits;
}

}

FormatValue::FormatValue(std::int64_t value)
    : text(std::to_string(value)), number(double(value)), isNumber(true) {}

FormatValue::FormatValue(std::uint64_t value)
    : text(std::to_string(value)), number(double(value)), isNumber(true) {}

// Fraction gives a text value, so the number has to be set afterwards.
FormatValue::FormatValue(float value) : FormatValue(Fraction(value, 7)) {
    number = double(value);
    isNumber = true;
}

FormatValue::FormatValue(double value) : FormatValue(Fraction(value, 15)) {
    number = value;
    isNumber = true;
}

std::string FormatText(std::string_view format, const std::vector<FormatValue>& values) {
    std::string text;
    while (!format.empty()) {
        std::size_t open = format.find('{');
        std::size_t close = format.find('}', open);
        if (close == std::string_view::npos) break;
        std::string_view inside = format.substr(open + 1, close - open - 1);
        std::size_t colon = inside.find(':');
        std::string_view place = inside.substr(0, colon);
        std::string_view form = colon == std::string_view::npos ? "" : inside.substr(colon + 1);
        // A place is a single digit, which allows ten values. "{}" gets an index past the end and
        // stays in the text.
        std::size_t index = place.size() == 1 ? std::size_t(place[0] - '0') : values.size();
        if (index < values.size()) {
            text += format.substr(0, open);
            text += Show(values[index], form);
        } else {
            text += format.substr(0, close + 1);
        }
        format.remove_prefix(close + 1);
    }
    return text.append(format);
}

std::vector<std::string_view> Split(std::string_view text, char separator) {
    std::vector<std::string_view> parts;
    while (true) {
        std::size_t end = text.find(separator);
        // An empty text gives one empty part, and "a,,b" gives three, the middle one empty.
        parts.push_back(text.substr(0, end));
        if (end == std::string_view::npos) return parts;
        text.remove_prefix(end + 1);
    }
}
