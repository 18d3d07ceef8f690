/*
 * Moves an entity by calculation: each leg stores its start, its step per millisecond and its end
 * time, and Place() works out the position from the clock. Tick only has work once a leg has
 * ended; it then lets the path advance and begins the next leg. Whatever changes speed or position
 * midway must also renew or move the stored leg, or Place() would jump.
 */
#include "game/core/planned_walk.h"

#include "game/core/alarm.h"

#include <cmath>

namespace Game {

void PlannedWalk::Run() {
    FollowPath::Run();
    BeginLeg(ownerEntity->position(), EntityManager::NowMS());
}

// It stays where it is.
void PlannedWalk::Stop() {
    // The place between two points exists only as a calculation, so it is written into the entity
    // before the walk ends.
    if (IsRunning()) ownerEntity->position(Place());
    FollowPath::Stop();
}

void PlannedWalk::BeginLeg(Vector3 place, std::int64_t ms) {
    Vector3 leg = nextPos - place;
    float length = leg.Length();
    float perMS = speed / 1000;
    legBegin = place;
    legPerMS = leg.Normalized() * perMS;
    legBeginMS = ms;
    // Rounded up, so that the steps never pass the point: 1 unit at speed 3 takes 333.3 ms, thus
    // 334. Up to 333 ms Place() calculates, from 334 on it returns nextPos itself.
    legEndMS = ms + std::int64_t(std::ceil(length / perMS));
    ownerEntity->GetTrans()->SetMovingPlace(this);
    // Adding leg to the place keeps the direction even when the leg is already over and Place()
    // equals nextPos.
    ownerEntity->LookAt(Place() + leg);
}

void PlannedWalk::Tick(int) {
    // The next leg begins when the last one ended, not now, so a late frame loses no time: if a
    // leg ends at 1000 and the frame comes at 1040, the walker is 40 ms into the next. The loop
    // gets through several short legs in one frame.
    while (CouldRun() && EntityManager::NowMS() >= legEndMS) {
        Vector3 place = nextPos;
        Arrive();
        if (IsRunning()) BeginLeg(place, legEndMS);
    }
}

void PlannedWalk::SetSpeed(float newSpeed) {
    FollowPath::SetSpeed(newSpeed);
    // Place() still calculates with the step of the old leg, so the entity goes on from where it
    // is and only the rest of the way takes the new speed.
    if (IsRunning()) BeginLeg(Place(), EntityManager::NowMS());
}

void PlannedWalk::Shift(Vector3 offset) {
    ModifyPath(offset);
    // Moving both ends of a leg by the same offset changes neither its direction nor its length,
    // so step and times stay valid.
    legBegin = legBegin + offset;
}

Vector3 PlannedWalk::Place() const {
    std::int64_t now = EntityManager::NowMS();
    return now < legEndMS ? legBegin + legPerMS * float(now - legBeginMS) : nextPos;
}

bool PlannedWalk::IsLookingAhead() const {
    return Dot(ownerEntity->forward(), nextPos - Place()) >= 0;
}

// Zero or less means that the point is reached and the next Tick will deal with it.
int PlannedWalk::RestMS() { return IsRunning() ? int(legEndMS - EntityManager::NowMS()) : Forever; }

}
