#pragma once

#include <string>

// Short-lived notes to the player, above all pages.
class PromptText {
public:
    // Shows the text of a key, or the key itself when it has none.
    static void CreatePromptText(const std::string& key);
};
