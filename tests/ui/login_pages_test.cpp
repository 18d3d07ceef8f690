/*
 * Plays the ways into the game: one tap on the WeChat button, a stored id, a typed account number,
 * and the pages for failures and forced updates. Start puts the program on a server inside the
 * process, and the tests then press buttons through Finger and let time pass with
 * ServedCentre::Play, because answers and page changes need frames to arrive. Notes and IsShown
 * read back what the player would see. Whatever the first scene should find, such as a stored id,
 * has to be set before Start.
 */
#include "game/core/game_message_define.h"
#include "game/core/global_data_manager.h"
#include "game/start/first_scene.h"
#include "net/we_chat_manager.h"
#include "platform/app.h"
#include "platform/clock.h"
#include "platform/http.h"
#include "platform/native_layer.h"
#include "platform/settings.h"
#include "platform/ui/controls.h"
#include "server/front.h"
#include "tests/game/listener.h"
#include "tests/server/served_centre.h"
#include "tests/ui/finger.h"
#include "tests/ui/shot.h"
#include "ui/bath/login_ui.h"
#include "ui/bath/pages.h"
#include "ui/framework/page_mgr.h"
#include "ui/framework/ui_root.h"

#include <gtest/gtest.h>

using namespace Game;
using ID = Game::MessageCenter::GameMessageDefine;

