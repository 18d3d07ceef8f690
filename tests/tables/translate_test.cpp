/*
 * Checks the text tables as data: rows are compared through their placeholders and through the
 * bytes that give Chinese away, and with other tables, such as the tasks whose texts must name
 * their target. The first test makes the placeholders of a row equal in its languages, which lets
 * the test of the callers' formats look at English alone. A change in a sheet can fail a test here
 * though no code has changed.
 */
#include "tables/common/translate.h"

#include "tables/bath/bath_task.h"
#include "tables/bath/bath_translate.h"
#include "tables/zoo/zoo_text.h"

#include <gtest/gtest.h>
#include <set>

using namespace Config;

namespace {

// "{0} of {1:N2}" gives {0} and {1:N2}.
std::multiset<std::string> Placeholders(const std::string& text) {
    // A multiset keeps repeats but not order: a translation may put {1} before {0}, but may not
    // drop one or name it twice.
    std::multiset<std::string> found;
    for (std::size_t open = text.find('{'); open != text.npos; open = text.find('{', open + 1))
        found.insert(text.substr(open, text.find('}', open) - open + 1));
    return found;
}

// In UTF-8 the first byte of a Chinese character lies between these, and so its colons, commas and
// full stops begin.
bool HasChinese(const std::string& text) {
    // The bytes must be unsigned, since a signed char would never reach 0xe4. The character 价,
    // U+4EF7, is e4 bb b7 and is found by its first byte.
    for (unsigned char c : text)
        if (c >= 0xe4 && c <= 0xe9) return true;
    return text.find("\xef\xbc") != text.npos || text.find("\xe3\x80") != text.npos;
}

TEST(Translate, EveryRowIsWholeInEveryLanguage) {
    for (const auto& [key, row] : translateConfig::getInstace().AllData) {
        SCOPED_TRACE(key);
        EXPECT_FALSE(row.value.empty());
        for (const std::string* text :
             {&row.zh_CN, &row.zh_TW, &row.en_US, &row.de_DE, &row.es_ES, &row.fr_FR, &row.it_IT,
              &row.pt_PT, &row.ru_RU, &row.th_TH, &row.tr_TR, &row.jpn_JPN, &row.kr_KR}) {
            EXPECT_FALSE(text->empty());
            EXPECT_EQ(text->find('\n'), text->npos);
            EXPECT_EQ(text->find("  "), text->npos);
            // The format after the colon counts too, so {0:N2} in one language and {0} in another
            // differ.
            EXPECT_EQ(Placeholders(*text), Placeholders(row.en_US));
        }
    }
}

// The cash-reward edition keeps Chinese texts in its English column.
TEST(Translate, EnglishIsChineseOnlyWhereItIsMeantToBe) {
    // These kx_ keys have real English. Whoever translates another must add its key here, or the
    // test fails.
    const std::set<std::string> translated = {"kx_bighongbao_tx", "kx_bighongbao_company",
                                              "kx_levelUp_info_1", "kx_levelUp_info_2",
                                              "kx_levelUp_title"};
    for (const auto& [key, row] : translateConfig::getInstace().AllData) {
        // Keys with kx_ must have Chinese unless they are listed above, other keys only if they
        // are one of these two. So kx_levelUp_title must be free of it, and Guide_Text_25 must
        // have it.
        bool chinese = key.starts_with("kx_") ? !translated.contains(key)
                                              : key == "time_tips" || key == "Guide_Text_25";
        EXPECT_EQ(HasChinese(row.en_US), chinese) << key;
        EXPECT_TRUE(HasChinese(row.zh_CN) || key == "efficiencynum") << key;
    }
}

// Only the English text is compared, since the first test holds the other languages to it. When a
// caller fills one more value, its entry here changes together with the texts.
TEST(Translate, FormatsTakeWhatTheirCallersFill) {
    struct {
        const char* key;
        std::multiset<std::string> placeholders;
    } cases[] = {
        {"Build_tips_1", {"{0}"}},
        {"efficiencynum", {"{0:N2}"}},
        {"upgrade_title", {"{0}"}},
        {"upgrade_tips", {"{0}"}},
        {"upgrade_next", {"{0}"}},
        {"efficiency_casher_total", {"{0:N2}"}},
        {"passengers_tips", {"{0}"}},
        {"speed_tips", {"{0}"}},
        {"offline_time", {"{0}", "{1}"}},
        {"offline_tips1", {"{0}"}},
        {"spin_cd", {"{0}"}},
        {"spin_times", {"{0}"}},
        {"chest_number", {"{0}"}},
        {"kx_levelUp_info_1", {"{0}"}},
        {"kx_levelUp_info_2", {"{0}"}},
        {"kx_levelUp_info_3", {"{0}"}},
        {"kx_cash_out_task_tips_4", {"{0}", "{1}"}},
        {"kx_cash_out_task_error_1", {"{0}", "{1}"}},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.key);
        const translateCell* row = translateConfig::getInstace().getCell(c.key);
        ASSERT_TRUE(row);
        EXPECT_EQ(Placeholders(row->en_US), c.placeholders);
    }
    for (int upgrade = 1; upgrade <= 30; ++upgrade) {
        std::string key = "upgradetips_" + std::to_string(upgrade);
        const translateCell* row = translateConfig::getInstace().getCell(key);
        ASSERT_TRUE(row);
        // Counts {0} alone: it must stand exactly once, while other placeholders are not looked
        // at.
        EXPECT_EQ(Placeholders(row->en_US).count("{0}"), 1u) << key;
    }
}

