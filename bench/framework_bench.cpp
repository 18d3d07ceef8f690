/*
 * Measures the message bus, path followers and countdowns by themselves, without a game around
 * them. The benchmarks register receivers by pointer with the one MessageManager, and what is sent
 * there reaches them when its Tick() runs. That bus outlives a benchmark, while the receivers are
 * locals of the function that registers them.
 */
#include "bench/heap.h"
#include "framework/follow_path.h"
#include "framework/int_cd.h"
#include "framework/messages.h"

#include <benchmark/benchmark.h>

namespace {

using namespace Tessel;

constexpr int ID = 10001;

struct Listener : MessageReceiver {
    void Hear(MessageCenter::Message& message) { sum += static_cast<MessageInt&>(message).val; }
    std::int64_t sum = 0;
};

// A message is taken from its pool, sent, heard by so many handlers and pooled again.
void MessageThroughTheBus(benchmark::State& state) {
    // Sized once and never grown, since the bus is handed the address of each element and a
    // reallocation would move them.
    std::vector<Listener> listeners(std::size_t(state.range(0)));
    auto* bus = MessageManager::GetInstance();
    for (Listener& listener : listeners) bus->Regist<&Listener::Hear>(ID, &listener);
    for (auto _ : state) {
        // A round is 64 messages and one Tick(); the items processed count messages, not calls of
        // handlers.
        for (int i = 0; i < 64; ++i) MessageInt::Send(ID, i);
        bus->Tick();
    }
    benchmark::DoNotOptimize(listeners[0].sum);
    state.SetItemsProcessed(state.iterations() * 64);
}
BENCHMARK(MessageThroughTheBus)->Arg(1)->Arg(100);

// As states do that are entered and left, beside so many others.
void RegistAndUnRegist(benchmark::State& state) {
    std::vector<Listener> listeners(std::size_t(state.range(0)));
    auto* bus = MessageManager::GetInstance();
    for (Listener& listener : listeners) bus->Regist<&Listener::Hear>(ID, &listener);
    for (auto _ : state) {
        // Unregistered again before the round ends, because its address dies with the round.
        Listener newcomer;
        bus->Regist<&Listener::Hear>(ID, &newcomer);
        bus->UnRegist<&Listener::Hear>(ID, &newcomer);
        bus->Send(ID);
        bus->Tick();
    }
}
BENCHMARK(RegistAndUnRegist)->Arg(100);

// A frame of a crowd that walks; whoever arrives walks on at once.
void PathFollowers(benchmark::State& state) {
    auto path = std::make_shared<std::vector<Vector3>>();
    // A zigzag of 20 points, x going 0, 1, 0, 1 while z climbs from 0 to 19: 19 legs of about
    // 1.41, or 26.9 units in all.
    for (int i = 0; i < 20; ++i) path->push_back({float(i % 2), 0, float(i)});
    std::vector<EntityFloat::EntityMovable> walkers(std::size_t(state.range(0)));
    std::vector<std::shared_ptr<BehaviourFloat::FollowPath>> followers;
    auto start = [&](BehaviourFloat::FollowPath& follower, EntityFloat::EntityMovable& walker) {
        walker.position(path->front());
        follower.Init(&walker, path, {}, 0, 1.8f, false);
        follower.Run();
    };
    for (auto& walker : walkers) {
        walker.mainGameObject = SceneObject::Create("walker");
        followers.push_back(std::make_shared<BehaviourFloat::FollowPath>());
        start(*followers.back(), walker);
    }
    auto frame = [&] {
        for (std::size_t i = 0; i < walkers.size(); ++i) {
            followers[i]->Tick(16);
            if (!followers[i]->IsRunning()) start(*followers[i], walkers[i]);
        }
        MessageManager::GetInstance()->Tick();
    };
    struct Crowd : MessageReceiver {
        void Hear(MessageCenter::Message&) {}
    } crowd;
    MessageManager::GetInstance()->Regist<&Crowd::Hear>(TesselBuildinMessage::Arrived, &crowd);
    // 5000 frames of 16 ms are 80 seconds of walking, so that pools and lists have grown before
    // the allocations are counted.
    for (int i = 0; i < 5000; ++i) frame();
    std::uint64_t before = HeapAllocations();
    for (auto _ : state) frame();
    // The count covers the whole measured loop, so a single operator new in any frame fails the
    // benchmark.
    if (HeapAllocations() != before) state.SkipWithError("it allocates");
    state.SetItemsProcessed(state.iterations() * state.range(0));
    // Walkers only borrow their scene objects, so they have to be destroyed here.
    for (auto& walker : walkers) SceneObject::Destroy(walker.mainGameObject);
}
BENCHMARK(PathFollowers)->Arg(1000);

void Countdowns(benchmark::State& state) {
    VoidParamIntCDs set;
    int ticks = 0;
    auto again = [](IntCD& cd, IVoidParam*) {
        cd.Reset();
        cd.Run();
    };
    // Lengths from 1000 to 1099 keep the hundred countdowns from all running out in the same tick
    // of 16.
    for (int i = 0; i < 100; ++i)
        set.AddCD(1000 + i, nullptr, again, [&ticks](IntCD&, IVoidParam*) { ++ticks; });
    set.Run();
    for (auto _ : state) set.Tick(16);
    state.SetItemsProcessed(state.iterations() * 100);
}
BENCHMARK(Countdowns);

}
