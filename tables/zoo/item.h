#pragma once

#include "tables/config_table.h"

namespace Config {

// The rewards by item ID: currencies in various amounts, and buffs.
struct itemCell {
    int itemtype;               // 1 diamonds, 2 coins, 3 buff, 4 stars, 5 hearts, 6 study points
    std::string nametranslate;  // unused
    std::string nameremarks;    // label for designers
    std::string icon;           // unused
    std::string model;          // unused
    int quality;                // unused
    std::string desctranslate;  // unused
    Amount itemval;             // amount, or ID of the buff
    int use;                    // 1 at once, 2 kept until the player uses it
    FIELDS(itemtype, nametranslate, nameremarks, icon, model, quality, desctranslate, itemval, use)
};
CONFIG_TABLE(item, "zoo/item")

}
