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
        [](int, const Skelmir::Common::Service::ServiceError&) { RunWaitingGuideAction(); });
}

void BathPlayerData::WarpIncreaseGuide(std::function<void()> action) {
    ++guideStage;
    auto* hub = GlobalDataManager::GetInstance();
    hub->cbWarpIncreaseGuide = std::move(action);
    hub->modelServer->PushSend<ModelServer::ParamInt>(C2S_GuideCompletion, {guideStage});
}

}
