#pragma once

#include "framework/singleton.h"
#include "platform/effects.h"

namespace Tessel::MiniGame {

// Plays the music and the sounds, each with a switch of its own. The first scene provides it.
class SoundManager : public Common::SingletonMono<SoundManager> {
public:
    // How everybody plays a sound. Without a manager, as in some tests, it is silent.
    static void Play(const std::string& clipPath);

    void OnCreate() override;

    // Loads the music and sets the switches, once; it starts nothing.
    void InitBGM(const std::string& clipPath, bool isBGM, bool isSound);
    bool PauseBGMusic();  // flips the music's switch and answers it
    void StopSound() { normalSource->Stop(); }
    bool SwitchSound() { return isSound = !isSound; }

    // All but the Async ones look at their switch.
    virtual void PlayBGMusic();  // from its beginning
    virtual void PlayBGMusicAsync(const std::string& clipPath);
    virtual void PlaySound(const std::string& clipPath);
    virtual void PlaySoundAsync(const std::string& clipPath);

    Ref<AudioSource> BGMusicSource;
    Ref<AudioSource> normalSource;  // sounds, several at once
    bool isSound = true;
    bool isBGM = true;

private:
    bool isInit = false;
};

}
