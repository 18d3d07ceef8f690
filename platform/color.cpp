/*
 * Reads a colour from hexadecimal text into parts from 0 to 1.
 */
#include "platform/color.h"

#include "platform/text.h"

#include <charconv>

Color ColorOf(std::string_view text) {
    std::uint32_t parts = 0;
    const char* end = text.data() + text.size();
    bool isHex = text.starts_with('#') && (text.size() == 7 || text.size() == 9) &&
                 std::from_chars(text.data() + 1, end, parts, 16).ptr == end;
    if (!isHex) Fail("\"{0}\" is no colour", text);
    // Without an alpha the colour is opaque: "#ff8000" becomes 0xff8000ff, which gives 1, about
    // 0.5, 0 and 1.
    if (text.size() == 7) parts = parts << 8 | 0xff;
    auto part = [parts](int shift) { return float(parts >> shift & 0xff) / 255; };
    return {part(24), part(16), part(8), part(0)};
}
