/*
 * Finds out by plain distances which animals a car touches and plays the accident. FindCollisions
 * compares cars and animals and tells each animal's helper through Touch whether it is touched
 * now. Touch reacts only when that changes from no to yes; then the figure hops, stars appear and
 * the failure message goes out.
 */
#include "game/crossroad/animal_collision_enter_help.h"

#include "framework/message_manager.h"
#include "framework/simple_animation.h"
#include "game/core/game_message_define.h"
#include "game/core/game_types.h"
#include "game/crossroad/crossroad_cars.h"
#include "game/crossroad/crossroad_model_manager.h"
#include "game/crossroad/crossroad_stage_manager.h"
#include "platform/tween.h"

#include <cmath>
#include <numbers>

using Game::EntityFuncType;
using Game::MessageCenter::GameMessageDefine;

namespace CrossRoadGame {

void AnimalCollisionEnterHelp::Touch(bool isTouched) {
    if (isTouched && !wasTouched) OnCollisionEnter();
    // Remembered even while isCollision is off, so a contact that began then does not set off an
    // accident when it is switched on again.
    wasTouched = isTouched;
}

// Two hops into the air, a high one and a low one.
static void Startle(Ref<SceneObject> figure) {
    const Vector3 rest = figure->Position();
    Tween{.owner = figure,
          .seconds = 0.8f,
          .ease = Ease::Linear,
          .onUpdate =
              [=](float t) {
                  // One full sine wave gives both hops: at t = 0.25 the sine is 1 and the height
                  // 3, at t = 0.75 it is -1 and the height 1. The figure lands at height 0,
                  // whatever its height was before, and keeps the x and z it had when touched.
                  const float hop = std::sin(t * 2 * std::numbers::pi_v<float>);
                  const float height = hop > 0 ? 3 * hop : -hop;
                  figure->SetPosition({rest.x, height, rest.z});
              }}
        .Start();
}

void AnimalCollisionEnterHelp::OnCollisionEnter() {
    if (!CrossRoadStageManager::GetInstance()->isCollision) return;
    Startle(Owner().Parent());
    Ref<SceneObject> stars = Owner().Parent()->Child("Effect/ColliderEffect");
    stars->SetActive(true);
    Tessel::SimpleParticle effect;
    effect.Init(stars);
    effect.Play();
    Tessel::MessageManager::GetInstance()->Send(GameMessageDefine::CrossRoadGameFailure);
}

// Everybody stands along the axes of the world.
Vector2 TouchingDistance() {
    // Two boxes touch when their centres are closer than half of both sizes together: a car 4 long
    // and an animal 2 wide would meet within 3. Cars lie with their length along x.
    return {(EntityCrossRoadCar::length + EntityCrossRoadAnimal::width) / 2,
            (EntityCrossRoadCar::width + Stage().standardAnimalBoxSize.z) / 2};
}

void FindCollisions(CrossRoadModelManager& stage) {
    const auto [reachX, reachZ] = TouchingDistance();
    const auto& animals = stage.animalTeamModel.entityCrossRoadAnimalList;
    // Collected over all cars first, since Touch may be called only once per animal and pass: a
    // second car further off would otherwise report no contact, and the first would count as new
    // next time.
    std::vector<bool> touched(animals.size());
    for (const auto& [entityID, entity] : stage.entityModel.entityMovables) {
        if (entity->entityFuncType != int(EntityFuncType::CrossRoadCar)) continue;
        const Vector3 car = entity->position();
        // Animals are taken to stand at the x of startPoint, so one test rules out a car for the
        // whole team and only z is compared for each animal.
        if (std::fabs(car.x - stage.startPoint.x) > reachX) continue;
        for (std::size_t i = 0; i < animals.size(); ++i)
            if (std::fabs(car.z - animals[i]->position().z) < reachZ) touched[i] = true;
    }
    // Animals without contact are told as well, which is what makes their next contact count as
    // new.
    for (std::size_t i = 0; i < animals.size(); ++i) animals[i]->collision->Touch(touched[i]);
}

}
