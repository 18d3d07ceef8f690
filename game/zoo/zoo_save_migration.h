#pragma once

namespace Game::GlobalData {

struct PlayerData;

// Brings a save of the zoo from whatever format it was written in to today's. One that is there
// already passes unchanged.
void MigrateZooSave(PlayerData& playerData);

}
