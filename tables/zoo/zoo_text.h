#pragma once

#include "tables/common/more_text.h"

namespace Config {

// What the zoo and the crossroad game say, also where the text table has another text for a key.
using zoo_textCell = more_textCell;
CONFIG_TABLE(zoo_text, "zoo/zoo_text")

}
