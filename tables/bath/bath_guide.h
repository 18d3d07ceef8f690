#pragma once

#include "tables/config_table.h"

namespace Config {

// How far a player is in the tutorial, as the save keeps it. Up to stage 7 it leads, then it waits.
struct GuideStage_Enum {
    enum : int {
        Stage_1 = 1,
        Stage_2,
        Stage_3,
        Stage_4,
        Stage_5,
        Stage_6,
        Stage_7,
        Stage_8,
        Stage_9,
        Finish
    };
};

// Where the finger points.
enum class GuideArrowDir_Enum : int { None = 0, Up = 1, Down = 2, Left = 3, Right = 4 };

// How a step shows, and what ends it.
enum class GuideType_Enum : int {
    immediate = 1,         // a text: a tap, or its time
    delay = 2,             // the same; the next step waits for an event
    wait = 3,              // a dark screen with a text: a tap, or its time
    waitEvent = 4,         // the same; the next step waits for an event
    click = 5,             // a finger: the player presses the button
    sceneEvent = 6,        // the player taps the building
    arriveEvent = 7,       // a guest comes to the building
    cameraFocus = 8,       // the camera arrives at the building, which an arrow marks
    clickDelay = 9,        // a finger: an event after the press
    jumpToNextGuide = 10,  // the camera arrives
};

// What happens when a step begins, or what ends it.
enum class GuideEvent_Enum : int {
    Normal = 0,
    gameStop = 1,
    gameRun = 2,
    swimmingPool = 3,  // no step has it
    guideStageEnd = 4,
    NewStageGuide = 5,   // ends the stage, and the next one begins
    clickSceneArea = 6,  // a building is tapped; the type of the step says so already
    CameraFocus = 7,
    ClickMore = 8,            // so many clicks
    LaterEnterNextGuide = 9,  // an event in the centre leads on, a second later
    CreateNewScene = 10,      // the new centre has been loaded
    CheckOutFinish = 11,      // a guest has paid
};

// What happens when the player ends a step.
enum class GuideTriggerEvent_Enum : int {
    Normal = 0,
    CameraFollow = 1,
    CameraFocus = 2,  // no step has it
    CameraFocusFollow = 3,
    SpawnBather = 4,
    GameStop = 5,  // no step has it
    GameRun = 6,
    swimmingPool = 7,  // fills the pool
    CameraEnable = 8,  // fingers move the camera again
};

// The script of the tutorial: nine stages, their steps in order.
struct bath_guideCell {
    int stage;
    int step;
    std::string uiName;      // page that holds the target, or "scene"
    std::string targetName;  // path of a button on the page, or a building ID in the scene
    int clickNum;            // clicks that the step needs, or -1
    int createValue;         // the step is skipped if this counter or service stands; -1: never
    GuideArrowDir_Enum arrowDir;
    GuideType_Enum guideType;
    GuideEvent_Enum eventType;
    GuideTriggerEvent_Enum triggerEventType;
    std::string cameraPos;  // unused
    std::string guidetext;  // text key of what the assistant says
    std::string des;        // the designer's note
    float time;             // seconds after which a text moves on by itself
    FIELDS(stage, step, uiName, targetName, clickNum, createValue, arrowDir, guideType, eventType,
           triggerEventType, cameraPos, guidetext, des, time)
};
CONFIG_TABLE(bath_guide, "bath/bath_guide")

}
