#pragma once

#include <functional>
#include <string>

enum class SystemLanguage {
    Unknown,
    Chinese,
    ChineseSimplified,
    ChineseTraditional,
    English,
    French,
    German,
    Japanese,
    Korean,
    Russian
};

// The program as the system sees it.
class App {
public:
    static inline std::string version = "1.0.0";
    static inline bool isEditor = false;  // run by a developer: offers test accounts

    static SystemLanguage Language();  // of the player's system

    // Opens a page of the web; other links are refused.
    static void OpenURL(const std::string& url);
    static std::function<void(const std::string& url)> browser;

    // Things move fast: also who touches nothing sees every frame.
    static inline bool isFast = false;

    static void Quit() { isQuitting = true; }  // after this frame
    static bool IsQuitting() { return isQuitting; }

private:
    static inline bool isQuitting = false;
};
