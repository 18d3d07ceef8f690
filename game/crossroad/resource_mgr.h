#pragma once

#include "platform/assets.h"

#include <string>
#include <unordered_map>

namespace CrossRoadGame {

// Loads parts of a stage by name, each kind from a folder of its own. A part that is missing is
// logged, and there is none. The stages of today are built from the resource table instead.
class ResourceMgr {
public:
    static Ref<SceneObject> LoadCar(const std::string& name);
    static Ref<SceneObject> LoadNewCar(const std::string& name);
    static Ref<SceneObject> LoadRoadComponent(const std::string& name);
    static Ref<SceneObject> LoadEffect(const std::string& name);
    static std::shared_ptr<const Texture> LoadRoadTexture(const std::string& name);
    static Ref<SceneObject> LoadBuilding(const std::string& name);
    static Ref<SceneObject> LoadWayPoint(const std::string& name);
    static Ref<SceneObject> LoadSceneObj(const std::string& name);
    static Ref<SceneObject> LoadCarHeadInfo(const std::string& name);
    static Ref<SceneObject> LoadCarCharacter(const std::string& name);
    static Ref<SceneObject> LoadLevelPrefab(const std::string& name);
    // The picture of a template, or none.
    static std::shared_ptr<const Sprite> LoadSprite(const std::string& path);
};

}
