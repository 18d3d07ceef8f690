#pragma once

#include "platform/vector.h"

#include <string>

namespace CrossRoadGame {

// Plays stage after stage as a careful player with a steady hand would. It holds while the next
// animal has the time to cross, lifts otherwise, and presses the buttons of the pages. It knows no
// more than what drives on the roads.
class SteadyHand {
public:
    void Play();  // once before each frame

    // Whether the next animal gets across when the finger is down.
    static bool IsWayFree();

    bool isHasty = false;  // it holds whatever comes

private:
    // Taps a button, if its page is shown and it can be pressed.
    bool Tap(const std::string& page, const std::string& path);
    void Press(Vector2 place);
    void Lift();

    Vector2 place;
    bool isDown = false;
    bool isTapping = false;
};

}
