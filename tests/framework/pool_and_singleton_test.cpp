/*
 * Checks that the pools hand idle objects out again and let go of them on request, and how
 * singletons and the coroutine host are made, found and destroyed. Scene objects disappear in a
 * frame rather than at once, so tests call Scenes::Frame before they look for what was destroyed.
 */
#include "framework/game_object_pool.h"
#include "framework/object_pool.h"
#include "framework/run_coroutine.h"

#include <gtest/gtest.h>

namespace {

// Neither callback touches kept, while dropped is cleared on the way into the pool, which shows
// what survives a round.
struct Thing : Tessel::IObjectPoolable {
    int kept = 0, dropped = 0, recovered = 0;
    void OnDeathToPool() override { dropped = 0; }
    void OnRecovery() override { ++recovered; }
};

TEST(ObjectPool, GivesBackFirstWhatCameFirstAndAsItCame) {
    Tessel::ObjectPool<Thing> pool;
    std::vector<Thing*> out;
    for (int i = 0; i < 40; ++i) {
        out.push_back(pool.New());
        out.back()->kept = out.back()->dropped = i + 1;
    }
    for (Thing* thing : out) pool.Delete(thing);
    EXPECT_EQ(pool.GetCount(), 40);
    for (Thing* thing : out) EXPECT_EQ(pool.New(), thing);
    EXPECT_EQ(out[7]->kept, 8);
    EXPECT_EQ(out[7]->dropped, 0);

    pool.Delete(out[1]);
    pool.Delete(out[0]);
    // The second call finds nothing idle, so recovered stays at 1. The object from New below is
    // fresh: a reused one of these two would still have 1 or 2 in kept.
    pool.RecoveryAll();
    pool.RecoveryAll();
    EXPECT_EQ(pool.GetCount(), 0);
    EXPECT_EQ(out[0]->recovered, 1) << "messages may still point to it";
    EXPECT_EQ(out[2]->recovered, 0);
    EXPECT_EQ(pool.New()->kept, 0);
}

TEST(GameObjectPool, DestroysItsIdleCopiesAndItsSeed) {
    Tessel::GameObjectPool pool;
    Ref<SceneObject> seed = SceneObject::Create("seed");
    pool.SetSeed(seed);
    Ref<SceneObject> idle = pool.New(), out = pool.New();
    pool.Delete(idle);
    EXPECT_EQ(pool.New(), idle);
    // The check above took the copy out again; it has to be idle for RecoveryAll to destroy it.
    pool.Delete(idle);
    pool.RecoveryAll();
    Scenes::Frame(0);
    EXPECT_FALSE(idle);
    EXPECT_FALSE(seed);
    EXPECT_TRUE(out);
}

struct Manager : Tessel::Common::Singleton<Manager> {
    void Init() override {
        ++inits;
        // GetInstance has to know the object before Init runs, or this call would not find it.
        EXPECT_EQ(GetInstance(), this);
    }
    static inline int inits = 0;
};

TEST(Singleton, IsMadeOnceAndFindsItselfInInit) {
    Manager* manager = Manager::GetInstance();
    EXPECT_EQ(Manager::GetInstance(), manager);
    EXPECT_EQ(Manager::inits, 1);
    Manager::DestroyInstance();
    Manager::GetInstance();
    EXPECT_EQ(Manager::inits, 2);
}

struct SceneManager : Tessel::Common::SingletonMono<SceneManager> {};

TEST(SingletonMono, IsTheComponentThatCameLast) {
    EXPECT_EQ(SceneManager::GetInstance(), nullptr);
    Ref<SceneObject> first = SceneObject::Create("first");
    first->AddComponent<SceneManager>();
    Ref<SceneManager> second = SceneObject::Create("second")->AddComponent<SceneManager>();
    EXPECT_EQ(SceneManager::GetInstance(), second.Get());
    // The older component goes, not the one GetInstance returns, and the instance is cleared all
    // the same.
    SceneObject::Destroy(first);
    Scenes::Frame(0);
    EXPECT_EQ(SceneManager::GetInstance(), nullptr) << "destroying either clears it";
}

TEST(RunCoroutine, HostsRoutinesOnOneObjectAcrossScenes) {
    using Tessel::Common::RunCoroutine;
    int steps = 0;
    // The routine reaches steps through the lambda object it was called on, which therefore has to
    // outlive it.
    auto count = [&steps]() -> Routine {
        while (true) {
            ++steps;
            co_await NextFrame();
        }
    };
    RunCoroutine::Run(count);
    RoutineID second = RunCoroutine::Run(count);
    // Run takes a routine up to its first co_await at once, so two runs make 2 before a frame.
    // Later one routine is stopped, and a frame adds 1.
    EXPECT_EQ(steps, 2);
    EXPECT_EQ(Scenes::Roots().size(), 1u);
    EXPECT_TRUE(SceneObject::Find("RunCoroutine"));
    Scenes::Clear();
    RunCoroutine::Stop(second);
    RunCoroutine::Stop(0);
    Scenes::Frame(0.016f);
    EXPECT_EQ(steps, 3);

    RunCoroutine::DestroyInstance();
    EXPECT_THROW(RunCoroutine::Run(count), std::runtime_error) << "its name is still taken";
}

}
