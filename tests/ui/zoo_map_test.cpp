/*
 * Checks the map of islands: what it shows for a number of stars, how a new scene is looked at and
 * entered, and how coins rise from scenes that earned some. The fixture changes the stars by
 * message and opens the map by its button, as a player would; the tests then read the page, and
 * the world map's model for what is remembered. Whether a scene was browsed lasts from one opening
 * of the map to the next, so the order of visits within a test matters.
 */
#include "game/zoo/world_map.h"
#include "game/zoo/zoo_messages.h"
#include "platform/input.h"
#include "tests/ui/zoo_fixture.h"

namespace {

using namespace Game::MessageCenter;
using ID = GameMessageDefine;

constexpr char mapPage[] = "UIMapPage", unlockPage[] = "UISceneUnlockPage";

// Five scenes share a group, and groups count from one: scene 4 is in SceneGroup_1, scene 5 in
// SceneGroup_2.
std::string Piece(int scene) {
    return Format("MapBg/SceneGroup_{0}/Scene_{1}", scene / 5 + 1, scene);
}

// Stars open scenes; a new one has to be looked at first.
class ZooMapTest : public PlayedZoo {
protected:
    void GiveStars(int stars) {
        SetValueOfPlayerData::Send(ID::SetStarOfPlayerData, stars, 0, 0);
        zoo->Play(0.1);
    }
    void Open() {
        Finger::Tap("UINewIdleUIMainPage", "SetMainShow/OwnButtonGroup/MapButton");
        zoo->Play(0.1);
    }
    bool IsShown(const std::string& path) { return Finger::Find(mapPage, path)->ActiveInScene(); }
};

TEST_F(ZooMapTest, ShowsWhatIsOpenNewOrLocked) {
    GiveStars(110);
    Open();
    Shot("map");
    struct Case {
        int scene;
        bool isLocked, isNamed, isNew;
    };
    // With 110 stars scenes 1 and 2 are new: they keep their lock but have a bubble. Scene 3 is
    // locked without one. Scene 5 shows neither lock nor name of its own, as the big lock covers
    // its whole group.
    for (const Case& is : {Case{0, false, true, false},
                           {1, true, false, true},
                           {2, true, false, true},
                           {3, true, false, false},
                           {5, false, false, false}}) {
        EXPECT_EQ(IsShown(Piece(is.scene) + "/LockIcon"), is.isLocked) << is.scene;
        EXPECT_EQ(IsShown(Piece(is.scene) + "/MapName"), is.isNamed) << is.scene;
        // The first scene has something at its bubble node too, although it is not new.
        EXPECT_EQ(Finger::Find(mapPage, Piece(is.scene) + "/TipsBubbleNode")->ChildCount() > 0,
                  is.isNew || is.scene == 0)
            << is.scene;
    }
    EXPECT_FALSE(IsShown("MapBg/SceneGroup_1/BigLock"));
    EXPECT_TRUE(IsShown("MapBg/SceneGroup_2/BigLock"));
    EXPECT_EQ(Finger::Read(mapPage, "MapBg/SceneGroup_2/BigLock/StarBg/StarNum"), "491");
    EXPECT_FALSE(IsShown("MapBg/MoneyGroup/Money_1/MText")) << "it would say 0";

    Finger::Tap(mapPage, Piece(0));
    zoo->Play(1);
    Shot("map_hint");
    EXPECT_EQ(Finger::Read(mapPage, "SceneInfo/NameText"), "Island 1");
    EXPECT_FALSE(IsShown("MapBg/GetIntoButton")) << "the player is there";
    // The hint about a scene is gone four seconds after the tap at the latest.
    zoo->Play(3);
    EXPECT_FALSE(IsShown("SceneInfo"));
    Finger::Tap(mapPage, "MapBg/CloseButton");
    EXPECT_TRUE(Finger::Find("UINewIdleUIMainPage", "SetMainShow")->ActiveInScene());
}

TEST_F(ZooMapTest, ANewSceneIsLookedAtBeforeThePlayerGoesThere) {
    auto* map = Game::WorldMapModel::GetInstance();
    GiveStars(40);
    Open();
    Finger::Tap(mapPage, Piece(1));
    zoo->Play(0.5);
    Shot("map_unlock");
    EXPECT_EQ(Finger::Read(unlockPage, "ReceiveBg/SortCanvas/NameText"), "Island 2");
    EXPECT_EQ(Finger::Read(unlockPage, "ReceiveBg/SortCanvas/NumText"), "X50");
    // Leaving by the back key closes both pages but does not mark the scene as browsed, so the
    // next tap on it brings the unlock page again. Only the close button below marks it.
    Input::ReportKey(Key::Escape);
    zoo->Play(0.1);
    EXPECT_FALSE(Finger::IsOpen(unlockPage));
    EXPECT_FALSE(Finger::IsOpen(mapPage)) << "the player goes there at once";
    EXPECT_EQ(map->GetSceneState(1)->browsed, 0);
    zoo->Play(3);

    Open();
    Finger::Tap(mapPage, Piece(1));
    Finger::Tap(unlockPage, "ReceiveBg/SortCanvas/CloseButton");
    EXPECT_EQ(map->GetSceneState(1)->browsed, 1);
    EXPECT_FALSE(Finger::IsOpen(mapPage));
    EXPECT_EQ(zoo->Save().currSceneID, 0) << "only the first island receives guests";
    zoo->Play(3);

    // On the third visit the scene is known: no bubble, no lock, and the tap leads to the button
    // for going there instead of the unlock page.
    Open();
    EXPECT_EQ(Finger::Find(mapPage, Piece(1) + "/TipsBubbleNode")->ChildCount(), 0);
    EXPECT_FALSE(IsShown(Piece(1) + "/LockIcon"));
    Finger::Tap(mapPage, Piece(1));
    zoo->Play(0.5);
    Shot("map_enter");
    Finger::Tap(mapPage, "MapBg/GetIntoButton");
    EXPECT_FALSE(Finger::IsOpen(mapPage));
}

TEST_F(ZooMapTest, CoinsRiseFromScenesThatEarnedSome) {
    Open();
    const Ref<SceneObject> anchor = Finger::Find(mapPage, Piece(3) + "/TipsBubbleNode");
    // The message is filled first and sent after. 12,345 coins are shown in thousands with two
    // decimals, as 12.34K.
    BroadcastLeaveSceneCoin::PreSend().AddSceneCoin(3, 12'345);
    BroadcastLeaveSceneCoin::Send();
    zoo->Play(0.3);
    Shot("map_coins");
    ASSERT_EQ(anchor->ChildCount(), 1);
    EXPECT_EQ(anchor->Child(0)->Child("UIFlutterText/Text")->GetComponent<Text>()->Content(),
              "12.34K");
    zoo->Play(1);
    // The risen coins must remove themselves, or the node would still look as if it had a bubble.
    EXPECT_EQ(anchor->ChildCount(), 0);
}

}
