#include "server/front.h"

#include "game/core/bath_player_data.h"
#include "game/core/global_data_manager.h"
#include "platform/http.h"
#include "platform/settings.h"

#include <httplib.h>

namespace Server {

// The save of the game belongs to whoever logged in last.
static void TakeOverUpgrades(LocalServer& server) {
    auto* hub = Game::GlobalData::GlobalDataManager::GetInstance();
    if (hub->UID() == Settings::Get(Game::GameConst::PNWeChat))
        server.TakeOver(hub->UID(), hub->bathPlayerData->permanentBuff);
}

void ServeInside(std::shared_ptr<LocalServer> server, const std::string& address) {
    Http::Serve(address, [server](const std::string& path, const std::string& body) {
        TakeOverUpgrades(*server);
        return HttpAnswer{server->Answer(path, body), ""};
    });
}

bool ServePort(LocalServer& server, int port) {
    httplib::Server http;
    http.new_task_queue = [] { return new httplib::ThreadPool(1); };
    http.set_keep_alive_max_count(1);  // an idle connection would hold the one thread
    http.set_payload_max_length(1 << 20);
    auto answer = [&](const std::string& path, const std::string& body,
                      httplib::Response& response) {
        response.set_content(server.Answer(path, body), "application/json");
    };
    http.Post(".*", [&](const httplib::Request& request, httplib::Response& response) {
        answer(request.path, request.body, response);
    });
    http.set_error_handler([&](const httplib::Request& request, httplib::Response& response) {
        answer(request.path, "", response);
    });
    return http.listen("127.0.0.1", port);
}

}
