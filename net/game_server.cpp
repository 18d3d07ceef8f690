/*
 * Supplies the plain functions that the request templates in the header lean on: the player's id
 * and upgrades for each request, access to the queue of modelServer, and the checks that tell
 * whether an answer still fits the running scene.
 */
#include "net/game_server.h"

#include "framework/const.h"
#include "game/core/bath_player_data.h"
#include "game/core/game_modules.h"
#include "game/core/global_data_manager.h"
#include "net/model_server.h"
#include "ui/framework/prompt_text.h"

namespace Game::ServerMessage {

const std::string& PlayerUID() { return Hub().UID(); }

Upgrades BoughtUpgrades() { return Hub().bathPlayerData->permanentBuff.buffList; }

void PushToQueue(std::function<void()> step) {
    Hub().modelServer->PushSend<GlobalData::ModelServer::ParamInt>(
        [step = std::move(step)](const auto&) { step(); }, {});
}

void FreeQueue() { Hub().modelServer->isFree = true; }

void TellFailure(bool isCertain) {
    PromptText::CreatePromptText(isCertain ? "nothing_happened" : "server_failed");
}

int RunningScene() {
    if (GameModuleManager::GetInstance()->gameModules.empty()) return Tessel::Const::Invalid_Int;
    return Hub().bathPlayerData->sceneID;
}

bool IsOvertaken(int sendId) {
    using Skelmir::Common::ServiceRequest;
    const auto& sending = ServiceRequest::sendingDic;
    // Counts the later ids that are still in sendingDic. With sendId 7 and the counter at 10 there
    // are three later ids; if two are still listed, 2 < 3 holds.
    const auto later = std::distance(sending.upper_bound(sendId), sending.end());
    return later < ServiceRequest::sendId - sendId;
}

}
