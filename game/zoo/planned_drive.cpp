/*
 * Moves a car along straights by calculation and leaves the corners to FollowPathRightAngles.
 * UnArrived fixes the end, the velocity and the arrival time once per straight; Place then works
 * out the position for the present moment from these, and RestMS tells how long nothing needs
 * doing.
 */
#include "game/zoo/planned_drive.h"

#include "game/core/alarm.h"

#include <cmath>
#include <utility>

namespace Game {

void PlannedDrive::Stop() {
    // Place() needs the values of the straight, so the position is fixed before the drive is
    // ended.
    if (isOnStraight) ownerEntity->position(Place());
    isOnStraight = false;
    FollowPathRightAngles::Stop();
}

void PlannedDrive::UnArrived(int deltaTimeMS, Vector3 target) {
    const std::int64_t now = EntityManager::NowMS();
    if (!isOnStraight) {
        const Vector3 way = target - ownerEntity->position();
        straightEnd = target;
        perMS = way.Normalized() * speed;
        // The straight began with this frame, not at its end, so the frame's time is taken off. A
        // length of 10 at speed 0.5 takes 20 ms; with now = 5000 and a frame of 16 ms the car
        // arrives at 5004.
        endMS = now - deltaTimeMS + std::int64_t(std::ceil(way.Length() / speed));
        isOnStraight = true;
        ownerEntity->GetTrans()->SetMovingPlace(this);
    }
    if (now < endMS) return;
    isOnStraight = false;
    ownerEntity->position(straightEnd);
}

void PlannedDrive::TickTurn(int deltaTimeMS) {
    // The straight ended within this frame; the corner has what is left of it.
    if (turnCD.IsRunning() && std::exchange(isOnStraight, false))
        deltaTimeMS = int(EntityManager::NowMS() - endMS);
    FollowPathRightAngles::TickTurn(deltaTimeMS);
}

Vector3 PlannedDrive::Place() const {
    // Counts back from the end by the time left. The lower bound of 0 keeps a late call from
    // carrying the car past the end.
    return straightEnd - perMS * float(std::max<std::int64_t>(0, endMS - EntityManager::NowMS()));
}

int PlannedDrive::RestMS() {
    if (!IsRunning()) return Forever;
    return isOnStraight ? int(endMS - EntityManager::NowMS()) : 0;
}

}
