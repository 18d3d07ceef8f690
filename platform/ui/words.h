#pragma once

#include "platform/assets.h"

#include <string>
#include <unordered_map>

// The words that templates have for the user interface.
std::unordered_map<std::string, Templates::Word> WordsOfInterface();

// The words of assets/style.txt: each stands for several others.
std::unordered_map<std::string, Templates::Word> WordsOfStyle();

struct Look;

// The panel that a word of assets/style.txt stands for, or none.
const Look* LookOfWord(const std::string& word);

// Whether a word is a size: "400x20", or "400x" and "x20" when the other side is free.
bool IsSize(const std::string& word);
