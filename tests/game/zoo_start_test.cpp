/*
 * Runs the whole zoo through RunningZoo and checks what a player would find: a fresh start, the
 * purchase of each little zoo, saving and loading, repeatable runs, and scene changes. A test
 * sends game messages, lets the zoo play for some seconds so that they take effect, and then reads
 * the save, the scene or Hub(). Saved data exists twice: live in Hub().playerData, and as written
 * out, which LoadFromPlayerPrefs reads back. Tests of saving depend on when the game writes the
 * one to the other.
 */
#include "game/core/entity_manager.h"
#include "game/core/game_messages.h"
#include "game/start/zoo_game_loader.h"
#include "game/zoo/little_zoo_places.h"
#include "game/zoo/zoo_camera.h"
#include "game/zoo/zoo_game_animal_data.h"
#include "game/zoo/zoo_game_scene_data.h"
#include "game/zoo/zoo_keeper.h"
#include "platform/assets.h"
#include "platform/json.h"
#include "platform/random.h"
#include "platform/settings.h"
#include "tests/game/listener.h"
#include "tests/game/own_process.h"
#include "tests/game/running_zoo.h"

using namespace Game;
using namespace Game::MessageCenter;
using ID = GameMessageDefine;

namespace {

// The scene names each little zoo's node by its ID in decimal, so 1001 is the child "1001" of the
// common parent.
Ref<SceneObject> LittleZoo(int littleZooID) {
    return Hub().zooGameSceneData->littleZooParentNode->Child(std::to_string(littleZooID));
}

// Closed is read from the scene, not from the save: a little zoo is closed while its node has the
// child "animation/close". The ID must have a node, since the result is used at once.
bool IsClosed(int littleZooID) { return bool(LittleZoo(littleZooID)->Child("animation/close")); }

// The save, apart from the time at which it was written.
std::string Progress(GlobalData::PlayerData save) {
    // The save comes in by value, so resetting fields here leaves the caller's data alone.
    save.playerZoo.lastLogoutTime = 0;
    save.isFirst = false;
    return ToJson(save);
}

TEST(ZooStart, ANewPlayerHasOneLittleZooAndSeesTheNext) {
    RunningZoo zoo;
    EXPECT_EQ(SceneFiles::Running(), "dwy_9");
    ASSERT_EQ(zoo.Save().penguinLittleZooModuleDatas.size(), 5u);
    for (const PenguinLittleZooModuleData& data : zoo.Save().penguinLittleZooModuleDatas) {
        const bool isFirst = data.littleZooID == 1001;
        EXPECT_EQ(data.level, isFirst) << data.littleZooID;
        EXPECT_NE(IsClosed(data.littleZooID), isFirst) << data.littleZooID;
        EXPECT_EQ(bool(Hub().zooGameAnimalData->GetReserveAnimals(data.littleZooID)), isFirst);
    }
    EXPECT_EQ(Hub().FirstUnOpenPenguinLittleZooID, 1002);
    EXPECT_EQ(Hub().offlineSeconds, 0) << "however old the save";
    EXPECT_FALSE(zoo.Save().isNewGuide) << "there is no page for it";
}

TEST(ZooStart, CoinsOpenEverythingAndVisitorsFindIt) {
    RunningZoo zoo;
    struct Counter : Tessel::MessageReceiver {
        std::map<int, int> visits;
        void On(VisitorVisitCDFinshedReply& visit) { ++visits[visit.littleZooID]; }
    } counter;
    Tessel::MessageManager::GetInstance()->Regist<&Counter::On>(ID::VisitorVisitCDFinshedReply,
                                                                &counter);
    // 1001 is open from the start, so the count begins at 1 and reaches 19 after 18 purchases.
    int opened = 1;
    for (int next = 0; (next = zoo.Save().GetFirstUnopenPenguinLittleZooID()) != -1; ++opened) {
        SetValueOfPlayerData::Send(ID::AddCoinOfPlayerDataMSSC, 0,
                                   BigInt("1" + std::string(999, '0')), 0);
        OpenNewLittleZoo::Send(next);
        zoo.Play(0.1);
        // Must stop the test: after a failed purchase the same ID would stay the first unopened
        // one and the loop would never end.
        ASSERT_EQ(zoo.Save().GetPenguinLittleZooModuleData(next).level, 1) << next;
        EXPECT_FALSE(IsClosed(next)) << next;
        EXPECT_TRUE(Hub().zooGameAnimalData->GetReserveAnimals(next)) << next;
    }
    EXPECT_EQ(opened, 19);
    EXPECT_EQ(Hub().zooGameSceneData->GetExtendLoadGroupCount(), 8);
    EXPECT_EQ(Hub().zooGameSceneData->endNode->Position(), Vector3({-530, 0, 0}));
    auto& camera = static_cast<ZooCamera&>(*ZooCamera::GetInstance());
    for (const PenguinLittleZooModuleData& data : zoo.Save().penguinLittleZooModuleDatas) {
        const Vector3 view =
            Tessel::OrthographicCamera::TraceCamera::GetInstance()->PointAtScreenCenterPos(
                LittleZooPosManager::GetInstance()->GetPos(data.littleZooID));
        EXPECT_TRUE(camera.CouldMoveTo({view.x, view.z})) << data.littleZooID;
    }
    zoo.Play(1200);
    EXPECT_EQ(counter.visits.size(), 19u);
}

TEST(ZooStart, EverythingIsFoundAgain) {
    RunningZoo zoo;
    auto keeper = std::make_shared<ZooKeeper>(1000);
    GameModuleManager::GetInstance()->AddMoudle(keeper);
    keeper->Run();
    zoo.Play(300);
    Listener back({ID::CalcOffline});
    Scenes::Pause(true);
    Scenes::Pause(false);
    zoo.Play(0.1);
    EXPECT_FALSE(back.seen.empty()) << "the time away counts first";
    // Pausing has to write the save, since the one loaded below must equal the progress noted
    // here.
    Scenes::Pause(true);
    const std::string progress = Progress(*Hub().playerData);
    EXPECT_GT(zoo.Save().GetPenguinLittleZooModuleData(1001).level, 1);

    // The program starts again two hours later.
    Clock::Step(Clock::LocalTicks() + 7200 * Clock::TicksPerSecond);
    Hub().playerData = GlobalData::PlayerData::LoadFromPlayerPrefs();
    EXPECT_EQ(Progress(*Hub().playerData), progress);
    Hub().isLoginLoadScene = true;
    ZooGameLoader::GetInstance()->UnLoad();
    GameMode::Running().Start();
    zoo.Open();
    // The clock went on by 7200 seconds; the bound leaves 200 of them as slack.
    EXPECT_GT(Hub().offlineSeconds, 7000);
    for (const PenguinLittleZooModuleData& data : zoo.Save().penguinLittleZooModuleDatas)
        EXPECT_EQ(IsClosed(data.littleZooID), data.level == 0) << data.littleZooID;
    zoo.Play(60);
}

// A seed and the lengths of the frames make a run.
TEST(ZooStart, TheSameSeedGivesTheSameZoo) {
    auto play = [](std::uint64_t seed) {
        return InOwnProcess([seed] {
            // Seeded before the zoo is built, so that whatever is drawn while it loads repeats
            // too.
            Random::Seed(seed);
            RunningZoo zoo;
            zoo.Play(180);
            std::string end = Progress(*Hub().playerData);
            for (const auto& [entityID, entity] : EntityManager::GetInstance()->GetEntityMovables())
                end +=
                    Format("{0} {1} {2}\n", entityID, entity->position().x, entity->position().z);
            return end;
        });
    };
    const std::string end = play(1);
    // Each moving entity adds one line end, so two nearly empty zoos cannot pass as equal.
    EXPECT_GT(std::count(end.begin(), end.end(), '\n'), 20);
    EXPECT_EQ(end, play(1));
    EXPECT_NE(end, play(2));
}

TEST(ZooStart, IsSavedSoonAfterAPurchaseAndNowAndThen) {
    RunningZoo zoo;
    // Reads what has been written out, not the live data; 0 means that no little zoo has been
    // saved yet.
    auto level = [] {
        auto save = GlobalData::PlayerData::LoadFromPlayerPrefs();
        const auto& list = save->playerZoo.penguinLittleZooModuleDatas;
        return list.empty() ? 0 : list[0].level;
    };
    zoo.Play(11);
    EXPECT_EQ(level(), 1);
    SetDetailValueOfPlayerData::Send(ID::SetPenguinLittleZooLevel, 1001, 1, 0);
    // Far shorter than the 11 seconds above, so the purchase, not the passing time, has to cause
    // the write.
    zoo.Play(1.1);
    EXPECT_EQ(level(), 2);
}

TEST(ZooStart, OtherIslandsStayClosed) {
    RunningZoo zoo;
    zoo.Play(1);
    const auto modules = GameModuleManager::GetInstance()->gameModules;
    // Neither a move to another island nor one to the island already shown may change the scene or
    // the list of modules.
    ZooGameLoader::GetInstance()->ChangeScene(1, true);
    ZooGameLoader::GetInstance()->ChangeScene(0, true);
    zoo.Play(1);
    EXPECT_EQ(zoo.Save().currSceneID, 0);
    EXPECT_EQ(GameModuleManager::GetInstance()->gameModules, modules) << "nothing was taken down";

    ZooGameLoader::GetInstance()->BackFromCrossRoad();
    zoo.Open();
    EXPECT_EQ(Hub().offlineSeconds, 0) << "another game is no time away";
    zoo.Play(60);
}

}
