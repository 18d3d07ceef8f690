#pragma once

#include "tables/config_table.h"

namespace Config {

// What the app is published with: services that are part of it (1) or not (0). The game refuses to
// start with a set that does not go together.
struct bath_publish_globalConfig {
    int REYUN_ON;        // attribution by 热云
    int AD_CSC_ON;       // adverts by 穿山甲
    int AD_TDUNION_ON;   // adverts by 优量汇
    int TestModel;       // unused
    int PublishChannel;  // unused

    static const bath_publish_globalConfig& getInstace();
    FIELDS(REYUN_ON, AD_CSC_ON, AD_TDUNION_ON, TestModel, PublishChannel)
};
CONFIG_CONSTANTS(bath_publish_global, "bath/bath_publish_global")

}
