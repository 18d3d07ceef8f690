#pragma once

#include "platform/vector.h"

#include <functional>
#include <vector>

// A finger that moves over the screen. Places are in pixels.
struct Swipe {
    enum class Phase { Started, Moved, Ended };
    Phase phase = Phase::Started;
    Vector2 start;           // where the finger came down
    Vector2 position;        // where it is now
    Vector2 movement;        // since the last event; at first everything since the start
    int touches = 1;         // fingers on the screen
    bool hasRested = false;  // before it ended: it throws nothing
};

// Two fingers that move apart or together, or the mouse wheel.
struct Pinch {
    enum class Phase { Started, Changed, Ended };
    Phase phase = Phase::Started;
    float change = 0;  // units of the design space that they moved apart since the last event
};

// What the fingers of this frame mean. A finger that comes down on the user interface takes no part
// until it is lifted.
class Gestures {
public:
    static constexpr double RestSeconds = 0.08;  // a finger that rested so long throws nothing

    // The events of this frame, in their order. A tap counts where the finger came down.
    static const std::vector<Swipe>& Swipes();
    static const std::vector<Pinch>& Pinches();
    static const std::vector<Vector2>& Taps();

    // Whether a finger that moved so far does more than tap.
    static bool IsSwipe(Vector2 way);

    // Tells whether a place on the screen is covered by the user interface.
    static void SetInterfaceTest(std::function<bool(Vector2 place)> isOnInterface);
    static bool IsOnInterface(Vector2 place);

    static void BeginFrame();
};
