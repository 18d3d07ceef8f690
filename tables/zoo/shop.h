#pragma once

#include "tables/config_table.h"

namespace Config {

// Goods for a shop of the zoo mode, which the game does not have.
struct shopCell {
    std::string name;
    std::string desc;
    int type;
    std::string typeName;
    int showtype;
    int moneytype;
    int moneynum;
    int number;
    int goodsid;
    std::string uptime;
    std::string lowtime;
    float movespeed;
    float moveradius;
    std::string icon;
    FIELDS(name, desc, type, typeName, showtype, moneytype, moneynum, number, goodsid, uptime,
           lowtime, movespeed, moveradius, icon)
};
CONFIG_TABLE(shop, "zoo/shop")

}
