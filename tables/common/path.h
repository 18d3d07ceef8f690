#pragma once

#include "tables/config_table.h"

namespace Config {

// Buildings of the first zoo scene; those of later scenes are mapped onto them.
enum class LittleZooIDTypeEnumConfig {
    Default = 1000,
    Build_1001 = 1001,
    Build_1002 = 1002,
    Build_1003 = 1003,
    Build_1004 = 1004,
    Build_1005 = 1005,
    Build_1011 = 1011,
    Build_1012 = 1012,
    Build_1013 = 1013,
    Build_1014 = 1014,
    Build_1015 = 1015,
    Build_1016 = 1016,
    Build_1017 = 1017,
    Build_1018 = 1018,
    Build_1019 = 1019,
    Build_1020 = 1020,
    Build_1007 = 1007,
    Build_1008 = 1008,
    Build_1009 = 1009,
};

// The names of the zoo's walking paths from one building to another. A path has one direction.
struct pathCell {
    int startid;
    int endid;
    std::string path;
    FIELDS(startid, endid, path)
};
CONFIG_TABLE(path, "common/path")

}
