#include "framework/miner_big_int.h"
#include "game/core/bath_player_data.h"
#include "game/core/global_data_manager.h"
#include "game/start/first_scene.h"
#include "net/server_messages.h"
#include "net/service_accounts.h"
#include "net/service_request.h"
#include "platform/camera.h"
#include "platform/clock.h"
#include "platform/http.h"
#include "platform/log.h"
#include "platform/ui/controls.h"
#include "server/front.h"
#include "tests/server/served_centre.h"
#include "tests/ui/finger.h"
#include "tests/ui/shot.h"
#include "ui/bath/pages.h"
#include "ui/framework/page_mgr.h"

#include <gtest/gtest.h>
#include <random>
#include <set>

using namespace Game;

namespace {

const std::string buildButton = "SetMainShow/UpButtonGroup/BuildUpButton";

bool Shows(const char* page, const std::string& path) {
    return PageMgr::GetPage(page) && Finger::Find(page, path)->ActiveInScene();
}

// Somebody who knows nothing but what the screen shows, and has only a finger.
class NewPlayer {
public:
    explicit NewPlayer(const std::function<void(Server::Account& account)>& furnish = nullptr)
        : server(std::make_shared<Server::LocalServer>("", 1, furnish)) {
        Clock::Step(ServedCentre::start);
        Server::ServeInside(server, ServedCentre::address);
        ServiceAccounts::ConnectTo(ServedCentre::address);
        RegisterPages();
        CreateFirstScene({});
        Press("UILogin_Wechat", "info_group/login_wechat");
    }

    // From now on one request in four gets lost on its way, or its answer on the way back.
    void HaveABadLine(unsigned seed) {
        luck.seed(seed);
        auto answer = [this](const std::string& path, const std::string& body) {
            const auto fate = luck() % 8;
            if (fate == 0) return HttpAnswer{"", "the request got lost"};
            const std::string reply = server->Answer(path, body);
            ExpectShownPrice(reply);
            return fate == 1 ? HttpAnswer{"", "the answer got lost"} : HttpAnswer{reply, ""};
        };
        Http::Serve(ServedCentre::address, answer);
    }

    // Goes on until something is there; that must not take more than so many seconds.
    template <class Call>
    void Until(const char* page, const std::string& part, double seconds, const Call& call) {
        const double end = Clock::GameSeconds() + seconds;
        while (!Shows(page, part)) {
            if (Clock::GameSeconds() > end) Fail("{0} does not show {1}", page, part);
            if (!ReadNews()) call();
        }
    }

    // Presses a button when it has come.
    void Press(const char* page, const std::string& button) {
        Until(page, button, 10, [] { ServedCentre::Play(0.2f); });
        ReadNews();
        Look();
        Finger::Tap(page, button);
        ServedCentre::Play(0.5f);
    }

    // Does what the tutorial asks for: presses where the finger points, taps where the arrow does,
    // reads on. Otherwise watches.
    void Follow() {
        const char guide[] = "UIGuide_Bath";
        const std::string text = "GameObject/UiBg/MainMesh/GuideGroup";
        ServedCentre::Play(0.7f);
        Look();
        if (Ref<SceneObject> finger = SceneObject::Find("FingerObj")) {
            NotePrice(*finger->Parent());
            Finger::Tap(finger->Parent());
        } else if (Shows(guide, text)) {
            Finger::Tap(guide, text);
        } else if (Ref<SceneObject> arrow = SceneObject::Find("fx_jiantou(Clone)")) {
            // Anywhere from the ground below its tip to the back of the hand.
            const float height = float(looks % 4) - 1;
            const Vector3 place = Camera::Main()->WorldToScreen(arrow->Position());
            const float unit = float(Screen::Height()) / (2 * Camera::Main()->orthographicSize);
            Finger::TapAt({place.x, place.y + height * unit});
        }
    }

    // Raises the prices of the shower room as long as there are coins.
    void RaisePrices() {
        const char page[] = "UIServiceUpgrade_Bath";
        const std::string button = "upgrade_group/price_up/Button";
        const std::string showers = "Scroll View/Viewport/Content/service_1003";
        Until("UIOverview_Bath", showers, 10, [this] {
            Press("UIMain_Bath", "SetMainShow/UpButtonGroup/ZLButton");
            ServedCentre::Play(2);
        });
        Press("UIOverview_Bath", showers);
        Press(page, button);
        while (Finger::Find(page, button)->GetComponent<Button>()->interactable) {
            Finger::Tap(page, button);
            ServedCentre::Play(0.2f);
        }
        Press(page, "Button_close");
    }

