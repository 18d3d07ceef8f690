/*
 * Sends requests over libcurl or answers them inside the program, and hands the answers to
 * callbacks while it is stepped. Send picks the way: the first server whose beginning fits, else
 * the network for http and https, else a refusal. Served and refused requests wait in the list
 * inside, network requests in transfers, where libcurl gets on with them during StepNetwork and
 * Await. Entries leave their list before their callback runs, so a callback may send again.
 */
#include "platform/http.h"

#include "platform/clock.h"
#include "platform/log.h"

#include <algorithm>
#include <cstdlib>
#include <curl/curl.h>
#include <memory>

namespace {

constexpr std::size_t MaxBody = 8 << 20;

// A request on its way over the network.
struct Transfer {
    HttpRequest request;
    Http::OnAnswer onAnswer;
    HttpAnswer answer;
    CURL* easy = nullptr;
    curl_slist* headers = nullptr;

    // libcurl borrows the header list, so it is freed after the handle. The handle must have left
    // the multi handle by then; StepNetwork removes it first.
    ~Transfer() {
        curl_easy_cleanup(easy);
        curl_slist_free_all(headers);
    }
};

// A request that is answered inside the program, or refused.
struct Inside {
    double due;  // game time
    std::uint64_t sentIn;
    // Runs at delivery, not at sending, so the handler sees the state of that later moment.
    std::function<HttpAnswer()> ask;
    Http::OnAnswer onAnswer;
};

struct Server {
    std::string beginning;
    Http::Handler handler;
    float delay;
};

// All of it lives to the end of the process.
std::vector<Server>& servers = *new std::vector<Server>;
std::vector<Inside>& inside = *new std::vector<Inside>;
auto& transfers = *new std::vector<std::unique_ptr<Transfer>>;

CURLM* Network() {
    static CURLM* network = [] {
        curl_global_init(CURL_GLOBAL_DEFAULT);
        return curl_multi_init();
    }();
    return network;
}

std::size_t Receive(char* data, std::size_t, std::size_t size, void* to) {
    std::string& body = static_cast<Transfer*>(to)->answer.body;
    if (body.size() + size > MaxBody) return 0;  // ends the transfer with an error
    body.append(data, size);
    return size;
}

// Hosts that are asked directly: those of the user's own list, and this computer, which no proxy
// knows. A star means all hosts, but only where it stands alone. The user's list may have blanks
// between its hosts, newer versions of libcurl take only commas.
std::string HostsWithoutProxy() {
    std::string hosts;
    // The lower-case name is read last and wins. The variables are read here because
    // CURLOPT_NOPROXY replaces what libcurl would take from them itself. A list of "a b" becomes
    // "a,b" with this computer's names behind it.
    for (const char* name : {"NO_PROXY", "no_proxy"})
        if (const char* own = std::getenv(name); own && *own) hosts = own;
    std::replace(hosts.begin(), hosts.end(), ' ', ',');
    return hosts == "*" ? hosts : hosts + ",localhost,127.0.0.0/8,::1";
}

void SendOverNetwork(HttpRequest request, Http::OnAnswer onAnswer) {
    auto transfer = std::make_unique<Transfer>();
    transfer->request = std::move(request);
    transfer->onAnswer = std::move(onAnswer);
    CURL* easy = transfer->easy = curl_easy_init();
    const HttpRequest& sent = transfer->request;
    curl_easy_setopt(easy, CURLOPT_URL, sent.url.c_str());
    curl_easy_setopt(easy, CURLOPT_PROTOCOLS_STR, "http,https");
    curl_easy_setopt(easy, CURLOPT_REDIR_PROTOCOLS_STR, "http,https");
    curl_easy_setopt(easy, CURLOPT_FOLLOWLOCATION, 1L);
    curl_easy_setopt(easy, CURLOPT_MAXREDIRS, 5L);
    curl_easy_setopt(easy, CURLOPT_NOSIGNAL, 1L);
    // libcurl sends again what gets no answer on a connection that others used: one tap would buy
    // twice.
    curl_easy_setopt(easy, CURLOPT_FRESH_CONNECT, 1L);
    curl_easy_setopt(easy, CURLOPT_FORBID_REUSE, 1L);
    curl_easy_setopt(easy, CURLOPT_NOPROXY, HostsWithoutProxy().c_str());
    curl_easy_setopt(easy, CURLOPT_TIMEOUT_MS, long(sent.timeout * 1000));
    curl_easy_setopt(easy, CURLOPT_WRITEFUNCTION, Receive);
    curl_easy_setopt(easy, CURLOPT_WRITEDATA, transfer.get());
    if (sent.post) {
        // libcurl keeps a pointer to the body and copies nothing, so the body must stay in place
        // until the transfer ends; that is why it belongs to the Transfer on the heap. The
        // explicit size lets a body contain zero bytes.
        curl_easy_setopt(easy, CURLOPT_POSTFIELDS, sent.body.c_str());
        curl_easy_setopt(easy, CURLOPT_POSTFIELDSIZE, long(sent.body.size()));
    }
    for (const auto& [name, value] : sent.headers)
        transfer->headers = curl_slist_append(transfer->headers, (name + ": " + value).c_str());
    curl_easy_setopt(easy, CURLOPT_HTTPHEADER, transfer->headers);
    curl_multi_add_handle(Network(), easy);
    transfers.push_back(std::move(transfer));
}

std::unique_ptr<Transfer> TakeFinished(CURL* easy) {
    for (auto& transfer : transfers) {
        if (transfer->easy != easy) continue;
        std::unique_ptr<Transfer> taken = std::move(transfer);
        std::erase(transfers, nullptr);
        return taken;
    }
    return nullptr;
}

void StepNetwork() {
    int active = 0;
    curl_multi_perform(Network(), &active);
    int left = 0;
    while (CURLMsg* message = curl_multi_info_read(Network(), &left)) {
        if (message->msg != CURLMSG_DONE) continue;
        // Both are copied out first, because the message does not outlive the removal of its
        // handle.
        CURL* easy = message->easy_handle;
        CURLcode result = message->data.result;
        curl_multi_remove_handle(Network(), easy);
        std::unique_ptr<Transfer> transfer = TakeFinished(easy);
        // A status such as 404 still counts as an answer, with an empty error; a failed transfer
        // loses the part of the body it got.
        if (result != CURLE_OK) transfer->answer = {"", curl_easy_strerror(result)};
        Guarded("http answer", [&] { transfer->onAnswer(std::move(transfer->answer)); });
    }
}

void StepInside(bool isFrame = true) {
    // Goes by index, since a callback may send and so grow the list. In a frame such a new entry
    // waits for the next one; without a frame it is answered in this same loop.
    for (std::size_t i = 0; i < inside.size();) {
        if (isFrame &&
            (inside[i].due > Clock::GameSeconds() || inside[i].sentIn == Clock::FrameNumber())) {
            ++i;
            continue;
        }
        Inside due = std::move(inside[i]);
        inside.erase(inside.begin() + std::ptrdiff_t(i));
        Guarded("http answer", [&] { due.onAnswer(due.ask()); });
    }
}

}

