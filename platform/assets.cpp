/*
 * Loads templates, pictures and tunes by path and keeps each in a cache of its type, so that a
 * second request gets the same object. A template comes from an embedded file or, failing that,
 * from the list of pictures, which may name another template as its base; Dress then puts the
 * picture on the object. Paths differing only in case share an entry. Only audio is ever dropped
 * from the cache, by UnloadUnused.
 */
#include "platform/assets.h"

#include "platform/effects.h"
#include "platform/embedded.h"
#include "platform/pictures.h"
#include "platform/template_text.h"
#include "platform/text.h"
#include "platform/tune.h"

#include <algorithm>
#include <unordered_map>

namespace {

// What was loaded, by path in lower case.
template <class T>
std::unordered_map<std::string, T>& Loaded() {
    // One map for each type, never destroyed. Callers hold a reference to an entry while they
    // load, which stays valid even if other loads make the map grow.
    static auto& loaded = *new std::unordered_map<std::string, T>;
    return loaded;
}

// Gives a person's clips the poses that go by their names in the list of pictures.
void GivePoses(Animation& animation, const Sprite& person) {
    for (AnimationClip& clip : animation.clips) {
        const Picture* pose = FindPicture("pose/" + clip.name);
        // A clip without a listed pose keeps the one it has.
        if (!pose) continue;
        Sprite sprite = person;
        sprite.glyph = PoseOf(pose->sprite.glyph, person.glyph);
        // The pose scales the person's own size: 2 with a pose of 0.5 gives 1.
        sprite.size *= pose->sprite.size;
        sprite.turn = pose->sprite.turn;
        sprite.sunk = pose->sprite.sunk;
        // Clips that would look the same share one Sprite. Comparing these four fields is enough
        // among the poses made here, since the rest is copied from the same person.
        auto same = std::find_if(animation.clips.begin(), animation.clips.end(), [&](auto& other) {
            return other.pose && other.pose->glyph == sprite.glyph &&
                   other.pose->turn == sprite.turn && other.pose->size == sprite.size &&
                   other.pose->sunk == sprite.sunk;
        });
        clip.pose = same == animation.clips.end() ? std::make_shared<Sprite>(sprite) : same->pose;
    }
}

// Gives an object its own picture: particles are made of it, anything else shows it.
void Dress(SceneObject& object, std::shared_ptr<const Sprite> picture) {
    // Particles return early, so they get no Renderer from here.
    if (Ref<ParticleSystem> particles = object.GetComponent<ParticleSystem>()) {
        particles->picture = picture;
        return;
    }
    Ref<Renderer> renderer = object.GetComponent<Renderer>();
    if (!renderer) renderer = object.AddComponent<Renderer>();
    renderer->picture = picture;
    Ref<Animation> animation = object.GetComponent<Animation>();
    if (animation && IsPerson(picture->glyph)) GivePoses(*animation, *picture);
}

std::string TemplateFile(const std::string& path) { return "assets/" + LowerCase(path) + ".tpl"; }

Ref<SceneObject> ReadTemplate(const std::string& path) {
    std::string file = TemplateFile(path);
    const Picture* picture = nullptr;
    // An embedded template wins over a listed picture of the same path. The test is for null data,
    // which marks a missing file.
    if (!EmbeddedFile(file).data()) {
        picture = FindPicture(path);
        if (!picture) return nullptr;
        // A picture without a base leaves the name empty, which the check below lets pass, and the
        // object is read from an empty text.
        file = picture->base.empty() ? "" : TemplateFile(picture->base);
    }
    std::string_view text = EmbeddedFile(file);
    if (!file.empty() && !text.data()) Fail("{0} is like {1}, which is missing", path, file);
    Ref<SceneObject> object = Templates::Read(file, text);
    // "room/Chair" becomes "Chair". Without a slash, rfind gives npos, and adding 1 wraps to 0,
    // which keeps the whole path.
    object->SetName(path.substr(path.rfind('/') + 1));
    // A picture with a base but no glyph only borrows the template, so the look of the base must
    // not be overwritten.
    bool isOnlyLike = picture && picture->sprite.glyph.empty() && !picture->base.empty();
    if (picture && !isOnlyLike) Dress(*object, Assets::LoadSprite(path));
    return object;
}

// A listed picture, or the one of a glyph.
template <class T>
std::shared_ptr<const T> LoadPicture(const std::string& path) {
    // A failed load leaves a null entry behind, which counts as not loaded, so the next call
    // searches again.
    std::shared_ptr<const T>& loaded = Loaded<std::shared_ptr<const T>>()[LowerCase(path)];
    if (loaded) return loaded;
    const Picture* picture = FindPicture(path);
    // A first byte from 0x80 up begins a non-ASCII UTF-8 character, so an unlisted path like that
    // is taken as the glyph itself.
    bool isGlyph = !path.empty() && static_cast<unsigned char>(path[0]) >= 0x80;
    if (!picture && !isGlyph) return nullptr;
    auto sprite = std::make_shared<T>();
    if (picture)
        static_cast<Sprite&>(*sprite) = picture->sprite;
    else
        sprite->glyph = path;
    sprite->path = path;
    return loaded = sprite;
}

}

Ref<SceneObject> Assets::LoadTemplate(const std::string& path) {
    Ref<SceneObject>& loaded = Loaded<Ref<SceneObject>>()[LowerCase(path)];
    if (!loaded) loaded = ReadTemplate(path);
    return loaded;
}

std::shared_ptr<const Sprite> Assets::LoadSprite(const std::string& path) {
    return LoadPicture<Sprite>(path);
}

std::shared_ptr<const Texture> Assets::LoadTexture(const std::string& path) {
    return LoadPicture<Texture>(path);
}

std::shared_ptr<const AudioClip> Assets::LoadAudio(const std::string& path) {
    std::shared_ptr<const AudioClip>& loaded =
        Loaded<std::shared_ptr<const AudioClip>>()[LowerCase(path)];
    if (!loaded) loaded = ReadTune(path);
    return loaded;
}

void Assets::UnloadUnused() {
    // A count of 1 means that only the cache still holds the clip; null entries count 0 and go as
    // well.
    std::erase_if(Loaded<std::shared_ptr<const AudioClip>>(),
                  [](const auto& entry) { return entry.second.use_count() <= 1; });
}
