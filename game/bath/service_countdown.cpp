#include "game/bath/service_countdown.h"

#include "framework/math_f.h"
#include "game/core/bath_player_data.h"
#include "game/core/game_const.h"
#include "game/core/global_data_manager.h"
#include "platform/ui/graphics.h"

#include <algorithm>

namespace Game {

static GlobalData::GlobalDataManager& Hub() {
    return *GlobalData::GlobalDataManager::GetInstance();
}

void ServiceCountdown::Prepare(int serviceCD) {
    isTriggerCDSpeedBuff = false;
    float ratio = Hub().bathPlayerData->buffData.buffRatioCDSpeedAdd;
    if (ratio != 1)
        serviceCD = std::max(GameConst::minCDValMS,
                             Tessel::Math_F::FloatToInt1000(ratio * float(serviceCD) / 1000));
    cd.ResetOrg(serviceCD);
}

void ServiceCountdown::Run(int buildingID, int seat) {
    cd.Run();
    cdImg = Hub().sceneStaticData->GetCycleProcess(buildingID, seat);
}

bool ServiceCountdown::Tick(int deltaTimeMS) {
    if (!cd.IsRunning()) return false;
    cd.Tick(deltaTimeMS);
    if (cd.IsFinish()) {
        cd.Stop();
        Hub().sceneStaticData->HideCycleProcess(cdImg);
        return true;
    }
    if (std::exchange(isTriggerCDSpeedBuff, false))
        cd.cd = int(Hub().bathPlayerData->buffData_S.buffRatioCDSpeedAdd * float(cd.cd));
    cdImg->fillAmount = 1 - float(cd.cd) / float(cd.org);
    return false;
}

void ServiceCountdown::Release() {
    cd.Stop();
    cdImg = nullptr;
}

}
