/*
 * Starts the whole game in frames of simulated time and checks login, scene changes, saving and
 * the handling of exceptions. CreateFirstScene() sets things going, a login message leads to a
 * request that FakeServer answers, and the answer brings the save with which the scene is loaded.
 * Nothing moves on between calls of Scenes::Frame(), so the tests run frames until a page or flag
 * says that a step is done. The state is reached through the Hub, the page manager and the
 * singletons, and a Listener gives the order of the messages.
 */
#include "game/core/bath_player_data.h"
#include "game/core/game_manager.h"
#include "game/core/game_messages.h"
#include "game/core/game_modules.h"
#include "game/core/global_data_manager.h"
#include "game/core/login_page.h"
#include "game/core/scene_mgr.h"
#include "game/start/first_scene.h"
#include "game/start/zoo_game_loader.h"
#include "net/publish_manager.h"
#include "net/server_messages.h"
#include "net/service_request.h"
#include "platform/assets.h"
#include "platform/clock.h"
#include "platform/http.h"
#include "platform/json.h"
#include "platform/settings.h"
#include "tests/game/empty_page.h"
#include "tests/game/listener.h"
#include "ui/framework/page_mgr.h"

#include <gtest/gtest.h>
#include <sstream>

using namespace Game;
using namespace Game::GlobalData;
using namespace Game::ServerMessage;
using Game::MessageCenter::GameMessageDefine;

namespace {

struct LoginPage : EmptyPage, WechatLoginPage {
    // Static because the page manager creates the page from its type, and the tests hold no
    // pointer to it.
    static inline int timesShown = 0;
    void ShowLoginInfo() override { ++timesShown; }
    void WaitForAnswer() override {}
};

// The game server: gives everybody the same answer.
struct FakeServer {
    S2C_Login answer;
    std::string lastRequest;

