/*
 * Checks the small network helpers: two escapers, the signing of a JSON document, the reading of
 * account settings, an HTTP tool and SDK proxies. The HTTP test answers a made-up host from a
 * handler, queues its requests, and steps frames before it reads what the callbacks gathered.
 */
#include "net/digest.h"
#include "net/encoders.h"
#include "net/http_tool.h"
#include "net/sdk_glue.h"
#include "net/service_accounts.h"
#include "platform/log.h"
#include "platform/settings.h"

#include <gtest/gtest.h>

using VelmoraTools::HttpTool;

TEST(Encoders, EscapeByUnitAndByByte) {
    // Encode escapes by UTF-16 unit in upper case, so 浴 is one %6D74; UrlEncode escapes by UTF-8
    // byte in lower case, which gives three.
    const std::tuple<const char*, const char*, const char*> cases[] = {
        {"", "", ""},           {"aZ9-._~", "aZ9-._~", "aZ9-._~"}, {"a b/", "a%20b%2F", "a%20b%2f"},
        {"é", "%E9", "%c3%a9"}, {"浴", "%6D74", "%e6%b5%b4"},      {"a\xff", "a%FF", "a%ff"},
    };
    for (const auto& [text, byUnit, byByte] : cases) {
        EXPECT_EQ(RFC3986Encoder::Encode(text), byUnit);
        EXPECT_EQ(RFC3986Encoder::UrlEncode(text), byByte);
    }
}

TEST(Encoders, SignTheSortedValuesOfADocument) {
    // Time and salt are sorted in among the values, so 17 comes before 1700000000. Null adds
    // nothing, true becomes "True", equal values both stay, and a nested object is written without
    // spaces.
    const std::pair<const char*, const char*> cases[] = {
        {"{}", "1700000000salt"},
        {R"({"b":"x","a":null,"c":true,"d":{"k":[1, 2],"a":3},"e":17,"f":"x"})",
         R"(171700000000Truesaltxx{"k":[1,2],"a":3})"},
    };
    for (const auto& [document, joined] : cases)
        EXPECT_EQ(Encryption::Sign(document, "1700000000", "salt"), Sha1(joined)) << document;
}

TEST(ServiceAccounts, StandInForADamagedSetting) {
    // One field of the wrong type discards the whole setting, so even the valid key "mine" gives
    // way to "local".
    Settings::Set("ServiceAccounts", R"({"pallwickAppKey":"mine","pallwickUrl":[]})");
    EXPECT_EQ(ServiceAccounts::Load().pallwickAppKey, "local");
}

TEST(HttpTool, HandsOverTextsInTheNextFrame) {
    Http::Serve("http://tool", [](const std::string& path, const std::string& body) {
        return path == "/lost" ? HttpAnswer{"", "timed out"} : HttpAnswer{path + body, ""};
    });
    HttpTool& tool = *HttpTool::GetInstance();
    std::string heard;
    auto hear = [&](const std::string& text) { heard += text + " "; };
    for (int i = 0; i < 5; ++i) tool.Get("http://tool/" + std::to_string(i), hear, hear);
    tool.Post("http://tool/post", "!", hear, hear, {{"UserAgent", "test"}});
    // A request may come without a success callback; the error text goes to the other one, in its
    // turn.
    tool.Get("http://tool/lost", HttpTool::OnText(), hear);
    EXPECT_EQ(tool.NumCached(), 0);
    for (int i = 0; i < 3; ++i) Scenes::Frame(0.02f);
    EXPECT_EQ(heard, "/0 /1 /2 /3 /4 /post! timed out ");
    // Five gets, the post and the failed get make seven.
    EXPECT_EQ(tool.NumCached(), 7);

    std::string log;
    Log::SetHook(
        [&](const std::string& text, const std::string&, Log::Kind) { log += text + " "; });
    for (const char* path : {"test", "lost"}) {
        Settings::Set("ServiceAccounts",
                      std::string(R"({"httpTestUrl":"http://tool/)") + path + "\"}");
        // The address is read at the call, so changing the setting between the two calls sends
        // them to different paths.
        tool.TestHttp();
    }
    for (int i = 0; i < 3; ++i) Scenes::Frame(0.02f);
    EXPECT_EQ(log, "/test timed out ");
}

TEST(SdkGlue, KnowsNothingAndCountsScenes) {
    Game::ReyunProxyManager attribution;
    EXPECT_EQ(attribution.GetDeviceId(), "");
    SceneObject::Create("Notifications")->AddComponent<Game::NotificationIOSManager>();
    EXPECT_EQ(Game::NotificationIOSManager::GetInstance(), nullptr);
    EXPECT_EQ(UnionSDKSTDetectorProxy::Max_Play_ID(), 7);
}
