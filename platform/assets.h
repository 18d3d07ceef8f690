#pragma once

#include "platform/figure.h"
#include "platform/scene.h"

#include <functional>
#include <memory>
#include <optional>
#include <string>
#include <vector>

// What the program loads by path, "/"-parted, without ending, in any letter case: templates of
// scene objects, pictures, sounds. Templates and scenes are text files below assets/, see
// assets/README.md.

struct Asset {
    virtual ~Asset() = default;
    std::string path;
};

// A picture: a sign of the emoji font, tinted and sized. assets/pictures.txt names them.
struct Sprite : Asset {
    // A second sign over the first one, as a head on another body. Lengths are shares of the first
    // one's height.
    struct Head {
        std::string glyph;
        float size = 1;
        float left = 0;
        float up = 0;
    };

    std::string glyph;
    Color tint;
    Color paint{1, 1, 1, 0};         // laid over all of it
    bool isWhite = false;            // but for what is dark; without the head
    float size = 1;                  // height in the world
    float grows = 0;                 // half the height of the view beyond which it shrinks less
    float turn = 0;                  // degrees, against the clock
    float sunk = 0;                  // how much of its height is under water
    bool faces = false;              // turns round when it goes the other way; people always do
    bool isAbove = false;            // nothing in the scene hides it
    std::optional<Clothes> clothes;  // the glyph is a person, dressed so
    std::optional<Head> head;
};

// A picture that a figure wears instead of its own.
struct Texture : Sprite {};

// A sound. There are no recordings: assets/sounds.txt has the notes.
struct AudioClip : Asset {
    float seconds = 0;
};

class Assets {
public:
    // A template to instantiate, or none. It is read once. A path that is only listed in
    // assets/pictures.txt gives an object with a renderer.
    static Ref<SceneObject> LoadTemplate(const std::string& path);
    // A listed picture or, for a glyph instead of a path, that glyph; none when it is not listed.
    static std::shared_ptr<const Sprite> LoadSprite(const std::string& path);
    static std::shared_ptr<const Texture> LoadTexture(const std::string& path);
    static std::shared_ptr<const AudioClip> LoadAudio(const std::string& path);

    // Forgets sounds that nobody holds any more.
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
    // Loads "scenes/<name>" over some frames and then replaces the running scene; objects kept
    // across scenes stay. A missing scene is an error, and the running one stays.
    static std::shared_ptr<SceneLoad> Load(const std::string& name);
    static const std::string& Running();
    // Ends the scene if it runs. Its objects go at the end of the frame, but for those that are
    // kept.
    static void Unload(const std::string& name);
};

// Words behind "|" in a template name what a node is and has. Higher floors add words of their own:
//     Templates::AddWord("click", [](SceneObject& node, const std::string& value) { ... });
// The text of a line comes last, as the value of the word "=".
class Templates {
public:
    using Word = std::function<void(SceneObject& node, const std::string& value)>;
    static void AddWord(const std::string& word, Word apply);
    // Does what a word says to an object. An unknown word is an error.
    static void Apply(SceneObject& node, const std::string& word, const std::string& value);

    // Builds a template from its text. What is wrong with a line is logged with file and line, and
    // the rest is built.
    static Ref<SceneObject> Read(const std::string& file, std::string_view text);
};
