/*
 * Writes a message as one line of text: its bare type name, then name=value pairs.
 */
#include "game/core/game_message.h"

#include <cstdlib>
#include <cxxabi.h>

std::string Game::MessageCenter::DescribeMessage(const std::type_info& type, std::string_view names,
                                                 const std::vector<std::string>& values) {
    std::unique_ptr<char, decltype(&std::free)> name(
        abi::__cxa_demangle(type.name(), nullptr, nullptr, nullptr), &std::free);
    std::string text = name ? name.get() : type.name();
    // Without a colon rfind gives npos, and npos + 1 wraps to 0, so the name stays whole.
    text.erase(0, text.rfind(':') + 1);
    for (const std::string& value : values)
        text.append(" ").append(NextFieldName(names)).append("=").append(value);
    return text;
}
