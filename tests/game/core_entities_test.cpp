/*
 * Follows entities from their pool into the registry, through its ticks and back. Spawn() takes an
 * entity out of the pool but does not register it; adding and removing are requests that the
 * registry carries out during a tick. The animals write t or d and their ID into one shared text,
 * which Steps() returns and empties, so the order of ticks and deaths can be compared as a string.
 */
#include "framework/const.h"
#include "game/core/entity_manager.h"
#include "game/core/pool_manager.h"
#include "tests/game/error_of.h"

#include <gtest/gtest.h>

using namespace Game;
using Game::MiniGame::PoolManager;
using Tessel::Const;

namespace {

std::string steps;  // what the entities lived through

class Animal : public Tessel::EntityFloat::EntityMovable {
public:
    static Tessel::ObjectPool<Animal>& pool() {
        // Created with new and never deleted, so no destructor runs at exit, when other statics it
        // needs may be gone already.
        static auto& pool = *new Tessel::ObjectPool<Animal>;
        return pool;
    }
    void Tick(int) override { steps += "t" + std::to_string(entityID) + " "; }
    void OnDeathToPool() override { steps += "d" + std::to_string(entityID) + " "; }
};

EntityManager& Registry() {
    auto* registry = EntityManager::GetInstance();
    // The tests reach the registry through here, so Animal is bound to its type before the first
    // one is spawned.
    registry->SetEntityClass<Animal>(EntityFuncType::Animal_Wander);
    return *registry;
}

EntityManager::EntityMovable* Spawn(int resource = 30001) {
    return Registry().GenEntityGameObject(resource, EntityFuncType::Animal_Wander);
}

std::string Steps() { return std::exchange(steps, ""); }

TEST(CoreEntities, ComeAndGoAroundATick) {
    EntityManager& registry = Registry();
    auto* first = Spawn();
    auto* second = Spawn();
    registry.AddToEntityMovables(first);
    registry.AddToEntityMovables(second);
    EXPECT_EQ(registry.GetEntityMovable(0), nullptr) << "not before the next tick";
    registry.Tick(16);
    EXPECT_EQ(registry.GetEntityMovable(1), second);
    EXPECT_EQ(Steps(), "t0 t1 ");
    registry.RemoveFromEntityMovables(first);
    // A tick lets in the newcomers, ticks everybody and then lets the leaving ones go, hence t0
    // before d0.
    registry.Tick(16);
    EXPECT_EQ(Steps(), "t0 t1 d0 ") << "it ticks once more";

    EXPECT_EQ(Spawn(), first) << "recycled";
    EXPECT_EQ(first->entityID, 2) << "as somebody new";
    // This one gets ID 3 and is added ahead of first, which has ID 2. The IDs in the registry are
    // therefore not ascending, and a lookup must not stop at the first higher one.
    registry.AddToEntityMovables(Spawn());
    registry.AddToEntityMovables(first);
    registry.Tick(16);
    EXPECT_EQ(registry.GetEntityMovable(2), first) << "behind one with a higher ID";
}

TEST(CoreEntities, KeepTheirFigureWhileTheyWait) {
    auto* animal = Spawn(30001);
    Ref<SceneObject> figure = animal->mainGameObject;
    EXPECT_EQ(figure->Position(), Const::Invisible_Postion) << "until it is placed";
    auto again = [&](int resource) {
        // The pool hands out the animal just given back, so the old pointer is still the right one
        // after Spawn().
        Animal::pool().Delete(static_cast<Animal*>(animal));
        Spawn(resource);
        return animal->mainGameObject;
    };
    EXPECT_EQ(again(30001), figure);
    EXPECT_FALSE(again(30002) == figure);
    // Changing to 30002 returned the old figure to the pool of 30001, which now gives it out
    // again.
    EXPECT_EQ(PoolManager::GetInstance()->GetGameObjectPool(30001).New(), figure) << "given back";
}

TEST(CoreEntities, EachIsReleasedOnceWhenTheSceneEnds) {
    EntityManager& registry = Registry();
    // One is registered and also asked to leave, the other has only asked to come in. Release()
    // has to find both and must not let the first die twice.
    auto* leaving = Spawn();
    auto* waiting = Spawn();
    Ref<SceneObject> figure = leaving->mainGameObject;
    registry.AddToEntityMovables(leaving);
    registry.Tick(16);
    registry.RemoveFromEntityMovables(leaving);
    registry.AddToEntityMovables(waiting);
    Steps();
    registry.Release();
    EXPECT_EQ(Steps(), "d0 d1 ");
    // Scene objects go at the end of a frame, and only then does the reference turn false.
    Scenes::Frame(0);
    EXPECT_FALSE(figure);
    registry.Tick(16);
    EXPECT_EQ(Steps(), "");
}

TEST(CoreEntities, WrongOrdersAreErrors) {
    auto* pools = PoolManager::GetInstance();
    // An empty text means that no error came. The call for resource 5 succeeds and creates the
    // pool which the checks below find again.
    const std::pair<std::string, const char*> cases[] = {
        {ErrorOf([] { Registry().GenEntityGameObject(30001, EntityFuncType::Car_LittleGame); }),
         "没有这种 EntityFuncType Car_LittleGame"},
        {ErrorOf([] { Registry().GenEntityGameObject(30001, EntityFuncType(77)); }),
         "没有这种 EntityFuncType 77"},
        {ErrorOf([] { Registry().GetRandomEntity(ResType(25), EntityFuncType::Animal_Wander); }),
         "cellList 异常 25"},
        {ErrorOf([&] { pools->GetGameObjectPool(5); }), ""},
        {ErrorOf([&] { pools->GetGameObjectPool(99); }), "资源表没有这个资源 99"},
    };
    for (const auto& [error, expected] : cases) EXPECT_EQ(error, expected);
    EXPECT_EQ(pools->IsBelongGameObjectPool(6), nullptr) << "asking makes none";
    EXPECT_EQ(&pools->GetGameObjectPool(5), pools->IsBelongGameObjectPool(5));
    pools->Release();
    EXPECT_EQ(pools->IsBelongGameObjectPool(5), nullptr);
}

}
