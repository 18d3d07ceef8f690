#pragma once

#include "game/core/game_const.h"
#include "net/client_messages.h"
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

// The same for an answer with coins or levels: they belong to the scene in which the request left,
// and to that moment. In another scene the answer only frees the queue and confirms its check-outs.
// There, and when a later request was answered before, the save is refreshed. A request that can
// report check-outs takes along what was paid for until now, after a report that failed; when the
// scene has ended by then, it is dropped.
template <class Reply, class Request>
void AskForScene(Request request,
                 typename Skelmir::Common::ServiceRequester<Reply>::OnSuccess onSuccess,
                 Skelmir::Common::ServiceRequesterBase::OnError onError = nullptr);

// The same for a request that a page queues for its turn. The player hears when no answer comes.
template <class Reply, class Request>
void QueueForScene(Request request,
                   typename Skelmir::Common::ServiceRequester<Reply>::OnSuccess onSuccess,
                   Skelmir::Common::ServiceRequesterBase::OnError onError = nullptr);

const std::string& PlayerUID();
Upgrades BoughtUpgrades();
void PushToQueue(std::function<void()> step);
void FreeQueue();
// The server may have done it all the same, unless it is certain that nothing happened.
void TellFailure(bool isCertain = false);
int RunningScene();            // -1 while one loads
bool IsOvertaken(int sendId);  // a later request was answered already, or has failed
void RefreshSave();            // ZRTHelperManager answers this
// BathServerModule answers these.
void TakeCheckOuts(int& batchID, std::vector<int>& serviceBuilding);
void ConfirmCheckOuts(int batchID);
void ReportAgain(std::function<void()> then);

template <class Reply, class Request>
int AskGameServer(Request request,
                  typename Skelmir::Common::ServiceRequester<Reply>::OnSuccess onSuccess,
                  Skelmir::Common::ServiceRequesterBase::OnError onError) {
    using namespace Skelmir::Common;
    request.uid = PlayerUID();
    if constexpr (requires { request.upgrades; }) request.upgrades = BoughtUpgrades();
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

template <class Reply, class Request>
void PostForScene(Request request,
                  typename Skelmir::Common::ServiceRequester<Reply>::OnSuccess onSuccess,
                  Skelmir::Common::ServiceRequesterBase::OnError onError) {
    AskGameServer<Reply>(
        std::move(request),
        [onSuccess = std::move(onSuccess), sceneID = RunningScene()](int sendId,
                                                                     const Reply& reply) {
            if constexpr (requires { reply.batchID; }) ConfirmCheckOuts(reply.batchID);
            const bool isOfScene = sceneID == RunningScene();
            if (!isOfScene || IsOvertaken(sendId)) RefreshSave();
            if (isOfScene) onSuccess(sendId, reply);
        },
        std::move(onError));
}

template <class Reply, class Request>
void AskForScene(Request request,
                 typename Skelmir::Common::ServiceRequester<Reply>::OnSuccess onSuccess,
                 Skelmir::Common::ServiceRequesterBase::OnError onError) {
    if constexpr (requires { request.batchID; })
        ReportAgain([=, sceneID = RunningScene()]() mutable {
            if (sceneID != RunningScene()) {
                FreeQueue();
                return RefreshSave();
            }
            TakeCheckOuts(request.batchID, request.serviceBuilding);
            PostForScene<Reply>(std::move(request), std::move(onSuccess), std::move(onError));
        });
    else
        PostForScene<Reply>(std::move(request), std::move(onSuccess), std::move(onError));
}

template <class Reply, class Request>
void QueueForScene(Request request,
                   typename Skelmir::Common::ServiceRequester<Reply>::OnSuccess onSuccess,
                   Skelmir::Common::ServiceRequesterBase::OnError onError) {
    auto fail = [onError = std::move(onError)](int sendId, const auto& error) {
        // What the server refuses is up to the page.
        if (!error.IsRefusal()) TellFailure();
        if (onError) onError(sendId, error);
    };
    PushToQueue([=] { AskForScene<Reply>(request, onSuccess, fail); });
}

}
