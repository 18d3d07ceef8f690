#pragma once

#include "platform/scene.h"

// Objects that move by themselves.

// Flies to a target, nose up at first.
class Radar : public Component {
public:
    Ref<SceneObject> target;
    float speed = 10;  // units a second

    void OnStart() override;
    void OnUpdate(float seconds) override;

private:
    float distanceToTarget = 0;  // at the start
};

// Is thrown at a target and falls. Nothing that begins below its target flies.
class Bullet : public Component {
public:
    Ref<SceneObject> target;
    float speed = 10;  // over the ground, units a second

    void OnStart() override;
    void OnUpdate(float seconds) override;

private:
    Vector3 moveDirection;
    float verticalSpeed = 0;
    float angle = 0;       // degrees, nose up
    float angleSpeed = 0;  // that it sinks, degrees a second
    float time = 0;
};

// Turns about the vertical, 100 degrees a second.
class Rotate : public Component {
public:
    void OnStart() override { angle = Owner().Rotation().EulerAngles(); }
    void OnUpdate(float seconds) override;

private:
    Vector3 angle;
};

// Grows and shrinks a little without end: a button that asks to be pressed.
class BtnEffect : public Component {
public:
    void OnStart() override;
};
