/*
 * Drives the components that put things on show: a camera circling a building, an object that
 * copies the main camera's rotation, and an animal that spins while shown. AddShowCameraWords ties
 * each to a word, so that a template containing the word gets the component. The building comes
 * from the player's zoo data, and two messages switch the copying of the rotation off and on.
 */
#include "game/zoo/show_cameras.h"

#include "framework/message_manager.h"
#include "game/core/game_message_define.h"
#include "game/core/global_data_manager.h"
#include "game/zoo/player_data.h"
#include "platform/assets.h"
#include "platform/camera.h"
#include "tables/zoo/global.h"

using ID = Game::MessageCenter::GameMessageDefine;

// Without a building it leaves the camera where it is, and OnUpdate calls it again each frame
// until there is one.
void RotationCamera::OnEnable() {
    const auto& hub = *Game::GlobalData::GlobalDataManager::GetInstance();
    selectCenter = hub.playerData->playerZoo.BuildShowTransform;
    if (!selectCenter) return;
    Owner().SetPosition(selectCenter->Position() + skewingVector);
    Owner().LookAt(selectCenter->Position());
}

void RotationCamera::OnUpdate(float seconds) {
    if (!selectCenter) OnEnable();
    if (!selectCenter) return;
    const Vector3 center = selectCenter->Position();
    // Scaled by the frame's seconds: at 30 degrees a second, a frame of 0.02 seconds turns 0.6
    // degrees. Turning the offset around the vertical axis keeps height and distance.
    const Quaternion turn = Quaternion::Euler({0, RotationSpeed * seconds, 0});
    Owner().SetPosition(center + turn * (Owner().Position() - center));
    Owner().LookAt(center);
}

void ScanceUIRotation::OnStart() {
    auto* bus = Tessel::MessageManager::GetInstance();
    bus->Regist<&ScanceUIRotation::OnRotateCameraState_Yes>(ID::RotateCameraState_Yes, this);
    bus->Regist<&ScanceUIRotation::OnRotateCameraState_No>(ID::RotateCameraState_No, this);
    panelTrans = Owner().Child("SceneButton");
    panelTrans->SetActive(true);
}

void ScanceUIRotation::OnRotateCameraState_No(Tessel::MessageCenter::Message&) {
    IsRotateCameraState = false;
    panelTrans->SetActive(true);
}

void ScanceUIRotation::OnUpdate(float) {
    if (IsRotateCameraState)
        panelTrans->SetActive(true);
    else if (Ref<Camera> camera = Camera::Main())
        Owner().SetRotation(camera->Owner().Rotation());
}

void ShowAnimelCamera::OnStart() {
    Owner().LookAt(Owner().Child("Plane")->Position());
    speed = Config::globalConfig::getInstace().AnimalShowRotateSpeed;
}

void ShowAnimelCamera::ShowAnimal() {
    ShowBool = true;
    animation = Owner().GetComponentInChildren<Animation>();
}

void ShowAnimelCamera::OnUpdate(float) {
    // ShowAnimal has to find the animation before the flag lets this go on.
    if (!ShowBool) return;
    if (animation->Playing() != animationName) animation->Play(animationName);
    animation->Owner().Rotate({0, speed, 0}, true);
}

template <class T>
static void AddWord(const char* word) {
    Templates::AddWord(word, [](SceneObject& node, const std::string&) { node.AddComponent<T>(); });
}

void AddShowCameraWords() {
    AddWord<RotationCamera>("circles");
    AddWord<ScanceUIRotation>("facescamera");
    AddWord<ShowAnimelCamera>("turnsanimal");
}
