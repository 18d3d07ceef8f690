/*
 * Finds the player's language from the locale variables of the environment and hands web links to
 * a replaceable browser function.
 */
#include "platform/app.h"

#include <SDL_misc.h>
#include <cstdlib>
#include <string_view>

SystemLanguage App::Language() {
    // The first matching beginning wins, so the longer Chinese entries must stay above "zh":
    // "zh_TW.UTF-8" is traditional, while "zh_CN.UTF-8" falls through to simplified.
    static constexpr std::pair<std::string_view, SystemLanguage> languages[] = {
        {"zh_TW", SystemLanguage::ChineseTraditional},
        {"zh_HK", SystemLanguage::ChineseTraditional},
        {"zh", SystemLanguage::ChineseSimplified},
        {"en", SystemLanguage::English},
        {"fr", SystemLanguage::French},
        {"de", SystemLanguage::German},
        {"ja", SystemLanguage::Japanese},
        {"ko", SystemLanguage::Korean},
        {"ru", SystemLanguage::Russian},
    };
    for (const char* variable : {"LC_ALL", "LC_MESSAGES", "LANG"}) {
        const char* locale = std::getenv(variable);
        // The first variable that is not empty decides alone; if its language is not listed, the
        // later ones are not asked.
        if (!locale || !*locale) continue;
        for (const auto& [beginning, language] : languages)
            if (std::string_view(locale).starts_with(beginning)) return language;
        return SystemLanguage::Unknown;
    }
    return SystemLanguage::Unknown;
}

std::function<void(const std::string& url)> App::browser = [](const std::string& url) {
    SDL_OpenURL(url.c_str());
};

void App::OpenURL(const std::string& url) {
    if (url.starts_with("https://") || url.starts_with("http://")) browser(url);
}
