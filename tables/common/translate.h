#pragma once

#include "tables/config_table.h"

namespace Config {

// What the player reads, by text key and language. Callers fill {0} and {1}; colour tags pass
// through. Only Chinese and English have texts of their own: the other languages repeat en_US.
struct translateCell {
    std::string value;  // category, for translators
    std::string zh_CN;
    std::string zh_TW;
    std::string en_US;
    std::string de_DE;
    std::string es_ES;  // unused
    std::string fr_FR;
    std::string it_IT;  // unused
    std::string pt_PT;  // unused
    std::string ru_RU;
    std::string th_TH;  // unused
    std::string tr_TR;  // unused
    std::string jpn_JPN;
    std::string kr_KR;
    FIELDS(value, zh_CN, zh_TW, en_US, de_DE, es_ES, fr_FR, it_IT, pt_PT, ru_RU, th_TH, tr_TR,
           jpn_JPN, kr_KR)
};
CONFIG_TABLE(translate, "common/translate")

}
