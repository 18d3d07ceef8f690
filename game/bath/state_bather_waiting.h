#pragma once

#include "game/bath/fsm_bather.h"
#include "game/bath/model_queue.h"

namespace Game {

// Waits in a queue: walks to the place it was given and then one place forward for each bather
// ahead that was admitted, never two at once. At the head it asks for a free place, and only from
// its tick: an answer in between would upset the count of those behind.
class StateBatherWaiting : public StateBather {
public:
    using StateBather::StateBather;
    void Tick(int deltaTimeMS) override;
    int RestMS() override;
    void OnArrived() override;

    bool isArriveOrgQueuePos = false;  // has reached the place it was given
    bool isArriveFirstPos = false;     // stands at the head
    int stepToFirstPos = 0;            // its place, or the one it walks to; 0: the head
    int forwardOne = 0;                // places that it may still move up

protected:
    void StartWaiting(int place);
    void WalkToPlace();
    bool CouldStep() const;
    bool CouldAsk() const { return isArriveFirstPos && !IsOver() && !Queue().IsServiceFull(); }

    virtual const GlobalData::ModelQueue& Queue() const = 0;
    virtual Vector3 QueuePlace(int place) const = 0;
    virtual void OnReachedPlace(bool isFirstTime) = 0;
    virtual void Ask() = 0;
};

}
