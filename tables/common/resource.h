#pragma once

#include "tables/config_table.h"

namespace Config {

// Templates of everything that is spawned by number, keyed by that number. Lists of a type keep the
// order of the sheet, which is not always that of the keys.
struct resourceCell {
    std::string remarks;  // label for designers
    int restype;          // a kind (Game::ResType), from which a random row can be drawn
    int loadtype;         // 1: the template alone, 2: with the texture
    std::string prefabpath;
    std::string texturepath;
    float zoomratio;  // size and place of an animal that a page shows
    float Xoffset;
    float Yoffset;
    float Zoffset;
    FIELDS(remarks, restype, loadtype, prefabpath, texturepath, zoomratio, Xoffset, Yoffset,
           Zoffset)
};
CONFIG_TABLE(resource, "common/resource")

}
