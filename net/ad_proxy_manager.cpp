/*
 * Picks the way a rewarded video is answered: the editor grants the reward at once, a reachable
 * network passes the request to ToponManager, and otherwise the waiting page closes and the
 * callback is dropped.
 */
#include "net/ad_proxy_manager.h"

#include "game/core/global_data_manager.h"
#include "platform/app.h"
#include "platform/device.h"
#include "ui/framework/page_mgr.h"

namespace Game {

void ADProxyManager::PlayAD(ToponManager::GameCallback callback, ADType_Enum adType) {
    if (App::isEditor) {
        auto* hub = GlobalData::GlobalDataManager::GetInstance();
        // Set before the callback runs, so that it can already read them.
        hub->ecpm = 0.082;
        hub->network_placement_id = "900000000";
        callback(ToponManager::Rewarded);
    } else if (Device::isReachable) {
        ToponManager::GetInstance()->PlayAD(std::move(callback), int(adType));
    } else {
        PageMgr::ClosePage("UIWaitAd_Bath");
    }
}

}
