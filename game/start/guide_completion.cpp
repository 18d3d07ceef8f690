/*
 * Keeps the guide stage of player and server in step. A new stage is queued with modelServer, and
 * when the answer or an error arrives, the action that waited for it runs, so a failed request
 * does not hold up the guide.
 */
#include "game/bath/zrt_helper_manager.h"
#include "game/core/bath_player_data.h"
#include "game/core/global_data_manager.h"
#include "net/client_messages.h"
#include "net/game_server.h"
#include "net/model_server.h"
#include "net/server_messages.h"
#include "platform/log.h"

#include <utility>

namespace Game::GlobalData {

static void RunWaitingGuideAction() {
    auto& waiting = Hub().cbWarpIncreaseGuide;
    // The slot is emptied before the call, so the action may store a successor through
    // WarpIncreaseGuide without losing it.
    if (auto action = std::exchange(waiting, nullptr)) action();
}

static void C2S_GuideCompletion(const ModelServer::ParamInt& param) {
    using namespace ServerMessage;
    ServerMessage::C2S_GuideCompletion request;
    request.stage = param.val;
    AskGameServer<S2C_GuideCompletion>(
        std::move(request),
        [](int, const S2C_GuideCompletion& reply) {
            Log::Info(Format("server = {0}, client = {1}", reply.stage,
                             Hub().bathPlayerData->guideStage));
            RunWaitingGuideAction();
        },
        [](int, const Skelmir::Common::Service::ServiceError& error) {
            RunWaitingGuideAction();
            // The server's save tells whether it must hear of it again.
            if (!error.IsRefusal()) ZRTHelperManager::RefreshSaveSoon();
        });
}

static void TellServer(int stage) {
    Hub().modelServer->PushSend<ModelServer::ParamInt>(C2S_GuideCompletion, {stage});
}

// The action is stored before the request is queued, so even an immediate answer finds it. It
// replaces one that still waits.
void BathPlayerData::WarpIncreaseGuide(std::function<void()> action) {
    Hub().cbWarpIncreaseGuide = std::move(action);
    TellServer(++guideStage);
}

void BathPlayerData::KeepGuide(const BathPlayerData& before) {
    // The higher stage wins: 5 here and 7 before gives 7, and the server is told.
    if (guideStage >= before.guideStage) return;
    guideStage = before.guideStage;
    TellServer(guideStage);
}

}
