#pragma once

#include "framework/game_object_pool.h"
#include "framework/singleton.h"
#include "game/core/game_types.h"

#include <unordered_map>

namespace Game::GlobalData {
struct ResourceKeyCell;
}

namespace Game::MiniGame {

// Pools of scene objects, one for each row of the resource table that was asked for. All copies of
// a row come from one seed that waits out of sight; a new copy stands there too until it is placed.
class PoolManager : public Tessel::Common::Singleton<PoolManager> {
public:
    void Init() override {}

    Tessel::GameObjectPool& GetGameObjectPool(int entityResType);
    // The pool of a random row of a type.
    Tessel::GameObjectPool& GetGetRandomPool(ResType resType);
    // The pool of a row that was asked for before, or none.
    Tessel::GameObjectPool* IsBelongGameObjectPool(int entityResType);
    // Destroys all seeds and idle copies; copies that are out stay.
    void Release();

    static const GlobalData::ResourceKeyCell& GetRandomResource(ResType resType);

private:
    std::unordered_map<int, Tessel::GameObjectPool> gameObjectPools;
};

}