TEST(Translate, KeepsTheAgreedTexts) {
    struct {
        const char* key;
        const char* zh_CN;
        const char* zh_TW;
        const char* en_US;
    } cases[] = {
        {"Build_title", "修建", "修建", "Build"},
        {"overview_info1", "价值：", "價值：", "Value:"},
        {"efficiencynum", "{0:N2}/分", "{0:N2}/分", "{0:N2}/min"},
        {"diamond_title1", "恭喜获得今日的红包奖励：", "恭喜獲得今日的鑽石獎勵：",
         "Today's diamond rewards:"},
        {"decorate_upgrade", "升级", "陞級", "Upgrade"},
        {"chest_number", "今日还剩 <color=#f7db0e>{0}</color>个",
         "今日還剩 <color=#f7db0e>{0}</color>個", "{0} remaining today"},
        {"kx_bighongbao_company", "元", "圆", "yuan"},
        {"kx_cash_out_task_error_5",
         "<color=#f74f2b>{0}级</color>洗浴中心奖励还没有领取~请领取后再试~",
         "{0}级洗浴中心奖励还没有领取~请领取后再试~", "{0}级洗浴中心奖励还没有领取~请领取后再试~"},
        {"kx_login_err_vx_repeat_info", "当前账户在其设备上登录，请重新登录~",
         "当前账户在其设备上登录，请重新登录~", "当前账户在其设备上登录，请重新登录~"},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.key);
        const translateCell* row = translateConfig::getInstace().getCell(c.key);
        ASSERT_TRUE(row);
        EXPECT_EQ(row->zh_CN, c.zh_CN);
        EXPECT_EQ(row->zh_TW, c.zh_TW);
        EXPECT_EQ(row->en_US, c.en_US);
    }
    // Keys are matched exactly, by case and spaces, and the last two must not be in this table at
    // all.
    for (const char* none : {"build_title", " Build_title", "", "AD_Fail", "Guide_Text_1"})
        EXPECT_FALSE(translateConfig::getInstace().getCell(none)) << none;
}

// A designer who changes what a task asks for must change its texts too.
TEST(Translate, TasksNameTheirTarget) {
    for (const auto& [key, task] : bath_taskConfig::getInstace().AllData) {
        // Texts for a need of 1 are left out, so they need not contain the digit.
        if (task.need == 1) continue;
        for (const std::string& text : {task.title, task.tips}) {
            // The translate table is asked first and more_text only if the key is missing there. A
            // text in neither leaves the list empty, which ends the test.
            std::vector<std::string> lines;
            if (const auto* row = translateConfig::getInstace().getCell(text))
                lines = {row->zh_CN, row->zh_TW, row->en_US};
            else if (const auto* added = more_textConfig::getInstace().getCell(text))
                lines = {added->zh_CN, added->en_US};
            ASSERT_FALSE(lines.empty()) << text;
            // The digits must stand together: a need of 1000 is found in "1000" but not in
            // "1,000".
            for (const std::string& line : lines)
                EXPECT_NE(line.find(std::to_string(task.need)), line.npos) << text;
        }
    }
}

// The older text table repeats many keys; what both tables call the same is known.
TEST(Translate, SharesSixTextsWithTheOlderTable) {
    std::set<std::string> shared;
    for (const auto& [key, old] : bath_translateConfig::getInstace().AllData)
        if (const translateCell* row = translateConfig::getInstace().getCell(key))
            if (row->zh_CN == old.zh_CN) shared.insert(key);
    // The sets must be equal, so a key that newly agrees fails the test just as one that stops
    // agreeing does. Only the Chinese texts were compared.
    EXPECT_EQ(shared, (std::set<std::string>{"Build_1", "Build_3", "Build_4", "Build_7",
                                             "bathname_19", "chuobeiname_5"}));
}

// A text that the text table has in both languages would never be read from the sheet beside it.
TEST(MoreText, StandsInBothLanguagesAndOnlyHere) {
    auto expectWhole = [](const auto& table) {
        for (const auto& [key, row] : table.AllData) {
            EXPECT_FALSE(row.zh_CN.empty() || row.en_US.empty()) << key;
            EXPECT_FALSE(HasChinese(row.en_US)) << key;
            EXPECT_EQ(Placeholders(row.zh_CN), Placeholders(row.en_US)) << key;
        }
    };
    expectWhole(more_textConfig::getInstace());
    expectWhole(zoo_textConfig::getInstace());
    for (const auto& [key, row] : more_textConfig::getInstace().AllData)
        if (const auto* other = translateConfig::getInstace().getCell(key)) {
            // A key may stand in both tables only while the text table has Chinese in its English
            // column. The English added beside it must then take the same placeholders as the
            // Chinese text there.
            EXPECT_TRUE(HasChinese(other->en_US)) << key;
            EXPECT_EQ(Placeholders(row.en_US), Placeholders(other->zh_CN)) << key;
        }
}

}
