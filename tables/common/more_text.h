#pragma once

#include "tables/config_table.h"

namespace Config {

// Texts that the text table lacks, and English for those that it has in Chinese only.
struct more_textCell {
    std::string zh_CN;
    std::string en_US;
    FIELDS(zh_CN, en_US)
};
CONFIG_TABLE(more_text, "common/more_text")

}
