/*
 * Moves the scene's camera by tweens. Once a level has loaded, the camera's place relative to the
 * first animal's position becomes the offset, and later moves add it to the point to look at. The
 * stage's isCameraMoving is set before a glide starts and cleared when it completes, just before
 * CrossRoadCameraStopMove is sent, so that listeners already find the camera at rest.
 */
#include "game/crossroad/crossroad_camera_controller.h"

#include "framework/message_manager.h"
#include "game/core/game_message_define.h"
#include "game/crossroad/crossroad_model_manager.h"
#include "platform/tween.h"

#include <algorithm>
#include <cmath>

using Game::MessageCenter::GameMessageDefine;

namespace CrossRoadGame {

void CrossRoadCameraController::OnCreate() {
    SingletonMono::OnCreate();
    Tessel::MessageManager::GetInstance()
        ->Regist<&CrossRoadCameraController::OnLoadCrossRoadLevelFinished>(
            GameMessageDefine::LoadCrossRoadLevelFinished, this);
}

void CrossRoadCameraController::OnLoadCrossRoadLevelFinished(Message&) {
    offset = Owner().Position() - EntityCrossRoadAnimal::firstPos();
}

void CrossRoadCameraController::MoveCamera(Vector3 lookAt) {
    CrossRoadModelManager::GetInstance()->isCameraMoving = true;
    TweenMoveCamera(CalcCameraMoveTo(lookAt));
}

void CrossRoadCameraController::TweenMoveCamera(Vector3 target) {
    const Vector3 from = Owner().Position();
    Tween{.owner = this,
          .seconds = moveDuration,
          .ease = Ease::InSine,
          .onUpdate = [=, this](float t) { Owner().SetPosition(from + (target - from) * t); },
          .onComplete =
              [] {
                  CrossRoadModelManager::GetInstance()->isCameraMoving = false;
                  Tessel::MessageManager::GetInstance()->Send(
                      GameMessageDefine::CrossRoadCameraStopMove);
              }}
        .Start();
}

// The picture swings about its place, less and less.
void CrossRoadCameraController::Shake(std::function<void()> then) {
    const Vector3 rest = Owner().Position();
    Tween{.owner = this,
          .seconds = 0.9f,
          .ease = Ease::Linear,
          .onUpdate =
              [=, this](float t) {
                  // The swing shrinks from 0.6 at t = 0 to 0.3 at t = 0.25 and 0 at t = 0.5. The
                  // second half is a still picture before then is called.
                  const float swing = 0.6f * std::max(1 - t * 2, 0.0f);
                  // Each place is reckoned from rest and not from the last one, so the swings
                  // can't add up to a drift.
                  Owner().SetPosition(rest + Owner().Right() * (swing * std::sin(t * 80)) +
                                      Owner().Up() * (swing * std::sin(t * 62)));
              },
          .onComplete = std::move(then)}
        .Start();
}

}
