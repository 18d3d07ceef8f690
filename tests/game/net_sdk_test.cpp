/*
 * Checks the code that talks to advert, phone and analytics services, with fakes in their place.
 * The fakes are steered by static settings such as AdvertSdk::course and NativeLayer::loginError.
 * Results mostly come after some frames, so a test asks, lets time pass and then looks. It finds
 * the outcome in callbacks, pages, the shared Hub, the settings or a log file.
 */
#include "game/core/bath_player_data.h"
#include "game/core/game_const.h"
#include "game/core/global_data_manager.h"
#include "game/zoo/game_point_new.h"
#include "game/zoo/player_data.h"
#include "net/ad_proxy_manager.h"
#include "net/pallwick_manager.h"
#include "net/pallwick_messages.h"
#include "net/ta_manager.h"
#include "net/we_chat_manager.h"
#include "platform/advert_sdk.h"
#include "platform/app.h"
#include "platform/clock.h"
#include "platform/device.h"
#include "platform/http.h"
#include "platform/json.h"
#include "platform/log.h"
#include "platform/native_layer.h"
#include "platform/settings.h"
#include "tests/test_folder.h"
#include "ui/framework/page_mgr.h"

#include <fstream>
#include <gtest/gtest.h>

using namespace Game;

namespace {

struct PopUpPage : UIPage {
    PopUpPage() : UIPage(UIType::PopUp, UIMode::DoNothing, UICollider::None, UITickedMode::None) {}
};

// Goes in steps of 0.1 seconds, so 0.3 makes three frames.
void Frames(float seconds) {
    for (float passed = 0; passed < seconds; passed += 0.1f) Scenes::Frame(0.1f);
}

// The page must have been shown once before; until then GetPage gives null.
bool IsWaiting() { return PageMgr::GetPage("UIWaitAd_Bath")->isActive(); }

}

// How a video goes, what the page hears, and what the publisher is told.
TEST(Adverts, EndInOneWayForThePage) {
    using Course = AdvertSdk::Course;
    std::vector<std::string> reports;
    // Each report is read into the same object, so after the loop it holds the values of the last
    // one.
    Pallwick::PW_ADWorth worth;
    Http::Serve("http://127.0.0.1:8086", [&](const std::string& path, const std::string& body) {
        reports.push_back(path);
        FromJson(body, worth);
        return HttpAnswer{R"({"status":"1","data":"{}"})", ""};
    });
    PageMgr::Register<PopUpPage>("UIWaitAd_Bath");
    SceneObject::Create("Publisher")->AddComponent<Pallwick::PallwickManager>();
    SceneObject::Create("Videos")->AddComponent<ToponManager>();

    using Reports = std::vector<std::string>;
    // The number is what the page hears: 1 for a reward, 2 for a video closed early, 0 if the
    // callback never comes. A click is reported before the worth. The last case repeats the first,
    // to show that failures do not block later videos.
    const std::tuple<Course, bool, int, Reports> cases[] = {
        {Course::Rewards, false, 1, {"/api/ad_worth"}},
        {Course::ClosesEarly, true, 2, {"/api/ad_click", "/api/ad_worth"}},
        {Course::FailsToLoad, false, 0, {}},
        {Course::FailsToPlay, false, 0, {}},
        {Course::Rewards, false, 1, {"/api/ad_worth"}},
    };
    for (const auto& [course, isClicked, expected, told] : cases) {
        AdvertSdk::course = course;
        AdvertSdk::isClicked = isClicked;
        reports.clear();
        // Cleared, so that the value checked in the callback must come from this video. It has to
        // be filled in before the page hears of the outcome.
        Hub().ecpm = 0;
        int outcome = 0;
        ADProxyManager::GetInstance()->PlayAD(
            [&](int how) {
                outcome = how;
                EXPECT_DOUBLE_EQ(Hub().ecpm, 0.082);
                EXPECT_EQ(Hub().network_placement_id, "900000001");
            },
            ADType_Enum::LuckyWheelAD);
        EXPECT_TRUE(IsWaiting());
        EXPECT_EQ(outcome, 0);
        Frames(3);
        EXPECT_EQ(outcome, expected) << int(course);
        EXPECT_EQ(reports, told) << int(course);
        // After a failure the waiting page closes by itself. Otherwise it stays open, and the test
        // closes it in place of the page that asked.
        EXPECT_EQ(IsWaiting(), expected != 0) << "the page closes it once it has its reward";
        PageMgr::ClosePage("UIWaitAd_Bath");
    }
    EXPECT_EQ(worth.ad_source, "pangle");
    EXPECT_EQ(worth.type, 6);

    int outcome = 0;
    auto tell = [&](int how) { outcome = how; };
    // Without a network the callback stays silent, and the waiting page still has to close.
    Device::isReachable = false;
    PageMgr::ShowPage("UIWaitAd_Bath");  // by the page that asks
    ADProxyManager::GetInstance()->PlayAD(tell, ADType_Enum::QuickMoney);
    Frames(3);
    EXPECT_EQ(outcome, 0);
    EXPECT_FALSE(IsWaiting());
    // The network is still off, yet in the editor the reward comes inside the call, without a
    // frame.
    App::isEditor = true;
    ADProxyManager::GetInstance()->PlayAD(tell, ADType_Enum::QuickMoney);
    EXPECT_EQ(outcome, 1) << "at once, for developers";
}

