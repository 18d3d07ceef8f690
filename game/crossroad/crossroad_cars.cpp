/*
 * Sends cars down their lanes and lights the lamps beside them. Run sends a first car to each lane
 * and starts a countdown per lane; each countdown then sends the next car and restarts itself. A
 * car that is sent gets queued in the stage's entity model, which ticks it until it passes its end
 * and queues its own removal. The module's tick advances the countdowns and then sets the lamps by
 * where the cars are.
 */
#include "game/crossroad/crossroad_cars.h"

#include "game/core/entity_manager.h"
#include "game/crossroad/crossroad_model_manager.h"
#include "platform/clock.h"
#include "platform/random.h"

#include <algorithm>

using Game::EntityFuncType;

namespace CrossRoadGame {

static constexpr float carScale = 0.35f;  // cars of the zoo are larger
// A lamp flashes when a car is so near to the crossing, in units or in time. However dense the
// traffic is, it rests for a moment after each car: that is when to go.
static constexpr float warningDistance = 13;
static constexpr int warningMS = 1200;
static constexpr int restMS = 500;
static constexpr double flashSeconds = 0.16;

// The pool is allocated once and never destroyed, so it can still be used while other static
// objects are torn down at exit.
Tessel::ObjectPool<EntityCrossRoadCar>& EntityCrossRoadCar::pool() {
    static auto& pool = *new Tessel::ObjectPool<EntityCrossRoadCar>;
    return pool;
}

void EntityCrossRoadCar::Init(Vector3 startPos, Vector3 endPos, float speed) {
    this->startPos = startPos;
    this->endPos = endPos;
    moveDir = (endPos - startPos).Normalized();
    // Speeds come per second, ticks in milliseconds: 8 becomes 0.008, and a tick of 20 ms moves
    // the car by 0.16.
    moveSpeed = speed * 0.001f;
}

void EntityCrossRoadCar::Tick(int deltaTimeMS) {
    if (!CouldActive()) return;
    if (IsPassed(endPos)) {
        // The removal is only queued, because the entity model is looping over its map while this
        // runs. The collider goes off at once and comes on again when the car is next sent.
        mainGameObject->Child("Collider")->SetActive(false);
        Stage().entityModel.RemoveFromEntityMovables(this);
    } else {
        Tick_Move(deltaTimeMS);
    }
}

// The scene may have ended before.
void EntityCrossRoadCar::Deactive() {
    if (mainGameObject) position(Tessel::Const::Invisible_Postion);
    EntityMovable::Deactive();
}

void EntityCrossRoadCar::OnDeathToPool() {
    Deactive();
    EntityMovable::OnDeathToPool();
}

void EntityCrossRoadCar::OnRecovery() {
    Deactive();
    EntityMovable::OnRecovery();
}

void CrossRoadCarModule::Run() {
    GameModule::Run();
    if (multiCD) return;
    multiCD = std::make_unique<Tessel::VoidParamIntCDs>();
    const std::vector<CrossRoad>& lanes = Stage().roadModel.crossRoadList;
    isComing.resize(lanes.size());
    for (std::size_t lane = 0; lane < lanes.size(); ++lane) {
        auto param = std::make_shared<SpawnCarParam>();
        param->lane = lane;
        multiCD->AddCD(lanes[lane].spawnCarCDVal, param,
                       [this](Tessel::IntCD& cd, Tessel::IVoidParam* param) {
                           Callback_SpawnCar(&cd, static_cast<SpawnCarParam&>(*param));
                       });
        // The first car has no countdown behind it, hence the nullptr: there is nothing to restart
        // yet, and all countdowns start together below.
        Callback_SpawnCar(nullptr, *param);
    }
    multiCD->Run();
}

void CrossRoadCarModule::Callback_SpawnCar(Tessel::IntCD* cd, const SpawnCarParam& param) {
    const CrossRoad& lane = Stage().roadModel.crossRoadList[param.lane];
    auto* car = static_cast<EntityCrossRoadCar*>(EntityManager::GetInstance()->GetRandomEntity(
        Game::ResType::Car, EntityFuncType::CrossRoadCar));
    car->Init(lane.startPos, lane.endPos, Random::Range(lane.minCarSpeed, lane.maxCarSpeed));
    car->lane = param.lane;
    car->mainGameObject->SetLocalScale(Vector3{1, 1, 1} * carScale);
    car->mainGameObject->Child("Collider")->SetActive(true);
    car->position(lane.startPos);
    car->LookAt(lane.endPos);
    car->Active();
    Stage().entityModel.AddToEntityMovables(car);
    if (!cd) return;
    cd->Reset();
    cd->Run();
}

void CrossRoadCarModule::Tick(int deltaTimeMS) {
    if (!CouldRun() || !multiCD) return;
    multiCD->Tick(deltaTimeMS);
    LightLamps();
}

void CrossRoadCarModule::LightLamps() {
    const std::vector<CrossRoad>& lanes = Stage().roadModel.crossRoadList;
    const std::vector<Ref<SceneObject>>& lamps = Stage().roadModel.lamps;
    std::vector<bool> wasComing(lamps.size());
    // The last tick's state is kept because a lamp has to be touched once more after its car has
    // passed, to be switched off. Lamps that were dark and stay dark are skipped.
    wasComing.swap(isComing);
    for (const auto& [entityID, entity] : Stage().entityModel.entityMovables) {
        if (entity->entityFuncType != int(EntityFuncType::CrossRoadCar)) continue;
        auto& car = static_cast<EntityCrossRoadCar&>(*entity);
        // Measured along the drive: positive before the crossing, negative after it, so a car that
        // has passed lights nothing.
        const float distance = Dot(Stage().startPoint - car.position(), car.moveDir);
        // Cars of equal speed are one interval apart, and this cuts the warning so that the lamp
        // rests between them. At 0.01 units a ms, warning is max(13, 12) = 13. An interval of 2000
        // ms gives longest = 15, so the lamp lights from 13; one of 1500 ms gives 10, so it lights
        // from 10.
        const float longest = car.moveSpeed * float(lanes[car.lane].spawnCarCDVal - restMS);
        const float warning = std::max(warningDistance, car.moveSpeed * float(warningMS));
        if (distance > 0 && distance < std::min(warning, longest)) isComing[car.lane] = true;
    }
    // Counts steps of 0.16 seconds: 0.2 s is step 1, odd and large; 0.4 s is step 2, even and of
    // normal size. All lamps share the clock and flash together.
    const std::int64_t flashes = std::int64_t(Clock::GameSeconds() / flashSeconds);
    const float flash = flashes % 2 ? 1.25f : 1;
    for (std::size_t lane = 0; lane < lamps.size(); ++lane) {
        if (!isComing[lane] && !wasComing[lane]) continue;
        Ref<SceneObject> light = lamps[lane]->Child("light");
        light->SetActive(isComing[lane]);
        light->SetLocalScale(Vector3{1, 1, 1} * flash);
    }
}

void CrossRoadCarModule::Stop() {
    GameModule::Stop();
    if (!multiCD) return;
    multiCD->Stop();
    Release();
}

void CrossRoadCarModule::Pause() {
    GameModule::Pause();
    if (multiCD) multiCD->Pause();
}

void CrossRoadCarModule::Release() {
    if (multiCD) multiCD->Release();
}

}
