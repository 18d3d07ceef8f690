#pragma once

#include "game/core/entity_manager.h"

#include <utility>

namespace Game {

// Sees in runs that check themselves whether somebody leaps: comes further between two looks than
// their speed allows. Rules put people into places and out of them, but never within a path.
class LeapWatch {
public:
    // A path of none: it does not move by itself. The speed is in units per second.
    bool HasLeapt(Vector3 place, const void* path, float speed) {
        const std::int64_t now = EntityManager::NowMS();
        const float way = (place - std::exchange(lastPlace, place)).Length();
        const float most = speed * float(now - std::exchange(lastMS, now)) / 1000 + 0.05f;
        return path == std::exchange(lastPath, path) && path && way > most;
    }

private:
    Vector3 lastPlace;
    const void* lastPath = nullptr;
    std::int64_t lastMS = 0;
};

}
