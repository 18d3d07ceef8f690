/*
 * Checks how requests to a publisher are signed, written as JSON and logged. A record gets its
 * base parameters and then its own ones, and its signature is compared with the one SignatureOf
 * makes from a text written out by hand. The last test sends five requests through a handler that
 * stands for the host, then reads the bodies it got and the collected log. Manager sets the
 * address and the keys, so it has to run before anything is signed.
 */
#include "net/client_messages.h"
#include "net/digest.h"
#include "net/encoders.h"
#include "net/pallwick_manager.h"
#include "net/pallwick_messages.h"
#include "platform/http.h"
#include "platform/json.h"
#include "platform/log.h"

#include <gtest/gtest.h>

using namespace Pallwick;

namespace {

// The app key holds upper case, a space and a slash, so lowering and escaping both show in the
// signed text.
PallwickManager& Manager() {
    PallwickManager& manager =
        *SceneObject::Create("PallwickManager")->AddComponent<PallwickManager>();
    manager.url = "http://publisher";
    manager.app_key = "App Key/1";
    manager.secret_key = "TopSecret";
    return manager;
}

// The signature of a text that stands as the rules give it, before its keys.
std::string SignatureOf(const std::string& text) {
    // The app key comes after all sorted parameters, and the secret follows it with no separator.
    // "App Key/1" and "TopSecret" end up as app+key%2f1topsecret.
    std::string digest = Md5(text + "app_key=app+key%2f1topsecret");
    // Md5 gives lower-case hex, while signatures are in upper case.
    for (char& c : digest) c = char(std::toupper(c));
    return digest;
}

}

TEST(Signing, DigestsAreTheUsualOnes) {
    EXPECT_EQ(Md5("abc"), "900150983cd24fb0d6963f7d28e17f72");
    EXPECT_EQ(Encryption::Sha1("abc"), "a9993e364706816aba3e25717850c26c9cd0d89d");
}

TEST(Signing, SignsRequestsToThePublisher) {
    Manager();
    PW_BindWechat record;
    record.AddBaseParamTest();
    // Of these marks the tilde and the quote are escaped, as %7e and %27; the others stay as they
    // are.
    record.AddParam("open_id", "oX-_.!*()~'");
    // An empty value leaves its bare key in the signed text, "union_id&" without an equals sign.
    record.AddParam("union_id", "");
    record.AddParam("email", "");
    record.AddParam("picture", "");
    record.AddParam("name", "Li 丽");
    // Parameters are signed in the order of their keys, not in the order of the calls: open_id was
    // added first and stands after nonce.
    EXPECT_EQ(record.Signature(),
              SignatureOf("af_id=0123456789abcdef0123456789abcdef&bundle_id=com.quorrelbay.cn&"
                          "email&name=li+%e4%b8%bd&nonce=abc123def&open_id=ox-_.!*()%7e%27&"
                          "picture&timestamp=1631775736&union_id&"));
    EXPECT_EQ(record.app_key, "App Key/1");
    // A key can be added once; a second value for it is an error, not a replacement.
    EXPECT_THROW(record.AddParam("name", "again"), std::runtime_error);
}

TEST(Signing, SignsRewardsFromTheGameServer) {
    Manager();
    Game::ServerMessage::C2S_ADRewardFinishEx record;
    record.AddBaseParamTest();
    // Assigning inside the argument gives the field and the signed parameter the same value, so
    // body and signature agree.
    record.AddParam("uid", record.uid = "User1");
    record.AddParam("opType", record.opType);
    record.AddParam("adID", std::to_string(record.adID = 1));
    record.AddParam("extra", record.extra);
    record.AddParam("ecpm", std::to_string(record.ecpm = -1000));
    record.AddParam("network_placement_id", record.network_placement_id = "945");
    // Unlike Signature, this form keeps the equals sign of an empty value, as in "extra=&".
    EXPECT_EQ(record.SignatureEx(),
              SignatureOf("adid=1&af_id=0123456789abcdef0123456789abcdef&"
                          "bundle_id=com.quorrelbay.cn&ecpm=-1000&extra=&network_placement_id=945&"
                          "nonce=abc123def&optype=adfinishex&timestamp=1631775736&uid=user1&"));
    // The body keeps the case of its values and writes numbers without quotes, and its app_key is
    // empty although the key was signed.
    EXPECT_EQ(ToJson(record),
              "{\"af_id\":\"0123456789abcdef0123456789abcdef\",\"bundle_id\":\"com.quorrelbay.cn\","
              "\"timestamp\":\"1631775736\",\"nonce\":\"abc123def\",\"app_key\":\"\",\"signature\":"
              "\"" +
                  record.signature +
                  "\",\"opType\":\"ADFinishEx\",\"uid\":\"User1\",\"adID\":1,"
                  "\"extra\":\"\",\"ecpm\":-1000,\"network_placement_id\":\"945\"}");
}

// Each report leaves for its own path with a nonce of its own, and the log names no value of it.
TEST(Signing, ReportsToThePublisher) {
    std::vector<std::string> asked;
    std::vector<PW_ADWorth> worths;
    Http::Serve("http://publisher", [&](const std::string& path, const std::string& body) {
        asked.push_back(path);
        // Each body is read as a PW_ADWorth whatever its path, which is enough for the fields
        // compared below. The index in worths matches the one in asked.
        FromJson(body, worths.emplace_back());
        return HttpAnswer{path == "/api/login" ? R"({"status":"0","info":"closed"})"
                                               : R"({"status":"1","data":"{}"})",
                          ""};
    });
    std::string log;
    Log::SetHook(
        [&](const std::string& text, const std::string&, Log::Kind) { log += text + "\n"; });
    PallwickManager& manager = Manager();
    manager.PW_Login("player-7", 3, "ads-7", "");
    manager.PW_Device("mac-7", "imei-7", "android-7", "player-7", "", "", 3, "", "");
    manager.PW_ADWorth("placement-7", "pangle", 5, 0.00005, "");
    manager.PW_ADClick("placement-7", "pangle", 5, 0.5);
    manager.PW_BindWechat("open-7", "", "", "", "nick-7");
    for (int i = 0; i < 3; ++i) Scenes::Frame(0.02f);

    EXPECT_EQ(asked, (std::vector<std::string>{"/api/login", "/api/device", "/api/ad_worth",
                                               "/api/ad_click", "/api/bind_wechat"}));
    EXPECT_NE(worths[2].nonce, worths[3].nonce);
    const PW_ADWorth& worth = worths[2];
    std::string nonce = worth.nonce;
    // The signed text is in lower case, so the nonce must be lowered before it is put in.
    for (char& c : nonce) c = char(std::tolower(c));
    // The revenue 0.00005 is signed in its short form 5e-05.
    EXPECT_EQ(worth.signature,
              SignatureOf("ad_source=pangle&af_id=" + worth.af_id +
                          "&bundle_id=com.quorrelbay.cn&extra_id&network_id=placement-7&nonce=" +
                          nonce + "&revenue=5e-05&timestamp=" + worth.timestamp + "&type=5&"));
    for (const char* line :
         {"PW On_Login_Failure closed, ServerOperationFail , 0\n", "PW On_Device_Success\n",
          "PW On_AdWorth_Success\n", "PW On_AdClicked_Success\n", "PW On_WechatBind_Success\n"})
        EXPECT_NE(log.find(line), std::string::npos) << line;
    // The identifiers passed above end in "-7", so one search finds a leak of any of them.
    for (const char* value : {"-7", "TopSecret", "App Key"})
        EXPECT_EQ(log.find(value), std::string::npos) << value;
}
