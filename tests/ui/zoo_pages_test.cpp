#include "game/zoo/zoo_game_scene_data.h"
#include "platform/input.h"
#include "tests/ui/zoo_fixture.h"
#include "ui/framework/money_flight.h"
#include "ui/framework/ordinary_page.h"

#include <map>
#include <set>

// What pages are shown with that need it.
static std::any DataFor(const std::string& page) {
    const std::map<std::string, std::any> data = {
        {"UIMoneyEffect_Heart", UIMoneyEffectData()},
        {"UINewIdleBuildPage", 1001},
        {"UIBuildOpenPage", 1003},
        {"UIBuildShowPage", 1002},
        {"UIReceivePage", 2201},
        {"UINewIdleAdvertPage", Game::AdTagFM::Add_Heart_Advert},
        {"UICollectWindowPage", 10101},
        {"UISceneUnlockPage", 1},
    };
    auto found = data.find(page);
    return found == data.end() ? std::any() : found->second;
}

// Every page has all parts of its template and its texts in the player's language, and closes by
// its button or the back key.
TEST_F(PlayedZoo, ItsPagesOpenAndClose) {
    using namespace Game::MessageCenter;
    GiveCoins(1'000'000);
    OpenNewLittleZoo::Send(1002);
    zoo->Play(4);
    for (UIPage* page : std::vector(PageMgr::GetActivePages()))
        if (auto* open = dynamic_cast<OrdinaryPage*>(page);
            open && page->name != "UINewIdleUIMainPage")
            open->OnClickClose();
    const std::vector<std::string> names = PageMgr::RegisteredPages();
    const auto first = std::ranges::find(names, "UIMoneyEffect_Heart");
    zoo->Play(0.1);
    Shot("zoo");
    for (auto name = first; name != names.end(); ++name) {
        if (std::set<std::string>{"UINewIdleUIMainPage", "UINewIdieGuidePage", "UILoading"}
                .contains(*name))
            continue;
        PageMgr::ShowPage(*name, DataFor(*name));
        zoo->Play(1);
        Shot(*name);
        const UIPage* page = PageMgr::GetPage(*name);
        ASSERT_TRUE(page && page->gameObject) << *name;
        for (Ref<Text> text : page->gameObject->GetComponentsInChildren<Text>(true))
            EXPECT_FALSE(text->Content().starts_with('#')) << *name << ": " << text->Content();
        Input::ReportKey(Key::Escape);
        zoo->Play(0.1);
        EXPECT_FALSE(page->isActive()) << *name;
        EXPECT_TRUE(Finger::Find("UINewIdleUIMainPage", "SetMainShow")->ActiveInScene()) << *name;
        EXPECT_EQ(errors, "") << *name;
        errors.clear();
    }
}

// The album shows the animal that came last, and one at a time.
TEST_F(PlayedZoo, TheAlbumShowsAnAnimalInTheRound) {
    constexpr char album[] = "UICollectWindowPage";
    GiveCoins(1'000'000);
    const Ref<SceneObject> camera =
        Hub().zooGameSceneData->camera->Child("AnimalShowCamera");
    for (const char* name : {"White Tiger", "South China Tiger"}) {
        Finger::Tap("UINewIdleUIMainPage", "SetMainShow/OwnButtonGroup/CollectButton");
        EXPECT_EQ(Finger::Read(album, "TitleText"), name);
        EXPECT_EQ(camera->Child("Plane")->ChildCount(), 1);
        const float before = camera->Child("Plane")->Child(0)->Forward().x;
        zoo->Play(0.5);
        EXPECT_NE(camera->Child("Plane")->Child(0)->Forward().x, before) << "it turns";
        Finger::Tap(album, "CloseButton");
        EXPECT_FALSE(camera->Active());
        Tessel::MessageInt::Send(Game::MessageCenter::GameMessageDefine::BuyPenguinNormalAnimal,
                                 1001);
        zoo->Play(0.1);
        static_cast<OrdinaryPage*>(PageMgr::GetPage("UIReceivePage"))->OnClickClose();
        zoo->Play(0.1);
    }
}
