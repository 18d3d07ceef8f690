#pragma once

#include "platform/effects.h"

namespace Tessel {

// Plays the clips of a scene object and remembers the last one.
class SimpleAnimation {
public:
    // Drives the first animation of the object or of what is active below it.
    void Init(Ref<SceneObject> owner) { animation = owner->GetComponentInChildren<Animation>(); }
    void Init(Ref<Animation> anim) { animation = anim; }

    void Play(const std::string& animName);
    void Stop();  // and puts the last clip back to its start
    void Release();

    bool IsRunning() const { return animation->IsPlaying(); }
    float GetClipLength(const std::string& name) const;  // seconds; 0 for ""
    bool GetAutoPlay() const { return animation->playAutomatically; }
    void SetAutoPlay(bool isPlay);  // also plays the default clip now, or stops
    void SetAnimSpeed(const std::string& name, float speed) { animation->Clip(name).speed = speed; }
    void SetAnimLoop(const std::string& name) { animation->Clip(name).loops = true; }

    std::string lastAnimName;

private:
    Ref<Animation> animation;
};

// Plays all particle systems of a scene object together.
class SimpleParticle {
public:
    // Takes the systems of the object and of what is active below it, unless it still has some.
    void Init(Ref<SceneObject> owner);
    void UnInit();  // forgets them as they are
    void Release();

    void Play();
    void Pause();
    void Stop();
    bool IsPlaying() const;
    void SetMesh(const std::string& mesh);  // the shape that they rise from

    bool isInit() const { return initialised; }
    Ref<SceneObject> owner() const { return object; }

private:
    std::vector<Ref<ParticleSystem>> particles;
    bool initialised = false;
    Ref<SceneObject> object;
};

}