    // A new level is announced over everything else. What the player wanted to open comes then.
    static bool ReadNews() {
        const char news[] = "UILevelUpTips_Bath";
        if (!Finger::IsOpen(news)) return false;
        Finger::Tap(news, "Button_close");
        ServedCentre::Play(0.5f);
        return true;
    }

private:
    void NotePrice(const SceneObject& button) {
        const Ref<SceneObject> price = button.Child("content/Text");
        if (price && button.GetComponent<Button>()->interactable)
            prices.insert(price->GetComponent<Text>()->Content());
    }

    void ExpectShownPrice(const std::string& reply) {
        Skelmir::Common::Service::Response<ServerMessage::S2C_CreateService> sold;
        FromJson(reply, sold);
        const std::string price = Tessel::MinerBigInt::ToDisplay(sold.result.consumeCoin);
        EXPECT_TRUE(sold.result.consumeCoin.empty() || prices.contains(price)) << price;
    }

    void Look() { Shot(Format("way_{0:000}", ++looks)); }

    std::shared_ptr<Server::LocalServer> server;
    std::mt19937 luck;
    std::set<std::string> prices;  // on the buttons that the finger pointed at
    int looks = 0;
};

void PlayToTheSecondService() {
    constexpr int minute = 60, scrubRoom = 1004;
    NewPlayer player;
    player.Until("UIMain_Bath", buildButton, 5 * minute, [&] { player.Follow(); });
    for (int times = 0; times < 10; ++times) {
        player.RaisePrices();
        ServedCentre::Play(minute);
    }
    player.Until("UIMain_Bath", buildButton + "/TipsRed", 5 * minute,
                 [] { ServedCentre::Play(1); });
    auto& save = Hub().bathPlayerData;
    for (int i = 0; i < minute && save->guideStage == 8; ++i) player.Follow();
    EXPECT_TRUE(save->GetBathStageData().GetService(scrubRoom));
    EXPECT_EQ(save->guideStage, 9) << "the last stage waits for the next bath centre";
}

}

// The variable SHOTS names a folder for pictures of the way. Nothing goes wrong on it, so the
// player's terminal stays silent.
TEST(Tutorial, LeadsANewPlayerToTheSecondService) {
    Log::PrintFrom(Log::Kind::Error);
    testing::internal::CaptureStderr();
    PlayToTheSecondService();
    EXPECT_EQ(testing::internal::GetCapturedStderr(), "");
}

TEST(Tutorial, LeadsWhoTapsTwice) {
    Finger::tapsTwice = true;
    PlayToTheSecondService();
}

TEST(Tutorial, EndsInTheNextBathCentre) {
    NewPlayer player([](Server::Account& account) {
        account.player->guideStage = 9;
        account.player->SetCoin(30'000'000'000);
    });
    auto& save = Hub().bathPlayerData;
    for (int i = 0; i < 100 && save->guideStage == 9; ++i) player.Follow();
    EXPECT_EQ(save->sceneID, 1);
    EXPECT_EQ(save->guideStage, 10);
}

class TutorialOnABadLine : public testing::TestWithParam<unsigned> {};

TEST_P(TutorialOnABadLine, EndsForWhoOnlyFollowsTheFinger) {
    constexpr int minute = 60;
    Server::Account* account;
    NewPlayer player([&](Server::Account& created) { account = &created; });
    player.HaveABadLine(GetParam());
    auto& save = Hub().bathPlayerData;
    const std::string settings = "SetMainShow/UpButtonGroup/SetButton";
    player.Until("UIMain_Bath", settings, 5 * minute, [&] { player.Follow(); });
    account->player->SetCoin(30'000'000'000);
    while (save->guideStage < 10 && Clock::GameSeconds() < 30 * minute)
        if (!player.ReadNews()) player.Follow();
    EXPECT_EQ(save->sceneID, 1);
    EXPECT_EQ(save->guideStage, 10);
    player.Press("UIMain_Bath", settings);
    EXPECT_TRUE(Finger::IsOpen("UISeting_Bath"));
}

INSTANTIATE_TEST_SUITE_P(Of, TutorialOnABadLine, testing::Values(58, 75, 193));
