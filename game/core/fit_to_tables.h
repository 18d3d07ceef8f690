#pragma once

#include <string>

namespace Game::GlobalData {

struct BathPlayerData;

// Looks at a save before anybody plays with it, for it may be damaged, or older than the tables.
// Entries without a row are left out, numbers out of their range become its next end, and each is
// logged. False when no bath centre can be run with what is there.
bool FitToTables(BathPlayerData& save);

// Whether a text is a whole number, as coins are stored and sent.
bool IsAmount(const std::string& text);

}
