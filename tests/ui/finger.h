#pragma once

#include "platform/scene.h"

#include <string>

// Beside the bath centre, on its main screen.
inline const std::string sideButtons = "SetMainShow/UpButtonGroup/";

// The player's finger. It reaches what lies on top, as on a phone.
class Finger {
public:
    // Taps the middle of a widget. The test fails when something else lies there.
    static void Tap(Ref<SceneObject> widget);
    static void Tap(const char* page, const std::string& path);
    static void TapAt(Vector2 place);
    static inline bool tapsTwice = false;  // always, as some people do
    // Taps a building, which the camera looks at first.
    static void TapBuilding(int building);
    static void Press(Vector2 place);
    static void Lift();

    static Ref<SceneObject> Find(const char* page, const std::string& path);
    // What a text of a page says now.
    static std::string Read(const char* page, const std::string& path);
    // Whether the player could press a button of a page.
    static bool CanPress(const char* page, const std::string& path);
    static bool IsOpen(const char* page);
};
