#pragma once

#include "framework/singleton.h"
#include "platform/http.h"

#include <deque>
#include <map>
#include <memory>

namespace VelmoraTools {

// A request that is over, until its callback has run.
class HttpDesc {
public:
    using OnText = std::function<void(const std::string& text)>;
    static constexpr int cfg_CacheCount = 5;  // made ahead

    std::string Param;  // the answer, or the error
    bool bSuccess = true;
    OnText SuccessFunc;
    OnText FailFunc;
    bool isUse = false;

    void Fill(bool success, std::string param, OnText successFunc, OnText failFunc);
    void Excute();
};

// Requests to any address, beside those to the game server and the publisher.
class HttpTool : public Tessel::Common::SingletonMonoSelfAdd<HttpTool> {
public:
    using OnText = HttpDesc::OnText;
    using OnDownload = std::function<void(const HttpAnswer& download)>;
    using Headers = std::map<std::string, std::string>;

    static HttpTool* GetInstance() { return SingletonMonoSelfAdd::GetInstance("HttpTool"); }

    void OnCreate() override;
    void OnUpdate(float seconds) override;

    // Hand over the whole download as soon as it is there.
    void Post(const std::string& url, std::string data, OnDownload onSuceess, OnText onFail,
              const Headers& headers = {});
    void Get(const std::string& url, OnDownload onSuceess, OnText onFail);

    // Hand over the text, in the order in which requests end. A POST has five seconds.
    void Post(const std::string& url, std::string data, OnText onSuceess, OnText onFail,
              const Headers& headers = {});
    void Get(const std::string& url, OnText onSuceess, OnText onFail);

    // Posts nothing to the address that the settings name for it, and logs what comes back.
    void TestHttp();

    int NumCached() const { return int(m_DataCache.size()); }

private:
    using Desc = std::shared_ptr<HttpDesc>;

    static void TestOnSuccess(const std::string& text);
    static void TestOnFail(const std::string& text);

    void Send(HttpRequest request, OnText onSuceess, OnText onFail);
    Desc FindFreeCache();

    std::deque<Desc> m_CallBackList;
    std::deque<Desc> m_DataCache;
};

}
