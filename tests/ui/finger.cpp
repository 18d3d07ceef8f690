/*
 * Drives the game's pages through reported touch input, so that taps meet whatever the player's
 * finger would meet. Widgets are looked up by page name and path, and the taps go through TapAt,
 * which presses and lifts while frames run. The place of the last press is shared, since the lift
 * is reckoned from it.
 */
#include "tests/ui/finger.h"

#include "game/bath/bath_scene_tags.h"
#include "platform/input.h"
#include "platform/ui/canvas.h"
#include "platform/ui/controls.h"
#include "ui/framework/easy_camera_move.h"
#include "ui/framework/page_mgr.h"

#include <gtest/gtest.h>

static constexpr float frame = 0.02f;
static constexpr Vector2 roll{6, -5};  // pixels; no finger is quite steady
static Vector2 pressed;

static bool IsIn(const SceneObject* object, Ref<SceneObject> parent) {
    // Climbs from the object that was hit towards the root and ends on null when the widget is not
    // on the way. The widget itself counts too.
    while (object && parent != Ref<SceneObject>(const_cast<SceneObject*>(object)))
        object = object->Parent();
    return object;
}

void Finger::Press(Vector2 place) {
    pressed = place;
    Input::ReportDown(0, place);
    Scenes::Frame(frame);
}

void Finger::Lift() {
    // A press at (100, 200) is lifted at (106, 195).
    Input::ReportUp(0, pressed + roll);
    Scenes::Frame(frame);
}

void Finger::TapAt(Vector2 place) {
    // With the frame at the end a single tap takes three frames, 0.06 seconds, and a double one
    // five.
    for (int taps = tapsTwice ? 2 : 1; taps > 0; --taps) {
        Press(place);
        Lift();
    }
    Scenes::Frame(frame);
}

void Finger::Tap(Ref<SceneObject> widget) {
    const Ui::Area area = Ui::AreaOf(*widget);
    const Vector2 middle = (area.low + area.high) * 0.5f;
    Ref<SceneObject> top = Ui::Raycast(middle);
    // A miss is recorded but does not end the test, so the tap still goes to whatever lies there.
    EXPECT_TRUE(top && IsIn(top.Get(), widget))
        << widget->Name() << " is covered by " << (top ? top->Name() : "nothing");
    TapAt(middle);
}

void Finger::TapBuilding(int building) {
    Ref<SceneObject> tag = Game::BathSceneClickTagManager::GetInstance()->GetTagTrans(building);
    EasyCameraMove::GetInstance()->FocusOnWorldPoint(tag->Position());
    TapAt({float(Screen::Width()) / 2, float(Screen::Height()) / 2});
}

void Finger::Tap(const char* page, const std::string& path) { Tap(Find(page, path)); }

Ref<SceneObject> Finger::Find(const char* page, const std::string& path) {
    UIPage* found = PageMgr::GetPage(page);
    if (!found) throw std::runtime_error(std::string(page) + " was never shown");
    Ref<SceneObject> part = found->gameObject->Child(path);
    if (!part) throw std::runtime_error(std::string(page) + " has no " + path);
    return part;
}

std::string Finger::Read(const char* page, const std::string& path) {
    return Find(page, path)->GetComponent<Text>()->Content();
}

bool Finger::CanPress(const char* page, const std::string& path) {
    Ref<SceneObject> button = Find(page, path);
    return button->Active() && button->GetComponent<Button>()->interactable;
}

bool Finger::IsOpen(const char* page) {
    // Unlike Find, this takes a page that was never shown as closed and does not throw.
    const UIPage* found = PageMgr::GetPage(page);
    return found && found->isActive();
}
