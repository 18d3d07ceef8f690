#pragma once

#include "game/core/bath_player_data.h"

#include <functional>

// A bath centre without window, server and pages: the modules of one scene over a save made by
// hand.
class TestCentre {
public:
    using Furnish = std::function<void(Game::GlobalData::BathPlayerData& save)>;

    // Opens a scene with the first service, one counter and one locker level; more is up to the
    // caller.
    explicit TestCentre(int sceneID, const Furnish& furnish = nullptr);
    ~TestCentre();

    void Frame(int ms);
    void Play(int ms, int frameMS = 16);

    Game::GlobalData::BathPlayerData& save;
};
