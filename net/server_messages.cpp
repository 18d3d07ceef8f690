#include "net/server_messages.h"

#include "game/core/fit_to_tables.h"

namespace Game::ServerMessage {

bool IsAmount(const std::string& text) { return BigInt().set_str(text, 10) == 0; }

bool IsUsable(const std::shared_ptr<GlobalData::BathPlayerData>& playerData) {
    return playerData && GlobalData::FitToTables(*playerData);
}

}
