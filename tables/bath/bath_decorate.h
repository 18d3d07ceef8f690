#pragma once

#include "tables/config_table.h"

namespace Config {

// The decorations of the services, four slots each, keyed by building ID * 100 + slot. They are
// put together from fragments and raise the income of their service.
struct bath_decorateCell {
    int BuildID;
    int ID;                    // slot, 0 to 3
    std::string decoratename;  // text keys
    std::string decorateinfo;
    int pricelvmax;  // highest level
    int dn;          // level L + 1 costs dn * (L + 1) fragments
    float dpb;       // at level L > 0 the income grows by the factor dpb * L + dpn
    int dpn;
    std::vector<int> levelrange;         // levels at which the look changes
    std::vector<std::string> icon;       // a look each: its picture
    std::vector<std::string> resources;  // and its template in the scene
    int chance;                          // weight in a chest
    FIELDS(BuildID, ID, decoratename, decorateinfo, pricelvmax, dn, dpb, dpn, levelrange, icon,
           resources, chance)
};
CONFIG_TABLE(bath_decorate, "bath/bath_decorate")

}
