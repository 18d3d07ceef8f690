#pragma once

#include "framework/singleton.h"
#include "platform/assets.h"

#include <functional>
#include <unordered_map>

namespace Tessel::MiniGame {

// Loads what the game names by path, and remembers it until the scene changes, also that nothing
// was there.
class ResourceManager : public Common::Singleton<ResourceManager> {
public:
    using Callback = std::function<void(std::shared_ptr<const Asset> asset)>;

    void Init() override {}

    // A new copy of a template; one that is missing is an error.
    Ref<SceneObject> LoadGameObject(const std::string& path);
    // A sprite, texture or sound, or none.
    template <class T>
    std::shared_ptr<const T> LoadObject(const std::string& path) {
        auto [found, isNew] = objCache.try_emplace(path);
        if (isNew) found->second = Load(path, static_cast<const T*>(nullptr));
        return std::dynamic_pointer_cast<const T>(found->second);
    }
    // Loads over the next frame; one that is there already is handed over at once.
    void LoadObjectAsync(const std::string& path, Callback callback);

    // What a template shows or plays; nothing there is an error.
    static std::shared_ptr<const Sprite> LoadSpriteFromPrefab(const std::string& path);
    static std::shared_ptr<const AudioClip> LoadAudioClipFromPrefab(const std::string& path);

    void Release();

private:
    using AssetPtr = std::shared_ptr<const Asset>;
    static AssetPtr Load(const std::string& path, const Sprite*) {
        return Assets::LoadSprite(path);
    }
    static AssetPtr Load(const std::string& path, const Texture*) {
        return Assets::LoadTexture(path);
    }
    static AssetPtr Load(const std::string& path, const AudioClip*) {
        return Assets::LoadAudio(path);
    }

    std::unordered_map<std::string, Ref<SceneObject>> goCache;
    std::unordered_map<std::string, AssetPtr> objCache;
};

}
