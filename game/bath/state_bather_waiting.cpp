/*
 * Moves a waiting bather up its queue. Admissions add to forwardOne, and Tick spends them one by
 * one, starting a walk only when the last has ended. OnArrived marks the head, after which Tick
 * may ask.
 */
#include "game/bath/state_bather_waiting.h"

#include "game/bath/bather_helper.h"
#include "game/core/game_const.h"

namespace Game {

void StateBatherWaiting::StartWaiting(int place) {
    isArriveOrgQueuePos = isArriveFirstPos = false;
    stepToFirstPos = place;
    forwardOne = 0;
    WalkToPlace();
}

void StateBatherWaiting::WalkToPlace() {
    bather().PlayActionAnim(GameConst::anim_walk);
    BatherHelper::GoTo(bather(), QueuePlace(stepToFirstPos));
}

bool StateBatherWaiting::CouldStep() const {
    return bather().typeQueue == TypeQueue::Wait && !bather().followPath->IsRunning() &&
           isArriveOrgQueuePos && forwardOne > 0 && stepToFirstPos > 0;
}

int StateBatherWaiting::RestMS() { return CouldStep() || CouldAsk() ? 0 : Forever; }

void StateBatherWaiting::Tick(int) {
    // From place 3 with two admissions it walks to 2, then to 1, and stops there.
    if (CouldStep()) {
        --stepToFirstPos;
        --forwardOne;
        WalkToPlace();
    }
    if (CouldAsk()) Ask();
}

void StateBatherWaiting::OnArrived() {
    bather().StandStill();
    bool isFirstTime = !isArriveOrgQueuePos;
    isArriveOrgQueuePos = true;
    if (stepToFirstPos == 0) isArriveFirstPos = true;
    OnReachedPlace(isFirstTime);
}

}
