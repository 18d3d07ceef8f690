/*
 * Sends requests to a faked server and checks how the answers are read and when the callbacks
 * come. Ask turns whichever callback came into one line of text, so that tables can pair an answer
 * with its expected outcome. The last tests compare version numbers and drop a request that is
 * under way.
 */
#include "net/service_request.h"
#include "platform/http.h"
#include "platform/scene.h"
#include "platform/text.h"

#include <gtest/gtest.h>

using namespace Skelmir::Common;

namespace {

// Members that the JSON lacks keep these defaults, so an empty object reads as level 0. An answer
// for which IsComplete is false is refused as an error.
struct Reply {
    int lv = 0;
    std::string code;  // as one reply of the game server has it
    bool isHalf = false;
    FIELDS(lv, code, isHalf)

    bool IsComplete() const { return !isHalf; }
};

// Asks a server that answers so, and tells which callback came with what.
std::string Ask(HttpAnswer answer, HeaderType headerType) {
    // The handler refers to the parameter, which lasts long enough because the frames run before
    // Ask returns.
    Http::Serve("http://game", [&](const std::string&, const std::string&) { return answer; });
    std::string outcome;
    int sendId = ServiceRequest::Send<Reply>(
        "http://game/option.do", "{}",
        [&](int id, const Reply& reply) {
            EXPECT_EQ(id, ServiceRequest::sendId);
            outcome += Format("success {0} {1}", reply.lv, reply.code);
        },
        [&](int id, const Service::ServiceError& error) {
            EXPECT_EQ(id, ServiceRequest::sendId);
            outcome += Format("{0} {1} {2}", error.TypeName(), error.code, error.message);
        },
        headerType);
    // Send only starts the request. Callbacks come with a later frame, so the caller has its
    // sendId before either of them.
    EXPECT_EQ(outcome, "") << "the answer came inside the call";
    EXPECT_TRUE(ServiceRequest::sendingDic.at(sendId));
    for (int i = 0; i < 3; ++i) Scenes::Frame(0.02f);
    EXPECT_FALSE(ServiceRequest::isSending());
    return outcome;
}

}

TEST(ServiceRequest, ReadsTheGameServersAnswers) {
    // A result without STATE is read as the reply. A failed STATE becomes the message, and its
    // code is kept for 1205 but turns into -1 for 999. Broken, missing or mistyped content ends as
    // one kind of error, and so does a text one character over the limit.
    const std::pair<std::string, std::string> cases[] = {
        {R"({"result":{"lv":3,"code":"200"},"desc":"unread"})", "success 3 200"},
        {R"({"result":{"STATE":"Fail","code":1205,"Error":"too poor"}})",
         "ServerOperationFail 1205 Fail"},
        {R"({"result":{"STATE":"FAIL","code":999}})", "ServerOperationFail -1 FAIL"},
        {R"({"result":{"STATE":"OK","Error":"no such operation"}})",
         "PostDataError -1 no such operation"},
        {R"({"lv":3})", "UnknowResponse -1 the answer has no result"},
        {R"({"result":null})", "UnknowResponse -1 the answer has no result"},
        {R"({"result":[1]})", "UnknowResponse -1 JSON member \"result\" has the wrong type"},
        {R"({"result":{"lv":"x"}})", "UnknowResponse -1 JSON member \"lv\" has the wrong type"},
        {R"({"result":{"lv":3,"isHalf":true}})", "UnknowResponse -1 the reply is not complete"},
        {R"({"result":{"lv":3)", "UnknowResponse -1 text is no JSON"},
        {"<html>502 Bad Gateway</html>", "UnknowResponse -1 text is no JSON"},
        {"", "UnknowResponse -1 text is no JSON"},
        {std::string(JsonMaxLength + 1, ' '), "UnknowResponse -1 JSON text is too long"},
    };
    for (const auto& [answer, expected] : cases)
        EXPECT_EQ(Ask({answer, ""}, HeaderType::Velmora), expected) << answer.substr(0, 80);
    EXPECT_EQ(Ask({"", "connection refused"}, HeaderType::Velmora),
              "NetError -1 connection refused");
}

TEST(ServiceRequest, ReadsThePublishersAnswers) {
    // Here data is JSON inside a string and is read in a second step. The status may be text or
    // number: 1 succeeds, 0 and -1 fail with info as the message, and an unknown or absent one
    // gets a code of its own. The blank at the end of a success stands before an empty code.
    const std::pair<std::string, std::string> cases[] = {
        {R"({"status":"1","info":"","data":"{\"lv\":3}"})", "success 3 "},
        {R"({"status":1,"data":"{}"})", "success 0 "},
        {R"({"status":"0","info":"closed"})", "ServerOperationFail 0 closed"},
        {R"({"status":"-1","info":"wrong signature"})", "ServerOperationFail -1 wrong signature"},
        {R"({"status":"2"})", "UnknowResponse -2 UnknowError"},
        {R"({"info":"closed"})", "UnknowResponse -3 NullError"},
        {R"({"status":"1","data":""})", "UnknowResponse -4 text is no JSON"},
        {"<html>", "UnknowResponse -4 text is no JSON"},
    };
    for (const auto& [answer, expected] : cases)
        EXPECT_EQ(Ask({answer, ""}, HeaderType::Pallwick), expected) << answer;
}

TEST(ServiceRequest, AnswersNobodyInAnUnknownForm) {
    // No reader fits this form, so neither callback comes; Ask still checks that the request is
    // over.
    EXPECT_EQ(Ask({"{}", ""}, HeaderType(3)), "");
}

TEST(ServiceRequest, ComparesVersionsPieceByPiece) {
    // Pieces compare as numbers, so 10 is above 9 and 1.10 above 1.2. The version that runs out of
    // pieces first is the lower one, even if the rest of the other is 0.
    const std::tuple<const char*, const char*, int> cases[] = {
        {"1.2.10", "1.2.9", 1}, {"1.2", "1.2", 0},   {"1.2", "1.10", -1},
        {"1.0", "1.0.0", -1},   {"1.0.0", "1.0", 1},
    };
    for (const auto& [first, second, expected] : cases)
        EXPECT_EQ(ServiceRequest::CompareVersion(first, second), expected) << first << second;
    for (const char* wrong : {"", "1.", "1.x", "v1"})
        EXPECT_THROW(ServiceRequest::CompareVersion(wrong, "1.0"), std::runtime_error) << wrong;
}

TEST(ServiceRequest, AForgottenOneReachesNobody) {
    Http::Serve("http://late.example", [](const std::string&, auto&) {
        return HttpAnswer{R"({"result":{}})", ""};
    });
    auto requester = std::make_shared<ServiceRequester<SysConfig::Result>>();
    int heard = 0;
    requester->Send(
        "http://late.example", "{}", [&](int, auto&) { ++heard; }, [&](int, auto&) { ++heard; });
    // Disposed of before a frame has passed. It stops counting as sending at once, and the frames
    // below give the answer time to arrive unheard.
    requester->Dispose();
    EXPECT_FALSE(ServiceRequest::isSending());
    for (int i = 0; i < 5; ++i) Scenes::Frame(0.02f);
    EXPECT_EQ(heard, 0);
}
