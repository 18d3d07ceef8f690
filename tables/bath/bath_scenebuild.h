#pragma once

#include "tables/config_table.h"

namespace Config {

// What a scene shows once a service is built, one row a scene and service. Objects are given by
// name or path; the single entry "NULL" stands for none. Rows count in the order in which the
// services were built, so that a later one can show again what an earlier one hid.
//
// The room of the next service always stands there as a walled-off shell with an unlock marker,
// and later ones are hidden. From scene 2 on the names follow one rule: "s03_fj05" is the room of
// the fifth service in the third scene, its child "wall01" closes it until it is built, "s03_dt03"
// is the floor under rooms 5 and 6, and "effect/fx_unlock4" marks the fifth service as the next.
struct bath_scenebuildCell {
    int scene;
    int build;
    std::vector<std::string> show;
    std::vector<std::string> hide;
    float camExX;  // added to the largest x of the camera's range
    float camExZ;  // added to the smallest z
    FIELDS(scene, build, show, hide, camExX, camExZ)
};
CONFIG_TABLE(bath_scenebuild, "bath/bath_scenebuild")

}
