/*
 * Passes simple commands on to the animation or the particle systems of a scene object. The
 * animation wrapper needs Init before it can play, and keeps the name of the last clip because
 * Stop rewinds by it. The particle wrapper repeats each command for every system in its list, so
 * with an empty list it does nothing.
 */
#include "framework/simple_animation.h"

#include "platform/text.h"

#include <algorithm>

namespace Tessel {

void SimpleAnimation::Play(const std::string& animName) {
    constexpr char here[] = "SimpleAnimation.Play";
    // Set before the attempt, so a name that fails to play is remembered as well.
    lastAnimName = animName;
    try {
        animation->Play(animName);
    } catch (const std::exception& error) {
        if (animation)
            Fail("animation != null {0}, {1}, {2}, {3}", animation->Owner().Name(), animName,
                 error.what(), here);
        Fail("animation == null {0}, {1}, {2}", animName, error.what(), here);
    }
}

void SimpleAnimation::Stop() {
    animation->Stop();
    animation->Rewind(lastAnimName);
}

void SimpleAnimation::Release() {
    // Stop needs both the animation and the clip name, so it runs before they are cleared.
    Stop();
    animation = nullptr;
    lastAnimName.clear();
}

float SimpleAnimation::GetClipLength(const std::string& name) const {
    // An empty name is answered without touching the animation, so this also works before Init.
    return name.empty() ? 0 : animation->Clip(name).seconds;
}

void SimpleAnimation::SetAutoPlay(bool isPlay) {
    animation->playAutomatically = isPlay;
    if (isPlay)
        Play(animation->defaultClip);
    else
        animation->Stop();
}

void SimpleParticle::Init(Ref<SceneObject> owner) {
    object = owner;
    if (particles.empty()) particles = owner->GetComponentsInChildren<ParticleSystem>();
    initialised = true;
}

void SimpleParticle::UnInit() {
    initialised = false;
    particles.clear();
    object = nullptr;
}

void SimpleParticle::Release() {
    // Once the list is cleared, Stop would reach no system.
    Stop();
    particles.clear();
    object = nullptr;
}

void SimpleParticle::Play() {
    for (Ref<ParticleSystem> particle : particles) particle->Play();
}

void SimpleParticle::Pause() {
    for (Ref<ParticleSystem> particle : particles) particle->Pause();
}

void SimpleParticle::Stop() {
    for (Ref<ParticleSystem> particle : particles) particle->Stop();
}

// One playing system is enough; an empty list answers false.
bool SimpleParticle::IsPlaying() const {
    return std::any_of(particles.begin(), particles.end(),
                       [](Ref<ParticleSystem> particle) { return particle->IsPlaying(); });
}

void SimpleParticle::SetMesh(const std::string& mesh) {
    for (Ref<ParticleSystem> particle : particles)
        if (particle) particle->mesh = mesh;
}

}
