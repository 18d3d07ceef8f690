/*
 * Loads assets by path and keeps templates in one map and other assets in another. Empty results
 * are kept too, so a path that gave nothing is not tried again until Release. The two FromPrefab
 * loaders go past both maps and load the template on each call.
 */
#include "framework/resource_manager.h"

#include "framework/run_coroutine.h"
#include "platform/effects.h"

namespace Tessel::MiniGame {

Ref<SceneObject> ResourceManager::LoadGameObject(const std::string& path) {
    auto [found, isNew] = goCache.try_emplace(path);
    if (isNew) found->second = Assets::LoadTemplate(path);
    if (!found->second) Fail("资源异常{0},请确认该资源是否存在?", path);
    return SceneObject::Instantiate(found->second);
}

void ResourceManager::LoadObjectAsync(const std::string& path, Callback callback) {
    if (auto found = objCache.find(path); found != objCache.end()) {
        // A copy of its own keeps the asset alive even if the callback calls Release and empties
        // the map.
        AssetPtr asset = found->second;
        if (callback) callback(asset);
        return;
    }
    // The routine goes on after this call has returned, so path and callback are captured by
    // value.
    Common::RunCoroutine::Run([this, path, callback]() -> Routine {
        co_await NextFrame();
        AssetPtr asset = Assets::LoadAudio(path);
        if (!asset) asset = Assets::LoadSprite(path);
        objCache[path] = asset;
        if (callback) callback(asset);
    });
}

std::shared_ptr<const Sprite> ResourceManager::LoadSpriteFromPrefab(const std::string& path) {
    Ref<SceneObject> prefab = Assets::LoadTemplate(path);
    Ref<Renderer> renderer = prefab ? prefab->GetComponent<Renderer>() : nullptr;
    if (!renderer) Fail("资源异常{0},请确认该资源是否存在或者是否是图片资源?", path);
    return renderer->picture;
}

std::shared_ptr<const AudioClip> ResourceManager::LoadAudioClipFromPrefab(const std::string& path) {
    Ref<SceneObject> prefab = Assets::LoadTemplate(path);
    Ref<AudioSource> source = prefab ? prefab->GetComponent<AudioSource>() : nullptr;
    if (!source) Fail("资源异常{0},请确认该资源是否存在?", path);
    return source->clip;
}

void ResourceManager::Release() {
    // The maps let go of their assets first, so that they do not hold them while unused ones are
    // unloaded.
    goCache.clear();
    objCache.clear();
    Assets::UnloadUnused();
}

}
