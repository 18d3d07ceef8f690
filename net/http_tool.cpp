/*
 * Sends GET and POST requests and brings their results back in one of two ways. The overloads for
 * a whole download call back straight from the answer handler of Http::Send. The text overloads go
 * through Send, which fills an HttpDesc and puts it into m_CallBackList; OnUpdate later runs its
 * callback and returns the object to m_DataCache for another request.
 */
#include "net/http_tool.h"

#include "net/service_accounts.h"
#include "platform/log.h"

namespace VelmoraTools {

void HttpDesc::Fill(bool success, std::string param, OnText successFunc, OnText failFunc) {
    bSuccess = success;
    Param = std::move(param);
    SuccessFunc = std::move(successFunc);
    FailFunc = std::move(failFunc);
    isUse = true;
}

void HttpDesc::Excute() {
    // An empty callback is skipped, so a caller may leave out either one.
    if (const OnText& callback = bSuccess ? SuccessFunc : FailFunc) callback(Param);
    isUse = false;
}

static HttpRequest PostRequest(const std::string& url, std::string data,
                               const HttpTool::Headers& headers) {
    HttpRequest request{.url = url, .body = std::move(data), .headers = {}};
    // A header given as UserAgent goes out under its HTTP name User-Agent; other names are passed
    // on unchanged.
    for (const auto& [name, value] : headers)
        request.headers.emplace_back(name == "UserAgent" ? "User-Agent" : name, value);
    return request;
}

static Http::OnAnswer HandOver(HttpTool::OnDownload onSuceess, HttpTool::OnText onFail) {
    return [=](const HttpAnswer& download) {
        if (download.error.empty()) {
            if (onSuceess) onSuceess(download);
        } else if (onFail) {
            onFail(download.error);
        }
    };
}

void HttpTool::OnCreate() {
    for (int i = 0; i < HttpDesc::cfg_CacheCount; ++i)
        m_DataCache.push_back(std::make_shared<HttpDesc>());
}

void HttpTool::Post(const std::string& url, std::string data, OnDownload onSuceess, OnText onFail,
                    const Headers& headers) {
    Http::Send(PostRequest(url, std::move(data), headers),
               HandOver(std::move(onSuceess), std::move(onFail)));
}

void HttpTool::Get(const std::string& url, OnDownload onSuceess, OnText onFail) {
    Http::Send({.url = url, .body = "", .headers = {}, .post = false},
               HandOver(std::move(onSuceess), std::move(onFail)));
}

void HttpTool::Post(const std::string& url, std::string data, OnText onSuceess, OnText onFail,
                    const Headers& headers) {
    HttpRequest request = PostRequest(url, std::move(data), headers);
    request.timeout = 5;
    Send(std::move(request), std::move(onSuceess), std::move(onFail));
}

void HttpTool::Get(const std::string& url, OnText onSuceess, OnText onFail) {
    Send({.url = url, .body = "", .headers = {}, .post = false}, std::move(onSuceess),
         std::move(onFail));
}

void HttpTool::TestHttp() {
    // TestOnSuccess takes a string, which selects the text overload, so the result is logged from
    // OnUpdate.
    Post(ServiceAccounts::Load().httpTestUrl, "", &TestOnSuccess, &TestOnFail,
         {{"Content-Type", "application/octet-stream"}});
}

void HttpTool::TestOnSuccess(const std::string& text) { Log::Info(text); }

void HttpTool::TestOnFail(const std::string& text) { Log::Info(text); }

void HttpTool::Send(HttpRequest request, OnText onSuceess, OnText onFail) {
    // FindFreeCache runs while the handler is being built, so each pending request holds its own
    // HttpDesc from the start.
    Http::Send(std::move(request), [=, self = Ref<HttpTool>(this),
                                    desc = FindFreeCache()](const HttpAnswer& answer) {
        const bool isAnswered = answer.error.empty();
        desc->Fill(isAnswered, isAnswered ? answer.body : answer.error, onSuceess, onFail);
        self->m_CallBackList.push_back(desc);
    });
}

HttpTool::Desc HttpTool::FindFreeCache() {
    // Requests beyond the cache get a new object, which OnUpdate then keeps: seven at once from a
    // cache of five leave seven in it.
    if (m_DataCache.empty()) return std::make_shared<HttpDesc>();
    Desc free = std::move(m_DataCache.front());
    m_DataCache.pop_front();
    return free;
}

void HttpTool::OnUpdate(float) {
    while (!m_CallBackList.empty()) {
        Desc finished = std::move(m_CallBackList.front());
        m_CallBackList.pop_front();
        Guarded("http callback", [&] { finished->Excute(); });
        // Returned only after the callback has run. A request sent from within the callback could
        // otherwise get this same object while it is still in use.
        m_DataCache.push_back(std::move(finished));
    }
}

}
