#pragma once

#include "platform/assets.h"

#include <string>
#include <unordered_map>

// The words that templates have from the start: places in space, looks and effects.
std::unordered_map<std::string, Templates::Word> WordsInSpace();
