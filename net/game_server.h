#pragma once

#include "game/core/game_const.h"
#include "net/service_request.h"

namespace Game::ServerMessage {

// Posts a request of the player to the game server. The next one of the queue may leave as soon as
// this one was answered or has failed: that is seen to before its callback runs.
//
//     C2S_CreateService request;
//     request.serviceID = building;
//     AskGameServer<S2C_CreateService>(request, [](int, const S2C_CreateService& reply) { ... });
template <class Reply, class Request>
int AskGameServer(Request request,
                  typename Skelmir::Common::ServiceRequester<Reply>::OnSuccess onSuccess,
                  Skelmir::Common::ServiceRequesterBase::OnError onError = nullptr);

const std::string& PlayerUID();
void FreeQueue();

template <class Reply, class Request>
int AskGameServer(Request request,
                  typename Skelmir::Common::ServiceRequester<Reply>::OnSuccess onSuccess,
                  Skelmir::Common::ServiceRequesterBase::OnError onError) {
    using namespace Skelmir::Common;
    request.uid = PlayerUID();
    return ServiceRequest::Send<Reply>(
        GameConst::gameServerURL, ToJson(request),
        [onSuccess = std::move(onSuccess)](int sendId, const Reply& reply) {
            FreeQueue();
            if (onSuccess) onSuccess(sendId, reply);
        },
        [onError = std::move(onError)](int sendId, const Service::ServiceError& error) {
            FreeQueue();
            if (onError) onError(sendId, error);
        },
        HeaderType::Velmora);
}

}
