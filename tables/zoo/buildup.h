#pragma once

#include "tables/config_table.h"

namespace Config {

// The buildings of a zoo scene by building ID: parking (999), entry gate (1000), the little zoos
// and the exit gate (1050). Pages list the little zoos as they stand here.
struct buildupCell {
    std::string buildname;  // text key
    int buildtype;          // 1 parking, 2 entry gate, 3 little zoo, 4 exit gate
    int scene;
    int ReserveAnimal;     // the one animal that comes with the little zoo and carries the coins
    int NormalAnimal;      // the kind that the player buys and that carries hearts
    int defaultnum;        // normal animals at the start
    Amount pricebase;      // coins of one period at level 1
    std::string lovebase;  // hearts of one period
    Amount castbase;       // coins from level 1 to 2
    int lvmax;
    Amount stagecastbase;  // hearts from stage 1 to 2
    int stagelvmax;
    int goldgettime;  // seconds of a coin period
    int lovegettime;  // seconds of a heart period
    std::string icon;
    int open;                               // unused
    Amount number;                          // coins to open the little zoo
    std::vector<int> animalid;              // the five animals
    int lowresource;                        // resource of the closed little zoo
    std::vector<int> lvmodel;               // last stage of each model
    std::vector<int> loadresource;          // resources of the models
    float animalwanderradius;               // unused
    std::vector<float> animalwanderoffset;  // x, y, z
    std::string outpath;                    // path by which visitors leave
    int pathtype;                           // exit path that they join: 0 positive, else negative
    int maxanimal;                          // most normal animals
    int affirmopen;                         // 0: no flag when the player can afford it
    std::vector<int> lvshagecoefficient;    // price factor of each range of lvshage
    float lvcoefficient1;           // unused: slope of the expected level of the ticket cost
    std::vector<int> lvanimal;      // unused
    std::vector<int> lvshage;       // ticket levels that raise the price and bring a reward
    std::vector<int> lvrewardtype;  // unused: 1 item, 2 animal
    std::vector<int> lvreward;      // unused: ID of the item or the animal
    int lvcoefficient;              // unused: that level at ticket level 0
    std::vector<int> star;          // unused
    int priceformula;               // unused
    float basenumber;               // unused: growth a level of the ticket and seat costs
    int castformula;                // unused
    int watchbase;                  // unused: seats at seat level 1
    int watchformula;               // unused
    int watchmaxlv;                 // unused: highest seat level
    std::string watchupbase;        // unused: coins for a further seat
    int watchlvbase;                // unused: expected level of that cost at seat level 1
    int watchlvcoefficient;         // unused: its growth a seat level
    int watchupformula;             // unused
    float timebase;                 // unused: length of a visit at duration level 1
    int timeformula;                // unused
    int itemmaxlv;                  // unused: highest duration level
    Amount timeupbase;              // unused: coins for a longer visit
    float basenumber1;              // unused: growth a level of that cost
    int timelvbase;                 // unused: expected level of that cost at duration level 1
    int timelvcoefficient;          // unused: its growth a duration level
    int timeupformula;              // unused
    int starsum;                    // unused
    int needstar;                   // unused
    std::vector<std::string> path;  // where the animals walk; the first belongs to ReserveAnimal
    FIELDS(buildname, buildtype, scene, ReserveAnimal, NormalAnimal, defaultnum, pricebase,
           lovebase, castbase, lvmax, stagecastbase, stagelvmax, goldgettime, lovegettime, icon,
           open, number, animalid, lowresource, lvmodel, loadresource, animalwanderradius,
           animalwanderoffset, outpath, pathtype, maxanimal, affirmopen, lvshagecoefficient,
           lvcoefficient1, lvanimal, lvshage, lvrewardtype, lvreward, lvcoefficient, star,
           priceformula, basenumber, castformula, watchbase, watchformula, watchmaxlv, watchupbase,
           watchlvbase, watchlvcoefficient, watchupformula, timebase, timeformula, itemmaxlv,
           timeupbase, basenumber1, timelvbase, timelvcoefficient, timeupformula, starsum, needstar,
           path)
};
CONFIG_TABLE(buildup, "zoo/buildup")

}

inline const Config::buildupCell& LittleZooRow(int littleZooID) {
    return Config::buildupConfig::getInstace().Row(littleZooID);
}
