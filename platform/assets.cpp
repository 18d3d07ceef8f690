#include "platform/assets.h"

#include "platform/color.h"
#include "platform/effects.h"
#include "platform/embedded.h"
#include "platform/template_text.h"
#include "platform/text.h"

#include <algorithm>
#include <cstdlib>
#include <unordered_map>

namespace {

const std::string PictureList = "assets/pictures.txt";

// A line of the picture list: what the paths that it names look like.
struct Picture {
    Sprite sprite;
    std::string base;  // the template that gives such an object everything else
};

std::string Lower(std::string text) {
    for (char& c : text)
        if (c >= 'A' && c <= 'Z') c = char(c - 'A' + 'a');
    return text;
}

Picture ReadPicture(const TemplateLine& line) {
    Picture picture;
    picture.sprite.glyph = line.text;
    for (const auto& [word, value] : line.words) {
        if (word == "size")
            picture.sprite.size = std::strtof(value.c_str(), nullptr);
        else if (word == "tint")
            picture.sprite.tint = ColorOf(value);
        else if (word == "like")
            picture.base = value;
        else
            Fail("there is no word \"{0}\"", word);
    }
    return picture;
}

using PictureMap = std::unordered_map<std::string, Picture>;

const PictureMap& Pictures() {
    static const PictureMap& pictures = *new PictureMap([] {
        PictureMap read;
        for (const TemplateLine& line : ReadTemplateLines(PictureList, EmbeddedFile(PictureList))) {
            try {
                read[Lower(line.name)] = ReadPicture(line);
            } catch (const std::exception& error) {
                ReportTemplateError(PictureList, line.number, error.what());
            }
        }
        return read;
    }());
    return pictures;
}

// The line for a path: its own, or else the longest beginning that ends with "*".
const Picture* FindPicture(const std::string& path) {
    std::string key = Lower(path);
    if (auto found = Pictures().find(key); found != Pictures().end()) return &found->second;
    for (std::size_t length = key.size() + 1; length-- > 0;) {
        auto found = Pictures().find(key.substr(0, length) + "*");
        if (found != Pictures().end()) return &found->second;
    }
    return nullptr;
}

std::string_view TemplateText(const std::string& path) {
    return EmbeddedFile("assets/" + path + ".tpl");
}

Ref<SceneObject> ReadTemplate(const std::string& path) {
    std::string_view text = TemplateText(path);
    const Picture* picture = text.data() ? nullptr : FindPicture(path);
    if (!text.data() && !picture) return nullptr;
    std::string file = picture ? picture->base : path;
    if (picture && !file.empty()) text = TemplateText(file);
    if (!file.empty() && !text.data()) Fail("{0}: there is no template {1}", PictureList, file);
    Ref<SceneObject> object = Templates::Read("assets/" + Lower(file) + ".tpl", text);
    object->SetName(path.substr(path.rfind('/') + 1));
    if (picture && !picture->sprite.glyph.empty())
        object->AddComponent<Renderer>()->picture = Assets::LoadSprite(path);
    return object;
}

// What was loaded, by path.
template <class T>
std::unordered_map<std::string, T>& Loaded() {
    static auto& loaded = *new std::unordered_map<std::string, T>;
    return loaded;
}

template <class T>
std::shared_ptr<const T> LoadPicture(const std::string& path) {
    std::shared_ptr<const T>& loaded = Loaded<std::shared_ptr<const T>>()[Lower(path)];
    if (loaded) return loaded;
    auto sprite = std::make_shared<T>();
    bool isGlyph = !path.empty() && static_cast<unsigned char>(path[0]) >= 0x80;
    if (const Picture* picture = FindPicture(path))
        static_cast<Sprite&>(*sprite) = picture->sprite;
    else if (isGlyph)
        sprite->glyph = path;
    else
        return nullptr;
    sprite->path = path;
    return loaded = sprite;
}

}

Ref<SceneObject> Assets::LoadTemplate(const std::string& path) {
    Ref<SceneObject>& loaded = Loaded<Ref<SceneObject>>()[Lower(path)];
    if (!loaded) loaded = ReadTemplate(path);
    return loaded;
}

std::shared_ptr<const Sprite> Assets::LoadSprite(const std::string& path) {
    return LoadPicture<Sprite>(path);
}

std::shared_ptr<const Texture> Assets::LoadTexture(const std::string& path) {
    return LoadPicture<Texture>(path);
}

std::shared_ptr<const AudioClip> Assets::LoadAudio(const std::string&) { return nullptr; }

void Assets::UnloadUnused() {}
