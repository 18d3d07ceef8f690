#pragma once

#include "tables/config_table.h"

namespace Config {

// The animals by animal ID: 19 species of five variants. A species is known by its bigtype, a
// variant within it by its smalltype.
struct animalupCell {
    std::string nametranslate;  // text key
    std::string nameremarks;    // name for designers
    int bigtype;
    int smalltype;                        // 0 to 4
    std::string desctranslate;            // text key
    int lvmax;                            // unused
    std::string open;                     // unused
    int number;                           // unused
    int sikllid;                          // unused
    std::vector<std::string> outputbase;  // unused
    std::vector<int> upformula;           // unused
    float movespeed;                      // unused
    float moveradius;                     // unused
    std::string icon;
    int resourceload;  // resource of the model
    float animalwanderspeed;
    int carrybuff;             // unused
    int levelupeffect;         // resource of the effect of a new level
    std::string walkingpath;   // unused
    int animallvbase;          // unused: expected level, with 9 * Dvalue
    float Dvalue;              // unused
    int scene;                 // unused
    int openscene;             // unused
    float animalbubblezoom;    // unused
    float animalprogresszoom;  // unused
    float animaluiy;           // unused
    FIELDS(nametranslate, nameremarks, bigtype, smalltype, desctranslate, lvmax, open, number,
           sikllid, outputbase, upformula, movespeed, moveradius, icon, resourceload,
           animalwanderspeed, carrybuff, levelupeffect, walkingpath, animallvbase, Dvalue, scene,
           openscene, animalbubblezoom, animalprogresszoom, animaluiy)
};
CONFIG_TABLE(animalup, "zoo/animalup")

}
