/*
 * Runs a car along its followPath, which must be set before Active or Tick; a car that dies to the
 * pool keeps its path and animation, while OnRecovery gives them up.
 */
#include "game/zoo/zoo_cars.h"

namespace Game {

void ZooCar::Active() {
    EntityMovable::Active();
    followPath->Run();
}

// The scene may end while it drives.
void ZooCar::Deactive() {
    // OnRecovery clears the path, so a later Deactive may find none.
    if (followPath) followPath->Stop();
    if (mainGameObject) position(Tessel::Const::Invisible_Postion);
    EntityMovable::Deactive();
}

void ZooCar::Tick(int deltaTimeMS) {
    if (!CouldActive()) return;
    // The path moves first, so the wheels stop in the same tick in which the car arrives.
    followPath->Tick(deltaTimeMS);
    TickAnim();
}

void ZooCar::TickAnim() {
    bool isDriving = followPath->IsRunning();
    if (anim->GetAutoPlay() != isDriving) anim->SetAutoPlay(isDriving);
}

void ZooCar::OnDeathToPool() {
    Deactive();
    EntityMovable::OnDeathToPool();
}

void ZooCar::OnRecovery() {
    Deactive();
    EntityMovable::OnRecovery();
    if (followPath) followPath->Release();
    followPath = nullptr;
    anim = nullptr;
}

Tessel::ObjectPool<EntityVisitorCar>& EntityVisitorCar::pool() {
    // Never destroyed, so it outlives other static objects at exit.
    static auto& pool = *new Tessel::ObjectPool<EntityVisitorCar>;
    return pool;
}

Tessel::ObjectPool<EntityGroundParkingCar>& EntityGroundParkingCar::pool() {
    static auto& pool = *new Tessel::ObjectPool<EntityGroundParkingCar>;
    return pool;
}

}
