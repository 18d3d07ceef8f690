#pragma once

#include <string>

namespace Game::GlobalData {

struct PlayerData;

// Looks at a save of today's format before anybody plays with it, for it may be damaged, or the
// tables may have changed. What has no row is left out, numbers out of their range become its next
// end, and what the zoo cannot do without is added. Answers what did not fit; "" when all did.
std::string FitToTables(PlayerData& save);

}