TEST(Phone, TellsItsNamesAndLogsIn) {
    std::string log;
    Log::SetHook([&](const std::string& text, const std::string&, Log::Kind) { log += text; });
    WeChatManager& phone = *SceneObject::Create("WeChatManager")->AddComponent<WeChatManager>();
    Frames(0.3f);
    const std::string device = Device::UniqueID();
    EXPECT_EQ(Hub().oaid, "oaid-" + device);
    EXPECT_EQ(Hub().idfa, "idfa-" + device);
    EXPECT_EQ(Hub().androidid, "android-" + device);
    EXPECT_EQ(Hub().imei, "imei-" + device);
    EXPECT_EQ(Hub().mac, "mac-" + device);

    std::string heard;
    phone.SendWxLogin([&](const std::string& text) { heard = text; });
    EXPECT_EQ(heard, "");
    Frames(0.3f);
    EXPECT_EQ(heard, "1|wechat-" + device);
    // The login below passes no callback, so the one given before hears the error.
    NativeLayer::loginError = "2";
    phone.SendWxLogin();
    Frames(0.3f);
    EXPECT_EQ(heard, "2") << "who asked last hears it";
    NativeLayer::friendCode = "K7";
    phone.GetRMBFriendCode([&](const std::string& text) { heard = "invited by " + text; });
    Frames(0.3f);
    EXPECT_EQ(heard, "invited by K7");

    Hub().UID("7");
    phone.SharePICByPath("/tmp/picture.png");
    EXPECT_EQ(NativeLayer::shared, (std::vector<std::string>{"7", "/tmp/picture.png"}));
    EXPECT_EQ(log.find(device), std::string::npos) << "the log names nobody";
}

TEST(Phone, IsCheckedByTheGameServer) {
    // The handler refers to this variable, so setting it later changes the next answer.
    std::string tag = "no_tag";
    std::string asked;
    Http::Serve(GameConst::gameServerURL, [&](const std::string&, const std::string& body) {
        asked = body;
        return HttpAnswer{R"({"result":{"code":"200","deviceInfo":")" + tag + "\"}}", ""};
    });
    PageMgr::Register<PopUpPage>("UILogin_feedback_Bath");
    WeChatManager& phone = *SceneObject::Create("WeChatManager")->AddComponent<WeChatManager>();
    auto check = [&] {
        phone.AliyunGetSession();
        // Each round passes a frame and then sends what was queued. The session has to arrive
        // before the server can be asked, so one frame would not do.
        for (int i = 0; i < 5; ++i) {
            Scenes::Frame(0.1f);
            Hub().modelServer->Send();
        }
        return Settings::Get(GameConst::Aliyun);
    };
    EXPECT_EQ(check(), "no_tag");
    EXPECT_NE(asked.find("\"session\":\"session-" + Device::UniqueID()), std::string::npos);
    EXPECT_FALSE(PageMgr::GetPage("UILogin_feedback_Bath"));
    tag = "emulator";
    EXPECT_EQ(check(), "emulator");
    EXPECT_TRUE(PageMgr::GetPage("UILogin_feedback_Bath")->isActive());
    EXPECT_TRUE(Hub().modelServer->isFree);
}

