#pragma once

#include "tables/config_table.h"

namespace Config {

// The ship (0) and the train (1) that bring further visitors, which the zoo does not use.
struct sceneaddvisitorCell {
    std::string visitortype;  // label for designers
    std::string intopath;
    std::string outpath;  // driven backwards
    float movespeed;
    FIELDS(visitortype, intopath, outpath, movespeed)
};
CONFIG_TABLE(sceneaddvisitor, "zoo/sceneaddvisitor")

}
