#pragma once

#include "tables/config_table.h"

namespace Config {

// What the stages of a little zoo earn, by stage.
struct stagecoefficientCell {
    int coefficient;            // factor that the stage adds
    Amount coefficientproduct;  // factor of the coins with all stages so far
    FIELDS(coefficient, coefficientproduct)
};
CONFIG_TABLE(stagecoefficient, "zoo/stagecoefficient")

}
