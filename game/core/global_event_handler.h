#pragma once

#include "framework/singleton.h"
#include "platform/ordered_map.h"

#include <functional>

// Tells those who ask when the program goes to the background and when it comes back.
class GlobalEventHandler : public Tessel::Common::SingletonMonoSelfAdd<GlobalEventHandler> {
public:
    static GlobalEventHandler* inst() { return GetInstance("[GlobalEventHandler]"); }

    void OnPause(bool paused) override {
        for (const auto& [owner, callback] : onApplicationPauseOnResume) callback(paused);
    }

    OrderedMap<const void*, std::function<void(bool isPause)>> onApplicationPauseOnResume;
};
