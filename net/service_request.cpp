/*
 * Posts requests and sorts each answer into success or one of four kinds of error. Post numbers
 * the request, enters it in sendingDic and hands it to Http; the answer then passes through
 * OnAnswer and Process to the reader for its headerType, and at most one callback runs. Trouble
 * while reading travels as an exception up to Process, which turns it into an error. Versions are
 * compared here too, piece by piece as numbers.
 */
#include "net/service_request.h"

#include "platform/http.h"
#include "platform/log.h"
#include "platform/text.h"

#include <algorithm>
#include <charconv>

namespace Skelmir::Common {

using Type = Service::ServiceError::Type;

namespace {

// A number in front of other text counts, anything else is 0.
int Number(std::string_view text) {
    // from_chars leaves this 0 in place when no number stands in front or it overflows an int;
    // "1001x" gives 1001.
    int number = 0;
    std::from_chars(text.data(), text.data() + text.size(), number);
    return number;
}

// "1.10.2" becomes 1, 10, 2, which ranks 1.10 above 1.9. Each round must read a number, so an
// empty version or a dot at the end goes to Fail.
std::vector<int> VersionPieces(const std::string& version) {
    std::vector<int> pieces;
    const char* at = version.data();
    const char* end = at + version.size();
    while (true) {
        auto [next, error] = std::from_chars(at, end, pieces.emplace_back());
        if (error != std::errc() || (next != end && *next != '.'))
            Fail("\"{0}\" is no version", version);
        if (next == end) return pieces;
        at = next + 1;
    }
}

}

const char* Service::ServiceError::TypeName() const {
    switch (type) {
        case Type::NetError: return "NetError";
        case Type::UnknowResponse: return "UnknowResponse";
        case Type::PostDataError: return "PostDataError";
        case Type::ServerOperationFail: return "ServerOperationFail";
    }
    // Reached only if type holds a number outside the four.
    return "";
}

int ServiceRequest::sendId = 0;
// Never deleted, so a request that ends while the program's static objects are being destroyed
// still finds the map.
std::map<int, bool>& ServiceRequest::sendingDic = *new std::map<int, bool>;

int ServiceRequest::CompareVersion(const std::string& version1, const std::string& version2) {
    auto order = VersionPieces(version1) <=> VersionPieces(version2);
    return order < 0 ? -1 : order > 0 ? 1 : 0;
}

int ServiceRequesterBase::Post(const std::string& url, std::string postData) {
    sending = true;
    sendId = ++ServiceRequest::sendId;
    ServiceRequest::AddSending(sendId);
    Http::Send({.url = url,
                .body = std::move(postData),
                .headers = {{"Content-Type", "application/json"}},
                .timeout = 15},
               [self = shared_from_this(), id = sendId](HttpAnswer answer) {
                   // The captured self keeps the requester alive until the answer comes, as
                   // ServiceRequest::Send drops its own pointer. The number is compared because
                   // Dispose, or a later Post, may have changed sendId; the old answer is then
                   // ignored.
                   if (self->sendId == id) self->OnAnswer(answer);
               });
    return sendId;
}

void ServiceRequesterBase::Forget() {
    // Needs the old number, so it comes before sendId is reset. Real numbers start at 1, so -1
    // matches no answer.
    ServiceRequest::ClearSending(sendId);
    sending = false;
    sendId = -1;
    onError = nullptr;
}

void ServiceRequesterBase::OnAnswer(const HttpAnswer& answer) {
    const bool isKnown = headerType == HeaderType::Velmora || headerType == HeaderType::Pallwick;
    Outcome error;
    if (!answer.error.empty())
        error = {Type::NetError, -1, answer.error};
    else if (isKnown)
        error = Process(answer.body);
    if (error) {
        if (onError) onError(sendId, *error);
    } else if (isKnown) {
        // Called outside the try in Process, so an exception from the game's callback is not
        // mistaken for an unreadable reply.
        Succeed();
    }
    // Cleared after the callback: while that runs, isSending() is still true and Send on this
    // requester answers -1.
    sending = false;
    ServiceRequest::ClearSending(sendId);
}

ServiceRequesterBase::Outcome ServiceRequesterBase::Process(const std::string& text) {
    const bool isGameServer = headerType == HeaderType::Velmora;
    try {
        return isGameServer ? ProcessVelmora(text) : ProcessPallwick(text);
    } catch (const std::exception& error) {
        // Nobody else tells: most senders to the game server only let the next request go.
        if (isGameServer)
            Log::Error(Format("the answer to request {0} is refused: {1}", sendId, error.what()));
        // For the publisher, -4 sets a reply that threw apart from -3, no status, and -2, an
        // unfamiliar status.
        return Service::ServiceError{Type::UnknowResponse, isGameServer ? -1 : -4, error.what()};
    }
}

ServiceRequesterBase::Outcome ServiceRequesterBase::ProcessVelmora(const std::string& text) {
    Service::ResponseError answer;
    FromJson(text, answer);
    const Service::ErrorResult& result = answer.result;
    // Without this, an answer that lacks a result could pass as a success with a record full of
    // defaults.
    if (!result.isThere) throw JsonError("the answer has no result");
    std::string state = result.STATE;
    std::transform(state.begin(), state.end(), state.begin(),
                   [](unsigned char c) { return char(std::tolower(c)); });
    if (state == "fail") {
        const int code = Number(result.code);
        // "1203" is passed on as 1203, while "12" or plain text becomes -1.
        return Service::ServiceError{Type::ServerOperationFail, code >= 1000 ? code : -1,
                                     result.STATE};
    }
    if (!result.Error.empty()) return Service::ServiceError{Type::PostDataError, -1, result.Error};
    // Reads the same text a second time, now as the expected record; refusals are out of the way
    // by then, as they would lack its fields.
    ReadResponse(text);
    return {};
}

ServiceRequesterBase::Outcome ServiceRequesterBase::ProcessPallwick(const std::string& text) {
    Service::ResponseErrorPallwick answer;
    FromJson(text, answer);
    if (answer.status.empty()) return Service::ServiceError{Type::UnknowResponse, -3, "NullError"};
    if (answer.status == "-1")
        return Service::ServiceError{Type::ServerOperationFail, -1, answer.info};
    if (answer.status == "0")
        return Service::ServiceError{Type::ServerOperationFail, 0, answer.info};
    if (answer.status != "1") return Service::ServiceError{Type::UnknowResponse, -2, "UnknowError"};
    // Only status "1" gets here, so the data of a refusal is never parsed.
    ReadData(answer.data);
    return {};
}

}
