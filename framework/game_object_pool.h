#pragma once

#include "framework/ring.h"
#include "platform/scene.h"

namespace Tessel {

// Recycles copies of a seed.
template <class T>
class SeedPool {
public:
    virtual ~SeedPool() = default;

    virtual T Spawn() = 0;  // makes a copy of the seed
    virtual void OnDeathToPool(T t) = 0;
    virtual void OnRecovery(T t) = 0;  // disposes of a copy for good

    void SetSeed(T t) { seed = t; }
    T New() { return objs.Empty() ? Spawn() : objs.Pop(); }

    // Takes a copy back; each one only once.
    void Delete(T t) {
        objs.Push(t);
        OnDeathToPool(t);
    }

    // Disposes of the idle copies and the seed; the pool needs a new seed before it serves again.
    void RecoveryAll() {
        while (!objs.Empty()) OnRecovery(objs.Pop());
        OnRecovery(seed);
    }

protected:
    T seed{};

private:
    Ring<T> objs;
};

// Recycles scene objects. They come back as they were: whoever returns one hides it first.
class GameObjectPool : public SeedPool<Ref<SceneObject>> {
public:
    Ref<SceneObject> Spawn() override { return SceneObject::Instantiate(seed); }
    void OnDeathToPool(Ref<SceneObject>) override {}
    void OnRecovery(Ref<SceneObject> t) override { SceneObject::Destroy(t); }
};

}
