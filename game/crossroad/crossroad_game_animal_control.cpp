#include "game/crossroad/crossroad_game_animal_control.h"

#include "framework/message_manager.h"
#include "game/core/game_message_define.h"
#include "game/crossroad/crossroad_model_manager.h"
#include "game/crossroad/crossroad_stage_manager.h"
#include "platform/ui/canvas.h"
#include "ui/framework/page_mgr.h"

using Game::MessageCenter::GameMessageDefine;

namespace CrossRoadGame {

static CrossRoadModelManager& Stage() { return *CrossRoadModelManager::GetInstance(); }

static void Tell(int messageID) { Tessel::MessageManager::GetInstance()->Send(messageID); }

// The line is over a road, has turned forward and stands before the next one.
static bool IsLineReady() {
    const auto& line = Stage().animalTeamModel.entityCrossRoadAnimalList;
    return !line.empty() && !line[0]->isArrivedNextRoadPos && !line[0]->isRotateForward;
}

void CrossRoadGameAnimalControl::OnCreate() { PageMgr::ShowPage("UILittleGameMainPage"); }

// A finger that comes down on a page leads nobody.
void CrossRoadGameAnimalControl::OnUpdate(float seconds) {
    if (finger != noFinger) Hold(seconds);
    for (const Touch& touch : Input::Touches()) {
        if (finger == noFinger && touch.phase == Touch::Phase::Began &&
            !Ui::Raycast(touch.position)) {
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
    // Who holds on while the line turns walks on as soon as it has turned.
    if (ledRoad != Stage().animalTeamModel.currentRoad && IsLineReady()) {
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
