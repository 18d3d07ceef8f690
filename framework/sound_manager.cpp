/*
 * Plays music through one looping source and sounds through a second one. OnCreate makes both, so
 * it has to run before anything else here. Clips come from the ResourceManager, either at once or
 * through a callback that starts the source when the clip is there.
 */
#include "framework/sound_manager.h"

#include "framework/resource_manager.h"

namespace Tessel::MiniGame {

void SoundManager::Play(const std::string& clipPath) {
    if (SoundManager* manager = GetInstance()) manager->PlaySound(clipPath);
}

void SoundManager::OnCreate() {
    SingletonMono::OnCreate();
    BGMusicSource = Owner().AddComponent<AudioSource>();
    BGMusicSource->loops = true;
    normalSource = Owner().AddComponent<AudioSource>();
}

void SoundManager::InitBGM(const std::string& clipPath, bool isBGM, bool isSound) {
    // A second call changes nothing, neither the clip nor the switches.
    if (isInit) return;
    isInit = true;
    BGMusicSource->clip = ResourceManager::GetInstance()->LoadObject<AudioClip>(clipPath);
    this->isBGM = isBGM;
    this->isSound = isSound;
    if (!isBGM) BGMusicSource->SetMuted(true);
}

void SoundManager::PlayBGMusic() {
    if (isBGM) BGMusicSource->Play();
}

bool SoundManager::PauseBGMusic() {
    // The source's mute state is what flips, and isBGM follows it. Switching off mutes the source,
    // and PlayBGMusic then returns at once; switching on unmutes it and plays.
    BGMusicSource->SetMuted(!BGMusicSource->Muted());
    isBGM = !BGMusicSource->Muted();
    PlayBGMusic();
    return isBGM;
}

void SoundManager::PlayBGMusicAsync(const std::string& clipPath) {
    ResourceManager::GetInstance()->LoadObjectAsync(
        clipPath, [source = BGMusicSource](std::shared_ptr<const Asset> asset) {
            source->clip = std::dynamic_pointer_cast<const AudioClip>(asset);
            source->Play();
        });
}

void SoundManager::PlaySound(const std::string& clipPath) {
    if (!isSound) return;
    if (auto clip = ResourceManager::GetInstance()->LoadObject<AudioClip>(clipPath))
        normalSource->PlayOneShot(clip);
}

void SoundManager::PlaySoundAsync(const std::string& clipPath) {
    ResourceManager::GetInstance()->LoadObjectAsync(
        clipPath, [source = normalSource](std::shared_ptr<const Asset> asset) {
            // The loader may hand over a sprite or nothing; both fail the cast and stay silent.
            if (auto clip = std::dynamic_pointer_cast<const AudioClip>(asset))
                source->PlayOneShot(clip);
        });
}

}
