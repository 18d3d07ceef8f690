#pragma once

#include "platform/scene.h"

namespace CrossRoadGame {

class CrossRoadModelManager;

// On the collider of every animal: a car that begins to touch it ends the stage.
class AnimalCollisionEnterHelp : public Component {
public:
    void Touch(bool isTouched);  // tells in each tick whether a car does

private:
    void OnCollisionEnter();

    bool wasTouched = false;
};

// How far apart the middles of a car and an animal are at most while they touch, along x and z.
Vector2 TouchingDistance();

// Finds who is touched by a car.
void FindCollisions(CrossRoadModelManager& stage);

}
