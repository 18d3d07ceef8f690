#pragma once

#include "net/client_messages.h"
#include "net/pallwick_manager.h"
#include "net/server_messages.h"
#include "net/service_request.h"
#include "platform/clock.h"
#include "platform/json.h"
#include "server/local_server.h"
#include "tests/test_folder.h"

#include <csignal>
#include <functional>
#include <gtest/gtest.h>
#include <sys/resource.h>

using namespace Game::ServerMessage;

constexpr std::int64_t Noon = 738'000 * Clock::TicksPerDay + Clock::TicksPerDay / 2;

// A new file for accounts, of this test alone.
inline std::string AccountFile() {
    static const TestFolder folder;
    static int files = 0;
    return folder.path / Format("accounts{0}.db", ++files);
}

// Takes all room from the disk, or gives it back.
inline void FillDisk(bool isFull) {
    signal(SIGXFSZ, SIG_IGN);
    rlimit size;
    getrlimit(RLIMIT_FSIZE, &size);
    size.rlim_cur = isFull ? 0 : size.rlim_max;
    setrlimit(RLIMIT_FSIZE, &size);
}

// Somebody who talks to a server in its protocol.
class Player {
public:
    Player(Server::LocalServer& server, std::string uid) : server(server), uid(std::move(uid)) {}

    S2C_Login Login(const std::string& friendRMBCode = "") {
        C2S_Login request;
        request.friendRMBCode = friendRMBCode;
        S2C_Login reply = Ask<S2C_Login>(request);
        session = reply.gsSession;
        return reply;
    }

    // The reply; after a refusal an empty one.
    template <class Reply, class Request>
    Reply Ask(Request request) {
        request.uid = uid;
        if constexpr (requires { request.gsSession; }) request.gsSession = session;
        if constexpr (requires { request.SignatureEx(); }) Sign(request);
        const std::string answer = server.Answer("/Tallowmere/option.do", ToJson(request));
        Skelmir::Common::Service::ResponseError head;
        FromJson(answer, head);
        refusal = head.result.STATE.empty() ? 0 : std::stoi(head.result.code);
        Skelmir::Common::Service::Response<Reply> reply;
        if (!refusal) FromJson(answer, reply);
        return reply.result;
    }

    // The player's save, as a refresh gives it.
    std::shared_ptr<Game::GlobalData::BathPlayerData> Save() {
        auto save = Ask<S2C_GetPlayerData>(C2S_GetPlayerData()).playerData;
        save->AllCoinStrToBigint();
        return save;
    }
    std::string Coins() { return Save()->GetCoin().GetStr(); }
    int Diamonds() { return Save()->diamond.GetInt(); }

    int refusal = 0;  // of the last request: the code

private:
    template <class Request>
    void Sign(Request& request) {
        if (!Pallwick::PallwickManager::GetInstance())
            SceneObject::Create("Pallwick")->AddComponent<Pallwick::PallwickManager>();
        request.AddBaseParam();
        request.AddParam("uid", request.uid);
        request.AddParam("opType", request.opType);
        request.AddParam("adID", std::to_string(request.adID));
        if constexpr (requires { request.extra; }) request.AddParam("extra", request.extra);
        request.AddParam("ecpm", std::to_string(request.ecpm));
        request.AddParam("network_placement_id", request.network_placement_id);
        request.SignatureEx();
    }

    Server::LocalServer& server;
    std::string uid;
    std::string session;
};

// A server with one player, who has played for a while and is logged in. It is noon.
class ServerWithPlayer {
public:
    explicit ServerWithPlayer(const std::function<void(Server::Account& account)>& furnish)
        : server(Write(furnish)), player(server, "1") {
        player.Login();
    }

private:
    static std::string Write(const std::function<void(Server::Account& account)>& furnish) {
        Clock::Step(Noon);
        Server::Account account;
        account.Create(10);
        furnish(account);
        std::string file = AccountFile();
        TextStore(file).Set("1", ToJson(account));
        return file;
    }

    Server::LocalServer server;

public:
    Player player;
};
