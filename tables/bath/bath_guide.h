#pragma once

#include "tables/config_table.h"

namespace Config {

// The script of the tutorial: nine stages, their steps in order.
struct bath_guideCell {
    int stage;
    int step;
    std::string uiName;      // page that holds the target, or "scene"
    std::string targetName;  // path of a button on the page, or a building ID in the scene
    int clickNum;            // clicks that the step needs, or -1
    int createValue;         // the step is skipped if this counter or service stands; -1: never
    int arrowDir;            // where the finger points: 0 nowhere, 1 up, 2 down, 3 left, 4 right
    int guideType;           // how the step shows and ends
    int eventType;           // what happens when it starts, or what ends it
    int triggerEventType;    // what happens when it ends
    std::string cameraPos;
    std::string guidetext;  // text key of what the assistant says
    std::string des;        // the designer's note
    float time;             // seconds after which a text moves on by itself
    FIELDS(stage, step, uiName, targetName, clickNum, createValue, arrowDir, guideType, eventType,
           triggerEventType, cameraPos, guidetext, des, time)
};
CONFIG_TABLE(bath_guide, "bath/bath_guide")

}
