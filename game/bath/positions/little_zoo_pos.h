#pragma once

#include "platform/scene.h"

// Aids for those who lay out the places of a scene by hand.
namespace Game::Tools {

// Marks the root of all places. Places count from the origin, so root and children go back there.
class LittleZooBuildinPosRoot : public Component {
public:
    void ProtecteRoot();

    bool isYValid = false;
};

// Marks the places of one building.
class LittleZooPos : public Component {
public:
    void ProtecteRoot();
};

}
