/*
 * Plays a whole zoo and checks how it answers to purchases and upgrades. The tests act mostly by
 * sending messages, and zoo.Play gives the game time to handle them before anything is checked.
 * What is checked is the scene, the save, the animals and the paths that the managers share. Some
 * calls go directly to LittleZooModule, where the result shows at once.
 */
#include "game/core/entity_manager.h"
#include "game/core/game_messages.h"
#include "game/zoo/dormant/animal_module.h"
#include "game/zoo/entity_animal_wander.h"
#include "game/zoo/little_zoo_module.h"
#include "game/zoo/little_zoo_places.h"
#include "game/zoo/path_manager.h"
#include "game/zoo/zoo_game_animal_data.h"
#include "game/zoo/zoo_game_scene_data.h"
#include "platform/assets.h"
#include "tables/zoo/buildup.h"
#include "tables/zoo/global.h"
#include "tests/game/empty_page.h"
#include "tests/game/listener.h"
#include "tests/game/running_zoo.h"
#include "ui/framework/page_mgr.h"

using namespace Game;
using namespace Game::MessageCenter;
using ID = GameMessageDefine;

namespace {

class LittleZoos : public testing::Test {
protected:
    // Looks the zoo up anew by its ID, which is the name of its node. A new stage puts another
    // object there, so a Ref taken earlier no longer stands for the zoo on show.
    static Ref<SceneObject> Find(int littleZooID) {
        return Hub().zooGameSceneData->littleZooParentNode->Child(std::to_string(littleZooID));
    }
    // Adds to the balance, so a test that needs a certain balance passes the difference, which may
    // be negative. The coins count once the zoo has played on.
    static void Give(const BigInt& coins) {
        SetValueOfPlayerData::Send(ID::AddCoinOfPlayerDataMSSC, 0, coins, 0);
    }
    void Raise(int message, int littleZooID, int levels = 1) {
        SetDetailValueOfPlayerData::Send(message, littleZooID, levels, 0);
        zoo.Play(0.1);
    }
    // Goes over the movable entities of the whole game. The cast yields null for those of other
    // kinds, and the comparison adds 1 or 0.
    static int CountAnimals(int animalID) {
        int count = 0;
        for (const auto& [entityID, entity] : EntityManager::GetInstance()->GetEntityMovables())
            if (auto* animal = dynamic_cast<EntityAnimalWander*>(entity))
                count += animal->animalID == animalID;
        return count;
    }

    RunningZoo zoo;
};

}

TEST_F(LittleZoos, TheNextOneIsMarkedOnceThePlayerCanAffordIt) {
    const std::string mark =
        Assets::LoadTemplate(Config::globalConfig::getInstace().ExclamatoryEffectRes)->Name() +
        "(Clone)";
    const BigInt price = LittleZooModule::AddNewPenguinLittleZooCoin(1002);
    // One coin short first, then just enough. With a price of 1000 the first round leaves 999, and
    // the second gives 1000 + 0 - 999 = 1 coin.
    for (int left : {-1, 0}) {
        Give(price + left - zoo.Coins());
        zoo.Play(1.1);
        const Ref<SceneObject> shown = SceneObject::Find(mark);
        EXPECT_EQ(bool(shown), left == 0);
        EXPECT_EQ(Find(1002)->Child("animation/close")->Active(), left < 0);
        if (shown) {
            Vector3 place = LittleZooPosManager::GetInstance()->GetPos(1002);
            // The mark takes x and z from the zoo's place, but hangs at a fixed height.
            place.y = 5;
            EXPECT_EQ(shown->Position(), place);
        }
    }
}

TEST_F(LittleZoos, ShowThePlayerWhatIsNew) {
    PageMgr::Register<EmptyPage>("UIBuildShowPage");
    Listener listener({ID::RotateCameraState_Yes, ID::UIMessage_ActiveButShowPart,
                       ID::BroadcastAfterExtendSceneAndModifiedPath, ID::BuildingUnlock});
    Give(BigInt("1" + std::string(30, '0')));
    OpenNewLittleZoo::Send(1002);
    zoo.Play(0.1);
    UIPage* page = PageMgr::GetPage("UIBuildShowPage");
    ASSERT_TRUE(page && page->isActive());
    EXPECT_EQ(std::any_cast<int>(page->m_data), 1002);
    // Listener writes the ID first, so the first five characters name the message that came before
    // the others.
    EXPECT_EQ(listener.seen.substr(0, 5), "10069");
    EXPECT_NE(listener.seen.find("10152"), std::string::npos);
    EXPECT_EQ(listener.seen.find("10038"), std::string::npos) << "no ground came with it";

    SetValueOfPlayerData::Send(ID::AddHeartOfPlayerData, 0, BigInt("1" + std::string(12, '0')), 0);
    const auto& lastStages = Config::buildupConfig::getInstace().Row(1002).lvmodel;
    // Goes one stage beyond the last that has a model. If lvmodel ends in 3, stages 1 to 3 must
    // each replace the object, while stage 4 is saved but keeps it.
    for (int stage = 1; stage <= lastStages.back() + 1; ++stage) {
        const Ref<SceneObject> before = Find(1002);
        Raise(ID::SetPenguinLittleZooStage, 1002);
        ASSERT_EQ(zoo.Save().GetPenguinLittleZooModuleData(1002).stage, stage);
        EXPECT_EQ(Find(1002) == before, stage > lastStages.back())
            << "it has a look for each stage";
    }
    zoo.Play(2.1);
    EXPECT_TRUE(SceneObject::Find("LittleZoo/SceneUI_Build(Clone)"));
}

