/*
 * Drives wandering animals without loading a scene. SpawnAnimal takes an entity from the manager,
 * gives it a path and registers it as movable; Walk then steps clock, messages and entities
 * together, and the tests read position and clip. The last test leaves movement aside and checks
 * how animals are kept for each little zoo.
 */
#include "framework/const.h"
#include "framework/messages.h"
#include "game/core/entity_manager.h"
#include "game/core/game_message_define.h"
#include "game/core/global_data_manager.h"
#include "game/core/pool_manager.h"
#include "game/zoo/entity_animal_wander.h"
#include "game/zoo/zoo_game_animal_data.h"
#include "platform/clock.h"

#include <gtest/gtest.h>

using namespace Game;
using Game::MessageCenter::GameMessageDefine;

namespace {

constexpr int tiger = 2201, levelUpEffect = 9201;  // resources

// An animal that paces between two points, ten seconds apart.
EntityAnimalWander& SpawnAnimal() {
    auto* registry = EntityManager::GetInstance();
    auto& animal = static_cast<EntityAnimalWander&>(
        *registry->GenEntityGameObject(tiger, EntityFuncType::Animal_Wander));
    animal.animalID = 10101;
    // At a speed of 1 the ten units between the points take ten seconds, or a hundred steps of
    // Walk.
    animal.pathWander->Init(
        &animal, std::make_shared<std::vector<Vector3>>(std::vector<Vector3>{{}, {10, 0, 0}}), 1,
        0);
    animal.anim.Init(animal.mainGameObject);
    animal.Active();
    registry->AddToEntityMovables(&animal);
    return animal;
}

// Steps of a tenth of a second.
void Walk(int steps) {
    while (steps--) {
        // The clock takes seconds and the manager milliseconds; both must get the same tenth of a
        // second.
        Clock::BeginFrame(0.1f);
        Tessel::MessageManager::GetInstance()->Tick();
        EntityManager::GetInstance()->Tick(100);
    }
}

TEST(ZooAnimal, RestsForAClipAtEachEndOfItsPath) {
    EntityAnimalWander& animal = SpawnAnimal();
    EntityAnimalWander& other = SpawnAnimal();
    other.pathWander->speed = 0;
    Walk(50);
    EXPECT_NEAR(animal.position().x, 5, 0.11);
    EXPECT_EQ(animal.anim.lastAnimName, "walk");
    // Now at 10.2 seconds: the animal reached the end at about 10 and has started its resting
    // clip.
    Walk(52);
    const Vector3 end = animal.position();
    EXPECT_NEAR(end.x, 10, 0.11);
    EXPECT_NE(animal.anim.lastAnimName, "walk");
    Walk(18);
    EXPECT_EQ(animal.position(), end) << "the clip takes two seconds";
    // At 14.2 seconds. The rest ended at about 12, so 2.2 units of the way back are done and x is
    // near 7.8.
    Walk(22);
    EXPECT_NEAR(animal.position().x, 8, 0.25) << "on the way back";
    EXPECT_EQ(animal.anim.lastAnimName, "walk");
}

TEST(ZooAnimal, ShowsItsNewLevelWhereItIs) {
    EntityAnimalWander& animal = SpawnAnimal();
    Walk(30);
    auto& effects = MiniGame::PoolManager::GetInstance()->GetGameObjectPool(levelUpEffect);
    // Delivers the message at once and then takes an object from the effect pool. Its position
    // tells the outcome: the animal's place if the effect was shown, the invisible one if not.
    auto levelUp = [&](int entityID) {
        Tessel::MessageInt::Send(GameMessageDefine::AnimalPlayLevelUpEffect, entityID);
        Tessel::MessageManager::GetInstance()->Tick();
        return effects.New();
    };
    const Vector3 place = animal.position();
    EXPECT_EQ(levelUp(animal.entityID + 1)->Position(), Tessel::Const::Invisible_Postion)
        << "somebody else's";
    Ref<SceneObject> effect = levelUp(animal.entityID);
    EXPECT_EQ(effect->Position(), place);
    EXPECT_TRUE(effect->GetComponentInChildren<ParticleSystem>()->IsPlaying());

    // From here on the animal is hidden and no longer answers to its entity number.
    EntityManager::GetInstance()->RemoveFromEntityMovables(&animal);
    Walk(1);
    EXPECT_EQ(animal.position(), Tessel::Const::Invisible_Postion);
    EXPECT_EQ(levelUp(animal.entityID)->Position(), Tessel::Const::Invisible_Postion);
    EXPECT_EQ(&SpawnAnimal(), &animal) << "recycled, and sets out again";
    // One second brings it to x = 1, so a recycled animal starts at the first point and not where
    // it was when it was removed.
    Walk(10);
    EXPECT_NEAR(animal.position().x, 1, 0.11);
}

TEST(ZooAnimal, IsFoundByItsLittleZoo) {
    auto* hub = GlobalData::GlobalDataManager::GetInstance();
    GlobalData::ZooGameAnimalData& animals = *hub->zooGameAnimalData;
    EntityAnimalWander first, second;
    second.animalID = 10102;
    // A little zoo without animals gives null, not an error.
    EXPECT_EQ(animals.GetOneNormalAnimal(1001), nullptr);
    EXPECT_EQ(animals.GetReserveAnimals(1001), nullptr);
    animals.AddReserveAnimal(1001, &first);
    // A little zoo holds one reserve animal. The second is refused with an error that names both,
    // and the first stays in place.
    try {
        animals.AddReserveAnimal(1001, &second);
        ADD_FAILURE();
    } catch (const std::exception& error) {
        EXPECT_STREQ(error.what(), "动物栏1001重复添加专属动物10102");
    }
    EXPECT_EQ(animals.GetReserveAnimals(1001), &first);
    animals.AddNormalAnimal(1001, &second);
    EXPECT_EQ(animals.GetOneNormalAnimal(1001), &second);
    // Releasing the hub empties both the normal and the reserve animals.
    hub->Release();
    EXPECT_EQ(animals.GetNormalAnimal(1001), nullptr);
    EXPECT_EQ(animals.GetReserveAnimals(1001), nullptr);
}

}
