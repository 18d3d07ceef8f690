#pragma once

#include "platform/vector.h"

#include <functional>

class SceneObject;
class UIPage;

// While the page of a building is open, the camera shows the building above it, with no names in
// the way. When the last such page has closed, the camera goes back to where the player left it.
class RoomView {
public:
    // The page shows this building, since now or before.
    static void Show(const UIPage& page, int building);
    // The same for a place in the scene, seen from nearby above the sheet of the page.
    static void ShowPlace(const UIPage& page, const SceneObject& sheet, Vector3 place);
    static void Leave(const UIPage& page);
    static bool IsOpen();  // until the camera is back

    // Goes to a building, asks the server for its prices, and opens its page. If none comes after
    // all, the camera goes back. One that is not there is reached at once, and the answer is false.
    static bool GoTo(int building, std::function<void()> open);
};
