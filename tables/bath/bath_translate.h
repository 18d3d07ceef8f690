#pragma once

#include "tables/config_table.h"

namespace Config {

// First drafts of the service texts, keyed by text key, which the game does not use: the player
// reads the table "translate".
struct bath_translateCell {
    std::string value;  // group of the text
    std::string zh_CN;
    std::string zh_TW;
    std::string en_US;
    std::string de_DE;
    std::string es_ES;
    std::string fr_FR;
    std::string it_IT;
    std::string pt_PT;
    std::string ru_RU;
    std::string th_TH;
    std::string tr_TR;
    std::string jpn_JPN;
    std::string kr_KR;
    FIELDS(value, zh_CN, zh_TW, en_US, de_DE, es_ES, fr_FR, it_IT, pt_PT, ru_RU, th_TH, tr_TR,
           jpn_JPN, kr_KR)
};
CONFIG_TABLE(bath_translate, "bath/bath_translate")

}
