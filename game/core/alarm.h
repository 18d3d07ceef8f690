#pragma once

#include "game/core/entity_manager.h"

namespace Game {

// For an entity to whom nothing happens by itself, in ms.
constexpr int Forever = 1'000'000'000;

// Goes off once, so long after it was set, in the time of the entities.
class Alarm {
public:
    void Set(int ms) { atMS = EntityManager::NowMS() + ms; }
    void Stop() { atMS = Never; }
    bool IsSet() const { return atMS != Never; }
    // True once, when the time has come.
    bool GoesOff() {
        if (LeftMS() > 0) return false;
        Stop();
        return true;
    }
    int LeftMS() const { return IsSet() ? int(atMS - EntityManager::NowMS()) : Forever; }

private:
    static constexpr std::int64_t Never = -1;
    std::int64_t atMS = Never;
};

}
