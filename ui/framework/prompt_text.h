#pragma once

#include <string>

// Short-lived notes to the player, above all pages. Each rises, waits, rises on and is gone after
// 2.7 seconds.
class PromptText {
public:
    // Shows the text of a key, or the key itself when it has none.
    static void CreatePromptText(const std::string& langeKey);
    static void CreatePromptTextPure(const std::string& str);
    static void CreatePromptText_TestUI(const std::string& str) { CreatePromptTextPure(str); }
};
