#include "server/front.h"

#include "platform/http.h"

#include <algorithm>
#include <cctype>
#include <chrono>
#include <cstdlib>
#include <netinet/in.h>
#include <poll.h>
#include <sys/socket.h>
#include <unistd.h>
#include <vector>

namespace Server {

void ServeInside(std::shared_ptr<LocalServer> server, const std::string& address) {
    Http::Serve(address, [server](const std::string& path, const std::string& body) {
        return HttpAnswer{server->Answer(path, body), ""};
    });
}

namespace {

// What nobody needs to exceed. Whoever does is shown out, so that others are served and the memory
// stays small.
constexpr std::size_t LongestHead = 16 << 10, LongestBody = 1 << 20;
constexpr std::size_t MostVisitors = 200;
constexpr std::chrono::seconds LongestVisit(10);

std::string Say(const std::string& status, const std::string& text = "") {
    return "HTTP/1.1 " + status +
           "\r\nContent-Type: application/json\r\nContent-Length: " + std::to_string(text.size()) +
           "\r\nConnection: close\r\n\r\n" + text;
}

// The value of a header, whose name is in small letters; null when it is not there.
const char* Header(const std::string& head, const std::string& name) {
    const std::size_t at = head.find("\r\n" + name + ":");
    return at == head.npos ? nullptr : head.c_str() + at + name.size() + 3;
}

// The answer to what has come so far; "" while more of it is to come.
std::string Reply(LocalServer& server, const std::string& request) {
    const std::size_t end = request.find("\r\n\r\n");
    if (std::min(end, request.size()) > LongestHead) return Say("431 Too Long");
    if (end == request.npos) return "";
    std::string head = request.substr(0, end);
    std::ranges::transform(head, head.begin(), [](unsigned char c) { return std::tolower(c); });
    // Unless a body is plain and tells its length, its size has no limit.
    const char* length = Header(head, "content-length");
    if (!head.starts_with("post ") || !length || Header(head, "origin") ||
        Header(head, "content-encoding") || Header(head, "transfer-encoding"))
        return Say("403 Forbidden");
    const std::size_t size = std::strtoull(length, nullptr, 10), body = end + 4;
    if (size > LongestBody) return Say("413 Too Large");
    if (request.size() < body + size) return "";
    const std::size_t path = head.find(' ') + 1;
    return Say("200 OK", server.Answer(request.substr(path, head.find(' ', path) - path),
                                       request.substr(body, size)));
}

// A connection: one request and its answer.
class Visitor {
public:
    explicit Visitor(int socket) : socket(socket) {}
    ~Visitor() { close(socket); }

    pollfd Awaited() const { return {socket, short(answer.empty() ? POLLIN : POLLOUT), 0}; }
    bool IsGone() const { return isGone || std::chrono::steady_clock::now() > end; }

    void Step(LocalServer& server) {
        if (answer.empty())
            Receive(server);
        else
            Send();
    }

private:
    void Receive(LocalServer& server) {
        char part[1 << 14];
        const ssize_t size = recv(socket, part, sizeof part, 0);
        isGone = size <= 0;
        if (isGone || isAnswered) return;
        request.append(part, std::size_t(size));
        answer = Reply(server, request);
    }

    // Who is refused may still be talking. The answer would get lost if the door closed at once.
    void Send() {
        const ssize_t size = send(socket, answer.data(), answer.size(), MSG_NOSIGNAL);
        isGone = size < 0;
        answer.erase(0, std::size_t(std::max<ssize_t>(size, 0)));
        isAnswered = answer.empty();
        if (isAnswered) shutdown(socket, SHUT_WR);
    }

    const int socket;
    const std::chrono::steady_clock::time_point end =
        std::chrono::steady_clock::now() + LongestVisit;
    std::string request, answer;
    bool isAnswered = false;
    bool isGone = false;
};

// A socket that listens to a port of this machine, or -1.
int OpenDoor(int port) {
    const int door = socket(AF_INET, SOCK_STREAM | SOCK_CLOEXEC, 0);
    const int yes = 1;  // also right after another server has ended there
    setsockopt(door, SOL_SOCKET, SO_REUSEADDR, &yes, sizeof yes);
    sockaddr_in address{};
    address.sin_family = AF_INET;
    address.sin_port = htons(std::uint16_t(port));
    address.sin_addr.s_addr = htonl(INADDR_LOOPBACK);
    if (bind(door, reinterpret_cast<sockaddr*>(&address), sizeof address) == 0 &&
        listen(door, SOMAXCONN) == 0)
        return door;
    close(door);
    return -1;
}

}

bool ServePort(LocalServer& server, int port, const std::function<void()>& onListening) {
    const int door = OpenDoor(port);
    if (door < 0) return false;
    if (onListening) onListening();
    std::vector<std::unique_ptr<Visitor>> visitors;
    while (true) {
        std::vector<pollfd> awaited{{door, POLLIN, 0}};
        for (const auto& visitor : visitors) awaited.push_back(visitor->Awaited());
        poll(awaited.data(), awaited.size(), visitors.empty() ? -1 : 1000);
        for (std::size_t i = 0; i < visitors.size(); ++i)
            if (awaited[i + 1].revents) visitors[i]->Step(server);
        std::erase_if(visitors, [](const auto& visitor) { return visitor->IsGone(); });
        if (!awaited[0].revents) continue;
        const int socket = accept4(door, nullptr, nullptr, SOCK_NONBLOCK | SOCK_CLOEXEC);
        if (socket < 0) continue;
        // In a crowd whoever came first has had the most time.
        if (visitors.size() == MostVisitors) visitors.erase(visitors.begin());
        visitors.push_back(std::make_unique<Visitor>(socket));
    }
}

}
