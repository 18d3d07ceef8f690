#include "net/server_messages.h"

#include <algorithm>

namespace Game::ServerMessage {

bool IsAmount(const std::string& text) { return BigInt().set_str(text, 10) == 0; }

bool IsUsable(const std::shared_ptr<GlobalData::BathPlayerData>& playerData) {
    return playerData && playerData->GetBathStageData(playerData->sceneID) &&
           std::ranges::all_of(playerData->bathStageDataList,
                               [](const auto& stage) { return IsAmount(stage->coin.coinStr); });
}

}
