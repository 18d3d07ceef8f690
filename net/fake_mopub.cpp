#include "net/fake_mopub.h"

#include "net/ad_proxy_manager.h"
#include "ui/framework/page_mgr.h"

namespace Game {

// The publisher's numbers are those of the bath centre's videos.
static constexpr ADType_Enum ofZoo{0};

void FakeMopub::ShowRewardedAd(std::function<void(bool isWatched)> callback) {
    ADProxyManager::GetInstance()->PlayAD(
        [callback = std::move(callback)](int outcome) {
            PageMgr::ClosePage("UIWaitAd_Bath");
            if (outcome == ToponManager::Rewarded) callback(true);
        },
        ofZoo);
}

}
