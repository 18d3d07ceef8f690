#pragma once

#include "platform/scene.h"

#include <functional>
#include <memory>
#include <string>

// What the program loads by path, "/"-parted, without ending, in any letter case: templates of
// scene objects, pictures, sounds. Templates and scenes are text files below assets/, see
// assets/README.md.

struct Asset {
    virtual ~Asset() = default;
    std::string path;
};

// A picture: drawn from what assets/pictures.txt says of its path.
struct Sprite : Asset {};
struct Texture : Asset {};

struct AudioClip : Asset {
    float seconds = 0;
};

class Assets {
public:
    // A template to instantiate, or none. It is read once.
    static Ref<SceneObject> LoadTemplate(const std::string& path);
    static std::shared_ptr<const Sprite> LoadSprite(const std::string& path);
    static std::shared_ptr<const Texture> LoadTexture(const std::string& path);
    static std::shared_ptr<const AudioClip> LoadAudio(const std::string& path);

    // Forgets templates that nobody uses any more.
    static void UnloadUnused();
};

// A load that goes on over frames.
class SceneLoad {
public:
    bool Done() const { return done; }
    float Progress() const { return progress; }  // 0 to 1

private:
    friend class SceneFiles;
    bool done = false;
    float progress = 0;
};

// Scenes are templates that replace the running scene.
class SceneFiles {
public:
    // Loads "scenes/<name>" in the background and replaces the running scene when it is read;
    // objects kept across scenes stay. A missing scene is an error.
    static std::shared_ptr<SceneLoad> Load(const std::string& name);
    static const std::string& Running();
};

// Words behind "|" in a template name what a node is and has. Higher floors add words of their own:
//     Templates::AddWord("click", [](SceneObject& node, const std::string& value) { ... });
class Templates {
public:
    using Word = std::function<void(SceneObject& node, const std::string& value)>;
    static void AddWord(const std::string& word, Word apply);

    // Builds a template from its text; errors name the file and the line.
    static Ref<SceneObject> Read(const std::string& file, std::string_view text);
};
