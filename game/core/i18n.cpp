#include "game/core/i18n.h"

#include "game/core/loading_mgr.h"
#include "tables/common/more_text.h"
#include "tables/common/translate.h"
#include "tables/zoo/zoo_text.h"

#include <algorithm>

namespace Game::GlobalData {

namespace {

bool IsPlainChinese(SystemLanguage language) {
    return language == SystemLanguage::Chinese || language == SystemLanguage::ChineseSimplified;
}

bool IsChinese(SystemLanguage language) {
    return IsPlainChinese(language) || language == SystemLanguage::ChineseTraditional;
}

// In UTF-8 the first byte of a Chinese character lies between these.
bool HasChinese(const std::string& text) {
    return std::ranges::any_of(text, [](unsigned char c) { return c >= 0xe4 && c <= 0xe9; });
}

std::string Config::translateCell::*Column(SystemLanguage language) {
    using Cell = Config::translateCell;
    switch (language) {
        case SystemLanguage::French: return &Cell::fr_FR;
        case SystemLanguage::German: return &Cell::de_DE;
        case SystemLanguage::Japanese: return &Cell::jpn_JPN;
        case SystemLanguage::Korean: return &Cell::kr_KR;
        case SystemLanguage::Russian: return &Cell::ru_RU;
        case SystemLanguage::ChineseSimplified: return &Cell::zh_CN;
        case SystemLanguage::ChineseTraditional: return &Cell::zh_TW;
        default: return &Cell::en_US;
    }
}

}

// A system in another language than Chinese gets English; the rest is for those who ask for it.
void I18N::Init() {
    const LoadingMgr* settings = LoadingMgr::Inst();
    const bool isChosen = settings && settings->isUsedlanguage;
    currLanguage = isChosen ? settings->language : App::Language();
    if (IsPlainChinese(currLanguage))
        currLanguage = SystemLanguage::ChineseSimplified;
    else if (!isChosen)
        currLanguage = SystemLanguage::English;
}

const std::string& I18N::GetL10N(const std::string& key) const {
    using namespace Config;
    static const std::string none;
    auto more = [this](const more_textCell& row) -> const std::string& {
        return IsChinese(currLanguage) ? row.zh_CN : row.en_US;
    };
    if (isZooRunning)
        if (const auto* row = zoo_textConfig::getInstace().getCell(key)) return more(*row);
    const auto* row = translateConfig::getInstace().getCell(key);
    const bool isMissing = !row || (!IsChinese(currLanguage) && HasChinese(row->en_US));
    if (isMissing)
        if (const auto* found = more_textConfig::getInstace().getCell(key)) return more(*found);
    return row ? row->*Column(currLanguage) : none;
}

}
