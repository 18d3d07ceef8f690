/*
 * Checks two string helpers: Split, where n separators always give n + 1 parts, and Format, which
 * fills numbered placeholders.
 */
#include "platform/text.h"

#include <gtest/gtest.h>

namespace {

TEST(Split, KeepsEmptyParts) {
    using Parts = std::vector<std::string_view>;
    EXPECT_EQ(Split("", '|'), Parts{""});
    EXPECT_EQ(Split("a||b|", '|'), (Parts{"a", "", "b", ""}));
}

TEST(Format, FillsPlaceholders) {
    // A placeholder without an argument stays as it is, number formats leave strings alone, and a
    // half rounds up: 2.25 becomes 2.3.
    struct {
        std::string text;
        std::string expected;
    } cases[] = {
        {Format("{0}, {1}", 1003, "浴池"), "1003, 浴池"},
        {Format("{1} of {0}", 2), "{1} of 2"},
        {Format("{0}", 0.1f), "0.1"},
        {Format("{0}", 1234567.9f), "1234568"},
        {Format("{0}", 0.1), "0.1"},
        {Format("{0:N2}", 1234.5f), "1,234.50"},
        {Format("{0:N2}", "1234.5"), "1234.5"},
        {Format("{0:N0}", 1234567), "1,234,567"},
        {Format("{0:00}:{1:00}", 5, 12), "05:12"},
        {Format("{0:0.0}", 2.25), "2.3"},
        {Format("no {end", 1), "no {end"},
    };
    for (const auto& c : cases) EXPECT_EQ(c.text, c.expected);
}

}
