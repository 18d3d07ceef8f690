/*
 * Runs scene loads as routines on a component that is created at first use. It hangs on the root
 * object of LoadingMgr, which therefore must exist by then, and so survives the scene change it
 * carries out.
 */
#include "game/core/scene_mgr.h"

#include "game/core/loading_mgr.h"
#include "platform/routine.h"

SceneMgr& SceneMgr::Inst() {
    if (!_inst) _inst = LoadingMgr::Inst()->RootObject().AddComponent<SceneMgr>();
    return *_inst;
}

void SceneMgr::LoadSceneAsync(std::string sceneName, std::function<void()> callback,
                              std::function<void(float)> progress) {
    // Captures copies, because the load goes on in later frames, after this call has returned.
    StartRoutine(this, [=]() -> Routine {
        std::shared_ptr<SceneLoad> load = SceneFiles::Load(sceneName);
        while (!load->Done()) {
            if (progress) progress(load->Progress());
            co_await NextFrame();
        }
        // progress is called only while the load is unfinished, so it may never hear 1; this
        // callback is the one sign of the end.
        if (callback) callback();
    });
}
