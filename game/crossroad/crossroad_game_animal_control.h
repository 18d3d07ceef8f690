#pragma once

#include "platform/input.h"
#include "platform/scene.h"

namespace CrossRoadGame {

// The player's finger on the scene: down, and the line walks; up, and those who wait stay. It comes
// with the scene of each stage and brings the main page.
class CrossRoadGameAnimalControl : public Component {
public:
    void OnCreate() override;
    void OnUpdate(float seconds) override;

private:
    void Hold(float seconds);
    void Lead();  // lets the line walk
    void OnFingerDown();
    void OnLongPress();
    void OnFingerUp();

    bool isFingerUp = true;
    int finger = noFinger;  // the one that leads the line
    float heldSeconds = 0;
    bool wasLongPress = false;
    int ledRoad = -1;        // the road that the line was last led over
    float readySeconds = 0;  // that the line has stood before the next one

    static constexpr int noFinger = -1;
};

}
