/*
 * Plays the crossroad game through simulated mouse input. Play decides once a frame whether to
 * hold, lift or tap a button, and keeps in isDown and isTapping what it began in earlier frames.
 * To decide on holding, IsWayFree compares the time the next animal spends in the path of a car
 * with the time the car spends in the path of the line.
 */
#include "game/crossroad/steady_hand.h"

#include "game/core/game_types.h"
#include "game/crossroad/animal_collision_enter_help.h"
#include "game/crossroad/crossroad_cars.h"
#include "game/crossroad/crossroad_model_manager.h"
#include "game/crossroad/crossroad_stage_manager.h"
#include "platform/camera.h"
#include "platform/input.h"
#include "platform/ui/canvas.h"
#include "platform/ui/controls.h"
#include "tables/crossroad/crossroadstage.h"
#include "ui/framework/page_mgr.h"

#include <algorithm>
#include <cmath>

namespace CrossRoadGame {

namespace {

constexpr float margin = 0.06f;  // seconds between a car and an animal; fingers are heard late

// Seconds from the head of the line to so many units beyond it.
float SecondsTo(float distance, const EntityCrossRoadAnimal& animal) {
    // Solves distance = speed * t + gain * t * t / 2 for t. A speed of 3, a gain of 2 and a
    // distance of 4 give (5 - 3) / 2 = 1 second. The animal's gain is per millisecond and added
    // once a tick, so 1e6 / tickMS turns it into units per second squared.
    const float speed = animal.moveSpeedBak * 1000;
    const float gain = animal.animalAccelerationMS * 1e6f / CrossRoadStageManager::tickMS;
    return (std::sqrt(speed * speed + 2 * gain * distance) - speed) / gain;
}

}

bool SteadyHand::IsWayFree() {
    CrossRoadModelManager& stage = *CrossRoadModelManager::GetInstance();
    CrossRoadAnimalTeamModel& team = stage.animalTeamModel;
    const auto& line = team.entityCrossRoadAnimalList;
    if (stage.isCameraMoving || line.empty() || line[0]->isRotateForward ||
        team.currentRoad >= stage.cellStage().roadnum)
        return false;
    const float head = EntityCrossRoadAnimal::firstPos().z;
    // The line is sorted from the head, so the first match is the animal that crosses next. The
    // small allowance includes one that stands right on the head's place.
    const auto next = std::ranges::find_if(
        line, [&](EntityCrossRoadAnimal* animal) { return animal->position().z < head + 0.01f; });
    if (next == line.end()) return false;
    EntityCrossRoadAnimal& animal = **next;
    // Up to the head's place an animal walks without gaining speed, so a plain division is enough.
    const float until = std::max(head - animal.position().z, 0.0f) / (animal.moveSpeedBak * 1000);
    const RoadArea& road = stage.roadModel.crossRoadRectArea[std::size_t(team.currentRoad)];
    const auto [reachX, reachZ] = TouchingDistance();
    for (const auto& [entityID, entity] : stage.entityModel.entityMovables) {
        const Vector3 place = entity->position();
        if (entity->entityFuncType != int(Game::EntityFuncType::CrossRoadCar) ||
            std::fabs(place.z - road.y) > road.height / 2)
            continue;
        const auto& car = static_cast<EntityCrossRoadCar&>(*entity);
        const float speed = car.moveSpeed * 1000;
        // Measured along the car's own direction: positive while it is still coming, negative once
        // it has passed the line.
        const float distance = (stage.startPoint.x - place.x) * car.moveDir.x;
        const float comes = (distance - reachX) / speed - margin;
        const float gone = (distance + reachX) / speed + margin;
        const float enters = until + SecondsTo(std::max(place.z - reachZ - head, 0.0f), animal);
        const float leaves = until + SecondsTo(place.z + reachZ - head, animal);
        // Two spans of time overlap when each begins before the other ends. A car 10 away at speed
        // 5 with a reach of 1 blocks from 1.74 to 2.26 seconds, so an animal that is there from
        // 0.5 to 1.2 gets through.
        if (enters < gone && comes < leaves) return false;
    }
    return true;
}

void SteadyHand::Press(Vector2 where) {
    place = where;
    isDown = true;
    Input::ReportDown(Input::Mouse, place);
}

void SteadyHand::Lift() {
    isDown = isTapping = false;
    Input::ReportUp(Input::Mouse, place);
}

// Returns false without any input if the button cannot be pressed now. After a press, isTapping
// makes the next Play lift the finger, so a tap lasts one frame. The path must lead to an object
// with a Button.
bool SteadyHand::Tap(const std::string& page, const std::string& path) {
    UIPage* shown = PageMgr::GetPage(page);
    if (!shown || !shown->isActive()) return false;
    Ref<SceneObject> button = shown->gameObject->Child(path);
    Ref<Button> control = button->GetComponent<Button>();
    if (!button->ActiveInScene() || !control->Enabled() || !control->interactable) return false;
    const Ui::Area area = Ui::AreaOf(*button);
    Press((area.low + area.high) * 0.5f);
    return isTapping = true;
}

void SteadyHand::Play() {
    if (isTapping) return Lift();
    auto* manager = CrossRoadStageManager::GetInstance();
    const bool canWalk = manager && manager->isRunning();
    const bool wantsToHold = canWalk && (isHasty || IsWayFree());
    if (isDown) {
        if (!wantsToHold) Lift();
        return;
    }
    // The two result pages are tried even when the stage is not running. The revive button is
    // tried only while it runs, and before a new hold.
    if (Tap("UIGameFailPage", "ButtonGroup/AgainButton/Button") ||
        Tap("UIGameVictoryPage", "ButtonGroup/ReceiveButton") || !canWalk ||
        Tap("UILittleGameMainPage", "ReviveButton"))
        return;
    if (wantsToHold) Press({float(Screen::Width()) / 2, float(Screen::Height()) / 4});
}

}
