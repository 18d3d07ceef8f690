#pragma once

#include "tables/config_table.h"

namespace Config {

// What the player can tap in a zoo scene: shop (0), gift boxes with coins (1) and hearts (2), the
// bubbles over reserve (3) and normal animals (4), little zoos (5).
struct BubbleCell {
    std::string Text;            // label for designers
    std::string ResPath;         // template; the next five name its parts
    std::string ClickPath;       // takes the tap
    std::string UiPath;          // shows after it
    std::string FlutterTxtPath;  // floating text with the income
    std::string FlutterEffPath;  // particles that go with it
    std::string HandPath;        // hint of the guide
    std::string RelationPath;    // scene object that it stands on; empty over an animal
    int StartGameShowTime;       // seconds until a gift box first shows
    int CdTime;                  // seconds until it shows again
    int LoveAutDraw;             // unused
    int ClickObjOffsetY;         // height above what it stands on
    int SliderOffsetY;           // height of the progress bar over a reserve animal
    FIELDS(Text, ResPath, ClickPath, UiPath, FlutterTxtPath, FlutterEffPath, HandPath, RelationPath,
           StartGameShowTime, CdTime, LoveAutDraw, ClickObjOffsetY, SliderOffsetY)
};
CONFIG_TABLE(Bubble, "zoo/Bubble")

}
