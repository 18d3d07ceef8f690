#pragma once

#include "platform/vector.h"

#include <string_view>

// The colour that a text names: "#rrggbb" or "#rrggbbaa".
Color ColorOf(std::string_view text);