// Animals that the player buys have ways of their own; the first belongs to the one that was there.
TEST_F(LittleZoos, HaveAnimalsOnTheirWays) {
    const auto& row = Config::buildupConfig::getInstace().Row(1001);
    auto* paths = Path::StraightLine::PathManager::GetInstance();
    // A copy, taken before anything is bought. A reference would follow changes of the stored
    // path, and the comparisons below could not notice them.
    const auto stored = *paths->GetPath(row.path[0], false);
    Give(BigInt(1'000'000'000));
    for (int i = 0; i < 3; ++i) {
        Tessel::MessageInt::Send(ID::BuyPenguinNormalAnimal, 1001);
        zoo.Play(0.1);
    }
    const auto& places = *LittleZooBuildinPosManager::GetInstance();
    const auto* animals = Hub().zooGameAnimalData->GetNormalAnimal(1001);
    ASSERT_TRUE(animals);
    ASSERT_EQ(animals->size(), 3u);
    auto wayOf = [](const EntityAnimalWander* animal) {
        return animal->pathWander->pathData.vertices;
    };
    // The reserve animal starts at its own place and then follows the stored path: for a path A, B
    // and a place P its way is P, A, B. Hence the + 1 in the comparisons.
    const auto own = wayOf(Hub().zooGameAnimalData->GetReserveAnimals(1001));
    EXPECT_EQ(own->front(), places.GetAnimalPos(1001, 0));
    EXPECT_EQ(std::vector<Vector3>(own->begin() + 1, own->end()), stored);
    for (const EntityAnimalWander* animal : *animals) {
        EXPECT_NE(wayOf(animal)->front(), own->front());
        EXPECT_NE(std::vector<Vector3>(wayOf(animal)->begin() + 1, wayOf(animal)->end()), stored);
    }
    EXPECT_EQ(*paths->GetPath(row.path[0], false), stored);
    EXPECT_THROW(LittleZooModule::LoadPenguinAnimal(AnimalType(7), 1001, 10101, 0, {}, 0),
                 std::runtime_error);
}

TEST_F(LittleZoos, GetAnimalsAsRewards) {
    Give(BigInt("1" + std::string(30, '0')));
    zoo.Play(0.1);
    // Tickets start at level 1, so 24 more make 25, the level at which animal 10102 is expected.
    Raise(ID::SetLittleZooTicketsLevelPlayerData, 1001, 24);
    EXPECT_EQ(CountAnimals(10102), 1) << "at ticket level 25";
    // After leaving and opening the zoo again there must still be one: the reward is neither lost
    // nor given twice.
    GameMode::Running().Return();
    zoo.Open();
    zoo.Play(0.1);
    EXPECT_EQ(CountAnimals(10102), 1) << "it stays";
    EXPECT_THROW(LittleZooModule::LoadAnimal(1001, 10201, 0, {}, 0), std::runtime_error);
    EXPECT_TRUE(LittleZooModule::GetExamineAnimalShowToLittleZooScene(10102));
    EXPECT_FALSE(LittleZooModule::GetExamineAnimalShowToLittleZooScene(10201));
}

TEST_F(LittleZoos, OfferWhatNobodyAsksForYet) {
    Listener animals({ID::GetUnlockAnimalsReply});
    Tessel::MessageManager::GetInstance()->Send(ID::GetUnlockAnimals);
    zoo.Play(0.1);
    EXPECT_FALSE(animals.seen.empty());

    auto* paths = Path::StraightLine::PathManager::GetInstance();
    const std::string& shuttle = Config::globalConfig::getInstace().Path_ShuttleGotoDynamic;
    // Copied by value, because the call below moves the path that the manager holds. The front
    // moves along x alone, by -53.
    const Vector3 before = paths->GetPath(shuttle, false)->front();
    EXPECT_TRUE(LittleZooModule::ModifyExitGateShuttlePath({-53, 0, 0}));
    EXPECT_EQ(paths->GetPath(shuttle, false)->front(), before + Vector3({-53, 0, 0}));
    EXPECT_TRUE(LittleZooModule::ModifyExitGateEntryPath({-53, 0, 0}));

    EntityAnimalWander* tiger = Hub().zooGameAnimalData->GetReserveAnimals(1001);
    LittleZooModule::ShowReserveAnimalFutterText(tiger);
    EXPECT_TRUE(tiger->mainGameObject->Child("SceneUI_AnimalLvUp(Clone)/SceneButton/FlutterText"));
}
