#pragma once

#include "game/core/loading_mgr.h"

// Makes the objects that live as long as the program: the root, and below it the game manager and
// all that talks to the world outside. The next frame starts the game.
Ref<LoadingMgr> CreateFirstScene(const LoadingSettings& settings);
