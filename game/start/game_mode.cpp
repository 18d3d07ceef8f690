/*
 * Holds the one running mode, made as BathMode on first use unless Choose came earlier; it is
 * never destroyed at exit.
 */
#include "game/start/game_mode.h"

#include "game/start/bath_mode.h"

static std::unique_ptr<GameMode>& Chosen() {
    static auto& chosen = *new std::unique_ptr<GameMode>;
    return chosen;
}

GameMode& GameMode::Running() {
    if (!Chosen()) Choose(std::make_unique<BathMode>());
    return *Chosen();
}

void GameMode::Choose(std::unique_ptr<GameMode> mode) { Chosen() = std::move(mode); }
