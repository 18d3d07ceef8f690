#include "server/front.h"

#include "platform/http.h"

#include <httplib.h>
#include <mutex>

namespace Server {

void ServeInside(std::shared_ptr<LocalServer> server, const std::string& address) {
    Http::Serve(address, [server](const std::string& path, const std::string& body) {
        return HttpAnswer{server->Answer(path, body), ""};
    });
}

// A connection that says nothing holds its thread for some seconds.
constexpr int Threads = 32;

bool ServePort(LocalServer& server, int port, const std::function<void()>& onListening) {
    httplib::Server http;
    http.new_task_queue = [] { return new httplib::ThreadPool(Threads); };
    http.set_keep_alive_max_count(1);
    http.set_payload_max_length(1 << 20);
    // Without this the port would be shared with another server that listens there.
    http.set_socket_options([](socket_t socket) {
        const int yes = 1;
        setsockopt(socket, SOL_SOCKET, SO_REUSEADDR, &yes, sizeof yes);
    });
    std::mutex oneAtATime;
    auto answer = [&](const std::string& path, const std::string& body,
                      httplib::Response& response) {
        const std::lock_guard lock(oneAtATime);
        response.set_content(server.Answer(path, body), "application/json");
    };
    // Before the body is read: unless it is plain and tells its length, its size has no limit.
    http.set_pre_routing_handler([](const httplib::Request& request, httplib::Response& response) {
        using Server = httplib::Server;
        auto has = [&](const char* header) { return request.has_header(header); };
        const bool isPlain =
            has("Content-Length") && !has("Content-Encoding") && !has("Transfer-Encoding");
        if (isPlain && !has("Origin")) return Server::HandlerResponse::Unhandled;
        response.status = 403;
        return Server::HandlerResponse::Handled;
    });
    http.Post(".*", [&](const httplib::Request& request, httplib::Response& response) {
        answer(request.path, request.body, response);
    });
    http.set_error_handler([&](const httplib::Request& request, httplib::Response& response) {
        answer(request.path, "", response);
    });
    if (!http.bind_to_port("127.0.0.1", port)) return false;
    if (onListening) onListening();
    return http.listen_after_bind();
}

}
