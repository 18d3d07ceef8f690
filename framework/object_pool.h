#pragma once

#include "framework/ring.h"

#include <memory>
#include <unordered_map>

namespace Tessel {

class IObjectPoolable {
public:
    virtual ~IObjectPoolable() = default;
    virtual void OnDeathToPool() = 0;  // back in the pool: drops what it must not keep there
    virtual void OnRecovery() = 0;     // the pool is emptied for good: releases all it holds
};

// Recycles the objects of one class; the one returned first is the first to come back, as it was
// returned. The pool owns every object it made, also those that are out. A pooled class has one
// pool, which lives to the end of the process:
//
//     static ObjectPool<EntityBather>& pool() {
//         static auto& pool = *new ObjectPool<EntityBather>;
//         return pool;
//     }
template <class T>
class ObjectPool {
public:
    T* New() {
        if (!objs.Empty()) return objs.Pop();
        auto made = std::make_unique<T>();
        T* obj = made.get();
        owned.emplace(obj, std::move(made));
        return obj;
    }

    // Takes an object back; each one only once.
    void Delete(T* obj) {
        objs.Push(obj);
        obj->OnDeathToPool();
    }

    // Empties the pool for good. The objects can still be read until the next time, for queued
    // messages may point to them.
    void RecoveryAll() {
        if (objs.Empty()) return;
        for (T* obj : recovered) owned.erase(obj);
        recovered.clear();
        while (!objs.Empty()) {
            recovered.push_back(objs.Pop());
            recovered.back()->OnRecovery();
        }
    }

    // Frees an object that is out and will not come back.
    void Discard(T* obj) { owned.erase(obj); }

    int GetCount() const { return int(objs.Size()); }  // idle objects

private:
    std::unordered_map<T*, std::unique_ptr<T>> owned;
    std::vector<T*> recovered;
    Ring<T*> objs;
};

}