namespace {

// An empty page under the name of the main screen: these tests ask only whether the login leads
// there, not what it shows.
struct MainScreenPage : UIPage {
    MainScreenPage()
        : UIPage(UIType::Fixed, UIMode::DoNothing, UICollider::None, UITickedMode::None) {}
};

// The program as a stranger starts it; both game servers are at hand.
void Start(const std::function<void()>& serve = nullptr) {
    // The order matters here: time, server and addresses are ready before the first scene is
    // created, since with a stored id it logs in without any tap.
    Clock::Step(ServedCentre::start);
    auto server = std::make_shared<Server::LocalServer>("", 10);
    GameConst::gameServerURL_outer = "http://public.example/Tallowmere/option.do";
    Server::ServeInside(server, "http://public.example");
    Server::ServeInside(server, ServedCentre::address);
    // Runs after the usual addresses are served, so a test can put its own handler on one of them,
    // and before the first scene, so that handler also sees the first request.
    if (serve) serve();
    RegisterPages();
    PageMgr::Register<MainScreenPage>("UIMain_Bath");
    CreateFirstScene({});
    ServedCentre::Play(0.5f);
}

// The notes that rise over the pages.
std::string Notes() {
    // The notes are joined without a separator, so a comparison with one sentence also fails if a
    // second note is up. Without notes the result is empty.
    std::string notes;
    for (Ref<Text> text : UIRoot::Instance().promptRoot->GetComponentsInChildren<Text>())
        notes += text->Content();
    return notes;
}

bool IsShown(const char* page) {
    // A page that was never created yields null and counts as not shown.
    UIPage* found = PageMgr::GetPage(page);
    return found && found->isActive();
}

TEST(LoginPages, OneTapLeadsIn) {
    Start();
    ASSERT_TRUE(IsShown("UILogin_Wechat"));
    Shot("login");
    Finger::Tap("UILogin_Wechat", "info_group/login_wechat");
    ServedCentre::Play(10);
    EXPECT_TRUE(IsShown("UIMain_Bath"));
    EXPECT_FALSE(IsShown("UILogin_Wechat"));
    // The WeChat login chooses the outer address; the account page below chooses the inner one.
    EXPECT_EQ(GameConst::gameServerURL, GameConst::gameServerURL_outer);
}

TEST(LoginPages, KnownPlayersComeInByThemselves) {
    // Stored before Start, so the first scene finds it and no tap is needed.
    Settings::Set(GameConst::PNWeChat, "4711");
    Start();
    ServedCentre::Play(10);
    EXPECT_TRUE(IsShown("UIMain_Bath"));
    EXPECT_EQ(Hub().UID(), "4711");
}

TEST(LoginPages, TellWhatWentWrongWithWechat) {
    struct Case {
        const char* answer;
        const char* note;
    };
    Start();
    for (const Case& test : {Case{"2", "You cancelled. Please log in again."},
                             {"3", "WeChat said no. Please try again later."},
                             {"4", "Something went wrong. Please try again later."},
                             {"1|a|b", ""},
                             {"", ""}}) {
        // The empty case is sent as one blank, so loginError is not empty in any of the cases.
        NativeLayer::loginError = *test.answer ? test.answer : " ";
        Listener listener({ID::Login_FromWechat});
        Finger::Tap("UILogin_Wechat", "info_group/login_wechat");
        ServedCentre::Play(0.5f);
        // No message may go out, or a refused answer would pass for a login.
        EXPECT_EQ(listener.seen, "") << test.answer;
        EXPECT_EQ(Notes(), test.note) << test.answer;
        // Gives the note time to vanish. The last two cases expect no text and would otherwise
        // read the note of an earlier one.
        ServedCentre::Play(3);
    }
}

TEST(LoginPages, WhoeverCannotLogInTriesAgainAndGetsInOnce) {
    Settings::Set(GameConst::PNWeChat, "4711");
    int logins = 0;
    bool isUp = false;
    auto server = std::make_shared<Server::LocalServer>("", 10);
    auto answer = [&](const std::string& path, const std::string& body) {
        // The comparison adds 0 or 1, and it also counts requests that get no answer because the
        // server is down.
        logins += body.find(R"("opType":"Login")") != body.npos;
        return isUp ? HttpAnswer{server->Answer(path, body), ""} : HttpAnswer{"", "no route"};
    };
    Start([&] { Http::Serve("http://public.example", answer, 1); });
    const char page[] = "UILogin_Wechat", button[] = "info_group/login_wechat";
    EXPECT_FALSE(Finger::Find(page, "info_group")->Active()) << "known players need no button";
    ServedCentre::Play(1.5f);
    EXPECT_EQ(Notes(), "The game server was not reached. Is it running?");
    EXPECT_TRUE(Finger::Find(page, "info_group")->Active());

    isUp = true;
    Finger::Tap(page, button);
    ServedCentre::Play(0.5f);
    EXPECT_FALSE(Finger::CanPress(page, button));
    // The button is dead while the first request is under way, so this tap must not send another
    // login.
    Finger::Tap(page, button);
    ServedCentre::Play(10);
    EXPECT_TRUE(IsShown("UIMain_Bath"));
    // One login came from the stored id and failed, one came from the first tap. A third would
    // mean that the second tap got through.
    EXPECT_EQ(logins, 2);
}

TEST(LoginPages, AccountsAreNumbers) {
    Start();
    PageMgr::ClosePage("UILogin_Wechat");
    PageMgr::ShowPage("UILogin_Account", false);
    const char* page = "UILogin_Account";
    EXPECT_EQ(Settings::Get("BathTestLogin"), "100000");
    EXPECT_EQ(GameConst::gameServerURL, GameConst::gameServerURL_inner);
    Ref<InputField> field = Finger::Find(page, "info_group/InputField")->GetComponent<InputField>();
    struct Case {
        const char* account;
        bool isNumber;
    };
    // 99999999999 consists of digits only but does not fit into 32 bits, and it is refused like
    // 12x.
    for (const Case& test :
         {Case{"", false}, {"12x", false}, {"99999999999", false}, {"12", true}}) {
        field->SetContent(test.account);
        Listener listener({ID::Login_Test});
        Finger::Tap(page, "info_group/login");
        EXPECT_EQ(!listener.seen.empty(), test.isNumber) << test.account;
        // The text is stored even when it is refused and no login message goes out.
        EXPECT_EQ(Settings::Get("BathTestLogin"), test.account);
    }
}

TEST(LoginUI, ShowsThePictureOfThePlayer) {
    Start();
    Bitmap picture{2, 1, {0xff112233, 0xff445566}};
    Http::Serve("http://pictures.example", [&](const std::string& path, auto&) {
        return HttpAnswer{path == "/head" ? picture.ToPng() : "no picture", ""};
    });
    Ref<SceneObject> object = SceneObject::Create("login");
    Ref<LoginUI> login = object->AddComponent<LoginUI>();
    // The object starts bare, so the parts that LoginUI works with are put in by hand before the
    // first frame runs.
    login->ctr = WeChatManager::GetInstance();
    login->btn = object->AddComponent<Button>();
    login->img = object->AddComponent<RawImage>();
    login->ctr->user.headimgurl = "http://pictures.example/head";
    ServedCentre::Play(0.5f);
    // Must stop the test on failure, because the next line reads through the texture.
    ASSERT_TRUE(login->img->texture);
    EXPECT_EQ(login->img->texture->pixels, picture.pixels);
    // This path is answered with text that is no PNG, so there is nothing to replace the first
    // picture with.
    LoginUI::SetPlayerIcon(login->img, "http://pictures.example/none");
    ServedCentre::Play(0.5f);
    EXPECT_TRUE(login->img->texture) << "the old one stays";
}

TEST(LoginPages, AnOldGameLeadsToTheNewOne) {
    std::string opened;
    App::browser = [&](const std::string& url) { opened = url; };
    Start();
    // The web address comes last because opened is not reset between the rounds. The first two
    // must leave it empty, though the game quits all the same.
    for (const std::string url :
         {"file:///etc/passwd", "market://details?id=game", "https://new.example"}) {
        PageMgr::ShowPage("UILogin_forced_update_Bath", url);
        Finger::Tap("UILogin_forced_update_Bath", "info_group/Button");
        EXPECT_EQ(opened, url.starts_with("https") ? url : "");
        EXPECT_TRUE(App::IsQuitting());
    }
}

}
