#pragma once

#include "framework/tick_base.h"
#include "platform/vector.h"

namespace Game {

class BathSceneClickTag;

// Reads taps on the scene and tells what they hit. The tutorial may ask for one building: then the
// others do not answer.
class BathSceneClick : public Tessel::TickBase {
public:
    void Tick(int deltaTimeMS) override;  // also while it was never run

private:
    static void OnTap(Vector2 place);
    static void OnCliked(const BathSceneClickTag& tag);
};

}
