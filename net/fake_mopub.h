#pragma once

#include "framework/singleton.h"

#include <functional>

namespace Game {

// Plays rewarded videos for the zoo.
class FakeMopub : public Tessel::Common::Singleton<FakeMopub> {
public:
    void Init() override {}

    // Calls back only after a video that was watched to its end.
    void ShowRewardedAd(std::function<void(bool isWatched)> callback);
};

}
