/*
 * Runs one countdown and draws it as a ring. Prepare fixes the period, Run starts the alarm and
 * fetches the ring, and Tick then fills it until the time is over; they must be called in that
 * order.
 */
#include "game/bath/service_countdown.h"

#include "framework/math_f.h"
#include "game/core/bath_player_data.h"
#include "game/core/game_const.h"
#include "game/core/global_data_manager.h"
#include "platform/ui/graphics.h"

#include <algorithm>

namespace Game {

void ServiceCountdown::Prepare(int serviceCD) {
    isTriggerCDSpeedBuff = false;
    float ratio = Hub().bathPlayerData->buffData.buffRatioCDSpeedAdd;
    // The lower limit applies only under a buff; an unbuffed time is taken as it is.
    if (ratio != 1)
        serviceCD = std::max(GameConst::minCDValMS,
                             Tessel::Math_F::FloatToInt1000(ratio * float(serviceCD) / 1000));
    periodMS = serviceCD;
}

void ServiceCountdown::Run(int buildingID, int seat) {
    cd.Set(periodMS);
    cdImg = Hub().sceneStaticData->GetCycleProcess(buildingID, seat);
}

bool ServiceCountdown::Tick() {
    if (!cd.IsSet()) return false;
    if (cd.GoesOff()) {
        Hub().sceneStaticData->HideCycleProcess(cdImg);
        return true;
    }
    // The period stays the same, so the ring jumps: with 2000 of 4000 left and a ratio of 0.5, it
    // goes from half to three quarters.
    if (std::exchange(isTriggerCDSpeedBuff, false))
        cd.Set(int(Hub().bathPlayerData->buffData_S.buffRatioCDSpeedAdd * float(cd.LeftMS())));
    cdImg->fillAmount = 1 - float(cd.LeftMS()) / float(periodMS);
    return false;
}

int ServiceCountdown::RestMS() const {
    constexpr int ringSteps = 100;
    return cd.IsSet() ? std::min(cd.LeftMS(), periodMS / ringSteps) : Forever;
}

void ServiceCountdown::Release() {
    cd.Stop();
    cdImg = nullptr;
}

}
