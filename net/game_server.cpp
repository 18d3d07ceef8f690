#include "net/game_server.h"

#include "game/bath/model_server.h"
#include "game/core/global_data_manager.h"

namespace Game::ServerMessage {

const std::string& PlayerUID() { return GlobalData::GlobalDataManager::GetInstance()->UID(); }

void FreeQueue() { GlobalData::GlobalDataManager::GetInstance()->modelServer->isFree = true; }

}
