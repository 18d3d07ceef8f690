/*
 * Turns names into scene objects, textures and pictures. The loaders of scene objects differ only
 * in their folder and complaint and share one helper, which finds the template and makes an
 * instance of it. Callers have to expect null.
 */
#include "game/crossroad/resource_mgr.h"

#include "platform/effects.h"
#include "platform/log.h"

namespace CrossRoadGame {

// Folder and name are simply joined, so the folder must end with a slash. Each call makes a new
// instance; the template itself is not handed out.
static Ref<SceneObject> Load(const std::string& folder, const std::string& name,
                             const char* complaint) {
    if (Ref<SceneObject> seed = Assets::LoadTemplate(folder + name))
        return SceneObject::Instantiate(seed);
    Log::Error(complaint + name);
    return nullptr;
}

Ref<SceneObject> ResourceMgr::LoadCar(const std::string& name) {
    return Load("Prefab/Car/", name, "车不存在:");
}
Ref<SceneObject> ResourceMgr::LoadNewCar(const std::string& name) {
    return Load("Prefab/NewCar/", name, "车不存在:");
}
Ref<SceneObject> ResourceMgr::LoadRoadComponent(const std::string& name) {
    return Load("Prefab/RoadComponent/", name, "路组件不存在:");
}
Ref<SceneObject> ResourceMgr::LoadEffect(const std::string& name) {
    return Load("Prefab/Effect/", name, "特效不存在:");
}
Ref<SceneObject> ResourceMgr::LoadBuilding(const std::string& name) {
    return Load("Prefab/Other/Building/", name, "建筑不存在:");
}
Ref<SceneObject> ResourceMgr::LoadWayPoint(const std::string& name) {
    return Load("Prefab/WayPoint/", name, "路点不存在:");
}
Ref<SceneObject> ResourceMgr::LoadSceneObj(const std::string& name) {
    return Load("Prefab/Other/", name, "场景物品不存在:");
}
// Logs the same words as LoadSceneObj and LoadCarCharacter, so the name after them has to tell
// which part is meant.
Ref<SceneObject> ResourceMgr::LoadCarHeadInfo(const std::string& name) {
    return Load("Prefab/CarHeadInfo/", name, "场景物品不存在:");
}
Ref<SceneObject> ResourceMgr::LoadCarCharacter(const std::string& name) {
    return Load("Prefab/Character/", name, "场景物品不存在:");
}
Ref<SceneObject> ResourceMgr::LoadLevelPrefab(const std::string& name) {
    return Load("Prefab/Level/", name, "关卡预制件不存在:");
}

std::shared_ptr<const Texture> ResourceMgr::LoadRoadTexture(const std::string& name) {
    std::shared_ptr<const Texture> texture = Assets::LoadTexture("Texture/Road/" + name);
    if (!texture) Log::Error("贴图不存在:" + name);
    return texture;
}

// Takes the whole path, without a folder put before it. The picture is read from the template, so
// no instance is made, and a missing template or renderer gives null without a log entry.
std::shared_ptr<const Sprite> ResourceMgr::LoadSprite(const std::string& path) {
    Ref<SceneObject> seed = Assets::LoadTemplate(path);
    Ref<Renderer> renderer = seed ? seed->GetComponent<Renderer>() : nullptr;
    return renderer ? renderer->picture : nullptr;
}

}