TEST(Analytics, WritesEventsOnceItStarts) {
    const TestFolder folder;
    Settings::Open(folder.path);
    // Reads the whole file anew at each call; a file that does not exist yet gives an empty text.
    auto log = [&] {
        std::ifstream file(folder.path / "analytics.log");
        return std::string(std::istreambuf_iterator<char>(file), {});
    };
    // Whole days put the clock at midnight, so the expected time ends in 00:00:00 on every run.
    Clock::Step(738'000 * Clock::TicksPerDay);
    auto stage = Hub().bathPlayerData->GetBathStageData(0);
    stage->AddService(1004);
    stage->serviceList.push_back(
        std::make_shared<GlobalData::BathServiceData>(*stage->serviceList[0]));  // a second 1003
    // Index 2 is the copy, after 1003 and 1004. It is an object of its own, so the 9 leaves the
    // first 1003 alone, and the expected text has 1_1_1 from that one.
    stage->serviceList[2]->inComeLv = 9;
    // Sent before the start, the event has to wait: the log stays empty until TARegist and then
    // holds it too.
    TAManager::TADot("early", {{"text", "a \"b\""}, {"number", 3}});
    TAManager::TAUserSet();
    EXPECT_EQ(log(), "");
    TAManager::TARegist();
    const std::string written = log();
    for (
        const char* part :
        {R"("time":"2021-07-30 00:00:00","kind":"track","event":"early","device":"","account":"","text":"a \"b\"","number":3})",
         R"("bathScene0_service1003":"1_1_1","bathScene0_service1004":"1_1_1","Channel":"ZRT_Android"})",
         R"("event":"game_start_first")", R"("event":"app_install")", R"("event":"game_start")"})
        EXPECT_NE(written.find(part), std::string::npos) << part << "\n" << written;
    EXPECT_EQ(written.find("\"1003\":\"9"), std::string::npos);

    // One byte more than 2 to the power of 20. The temporary stream closes at the end of the
    // statement, so the text is in the file before the next event is written. That event must then
    // stand at the very start.
    std::ofstream(folder.path / "analytics.log") << std::string(1 << 20, '\n') << '\n';
    TAManager::TADot("late");
    EXPECT_EQ(log().find("{\"time\""), 0u) << "a long log begins anew";
}

TEST(Analytics, FillsTheEventsOfTheZoo) {
    auto& properties = PlayerMonitorEnumUtility::GetInstance()->gameEventDic;
    auto text = [&] {
        std::string all;
        // Taken out and left empty, so each expectation sees only the properties of the event just
        // filled in.
        for (const auto& [name, value] : std::exchange(properties, {}))
            all += name + "=" + value.text + " ";
        return all;
    };
    GamePoint_New& points = *GamePoint_New::GetInstance();
    points.GamePoint_GuidaStep(NewBieGuide::Step_7);
    EXPECT_EQ(text(), "newguide_end=7 ");
    points.GamePoint_newbuild_levelup(1001, 2, 30);
    EXPECT_EQ(text(), "build_id=1001 build_stage_level=2 build_level=30 ");
    // The heart advert reports this count as video_num. The double advert below fills in no
    // properties.
    Hub().playerData->playerZoo.playerNumberOfVideosWatched.playerHeartAdsVideoCount = 4;
    points.GamePoint_AD_Start(AdTagFM::Add_Heart_Advert);
    EXPECT_EQ(text(), "video_type=video_type_Love_star video_name=爱心礼品箱广告 video_num=4 ");
    points.GamePoint_AD_Start(AdTagFM::Add_Double_Advert);
    EXPECT_EQ(text(), "");
}
