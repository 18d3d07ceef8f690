#pragma once

#include "game/bath/scene_static_data.h"
#include "game/core/alarm.h"

namespace Game {

// The time that a bather is served or pays, with the ring that shows it. The speed buff shortens
// it, also while it runs.
class ServiceCountdown {
public:
    // Takes the time as it is when the bather sets out.
    void Prepare(int serviceCD);
    // Begins, with the ring over a seat.
    void Run(int buildingID, int seat);
    // True once, when the time is over.
    bool Tick();
    void Release();
    // How long nothing changes that could be seen.
    int RestMS() const;

    bool isTriggerCDSpeedBuff = false;  // the buff came; the next tick takes it into account

private:
    int periodMS = 0;
    Alarm cd;
    Ref<Image> cdImg;
};

}
