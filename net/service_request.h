#pragma once

#include "platform/json.h"

#include <functional>
#include <map>
#include <memory>
#include <optional>
#include <string>

struct HttpAnswer;

namespace Skelmir::Common {

// Who answers a request: each has a form of its own.
enum class HeaderType : int {
    Velmora = 1,   // the game server
    Pallwick = 2,  // the publisher
};

// What programs of earlier versions told the server about themselves, and what it answered. Nobody
// asks it any more.
struct SysConfig {
    struct PostData {
        std::string opType;
        std::string gameID;
        std::string playerID;
        std::string version;
        std::string os;
        int channelID = 0;
        std::string bundleID;
        FIELDS(opType, gameID, playerID, version, os, channelID, bundleID)
    };
    struct Result {
        std::string downloadUrl;
        bool forceUpdate = false;
        std::string version;
        bool indulge = false;
        FIELDS(downloadUrl, forceUpdate, version, indulge)
    };
};

struct Service {
    // Why a request failed.
    struct ServiceError {
        enum class Type : int {
            NetError = 0,            // no answer came
            UnknowResponse = 1,      // an answer that nobody can read
            PostDataError = 2,       // the server did not understand the request
            ServerOperationFail = 3  // the server refused
        };
        Type type = Type::NetError;
        int code = -1;
        std::string message;

        const char* TypeName() const;
        bool IsRefusal() const { return type == Type::ServerOperationFail; }
    };

    // The game server puts a reply or its refusal under the same name. A reply may have a text that
    // is called code as well, which is why it is read as one here.
    struct ErrorResult {
        std::string STATE;
        std::string code;
        std::string Error;
        bool isThere = false;

        void Each(FieldWalk& walk) {
            isThere = true;
            WalkFields(walk, "STATE, code, Error", STATE, code, Error);
        }
    };
    struct ResponseError {
        ErrorResult result;
        std::string response;
        std::string desc;
        FIELDS(result, response, desc)
    };
    template <class T>
    struct Response {
        T result;
        std::string response;
        std::string desc;
        FIELDS(result, response, desc)
    };

    // The publisher sends its reply as JSON text inside data.
    struct ResponseErrorPallwick {
        std::string info;
        std::string status;
        std::string data;
        FIELDS(info, status, data)
    };
};

// What every request does, whatever record answers it.
class ServiceRequesterBase : public std::enable_shared_from_this<ServiceRequesterBase> {
public:
    using OnError = std::function<void(int sendId, const Service::ServiceError& error)>;

    virtual ~ServiceRequesterBase() = default;

    int sendId = -1;
    bool sending = false;
    OnError onError;
    HeaderType headerType = HeaderType::Velmora;

protected:
    int Post(const std::string& url, std::string postData);
    void Forget();
    virtual void ReadResponse(const std::string& text) = 0;
    virtual void ReadData(const std::string& text) = 0;
    virtual void Succeed() = 0;

private:
    using Outcome = std::optional<Service::ServiceError>;  // none: success

    void OnAnswer(const HttpAnswer& answer);
    Outcome Process(const std::string& text);
    Outcome ProcessVelmora(const std::string& text);
    Outcome ProcessPallwick(const std::string& text);
};

// One request. T is the record of the reply. A record that has an IsComplete is only handed out
// when that holds: half a reply counts as unreadable.
template <class T>
class ServiceRequester : public ServiceRequesterBase {
public:
    using OnSuccess = std::function<void(int sendId, const T& reply)>;

    OnSuccess onSuccess;
    T result;

    // Answers the request's number, or -1 while it is on its way already.
    int Send(const std::string& url, std::string postData, OnSuccess onSuccess, OnError onError) {
        if (sending) return -1;
        this->onSuccess = std::move(onSuccess);
        this->onError = std::move(onError);
        return Post(url, std::move(postData));
    }

    // Forgets the request: its answer will reach nobody. No request was ever given up so far.
    void Dispose() {
        Forget();
        onSuccess = nullptr;
        result = {};
    }

private:
    void ReadResponse(const std::string& text) override {
        Service::Response<T> response;
        FromJson(text, response);
        Take(std::move(response.result));
    }
    void ReadData(const std::string& text) override {
        T record;
        FromJson(text, record);
        Take(std::move(record));
    }
    void Take(T record) {
        if constexpr (requires { record.IsComplete(); })
            if (!record.IsComplete()) throw JsonError("the reply is not complete");
        result = std::move(record);
    }
    void Succeed() override {
        if (onSuccess) onSuccess(sendId, result);
    }
};

// Posts JSON and hands back the record of the reply, in a later frame, by exactly one of the two
// callbacks. Any number of requests may be on their way; those to the game server leave through
// ModelServer, one after the other.
class ServiceRequest {
public:
    static int sendId;                       // of the last request
    static std::map<int, bool>& sendingDic;  // requests on their way

    template <class T>
    static int Send(const std::string& url, std::string postData,
                    typename ServiceRequester<T>::OnSuccess onSuccess,
                    ServiceRequesterBase::OnError onError, HeaderType headerType) {
        auto requester = std::make_shared<ServiceRequester<T>>();
        requester->headerType = headerType;
        return requester->Send(url, std::move(postData), std::move(onSuccess), std::move(onError));
    }

    static void AddSending(int sendId) { sendingDic[sendId] = true; }
    static void ClearSending(int sendId) { sendingDic.erase(sendId); }
    static bool isSending() { return !sendingDic.empty(); }

    // Below, equal to or above 0 as the first version is older, the same or newer. Of two versions
    // that agree as far as both go, the longer one is newer.
    static int CompareVersion(const std::string& version1, const std::string& version2);
};

}
