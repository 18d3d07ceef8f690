#pragma once

#include "platform/vector.h"

#include <functional>
#include <vector>

// A finger that moves over the screen. Places are in pixels.
struct Swipe {
    enum class Phase { Started, Moved, Ended };
    Phase phase = Phase::Started;
    Vector2 start;     // where the finger came down
    Vector2 position;  // where it is now
    Vector2 movement;  // since the last event; at first everything since the start
    int touches = 1;   // fingers on the screen
};

// Two fingers that move apart or together, or the mouse wheel.
struct Pinch {
    enum class Phase { Started, Changed, Ended };
    Phase phase = Phase::Started;
    float change = 0;  // pixels that the fingers moved apart since the last event
};

// What the fingers of this frame mean. A finger that comes down on the user interface takes no part
// until it is lifted.
class Gestures {
public:
    // The events of this frame, in their order.
    static const std::vector<Swipe>& Swipes();
    static const std::vector<Pinch>& Pinches();

    // Tells whether a place on the screen is covered by the user interface.
    static void SetInterfaceTest(std::function<bool(Vector2 place)> isOnInterface);

    static void BeginFrame();
};