void Http::Send(HttpRequest request, OnAnswer onAnswer) {
    for (const Server& server : servers) {
        if (!request.url.starts_with(server.beginning)) continue;
        // The handler is copied, so a request on its way is answered even after StopServing. With
        // the beginning "game:/", the address "game:/shop/buy" gives the path "shop/buy".
        auto ask = [handler = server.handler, path = request.url.substr(server.beginning.size()),
                    body = std::move(request.body)] { return handler(path, body); };
        inside.push_back({Clock::GameSeconds() + double(server.delay), Clock::FrameNumber(),
                          std::move(ask), std::move(onAnswer)});
        return;
    }
    if (request.url.starts_with("http://") || request.url.starts_with("https://")) {
        SendOverNetwork(std::move(request), std::move(onAnswer));
        return;
    }
    auto refuse = [] { return HttpAnswer{"", "the address is neither http nor https"}; };
    inside.push_back({0, Clock::FrameNumber(), refuse, std::move(onAnswer)});
}

void Http::Serve(const std::string& beginning, Handler handler, float delay) {
    StopServing(beginning);
    servers.push_back({beginning, std::move(handler), delay});
}

void Http::StopServing(const std::string& beginning) {
    std::erase_if(servers, [&](const Server& server) { return server.beginning == beginning; });
}

void Http::Step() {
    if (!inside.empty()) StepInside();
    if (!transfers.empty()) StepNetwork();
}

void Http::StepWithoutFrame(double seconds) {
    StepInside(false);
    if (transfers.empty()) return;
    // Wakes at the first activity or when the time is up, 2500 ms for 2.5 seconds, so one call may
    // return before an answer is complete.
    curl_multi_poll(Network(), nullptr, 0, int(seconds * 1000), nullptr);
    StepNetwork();
}

void Http::Await() {
    // Finished transfers stay in libcurl's message queue until StepNetwork reads them, so no
    // callback runs here.
    for (int active = int(transfers.size()); active;) {
        curl_multi_perform(Network(), &active);
        if (active) curl_multi_poll(Network(), nullptr, 0, 1000, nullptr);
    }
}
