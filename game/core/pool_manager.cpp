/*
 * Hands out pools of scene objects by resource row and creates each at its first request.
 * GetGameObjectPool looks for an existing pool, otherwise it reads the row, has MakeSeed load the
 * object and gives that to a new pool. The random variant first draws a row of the wanted type and
 * then goes the same way, so the logic table must be in the hub by then.
 */
#include "game/core/pool_manager.h"

#include "framework/const.h"
#include "framework/resource_manager.h"
#include "game/core/global_data_manager.h"
#include "game/core/logic_table_resource.h"
#include "platform/effects.h"
#include "platform/random.h"
#include "tables/common/resource.h"

namespace Game::MiniGame {

namespace {

// An unknown load type fails before anything is loaded. The texture is set on the seed itself, so
// it is in place before the pool makes copies.
Ref<SceneObject> MakeSeed(const Config::resourceCell& row) {
    enum LoadType { OnlyPrefab = 1, PrefabAndTexture = 2 };
    if (row.loadtype != OnlyPrefab && row.loadtype != PrefabAndTexture)
        Fail("没有这种加载类型{0}", row.loadtype);
    auto* resources = Tessel::MiniGame::ResourceManager::GetInstance();
    Ref<SceneObject> seed = resources->LoadGameObject(row.prefabpath);
    seed->SetPosition(Tessel::Const::Invisible_Postion);
    if (row.loadtype == PrefabAndTexture)
        seed->GetComponentInChildren<Renderer>()->mainTexture =
            resources->LoadObject<Texture>(row.texturepath);
    return seed;
}

}

Tessel::GameObjectPool& PoolManager::GetGameObjectPool(int entityResType) {
    if (Tessel::GameObjectPool* pool = IsBelongGameObjectPool(entityResType)) return *pool;
    const Config::resourceCell* row = Config::resourceConfig::getInstace().getCell(entityResType);
    if (!row) Fail("资源表没有这个资源 {0}", entityResType);
    // The seed is made before the map gets its entry: if loading fails, no pool without a seed
    // stays behind for the next request to find.
    Ref<SceneObject> seed = MakeSeed(*row);
    // Growth of an unordered_map does not move its elements, so the returned reference holds until
    // Release() clears the map.
    Tessel::GameObjectPool& pool = gameObjectPools[entityResType];
    pool.SetSeed(seed);
    return pool;
}

Tessel::GameObjectPool& PoolManager::GetGetRandomPool(ResType resType) {
    return GetGameObjectPool(GetRandomResource(resType).key);
}

// Uses find, because the index operator would create an empty pool for a row nobody asked for.
Tessel::GameObjectPool* PoolManager::IsBelongGameObjectPool(int entityResType) {
    auto found = gameObjectPools.find(entityResType);
    return found == gameObjectPools.end() ? nullptr : &found->second;
}

void PoolManager::Release() {
    for (auto& [entityResType, pool] : gameObjectPools) pool.RecoveryAll();
    gameObjectPools.clear();
}

const GlobalData::ResourceKeyCell& PoolManager::GetRandomResource(ResType resType) {
    auto* hub = GlobalData::GlobalDataManager::GetInstance();
    const auto* cellList = hub->logicTableResource->GetResListByResType(int(resType));
    if (!cellList || cellList->empty()) Fail("cellList 异常 {0}", int(resType));
    // Counts on Range leaving out its upper end: with 3 rows the index is 0, 1 or 2.
    return (*cellList)[std::size_t(Random::Range(0, int(cellList->size())))];
}

}