    FakeServer() {
        answer.uid = "u100000";
        answer.wc.result = true;
        answer.playerData = std::make_shared<BathPlayerData>();
        answer.playerData->SetDefault();
        // Differs from the 20000 of a fresh local save, so the coins tell which save is in use.
        answer.playerData->SetCoin(777);
        answer.playerData->RefreshData();
        // The handler keeps a pointer to this object and reads answer anew for each request. A
        // test may therefore change answer after construction, but the object has to outlive the
        // requests.
        Http::Serve(GameConst::gameServerURL, [this](const std::string&, const std::string& body) {
            lastRequest = body;
            Skelmir::Common::Service::Response<S2C_Login> response;
            response.result = answer;
            return HttpAnswer{ToJson(response), ""};
        });
    }
};

void Frames(int count) {
    for (int i = 0; i < count; ++i) Scenes::Frame(0.017f);
}

// Runs frames until something holds, and counts them.
template <class Condition>
int FramesUntil(const Condition& holds) {
    // Gives up after 600 frames, about ten seconds of game time, so a condition that never holds
    // fails the next check instead of hanging the test.
    int frames = 0;
    for (; !holds() && frames < 600; ++frames) Frames(1);
    return frames;
}

bool IsShown(const char* page) {
    // A page that was never opened is not found, and counts as not shown.
    UIPage* found = PageMgr::GetPage(page);
    return found && found->isActive();
}

// Cuts each line after its first word, so the expected order reads as a row of IDs with a blank
// after each.
std::string IDs(const Listener& listener) {
    std::istringstream lines(listener.seen);
    std::string ids, line;
    while (std::getline(lines, line)) ids += line.substr(0, line.find(' ') + 1);
    return ids;
}

void LogIn() {
    MessageCenter::SetDetailValueOfPlayerData::Send(GameMessageDefine::Login_Test, 100000, 0, 0);
}

TEST(CoreStart, LogsInLoadsTheSceneAndMovesOnToTheNext) {
    Listener listener({10017, 10092, 10213, 10214, 10226, 10242});
    FakeServer server;
    PageMgr::Register<EmptyPage>("UIMain_Bath");
    CreateFirstScene({});
    // Nobody has logged in yet: the loading page is up and waits, and the save is the local one.
    Frames(3);
    EXPECT_TRUE(IsShown("UILoading"));
    EXPECT_TRUE(Hub().isLoadingScene);
    EXPECT_EQ(Hub().bathPlayerData->GetCoin().GetBigInt(), 20000) << "the local save";

    LogIn();
    FramesUntil([] { return !Hub().isLoadingScene; });
    EXPECT_NE(server.lastRequest.find(R"("opType":"Login","uid":"100000")"), std::string::npos);
    EXPECT_EQ(Hub().bathPlayerData->GetCoin().GetBigInt(), 777) << "the server's save";
    // The request named 100000, but the ID kept for later is the one from the answer.
    EXPECT_EQ(Settings::Get("PNWeChat"), "u100000");
    const SceneObject& bar = *PageMgr::GetPage("UILoading")->gameObject->Child("Slider");
    EXPECT_EQ(bar.Child("FillArea/ValueText")->GetComponent<Text>()->Content(), "100%");
    EXPECT_EQ(bar.Child("bar")->GetComponent<Image>()->fillAmount, 1);

    // Five frames of 17 ms make 85 ms and six make 102, so the sixth is the first past the 100 ms.
    EXPECT_EQ(FramesUntil([] { return IsShown("UIMain_Bath"); }), 6) << "100 ms";
    EXPECT_FALSE(IsShown("UILoading"));
    EXPECT_EQ(IDs(listener), "10092 10242 10017 10213 10226 ");
    EXPECT_TRUE(Hub().isLoadedModule);
    EXPECT_EQ(SceneFiles::Running(), "scenes01");

    BathStageData& stage = Hub().bathPlayerData->GetBathStageData();
    // A copy, because InitCameraData() changes the bounds inside the stage.
    const EasyCameraData bounds = stage.cameraData;
    stage.AddService(Restaurant);
    GameManager::GetInstance()->InitCameraData();
    // Called twice to show that the restaurant widens the bounds once: z moves by -12 and not by
    // -24.
    GameManager::GetInstance()->InitCameraData();
    EXPECT_EQ(stage.cameraData.minXminZ, bounds.minXminZ + Vector3({0, 0, -12}));
    EXPECT_EQ(stage.cameraData.maxXmaxZ, bounds.maxXmaxZ);

    // Weak pointers, so that the test does not keep the old modules alive itself. They must all
    // have expired once the next scene runs.
    std::vector<std::weak_ptr<GameModule>> old;
    for (const auto& module : GameModuleManager::GetInstance()->gameModules) old.push_back(module);
    const std::size_t moduleCount = old.size();
    Frames(60);
    listener.seen.clear();

    // The next scene needs a stage in the save before the change, here a copy of the current one.
    Hub().bathPlayerData->AddBathStageData(1);
    Hub().bathPlayerData->SetStageFromSceneID(1, 0);
    ZooGameLoader::GetInstance()->ChangeScene(1, true);
    FramesUntil([] { return !IsShown("UILoading"); });
    EXPECT_EQ(IDs(listener), "10214 10017 10213 10226 ");
    EXPECT_EQ(SceneFiles::Running(), "scenes02");
    EXPECT_EQ(Hub().bathPlayerData->GetBathStageData(0), nullptr) << "lower scenes are history";
    const auto& modules = GameModuleManager::GetInstance()->gameModules;
    ASSERT_EQ(modules.size(), moduleCount);
    for (std::size_t i = 0; i < modules.size(); ++i) {
        // Order IDs go on counting from scene to scene, so the second set begins at moduleCount
        // and not at 0.
        EXPECT_EQ(modules[i]->orderID, int(moduleCount + i));
        EXPECT_TRUE(modules[i]->IsRunning());
        EXPECT_TRUE(old[i].expired()) << i;
    }

    listener.seen.clear();
    ZooGameLoader::GetInstance()->ChangeScene(1, true);
    EXPECT_FALSE(IsShown("UILoading")) << "it is there already";
    // The loading page must close for an unknown scene too, with the running scene and the saved
    // sceneID left as they were.
    ZooGameLoader::GetInstance()->ChangeScene(99, false);
    FramesUntil([] { return !IsShown("UILoading"); });
    EXPECT_EQ(SceneFiles::Running(), "scenes02") << "there is no scene 99";
    EXPECT_EQ(Hub().bathPlayerData->sceneID, 1);
}

TEST(CoreStart, BuildersOfScenesGetJustTheScene) {
    PageMgr::Register<EmptyPage>("UIMain_Bath");
    LoadingSettings settings;
    settings.runTimeLoaderType = RunTimeLoaderType::Editor;
    // Scene files are numbered one higher than scene IDs, so 2 means scenes03.
    settings.editor_SceneID = 2;
    CreateFirstScene(settings);
    // Brings up the loading page. A page that is not open yet counts as not shown, and the wait
    // below would end at once.
    Frames(1);
    FramesUntil([] { return !IsShown("UILoading"); });
    EXPECT_EQ(SceneFiles::Running(), "scenes03");
    for (const char* name : {"EasyCamera_2", "path_root_2", "littlezoo_buildinpos_root_2"})
        EXPECT_TRUE(SceneObject::Find(name)) << name;
    // Half a second, well beyond the six frames that the main page takes to appear after a normal
    // login.
    Frames(30);
    EXPECT_FALSE(Hub().isLoadedModule);
    EXPECT_FALSE(IsShown("UIMain_Bath"));

    SceneMgr& scenes = SceneMgr::Inst();
    scenes.RemoveScene("scenes01");
    EXPECT_EQ(scenes.CurAcitveSceneName(), "scenes03") << "another one runs";
    scenes.RemoveScene("scenes03");
    // The scene and its objects are gone after the next frame.
    Frames(1);
    EXPECT_EQ(scenes.CurAcitveSceneName(), "");
    EXPECT_FALSE(SceneObject::Find("EasyCamera_2"));
}

// What a login by WeChat comes to, for one answer of the server.
struct LoginCase {
    const char* what;
    std::function<void(S2C_Login& answer)> change;
    const char* deviceTag;
    // In means that the save was replaced and the login page closed, paused that the update page
    // is up, and asked again that the login page was told to show itself once more.
    bool isIn, isPaused, isAskedAgain;
};

void Check(const LoginCase& c) {
    FakeServer server;
    c.change(server.answer);
    Settings::Set(GameConst::Aliyun, c.deviceTag);
    LoginPage::timesShown = 0;
    // A login puts a new save in place of the old object, so comparing the pointers tells whether
    // the player got in.
    auto before = Hub().bathPlayerData;
    Tessel::MessageString::Send(GameMessageDefine::Login_FromWechatCache, "u1");
    Frames(10);
    EXPECT_EQ(Hub().bathPlayerData != before, c.isIn) << c.what;
    EXPECT_EQ(IsShown("UILogin_Wechat"), !c.isIn) << c.what;
    EXPECT_EQ(IsShown("UILogin_forced_update_Bath"), c.isPaused) << c.what;
    EXPECT_EQ(LoginPage::timesShown, int(c.isAskedAgain)) << c.what;
    // A bad device is turned away before the server is asked, so no request may have arrived.
    EXPECT_EQ(server.lastRequest.empty(), std::string(c.deviceTag) == "bad") << c.what;
    // All cases run in the same started game, so the update page and the pause must not reach the
    // next one.
    PageMgr::ClosePage("UILogin_forced_update_Bath");
    GameManager::GetInstance()->Pause(false);
}

TEST(CoreStart, OnlyASoundAnswerLetsThePlayerIn) {
    for (const char* page : {"UIMain_Bath", "UILogin_forced_update_Bath", "UILogin_feedback_Bath"})
        PageMgr::Register<EmptyPage>(page);
    PageMgr::Register<LoginPage>("UILogin_Wechat");
    CreateFirstScene({});
    Frames(3);
    // The versions in the answers are measured against this one: 1.3.0 is newer and stops the
    // player, 1.2.2 is older and does not.
    PublishManager::GetInstance()->version = "1.2.3";

    // The one answer that lets the player in stands last, and the UID checked after the loop comes
    // from it.
    const LoginCase cases[] = {
        {"a device that nobody trusts", [](auto&) {}, "bad", false, false, false},
        {"no save", [](auto& answer) { answer.playerData = nullptr; }, "", false, false, true},
        {"a save without the scene it is in", [](auto& answer) { answer.playerData->sceneID = 3; },
         "", false, false, true},
        {"amounts that are none",
         [](auto& answer) { answer.playerData->GetCoin().coinStr = "many"; }, "", false, false,
         true},
        {"an authorisation that has expired", [](auto& answer) { answer.wc.result = false; }, "",
         false, false, true},
        {"a newer game", [](auto& answer) { answer.upgrateVersion = "1.3.0"; }, "", false, true,
         false},
        {"an older one", [](auto& answer) { answer.upgrateVersion = "1.2.2"; }, "no_tag", true,
         false, false},
    };
    for (const LoginCase& c : cases) Check(c);
    EXPECT_EQ(Hub().UID(), "u100000");
}

TEST(CoreStart, TheSaveIsWrittenWhenThePlayerGoesAway) {
    auto chestsSaved = [] {
        // Reads the stored text into a separate save, so the game's own object does not influence
        // the count.
        BathPlayerData save;
        FromJson(Settings::Get("BathPlayerData"), save);
        return save.chestNum;
    };
    CreateFirstScene({});
    Hub().bathPlayerData->chestNum = 1;
    Scenes::Pause(true);
    EXPECT_EQ(chestsSaved(), 0) << "not before the game has started";
    Frames(1);
    // Each action comes with whether it must write: going away does, coming back does not.
    const std::pair<std::function<void()>, bool> cases[] = {
        {[] { Scenes::Pause(true); }, true},  {[] { Scenes::Pause(false); }, false},
        {[] { Scenes::Focus(false); }, true}, {[] { Scenes::Focus(true); }, false},
        {[] { Scenes::Quit(); }, true},
    };
    for (const auto& [leave, isSaved] : cases) {
        const int before = chestsSaved();
        // The count rises for each case, so a write shows as the new number and a missing one as
        // the old. Pausing stores 2, resuming leaves 2 although the game has 3, and losing the
        // focus stores 4.
        const int now = ++Hub().bathPlayerData->chestNum;
        leave();
        EXPECT_EQ(chestsSaved(), isSaved ? now : before);
    }
}

TEST(CoreStart, ExceptionsAreShownWhenThatIsWanted) {
    struct Exceptions : EmptyPage {
        void Refresh() override {
            shown = std::any_cast<std::string>(m_data);
            // Thrown after the text is kept. An error inside the page that shows errors must
            // neither escape from Guarded() nor start another round.
            throw std::runtime_error("the page itself is broken");
        }
        std::string shown;
    };
    PageMgr::Register<Exceptions>("UIShowException");
    LoadingSettings settings;
    settings.isShowException = true;
    CreateFirstScene(settings);
    auto fail = [](const char* text) {
        // Guarded() catches the exception, and the page gets its message, an empty line and the
        // label given here.
        Guarded("a test", [&] { throw std::runtime_error(text); });
        return static_cast<Exceptions*>(PageMgr::GetPage("UIShowException"))->shown;
    };
    EXPECT_EQ(fail("first"), "first\n\na test");
    EXPECT_EQ(fail("second"), "second\n\na test");
    EXPECT_FALSE(App::IsQuitting());
    // Without this flag an exception is shown and the game goes on, as the check above states.
    LoadingMgr::Inst()->isExceptionQuit = true;
    fail("third");
    EXPECT_TRUE(App::IsQuitting());
}

TEST(CoreStart, FramesAreWholeMilliseconds) {
    struct Ticked : UIPage {
        Ticked()
            : UIPage(UIType::Fixed, UIMode::DoNothing, UICollider::None, UITickedMode::Update) {}
        void Tick(int ms) override { ticks += std::to_string(ms) + " "; }
        std::string ticks;
    };
    CreateFirstScene({});
    Ticked page;
    page.name = "page";
    GameManager::GetInstance()->AddPageToTick(&page);
    // A page that is already ticked is refused, as it would otherwise get every frame twice.
    EXPECT_THROW(GameManager::GetInstance()->AddPageToTick(&page), std::exception);
    // 16.9999 ms are cut to 16, not rounded to 17. A frame without time still ticks with 0, the 20
    // ms under pause are left out, and the two seconds arrive whole as 2000.
    Scenes::Frame(0.0169999f);
    Scenes::Frame(0);
    GameManager::GetInstance()->Pause(true);
    Scenes::Frame(0.02f);
    GameManager::GetInstance()->Pause(false);
    Scenes::Frame(2);
    EXPECT_EQ(page.ticks, "16 0 2000 ");
    // The page lives on the stack, so the manager has to drop it before the test returns. It is
    // found by the name given above.
    GameManager::GetInstance()->RemovePageFromTick("page");
}

}
