#pragma once

#include "framework/game_object_pool.h"
#include "framework/singleton.h"

#include <unordered_map>

namespace Game {

// The pools of effects that widgets play, by the path of their template. A scene that ends takes
// them with it.
class AutoPoolManager : public Tessel::Common::Singleton<AutoPoolManager> {
public:
    void Init() override {}
    std::shared_ptr<Tessel::GameObjectPool> GetPool(const std::string& key);
    void Release();

private:
    std::unordered_map<std::string, std::shared_ptr<Tessel::GameObjectPool>> poolDict;
};

// Plays a short effect on a widget, as often at once as it is asked to.
class AutoPoolEff : public Component {
public:
    std::string resPath;  // template of the effect
    float deathTime = 1;  // seconds that it shows

    void PlayEff(Ref<SceneObject> root);
};

}
