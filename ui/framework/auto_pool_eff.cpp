/*
 * Keeps one object pool per template path and lends effects out of it for a limited time. PlayEff
 * takes an effect, shows it under the given root, and a coroutine hands it back.
 */
#include "ui/framework/auto_pool_eff.h"

#include "framework/resource_manager.h"
#include "framework/run_coroutine.h"

namespace Game {

std::shared_ptr<Tessel::GameObjectPool> AutoPoolManager::GetPool(const std::string& key) {
    // A reference into the map, so filling it below also stores the pool.
    std::shared_ptr<Tessel::GameObjectPool>& pool = poolDict[key];
    if (!pool) {
        Ref<SceneObject> seed =
            Tessel::MiniGame::ResourceManager::GetInstance()->LoadGameObject(key);
        seed->SetActive(false);
        pool = std::make_shared<Tessel::GameObjectPool>();
        pool->SetSeed(seed);
    }
    return pool;
}

void AutoPoolManager::Release() {
    for (auto& [key, pool] : poolDict) pool->RecoveryAll();
    poolDict.clear();
}

void AutoPoolEff::PlayEff(Ref<SceneObject> root) {
    std::shared_ptr<Tessel::GameObjectPool> pool = AutoPoolManager::GetInstance()->GetPool(resPath);
    Ref<SceneObject> effect = pool->New();
    effect->SetParent(root, false);
    effect->SetActive(true);
    // Holds its own share of the pool, which outlives a Release in the meantime.
    Tessel::Common::RunCoroutine::Run([=, seconds = deathTime]() -> Routine {
        co_await Seconds(seconds);
        if (!effect) co_return;
        effect->SetActive(false);
        pool->Delete(effect);
    });
}

}
