#include "game/crossroad/crossroad_game_animal_control.h"

#include "framework/message_manager.h"
#include "game/core/game_message_define.h"
#include "game/crossroad/crossroad_model_manager.h"
#include "game/crossroad/crossroad_stage_manager.h"
#include "platform/gesture.h"
#include "ui/framework/page_mgr.h"

using Game::MessageCenter::GameMessageDefine;

namespace CrossRoadGame {

// Seconds for a look at the next road, before a finger that is still down leads the line onto it.
static constexpr float lookSeconds = 0.4f;

static void Tell(int messageID) { Tessel::MessageManager::GetInstance()->Send(messageID); }

// The line is over a road, has turned forward and stands before the next one, in full view.
static bool IsLineReady() {
    const auto& line = Stage().animalTeamModel.entityCrossRoadAnimalList;
    return !line.empty() && !line[0]->isArrivedNextRoadPos && !line[0]->isRotateForward &&
           !Stage().isCameraMoving;
}

void CrossRoadGameAnimalControl::OnCreate() { PageMgr::ShowPage("UILittleGameMainPage"); }

// A finger that comes down on a page leads nobody.
void CrossRoadGameAnimalControl::OnUpdate(float seconds) {
    if (finger != noFinger) Hold(seconds);
    for (const Touch& touch : Input::Touches()) {
        if (finger == noFinger && touch.phase == Touch::Phase::Began &&
            !Gestures::IsOnInterface(touch.position)) {
            finger = touch.finger;
            OnFingerDown();
        }
        if (touch.finger == finger && touch.phase == Touch::Phase::Ended) {
            finger = noFinger;
            OnFingerUp();
        }
    }
}

void CrossRoadGameAnimalControl::Hold(float seconds) {
    heldSeconds += seconds;
    if (!wasLongPress &&
        heldSeconds >= CrossRoadStageManager::GetInstance()->buttonClickLongPressTime)
        OnLongPress();
    // Who presses while the line turns walks on as soon as it has turned, who holds on a little
    // later.
    readySeconds = IsLineReady() ? readySeconds + seconds : 0;
    if (ledRoad != Stage().animalTeamModel.currentRoad &&
        readySeconds > (isFingerUp ? 0 : lookSeconds)) {
        isFingerUp = true;
        Lead();
    }
}

void CrossRoadGameAnimalControl::OnFingerDown() {
    heldSeconds = 0;
    wasLongPress = false;
    Lead();
}

void CrossRoadGameAnimalControl::Lead() {
    if (Stage().isCameraMoving || !isFingerUp) return;
    isFingerUp = false;
    ledRoad = Stage().animalTeamModel.currentRoad;
    Tell(GameMessageDefine::CrossRoadAnimalTeamMove);
}

void CrossRoadGameAnimalControl::OnLongPress() {
    wasLongPress = true;
    if (!Stage().isCameraMoving && !isFingerUp) Tell(GameMessageDefine::CrossRoadAnimalTeamMove);
}

// It counts also while the camera moves, or the next finger would start the line late.
void CrossRoadGameAnimalControl::OnFingerUp() {
    isFingerUp = true;
    if (!Stage().isCameraMoving) Tell(GameMessageDefine::CrossRoadAnimalTeamStopMove);
}

}
