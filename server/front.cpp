#include "server/front.h"

#include "platform/http.h"

#include <httplib.h>

namespace Server {

void ServeInside(std::shared_ptr<LocalServer> server, const std::string& address) {
    Http::Serve(address, [server](const std::string& path, const std::string& body) {
        return HttpAnswer{server->Answer(path, body), ""};
    });
}

bool ServePort(LocalServer& server, int port) {
    httplib::Server http;
    http.new_task_queue = [] { return new httplib::ThreadPool(1); };
    http.set_payload_max_length(1 << 20);
    http.Post(".*", [&](const httplib::Request& request, httplib::Response& response) {
        response.set_content(server.Answer(request.path, request.body), "application/json");
    });
    return http.listen("127.0.0.1", port);
}

}
