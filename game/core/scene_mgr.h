#pragma once

#include "platform/assets.h"
#include "platform/scene.h"

#include <functional>
#include <string>

// Loads scenes in the background.
class SceneMgr : public Component {
public:
    static SceneMgr& Inst();

    // Replaces the running scene. Either callback may be none: one hears each frame how far the
    // load is (0 to 1), the other once that it is done.
    void LoadSceneAsync(std::string sceneName, std::function<void()> callback,
                        std::function<void(float)> progress);

    // Nobody needs these two yet: scenes replace each other.
    void RemoveScene(const std::string& sceneName) { SceneFiles::Unload(sceneName); }
    const std::string& CurAcitveSceneName() const { return SceneFiles::Running(); }

private:
    static inline Ref<SceneMgr> _inst;
};
