#pragma once

#include <string>

// Short-lived notes to the player, above all pages. Each rises, waits, rises on and is gone after
// 2.7 seconds; those before it make room.
class PromptText {
public:
    // Shows the text of a key, or the key itself when it has none.
    static void CreatePromptText(const std::string& langeKey);
    static void CreatePromptTextPure(const std::string& str);
    // Says why progress is not being saved, at most once a minute. Whoever fails to save calls it
    // each time.
    static void TellNotSaved(const std::string& reasonKey);
    static void CreatePromptText_TestUI(const std::string& str) { CreatePromptTextPure(str); }
};
