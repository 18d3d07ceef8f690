#pragma once

#include "framework/message_receiver.h"
#include "platform/effects.h"

namespace Tessel::MessageCenter {
class Message;
}

// What the zoo needs to show buildings and animals off.

// Marks what shows all little zoos.
class ShowAllLittleZooData : public Component {};

// A camera that circles around the building on show.
class RotationCamera : public Component {
public:
    Vector3 skewingVector{50, 35, 0};  // where it begins, from the building
    float RotationSpeed = 30;          // degrees a second

    void OnEnable() override;
    void OnUpdate(float seconds) override;

private:
    Ref<SceneObject> selectCenter;
};

// Turns its object to the camera, except while the camera itself turns around a building.
class ScanceUIRotation : public Component, public Tessel::MessageReceiver {
public:
    void OnStart() override;
    void OnUpdate(float) override;

private:
    void OnRotateCameraState_Yes(Tessel::MessageCenter::Message&) { IsRotateCameraState = true; }
    void OnRotateCameraState_No(Tessel::MessageCenter::Message&);

    bool IsRotateCameraState = false;
    Ref<SceneObject> panelTrans;
};

// Turns an animal on a plate while a page shows it.
class ShowAnimelCamera : public Component {
public:
    Ref<Animation> animation;
    std::string animationName = "idle";
    bool ShowBool = false;

    void ShowAnimal();  // the one below its object
    void OnStart() override;
    void OnUpdate(float) override;

private:
    float speed = 0;  // degrees a frame
};

// Words of scenes for objects that have these components: "circles", "facescamera", "turnsanimal".
void AddShowCameraWords();
