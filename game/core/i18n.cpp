#include "game/core/i18n.h"

#include "game/core/loading_mgr.h"
#include "platform/log.h"
#include "platform/text.h"
#include "tables/common/more_text.h"
#include "tables/common/translate.h"
#include "tables/zoo/zoo_text.h"

#include <algorithm>
#include <unordered_set>

namespace Game::GlobalData {

namespace {

bool IsChinese(SystemLanguage language) {
    return language == SystemLanguage::ChineseSimplified ||
           language == SystemLanguage::ChineseTraditional;
}

// Some texts are Chinese in the English column, too, and in those that repeat it. What differs from
// it was translated: Japanese shares its characters with Chinese.
bool IsStillChinese(const std::string& text, const Config::translateCell& row) {
    // In UTF-8 the first byte of a Chinese character lies between these.
    auto isChinese = [](unsigned char c) { return c >= 0xe4 && c <= 0xe9; };
    return text == row.en_US && std::ranges::any_of(text, isChinese);
}

// Where the texts of a language stand: in the text table, and in the sheets that add to it.
struct Speech {
    SystemLanguage language;
    std::string Config::translateCell::*text;
    std::string Config::more_textCell::*more;
    bool isSpoken = false;  // players get it when it is their system's
};

using Text = Config::translateCell;
using More = Config::more_textCell;
constexpr Speech english = {SystemLanguage::English, &Text::en_US, &More::en_US, true};
constexpr Speech speeches[] = {
    english,
    {SystemLanguage::ChineseSimplified, &Text::zh_CN, &More::zh_CN, true},
    {SystemLanguage::ChineseTraditional, &Text::zh_TW, &More::zh_CN},
    // These repeat the English so far.
    {SystemLanguage::French, &Text::fr_FR, &More::en_US},
    {SystemLanguage::German, &Text::de_DE, &More::en_US},
    {SystemLanguage::Japanese, &Text::jpn_JPN, &More::en_US},
    {SystemLanguage::Korean, &Text::kr_KR, &More::en_US},
    {SystemLanguage::Russian, &Text::ru_RU, &More::en_US},
};

const Speech& SpeechOf(SystemLanguage language) {
    const auto* found = std::ranges::find(speeches, language, &Speech::language);
    return found == std::end(speeches) ? english : *found;
}

}

// A system in a language that is not spoken gets English; the rest is for those who ask for it.
void I18N::Init() {
    const LoadingMgr* settings = LoadingMgr::Inst();
    const bool isChosen = settings && settings->isUsedlanguage;
    currLanguage = isChosen ? settings->language : App::Language();
    if (currLanguage == SystemLanguage::Chinese) currLanguage = SystemLanguage::ChineseSimplified;
    if (!isChosen && !SpeechOf(currLanguage).isSpoken) currLanguage = SystemLanguage::English;
}

// The game goes on without a text that is missing; the log tells once which it was.
static void Miss(const char* sheets, const std::string& key) {
    static auto& told = *new std::unordered_set<std::string>;
    if (told.insert(key).second) Log::Mistake(Format("There is no row {0} in {1}", key, sheets));
}

const std::string& I18N::GetL10N(const std::string& key) const {
    using namespace Config;
    static const std::string none;
    const Speech& speech = SpeechOf(currLanguage);
    if (isZooRunning)
        if (const auto* row = zoo_textConfig::getInstace().getCell(key)) return row->*speech.more;
    const auto* row = translateConfig::getInstace().getCell(key);
    if (row && (IsChinese(currLanguage) || !IsStillChinese(row->*speech.text, *row)))
        return row->*speech.text;
    if (const auto* found = more_textConfig::getInstace().getCell(key)) return found->*speech.more;
    Miss(row            ? "tables/common/more_text.csv"
         : isZooRunning ? "tables/common/translate.csv, more_text.csv or zoo/zoo_text.csv"
                        : "tables/common/translate.csv or more_text.csv",
         key);
    return row ? row->*speech.text : none;
}

}
