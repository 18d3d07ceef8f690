#pragma once

#include "game/start/zoo_start.h"

// The button of the zoo's main page: leaves the zoo for the next stage of the crossroad game. A
// player without strength is only told so.
void PlayCrossRoad();

// The same for some stage, whatever the player's strength.
void PlayCrossRoad(int stageID);

// Ends the stage and leads back to the game before.
void LeaveCrossRoad();

// The zoo, but the program begins with a stage of the crossroad game.
class CrossRoadMode : public ZooMode {
public:
    explicit CrossRoadMode(int stageID) : stageID(stageID) {}  // 0: the next one
    void Start() override;

private:
    int stageID;
    bool hasBegun = false;
};
