/*
 * Cuts names one by one off the caller's list, without copying text.
 */
#include "platform/fields.h"

std::string_view NextFieldName(std::string_view& names) {
    std::size_t comma = names.find(',');
    std::string_view name = names.substr(0, comma);
    // The last name has no comma; taking it leaves the list empty.
    names.remove_prefix(comma == std::string_view::npos ? names.size() : comma + 1);
    while (!name.empty() && (name.front() == ' ' || name.front() == '\n')) name.remove_prefix(1);
    while (!name.empty() && (name.back() == ' ' || name.back() == '\n')) name.remove_suffix(1);
    return name;
}
