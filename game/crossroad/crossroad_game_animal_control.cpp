#include "game/crossroad/crossroad_game_animal_control.h"

#include "framework/message_manager.h"
#include "game/core/game_message_define.h"
#include "game/crossroad/crossroad_model_manager.h"
#include "game/crossroad/crossroad_stage_manager.h"
#include "platform/ui/canvas.h"
#include "ui/framework/page_mgr.h"

using Game::MessageCenter::GameMessageDefine;

namespace CrossRoadGame {

static bool IsCameraMoving() { return CrossRoadModelManager::GetInstance()->isCameraMoving; }

static void Tell(int messageID) { Tessel::MessageManager::GetInstance()->Send(messageID); }

void CrossRoadGameAnimalControl::OnCreate() { PageMgr::ShowPage("UILittleGameMainPage"); }

// A finger that comes down on a page leads nobody.
void CrossRoadGameAnimalControl::OnUpdate(float seconds) {
    if (finger != noFinger && !wasLongPress) {
        heldSeconds += seconds;
        if (heldSeconds >= CrossRoadStageManager::GetInstance()->buttonClickLongPressTime)
            OnLongPress();
    }
    for (const Touch& touch : Input::Touches()) {
        if (finger == noFinger && touch.phase == Touch::Phase::Began && !Ui::Raycast(touch.position)) {
            finger = touch.finger;
            OnFingerDown();
        }
        if (touch.finger == finger && touch.phase == Touch::Phase::Ended) {
            finger = noFinger;
            OnFingerUp();
        }
    }
}

void CrossRoadGameAnimalControl::OnFingerDown() {
    heldSeconds = 0;
    wasLongPress = false;
    if (IsCameraMoving() || !isFingerUp) return;
    isFingerUp = false;
    Tell(GameMessageDefine::CrossRoadAnimalTeamMove);
}

void CrossRoadGameAnimalControl::OnLongPress() {
    wasLongPress = true;
    if (!IsCameraMoving() && !isFingerUp) Tell(GameMessageDefine::CrossRoadAnimalTeamMove);
}

// It counts also while the camera moves, or the next finger would start the line late.
void CrossRoadGameAnimalControl::OnFingerUp() {
    isFingerUp = true;
    if (!IsCameraMoving()) Tell(GameMessageDefine::CrossRoadAnimalTeamStopMove);
}

}
