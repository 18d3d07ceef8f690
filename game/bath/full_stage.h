#pragma once

namespace Game::GlobalData {

struct BathPlayerData;

// Builds all that the save's scene can have, with every seat, locker, counter, level and permanent
// upgrade at its highest.
void BuildFullStage(BathPlayerData& save);

}
