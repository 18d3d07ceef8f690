#pragma once

#include "tables/config_table.h"

namespace Config {

// The scenes of the zoo mode by scene ID: five families of five scenes, which open with the
// player's stars.
struct sceneCell {
    std::string scenename;           // text key of the family's name, whose "{0}" takes sceneorder
    std::string tascenename;         // unused
    std::string scenetips;           // text key of the tip on the world map
    std::vector<int> sceneanimal;    // unused
    int scenetype;                   // family, 1 to 5
    int sceneorder;                  // place in the family, 1 to 5
    int openstar;                    // stars that open the scene
    std::string icon;                // unused
    std::string resourceid;          // name of the scene
    int doublenum;                   // factor of the ticket prices
    int israwopen;                   // 0: the scene never opens
    int missionstart;                // first guide mission, 0 for none
    int scenelv;                     // unused
    int moneyid;                     // currency, and purse of the save
    std::vector<int> lvcoefficient;  // unused
    int visitorpath;                 // unused: ship or train, row of sceneaddvisitor
    int adcoefficient;               // unused
    Amount scenelnitialgoldnum;      // coins at the start
    Amount scenelnitiallovenum;      // hearts at the start
    int expefficient;                // unused: base of the animal bonus that prices reckon with
    FIELDS(scenename, tascenename, scenetips, sceneanimal, scenetype, sceneorder, openstar, icon,
           resourceid, doublenum, israwopen, missionstart, scenelv, moneyid, lvcoefficient,
           visitorpath, adcoefficient, scenelnitialgoldnum, scenelnitiallovenum, expefficient)
};
CONFIG_TABLE(scene, "zoo/scene")

}
