/*
 * Swaps the running scene for one built from an embedded text, spread over frames so that no
 * single frame pays for all of it. Load builds below a template, and only when everything is there
 * does its routine clear the old scene and hand over the new objects. The caller follows it
 * through the shared SceneLoad.
 */
#include "platform/assets.h"
#include "platform/embedded.h"
#include "platform/routine.h"
#include "platform/template_builder.h"
#include "platform/text.h"

namespace {

constexpr int ObjectsPerFrame = 300;  // well below a millisecond

std::string& runningScene = *new std::string;

}

const std::string& SceneFiles::Running() { return runningScene; }

void SceneFiles::Unload(const std::string& name) {
    if (name != runningScene) return;
    runningScene.clear();
    Scenes::Clear();
}

std::shared_ptr<SceneLoad> SceneFiles::Load(const std::string& name) {
    std::string file = "assets/scenes/" + name + ".tpl";
    std::string_view text = EmbeddedFile(file);
    if (!text.data()) Fail("there is no scene \"{0}\": {1} is missing", name, file);
    auto load = std::make_shared<SceneLoad>();
    Ref<SceneObject> scene = Scenes::CreateTemplate(name);
    auto builder = std::make_shared<TemplateBuilder>(file, text, scene);
    StartRoutine(scene, [name, load, scene, builder]() -> Routine {
        bool hasMore = true;
        while (hasMore) {
            co_await NextFrame();
            hasMore = builder->Build(ObjectsPerFrame);
            load->progress = builder->Progress();
        }
        Scenes::Clear();
        // Walks a copy, since SetParent changes the list of children. The objects end up without a
        // parent, with their local place unchanged.
        for (SceneObject* object : std::vector<SceneObject*>(scene->Children()))
            object->SetParent(nullptr, false);
        runningScene = name;
        co_await NextFrame();  // until then the old scene's objects run their last hooks
        SceneObject::Destroy(scene);
        load->done = true;
    });
    return load;
}
