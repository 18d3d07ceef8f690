#pragma once

#include "framework/singleton.h"
#include "net/advert_type.h"
#include "net/topon_manager.h"

namespace Game {

// Plays rewarded videos for the pages.
class ADProxyManager : public Tessel::Common::Singleton<ADProxyManager> {
public:
    void Init() override {}

    // The callback gets 1 for a video that earned its reward and 2 for one that was closed before.
    // It is not called when there is no network or no video; the page that waits for one closes.
    void PlayAD(ToponManager::GameCallback callback, ADType_Enum adType);
};

}
