#pragma once

#include "platform/vector.h"

#include <vector>

// A finger on the screen, or the mouse with its button down. Places are in pixels of the screen,
// from its lower left corner.
struct Touch {
    enum class Phase { Began, Moved, Stationary, Ended };
    int finger = 0;  // its number while it is down; Input::Mouse for the mouse
    Vector2 position;
    Vector2 movement;  // since the last frame
    Phase phase = Phase::Began;
    bool isLost = false;  // it ended, but nobody saw it lift: that presses nothing
};

enum class Key { Escape };

// What the player's hands did until this frame. The window and tests report events; each frame
// takes in those that came since the last one.
class Input {
public:
    static constexpr int Mouse = 0;

    static const std::vector<Touch>& Touches();
    static Vector2 PointerPosition();  // the mouse, or the first finger
    static float WheelTurns();         // since the last frame; positive away from the player
    static bool KeyWentDown(Key key);

    static void ReportDown(int finger, Vector2 position);
    static void ReportMove(int finger, Vector2 position);
    static void ReportUp(int finger, Vector2 position);
    static void LoseFingers();  // nobody will tell when those that are down lift
    static void ReportWheel(float turns);
    static void ReportKey(Key key);

    static void BeginFrame();
};
